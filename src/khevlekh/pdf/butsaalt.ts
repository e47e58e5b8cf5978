/** The page of sold goods that are given back, with room for what is decided about them by hand. */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { Baraa } from '#/goods_model/turul';
import { khochNerKharuulakhFunc } from '#/server_client/text';
import { dunText } from '../tsaas';
import { type Dans, khevlekhBarimt } from '../turul';
import { html } from './html';
import {
  type Bagana,
  baiguullagiinKhayag,
  baraaniiKhusnegt,
  garchig,
  type KhuudasniiUgugdul,
  khusnegt,
  khuudas,
  MUR_ZAI,
  niitDun,
  unuudur,
} from './khuree';

/**
 * With the column of row numbers the widths make 742px. The count prefers `butsaakhToo`: 4 given
 * back out of `too` 9 prints 4, and a 0 stays 0 because `??` passes over only null and undefined.
 * The last column is left empty for handwriting.
 */
const BAGANUUD: Bagana<Baraa>[] = [
  { urgun: 108, garchig: 'Баар код', utga: (baraa) => baraa.baarKodniiKhoch },
  { urgun: 150, garchig: 'Баар кодны нэр', utga: (baraa) => baraa.baarKodniiNer },
  { urgun: 99, garchig: 'Дуусах огноо', zereg: 'gol', utga: (baraa) => baraa.duusakhOgnoo },
  { urgun: 64, garchig: 'Тоо', zereg: 'gol', utga: (baraa) => dunText(baraa.butsaakhToo ?? baraa.too) },
  { urgun: 76, garchig: 'Үнэ', zereg: 'baruun', utga: (baraa) => dunText(uneBolgokh(baraa.negjUne)) },
  { urgun: 103, garchig: 'Дүн', zereg: 'baruun', utga: (baraa) => dunText(baraa.niitDun) },
  { urgun: 103, garchig: 'Буцаалт хийгдэж буй шалтгаан', utga: () => '' },
];

/** Filled in by hand. */
const ARGA_KHEMJEE = [
  [39, '№'],
  [150, 'Арга хэмжээ'],
  [123, 'Арга хэмжээг хариуцах нэгж'],
  [77, 'Эхлэх огноо'],
  [77, 'Дуусах огноо'],
  [142, 'Арга хэмжээнээс үүссэн зардлыг хариуцах нэгж'],
  [142, 'Зардлыг хамтрах хариуцах бол зардлын задаргааг оруулах'],
] as const;

/**
 * Joins the accounts into one plain text, which is escaped once it is laid into the page. No list
 * gives "", and a missing name or number leaves only its spaces.
 */
const dansnuudText = (dansnuud: Dans[] | null | undefined): string =>
  (dansnuud ?? [])
    .map(({ bankniiNer, bankniiDansniiKhoch }) => `  ${bankniiNer ?? ''}  ${bankniiDansniiKhoch ?? ''} `)
    .join(', ');

/**
 * Two equal halves with the text in the right one, so that it keeps to the right edge of a 744px
 * block.
 */
const baruunMur = (text: string) =>
  khusnegt([372, 372], html`<tr><td></td><td class="baruun">${text}</td></tr>`, 'deer');

/**
 * The colspan equals the five columns of `ZUVSHUURUL`; change them together.
 */
const KHOOSON_MUR = html`<tr style="height:21px"><td colspan="5"></td></tr>`;
/**
 * Two signers side by side: label and ruled line, a gap, then label and ruled line, which fills
 * the five columns of `ZUVSHUURUL`.
 */
const zuvshuurukh = (zuun: string, baruun: string) =>
  html`<tr style="height:21px"><td class="baruun">${zuun}</td><td class="zuraas"></td><td></td><td class="baruun">${baruun}</td><td class="zuraas"></td></tr>`;

/**
 * Built once when the module loads, as nothing in it depends on the document; `KHOOSON_MUR` and
 * `zuvshuurukh` must therefore be declared above it. The wrapper keeps the signatures together on
 * one sheet instead of splitting them between two.
 */
const ZUVSHUURUL = html`<div style="break-inside:avoid">${khusnegt(
  [264, 146, 30, 158, 146],
  html`<tr style="height:21px"><td class="baruun">Бичсэн:</td><td></td><td colspan="2">/Нэгж:</td><td></td></tr>
