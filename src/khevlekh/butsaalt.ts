/** The receipt of goods that a customer gives back. */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import { tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { strAppend } from '#/server_client/text';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { butsaaltiinMur } from './baraaniiMur';
import { butsaaltiinTolgoi } from './tolgoi';
import {
  barimtiinOgnoo,
  dunBagana,
  dunText,
  garchigtai,
  garchigZagvar,
  golluulsanZuraas,
  khariltsagchZagvar,
  murBolgokh,
  nemeltKhevlekhMedeelelZagvar,
  nerUtasKharuulakh,
  sugalaaZagvar,
  tooBagana,
  tsaasBeldye,
  tugsgulZagvar,
  useguudSolikh,
} from './tsaas';
import { type BarimtiinText, type BarimtiinUgugdul, khevlekhBarimt } from './turul';

/**
 * What was taken back. A van's return, and a printed request that nobody has decided yet, know only what was to be
 * taken back; where other lines were decided, a line without a quantity was not taken back.
 */
function butsaaltiinToo(baraanuud: Baraa[], uildel: string): (baraa: Baraa) => Too | null | undefined {
  // One decided line is enough to treat the whole return as decided. A quantity of 0 counts as a
  // decision, unlike a missing one.
  const shiidsen = baraanuud.some(({ butsaasanToo }) => butsaasanToo != null && butsaasanToo !== '');
  return uildel === tsesniiKhoch.BUTSAALT_AVAKH_AMTUG || !shiidsen
    ? (baraa) => baraa.butsaakhToo
    : (baraa) => baraa.butsaasanToo;
}

export function ButsaaltBarimtBLE(ugugdul: BarimtiinUgugdul): BarimtiinText {
  const { khevlekhMedeelel, orchin, khtMedeelel, nevtersenKhereglegchiinMedeelel } = ugugdul;
  const barimt = khevlekhBarimt(khevlekhMedeelel);
  const tsaas = tsaasBeldye(ugugdul.printeriinTokhirgoo, orchin, ugugdul.tushaaluud);
  const { zakh, tushaal, urgen, khevlekhEsekh } = tsaas;
  const ajiltan = orchin.khandakhErkh?.ajiltniiNer;
  // Narrow paper takes its rule from the command set instead of a fixed number of dashes.
  const zuraas = golluulsanZuraas(tsaas, urgen ? '-'.repeat(68) : tushaal.zuraas);
  const baraanuud = barimt.baraanuud ?? [];
  // The same function feeds the rows, the count and the sum, so the totals can't follow a
  // different quantity than the rows above them.
  const too = butsaaltiinToo(baraanuud, orchin.songogdsonTsesniiNer);

  // The date row has no line break of its own, because the customer block behind it begins with
  // one. Rows are numbered from 1, hence index + 1.
  let text = [
    garchigZagvar(tsaas, 'Борлуулсан барааны буцаалт', `  №: ${barimt.barimtiinDugaar ?? ''}`),
    `${zakh}${tushaal.zuun}${garchigtai('Баримтын огноо', barimtiinOgnoo(tsaas, barimt))}`,
    khariltsagchZagvar(tsaas, ugugdul.khariltsagchiinMedeelel, barimt, { buleg: true, suvag: true }),
    `${zakh}${garchigtai('Захиалга авсан ажилтан', nerUtasKharuulakh(khtMedeelel, barimt.khudaldaaniiTuluulugchiinNer))}\n`,
    `${zakh}${garchigtai('Тvгээлтийн ажилтан', nerUtasKharuulakh(nevtersenKhereglegchiinMedeelel, ajiltan))}\n\n`,
    butsaaltiinTolgoi(tsaas),
    zuraas,
    ...baraanuud.map((baraa, index) => butsaaltiinMur(tsaas, baraa, too(baraa), index + 1)),
  ].join('');
  // Without goods the receipt ends after the heading and its rule, with no total of 0.
  if (baraanuud.length) {
    const niitToo = tooBagana(dunText(tooNiilber(baraanuud, too)), urgen ? 18 : 5);
    // Reckoned at the list price; goods without a price add nothing, though their pieces count in
    // niitToo. With 7 such pieces and 3 at 12,500 the total shows 10 and 37,500.
    const niitDun = tooNiilber(baraanuud, (baraa) => tooBolgokh(too(baraa)) * uneBolgokh(baraa.negjUne));
    const ner = strAppend('Нийт барааны дүн', urgen ? 30 : 25);
    // The wide columns, 30 + 18 + 20, add up to the 68 of the rule.
    text += `${zuraas}${murBolgokh(tsaas, ner, niitToo, dunBagana(niitDun, urgen ? 20 : 17))}\t\t\n`;
  }

  const tsegneeseg = '.'.repeat(urgen ? 22 : 16);
  const gariinUseg = (zai: string) =>
    `${zakh}Хүлээн авсан    ${tsegneeseg} /${ajiltan ?? ''}/${zai}` +
    `${zakh}Хүлээлгэн өгсөн ${tsegneeseg} \n\n` +
    `${zakh}Шалгасан нягтлан бодогч ${tsegneeseg}\n`;
  const tugsgul = [
    khevlekhEsekh ? gariinUseg('\n\n') : '',
    nemeltKhevlekhMedeelelZagvar(tsaas, 'ButsaaltiinDoorKharagdakhNemeltMedeelel'),
    tugsgulZagvar(tsaas),
  ].join('');
  // The lottery text joins after the letters are replaced and so keeps its own. The signatures are
  // handed out once: within the closing part in print, otherwise separately, with a wider gap
  // after the first.
  return {
    khevlekhMedeelel_str: useguudSolikh(tsaas, text) + sugalaaZagvar(tsaas, khevlekhMedeelel.nuatus?.sugalaa),
    gariinUsegMedeelel_str: useguudSolikh(tsaas, tugsgul),
    gariinUsegTusdaa: khevlekhEsekh ? '' : gariinUseg('\n\n\n\n'),
  };
}
