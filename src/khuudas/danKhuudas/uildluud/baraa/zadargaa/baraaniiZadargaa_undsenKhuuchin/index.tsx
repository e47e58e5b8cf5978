/*
 * Opens the breakdown of a document line after fetching its balances, and puts the result back
 * among the caller's lines. The context and the line are worked out once on mount; the rows are
 * then requested, and what the line already holds is laid over them. Until rows arrive a plain
 * frame shows loading or a retry, and after that MuriinZadargaa takes over the editing. Saving
 * replaces the line where the caller had it, or appends it.
 */
import { useEffect, useRef, useState } from 'react';
import { asuudagZadargaaniiTalbaruudAvya } from '#/goods_model/barimtiinTalbaruud';
import type { BarimtiinZadargaaParams } from '#/goods_model/khuudasNeekh';
import type { Baraa, BaraaniiTurul, UldegdliinMur } from '#/goods_model/turul';
import { IkhBieScrollFlatJagsaalt } from '#/khuudas/bureldekhuunKheseg';
import { butsakh } from '#/server_client/khudulguun';
import { type Nukhtsul, nukhtsulAvya } from '../baraaniiZadargaa_undsen/durem';
import { MuriinZadargaa } from '../baraaniiZadargaa_undsen/muriinZadargaa';
import { ZadargaaniiKhuudas } from '../zadargaaniiKhuudas';
import { type Barimt, oruulsanTootoi, uldegdelteiMurnuudAvya } from './uldegdel';

export interface AsuudagZadargaaParams
  extends Omit<BarimtiinZadargaaParams, 'etsegIndex' | 'damjuulakhUtga'> {
  damjuulakhUtga: { songogdsonBaraa: Baraa; barimt: Barimt };
  /** The line as the document has it; the caller's changed lines may lack it. */
  etsegJagsaalt: Baraa;
  /**
   * The caller decides when two of its lines are the same; this screen only passes the line being
   * edited as the second argument.
   */
  findIndexNukhtsul: (mur: Baraa, baraa: Baraa) => boolean;
}

const GARCHIG: { readonly [K in BaraaniiTurul]?: string } = {
  baraa_tsuvral: 'Цуврал',
  baraa_duusakhOgnoo: 'Мөшгөлт',
  baraa_savBaglaa: 'Сав баглаа',
  baraa_duusakhOgnoo_savBaglaa: 'Сав баглаа мөшгөлттэй',
  baraa_tsuvral_savBaglaaTsuvraltai: 'Сав баглаа цувралтай',
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: 'Сав баглаа цувралтай',
  baraa_savBaglaaTsuvraltai: 'Сав баглаа цувралтай',
  baraa_tsuvral_savBaglaa: 'Цуврал болон Сав баглаа',
};

/** The breakdown of a document line that asks for its balances itself. No route leads here. */
export default function AsuudagZadargaa({ route: { params } }: { route: { params: AsuudagZadargaaParams } }) {
  // A new refresh time changes the key and so remounts everything below. The states there read
  // params only in their initialisers, so without the key they would keep the old line and
  // balances.
  return <Zadargaa key={params.sergeekh.getTime()} params={params} />;
}

/** The line as the caller holds it, or as it joins the caller's lines. */
function etsegMurAvya(
  { uurchlultteiBaraanuud, findIndexNukhtsul, etsegJagsaalt }: AsuudagZadargaaParams,
  { baraa, talbaruud: { tuluvlusun } }: Nukhtsul,
): { mur: Baraa; index: number } {
  // When nothing matches this is -1, and reading the array at -1 gives undefined. That leads to
  // the newly built line below, and the same -1 later tells saving to append.
  const index = uurchlultteiBaraanuud.findIndex((mur) => findIndexNukhtsul(mur, baraa));
  // A new line takes its identifying fields from the product, but the planned quantity and the
  // price from the line as the document has it.
  const { baarKodniiKhoch, ekhlekhKhugatsaa, duusakhKhugatsaa, khairtsganDakhiToo, savlagaaniiKhoch } = baraa;
  return {
    index,
    mur: uurchlultteiBaraanuud[index] ?? {
      baarKodniiKhoch,
      ekhlekhKhugatsaa,
      duusakhKhugatsaa,
      khairtsganDakhiToo,
      savlagaaniiKhoch,
      [tuluvlusun]: etsegJagsaalt[tuluvlusun],
      negjUne: etsegJagsaalt.negjUne,
    },
  };
}

