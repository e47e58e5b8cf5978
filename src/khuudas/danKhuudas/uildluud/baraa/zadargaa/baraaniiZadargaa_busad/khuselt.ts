/** Where the balances of the breakdown come from. */
import dayjs from 'dayjs';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import {
  khariltsagchDeerBgaTsuvralUldegdelAvya,
  mushgultiinUldegdelAvya_nyarav,
  tsuvralUldegdelAvya_nyarav,
} from '#/goods_model/mushgultTsuvraliinUldegdel';
import { savlagaaniiTsuvraluudiigBeldekh } from '#/goods_model/savlagaaniiTsuvral';
import {
  savBaglaaniiTsuvraliinUldegdelAvya_nyarav,
  savBaglaaniiUldegdelAvya,
  savBaglaaniiUldegdelAvya_tsuvralNemekh,
} from '#/goods_model/savlagaaniiUldegdel';
import { tooBolgokh } from '#/goods_model/too';
import type {
  Baraa,
  BaraaniiTurul,
  KhugatsaaniiZaag,
  Mushgult,
  Savlagaa,
  UldegdliinMur,
} from '#/goods_model/turul';
import { savlagaanuudErembelekh } from '#/goods_model/zadargaa/savlagaanuud';
import { niitUldegdel } from '#/goods_model/zadargaa/uldegdel';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { ZadargaaniiNukhtsul } from './durem';
import { khariltsagchaasAsuukhTurul } from './ezemshil';

/**
 * An answer may carry one list or both. The first answer of a fetch has both, and the later ones
 * have just the inner list.
 */
export interface Uldegdluud {
  uldegdelteiMedeelel?: UldegdliinMur[];
  uldegdelteiMedeelelSavBaglaatai?: UldegdliinMur[];
}

function ekhlelUtga(talbar: 'aguulakhiinKhoch' | 'zarlagdakhAguulakh' | 'salbariinKhoch'): string {
  return String(tuluvAvya().ekhlelMedeelel?.[talbar] ?? '');
}

/**
 * A function and not a constant, so that the warehouse follows the menu chosen at the time of each
 * request.
 */
const aguulakhAvya = (): string =>
  ekhlelUtga(
    tuluvAvya().songogdsonTsesniiNer === tsesniiKhoch.KHUDULGUUN ? 'zarlagdakhAguulakh' : 'aguulakhiinKhoch',
  );

/** The goods as they are asked about: of one band, when the screen was opened for it. */
function asuukhBaraa({ params, mushgultEsekh }: ZadargaaniiNukhtsul): Baraa {
  const { songogdsonBaraa, mushgult } = params.damjuulakhUtga;
  // Merging the balances writes into the packages of the line.
  const baraa = structuredClone(songogdsonBaraa);
  // Without a band the goods are asked about as a whole; with one, its two bounds are laid over
  // the copy.
  if (!mushgultEsekh || !mushgult) return baraa;
  const { ekhlekhKhugatsaa, duusakhKhugatsaa } = mushgult;
  return { ...baraa, ekhlekhKhugatsaa, duusakhKhugatsaa };
}

/** The line's own lists. */
function uuriinUldegdluud({ params, butets }: ZadargaaniiNukhtsul): Uldegdluud | null {
  const murnuud: UldegdliinMur[] | null | undefined =
    butets && params.damjuulakhUtga.songogdsonBaraa[butets.talbar];
  // Null tells that the line carries no list of its own, which differs from an empty list.
  if (!butets || !murnuud) return null;
  const khuulbar = structuredClone(murnuud);
  const uldegdelteiMedeelel = butets.mur === 'savlagaa' ? savlagaanuudErembelekh(khuulbar) : khuulbar;
  // Where the rows have something under them, the same array serves as both lists, because the
  // line's rows already carry their inner lists.
  return {
    uldegdelteiMedeelel,
    ...(butets.dotor && { uldegdelteiMedeelelSavBaglaatai: uldegdelteiMedeelel }),
  };
}

/**
 * Asks for the packages of the goods, or of one row when mushgult is given; that row's packages
 * are then placed inside it.
 */
