/*
 * Checks the pages by the text a reader meets, not by their markup. Most cases run one page
 * function on a small document, and `text` reduces the HTML to cells parted by "|", so that one
 * expected string covers values, order and neighbouring columns at once. `orchin` and `khuudas`
 * supply whatever a case doesn't name. The last two groups go another way: one compares which page
 * function is chosen, the other makes a page through `khuudasBeldekh` and searches its raw HTML
 * for the picture.
 */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { NUUTSALSAN_UNE } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { Buleg } from '#/server_client/turul';
import type { BarimtiinOrchin, KhevlekhMedeelel } from '../turul';
import { BusadOrlogoZarlagaHTML } from './busadOrlogoZarlaga';
import { ButsaaltHTML } from './butsaalt';
import type { KhuudasniiUgugdul } from './khuree';
import { ShuudBorluulaltHTML } from './shuudBorluulalt';
import { khuudasBeldekh, zagvarSongokh } from './zagvar';

/**
 * A new object for each call. `busad` replaces whole fields and doesn't merge into them, so a
 * given `khandakhErkh` must be complete. The "&" in the name shows the escaping, and half past
 * midnight would slip to the day before if a zone ahead of UTC had its date taken in UTC.
 */
const orchin = (busad: Partial<BarimtiinOrchin> = {}): BarimtiinOrchin => ({
  baiguullagiinMedeelel: {
    ner: 'Номгон & Зам',
    tatvarTulugchiinDugaar: '9000015',
    sumDuurgiinNer: 'Баянгол',
    delgerengui: 'Гудамж 14',
  },
  khandakhErkh: { ajiltniiKhoch: 'A006', ajiltniiNer: 'Л.Оюун', buleg: 'AguulakhiinNyarav' },
  songogdsonTsesniiNer: tsesniiKhoch.SHUUD_BORLUULALT,
  odoo: new Date(2026, 11, 23, 0, 30),
  ...busad,
});

/** The texts of a page in reading order, a "|" between cells. */
const text = (html: string) =>
  html
    .slice(html.indexOf('<body>'))
    .replace(/<[^>]*>/g, '|')
    .replace(/[|\s]*\|[|\s]*/g, '|');

/**
 * `busad` is spread last, so its `orchin` wins over the default. `khevlekh` is merged into
 * `khevlekhMedeelel`, next to the document; there `barimt` may replace the empty list of goods.
 */
const khuudas = (
  zagvar: (ugugdul: KhuudasniiUgugdul) => string,
  barimt: Partial<BarimtiinMedeelel>,
  busad: Partial<KhuudasniiUgugdul> & { khevlekh?: Partial<KhevlekhMedeelel> } = {},
) =>
  text(
    zagvar({
      khevlekhMedeelel: { damjuulakhUtga: { baraanuud: [], ...barimt }, ...busad.khevlekh },
      khariltsagchAjiltniiMedeelel: { BURTGELIINDUGAAR: '5001', ALBANKHAYAG: 'Алба', GERIINKHAYAG: 'Гэр' },
      orchin: orchin(),
      ...busad,
    }),
  );

/**
 * Were "<1л>" not escaped, `text` would strip it as a tag, and the expected strings would no
 * longer match.
 */
const suu = { baarKodniiKhoch: '865', baarKodniiNer: 'Сүү <1л>', khemjikhNegjiinNer: 'ширхэг' };

it('a direct sale: discounted amounts, gifts numbered anew, the employee it is made out to', () => {
  const page = khuudas(ShuudBorluulaltHTML, {
    ajiltniiNer: 'Ц.Баатар',
    khariltsagchiinNer: 'Нарлаг',
    tulburiinKhelber: 1,
    baraanuud: [
      { ...suu, too: '3', negjUne: 2000, niitDun: 6000, khyamdarsanUne: 1234.5 },
      { ...suu, too: 4, negjUne: -1, niitDun: 0, khyamdarsanUne: -1 },
    ],
    uramshuulluud: [
      { khoch: 'a', olgolt: [{ ...suu, too: 1, negjUne: 100 }] },
      { khoch: 'b', olgolt: [{ ...suu, too: 0 }] },
    ],
    dungiinUramshuulal: { khoch: 'c', olgolt: [{ ...suu, too: 2, negjUne: 300 }] },
    niitDun: null,
  });
  // Both names are given: the employee goes before the customer, and the caption below follows.
  expect(page).toContain('|Номгон &amp; Зам|Ц.Баатар|(Байгууллагын нэр)|(Ажилтны нэр)|');
  // With an employee the home address is taken, not the office one. Rows without values would show
  // only labels, as `text` merges empty cells into a single "|".
  expect(page).toContain('|Хаяг:|Баянгол, Гудамж 14|Хаяг:|Гэр|Огноо:|2026-12-23|');
  // The discounted amount is reckoned, 1,234.50 × 3 = 3,703.50, even though the count came as the
  // string "3". Prices of -1 print 0, and so does their product with 4.
  expect(page).toContain(
    '|1|865|Сүү &lt;1л&gt;|3|2,000|6,000|1,234.50|3,703.50|2|865|Сүү &lt;1л&gt;|4|0|0|0|0|Урамшууллын бараа:|',
  );
  // The gift with count 0 is dropped before numbering, so the next one is number 2: 2 × 300 = 600.
  // The count of goods is 3 + 4 = 7 without the gifts, and a null total prints 0.
  expect(page).toContain('|1|100|100|2|865|Сүү &lt;1л&gt;|2|300|600|Барааны тоо:|7|Нийт үнийн дүн:|0|');
});

