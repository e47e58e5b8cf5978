/** What the card of each kind of waiting document shows. */
import type { TuruliinKhoch } from '#/goods_model/turul';
import { khochNerKharuulakhFunc } from '#/khuudas/bureldekhuunKheseg';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { KhairtsagniiMur, KhairtsagniiTailbar } from './barimtiinKhairtsag';
import { khariltsagchBarimtTailbar } from './khariltsagchBarimt';
import { achiltiinDugaar, dunText, tooText, udurText } from './khelber';
import type { DaraaliinMur } from './mur';

/**
 * Makes the content of a card from a row and the type of the queue it waits in. The builders below
 * only read the row and keep no state, so the same row and type give the same card again.
 */
export type Tailbarlagch = (mur: DaraaliinMur, turuliinKhoch: TuruliinKhoch) => KhairtsagniiTailbar;

const YAGAAN = '#7b3fa0';

const burtgesen = (mur: DaraaliinMur) =>
  khochNerKharuulakhFunc(mur.burtgesenAjiltniiKhoch, mur.burtgesenAjiltniiNer);
const tugeegch = (mur: DaraaliinMur) => khochNerKharuulakhFunc(mur.tugeegchiinKhoch, mur.tugeegchiinNer);
const khariltsagch = (mur: DaraaliinMur) => ({
  ner: mur.khariltsagchiinNer,
  khoch: mur.khariltsagchiinKhoch,
});
const burtgesenMur = (mur: DaraaliinMur): KhairtsagniiMur => ({ garchig: 'Бүртгэсэн', utga: burtgesen(mur) });
/**
 * A missing total reads '0₮'. A card that wants this line in another colour spreads it and adds
 * the colour after, as JKHZ_tmsunez does.
 */
const niitDun = (mur: DaraaliinMur): KhairtsagniiMur => ({
  garchig: 'Нийт дүн',
  utga: dunText(mur.niitDun),
  khaikhgui: true,
});
/**
 * The direction 'khooson' is written as an empty value, but the line and its title stay; a card
 * that must not have the line leaves it out with kherev.
 */
const chiglel = (mur: DaraaliinMur): KhairtsagniiMur => ({
  garchig: 'Чиглэл',
  utga: mur.chiglel === 'khooson' ? '' : mur.chiglel,
});
/** Lines that only some cards have. */
const kherev = (nukhtsul: boolean, ...muruud: KhairtsagniiMur[]) => (nukhtsul ? muruud : []);

/**
 * Two order types are headed by the customer and have no distributor line; other types are headed
 * by the vehicle's number and name the distributor below. The loading number is given for
 * 'ZakhialgiinBorluulaltiinToo' alone: the code 'A_B_12' gives '12', and a code without an
 * underscore gives null.
 */
export const JKHZ_zbt: Tailbarlagch = (mur, turuliinKhoch) => {
  const khariltsagchid =
    turuliinKhoch === 'KhurgeltiinZakhialgiinToo' || turuliinKhoch === 'OnlineZakhialgiinToo';
  return {
    tolgoi: {
      ner: khariltsagchid
        ? khochNerKharuulakhFunc(mur.khariltsagchiinKhoch, mur.khariltsagchiinNer)
        : mur.mashiniiDugaar,
    },
    dugaar: turuliinKhoch === 'ZakhialgiinBorluulaltiinToo' ? achiltiinDugaar(mur.achiltiinKhoch) : null,
    muruud: [
      ...kherev(!khariltsagchid, { garchig: 'Түгээгч', utga: tugeegch(mur) }),
      { garchig: 'Нийт бараа', utga: tooText(mur.niitToo) },
      niitDun(mur),
    ],
    khul: { zuun: mur.khurgegdekhOgnoo, baruun: mur.aguulakhiinKhoch },
  };
};

/**
 * Total, discount and the amount to pay are written as the row has them. Nothing is subtracted
 * here, so the three agree only when the row does.
 */
export const JKHZ_zt: Tailbarlagch = (mur) => ({
  tolgoi: khariltsagch(mur),
  muruud: [
    niitDun(mur),
    { garchig: 'Хямдрал', utga: dunText(mur.niitKhyamdral) },
    { garchig: 'Төлөх дүн', utga: dunText(mur.tulukhDun), ungu: UNGU.tsenkher, tod: true },
  ],
  khul: { zuun: udurText(mur.burtgesenOgnoo), baruun: burtgesen(mur), zuunUngu: UNGU.garchig },
});

/**
 * Headed by the customer if the row has a customer code, else by the employee; an empty code
 * counts as none. The reason is passed for each type, but marked as a warning only for
 * 'ShuudBorluulaltShalguulakhToo'.
 */
