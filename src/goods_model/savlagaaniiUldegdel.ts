/**
 * What is in stock of a goods line, package by package. The server client has told the user of every failure; a
 * failed fetch answers null or leaves the screen's balances as they are.
 */
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { setWaitingTime } from '#/server_client/khuleelt';
import { findIndexNukhtsul_savBaglaa } from './adilkhan';
import { negEsekh } from './too';
import {
  type Baraa,
  type BaraaniiTurul,
  type KhugatsaaniiZaag,
  type Mushgult,
  type Savlagaa,
  type Tsuvral,
  type UldegdliinMur,
  ZADGAI,
} from './turul';
import {
  type BairshuulakhKhuselt,
  savBaglaaniiKhariugBeldeye,
  savBaglaaniiKhariugBeldeye_tsuvral,
  tsuvraltaiSavlagaaniiUldegdelOruulakh,
} from './uldegdelBairshuulakh';
import {
  type BarimtiinKhoch,
  type Khoch,
  type SavlagaaniiUldegdliinNukhtsul,
  savlagaaniiKhuselt,
  savlagaaniiMushgultiinKhuselt,
  savlagaaniiTsuvraliinKhuselt,
  tsuvraltaiSavlagaaniiKhuselt,
  uldegdelAsuuya,
} from './uldegdliinKhuselt';

const { SAVBAGLAA } = KHOLBOKHZAM.JAGSAALT;

type SavlagaaniiUldegdliinKhuselt = SavlagaaniiUldegdliinNukhtsul & Omit<BairshuulakhKhuselt, 'result'>;

/** The package rows; those of serialised packages with balances from a request of their own. */
async function savlagaaniiMurnuudAvya(
  nukhtsul: SavlagaaniiUldegdliinNukhtsul,
  zadgaigui: boolean,
): Promise<Savlagaa[] | null> {
  const murnuud = await uldegdelAsuuya<Savlagaa>(SAVBAGLAA.Uldegdel, savlagaaniiKhuselt(nukhtsul));
  if (!murnuud) return null;
  const zadgai = zadgaigui ? murnuud.findIndex((mur) => mur.khoch === ZADGAI.khoch) : -1;
  if (zadgai >= 0) murnuud.splice(zadgai, 1);

  const tsuvraltai = murnuud.filter((mur) => negEsekh(mur.tsuvraltaiEsekh));
  if (tsuvraltai.length === 0) return murnuud;
  const tsuvraltaiMurnuud = await uldegdelAsuuya<Savlagaa>(
    SAVBAGLAA.Uldegdel_Tsuvraltai_KHT,
    tsuvraltaiSavlagaaniiKhuselt(nukhtsul, tsuvraltai),
  );
  if (!tsuvraltaiMurnuud) return null;
  if (tsuvraltaiMurnuud.length > 0) {
    tsuvraltaiSavlagaaniiUldegdelOruulakh(murnuud, tsuvraltaiMurnuud);
    await setWaitingTime(100);
  }
  return murnuud;
}

/** Package balances for the screen's setter. */
export async function savBaglaaniiUldegdelAvya(
  khuselt: SavlagaaniiUldegdliinKhuselt & { setuldegdelteiMedeelel: (medeelel: UldegdliinMur[]) => void },
): Promise<void> {
  const result = await savlagaaniiMurnuudAvya(khuselt, false);
  if (result) savBaglaaniiKhariugBeldeye({ ...khuselt, result });
}

/** The same balances as an answer. */
export async function savBaglaaniiUldegdelAvya_tsuvralNemekh({
  baraaniiTurul,
  ...khuselt
}: SavlagaaniiUldegdliinKhuselt & { baraaniiTurul?: BaraaniiTurul | null }): Promise<UldegdliinMur[] | null> {
  const result = await savlagaaniiMurnuudAvya(khuselt, baraaniiTurul === 'baraa_tsuvral_savBaglaaTsuvraltai');
  if (!result) return null;
  return new Promise((resolve) => savBaglaaniiKhariugBeldeye_tsuvral(khuselt, result, resolve));
}

