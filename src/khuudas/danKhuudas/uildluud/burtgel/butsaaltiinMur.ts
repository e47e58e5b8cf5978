import { tooBolgokh, tooKhuvaarilya, tooNemekh } from '#/goods_model/too';
import type { Baraa, Savlagaa, Shaltgaan, Too, Tug } from '#/goods_model/turul';

/** What a row of a return says about its lot, serial or package; `too` counts in the unit of that record. */
interface Zadargaa {
  too?: Too | null;
  duusakhOgnoo?: string | null;
  savlagaanuud?: Savlagaa[] | null;
  tsuvral?: string | null;
  savlagaaniiTsuvral?: string | null;
  savlagaaniiKhoch?: string | null;
  savlagaaniiNer?: string | null;
  khairtsganDakhiToo?: Too | null;
}

/** One row of a return as it is sent for pricing: one lot, serial or package of a goods line, or the whole line. */
export interface ButsaaltiinMur extends Omit<Zadargaa, 'too'> {
  baraaniiKhoch?: string | null;
  baarKodniiNer?: string | null;
  baarKodniiKhoch: string;
  baraaniiAngilliinKhoch?: string | null;
  baraaniiBulgiinKhoch?: string | null;
  nuattaiEsekh?: Tug | null;
  nuatChuluulugdsunEsekh?: Tug | null;
  butsaakhToo?: Too | null;
  butsaasanToo?: Too | null;
  shaltgaanuud?: Shaltgaan[] | null;
  bagtsBaraaEsekh?: Tug | null;
}

function savlagaaniiZadargaa(savlagaa: Savlagaa): Zadargaa[] {
  const ilerkhiilel = {
    savlagaanuud: savlagaa.savlagaanuud,
    savlagaaniiKhoch: savlagaa.khoch,
    savlagaaniiNer: savlagaa.ner,
    khairtsganDakhiToo: savlagaa.khairtsganDakhiToo,
  };
  if (!savlagaa.tsuvraluud?.length) return [{ too: savlagaa.too, tsuvral: null, ...ilerkhiilel }];
  return savlagaa.tsuvraluud.map(({ too, duusakhOgnoo, tsuvral, savlagaaniiTsuvral }) => ({
    too,
    duusakhOgnoo,
    tsuvral,
    savlagaaniiTsuvral,
    ...ilerkhiilel,
  }));
}

const tootoiEsekh = (murnuud?: readonly { too?: Too | null }[] | null): boolean =>
  !!murnuud?.some((mur) => tooBolgokh(mur.too) > 0);

/** By the list that was filled in: goods whose boxes have serials keep the expiry bands of the goods list as well. */
function baraaniiZadargaa({ mushgultuud, tsuvraluud, savlagaanuud, too }: Baraa): Zadargaa[] {
  if (mushgultuud && tootoiEsekh(mushgultuud))
    return mushgultuud.map((m) => ({
      too: m.too,
      duusakhOgnoo: m.duusakhOgnoo,
      savlagaanuud: m.savlagaanuud,
      tsuvral: null,
    }));
  if (tsuvraluud && tootoiEsekh(tsuvraluud))
    return tsuvraluud.map((t) => ({ too: t.too, savlagaanuud: t.savlagaanuud, tsuvral: t.tsuvral }));
  if (savlagaanuud?.length) return savlagaanuud.flatMap(savlagaaniiZadargaa);
  return [{ too, savlagaanuud }];
}

/** Takes the reasons of so many pieces out of those that are left, which change in place. */
function shaltgaanuudAvakh(uldsen: Shaltgaan[], negj: number): Shaltgaan[] {
  const avsan = uldsen.map((mur) => ({ ...mur }));
  tooKhuvaarilya(negj, avsan, (mur) => tooBolgokh(mur.too));
  avsan.forEach(({ too }, i) => {
    uldsen[i]!.too = tooNemekh(uldsen[i]!.too, -tooBolgokh(too));
  });
  return avsan.filter(({ too }) => too !== 0);
}

/** The rows of a goods line that return something, each with the reasons of its own pieces. */
export function butsaaltiinMurnuud(baraa: Baraa): ButsaaltiinMur[] {
  const uldsenShaltgaanuud = baraa.shaltgaanuud?.map((mur) => ({ ...mur }));
  return baraaniiZadargaa(baraa)
    .filter((zadargaa) => tooBolgokh(zadargaa.too) > 0)
    .map(({ too, duusakhOgnoo = null, savlagaanuud, ...busad }) => ({
      baraaniiKhoch: baraa.baraaniiKhoch,
      baarKodniiNer: baraa.baarKodniiBoginoNer,
      baarKodniiKhoch: baraa.baarKodniiKhoch,
      baraaniiAngilliinKhoch: baraa.baraaniiAngilliinKhoch,
      baraaniiBulgiinKhoch: baraa.baraaniiBulgiinKhoch,
      nuattaiEsekh: baraa.nuattaiEsekh,
      nuatChuluulugdsunEsekh: baraa.nuatChuluulugdsunEsekh,
      butsaakhToo: too,
      butsaasanToo: too,
      duusakhOgnoo,
      savlagaanuud,
      shaltgaanuud:
        uldsenShaltgaanuud &&
        shaltgaanuudAvakh(uldsenShaltgaanuud, tooBolgokh(too) * (tooBolgokh(busad.khairtsganDakhiToo) || 1)),
      ...busad,
      bagtsBaraaEsekh: baraa.bagtsBaraaEsekh,
    }));
}
