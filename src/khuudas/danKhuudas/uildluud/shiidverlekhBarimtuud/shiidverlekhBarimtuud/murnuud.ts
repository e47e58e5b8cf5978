/** Makes the rows that the server lists ready for their cards. */
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import type { DaraaliinMur } from '../khairtsag/mur';

/** Delivery sales are listed in capitals. */
type TomUsegteiMur = DaraaliinMur & {
  [T in
    | 'BARIMTIINKHOCH'
    | 'KHOCH'
    | 'NER'
    | 'ACHILTIINKHOCH'
    | 'KHURGEGDEKHOGNOO'
    | 'NIITDUN'
    | 'BURTGESENAJILTNIIKHOCH'
    | 'BURTGESENAJILTNIINER']?: string | null;
};

const jijigUsgeer = (mur: TomUsegteiMur): DaraaliinMur => ({
  ...mur,
  barimtiinKhoch: mur.BARIMTIINKHOCH,
  khoch: mur.KHOCH,
  ner: mur.NER,
  achiltiinKhoch: mur.ACHILTIINKHOCH,
  khurgegdekhOgnoo: mur.KHURGEGDEKHOGNOO,
  niitDun: mur.NIITDUN,
  burtgesenAjiltniiKhoch: mur.BURTGESENAJILTNIIKHOCH,
  burtgesenAjiltniiNer: mur.BURTGESENAJILTNIINER,
});

async function utasAvya(khuleenAvagchiinKhoch: string | null | undefined): Promise<string | null> {
  const asuulga = {
    ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.KHULEEN_AVAGCHIIN_UTAS),
    utguud: { '{khuleenAvagchiinKhoch}': khuleenAvagchiinKhoch },
    khaikhTalbaruud: '',
    khuudasniiKhemjee: 10,
    khuudasniiDugaar: 0,
  };
  const khariu = await ilgeeye(KHOLBOKHZAM.EKHBICHMEL, asuulga, { engiin: true });
  return khariuniiJagsaalt<{ UTAS?: string | null }>(khariu)?.[0]?.UTAS || null;
}

export async function murnuudBeldekh(
  turuliinKhoch: string,
  murnuud: DaraaliinMur[],
): Promise<DaraaliinMur[]> {
  if (turuliinKhoch === 'KhurgeltiinBorluulalt') return murnuud.map(jijigUsgeer);
  const [ekhnii] = murnuud;
  if (turuliinKhoch === 'ShiljuuljUgukh' && ekhnii)
    ekhnii.utas = await utasAvya(ekhnii.khuleenAvagchiinKhoch);
  return murnuud;
}
