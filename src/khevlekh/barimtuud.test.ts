/*
 * Compares the texts of the receipts character by character, whole or by their decisive rows, so a
 * changed width, caption or line break shows up here. One sale with fixed amounts runs through the
 * sale, waybill, invoice and cash layouts; the return and the distributor's day get data built in
 * their own tests. Print data without commands gives the screen text, and with commands it gives
 * the printed one, whose control commands are turned into visible signs where they matter. The
 * goods list is also tested alone, with a callback that returns plain data instead of printed
 * rows.
 */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { Baraa } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { baraaniiJagsaaltbeldekh } from './baraanuud';
import { BeltgelZarlagiinBarimtBLE, ZarlagiinBarimtBLE } from './borluulalt';
import { ButsaaltBarimtBLE } from './butsaalt';
import { TugeegchiinNegtgelBarimtBLE } from './negtgel';
import { BelenMunguBarimtBLE, NekhemjlekhBarimtBLE } from './tulbur';
import type { BarimtiinOrchin, BarimtiinUgugdul, KhuvaariltaiBarimt } from './turul';
import { TUSHAALUUD } from './tushaal';

/**
 * The value 'tiim' switches the expiry dates on, so goods are matched with dated pieces. The marks
 * bold_neekh and bold_khaakh become bold commands in print and vanish on screen. Months of Date
 * count from 0: 11 is December.
 */
const orchin: BarimtiinOrchin = {
  barimtKhevlekhTokhirgoo: {
    BarimtiinTokhirgoo: { BaarKodAshiglakhEsekh: 'ugui', DuusakhKhugatsaaAshiglakhEsekh: 'tiim' },
    BarimtiinNemeltMedeelel: {
      BarimtanDeerKhevlekhUtasniiDugaar: '77000015',
      BarimtiinDoorKharagdakhNemeltMedeelel: 'bold_neekhБаярлалааbold_khaakh',
    },
  },
  baiguullagiinMedeelel: { tatvarTulugchiinDugaar: '9000015' },
  khandakhErkh: { ajiltniiKhoch: 'A004', ajiltniiNer: 'Ц.Баатар', buleg: 'Tugeegch' },
  songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_KHURGEKH,
  odoo: new Date(2026, 11, 23, 9, 5, 7),
};

/**
 * Seven pieces are sold and three are gifts. Only the sold ones carry the discount of 250 each: 7
 * × 250 = 1,750, the goods discount expected below.
 */
const suu: Baraa = {
  baarKodniiKhoch: '8650000000012',
  baarKodniiBoginoNer: 'Сүү 1л',
  uurchlugdsunZakhialgiinToo: 7,
  uurchlugdsunUramshuulliinToo: 3,
  negjUne: 2500,
  khyamdarsanUne: 2250,
};
/**
 * One price is text and the other a number, yet both come to 12,500, so these goods count as not
 * discounted. Rows keep 15 characters of a name, which cuts this one before its line break.
 */
const jignemeg: Baraa = {
  baarKodniiKhoch: '8650000000029',
  baarKodniiBoginoNer: 'Шоколадтай жигнэмэг\r\n400гр хайрцаг',
  uurchlugdsunZakhialgiinToo: 3,
  negjUne: '12500',
  khyamdarsanUne: 12500,
};
/**
 * The amounts fit together: 7 × 2,500 + 3 × 12,500 = 55,000, and 1,750 + 500 = 2,250 of discount.
 * Cash of 30,000 and 22,750.50 by account make up the 52,750.50 due. The half shows that decimals
 * appear only where an amount has them, and the coupon of 0 must leave no line.
 */
const borluulalt: BarimtiinMedeelel = {
  barimtiinDugaar: 'Б-17',
  khariltsagchiinNer: 'Нарлаг дэлгүүр',
  khudaldaaniiTuluulugchiinNer: 'Б.Номин',
  tulburiinKhelber: 1,
  belneer: 30000,
  dansaar: '22750.5',
  baraanuud: [suu, jignemeg],
  niitDun: 55000,
  niitKhyamdral: 2250,
  dungiinKhyamdral: { bagtsiinNer: '', khyamdrakhKhuvi: '1.0000', khyamdral: 500 },
  kuponiiMedeelel: { khoch: 'K', ashiglajBolokhDun: 0 },
  tulukhDungiinNuat: 4795.5,
  tulukhDun: 52750.5,
};
/**
 * The later date stands first, so date order can be told from list order. The ten pieces cover 7
 * sold and 3 given: the gifts take both March pieces and one of June, which leaves 7 of June for
 * the sale.
 */
