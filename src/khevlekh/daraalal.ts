/** Which receipts a document needs, and who and what they name. */
import { negEsekh, tegEsekh, tooBolgokh, tooNemekh } from '#/goods_model/too';
import { ekhBichmeliinMur } from '#/server_client/ekhBichmeliinMur';
import { EKHBICHMELUUD } from '#/server_client/ekhBichmeluud';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { nekhemjlekhiinDansnuud } from './dansnuud';
import { TUGEEGCHIIN_NEGTGEL } from './negtgel';
import {
  type AjiltniiMur,
  type BarimtiinOrchin,
  type Dans,
  type KhariltsagchiinMur,
  type KhevlekhMedeelel,
  type KhevlekhTurul,
  khevlekhBarimt,
  type TugeegchiinMur,
} from './turul';

export const BARIMTUUD = {
  beltgel: 'Бэлтгэл падаан',
  zarlaga: 'Зарлагын падаан',
  nekhemjlekh: 'Нэхэмжлэх',
  belenMungu: 'Бэлэн мөнгөний орлогын ордер',
  butsaalt: 'Борлуулсан барааны буцаалт',
} as const;
export type BarimtiinNer = (typeof BARIMTUUD)[keyof typeof BARIMTUUD];

/** What the operation that asked for the print prints. */
export function khevlekhGorim(uildel: string): 'negtgel' | 'borluulalt' | 'butsaalt' | 'busad' {
  switch (uildel) {
    case TUGEEGCHIIN_NEGTGEL:
      return 'negtgel';
    case tsesniiKhoch.ZAKHIALGA_KHURGEKH:
    case tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG:
      return 'borluulalt';
    case tsesniiKhoch.BUTSAALT_AVAKH:
    case tsesniiKhoch.BUTSAALT_AVAKH_AMTUG:
    case tsesniiKhoch.BUTSAALTIIN_KHUSELT:
      return 'butsaalt';
    default:
      return 'busad';
  }
}

export interface KhevlekhDaraalal {
  khevlekhDaraalal: BarimtiinNer[];
  kharuulakhDansnuud: Dans[] | null;
}

/** The receipts by name; the paper has an order of its own. */
export function barimtuudSongokh(
  khevlekhMedeelel: KhevlekhMedeelel,
  khevlekhTurul: KhevlekhTurul | undefined,
  { songogdsonTsesniiNer, barimtKhevlekhTokhirgoo }: BarimtiinOrchin,
): BarimtiinNer[] {
  const tug = barimtKhevlekhTokhirgoo?.KhevlekhBarimtiinTurul ?? {};
  const gorim = khevlekhGorim(songogdsonTsesniiNer);
  if (gorim !== 'borluulalt') {
    const butsaaltEsekh = gorim === 'butsaalt' || khevlekhMedeelel.turuliinKhoch === 'Butsaalt';
    return butsaaltEsekh && tug.ButsaaltiinBarimtAshiglakhEsekh === 'tiim' ? [BARIMTUUD.butsaalt] : [];
  }
  if (khevlekhTurul === 'beltgelPadaan') return [BARIMTUUD.beltgel];

  const { tulburiinKhelber, tulukhDun, belneer, dansaar } = khevlekhBarimt(khevlekhMedeelel);
  const belnees = negEsekh(tulburiinKhelber);
  const bukhelEsekh = (dun: unknown) => tooNemekh(tulukhDun, -tooBolgokh(dun)) === 0;
  const bugdBelneer = bukhelEsekh(belneer) && tegEsekh(dansaar ?? 0);
  const bugdDansaar = !bugdBelneer && bukhelEsekh(dansaar) && !tooBolgokh(belneer);
  const khariu: BarimtiinNer[] = [];
  if (tug.ZarlagiinBarimtAshiglakhEsekh === 'tiim') khariu.push(BARIMTUUD.zarlaga);
  if (belnees && !bugdBelneer && tug.NekhemjlekhBarimtAshiglakhEsekh === 'tiim')
    khariu.push(BARIMTUUD.nekhemjlekh);
  if (belnees && !bugdDansaar && tug.BelenMunguniiOrlogiinBarimtAshiglakhEsekh === 'tiim')
    khariu.push(BARIMTUUD.belenMungu);
  return khariu;
}

export async function khevlekhDaraalalTodorkhoilokh(
  khevlekhMedeelel: KhevlekhMedeelel,
  khevlekhTurul: KhevlekhTurul | undefined,
  orchin: BarimtiinOrchin,
): Promise<KhevlekhDaraalal> {
  const khevlekhDaraalal = barimtuudSongokh(khevlekhMedeelel, khevlekhTurul, orchin);
  const danstai =
    khevlekhGorim(orchin.songogdsonTsesniiNer) === 'borluulalt' && khevlekhTurul !== 'beltgelPadaan';
  return { khevlekhDaraalal, kharuulakhDansnuud: danstai ? await nekhemjlekhiinDansnuud() : null };
}

/** What receipts name besides the document itself; a row that was not found is null. */
export interface KhajuuMedeelel {
  khariltsagchiinMedeelel: KhariltsagchiinMur | null;
  khevlekhDaraalalKhariu: KhevlekhDaraalal;
  khtMedeelel: AjiltniiMur | null;
  tugMedeelel: TugeegchiinMur | null;
  /** Pictures of the signatures, where the documents are shown as a picture. */
  khariltsagchiin_gariinUsegBase64?: string | null;
  ajiltnii_gariinUsegBase64?: string | null;
}

const ajiltan = <Mur>(ner: Parameters<typeof ekhBichmeliinMur>[0], ajiltniiKhoch?: string | null) =>
  ajiltniiKhoch ? ekhBichmeliinMur<Mur>(ner, { '{ajiltniiKhoch}': ajiltniiKhoch }) : null;

export async function khajuuMedeelelAvya(
  khevlekhMedeelel: KhevlekhMedeelel,
  khevlekhTurul: KhevlekhTurul | undefined,
  orchin: BarimtiinOrchin,
): Promise<KhajuuMedeelel> {
  const { khariltsagchiinKhoch, khudaldaaniiTuluulugchiinKhoch } = khevlekhBarimt(khevlekhMedeelel);
  return {
    khariltsagchiinMedeelel: await ekhBichmeliinMur<KhariltsagchiinMur>(
      EKHBICHMELUUD.BARIMTIIN_KHARILTSAGCH,
      {
        '{khariltsagchiinKhoch}': khariltsagchiinKhoch,
      },
    ),
    khevlekhDaraalalKhariu: await khevlekhDaraalalTodorkhoilokh(khevlekhMedeelel, khevlekhTurul, orchin),
    khtMedeelel: await ajiltan<AjiltniiMur>(EKHBICHMELUUD.BARIMTIIN_KHT, khudaldaaniiTuluulugchiinKhoch),
    tugMedeelel: await ajiltan<TugeegchiinMur>(
      EKHBICHMELUUD.BARIMTIIN_TUGEEGCH,
      orchin.khandakhErkh?.ajiltniiKhoch,
    ),
  };
}
