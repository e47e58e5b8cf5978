/** The issue receipt of a sale, and the waybill by which an order is prepared. */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel, DungiinKhyamdral } from '#/goods_model/barimt';
import { negEsekh, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import { strAppend } from '#/server_client/text';
import { textEer } from './baraaniiMur';
import { baraaniiJagsaaltbeldekh, type KhevlekhBaraa } from './baraanuud';
import { baraaniiTolgoi } from './tolgoi';
import {
  barimtiinOgnoo,
  dansnuudZagvar,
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
  type Tsaas,
  tooBagana,
  tsaasBeldye,
  tugsgulZagvar,
  tulburiinKhelberZagvar,
  useguudSolikh,
} from './tsaas';
import { type BarimtiinText, type BarimtiinUgugdul, khevlekhBarimt, khevlekhKhuvaari } from './turul';

/** The widths of a line's label and of what follows it, on wide and on narrow paper. */
type Urgun = readonly [urgen: number, nariin: number];

/**
 * Builds one row of totals from a caption, a middle column and an amount. The caption and the
 * middle fill up on the right, the amount on the left, so amounts end at the same edge. A width of
 * 0 means no padding.
 */
const dunMur = (
  tsaas: Tsaas,
  [ner, nerUrgun]: [string | null | undefined, Urgun],
  [dund, dundUrgun]: [string, Urgun],
  [dun, dunUrgun]: [unknown, Urgun],
): string => {
  // Picks the same side of every width pair: 0 for wide paper, 1 for narrow.
  const i = tsaas.urgen ? 0 : 1;
  return murBolgokh(
    tsaas,
    strAppend(ner, nerUrgun[i]),
    tooBagana(dund, dundUrgun[i]),
    dunBagana(dun, dunUrgun[i]),
  );
};

/**
 * Uses the list price and not the discounted one: 7 pieces at 2,500 give 17,500 even when they are
 * sold at 2,250. The discounts are shown in rows of their own further down.
 */
export const baraaniiDun = (baraanuud: KhevlekhBaraa[]): number =>
  tooNiilber(baraanuud, ({ too, negjUne }) => tooBolgokh(too) * uneBolgokh(negjUne));
export const baraaniiToo = (baraanuud: KhevlekhBaraa[]): string =>
  dunText(tooNiilber(baraanuud, ({ too }) => too));

/** Where the same amount or caption differs between the two. */
interface Yalgaa {
  /** A document discount without a name has its line all the same. */
  nergui: boolean;
  /**
   * The waybill's captions already carry the letters v and e that printing puts in, so the two
   * documents differ on screen, where letters are not replaced, and agree in print.
   */
  nuat: string;
  tulukh: string;
  /** The last two amounts on narrow paper. */
  dunUrgun: Urgun;
}
/**
 * Compared by identity in undsenKheseg, so pass this very object; a copy with the same values
 * would lose the rule for the make PLUS.
 */
const ZARLAGA: Yalgaa = { nergui: false, nuat: 'НӨАТ дүн', tulukh: 'Нийт төлөх дүн', dunUrgun: [43, 10] };
const BELTGEL: Yalgaa = { nergui: true, nuat: 'НEАТ дvн', tulukh: 'Нийт тeлeх дvн', dunUrgun: [43, 22] };

/**
 * Going through a number drops trailing zeros, '1.0000' becoming 1%. A share that is not above 0
 * gives no text, which leaves the column blank.
 */
const khuviText = (khuvi: Too | null | undefined): string =>
  tooBolgokh(khuvi) > 0 ? `${tooBolgokh(khuvi)}%` : '';

/**
 * Splits the whole discount into goods, document and matrix rows, and closes them with a rule.
 */
function khyamdraluud(tsaas: Tsaas, barimt: BarimtiinMedeelel, nergui: boolean): string {
  const { niitKhyamdral, matritsiinMedeelel: matrits, baraaniiKhyamdral_bagtsalsan: bagtsuud } = barimt;
  // The negated comparison also stops on NaN. Without a discount the closing rule is left out too,
  // so no empty block remains.
  if (!(tooBolgokh(niitKhyamdral) > 0)) return '';
  const mur = (ner: string | null | undefined, khuvi: Too | null | undefined, dun: unknown) =>
    dunMur(tsaas, [ner, [38, 26]], [khuviText(khuvi), [12, 10]], [dun, [18, 11]]);

  // The server gives a record or a bare amount.
  const dungiinKhyamdral = barimt.dungiinKhyamdral as DungiinKhyamdral | Too | null | undefined;
  // A bare amount such as 500 becomes a record without a name, which gets a row on the waybill but
  // not on the sale. A bare 0 or null ends up as null.
  const barimtiinkh: DungiinKhyamdral | null =
    dungiinKhyamdral && typeof dungiinKhyamdral !== 'object'
      ? { khyamdral: dungiinKhyamdral }
      : (dungiinKhyamdral as DungiinKhyamdral) || null;
  // The goods' share is not read but is what remains of the whole: 2,250 − 500 for the document −
  // 0 for the matrix = 1,750.
  const baraanii = tooNemekh(
    niitKhyamdral,
    -tooBolgokh(barimtiinkh?.khyamdral),
    -tooBolgokh(matrits?.khyamdral),
  );
  let text = '';
  // The remainder only decides whether goods rows appear. Where packages are listed, each row
  // shows its own amount; the remainder itself is printed only without them.
  if (baraanii > 0)
    text += bagtsuud
      ? bagtsuud.map((b) => mur(b.bagtsiinNer, b.khyamdrakhKhuvi, b.niitKhyamdral)).join('')
      : mur('Барааны хямдрал', null, baraanii);
  if (barimtiinkh && (nergui || barimtiinkh.bagtsiinNer != null))
    text += mur(
      barimtiinkh.bagtsiinNer || 'Баримтын хямдрал',
      barimtiinkh.khyamdrakhKhuvi,
      barimtiinkh.khyamdral,
    );
  if (matrits)
    text += mur(matrits.bagtsiinNer || 'Матрицын хямдрал', matrits.songogdsonKhuvi, matrits.khyamdral);
  return text + golluulsanZuraas(tsaas, zuraas(tsaas));
}

/**
 * The 68 of wide paper equals the three columns of the goods total, 31 + 17 + 20; change them
 * together.
 */
const zuraas = ({ urgen }: Tsaas): string => '-'.repeat(urgen ? 68 : 46);

function tolgoiKheseg(tsaas: Tsaas, ugugdul: BarimtiinUgugdul, barimt: BarimtiinMedeelel): string {
  const { orchin, khevlekhMedeelel, khariltsagchiinMedeelel, khtMedeelel } = ugugdul;
  const { zakh, tushaal, nemelt, khevlekhEsekh } = tsaas;
  const gomdol = nemelt.BarimtanDeerKhevlekhUtasniiDugaar;
  const tugeegch = nerUtasKharuulakh(
    ugugdul.nevtersenKhereglegchiinMedeelel,
    orchin.khandakhErkh?.ajiltniiNer,
  );
  // The order here is the order on paper. The driver's row has a caption only.
  const ajiltnuud = [
    garchigtai('Тeлбeрийн хэлбэр', tulburiinKhelberZagvar(barimt)),
    garchigtai('Захиалга авсан ажилтан', nerUtasKharuulakh(khtMedeelel, barimt.khudaldaaniiTuluulugchiinNer)),
    garchigtai('Тvгээлтийн ажилтан', tugeegch),
    garchigtai('Жолооч'),
  ];
  // The ДДТД row ends without a line break because the customer block behind it begins with one,
  // so the two must stay neighbours. The complaint number appears only in print, and only when one
  // is configured.
  return [
    khevlekhEsekh && gomdol ? `${tushaal.baruun}Санал гомдол:   ${gomdol}\n` : '',
    `${zakh}${tushaal.zuun}${garchigtai('Баримтын огноо', barimtiinOgnoo(tsaas, barimt))}\n`,
    `${zakh}${garchigtai('ТТД', orchin.baiguullagiinMedeelel?.tatvarTulugchiinDugaar)}\n`,
    `${zakh}${garchigtai('ДДТД', khevlekhMedeelel.nuatus?.ddtd)}`,
    khariltsagchZagvar(tsaas, khariltsagchiinMedeelel, barimt),
    ...ajiltnuud.map((mur) => `${zakh}${mur}\n`),
    '\n',
  ].join('');
}

/** Some line has a discounted price. */
export const khyamdraltaiEsekh = ({ baraanuud }: BarimtiinMedeelel): boolean =>
  (baraanuud ?? []).some(({ negjUne, khyamdarsanUne }) => uneBolgokh(negjUne) !== uneBolgokh(khyamdarsanUne));

/** What both have in common: all from the date to the amount due. */
function undsenKheseg(
  tsaas: Tsaas,
  ugugdul: BarimtiinUgugdul,
  barimt: BarimtiinMedeelel,
  yalgaa: Yalgaa,
): string {
  const { zakh, tokhirgoo } = tsaas;
  const { khevlekhMedeelel, orchin, printeriinTokhirgoo } = ugugdul;
  const khuvaari = khevlekhKhuvaari(khevlekhMedeelel);
  const muriinZuraas = golluulsanZuraas(tsaas, zuraas(tsaas));
  // Settled once for the whole document, since the heading, the rows and the extra totals must
  // agree on whether there is a discounted column. One discounted line is enough.
  const khyamdraltai = khyamdraltaiEsekh(barimt);
  const baraanuud = baraaniiJagsaaltbeldekh(
    barimt,
    khuvaari,
    {
      duusakhOgnootoi: tokhirgoo.DuusakhKhugatsaaAshiglakhEsekh === 'tiim',
      buleg: orchin.khandakhErkh?.buleg,
    },
    textEer(tsaas, khyamdraltai),
  );
  // These are the goods themselves, while undsen and uramshuulsan hold the finished rows. Totals
  // are reckoned from the goods, so a line split into several dated rows is still counted by its
  // goods.
  const { undsenBaraanuud, uramshuulsanBaraanuud } = baraanuud;
  const uramshuulliinDun = baraaniiDun(uramshuulsanBaraanuud);

  let text = tolgoiKheseg(tsaas, ugugdul, barimt);
  // The heading depends on the document having goods, but the rule below it is printed in any
  // case.
  if (barimt.baraanuud?.length) text += baraaniiTolgoi(tsaas, khuvaari, khyamdraltai);
  text += muriinZuraas;
  if (baraanuud.undsen.length)
    text += `${baraanuud.undsen.join('')}${muriinZuraas}${dunMur(
      tsaas,
      ['Нийт барааны дүн', [31, 25]],
      [baraaniiToo(undsenBaraanuud), [17, 5]],
      [baraaniiDun(undsenBaraanuud), [20, 18]],
    )}\t\n`;
  if (baraanuud.uramshuulsan.length)
    text += `${zakh}Хөнгөлөлттэй бараа\n${muriinZuraas}${baraanuud.uramshuulsan.join('')}${muriinZuraas}${dunMur(
      tsaas,
      ['Нийт хөнгөлөлттэй барааны дүн', [31, 31]],
      [baraaniiToo(uramshuulsanBaraanuud), [17, 8]],
      [uramshuulliinDun, [20, 9]],
    )}\n`;
  text += khyamdraluud(tsaas, barimt, yalgaa.nergui);

  const khasalt = [
    ['Купон', barimt.kuponiiMedeelel?.ashiglajBolokhDun],
    ['Өглөгөөс хаах дүн', barimt.ugluguusKhaakhDun],
  ] as const;
  // Deductions that are not above 0 get no row, and when none is left the rule after them is
  // dropped as well.
  const khasagdsan = khasalt.filter(([, dun]) => tooBolgokh(dun) > 0);
  for (const [ner, dun] of khasagdsan)
    text += dunMur(tsaas, [ner, [28, 26]], ['', [22, 10]], [dun, [18, 11]]);
  if (khasagdsan.length) text += muriinZuraas;

  const niitMur = (ner: string, dun: unknown, urgun: Urgun = [43, 22]) =>
    dunMur(tsaas, [ner, [25, 25]], ['', [0, 0]], [dun, urgun]);
  // The gifts are added to both rows, so they cancel out: 62,500 − 9,750 gives the same 52,750 as
  // 55,000 − 2,250.
  if (khyamdraltai) {
    text += niitMur('Нийт дvн (Хөнгөлөлттэй)', tooNemekh(barimt.niitDun, uramshuulliinDun));
    text += niitMur('Нийт хeнгeлeлт', tooNemekh(barimt.niitKhyamdral, uramshuulliinDun));
  }
  if (tooBolgokh(barimt.butsaaltiinDun) > 0) text += niitMur('Буцаалтын дvн', barimt.butsaaltiinDun);

  // This make pads by itself.
  const urgun: Urgun =
    yalgaa === ZARLAGA && printeriinTokhirgoo.printeriinZagvar === 'PLUS' ? [0, 0] : yalgaa.dunUrgun;
  return (
    text +
    niitMur(yalgaa.nuat, barimt.tulukhDungiinNuat, urgun) +
    niitMur(yalgaa.tulukh, barimt.tulukhDun, urgun)
  );
}

export function ZarlagiinBarimtBLE(ugugdul: BarimtiinUgugdul): BarimtiinText {
  const {
    khevlekhMedeelel,
    printeriinTokhirgoo,
    orchin,
    nevtersenKhereglegchiinMedeelel: tugeegch,
  } = ugugdul;
  const barimt = khevlekhBarimt(khevlekhMedeelel);
  const tsaas = tsaasBeldye(printeriinTokhirgoo, orchin, ugugdul.tushaaluud);
  const { zakh, khevlekhEsekh, urgen } = tsaas;
  const tsegneeseg = '.'.repeat(urgen ? 12 : 8);
  // The argument is the gap between the two signatures, smaller inside a print than in the
  // separate text.
  const gariinUseg = (zai: string) =>
    `${zakh}Хүлээлгэн өгсөн ${tsegneeseg}${tsegneeseg} /${orchin.khandakhErkh?.ajiltniiNer ?? ''}/${zai}` +
    `${zakh}Бүрэн, гэмтэлгүй хүлээн авсан ${tsegneeseg}\n`;

  const undsen =
    garchigZagvar(tsaas, 'Зарлагын баримт', `  №: ${barimt.barimtiinDugaar ?? ''}`) +
    undsenKheseg(tsaas, ugugdul, barimt, ZARLAGA);
  // Signatures belong to the closing part only in print; on screen the caller finds them in
  // gariinUsegTusdaa alone.
  const tugsgul = [
    khevlekhEsekh ? gariinUseg('\n\n') : '',
    negEsekh(tugeegch?.GEREETESEKH) ? '' : nemeltKhevlekhMedeelelZagvar(tsaas),
    '\n',
    dansnuudZagvar(tugeegch, ugugdul.kharuulakhDansnuud),
    tugsgulZagvar(tsaas),
  ].join('');
  // The lottery text is added after the letters are replaced, so it keeps its own: ӨҮ 12 stays ӨҮ
  // 12. The separate signatures are also left unreplaced, and they are filled for prints too.
  return {
    khevlekhMedeelel_str:
      useguudSolikh(tsaas, undsen) + sugalaaZagvar(tsaas, khevlekhMedeelel.nuatus?.sugalaa),
    gariinUsegMedeelel_str: useguudSolikh(tsaas, tugsgul),
    gariinUsegTusdaa: gariinUseg('\n\n\n\n'),
  };
}

/**
 * Shares the sale's middle part but returns one string, with no lottery text, extra text, accounts
 * or signatures around it.
 */
export function BeltgelZarlagiinBarimtBLE(ugugdul: BarimtiinUgugdul): string {
  const barimt = khevlekhBarimt(ugugdul.khevlekhMedeelel);
  const tsaas = tsaasBeldye(ugugdul.printeriinTokhirgoo, ugugdul.orchin, ugugdul.tushaaluud);
  return useguudSolikh(
    tsaas,
    garchigZagvar(tsaas, 'Зарлагын бэлтгэл баримт') +
      undsenKheseg(tsaas, ugugdul, barimt, BELTGEL) +
      tugsgulZagvar(tsaas),
  );
}
