/** The ways into the reason screens and the item breakdown, and what travels there. Results come back by callbacks. */
import { type AjillakhGorim, gorimAvya } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import type { neekh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { DungiinUramshuulal, Uramshuulal } from './barimt';
import { khtUildelEsekh } from './khtUildel';
import { tooBolgokh } from './too';
import type {
  Baraa,
  BaraaniiMushgult,
  BaraaniiTurul,
  Savlagaa,
  Shaltgaan,
  Too,
  UldegdliinMur,
} from './turul';
import type { BarimtiinKhoch } from './uldegdliinKhuselt';

/** How the calling screen opens another one: `neekh`. */
export type Navigation = typeof neekh;

/** What a reason screen gives reasons for. */
export type ShaltgaaniiGorim =
  /** The line as a whole. */
  | 'baraaniiShaltgaan'
  /** Each package that falls short of its plan. */
  | 'savBaglaaniiShaltgaan'
  /** Each package whose ordered quantity is reduced. */
  | 'savBaglaaniiShaltgaan_tooBuuruulakh'
  /** One expiry band, or one package of a band. */
  | 'duusakhKhugatsaaniiShaltgaan'
  | 'duusakhKhugatsaaSavBaglaataiShaltgaan';

interface ShaltgaaniiDamjuulakhUtga {
  /** The changed lines, handed back to the callback. */
  uurchlultteiBaraanuud?: Baraa[] | null;
  /** The line that this one is a part of: its quantity is what must be accounted for. */
  etsegBaraa?: Baraa | null;
  /** Gets the reasons, or the packages with theirs. */
  shaltgaanKhadgalakh: (
    songogdsonBaraa: Baraa,
    shaltgaanuud: Shaltgaan[] | Savlagaa[],
    ajillakhGorim: ShaltgaaniiGorim,
    uildliinDaraaButsakh?: boolean | null,
    khyazgaargui?: boolean | null,
    uurchlultteiBaraanuud?: Baraa[] | null,
  ) => void;
  butsakhTovchgui?: boolean | null;
  /** Handed back: the caller goes back after storing. */
  uildliinDaraaButsakh?: boolean | null;
  /** The balances the package sections are built from. */
  uldegdelteiMedeelel?: UldegdliinMur[] | null;
  /** Hides the caller's breakdown view while the reasons are open. */
  setkharuulakh_dkh_sb_negdsen?: ((kharuulakh: boolean) => void) | null;
  turuliinKhoch?: BarimtiinKhoch;
  /** "Шалтгаан сонгох" when absent. */
  garchig?: string | null;
  /** The reasons need not add up. */
  khyazgaargui?: boolean | null;
}

export interface ShaltgaanSongokhParams extends ShaltgaaniiDamjuulakhUtga {
  ajillakhGorim: ShaltgaaniiGorim;
  songogdsonBaraa: Baraa;
}

export interface SanalBolgokhShaltgaanParams {
  /** A copy with the ordered quantity as `too`. */
  songogdsonBaraa: Baraa;
  butsakhTovchgui?: boolean | null;
  sanalBolgokhiinShaltgaanKhadgalakh: (
    songogdsonBaraa: Baraa,
    shaltgaanuud: Shaltgaan[],
    tsugluulsanBaraaLcl?: Baraa[] | null,
  ) => void;
  /** Where the callback looks the line up, in place of the caller's own list. */
  tsugluulsanBaraaLcl?: Baraa[] | null;
}

/** The side that reduces a quantity. */
export type BuuruulagchTal = 'khariltsagch' | 'tugeegch';

/** What of a delivered line is reduced: the line, a package, a band or a package of a band; "" for other goods. */
export type BuuruulakhGorim =
  | Extract<
      ShaltgaaniiGorim,
      | 'baraaniiShaltgaan'
      | 'savBaglaaniiShaltgaan'
      | 'duusakhKhugatsaaniiShaltgaan'
      | 'duusakhKhugatsaaSavBaglaataiShaltgaan'
    >
  | '';

/** A package or band of a delivered line. */
export type BuuruulakhUgugdul = Savlagaa | BaraaniiMushgult;

interface TuruluusKhamaarakhUtga {
  ajillakhGorim: BuuruulakhGorim;
  /** "kharakh" makes the screen read-only. */
  gorim?: string | null;
  /** The document's own line. */
  etsegBaraa?: Baraa | null;
  shaltgaanKhadgalakh: (
    songogdsonBaraa: Baraa,
    shaltgaanuud: Shaltgaan[],
    ajillakhGorim: BuuruulakhGorim,
    turul: BuuruulagchTal,
    /** Nothing is reduced any more. */
    buuruulaaguiEsekh: boolean,
    ugugdul?: BuuruulakhUgugdul | null,
    etsegUgugdul_mushgult?: BaraaniiMushgult | null,
  ) => void;
  setkharuulakh_dkh_sb_negdsen?: ((kharuulakh: boolean) => void) | null;
  /** The reasons of the chosen side. */
  shaltgaanuud?: Shaltgaan[] | null;
  turul: BuuruulagchTal;
  /** The route to return to after storing. */
  etsegKhuudas: string;
  /** The package or band as the document has it, the same one as changed so far, and the band that holds it. */
  etsegUgugdul?: BuuruulakhUgugdul | null;
  songogdsonUgugdul?: BuuruulakhUgugdul | null;
  etsegUgugdul_mushgult?: BaraaniiMushgult | null;
}

export interface TuruluusKhamaarakhShaltgaanParams extends TuruluusKhamaarakhUtga {
  /** As changed so far. */
  songogdsonBaraa: Baraa;
}

/** The choice of the side comes first. */
export type ShaltgaanSongokhTurulParams = Omit<
  TuruluusKhamaarakhShaltgaanParams,
  'shaltgaanuud' | 'turul' | 'setkharuulakh_dkh_sb_negdsen'
>;

export interface ZadargaaKhuudasniiParams {
  /** When it was opened; a new date refreshes the screen. */
  sergeekh: Date;
  /** What is broken down: a goods row's action, or a goods kind. */
  ajillakhGorim?: BaraaniiTurul | (string & {}) | null;
  damjuulakhUtga: {
    songogdsonBaraa: Baraa;
    /** The route to return to; absent when the expiry-band window opened the breakdown. */
    etsegKhuudas?: string | null;
    /** The band broken down; absent for a whole line. */
    mushgult?: BaraaniiMushgult | null;
    setShowDuusakhKhugatsaa?: ((kharuulakh: boolean) => void) | null;
  };
  /** The caller's lines; the result comes back through the setter. */
  uurchlultteiBaraanuud?: Baraa[] | null;
  setuurchlultteiBaraanuud: (baraanuud: Baraa[]) => void;
  /** The caller's document work mode. */
  gorim?: AjillakhGorim | null;
  /** The barcodes an edited document held when it was opened. */
  ankhniiUtguud?: readonly string[] | null;
  /** A total of 0 removes the line in place of being refused. */
  teglekhBolomjtoi?: boolean | null;
  /** With reasons in it, saving goes on to the reason screen. */
  shaltgaan?: Shaltgaan[] | null;
  turuliinKhoch?: BarimtiinKhoch;
  /** The total the breakdown must have. */
  khyazgaarlakhNiitToo?: Too | null;
  // The promotion that a gift line belongs to.
  uramshuulliinKhoch?: string | null;
  uramshuulluud?: Uramshuulal[] | null;
  setUramshuulluud?: ((uramshuulluud: Uramshuulal[]) => void) | null;
  dungiinUramshuulal?: DungiinUramshuulal | null;
  setDungiinUramshuulal?: ((uramshuulal: DungiinUramshuulal) => void) | null;
  uramshuulliinTurul?: 'baraaniiUramshuulal' | 'dungiinUramshuulal' | null;
  /** The line carries its balances itself. */
  jagsaaltandaa_zadargaa_medeeleltei?: boolean | null;
}

/** The breakdown of a line of a document that is processed. */
export interface BarimtiinZadargaaParams {
  /** When it was opened; a new date refreshes the screen. */
  sergeekh: Date;
  ajillakhGorim?: BaraaniiTurul | '' | null;
  damjuulakhUtga: {
    songogdsonBaraa: Baraa;
    /** The document. */
    barimt?: { barimtiinTurul?: string | null } | null;
    etsegKhuudas?: string | null;
  };
  /** The place of the line in the caller's lines, which come back through the setter. */
  etsegIndex: number;
  uurchlultteiBaraanuud: Baraa[];
  setuurchlultteiBaraanuud: (baraanuud: Baraa[]) => void;
  /**
   * Gets a changed copy of the line with the reasons for what is missing. The caller takes the breakdown, the decided
   * quantity and `shaltgaanaarKhasagdsan` over from it: its own line is as it was.
   */
  shaltgaanKhadgalakh: ShaltgaaniiDamjuulakhUtga['shaltgaanKhadgalakh'];
  turuliinKhoch?: BarimtiinKhoch;
}

/** The opening of the boxes of one package; the changed list comes back through the setter. */
export interface SavlagaaZadlakhParams {
  ugugdul: Savlagaa;
  /** The lot that the package stands under; absent when the list holds the packages themselves. */
  tolgoiUgugdul?: UldegdliinMur | null;
  /** The boxes there are, and the pieces that lie loose. */
  uldegdel?: Too | null;
  zadgainUldegdel?: Too | null;
  /** The place of the package in the list, or of its lot; -1 when there is none. */
  tooTsugluulakhIndx: number;
  jagsaalt: UldegdliinMur[];
  setjagsaalt: (jagsaalt: UldegdliinMur[]) => void;
  /** The packages of the goods. */
  savlagaanuud?: Savlagaa[] | null;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh': ShaltgaanSongokhParams;
    '/danKhuudas/uildluud/baraa/sanalBolgokhToondZuruuteiBaraandShaltgaanSongokh': SanalBolgokhShaltgaanParams;
    '/danKhuudas/uildluud/baraa/shaltgaan/shaltgaanSongokhTurul': ShaltgaanSongokhTurulParams;
    '/danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh_turuluusKhamaarakh': TuruluusKhamaarakhShaltgaanParams;
    '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_busad': ZadargaaKhuudasniiParams;
    '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsen': BarimtiinZadargaaParams;
    '/danKhuudas/uildluud/baraa/zadargaa/songosonSavlagaagZadlakh': SavlagaaZadlakhParams;
  }
}