const mushgultuud = [
  { baarKodniiKhoch: suu.baarKodniiKhoch, duusakhOgnoo: '2027-06-01', too: 8 },
  { baarKodniiKhoch: suu.baarKodniiKhoch, duusakhOgnoo: '2027-03-01', too: '2' },
];

/**
 * Gives a wide screen text unless busad says otherwise. The spread comes last and is shallow: a
 * printeriinTokhirgoo in busad replaces the whole record, not just its width. Passing tushaaluud
 * is what turns the result into a print.
 */
const ugugdul = (
  damjuulakhUtga: KhuvaariltaiBarimt | BarimtiinMedeelel,
  busad: Partial<BarimtiinUgugdul> = {},
): BarimtiinUgugdul => ({
  khevlekhMedeelel: { damjuulakhUtga, nuatus: { ddtd: '000123', sugalaa: 'ӨҮ 12' } },
  printeriinTokhirgoo: { urgun: 110 },
  khariltsagchiinMedeelel: { BURTGELIINDUGAAR: '5001' },
  khtMedeelel: { OVOG: 'бат', NER: 'Номин', UTAS: '99001100' },
  kharuulakhDansnuud: [
    { bankniiNer: 'Банк А', bankniiDansniiKhoch: '50001' },
    { bankniiNer: 'Банк Б', bankniiDansniiKhoch: '40002' },
  ],
  orchin,
  ...busad,
});

/** Commands as signs that can be read. */
const kharagdakh = (text: string) =>
  text
    .replaceAll(TUSHAALUUD.budUn, '<b>')
    .replaceAll(TUSHAALUUD.budUnKhaakh, '</b>')
    .replaceAll(TUSHAALUUD.zuun, '<')
    .replaceAll(TUSHAALUUD.gol, '^')
    .replaceAll(TUSHAALUUD.baruun, '>')
    .replaceAll('\t', '<tab>');

/**
 * The width is text here and a number elsewhere, so both forms are exercised.
 */
const belen = {
  tushaaluud: TUSHAALUUD,
  printeriinTokhirgoo: { urgun: '80', printeriinZagvar: 'PLUS' },
} as const;

// Each dated row holds 2 pieces and belongs to band 30 or 90. A single goods line ignores the band
// and takes the rows there are; once the same goods have several lines, each gets only the rows of
// its own band.
it('finds the dates of goods ordered by band: the band matters only where the goods have several lines', () => {
  const baraa = (duusakhKhugatsaa: number, too = 2): Baraa => ({
    baarKodniiKhoch: 'a',
    ekhlekhKhugatsaa: 0,
    duusakhKhugatsaa,
    uurchlugdsunZakhialgiinToo: too,
  });
  // The day is the band divided by 3: band 30 gives 2027-01-10 and band 90 gives 2027-01-30, so a
  // date in the result tells which band it came from.
  const rows = [30, 90].map((duusakhKhugatsaa) => ({
    ...baraa(duusakhKhugatsaa),
    duusakhOgnoo: `2027-01-${duusakhKhugatsaa / 3}`,
    too: 2,
  }));
  // The callback returns the dates of the rows it is handed, and undsen joins these lists into one
  // flat list.
  const ognoonuud = (baraanuud: Baraa[]) =>
    baraaniiJagsaaltbeldekh(
      { baraanuud },
      { mushgultuud: rows },
      { duusakhOgnootoi: true },
      (_baraa, _too, muruud) => muruud.map(({ duusakhOgnoo }) => duusakhOgnoo),
    ).undsen;
  // Band 0 fits neither row, yet the only line gets both: 2 + 2 pieces fill its 4.
  expect(ognoonuud([baraa(0, 4)])).toEqual(['2027-01-10', '2027-01-30']);
  // The order now follows the goods and not the dates: band 90 first, then 30. The line with band
  // 0 finds no row and adds no date.
  expect(ognoonuud([baraa(90), baraa(30), baraa(0)])).toEqual(['2027-01-30', '2027-01-10']);
});