/** The package rows as the server sends them, for one band. */
export function savBaglaaniiUldegdelAvya_resolve({
  ekhlekhKhugatsaa,
  duusakhKhugatsaa,
  ...nukhtsul
}: Omit<SavlagaaniiUldegdliinNukhtsul, 'khugatsaataiMushgult' | 'ekhlekhDuusakhtai'> &
  KhugatsaaniiZaag): Promise<Savlagaa[] | null> {
  const khugatsaataiMushgult = {
    ekhlekhKhugatsaa: ekhlekhKhugatsaa ?? 0,
    duusakhKhugatsaa: duusakhKhugatsaa ?? 0,
  };
  return uldegdelAsuuya(SAVBAGLAA.Uldegdel, savlagaaniiKhuselt({ ...nukhtsul, khugatsaataiMushgult }));
}

interface SavlagaaniiMushgultiinNukhtsul {
  songogdsonBaraa: Baraa;
  aguulakhiinKhoch?: Khoch;
  achiltiinKhoch?: Khoch;
  savlagaa: Savlagaa;
  uldegdelteiMedeelel: UldegdliinMur[];
  setuldegdelteiMedeelel: (medeelel: UldegdliinMur[]) => void;
  /** The screen's packages. */
  savlagaanuud?: readonly Savlagaa[] | null;
  mushgult?: KhugatsaaniiZaag | null;
  turuliinKhoch?: BarimtiinKhoch;
}

/** Adds a package with its lots, earliest first, to the balances. */
export async function savBaglaaniiMushgultiinUldegdelAvya_nyarav({
  uldegdelteiMedeelel,
  setuldegdelteiMedeelel,
  savlagaanuud,
  ...nukhtsul
}: SavlagaaniiMushgultiinNukhtsul): Promise<void> {
  const mushgultuud = await uldegdelAsuuya<Mushgult>(
    SAVBAGLAA.MushgultUldegdel,
    savlagaaniiMushgultiinKhuselt(nukhtsul),
  );
  const { savlagaa } = nukhtsul;
  const ezen = savlagaanuud?.find((s) => findIndexNukhtsul_savBaglaa(s, savlagaa));
  if (!mushgultuud || !ezen) return;
  ognoogoorErembelekh(mushgultuud);
  for (const mushgult of mushgultuud) mushgult.undsenUldegdel = mushgult.uldegdel;
  uldegdelteiMedeelel.push({
    ...structuredClone(ezen),
    too: savlagaa.too,
    bolomjitUldegdel: savlagaa.uldegdel,
    mushgultuud,
  });
  setuldegdelteiMedeelel([...uldegdelteiMedeelel]);
}

/** Puts lots in order, earliest first. Their dates are "YYYY-MM-DD", perhaps with a time behind. */
export const ognoogoorErembelekh = (mushgultuud: Mushgult[]): Mushgult[] =>
  mushgultuud.sort((a, b) => String(a.duusakhOgnoo ?? '').localeCompare(String(b.duusakhOgnoo ?? '')));

/** The serials of one package. */
export function savBaglaaniiTsuvraliinUldegdelAvya_nyarav(
  baraa: Baraa,
  achiltiinKhoch: Khoch,
  salbariinKhoch: Khoch,
  aguulakhiinKhoch: Khoch,
  savlagaa: Savlagaa,
  turuliinKhoch?: BarimtiinKhoch,
  baraaniiTurul?: BaraaniiTurul | null,
): Promise<Tsuvral[] | null> {
  return uldegdelAsuuya(
    SAVBAGLAA.SavlagaaBolonBaraaniiTsuvraliinMedeelel,
    savlagaaniiTsuvraliinKhuselt({
      songogdsonBaraa: baraa,
      savlagaa,
      salbariinKhoch,
      aguulakhiinKhoch,
      achiltiinKhoch,
      turuliinKhoch,
      baraaniiTurul,
    }),
  );
}