/** A sales representative writes down what a customer wants to return: reasons then explain the whole quantity. */
export const butsaaltiinKhuseltEsekh = (): boolean => khtUildelEsekh(tsesniiKhoch.BUTSAALTIIN_KHUSELT);

function shaltgaaniiGorim(baraa: Baraa, ajillakhGorim?: string | null): ShaltgaaniiGorim {
  if (butsaaltiinKhuseltEsekh() || !baraa.savlagaanuud?.length) return 'baraaniiShaltgaan';
  if (ajillakhGorim === 'savBaglaa_tooBuuruulakh') return 'savBaglaaniiShaltgaan_tooBuuruulakh';
  return baraa.savlagaanuud.some((s) => tooBolgokh(s.uldegdelKhutlukhEsekh) !== 0)
    ? 'savBaglaaniiShaltgaan'
    : 'baraaniiShaltgaan';
}

/** Opens the reasons for a quantity difference. The caller's `ajillakhGorim` only helps to choose theirs. */
export function baraandShaltgaanSongokhBeldets({
  baraa,
  navigation,
  ajillakhGorim,
  ...utguud
}: ShaltgaaniiDamjuulakhUtga & {
  baraa: Baraa;
  navigation: Navigation;
  ajillakhGorim?: string | null;
}): void {
  utguud.setkharuulakh_dkh_sb_negdsen?.(false);
  navigation(APPZAM.UILDLUUD.BaraandShaltgaanSongokh, {
    ...utguud,
    ajillakhGorim: shaltgaaniiGorim(baraa, ajillakhGorim),
    songogdsonBaraa: baraa,
  });
}

