/** What the goods row of lists and carts shows. */

import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { formatNumber } from '#/khuudas/bureldekhuunKheseg';
import { kheviinZasakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { MuriinZuragNer } from '#/zurag/muriinZurag';
import { baraaniiIconuud } from '../muriinIcon';
import { baraaniiTovchnuud, type MuriinTovch, ustgakhTovchnuud } from '../tovchnuud';
import type { BaraaniiMurProps } from '../turul';
import { khugatsaaniiText } from '../zuraas';
import {
  bagtsEsekh,
  butsaaltEsekh,
  nyaraviinShuudUildelEsekh,
  type Orchin,
  shuudUildelEsekh,
  taarsanMur,
  tugeegcheesAguulakhEsekh,
} from './orchin';

/**
 * Buttons and bell hang on the price: a row whose `une` is null shows neither of them.
 */
export interface MuriinUne {
  khelber: 'engiin' | 'zasakh' | 'urtug';
  /** Under the name, not under the picture. */
  nerniiDoor: boolean;
  /**
   * May be empty while the price still shows, for example when no actions are allowed.
   */
  tovchnuud: MuriinTovch[];
  /** The bell of goods with a suggested quantity. */
  khonkh: Extract<MuriinZuragNer, `khonkh_${string}`> | null;
}

/**
 * Everything is decided before drawing, and null or false leaves the part out. `negjUne` is the
 * exception: it is filled in, with 0 if need be, even when `une` is null.
 */
export interface MuriinKharagdats {
  iconuud: MuriinZuragNer[];
  /** `too` is null where the stock must be asked for first. */
  uldegdel: { too: string | null } | null;
  /**
   * Given only for the operation `BARAA_AVAKH_KHUSELT`. A known 0 is shown; only a missing value
   * hides it.
   */
  uuriinUldegdel: string | null;
  une: MuriinUne | null;
  /** The price that can be changed, and what the user made of it. */
  negjUne: Too;
  /**
   * Taken from the collected line, and only with `sags` set.
   */
  uurchilsunUne: Too | null;
  /** Null hides the badge. */
  too: Too | null;
  aguulakhSongokhEsekh: boolean;
  khugatsaaEsekh: boolean;
  /** The tick box that takes goods without a quantity; `index` is their place in the collected list, or -1. */
  shuudSongokh: { songogdson: boolean; index: number } | null;
  urtug: string | null;
  magadlal: { zakhialakh: Too; butsaakh: Too; tokhiromjtoi: string } | null;
}

const { ZAKHIALGA_AVAKH, BAGTS_ZAKHIALAKH, BAGTS_BARAANII_JAGSAALT, BUSAD_ORLOGO, BUSAD_ZARLAGA } =
  tsesniiKhoch;

/**
 * The part that depends on the operation. `uldegdel: true` merely permits the stock, and
 * `uldegdelKharuulakh` can still withhold it; buttons and bell are added in `muriinKharagdats`.
 */
interface UildliinTokhirgoo {
  uldegdel: boolean;
  une: Omit<MuriinUne, 'tovchnuud' | 'khonkh'> | null;
}

/**
 * Shared between rows, so it is spread into a new object wherever something is changed or added.
 */
const ENGIIN = { khelber: 'engiin', nerniiDoor: false } as const;

/** Whether the stock shows, and how and where the price does, by operation. */
function uildliinTokhirgoo(props: BaraaniiMurProps, orchin: Orchin): UildliinTokhirgoo {
  const { ugugdul, undsenUildluud, sags, ajillakhGorim } = props;
  // Returns are settled before the switch, so none of its cases has to consider them. The stock
  // never shows, and the price moves under the name unless `sags` is set.
  if (butsaaltEsekh(orchin))
    return { uldegdel: false, une: ugugdul.negjUneKharuulakhgui ? null : { ...ENGIIN, nerniiDoor: !sags } };
  switch (orchin.uildel) {
    case ZAKHIALGA_AVAKH:
      // Other roles taking an order leave the switch and get the general rule at the end.
      if (sanalBolgokhUildelEsekh(orchin))
        return { uldegdel: ugugdul.turliinKhoch !== 'Uildverledeg_buteegdekhuun', une: ENGIIN };
      break;
    case BAGTS_ZAKHIALAKH:
    case BUSAD_ORLOGO: {
      // Both conditions are needed: with `sags` but in the mode 'batlakh', the price is in its
      // 'engiin' form again.
      const zasakhEsekh = sags && kheviinZasakhGorimEsekh(ajillakhGorim);
      return { uldegdel: true, une: { khelber: zasakhEsekh ? 'zasakh' : 'engiin', nerniiDoor: false } };
    }
    case BAGTS_BARAANII_JAGSAALT:
      return { uldegdel: false, une: { khelber: 'zasakh', nerniiDoor: true } };
    case tsesniiKhoch.KHANGAMJ_AVAKH_KHUSELT:
      return { uldegdel: true, une: { khelber: 'urtug', nerniiDoor: false } };
    case BUSAD_ZARLAGA:
    case tsesniiKhoch.KHUDULGUUN:
      return { uldegdel: true, une: orchin.khangamjEsekh ? null : ENGIIN };
    case tsesniiKhoch.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH:
      return { uldegdel: false, une: ENGIIN };
  }
  // The general rule for whatever returned nothing above. The group must be exactly 'Tugeegch', so
  // 'AmbaariinTugeegch' does see the stock. A 'Tugeegch' sees it only while bringing goods back to
  // the warehouse.
  const tugeegchEsekh = undsenUildluud.ajillakhBuleg === 'Tugeegch';
  return { uldegdel: !tugeegchEsekh || tugeegcheesAguulakhEsekh(orchin, undsenUildluud), une: ENGIIN };
}

/** Sales representatives taking an order see which goods have a suggested quantity. */
const sanalBolgokhUildelEsekh = ({ buleg, uildel }: Orchin): boolean =>
  buleg === 'KhudaldaaniiTuluulugch' && uildel === ZAKHIALGA_AVAKH;

/**
 * Values other than 1 to 4, a missing one included, give no bell.
 */
function khonkh({ sanalBolgokhEsekh }: Baraa, orchin: Orchin): MuriinUne['khonkh'] {
  if (!sanalBolgokhUildelEsekh(orchin)) return null;
  const utga = tooBolgokh(sanalBolgokhEsekh);
  if (utga === 2 || utga === 4) return 'khonkh_nogoon';
  return utga === 1 || utga === 3 ? 'khonkh_ulaan' : null;
}

/**
 * Called only when the operation permits a stock. The order of the checks matters: a zero in the
 * mode 'zasakh' has to be caught before the later steps would format it as '0'.
 */
function uldegdelKharuulakh(
  { ugugdul, ajillakhGorim }: BaraaniiMurProps,
  tsugluulsan: Baraa | undefined,
  orchin: Orchin,
): MuriinKharagdats['uldegdel'] {
  const { bolomjitUldegdel } = ugugdul;
  if (ajillakhGorim === 'zasakh' && tegEsekh(bolomjitUldegdel)) return { too: null };
  // Beyond the modes that `kheviinZasakhGorimEsekh` accepts, only 'ilgeekh' shows a stock;
  // 'batlakh', for instance, gives null.
  if (!kheviinZasakhGorimEsekh(ajillakhGorim) && ajillakhGorim !== 'ilgeekh') return null;
  if (orchin.buleg === 'ZakhialgiinBorluulagch' && tsugluulsan)
    return { too: formatNumber(tsugluulsan.bolomjitUldegdel ?? 0) };
  const too = tooBolgokh(bolomjitUldegdel);
  // A negative balance is raised to 0 for the operations without an order: -3 becomes '0' in
  // `BUSAD_ORLOGO` but stays '-3' in `KHUDULGUUN`.
  return { too: formatNumber(shuudUildelEsekh(orchin) ? Math.max(too, 0) : too) };
}

/**
 * The first matching case wins. `uurchlugdsun` is the collected line that matches by barcode and
 * band, so a band is judged against its own line and not against another band of the same goods.
 */
function iconuud(
  { ugugdul: baraa, undsenUildluud }: BaraaniiMurProps,
  uurchlugdsun: Baraa | undefined,
  orchin: Orchin,
): MuriinZuragNer[] {
  if (orchin.buleg === 'ZakhialgiinBorluulagch' && !undsenUildluud.uramshuulliinBaraanuudEsekh) return [];
  if (bagtsEsekh(orchin)) return [];
  const gorim = 'dundiinShalguur_nariivchlal_dunTentsekh';
  if (butsaaltEsekh(orchin)) return baraaniiIconuud({ baraa, gorim, uurchlugdsun, butsaaltEsekh: true });
  if (undsenUildluud.duusakhKhugatsaataiBaraaniiMushgultKharuulakhEsekh)
    return baraaniiIconuud({
      baraa,
      gorim: 'dundiinShalguur_tavanTurul',
      uurchlugdsun,
      khyamdralEsekh: true,
    });
  // Only here do the allocation rows reach the icons, which then tell how much of the collected
  // quantity has dates or serials.
  if (orchin.uildel === tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG)
    return baraaniiIconuud({
      baraa,
      gorim,
      uurchlugdsun,
      mushgultiinJagsaalt: undsenUildluud.mushgultiinJagsaalt,
    });
  // These operations compare the breakdown with the collected line, which gives red or green. The
  // rest use the plain mode without that line, and so `KHUDULGUUN` shows an uncoloured 'package'.
  const zadlakhEsekh =
    nyaraviinShuudUildelEsekh(orchin, undsenUildluud) ||
    tugeegcheesAguulakhEsekh(orchin, undsenUildluud) ||
    orchin.uildel === tsesniiKhoch.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH;
  return baraaniiIconuud(
    zadlakhEsekh ? { baraa, gorim, uurchlugdsun } : { baraa, gorim: 'dundiinShalguur_engiin' },
  );
}

/**
 * Needs the group 'AguulakhiinNyarav', one of three operations and a value above 0; a missing or
 * zero `urtug` gives null rather than '0'.
 */
function urtug({ ugugdul, undsenUildluud }: BaraaniiMurProps, { uildel }: Orchin): string | null {
  const nyaravEsekh = undsenUildluud.ajillakhBuleg === 'AguulakhiinNyarav';
  const uildelEsekh = [BUSAD_ORLOGO, BUSAD_ZARLAGA, tsesniiKhoch.KHUDULGUUN].some((ner) => ner === uildel);
  return nyaravEsekh && uildelEsekh && tooBolgokh(ugugdul.urtug) > 0 ? formatNumber(ugugdul.urtug) : null;
}

/**
 * One positive value among the three is enough to show the block, and the missing ones are then
 * filled in as 0. With only `zakhialakhMagadlal` at 60, the result holds 60, 0 and '0'.
 */
function magadlal({ ugugdul, undsenUildluud }: BaraaniiMurProps): MuriinKharagdats['magadlal'] {
  const { zakhialakhMagadlal, butsaakhMagadlal, zakhialakhBolomjitToo } = ugugdul;
  const baigaa = [zakhialakhMagadlal, butsaakhMagadlal, zakhialakhBolomjitToo].some(
    (too) => tooBolgokh(too) > 0,
  );
  if (!undsenUildluud.magadlalEsekh || !baigaa) return null;
  return {
    zakhialakh: zakhialakhMagadlal ?? 0,
    butsaakh: butsaakhMagadlal ?? 0,
    tokhiromjtoi: formatNumber(zakhialakhBolomjitToo ?? 0),
  };
}

/** `props.ajillakhGorim` must be given; "kheviin" is the usual one. */
export function muriinKharagdats(props: BaraaniiMurProps, orchin: Orchin): MuriinKharagdats {
  const { ugugdul, undsenUildluud, sags, ajillakhGorim } = props;
  const { tsugluulsanBaraa } = undsenUildluud;
  const tugeegchees = tugeegcheesAguulakhEsekh(orchin, undsenUildluud);
  // Matches by barcode and band, unlike the lookup by barcode alone below. The two may give
  // different lines when goods are collected in several bands.
  const taarsan = taarsanMur(ugugdul, undsenUildluud);
  // The quantity is that of the goods, whatever band the collected line stands for; goods on their way back to
  // the warehouse are listed band by band.
  const tsugluulsan = tugeegchees
    ? taarsan
    : tsugluulsanBaraa.find((mur) => mur.baarKodniiKhoch === ugugdul.baarKodniiKhoch);

  // These rows start from the goods' own quantity until a line is collected; elsewhere an
  // uncollected row counts as 0. Once there is a line, its quantity counts, and a missing one is 0
  // with no return to that of the goods.
  const uuriinToogoorEkhlekh =
    bagtsEsekh(orchin) || tugeegchees || nyaraviinShuudUildelEsekh(orchin, undsenUildluud);
  const too = (tsugluulsan ?? (uuriinToogoorEkhlekh ? ugugdul : null))?.too ?? 0;
  // Converted before comparing, because quantities may be strings: '0.0000' is zero as well.
  const toogui = tooBolgokh(too) === 0;
  const tooKharuulakhEsekh =
    undsenUildluud.barimtiinSuuldKhiigdsenUildel === 'Amjilttai' ||
    tooBolgokh(too) > 0 ||
    (toogui && tsugluulsan?.shuudSongokh === true);

  const { uldegdel, une } = uildliinTokhirgoo(props, orchin);
  // `BAGTS_BARAANII_JAGSAALT` keeps the ordinary buttons although `bagtsEsekh` covers it too.
  const tovchnuudOlokh =
    butsaaltEsekh(orchin) || orchin.uildel === BAGTS_ZAKHIALAKH ? ustgakhTovchnuud : baraaniiTovchnuud;
  // Compared with `false` strictly, so an unset `khuleenAvakhAguulakhaasGarakhEsekh` does not
  // offer the choice.
  const aguulakhSongokhEsekh =
    bagtsEsekh(orchin) && !!sags && undsenUildluud.khuleenAvakhAguulakhaasGarakhEsekh === false;

  // Icons and buttons go by the line of the exact band, while stock, quantity and prices go by
  // `tsugluulsan`. The tick box appears only at quantity 0 and only for the operation itself, not
  // for a document that counts as a return through its `turuliinKhoch`. Its `index` is found by
  // identity, which works because the line comes from that same array and is not a copy.
  return {
    iconuud: iconuud(props, taarsan, orchin),
    uldegdel: uldegdel ? uldegdelKharuulakh(props, tsugluulsan, orchin) : null,
    uuriinUldegdel:
      orchin.uildel === tsesniiKhoch.BARAA_AVAKH_KHUSELT && ugugdul.uuriinUldegdel != null
        ? formatNumber(ugugdul.uuriinUldegdel)
        : null,
    une: une && {
      ...une,
      tovchnuud: tovchnuudOlokh({
        baraa: ugugdul,
        zuvshuurugdsunUildluud: props.jagsaaltiinZuvshuurugdsunUildluud,
        ajillakhGorim,
        uurchlugdsun: taarsan,
      }),
      khonkh: khonkh(ugugdul, orchin),
    },
    negjUne: (tsugluulsan ?? ugugdul).negjUne ?? 0,
    uurchilsunUne: (sags ? tsugluulsan?.uurchilsunUne : null) ?? null,
    too: tooKharuulakhEsekh ? too : null,
    aguulakhSongokhEsekh,
    khugatsaaEsekh: !aguulakhSongokhEsekh && tugeegchees && khugatsaaniiText(ugugdul) !== null,
    shuudSongokh:
      orchin.uildel === tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH &&
      undsenUildluud.baraagTegeerShuudSongokh &&
      toogui
        ? {
            songogdson: tsugluulsan?.shuudSongokh === true,
            index: tsugluulsan ? tsugluulsanBaraa.indexOf(tsugluulsan) : -1,
          }
        : null,
    urtug: urtug(props, orchin),
    magadlal: magadlal(props),
  };
}
