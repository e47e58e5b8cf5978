/**
 * Three readings of what kind of goods a line is. They disagree on purpose: each caller has its own, and a kind
 * stamped on the line (`fex_baraaniiTurul`) wins where the caller says so. An absent flag is not 0, and an
 * absent package list is not an empty one, only for the flag-only reading.
 */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import { negEsekh, tegEsekh } from './too';
import type { Baraa, BaraaniiTurul } from './turul';

type Murnuud = readonly unknown[] | null | undefined;

const baival = (murnuud: Murnuud): boolean => murnuud != null && murnuud.length > 0;

const tsuvraltaiSavlagaatai = (baraa: Baraa): boolean =>
  !!baraa.savlagaanuud?.some((s) => negEsekh(s.tsuvraltaiEsekh));

const uldegdelteiSavlagaatai = (baraa: Baraa): boolean =>
  !!baraa.savlagaanuud?.some((s) => negEsekh(s.uldegdelKhutlukhEsekh));

const savlagaataiMushgulttei = (baraa: Baraa): boolean =>
  !!baraa.mushgultuud?.some((m) => baival(m.savlagaanuud));

/** Chooses by the packages: some with box serials, else some with a balance of their own, else neither. */
function savlagaagaar(
  baraa: Baraa,
  tsuvraltai: BaraaniiTurul,
  uldegdeltei: BaraaniiTurul,
  engiin: BaraaniiTurul,
): BaraaniiTurul {
  if (tsuvraltaiSavlagaatai(baraa)) return tsuvraltai;
  return uldegdelteiSavlagaatai(baraa) ? uldegdeltei : engiin;
}

const mushgultuudeer = (baraa: Baraa): BaraaniiTurul =>
  savlagaataiMushgulttei(baraa) ? 'baraa_duusakhKhugatsaa_savBaglaa' : 'baraa_duusakhKhugatsaa';

const khtEsekh = (): boolean => tuluvAvya().khandakhErkh?.buleg === 'KhudaldaaniiTuluulugch';

/** Knows expiry and packages only; "" when the line fits no kind. */
function undsenTurul(baraa: Baraa): BaraaniiTurul | '' {
  const khugatsaatai = negEsekh(baraa.duusakhKhugatsaataiEsekh);
  const khugatsaagui = tegEsekh(baraa.duusakhKhugatsaataiEsekh);
  const savlagaatai = baival(baraa.savlagaanuud);
  const mushgulttei = baival(baraa.mushgultuud);

  if (khugatsaagui && savlagaatai) return 'baraa_engiin_savBaglaa';
  if (!savlagaatai && !mushgulttei) return khugatsaatai ? 'baraa_duusakhOgnoo' : 'baraa_engiin';
  if (!khugatsaatai) return '';
  if (!mushgulttei) return 'baraa_savBaglaa';
  if (savlagaatai && khtEsekh()) return 'baraa_duusakhKhugatsaa_savBaglaa';
  return mushgultuudeer(baraa);
}

