/** Which goods lines of a waiting document the server is asked for. */
import { type BarimtiinTurul, barimtiinTurulTokhiruulya } from '#/goods_model/barimtiinTurul';
import type { Too, TuruliinKhoch } from '#/goods_model/turul';
import { ilgeeye, type Khariu } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';

/** What is read of the document's row in the queue. */
export interface ShuultiinMur {
  barimtiinKhoch?: string | null;
  /**
   * Reaches the request only through `barimtiinTurulTokhiruulya`, and only for codes marked
   * `uuriinTurultei`.
   */
  barimtiinTurul?: string | null;
  ursgaliinTulkhuur?: string | null;
  achiltiinKhoch?: string | null;
  khurgegdekhOgnoo?: string | null;
  aguulakhiinKhoch?: string | null;
  gargakhAguulakhiinKhoch?: string | null;
  avakhAguulakhiinKhoch?: string | null;
  gargakhSalbariinKhoch?: string | null;
  avakhSalbariinKhoch?: string | null;
  /** Of bundles. */
  baarKodniiKhoch?: string | null;
  /**
   * Sent as `beldekhToo` for BagtsBaraaBeldekhToo alone; every other code that sends that field
   * sends 0.
   */
  too?: Too | null;
  udk?: string | null;
}

/**
 * The values double as keys of the warehouse and branch lookups below, so another side would need
 * an entry in both.
 */
type Tal = 'gargakh' | 'avakh';

interface Dokhio {
  duudakhUildel?: 'zadlakh' | 'gargakh' | 'avakh' | 'beldekh' | 'butsaakh';
  /** A transfer: the warehouse and branch of this side. */
  shiljilt?: Tal;
  /** The document's own type decides. */
  uuriinTurultei?: true;
  /** A bundle; perhaps with the warehouse of a side. */
  bagts?: true;
  /**
   * Has no effect beside `shiljilt`, which returns first. It can differ from `duudakhUildel`:
   * BagtsBaraaKhuleenAvakhToo asks as 'avakh' but with the 'gargakh' warehouse.
   */
  aguulakh?: Tal;
}

/** The codes that are asked for in a way of their own; the others send the document's loading, day and warehouse. */
const DOKHIO: { readonly [K in TuruliinKhoch]?: Dokhio } = {
  ShiljiltKhudulguunGargakh: { duudakhUildel: 'gargakh', shiljilt: 'gargakh', uuriinTurultei: true },
  ShiljiltKhudulguunAvakh: { duudakhUildel: 'avakh', shiljilt: 'avakh', uuriinTurultei: true },
  ZuruuAvakh: { duudakhUildel: 'butsaakh', shiljilt: 'avakh', uuriinTurultei: true },
  BagtsiinZakhialgiinZuruuAvakh: { duudakhUildel: 'butsaakh', shiljilt: 'avakh', uuriinTurultei: true },
  OronNutgiinKhurgelt: { shiljilt: 'gargakh' },
  OronNutgiinKhurgeltAvakh: { duudakhUildel: 'avakh', shiljilt: 'avakh' },
  OronNutgiinKhurgeltGargakh: { duudakhUildel: 'avakh', shiljilt: 'avakh' },
  BagtsBaraaGargakhToo: { duudakhUildel: 'gargakh', bagts: true },
  BagtsBaraaKhuleenAvakhToo: { duudakhUildel: 'avakh', bagts: true, aguulakh: 'gargakh' },
  BagtsBaraaBeldekhToo: { duudakhUildel: 'beldekh', bagts: true },
  BagtsZadlakhKhuselt: { duudakhUildel: 'zadlakh' },
};

/**
 * Compared with the type that `barimtiinTurulTokhiruulya` returns, not with the one in the row;
 * for other types the document code goes out empty.
 */
const KHOCHTOI: readonly BarimtiinTurul[] = ['KhurgeltiinBorluulalt', 'OnlineBorluulalt', 'ShuudBorluulalt'];

/**
 * Builds the request body and sends nothing itself. Transfers get a short body with warehouse and
 * branch; the rest share a longer one in which fields that don't apply are '' or 0 instead of
 * being left out.
 */
export function barimtiinZadargaaDamjuulakhUtgaBurduulya(turuliinKhoch: TuruliinKhoch, mur: ShuultiinMur) {
  const { duudakhUildel, shiljilt, uuriinTurultei, bagts, aguulakh } = DOKHIO[turuliinKhoch] ?? {};
  const barimtiinTurul = barimtiinTurulTokhiruulya({
    turuliinKhoch,
    duudakhUildel,
    araasBarimtiinTurultei: uuriinTurultei && mur.barimtiinTurul,
  });
  // A missing warehouse of a side is passed on as it is; only the row's plain `aguulakhiinKhoch`
  // falls back to ''.
  const taliinAguulakh = { gargakh: mur.gargakhAguulakhiinKhoch, avakh: mur.avakhAguulakhiinKhoch };
  if (shiljilt)
    return {
      khaikhUtga: '',
      aguulakhiinKhoch: taliinAguulakh[shiljilt],
      salbariinKhoch: { gargakh: mur.gargakhSalbariinKhoch, avakh: mur.avakhSalbariinKhoch }[shiljilt],
      barimtiinTurul,
      ursgaliinTulkhuur: mur.ursgaliinTulkhuur,
    };
  // Direct sales and bundles are asked for without loading or day. BagtsBaraaBeldekhToo with `too`
  // 5 sends both as '', its `baarKodniiKhoch`, and `beldekhToo` 5.
  const achiltgui = barimtiinTurul === 'ShuudBorluulalt' || bagts;
  // For BagtsZadlakhKhuselt `udk` takes the place of the loading code, under the same key.
  const achilt = turuliinKhoch === 'BagtsZadlakhKhuselt' ? mur.udk : mur.achiltiinKhoch;
  return {
    khaikhUtga: '',
    achiltiinKhoch: achiltgui ? '' : achilt,
    aguulakhiinKhoch: aguulakh ? taliinAguulakh[aguulakh] : (mur.aguulakhiinKhoch ?? ''),
    khurgegdekhOgnoo: achiltgui ? '' : mur.khurgegdekhOgnoo,
    barimtiinKhoch: KHOCHTOI.includes(barimtiinTurul) ? mur.barimtiinKhoch : '',
    barimtiinTurul,
    bagtsBaraaniiBaarKodniiKhoch: bagts ? mur.baarKodniiKhoch : '',
    ursgaliinTulkhuur: bagts ? mur.ursgaliinTulkhuur : '',
    beldekhToo: turuliinKhoch === 'BagtsBaraaBeldekhToo' ? mur.too : 0,
  };
}

/** The goods lines of a waiting document. */
export const shiidverlekhBarimtiinBaraaniiJagsaaltAvya = (
  turuliinKhoch: TuruliinKhoch,
  mur: ShuultiinMur,
): Promise<Khariu> =>
  ilgeeye(
    KHOLBOKHZAM.JAGSAALT.SHIIDVERLEKH.BARAA.Undsen,
    barimtiinZadargaaDamjuulakhUtgaBurduulya(turuliinKhoch, mur),
  );