export const JKHZ_shb: Tailbarlagch = (mur, turuliinKhoch) => ({
  tolgoi: mur.khariltsagchiinKhoch ? khariltsagch(mur) : { ner: mur.ajiltniiNer, khoch: mur.ajiltniiKhoch },
  muruud: [{ garchig: 'Нийт бараа', utga: tooText(mur.niitBaraaniiToo) }, niitDun(mur), burtgesenMur(mur)],
  khul: { zuun: udurText(mur.barimtiinOgnoo), baruun: mur.aguulakhiinKhoch },
  shaltgaan: { text: mur.shaltgaan, ankhaaruulga: turuliinKhoch === 'ShuudBorluulaltShalguulakhToo' },
});

/**
 * The reason comes from amjiltguiShaltgaan and is passed for the repeated check alone; for other
 * types the text is null although the warning mark stays set.
 */
export const JKHZ_mb: Tailbarlagch = (mur, turuliinKhoch) => ({
  tolgoi: { ner: burtgesen(mur) },
  muruud: [
    niitDun(mur),
    {
      garchig: 'Бүртгэсэн огноо',
      utga: udurText(mur.burtgesenOgnoo),
      ungu: UNGU.todUndsen,
      khaikhgui: true,
    },
  ],
  shaltgaan: {
    text: turuliinKhoch === 'DakhinShalguulakhMashiniiBorluulaltiinToo' ? mur.amjiltguiShaltgaan : null,
    ankhaaruulga: true,
  },
});

/**
 * The heading is a branch code without a name. The date loses its time: '2024-12-17 10:30:00'
 * becomes '2024-12-17'.
 */
export const JKHZ_on: Tailbarlagch = (mur) => ({
  tolgoi: { ner: mur.orlogodokhSalbariinKhoch },
  muruud: [
    { garchig: 'Бүртгэсэн огноо', utga: udurText(mur.burtgesenOgnoo) },
    niitDun(mur),
    burtgesenMur(mur),
  ],
});

/**
 * Leaves out the third argument, so the lines are those of a customer, never the warehouse view.
 */
export const JKHZ_khariltsagchBarimt: Tailbarlagch = (mur, turuliinKhoch) =>
  khariltsagchBarimtTailbar(mur, turuliinKhoch);

/**
 * Taking over ('ShiljuuljAvakh') is headed by who issued the request, other types by who receives
 * it. Both return lines hang on the number of customers with returns, not on the amount: 0
 * customers with an amount of 5000 shows neither. kherev gets its lines already built even when it
 * drops them, so their values have to bear null, which tooText and dunText do.
 */
export const JKHZ_tugTugdUgukh: Tailbarlagch = (mur, turuliinKhoch) => ({
  tolgoi:
    turuliinKhoch === 'ShiljuuljAvakh'
      ? { ner: mur.khuseltGargagchiinNer, khoch: mur.khuseltGargagchiinKhoch }
      : { ner: mur.khuleenAvagchiinNer, khoch: mur.khuleenAvagchiinKhoch },
  muruud: [
    niitDun(mur),
    { garchig: 'Барааны төрөл', utga: tooText(mur.niitBaraaniiTurul) },
    { garchig: 'Барааны тоо', utga: tooText(mur.niitBaraaniiToo) },
    ...kherev(Number(mur.urmshuulliinToo) > 0, {
      garchig: 'Урамшуулсан барааны тоо',
      utga: tooText(mur.urmshuulliinToo),
    }),
    {
      garchig: 'Харилцагчийн тоо',
      utga: tooText(mur.niitKhariltsagch),
      ungu: UNGU.garchig,
      garchigUngu: UNGU.garchig,
    },
    ...kherev(
      Number(mur.butsaaltiinNiitKhariltsagch) > 0,
      {
        garchig: 'Буцаалтын дүн',
        utga: dunText(mur.butsaaltiinNiitDun),
        ungu: UNGU.ulaan,
        zuraastai: true,
      },
      {
        garchig: 'Буцаалттай хар. тоо',
        utga: tooText(mur.butsaaltiinNiitKhariltsagch),
        ungu: UNGU.ulaan,
      },
    ),
  ],
  khul: { zuun: mur.khurgegdekhOgnoo, utas: mur.utas },
});

/**
 * The direction line goes for 'KhurgeltiinBorluulalt' alone. The delivery date in the foot is
 * written as it comes, without udurText, so a time in it would show.
 */
export const JKHZ_tmstbt: Tailbarlagch = (mur, turuliinKhoch) => ({
  tolgoi: { ner: mur.ner, khoch: mur.khoch },
  muruud: [
    ...kherev(turuliinKhoch !== 'KhurgeltiinBorluulalt', chiglel(mur)),
    niitDun(mur),
    burtgesenMur(mur),
  ],
  khul: { zuun: mur.khurgegdekhOgnoo },
});

