/** What, beside its own properties, decides how a goods row looks and what a tap does. */
import { findIndexNukhtsul_engiin } from '#/goods_model/adilkhan';
import { negEsekh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import type { BaraaniiMuriinUildluud } from '../turul';

export interface Orchin {
  /** The current operation, by name. */
  uildel: string;
  buleg?: Buleg;
  /** The operation is a supply movement: prices play no part. */
  khangamjEsekh: boolean;
}

export function orchinAvya(): Orchin {
  const { songogdsonTsesniiNer, khandakhErkh, ekhlelMedeelel } = tuluvAvya();
  return {
    uildel: songogdsonTsesniiNer,
    buleg: khandakhErkh?.buleg,
    khangamjEsekh: negEsekh(ekhlelMedeelel?.khangamjEsekh),
  };
}

const uildluud =
  (...nerssuud: string[]) =>
  ({ uildel }: Orchin): boolean =>
    nerssuud.includes(uildel);

const {
  BAGTS_BARAANII_JAGSAALT,
  BAGTS_ZAKHIALAKH,
  BUTSAALTIIN_KHUSELT,
  BUTSAALT_AVAKH,
  BUTSAALT_AVAKH_AMTUG,
  SHUUD_BORLUULALT,
  BUSAD_ZARLAGA,
  BUSAD_ORLOGO,
} = tsesniiKhoch;

export const bagtsEsekh = uildluud(BAGTS_BARAANII_JAGSAALT, BAGTS_ZAKHIALAKH);
export const butsaaltEsekh = uildluud(BUTSAALTIIN_KHUSELT, BUTSAALT_AVAKH_AMTUG, BUTSAALT_AVAKH);
/** The operations in which a warehouse gives out or takes in goods without an order. */
export const shuudUildelEsekh = uildluud(SHUUD_BORLUULALT, BUSAD_ZARLAGA, BUSAD_ORLOGO);

/** The storekeeper's own work with the stock. */
export const nyaraviinShuudUildelEsekh = (
  orchin: Orchin,
  { ajillakhBuleg }: BaraaniiMuriinUildluud,
): boolean => ajillakhBuleg === 'AguulakhiinNyarav' && shuudUildelEsekh(orchin);

/** A distributor brings goods back to the warehouse. */
export const tugeegcheesAguulakhEsekh = (
  { uildel }: Orchin,
  { turuliinKhoch }: BaraaniiMuriinUildluud,
): boolean =>
  uildel === tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH ||
  turuliinKhoch === 'DakhinShalguulakhTugeegcheesAguulakhiinToo';

/** The collected line of the goods, by barcode and band. */
export const taarsanMur = (baraa: Baraa, { tsugluulsanBaraa }: BaraaniiMuriinUildluud): Baraa | undefined =>
  tsugluulsanBaraa.find((mur) => findIndexNukhtsul_engiin(mur, baraa));
