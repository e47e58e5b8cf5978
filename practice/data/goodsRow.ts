/*
 * Builds the rows in which goods are listed, with identity, prices, measures and stock, plus
 * nested rows for packages and date bands. The main function looks the holdings up once, narrows
 * them to the warehouses that count for the line, and hands the same set on, so that totals,
 * packages and bands describe the same stock. Bands in turn reuse the package rows for the
 * holdings within them. Invented figures come from generators keyed by barcode.
 */
import { warehouses } from './company';
import type { Goods } from './goods';
import { randomFrom } from './random';
import { bandsIn, type Holding, holdingsOf, LOOSE, packagesIn, piecesIn } from './stock';

/**
 * Null means that the goods have no packages at all; an empty list means that nothing was left to
 * show. The loose entry is dropped unless asked for, and is never marked as serial.
 */
function packageRows(goods: Goods, holdings: Holding[], withLoose = false) {
  if (goods.packages.length === 0) return null;
  return packagesIn(holdings, goods)
    .filter(({ package: { code } }) => withLoose || code !== LOOSE.code)
    .map(({ package: { code, name, size }, boxes }) => ({
      khoch: code,
      ner: name,
      khairtsganDakhiToo: size,
      uldegdelKhutlukhEsekh: goods.boxes === 'counted' ? 0 : 1,
      tsuvraltaiEsekh: goods.boxes === 'serial' && code !== LOOSE.code ? 1 : 0,
      bolomjitUldegdel: boxes,
    }));
}

function bandRows(goods: Goods, holdings: Holding[]) {
  if (!goods.banded) return null;
  // Each band passes on only its own holdings and leaves `withLoose` off, so loose pieces count in
  // the band's total but get no row under it.
  return bandsIn(holdings).map(({ from, to, discount, pieces, holdings: within }) => ({
    ekhlekhKhugatsaa: from,
    duusakhKhugatsaa: to,
    khuvi: discount,
    bolomjitUldegdel: pieces,
    savlagaanuud: packageRows(goods, within),
  }));
}

/** Weight and volume of one piece. */
export function measuresOf(barcode: string) {
  // A draw of 40 gives 1000 g and 1200 cm3. The key differs from the one in `goodsRow`, so these
  // draws don't use up any of that generator's.
  const jin = randomFrom(`measures ${barcode}`).between(4, 120) * 25;
  return {
    jin,
    ezlekhuun: Math.round(jin * 1.2),
    jingiinKhemjikhNegjiinKhoch: 'Гр',
    jingiinKhemjikhNegjiinNer: 'Грамм',
    ezlekhuuniiKhemjikhNegjiinKhoch: 'cm3',
    ezlekhuuniiKhemjikhNegjiinNer: 'Сантиметр куб',
  };
}

/**
 * The goods line of the goods lists, with what the named warehouses hold. The first of them that has the goods is
 * the line's own warehouse; with `spread` the line can be taken from all of them.
 */
export function goodsRow(goods: Goods, codes: readonly string[], spread = false) {
  const held = holdingsOf(goods.barcode, codes);
  // Without stock the first code asked for stands in, so the row still names a warehouse, with
  // zero pieces; without codes it is empty.
  const home = held[0]?.warehouse ?? codes[0] ?? '';
  const warehouse = warehouses.find(({ code }) => code === home);
  // With 5 pieces in the home warehouse and 7 in another, the line shows 5, or 12 with `spread`.
  const holdings = spread ? held : held.filter(({ warehouse }) => warehouse === home);
  const pieces = piecesIn(holdings);
  // Draws below share this generator in the order of the fields, and unbanded goods skip the first
  // one: adding or moving a draw changes the figures after it.
  const random = randomFrom(`row ${goods.barcode}`);
  return {
    salbariinKhoch: warehouse?.branch ?? '',
    aguulakhiinKhoch: home,
    zadgainAguulakhiinKhoch: home,
    buuniiAguulakhiinKhoch: home,
    baarKodniiKhoch: goods.barcode,
    baarKodniiNer: goods.name,
    baarKodniiBoginoNer: goods.name,
    baraaniiKhoch: goods.code,
    baraaniiNer: goods.name,
    baraaniiBulgiinKhoch: goods.maker,
    baraaniiAngilliinKhoch: goods.category.name,
    turliinKhoch: 'Belen_buteegdekhuun',
    bagtsBaraaEsekh: 0,
    nuattaiEsekh: 1,
    nuatChuluulugdsunEsekh: 0,
    khurgegdekhKhonog: 1,
    khemjikhNegjiinKhoch: 'ширхэг',
    khemjikhNegjiinNer: 'ширхэг',
    ...measuresOf(goods.barcode),
    zurgiinZam: goods.picture,
    negjUne: goods.price,
    khyamdarsanUne: null,
    negjUneKharuulakhgui: false,
    urtug: Math.round(goods.price * 0.8),
    khyamdraltaiEsekh: goods.discounted,
    uramshuulaltaiEsekh: goods.promoted,
    mushgultiinKhyamdralEsekh: false,
    mkhBelenEsekh: goods.banded && random() < 0.3,
    tugeegchiinBaraaEsekh: false,
    uldegdel: pieces,
    bolomjitUldegdel: pieces,
    uuriinUldegdel: 0,
    duusakhKhugatsaataiEsekh: goods.tracking === 'expiry' ? 1 : 0,
    tsuvraltaiEsekh: goods.tracking === 'serial' ? 1 : 0,
    savlagaaTsuvraltaiEsekh: 0,
    savtaiEsekh: goods.packages.length > 0 ? 1 : 0,
    sanalBolgokhEsekh: random.pick([0, 0, 1, 2, 3, 4]),
    zakhialakhBolomjitToo: random.between(0, 40),
    zakhialakhMagadlal: goods.likelihood,
    butsaakhMagadlal: random.between(0, 20),
    ekhlekhKhugatsaa: 0,
    duusakhKhugatsaa: 0,
    too: null,
    // What is sold from a van is not asked about again, so its loose pieces come with the goods.
    savlagaanuud: packageRows(goods, holdings, warehouse?.kind === 'van' && goods.boxes !== 'counted'),
    mushgultuud: bandRows(goods, holdings),
    tsuvraluud: null,
    aguulakhuud: spread
      ? codes.flatMap((code) => {
          // Warehouses without pieces are left out, not listed with zero.
          const here = piecesIn(holdings.filter(({ warehouse }) => warehouse === code));
          return here > 0 ? { aguulakhiinKhoch: code, bolomjitUldegdel: here } : [];
        })
      : null,
  };
}
