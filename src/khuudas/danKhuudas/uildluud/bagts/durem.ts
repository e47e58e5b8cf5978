/** The records that order a bundle, and the spreading of its price over its goods. */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import { tooBolgokh, tooNemekh } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { tuluvAvya } from '#/server_client/tuluv';

type Text = string | null;
type Utga = Too | null;

/** What a bundle and its goods have in common; the server reads the fields in this order. */
const NIITLEG = {
  salbariinKhoch: null as Text,
  zadgainAguulakhiinKhoch: null as Text,
  buuniiAguulakhiinKhoch: null as Text,
  baraaniiKhoch: null as Text,
  baraaniiNer: null as Text,
  baarKodniiKhoch: null as Text,
  baarKodniiNer: null as Text,
  baarKodniiBoginoNer: null as Text,
  baraaniiBulgiinKhoch: null as Text,
  baraaniiAngilliinKhoch: null as Text,
  nuattaiEsekh: null as 0 | 1 | null,
  nuatChuluulugdsunEsekh: null as 0 | 1 | null,
  khurgegdekhKhonog: null as Utga,
  khemjikhNegjiinKhoch: null as Text,
  khemjikhNegjiinNer: null as Text,
  jin: null as Utga,
  ezlekhuun: null as Utga,
  jingiinKhemjikhNegjiinKhoch: null as Text,
  jingiinKhemjikhNegjiinNer: null as Text,
  ezlekhuuniiKhemjikhNegjiinKhoch: null as Text,
  ezlekhuuniiKhemjikhNegjiinNer: null as Text,
  ekhlekhKhugatsaa: 0 as Utga,
  duusakhKhugatsaa: 0 as Utga,
  duusakhKhugatsaataiEsekh: 0 as 0 | 1 | null,
  une: 0 as Utga,
};

/** One goods item in a bundle. */
export const zadargaaBaraaniiZagvar = {
  ...NIITLEG,
  too: 0 as Utga,
  aguulakhiinKhoch: null as Text,
  khuuchinUne: 0 as Utga,
};

/** An order for bundles. Both templates are only ever copied. */
export const bagtsiinZakhialgiinZagvar = {
  ...NIITLEG,
  nuattaiEsekh: 0 as 0 | 1,
  nuatChuluulugdsunEsekh: 0 as 0 | 1,
  zakhialakhToo: 0,
  zadargaaBaraanuud: null as (typeof zadargaaBaraaniiZagvar)[] | null,
  /** Where the bundles are put together. */
  khuleenAvakhAguulakhiinKhoch: null as Text,
  /** 1 for a bundle that exists. */
  tuluv: 0 as 0 | 1,
  /** 0: every goods item names its own warehouse. */
  khuleenAvakhAguulakhaasGarakhEsekh: 1 as 0 | 1,
};
export type BagtsiinZakhialga = typeof bagtsiinZakhialgiinZagvar;

/** The template's fields as the goods row has them; the price is its list price. */
const murnuusAvya = <T extends object>(zagvar: T, mur: Baraa): T =>
  Object.fromEntries(
    Object.keys(zagvar).map((talbar) => [
      talbar,
      (mur as unknown as Record<string, unknown>)[talbar === 'une' ? 'negjUne' : talbar],
    ]),
  ) as T;

/** What a bundle that exists is ordered with. */
export const bagtsaasZakhialgaAvya = (bagts: Baraa): BagtsiinZakhialga => ({
  ...murnuusAvya(bagtsiinZakhialgiinZagvar, bagts),
  tuluv: 1,
});

const zadargaaBeldekh = (baraa: Baraa): typeof zadargaaBaraaniiZagvar => {
  const mur = murnuusAvya(zadargaaBaraaniiZagvar, baraa);
  const une = uneBolgokh(mur.une);
  return { ...mur, khuuchinUne: une, une: baraa.uurchilsunUne ?? une };
};

interface Zakhialakh {
  baraanuud: readonly Baraa[];
  khudaldakhune: Too;
  khuuchinUne: number | null;
  too: number;
  aguulakhiinKhoch: string;
  avakhAguulakhaasEsekh: boolean;
}

