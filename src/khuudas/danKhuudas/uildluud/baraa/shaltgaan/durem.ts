/** A quantity difference is spread over reasons: as a whole for a goods line, or package by package. */
import { bichsenToo, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Savlagaa, Shaltgaan, Too } from '#/goods_model/turul';

/** Reasons that share one quantity. While it is being typed, a reason's `too` is the text: "2." before "2.5". */
export interface ShaltgaaniiBuleg {
  /** What the reasons must cover; null: any quantity will do. */
  shiidverlekhToo: number | null;
  shaltgaanuud: Shaltgaan[];
  /** The package that fell short; absent for a line as a whole. */
  savlagaa?: Savlagaa;
}

/** The server's list as a working copy, with the quantities given before. A reason is known by its text. */
export const khuudasBeldekh = (
  jagsaalt: readonly Shaltgaan[],
  khadgalsan: readonly Shaltgaan[] | null | undefined,
): Shaltgaan[] =>
  jagsaalt.map((mur) => {
    const umnukh = khadgalsan?.find(({ shaltgaan }) => shaltgaan === mur.shaltgaan);
    return { ...structuredClone(mur), too: umnukh ? umnukh.too : mur.too };
  });

export const khuvaarilsanToo = ({ shaltgaanuud }: ShaltgaaniiBuleg): number =>
  tooNiilber(shaltgaanuud, ({ too }) => too);

/** Plus, minus and double-arrow button, or a text typed. */
export type ShaltgaaniiUildel = 'nemekh' | 'khasakh' | 'shiljuulekh' | { bichsen: string };

export const zuruu = (ikh: unknown, baga: unknown): number => tooNemekh(ikh, -tooBolgokh(baga));

/** The reason's quantity after the action; null when that would be more than there is to settle. */
export function shaltgaaniiTooUurchlukh(
  buleg: ShaltgaaniiBuleg,
  { too }: Shaltgaan,
  uildel: ShaltgaaniiUildel,
): Too | null {
  const odoo = tooBolgokh(too);
  const uldsen =
    buleg.shiidverlekhToo === null ? Infinity : zuruu(buleg.shiidverlekhToo, khuvaarilsanToo(buleg));
  if (uildel === 'khasakh') return Math.max(zuruu(odoo, 1), 0);
  if (uildel === 'nemekh') return uldsen > 0 ? tooNemekh(odoo, 1) : null;
  if (uildel === 'shiljuulekh') return uldsen > 0 ? tooNemekh(odoo, uldsen) : null;

  const text = bichsenToo(uildel.bichsen);
  if (text === null) return too ?? 0;
  const shine = tooBolgokh(text);
  // A line only refuses what is too much by itself: its total shows in red until it is right.
  const ikhdsen = buleg.savlagaa
    ? shine > odoo && zuruu(shine, odoo) > uldsen
    : shine > (buleg.shiidverlekhToo ?? Infinity);
  return ikhdsen ? null : text;
}

/** What is wrong with the first group whose reasons don't add up. */
export function khuvaarilaltiinAldaa(bulguud: readonly ShaltgaaniiBuleg[]): string | null {
  const zuruutei = bulguud.find(
    (buleg) => buleg.shiidverlekhToo !== null && khuvaarilsanToo(buleg) !== buleg.shiidverlekhToo,
  );
  if (!zuruutei) return null;
  const { savlagaa, shiidverlekhToo } = zuruutei;
  return savlagaa
    ? `"${savlagaa.khoch} - ${savlagaa.ner}" сав баглааны шалтгаан "${shiidverlekhToo}" тоотой тэнцүү байх ёстой!`
    : 'Шийдвэрлэх тоотой тэнцүү байх ёстой!';
}

/** The reasons that were given a quantity. */
export const songosonShaltgaanuud = ({ shaltgaanuud }: Pick<ShaltgaaniiBuleg, 'shaltgaanuud'>): Shaltgaan[] =>
  shaltgaanuud.map((mur) => ({ ...mur, too: tooBolgokh(mur.too) })).filter(({ too }) => too !== 0);

/** The packages with their reasons. */
export const shaltgaantaiSavlagaanuud = (bulguud: readonly ShaltgaaniiBuleg[]): Savlagaa[] =>
  bulguud.map((buleg) => ({
    ...buleg.savlagaa,
    shaltgaanuud: songosonShaltgaanuud(buleg),
    shaltgaaniiToo: khuvaarilsanToo(buleg),
    zurvvToo: buleg.shiidverlekhToo,
  }));

/** The group of a package that keeps the reasons it was given before. */
export function savlagaaniiBuleg(savlagaa: Savlagaa, jagsaalt: readonly Shaltgaan[]): ShaltgaaniiBuleg {
  const { shaltgaanuud, zurvvToo } = savlagaa;
  return {
    savlagaa,
    // Reasons that were not entered here come without it: then they must cover what they did.
    shiidverlekhToo: tooBolgokh(zurvvToo ?? tooNiilber(shaltgaanuud, ({ too }) => too)),
    shaltgaanuud: khuudasBeldekh(jagsaalt, shaltgaanuud),
  };
}
