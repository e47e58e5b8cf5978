/** The total of the entries, and the rows that the user adds. */
import dayjs from 'dayjs';
import { savlagaanuudiinNegj, tegEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { UldegdliinMur } from '#/goods_model/turul';
import { savlagaaniiTsuvraltaiEsekh, type ZadargaaniiButets } from '#/goods_model/zadargaa/buleg';
import { khoosonMur, type ZadargaaniiNukhtsul, type ZadargaaniiTuluv } from './durem';

/** "Нийт тоо": in pieces, whatever the entries count. */
export const niitTooAvya = (
  butets: ZadargaaniiButets | null,
  tooTsugluulakh: readonly UldegdliinMur[],
): number =>
  butets?.mur === 'savlagaa' || butets?.savlagaaSongokh
    ? savlagaanuudiinNegj(tooTsugluulakh)
    : tooNiilber(tooTsugluulakh, (mur) => mur.too);

const BUGLUKH: Record<string, string> = {
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: 'Барааны дуусах огноо, савны цуврал бөглөнө үү!',
  baraa_tsuvral_savBaglaaTsuvraltai: 'Бараа болон савны цуврал бөглөнө үү!',
  baraa_savBaglaaTsuvraltai: 'Савны цуврал бөглөнө үү!',
  baraa_tsuvral_savBaglaa: 'Барааны цуврал, савлагааны тоог бөглөнө үү!',
};

/** What is still to be written into the row of a serial or of a box with one; null when it is complete. */
export function dutuuMurniiSanuulga(
  { params: { ajillakhGorim }, tsuvraltaiButsaalt }: ZadargaaniiNukhtsul,
  mur: UldegdliinMur,
): string | null {
  if (!savlagaaniiTsuvraltaiEsekh(ajillakhGorim))
    return mur.tsuvral || tsuvraltaiButsaalt || tooBolgokh(mur.too) === 0
      ? null
      : (BUGLUKH[ajillakhGorim ?? ''] ?? 'Барааны цуврал бөглөнө үү!');
  // What a customer holds is as it is.
  const buren =
    !!mur.savlagaaniiKhoch &&
    (tsuvraltaiButsaalt ||
      (!!mur.savlagaaniiTsuvral &&
        (ajillakhGorim !== 'baraa_duusakhOgnoo_savBaglaaTsuvraltai' || !!mur.duusakhOgnoo) &&
        (ajillakhGorim !== 'baraa_tsuvral_savBaglaaTsuvraltai' || !!mur.tsuvral)));
  return buren ? null : BUGLUKH[ajillakhGorim!]!;
}

/** "Мөр нэмэх": the list with a blank row at its end, or why there can't be one yet. */
export function murNemekh(
  nukhtsul: ZadargaaniiNukhtsul,
  { jagsaalt, tooTsugluulakh }: Pick<ZadargaaniiTuluv, 'jagsaalt' | 'tooTsugluulakh'>,
): { jagsaalt: UldegdliinMur[] } | { tatgalzal: string } {
  const { ajillakhGorim } = nukhtsul.params;
  const sanuulga =
    BUGLUKH[ajillakhGorim ?? ''] ??
    `${ajillakhGorim === 'baraa_tsuvral' ? 'Цувралд' : 'Дуусах огноонд'} тоо хэмжээ оруулна уу!`;
  const dutuu =
    jagsaalt.some(({ shineMur }) => shineMur) ||
    (nukhtsul.butets?.mur === 'tsuvral' && jagsaalt.some((mur) => dutuuMurniiSanuulga(nukhtsul, mur))) ||
    (ajillakhGorim === 'baraa_tsuvral' && jagsaalt.some(({ tsuvral }) => !tsuvral)) ||
    (ajillakhGorim === 'baraa_tsuvral_savBaglaa' &&
      tooTsugluulakh.some(({ tsuvral, too }) => !tsuvral || tooBolgokh(too) === 0));
  if (dutuu) return { tatgalzal: sanuulga };

  const shine = khoosonMur(nukhtsul);
  const ognoonuud = jagsaalt.map(({ duusakhOgnoo }) => duusakhOgnoo ?? '');
  if (nukhtsul.butets?.mur === 'mushgult' && ognoonuud.includes(shine.duusakhOgnoo!))
    shine.duusakhOgnoo = dayjs(ognoonuud.sort().at(-1)).add(1, 'day').format('YYYY-MM-DD');
  return { jagsaalt: [...jagsaalt, shine] };
}

/** Goods without dates and serials have nothing that a further row could tell. */
export const murNemjBolokhEsekh = ({
  params,
  chuluutei,
  tsuvraltaiButsaalt,
  butets,
}: ZadargaaniiNukhtsul) => {
  const { duusakhKhugatsaataiEsekh, tsuvraltaiEsekh } = params.damjuulakhUtga.songogdsonBaraa;
  return (
    params.gorim !== 'kharakh' &&
    chuluutei &&
    !tsuvraltaiButsaalt &&
    butets !== null &&
    butets.mur !== 'savlagaa' &&
    !(
      tegEsekh(duusakhKhugatsaataiEsekh) &&
      tegEsekh(tsuvraltaiEsekh) &&
      params.ajillakhGorim !== 'baraa_savBaglaaTsuvraltai'
    )
  );
};
