/** What the vehicle list is opened for, and what a tap on a vehicle then does. */
import type { Too } from '#/goods_model/turul';
import { APPZAM } from '#/server_client/appzam';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { margaash, ognooText } from '#/server_client/ognoo';
import type { SongogdsonKhariltsagch } from '../../burtgel/zakhialgiinJagsaalt/durem';
import { type AchiltMedeelel, khuseltiinKhochEsekh } from '../achilt/achilt';

/**
 * The server paths and the pages to return to are taken from the shared tables, so the cases below
 * hold no addresses of their own.
 */
const { MASHIN, MASHIN_Shiljuulekh } = KHOLBOKHZAM.JAGSAALT;
const { MASHIND, SHILJUULEKH_TMS } = KHOLBOKHZAM.BARIMT;
const { ShiidverlekhBarimtuud, ZakhialgiinJagsaalt, ZakhialgiinBorluulalt_tms } = APPZAM.UILDLUUD;

type Text = string | null;

/** What is to be placed: a document, or a loading. */
export interface KhuvaarilakhMedeelel extends AchiltMedeelel {
  /**
   * A document or customer may come with khoch and ner or with the longer khariltsagch names.
   * Where both are read, the short ones are tried first.
   */
  barimtiinKhoch?: Text;
  khoch?: Text;
  ner?: Text;
  khariltsagchiinKhoch?: Text;
  khariltsagchiinNer?: Text;
  ursgaliinTulkhuur?: Text;
  gargakhAguulakhiinKhoch?: Text;
}

/**
 * The work mode and the type together pick the case in tokhioldolOlokh. An array stands for
 * several documents even when it holds one.
 */
export interface MashiniiJagsaaltParams {
  khargalzakhMedeelel: KhuvaarilakhMedeelel | readonly KhuvaarilakhMedeelel[];
  ajillakhGorim?: 'mashindAchikh' | 'khariltsagchtaiOir_mashindAchikh' | 'mashinSolikh' | 'achiltShiljuulekh';
  /** What was chosen before. */
  olonUtga?: readonly SongogdsonKhariltsagch[];
  /** Several documents of a queue: there is none to show above the list. */
  olonBarimtuud?: boolean;
  turuliinKhoch?: string;
}

export type Tokhioldol =
  | 'barimtuud'
  | 'butsaalt'
  | 'khariltsagchid'
  | 'khuselt'
  | 'achilt'
  | 'oronNutag'
  /** A regional delivery that is taken over: its vehicles are only looked at. */
  | 'kharakh';

/** A request wins over the work mode. */
export function tokhioldolOlokh({ turuliinKhoch, ajillakhGorim }: MashiniiJagsaaltParams): Tokhioldol {
  // Tested before the work mode, so a regional delivery is assigned as one whatever mode comes
  // with it.
  if (turuliinKhoch === 'OronNutgiinKhurgelt') return 'oronNutag';
  if (khuseltiinKhochEsekh(turuliinKhoch)) return 'khuselt';
  switch (ajillakhGorim) {
    case 'mashindAchikh':
      return 'barimtuud';
    case 'khariltsagchtaiOir_mashindAchikh':
      return 'butsaalt';
    case 'mashinSolikh':
      return 'khariltsagchid';
    case 'achiltShiljuulekh':
      return 'achilt';
    // Reached with no work mode, as for 'OronNutgiinKhurgeltAvakh': vehicles are listed but a tap
    // does nothing.
    default:
      return 'kharakh';
  }
}

export interface Orchin {
  /** The one document or loading; an empty record when there are several. */
  medeelel: KhuvaarilakhMedeelel;
  /**
   * Filled only from an array; a single document is found in medeelel and leaves this empty.
   */
  barimtuud: readonly KhuvaarilakhMedeelel[];
  olonUtga?: readonly SongogdsonKhariltsagch[];
  turuliinKhoch?: string;
}

export const orchinBurduulya = ({
  khargalzakhMedeelel,
  olonUtga,
  turuliinKhoch,
}: MashiniiJagsaaltParams): Orchin => {
  // Array.isArray doesn't rule out a readonly array in its false branch, hence the cast below.
  const olon = Array.isArray(khargalzakhMedeelel);
  return {
    medeelel: olon ? {} : (khargalzakhMedeelel as KhuvaarilakhMedeelel),
    barimtuud: olon ? khargalzakhMedeelel : [],
    olonUtga,
    turuliinKhoch,
  };
};