/** Opens the reasons for ordering other than the suggested quantity. */
export function baraandShaltgaanSongokhBeldets_sanalBolgokh({
  navigation,
  baraa,
  ...utguud
}: Omit<SanalBolgokhShaltgaanParams, 'songogdsonBaraa'> & { navigation: Navigation; baraa: Baraa }): void {
  navigation(APPZAM.UILDLUUD.SanalBolgokhToondZuruuteiBaraandShaltgaanSongokh, {
    ...utguud,
    songogdsonBaraa: baraa,
  });
}

/** Opens the reasons of the side that reduces a quantity. */
export function baraandShaltgaanSongokhBeldets_turul({
  baraa,
  navigation,
  ...utguud
}: TuruluusKhamaarakhUtga & { baraa: Baraa; navigation: Navigation }): void {
  utguud.setkharuulakh_dkh_sb_negdsen?.(false);
  navigation(APPZAM.UILDLUUD.BaraandShaltgaanSongokh_turuluusKhamaarakh, {
    ...utguud,
    songogdsonBaraa: baraa,
  });
}

interface ZadargaaDuudagch
  extends Pick<ZadargaaKhuudasniiParams, 'ankhniiUtguud' | 'teglekhBolomjtoi' | 'shaltgaan'> {
  /** The caller's own params. */
  etsegParams?: { ajillakhGorim?: AjillakhGorim | null } | null;
  tsugluulsanBaraa?: Baraa[] | null;
  setTsugluulsanBaraa: (baraanuud: Baraa[]) => void;
  setShowDuusakhKhugatsaa?: ((kharuulakh: boolean) => void) | null;
}