async function savlagaanuudAvya(
  nukhtsul: ZadargaaniiNukhtsul,
  mushgult?: Mushgult,
): Promise<UldegdliinMur[] | null> {
  const { mushgultEsekh, params } = nukhtsul;
  let murnuud: UldegdliinMur[] | null = null;
  await savBaglaaniiUldegdelAvya({
    songogdsonBaraa: asuukhBaraa(nukhtsul),
    // The balances come through this setter and not as a return value. If it isn't called before
    // the promise settles, the result stays null, which uldegdelAvya takes as a failed fetch.
    setuldegdelteiMedeelel: (medeelel) => {
      murnuud = medeelel;
    },
    aguulakhiinKhoch: aguulakhAvya(),
    khugatsaataiMushgult: mushgultEsekh ? params.damjuulakhUtga.mushgult : null,
    ...(mushgult && { mushgult, uldegdelteiMedeelel: [], mushgultDotorBairshuulakh: true }),
  });
  return murnuud;
}

/**
 * Works as savlagaanuudAvya does: the callback fills a local variable, and null is left when no
 * answer came.
 */
async function mushgultuudAvya(nukhtsul: ZadargaaniiNukhtsul): Promise<UldegdliinMur[] | null> {
  const { params, mushgultEsekh } = nukhtsul;
  const mushgult = mushgultEsekh ? params.damjuulakhUtga.mushgult : null;
  let murnuud: UldegdliinMur[] | null = null;
  await mushgultiinUldegdelAvya_nyarav(
    params.damjuulakhUtga.songogdsonBaraa,
    aguulakhAvya(),
    (mushgultuud) => {
      murnuud = mushgultuud;
    },
    mushgult,
    null,
    null,
    null,
    mushgult,
  );
  return murnuud;
}

/** The server tells the boxes of all bands where goods leave whatever their expiry. */
function mushgultDotorEsekh(ognoo: string | null | undefined, zaag: KhugatsaaniiZaag | null | undefined) {
  // A row without a date can't be placed in a band, so it is kept, as is every row when no band
  // was opened.
  if (!zaag || !ognoo) return true;
  // Both dates are cut to the start of the day, so the hour doesn't shift the count. Both bounds
  // belong to the band: for 30 to 60, a row that expires in 30 or 60 days is in, and one in 61
  // days is out.
  const udur = dayjs(ognoo).startOf('day').diff(dayjs().startOf('day'), 'day');
  return udur >= tooBolgokh(zaag.ekhlekhKhugatsaa) && udur <= tooBolgokh(zaag.duusakhKhugatsaa);
}

async function savlagaaniiTsuvraluudAvya(
  nukhtsul: ZadargaaniiNukhtsul,
  uldegdeltei: Savlagaa,
  savlagaa: Savlagaa,
): Promise<UldegdliinMur | null> {
  const { params, mushgultEsekh } = nukhtsul;
  const gorim = params.ajillakhGorim as BaraaniiTurul;
  const murnuud = await savBaglaaniiTsuvraliinUldegdelAvya_nyarav(
    asuukhBaraa(nukhtsul),
    null,
    ekhlelUtga('salbariinKhoch'),
    aguulakhAvya(),
    uldegdeltei,
    params.turuliinKhoch,
    gorim,
  );
  // Null means that no answer came. An answer without serials still gives a row, with tsuvraluud
  // set to null.
  if (!murnuud) return null;
  const zaag = mushgultEsekh ? params.damjuulakhUtga.mushgult : null;
  const uuriin = murnuud.filter((mur) => mushgultDotorEsekh(mur.duusakhOgnoo, zaag));
  const tsuvraluud = savlagaaniiTsuvraluudiigBeldekh(uuriin, uldegdeltei, gorim);
  const uldegdel = uldegdeltei.uldegdel ?? uldegdeltei.bolomjitUldegdel;
  // The fields come from the package, the quantity and balance from the fetched row. In a band the
  // balance can't exceed what its serials have: with 12 in the package and 5 from niitUldegdel, it
  // is 5. Without a band it stays 12.
  return {
    ...savlagaa,
    too: uldegdeltei.too,
    bolomjitUldegdel: zaag ? Math.min(tooBolgokh(uldegdel), niitUldegdel(tsuvraluud)) : uldegdel,
    tsuvraluud: tsuvraluud.length > 0 ? tsuvraluud : null,
  };
}