<tr style="height:21px"><td></td><td class="zuraas"></td><td></td><td class="zuraas"></td><td></td></tr>
${KHOOSON_MUR}
<tr style="height:21px"><td class="baruun tod">Зөвшөөрсөн:</td><td colspan="4"></td></tr>
${KHOOSON_MUR}
${zuvshuurukh('Холбогдох удирдлага:', 'Агуулахын менежер:')}
${KHOOSON_MUR}
${zuvshuurukh('Бизнес менежер:', 'Санхүүгийн менежер:')}
${KHOOSON_MUR}
${zuvshuurukh('Бараа материалын нягтлан бодогч:', 'Түгээлтийн менежер:')}`,
)}</div>`;

/**
 * Lays the return out from top to bottom: organisation and its accounts, title, customer and
 * agent, date, goods, totals, then the parts filled in by hand. The customer or employee row that
 * other pages take is not used here; names come from the document itself.
 */
export function ButsaaltHTML({ khevlekhMedeelel, orchin }: KhuudasniiUgugdul): string {
  const barimt = khevlekhBarimt(khevlekhMedeelel);
  const { baiguullagiinMedeelel: baiguullaga } = orchin;
  // Pairs of label and value for the block under the title. The third value stays empty, so its
  // row is printed with room to write.
  const taluud = [
    [
      'Харилцагчийн код, нэр:',
      khochNerKharuulakhFunc(barimt.khariltsagchiinKhoch, barimt.khariltsagchiinNer),
    ],
    [
      'Худалдааны төлөөлөгч:',
      khochNerKharuulakhFunc(barimt.khudaldaaniiTuluulugchiinKhoch, barimt.khudaldaaniiTuluulugchiinNer),
    ],
    ['Түгээлтийн ажилтны код, нэр:', ''],
  ];
  // The arguments become the body in this very order. Count and sum are taken from the document
  // and not added up from the rows; `niitBaraaniiToo` goes before `niitToo`, which serves only
  // when the first is null or undefined. The table of measures gets its widths and headings from
  // `ARGA_KHEMJEE` and has one blank row, 40px high. The three line breaks before the signatures
  // are plain spacing.
  return khuudas(
    baruunMur('Бараа бүтээгдэхүүний хяналтын тухай журам -  Заалт 5.1'),
    garchig(baiguullaga?.ner ?? '', 'tom'),
    html`<table class="undur"><tr><td>ТТД:</td><td>${baiguullaga?.tatvarTulugchiinDugaar}</td><td></td><td class="tod">Таны туслах:</td></tr>
<tr><td>Хаяг:</td><td colspan="3">${baiguullagiinKhayag(baiguullaga)}</td></tr>
<tr class="deer"><td>Данс:</td><td colspan="3">${dansnuudText(khevlekhMedeelel.kharuulakhDansnuud)}</td></tr></table>`,
    garchig('Борлуулсан барааны буцаалт', 'tom'),
    khusnegt(
      [219, 523],
      taluud.map(([ner, utga]) => html`<tr><td class="baruun">${ner}</td><td>${utga}</td></tr>`),
      'undur',
    ),
    baruunMur(`Огноо:${unuudur(orchin)}`),
    baraaniiKhusnegt(BAGANUUD, barimt.baraanuud),
    niitDun([
      ['Барааны тоо:', dunText(barimt.niitBaraaniiToo ?? barimt.niitToo)],
      ['Нийт үнийн дүн:', dunText(barimt.niitDun)],
    ]),
    khusnegt(
      [329, 412],
      html`<tr style="height:68px"><td class="gol">Буцаалтын барааг хариуцах арга хэмжээ</td><td class="baruun tod">Анхааруулга: Харилцагчтай байгуулсан гэрээний дагуу гэмтэлтэй, чанарын шаардлага хангахгүй барааг буцаалтаар авахгүй болно.</td></tr>`,
    ),
    khusnegt(
      ARGA_KHEMJEE.map(([urgun]) => urgun),
      html`<thead><tr>${ARGA_KHEMJEE.map(([, ner]) => html`<th>${ner}</th>`)}</tr></thead>
<tbody><tr style="height:40px">${ARGA_KHEMJEE.map(() => html`<td></td>`)}</tr></tbody>`,
      'baraa',
    ),
    MUR_ZAI,
    MUR_ZAI,
    MUR_ZAI,
    ZUVSHUURUL,
  );
}
