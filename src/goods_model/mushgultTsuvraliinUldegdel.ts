/**
 * What is in stock of a goods line by band, lot and serial, and what a customer holds. The server client has told
 * the user of every failure; a failed fetch answers null or leaves the screen's balances as they are.
 */
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { khatuuUgugdul } from '#/server_client/togtmol';
import { tuluvAvya } from '#/server_client/tuluv';
import type { AjillakhBuleg, Esekh } from '#/server_client/turul';
import { findIndexNukhtsul_duusakhKhugatsaa } from './adilkhan';
import { ankhniiBaraaOlokh } from './ankhniiBaraa';
import { tooBolgokh, tooNemekh } from './too';
import type { Baraa, KhugatsaaniiZaag, KhugatsaataiMushgult, Mushgult, Too, Tsuvral } from './turul';
import {
  type BarimtiinKhoch,
  bukhMushgultiigAvakhEsekh,
  bukhMushgultiigAvakhUildelEsekh,
  type Khoch,
  mushgultiinKhuselt,
  uldegdelAsuuya,
} from './uldegdliinKhuselt';

const { MUSHGULT, TSUVRAL } = KHOLBOKHZAM.JAGSAALT;

const zadlaltiinTurul = (turuliinKhoch: BarimtiinKhoch): string =>
  turuliinKhoch === 'BagtsZadlakhKhuselt' ? 'BagtsBaraaniiZadlalt' : '';

/**
 * Band balances for the screen. While a stored document is edited ("zasakh"), each band gets back what the document
 * holds of it.
 *
 * @param ankhniiUtguud the barcodes the document held when it was opened
 * @param ankhniiBaraanuud its stored lines; without them the line's own quantities are given back
 */
export async function mushgultiinUldegdelAvya(
  baraa: Baraa,
  khariu: (mushgultuud: KhugatsaataiMushgult[]) => void,
  ajillakhGorim?: string | null,
  ankhniiUtguud?: readonly string[] | null,
  ajillakhBuleg?: AjillakhBuleg | null,
  ankhniiBaraanuud?: readonly Baraa[] | null,
): Promise<void> {
  const murnuud = await mushgultiinUldegdelAvya_resolve({ songogdsonBaraa: baraa, ajillakhBuleg });
  if (!murnuud) return;
  if (ajillakhGorim === 'zasakh' && ankhniiUtguud?.includes(baraa.baarKodniiKhoch)) {
    for (const mushgult of ankhniiBaraaOlokh(baraa, ankhniiBaraanuud)?.mushgultuud ?? []) {
      const { ekhlekhKhugatsaa, duusakhKhugatsaa, khuvi, too } = mushgult;
      const mur = murnuud.find((m) => findIndexNukhtsul_duusakhKhugatsaa(m, mushgult));
      if (mur) mur.bolomjitUldegdel = tooNemekh(mur.bolomjitUldegdel, too);
      // The document holds the last pieces: the server has nothing left to tell.
      else if (tooBolgokh(too) > 0)
        murnuud.push({ ekhlekhKhugatsaa, duusakhKhugatsaa, khuvi, bolomjitUldegdel: tooBolgokh(too) });
    }
  }
  khariu(murnuud);
}

/** The band rows as the server sends them. */
export function mushgultiinUldegdelAvya_resolve({
  songogdsonBaraa,
  ajillakhBuleg,
}: {
  songogdsonBaraa: Baraa;
  ajillakhBuleg?: AjillakhBuleg | null;
}): Promise<KhugatsaataiMushgult[] | null> {
  return uldegdelAsuuya(MUSHGULT.Uldegdel, mushgultiinKhuselt(songogdsonBaraa, ajillakhBuleg));
}

const nyaraviinMushgultuudAvya = (
  baarKodniiKhoch: string,
  ekhlekhKhugatsaa: Too | null | undefined,
  duusakhKhugatsaa: Too | null | undefined,
  aguulakhiinKhoch: Khoch,
  zakhialsanToo: Too | null | undefined,
  barimtiinTurul: string,
  bukhMushgult: Esekh,
): Promise<Mushgult[] | null> =>
  uldegdelAsuuya(MUSHGULT.Uldegdel_NYA, {
    baarKodniiKhoch,
    ekhlekhKhugatsaa,
    duusakhKhugatsaa,
    aguulakhiinKhoch: aguulakhiinKhoch ?? undefined,
    zakhialsanToo: tooBolgokh(zakhialsanToo),
    barimtiinTurul,
    bukhMushgultiigAvakhEsekh: bukhMushgult,
    barimtiinOgnoo: null,
  });