/**
 * Fetches the balances of the rows, then what lies under each. Every answer is handed over at once, in the order of
 * the rows. Tells whether all have come.
 */
export async function uldegdelAvya(
  nukhtsul: ZadargaaniiNukhtsul,
  savlagaanuud: readonly Savlagaa[],
  khariu: (uldegdluud: Uldegdluud) => void,
): Promise<boolean> {
  const { butets, params, uuriinUldegdeltei } = nukhtsul;
  if (!butets) return true;
  // Lines that bring their own balances need no request. This counts as complete even when there
  // was no list to hand over.
  if (uuriinUldegdeltei) {
    const uldegdluud = uuriinUldegdluud(nukhtsul);
    if (uldegdluud) khariu(uldegdluud);
    return true;
  }

  const uldegdelteiMedeelel = await (butets.mur === 'mushgult'
    ? mushgultuudAvya(nukhtsul)
    : butets.mur === 'tsuvral'
      ? tsuvralUldegdelAvya_nyarav(asuukhBaraa(nukhtsul), aguulakhAvya(), params.turuliinKhoch)
      : butets.dotor
        ? savBaglaaniiUldegdelAvya_tsuvralNemekh({
            songogdsonBaraa: asuukhBaraa(nukhtsul),
            baraaniiTurul: params.ajillakhGorim as BaraaniiTurul,
            aguulakhiinKhoch: aguulakhAvya(),
            ekhlekhDuusakhtai: asuukhBaraa(nukhtsul),
            turuliinKhoch: params.turuliinKhoch,
          })
        : savlagaanuudAvya(nukhtsul));
  // Without the rows there is nothing to ask further about, and khariu isn't called, so the
  // caller's lists stay as they are.
  if (!uldegdelteiMedeelel) return false;
  // What lay under the rows of an earlier loading may be gone.
  khariu({ uldegdelteiMedeelel, uldegdelteiMedeelelSavBaglaatai: [] });
  if (!butets.dotor) return true;

  // Holds functions and not running requests, so that they all start together below, each at a
  // fixed place.
  const asuukh =
    butets.dotor === 'savlagaanuud'
      ? uldegdelteiMedeelel.map((mur) => async () => (await savlagaanuudAvya(nukhtsul, mur))?.[0] ?? null)
      : uldegdelteiMedeelel.flatMap((mur) => {
          // A row whose package isn't among savlagaanuud is skipped. It makes no request and
          // doesn't count as a failure.
          const savlagaa = savlagaanuud.find((s) => findIndexNukhtsul_savBaglaa(s, mur));
          return savlagaa ? () => savlagaaniiTsuvraluudAvya(nukhtsul, mur, savlagaa) : [];
        });
  // One place for each request keeps the order of the rows, whichever answers first. If the third
  // of three answers first, khariu gets the third alone, then the first and third, then all three.
  const irsen: (UldegdliinMur | null)[] = asuukh.map(() => null);
  await Promise.all(
    asuukh.map(async (avya, i) => {
      irsen[i] = await avya();
      // Each call passes the whole list so far, not just the new row, so the receiver can replace
      // what it had. A null answer hands over nothing.
      if (irsen[i]) khariu({ uldegdelteiMedeelelSavBaglaatai: irsen.filter((each) => each !== null) });
    }),
  );
  // One missing answer makes this false, though the others were handed over. With no requests at
  // all it is true.
  return irsen.every((each) => each !== null);
}

/** What the visited customer holds, where it is asked about. */
export async function khariltsagchiinUldegdelAvya(
  nukhtsul: ZadargaaniiNukhtsul,
): Promise<UldegdliinMur[] | null> {
  const turul = khariltsagchaasAsuukhTurul(nukhtsul);
  // Null here means that nothing was asked, so no request is sent.
  if (!turul) return null;
  const { baarKodniiKhoch } = nukhtsul.params.damjuulakhUtga.songogdsonBaraa;
  return khariltsagchDeerBgaTsuvralUldegdelAvya(
    baarKodniiKhoch,
    tuluvAvya().zochilsonKhariltsagch?.Khoch,
    turul,
  );
}