it('leaves the room of a serial to the name where only boxes have serials', () => {
  const baraa = { baarKodniiKhoch: 'a', uurchlugdsunZakhialgiinToo: 23 };
  // One box of 20 with a serial and 3 loose pieces without one add up to the 23 ordered.
  const tsuvraluud = [
    { ...baraa, savlagaaniiKhoch: 'S-20', khairtsganDakhiToo: 20, savlagaaniiTsuvral: 'X1', too: 1 },
    { ...baraa, too: 3 },
  ];
  const { undsen } = baraaniiJagsaaltbeldekh(
    { baraanuud: [baraa] },
    { tsuvraluud },
    { duusakhOgnootoi: true },
    (_baraa, too, muruud) => [{ too, muruud }],
  );
  // The goods come through as one entry with the full 23 and no serial rows, although the box has
  // the serial X1.
  expect(undsen).toEqual([{ too: 23, muruud: [] }]);
});

// Without commands the title and the complaint number are missing, and ү and ө in the data stay as
// they are. The signature lines come last because a screen text has them only in gariinUsegTusdaa.
it('shows a sale as plain text: gifts take the oldest pieces, the signature lines stand apart', () => {
  const text = ZarlagiinBarimtBLE(ugugdul({ barimt: borluulalt, mushgultuud }));
  // Object.values follows the order in which the result's fields are written, so body, closing
  // part and signatures join in that order. The discounted total is 55,000 + 7,500 of gifts =
  // 62,500, the whole discount 2,250 + 7,500 = 9,750, and the goods discount 2,250 − 500 = 1,750.
  expect(kharagdakh(Object.values(text).join('\n'))).toBe(` Баримтын огноо        :  2026-12-23
 ТТД                   :  9000015
 ДДТД                  :  000123
 Харилцагчийн нэр      :  Нарлаг дэлгүүр
 Харилцагчийн ТТД      :  5001
 Тeлбeрийн хэлбэр      :  Бэлэн/Данс
 Захиалга авсан ажилтан:  Б.Номин (99001100)
 Тvгээлтийн ажилтан    :  Ц.Баатар
 Жолооч                :  

 Бараа          Дуусах огноо   Тоо       Үнэ    Хямдарсан үнэ   Дvн
--------------------------------------------------------------------
 Сүү 1л         2027-06-01     7         2,500      2,250      17,500
 Шоколадтай жигн             3          12,500     12,500      37,500
--------------------------------------------------------------------
 Нийт барааны дүн               10                             55,000
<tab>
 Хөнгөлөлттэй бараа
--------------------------------------------------------------------
 Сүү 1л         2027-03-01     2         2,500      2,250       5,000
 Сүү 1л         2027-06-01     1         2,500      2,250       2,500
--------------------------------------------------------------------
 Нийт хөнгөлөлттэй барааны дүн  3                               7,500

 Барааны хямдрал                                                1,750
 Баримтын хямдрал                      1%                         500
--------------------------------------------------------------------
 Нийт дvн (Хөнгөлөлттэй)                                       62,500
 Нийт хeнгeлeлт                                                 9,750
 НӨАТ дүн                                                    4,795.50
 Нийт төлөх дүн                                             52,750.50

ӨҮ 12
Баярлалаа
  Банк А  50001 
  Банк Б  40002 
--------------------------------------------------------------------
2026-12-23 09:05:07 


 Хүлээлгэн өгсөн ........................ /Ц.Баатар/



 Бүрэн, гэмтэлгүй хүлээн авсан ............
`);
});

