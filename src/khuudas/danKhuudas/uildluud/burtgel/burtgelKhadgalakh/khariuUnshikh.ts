/** What a reply to a save means. Null: the document is not saved, and the user stays with it. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { type KhevlekhMedeelel, type KhuvaariltaiBarimt, NUATUSGUI, type Nuatus } from '#/khevlekh/turul';
import { amjilttaiEsekh, type Khariu, khiigdsenEsekh, NUATUS_AMJILTGUI } from '#/server_client/khariu';
import type { Khariltsagch } from '#/server_client/turul';
import { khariltsagchiinTalbaruud } from '../khariltsagchiinTalbaruud';

export interface KhadgalsanUrDun {
  /** What went wrong beside the document. */
  ankhaaruulga?: string;
  khevlekhMedeelel?: KhevlekhMedeelel;
  /** What has changed for the visited customer. */
  khariltsagch?: Partial<Khariltsagch>;
}

type Unshigch<Biye = object> = (khariu: Khariu, biye: Biye) => KhadgalsanUrDun | null;

const nuatusAmjiltgui = (khariu: Khariu): boolean =>
  khariu.turul === 'utga' && khariu.utga === NUATUS_AMJILTGUI;

const khadgalagdsan = (khariu: Khariu): boolean => amjilttaiEsekh(khariu) || nuatusAmjiltgui(khariu);

/** Saved when the server says so. */
export const engiinKhariu =
  (urDun: (biye: object) => KhadgalsanUrDun = () => ({})): Unshigch =>
  (khariu, biye) =>
    khadgalagdsan(khariu) ? urDun(biye) : null;

/** Saved whatever the server says, unless it has refused. The page names the customer, whom supplies leave without. */
export const yamarchKhariu: Unshigch = (khariu, biye) => {
  if (!khiigdsenEsekh(khariu)) return null;
  const damjuulakhUtga = { ...khariltsagchiinTalbaruud(), ...(biye as BarimtiinMedeelel) };
  return { khevlekhMedeelel: { damjuulakhUtga } };
};

const SULJEENII_DOGOLDOL = `Амжилттай хадгалагдлаа. Гэвч !!!!
Сүлжээний доголдолоос болж НӨАТУС хэвлэх боломжгүй тул та "Борлуулалтын хяналт" цонхноос баримтаа дахин хэвлэнэ үү!`;

const NUATUSGUI_KHURGELT = `Амжилттай хадгалагдлаа. Гэвч !!!!
НӨАТУС -руу мэдээллийг илгээж чадсангүй. Дараа нь нөхөж илгээнэ үү!`;

const NUATUSGUI_BORLUULALT =
  'Шууд борлуулалт амжилттай хадгалагдлаа. Гэвч НӨАТУС -руу мэдээллийг илгээж чадсангүй. Дараа нь нөхөж илгээнэ үү!';

const aldaatai = (ankhaaruulga: string, aldaa?: string | null) => `${ankhaaruulga}\n\nАлдаа: ${aldaa ?? ''}`;

/** A sale handed over by a distributor: the saved document comes back with its e-receipt. */
export const khurgeltiinKhariu =
  (barimtNegtgekh: (biye: BarimtiinMedeelel, irsen: BarimtiinMedeelel) => BarimtiinMedeelel): Unshigch =>
  (khariu, biye) => {
    if (!khiigdsenEsekh(khariu)) return null;
    const khariltsagch = { ZakhialgataiEsekh: 2 };
    if (khariu.turul === 'utga' && khariu.utga === 'Amjilttai')
      return { khariltsagch, ankhaaruulga: SULJEENII_DOGOLDOL };
    const { barimt, nuatus } = (khariu.turul === 'barimt' ? khariu.barimt : {}) as {
      barimt?: BarimtiinMedeelel | null;
      nuatus?: Nuatus | null;
    };
    const khuvaariltai = biye as KhuvaariltaiBarimt;
    const damjuulakhUtga = barimt
      ? { ...khuvaariltai, barimt: barimtNegtgekh(khuvaariltai.barimt, barimt) }
      : khuvaariltai;
    if (nuatusAmjiltgui(khariu) || nuatus?.aldaa)
      return {
        khariltsagch,
        ankhaaruulga: aldaatai(NUATUSGUI_KHURGELT, nuatus?.aldaa),
        khevlekhMedeelel: { nuatus: NUATUSGUI, damjuulakhUtga },
      };
    return {
      khariltsagch,
      khevlekhMedeelel: { nuatus: nuatus?.qrKod ? nuatus : NUATUSGUI, damjuulakhUtga },
    };
  };

/** A direct sale: its e-receipt is the reply. A sales manager has nothing to print it on. */
export const shuudBorluulaltiinKhariu =
  (khevlekhEsekh: boolean): Unshigch =>
  (khariu, biye) => {
    if (!khiigdsenEsekh(khariu)) return null;
    const nuatus = (khariu.turul === 'barimt' ? khariu.barimt : {}) as Nuatus;
    const aldaatai_ = nuatusAmjiltgui(khariu) || !!nuatus.aldaa;
    const khevlekhMedeelel = {
      nuatus: !aldaatai_ && nuatus.qrKod ? nuatus : NUATUSGUI,
      damjuulakhUtga: biye as BarimtiinMedeelel,
    };
    return {
      ...(aldaatai_ && { ankhaaruulga: aldaatai(NUATUSGUI_BORLUULALT, nuatus.aldaa) }),
      ...(khevlekhEsekh && { khevlekhMedeelel }),
    };
  };