/** Knows serials and box serials too. */
function nariivchilsanTurul(baraa: Baraa): BaraaniiTurul {
  const tsuvralgui = baraa.tsuvraltaiEsekh == null || tegEsekh(baraa.tsuvraltaiEsekh);
  const savlagaatai = baival(baraa.savlagaanuud);

  if (tegEsekh(baraa.duusakhKhugatsaataiEsekh)) {
    if (tsuvralgui) {
      if (baival(baraa.tsuvraluud)) return 'baraa_tsuvral';
      if (!savlagaatai) return 'baraa_engiin';
      return savlagaagaar(baraa, 'baraa_savBaglaaTsuvraltai', 'baraa_savBaglaa', 'baraa_engiin_savBaglaa');
    }
    if (!negEsekh(baraa.tsuvraltaiEsekh)) return 'baraa_engiin';
    if (!savlagaatai) return 'baraa_tsuvral';
    return savlagaagaar(
      baraa,
      'baraa_tsuvral_savBaglaaTsuvraltai',
      'baraa_tsuvral_savBaglaa',
      'baraa_tsuvral',
    );
  }
  if (!tsuvralgui || !negEsekh(baraa.duusakhKhugatsaataiEsekh)) return 'baraa_engiin';

  const mushgulttei = baival(baraa.mushgultuud);
  if (!savlagaatai) return mushgulttei ? mushgultuudeer(baraa) : 'baraa_duusakhOgnoo';
  if (mushgulttei && khtEsekh()) return 'baraa_duusakhKhugatsaa_savBaglaa';
  if (tsuvraltaiSavlagaatai(baraa)) return 'baraa_duusakhOgnoo_savBaglaaTsuvraltai';
  if (!mushgulttei)
    return tuluvAvya().songogdsonTsesniiNer === tsesniiKhoch.ZAKHIALGA_KHURGEKH
      ? 'baraa_savBaglaa'
      : 'baraa_duusakhKhugatsaa_savBaglaa';
  if (savlagaataiMushgulttei(baraa)) return 'baraa_duusakhKhugatsaa_savBaglaa';
  return uldegdelteiSavlagaatai(baraa) ? 'baraa_duusakhOgnoo_savBaglaa' : 'baraa_duusakhKhugatsaa';
}

/** Reads the three tracking flags and the packages; lots and serials play no part. */
function tugaarTurul(baraa: Baraa): BaraaniiTurul {
  if (negEsekh(baraa.savlagaaTsuvraltaiEsekh)) return 'baraa_tsuvral';

  const khugatsaatai = negEsekh(baraa.duusakhKhugatsaataiEsekh);
  const tsuvraltai = negEsekh(baraa.tsuvraltaiEsekh);
  const tugtei = khugatsaatai || tegEsekh(baraa.duusakhKhugatsaataiEsekh);
  const tsuvraliinTugtei = tsuvraltai || tegEsekh(baraa.tsuvraltaiEsekh);
  if (!tugtei || !tsuvraliinTugtei || (khugatsaatai && tsuvraltai)) return 'baraa_engiin';

  if (baraa.savlagaanuud == null) {
    if (khugatsaatai) return 'baraa_duusakhOgnoo';
    return tsuvraltai ? 'baraa_tsuvral' : 'baraa_engiin';
  }
  if (baraa.savlagaanuud.length === 0) return 'baraa_engiin';
  if (khugatsaatai)
    return savlagaagaar(
      baraa,
      'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
      'baraa_duusakhOgnoo_savBaglaa',
      'baraa_duusakhOgnoo_engiin_savBaglaa',
    );
  if (tsuvraltai)
    return savlagaagaar(
      baraa,
      'baraa_tsuvral_savBaglaaTsuvraltai',
      'baraa_tsuvral_savBaglaa',
      'baraa_tsuvral_engiin_savBaglaa',
    );
  return savlagaagaar(baraa, 'baraa_savBaglaaTsuvraltai', 'baraa_savBaglaa', 'baraa_engiin_savBaglaa');
}

type Angilagch<T> = {
  (baraa: Baraa): { baraaniiTurul: T };
  (baraa: Baraa | null | undefined): { baraaniiTurul: T } | null;
};

const angilagch = <T>(turul: (baraa: Baraa) => T): Angilagch<T> =>
  ((baraa: Baraa | null | undefined) => (baraa ? { baraaniiTurul: turul(baraa) } : null)) as Angilagch<T>;

/** The coarse classifier. */
export const baraaniiTurulAvakh = angilagch(undsenTurul);
/** The detailed classifier. */
export const baraaniiTurulAvakh_nariivchlal = angilagch(nariivchilsanTurul);
/** The flag-only classifier. */
export const baraaniiTurulAvakh_nariivchlal_pro = angilagch(tugaarTurul);
