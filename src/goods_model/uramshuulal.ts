/**
 * Gifts are taken in sets: n sets give n times `olgokhToo` of every row of the set. The rows of a promotion that
 * share a set number are one set; a row without a number is a set of its own, known by its barcode.
 */
import type { BarimtiinMedeelel, Olgolt, Uramshuulal } from './barimt';
import { tegEsekh, tooBolgokh, tooNemekh, tooNiilber } from './too';

type BagtsiinDugaar = string | number;

export interface UramshuulliinBagts {
  bagtsiinDugaar: BagtsiinDugaar;
  /** The promotion's own rows. */
  olgolt: Olgolt[];
  /** How many of this set are taken. */
  ashiglasanToo: number;
}

export interface AshiglasanToo {
  /** How many sets are taken in all. */
  olgosonDavtamj: number;
  bagtsTusBuriinAshiglasanToo:
    | { bagtsiinDugaar: BagtsiinDugaar; too: number; olgoltuud: Olgolt[] | null }[]
    | null;
}

const dugaartaiEsekh = ({ bagtsiinDugaar }: Olgolt): boolean => !!bagtsiinDugaar && !tegEsekh(bagtsiinDugaar);

/** What the row's set is known by. */
export const bagtsiinTulkhuur = (olgolt: Olgolt): string =>
  String(dugaartaiEsekh(olgolt) ? olgolt.bagtsiinDugaar : olgolt.baarKodniiKhoch);

const bagtsiinMurnuud = (olgolt: readonly Olgolt[], bagtsiinDugaar: BagtsiinDugaar): Olgolt[] =>
  olgolt.filter((mur) => bagtsiinTulkhuur(mur) === String(bagtsiinDugaar));

/** The sets that a row's quantity makes up. Goods picked freely have no quantity per set and make none. */
const murniiDavtamj = ({ too, olgokhToo }: Olgolt): number =>
  tooBolgokh(olgokhToo) === 0 ? 0 : tooNemekh(tooBolgokh(too) / tooBolgokh(olgokhToo));

/** The sets of a promotion in the order of their first rows. */
export function uramshuulliinBagtsuud(olgolt: readonly Olgolt[] | null | undefined): UramshuulliinBagts[] {
  const bagtsuud: UramshuulliinBagts[] = [];
  const dugaaraar = new Map<string, UramshuulliinBagts>();
  for (const mur of olgolt ?? []) {
    const dugaartai = dugaartaiEsekh(mur);
    const baigaa = dugaartai && dugaaraar.get(bagtsiinTulkhuur(mur));
    if (baigaa) {
      baigaa.olgolt.push(mur);
      continue;
    }
    const bagts: UramshuulliinBagts = {
      bagtsiinDugaar: dugaartai ? mur.bagtsiinDugaar! : mur.baarKodniiKhoch,
      olgolt: [mur],
      ashiglasanToo: murniiDavtamj(mur),
    };
    bagtsuud.push(bagts);
    if (dugaartai) dugaaraar.set(bagtsiinTulkhuur(mur), bagts);
  }
  return bagtsuud;
}

/** Counts the sets taken. A set counts by its first row. */
export function ashiglasanTooKharuulakh(olgolt: readonly Olgolt[] | null | undefined): AshiglasanToo {
  if (!olgolt?.length) return { olgosonDavtamj: 0, bagtsTusBuriinAshiglasanToo: null };
  const bagtsuud = uramshuulliinBagtsuud(olgolt);
  return {
    olgosonDavtamj: tooNiilber(bagtsuud, ({ ashiglasanToo }) => ashiglasanToo),
    bagtsTusBuriinAshiglasanToo: bagtsuud.map(({ bagtsiinDugaar, ashiglasanToo }) => ({
      bagtsiinDugaar,
      too: ashiglasanToo,
      olgoltuud: ashiglasanToo > 0 ? bagtsiinMurnuud(olgolt, bagtsiinDugaar) : null,
    })),
  };
}

/** The sum over single rows: it counts a set of two rows twice. */
export const murnuudiinDavtamj = (olgolt: readonly Olgolt[] | null | undefined): number =>
  tooNiilber(olgolt, murniiDavtamj);

type Songolt = Pick<UramshuulliinBagts, 'bagtsiinDugaar'>;

function bagtsadBichikh(olgolt: readonly Olgolt[], { bagtsiinDugaar }: Songolt, davtamj: number): void {
  for (const mur of bagtsiinMurnuud(olgolt, bagtsiinDugaar))
    mur.too = tooNemekh(davtamj * tooBolgokh(mur.olgokhToo));
}

/** The whole number of sets that a typed text stands for; null when it is no number. */
export function bichsenDavtamj(text: string): number | null {
  const too = Number(text);
  return Number.isFinite(too) ? Math.max(Math.round(too), 0) : null;
}

/** Takes `davtamj` of a set. Returns why it can't be; then nothing has changed. */
export function uramshuulalSongokhGaraas_bagtsiinDugaar(
  uramshuulal: Uramshuulal,
  bagts: Songolt,
  davtamj: number,
): string | null {
  const olgolt = uramshuulal.olgolt ?? [];
  const tuukhii = olgolt.map((mur) => ({ ...mur }));
  bagtsadBichikh(tuukhii, bagts, davtamj);
  if (tooBolgokh(uramshuulal.davtamj) < ashiglasanTooKharuulakh(tuukhii).olgosonDavtamj)
    return 'Сонгох боломжит утгаас хэтэрсэн байна';
  bagtsadBichikh(olgolt, bagts, davtamj);
  return null;
}

/** Gives a set all that the other sets leave. Returns why it can't be; then nothing has changed. */
export function uramshuulalSongokhShiljuulekh_bagtsiinDugaar(
  uramshuulal: Uramshuulal,
  bagts: Songolt,
): string | null {
  const olgolt = uramshuulal.olgolt ?? [];
  const { olgosonDavtamj, bagtsTusBuriinAshiglasanToo } = ashiglasanTooKharuulakh(olgolt);
  const ashiglasan =
    bagtsTusBuriinAshiglasanToo?.find((each) => String(each.bagtsiinDugaar) === String(bagts.bagtsiinDugaar))
      ?.too ?? 0;
  const davtamj = tooBolgokh(uramshuulal.davtamj);
  if (ashiglasan === 0 && davtamj <= olgosonDavtamj) return 'Сонгох эрх дууссан байна';
  bagtsadBichikh(olgolt, bagts, Math.max(tooNemekh(davtamj, -olgosonDavtamj, ashiglasan), 0));
  return null;
}

/** The gifts of all promotions of a document. */
export const barimtiinBelguud = ({
  uramshuulluud,
  dungiinUramshuulal,
}: Pick<BarimtiinMedeelel, 'uramshuulluud' | 'dungiinUramshuulal'>): Olgolt[] => [
  ...(uramshuulluud ?? []).flatMap(({ olgolt }) => olgolt ?? []),
  ...(dungiinUramshuulal?.olgolt ?? []),
];
