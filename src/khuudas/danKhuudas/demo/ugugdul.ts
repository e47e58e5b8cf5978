/** The sample data of the demo, made afresh each time. */
import type { Baraa } from '#/goods_model/turul';
import type { Khariltsagch } from '#/server_client/turul';

/**
 * Fills in a customer from its number: 1 gives Khoch 200367 and BurtgeliinDugaar 400101. The given
 * fields are spread last, so they can replace any default. With both visit flags at 0,
 * zochloliinTuluv puts such a customer in 'zakhialgagui'.
 */
const khariltsagch = (dugaar: number, tseg: Partial<Khariltsagch>): Khariltsagch => ({
  Khoch: String(200366 + dugaar),
  Ner: `Жишээ дэлгүүр ${dugaar}`,
  KhariltsagchiinBulgiinKhoch: `Жишээ бүлэг ${dugaar}`,
  KhariltsagchiinSuvgiinKhoch: 'KA',
  BurtgeliinDugaar: String(400100 + dugaar),
  NadadOirEsekh: 1,
  NuatTulugchEsekh: 1,
  NuatuusChuluulugdsunEsekh: 0,
  ZakhialgaAvsanEsekh: 0,
  AmjiltguiZochlolEsekh: 0,
  AmjiltguiShaltgaan: '',
  ZurgiinZam: '',
  AmjiltguiZurgiinZam: '',
  ...tseg,
});

/**
 * A function rather than a constant, so a flag changed on one customer doesn't show up in the next
 * load.
 */
export const khariltsagchid = (): Khariltsagch[] => [
  khariltsagch(1, { Urgurug: 47.90879509, Urtrag: 106.9125247, KhoorondiinZai: 0.14 }),
  khariltsagch(2, { Urgurug: 47.90330216, Urtrag: 106.9120744, KhoorondiinZai: 0.15 }),
];

/** Goods without packages, lots and serials, with a promotion. */
const baraa = (
  ner: string,
  busad: Pick<Baraa, 'baarKodniiKhoch' | 'negjUne' | 'bolomjitUldegdel'>,
): Baraa => ({
  ...busad,
  baarKodniiNer: ner,
  baarKodniiBoginoNer: ner,
  baraaniiKhoch: '03-1006',
  baraaniiNer: 'TB',
  baraaniiBulgiinKhoch: 'TB',
  baraaniiAngilliinKhoch: 'CP',
  turliinKhoch: 'Belen_buteegdekhuun',
  salbariinKhoch: 'Улаанбаатар',
  aguulakhiinKhoch: 'Агуулах CP',
  zadgainAguulakhiinKhoch: 'Агуулах CP',
  buuniiAguulakhiinKhoch: 'Агуулах CP',
  zurgiinZam: '',
  uramshuulaltaiEsekh: 1,
  khyamdraltaiEsekh: 0,
  mushgultiinKhyamdralEsekh: false,
  mkhBelenEsekh: false,
  nuattaiEsekh: 1,
  nuatChuluulugdsunEsekh: 0,
  bagtsBaraaEsekh: 0,
  duusakhKhugatsaataiEsekh: 0,
  savtaiEsekh: 0,
  ekhlekhKhugatsaa: 0,
  duusakhKhugatsaa: 0,
});

/**
 * The two goods differ only in name, baarKodniiKhoch, price and stock. They share baraaniiKhoch,
 * so code that has to tell them apart must go by baarKodniiKhoch.
 */
export const baraanuud = (): Baraa[] => [
  baraa('Жишээ шампунь 250мл', { baarKodniiKhoch: '5900273150004', negjUne: 5037, bolomjitUldegdel: 952 }),
  baraa('Жишээ саван 100г', { baarKodniiKhoch: '4606144004032', negjUne: 5006, bolomjitUldegdel: 995 }),
];
