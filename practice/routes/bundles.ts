/*
 * Makes bundles out of goods and takes them apart again, always within the branch of the asking
 * employee. An order is checked for its price, registered if new, then assembled from the stock of
 * the chosen warehouses. Both ways of changing stock refuse by throwing, and the checks come
 * before the changes so that a refusal leaves little or nothing to undo.
 */
import { assemble, bundleOf, bundlesOf, takeApart } from '../data/bundles';
import { type Handler, type PracticeRequest, Refusal } from '../types';

interface OrderedPart {
  baarKodniiKhoch: string;
  too: number | string;
  une: number | string;
  aguulakhiinKhoch?: string | null;
}

interface Order {
  baarKodniiKhoch: string;
  baarKodniiNer: string;
  baraaniiBulgiinKhoch: string;
  baraaniiAngilliinKhoch: string;
  une: number;
  zakhialakhToo: number;
  zadargaaBaraanuud: OrderedPart[];
  khuleenAvakhAguulakhiinKhoch: string;
  khuleenAvakhAguulakhaasGarakhEsekh: 0 | 1;
  /** 0: a new bundle. */
  tuluv: 0 | 1;
}

interface UnpackRow {
  baarKodniiKhoch: string;
  aguulakhiinKhoch: string;
  too: number;
}

/**
 * Turns a barcode from a request into a bundle of the employee's own branch, or refuses.
 */
function known({ employee }: PracticeRequest, barcode: unknown) {
  const bundle = bundleOf(barcode, employee.salbariinKhoch);
  if (!bundle) throw new Refusal('Багц олдсонгүй');
  return bundle;
}

/** A new bundle is known from now on, whether or not one is made. */
function register(order: Order, branch: string): void {
  if (!order.baarKodniiKhoch || !order.baarKodniiNer) throw new Refusal('Багцын код, нэр дутуу байна');
  if (bundleOf(order.baarKodniiKhoch, branch))
    throw new Refusal(`"${order.baarKodniiKhoch}" кодтой багц бүртгэлтэй байна`);
  // Goes to the front of the list, which is what lets a failed assembly remove it again with a
  // plain shift.
  bundlesOf(branch).unshift({
    barcode: order.baarKodniiKhoch,
    name: order.baarKodniiNer,
    branch,
    maker: order.baraaniiBulgiinKhoch,
    category: order.baraaniiAngilliinKhoch,
    price: order.une,
    parts: order.zadargaaBaraanuud.map(({ baarKodniiKhoch, too }) => ({
      barcode: baarKodniiKhoch,
      pieces: Number(too),
    })),
    stock: new Map(),
  });
}

export const routes: Record<string, Handler> = {
  /** The warehouses that hold the bundle. */
  'zmstg/fex/btsbuaanaya': (request) =>
    [...known(request, request.body).stock]
      .filter(([, uldegdel]) => uldegdel > 0)
      .map(([aguulakhiinKhoch, uldegdel]) => ({ aguulakhiinKhoch, uldegdel })),

  'zmstg/fex/btsbmkhaya': (request) => {
    const order = request.body as Order;
    const { zadargaaBaraanuud: parts, une, zakhialakhToo: count, khuleenAvakhAguulakhiinKhoch: into } = order;
    const { salbariinKhoch } = request.employee;
    // The price is for one bundle, so the count is left out. Two pieces at 1500 and one at 500
    // need a price of 3500. Comparing at two decimals keeps floating-point remainders from
    // refusing a right price.
    const value = parts.reduce((sum, part) => sum + Number(part.une) * Number(part.too), 0);
    if (parts.length === 0 || value.toFixed(2) !== Number(une).toFixed(2))
      throw new Refusal('Багцын үнэ барааныхаа дүнтэй зөрж байна');
    // Has to come before the lookup below, which would refuse a bundle not yet registered.
    if (order.tuluv === 0) register(order, salbariinKhoch);
    const bundle = known(request, order.baarKodniiKhoch);
    // With the flag at 1 every part comes from the receiving warehouse; otherwise from its own,
    // and from the receiving one if it names none.
    const sources = parts.map(({ baarKodniiKhoch, too, aguulakhiinKhoch }) => ({
      barcode: baarKodniiKhoch,
      pieces: Number(too),
      from: order.khuleenAvakhAguulakhaasGarakhEsekh === 1 ? into : (aguulakhiinKhoch ?? into),
    }));
    if (!assemble(bundle, count, into, sources)) {
      // Takes back the registration made above, so the same code can be ordered again after the
      // refusal.
      if (order.tuluv === 0) bundlesOf(salbariinKhoch).shift();
      throw new Refusal(`"${into}" агуулахад багцын бараа хүрэлцэхгүй байна`);
    }
    // Set only after a successful assembly: a refused order leaves the price of a known bundle as
    // it was.
    bundle.price = une;
    return 'Amjilttai';
  },

  'zmstg/fex/btsbzshkhaya': (request) => {
    const rows = request.body as UnpackRow[];
    // Every row is looked up and checked before the first bundle is taken apart, so one bad row
    // stops the whole request with the stock untouched.
    const found = rows.map((row) => ({ ...row, bundle: known(request, row.baarKodniiKhoch) }));
    if (found.some(({ bundle, aguulakhiinKhoch, too }) => (bundle.stock.get(aguulakhiinKhoch) ?? 0) < too))
      throw new Refusal('Багцын үлдэгдэл хүрэлцэхгүй байна');
    for (const { bundle, aguulakhiinKhoch, too } of found) takeApart(bundle, too, aguulakhiinKhoch);
    return 'Amjilttai';
  },
};
