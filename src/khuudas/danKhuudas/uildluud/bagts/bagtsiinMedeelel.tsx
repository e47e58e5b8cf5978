/*
 * Shows an existing bundle, orders more of it, and unpacks what is in stock. Mounting loads its
 * goods into useBagts and, for a bundle in stock, the warehouses that hold it. The two buttons
 * open one dialog each, and the answers to both requests meet in khariugUnshya, which either keeps
 * the dialog or returns to the list. Price and goods belong to useBagts, while loading state,
 * warehouses and the open dialog are kept here.
 */
import { useCallback, useEffect, useState } from 'react';
import { uneBolgokh, uneteiEsekh } from '#/goods_model/baraaTsugluulakh';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import type { SongosonAguulakh, TsonkhNeegch } from '#/goods_rows/turul';
import { TolgoiEngiin, Tovch } from '#/khuudas/bureldekhuunKheseg';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuujButsakh, uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { APPZAM } from '#/server_client/appzam';
import { amjilttaiEsekh, type Khariu } from '#/server_client/khariu';
import { type KhuudasProps, sergeejButsakh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { BagtsiinKhuudas } from './bagtsiinKhuudas';
import { BagtsZadlakhTsonkh } from './bagtsZadlakhTsonkh';
import { BagtsZakhialakhTsonkh } from './bagtsZakhialakhTsonkh';
import { bagtsaasZakhialgaAvya } from './durem';
import {
  type BagtsiinAguulakh,
  bagtsiinAguulakhuudAvya,
  bagtsiinBaraanuudAvya,
  bagtsZadlaya,
  bagtsZakhialya,
} from './khuselt';
import { useBagts, ZAKHIALAKH_BOLOMJGUI } from './useBagts';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/bagts/bagtsiinMedeelel': { songogdsonBagts: Baraa };
  }
}

