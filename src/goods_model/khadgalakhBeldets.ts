/**
 * Shapes goods lines for a save. The server keeps stock per package only where the package has a balance of its
 * own: the pieces of the others become loose ones, or are left to the line's own quantity.
 */
import { khatuuUgugdul } from '#/server_client/togtmol';
import { baraaniiTurulAvakh_nariivchlal_pro } from './baraaniiTurul';
import { negEsekh, savlagaanuudiinNegj, tooBolgokh, tooNemekh, tooNiilber } from './too';
import type { Baraa, BaraaniiMushgult, Savlagaa, Tsuvral } from './turul';
import { zadgaiEsekh } from './zadargaa/uldegdel';

type ZadargaaniiMur = Tsuvral & BaraaniiMushgult;
type ZadargaaniiTalbar = 'tsuvraluud' | 'mushgultuud';
/** What carries a quantity and perhaps its serials and lots: a goods line, a lot or band, a package. */
type Ezen = { [T in ZadargaaniiTalbar]?: ZadargaaniiMur[] | null } & Pick<Savlagaa, 'too'>;

/** The phone's picture of the goods is no part of a document: it has its path. */
export const zuraggui = ({ zurag: _, ...baraa }: Baraa): Baraa => baraa;

const uldegdelteiEsekh = (savlagaa: Savlagaa): boolean => negEsekh(savlagaa.uldegdelKhutlukhEsekh);

/** The serials or lots under packages, counted in pieces; rows of one serial, box and date become one row. */
function negjeerNegtgekh(
  savlagaanuud: readonly Savlagaa[],
  talbar: ZadargaaniiTalbar,
  ekhnii: readonly ZadargaaniiMur[] = [],
): ZadargaaniiMur[] {
  const murnuud = new Map<string, ZadargaaniiMur>();
  const nemekh = (mur: ZadargaaniiMur, khairtsganDakhiToo: unknown) => {
    const tulkhuur = JSON.stringify([mur.tsuvral, mur.savlagaaniiTsuvral, mur.duusakhOgnoo]);
    const too = tooBolgokh(mur.too) * tooBolgokh(khairtsganDakhiToo);
    const adil = murnuud.get(tulkhuur);
    if (adil) adil.too = tooNemekh(adil.too, too);
    else murnuud.set(tulkhuur, { ...mur, too });
  };
  for (const mur of ekhnii) nemekh(mur, 1);
  for (const savlagaa of savlagaanuud)
    for (const mur of (savlagaa[talbar] ?? []) as ZadargaaniiMur[])
      nemekh(mur, savlagaa.khairtsganDakhiToo ?? mur.khairtsganDakhiToo);
  return [...murnuud.values()];
}

/** The rows that hold something, without what ties them to their former package. */
const savlagaanaasSalgakh = (murnuud: readonly ZadargaaniiMur[]): ZadargaaniiMur[] =>
  murnuud
    .filter((mur) => tooBolgokh(mur.too) > 0)
    .map(({ khairtsganDakhiToo, savlagaaniiKhoch, ...mur }) => mur);

/**
 * Hands the serials and dates under removed packages to the record that takes their pieces; but only where its
 * list then accounts for every piece, since half a breakdown is worse than none.
 */
function zadargaagShiljuulekh(
  khassan: readonly Savlagaa[],
  avagch: Ezen,
  baraa: Pick<Baraa, 'tsuvraltaiEsekh' | 'duusakhKhugatsaataiEsekh'>,
): void {
  const talbaruud: ZadargaaniiTalbar[] = [];
  // Loose pieces beside boxes with serials are listed as these are, also with their dates.
  if (negEsekh(baraa.tsuvraltaiEsekh) || avagch.tsuvraluud?.length) talbaruud.push('tsuvraluud');
  if (negEsekh(baraa.duusakhKhugatsaataiEsekh)) talbaruud.push('mushgultuud');
  for (const talbar of talbaruud) {
    if (!khassan.some((savlagaa) => savlagaa[talbar]?.length)) continue;
    const murnuud = savlagaanaasSalgakh(negjeerNegtgekh(khassan, talbar, avagch[talbar] ?? []));
    if (tooNiilber(murnuud, (mur) => mur.too) === tooBolgokh(avagch.too)) avagch[talbar] = murnuud;
  }
}

function savlagaaKhumikh(
  ezen: Baraa | BaraaniiMushgult,
  baraa: Pick<Baraa, 'tsuvraltaiEsekh' | 'duusakhKhugatsaataiEsekh'>,
): void {
  const savlagaanuud = ezen.savlagaanuud ?? [];
  const uldegdelgui = savlagaanuud.filter((s) => !uldegdelteiEsekh(s));
  const gantsZadgai = savlagaanuud.length === 1 && savlagaanuud.every(zadgaiEsekh);
  if (!gantsZadgai && uldegdelgui.length === 0) return;

  if (savlagaanuud.some((s) => uldegdelteiEsekh(s) && !zadgaiEsekh(s))) {
    // Copies: lots that were filled from one list of packages share their records.
    const uldsen = savlagaanuud.filter(uldegdelteiEsekh).map((savlagaa) => ({ ...savlagaa }));
    let zadgai = uldsen.find(zadgaiEsekh);
    if (!zadgai) {
      zadgai = structuredClone(khatuuUgugdul.savBaglaa.shineMur_zadgai) as Savlagaa;
      uldsen.push(zadgai);
    }
    zadgai.too = tooNemekh(zadgai.too, savlagaanuudiinNegj(uldegdelgui));
    zadargaagShiljuulekh(uldegdelgui, zadgai, baraa);
    ezen.savlagaanuud = uldsen;
    return;
  }

  if (gantsZadgai || !negEsekh(ezen.tsuvraltaiEsekh)) zadargaagShiljuulekh(savlagaanuud, ezen, baraa);
  else {
    const tsuvraluud = savlagaanaasSalgakh(negjeerNegtgekh(savlagaanuud, 'tsuvraluud'));
    // Serials chosen for the line as a whole stay where the packages have none.
    if (tsuvraluud.length > 0 || !ezen.tsuvraluud?.length) ezen.tsuvraluud = tsuvraluud;
  }
  ezen.savtaiEsekh = 0;
  ezen.savlagaanuud = null;
}

/** Folds the packages of a goods line, or of a lot or band; the same record comes back. */
export async function savlagaaShalgakh<T extends Baraa | BaraaniiMushgult>(ezen: T): Promise<T> {
  savlagaaKhumikh(ezen, ezen);
  return ezen;
}

function baraaZasakh(baraa: Baraa): void {
  const { baraaniiTurul } = baraaniiTurulAvakh_nariivchlal_pro(baraa);
  if (baraaniiTurul === 'baraa_tsuvral') return;
  if (baraaniiTurul === 'baraa_tsuvral_engiin_savBaglaa') {
    if (!baraa.tsuvraluud?.length) baraa.tsuvraluud = negjeerNegtgekh(baraa.savlagaanuud ?? [], 'tsuvraluud');
    baraa.savlagaanuud = null;
  } else if (baraa.mushgultuud?.length) {
    for (const mushgult of baraa.mushgultuud) savlagaaKhumikh(mushgult, baraa);
  } else savlagaaKhumikh(baraa, baraa);
}

/** Every goods document passes here before it is saved. The lines change in place; the same list comes back. */
export async function uldegdelKhutlukhguiSavBaglaataiBaraanuudiigShakhajZasakh<
  L extends Baraa[] | null | undefined,
>(baraanuud: L): Promise<L> {
  for (const baraa of baraanuud ?? []) baraaZasakh(baraa);
  return baraanuud;
}
