/** Settings of the company that hold for the whole login. What can't be had stays as it was. */
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { ilgeeye, khariuniiBarimt, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { type AppTuluv, nevtreltKheveerEsekh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { BaiguullagiinMedeelel, Buleg } from '#/server_client/turul';
import { tatsanZuragAvya } from '#/server_client/zurag';

const { UNDSEN, TOKHIRGOO } = KHOLBOKHZAM.MEDEELEL;

/** Null when no answer came. */
type Avakh = () => Promise<Partial<AppTuluv> | null>;

/** The own organisation with its logo. A logo that can't be had is the one of before, if it is the same one's. */
const baiguullagiinMedeelelAvakh: Avakh = async () => {
  const medeelel = khariuniiBarimt<BaiguullagiinMedeelel>(await ilgeeye(UNDSEN.UuriinBaiguullaga));
  if (!medeelel) return medeelel === null ? {} : null;
  if (medeelel.zurgiinZam) {
    const umnukh = tuluvAvya().baiguullagiinMedeelel;
    const uuriinEsekh = umnukh?.tatvarTulugchiinDugaar === medeelel.tatvarTulugchiinDugaar;
    medeelel.zurag = (await tatsanZuragAvya(medeelel.zurgiinZam)) ?? (uuriinEsekh ? umnukh?.zurag : null);
  }
  return { baiguullagiinMedeelel: medeelel };
};

const uildluudiinTokhirgooAvakh: Avakh = async () => {
  const murnuud = khariuniiJagsaalt<{ KHOCH: string; UTGA?: string }>(
    await ilgeeye(
      KHOLBOKHZAM.EKHBICHMEL,
      {
        ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.UILDLUUDIIN_TOKHIRGOO),
        khaikhTalbaruud: '',
        khuudasniiKhemjee: 10,
        khuudasniiDugaar: 0,
      },
      { engiin: true },
    ),
  );
  if (!murnuud) return null;
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  const nuatEsekh = buleg === 'KhudaldaaniiTuluulugch' || buleg === 'BorluulaltiinManager';
  const talbar = nuatEsekh ? 'NuatusAshiglakhEsekh' : 'TugeegchUdurtuuTushaakhEsekh';
  return { [talbar]: murnuud.find(({ KHOCH }) => KHOCH === talbar)?.UTGA };
};

/** E-receipts need the customer's phone once the operator is set up; on an unsafe connection none is asked for. */
const operatorTokhirgooAvakh: Avakh = async () => {
  const khariu = await ilgeeye(TOKHIRGOO.OperatorTokhirgooKhiisenEsekh);
  if (khariu.turul !== 'utga') return khariu.turul === 'amjiltgui' ? null : {};
  const nuutslagdsan = tuluvAvya().khandakhMedeelel?.khandakhKhayag?.includes('https');
  return { operatorTokhirgooKhiisenEsekh: nuutslagdsan ? khariu.utga : 0 };
};

const TOKHIRGOONUUD: { readonly [B in Buleg]?: Avakh[] } = {
  Tugeegch: [baiguullagiinMedeelelAvakh, uildluudiinTokhirgooAvakh, operatorTokhirgooAvakh],
  AmbaariinTugeegch: [baiguullagiinMedeelelAvakh, uildluudiinTokhirgooAvakh, operatorTokhirgooAvakh],
  AguulakhiinNyarav: [baiguullagiinMedeelelAvakh],
  OronNutgiinNyarav: [baiguullagiinMedeelelAvakh],
  BorluulaltiinManager: [baiguullagiinMedeelelAvakh, uildluudiinTokhirgooAvakh],
  KhudaldaaniiTuluulugch: [uildluudiinTokhirgooAvakh],
};

/**
 * What the role group needs, once after the login. Each call of the result fetches what is still missing: receipts
 * would go without the organisation until the next login.
 */
export function nevtersniiDaraakhTokhirgoo(buleg: Buleg): () => void {
  const dutuu = new Set(TOKHIRGOONUUD[buleg]);
  const { khandakhMedeelel } = tuluvAvya();
  return () => {
    for (const avakh of dutuu) {
      dutuu.delete(avakh);
      avakh().then((tokhirgoo) => {
        if (!tokhirgoo) dutuu.add(avakh);
        // Since a new login they may be another company's.
        else if (nevtreltKheveerEsekh(khandakhMedeelel)) tuluvUgukh(tokhirgoo);
      });
    }
  };
}