interface Khuselt {
  zam: string;
  ugugdul: object;
}
/**
 * One case as data: the list request comes from jagsaalt, and a tap goes through the question, the
 * request, the success text and the page to return to. The functions get what they need as
 * arguments and keep nothing between calls.
 */
interface TokhioldliinDurem {
  garchig: string;
  /** The list request without page and day. */
  jagsaalt: (orchin: Orchin) => Khuselt;
  /** A vehicle that has been loaded already can be chosen. */
  achaataiBolomjtoi?: true;
  /** What the goods lie on now can't be chosen. */
  uurMashin?: true;
  /** None where a tap does nothing. */
  uildel?: {
    asuult: (orchin: Orchin, mashin: AchiltMedeelel) => string;
    /**
     * ognoo is the chosen day as 'YYYY-MM-DD'. The cases barimtuud and butsaalt don't use it; the
     * others send it.
     */
    khuselt: (orchin: Orchin, mashin: AchiltMedeelel, ognoo: string) => Khuselt;
    medee: (orchin: Orchin) => string;
    butsakhKhuudas: string;
  };
}

/**
 * Sent as 1 or 0, both when listing vehicles and when moving, so the two requests agree on the
 * kind.
 */
const khoishluulakhEsekh = ({ turuliinKhoch }: Orchin) =>
  turuliinKhoch === 'KhoishluulakhKhariltsagchiinToo' ? 1 : 0;
const khurgeltEsekh = ({ turuliinKhoch }: Orchin) => turuliinKhoch === 'KhurgeltiinBorluulalt';
/**
 * Counts the chosen entries and not their documents: three customers with six documents give 3 in
 * the question.
 */
const too = ({ olonUtga }: Orchin) => olonUtga?.length ?? 0;

/**
 * The chosen entries win over the single document, and an empty choice counts as one too: it gives
 * an empty text, not the document's code. For several documents medeelel is empty, so their codes
 * must come through olonUtga and the loading becomes 'KHOOSON', as it does for an empty code.
 */
function barimtaar({ medeelel, olonUtga }: Orchin): Khuselt {
  // Returns aren't listed here, only orders. An entry without orders still takes its place between
  // the commas: [o1, o2], null, [o3] gives 'o1,o2,,o3'.
  const khochuud = olonUtga?.map(({ barimtiinKhochuud }) => (barimtiinKhochuud ?? []).join(',')).join(',');
  return {
    zam: MASHIN,
    ugugdul: {
      barimtuud: khochuud ?? medeelel.barimtiinKhoch,
      achiltiinKhoch: medeelel.achiltiinKhoch || 'KHOOSON',
    },
  };
}

/** Customer by customer the orders, then the returns, each with the loading that it leaves. */
export const shiljikhBarimtuud = ({ medeelel, olonUtga = [] }: Orchin): string =>
  olonUtga
    .flatMap(({ barimtiinKhochuud, butsaaltiinBarimtiinKhochuud }) => [
      ...(barimtiinKhochuud ?? []),
      ...(butsaaltiinBarimtiinKhochuud ?? []),
    ])
    .map((khoch) => `${khoch}:${medeelel.achiltiinKhoch}`)
    .join(',');

/**
 * The record type demands an entry for each case, so a new one can't be added to Tokhioldol
 * without its rules. Cases share the title or the list request where they agree, but the body of
 * the sending request is written out in each, since its field names and their capitals differ.
 */
