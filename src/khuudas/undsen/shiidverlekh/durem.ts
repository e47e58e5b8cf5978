/** What a tap on the home tab leads to. */
import { APPZAM } from '#/server_client/appzam';
import { achiltguigKhelekh, ilgeeye, khiigdsenEsekh } from '#/server_client/khariu';
import { neekh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import type { ZochloliinToo } from '#/server_client/zochloliinToo';
import { type ShiidverlekhMedeelel, UNUUDRIIN_ACHILT } from '../medeelelAvya';

const { UILDLUUD } = APPZAM;

/**
 * These groups get visit figures and the board that shows them on the home tab. The list is also
 * spread into the one below, so a group added here gets the sales monitoring card as well.
 */
export const ZOCHILDOG: readonly Buleg[] = [
  'KhudaldaaniiTuluulugch',
  'OronNutgiinKHT',
  'Tugeegch',
  'AmbaariinTugeegch',
];
export const KHYANALTTAI: readonly Buleg[] = [
  ...ZOCHILDOG,
  'BorluulaltiinManager',
  'TugeeltiinManager',
  'ZakhialgiinBorluulagch',
];
/** They sign for the goods they take. */
export const tugeegchEsekh = (buleg: Buleg): boolean => buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch';

/** Whether the distributor's signature is on record; "medekhgui" while nobody knows, which blocks nothing. */
export type GariinUseg = 'baigaa' | 'baikhgui' | 'medekhgui';

export interface NuuriinTuluv {
  ntztoo: ZochloliinToo;
  gariinUseg: GariinUseg;
}

/**
 * Returns true when the tap has to stop, and has then already shown the alert. Callers must return
 * without navigating.
 */
function gariinUseggui({ gariinUseg }: NuuriinTuluv): boolean {
  if (gariinUseg !== 'baikhgui') return false;
  sonorduulgaKharuulakh(
    'Анхаар',
    'Түгээгчийн гарын үсэг тохируулна уу!\n Зөвлөмж:\n 1. Тохиргоо цэс рүү орно\n 2. Гарын үсэг тохируулах сонгоно',
  );
  return true;
}

export function yavtsiinkhyanaltSongokh(tuluv: NuuriinTuluv): void {
  if (!gariinUseggui(tuluv)) neekh(UILDLUUD.BorluulaltiinKhyanalt);
}

/** Opens the customers around. `dakhinAvakh` runs instead when a distributor's figures have never come. */
export function khyanaltiinSambarSongokh(tuluv: NuuriinTuluv, dakhinAvakh: () => void): void {
  if (gariinUseggui(tuluv)) return;
  const tugeegch = tuluvAvya().khandakhErkh?.buleg === 'Tugeegch';
  // Comes after the signature check, so a blocked tap leaves the visited customer as it was.
  tuluvUgukh({ zochilsonKhariltsagch: null });
  const { NadadOir, Khurgegdsen, Tuluvluguut } = tuluv.ntztoo;
  // One figure is enough to open the list, and 0 counts as one: 1, 0 and 2 open it. Other roles
  // skip this test and go straight to the customers.
  if (tugeegch && [NadadOir, Khurgegdsen, Tuluvluguut].every((too) => too === '')) dakhinAvakh();
  else utgaarIrsenZamiigNeekh(UILDLUUD.KhariltsagchiinJagsaalt);
}

/**
 * Tiles that open the order sales screen whatever the role, before the safety question is reached.
 */
const ACHILTIIN_KHOCHUUD: readonly string[] = [
  'TmsZBToo',
  'NyaravGargaaguiAchiltiinToo',
  'ShiljuulekhKhariltsagchiinToo',
  'KhoishluulakhKhariltsagchiinToo',
];

/** Opens what waits under a tile. Goods are taken from the warehouse by those who know the safety instruction alone. */
export async function shiidverlekhTurulSongokh(
  turuliinKhoch: string,
  medeelel: readonly ShiidverlekhMedeelel[],
): Promise<void> {
  // Stored before the checks, so it names the tapped tile even when one of them ends the tap
  // early.
  tuluvUgukh({ turuliinKhoch });
  const buleg = tuluvAvya().khandakhErkh!.buleg;
  const aguulakhaasAvakh =
    tugeegchEsekh(buleg) &&
    (turuliinKhoch === 'TugeegchiinAguulakhiinToo' || turuliinKhoch === UNUUDRIIN_ACHILT);
  // Counts may be text, hence the conversion: '0' does not block, '1' does.
  const dakhinShalgakh = medeelel.some(
    ({ khoch, too }) => khoch === 'DakhinShalguulakhTugeegcheesAguulakhiinToo' && Number(too) > 0,
  );
  // Stops the one role alone. The other role that takes goods goes on to the safety question even
  // with a re-check waiting.
  if (buleg === 'Tugeegch' && aguulakhaasAvakh && dakhinShalgakh) {
    sonorduulgaKharuulakh(
      'Анхаар',
      'Дахин шалгах баримтаа шийдвэрлэсний дараа Агуулахаас бараа авах боломжтой!',
    );
    return;
  }
  if (ACHILTIIN_KHOCHUUD.includes(turuliinKhoch))
    return utgaarIrsenZamiigNeekh(UILDLUUD.ZakhialgiinBorluulalt_tms);
  if (aguulakhaasAvakh) {
    const tanilstsan = achiltguigKhelekh(
      await ilgeeye('zmstg/fex/tazatesh', undefined, { achaallakh: true }),
    );
    // Without an answer nothing opens, so a failed request can't pass for a known instruction.
    if (!khiigdsenEsekh(tanilstsan)) return;
    // Just this one answer leads to the instruction; other answers that came fall through to the
    // documents.
    if (tanilstsan.turul === 'utga' && tanilstsan.utga === 'ugui')
      return utgaarIrsenZamiigNeekh(UILDLUUD.Zaavarchilgaa);
  }
  utgaarIrsenZamiigNeekh(UILDLUUD.ShiidverlekhBarimtuud);
}
