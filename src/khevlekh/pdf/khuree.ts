/** What the pages of documents share: frame, tables of goods, totals, parties and signatures. */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import { ognooText } from '#/server_client/ognoo';
import type { BaiguullagiinMedeelel } from '#/server_client/turul';
import { dunText } from '../tsaas';
import type { BarimtiinOrchin, KhariltsagchAjiltniiMur, KhevlekhMedeelel } from '../turul';
import { Html, html } from './html';

/** All that a page is made of. */
export interface KhuudasniiUgugdul {
  khevlekhMedeelel: KhevlekhMedeelel;
  /**
   * May be null or left out: the pages read it with `?.`, and a missing value leaves its cell
   * empty.
   */
  khariltsagchAjiltniiMedeelel?: KhariltsagchAjiltniiMur | null;
  orchin: BarimtiinOrchin;
  /** The QR code of the e-receipt as a PNG picture in Base64. */
  qrZurag?: string | null;
}

/**
 * A4 less the side margins leaves 200mm, about 756px, so the 750px body fits. The fixed layout
 * makes the widths given to `khusnegt` binding, and long words wrap instead of stretching a
 * column. `!important` lets `gol` and `baruun` win over more specific rules such as `.baraa th`.
 * Amounts don't wrap, rows don't split between sheets, and the grey fills are kept in print.
 */
const KHEV_SHINJ = `
@page { size: A4 portrait; margin: 10mm 5mm; }
* { box-sizing: border-box; }
body { width: 750px; margin: 0 auto; font: 12px sans-serif; color: #000; -webkit-print-color-adjust: exact; print-color-adjust: exact; }
@media screen { body { padding: 38px 0; } }
table { border-collapse: collapse; table-layout: fixed; }
tr { break-inside: avoid; }
td, th { padding: 1px 2px; text-align: left; font-weight: normal; overflow-wrap: break-word; }
.deer td { vertical-align: top; }
.undur tr { height: 33px; }
.gol { text-align: center !important; }
.baruun { text-align: right !important; }
.tod { font-weight: bold; }
.dund { font-size: 15px; }
.tom { font-size: 22px; }
.zuraas { border-bottom: 1px solid #000; }
.tasarkhai { border-bottom: 1px dashed #000; }
.baraa td, .baraa th { border: 1px solid #bbb; padding: 2px 4px; }
.baraa td.baruun { padding: 2px 1px; white-space: nowrap; letter-spacing: -0.3px; }
.baraa th { background: #e4e4e4; font-weight: bold; text-align: center; }
.baraa tbody tr:nth-child(even) { background: #f3f3f3; }
.baraa .garchig td { border-width: 0 0 1px; }
`;

/**
 * Turns the blocks into a complete document and leaves `Html` behind: the result is a plain
 * string. The styles are wrapped in `Html` because a browser doesn't decode entities inside a
 * style element, so an escaped ">" would spoil a selector.
 */
export const khuudas = (...aguulga: Html[]): string =>
  html`<!DOCTYPE html>
<html lang="mn"><head><meta charset="utf-8"><title>Баримт</title><style>${new Html(KHEV_SHINJ)}</style></head>
<body>${aguulga}</body></html>`.text;

/** A block: a table whose columns are so wide. */
export const khusnegt = (urgunuud: readonly number[], muruud: unknown, angi = ''): Html =>
  html`<table class="${angi}" style="width:${urgunuud.reduce((a, b) => a + b)}px"><colgroup>${urgunuud.map(
    (urgun) => html`<col style="width:${urgun}px">`,
  )}</colgroup>${muruud}</table>`;

/**
 * `khemjee` is used directly as the name of a CSS class, so its values must match `KHEV_SHINJ`.
 * Without `tailbar` the line break is left out as well.
 */
export const garchig = (text: string, khemjee: 'dund' | 'tom', tailbar?: string): Html =>
  khusnegt(
    [746],
    html`<tr><td class="gol"><span class="tod ${khemjee}">${text}</span>${tailbar && html`<br>${tailbar}`}</td></tr>`,
  );

/** Rows of label, value, gap, label and value. */
export const delgerengui = (muruud: readonly (readonly [string, unknown, string, unknown])[]): Html =>
  khusnegt(
    [140, 200, 40, 140, 200],
    muruud.map(
      ([ner, utga, ner2, utga2]) =>
        html`<tr><td>${ner}</td><td>${utga}</td><td></td><td>${ner2}</td><td>${utga2}</td></tr>`,
    ),
    'deer',
  );

/**
 * One column of a goods table, typed by the row it reads. `baraaniiKhusnegt` calls `utga` for each
 * row and lays the result in through `html`: text is escaped, null leaves an empty cell.
 */
export interface Bagana<Mur> {
  /**
   * In pixels. The table is as wide as the sum of these plus `DUGAARIIN_URGUN`, which should stay
   * within the 750px body.
   */
  urgun: number;
  garchig: string;
  /** On the left without one. */
  zereg?: 'gol' | 'baruun';
  utga: (mur: Mur) => unknown;
}

/**
 * Width of the row numbers, which `baraaniiKhusnegt` puts in front by itself. Lists of columns
 * leave it out, but a heading of one's own has to provide a cell for it.
 */
const DUGAARIIN_URGUN = 39;

