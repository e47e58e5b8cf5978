/** The safety instructions, and the signatures of those who have read them. */
import type { SongosonMur } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { EKHBICHMELUUD, type EkhBichmeliinNer, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import {
  khabeaKhuvilbarAvakh,
  khabeaKhuvilbarOruulakh,
  khabeaKhuvilbarUstgakh,
} from '#/server_client/khadgalalt';
import { amjilttaiEsekh, ilgeeye, khariuniiJagsaalt, uildelKhiiye } from '#/server_client/khariu';
import { shineerUusgeye } from '#/server_client/khariuguiUildel';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { khadgalsanZamAvya, tatsanZuragAvya } from '#/server_client/zurag';

/**
 * Both the loading of the pages and the upload of the signatures are waited for through this one
 * instance.
 */
const achaallakh = new KhuudasAchaallakhUilchilgee();

/** One page of the instructions. */
export interface Zaavar {
  /**
   * Pages are sorted by it, and the slider uses it as React key, so it must be unique within the
   * list.
   */
  dugaar: number;
  garchig: string;
  /** Null when the picture didn't come. */
  zuragBase64: string | null;
  zaavarchilgaaniiZam: string;
}

/**
 * A row as the server sends it. One whose path is missing, null or empty is dropped before any
 * picture is fetched.
 */
interface ZaavriinMur {
  DUGAAR: number;
  GARCHIG: string;
  ZAAVARCHILGAANIIZAM?: string | null;
}

/**
 * Compared with `===`, so 4 and '4' count as different versions.
 */
type Khuvilbar = string | number;

const asuuya = async <Mur>(ner: EkhBichmeliinNer, khuudasniiDugaar: number, khuudasniiKhemjee: number) =>
  khariuniiJagsaalt<Mur>(
    await ilgeeye(KHOLBOKHZAM.EKHBICHMEL, {
      ekhBichmel: ekhBichmeliinText(ner),
      khuudasniiDugaar,
      khuudasniiKhemjee,
    }),
  );

/** The phone keeps the instructions of a version; null when none can be had. */
export async function zaavruudAvya(): Promise<Zaavar[]> {
  const murnuud = await asuuya<{ KHUVILBAR?: Khuvilbar | null }>(EKHBICHMELUUD.KHABEA_KHUVILBAR, -1, 1);
  // Ends here only when no list could be had. An empty list is truthy, goes on, and gives the
  // version null on the next line.
  if (!murnuud) return [];
  const khuvilbar = murnuud[0]?.KHUVILBAR ?? null;
  if (khuvilbar !== null) {
    const khadgalsan = await khabeaKhuvilbarAvakh();
    // With the same version the stored pages are returned and neither rows nor pictures are asked
    // for.
    if (khadgalsan !== 'khooson' && khadgalsan.khuvilbar === khuvilbar) return khadgalsan.zaavruud;
  }
  return achaallakh.khuleeye(medeelelAvya(khuvilbar));
}

/**
 * Fetches the rows and then all pictures at the same time. `Promise.all` keeps the sorted order
 * whichever picture arrives first.
 */
async function medeelelAvya(khuvilbar: Khuvilbar | null): Promise<Zaavar[]> {
  const murnuud = await asuuya<ZaavriinMur>(EKHBICHMELUUD.KHABEA_ZAAVRUUD, 0, 50);
  // Only a true empty list wipes the store. After a failed question there is no list, the
  // comparison is false and the stored pages stay.
  if (murnuud?.length === 0) khabeaKhuvilbarUstgakh();
  const zaavruud = await Promise.all(
    (murnuud ?? [])
      .filter(({ ZAAVARCHILGAANIIZAM }) => ZAAVARCHILGAANIIZAM)
      .sort((a, b) => a.DUGAAR - b.DUGAAR)
      .map(async ({ DUGAAR, GARCHIG, ZAAVARCHILGAANIIZAM }) => ({
        dugaar: DUGAAR,
        garchig: GARCHIG,
        zuragBase64: await tatsanZuragAvya(ZAAVARCHILGAANIIZAM!),
        zaavarchilgaaniiZam: ZAAVARCHILGAANIIZAM!,
      })),
  );
  // A page without its picture would stay blank until the next version.
  const zuragtai = zaavruud.flatMap(({ zuragBase64, ...zaavar }) =>
    zuragBase64 ? [{ ...zaavar, zuragBase64 }] : [],
  );
  // Stored only when complete and under a known version. With 3 pictures for 4 pages the caller
  // still gets all 4, but the next call fetches them again.
  if (khuvilbar !== null && zaavruud.length > 0 && zuragtai.length === zaavruud.length)
    await khabeaKhuvilbarOruulakh({ zaavruud: zuragtai, khuvilbar });
  return zaavruud;
}

const gariinUsegIlgeeye = (gariinUseg: string, ner: string) =>
  khadgalsanZamAvya(gariinUseg, ner, 'AjiltniiGariinUseg');

/**
 * `joloochiinGariinUseg` counts only together with `jolooch`; without a driver it is neither
 * uploaded nor required.
 */
export interface Tanilts {
  tugeegchiinGariinUseg: string;
  jolooch: SongosonMur | null;
  joloochiinGariinUseg: string | null;
}

const TANILTSAKH = 'zmstg/fex/tazatakh';

/** Stores the signatures, then says who has read the instructions. True when the server has noted it. */
export async function tanilstsanBolgokh(tanilts: Tanilts): Promise<boolean> {
  const ilgeekh = async () => {
    // The uploads come first because the record carries the server paths of the signatures, not
    // the pictures. Without the paths the function ends before the action is sent.
    const gariinUseguud = await achaallakh.khuleeye(gariinUseguudIlgeeye(tanilts));
    if (!gariinUseguud) {
      sonorduulgaKharuulakh('Анхаар', 'Зургийн зам ирсэнгүй!');
      return;
    }
    const { jolooch } = tanilts;
    const ugugdul = {
      ...gariinUseguud,
      joloochiinKhoch: jolooch?.KHOCH ?? null,
      joloochiinNer: jolooch?.NER ?? null,
    };
    return uildelKhiiye(TANILTSAKH, ugugdul, { khiigdsen: amjilttaiEsekh });
  };
  return amjilttaiEsekh(await shineerUusgeye({ uildel: TANILTSAKH }, ilgeekh));
}

/** Null when one that has to be there did not arrive. */
async function gariinUseguudIlgeeye({ tugeegchiinGariinUseg, jolooch, joloochiinGariinUseg }: Tanilts) {
  // One after the other on purpose of the check below: the driver's signature is uploaded only
  // once the distributor's has a path.
  const tugeegchiinGariinUsgiinZam = await gariinUsegIlgeeye(
    tugeegchiinGariinUseg,
    tuluvAvya().nevtersenKhereglegch ?? '',
  );
  const joloochiinGariinUsgiinZam =
    tugeegchiinGariinUsgiinZam && jolooch && joloochiinGariinUseg
      ? await gariinUsegIlgeeye(joloochiinGariinUseg, jolooch.KHOCH)
      : null;
  // Without a driver the first path is enough and the second goes out as null. With a driver both
  // are needed; if his is missing the whole result is null, even though the first upload
  // succeeded.
  return tugeegchiinGariinUsgiinZam && (!jolooch || joloochiinGariinUsgiinZam)
    ? { tugeegchiinGariinUsgiinZam, joloochiinGariinUsgiinZam }
    : null;
}
