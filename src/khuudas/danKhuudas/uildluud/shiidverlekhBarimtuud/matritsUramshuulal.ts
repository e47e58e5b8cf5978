/** What the user chose among the offers of a priced document: a matrix discount, gifts of dates and serials. */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type {
  BarimtiinMedeelel,
  BmKhariu,
  DungiinUramshuulal,
  MatritsiinMedeelel,
  Olgolt,
  Uramshuulal,
} from '#/goods_model/barimt';
import { negEsekh, tegEsekh, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Baraa, BaraaniiMushgult, Too, Tsuvral } from '#/goods_model/turul';
import { butsakh } from '#/server_client/khudulguun';

const KHYAMDRAAGUI = 'Хямдраагүй барааны дүнгээс';

/** What the matrix takes off now. Of goods without a discount it is worked out here, else it is the server's amount. */
const matritsiinKhyamdral = ({
  arga,
  tootssonDun,
  songogdsonKhuvi,
  khyamdral,
}: MatritsiinMedeelel): number =>
  arga === KHYAMDRAAGUI
    ? (tooBolgokh(tootssonDun) * tooBolgokh(songogdsonKhuvi)) / 100
    : tooBolgokh(khyamdral);

/** Applies one of the offered percentages to the document, in place. `ankhniiDun` is its amount as first priced. */
export function matritsTootsoolokh(
  barimt: BarimtiinMedeelel,
  ankhniiDun: Too | null | undefined,
  songogdsonMatrits: Too,
): void {
  const matrits = barimt.matritsiinMedeelel;
  if (!matrits) return;
  const umnukh = matritsiinKhyamdral(matrits);
  const index = (matrits.matritsiinKhuviud ?? []).findIndex(
    (khuvi) => Number(khuvi) === Number(songogdsonMatrits),
  );
  if (index < 0) return;
  matrits.songogdsonKhuvi = matrits.matritsiinKhuviud![index]!;
  matrits.khyamdral = matrits.matritsiinDunguud?.[index] ?? 0;

  const niitKhyamdral = tooBolgokh(barimt.niitKhyamdral);
  const busad =
    niitKhyamdral && tooNemekh(niitKhyamdral, -umnukh, -tooBolgokh(barimt.dungiinKhyamdral?.khyamdral));
  const ekhniiDun = tooBolgokh(ankhniiDun);
  switch (matrits.arga) {
    case 'Үндсэн дүнгээс':
    case 'Нөхцөл хангасан барааны дүнгээс':
      matrits.tootssonDun = ekhniiDun;
      break;
    case 'Хямдарсан дүнгээс':
      matrits.tootssonDun = tooNemekh(ekhniiDun, -busad);
      break;
    case KHYAMDRAAGUI:
      matrits.tootssonDun = tooNiilber(
        barimt.baraanuud.filter((b) => tooBolgokh(b.khyamdarsanUne) === tooBolgokh(b.negjUne)),
        (b) => uneBolgokh(b.negjUne) * tooBolgokh(b.too),
      );
      break;
    default:
      return;
  }
  const khyamdral = matritsiinKhyamdral(matrits);
  matrits.etssiinTulukhDun = tooNemekh(
    matrits.arga === KHYAMDRAAGUI ? matrits.tootssonDun : ekhniiDun,
    -khyamdral,
  );
  barimt.niitKhyamdral = tooNemekh(busad, khyamdral);
  barimt.tulukhDun = tooNemekh(barimt.niitDun, -barimt.niitKhyamdral);
}

/** The answer of the matrix choice: the save screen works its amounts out anew, and lies on top again. */
export function matritsSongokh(
  {
    ankhniiUtgaBM,
    barimtiinMedeelel,
    songogdsonMatrits,
    khbkhuudas,
  }: {
    ankhniiUtgaBM: Pick<BarimtiinMedeelel, 'niitDun'>;
    barimtiinMedeelel: BarimtiinMedeelel;
    songogdsonMatrits: Too;
    /** The choice was opened from the list of discounts, which closes too. */
    khbkhuudas: boolean;
  },
  { setbmKhariu }: { setbmKhariu: (khariu: BmKhariu) => void },
): void {
  matritsTootsoolokh(barimtiinMedeelel, ankhniiUtgaBM.niitDun, songogdsonMatrits);
  setbmKhariu({ barimtiinMedeelel, tootsoololKhiikh: true });
  butsakh();
  if (khbkhuudas) butsakh();
}

type OlgoltiinTalbar = Pick<
  Olgolt,
  | 'baarKodniiNer'
  | 'baraaniiAngilliinKhoch'
  | 'baraaniiBulgiinKhoch'
  | 'baraaniiKhoch'
  | 'baraaniiNer'
  | 'nuatChuluulugdsunEsekh'
  | 'nuattaiEsekh'
  | 'negjUne'
  | 'salbariinKhoch'
  | 'duusakhKhugatsaataiEsekh'
>;

/** A gift of one lot or one serial, as the document carries it to the server. */
export interface MushgultteiOlgolt
  extends OlgoltiinTalbar,
    Pick<Olgolt, 'bagtsiinDugaar' | 'uramshuulliinKhoch' | 'baarKodniiKhoch'> {
  tsuvral: string;
  duusakhOgnoo: string;
  too: Too;
}