/** Numbered rows. `tolgoi` stands in place of the row of headings. */
export const baraaniiKhusnegt = <Mur>(
  baganuud: readonly Bagana<Mur>[],
  baraanuud: readonly Mur[] | null | undefined,
  tolgoi: Html = html`<tr style="height:45px"><th>№</th>${baganuud.map((bagana) => html`<th>${bagana.garchig}</th>`)}</tr>`,
): Html =>
  khusnegt(
    [DUGAARIIN_URGUN, ...baganuud.map(({ urgun }) => urgun)],
    html`<thead>${tolgoi}</thead><tbody>${(baraanuud ?? []).map(
      (mur, index) =>
        html`<tr><td class="gol">${index + 1}</td>${baganuud.map(
          ({ zereg, utga }) => html`<td class="${zereg}">${utga(mur)}</td>`,
        )}</tr>`,
    )}</tbody>`,
    'baraa',
  );

/**
 * Label and value at the right edge, under the goods. Values are printed as given, so callers
 * format them first; "" keeps the label with an empty cell beside it.
 */
export const niitDun = (muruud: readonly (readonly [string, unknown])[]): Html =>
  khusnegt(
    [577, 169],
    muruud.map(
      ([ner, dun]) => html`<tr><td class="baruun tod">${ner}</td><td class="baruun">${dun}</td></tr>`,
    ),
  );

/** What so many cost. A missing factor counts as 0. */
export const urjver = (une: Too | null | undefined, too: Too | null | undefined): string =>
  dunText(uneBolgokh(une) * tooBolgokh(too));

/**
 * The day comes from `odoo` and not from the clock, so a page can be made for a fixed moment.
 */
export const unuudur = ({ odoo }: BarimtiinOrchin): string => ognooText(odoo);

/**
 * Region, district and ward, each followed by ", ", then the details: with only "Баянгол" and
 * "Гудамж 14" known it gives "Баянгол, Гудамж 14". Without an organisation the result is "".
 */
export function baiguullagiinKhayag(baiguullaga: BaiguullagiinMedeelel | undefined): string {
  const { aimagKhotiinNer, sumDuurgiinNer, bagKhoroo, delgerengui: busad } = baiguullaga ?? {};
  // Drops null and undefined parts, so that they leave no comma behind.
  const khesguud = [aimagKhotiinNer, sumDuurgiinNer, bagKhoroo].filter((kheseg) => kheseg != null);
  return khesguud.map((kheseg) => `${kheseg}, `).join('') + (busad ?? '');
}

/**
 * Made while the module loads, so it has to stay below `khusnegt`. The `&nbsp;` belongs to the
 * template itself and is not escaped; only inserted values are.
 */
export const MAYAGTIIN_TOLGOI = khusnegt(
  [372, 372],
  html`<tr><td>&nbsp;НХМаягт МХ 1</td><td class="baruun">Сангийн сайдын 2017 оны 12-р сарын 5-ний өдрийн 347 тоот тушаалын хавсралт</td></tr>`,
  'deer',
);

/** The organisation, and the customer or employee that the document is made out to. */
export const taluud = (
  { baiguullagiinMedeelel }: BarimtiinOrchin,
  { ajiltniiNer, khariltsagchiinNer }: BarimtiinMedeelel,
): Html =>
  khusnegt(
    [279, 190, 279],
    html`<tr><td class="gol tod zuraas">${baiguullagiinMedeelel?.ner}</td><td></td><td class="gol tod zuraas">${ajiltniiNer || khariltsagchiinNer}</td></tr>
<tr><td class="gol">(Байгууллагын нэр)</td><td></td><td class="gol">${ajiltniiNer ? '(Ажилтны нэр)' : '(Харилцагчийн нэр)'}</td></tr>`,
  );

/**
 * Two rows of six cells: label, gap, dashed line to sign on, and the name between slashes, with
 * the caption under the line. Without `ajiltan` the place of the name stays empty to be written
 * in.
 */
const gariinUsgiinMur = (ner: string, ajiltan?: string) =>
  html`<tr><td class="baruun">${ner}</td><td></td><td class="tasarkhai"></td><td>/</td><td class="tasarkhai gol">${ajiltan}</td><td>/</td></tr>
<tr><td></td><td></td><td class="baruun">(Гарын үсэг)</td><td></td><td></td><td></td></tr>`;

/**
 * Spans the six columns of `gariinUseguud`. The non-breaking space gives the row the height of a
 * line, where an empty cell would nearly vanish.
 */
const KHOOSON_MUR = html`<tr><td colspan="6">&nbsp;</td></tr>`;

/** Who hands over, who receives and who checks. */
export const gariinUseguud = ({ khandakhErkh }: BarimtiinOrchin): Html =>
  khusnegt(
    [328, 18, 145, 19, 123, 22],
    html`<tr><td colspan="6" style="height:39px"></td></tr>
${gariinUsgiinMur('Хүлээлгэн өгсөн:', khandakhErkh?.ajiltniiNer)}
${KHOOSON_MUR}
${gariinUsgiinMur('Хүлээн авсан:')}
${KHOOSON_MUR}
${gariinUsgiinMur('Шалгасан нягтлан бодогч:')}`,
  );

export const MUR_ZAI = html`<br>`;
