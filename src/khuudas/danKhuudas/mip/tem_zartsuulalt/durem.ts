import { tooNemekh, tooNiilber } from '#/goods_model/too';
import { tootoiEsekh } from '../too';
import type { GuitsetgeliinTolgoi, MaterialiinMushgult, MaterialiinZartsuulalt } from '../turul';

export const duusakhKhugatsaataiEsekh = (mur: MaterialiinZartsuulalt) =>
  Number(mur.duusakhKhugatsaataiEsekh) === 1;
export const tsuvraltaiEsekh = (mur: MaterialiinZartsuulalt) => Number(mur.tsuvraltaiEsekh) === 1;

/** The use of such a material comes from its lots and isn't typed. */
export const mushgulttuiEsekh = (mur: MaterialiinZartsuulalt) =>
  duusakhKhugatsaataiEsekh(mur) || tsuvraltaiEsekh(mur);

export function murSolikh(
  tolgoi: GuitsetgeliinTolgoi,
  dugaar: number,
  shine: (mur: MaterialiinZartsuulalt) => MaterialiinZartsuulalt,
): GuitsetgeliinTolgoi {
  return {
    ...tolgoi,
    zadargaaMedeelluud: tolgoi.zadargaaMedeelluud?.map((mur, index) => (index === dugaar ? shine(mur) : mur)),
  };
}

/** What can be taken from a lot: nothing when the books are below 0. */
const avchBolokhToo = ({ uldegdel }: MaterialiinMushgult) => Math.max(0, Number(uldegdel ?? 0));

/** Takes the use of a material from its lots, one after the other. What exceeds them all is placed on none. */
export function mushguluuddTaraakh(mur: MaterialiinZartsuulalt): MaterialiinZartsuulalt {
  if (mur.ashiglasanToo == null || !mur.mushgultiinZadargaa?.length) return mur;
  let uldsen = Number(mur.ashiglasanToo);
  const mushgultiinZadargaa = mur.mushgultiinZadargaa.map((mushgult) => {
    const ashiglasanToo = Math.max(0, Math.min(uldsen, avchBolokhToo(mushgult)));
    uldsen = tooNemekh(uldsen, -ashiglasanToo);
    return { ...mushgult, ashiglasanToo };
  });
  return { ...mur, mushgultiinZadargaa };
}

/** The lots with the first one that exceeds its balance brought back to it; null when none does. */
export function iluuMushgultZasakh(mushguluud: readonly MaterialiinMushgult[]): MaterialiinMushgult[] | null {
  const iluu = mushguluud.findIndex(
    (mushgult) => Number(mushgult.ashiglasanToo ?? 0) > avchBolokhToo(mushgult),
  );
  if (iluu === -1) return null;
  return mushguluud.map((mushgult, index) =>
    index === iluu ? { ...mushgult, ashiglasanToo: avchBolokhToo(mushgult) } : mushgult,
  );
}

export const mushgultiinNiilber = (mushguluud: readonly MaterialiinMushgult[]): number =>
  tooNiilber(mushguluud, ({ ashiglasanToo }) => ashiglasanToo);

/** The box for the reason of the rejects. */
export const gologdliinShaltgaanKharagdakhEsekh = (tolgoi: GuitsetgeliinTolgoi) =>
  tootoiEsekh(tolgoi.gologdolKheviinBus) || tootoiEsekh(tolgoi.gologdliinZurvv);

/** Why the record can't be approved; null when it can. An emptied reason counts as one. */
export function khadgalakhAldaa(tolgoi: GuitsetgeliinTolgoi): string | null {
  const muruud = tolgoi.zadargaaMedeelluud ?? [];
  if (tootoiEsekh(tolgoi.gologdliinZurvv) && tolgoi.gologdliinShaltgaan == null)
    return 'Хэвийн бус гологдлын шалтгаан';
  if (muruud.some((mur) => tootoiEsekh(mur.khemneltiinToo) && mur.khemneltiinShaltgaan == null))
    return 'Хэмнэлтийн шалтгаан оруулна уу';
  if (muruud.some((mur) => tootoiEsekh(mur.khetreltiinToo) && mur.khetreltiinShaltgaan == null))
    return 'Хэтрэлтийн шалтгаан оруулна уу';
  return null;
}