/**
 * Writes the ordinary total under the title for returns. It has a line of its own because title
 * and title colour both differ from those of niitDun.
 */
export const JKHZ_tmstbuts: Tailbarlagch = (mur) => ({
  tolgoi: khariltsagch(mur),
  muruud: [
    chiglel(mur),
    {
      garchig: 'Буцаалтын дүн',
      utga: dunText(mur.niitDun),
      ungu: UNGU.ulaan,
      garchigUngu: UNGU.ankhaaruulga,
    },
    burtgesenMur(mur),
  ],
});

/**
 * The colour stands after the spread, so it would win over a colour that niitDun might get later.
 */
export const JKHZ_tmsunez: Tailbarlagch = (mur) => ({
  tolgoi: khariltsagch(mur),
  muruud: [
    { ...niitDun(mur), ungu: UNGU.ulaan },
    { garchig: 'ХТ', utga: burtgesen(mur) },
    { garchig: 'Түгээгч', utga: khochNerKharuulakhFunc(mur.tugeegchiinKhoch, mur.TugeegchiinNer) },
  ],
  khul: { zuun: mur.barimtiinOgnoo },
});

/**
 * Amount and count are the row's usual totals under titles for returns. The type is compared
 * letter for letter, and this one begins with a small letter.
 */
export const JKHZ_bbuts: Tailbarlagch = (mur, turuliinKhoch) => ({
  tolgoi: khariltsagch(mur),
  muruud: [
    { garchig: 'Буцаалтын дүн', utga: dunText(mur.niitDun) },
    { garchig: 'Буцаалтын тоо', utga: tooText(mur.niitBaraaniiToo) },
  ],
  khul: { zuun: udurText(mur.barimtiinOgnoo), baruun: burtgesen(mur) },
  shaltgaan: { text: mur.shaltgaan, ankhaaruulga: turuliinKhoch === 'dakhinShalguulakhButsaaltiinToo' },
});

/**
 * This card has no heading. A document sent back for another check drops the line for the person
 * and marks its reason as a warning. Otherwise the same employee is titled 'Нярав' for
 * 'ZuruuAvakhTugeegch' and 'Түгээгч' for the rest. 'TugeegcheesAguulakhSavlagaa' shows the count
 * but no total.
 */
export const JKHZ_tugAg: Tailbarlagch = (mur, turuliinKhoch) => {
  const butsaasan = turuliinKhoch === 'DakhinShalguulakhTugeegcheesAguulakhiinToo';
  return {
    muruud: [
      ...kherev(!butsaasan, {
        garchig: turuliinKhoch === 'ZuruuAvakhTugeegch' ? 'Нярав' : 'Түгээгч',
        utga: khochNerKharuulakhFunc(mur.ajiltniiKhoch, mur.ajiltniiNer),
      }),
      { garchig: 'Нийт тоо', utga: tooText(mur.niitBaraaniiToo) },
      ...kherev(turuliinKhoch !== 'TugeegcheesAguulakhSavlagaa', niitDun(mur)),
    ],
    khul: { zuun: udurText(mur.barimtiinOgnoo), baruun: mur.aguulakhiinKhoch },
    shaltgaan: { text: mur.shaltgaan, ankhaaruulga: butsaasan },
  };
};