it('prints it on narrow paper, for a make that pads the last amounts itself', () => {
  const text = ZarlagiinBarimtBLE(ugugdul({ barimt: borluulalt, mushgultuud }, belen));
  // The separate signatures are left out because a print already carries them in its second part.
  // The lottery text keeps its ӨҮ while the rest has v and e. The last two amounts follow their
  // 25-character captions directly instead of ending at the right edge.
  expect(
    kharagdakh(`${text.khevlekhMedeelel_str}\n${text.gariinUsegMedeelel_str}`),
  ).toBe(`^<b>ЗАРЛАГЫН БАРИМТ  №: Б-17</b>

>Санал гомдол:   77000015
<Баримтын огноо        :  2026-12-23
ТТД                   :  9000015
ДДТД                  :  000123
Харилцагчийн нэр      :  Нарлаг дэлгvvр
Харилцагчийн ТТД      :  5001
Тeлбeрийн хэлбэр      :  Бэлэн/Данс
Захиалга авсан ажилтан:  Б.Номин (99001100)
Тvгээлтийн ажилтан    :  Ц.Баатар
Жолооч                :  

<b> Бараа          Тоо    Vнэ  Хямдарсан vнэ  Дvн</b>
^----------------------------------------------^
Сvv 1л         7         2,500    2,250   17,500
Шоколадтай жигн3        12,500   12,500   37,500
^----------------------------------------------^
Нийт барааны дvн         10               55,000
<tab>
Хeнгeлeлттэй бараа
^----------------------------------------------^
Сvv 1л         2         2,500    2,250    5,000
Сvv 1л         1         2,500    2,250    2,500
^----------------------------------------------^
Нийт хeнгeлeлттэй барааны дvн  3           7,500

Барааны хямдрал                           1,750
Баримтын хямдрал          1%                500
^----------------------------------------------^
Нийт дvн (Хeнгeлeлттэй)                  62,500
Нийт хeнгeлeлт                            9,750
НEАТ дvн                 4,795.50
Нийт тeлeх дvн           52,750.50

^ӨҮ 12^
Хvлээлгэн eгсeн ................ /Ц.Баатар/

Бvрэн, гэмтэлгvй хvлээн авсан ........
<b>Баярлалаа</b>
  Банк А  50001 
  Банк Б  40002 
^------------------------------------------------^
>2026-12-23 09:05:07> 

`);
});

// Each case sells 120 pieces, so a price of 2,500 gives 300,000. Names are cut to 15 characters,
// here just behind a 5 or a point; without the space that follows, the quantity would read as 5120
// or 1.120. The last amount, 1,200,000,000, finds no room in the 48 columns of narrow paper and
// moves, right-aligned, to a row of its own.
it.each([
  ['a name cut at a digit', 80, 2500, 2500, 'Сvv Сvvт 2.5% 5 120         2,500     300,000'],
  ['a name cut at a point', 80, 2500, 2500, 'Сvv савлагаа 1. 120         2,500     300,000'],
  ['long prices', 80, 12500, 11875.5, 'Сvv Сvvт 2.5% 5 120   12,500 11,875.50 1,500,000'],
  [
    'a long amount',
    110,
    1e6,
    950000.5,
    ' Сvv Сvvт 2.5% 5             120     1,000,000 950,000.50 120,000,000',
  ],
  [
    'an amount for which no room is left',
    80,
    1e7,
    9500000.5,
    `Сvv Сvvт 2.5% 5 120   10,000,000 9,500,000.50\n${'1,200,000,000'.padStart(48)}`,
  ],
] as const)('keeps figures apart and rows on the paper: %s', (_, urgun, negjUne, khyamdarsanUne, mur) => {
  // The expected row decides the name: only the case cut at a point lacks '2.5%'.
  const baarKodniiBoginoNer = mur.includes('2.5%') ? 'Сүү Сүүт 2.5% 500мл' : 'Сүү савлагаа 1.5л';
  // The quantity comes as text with four decimals and must print as a plain 120.
  const baraa = { ...suu, baarKodniiBoginoNer, uurchlugdsunZakhialgiinToo: '120.0000' };
  // Setting the gifts to 0 overrides the 3 that suu brings along, so the goods appear in the main
  // list only.
  const barimt = { baraanuud: [{ ...baraa, uurchlugdsunUramshuulliinToo: 0, negjUne, khyamdarsanUne }] };
  const { khevlekhMedeelel_str } = ZarlagiinBarimtBLE(
    ugugdul(barimt, { tushaaluud: TUSHAALUUD, printeriinTokhirgoo: { urgun } }),
  );
  const bukhMur = khevlekhMedeelel_str.split('\n');
  // These twelve characters lie within the cut name, so the row is found even when its figures are
  // wrong, and the comparison then shows the wrong figures.
  const ekhlel = bukhMur.findIndex((each) => each.includes(mur.slice(0, 12)));
  // Whole lines are compared, as many as the case expects, so one character too many at the right
  // edge fails as well.
  expect(bukhMur.slice(ekhlel, ekhlel + mur.split('\n').length).join('\n')).toBe(mur);
});

