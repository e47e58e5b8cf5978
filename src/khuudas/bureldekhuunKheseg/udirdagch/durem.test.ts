/*
 * Checks the rules of the form fields without rendering anything: moving between fields, hiding,
 * shown texts, starting fields, picks, required values, lookup queries and dates. Field records
 * are plain objects that `murSongokh` and `utgaSolikh` change in place, so the tests act on a list
 * and then read the same list again. Builders that depend on the user read shared state, which
 * `nevtrekh` and `ekhlel` set before the list is built.
 */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { murniiText, nuugdsanEsekh, tovchniiText } from './kharagdalt';
import { lavlakhiinAsuulga } from './lavlakhiinAsuulga';
import { daraagiinTalbar, dutuuTalbar, ekhlekhTalbar } from './shiljilt';
import { khochoorOlokh, type Talbar, utguudiinText } from './talbar';
import { BaraaBagtslakhEkhlelTalbaruudAvya } from './talbaruud/baraaBagtslakh';
import { burtgelEkhleliinTalbaruudAvya } from './talbaruud/burtgelEkhlel';
import { khariltsagchBurtgekhiinTalbaruudAvya } from './talbaruud/khariltsagch';
import { murSongokh, ognooniiUtga, utgaSolikh, zurchsunDuremuud } from './utgaUgukh';

/**
 * Puts a user of the given group, with branch 'UB' and no warehouses, into the shared state. It
 * must run before a builder whose fields depend on the group, and what it sets stays for later
 * calls.
 */
function nevtrekh(buleg: Buleg) {
  tuluvUgukh({
    khandakhErkh: {
      buleg,
      salbariinKhoch: 'UB',
      ajiltniiKhoch: '1',
      ajiltniiNer: '',
      aguulakhuud: [],
      aldaa: '',
    },
  });
}

/**
 * Turns the builder's callback into a return value. Null means that the callback was not called
 * before the builder returned, so a builder that answered later would look like one that gave no
 * form.
 */
function ekhlel(songogdsonTsesniiNer: string, buleg: Buleg, aguulakhuud?: string[]): Talbar[] | null {
  nevtrekh(buleg);
  // The rights set just before must survive this call, as the expected fields differ by group
  // under the same operation.
  tuluvUgukh({ songogdsonTsesniiNer });
  let irsen: Talbar[] | null = null;
  burtgelEkhleliinTalbaruudAvya((talbaruud) => {
    irsen = talbaruud;
  }, aguulakhuud);
  return irsen;
}

/**
 * Gives undefined for a field that is absent or was never given a value, and null for one that is
 * explicitly empty; the table of starting fields relies on the difference.
 */
const utgaAvya = (talbaruud: Talbar[], khoch: string) => khochoorOlokh(talbaruud, khoch)?.utga;

describe('moving from field to field', () => {
  // Indexes matter here: 0 is a special entry, 2, 6 and 7 are read-only, and 3 is hidden because
  // the number 5 in 'a' equals the text '5'. Only 1 and 5 can be landed on by an ordinary step.
  const talbaruud: Talbar[] = [
    { tusgaiShalguur: true },
    { khoch: 'a', turul: 'Text', utga: 5 },
    { khoch: 'zasakhgui', turul: 'Text', zasakhEsekh: false },
    { khoch: 'nuugdsan', turul: 'Text', talbariinKhamaaral: { khoch: 'a', utga: '5' } },
    { khoch: 'algasakh', turul: 'Too' },
    { khoch: 'b', turul: 'Songolt' },
    { khoch: 'zasakhgui2', turul: 'Text', zasakhEsekh: false },
    { khoch: 'suuliin', turul: 'Text', zasakhEsekh: false },
  ];
  // Stands for a screen's own rule and passes over index 4, which no other rule would skip.
  const shiljikhShalguur = (talbar: Talbar) => talbar.khoch === 'algasakh';

  // From 1 forward, 2, 3 and 4 are skipped and 5 is returned. From 5 forward only the read-only 6
  // and 7 remain, hence null. The two ends are decided before any skipping: 7 forward gives
  // 'tugsgul', and 0 back gives 7 although that field is read-only.
  test.each([
    ['over hidden, read-only and skipped fields', 1, 'nemekh', 5],
    ['back over them, never into a special entry', 5, 'khasakh', 1],
    ['nowhere when all that remain are passed over', 5, 'nemekh', null],
    ['nowhere back to a special entry', 1, 'khasakh', null],
    ['to the end from the last field', 7, 'nemekh', 'tugsgul'],
    ['from the first field to the last one, whatever it is', 0, 'khasakh', 7],
  ] as const)('%s', (_, idevkhtei, chiglel, daraagiin) => {
    expect(daraagiinTalbar(talbaruud, idevkhtei, chiglel, shiljikhShalguur)).toBe(daraagiin);
  });

  test('nowhere back in a form that has no fields yet', () => {
    // The empty list has to be caught first; otherwise the step back from index 0 would return
    // length - 1, which is -1.
    expect(daraagiinTalbar([], 0, 'khasakh')).toBeNull();
  });

  test('a form starts at the first field that its screen does not pass over, else at the last', () => {
    // The rule passes over everything but 'b', at index 5. With a rule that passes over all eight
    // entries the answer falls back to 7, read-only or not.
    expect(ekhlekhTalbar(talbaruud, ({ khoch }) => khoch !== 'b')).toBe(5);
    expect(ekhlekhTalbar(talbaruud, () => true)).toBe(7);
  });
});

