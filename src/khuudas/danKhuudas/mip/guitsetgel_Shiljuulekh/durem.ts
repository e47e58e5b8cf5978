import { tooBolgokh, tooNemekh } from '#/goods_model/too';
import { ognooText } from '#/server_client/ognoo';
import { tootoiEsekh } from '../too';
import type { Guitsetgel, OnSaruud, ShiljuulekhBarimt, ShiljuulekhMur } from '../turul';

/** To the next stage of production or into a warehouse. */
export type Khaashaa = 'tsekh' | 'aguulakh';

/** Where the output goes. What was chosen for one target stays chosen while the other one is. */
export type Khayag = Pick<
  ShiljuulekhBarimt,
  'salbariinKhoch' | 'aguulakhiinKhoch' | 'khuleenAvakhMasteriinKhoch'
>;

/** A run with all that has not been handed on yet. */
export function murBeldekh(guitsetgel: Guitsetgel): ShiljuulekhMur {
  const { khoch, mushgultiinDugaar, duusakhKhugatsaa, tushaakhToo, shiljuulsenToo } = guitsetgel;
  return {
    ...guitsetgel,
    guitsetgeliinKhoch: khoch,
    tsuvraliinDugaar: mushgultiinDugaar,
    duusakhOgnoo: duusakhKhugatsaa,
    duusakhKhugatsaataiEsekh: duusakhKhugatsaa ? 1 : 0,
    zarlagadsanToo: Math.max(0, tooNemekh(tushaakhToo, -tooBolgokh(shiljuulsenToo))),
  };
}

/** The whole quantity of a row as one lot. */
export const negMushgultBolgokh = (mur: ShiljuulekhMur): ShiljuulekhMur => ({
  ...mur,
  mushgultuud: [{ duusakhOgnoo: mur.duusakhOgnoo, too: mur.zarlagadsanToo }],
});

export function tooSolikh(mur: ShiljuulekhMur, zarlagadsanToo: string): ShiljuulekhMur {
  const shine = { ...mur, zarlagadsanToo };
  return mur.duusakhKhugatsaataiEsekh === 1 ? negMushgultBolgokh(shine) : shine;
}

/** The row with its lots confirmed: it expires with the first of them. */
export function mushgultBatlakh(mur: ShiljuulekhMur): ShiljuulekhMur {
  const ekhnii = mur.mushgultuud?.[0]?.duusakhOgnoo;
  return ekhnii ? { ...mur, duusakhOgnoo: `${ognooText(ekhnii)} 00:00:00` } : mur;
}

/** What is missing before the output can be handed on. */
export function shiljuulekhAldaa(khaashaa: Khaashaa, khayag: Khayag): string | null {
  if (khaashaa === 'tsekh') return khayag.khuleenAvakhMasteriinKhoch ? null : 'Хүлээж авах мастер сонгоно уу';
  if (!khayag.salbariinKhoch) return 'Салбар сонгоно уу';
  if (!khayag.aguulakhiinKhoch) return 'Агуулах сонгоно уу';
  return null;
}

export const SHILJUULEKH_TAILBAR = 'Бүтээгдэхүүн шилжүүлэх';

/** The request. Rows of which nothing is handed on now stay out of it. */
export function khuseltBeldekh(
  khaashaa: Khaashaa,
  khayag: Khayag,
  muruud: readonly ShiljuulekhMur[],
  { songogdsonJil, songogdsonSar, songogdsonUdur }: OnSaruud,
  masteriinKhoch: string,
): { khaashaaIlgeekh: Khaashaa; barimt: ShiljuulekhBarimt } {
  return {
    khaashaaIlgeekh: khaashaa,
    barimt: {
      masteriinKhoch,
      ...khayag,
      barimtiinTailbar: SHILJUULEKH_TAILBAR,
      zadargaaMedeelluud: muruud.filter(({ zarlagadsanToo }) => tootoiEsekh(zarlagadsanToo)),
      barimtiinOgnoo: `${ognooText(new Date(songogdsonJil, songogdsonSar - 1, songogdsonUdur))} 00:00:00`,
    },
  };
}
