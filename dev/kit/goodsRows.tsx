/*
 * Renders goods rows, document rows and package rows in a range of working situations. A list of
 * generated goods covers the combinations of tracking, packages and bands, and the scenes choose
 * among them and add a role, an operation and row services. Choosing a scene writes its role and
 * operation into the shared status during render, then draws its rows with them. Two operations
 * bring in further groups, for packages and for documents. Samples are picked by position, so the
 * order of the goods list matters throughout.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { baraaniiTurulAvakh_nariivchlal_pro } from '#/goods_model/baraaniiTurul';
import type { Baraa } from '#/goods_model/turul';
import { BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh as Row } from '#/goods_rows/baraaniiMur';
import { BaraaniiKharagdakhZagvar_ShiidverlekhBarimttaiKhariltsakhKhuuchin as DocumentRow } from '#/goods_rows/barimtiinMur';
import { BaraaniiKharagdakhZagvar_tugeegch_savBaglaa as PackageRow } from '#/goods_rows/savlagaaniiMur';
import { type BaraaniiMuriinUildluud, MURIIN_UILDLUUD, type SavlagaaniiMur } from '#/goods_rows/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { Specimen } from './specimen';

/** A coloured bottle as Base64. */
function picture(hue: number): string {
  // Draws on a DOM canvas, so it works only where document exists. It is called while the module
  // loads, so importing the module needs a browser too.
  const canvas = document.createElement('canvas');
  canvas.width = 160;
  canvas.height = 160;
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#f6f7f9';
  pen.fillRect(0, 0, 160, 160);
  // The hue is in degrees and wraps around, so callers may pass more than 360.
  pen.fillStyle = `hsl(${hue} 55% 45%)`;
  // The neck covers 12 to 52 from the top and the body starts at 44, so they overlap and leave no
  // gap. Both are centred on 80, the middle of the canvas.
  pen.fillRect(66, 12, 28, 40);
  pen.fillRect(50, 44, 60, 104);
  // The white label comes last because later shapes cover earlier ones; drawn before the body it
  // would vanish.
  pen.fillStyle = '#fff';
  pen.fillRect(50, 80, 60, 34);
  // Drops the prefix of the data URL. Base64 contains no comma, so the second part is the complete
  // image data.
  return canvas.toDataURL('image/png').split(',')[1]!;
}

/**
 * Extra fields are spread last and may replace the defaults, as the loose pieces below do with
 * their own khoch and ner on a size of 1.
 */
const box = (size: number, more = {}) => ({
  khoch: `H${size}`,
  ner: `Хайрцаг ${size}`,
  khairtsganDakhiToo: size,
  ...more,
});
/**
 * Passed to box as extra fields. A box with neither this flag nor the next one is the plain
 * packaged case.
 */
const serialBox = { tsuvraltaiEsekh: 1 };
const trackedBox = { uldegdelKhutlukhEsekh: 1 };
/**
 * Runs from 0 to 30; the samples that need a second band start it at 30, where this one ends.
 */
const band = { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, khuvi: 20 };

/** One goods item of every kind there is. */
const KINDS: [name: string, Partial<Baraa>][] = [
  ['Ундаа 0.5л', {}],
  ['Сүү 3.2% хүүхдийн савлагаатай, амтлагчгүй 1л', { savlagaanuud: [box(12)] }],
  ['Талх "Атар"', { savlagaanuud: [box(6, trackedBox)] }],
  ['Гар утасны цэнэглэгч', { savlagaanuud: [box(20, serialBox)] }],
  ['Кофены машин', { tsuvraltaiEsekh: 1 }],
  ['Индүү', { tsuvraltaiEsekh: 1, savlagaanuud: [box(4)] }],
  ['Тоос сорогч', { tsuvraltaiEsekh: 1, savlagaanuud: [box(2, trackedBox)] }],
  ['Ус буцалгагч', { tsuvraltaiEsekh: 1, savlagaanuud: [box(8, serialBox)] }],
  ['Тараг 500г', { duusakhKhugatsaataiEsekh: 1 }],
  ['Бяслаг 250г', { duusakhKhugatsaataiEsekh: 1, savlagaanuud: [box(10)] }],
  ['Зайрмаг', { duusakhKhugatsaataiEsekh: 1, savlagaanuud: [box(24, trackedBox)] }],
  ['Хүүхдийн тэжээл', { duusakhKhugatsaataiEsekh: 1, savlagaanuud: [box(6, serialBox)] }],
  ['Шоколад', { duusakhKhugatsaataiEsekh: 1, mushgultuud: [band] }],
  [
    'Жүүс',
    {
      duusakhKhugatsaataiEsekh: 1,
      savlagaanuud: [box(12)],
      mushgultuud: [{ ...band, savlagaanuud: [box(12)] }],
    },
  ],
];

