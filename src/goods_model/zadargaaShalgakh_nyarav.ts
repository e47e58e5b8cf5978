/** Whether the storekeeper's breakdown of a goods line adds up to the quantity decided for it. */
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import { baraaniiTurulAvakh, baraaniiTurulAvakh_nariivchlal } from './baraaniiTurul';
import { negEsekh, savlagaanuudiinNegj, tegEsekh, tooBolgokh, tooNiilber } from './too';
import type { Baraa, BaraaniiTurul, Savlagaa, Too, TuruliinKhoch } from './turul';
import { chuluuteiOruulgaEsekh } from './zadargaa/buleg';
import { uldegdeldNemekhTooShalgakh, uldegdelKhasagdsanShalgakh, zadgaiEsekh } from './zadargaa/uldegdel';

type Khoch = TuruliinKhoch | (string & {}) | null;

interface Shalgakh {
  /** The line, or one of its dates. */
  baraa: Pick<Baraa, 'savlagaanuud' | 'mushgultuud' | 'tsuvraluud'>;
  /** The decided quantity, in pieces. */
  too: number;
  /** Goods being received are not short of balance. */
  avakhEsekh: boolean;
}
type Durem = (shalgakh: Shalgakh) => boolean;

const ugui: Durem = () => false;
const urgelj: Durem = () => true;

const savlagaagaar: Durem = ({ baraa, too }) =>
  !!baraa.savlagaanuud?.length && savlagaanuudiinNegj(baraa.savlagaanuud) === too;
const mushgulteer: Durem = ({ baraa, too }) =>
  !!baraa.mushgultuud?.length && tooNiilber(baraa.mushgultuud, (m) => m.too) === too;
const tsuvralaar: Durem = ({ baraa, too }) =>
  !!baraa.tsuvraluud?.length && tooNiilber(baraa.tsuvraluud, (t) => t.too) === too;

function uldegdelDutuu(savlagaa: Savlagaa): boolean {
  const uldegdel = savlagaa.uldegdel ?? savlagaa.bolomjitUldegdel;
  const zadalsan = uldegdeldNemekhTooShalgakh(savlagaa) - uldegdelKhasagdsanShalgakh(savlagaa);
  return uldegdel != null && tooBolgokh(uldegdel) + zadalsan < tooBolgokh(savlagaa.too);
}

interface DotorkhJagsaalt {
  /** What the boxes of a package are broken down into. */
  jagsaalt: 'mushgultuud' | 'tsuvraluud';
  /** Packages whose entered boxes must be broken down to the last one. */
  zaaval: (savlagaa: Savlagaa) => boolean;
  /** Ordered packages that may go without a list that adds up. */
  jagsaaltguiBaij: (savlagaa: Savlagaa) => boolean;
  uldegdelShalgakh: 'urgelj' | 'avakhaasBusad' | 'ugui';
}

/** The packages add up to the line, and what lies under each package adds up to its boxes. */
const savlagaaDotroor =
  ({ jagsaalt, zaaval, jagsaaltguiBaij, uldegdelShalgakh }: DotorkhJagsaalt): Durem =>
  (shalgakh) => {
    if (!savlagaagaar(shalgakh)) return false;
    const uldegdeleer =
      uldegdelShalgakh === 'urgelj' || (uldegdelShalgakh === 'avakhaasBusad' && !shalgakh.avakhEsekh);
    return shalgakh.baraa.savlagaanuud!.every((savlagaa) => {
      if (uldegdeleer && uldegdelDutuu(savlagaa)) return false;
      const murnuud: readonly { too?: Too | null }[] | null | undefined = savlagaa[jagsaalt];
      const too = tooBolgokh(savlagaa.too);
      const taarsan = tooNiilber(murnuud, (mur) => mur.too) === too;
      if (too > 0 && zaaval(savlagaa) && !taarsan) return false;
      if (tooBolgokh(savlagaa.zakhialsanToo) <= 0) return true;
      return (!!murnuud && taarsan) || jagsaaltguiBaij(savlagaa);
    });
  };