export const TOKHIOLDLUUD: Record<Tokhioldol, TokhioldliinDurem> = {
  barimtuud: {
    garchig: 'Машинд хуваарилах',
    jagsaalt: barimtaar,
    uildel: {
      asuult: (orchin, { mashiniiDugaar }) =>
        `Нийт ${too(orchin)} захиалгыг "${mashiniiDugaar}" машинд хуваарилах уу ?`,
      // Builds the body from barimtuud while the question counts olonUtga, so the opener has to
      // pass both for the same documents. Each entry names the loading it leaves as well as the
      // new one.
      khuselt: (orchin, { achiltiinKhoch }) => ({
        zam: khurgeltEsekh(orchin) ? MASHIND.Achikh_ZakhialgiinBorluulagch : MASHIND.Achikh,
        ugugdul: orchin.barimtuud.map((barimt) => ({
          khariltsagchiinKhoch: barimt.khoch ?? barimt.khariltsagchiinKhoch,
          khariltsagchiinNer: barimt.ner ?? barimt.khariltsagchiinNer,
          barimtiinKhoch: barimt.barimtiinKhoch,
          achiltiinKhoch,
          khuuchinAchiltiinKhoch: barimt.achiltiinKhoch,
          khurgegdekhOgnoo: barimt.khurgegdekhOgnoo,
        })),
      }),
      medee: (orchin) => (khurgeltEsekh(orchin) ? 'Амжилттай ачлаа' : 'Амжилттай хуваариллаа'),
      butsakhKhuudas: ShiidverlekhBarimtuud,
    },
  },
  butsaalt: {
    garchig: 'Машинд ачих',
    // Takes the usual request and adds the customer to its path, leaving the body as it is.
    jagsaalt: (orchin) => {
      const { zam, ugugdul } = barimtaar(orchin);
      // Encoded because a code can hold characters that mean something in an address: in 'К 1&2' a
      // bare '&' would end the value after the 1.
      const khoch = encodeURIComponent(orchin.medeelel.khariltsagchiinKhoch ?? '');
      // The server takes this value without a "?" before it.
      return { zam: `${zam}&khariltsagchiinKhoch=${khoch}`, ugugdul };
    },
    uildel: {
      asuult: ({ medeelel }, { mashiniiDugaar }) =>
        `"${medeelel.ner ?? medeelel.khariltsagchiinNer}" харилцагчийн захиалгыг "${mashiniiDugaar}" машинд ачих уу ?`,
      // Sends a single document, but in a list. The old loading is always null here, even if the
      // document has one.
      khuselt: ({ medeelel: { barimtiinKhoch, chiglel } }, mashin) => ({
        zam: MASHIND.AchikhButsaalt,
        ugugdul: {
          BarimtiinKhochuud: [{ barimtiinKhoch, chiglel }],
          KhuuchinAchiltiinKhoch: null,
          AchiltiinKhoch: mashin.achiltiinKhoch,
          TugeegchiinNer: mashin.tugeegchiinNer,
          TugeegchiinKhoch: mashin.tugeegchiinKhoch,
        },
      }),
      medee: () => 'Амжилттай ачлаа',
      butsakhKhuudas: ShiidverlekhBarimtuud,
    },
  },
  khariltsagchid: {
    garchig: 'Машин солих',
    jagsaalt: barimtaar,
    uurMashin: true,
    uildel: {
      asuult: (orchin, { mashiniiDugaar }) =>
        `Нийт ${too(orchin)} захиалгыг "${mashiniiDugaar}" машин руу ачих уу ?`,
      // The old loading isn't a field of its own: it stands behind each document code,
      // 'o1:L,r1:L'. That needs medeelel to be the loading being left, not an array.
      khuselt: (orchin, { achiltiinKhoch }, KhurgegdekhOgnoo) => ({
        zam: MASHIND.Solikh,
        ugugdul: {
          ShineAchiltiinKhoch: achiltiinKhoch,
          BarimtiinKhochuud: shiljikhBarimtuud(orchin),
          KhurgegdekhOgnoo,
        },
      }),
      medee: () => 'Амжилттай шилжүүллээ',
      butsakhKhuudas: ZakhialgiinJagsaalt,
    },
  },
  khuselt: {
    garchig: 'Машин солих',
    // Names no documents or loading; the server is told only whether this is the postponing kind.
    jagsaalt: (orchin) => ({
      zam: MASHIN_Shiljuulekh,
      ugugdul: { khoishluulakhEsekh: khoishluulakhEsekh(orchin) },
    }),
    achaataiBolomjtoi: true,
    uildel: {
      asuult: (orchin, { mashiniiDugaar }) =>
        `Нийт ${too(orchin)} захиалгыг "${mashiniiDugaar}" машин руу шилжүүлэх үү?`,
      // Uses the same path as moving a whole loading, but with an empty old code and a list of
      // loadings as the new one, because the chosen entries carry their own. With nothing chosen
      // the spread gets 0 or undefined and adds no jagsaalt key.
      khuselt: (orchin, { achiltuud }, KhurgegdekhOgnoo) => ({
        zam: SHILJUULEKH_TMS,
        ugugdul: {
          KhuuchinAchiltiinKhoch: '',
          ShineAchiltiinKhoch: achiltuud,
          KhurgegdekhOgnoo,
          khoishluulakhEsekh: khoishluulakhEsekh(orchin),
          ...(orchin.olonUtga?.length && { jagsaalt: orchin.olonUtga }),
        },
      }),
      medee: () => 'Амжилттай шилжүүллээ',
      butsakhKhuudas: ZakhialgiinBorluulalt_tms,
    },
  },
  achilt: {
    garchig: 'Ачилт шилжүүлэх',
    // Asks by the loading alone. Unlike barimtaar it has no 'KHOOSON' to fall back on, as this
    // case starts from an existing loading.
    jagsaalt: ({ medeelel: { achiltiinKhoch } }) => ({ zam: MASHIN, ugugdul: { achiltiinKhoch } }),
    uurMashin: true,
    uildel: {
      asuult: ({ medeelel }, { mashiniiDugaar }) =>
        `"${medeelel.mashiniiDugaar}" ачилтыг "${mashiniiDugaar}" машин руу шилжүүлэх үү?`,
      // Both codes are single values here, and no customers are listed, since the loading moves as
      // a whole.
      khuselt: ({ medeelel }, { achiltiinKhoch }, KhurgegdekhOgnoo) => ({
        zam: SHILJUULEKH_TMS,
        ugugdul: {
          KhuuchinAchiltiinKhoch: medeelel.achiltiinKhoch,
          ShineAchiltiinKhoch: achiltiinKhoch,
          KhurgegdekhOgnoo,
        },
      }),
      medee: () => 'Амжилттай шилжүүллээ',
      butsakhKhuudas: ZakhialgiinBorluulalt_tms,
    },
  },
  oronNutag: {
    garchig: 'Машинд хуваарилах',
    jagsaalt: barimtaar,
    achaataiBolomjtoi: true,
    uildel: {
      asuult: ({ medeelel }, { mashiniiDugaar }) =>
        `${medeelel.gargakhAguulakhiinKhoch ?? ''} агуулахын хөдөлгөөнийг "${mashiniiDugaar}" машинд хуваарилах уу?`,
      // The delivery is named by ursgaliinTulkhuur and not by its document code, and the day goes
      // under songosonOgnoo. The distributor comes from the tapped vehicle.
      khuselt: ({ medeelel }, { tugeegchiinKhoch, tugeegchiinNer, achiltiinKhoch }, songosonOgnoo) => ({
        zam: MASHIND.OronNutagtKhuvaarilakh,
        ugugdul: {
          ursgaliinTulkhuur: medeelel.ursgaliinTulkhuur,
          tugeegchiinKhoch,
          tugeegchiinNer,
          achiltiinKhoch,
          songosonOgnoo,
        },
      }),
      medee: () => 'Амжилттай хуваариллаа',
      butsakhKhuudas: ShiidverlekhBarimtuud,
    },
  },
  kharakh: { garchig: 'Машинд ачих', jagsaalt: barimtaar },
};