/**
 * Prices and stock repeat every four items and the flags follow their own cycles, so neighbouring
 * rows differ. Item 1 gets barcode 4780010037, price 12400 and stock 12480. The kind is spread
 * last, so its flags win over the zeros set before it.
 */
const goods = KINDS.map(
  ([baarKodniiNer, kind], i): Baraa => ({
    baarKodniiKhoch: `47800${10000 + i * 37}`,
    baarKodniiNer,
    negjUne: [1850, 12400, 129900, 1245000][i % 4],
    bolomjitUldegdel: [240, 12480, 3, 0.5][i % 4],
    duusakhKhugatsaataiEsekh: 0,
    tsuvraltaiEsekh: 0,
    khyamdraltaiEsekh: i % 3 === 0 ? 1 : 0,
    uramshuulaltaiEsekh: i % 4 === 1 ? 1 : 0,
    sanalBolgokhEsekh: i % 5,
    ...kind,
  }),
);
/**
 * Every fifth entry, at index 4 and 9, is null to show a row without a picture. Rows take pictures
 * by their position in the scene, not by goods, so a scene with goods 8 and 9 uses pictures 0 and
 * 1.
 */
const pictures = goods.map((_, i) => (i % 5 === 4 ? null : picture(i * 47)));

/**
 * Goods left out mean no rows, and services left out mean the defaults of GoodsRows. The presence
 * of row matters beyond its contents: it also decides whether the delete action is offered.
 */
interface Scene {
  name: string;
  role: Buleg;
  operation: keyof typeof tsesniiKhoch;
  start?: Record<string, unknown>;
  services?: Partial<BaraaniiMuriinUildluud>;
  goods?: Baraa[];
  row?: object;
}

/**
 * The holes skip to index 12, the item with a band and no packages. Adding a kind before it shifts
 * this pick, as well as the goods[8] and goods[11] used further down.
 */
const [plain, packaged, , , , , , , , , , , banded] = goods as [Baraa, Baraa, ...Baraa[]];
/**
 * The quantities agree: 100 boxes of 12 make 1200 pieces. The second item also carries a changed
 * price, 11900 against its list price of 12400.
 */
const collected = [
  { ...plain, too: 24 },
  { ...packaged, too: 1200, savlagaanuud: [box(12, { too: 100 })], uurchilsunUne: 11900 },
];

/**
 * The first entry is shown at the start. Names are React keys and must differ. The scene for
 * orders handed over has no goods of its own, because its operation brings in the document rows.
 */
const SCENES: Scene[] = [
  {
    name: 'Order of a sales representative',
    role: 'KhudaldaaniiTuluulugch',
    operation: 'ZAKHIALGA_AVAKH',
    goods,
    services: { tsugluulsanBaraa: collected },
  },
  {
    name: 'Van sale, with the likelihood of an order',
    role: 'AmbaariinTugeegch',
    operation: 'BORLUULALT_KHIIKH_AMTUG',
    services: { ajillakhBuleg: 'AmbaariinTugeegch_tugeekh', tsugluulsanBaraa: collected, magadlalEsekh: 1 },
    goods: goods
      .slice(0, 4)
      .map((line) => ({ ...line, zakhialakhMagadlal: 82, butsaakhMagadlal: 4, zakhialakhBolomjitToo: 36 })),
  },
  {
    name: 'Storekeeper, other receipts: cart',
    role: 'AguulakhiinNyarav',
    operation: 'BUSAD_ORLOGO',
    row: { sags: true },
    services: { ajillakhBuleg: 'AguulakhiinNyarav', tsugluulsanBaraa: collected },
    goods: collected.map((line) => ({ ...line, urtug: 980.5 })),
  },
  {
    name: 'Distributor returns goods to the warehouse',
    role: 'Tugeegch',
    operation: 'KHUDULGUUN_TUGEEGCH_AGUULAKH',
    services: {
      ajillakhBuleg: 'Tugeegch',
      tsugluulsanBaraa: [{ ...plain!, shuudSongokh: true }],
      // Does nothing, so a row that calls it leaves the collected goods as they were.
      baraagTegeerShuudSongokh: () => {},
    },
    goods: [plain!, { ...banded!, ekhlekhKhugatsaa: 30, duusakhKhugatsaa: 99999 }],
  },
  {
    name: 'Return request',
    role: 'KhudaldaaniiTuluulugch',
    operation: 'BUTSAALTIIN_KHUSELT',
    goods: goods.slice(8, 10),
  },
  {
    name: 'Bundle: cart with warehouses',
    role: 'BorluulaltiinManager',
    operation: 'BAGTS_ZAKHIALAKH',
    row: { sags: true },
    services: { tsugluulsanBaraa: collected, khuleenAvakhAguulakhaasGarakhEsekh: false },
    goods: collected.map((line) => ({ ...line, aguulakhiinKhoch: 'УБ-01' })),
  },
  {
    name: 'Supply request',
    role: 'KhudaldaaniiTuluulugch',
    operation: 'KHANGAMJ_AVAKH_KHUSELT',
    goods: goods.slice(0, 1),
  },
  { name: 'Orders handed over, and other documents', role: 'Tugeegch', operation: 'ZAKHIALGA_KHURGEKH' },
  {
    name: 'Document being edited: stock to be fetched',
    role: 'BorluulaltiinManager',
    operation: 'SHUUD_BORLUULALT',
    row: { sags: true, ajillakhGorim: 'zasakh' },
    services: { tsugluulsanBaraa: collected },
    goods: [{ ...plain!, too: 24, bolomjitUldegdel: 0 }],
  },
];

