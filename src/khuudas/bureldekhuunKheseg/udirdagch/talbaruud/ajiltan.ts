/*
 * Makes the field lists for an employee's requests and profile, each looked up by a type string in
 * a table of functions. The tables hold functions rather than ready lists because the form engine
 * writes `utga` into the records themselves, so a shared list would carry one form's input into
 * the next. The two lookups differ on an unknown type: requests get an empty list, while the
 * profile falls back to rows that only show values.
 */
import type { Talbar } from '../talbar';
import { bagana, kharakh, ognoo, songolt, TIIM_UGUI, text, too, ZAAVAL_BISH } from './uusgekh';

/** The fields of an employee: requests for leave and the profile. */

const UTAS = { formatgui: true, maxLength: 8 };

const KHUSELTUUD: Record<string, () => Talbar[]> = {
  chuluu: () => [
    ognoo('Эхлэх огноо', 'ekhlekhOgnoo', { dateTimePickerModalMode: 'datetime' }),
    ognoo('Дуусах огноо', 'duusakhOgnoo', { dateTimePickerModalMode: 'datetime' }),
    text('Шалтгаан', 'tailbar', bagana(0.3, 0.7)),
  ],
  // `new Date()` runs when the list is made, so the minimum date follows the opening of the form,
  // not the start of the app. The number of days stays at '5', since `zasakhEsekh: false` makes it
  // read-only.
  eeljiinAmralt: () => [
    ognoo('Эхлэх огноо', 'ekhlekhOgnoo', { dateTimePickerModalMinimumDate: new Date() }),
    too('Амрах хоног', 'amrakhKhonog', { utga: '5', maxLength: 2, zasakhEsekh: false }),
  ],
  urtKhugatsaaniiChuluu: () => [
    ognoo('Эхлэх огноо', 'ekhlekhOgnoo'),
    text('Шалтгаан', 'tailbar', bagana(0.3, 0.7)),
  ],
  jiremsniiAmralt: () => [
    ognoo('Эхлэх огноо', 'ekhlekhOgnoo'),
    text('Шалтгаан', 'tailbar', { ...ZAAVAL_BISH, ...bagana(0.3, 0.7) }),
  ],
};

/**
 * 'chuluu' gives three new records; a type that the table lacks gives an empty list instead of
 * throwing.
 */
export function ajiltniiKhuseltiinTalbaruudAvya(turul: string): Talbar[] {
  return KHUSELTUUD[turul]?.() ?? [];
}

const MEDEELLUUD: Record<string, () => Talbar[]> = {
  zasakh: () => [
    text('Овог', 'ovog', bagana(0.3, 0.7)),
    text('Нэр', 'ner', bagana(0.3, 0.7)),
    text('Ургийн овог', 'urgiinOvog'),
    text('Регистерийн №', 'registeriinDugaar'),
    text('Оршин суугаа хаяг', 'geriinKhayag', ZAAVAL_BISH),
    too('Гар утас', 'utas', { formatgui: true }),
    text('И-мэйл', 'email', { ...ZAAVAL_BISH, keyboardType: 'email-address' }),
  ],
  kholbooBarikh: () => [
    text('Нэр', 'ner'),
    text('Таны хэн болох', 'khamaaral'),
    too('Гар утас', 'utas', UTAS),
  ],
  ajillasanJil: () => [
    text('Байгууллага', 'baiguullagiinNer'),
    text('Албан тушаал', 'albanTushaal', ZAAVAL_BISH),
    ognoo('Орсон огноо', 'ajildOrsonOgnoo'),
    ognoo('Гарсан огноо', 'garsanOgnoo'),
    too('Сарын цалин', 'tsalin', ZAAVAL_BISH),
    songolt('НДШ төлсөн эсэх', 'ndshTulsunEsekh', TIIM_UGUI, { utga: 'Тийм' }),
  ],
  gerBul: () => [
    text('Нэр', 'ner'),
    text('Таны хэн болох', 'khamaaral'),
    ognoo('Төрсөн огноо', 'tursunOn'),
    too('Гар утас', 'utas', UTAS),
  ],
};

const delgerengui = (): Talbar[] => [
  kharakh('Овог', 'ovog', bagana(0.3, 0.7)),
  kharakh('Нэр', 'ner', bagana(0.3, 0.7)),
  kharakh('Ажилтны код', 'khoch'),
  kharakh('Хэлтэс', 'kheltsiinKhoch', bagana(0.3, 0.7)),
  kharakh('Албан тушаал', 'albanTushaaliinKhoch'),
  kharakh('Ажилд орсон огноо', 'ajildOrsonOgnoo'),
  kharakh('Томилогдсон огноо', 'tomilogdsonOgnoo'),
  kharakh('Ургийн овог', 'urgiinOvog'),
  kharakh('Регистерийн №', 'registeriinDugaar'),
  kharakh('Төрсөн огноо', 'tursunOgnoo'),
  kharakh('Хүйс', 'khuis'),
  kharakh('Оршин суугаа хаяг', 'geriinKhayag'),
  kharakh('Гар утас', 'utas'),
  kharakh('И-мэйл', 'email', bagana(0.3, 0.7)),
];

/**
 * `turul` may be left out, which leads to `delgerengui` just as an unknown type does.
 */
export function ajiltniiMedeelliinTalbaruudAvya(turul?: string): Talbar[] {
  return (MEDEELLUUD[turul ?? ''] ?? delgerengui)();
}
