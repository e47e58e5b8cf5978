/** What an approved document is sent as. */
import { findIndexNukhtsul_engiin, type UurchilsunUne, uurchilsunUneniiIndex } from '#/goods_model/adilkhan';
import { jagsaaltiinTalbaruudAvya } from '#/goods_model/barimtiinTalbaruud';
import { barimtiinTurulTokhiruulya } from '#/goods_model/barimtiinTurul';
import { tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import {
  type Baraa,
  type BaraaniiMushgult,
  KHEVIIN_MUSHGULT,
  type Savlagaa,
  type Tsuvral,
  ZADGAI,
} from '#/goods_model/turul';
import { ognooText } from '#/server_client/ognoo';
import type { BolovsruulakhBarimt, BolovsruulakhKhoch } from './khochuud';

/** The list of changed prices with this one; the loaded price typed again takes the change back. */
export function uneUurchlukh(
  unenuud: readonly UurchilsunUne[],
  mur: Baraa,
  negjUne: number,
): UurchilsunUne[] {
  // Returns a new list and leaves the given one alone. Any earlier entry for the line is taken out
  // first, so typing twice doesn't leave two. With a loaded price of 500, typing 450 adds an
  // entry, and typing 500 afterwards removes it and adds none.
  const index = uurchilsunUneniiIndex(mur, unenuud);
  const busad = unenuud.filter((_, i) => i !== index);
  if (negjUne === tooBolgokh(mur.negjUne)) return busad;
  const { baarKodniiKhoch, duusakhOgnoo, tsuvral, savlagaaniiTsuvral } = mur;
  // The expiry day and serials go along with the barcode to tell which line is meant. These
  // entries are themselves sent as the lines for UneZasakhButsaaltiinToo, so a field added here is
  // sent as well.
  return [...busad, { baarKodniiKhoch, negjUne, duusakhOgnoo, tsuvral, savlagaaniiTsuvral }];
}

/**
 * All that batlakhBiye needs from the screen. It works on copies of the lines, so the screen can
 * keep using its own if the approval fails.
 */
export interface BatlakhUgugdul {
  barimt: BolovsruulakhBarimt;
  baraanuud: readonly Baraa[];
  unenuud: readonly UurchilsunUne[];
  /**
   * Read for BagtsBaraaBeldekhToo alone; it can be lower than barimt.too when stock was short.
   */
  beldsenToo: number;
  /** Who delivers an online order. */
  tugeegch: { ner: string; utas: string; mashiniiDugaar: string };
}

/**
 * Kinds that get the shared bundle fields in tolgoi. The first two have no case of their own there
 * and send just those fields.
 */
const BAGTS: readonly BolovsruulakhKhoch[] = [
  'BagtsBaraaGargakhToo',
  'BagtsBaraaKhuleenAvakhToo',
  'BagtsBaraaBeldekhToo',
  'BagtsZadlakhKhuselt',
];

/** Two types that saves have of their own; lists know bundles under one. */
const TURUL: { readonly [K in BolovsruulakhKhoch]?: string } = {
  BagtsBaraaBeldekhToo: 'BagtsBaraaniiBeltgel',
  BagtsZadlakhKhuselt: 'BagtsBaraaniiZadlalt',
};

/**
 * Gives the header fields a kind adds. batlakhBiye spreads them over the copied document, so a
 * field here replaces one of the same name in barimt.
 */
function tolgoi(khoch: BolovsruulakhKhoch, ugugdul: BatlakhUgugdul): object {
  const { barimt, tugeegch, beldsenToo } = ugugdul;
  // False for kinds outside BAGTS; the last case turns that into an empty object.
  const bagts = BAGTS.includes(khoch) && {
    bagtsBaraaniiBaarKodniiKhoch: barimt.baarKodniiKhoch,
    bagtsBaraaniiUrsgaliinTulkhuur: barimt.ursgaliinTulkhuur,
    gargajBuiEsekh: khoch === 'BagtsBaraaGargakhToo' ? 1 : 0,
    gargakhAguulakhiinKhoch: khoch === 'BagtsBaraaKhuleenAvakhToo' ? barimt.gargakhAguulakhiinKhoch : '',
  };
  switch (khoch) {
    case 'OnlineZakhialgiinToo':
      return {
        tugeegchiinNer: tugeegch.ner,
        tugeegchiinUtas: tugeegch.utas,
        tugeegchiinMashiniiDugaar: tugeegch.mashiniiDugaar,
      };
    case 'MashiniiBorluulaltiinToo':
      return { barimtiinOgnoo: ognooText() };
    case 'ShuudBorluulaltiinToo':
      return { shb_BarimtiinKhoch: barimt.barimtiinKhoch };
    // Sends the count that can really be made, not the ordered one, and an expiry worked out from
    // the lots that went in.
    case 'BagtsBaraaBeldekhToo':
      return {
        ...bagts,
        beldsenToo,
        bagtsBaraaniiBaarKodniiNer: barimt.boginoNer,
        bagtsBaraaniiUne: barimt.une,
        ...bagtsiinKhugatsaa(ugugdul.baraanuud),
      };
    case 'BagtsZadlakhKhuselt':
      return { ...bagts, zadalsanToo: barimt.too, bagtsBaraaniiUne: barimt.une };
    case 'ShiljiltKhudulguunGargakh':
    case 'ShiljiltKhudulguunAvakh':
    case 'ZuruuAvakh':
    case 'BagtsiinZakhialgiinZuruuAvakh': {
      // Four kinds share this header, and only ShiljiltKhudulguunGargakh looks from the releasing
      // side: it sends its own warehouse and the flag 1. The other three send the receiving
      // warehouse, the flag 0, and the releasing warehouse in gargakhAguulakhiinKhoch.
      const gargakhEsekh = khoch === 'ShiljiltKhudulguunGargakh';
      return {
        shiljiltKhudulguuniiUrsgaliinTulkhuur: barimt.ursgaliinTulkhuur,
        aguulakhiinKhoch: gargakhEsekh ? barimt.gargakhAguulakhiinKhoch : barimt.avakhAguulakhiinKhoch,
        gargajBuiEsekh: gargakhEsekh ? 1 : 0,
        gargakhAguulakhiinKhoch: gargakhEsekh ? '' : barimt.gargakhAguulakhiinKhoch,
      };
    }
    default:
      return bagts || {};
  }
}

/** A bundle expires with the first of its goods. */
function bagtsiinKhugatsaa(baraanuud: readonly Baraa[]) {
  // A lot with nothing taken from it, or with no expiry day, has no say. A lot of 0 pieces that
  // expires soonest is therefore passed over for the next one.
  const ognoonuud = baraanuud
    .flatMap(({ mushgultuud }) => mushgultuud ?? [])
    .flatMap(({ too, duusakhOgnoo }) => (tooBolgokh(too) > 0 && duusakhOgnoo ? ognooText(duusakhOgnoo) : []));
  // If nothing in the bundle expires, both the limit and the flag are 0 and the day is null.
  // Otherwise the first day after sorting is used, which relies on the text of ognooText sorting
  // in date order.
  const khugatsaatai = ognoonuud.length > 0;
  return {
    ekhlekhKhugatsaa: 0,
    duusakhKhugatsaa: khugatsaatai ? KHEVIIN_MUSHGULT : 0,
    duusakhOgnoo: ognoonuud.sort()[0] ?? null,
    duusakhKhugatsaataiEsekh: khugatsaatai ? 1 : 0,
  };
}

/**
 * Turns one line into the form its kind is saved in. The whole list is passed too, because the
 * distributor warehouse case has to look at neighbouring lines.
 */
function mur(khoch: BolovsruulakhKhoch, baraa: Baraa, baraanuud: readonly Baraa[]): Baraa {
  switch (khoch) {
    case 'BagtsBaraaBeldekhToo': {
      // Undoes the lowering that was done for the stock check: a need of 20 lowered to 14 goes out
      // as 20 again, with 14 issued and 6 in shaltgaanaarKhasagdsan. It needs undsenGargakhToo,
      // which baraaniiUldegdelShalgaadBeldekhToogUurchlukh sets on each line.
      const gargakhToo = baraa.undsenGargakhToo;
      return {
        ...baraa,
        gargakhToo,
        shaltgaanaarKhasagdsan: tooNemekh(gargakhToo, -tooBolgokh(baraa.gargasanToo)),
      };
    }
    // Taking a bundle apart brings its goods in, so the quantities move from the issued fields to
    // the received ones, and the issued ones become 0.
    case 'BagtsZadlakhKhuselt':
      return {
        ...baraa,
        avakhToo: baraa.gargakhToo,
        avsanToo: baraa.gargasanToo,
        gargakhToo: 0,
        gargasanToo: 0,
      };
    case 'TugeegchiinAguulakhiinToo': {
      if (baraa.savlagaaniiKhoch !== ZADGAI.khoch) return baraa;
      // A loose line keeps its package code only if the same goods also come in another package.
      // Standing alone it is sent as goods without packages, with the code and name set to null.
      const busadMurtei = baraanuud.some(
        (busad) => busad.savlagaaniiKhoch !== ZADGAI.khoch && findIndexNukhtsul_engiin(busad, baraa),
      );
      return busadMurtei ? baraa : { ...baraa, savlagaaniiKhoch: null, savlagaaniiNer: null };
    }
    default:
      return baraa;
  }
}

/**
 * True for an empty list as well.
 */
const burenEsekh = (baraanuud: readonly Baraa[]): boolean =>
  baraanuud.every(({ gargakhToo, gargasanToo }) => tooBolgokh(gargakhToo) === tooBolgokh(gargasanToo));

/** The body of the approval. */
export function batlakhBiye(khoch: BolovsruulakhKhoch, ugugdul: BatlakhUgugdul): object {
  // Kinds with a short body of their own return early; the others send the whole document with its
  // lines. The result is an array for the two ShiljuuljUgukh and ShiljuuljAvakh kinds and an
  // object for the rest.
  const { barimt, unenuud } = ugugdul;
  const { barimtiinKhoch, achiltiinKhoch } = barimt;
  // A deep copy, so nothing done while building the body reaches the lines on the screen.
  const baraanuud = structuredClone([...ugugdul.baraanuud]);
  switch (khoch) {
    case 'ONBOrlogodokhToo':
      // A loading that arrived whole needs no lines; what is missing of another one would be taken in all the same.
      return burenEsekh(baraanuud) ? { achiltiinKhoch } : { achiltiinKhoch, baraanuud };
    case 'mashiniiBorluulalt':
      return { barimtiinKhoch, shaltgaan: '' };
    case 'TugeegcheesAguulakhSavlagaa':
      return { barimtiinKhoch };
    // The changed prices take the place of the lines, so goods whose price was left alone are not
    // sent.
    case 'UneZasakhButsaaltiinToo':
      return { achiltiinKhoch, barimtiinKhoch, baraanuud: unenuud };
    // With no changed price the lines go without uneUurchlugdsunEsekh. As soon as one is changed,
    // each line carries it: 1 with the new price, 0 for the others.
    case 'Butsaalt':
      return {
        ...structuredClone(barimt),
        baraanuud:
          unenuud.length === 0
            ? baraanuud
            : baraanuud.map((baraa) => {
                // No matching entry gives undefined here, and the line then keeps its loaded
                // price.
                const une = unenuud[uurchilsunUneniiIndex(baraa, unenuud)];
                return une
                  ? { ...baraa, negjUne: une.negjUne, uneUurchlugdsunEsekh: 1 }
                  : { ...baraa, uneUurchlugdsunEsekh: 0 };
              }),
      };
    case 'ShiljuuljUgukh':
    case 'ShiljuuljAvakh':
      return tugeegchiinShiljuulegBurduulya(khoch, barimt, baraanuud);
    // The order of the spreads matters: the copied document comes first, the type and header
    // replace its fields, and the prepared lines come last so that nothing overrides them.
    default:
      return {
        ...structuredClone(barimt),
        barimtiinTurul:
          TURUL[khoch] ??
          barimtiinTurulTokhiruulya({ turuliinKhoch: khoch, araasBarimtiinTurultei: barimt.barimtiinTurul }),
        ...tolgoi(khoch, ugugdul),
        baraanuud: baraanuud.map((baraa) => mur(khoch, baraa, baraanuud)),
      };
  }
}

/**
 * These lists are sent as null, not as an empty array, when there is nothing in them.
 */
const khoosonBol = <T>(jagsaalt: T[]): T[] | null => (jagsaalt.length > 0 ? jagsaalt : null);
const savlagaatai = ({ savlagaaniiKhoch }: Baraa): boolean => !!savlagaaniiKhoch;

/** A transfer between distributors is sent by barcode: boxes become pieces, and the lines their packages. */
function tugeegchiinShiljuulegBurduulya(
  khoch: 'ShiljuuljUgukh' | 'ShiljuuljAvakh',
  barimt: BolovsruulakhBarimt,
  baraanuud: readonly Baraa[],
): object[] {
  // Lines are grouped by barcode, and a Map keeps the order of first appearance, so the body
  // follows the screen. A group is made along with its first line and is never empty, which
  // shiljuulegMur and avakhZadargaa count on.
  const bulguud = new Map<string, Baraa[]>();
  for (const baraa of baraanuud)
    bulguud.set(baraa.baarKodniiKhoch, [...(bulguud.get(baraa.baarKodniiKhoch) ?? []), baraa]);
  return [...bulguud.values()].map((murnuud) => shiljuulegMur(khoch, barimt, murnuud));
}

function shiljuulegMur(
  khoch: 'ShiljuuljUgukh' | 'ShiljuuljAvakh',
  barimt: BolovsruulakhBarimt,
  murnuud: Baraa[],
): object {
  // Name, price and other goods data are taken from the first line, so lines of one barcode are
  // expected to agree in them.
  const [ekhnii] = murnuud as [Baraa];
  // The names of the planned and the decided quantity fields depend on the direction, so they are
  // looked up rather than written out.
  const { tuluvlusun, shiidsen } = jagsaaltiinTalbaruudAvya(khoch);
  // Adds up a quantity in pieces: 3 boxes of 12 and 5 loose give 3 * 12 + 5 = 41.
  const shirkheg = (talbar: typeof tuluvlusun | typeof shiidsen) =>
    tooNiilber(
      murnuud,
      (m) => (savlagaatai(m) ? tooBolgokh(m.khairtsganDakhiToo) : 1) * tooBolgokh(m[talbar]),
    );
  const ugukhEsekh = khoch === 'ShiljuuljUgukh';
  const savlagaaniiMedeelel = ({ savlagaaniiKhoch, savlagaaniiNer, khairtsganDakhiToo }: Baraa) => ({
    savlagaaniiKhoch: savlagaaniiKhoch ?? null,
    savlagaaniiNer: savlagaaniiNer ?? null,
    khairtsganDakhiToo: khairtsganDakhiToo ?? null,
  });
  // Merging the lines would lose which package a reason or change belonged to, so each entry
  // carries the package of its line.
  const busad = (talbar: 'shaltgaanuud' | 'uurchlultuud') =>
    khoosonBol(
      murnuud.flatMap((m) => (m[talbar] ?? []).map((each) => ({ ...each, ...savlagaaniiMedeelel(m) }))),
    );
  // Both pairs of quantities are always present; the pair of the other direction is null.
  return {
    fex_baraaniiTurul: ekhnii.fex_baraaniiTurul,
    khuuchinAchiltiinKhoch: barimt.khuuchinAchiltiinKhoch,
    shineAchiltiinKhoch: barimt.shineAchiltiinKhoch,
    khurgegdekhOgnoo: barimt.khurgegdekhOgnoo,
    savlagaaniiKhoch: ekhnii.savlagaaniiKhoch,
    baarKodniiKhoch: ekhnii.baarKodniiKhoch,
    baarKodniiNer: ekhnii.baarKodniiNer,
    baraaniiKhoch: ekhnii.baraaniiKhoch,
    baraaniiBulgiinKhoch: ekhnii.baraaniiBulgiinKhoch,
    baraaniiAngilliinKhoch: ekhnii.baraaniiAngilliinKhoch,
    bagtsBaraaEsekh: ekhnii.bagtsBaraaEsekh,
    bagtsiinZadargaaEsekh: ekhnii.bagtsiinZadargaaEsekh ?? 0,
    negjUne: ekhnii.negjUne,
    salbariinKhoch: ekhnii.salbariinKhoch,
    baraaniiTurliinKhoch: ekhnii.baraaniiTurliinKhoch,
    khuleenAvagchiinKhoch: barimt.khuleenAvagchiinKhoch,
    khuleenAvagchiinNer: barimt.khuleenAvagchiinNer,
    khuseltGargagchiinKhoch: barimt.khuseltGargagchiinKhoch,
    khuseltGargagchiinNer: barimt.khuseltGargagchiinNer,
    ugukhToo: ugukhEsekh ? shirkheg(tuluvlusun) : null,
    ugsunToo: ugukhEsekh ? shirkheg(shiidsen) : null,
    avakhToo: ugukhEsekh ? null : shirkheg(tuluvlusun),
    avsanToo: ugukhEsekh ? null : shirkheg(shiidsen),
    ...(ugukhEsekh ? ugukhZadargaa(murnuud) : avakhZadargaa(murnuud)),
    shaltgaanuud: busad('shaltgaanuud'),
    uurchlultuud: busad('uurchlultuud'),
  };
}

/**
 * How a merged line splits up: the first two lists hold the loose goods, and packages carry their
 * own lots or serials inside. A part without entries is null.
 */
interface ShiljuulekhZadargaa {
  mushgultuud: BaraaniiMushgult[] | null;
  tsuvraluud: Tsuvral[] | null;
  savlagaanuud: Savlagaa[] | null;
}

/**
 * Takes the count as an argument because the directions differ: handing over gives the final
 * count, taking over starts at 0 and adds up.
 */
const savlagaaBolgokh = (m: Baraa, too: Baraa['too']): Savlagaa => ({
  khoch: m.savlagaaniiKhoch,
  ner: m.savlagaaniiNer,
  khairtsganDakhiToo: m.khairtsganDakhiToo,
  uldegdelKhutlukhEsekh: m.uldegdelKhutlukhEsekh,
  too,
});

/** Lines to hand over carry their lots and serials. */
function ugukhZadargaa(murnuud: readonly Baraa[]): ShiljuulekhZadargaa {
  // Lots go before serials: a line that has lots sends no serials, be it loose or packed. Each
  // packed line stays a package of its own here, without merging.
  const zadgai = murnuud.filter((m) => !savlagaatai(m));
  return {
    mushgultuud: khoosonBol(zadgai.flatMap((m) => m.mushgultuud ?? [])),
    tsuvraluud: khoosonBol(zadgai.flatMap((m) => (m.mushgultuud?.length ? [] : (m.tsuvraluud ?? [])))),
    savlagaanuud: khoosonBol(
      murnuud.filter(savlagaatai).map((m) => ({
        ...savlagaaBolgokh(m, m.gargasanToo),
        ...(m.mushgultuud?.length
          ? { mushgultuud: m.mushgultuud }
          : m.tsuvraluud?.length
            ? { tsuvraluud: m.tsuvraluud }
            : {}),
      })),
    ),
  };
}

/** Lines to take over stand for one lot or serial each: those of one package come together. */
function avakhZadargaa(murnuud: readonly Baraa[]): ShiljuulekhZadargaa {
  // The goods type is read from the first line and decides for the whole group whether lots or
  // serials are built.
  const ekhnii = murnuud[0]!;
  const mushgult = (m: Baraa): BaraaniiMushgult => ({
    ekhlekhKhugatsaa: m.ekhlekhKhugatsaa ?? null,
    duusakhKhugatsaa: m.duusakhKhugatsaa ?? null,
    duusakhOgnoo: m.duusakhOgnoo ?? null,
    too: m.avsanToo,
  });
  // The expiry day is added for packed lines only; a loose serial goes without it.
  const tsuvral = (m: Baraa): Tsuvral => ({
    savlagaaniiTsuvral: m.savlagaaniiTsuvral ?? null,
    tsuvral: m.tsuvral ?? null,
    ...(savlagaatai(m) && { duusakhOgnoo: m.duusakhOgnoo ?? null }),
    too: m.avsanToo,
  });
  // For any other goods type both are false, so lots and serials stay null and packages carry just
  // their counts.
  const ognootoi = ekhnii.fex_baraaniiTurul === 'baraa_duusakhOgnoo';
  const tsuvraltai = ekhnii.fex_baraaniiTurul === 'baraa_tsuvral';
  const savlagaanuud: Savlagaa[] = [];
  for (const m of murnuud.filter(savlagaatai)) {
    // Packages are the same when both code and box size agree; one code with boxes of 10 and of 12
    // makes two entries.
    const adil = savlagaanuud.find(
      (s) =>
        s.khoch === m.savlagaaniiKhoch &&
        tooBolgokh(s.khairtsganDakhiToo) === tooBolgokh(m.khairtsganDakhiToo),
    );
    // A new package starts at 0 because the line that opens it is added below like any other. Two
    // lines of one package with 2 and 3 boxes received, and no gargasanToo, end as one entry of 5
    // holding two lots.
    const savlagaa = adil ?? savlagaaBolgokh(m, 0);
    if (!adil) savlagaanuud.push(savlagaa);
    savlagaa.too = tooNemekh(savlagaa.too, m.gargasanToo ?? m.avsanToo);
    if (ognootoi) savlagaa.mushgultuud = [...(savlagaa.mushgultuud ?? []), mushgult(m)];
    else if (tsuvraltai) savlagaa.tsuvraluud = [...(savlagaa.tsuvraluud ?? []), tsuvral(m)];
  }
  // Loose lines are not merged: each becomes one lot or one serial with its own received quantity.
  const zadgai = murnuud.filter((m) => !savlagaatai(m));
  return {
    mushgultuud: ognootoi ? khoosonBol(zadgai.map(mushgult)) : null,
    tsuvraluud: tsuvraltai ? khoosonBol(zadgai.map(tsuvral)) : null,
    savlagaanuud: khoosonBol(savlagaanuud),
  };
}