/**
 * The rows in the loop share one collected list and can change it. The last row has a fixed list
 * with 7 already counted and no setter, so it shows a filled state that does not depend on the
 * others.
 */
function PackageRows() {
  const [collected, setCollected] = useState<SavlagaaniiMur[]>([]);
  // Built anew on each render, so an object stored in the collected list earlier is not the same
  // object as its counterpart here. A match between them has to go by content.
  const packages: SavlagaaniiMur[] = [
    { savlagaaniiKhoch: 'H12', savlagaaniiNer: 'Хайрцаг 12', khairtsganDakhiToo: 12, uldegdel: 40 },
    {
      savlagaaniiKhoch: 'K1',
      savlagaaniiNer: 'Сав',
      khairtsganDakhiToo: 1,
      uldegdel: 1,
      savlagaaniiTsuvral: 'SN-00417',
    },
  ];
  // The raw state setter is passed on, so a row replaces the whole list or derives it from the
  // previous one.
  const services = { tsugluulsanBaraa: collected, setTsugluulsanBaraa: setCollected };
  return (
    <Specimen name="Packages counted back">
      {packages.map((each, i) => (
        <PackageRow key={i} ugugdul={each} undsenUildluud={services} />
      ))}
      <PackageRow
        ugugdul={packages[0]!}
        turuliinKhoch="TugeegcheesAguulakhSavlagaa"
        undsenUildluud={{ tsugluulsanBaraa: [{ ...packages[0]!, too: 7 }] }}
      />
    </Specimen>
  );
}

/**
 * Gives the four counts the same value, which describes a line handed over in full. A difference
 * comes from fields spread later: a changed gargasanToo of 20 against 24 shows a line that is 4
 * short.
 */
const issued = (count: number, more = {}) => ({
  zakhialsanToo: count,
  gargakhToo: count,
  gargasanToo: count,
  ankhniiGargasanToo: count,
  ...more,
});

/** An order as a distributor hands it over, and the other documents that the same row can show. */
const DOCUMENTS: [turuliinKhoch: string, line: Baraa, changed?: Partial<Baraa>][] = [
  ['ZakhialgaKhurgekhTugeegch', { ...plain!, ...issued(24, { uramshuulliinToo: 2 }) }],
  [
    'ZakhialgaKhurgekhTugeegch',
    { ...plain!, ...issued(24, { uramshuulliinToo: 2 }) },
    { gargasanToo: 20, uurchlugdsunZakhialgiinToo: 20, uurchlugdsunUramshuulliinToo: '?', shaltgaanuud: [] },
  ],
  [
    'ZakhialgaKhurgekhTugeegch',
    {
      ...goods[11]!,
      ...issued(36),
      savlagaanuud: [
        box(6, { ...serialBox, ...issued(6) }),
        box(1, issued(12, { khoch: 'Zadgai', ner: 'Задгай' })),
      ],
    },
    {
      savlagaanuud: [
        box(6, { ...serialBox, ...issued(6), gargasanToo: 4, shaltgaanuud: [{ shaltgaan: 'Гэмтэлтэй' }] }),
      ],
    },
  ],
  [
    'ZakhialgaKhurgekhTugeegch',
    {
      ...banded!,
      ...issued(30),
      mushgultuud: [
        { ...band, ...issued(10) },
        { ekhlekhKhugatsaa: 30, duusakhKhugatsaa: 99999, ...issued(20) },
      ],
    },
  ],
  ['ShuudBorluulaltiinToo', { ...packaged!, ...issued(24) }],
  [
    'TugeegchiinAguulakhiinToo',
    {
      ...goods[8]!,
      ...issued(10),
      mushgultuud: [{ duusakhOgnoo: '2025-03-01', too: 10, ankhniiGargasanToo: 10 }],
    },
    { gargasanToo: 7, mushgultuud: [{ duusakhOgnoo: '2025-03-01', too: 7 }] },
  ],
  ['Butsaalt', { ...goods[8]!, butsaakhToo: 3, duusakhOgnoo: '2025-03-01', tsuvral: 'A-1044' }],
  ['BagtsBaraaBeldekhToo', { ...plain!, ...issued(15), undsenGargakhToo: 20, uldegdel: 15 }],
];