test('a field with "kharagdakh" is shown only while the other one holds the value', () => {
  const talbar: Talbar = { talbariinKhamaaral: { khoch: 'a', utga: 'Тийм', utgataiBol: 'kharagdakh' } };
  expect(nuugdsanEsekh(talbar, [{ khoch: 'a', utga: 'Үгүй' }])).toBe(true);
  expect(nuugdsanEsekh(talbar, [{ khoch: 'a', utga: 'Тийм' }])).toBe(false);
  // When the field it depends on is not in the form, nothing is compared and the field stays
  // visible.
  expect(nuugdsanEsekh(talbar, [])).toBe(false);
});

// Row and button treat emptiness differently. The row prompts only for a required field whose
// value is null or undefined, so the empty string stays blank there, while the button prompts for
// it. A lookup's button stays blank when empty. The point shows its coordinates in the row only
// because its code is 'bairshil'; another 'TsonkhNeekh' field would show nothing.
test.each<[string, Talbar, string, string]>([
  ['an empty required lookup', { turul: 'Lavlakh', zaavalBuglukhEsekh: true }, 'сонгох', ''],
  ['an empty choice', { turul: 'Songolt', utga: '' }, '', 'сонгох'],
  [
    'a picked row',
    { turul: 'Lavlakh', utga: { NER: 'Мандах' }, kharuulakhTalbar: 'NER' },
    'Мандах',
    'Мандах',
  ],
  ['a lookup preset with a text', { turul: 'Lavlakh', utga: 'UB' }, 'UB', 'UB'],
  [
    'a point',
    { turul: 'TsonkhNeekh', khoch: 'bairshil', utga: { latitude: 47.9, longitude: 106.9 } },
    '47.9 : 106.9',
    '47.9 : 106.9',
  ],
])('%s in its row and on its button', (_, talbar, mur, tovch) => {
  expect(murniiText(talbar)).toBe(mur);
  expect(tovchniiText(talbar)).toBe(tovch);
});

