/** Hands a finished document or decision to the server. The callers build the bodies and decide what a reply means. */
import { amjilttaiEsekh, ilgeeye, type Khariu } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';

const { KHADGALAKH, SHALGUULAKH, BATLAKH, ARKHIVLAKH } = KHOLBOKHZAM.BARIMT;

/** The longest saves take minutes. */
const URT_KHUGATSAA = 120_000;

type Sul = ((achaallajBaina: false) => void) | null;
type Songolt = ((songogdson: []) => void) | null;

/**
 * @param daraakhUildel gets every reply, also a refusal; a failure brings none
 * @param sul frees the caller's button, however the call ends
 */
type Khadgalalt = (
  ugugdul: object,
  daraakhUildel: (khariu: Khariu, ugugdul: object) => void,
  sul?: Sul,
) => Promise<void>;

const khadgalalt =
  (zam: string): Khadgalalt =>
  async (ugugdul, daraakhUildel, sul) => {
    const khariu = await ilgeeye(zam, ugugdul, { achaallakh: true, khugatsaa: URT_KHUGATSAA });
    if (khariu.turul !== 'amjiltgui') daraakhUildel(khariu, ugugdul);
    sul?.(false);
  };

export const busadOrlogoZarlaga_khadgalakh = khadgalalt(KHADGALAKH.BusadOrlogoZarlaga);
export const butsaaltSavBaglaa_khadgalakh = khadgalalt(KHADGALAKH.ButsaaltSavlgaaaTUG);
export const butsaalt_khadgalakh = khadgalalt(KHADGALAKH.ButsaaltTUG);
export const butsaaltiinKhuselt_khadgalakh = khadgalalt(KHADGALAKH.ButsaaltKHT);
export const khariltsagchiinUldegdelToolokh_khadgalakh = khadgalalt(
  KHADGALAKH.KhariltsagchiinUldegdelToolokh_TUG,
);
export const khudulguunTugeegcheesAguulakhruu_khadgalakh = khadgalalt(KHADGALAKH.Khudulguun_TUG_Aguulakh);
export const khudulguunTugeegcheesAguulakhruu_savlagaa_khadgalakh = khadgalalt(
  KHADGALAKH.Khudulguun_TUG_Aguulakh_savlagaa,
);

/** Decisions on documents that were sent back: an empty `shaltgaan` approves, another one sends back again. */
export const butsaalt_dakhinShalguulakh = khadgalalt('zmstg/fex/tkhbutsbdshya');
export const shuudBorluulalt_dakhinShalguulakh = khadgalalt('zmstg/fex/nshbdsh');
export const mashiniiBorluulalt_dakhinShalguulakh = khadgalalt(BATLAKH.MashiniiBorluulalt);
export const tugeegcheesAguulakh_dakhinShalguulakh = khadgalalt(SHALGUULAKH.TugeegcheesAguulakh);

type Batlalt<Ugugdul> = (
  ugugdul: Ugugdul,
  daraakhUildel: (khariu: Khariu) => void,
  setSongogdsonBarimtuud?: Songolt,
  sul?: Sul,
) => Promise<void>;

/** A decision on several documents; every reply ends the selection, a failure keeps it. */
const batlalt =
  <Ugugdul extends object>(zam: string, medee?: string): Batlalt<Ugugdul> =>
  async (ugugdul, daraakhUildel, setSongogdsonBarimtuud, sul) => {
    const khariu = await ilgeeye(zam, ugugdul, { achaallakh: true });
    if (khariu.turul !== 'amjiltgui') {
      if (medee && khariu.turul === 'utga' && khariu.utga === 'Amjilttai')
        sonorduulgaKharuulakh(medee, '', 'amjilttai');
      daraakhUildel(khariu);
      setSongogdsonBarimtuud?.([]);
    }
    sul?.(false);
  };

export const qodZakhiral_zeeliinKhuselt_batlakh = batlalt<{
  jagsaalt: string[];
  barimtiinTurul: string;
  /** "YYYY-MM-DD 00:00:00" */
  barimtiinOgnoo: string;
}>('qod_zakhiralZeeliinKhuseltBatlay', 'Амжилттай баталлаа');
export const qodZakhiral_zeeliinKhuselt_butsaakh = batlalt<{
  gereeniiKhoch: string;
  barimtiinTurul: string;
  shaltgaan: string;
}>('qod_zakhiraliinButsaakh', 'Дахин шалгууллаа');
/** Unplanned orders; the body is that of their cancelling. */
export const borluulaltiinZakhialga_batlakh_bts = batlalt<{
  barimtiinKhochuud: string;
  ursgaliinKhochuud: string;
}>('zmstg/fex/khtzbatya', 'Амжилттай баталлаа');
/** Gives regional requests to a distributor or a customer. */
export const oronNutag_khuvaarilakh_tms = batlalt<{
  barimtiinKhochuud: string[];
  khuviarlasanAjiltniiKhoch: string;
}>('bts_tugeeltiinManagerKhuseltKhuviarilya');

interface ArkhivlakhMur {
  barimtiinKhoch?: string | null;
  khurgegdekhOgnoo?: string | null;
  achiltiinKhoch?: string | null;
}

export async function arkhivlakh(mur: ArkhivlakhMur, daraakhUildel?: () => void): Promise<void> {
  const ugugdul = {
    BarimtiinKhoch: mur.barimtiinKhoch,
    KhurgegdekhOgnoo: mur.khurgegdekhOgnoo,
    KhuuchinAchiltiinKhoch: mur.achiltiinKhoch,
  };
  if (!amjilttaiEsekh(await ilgeeye(ARKHIVLAKH, ugugdul, { achaallakh: true }))) return;
  sonorduulgaKharuulakh('Амжилттай архивлалаа', '', 'amjilttai');
  daraakhUildel?.();
}
