/** What the user decides about the whole document, as the server is told. */
import {
  butsaalt_dakhinShalguulakh,
  mashiniiBorluulalt_dakhinShalguulakh,
  shuudBorluulalt_dakhinShalguulakh,
  tugeegcheesAguulakh_dakhinShalguulakh,
} from '#/khuudas/danKhuudas/uildluud/shiidverlekhBarimtuud/barimtKhadgalakh';
import {
  amjilttaiEsekh,
  ilgeeye,
  type Khariu,
  khiigdsenEsekh,
  NUATUS_AMJILTGUI,
} from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { type BatlakhUgugdul, batlakhBiye } from './biye';
import { type BolovsruulakhBarimt, type BolovsruulakhKhoch, KHOCHUUD } from './khochuud';

/** Approved, perhaps with a warning; "sergeekh": the server's records have changed; null: the document still waits. */
export type BatlaltiinUrDun = { ankhaaruulga: string | null } | 'sergeekh' | null;

export const NUATUS_ANKHAARUULGA =
  'Амжилттай хадгалагдлаа. Гэвч НӨАТУС -руу мэдээллийг илгээж чадсангүй. Дараа нь нөхөж илгээнэ үү!';

export async function batlaya(khoch: BolovsruulakhKhoch, ugugdul: BatlakhUgugdul): Promise<BatlaltiinUrDun> {
  const khariu = await ilgeeye(KHOCHUUD[khoch].zam!, batlakhBiye(khoch, ugugdul), {
    achaallakh: true,
    khugatsaa: 120_000,
  });
  return batlaltiinUrDun(khoch, khariu);
}

export function batlaltiinUrDun(khoch: BolovsruulakhKhoch, khariu: Khariu): BatlaltiinUrDun {
  if (khariu.turul === 'sergeekh') return 'sergeekh';
  if (khariu.turul === 'utga' && khariu.utga === NUATUS_AMJILTGUI)
    return { ankhaaruulga: NUATUS_ANKHAARUULGA };
  if (khoch === 'ShuudBorluulaltiinToo' && khiigdsenEsekh(khariu)) {
    const aldaa = khariu.turul === 'barimt' && (khariu.barimt as { aldaa?: string | null }).aldaa;
    return { ankhaaruulga: aldaa ? `${NUATUS_ANKHAARUULGA}\n\nАлдаа: ${aldaa}` : null };
  }
  const batlagdsan = khoch === 'Butsaalt' ? khiigdsenEsekh(khariu) : amjilttaiEsekh(khariu);
  return batlagdsan ? { ankhaaruulga: null } : null;
}

/** Back to its maker, with the reason. True when the document has gone. */
export async function dakhinShalguulya(
  khoch: BolovsruulakhKhoch,
  barimt: BolovsruulakhBarimt,
  shaltgaan: string,
): Promise<boolean> {
  const { barimtiinKhoch, ursgaliinTulkhuur, shb_UrsgaliinTulkhuur } = barimt;
  let butsaasan = false;
  const khariltsya = (khadgalakh: typeof butsaalt_dakhinShalguulakh, nemelt: object = {}) =>
    khadgalakh({ barimtiinKhoch, shaltgaan, ...nemelt }, (khariu) => {
      butsaasan = amjilttaiEsekh(khariu);
    });
  switch (khoch) {
    case 'mashiniiBorluulalt':
      await khariltsya(mashiniiBorluulalt_dakhinShalguulakh);
      break;
    case 'ShuudBorluulaltiinToo':
      await khariltsya(shuudBorluulalt_dakhinShalguulakh, { ursgaliinTulkhuur: shb_UrsgaliinTulkhuur });
      break;
    case 'Butsaalt':
      await khariltsya(butsaalt_dakhinShalguulakh, {
        ursgaliinTulkhuur: ursgaliinTulkhuur ?? barimtiinKhoch,
      });
      break;
    case 'TugeegcheesAguulakh':
      await khariltsya(tugeegcheesAguulakh_dakhinShalguulakh);
  }
  return butsaasan;
}

/** The distributor takes a regional delivery over. */
export async function oronNutgiinKhurgeltAvya({
  ursgaliinTulkhuur,
  barimtiinKhoch,
  gargakhAguulakhiinKhoch,
}: BolovsruulakhBarimt): Promise<boolean> {
  return amjilttaiEsekh(
    await ilgeeye(
      KHOLBOKHZAM.BARIMT.BATLAKH.AguulakhaasTugeegchAvakh_OronNutagt,
      { ursgaliinTulkhuur, barimtiinKhoch, aguulakhiinKhoch: gargakhAguulakhiinKhoch },
      { achaallakh: true },
    ),
  );
}