/** The day whose vehicles are listed first, "YYYY-MM-DD". */
export function ekhniiOgnoo({ medeelel, turuliinKhoch }: Orchin): string {
  // Both request types are tested before the delivery day, so a day in medeelel has no effect on
  // them.
  if (turuliinKhoch === 'ShiljuulekhKhariltsagchiinToo') return ognooText();
  if (turuliinKhoch === 'KhoishluulakhKhariltsagchiinToo') return ognooText(margaash());
  // An empty day falls to tomorrow just like a missing one. ognooText drops the time: '2026-01-05
  // 00:00:00' gives '2026-01-05'.
  return ognooText(medeelel.khurgegdekhOgnoo || margaash());
}

/** How far the customer is, in metres or kilometres; nothing when nobody knows. */
export function zaiText(zai: Too | null | undefined): string | null {
  // Empty text is caught here because Number('') is 0 and would read as '0м'. 99999 stands for an
  // unknown distance, as number or as text.
  if (zai == null || zai === '' || Number(zai) === 99999) return null;
  // Below 1 the kilometres become metres: 0.35 gives 350000000 / 1e6, so '350м'. Rounding before
  // the division removes the stray digits of floating-point multiplication yet keeps fractions of
  // a metre. From 1 upwards the value is written as it came, 2.5 as '2.5км'.
  return Number(zai) < 1 ? `${Math.round(Number(zai) * 1e9) / 1e6}м` : `${zai}км`;
}