it.each([ZarlagiinBarimtBLE, ButsaaltBarimtBLE])('goods without a price cost nothing: %p', (zagvar) => {
  // A price of -1 and a missing one both count as 0, so the sale sees no discount and drops that
  // column. The returned quantity repeats the sold one, which lets both layouts share the same
  // expectations.
  const unegui = { ...suu, negjUne: -1, khyamdarsanUne: null, butsaakhToo: 7 };
  const { khevlekhMedeelel_str } = zagvar(ugugdul({ baraanuud: [unegui, { ...jignemeg, butsaakhToo: 3 }] }));
  // Exactly two zeros may follow the 7: the price and the amount.
  expect(khevlekhMedeelel_str).toMatch(/ 7 +0 +0\n/);
  // Pieces without a price still count, 7 + 3 = 10, but the sum is only 3 × 12,500 = 37,500.
  expect(khevlekhMedeelel_str).toMatch(/Нийт барааны дүн +10 +37,500\n?/);
});

it('prints the waybill without number, signatures and accounts; its last captions have other letters', () => {
  // The sale goes in bare here, without a barimt key around it; the layouts accept both forms.
  const text = kharagdakh(BeltgelZarlagiinBarimtBLE(ugugdul(borluulalt, belen)));
  expect(text).toContain('^<b>ЗАРЛАГЫН БЭЛТГЭЛ БАРИМТ</b>\n');
  // Comparing everything from this caption to the end shows that no signatures or accounts follow,
  // though the print data has accounts. The make is PLUS here too, yet the waybill still pads its
  // last two amounts.
  expect(text.slice(text.indexOf('Нийт хeнгeлeлт '))).toBe(`Нийт хeнгeлeлт                            9,750
НEАТ дvн                               4,795.50
Нийт тeлeх дvн                        52,750.50

^------------------------------------------------^
>2026-12-23 09:05:07> 

`);
});

it('shows the invoice and prints the cash receipt', () => {
  // The invoice asks only for the 22,750.50 by account, while the cash receipt below confirms the
  // 30,000 in cash; neither shows the whole amount due.
  expect(NekhemjlekhBarimtBLE(ugugdul(borluulalt))).toBe(`Баримтын огноо        :  2026-12-23
 Харилцагчийн нэр      :  Нарлаг дэлгүүр
 Харилцагчийн ТТД      :  5001
 Гvйлгээний утга       :  

 Төлөх дүн             :  22,750.50
 Нэхэмжлэх хүлээн авсан: ............................................
Баярлалаа
  Банк А  50001 
  Банк Б  40002 
--------------------------------------------------------------------
2026-12-23 09:05:07 

`);
  // Commands together with the default width of 110 give a print on wide paper: letters are
  // replaced although the rule stays 68 long.
  const text = BelenMunguBarimtBLE(ugugdul(borluulalt, { tushaaluud: TUSHAALUUD }));
  expect(kharagdakh(text.khevlekhMedeelel_str)).toBe(`^<b>БЭЛЭН МEНГEНИЙ ОРЛОГЫН БАРИМТ</b>

 <Баримтын огноо        :  2026-12-23
 ТТД                   :  9000015
 ДДТД                  :  000123
 Харилцагчийн нэр      :  Нарлаг дэлгvvр
 Харилцагчийн ТТД      :  5001
 Гvйлгээний утга       :  

 Тeлeх дvн             :  30,000

<tab> Хvлээн авсан ...................... /Ц.Баатар/

<tab> Мeнгe тушаагч ......................
^--------------------------------------------------------------------^
>2026-12-23 09:05:07> 

`);
});

