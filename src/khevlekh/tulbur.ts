/** The invoice for what is paid to the bank, and the receipt for what is paid in cash. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import {
  barimtiinOgnoo,
  dansnuudZagvar,
  dunText,
  garchigtai,
  garchigZagvar,
  khariltsagchZagvar,
  nemeltKhevlekhMedeelelZagvar,
  type Tsaas,
  tsaasBeldye,
  tugsgulZagvar,
  useguudSolikh,
} from './tsaas';
import { type BarimtiinText, type BarimtiinUgugdul, khevlekhBarimt } from './turul';

/**
 * An empty tailbar is kept; only null or undefined falls back to barimtiinTailbar. A missing
 * amount goes in as 0.
 */
const tulburiinKheseg = ({ zakh }: Tsaas, { tailbar, barimtiinTailbar }: BarimtiinMedeelel, dun: unknown) =>
  `${zakh}${garchigtai('Гvйлгээний утга', tailbar ?? barimtiinTailbar)}\n\n` +
  `${zakh}${garchigtai('Төлөх дүн', dunText(dun))}\n`;

export function NekhemjlekhBarimtBLE(ugugdul: BarimtiinUgugdul): string {
  const barimt = khevlekhBarimt(ugugdul.khevlekhMedeelel);
  const tsaas = tsaasBeldye(ugugdul.printeriinTokhirgoo, ugugdul.orchin, ugugdul.tushaaluud);
  const { zakh, tushaal, urgen, khevlekhEsekh } = tsaas;
  // The pieces are joined without a separator, so each brings its own line ends: the date line has
  // none because khariltsagchZagvar begins with one. On width 110 the signature line is 1 + 24 +
  // 44 = 69 characters, the limit that murBolgokh keeps for rows.
  const text = [
    garchigZagvar(tsaas, 'Нэхэмжлэх'),
    khevlekhEsekh ? zakh + tushaal.zuun : '',
    garchigtai('Баримтын огноо', barimtiinOgnoo(tsaas, barimt)),
    khariltsagchZagvar(tsaas, ugugdul.khariltsagchiinMedeelel, barimt, { suvag: true }),
    tulburiinKheseg(tsaas, barimt, barimt.dansaar),
    `${zakh}Нэхэмжлэх хүлээн авсан: ${'.'.repeat(urgen ? 44 : 21)}\n`,
    `${nemeltKhevlekhMedeelelZagvar(tsaas)}\n`,
    dansnuudZagvar(ugugdul.nevtersenKhereglegchiinMedeelel, ugugdul.kharuulakhDansnuud),
    tugsgulZagvar(tsaas),
  ];
  return useguudSolikh(tsaas, text.join(''));
}

export function BelenMunguBarimtBLE(ugugdul: BarimtiinUgugdul): BarimtiinText {
  const { khevlekhMedeelel, orchin } = ugugdul;
  const barimt = khevlekhBarimt(khevlekhMedeelel);
  const tsaas = tsaasBeldye(ugugdul.printeriinTokhirgoo, orchin, ugugdul.tushaaluud);
  const { zakh, tushaal, urgen, khevlekhEsekh } = tsaas;
  const tsegneeseg = '.'.repeat(urgen ? 22 : 15);
  // Two signature lines; the receiver's name stands between slashes, which stay empty when it is
  // unknown. The argument sets the gap between the lines: two line breaks in print, four when the
  // text is shown.
  const gariinUseg = (zai: string) =>
    `\n\t${zakh}Хүлээн авсан ${tsegneeseg} /${orchin.khandakhErkh?.ajiltniiNer ?? ''}/${zai}` +
    `\t${zakh}Мөнгө тушаагч ${tsegneeseg}`;
  const undsen = useguudSolikh(
    tsaas,
    [
      garchigZagvar(tsaas, 'Бэлэн мөнгөний орлогын баримт'),
      `${zakh}${tushaal.zuun}${garchigtai('Баримтын огноо', barimtiinOgnoo(tsaas, barimt))}\n`,
      `${zakh}${garchigtai('ТТД', orchin.baiguullagiinMedeelel?.tatvarTulugchiinDugaar)}\n`,
      `${zakh}${garchigtai('ДДТД', khevlekhMedeelel.nuatus?.ddtd)}`,
      khariltsagchZagvar(tsaas, ugugdul.khariltsagchiinMedeelel, barimt, { suvag: true }),
      tulburiinKheseg(tsaas, barimt, barimt.belneer),
    ].join(''),
  );
  // For a shown text the signature lines are handed over only in gariinUsegTusdaa, so the caller
  // has to place them.
  if (!khevlekhEsekh)
    return {
      khevlekhMedeelel_str: undsen,
      gariinUsegMedeelel_str: tugsgulZagvar(tsaas),
      gariinUsegTusdaa: gariinUseg('\n\n\n\n'),
    };
  // In print the signatures and the closing time form one ending, which stands in both strings.
  // khevlekhMedeelel_str is therefore complete by itself, and appending the other would repeat the
  // ending.
  const tugsgul = useguudSolikh(tsaas, gariinUseg('\n\n') + tugsgulZagvar(tsaas));
  return { khevlekhMedeelel_str: undsen + tugsgul, gariinUsegMedeelel_str: tugsgul, gariinUsegTusdaa: '' };
}