/** The lots or serials in pieces, whether they were chosen by themselves, in bands or in packages. */
export function zadargaaNegjeer(
  zadargaa: Olgolt | undefined,
  { duusakhKhugatsaataiEsekh }: Pick<Baraa, 'duusakhKhugatsaataiEsekh'>,
): { mushgultuud?: BaraaniiMushgult[]; tsuvraluud?: Tsuvral[] } {
  const ognootoi = negEsekh(duusakhKhugatsaataiEsekh);
  const khairtsagaar = (zadargaa?.savlagaanuud ?? []).flatMap((savlagaa) =>
    [...(savlagaa.tsuvraluud ?? []), ...(savlagaa.mushgultuud ?? [])].map((mur: Tsuvral) => ({
      duusakhOgnoo: mur.duusakhOgnoo,
      tsuvral: mur.tsuvral,
      too: tooNemekh(tooBolgokh(mur.too) * tooBolgokh(savlagaa.khairtsganDakhiToo ?? 1)),
    })),
  );
  const songoson = khairtsagaar.filter(({ too }) => too !== 0);
  if (songoson.length === 0) {
    const mushgultuud = (zadargaa?.mushgultuud ?? [])
      .flatMap((mushgult) => (mushgult.mushgultuud as BaraaniiMushgult[] | undefined) ?? [mushgult])
      .filter(({ duusakhOgnoo }) => duusakhOgnoo);
    if (mushgultuud.length > 0) return { mushgultuud };
    return zadargaa?.tsuvraluud?.length ? { tsuvraluud: zadargaa.tsuvraluud } : {};
  }
  if (!ognootoi) return { tsuvraluud: songoson.map(({ tsuvral, too }) => ({ tsuvral, too })) };
  const ognoonuud = [...new Set(songoson.map(({ duusakhOgnoo }) => duusakhOgnoo))];
  return {
    mushgultuud: ognoonuud.map((duusakhOgnoo) => ({
      duusakhOgnoo,
      too: tooNiilber(
        songoson.filter((mur) => mur.duusakhOgnoo === duusakhOgnoo),
        ({ too }) => too,
      ),
    })),
  };
}

/** One row for each lot or serial that the chosen gifts were taken from. */
export function olgoltuudBurduulekh(
  songogdsonOlgoltuud: readonly Olgolt[] | null | undefined,
  uramshuulluud: readonly Uramshuulal[] | null | undefined,
  dungiinUramshuulal: DungiinUramshuulal | null | undefined,
): MushgultteiOlgolt[] {
  return (songogdsonOlgoltuud ?? []).flatMap((songogdson) => {
    const khairlagchid = [
      uramshuulluud?.find(({ khoch }) => khoch === songogdson.uramshuulliinKhoch),
      dungiinUramshuulal?.khoch === songogdson.uramshuulliinKhoch ? dungiinUramshuulal : null,
    ];
    return khairlagchid.flatMap((uramshuulal) => {
      const olgolt = uramshuulal?.olgolt?.find((o) => o.baarKodniiKhoch === songogdson.baarKodniiKhoch);
      return olgolt ? olgoltiinMurnuud(songogdson, olgolt) : [];
    });
  });
}

function olgoltiinMurnuud(songogdson: Olgolt, olgolt: Olgolt): MushgultteiOlgolt[] {
  const { bagtsiinDugaar, uramshuulliinKhoch, baarKodniiKhoch, mushgultuud, tsuvraluud } = songogdson;
  const khuvaarilalt = mushgultuud
    ? mushgultuud.map(({ duusakhOgnoo, too }) => ({ tsuvral: '', duusakhOgnoo: duusakhOgnoo ?? '', too }))
    : (tsuvraluud ?? []).map(({ tsuvral, too }) => ({ tsuvral: tsuvral ?? '', duusakhOgnoo: '', too }));
  return khuvaarilalt
    .filter(({ too }) => too != null && !tegEsekh(too))
    .map(({ tsuvral, duusakhOgnoo, too }) => ({
      bagtsiinDugaar,
      uramshuulliinKhoch,
      baarKodniiKhoch,
      baarKodniiNer: olgolt.baarKodniiNer,
      baraaniiAngilliinKhoch: olgolt.baraaniiAngilliinKhoch,
      baraaniiBulgiinKhoch: olgolt.baraaniiBulgiinKhoch,
      baraaniiKhoch: olgolt.baraaniiKhoch,
      baraaniiNer: olgolt.baraaniiNer,
      nuatChuluulugdsunEsekh: olgolt.nuatChuluulugdsunEsekh,
      nuattaiEsekh: olgolt.nuattaiEsekh,
      negjUne: olgolt.negjUne,
      salbariinKhoch: olgolt.salbariinKhoch,
      duusakhKhugatsaataiEsekh: olgolt.duusakhKhugatsaataiEsekh,
      tsuvral,
      duusakhOgnoo,
      too: too!,
    }));
}