it('shows a return; a long quantity keeps its digits', () => {
  // The name in baarKodniiNer is printed in place of the short one that suu brings along. The
  // amount is 1,000 × 2,500 = 2,500,000.
  const butsaalt = { ...suu, baarKodniiNer: 'Сүү 1 литр', butsaakhToo: 1000, duusakhOgnoo: '2027-01-01' };
  const barimt = { barimtiinDugaar: 'B1', khariltsagchiinNer: 'Н', baraanuud: [butsaalt] };
  const text = ButsaaltBarimtBLE(ugugdul(barimt));
  expect(kharagdakh(text.khevlekhMedeelel_str)).toBe(` Баримтын огноо        :  2026-12-23
 Харилцагчийн нэр      :  Н
 Харилцагчийн ТТД      :  5001
 Захиалга авсан ажилтан:  Б.Номин (99001100)
 Тvгээлтийн ажилтан    :  Ц.Баатар

 Бараа          Дуусах огноо   Тоо     Vнэ                    Дvн
--------------------------------------------------------------------
 Сүү 1 литр      2027-01-01    1,000   2,500                2,500,000
--------------------------------------------------------------------
 Нийт барааны дүн              1,000                        2,500,000
<tab><tab>

ӨҮ 12`);

  // Where other lines were decided, one without a quantity was not taken back.
  const shiidsen = { ...barimt, baraanuud: [butsaalt, { ...butsaalt, butsaasanToo: 2 }] };
  // The first line still has its request of 1000 but no decided quantity, so only the second one
  // counts: 2 × 2,500 = 5,000.
  expect(ButsaaltBarimtBLE(ugugdul(shiidsen)).khevlekhMedeelel_str).toMatch(/Нийт барааны дүн +2 +5,000\n/);
});

it('prints the day of a distributor', () => {
  // The only sale brings 1,000 in cash, 500 on credit and 100 by coupon, 1,600 in all. The returns
  // of 600 come off that and leave 1,000.
  const negtgel = {
    barimtiinOgnoo: '2026-12-23',
    amjilttaiZochloliinToo: 1250,
    niitBaraaniiToo: 1250,
    amjilttaiZochloluud: [
      {
        khariltsagchiinKhoch: 'K10001',
        khariltsagchiinNer: 'Нарлаг дэлгүүр',
        belneer: 1000,
        zeeleer: 500,
        dansaar: 0,
        kuponiiDun: 100,
      },
    ],
    amjilttaiButsaaltiinToo: 1,
    niitButsaaltiinToo: 2,
    amjilttaiButsaaltuud: [
      { khariltsagchiinKhoch: 'K10001', khariltsagchiinNer: 'Нарлаг', butsaaltiinDun: 600 },
    ],
    amjiltguiZochloliinToo: 1,
    amjiltguiZochloluud: [{ khariltsagchiinKhoch: 'K10002', khariltsagchiinNer: 'Онон' }],
  };
  const text = TugeegchiinNegtgelBarimtBLE(negtgel, { urgun: 110 }, orchin, TUSHAALUUD);
  // A payment of 0 gets no row beside the customer, but the summary still shows it after Данс. The
  // visits print as a plain 1250 while the goods get a separator, 1,250. The customer of the
  // failed visit has a row without an amount.
  expect(kharagdakh(text)).toBe(`^<b>ТVГЭЭГЧИЙН НЭГТГЭЛ</b>

 <<b>A004 - Ц.Баатар </b>
 <Баримтын огноо        :  2026-12-23
 <Амжилттай зочлол      :  1250
 <Барааны нийт тоо      :  1,250

 1   K10001          Нарлаг дэлгvvр            Бэлэн            1,000
                                               Зээл               500

     Бэлэнгийн дvн:                                             1,000
                     Бэлэн:                    1,000                
                     Данс:                     0                    
     Зээлийн дvн:                                                 500
     Купоны дvн:                                                  100
                                         <b>Нийт дvн:              1,600</b>
^--------------------------------------------------------------------^
 <Амжилттай буцаалт     :  1
 <Барааны нийт тоо      :  2

 1   K10001          Нарлаг                                       600
                                            Нийт дvн:             600

 <b>Буцаалт хассан борлуулалтын дvн                                1,000</b>
 <Амжилтгvй зочлол      :  1
 1   K10002          Онон                                           



<tab> Тайлан гаргасан:        ...................... 

<tab> Хянасан нягтлан бодогч: ......................

^--------------------------------------------------------------------^
>2026-12-23 09:05:07> 

`);
});
