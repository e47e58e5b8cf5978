/** The filter of the goods list: what it starts with and what each control makes of it. */
import type { SongosonAguulakh } from '#/goods_rows/turul';
import type { Esekh } from '#/server_client/turul';

export interface BaraaniiShuult {
  /** Only goods with a discount or promotion. */
  zuvkhunKhyamdralUramshuulaltaiEsekh: boolean;
  /** True: the likeliest to be ordered first; false: by name. */
  erembelelt: boolean;
  /** Goods without stock too. */
  uldegdelguiBaraaAvakhEsekh: boolean;
  /** Bundles: the warehouse that goods are taken from. */
  shuukhAguulakh: SongosonAguulakh | null;
  /** All goods, or those of one group or category. */
  shuukhNukhtsul: { turul: 'baraa' | 'buleg' | 'angilal'; utga: string };
  /** Bundles: supply goods. */
  khangamjEsekh: Esekh;
}

const BUKH_BARAA: BaraaniiShuult['shuukhNukhtsul'] = { turul: 'baraa', utga: '' };
const SOLIGCHGUI = {
  zuvkhunKhyamdralUramshuulaltaiEsekh: false,
  erembelelt: false,
  uldegdelguiBaraaAvakhEsekh: false,
};

export const ankhniiShuult = (magadlalEsekh: boolean, aguulakh: SongosonAguulakh | null): BaraaniiShuult => ({
  ...SOLIGCHGUI,
  erembelelt: magadlalEsekh,
  shuukhAguulakh: aguulakh,
  shuukhNukhtsul: BUKH_BARAA,
  khangamjEsekh: 0,
});

export const magadlalSolikh = (shuult: BaraaniiShuult): BaraaniiShuult => ({
  ...shuult,
  erembelelt: !shuult.erembelelt,
});

export const zuvkhunKhyamdralUramshuulaltaiEsekhSolikh = (shuult: BaraaniiShuult): BaraaniiShuult => ({
  ...shuult,
  zuvkhunKhyamdralUramshuulaltaiEsekh: !shuult.zuvkhunKhyamdralUramshuulaltaiEsekh,
  shuukhNukhtsul: BUKH_BARAA,
  khangamjEsekh: 0,
});

export const uldegdelKharakhEsekhTuluvSolikh = (shuult: BaraaniiShuult): BaraaniiShuult => ({
  ...shuult,
  uldegdelguiBaraaAvakhEsekh: !shuult.uldegdelguiBaraaAvakhEsekh,
});

/** The labels of the filter bar and the kinds they stand for. */
export const SHUULTIIN_TURLUUD = [
  { ner: 'Бүгд', turul: 'baraa' },
  { ner: 'Бүлэг', turul: 'buleg' },
  { ner: 'Ангилал', turul: 'angilal' },
] as const;
export type ShuultiinNer = (typeof SHUULTIIN_TURLUUD)[number]['ner'];

export const shuultSongokh = (
  shuult: BaraaniiShuult,
  khoch: string | null,
  ner: ShuultiinNer,
): BaraaniiShuult => ({
  ...shuult,
  ...SOLIGCHGUI,
  shuukhNukhtsul: {
    turul: SHUULTIIN_TURLUUD.find((turul) => turul.ner === ner)!.turul,
    utga: khoch ?? '',
  },
});

export const khangamjiinBaraaKharakhEsekh = (shuult: BaraaniiShuult, khangamj: boolean): BaraaniiShuult => ({
  ...shuult,
  ...SOLIGCHGUI,
  khangamjEsekh: khangamj ? 1 : 0,
});
