/** The page of other goods that came in or went out. */
import { uneBolgokh, uneteiEsekh } from '#/goods_model/baraaTsugluulakh';
import { tooNiilber } from '#/goods_model/too';
import { type Baraa, NUUTSALSAN_UNE } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { dunText } from '../tsaas';
import { khevlekhBarimt } from '../turul';
import { html } from './html';
import {
  type Bagana,
  baraaniiKhusnegt,
  delgerengui,
  garchig,
  gariinUseguud,
  type KhuudasniiUgugdul,
  khuudas,
  MAYAGTIIN_TOLGOI,
  MUR_ZAI,
  niitDun,
  taluud,
  unuudur,
} from './khuree';

/** Supplies go out without a price. */
const unegui = ({ negjUne }: Baraa): boolean => Number(negjUne) === NUUTSALSAN_UNE;

/**
 * The widths add up to 710px; with the 39px column of row numbers the table takes 749px of the
 * 750px body. `tolgoi` cuts this list after the third entry, so a column that is added or moved
 * shifts what stands under the shared heading.
 */
const BAGANUUD: Bagana<Baraa>[] = [
  { urgun: 108, garchig: 'Баар код', utga: (baraa) => baraa.baarKodniiKhoch },
  { urgun: 192, garchig: 'Баар кодны нэр', utga: (baraa) => baraa.baarKodniiNer },
  { urgun: 104, garchig: 'Хэмжих нэгж', zereg: 'gol', utga: (baraa) => baraa.khemjikhNegjiinNer },
  { urgun: 103, garchig: 'Тоо', zereg: 'gol', utga: (baraa) => dunText(baraa.too) },
  {
    urgun: 87,
    garchig: 'Үнэ',
    zereg: 'baruun',
    // Blank for supplies, so that the marker in `negjUne` never reaches the paper. An ordinary row
    // with -1 prints 0.
    utga: (baraa) => (unegui(baraa) ? '' : dunText(uneBolgokh(baraa.negjUne))),
  },
  {
    urgun: 116,
    garchig: 'Дүн',
    zereg: 'baruun',
    // The stored total counts only when the unit price is a real one: with `negjUne` -1 and
    // `niitDun` -1 the cell shows 0, not -1.
    utga: (baraa) => (unegui(baraa) ? '' : dunText(uneteiEsekh(baraa.negjUne) ? baraa.niitDun : 0)),
  },
];

/**
 * Two rows of headings: "№" and the first three columns span both, while `khudulguun` stands over
 * count, price and amount. Its colspan of 3 has to equal the columns left after the cut.
 */
const tolgoi = (khudulguun: string) => html`<tr style="height:22px"><th rowspan="2">№</th>${BAGANUUD.slice(
  0,
  3,
).map((bagana) => html`<th rowspan="2">${bagana.garchig}</th>`)}<th colspan="3">${khudulguun}</th></tr>
<tr style="height:22px">${BAGANUUD.slice(3).map((bagana) => html`<th>${bagana.garchig}</th>`)}</tr>`;

export function BusadOrlogoZarlagaHTML({
  khevlekhMedeelel,
  khariltsagchAjiltniiMedeelel,
  orchin,
}: KhuudasniiUgugdul): string {
  const barimt = khevlekhBarimt(khevlekhMedeelel);
  // Whatever is not BUSAD_ORLOGO is printed as goods going out; `zagvarSongokh` lets only
  // BUSAD_ZARLAGA through besides it.
  const orlogoEsekh = orchin.songogdsonTsesniiNer === tsesniiKhoch.BUSAD_ORLOGO;
  // The count is summed from the rows, 2.5 + 3 + 1 giving 6.50, but the total is the document's
  // own. One supply among the goods blanks that total, because it may include the marker price
  // times the count.
  return khuudas(
    MAYAGTIIN_TOLGOI,
    garchig(orlogoEsekh ? 'Орлогын баримт' : 'Зарлагын баримт', 'dund'),
    MUR_ZAI,
    taluud(orchin, barimt),
    MUR_ZAI,
    delgerengui([
      [
        'ТТД:',
        orchin.baiguullagiinMedeelel?.tatvarTulugchiinDugaar,
        'ТТД:',
        khariltsagchAjiltniiMedeelel?.BURTGELIINDUGAAR,
      ],
      ['Салбар:', barimt.salbariinKhoch, 'Огноо:', unuudur(orchin)],
      ['Агуулах:', barimt.aguulakhiinKhoch, 'Утга:', barimt.tailbar],
    ]),
    baraaniiKhusnegt(BAGANUUD, barimt.baraanuud, tolgoi(orlogoEsekh ? 'Хүлээн авсан' : 'Хүлээлгэн өгсөн')),
    niitDun([
      ['Барааны тоо:', dunText(tooNiilber(barimt.baraanuud, ({ too }) => too))],
      ['Нийт үнийн дүн:', barimt.baraanuud?.some(unegui) ? '' : dunText(barimt.niitDun)],
    ]),
    gariinUseguud(orchin),
  );
}