function Zadargaa({ params }: { params: AsuudagZadargaaParams }) {
  const { turuliinKhoch, ajillakhGorim, uurchlultteiBaraanuud } = params;
  const { barimt } = params.damjuulakhUtga;
  // The spread comes first, so the fields derived from the document win over those of
  // nukhtsulAvya. The params type has no etsegIndex, hence the -1.
  const [nukhtsul] = useState<Nukhtsul>(() => ({
    ...nukhtsulAvya({ ...params, etsegIndex: -1 }),
    talbaruud: asuudagZadargaaniiTalbaruudAvya(turuliinKhoch, barimt),
    zakhialgaarShuukhEsekh: true,
  }));
  const [{ mur, index }] = useState(() => etsegMurAvya(params, nukhtsul));
  // Null covers both waiting and failure, and achaallaj tells them apart. An empty list is a
  // result like any other and opens the breakdown.
  const [jagsaalt, setJagsaalt] = useState<UldegdliinMur[] | null>(null);
  const [achaallaj, setAchaallaj] = useState(true);
  // Set on unmount, so that an answer arriving afterwards is dropped before it touches the state.
  const khaagdsan = useRef(false);

  // Runs on mount and again on retry. Entered counts are merged only when both the rows and a
  // breakdown in the line exist; otherwise the rows are used as they came, and null stays null so
  // that the retry is offered.
  async function achaalya() {
    setAchaallaj(true);
    const murnuud = await uldegdelteiMurnuudAvya(nukhtsul, barimt);
    if (khaagdsan.current) return;
    const oruulsan = nukhtsul.zadargaaniiTalbar && mur[nukhtsul.zadargaaniiTalbar];
    setJagsaalt(murnuud && oruulsan ? oruulsanTootoi(nukhtsul, murnuud, oruulsan) : murnuud);
    setAchaallaj(false);
  }
  useEffect(() => {
    achaalya();
    return () => {
      khaagdsan.current = true;
    };
  }, []);

  const garchig = ajillakhGorim ? GARCHIG[ajillakhGorim] : '';
  if (!jagsaalt)
    return (
      <ZadargaaniiKhuudas garchig={garchig} butsakh={butsakh} tooniiNer="Хуваарилсан" niitToo={0}>
        <IkhBieScrollFlatJagsaalt
          jagsaalt={[]}
          renderItem={() => null}
          jagsaaltDuudajBaina={achaallaj}
          amjiltguiEsekh={!achaallaj}
          dakhinAsuukh={achaalya}
        />
      </ZadargaaniiKhuudas>
    );
  return (
    <MuriinZadargaa
      nukhtsul={nukhtsul}
      ekhniiJagsaalt={jagsaalt}
      etsegBaraa={mur}
      garchig={garchig}
      shaltgaanKhadgalakh={params.shaltgaanKhadgalakh}
      khadgalakh={({ sergeekh: _, ...utguud }) => {
        // The breakdown's values override those of the line. The refresh time is taken out in the
        // parameter list, as it must not end up as a field of the line.
        const shine = { ...mur, ...utguud };
        params.setuurchlultteiBaraanuud(
          index < 0
            ? [...uurchlultteiBaraanuud, shine]
            : uurchlultteiBaraanuud.map((each, i) => (i === index ? shine : each)),
        );
      }}
    />
  );
}