/**
 * The changes are laid over the line one level deep, so a changed package list replaces the whole
 * list: the sample with two packages keeps only one in its changed form. Without changes the list
 * of changed lines is empty. The key is the index because the same document name occurs more than
 * once.
 */
function DocumentRows() {
  return DOCUMENTS.map(([turuliinKhoch, line, changed], i) => (
    <Specimen key={i} name={turuliinKhoch}>
      <DocumentRow
        ugugdul={line}
        zurag={pictures[i]}
        turuliinKhoch={turuliinKhoch}
        undsenUildluud={{
          uurchlultteiBaraanuud: changed ? [{ ...line, ...changed }] : [],
          // Works because none of the changes touch the barcode, so the changed line is found for
          // the original.
          findIndexNukhtsul: (a, b) => a.baarKodniiKhoch === b.baarKodniiKhoch,
          barimt: { too: 2 },
          baraaniiShaltgaanuud: [{ SHALTGAAN: 'Хугацаа дууссан', BUTSAAKHTOO: 3 }],
        }}
      />
    </Specimen>
  ));
}

export default function GoodsRows() {
  // An index into SCENES, set only from the list of names below, so the lookup finds a scene.
  const [chosen, setChosen] = useState(0);
  const [opened, setOpened] = useState('');
  const scene = SCENES[chosen]!;
  // Set during render, before the child rows render, so they see the role and operation of the
  // chosen scene in the same pass. An effect would run after them, and they would first draw with
  // the values of the previous scene.
  tuluvUgukh({
    songogdsonTsesniiNer: tsesniiKhoch[scene.operation],
    khandakhErkh: {
      buleg: scene.role,
      ajiltniiKhoch: '',
      ajiltniiNer: '',
      salbariinKhoch: '01',
      aguulakhuud: [],
      aldaa: '',
    },
    ekhlelMedeelel: scene.start ?? null,
  });
  // Returns a handler that carries its own name, so the line of text above the rows tells which of
  // the window callbacks a press reached, with the key and the goods name.
  const open = (name: string) => (key: string, line: Baraa) =>
    setOpened(`${name}: ${key}, ${line.baarKodniiNer}`);
  // The scene's services come last and replace defaults of the same name. A scene that gives only
  // tsugluulsanBaraa keeps the four recording callbacks.
  const services: BaraaniiMuriinUildluud = {
    tsugluulsanBaraa: [],
    tsonkhNeekh: open('tsonkhNeekh'),
    tsonkhNeekh_agny: open('tsonkhNeekh_agny'),
    tsonkhNeekh_agny_bts: open('tsonkhNeekh_agny_bts'),
    tsonkhNeekh_aguulakh: open('tsonkhNeekh_aguulakh'),
    ...scene.services,
  };
  // Each row gets its kind computed from its line, so the samples need not state it. A scene
  // without row settings has the action Устгах filtered out. PackageRows is mounted only for its
  // own operation, so choosing a scene with another operation discards what was collected there.
  return (
    <>
      {SCENES.map(({ name }, i) => (
        <Text
          key={name}
          accessibilityRole="button"
          onPress={() => setChosen(i)}
          style={{ paddingVertical: 4, color: i === chosen ? '#027aff' : '#6b7682' }}
        >
          {name}
        </Text>
      ))}
      <Text>{opened}</Text>
      <Specimen name={`${scene.role}, ${scene.operation}`}>
        {scene.goods?.map((line, i) => (
          <Row
            key={line.baarKodniiKhoch}
            ugugdul={{ ...line, fex_baraaniiTurul: baraaniiTurulAvakh_nariivchlal_pro(line).baraaniiTurul }}
            undsenUildluud={services}
            jagsaaltiinZuvshuurugdsunUildluud={
              scene.row ? MURIIN_UILDLUUD : MURIIN_UILDLUUD.filter((action) => action !== 'Устгах')
            }
            zurag={pictures[i]}
            {...scene.row}
          />
        ))}
      </Specimen>
      {scene.operation === 'KHUDULGUUN_TUGEEGCH_AGUULAKH' && <PackageRows />}
      {scene.operation === 'ZAKHIALGA_KHURGEKH' && <DocumentRows />}
    </>
  );
}
