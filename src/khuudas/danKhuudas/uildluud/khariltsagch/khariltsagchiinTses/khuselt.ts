/** What the visit needs to know of its customer. A reply counts only while he is still the one visited. */
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { ilgeeye, khariuniiBarimt, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Khariltsagch, KuponiiMedeelel, TulburiinNukhtsul } from '#/server_client/turul';
import type { AvlagiinMur } from '../avlagiinKhairtsag';
import {
  type KhariltsagchiinDelgerengui,
  khariltsagchiinDelgerenguiMedeelelAvya,
  kholbooSanakh,
} from '../khariltsagchAvya';
import { type TsesniiMedeelel, TUGEEGCHIIN_JAGSAALTUUD, type TugeegchiinBarimtuud } from './durem';

const { TsesniiMedeelel: ZAM, AvlagaBaragduulaltiinMedee: AVLAGA } = KHOLBOKHZAM.MEDEELEL.KHARILTSAGCH;

const buleg = () => tuluvAvya().khandakhErkh?.buleg;

export const zochilsonKheveerEsekh = ({ Khoch }: Khariltsagch): boolean =>
  tuluvAvya().zochilsonKhariltsagch?.Khoch === Khoch;

interface TsesniiKhariu extends Partial<TugeegchiinBarimtuud> {
  kuponiiMedeelel?: KuponiiMedeelel[] | null;
  uglugiinMedeelel?: { ashiglajBolokhDun?: number | null } | null;
  tulburiinKhelber?: TulburiinNukhtsul | null;
  Zakhialga?: string[] | null;
  Butsaalt?: string[] | null;
}

type Kheseg = Partial<TsesniiMedeelel>;

/**
 * Terms, coupons and offset go to the cart, the documents to the menu. Null for an answer that doesn't count; false
 * when none came: what is held is missing or old.
 */
export async function nemeltMedeelelAvya(khariltsagch: Khariltsagch): Promise<Kheseg | null | false> {
  const odooBuleg = buleg();
  if (!odooBuleg || !['KhudaldaaniiTuluulugch', 'Tugeegch', 'AmbaariinTugeegch'].includes(odooBuleg))
    return null;
  const { Khoch, AchiltiinKhoch } = khariltsagch;
  const tugeegchiinAsuulga = `&khariltsagchiinKhoch=${encodeURIComponent(Khoch)}&achiltiinKhoch=${encodeURIComponent(AchiltiinKhoch ?? '')}`;
  const asuult =
    odooBuleg === 'Tugeegch'
      ? ilgeeye(`${ZAM.TUG}?${tugeegchiinAsuulga}`, undefined, { achaallakh: true })
      : ilgeeye(ZAM.KHT, Khoch, { achaallakh: true });
  const irsen = await asuult;
  // For a customer without terms the server can send an empty list in place of the record.
  const khoosonEsekh = irsen.turul === 'jagsaalt' && irsen.jagsaalt.length === 0;
  const khariu = khoosonEsekh ? {} : khariuniiBarimt<TsesniiKhariu>(irsen);
  if (!zochilsonKheveerEsekh(khariltsagch)) return null;
  if (khariu === undefined) return false;
  tuluvUgukh({ nukhtsulIrsenEsekh: true });
  if (!khariu) return null;

  if (odooBuleg === 'Tugeegch')
    return {
      tugeegch: Object.fromEntries(
        TUGEEGCHIIN_JAGSAALTUUD.map((ner) => [ner, khariu[ner] ?? []]),
      ) as TugeegchiinBarimtuud,
    };
  tuluvUgukh({
    kuponiiMedeelel: khariu.kuponiiMedeelel ?? null,
    tulburiinKhelber: khariu.tulburiinKhelber ?? null,
  });
  // A van distributor settles nothing against what the company owes.
  if (odooBuleg === 'AmbaariinTugeegch') return null;
  tuluvUgukh({ ugluguusKhaakhDun: khariu.uglugiinMedeelel?.ashiglajBolokhDun ?? null });
  // One whose answer was lost is there all the same: the row opens it.
  if (khariu.Zakhialga?.length) khariltsagch.ZakhialgaAvsanEsekh ||= 1;
  return { zakhialga: khariu.Zakhialga ?? null, butsaalt: khariu.Butsaalt ?? null };
}

/** Null when the customer owes nothing; undefined when the balance can't be had. */
export async function khariltsagchiinAvlagiinMedeeAvya({
  Khoch,
}: Khariltsagch): Promise<AvlagiinMur | null | undefined> {
  const zam = buleg() === 'KhudaldaaniiTuluulugch' ? AVLAGA.KHT : AVLAGA.TUG;
  const asuulga = { khuudasniiDugaar: 0, khuudasniiKhemjee: 5, khaikhUtga: '', khariltsagchiinKhoch: Khoch };
  const murnuud = khariuniiJagsaalt<AvlagiinMur>(await ilgeeye(zam, asuulga));
  return murnuud && (murnuud[0] ?? null);
}

export async function khariltsagchDeerBgaSavlagaaniiTooAvya({
  Khoch,
}: Khariltsagch): Promise<number | undefined> {
  const khariu = await ilgeeye(KHOLBOKHZAM.EKHBICHMEL, {
    ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.KHARILTSAGCH_DEERKH_SAVLAGAANII_TOO),
    utguud: { '{khariltsagchiinKhoch}': Khoch },
    khaikhTalbaruud: '',
    khuudasniiKhemjee: 1000,
    khuudasniiDugaar: 0,
  });
  const murnuud = khariuniiJagsaalt<{ TOO?: number | string | null }>(khariu);
  return murnuud && Number(murnuud[0]?.TOO ?? 0);
}

/** The customer's phone and receipt pattern are kept for the save screen. */
export async function delgerenguiAvya(
  khariltsagch: Khariltsagch,
): Promise<KhariltsagchiinDelgerengui | undefined> {
  const delgerengui = await khariltsagchiinDelgerenguiMedeelelAvya(khariltsagch.Khoch);
  if (!zochilsonKheveerEsekh(khariltsagch)) return undefined;
  kholbooSanakh(khariltsagch.Khoch, delgerengui);
  return delgerengui;
}
