/** Where the save screen gets the document it shows: priced by the server, stored, or added up on the phone. */
import { undsenUneerDunAvya, uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel, BarimtShalguulakhUgugdul, BmKhariu } from '#/goods_model/barimt';
import { uldegdelKhutlukhguiSavBaglaataiBaraanuudiigShakhajZasakh } from '#/goods_model/khadgalakhBeldets';
import { tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { barimtAsuuya, unshigdakhMurnuudEsekh } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { type OgnooUtga, ognooText } from '#/server_client/ognoo';
import { butsaaltiinMurnuud } from './butsaaltiinMur';
import { nuattaiKhariltsagchiinTalbaruud } from './khariltsagchiinTalbaruud';

/** The priced document goes to `khariu`. A failure leaves everything as it was. */
async function shalguulya(
  zam: string,
  ugugdul: unknown,
  khariu: (barimt: BarimtiinMedeelel) => void,
): Promise<void> {
  const barimt = await barimtAsuuya<BarimtiinMedeelel>(zam, ugugdul);
  if (barimt && unshigdakhMurnuudEsekh(barimt.baraanuud ?? [])) khariu(barimt);
}

/** Has the server price a new or changed document. */
export function barimtShalguulya(
  barimtShalguulakhUgugdul: BarimtShalguulakhUgugdul,
  khariu: (barimt: BarimtiinMedeelel) => void,
): Promise<void> {
  return shalguulya(KHOLBOKHZAM.BARIMT.SHALGUULAKH.Undsen, barimtShalguulakhUgugdul, khariu);
}

interface BarimtiinSetteruud {
  setbmKhariu: (khariu: BmKhariu) => void;
  /** The document as first received. */
  setAnkhniiUtgaBM: (barimt: BarimtiinMedeelel) => void;
}

interface ButsaaltiinKhuselt {
  tsugluulsanBaraa?: readonly Baraa[] | null;
  ognoo: OgnooUtga;
  /** Both null for a new document. */
  barimtiinKhoch?: string | null;
  ursgaliinTulkhuur?: string | null;
}

/** Has the server price a return. */
export async function barimtiinMedeelelBurduulya_butsaaltiinKhuselt(
  { tsugluulsanBaraa, ognoo, barimtiinKhoch = null, ursgaliinTulkhuur = null }: ButsaaltiinKhuselt,
  { setbmKhariu, setAnkhniiUtgaBM }: BarimtiinSetteruud,
): Promise<void> {
  if (!tsugluulsanBaraa?.length) return;
  const baraanuud = await uldegdelKhutlukhguiSavBaglaataiBaraanuudiigShakhajZasakh(
    structuredClone(tsugluulsanBaraa) as Baraa[],
  );
  const ugugdul = {
    ognoo: ognooText(ognoo),
    ...nuattaiKhariltsagchiinTalbaruud(),
    baraanuud: baraanuud.flatMap(butsaaltiinMurnuud),
    barimtiinKhoch,
    ursgaliinTulkhuur,
  };
  await shalguulya(KHOLBOKHZAM.BARIMT.SHALGUULAKH.Butsaalt, ugugdul, (barimtiinMedeelel) => {
    setbmKhariu({ barimtiinMedeelel, tootsoololKhiikh: true });
    setAnkhniiUtgaBM(structuredClone(barimtiinMedeelel));
  });
}

interface NiitSetteruud {
  setniitToo: (too: number) => void;
  setniitDun: (dun: number) => void;
}

interface TsugluulsanBaraa {
  tsugluulsanBaraa?: readonly Baraa[] | null;
}

/** The totals of a return being taken back. */
export function barimtiinMedeelelBurduulya_butsaaltAvakh(
  { tsugluulsanBaraa }: TsugluulsanBaraa,
  { setniitToo, setniitDun }: NiitSetteruud,
): void {
  setniitToo(tooNiilber(tsugluulsanBaraa, (b) => b.butsaasanToo));
  setniitDun(tooNiilber(tsugluulsanBaraa, (b) => uneBolgokh(b.negjUne) * tooBolgokh(b.butsaasanToo)));
}

/** The totals of goods at their unit price; without `setniitDun` their number alone. */
export function barimtiinMedeelelBurduulya_negjUne_too(
  { tsugluulsanBaraa }: TsugluulsanBaraa,
  { setniitToo, setniitDun }: Pick<NiitSetteruud, 'setniitToo'> & Partial<NiitSetteruud>,
): void {
  setniitToo(tooNiilber(tsugluulsanBaraa, (b) => b.too));
  setniitDun?.(undsenUneerDunAvya(tsugluulsanBaraa));
}

/** The distributor's stored document, with the cash and bank parts of its payment. */
export function barimtiinMedeelelBurduulya_tug(
  { params }: { params: { khargalzakhMedeelel?: BarimtiinMedeelel | null } },
  {
    setbmKhariu,
    setAnkhniiUtgaBM,
    setdansaar,
    setbelneer,
  }: BarimtiinSetteruud & { setdansaar: (dun: number) => void; setbelneer: (dun: number) => void },
): void {
  if (!params.khargalzakhMedeelel) return;
  const barimt = { ...params.khargalzakhMedeelel };
  const butsaalt = tooBolgokh(barimt.butsaaltiinDun);
  const tulukhDun = tooBolgokh(barimt.tulukhDun);
  // Returns worth more than the goods: only what the goods cost is set against them.
  if (tulukhDun < 0 && butsaalt > 0) {
    barimt.butsaaltiinDun = tooNemekh(butsaalt, tulukhDun);
    barimt.tulukhDun = 0;
  }
  setbmKhariu({ barimtiinMedeelel: barimt, tootsoololKhiikh: false });
  setAnkhniiUtgaBM(structuredClone(barimt));

  if (tooBolgokh(barimt.tulburiinKhelber) !== 1) return;
  const belneer = tooBolgokh(barimt.belneer);
  const dansaar = tooBolgokh(barimt.dansaar);
  const khuvaagaagui = belneer === 0 && dansaar === 0;
  setbelneer(khuvaagaagui ? tooNemekh(barimt.tulukhDun) : belneer);
  setdansaar(khuvaagaagui ? 0 : dansaar);
}
