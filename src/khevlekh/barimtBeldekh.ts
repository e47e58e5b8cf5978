/** Prints the receipts of a document: logo, text, QR code and signature lines, one receipt after the other. */
import { setWaitingTime } from '#/server_client/khuleelt';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { BeltgelZarlagiinBarimtBLE, ZarlagiinBarimtBLE } from './borluulalt';
import { ButsaaltBarimtBLE } from './butsaalt';
import { BARIMTUUD, type BarimtiinNer, type KhajuuMedeelel } from './daraalal';
import { baitBolgogch, textKhevlekh, zuragKhevlekh } from './khevlegch';
import { TugeegchiinNegtgelBarimtBLE } from './negtgel';
import { BelenMunguBarimtBLE, NekhemjlekhBarimtBLE } from './tulbur';
import type {
  BarimtiinOrchin,
  BarimtiinText,
  BarimtiinUgugdul,
  KhevlekhMedeelel,
  PrinteriinTokhirgoo,
  TugeegchiinNegtgel,
} from './turul';
import { TUSHAALUUD, tushaalguiBolgokh } from './tushaal';

/** The printer in use: its code page and its paper. */
export interface KhevlegchiinTokhirgoo extends PrinteriinTokhirgoo {
  codePage: string;
}

/** The receipts by their names in the print order. */
export const barimtuudBeldekh = (daraalal: BarimtiinNer[], ugugdul: BarimtiinUgugdul) => {
  const bui = (ner: keyof typeof BARIMTUUD) => daraalal.includes(BARIMTUUD[ner]);
  return {
    beltgel: bui('beltgel') ? BeltgelZarlagiinBarimtBLE(ugugdul) : null,
    zarlaga: bui('zarlaga') ? ZarlagiinBarimtBLE(ugugdul) : null,
    nekhemjlekh: bui('nekhemjlekh') ? NekhemjlekhBarimtBLE(ugugdul) : null,
    belenMungu: bui('belenMungu') ? BelenMunguBarimtBLE(ugugdul) : null,
    butsaalt: bui('butsaalt') ? ButsaaltBarimtBLE(ugugdul) : null,
  };
};

/** The same lookups as the receipts name them. */
export const barimtiinUgugdul = (
  khevlekhMedeelel: KhevlekhMedeelel,
  khajuu: KhajuuMedeelel,
  printeriinTokhirgoo: PrinteriinTokhirgoo,
  orchin: BarimtiinOrchin,
): BarimtiinUgugdul => ({
  khevlekhMedeelel,
  printeriinTokhirgoo,
  kharuulakhDansnuud: khajuu.khevlekhDaraalalKhariu.kharuulakhDansnuud,
  khariltsagchiinMedeelel: khajuu.khariltsagchiinMedeelel,
  khtMedeelel: khajuu.khtMedeelel,
  nevtersenKhereglegchiinMedeelel: khajuu.tugMedeelel,
  orchin,
});

/** A printer takes its time: the next receipt waits a second, and so does who wants to print again. */
const BARIMTIIN_ZAI = 1000;

export async function negtgelKhevlekh(
  negtgel: TugeegchiinNegtgel,
  tokhirgoo: KhevlegchiinTokhirgoo,
  orchin: BarimtiinOrchin,
): Promise<void> {
  const text = TugeegchiinNegtgelBarimtBLE(
    tushaalguiBolgokh(negtgel),
    tokhirgoo,
    tushaalguiBolgokh(orchin),
    TUSHAALUUD,
  );
  textKhevlekh(text, tokhirgoo.codePage);
  await setWaitingTime(BARIMTIIN_ZAI);
}

/** Done when the last receipt is out. `zurag` is printed in place of the receipts. */
export async function barimtBeldekh(
  khevlekhMedeelel: KhevlekhMedeelel,
  khajuu: KhajuuMedeelel,
  tokhirgoo: KhevlegchiinTokhirgoo,
  orchin: BarimtiinOrchin,
  zurag?: string | null,
): Promise<void> {
  const { khevlekhDaraalal } = khajuu.khevlekhDaraalalKhariu;
  if (!khevlekhDaraalal.length) {
    sonorduulgaKharuulakh('Хэвлэх боломжгүй мэдээлэл олдсонгүй', 'Баримт хэвлэх тохиргоог шалгана уу!');
    return;
  }
  if (zurag) {
    zuragKhevlekh(zurag);
    return void (await setWaitingTime(BARIMTIIN_ZAI));
  }

  const ugugdul = {
    ...tushaalguiBolgokh(barimtiinUgugdul(khevlekhMedeelel, khajuu, tokhirgoo, orchin)),
    tushaaluud: TUSHAALUUD,
  };
  const barimtuud = barimtuudBeldekh(khevlekhDaraalal, ugugdul);
  const { qrKod } = khevlekhMedeelel.nuatus ?? {};
  const qr = qrKod ? (await baitBolgogch()).qrZurag(qrKod) : null;
  const logo = orchin.baiguullagiinMedeelel?.zurag;
  const nariin = Number(tokhirgoo.urgun) === 80;

  const text = (utga: string) => textKhevlekh(utga, tokhirgoo.codePage);
  /** The printer draws the logo for as long as `zai` before it takes more. */
  const logotoi = async (utga: string, zai: number) => {
    if (logo) zuragKhevlekh(logo, 250, 150);
    await setWaitingTime(zai);
    text(utga);
  };
  const gariinUsegtei = async (barimt: BarimtiinText, zai: number) => {
    await logotoi(barimt.khevlekhMedeelel_str, zai);
    if (qr) zuragKhevlekh(qr, 250, 250);
    text(barimt.gariinUsegMedeelel_str);
  };

  const { beltgel, nekhemjlekh, belenMungu, zarlaga, butsaalt } = barimtuud;
  // In the order of the paper.
  const alkhamuud = [
    beltgel && (async () => text(beltgel)),
    nekhemjlekh && (() => logotoi(nekhemjlekh, 1100)),
    belenMungu && (() => logotoi(belenMungu.khevlekhMedeelel_str, 1100)),
    zarlaga && (() => gariinUsegtei(zarlaga, nariin ? 3100 : 1100)),
    butsaalt && (() => gariinUsegtei(butsaalt, nariin ? 3100 : 2100)),
  ];
  for (const alkham of alkhamuud) {
    if (!alkham) continue;
    await alkham();
    await setWaitingTime(BARIMTIIN_ZAI);
  }
}