/** A bundle that exists: more of it is ordered, and what is in stock can be unpacked again. */
export default function BagtsiinMedeelel({
  route: {
    params: { songogdsonBagts },
  },
}: KhuudasProps<typeof APPZAM.UILDLUUD.BagtsiinMedeelel>) {
  const { negjUne, bolomjitUldegdel, baarKodniiNer } = songogdsonBagts;
  // Bundles in stock keep their price.
  const [ajillakhGorim] = useState<'zasakh' | 'kharakh'>(() =>
    tegEsekh(bolomjitUldegdel) ? 'zasakh' : 'kharakh',
  );
  // Both the first text of the price field and the measure of a change: for a stored 800 the text
  // '600' counts as changed, and '800' typed again does not. A price that uneteiEsekh turns down
  // starts as '0'.
  const ankhniiUne = uneteiEsekh(negjUne) ? String(negjUne) : '0';
  const bagts = useBagts([], ankhniiUne);
  const { baraanuud, setBaraanuud, khudaldakhune, aguulakhSolikh } = bagts;
  /** A typed price, or warehouses of the goods' own. */
  const uurchlugdsunEsekh = khudaldakhune !== ankhniiUne || !bagts.avakhAguulakhaasEsekh;
  // Begins as loading because the request leaves only after the first render; otherwise an empty
  // list would show for a moment.
  const [tuluv, setTuluv] = useState<'achaallaj' | 'beldsen' | 'amjiltgui'>('achaallaj');
  const [aguulakhuud, setAguulakhuud] = useState<BagtsiinAguulakh[]>([]);
  // One value for both dialogs, so they can never be open together.
  const [tsonkh, setTsonkh] = useState<'zakhialakh' | 'zadlakh' | null>(null);

  // Also serves as the retry after a failure, which is why it sets the loading state itself. An
  // empty array still counts as loaded; only a missing answer counts as failed, and then the goods
  // already held are left alone.
  const achaalya = useCallback(async () => {
    setTuluv('achaallaj');
    const irsen = await bagtsiinBaraanuudAvya(songogdsonBagts);
    if (irsen) setBaraanuud(irsen);
    setTuluv(irsen ? 'beldsen' : 'amjiltgui');
  }, [songogdsonBagts]);
  // Runs once on mount. The warehouses are needed for unpacking alone, and that is offered only
  // while the price is locked.
  useEffect(() => {
    achaalya();
    if (ajillakhGorim === 'kharakh') bagtsiinAguulakhuudAvya(songogdsonBagts).then(setAguulakhuud);
  }, []);
  // Renews the entry in the shared state whenever the goods change, the first time with the empty
  // list from before loading.
  useEffect(() => {
    const { songogdsonTsesniiNer } = tuluvAvya();
    tuluvUgukh({ logKharuulakh: [{ songogdsonBagts }, { songogdsonTsesniiNer }, { baraanuud }] });
  }, [baraanuud]);

  // React calls the outer function once and keeps the inner one as the value, so the memoized rows
  // get the same function on every render. It therefore goes on calling the aguulakhSolikh of the
  // first render.
  const [tsonkhNeekh] = useState(
    (): TsonkhNeegch => (uildel, baraa, nemelt) => {
      // Other operations are ignored, in line with the rows' 'kharakh' mode: the goods of an
      // existing bundle are fixed.
      if (uildel === 'aguulakhSolikh') aguulakhSolikh(baraa, nemelt as SongosonAguulakh);
    },
  );

  // The price is checked first, because uneTentsuuEsekh compares against it. The dialog opens only
  // when both checks pass.
  function zakhialakhTsonkhDuudya() {
    if (tooBolgokh(khudaldakhune) <= 0)
      sonorduulgaKharuulakh(ZAKHIALAKH_BOLOMJGUI, 'Худалдах үнэ оруулна уу!');
    else if (bagts.uneTentsuuEsekh()) setTsonkh('zakhialakh');
  }

  /** After any answer the stock of the bundle may be another one. */
  function khariugUnshya(khariu: Khariu | undefined) {
    // Without an answer, or after a failure, the dialog stays open with what was typed, so the
    // same order can be sent again.
    if (!khariu || khariu.turul === 'amjiltgui') return;
    // Other answers than success also lead back to the list, but without the notice of success.
    if (amjilttaiEsekh(khariu)) sonorduulgaKharuulakh('Амжилттай', '', 'amjilttai');
    setTsonkh(null);
    sergeejButsakh(APPZAM.UILDLUUD.BagtsiinJagsaalt);
  }

  // The typed price is already known to bagts; the stored one is passed beside it as a number.
  // Number and warehouse come from the dialog, which waits for no result: closing it is left to
  // khariugUnshya.
  const zakhialakh = async (too: number, aguulakhiinKhoch: string) =>
    khariugUnshya(
      await bagtsZakhialya(
        bagts.zakhialgaBeldekh(
          bagtsaasZakhialgaAvya(songogdsonBagts),
          uneBolgokh(negjUne),
          too,
          aguulakhiinKhoch,
        ),
      ),
    );

  return (
    <>
      <BagtsiinKhuudas
        tolgoi={
          <TolgoiEngiin
            khuudasniiNer="Багц барааны жагсаалт"
            onPressLeft={() => asuujButsakh(uurchlugdsunEsekh)}
            onPressRight={async () => {
              // The answer to the question comes later, so it must be awaited; a bare promise
              // would count as true and leave at once.
              if (await uurchlultOrkhikhEsekh(uurchlugdsunEsekh)) sergeejButsakh(APPZAM.UNDSEN);
            }}
          />
        }
        bagts={bagts}
        songogdsonBagts={songogdsonBagts}
        ajillakhGorim={ajillakhGorim}
        muriinGorim="kharakh"
        tsonkhNeekh={tsonkhNeekh}
        achaalal={{
          jagsaaltDuudajBaina: tuluv === 'achaallaj',
          amjiltguiEsekh: tuluv === 'amjiltgui',
          dakhinAsuukh: achaalya,
        }}
        tovchnuud={
          <>
            {ajillakhGorim === 'kharakh' && (
              <Tovch
                tovchniiNer="Багц задлах"
                tovchDarakh={() => setTsonkh('zadlakh')}
                tovchniiKhevShinj={{ backgroundColor: '#ffe3e3' }}
                nerniiKhevShinj={{ color: UNGU.ulaan }}
                style={{ flex: 0.45 }}
              />
            )}
            <Tovch
              tovchniiNer="Багц захиалах"
              tovchDarakh={zakhialakhTsonkhDuudya}
              style={{ flex: ajillakhGorim === 'kharakh' ? 0.55 : 1 }}
            />
          </>
        }
      />
      {tsonkh === 'zakhialakh' && (
        <BagtsZakhialakhTsonkh garchig={baarKodniiNer} khaakh={() => setTsonkh(null)} uildel={zakhialakh} />
      )}
      {tsonkh === 'zadlakh' && (
        <BagtsZadlakhTsonkh
          songogdsonBagts={songogdsonBagts}
          aguulakhuud={aguulakhuud}
          khaakh={() => setTsonkh(null)}
          uildel={async (murnuud) => khariugUnshya(await bagtsZadlaya(murnuud))}
        />
      )}
    </>
  );
}
