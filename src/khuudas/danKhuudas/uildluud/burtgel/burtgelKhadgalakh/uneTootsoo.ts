/**
 * Works out what is due for a priced document: matrix, document discount, then the offset or the coupon. It runs
 * again after every choice, and each run starts from the amounts that the server or the last matrix choice gave.
 */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { bichsenDun, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';

/** The matrix percentage has yet to be chosen. */
export const MATRITS_SONGOKH = 'MatritsSongokh';
export type KharuulakhKhyamdral = number | typeof MATRITS_SONGOKH;

const KHYAMDRAAGUI = 'Хямдраагүй барааны дүнгээс';
const MATRITSIIN_ARGUUD = ['Үндсэн дүнгээс', 'Хямдарсан дүнгээс', 'Нөхцөл хангасан барааны дүнгээс'];

type MatritsiinTuluv = 'matritsgui' | 'matritsTokhiruulakh' | 'ekhlel';

const khyamdraaguiBaraanuud = ({ baraanuud }: BarimtiinMedeelel) =>
  baraanuud.filter(({ khyamdarsanUne, negjUne }) => tooBolgokh(khyamdarsanUne) === tooBolgokh(negjUne));

export function matritsiinTuluv(barimt: BarimtiinMedeelel): MatritsiinTuluv {
  const matrits = barimt.matritsiinMedeelel;
  if (!matrits) return 'matritsgui';
  if (matrits.songogdsonKhuvi != null) return 'ekhlel';
  if (matrits.arga === KHYAMDRAAGUI)
    return khyamdraaguiBaraanuud(barimt).length > 0 ? 'matritsTokhiruulakh' : 'matritsgui';
  return MATRITSIIN_ARGUUD.includes(matrits.arga ?? '') ? 'matritsTokhiruulakh' : 'ekhlel';
}

interface Dunguud {
  khyamdral: number;
  tulukhDun: number;
}

/** What a pricing started from, and what the document says since: how the next one knows that it runs again. */
export interface SuuliinUnelelt {
  ekhelsen: Dunguud;
  /** Before the customer's returns came off. */
  garsan: Dunguud;
  temdeg: string;
}

/** Tells whether the amounts of a document are still those of its last pricing. */
const temdegAvya = ({ niitKhyamdral, tulukhDun, matritsiinMedeelel }: BarimtiinMedeelel): string =>
  JSON.stringify([
    tooBolgokh(niitKhyamdral),
    tooBolgokh(tulukhDun),
    matritsiinMedeelel?.songogdsonKhuvi ?? null,
  ]);

/** A stored document has everything taken off already. */
function khadgalsanDunguud(barimt: BarimtiinMedeelel): SuuliinUnelelt {
  const khyamdral = tooBolgokh(barimt.niitKhyamdral);
  const dungiinKhyamdral =
    matritsiinTuluv(barimt) === 'ekhlel' ? tooBolgokh(barimt.dungiinKhyamdral?.khyamdral) : 0;
  const ashiglasan =
    tooBolgokh(barimt.ugluguusKhaakhDun) || tooBolgokh(barimt.kuponiiMedeelel?.ashiglajBolokhDun);
  const tulukhDun = tooNemekh(barimt.niitDun, -khyamdral);
  return {
    ekhelsen: { khyamdral: tooNemekh(khyamdral, -dungiinKhyamdral), tulukhDun },
    garsan: { khyamdral, tulukhDun: Math.max(tooNemekh(tulukhDun, -ashiglasan), 0) },
    temdeg: temdegAvya(barimt),
  };
}

export interface Unelelt extends Dunguud {
  khyamdralKharuulakh: KharuulakhKhyamdral;
  suuliin: SuuliinUnelelt;
}

/**
 * Changes the document in place.
 * @param ankhniiDun the total of the document as it was first received
 */
export function uneleye(
  barimt: BarimtiinMedeelel,
  ankhniiDun: unknown,
  tootsoololKhiikh: boolean,
  umnukh?: SuuliinUnelelt | null,
): Unelelt {
  const tootsson = umnukh?.temdeg === temdegAvya(barimt) ? umnukh : null;
  const tuluv = matritsiinTuluv(barimt);
  if (!tootsoololKhiikh) {
    const suuliin = tootsson ?? khadgalsanDunguud(barimt);
    const { khyamdral } = suuliin.garsan;
    return {
      khyamdral,
      tulukhDun: tooNemekh(barimt.tulukhDun ?? barimt.niitDun),
      khyamdralKharuulakh: kharuulakh(tootsson ? tuluv : null, khyamdral),
      suuliin,
    };
  }
  const ekhelsen = tootsson?.ekhelsen ?? {
    khyamdral: tooBolgokh(barimt.niitKhyamdral),
    tulukhDun: tooBolgokh(barimt.tulukhDun ?? barimt.niitDun),
  };
  let { khyamdral, tulukhDun } = ekhelsen;
  if (tuluv === 'ekhlel' && barimt.dungiinKhyamdral)
    ({ khyamdral, tulukhDun } = dungiinKhyamdralTootsoolokh(barimt, tooBolgokh(ankhniiDun), ekhelsen));
  barimt.niitKhyamdral = khyamdral;
  tulukhDun = ashiglakh(barimt, tulukhDun);
  barimt.tulukhDun = tulukhDun;
  return {
    khyamdral,
    tulukhDun,
    khyamdralKharuulakh: kharuulakh(tuluv, khyamdral),
    suuliin: { ekhelsen, garsan: { khyamdral, tulukhDun }, temdeg: temdegAvya(barimt) },
  };
}

const kharuulakh = (tuluv: MatritsiinTuluv | null, khyamdral: number): KharuulakhKhyamdral =>
  tuluv === 'matritsTokhiruulakh' ? MATRITS_SONGOKH : khyamdral;

function dungiinKhyamdralTootsoolokh(barimt: BarimtiinMedeelel, suuri: number, umnukh: Dunguud): Dunguud {
  const khyamdral = barimt.dungiinKhyamdral!;
  const tootsoolokh = (tootssonDun: number): Dunguud => {
    const dun = tooNemekh((tootssonDun * tooBolgokh(khyamdral.khyamdrakhKhuvi)) / 100);
    Object.assign(khyamdral, { khyamdral: dun, tootssonDun });
    const niit = tooNemekh(umnukh.khyamdral, dun);
    return { khyamdral: niit, tulukhDun: tooNemekh(suuri, -niit) };
  };
  switch (khyamdral.arga) {
    case 'Үндсэн дүнгээс':
    case 'Нөхцөл хангасан барааны дүнгээс':
      return tootsoolokh(suuri);
    case 'Хямдарсан дүнгээс':
      return tootsoolokh(tooNemekh(suuri, -umnukh.khyamdral));
    case KHYAMDRAAGUI:
      return tootsoolokh(
        tooNiilber(khyamdraaguiBaraanuud(barimt), (b) => uneBolgokh(b.negjUne) * tooBolgokh(b.too)),
      );
    default:
      return umnukh;
  }
}

/** Takes the offset off, else the coupon; of what was offered no more than is due. Answers what is still due. */
function ashiglakh(barimt: BarimtiinMedeelel, tulukhDun: number): number {
  const kupon = barimt.kuponiiMedeelel;
  // Applied to nothing due it is 0; one that was given up is null, whatever had been offered.
  const ugluguu = barimt.ugluguusKhaakhDun;
  if (ugluguu != null && (tooBolgokh(ugluguu) || tooBolgokh(barimt.ankhniiUgluguusKhaakhDun))) {
    barimt.ankhniiUgluguusKhaakhDun ??= ugluguu;
    const dun = Math.min(tooBolgokh(barimt.ankhniiUgluguusKhaakhDun), Math.max(tulukhDun, 0));
    barimt.ugluguusKhaakhDun = dun;
    return tooNemekh(tulukhDun, -dun);
  }
  if (!kupon) return tulukhDun;
  kupon.ashiglajBolokhDun_ankhnii ??= kupon.ashiglajBolokhDun;
  const dun = Math.min(tooBolgokh(kupon.ashiglajBolokhDun_ankhnii), Math.max(tulukhDun, 0));
  kupon.ashiglajBolokhDun = dun;
  return tooNemekh(tulukhDun, -dun);
}

/** The customer's returns of the day pay for what is due, and no more: the rest is still his at the next sale. */
export function butsaaltKhasakh(barimt: BarimtiinMedeelel, unelelt: Unelelt, butsaalt: number): Unelelt {
  const butsaaltguiDun = Math.max(unelelt.suuliin.garsan.tulukhDun, 0);
  const butsaaltiinDun = Math.min(butsaalt, butsaaltguiDun);
  const tulukhDun = tooNemekh(butsaaltguiDun, -butsaaltiinDun);
  Object.assign(barimt, { butsaaltiinDun, tulukhDun });
  return { ...unelelt, tulukhDun, suuliin: { ...unelelt.suuliin, temdeg: temdegAvya(barimt) } };
}

/** The cash and the bank part; the one that is being typed is the text typed. */
export interface TulburiinKhuvaalt {
  belneer: Too;
  dansaar: Too;
}

/** Keeps a split that still adds up; otherwise all is paid in cash. */
export const khuvaaltTaaruulakh = (khuvaalt: TulburiinKhuvaalt, tulukhDun: number): TulburiinKhuvaalt =>
  tooNemekh(khuvaalt.belneer, khuvaalt.dansaar) === tulukhDun ? khuvaalt : { belneer: tulukhDun, dansaar: 0 };

/** The other part gets the rest. A text that is no plain number changes nothing. */
export function khuvaaltBichikh(
  khuvaalt: TulburiinKhuvaalt,
  talbar: keyof TulburiinKhuvaalt,
  text: string,
  tulukhDun: number,
): TulburiinKhuvaalt {
  const bichsen = bichsenDun(text);
  if (bichsen === null) return khuvaalt;
  const dun = tulukhDun < tooBolgokh(bichsen) ? tulukhDun : bichsen;
  const uldsen = Math.max(tooNemekh(tulukhDun, -tooBolgokh(dun)), 0);
  return talbar === 'belneer' ? { belneer: dun, dansaar: uldsen } : { belneer: uldsen, dansaar: dun };
}