export const JKHZ_shkhg: Tailbarlagch = (mur, turuliinKhoch) => {
  const bagts = turuliinKhoch === 'BagtsiinZakhialgiinZuruuAvakh';
  // A package order counts as returned too, so it shares the 'Буцаасан' titles with 'ZuruuAvakh'.
  const butsaasan = turuliinKhoch === 'ZuruuAvakh' || bagts;
  // Goods that come back from a distributor have a person as their source, so the line under the
  // first title names who registered them instead of the issuing warehouse. A package order
  // doesn't get this, even with the same document type.
  const tugeegcheesButsaasan = turuliinKhoch === 'ZuruuAvakh' && mur.barimtiinTurul === 'AguulakhaasTugeegch';
  const yagaan = { ungu: YAGAAN, garchigUngu: YAGAAN };
  // The lines read as two titled pairs, from where and to where; the branch code serves as the
  // title of the indented line, and an absent one becomes empty text. Distributor and manager
  // appear together or not at all: one code without the other shows neither. In the foot a
  // negative total is left empty, while a missing one counts as 0 and reads '0₮'.
  return {
    muruud: [
      { garchig: butsaasan ? 'Буцаасан:' : 'Гаргах:', nalsan: true },
      {
        garchig: mur.gargakhSalbariinKhoch ?? '',
        utga: tugeegcheesButsaasan ? burtgesen(mur) : mur.gargakhAguulakhiinKhoch,
        dotogsh: true,
      },
      { garchig: 'Авах: ', nalsan: true },
      { garchig: mur.avakhSalbariinKhoch ?? '', utga: mur.avakhAguulakhiinKhoch, dotogsh: true },
      ...kherev(bagts, { garchig: 'Багц', utga: mur.bagtsBaraaniiKhoch, ungu: UNGU.tsenkher }),
      { garchig: 'Барааны төрөл', utga: tooText(mur.baraaniiToo), khaikhgui: true },
      ...kherev(mur.barimtiinTurul === 'AguulakhaasAguulakh', {
        garchig: butsaasan ? 'Буцаасан' : 'Бүртгэсэн',
        utga: burtgesen(mur),
      }),
      ...kherev(
        !!mur.tugeegchiinKhoch && !!mur.tugeeltiinManageriinKhoch,
        { garchig: 'Түгээгч', utga: tugeegch(mur), zuraastai: true, ...yagaan },
        {
          garchig: 'Түг.Менежер',
          utga: khochNerKharuulakhFunc(mur.tugeeltiinManageriinKhoch, mur.tugeeltiinManageriinNer),
          ...yagaan,
        },
      ),
    ],
    khul: { zuun: mur.burtgesenOgnoo, baruun: Number(mur.niitDun ?? 0) < 0 ? '' : dunText(mur.niitDun) },
  };
};

/**
 * Holds just the types whose count has a title of its own; JKHZ_bbg falls back to the general
 * title for the others.
 */
const TOONII_GARCHIG: { readonly [K in TuruliinKhoch]?: string } = {
  BagtsZadlakhKhuselt: 'Задлах тоо',
  BagtsBaraaBeldekhToo: 'Бэлтгэх тоо',
};

/**
 * The warehouse in the foot is the issuing one for 'BagtsBaraaKhuleenAvakhToo' and the row's own
 * for other types.
 */
export const JKHZ_bbg: Tailbarlagch = (mur, turuliinKhoch) => ({
  muruud: [
    { garchig: 'Баар код', utga: mur.baarKodniiKhoch },
    { garchig: 'Багцын нэр', utga: mur.boginoNer },
    { garchig: TOONII_GARCHIG[turuliinKhoch] ?? 'Барааны төрлийн тоо', utga: tooText(mur.too) },
    burtgesenMur(mur),
  ],
  khul: {
    zuun: mur.burtgesenOgnoo,
    baruun:
      turuliinKhoch === 'BagtsBaraaKhuleenAvakhToo' ? mur.gargakhAguulakhiinKhoch : mur.aguulakhiinKhoch,
  },
});

export const JKHZ_tsguikh: Tailbarlagch = (mur) => ({
  tolgoi: { ner: mur.ner, khoch: mur.khoch },
  muruud: [{ garchig: 'Бүртгэсэн', utga: mur.todorkhoilogch }],
});

/**
 * The reason is marked as a warning whatever the type is.
 */
export const JKHZ_shkht: Tailbarlagch = (mur) => ({
  tolgoi: { ner: mur.ner },
  muruud: [
    { garchig: 'РД', utga: mur.burtgeliinDugaar },
    { garchig: 'Утас', utga: mur.utas },
    burtgesenMur(mur),
  ],
  shaltgaan: { text: mur.shaltgaan, ankhaaruulga: true },
});

/**
 * Here the customer's code and type stand in a row above the heading. The loan amount goes through
 * tooText, so it has no '₮' after it. The date comes from khuseltiinOgnoo while the loan request
 * is being made and from barimtiinOgnoo for other types; both titles are the same.
 */
export const JKHZ_qodbZakSh: Tailbarlagch = (mur, turuliinKhoch) => ({
  deedMur: { zuun: mur.khariltsagchiinKhoch, baruun: mur.khariltsagchiinTurul },
  tolgoi: { ner: mur.khariltsagchiinNer, ovog: mur.khariltsagchiinOvog },
  muruud: [
    { garchig: 'Гэрээний дугаар', utga: mur.gereeniiKhoch, tod: true },
    { garchig: 'Зээлийн хэмжээ', utga: tooText(mur.dun), ungu: '#d0421b' },
    {
      garchig: 'Бүртгэсэн',
      utga: khochNerKharuulakhFunc(mur.zeeliinMergejiltniiKhoch, mur.zeeliinMergejiltniiNer),
      zuraastai: true,
    },
    {
      garchig: 'Бүртгэсэн огноо',
      utga: udurText(turuliinKhoch === 'ZeeliinKhuseltUusgekh' ? mur.khuseltiinOgnoo : mur.barimtiinOgnoo),
    },
  ],
});
