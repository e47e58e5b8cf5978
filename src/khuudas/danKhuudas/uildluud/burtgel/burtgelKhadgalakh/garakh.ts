/** Ways out of the save screen other than saving: back, close, and giving the document up. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { asuuya, sanuulga } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import { butsakh, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { khadgalsanBarimtTsutslakh } from '../../shiidverlekhBarimtuud/barimtTsutslakh';
import { tailbarBeldekh } from '../barimtiinText';
import { barimtiinEzen, butsaaltOrkhikhEsekh, zakhialgaTsutslakhEsekh } from '../tsutslakhAsuult';
import type { Nukhtsul } from './nukhtsul';
import type { BarimtiinTuluv } from './useBarimt';

const { BORLUULALT_KHIIKH_AMTUG } = tsesniiKhoch;
const { ZAKHIALGA_AVAKH, BUTSAALTIIN_KHUSELT, BUTSAALT_AVAKH, BUTSAALT_AVAKH_AMTUG, ZAKHIALGA_KHURGEKH } =
  tsesniiKhoch;

/** Back to where the lines were collected, with the same lines. */
export function zuunTovchniiAjillagaa(
  params: BurtgelKhadgalakhParams,
  { duussanEsekh, khudulguunEsekh, ajillakhBuleg }: Nukhtsul,
  { matritsiinZurag, tailbar, utas, utasBichsenEsekh, khuvaalt, ognoo, ognooSongosonEsekh }: BarimtiinTuluv,
) {
  const bichsen = {
    // What nobody has typed or chosen is of this day, and the user may go on with the cart on another.
    tailbar: tailbar === tailbarBeldekh(ajillakhBuleg) ? undefined : tailbar,
    ognoo: ognooSongosonEsekh ? ognoo : undefined,
    utas: utasBichsenEsekh ? utas : undefined,
    ...khuvaalt,
  };
  if (duussanEsekh || (!khudulguunEsekh && ajillakhBuleg === 'Tugeegch')) {
    params.bichsenButsaakh?.(bichsen);
    return butsakh();
  }
  const { damjuulakhUtga, kuponiiMedeelel, ugluguusKhaakhDun, kupontoiBarimt, ...sagsniiParams } = params;
  neekh(APPZAM.UILDLUUD.MiniiSags, {
    ...sagsniiParams,
    khargalzakhMedeelel: kupontoiBarimt ?? params.khargalzakhMedeelel,
    damjuulakhUtga: { ...damjuulakhUtga, matritsiinZurag, bichsen },
  });
}

export function khaakh({ butsakhKhuudas, nukhtsluurUgugdulKharakh }: BurtgelKhadgalakhParams): void {
  if (butsakhKhuudas)
    sergeejButsakh(butsakhKhuudas, { nukhtsluurUgugdulKharakh: nukhtsluurUgugdulKharakh ?? null });
}

export function ustgajBolokhEsekh(
  { buleg, ajillakhBuleg, gorim, uildel, turuliinKhoch }: Nukhtsul,
  barimt?: BarimtiinMedeelel | null,
): boolean {
  if (!barimt) return false;
  if (turuliinKhoch === 'zakhialgiinToo' || turuliinKhoch === 'ShuudBorluulaltShalguulakhToo') return true;
  if (ajillakhBuleg === 'AmbaariinTugeegch_khuselt') return gorim === 'zasakh';
  if (buleg !== 'KhudaldaaniiTuluulugch') return false;
  if (uildel === ZAKHIALGA_AVAKH) return gorim === 'zasakh';
  return (
    uildel === BUTSAALTIIN_KHUSELT &&
    (gorim === 'zasakh' || gorim === 'kharakh') &&
    Number(barimt.tsutslakhBolomjtoiEsekh) === 1
  );
}

/** A distributor's document that is still open. */
export const delgerenguiUildeltei = ({ buleg, gorim, uildel, duussanEsekh }: Nukhtsul): boolean =>
  !duussanEsekh &&
  (buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch') &&
  gorim !== 'kharakh' &&
  (uildel === BUTSAALT_AVAKH ||
    ((gorim === 'ilgeekh' || gorim === 'kheviin') &&
      (uildel === ZAKHIALGA_KHURGEKH || uildel === BORLUULALT_KHIIKH_AMTUG)));

/** What else can be done with it: a return is postponed or cancelled, a delivery fails, its goods are printed. */
export function delgerenguiUildel(
  params: BurtgelKhadgalakhParams,
  { uildel }: Nukhtsul,
  beltgelBarimtKhevlekh: () => void,
): void {
  const barimt = params.khargalzakhMedeelel ?? { baraanuud: [] };
  if (uildel === BUTSAALT_AVAKH) {
    butsaaltOrkhikhEsekh(barimt, params);
    return;
  }
  // A new van sale has no document yet, but a customer.
  const khariltsagchiinNer = barimt.khariltsagchiinNer || tuluvAvya().zochilsonKhariltsagch?.Ner;
  sanuulga('', `[${barimtiinEzen({ khariltsagchiinNer })} захиалга] үйлдэл сонгох`, [
    { text: 'Хаах', style: 'cancel' },
    { text: 'Захиалгын бэлтгэл баримт хэвлэх', onPress: beltgelBarimtKhevlekh },
    ...(uildel === ZAKHIALGA_KHURGEKH
      ? [{ text: 'Амжилтгүй болгох', onPress: () => zakhialgaTsutslakhEsekh(barimt) }]
      : []),
  ]);
}

export const duussanTsutslajBolokhEsekh = ({ buleg, duussanEsekh, uildel }: Nukhtsul): boolean =>
  duussanEsekh &&
  (buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch') &&
  (uildel === ZAKHIALGA_KHURGEKH || uildel === BUTSAALT_AVAKH || uildel === BUTSAALT_AVAKH_AMTUG);

/** A document that was completed: the accountant is asked to cancel it. */
export async function zakhialgiinKhadgalagdsanBarimtiigButsaakh(
  { khargalzakhMedeelel: barimt }: BurtgelKhadgalakhParams,
  { uildel }: Nukhtsul,
): Promise<void> {
  if (!barimt) return;
  const khurgeltEsekh = uildel === ZAKHIALGA_KHURGEKH;
  const asuult = `${barimtiinEzen(barimt)} ${khurgeltEsekh ? 'захиалга' : 'буцаалт'} цуцлахдаа итгэлтэй байна уу ?`;
  if (!(await asuuya('', asuult))) return;
  const ankhaaruulga = khurgeltEsekh
    ? 'Цуцалсан тохиолдолд гүйлгээ, ebarimt мэдээллүүд бүгд устгагдана! Дахин сэргээх боломжгүй тул анхаарна уу!'
    : 'Дахин сэргээх боломжгүй тул анхаарна уу!';
  if (await asuuya('ЯГ ЦУЦЛАХ УУ?', ankhaaruulga)) khadgalsanBarimtTsutslakh(barimt);
}