describe('the fields an operation starts with', () => {
  const aguulakhuud = ['UB-01', 'UB-02'];
  const BORLUULALT = ['salbar', 'aguulakh', 'khariltsagch', 'ajiltan'];
  const KHUDULGUUN = ['zarlagdakhSalbar', 'zarlagdakhAguulakh', 'orlogdokhSalbar', 'orlogdokhAguulakh'];

  // The columns are operation, group, selectable warehouses, expected field codes in order, and
  // the starting value of 'aguulakh'. In the last one null is an empty field and undefined a form
  // without that field. Null codes mean that no form is built.
  test.each<[string, Buleg, string[] | undefined, string[] | null, unknown]>([
    [tsesniiKhoch.SHUUD_BORLUULALT, 'AguulakhiinNyarav', aguulakhuud, BORLUULALT, 'UB-01'],
    [tsesniiKhoch.SHUUD_BORLUULALT, 'AguulakhiinNyarav', [], null, undefined],
    [tsesniiKhoch.SHUUD_BORLUULALT, 'BorluulaltiinManager', undefined, BORLUULALT, null],
    [tsesniiKhoch.BUSAD_ORLOGO, 'AguulakhiinNyarav', aguulakhuud, BORLUULALT, null],
    [tsesniiKhoch.BUSAD_ZARLAGA, 'AguulakhiinNyarav', aguulakhuud, BORLUULALT, null],
    [tsesniiKhoch.KHUDULGUUN, 'AguulakhiinNyarav', undefined, KHUDULGUUN, undefined],
    [tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH, 'Tugeegch', aguulakhuud, ['aguulakh'], null],
    [
      tsesniiKhoch.BARAA_AVAKH_KHUSELT,
      'BorluulaltiinManager',
      aguulakhuud,
      ['zarlagdakhSalbar', 'orlogdokhSalbar', 'orlogdokhAguulakh'],
      undefined,
    ],
    [
      tsesniiKhoch.BARAA_AVAKH_KHUSELT,
      'OronNutgiinNyarav',
      aguulakhuud,
      ['zarlagdakhSalbar', 'orlogdokhSalbar', 'aguulakh'],
      'UB-01',
    ],
    [tsesniiKhoch.ZAKHIALGA_AVAKH, 'KhudaldaaniiTuluulugch', aguulakhuud, null, undefined],
  ])('%s, %s, warehouses %p', (tses, buleg, songoltuud, khochuud, aguulakh) => {
    const talbaruud = ekhlel(tses, buleg, songoltuud);
    // Entries without a code become empty arrays and vanish in the flattening, so only coded
    // fields are compared.
    expect(talbaruud?.flatMap(({ khoch }) => khoch ?? []) ?? null).toEqual(khochuud);
    // Without a form both sides come down to null, and the last column is not looked at.
    expect(talbaruud && utgaAvya(talbaruud, 'aguulakh')).toEqual(khochuud && aguulakh);
  });

  test('two forms share no record', () => {
    const neg = ekhlel(tsesniiKhoch.KHUDULGUUN, 'AguulakhiinNyarav')!;
    // The pick writes into the first form's records. Had the builder handed out shared objects,
    // 'DZ' would turn up in the second form in place of the preset 'UB'.
    murSongokh(neg, 'orlogdokhSalbar', { SALBARIINKHOCH: 'DZ' });
    const khoyor = ekhlel(tsesniiKhoch.KHUDULGUUN, 'AguulakhiinNyarav')!;
    expect(utgaAvya(khoyor, 'orlogdokhSalbar')).toEqual({ SALBARIINKHOCH: 'UB' });
  });
});

describe('a lookup pick', () => {
  test('may not make the two sides of a transfer show the same, whatever else the rows carry', () => {
    const talbaruud = ekhlel(tsesniiKhoch.KHUDULGUUN, 'AguulakhiinNyarav')!;
    const aguulakh = { AGUULAKHIINKHOCH: 'UB-01', NER: 'Төв' };
    // `zurchsunDuremuud` only reports broken rules, so the pick has to be applied separately with
    // `murSongokh`. Nothing is reported yet, as the other side is still empty.
    expect(zurchsunDuremuud(talbaruud, 'zarlagdakhAguulakh', aguulakh)).toEqual([]);
    murSongokh(talbaruud, 'zarlagdakhSalbar', { SALBARIINKHOCH: 'UB', NER: 'Улаанбаатар' });
    murSongokh(talbaruud, 'zarlagdakhAguulakh', aguulakh);
    // This row lacks the NER that the source warehouse carries, so comparing whole rows would miss
    // the match; the codes have to decide.
    expect(zurchsunDuremuud(talbaruud, 'orlogdokhAguulakh', { AGUULAKHIINKHOCH: 'UB-01' })).toMatchObject([
      { ankhaaruulga: { garchig: 'Сонгох боломжгүй' } },
    ]);
    expect(zurchsunDuremuud(talbaruud, 'orlogdokhAguulakh', { AGUULAKHIINKHOCH: 'UB-02' })).toEqual([]);
  });

  test('empties the fields that exclude the picked one', () => {
    const talbaruud = ekhlel(tsesniiKhoch.SHUUD_BORLUULALT, 'BorluulaltiinManager')!;
    murSongokh(talbaruud, 'aguulakh', { AGUULAKHIINKHOCH: 'UB-01' });
    murSongokh(talbaruud, 'khariltsagch', { KHOCH: 'K1' });
    murSongokh(talbaruud, 'ajiltan', { KHOCH: 'A1' });
    // The branch is picked last, when the other three fields hold values. Warehouse and customer
    // are emptied to null, while the employee stays.
    murSongokh(talbaruud, 'salbar', { SALBARIINKHOCH: 'DZ' });
    expect(talbaruud.map(({ utga }) => utga)).toEqual([
      { SALBARIINKHOCH: 'DZ' },
      null,
      null,
      { KHOCH: 'A1' },
    ]);
  });
});

