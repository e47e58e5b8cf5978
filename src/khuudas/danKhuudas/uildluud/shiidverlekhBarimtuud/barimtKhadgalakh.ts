/** Hands a finished document or decision to the server. The callers build the bodies and decide what a reply means. */
import { URT_KHUGATSAA } from '#/server_client/damjuulalt';
import {
  amjilttaiEsekh,
  type Khariu,
  khiigdsenEsekh,
  type UildliinKhelber,
  uildelKhiiye,
} from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';

const { KHADGALAKH, SHALGUULAKH, BATLAKH, ARKHIVLAKH } = KHOLBOKHZAM.BARIMT;

const khadgalalt =
  (zam: string) =>
  (ugugdul: object, khiigdsen: UildliinKhelber['khiigdsen'] = amjilttaiEsekh): Promise<Khariu | undefined> =>
    uildelKhiiye(zam, ugugdul, { khugatsaa: URT_KHUGATSAA, khiigdsen });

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

/** A decision on documents; `medee` tells the user that it has been taken. */
const shiidver =
  <Ugugdul extends object>(zam: string, medee?: string, khiigdsen = amjilttaiEsekh) =>
  async (ugugdul: Ugugdul): Promise<Khariu | undefined> => {
    const khariu = await uildelKhiiye(zam, ugugdul, { khiigdsen });
    if (medee && amjilttaiEsekh(khariu)) sonorduulgaKharuulakh(medee, '', 'amjilttai');
    return khariu;
  };

/** Any answer to a decision on a loan says that it is taken. */
export const qodZakhiral_zeeliinKhuselt_batlakh = shiidver<{
  jagsaalt: string[];
  barimtiinTurul: string;
  /** "YYYY-MM-DD 00:00:00" */
  barimtiinOgnoo: string;
}>('qod_zakhiralZeeliinKhuseltBatlay', 'Амжилттай баталлаа', khiigdsenEsekh);
export const qodZakhiral_zeeliinKhuselt_butsaakh = shiidver<{
  gereeniiKhoch: string;
  barimtiinTurul: string;
  shaltgaan: string;
}>('qod_zakhiraliinButsaakh', 'Дахин шалгууллаа', khiigdsenEsekh);
/** Unplanned orders; the body is that of their cancelling. */
export const borluulaltiinZakhialga_batlakh_bts = shiidver<{
  barimtiinKhochuud: string;
  ursgaliinKhochuud: string;
}>('zmstg/fex/khtzbatya', 'Амжилттай баталлаа');
/** Gives regional requests to a distributor or a customer. */
export const oronNutag_khuvaarilakh_tms = shiidver<{
  barimtiinKhochuud: string[];
  khuviarlasanAjiltniiKhoch: string;
}>('bts_tugeeltiinManagerKhuseltKhuviarilya');

interface ArkhivlakhMur {
  barimtiinKhoch?: string | null;
  khurgegdekhOgnoo?: string | null;
  achiltiinKhoch?: string | null;
}

const arkhivluulakh = shiidver(ARKHIVLAKH, 'Амжилттай архивлалаа');

export const arkhivlakh = (mur: ArkhivlakhMur): Promise<Khariu | undefined> =>
  arkhivluulakh({
    BarimtiinKhoch: mur.barimtiinKhoch,
    KhurgegdekhOgnoo: mur.khurgegdekhOgnoo,
    KhuuchinAchiltiinKhoch: mur.achiltiinKhoch,
  });
