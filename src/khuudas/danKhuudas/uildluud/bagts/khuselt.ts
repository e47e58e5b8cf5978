import type { Baraa } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { baraaniiJagsaaltAvya_observable } from '#/server_client/jagsaaltAvya';
import { amjilttaiEsekh, ilgeeye, khariuniiJagsaalt, khariuUnshya } from '#/server_client/khariu';
import { shineerKhiiye } from '#/server_client/khariuguiUildel';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';

const khuudasAchaallakh = new KhuudasAchaallakhUilchilgee();

/** The goods of a bundle, each with the pieces that one bundle holds; undefined when they can't be had. */
export async function bagtsiinBaraanuudAvya({ baarKodniiKhoch }: Baraa): Promise<Baraa[] | undefined> {
  const khuselt = baraaniiJagsaaltAvya_observable({
    shalguur: { khuudasniiDugaar: 0, khuudasniiKhemjee: 1000, khaikhUtga: '' },
    uldegdelguiBaraaAvakhEsekh: 2,
    barimtiinTurul: 'BagtsBaraaniiZakhialga',
    baraaniiTurul: 'Bagts_baraanii_orts',
    bagtsBaraaniiBaarKodniiKhoch: baarKodniiKhoch,
  });
  return khariuniiJagsaalt<Baraa>(await khuudasAchaallakh.khuleeye(khariuUnshya(khuselt)));
}

/** A warehouse that holds the bundle, and how many. */
export interface BagtsiinAguulakh {
  aguulakhiinKhoch: string;
  uldegdel: Baraa['uldegdel'];
}

export const bagtsiinAguulakhuudAvya = async ({ baarKodniiKhoch }: Baraa): Promise<BagtsiinAguulakh[]> =>
  khariuniiJagsaalt<BagtsiinAguulakh>(
    await ilgeeye(KHOLBOKHZAM.JAGSAALT.AGUULAKH.Bagtsiin, baarKodniiKhoch),
  ) ?? [];

/** How many bundles are to be unpacked in one warehouse. */
export interface ZadlakhMur {
  baarKodniiKhoch: string;
  aguulakhiinKhoch: string;
  too: number;
  salbariinKhoch?: string | null;
}

const { ZakhialakhKhuselt, ZadlakhKhuselt } = KHOLBOKHZAM.UILDEL.BAGTS;
const khelber = { khiigdsen: amjilttaiEsekh };

export const bagtsZakhialya = (zakhialga: object) => shineerKhiiye(ZakhialakhKhuselt, zakhialga, khelber);

export const bagtsZadlaya = (murnuud: readonly ZadlakhMur[]) =>
  shineerKhiiye(ZadlakhKhuselt, murnuud, khelber);