/**
 * The storekeeper's lots of a line. The work mode and the first barcodes play no part here.
 *
 * @param khariu gets null when the request fails
 * @param mushgult the band asked about, in place of the line's own
 * @param neesenMushgult the lot or band the screen was opened for
 */
export async function mushgultiinUldegdelAvya_nyarav(
  baraa: Baraa,
  aguulakhiinKhoch: Khoch,
  khariu: (mushgultuud: Mushgult[] | null) => void,
  mushgult?: KhugatsaaniiZaag | null,
  _ajillakhGorim?: string | null,
  _ankhniiUtguud?: readonly string[] | null,
  turuliinKhoch?: BarimtiinKhoch,
  neesenMushgult?: object | null,
): Promise<void> {
  const murnuud = await nyaraviinMushgultuudAvya(
    baraa.baarKodniiKhoch,
    tooBolgokh(mushgult?.ekhlekhKhugatsaa ?? baraa.ekhlekhKhugatsaa),
    tooBolgokh(mushgult?.duusakhKhugatsaa ?? baraa.duusakhKhugatsaa),
    aguulakhiinKhoch,
    baraa.gargakhToo,
    zadlaltiinTurul(turuliinKhoch),
    neesenMushgult ? 0 : bukhMushgultiigAvakhEsekh(turuliinKhoch),
  );
  khariu(murnuud);
}

/** The storekeeper's lots of a band; here only the operation decides whether all lots are taken. */
export const mushgultiinUldegdelAvya_nyarav_resolve = (
  baarKodniiKhoch: string,
  ekhlekhKhugatsaa: Too | null | undefined,
  duusakhKhugatsaa: Too | null | undefined,
  aguulakhiinKhoch: Khoch,
  zakhialsanToo?: Too | null,
): Promise<Mushgult[] | null> =>
  nyaraviinMushgultuudAvya(
    baarKodniiKhoch,
    ekhlekhKhugatsaa,
    duusakhKhugatsaa,
    aguulakhiinKhoch,
    zakhialsanToo,
    '',
    bukhMushgultiigAvakhUildelEsekh(),
  );

/** The serials in the van of whoever is logged in, as blank rows with a balance. */
async function mashiniiTsuvraluudAvya(baraa: Baraa): Promise<Tsuvral[] | null> {
  const murnuud = await uldegdelAsuuya<{ TSUVRAL: string; ULDEGDEL: Too }>(KHOLBOKHZAM.EKHBICHMEL, {
    ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.TUGEEGCHIIN_TSUVRALUUD),
    utguud: {
      '{nevtersenKhereglegch}': tuluvAvya().nevtersenKhereglegch,
      '{baarKodniiKhoch}': baraa.baarKodniiKhoch,
    },
    khaikhTalbaruud: '',
    khuudasniiKhemjee: 1000,
    khuudasniiDugaar: 0,
  });
  return (
    murnuud?.map(({ TSUVRAL: tsuvral, ULDEGDEL: uldegdel }) => ({
      ...khatuuUgugdul.tsuvral,
      tsuvral,
      uldegdel,
    })) ?? null
  );
}

/** The serials of a line. */
export async function tsuvralUldegdelAvya_nyarav(
  baraa: Baraa,
  aguulakhiinKhoch: Khoch,
  turuliinKhoch?: BarimtiinKhoch,
): Promise<Tsuvral[] | null> {
  if (tuluvAvya().khandakhErkh?.buleg === 'AmbaariinTugeegch') return mashiniiTsuvraluudAvya(baraa);
  return uldegdelAsuuya(TSUVRAL.Uldegdel_NYA, {
    baarKodniiKhoch: baraa.baarKodniiKhoch,
    aguulakhiinKhoch: aguulakhiinKhoch ?? undefined,
    zakhialsanToo: tooBolgokh(baraa.gargakhToo),
    barimtiinTurul: zadlaltiinTurul(turuliinKhoch),
  });
}

/** What a customer holds of some goods, by package, serial or lot. */
export const khariltsagchDeerBgaTsuvralUldegdelAvya = (
  baarKodniiKhoch: string,
  khariltsagchiinKhoch: Khoch,
  turul?: 'savlagaa' | 'tsuvral' | 'mushgult' | null,
): Promise<(Tsuvral & Mushgult)[] | null> =>
  uldegdelAsuuya(TSUVRAL.Uldegdel_Khar, { baarKodniiKhoch, khariltsagchiinKhoch, turul: turul ?? 'tsuvral' });
