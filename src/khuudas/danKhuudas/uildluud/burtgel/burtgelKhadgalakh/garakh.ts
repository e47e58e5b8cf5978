/** Ways out of the save screen other than saving: back, close, and deleting or cancelling the document. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { asuuya } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import { butsakh, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import * as Tsutslalt from '../../shiidverlekhBarimtuud/barimtTsutslakh';
import { DAKHIN_SHALGAKH_KHUDULGUUN, type Nukhtsul } from './nukhtsul';

const { ZAKHIALGA_AVAKH, BUTSAALTIIN_KHUSELT, BUTSAALT_AVAKH, BUTSAALT_AVAKH_AMTUG, ZAKHIALGA_KHURGEKH } =
  tsesniiKhoch;

/** Back to where the lines were collected, with the same lines. */
export function zuunTovchniiAjillagaa(
  params: BurtgelKhadgalakhParams,
  { duussanEsekh, khudulguunEsekh, ajillakhBuleg }: Nukhtsul,
  matritsiinZurag: unknown,
) {
  if (duussanEsekh || (!khudulguunEsekh && ajillakhBuleg === 'Tugeegch')) return butsakh();
  const { damjuulakhUtga, kuponiiMedeelel, ugluguusKhaakhDun, ...sagsniiParams } = params;
  neekh(APPZAM.UILDLUUD.MiniiSags, {
    ...sagsniiParams,
    damjuulakhUtga: { ...damjuulakhUtga, matritsiinZurag },
  });
}

export function khaakh({ butsakhKhuudas, nukhtsluurUgugdulKharakh }: BurtgelKhadgalakhParams): void {
  if (butsakhKhuudas)
    sergeejButsakh(butsakhKhuudas, { nukhtsluurUgugdulKharakh: nukhtsluurUgugdulKharakh ?? null });
}

const khariltsagchiin = ({ khariltsagchiinNer }: BarimtiinMedeelel) =>
  `"${khariltsagchiinNer ?? ''}" харилцагчийн`;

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

/** Deletes the stored document, once the user has agreed. */
export async function barimtUstgakhEsekh(
  params: BurtgelKhadgalakhParams,
  { ajillakhBuleg, turuliinKhoch }: Nukhtsul,
): Promise<void> {
  const barimt = params.khargalzakhMedeelel;
  if (!barimt) return;
  const [asuult, ustgakh] = ((): [string, () => void] => {
    if (ajillakhBuleg === 'AmbaariinTugeegch_khuselt')
      return [
        'Барааны хүсэлт устгахдаа итгэлтэй байна уу?',
        () => Tsutslalt.baraaAvakhKhuseltUstgakh_amtug(barimt.barimtiinKhoch ?? '', params),
      ];
    switch (turuliinKhoch) {
      case 'ShuudBorluulaltShalguulakhToo':
        return [
          'Шууд борлуулалтыг устгахдаа итгэлтэй байна уу?',
          () =>
            Tsutslalt.shuudBorluulaltDakhinShalgakhUstgakh_bts(barimt, () =>
              sergeejButsakh(params.butsakhKhuudas || APPZAM.UNDSEN),
            ),
        ];
      case 'zakhialgiinToo':
        return [
          'Төлөвлөгөөт бус захиалга цуцлахдаа итгэлтэй байна уу?',
          () =>
            Tsutslalt.tuluvluguutBusZakhialgaUstgakh_bts(
              Tsutslalt.tuluvluguutBusZakhialgiinUgugdul([barimt]),
              params,
            ),
        ];
      case DAKHIN_SHALGAKH_KHUDULGUUN:
        return [
          'Түгээгчээс агуулах хөдөлгөөн цуцлахдаа итгэлтэй байна уу?',
          () => Tsutslalt.tugeegcheesAguulakhDakhinShalguulakhUstgakh(barimt, params),
        ];
      default:
        return [
          `${khariltsagchiin(barimt)} захиалга цуцлахдаа итгэлтэй байна уу?`,
          () => Tsutslalt.barimtUstgakh(barimt, params),
        ];
    }
  })();
  if (await asuuya('', asuult)) ustgakh();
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
  const asuult = `${khariltsagchiin(barimt)} ${khurgeltEsekh ? 'захиалга' : 'буцаалт'} цуцлахдаа итгэлтэй байна уу ?`;
  if (!(await asuuya('', asuult))) return;
  const ankhaaruulga = khurgeltEsekh
    ? 'Цуцалсан тохиолдолд гүйлгээ, ebarimt мэдээллүүд бүгд устгагдана! Дахин сэргээх боломжгүй тул анхаарна уу!'
    : 'Дахин сэргээх боломжгүй тул анхаарна уу!';
  if (await asuuya('ЯГ ЦУЦЛАХ УУ?', ankhaaruulga)) Tsutslalt.khadgalsanBarimtTsutslakh(barimt);
}