it('other goods: the operation gives title and heading; supplies have no price', () => {
  const barimt = {
    khariltsagchiinNer: 'Нарлаг',
    baraanuud: [
      { ...suu, too: 2.5, negjUne: 100, niitDun: 250 },
      { ...suu, too: 3, negjUne: NUUTSALSAN_UNE, niitDun: 3 * NUUTSALSAN_UNE },
      { ...suu, too: 1, negjUne: -1, niitDun: -1 },
    ],
    niitDun: 250 + 3 * NUUTSALSAN_UNE,
  };
  // The default operation is the direct sale; being other than BUSAD_ORLOGO, it leads to the page
  // of goods going out.
  const zarlaga = khuudas(BusadOrlogoZarlagaHTML, barimt);
  expect(zarlaga).toContain('|Зарлагын баримт|');
  expect(zarlaga).toContain('|Хэмжих нэгж|Хүлээлгэн өгсөн|Тоо|Үнэ|Дүн|');
  // The supply's empty price and amount vanish in `text`, so in "3|3" the first is its count and
  // the second the number of the next row.
  expect(zarlaga).toContain(
    '|ширхэг|2.50|100|250|2|865|Сүү &lt;1л&gt;|ширхэг|3|3|865|Сүү &lt;1л&gt;|ширхэг|1|0|0|Барааны тоо:|6.50|',
  );
  expect(zarlaga).not.toContain('999');
  const orlogo = khuudas(BusadOrlogoZarlagaHTML, barimt, {
    orchin: orchin({ songogdsonTsesniiNer: tsesniiKhoch.BUSAD_ORLOGO }),
  });
  expect(orlogo).toContain('|Орлогын баримт|');
  expect(orlogo).toContain('|Хүлээн авсан|Тоо|');
});

it('a return: accounts, code and name, the count of the document', () => {
  const page = khuudas(
    ButsaaltHTML,
    {
      khariltsagchiinKhoch: 'K1',
      khariltsagchiinNer: 'Нарлаг',
      baraanuud: [
        { ...suu, duusakhOgnoo: '2027-01-01', butsaakhToo: 4, too: 9, negjUne: 10, niitDun: 40 },
        { ...suu, duusakhOgnoo: '2027-02-01', too: 3, negjUne: 10, niitDun: 30 },
      ],
      niitToo: 7,
    },
    {
      khevlekh: {
        kharuulakhDansnuud: [
          { bankniiNer: 'Банк А', bankniiDansniiKhoch: '1' },
          { bankniiNer: 'Банк Б', bankniiDansniiKhoch: '2' },
        ],
      },
    },
  );
  // The spaces come from `dansnuudText`; `text` swallows only those that touch a tag.
  expect(page).toContain('|Данс:|Банк А  1 ,   Банк Б  2|');
  expect(page).toContain('|Харилцагчийн код, нэр:|K1 - Нарлаг|');
  expect(page).toContain('|Огноо:2026-12-23|');
  expect(page).toContain('|2027-01-01|4|10|40|');
  // The second row has no `butsaakhToo` and falls back on `too`. The 7 is `niitToo`, used because
  // `niitBaraaniiToo` is absent.
  expect(page).toContain('|2027-02-01|3|10|30|Барааны тоо:|7|');
});

// Each row gives group, operation, kind of document and the expected page, null for none. A return
// is shown whatever the operation; for the manager it is the only page.
it.each<[Buleg, string, KhevlekhMedeelel['turuliinKhoch'], unknown]>([
  ['AguulakhiinNyarav', tsesniiKhoch.SHUUD_BORLUULALT, null, ShuudBorluulaltHTML],
  ['AguulakhiinNyarav', tsesniiKhoch.BUSAD_ZARLAGA, null, BusadOrlogoZarlagaHTML],
  ['OronNutgiinNyarav', tsesniiKhoch.BUSAD_ORLOGO, null, BusadOrlogoZarlagaHTML],
  ['AguulakhiinNyarav', '', 'Butsaalt', ButsaaltHTML],
  ['AguulakhiinNyarav', tsesniiKhoch.KHUDULGUUN, null, null],
  ['BorluulaltiinManager', '', 'Butsaalt', ButsaaltHTML],
  ['BorluulaltiinManager', tsesniiKhoch.SHUUD_BORLUULALT, null, null],
])('%s in "%s" with %s', (buleg, songogdsonTsesniiNer, turuliinKhoch, zagvar) => {
  const khandakhErkh = { ajiltniiKhoch: '', ajiltniiNer: '', buleg };
  // `toBe` compares the functions themselves, so no page is rendered here.
  expect(
    zagvarSongokh(
      { damjuulakhUtga: { baraanuud: [] }, turuliinKhoch },
      orchin({ khandakhErkh, songogdsonTsesniiNer }),
    ),
  ).toBe(zagvar);
});

it('the e-receipt has its QR code; without one there is no picture', async () => {
  // The default group and operation lead to the direct sale, the page that draws the QR code.
  const barimt = (qrKod: string) =>
    khuudasBeldekh({
      khevlekhMedeelel: { damjuulakhUtga: { baraanuud: [] }, nuatus: { qrKod, sugalaa: 'AB 12' } },
      orchin: orchin(),
    });
  // Only the start of the picture data is compared, so the check doesn't hang on every byte from
  // the encoder.
  expect(await barimt('1234')).toMatch(/AB 12<\/div>\s*<img alt="" src="data:image\/png;base64,iVBOR/);
  expect(await barimt('')).not.toContain('<img');
});
