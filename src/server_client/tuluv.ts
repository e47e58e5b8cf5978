import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import type { APPZAM } from './appzam';
import type {
  AjillakhBuleg,
  BaiguullagiinMedeelel,
  BarimtKhevlekhTokhirgoo,
  DeedMedee,
  EkhlelMedeelel,
  KhandakhErkh,
  KhandakhMedeelel,
  Khariltsagch,
  SonorduulgaKharuulakh,
  TulburiinNukhtsul,
} from './turul';

/**
 * What a screen is handed outside its params, by its route. It adds its own line beside its code, as to
 * `KhuudasniiParams`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface DamjuulakhUtguud {}
type Uildluud = typeof APPZAM.UILDLUUD;

/**
 * What more than one screen must see. A member that was never written is absent. Plain code reads it with
 * `tuluvAvya()` and writes it with `tuluvUgukh({...})`; a screen that must redraw takes `useTuluv`.
 */
export interface AppTuluv {
  // The session, written at login and by the server client.
  khandakhErkh?: KhandakhErkh;
  khandakhMedeelel?: KhandakhMedeelel;
  /** Login name as typed; sent as the employee code of goods and list queries. */
  nevtersenKhereglegch?: string;
  imeiCode?: string;
  /** Push-messaging device token. */
  token?: string;
  wem_nevtrekhErkh_token?: string | null;
  wem_undsenErkh_token?: string | null;
  /** What was sent without an answer; `khariuguiUildel.ts` alone reads and writes it. */
  khariuguiUildluud?: readonly string[];
  /** When an action last had no answer, in this session: what screens hold since then may be old. */
  khariuguiUldsenTsag?: number;

  // Settings, loaded by the dashboard after login.
  baiguullagiinMedeelel?: BaiguullagiinMedeelel;
  barimtKhevlekhTokhirgoo?: BarimtKhevlekhTokhirgoo;
  NuatusAshiglakhEsekh?: unknown;
  TugeegchUdurtuuTushaakhEsekh?: unknown;
  operatorTokhirgooKhiisenEsekh?: unknown;
  TugeegchiinAguulakhiinTooUnuudur_achiltiinKhochuud?: string[] | null;

  // The operation under way, cleared by `bukhGlobalMedeelluudiigUstgakh`.
  /** The current operation as its Cyrillic name; "" when there is none. */
  songogdsonTsesniiNer: string;
  turuliinKhoch?: string | null;
  zochilsonKhariltsagch?: Khariltsagch | null;
  ekhlelMedeelel?: EkhlelMedeelel | null;
  kuponiiMedeelel?: unknown;
  ugluguusKhaakhDun?: number | null;
  tulburiinKhelber?: TulburiinNukhtsul | null;
  /** The server has said how the visited customer may pay, if only that he has no terms. */
  nukhtsulIrsenEsekh?: boolean;
  khariltsagchOlonBarimttai?: boolean;
  neekhTsonkh?: string | null;
  zakhialgiinDelgerengui_damjuulakhUtga?:
    | DamjuulakhUtguud[Uildluud['ZakhialgiinDelgerengui'] | Uildluud['KhariltsagchiinTsegBatlakh']]
    | null;
  zakhialgiinJagsaalt_damjuulakhUtga?: DamjuulakhUtguud[Uildluud['ZakhialgiinJagsaalt']] | null;
  logKharuulakh?: Record<string, unknown>[] | null;

  // Values of the visited customer and the document; they outlive the operation.
  tuluvluguutEsekh?: boolean;
  /** These two belong to the customer `kholbooniiKhariltsagch`: read them with `khariltsagchiinKholbooAvya`. */
  khariltsagchiinUtas?: string | null;
  nuatIlgeekhZagvar?: unknown;
  kholbooniiKhariltsagch?: string;
  khargalzakhMedeelel?: Record<string, unknown> | null;
  ajillakhBuleg?: AjillakhBuleg;

  // Services, position and flags.
  sonorduulgaKharuulakh?: SonorduulgaKharuulakh;
  sonorduulgaKhaakh?: () => void;
  /** Takes away what the toast says of a failure, never a success nor what the user has pinned. */
  amjiltguiSonorduulgaKhaakh?: () => void;
  /** The notice in the bar at the top of the window. */
  deedMedee?: DeedMedee | null;
  miniiBairshil?: { lat: number; lon: number };
  lastEventId?: string;
  finishloadMoreData?: boolean;
  keyboard?: boolean;
  repeatoIdevkhjuulekhEsekh?: boolean;
  utasniiRAM?: number;
}

export const appTuluv = createStore<AppTuluv>(() => ({ songogdsonTsesniiNer: '' }));

export const tuluvAvya = appTuluv.getState;

export function tuluvUgukh(utguud: Partial<AppTuluv>): void {
  appTuluv.setState(utguud);
}

export function useTuluv<T>(songogch: (tuluv: AppTuluv) => T): T {
  return useStore(appTuluv, songogch);
}

/** Shows the app-wide toast. What is said before the toast is drawn for the first time waits for it. */
export const sonorduulgaKharuulakh: SonorduulgaKharuulakh = (...args) => {
  const kharuulakh = tuluvAvya().sonorduulgaKharuulakh;
  if (kharuulakh) return kharuulakh(...args);
  const bolikh = appTuluv.subscribe(({ sonorduulgaKharuulakh: irsen }) => {
    if (!irsen) return;
    bolikh();
    irsen(...args);
  });
};

/** Whether nobody has logged in since: each login has a record of its own, also one at the same company. */
export const nevtreltKheveerEsekh = (khandakhMedeelel: AppTuluv['khandakhMedeelel']): boolean =>
  tuluvAvya().khandakhMedeelel === khandakhMedeelel;

/** Empties the settings of a company: the receipts of another one would name it. */
export function baiguullagiinTokhirgooUstgakh(): void {
  tuluvUgukh({
    baiguullagiinMedeelel: undefined,
    barimtKhevlekhTokhirgoo: undefined,
    NuatusAshiglakhEsekh: undefined,
    TugeegchUdurtuuTushaakhEsekh: undefined,
    operatorTokhirgooKhiisenEsekh: undefined,
    TugeegchiinAguulakhiinTooUnuudur_achiltiinKhochuud: undefined,
  });
}

/** Empties what belongs to one operation, so that a new one never starts with the last one's customer. */
export function bukhGlobalMedeelluudiigUstgakh(): void {
  tuluvUgukh({
    songogdsonTsesniiNer: '',
    logKharuulakh: null,
    kuponiiMedeelel: null,
    ugluguusKhaakhDun: null,
    tulburiinKhelber: null,
    nukhtsulIrsenEsekh: false,
    ekhlelMedeelel: null,
    khariltsagchOlonBarimttai: false,
    zochilsonKhariltsagch: null,
    neekhTsonkh: null,
    zakhialgiinJagsaalt_damjuulakhUtga: null,
    zakhialgiinDelgerengui_damjuulakhUtga: null,
    turuliinKhoch: null,
  });
}