/** The body of an order. */
export const zakhialgaBeldekh = (
  zakhialga: BagtsiinZakhialga,
  { baraanuud, khudaldakhune, khuuchinUne, too, aguulakhiinKhoch, avakhAguulakhaasEsekh }: Zakhialakh,
) => ({
  ...zakhialga,
  une: tooBolgokh(khudaldakhune),
  zakhialakhToo: too,
  zadargaaBaraanuud: baraanuud.map(zadargaaBeldekh),
  khuleenAvakhAguulakhiinKhoch: aguulakhiinKhoch,
  khuleenAvakhAguulakhaasGarakhEsekh: avakhAguulakhaasEsekh ? 1 : 0,
  khuuchinUne,
  turshiltEsekh: tuluvAvya().repeatoIdevkhjuulekhEsekh ? 1 : 0,
});

/** The amount of the goods at their spread prices. */
export const uurchlugdsunDunAvya = (baraanuud: readonly Baraa[]): number =>
  baraanuud.reduce(
    (niit, mur) =>
      niit + tooBolgokh(mur.uurchilsunUne ?? uneBolgokh(mur.negjUne)) * Math.max(tooBolgokh(mur.too), 0),
    0,
  );

const toimlokh = (too: number): number => Number(too.toFixed(2));

interface UneTarkhaalt {
  baraanuudiinUndsenNiitUne: number;
  /** As typed. */
  khudaldakhune: Too;
  tsugluulsanBaraa: Baraa[];
  setTsugluulsanBaraa: (baraanuud: Baraa[]) => void;
}

/**
 * Shares the difference between the price of the bundle and the amount of its goods over the goods, in place. What
 * rounding leaves over goes to the first line with one piece whose price can bear it; without such a line it stays.
 */
export function hudaldakhUneesKhamaarchBaraaniiUneUurchlukh({
  baraanuudiinUndsenNiitUne: undsenDun,
  khudaldakhune,
  tsugluulsanBaraa: baraanuud,
  setTsugluulsanBaraa,
}: UneTarkhaalt): void {
  const une = tooBolgokh(khudaldakhune);
  const zuruu = Math.abs(undsenDun - une);
  for (const mur of baraanuud) {
    if (zuruu === 0) {
      delete mur.uurchilsunUne;
      continue;
    }
    const khuvi = toimlokh((uneBolgokh(mur.negjUne) * 100) / undsenDun);
    const uurchlult = toimlokh((zuruu * khuvi) / 100);
    mur.uurchilsunUne = uneBolgokh(mur.negjUne) + (une > undsenDun ? uurchlult : -uurchlult);
  }
  const uurchlugdsunDun = toimlokh(uurchlugdsunDunAvya(baraanuud));
  const uldsen = toimlokh(Math.abs(toimlokh(zuruu) - toimlokh(Math.abs(uurchlugdsunDun - undsenDun))));
  if (zuruu !== 0 && uldsen !== 0) {
    const zasvar = une < uurchlugdsunDun ? -uldsen : uldsen;
    const negShirkheg = baraanuud.find(
      ({ too, uurchilsunUne }) => tooBolgokh(too) === 1 && tooBolgokh(uurchilsunUne) + zasvar >= 0,
    );
    if (negShirkheg) negShirkheg.uurchilsunUne = tooBolgokh(negShirkheg.uurchilsunUne) + zasvar;
  }
  setTsugluulsanBaraa([...baraanuud]);
}

/** What is to be added to the goods or taken off them, and what has been; an order needs both to be the same. */
export function uneniiZuruu(undsenDun: number, khudaldakhune: Too, uurchlugdsunDun: number) {
  const zuruu = undsenDun - tooBolgokh(khudaldakhune);
  const tarkhaakh = Math.abs(zuruu).toFixed(2);
  const tarkhsan = Math.abs(uurchlugdsunDun - undsenDun).toFixed(2);
  return { nemekhEsekh: zuruu < 0, tarkhaakh, tarkhsan, tentsuuEsekh: tarkhaakh === tarkhsan };
}

/** Why so many bundles can't be made of the goods, as the user is told; null when they can. */
export function uldegdelKhurekhguiShaltgaan(baraanuud: readonly Baraa[], too: number): string | null {
  for (const { baarKodniiNer, bolomjitUldegdel, too: negBagtsad } of baraanuud) {
    const kheregtei = tooNemekh(tooBolgokh(negBagtsad) * too);
    if (tooBolgokh(bolomjitUldegdel) < kheregtei)
      return `"${baarKodniiNer ?? ''}" барааны үлдэгдэл хүрэхгүй байна!
Барааны үлдэгдэл: ${bolomjitUldegdel ?? 0}
Захиалгаар авах тоо: ${kheregtei}`;
  }
  return null;
}
