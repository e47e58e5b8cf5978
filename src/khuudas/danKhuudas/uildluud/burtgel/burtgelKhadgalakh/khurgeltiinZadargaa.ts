/** The lots and serials that go with a saved sale. Nothing here changes what the screen holds. */
import {
  findIndexNukhtsul_engiin as ijilBaraa,
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa as ijilMushgult,
} from '#/goods_model/adilkhan';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import { zadgaidOruulakh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { negEsekh, tegEsekh, tooBolgokh } from '#/goods_model/too';
import {
  type Baraa,
  type BaraaniiMushgult,
  type KhuvaarilsanMur,
  type Mushgult,
  type Savlagaa,
  ZADGAI,
} from '#/goods_model/turul';
import type { KhuvaariltaiBarimt } from '#/khevlekh/turul';

const tsuvraltaiMur = (mur: KhuvaarilsanMur): boolean =>
  tegEsekh(mur.duusakhKhugatsaataiEsekh) &&
  (negEsekh(mur.tsuvraltaiEsekh) || !!mur.tsuvral || !!mur.savlagaaniiTsuvral);

/** Of boxes with serials the loose pieces have none: they go as one row of their own. */
function zadgaiMurNemekh(baraa: Baraa, tsuvraluud: KhuvaarilsanMur[]): void {
  if (!tegEsekh(baraa.duusakhKhugatsaataiEsekh) || !baraa.savlagaanuud?.length) return;
  if (baraaniiTurulAvakh_nariivchlal(baraa).baraaniiTurul !== 'baraa_savBaglaaTsuvraltai') return;
  const zadgai = baraa.savlagaanuud.find(({ khoch }) => khoch === ZADGAI.khoch);
  const murnuud = tsuvraluud.filter((mur) => ijilBaraa(mur, baraa));
  if (!zadgai || murnuud.length === 0) return;
  const too = zadgai.gargasanToo;
  const zadgaiMur = murnuud.find(({ khoch }) => khoch === ZADGAI.khoch);
  if (zadgaiMur) zadgaiMur.too = too;
  else
    tsuvraluud.push({
      ...structuredClone(murnuud[0]!),
      too,
      uldegdel: zadgai.ankhniiGargasanToo,
      khairtsganDakhiToo: 1,
      tsuvral: null,
      savlagaaniiTsuvral: null,
      khoch: null,
      savlagaaniiKhoch: null,
      savlagaaniiNer: null,
    });
}

export function zadargaaBeldekh(
  barimt: BarimtiinMedeelel,
  khuvaarilalt: readonly KhuvaarilsanMur[],
): KhuvaariltaiBarimt {
  const murnuud = structuredClone(khuvaarilalt) as KhuvaarilsanMur[];
  const tsuvraluud = murnuud.filter(tsuvraltaiMur);
  for (const baraa of barimt.baraanuud) zadgaiMurNemekh(baraa, tsuvraluud);
  const mushgultuud = murnuud
    .filter((mur) => negEsekh(mur.duusakhKhugatsaataiEsekh))
    .map((mur) => ({
      ...mur,
      savlagaaniiKhoch: mur.khoch,
      ...(mur.mushgult && {
        ekhlekhKhugatsaa: mur.mushgult.ekhlekhKhugatsaa,
        duusakhKhugatsaa: mur.mushgult.duusakhKhugatsaa,
      }),
    }));
  return { barimt, mushgultuud, tsuvraluud };
}

const gargasan = <T extends Savlagaa | BaraaniiMushgult>(mur: T): T => ({
  ...mur,
  gargakhToo: mur.too,
  gargasanToo: mur.too,
  borluulakhToo: 0,
  butsaakhToo: 0,
});

/** A van sale is handed over as it is ordered. */
export const gargasanBaraa = (baraa: Baraa): Baraa => ({
  ...baraa,
  gargakhToo: baraa.too,
  gargasanToo: baraa.too,
  nuurniiZakhialgiinToo: baraa.too,
  uurchlugdsunZakhialgiinToo: baraa.too,
  zakhialsanToo: baraa.too,
  nuurniiUramshuulliinToo: 0,
  uramshuulliinToo: 0,
  uurchlugdsunUramshuulliinToo: 0,
  savlagaanuud: baraa.savlagaanuud?.map(gargasan),
  mushgultuud: baraa.mushgultuud?.map((mushgult) => ({
    ...gargasan(mushgult),
    savlagaanuud: mushgult.savlagaanuud?.map(gargasan),
  })),
});

/** A lot that was not split over packages lies loose: the packages of its band count the other lots too. */
function lotiinSavlagaanuud({ savlagaanuud, too }: Mushgult, mushgult: BaraaniiMushgult) {
  if (savlagaanuud || !mushgult.savlagaanuud) return savlagaanuud;
  const khuulbar = structuredClone(mushgult.savlagaanuud);
  zadgaidOruulakh(khuulbar, tooBolgokh(too));
  return khuulbar;
}

/**
 * A storekeeper's direct sale names the very lots that the cart chose in each band; the server has priced the bands.
 * @param tsugluulsan the lines as they were collected
 */
export function mushgultuudZadlakh(baraanuud: readonly Baraa[], tsugluulsan: readonly Baraa[]): Baraa[] {
  return baraanuud.map((baraa) => {
    const mushgultuud = tsugluulsan.find((each) => ijilBaraa(baraa, each))?.mushgultuud ?? [];
    if (!mushgultuud.some((mushgult) => mushgult.mushgultuud)) return baraa;
    const unetei = (mushgult: BaraaniiMushgult) =>
      baraa.mushgultuud?.find((each) => ijilMushgult(each, mushgult))?.khyamdarsanUne;
    return {
      ...baraa,
      mushgultuud: mushgultuud.flatMap(({ mushgultuud: lotuud, ...mushgult }) =>
        (lotuud ?? [])
          .filter(({ too }) => tooBolgokh(too) !== 0)
          .map((lot) => ({
            ...structuredClone(mushgult),
            too: lot.too,
            duusakhOgnoo: lot.duusakhOgnoo,
            uldegdel: lot.uldegdel,
            savlagaanuud: lotiinSavlagaanuud(lot, mushgult),
            khyamdarsanUne: unetei(mushgult) ?? lot.khyamdarsanUne,
          })),
      ),
    };
  });
}
