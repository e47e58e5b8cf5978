/*
 * Builds the customer form for one purpose, chosen by the working mode and, when that is neither
 * viewing nor approving, by the user's group. The full registration list is the base: the short
 * form filters it and the approval form rearranges and extends it, so a change to one of its
 * fields can reach all three. The list for viewing is written out separately and has to be kept in
 * step by hand. Each call makes new records, because the engine writes values into them.
 */
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Talbar } from '../talbar';
import { LAVLAKHUUD } from './lavlakhuud';
import { bagana, kharakh, lavlakh, songolt, TIIM_UGUI, text, too, ZAAVAL_BISH } from './uusgekh';

/** The fields of a customer: to register, to approve, to look at. */

const burenBurtgel = (): Talbar[] => [
  text('Регистрийн дугаар', 'burtgeliinDugaar'),
  text('Нэр', 'ner', bagana(0.3, 0.7)),
  lavlakh('Байгууллагын төрөл', 'biznesKhamtragch', LAVLAKHUUD.biznesKhamtragch),
  songolt('НӨАТ төлөгч эсэх', 'nuatTulugchEsekh', TIIM_UGUI, { utga: 'Тийм' }),
  songolt('НӨАТ-с чөлөөлөгдсөн эсэх', 'nuatuusChuluulugdsunEsekh', TIIM_UGUI, {
    utga: 'Үгүй',
    ...bagana(0.7, 0.3),
  }),
  too('Гар утас', 'utas', { formatgui: true, ...bagana(0.3, 0.7) }),
  text('Имэйл', 'email', { ...ZAAVAL_BISH, ...bagana(0.3, 0.7) }),
  text('Хүргэлтийн хаяг', 'khurgeltiinKhayag'),
  {
    ner: 'Байршил сонгох',
    khoch: 'bairshil',
    turul: 'TsonkhNeekh',
    zaavalBuglukhEsekh: true,
    utga: null,
  },
  songolt('Талбайн хэмжээ', 'talbainKhemjee', [
    '15-60 m2',
    '61-150 m2',
    '151-600 m2',
    '601-3000 m2',
    '3001-ээс дээш m2',
  ]),
  songolt('Кассын тоо', 'kassinToo', ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10 ба түүнээс дээш']),
  songolt('Борлуулалтын хэлбэр /өөртөө үйлчилдэг эсэх', 'borluulaltiinKhelber', TIIM_UGUI, bagana(0.6, 0.4)),
  songolt(
    'Байгууламжийн төрөл',
    'baiguulamjiinTurul',
    [
      'Өөрийн барилга',
      'Орон сууцны 1 давхар',
      'Томоохон худалдааны төв дотор байрладаг',
      'Дэлгүүр дотор байрладаг',
    ],
    bagana(0.6, 0.4),
  ),
  songolt('Алкохол зардаг эсэх', 'alkocholZardagEsekh', TIIM_UGUI, bagana(0.6, 0.4)),
  songolt('Гадна машины зогсоолын тоо', 'gadaaMashiniiZogsooliinToo', [
    'Байхгүй',
    '1-10',
    '11-20',
    '21-30',
    '31 ба түүнээс дээш',
  ]),
  lavlakh('Төлбөрийн банк', 'bank', LAVLAKHUUD.bank, ZAAVAL_BISH),
  too('Төлбөрийн данс', 'bankniiDansniiDugaar', { ...ZAAVAL_BISH, formatgui: true }),
  text('Нэмэлт мэдээлэл', 'nemeltMedeelel', ZAAVAL_BISH),
];

/** What order salespeople are asked for. */
const TOVCH_BURTGELIIN_KHOCHUUD = [
  'burtgeliinDugaar',
  'ner',
  'biznesKhamtragch',
  'nuatTulugchEsekh',
  'nuatuusChuluulugdsunEsekh',
  'utas',
  'khurgeltiinKhayag',
];

/**
 * Fields are matched by `khoch`, so a key renamed in `burenBurtgel` alone silently drops out of
 * the short form. The order is that of the full list, not of the key list. Email and the map point
 * are among the fields left out.
 */
const tovchBurtgel = () =>
  burenBurtgel().filter(({ khoch }) => TOVCH_BURTGELIIN_KHOCHUUD.includes(khoch ?? ''));

/** What the approver fills in. */
const BATLAGCHIIN_UNGU = { nerniiUngu: '#1497ff' };

/**
 * Adds seven coloured fields after the registration ones. Of these only the customer's group and
 * channel are required, being the ones without `ZAAVAL_BISH`. The parent organisation depends on
 * the question before it: it is hidden while that holds 'Тийм', so the preset 'Үгүй' leaves it in
 * view.
 */
function batlakh(): Talbar[] {
  // Relies on the registration number being the first entry of `burenBurtgel`. A field put in
  // front of it would take its place ahead of the code, and the number would move down among the
  // rest.
  const [burtgeliinDugaar, ...busad] = burenBurtgel();
  return [
    burtgeliinDugaar!,
    text('Код', 'khoch', bagana(0.3, 0.7)),
    // The point is confirmed on a screen of its own.
    ...busad.filter(({ khoch }) => khoch !== 'bairshil'),
    too('Ажлын утас', 'ajliinUtas', { ...ZAAVAL_BISH, ...BATLAGCHIIN_UNGU, formatgui: true }),
    text('Албан хаяг', 'albanKhayag', { ...ZAAVAL_BISH, ...BATLAGCHIIN_UNGU }),
    songolt('Толгой байгууллага эсэх', 'tolgoiBaiguullagaEsekh', TIIM_UGUI, {
      ...ZAAVAL_BISH,
      ...BATLAGCHIIN_UNGU,
      utga: 'Үгүй',
      ...bagana(0.6, 0.4),
    }),
    lavlakh('Толгой байгууллага', 'tolgoiBaiguullaga', LAVLAKHUUD.tolgoiBaiguullaga, {
      ...ZAAVAL_BISH,
      ...BATLAGCHIIN_UNGU,
      talbariinKhamaaral: { khoch: 'tolgoiBaiguullagaEsekh', utga: 'Тийм' },
    }),
    lavlakh('Харилцагчийн бүлэг', 'khariltsagchiinBuleg', LAVLAKHUUD.khariltsagchiinBuleg, BATLAGCHIIN_UNGU),
    lavlakh('Харилцагчийн суваг', 'khariltsagchiinSuvag', LAVLAKHUUD.khariltsagchiinSuvag, BATLAGCHIIN_UNGU),
    songolt('НӨАТУС-ийн эцсийн хэрэглэгч', 'nuatEtseslejIlgeekhEsekh', TIIM_UGUI, {
      ...ZAAVAL_BISH,
      ...BATLAGCHIIN_UNGU,
      utga: 'Үгүй',
      ...bagana(0.7, 0.3),
    }),
  ];
}

/**
 * The rows come from `kharakh` and have no `turul`, so no editor belongs to them. Some keys differ
 * from those of registration: the type of organisation is `turliinNer` here but `biznesKhamtragch`
 * there, so values cannot be carried between the two lists by key alone.
 */
const delgerengui = (): Talbar[] => [
  kharakh('Код', 'khoch', bagana(0.3, 0.7)),
  kharakh('Нэр', 'ner', bagana(0.3, 0.7)),
  kharakh('Регистрийн дугаар', 'burtgeliinDugaar'),
  kharakh('Байгууллагын төрөл', 'turliinNer'),
  kharakh('НӨАТ төлөгч', 'nuatTulugchEsekh'),
  kharakh('НӨАТУС-ийн эцсийн хэрэглэгч', 'nuatEtseslejIlgeekhEsekh', bagana(0.7, 0.3)),
  kharakh('НӨАТ-с чөлөөлөгдсөн эсэх', 'nuatuusChuluulugdsunEsekh', bagana(0.7, 0.3)),
  kharakh('Талбайн хэмжээ', 'talbainKhemjee'),
  kharakh('Кассын тоо', 'kassinToo'),
  kharakh('Борлуулалтын хэлбэр /өөртөө үйлчилдэг эсэх', 'borluulaltiinKhelber', bagana(0.6, 0.4)),
  kharakh('Байгууламжийн төрөл', 'baiguulamjiinTurul', bagana(0.6, 0.4)),
  kharakh('Согтууруулах ундаа зардаг эсэх', 'alkocholZardagEsekh', bagana(0.7, 0.3)),
  kharakh('Гадна машины зогсоолын тоо', 'gadaaMashiniiZogsooliinToo', bagana(0.6, 0.4)),
  kharakh('Харилцагчийн бүлэг', 'khariltsagchiinBulgiinKhoch'),
  kharakh('Харилцагчийн суваг', 'khariltsagchiinSuvgiinKhoch'),
  kharakh('Толгой байгууллага эсэх', 'tolgoiBaiguullagaEsekh', bagana(0.6, 0.4)),
  kharakh('Толгой байгууллага', 'tolgoiBaiguullagiinKhoch'),
  kharakh('Албан хаяг', 'albanKhayag'),
  kharakh('Хүргэлтийн хаяг', 'khurgeltiinKhayag'),
  kharakh('Гар утас', 'utas', bagana(0.3, 0.7)),
  kharakh('Ажлын утас', 'ajliinUtas'),
  kharakh('Имэйл', 'email', bagana(0.3, 0.7)),
  kharakh('Веб хуудас', 'webKhuudas', bagana(0.3, 0.7)),
  kharakh('Нэмэлт мэдээлэл', 'nemeltMedeelel'),
];

export function khariltsagchBurtgekhiinTalbaruudAvya(ajillakhGorim?: AjillakhGorim): Talbar[] {
  // The mode is tested before the user's group, so an order salesperson who views a customer still
  // gets every row.
  if (ajillakhGorim === 'kharakh') return delgerengui();
  if (ajillakhGorim === 'batlakh') return batlakh();
  // Reached with any other mode or with none. While `khandakhErkh` is missing the comparison is
  // false, and the full list is returned rather than the short one.
  return tuluvAvya().khandakhErkh?.buleg === 'ZakhialgiinBorluulagch' ? tovchBurtgel() : burenBurtgel();
}
