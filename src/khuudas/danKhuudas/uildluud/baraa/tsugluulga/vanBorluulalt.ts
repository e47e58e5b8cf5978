/** A sale from the van: which window the goods need, and what an allocation to dates or serials does to them. */
import {
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_savBaglaa,
} from '#/goods_model/adilkhan';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import { filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult } from '#/goods_model/khuvaarilalt';
import { savlagaanuudiinNegj, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa, BaraaniiTurul, KhuvaarilsanMur } from '#/goods_model/turul';
import { murOlokh } from './shaltgaan';
import type { TsugluulgiinTuluv } from './turul';

type VanTsonkh =
  /** The whole quantity is allocated to serials or dates. */
  | 'tsuvral'
  | 'duusakhOgnoo'
  /** Split over packages or bands first, each of which may be allocated. */
  | 'savBaglaa'
  | 'duusakhKhugatsaa'
  | 'too';

const VAN_TSONKH: { readonly [T in BaraaniiTurul]?: VanTsonkh } = {
  baraa_engiin: 'too',
  baraa_tsuvral: 'tsuvral',
  baraa_tsuvral_engiin_savBaglaa: 'tsuvral',
  baraa_duusakhOgnoo: 'duusakhOgnoo',
  baraa_duusakhOgnoo_engiin_savBaglaa: 'duusakhOgnoo',
  baraa_duusakhKhugatsaa: 'duusakhKhugatsaa',
  baraa_engiin_savBaglaa: 'savBaglaa',
  baraa_savBaglaa: 'savBaglaa',
  baraa_savBaglaaTsuvraltai: 'savBaglaa',
  baraa_tsuvral_savBaglaa: 'savBaglaa',
  baraa_tsuvral_savBaglaaTsuvraltai: 'savBaglaa',
  baraa_duusakhOgnoo_savBaglaa: 'savBaglaa',
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: 'savBaglaa',
};

/** The stamped kind, or the detailed one of a line without a stamp. */
export const vanBaraaniiTurul = (baraa: Baraa): BaraaniiTurul | '' =>
  baraa.fex_baraaniiTurul ?? baraaniiTurulAvakh_nariivchlal(baraa).baraaniiTurul ?? '';

export function vanTsonkh(baraa: Baraa): VanTsonkh | undefined {
  const turul = vanBaraaniiTurul(baraa);
  return turul ? VAN_TSONKH[turul] : undefined;
}

type Songolt = Pick<TsugluulgiinTuluv, 'songogdsonSavlagaa' | 'songogdsonMushgult'>;

/** Writes an allocated quantity into the line; a package or band that the line does not have changes nothing. */
function tooBichikh(
  mur: Baraa,
  too: number,
  tsonkh: VanTsonkh | undefined,
  { songogdsonSavlagaa, songogdsonMushgult }: Songolt,
): void {
  if (tsonkh === 'savBaglaa') {
    const savlagaa = mur.savlagaanuud?.find(
      (s) => songogdsonSavlagaa && findIndexNukhtsul_savBaglaa(s, songogdsonSavlagaa),
    );
    if (!savlagaa) return;
    savlagaa.too = too;
    mur.too = savlagaanuudiinNegj(mur.savlagaanuud);
  } else if (tsonkh === 'duusakhKhugatsaa') {
    const mushgult = mur.mushgultuud?.find(
      (m) => songogdsonMushgult && findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(m, songogdsonMushgult),
    );
    if (!mushgult) return;
    mushgult.too = too;
    mur.too = tooNiilber(mur.mushgultuud, (m) => m.too);
  } else mur.too = too;
}

/**
 * The state after the allocation dialog: the quantity is in the line, its new rows stand in the place of the old
 * ones. An allocation of nothing adds no line, and one left without a quantity goes.
 */
export function savBaglaaniiDuusakhOgnoogBurtgekhDuudya(
  tuluv: TsugluulgiinTuluv,
  duusakhOgnoonuud: KhuvaarilsanMur[],
): Partial<TsugluulgiinTuluv> {
  const { songogdsonBaraa: baraa, songogdsonMushgult, songogdsonSavlagaa, mushgultiinJagsaalt } = tuluv;
  if (!baraa) return { dialogKharuulakh_duusakhOgnooKhuvaarilakh: false };
  const too = tooNiilber(duusakhOgnoonuud, (mur) => mur.too);

  const jagsaalt = [...tuluv.tsugluulsanBaraa];
  let mur = murOlokh(jagsaalt, baraa);
  if (!mur && too > 0) {
    mur = structuredClone(baraa);
    jagsaalt.push(mur);
  }
  const turul = vanBaraaniiTurul(baraa);
  const tsonkhruuButsakh = turul === 'baraa_savBaglaa' || turul === 'baraa_duusakhKhugatsaa';
  if (mur) {
    tooBichikh(mur, too, vanTsonkh(baraa), tuluv);
    // The window it goes back to decides itself about a line without a quantity.
    if (tooBolgokh(mur.too) === 0 && !tsonkhruuButsakh) jagsaalt.splice(jagsaalt.indexOf(mur), 1);
  }

  const khuuchin = filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult(
    mushgultiinJagsaalt,
    baraa,
    songogdsonMushgult,
    songogdsonSavlagaa,
  );
  return {
    tsugluulsanBaraa: jagsaalt,
    mushgultiinJagsaalt: [
      ...mushgultiinJagsaalt.filter((m) => !khuuchin.includes(m)),
      ...(too > 0 ? duusakhOgnoonuud : []),
    ],
    songogdsonMushgult: null,
    songogdsonSavlagaa: null,
    songogdsonBaraaniiTurul: null,
    dialogKharuulakh_duusakhOgnooKhuvaarilakh: false,
    ...(tsonkhruuButsakh
      ? {
          showSavBaglaa: turul === 'baraa_savBaglaa',
          showDuusakhKhugatsaa: turul === 'baraa_duusakhKhugatsaa',
        }
      : { songogdsonBaraa: null, mushgultiinJagsaalt_Umnukh: null }),
  };
}
