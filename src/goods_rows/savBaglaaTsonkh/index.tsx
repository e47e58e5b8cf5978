/*
 * Shows the packages of one goods item and lets a quantity be put together from them. The outer
 * component keeps the fetched balances and the inner one lives as long as the window is open. The
 * balances are merged into the package list, and each visible package becomes a row that writes
 * its count into the owner's list. From there the user continues with the total, goes back, or
 * taps a package to leave for the allocation of its serials or expiry dates. Refusals and empty
 * answers end in a message inside the window.
 */
import { useEffect, useMemo } from 'react';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import { savBaglaaniiUldegdelAvya_tsuvralNemekh } from '#/goods_model/savlagaaniiUldegdel';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import { savBaglaaUrDun } from '#/goods_model/tsonkhniiUrDun';
import {
  baraaniiDuusakhOgnooAvya_resolve,
  baraaniiTsuvralAvya_resolve,
} from '#/goods_model/tugeegchiinUldegdel';
import type { Baraa, Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import { uildverledegEsekh, uldegdelKharakhguiUildelEsekh } from '#/goods_model/uldegdliinKhyazgaar';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import { neekh } from '#/server_client/khudulguun';
import { BaraaniiTsonkh, type Urgeljluulekh } from '../baraaniiTsonkh';
import { khuvaarilaltRuuShiljikh } from '../baraaniiTsonkh/durem';
import type { TsonkhniiEzen } from '../baraaniiTsonkh/ezen';
import { type KhadgalsanTuluv, useAnkhaaruulga, useKhadgalsanTuluv } from '../baraaniiTsonkh/tuluv';
import { savlagaaniiUldegdelOlokh, savlagaanuudBeldekh, tsuvralaarEsekh, vanAasEsekh } from './durem';
import { SavBaglaaMurniiZagvar } from './mur';

/**
 * Whatever the owner passes travels on whole as `ezen`, so the shared window, the rows and the
 * helpers all work on the same collected list and setters.
 */
interface SavBaglaaniiTsonkhProps extends TsonkhniiEzen {
  showSavBaglaa: boolean;
  setShowSavBaglaa: (kharuulakh: boolean) => void;
  /** The package whose dates or serials the allocation dialog is about. */
  setsongogdsonSavlagaa?: (savlagaa: Savlagaa | null) => void;
}

/** The window in which a quantity is split over packages. */
export function SavBaglaaniiTsonkhniiAjillagaa(props: SavBaglaaniiTsonkhProps) {
  const { showSavBaglaa, songogdsonBaraa } = props;
  // Called before the early return: hooks must run on every render, and the balances kept here
  // outlive the closing of the window. When the same goods are opened again the last known
  // balances are there at once.
  const tuluv = useKhadgalsanTuluv<UldegdliinMur>(songogdsonBaraa?.baarKodniiKhoch);
  if (!showSavBaglaa || !songogdsonBaraa) return null;
  return <SavBaglaaTsonkh ezen={props} songogdsonBaraa={songogdsonBaraa} tuluv={tuluv} />;
}

/**
 * `songogdsonBaraa` can't be null here, because the outer component renders nothing without it.
 */
interface NeelttiiTsonkhProps {
  ezen: SavBaglaaniiTsonkhProps;
  songogdsonBaraa: Baraa;
  tuluv: KhadgalsanTuluv<UldegdliinMur>;
}

function SavBaglaaTsonkh({
  ezen,
  songogdsonBaraa,
  tuluv: { uldegdluud, uldegdelAvakh, uldegdelgui },
}: NeelttiiTsonkhProps) {
  const { ajillakhGorim, ankhniiBaraanuud, setShowSavBaglaa } = ezen;
  const [ankhaaruulga, ankhaaruulya] = useAnkhaaruulga();
  const savlagaanuud = useMemo(
    () => savlagaanuudBeldekh(songogdsonBaraa, uldegdluud),
    [songogdsonBaraa, uldegdluud],
  );

  // Takes no account of the goods themselves. When false, no request is sent on opening and the
  // window gets no refresh handler either.
  const uldegdelAsuukhEsekh = !vanAasEsekh() && !uldegdelKharakhguiUildelEsekh();

  // Runs on opening and as the window's refresh. It hands the answer to the `uldegdelAvakh` of the
  // render that sent the request, so a late answer isn't passed to the function of goods opened
  // since.
  async function uldegdelSergeekh() {
    if (savlagaanuud.length === 0) return;
    uldegdelAvakh(
      await savBaglaaniiUldegdelAvya_tsuvralNemekh({
        songogdsonBaraa,
        ajillakhGorim,
        ankhniiBaraanuud,
        ankhniiUtguud: ankhniiBaraanuud?.map((mur) => mur.baarKodniiKhoch),
        ...baraaniiTurulAvakh_nariivchlal(songogdsonBaraa),
      }),
    );
  }
  // The dependency is the goods object, not its code, so a new object for the same goods asks
  // again.
  useEffect(() => {
    if (uldegdelAsuukhEsekh) uldegdelSergeekh();
  }, [songogdsonBaraa]);

  const urgeljluulekh: Urgeljluulekh = (niitToo, khariltsagchDeerkhBaraaniiUldegdel, sanalBolgokhToo) => {
    const { bolomjitUldegdel } = songogdsonBaraa;
    // A missing available quantity means no limit, but 0 is a limit and refuses any positive
    // total.
    const khyazgaargui =
      bolomjitUldegdel == null || uildverledegEsekh(songogdsonBaraa) || uldegdelKharakhguiUildelEsekh();
    // With 30 available, 2 boxes of 12 and 7 loose pieces make 31 and are refused; 2 boxes alone
    // make 24 and go on. Returning here keeps the window open with the counts as typed.
    if (!khyazgaargui && tooBolgokh(bolomjitUldegdel) < niitToo)
      return ankhaaruulya('Барааны үлдэгдэл хүрэхгүй байна!');
    savBaglaaUrDun({
      ...ezen,
      songogdsonBaraa,
      niitToo,
      khariltsagchDeerkhBaraaniiUldegdel,
      sanalBolgokhToo,
      navigation: neekh,
    });
  };

  // The query is started while the options are being built; `khuvaarilaltRuuShiljikh` gets the
  // pending answer together with what to do for either outcome. An empty answer shows the message
  // and leaves the window open.
  function khuvaarilakh(savlagaa: Savlagaa) {
    const tsuvralaar = tsuvralaarEsekh(songogdsonBaraa);
    const murnuudAvya = tsuvralaar ? baraaniiTsuvralAvya_resolve : baraaniiDuusakhOgnooAvya_resolve;
    khuvaarilaltRuuShiljikh(ezen, {
      asuult: murnuudAvya(songogdsonBaraa, null, savlagaa),
      oldsongui: () =>
        ankhaaruulya(tsuvralaar ? 'Цувралын мэдээлэл олдсонгүй!' : 'Дуусах огнооны мэдээлэл олдсонгүй!'),
      shiljikh() {
        // An owner without this setter still has its window closed, it just isn't told which
        // package was tapped.
        ezen.setsongogdsonSavlagaa?.(savlagaa);
        setShowSavBaglaa(false);
      },
    });
  }

  // Packages with nothing available are hidden until the switch in `uldegdelgui` is on. Loose
  // pieces stay visible regardless of their balance.
  const kharagdakhSavlagaanuud = savlagaanuud.filter(
    (savlagaa) => uldegdelgui[0] || zadgaiEsekh(savlagaa) || !tegEsekh(savlagaa.bolomjitUldegdel),
  );
  // The rows come from the filtered list, yet `orchin` carries the whole `savlagaanuud`, so hidden
  // packages remain known to the row. The key joins code and box size because one code may come in
  // several sizes.
  return (
    <BaraaniiTsonkh
      ezen={ezen}
      songogdsonBaraa={songogdsonBaraa}
      garchig="Сав баглаа"
      ankhaaruulga={ankhaaruulga}
      uldegdelgui={uldegdelgui}
      sergeekh={uldegdelAsuukhEsekh ? uldegdelSergeekh : undefined}
      khoosonText="Сав баглааны мэдээлэл олдсонгүй"
      butsakh={() => {
        // Going back also clears the package chosen for allocation, so none is left over from an
        // earlier tap.
        ezen.setsongogdsonSavlagaa?.(null);
        setShowSavBaglaa(false);
      }}
      urgeljluulekh={urgeljluulekh}
    >
      {kharagdakhSavlagaanuud.map((savlagaa) => (
        <SavBaglaaMurniiZagvar
          key={`${savlagaa.khoch} ${savlagaa.khairtsganDakhiToo}`}
          ezen={ezen}
          orchin={{
            songogdsonBaraa,
            savlagaa,
            savlagaanuud,
            ajillakhGorim,
            ...savlagaaniiUldegdelOlokh(savlagaa, uldegdluud),
          }}
          ankhaaruulya={ankhaaruulya}
          khuvaarilakh={khuvaarilakh}
        />
      ))}
    </BaraaniiTsonkh>
  );
}
