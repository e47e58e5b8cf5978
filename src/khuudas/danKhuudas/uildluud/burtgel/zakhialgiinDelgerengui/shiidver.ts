/** What the user decides about the whole document, as the server is told. */
import {
  butsaalt_dakhinShalguulakh,
  mashiniiBorluulalt_dakhinShalguulakh,
  shuudBorluulalt_dakhinShalguulakh,
  tugeegcheesAguulakh_dakhinShalguulakh,
} from '#/khuudas/danKhuudas/uildluud/shiidverlekhBarimtuud/barimtKhadgalakh';
import { URT_KHUGATSAA } from '#/server_client/damjuulalt';
import {
  amjilttaiEsekh,
  type Khariu,
  khiigdsenEsekh,
  NUATUS_AMJILTGUI,
  uildelKhiiye,
} from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { type BatlakhUgugdul, batlakhBiye } from './biye';
import { type BolovsruulakhBarimt, type BolovsruulakhKhoch, KHOCHUUD } from './khochuud';

/** Approved, perhaps with a warning; "sergeekh": the server's records have changed; null: the document still waits. */
export type BatlaltiinUrDun = { ankhaaruulga: string | null } | 'sergeekh' | null;

export const NUATUS_ANKHAARUULGA =
  'Амжилттай хадгалагдлаа. Гэвч НӨАТУС -руу мэдээллийг илгээж чадсангүй. Дараа нь нөхөж илгээнэ үү!';

/**
 * Call it only for a kind whose zam is set. OronNutgiinKhurgelt, for one, has null there and so no
 * path to send to.
 */
export async function batlaya(khoch: BolovsruulakhKhoch, ugugdul: BatlakhUgugdul): Promise<BatlaltiinUrDun> {
  const khariu = await uildelKhiiye(KHOCHUUD[khoch].zam!, batlakhBiye(khoch, ugugdul), {
    khugatsaa: URT_KHUGATSAA,
    // Whether the operation counts as done is read by the same function as the final result, so
    // the two cannot disagree. A warning and "sergeekh" count as done too; only null does not.
    khiigdsen: (irsen) => batlaltiinUrDun(khoch, irsen) !== null,
  });
  return khariu ? batlaltiinUrDun(khoch, khariu) : null;
}

/**
 * The order matters: the special replies are picked out before the general success check, which
 * could otherwise hide the warning or the changed records.
 */
export function batlaltiinUrDun(khoch: BolovsruulakhKhoch, khariu: Khariu): BatlaltiinUrDun {
  if (khariu.turul === 'sergeekh') return 'sergeekh';
  if (khariu.turul === 'utga' && khariu.utga === NUATUS_AMJILTGUI)
    return { ankhaaruulga: NUATUS_ANKHAARUULGA };
  // A direct sale may be done and still carry an error in its record. That error becomes a warning
  // with its text appended, so the sale is not reported as waiting; without an error the warning
  // is null.
  if (khoch === 'ShuudBorluulaltiinToo' && khiigdsenEsekh(khariu)) {
    const aldaa = khariu.turul === 'barimt' && (khariu.barimt as { aldaa?: string | null }).aldaa;
    return { ankhaaruulga: aldaa ? `${NUATUS_ANKHAARUULGA}\n\nАлдаа: ${aldaa}` : null };
  }
  // A return is judged by khiigdsenEsekh, the remaining replies by amjilttaiEsekh.
  const batlagdsan = khoch === 'Butsaalt' ? khiigdsenEsekh(khariu) : amjilttaiEsekh(khariu);
  return batlagdsan ? { ankhaaruulga: null } : null;
}

/**
 * The four cases are the kinds whose butsaakhEsekh is true in KHOCHUUD. Another kind matches no
 * case and sends nothing, so a kind that gains the flag needs a case here as well.
 */
const butsaaya = (khoch: BolovsruulakhKhoch, barimt: BolovsruulakhBarimt, shaltgaan: string) => {
  const { barimtiinKhoch, ursgaliinTulkhuur, shb_UrsgaliinTulkhuur } = barimt;
  const ugugdul = { barimtiinKhoch, shaltgaan };
  switch (khoch) {
    case 'mashiniiBorluulalt':
      return mashiniiBorluulalt_dakhinShalguulakh(ugugdul);
    case 'ShuudBorluulaltiinToo':
      return shuudBorluulalt_dakhinShalguulakh({ ...ugugdul, ursgaliinTulkhuur: shb_UrsgaliinTulkhuur });
    case 'Butsaalt':
      // The document's own code stands in when ursgaliinTulkhuur is null or undefined; an empty
      // text would be kept.
      return butsaalt_dakhinShalguulakh({
        ...ugugdul,
        ursgaliinTulkhuur: ursgaliinTulkhuur ?? barimtiinKhoch,
      });
    case 'TugeegcheesAguulakh':
      return tugeegcheesAguulakh_dakhinShalguulakh(ugugdul);
  }
};

/** Back to its maker, with the reason. True when the document has gone. */
export async function dakhinShalguulya(...butsaalt: Parameters<typeof butsaaya>): Promise<boolean> {
  const khariu = await butsaaya(...butsaalt);
  return amjilttaiEsekh(khariu);
}

/** The distributor takes a regional delivery over. */
export async function oronNutgiinKhurgeltAvya({
  ursgaliinTulkhuur,
  barimtiinKhoch,
  gargakhAguulakhiinKhoch,
}: BolovsruulakhBarimt): Promise<boolean> {
  // The issuing warehouse is sent under the name aguulakhiinKhoch. One check serves both as the
  // sign of completion and as the returned answer.
  return amjilttaiEsekh(
    await uildelKhiiye(
      KHOLBOKHZAM.BARIMT.BATLAKH.AguulakhaasTugeegchAvakh_OronNutagt,
      { ursgaliinTulkhuur, barimtiinKhoch, aguulakhiinKhoch: gargakhAguulakhiinKhoch },
      { khiigdsen: amjilttaiEsekh },
    ),
  );
}
