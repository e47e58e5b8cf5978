/** What a distributor takes less than was ordered is taken off the orders of the customers. */
import { bichsenToo, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Baraa, BaraaniiUurchlult, Too } from '#/goods_model/turul';

/** A customer's order of these goods. */
export interface ZakhialsanKhariltsagch {
  barimtiinKhoch: string;
  khariltsagchiinKhoch: string;
  khariltsagchiinNer: string;
  niitToo: Too;
  /** What was left of it by an earlier decision. */
  uurchlugdsunToo?: Too | null;
  tuvshin?: Too | null;
}

export const shiidverlekhToo = ({ gargakhToo, gargasanToo }: Baraa): number =>
  tooNemekh(gargakhToo, -tooBolgokh(gargasanToo));

export const khuvaarilsanToo = (uurchlultuud: readonly BaraaniiUurchlult[]): number =>
  tooNiilber(uurchlultuud, ({ too }) => too);

const uurchlult = (khariltsagch: ZakhialsanKhariltsagch, too: number): BaraaniiUurchlult => ({
  ...khariltsagch,
  too,
  shineToo: tooNemekh(khariltsagch.niitToo, -too),
});

/** The list with this part of the difference taken off the customer's order. A 0 takes an earlier decision back. */
export function khariltsagchidTooKhuvaarilakh(
  uurchlultuud: readonly BaraaniiUurchlult[],
  khariltsagch: ZakhialsanKhariltsagch,
  too: number,
): BaraaniiUurchlult[] {
  const busad = uurchlultuud.filter((each) => each.barimtiinKhoch !== khariltsagch.barimtiinKhoch);
  return too === 0 && !tooBolgokh(khariltsagch.uurchlugdsunToo)
    ? busad
    : [...busad, uurchlult(khariltsagch, too)];
}

/** With customers who have just been loaded: earlier decisions hold, and goods that weren't issued go from everybody. */
export function achaalsanKhariltsagchidtai(
  uurchlultuud: readonly BaraaniiUurchlult[],
  khariltsagchid: readonly ZakhialsanKhariltsagch[],
  gargaaguiEsekh: boolean,
): BaraaniiUurchlult[] {
  const shine = khariltsagchid.flatMap((khariltsagch) => {
    const { barimtiinKhoch, niitToo, uurchlugdsunToo } = khariltsagch;
    if (gargaaguiEsekh) return uurchlult(khariltsagch, tooBolgokh(niitToo));
    if (!tooBolgokh(uurchlugdsunToo) || uurchlultuud.some((each) => each.barimtiinKhoch === barimtiinKhoch))
      return [];
    return uurchlult(khariltsagch, tooNemekh(niitToo, -tooBolgokh(uurchlugdsunToo)));
  });
  const solison = new Set(shine.map(({ barimtiinKhoch }) => barimtiinKhoch));
  return [...uurchlultuud.filter(({ barimtiinKhoch }) => !solison.has(barimtiinKhoch)), ...shine];
}

/** The typed quantity; a message when the customer ordered less, null when the text is none. */
export function bichsenTooShalgakh(
  { khariltsagchiinNer, niitToo }: ZakhialsanKhariltsagch,
  text: string,
): { too: string } | { aldaa: string } | null {
  const too = bichsenToo(text);
  if (too === null) return null;
  return tooBolgokh(too) > tooBolgokh(niitToo)
    ? { aldaa: `"${khariltsagchiinNer}" харицлагчийн захиалсан тоо хэмжээ "${niitToo}" -с хэтэрч болохгүй!` }
    : { too };
}

/** Why the split can't be handed back yet, as title and text. */
export function khadgalakhBolomjguiShaltgaan(
  baraa: Baraa,
  uurchlultuud: readonly BaraaniiUurchlult[],
): [garchig: string, text: string] | null {
  if (uurchlultuud.length === 0) return ['Анхаар', 'Барааны захиалгын зөрүүг шийдвэрлэнэ үү!'];
  return khuvaarilsanToo(uurchlultuud) === shiidverlekhToo(baraa)
    ? null
    : ['Хадгалах боломжгүй', 'Шийдвэрлэх тоотой тэнцүү байх ёстой!'];
}