/**
 * Opens the item breakdown.
 *
 * @param ajillakhGorim the goods row's action; from the expiry-band window, the action that opened the window wins
 * @param mushgult the band that was tapped in the expiry-band window
 */
export function DKH_SB_shuudBor_duudakh(
  navigation: Navigation | null | undefined,
  ajillakhGorim: string | null | undefined,
  songogdsonBaraa: Baraa,
  mushgult: BaraaniiMushgult | null | undefined,
  duudlaga: 'shuudDuudakh' | 'tsonkhnoosDuudakh',
  duudagch: ZadargaaDuudagch,
): void {
  const { setShowDuusakhKhugatsaa, ankhniiUtguud, teglekhBolomjtoi, shaltgaan } = duudagch;
  const shuud = duudlaga === 'shuudDuudakh';
  if (!shuud) setShowDuusakhKhugatsaa?.(false);
  navigation?.(APPZAM.UILDLUUD.BaraaniiZadargaa_busad, {
    sergeekh: new Date(),
    ajillakhGorim: shuud ? ajillakhGorim : tuluvAvya().neekhTsonkh,
    damjuulakhUtga: {
      songogdsonBaraa,
      etsegKhuudas: shuud ? APPZAM.UILDLUUD.BaraaniiJagsaalt : undefined,
      mushgult: shuud ? undefined : mushgult,
      setShowDuusakhKhugatsaa,
    },
    uurchlultteiBaraanuud: duudagch.tsugluulsanBaraa,
    setuurchlultteiBaraanuud: duudagch.setTsugluulsanBaraa,
    gorim: gorimAvya(duudagch.etsegParams?.ajillakhGorim),
    ankhniiUtguud,
    teglekhBolomjtoi,
    shaltgaan,
  });
}
