/** The two hand-overs of delivery sales: taken from the warehouse, and handed to the customer. */
import { type Khariu, NUATUS_AMJILTGUI } from '#/server_client/khariu';
import { serveriinKhayag } from '#/server_client/khayag';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { tuluvAvya } from '#/server_client/tuluv';
import { khochuud } from '../../shiidverlekhBarimtuud/barimtTsutslakh';
import type { KhariltsagchBarimtMur } from '../../shiidverlekhBarimtuud/khairtsag/khariltsagchBarimt';

export type KhurgeltiinKhoch = 'KhurgeltiinBorluulaltAvakh' | 'KhurgeltiinBorluulaltUgukh';

/** The tapped row of the queue. */
export interface DaraaliinKhurgelt {
  aguulakhiinKhoch?: string | null;
  ACHILTIINKHOCH?: string | null;
  khariltsagchiinKhoch?: string | null;
  khariltsagchiinNer?: string | null;
}

/** One document of a loading, or the goods of a customer in one warehouse. */
export interface KhurgeltiinMur extends KhariltsagchBarimtMur {
  BarimtiinKhoch?: string | null;
}

/** How the customer gets the VAT e-receipt. */
export interface NuatiinMedeelel {
  nuatIlgeekhZagvar: unknown;
  khariltsagchiinUtasniiDugaar: string;
}

interface Tokhirgoo {
  garchig: (mur: DaraaliinKhurgelt) => string | null | undefined;
  /** What the list is asked with, beside the search text. */
  asuulga: (mur: DaraaliinKhurgelt) => Record<string, string | null | undefined>;
  asuult: (mur: DaraaliinKhurgelt) => string;
  zam: string;
  biye: (
    mur: DaraaliinKhurgelt,
    jagsaalt: readonly KhurgeltiinMur[],
    nuatiinMedeelel: NuatiinMedeelel,
  ) => object;
  amjilttai: string;
}

const { BATLAKH } = KHOLBOKHZAM.BARIMT;

export const KHOCHUUD: Record<KhurgeltiinKhoch, Tokhirgoo> = {
  KhurgeltiinBorluulaltAvakh: {
    garchig: ({ aguulakhiinKhoch }) => aguulakhiinKhoch,
    asuulga: ({ ACHILTIINKHOCH, aguulakhiinKhoch }) => ({ achiltiinKhoch: ACHILTIINKHOCH, aguulakhiinKhoch }),
    asuult: ({ aguulakhiinKhoch }) =>
      `"${aguulakhiinKhoch ?? ''}" агуулахаас бараануудаа бүрэн хүлээж авсан уу?`,
    zam: BATLAKH.KhurgeltiinBorluulalt_AguulakhaasAvakh,
    biye: ({ aguulakhiinKhoch }, jagsaalt) => ({
      aguulakhiinKhoch,
      barimtuud: khochuud(jagsaalt.map(({ BarimtiinKhoch }) => BarimtiinKhoch)),
    }),
    amjilttai: 'Хүлээн авлаа',
  },
  KhurgeltiinBorluulaltUgukh: {
    garchig: ({ khariltsagchiinNer }) => khariltsagchiinNer,
    asuulga: ({ khariltsagchiinKhoch }) => ({ khariltsagchiinKhoch }),
    asuult: ({ khariltsagchiinNer }) =>
      `"${khariltsagchiinNer ?? ''}" харилцагчийн захиалгыг бүрэн хүлээлгэж өгсөн үү?`,
    zam: BATLAKH.KhurgeltiinBorluulalt_KhariltsagchidUgukh,
    biye: ({ khariltsagchiinKhoch }, jagsaalt, nuatiinMedeelel) => ({
      khariltsagchiinKhoch,
      aguulakhuud: khochuud(jagsaalt.map(({ aguulakhiinKhoch }) => aguulakhiinKhoch)),
      ...nuatiinMedeelel,
      khandakhKhayag: serveriinKhayag(tuluvAvya().khandakhMedeelel?.khandakhKhayag),
    }),
    amjilttai: 'Хүлээлгэн өглөө',
  },
};

/** The server wants an "&" in front of the first value too. */
export function jagsaaltiinZam(khoch: KhurgeltiinKhoch, mur: DaraaliinKhurgelt, khaikhUtga: string): string {
  const asuulga = Object.entries({ khaikhUtga, ...KHOCHUUD[khoch].asuulga(mur) });
  const zam = KHOLBOKHZAM.JAGSAALT.SHIIDVERLEKH.BARAA.KhurgeltiinBorluulaltAguulakhaasKhariltsagchAvakh;
  return `${zam}?${asuulga.map(([ner, utga]) => `&${ner}=${encodeURIComponent(utga ?? '')}`).join('')}`;
}

/** "nuatusgui": the goods are handed over, the VAT e-receipt is not sent. */
export function batlaltUnshya(khariu: Khariu): 'amjilttai' | 'nuatusgui' | 'amjiltgui' {
  if (khariu.turul === 'utga') {
    if (khariu.utga === NUATUS_AMJILTGUI) return 'nuatusgui';
    return khariu.utga === 'Amjilttai' ? 'amjilttai' : 'amjiltgui';
  }
  if (khariu.turul !== 'barimt') return 'amjiltgui';
  // The word differs by field.
  const { zurvas, urDun, UrDun } = khariu.barimt as { zurvas?: unknown; urDun?: unknown; UrDun?: unknown };
  return zurvas === 'Amjilttai' || urDun === 'Amjilt' || UrDun === 'Amjilttai' ? 'amjilttai' : 'amjiltgui';
}
