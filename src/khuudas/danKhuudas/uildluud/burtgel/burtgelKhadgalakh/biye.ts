/** What a saved document carries to the server. Lines are always copies: the screen's own stay as they are. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { barimtiinTurulTokhiruulya } from '#/goods_model/barimtiinTurul';
import {
  uldegdelKhutlukhguiSavBaglaataiBaraanuudiigShakhajZasakh,
  zuraggui,
} from '#/goods_model/khadgalakhBeldets';
import type { Baraa, KhuvaarilsanMur } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { khariltsagchiinKholbooAvya } from '#/server_client/khariltsagchiinKholboo';
import { serveriinKhayag } from '#/server_client/khayag';
import type { OgnooUtga } from '#/server_client/ognoo';
import { tuluvAvya } from '#/server_client/tuluv';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { khariltsagchiinDelgerenguiMedeelelAvya, kholbooSanakh } from '../../khariltsagch/khariltsagchAvya';
import type { Nukhtsul } from './nukhtsul';
import type { TulburiinKhuvaalt } from './uneTootsoo';

/** What the screen holds when the document is saved. A save changes none of it. */
export interface Khadgalakh {
  params: BurtgelKhadgalakhParams;
  nukhtsul: Nukhtsul;
  barimt: BarimtiinMedeelel | null;
  baraanuud: readonly Baraa[];
  mushgultiinJagsaalt: readonly KhuvaarilsanMur[];
  tailbar: string;
  niitToo: number | null;
  niitDun: number | null;
  ognoo: OgnooUtga;
  khuvaalt: TulburiinKhuvaalt;
  utas: string;
}

/** The lines as every saved document has them. */
export const beldsen = (baraanuud: readonly Baraa[]): Promise<Baraa[]> =>
  uldegdelKhutlukhguiSavBaglaataiBaraanuudiigShakhajZasakh(structuredClone(baraanuud.map(zuraggui)));

interface EkhlelAjiltan {
  ner?: string;
  khoch?: string;
  kheltsiinKhoch?: string;
}
export function ajiltniiTalbaruud({ ekhlel }: Nukhtsul) {
  const ajiltan = ekhlel.ajiltan as EkhlelAjiltan | null | undefined;
  return {
    ajiltniiNer: ajiltan?.ner ?? '',
    ajiltniiKhoch: ajiltan?.khoch ?? '',
    kheltsiinKhoch: ajiltan?.kheltsiinKhoch ?? '',
  };
}

export const shiljilt = ({ ekhlel }: Nukhtsul) => ({
  salbariinKhoch: ekhlel.zarlagdakhSalbar,
  aguulakhiinKhoch: ekhlel.zarlagdakhAguulakh,
  orlogodokhSalbariinKhoch: ekhlel.orlogdokhSalbar,
  orlogodokhAguulakhiinKhoch: ekhlel.orlogdokhAguulakh,
  tugeegcheerDamjuulakhEsekh: ekhlel.tugeegcheerDamjuulakhEsekh,
});

/** The priced document as it goes out, but for its lines. */
export const undsenBiye = ({ barimt, tailbar, nukhtsul }: Khadgalakh): BarimtiinMedeelel => ({
  ...structuredClone(barimt!),
  tailbar,
  zasajBuiEsekh: nukhtsul.gorim === 'zasakh' ? 1 : 0,
});

/** Where the e-receipt goes, and how: asked for once more where the customer's menu has had no answer. */
export async function khariltsagchiinNuat({ barimt, utas }: Khadgalakh) {
  const khoch = barimt!.khariltsagchiinKhoch || tuluvAvya().zochilsonKhariltsagch?.Khoch;
  if (khoch && !khariltsagchiinKholbooAvya(khoch)) {
    const delgerengui = khariltsagchiinDelgerenguiMedeelelAvya(khoch);
    kholbooSanakh(khoch, await new KhuudasAchaallakhUilchilgee().khuleeye(delgerengui));
  }
  const kholboo = khariltsagchiinKholbooAvya(khoch);
  return {
    nuatIlgeekhZagvar: kholboo?.nuatIlgeekhZagvar ?? null,
    khariltsagchiinUtasniiDugaar: utas || (kholboo?.utas ?? ''),
    khandakhKhayag: serveriinKhayag(tuluvAvya().khandakhMedeelel?.khandakhKhayag),
  };
}

/** A customer that an order is taken from before it is registered. */
export function shineKhariltsagch() {
  const k = tuluvAvya().zochilsonKhariltsagch;
  if (!k?.utas || !k.turliinKhoch) return {};
  return {
    shineKhariltsagch: {
      turliinKhoch: k.turliinKhoch,
      turliinNer: k.turliinNer,
      utas: k.utas,
      khurgeltiinKhayag: k.KhurgeltiinKhayag,
      albanKhayag: k.AlbanKhayag,
      burtgeliinDugaar: k.BurtgeliinDugaar,
      khoch: k.Khoch,
      ner: k.Ner,
      nuatTulugchEsekh: k.NuatTulugchEsekh,
      nuatuusChuluulugdsunEsekh: k.NuatuusChuluulugdsunEsekh,
    },
  };
}

/** Marks what is saved while the app is tried out. */
export const turshilt = ({ nukhtsul }: Khadgalakh, barimtiinKhoch: string) =>
  nukhtsul.ajillakhBuleg === 'KhudaldaaniiTuluulugch' &&
  nukhtsul.gorim === 'kheviin' &&
  tuluvAvya().repeatoIdevkhjuulekhEsekh === true
    ? { barimtiinKhoch }
    : {};

export const busadTalbaruud = (tailbar: string, nukhtsul: Nukhtsul) => ({
  tailbar,
  aguulakhiinKhoch: nukhtsul.ekhlel.aguulakhiinKhoch ?? '',
  salbariinKhoch: nukhtsul.ekhlel.salbariinKhoch,
  barimtiinTurul: barimtiinTurulTokhiruulya({ ajillakhBuleg: nukhtsul.ajillakhBuleg }),
  khangamjEsekh: nukhtsul.ekhlel.khangamjEsekh ?? '',
  ...ajiltniiTalbaruud(nukhtsul),
});