const uldegdelteiEsekh = (savlagaa: Savlagaa): boolean => negEsekh(savlagaa.uldegdelKhutlukhEsekh);
const tsuvraltaiEsekh = (savlagaa: Savlagaa): boolean => negEsekh(savlagaa.tsuvraltaiEsekh);
const bugd = (): boolean => true;
const negChUgui = (): boolean => false;
const jagsaaltguiZadgai =
  (jagsaalt: DotorkhJagsaalt['jagsaalt']) =>
  (savlagaa: Savlagaa): boolean =>
    !savlagaa[jagsaalt] && zadgaiEsekh(savlagaa);

const mushgulttei = savlagaaDotroor({
  jagsaalt: 'mushgultuud',
  zaaval: uldegdelteiEsekh,
  jagsaaltguiBaij: jagsaaltguiZadgai('mushgultuud'),
  uldegdelShalgakh: 'urgelj',
});
const ognootoi = savlagaaDotroor({
  jagsaalt: 'mushgultuud',
  zaaval: bugd,
  jagsaaltguiBaij: negChUgui,
  uldegdelShalgakh: 'avakhaasBusad',
});
const zakhialsan = savlagaaDotroor({
  jagsaalt: 'mushgultuud',
  zaaval: negChUgui,
  jagsaaltguiBaij: negChUgui,
  uldegdelShalgakh: 'ugui',
});
const tsuvraltai = (jagsaaltguiBaij: DotorkhJagsaalt['jagsaaltguiBaij']): Durem =>
  savlagaaDotroor({
    jagsaalt: 'tsuvraluud',
    zaaval: tsuvraltaiEsekh,
    jagsaaltguiBaij,
    uldegdelShalgakh: 'avakhaasBusad',
  });
const tsuvraltaiZadgaigaasBusad = tsuvraltai(jagsaaltguiZadgai('tsuvraluud'));
/** Only boxes have serials here: the server's list for loose pieces is empty, or there is none. */
const zuvkhunKhairtsagTsuvraltai = tsuvraltai(({ tsuvraluud }) => !tsuvraluud?.length);

/** A direct sale asks for the dates of each expiry band; elsewhere a band is typed as a whole. */
const mushgultZadlakhEsekh = (): boolean =>
  tuluvAvya().songogdsonTsesniiNer === tsesniiKhoch.SHUUD_BORLUULALT;

/**
 * A new document breaks dated goods down the other way round: by date, and each date into its packages. Goods with
 * expiry bands have their dates under the bands.
 */
const ognoogoor =
  (savlagaanuudaar: Durem): Durem =>
  (shalgakh) =>
    mushgulteer(shalgakh) &&
    shalgakh.baraa.mushgultuud!.every((baraa) => {
      const mushgult = { ...shalgakh, baraa, too: tooBolgokh(baraa.too) };
      return (
        mushgult.too === 0 ||
        savlagaanuudaar(mushgult) ||
        ognoogoor(savlagaanuudaar)(mushgult) ||
        (baraa.duusakhKhugatsaa != null && !baraa.mushgultuud?.length && !mushgultZadlakhEsekh())
      );
    });
const alineer =
  (...durmuud: Durem[]): Durem =>
  (shalgakh) =>
    durmuud.some((durem) => durem(shalgakh));