test('a head organisation has none above it', () => {
  const talbaruud = khariltsagchBurtgekhiinTalbaruudAvya('batlakh');
  const esekh = khochoorOlokh(talbaruud, 'tolgoiBaiguullagaEsekh')!;
  const tolgoiBaiguullaga = khochoorOlokh(talbaruud, 'tolgoiBaiguullaga')!;
  expect(nuugdsanEsekh(tolgoiBaiguullaga, talbaruud)).toBe(false);
  // Written directly, so that the switch below has a value to empty; without it the null check
  // would prove little.
  tolgoiBaiguullaga.utga = { KHOCH: 'K1' };
  utgaSolikh(talbaruud, esekh, 'Тийм');
  expect(esekh.utga).toBe('Тийм');
  expect(tolgoiBaiguullaga.utga).toBeNull();
  expect(nuugdsanEsekh(tolgoiBaiguullaga, talbaruud)).toBe(true);
});

test.each([
  ['ZakhialgiinBorluulagch', 'kheviin', 7],
  ['KhudaldaaniiTuluulugch', 'kheviin', 18],
  ['ZakhialgiinBorluulagch', 'batlakh', 25],
  ['ZakhialgiinBorluulagch', 'kharakh', 24],
] as const)('the customer form of %s in mode %s has %i fields', (buleg, gorim, too) => {
  nevtrekh(buleg);
  const talbaruud = khariltsagchBurtgekhiinTalbaruudAvya(gorim);
  // The group alone moves the count in mode 'kheviin' from 7 to 18, which is why the user is set
  // before the form is built.
  expect(talbaruud).toHaveLength(too);
  // Labels must be unique, and as undefined counts as one value, at most one field may go without
  // a label.
  expect(new Set(talbaruud.map(({ ner }) => ner)).size).toBe(too);
});

test('the first missing field is found, one of blanks included', () => {
  nevtrekh('BorluulaltiinManager');
  const talbaruud = BaraaBagtslakhEkhlelTalbaruudAvya();
  utgaSolikh(talbaruud, talbaruud[0]!, 'БАГЦ-1');
  expect(dutuuTalbar(talbaruud)).toBe(1);
  // Two blanks are trimmed to nothing, so index 1 still counts as missing although it holds a
  // string.
  utgaSolikh(talbaruud, talbaruud[1]!, '  ');
  expect(dutuuTalbar(talbaruud)).toBe(1);
});

test('a value that was typed and taken back leaves a form as it was', () => {
  // An empty string and an absent value must give the same text, or clearing a typed field would
  // count as a change.
  const utguud = (utga?: string) => utguudiinText([{ turul: 'Text', utga }]);
  expect(utguud('')).toBe(utguud());
  expect(utguud('a')).not.toBe(utguud());
});

test('conditions of other fields travel as values beside the query', () => {
  const talbaruud: Talbar[] = [
    { khoch: 'salbar', utga: { SALBARIINKHOCH: "UB' OR 1=1" } },
    { khoch: 'buleg', utga: 'Ундаа' },
  ];
  // The old '{salbar}' value must give way to the one from the form, while '{uur}', which no
  // condition names, is kept. A picked row supplies its `selectTalbar` column; a plain text such
  // as 'Ундаа' is taken whole.
  const talbar: Talbar = {
    ekhBichmel: 'SELECT A FROM B',
    utguud: { '{salbar}': 'хуучин', '{uur}': 1 },
    whereNukhtsul: [
      { utgaAvakhTalbar: 'salbar', selectTalbar: 'SALBARIINKHOCH' },
      { utgaAvakhTalbar: 'buleg', selectTalbar: 'KHOCH' },
    ],
  };
  // The quote in the branch code appears only among the values; the query text holds just the
  // placeholder.
  expect(lavlakhiinAsuulga(talbar, talbaruud)).toEqual({
    ekhBichmel: 'SELECT A FROM B WHERE SALBARIINKHOCH = {salbar} AND KHOCH = {buleg}  {ba_khailt}',
    utguud: { '{salbar}': "UB' OR 1=1", '{buleg}': 'Ундаа', '{uur}': 1 },
  });
  // Without conditions the text passes through with neither WHERE nor marker, and absent values
  // become null.
  expect(lavlakhiinAsuulga({ ekhBichmel: 'salbaruud' }, talbaruud)).toEqual({
    ekhBichmel: 'salbaruud',
    utguud: null,
  });
});

test('a date is kept as the local day, with the time where it is asked for', () => {
  // Months count from 0, so this is 2 January 2024, 01:05 local time. In a zone two hours ahead of
  // UTC, a conversion to UTC would yield 1 January.
  const shunu = new Date(2024, 0, 2, 1, 5);
  expect(ognooniiUtga({}, shunu)).toBe('2024-01-02');
  expect(ognooniiUtga({ dateTimePickerModalMode: 'datetime' }, shunu)).toBe('2024-01-02 01:05:00');
});