/** When a line is complete, by its kind: for the detailed, the stamped-kind and the coarse check. */
const DUREM: Record<BaraaniiTurul, readonly [nariivchlal: Durem, pro: Durem, undsen: Durem]> = {
  baraa_engiin: [ugui, urgelj, ugui],
  baraa_engiin_savBaglaa: [savlagaagaar, savlagaagaar, savlagaagaar],
  baraa_savBaglaa: [savlagaagaar, savlagaagaar, zakhialsan],
  baraa_savBaglaaTsuvraltai: [zuvkhunKhairtsagTsuvraltai, zuvkhunKhairtsagTsuvraltai, ugui],
  baraa_tsuvral: [tsuvralaar, tsuvralaar, ugui],
  baraa_tsuvral_engiin_savBaglaa: [ugui, ugui, ugui],
  baraa_tsuvral_savBaglaa: [tsuvraltai(negChUgui), tsuvraltai(negChUgui), ugui],
  baraa_tsuvral_savBaglaaTsuvraltai: [tsuvraltaiZadgaigaasBusad, tsuvraltaiZadgaigaasBusad, ugui],
  baraa_duusakhOgnoo: [mushgulteer, mushgulteer, mushgulteer],
  baraa_duusakhOgnoo_engiin_savBaglaa: [ugui, ugui, ugui],
  baraa_duusakhOgnoo_savBaglaa: [ugui, ognootoi, ugui],
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: [
    alineer(tsuvraltaiZadgaigaasBusad, ognoogoor(tsuvraltaiZadgaigaasBusad)),
    tsuvraltaiZadgaigaasBusad,
    ugui,
  ],
  baraa_duusakhKhugatsaa: [mushgulteer, ugui, mushgulteer],
  baraa_duusakhKhugatsaa_savBaglaa: [alineer(mushgulttei, ognoogoor(savlagaagaar)), mushgulttei, ugui],
};

const shiidverlesenToo = (baraa: Baraa, turuliinKhoch?: Khoch): Too | null | undefined =>
  turuliinKhoch === 'ShiljiltKhudulguunAvakh' ? baraa.avsanToo : (baraa.gargasanToo ?? baraa.too);

/** Goods that cannot be had need no breakdown. Those of an opened bundle come in, whatever there is of them. */
const zadlakhYumgui = (mur: Baraa, too: Too | null | undefined, turuliinKhoch?: Khoch): boolean =>
  turuliinKhoch === 'BagtsZadlakhKhuselt'
    ? tegEsekh(too)
    : (tegEsekh(too) && tegEsekh(mur.uldegdel)) || tegEsekh(mur.bolomjitUldegdel);

/** The detailed check: `baraa` is the line to check, `mur` the goods row it belongs to. */
export function zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav(
  mur: Baraa,
  baraa?: Baraa | null,
  turuliinKhoch?: Khoch,
): { baraaniiTurul: BaraaniiTurul; dunTaarsan: boolean } {
  const { baraaniiTurul } = baraaniiTurulAvakh_nariivchlal(mur);
  const too = baraa && shiidverlesenToo(baraa, turuliinKhoch);
  const avakhEsekh = turuliinKhoch === 'ShiljiltKhudulguunAvakh' || chuluuteiOruulgaEsekh(turuliinKhoch);
  const dunTaarsan =
    zadlakhYumgui(mur, too, turuliinKhoch) ||
    (!!baraa && DUREM[baraaniiTurul][0]({ baraa, too: tooBolgokh(too), avakhEsekh }));
  return { baraaniiTurul, dunTaarsan };
}

/** The same for a line that is its own goods row, by the kind stamped on it. */
export function zadargaaBuglugdujDunTentssenEsekhShalguur_Nyarav_pro(
  baraa: Baraa,
  turuliinKhoch?: Khoch,
): { dunTaarsan: boolean } {
  const too = shiidverlesenToo(baraa, turuliinKhoch);
  const durem = baraa.fex_baraaniiTurul ? DUREM[baraa.fex_baraaniiTurul][1] : ugui;
  const avakhEsekh = turuliinKhoch === 'ShiljiltKhudulguunAvakh';
  return {
    dunTaarsan:
      zadlakhYumgui(baraa, too, turuliinKhoch) || durem({ baraa, too: tooBolgokh(too), avakhEsekh }),
  };
}

/** The coarse check. */
export function baraaniiMushgultSavBaglaaBuglugdujDunTentssenEsekhShalguur_Nyarav(
  mur: Baraa,
  baraa?: Baraa | null,
): { baraaniiTurul: BaraaniiTurul | ''; dunTaarsan: boolean } {
  const { baraaniiTurul } = baraaniiTurulAvakh(mur);
  const too = baraa?.gargasanToo;
  const durem = baraaniiTurul ? DUREM[baraaniiTurul][2] : ugui;
  const dunTaarsan =
    zadlakhYumgui(mur, too) || (!!baraa && durem({ baraa, too: tooBolgokh(too), avakhEsekh: false }));
  return { baraaniiTurul, dunTaarsan };
}
