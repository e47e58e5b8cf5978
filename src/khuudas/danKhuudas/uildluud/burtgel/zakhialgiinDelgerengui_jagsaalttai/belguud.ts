/** The gifts of a delivery, which follow what is left of the order. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { negEsekh, tooBolgokh, tooKhuvaarilya, tooNemekh, tooNiilber } from '#/goods_model/too';
import { type Baraa, type Too, ZADGAI } from '#/goods_model/turul';
import { barimtiinBelguud } from '#/goods_model/uramshuulal';
import type { Mur } from './buuruulalt';

type Belegtei = Pick<
  BarimtiinMedeelel,
  'uramshuulluud' | 'dungiinUramshuulal' | 'niitUramshuulaldUgsunBaraaniiToo'
>;

const TALUUD = ['khariltsagch', 'tugeegch'] as const;
type Tal = (typeof TALUUD)[number] | undefined;

/** What is not handed over is sold on or returned, never both: the side that did not decide keeps at most its share. */
function uldsenKhuvaakh(uldsen: number, tal: NonNullable<Tal>, mur: Mur): Partial<Mur> {
  const [uuriin, nuguu] =
    tal === 'khariltsagch'
      ? (['borluulakhToo', 'butsaakhToo'] as const)
      : (['butsaakhToo', 'borluulakhToo'] as const);
  const nuguuToo = Math.min(tooBolgokh(mur[nuguu]), uldsen);
  return { ...(mur[nuguu] != null && { [nuguu]: nuguuToo }), [uuriin]: tooNemekh(uldsen, -nuguuToo) };
}

/**
 * A copy of a line, band or package that is handed over with so many gifts. They lie among the loose pieces and in
 * the bands that had some: what is allocated to lots must be what is handed over.
 */
function belegBichikh<T extends Mur>(mur: T, too: number, tal: Tal): T {
  const { shaltgaanuud, gargakhToo, ankhniiGargasanToo } = mur;
  const gargasanToo = tooNemekh(mur.uurchlugdsunZakhialgiinToo, too);
  // `gargakhToo` leaves out gifts that were taken off or are undecided: they lie in the van all the same.
  const uldsen = Math.max(tooNemekh(ankhniiGargasanToo ?? gargakhToo, -gargasanToo), 0);
  const burenEsekh = ankhniiGargasanToo != null && uldsen === 0;
  let khuvaakhToo = too;
  return {
    ...mur,
    ...(tal && uldsenKhuvaakh(uldsen, tal, mur)),
    // The gift that was taken off is given after all: nothing is missing for a reason any longer.
    ...(burenEsekh && shaltgaanuud?.length && { shaltgaanuud: null, borluulakhToo: 0, butsaakhToo: 0 }),
    ...(tooBolgokh(gargakhToo) < gargasanToo && { gargakhToo: gargasanToo }),
    uurchlugdsunUramshuulliinToo: too,
    gargasanToo,
    savlagaanuud: mur.savlagaanuud?.map((savlagaa) => {
      if (savlagaa.khoch !== ZADGAI.khoch) return savlagaa;
      return savlagaa.uurchlugdsunZakhialgiinToo == null
        ? { ...savlagaa, uurchlugdsunUramshuulliinToo: too }
        : belegBichikh(savlagaa, too, tal);
    }),
    mushgultuud: mur.mushgultuud?.map((mushgult) => {
      const achsan = tooBolgokh(mushgult.nuurniiUramshuulliinToo);
      if (achsan === 0) return mushgult;
      const mushgultiinToo = Math.min(achsan, khuvaakhToo);
      khuvaakhToo = tooNemekh(khuvaakhToo, -mushgultiinToo);
      return belegBichikh(mushgult, mushgultiinToo, tal);
    }),
  };
}

/** A copy of the line that is handed over with so many gifts. */
export function shalguulyagaasIrsenUramshuulluudTootsokh(too: number, baraa: Baraa): Baraa {
  const { shaltgaanuud } = baraa;
  const tal = shaltgaanuud
    ? TALUUD.find((each) => shaltgaanuud.some(({ khariutsagch }) => khariutsagch === each))
    : 'khariltsagch';
  const mur = belegBichikh(baraa, too, tal);
  return negEsekh(baraa.zuvkhunUramshuulalEsekh) ? { ...mur, nuurniiUramshuulliinToo: too } : mur;
}

/** The lines with the gifts that were chosen: those of one barcode go out on the lines that had gifts, as many as these had. */
export function belguudBichikh(jagsaalt: readonly Baraa[], barimt: Belegtei): Baraa[] {
  const toonuud = new Map<string, number>();
  for (const { baarKodniiKhoch, too } of barimtiinBelguud(barimt))
    toonuud.set(baarKodniiKhoch, tooNemekh(toonuud.get(baarKodniiKhoch), too));
  const belguud = new Map<Baraa, number>();
  for (const [khoch, too] of toonuud) {
    const adil = jagsaalt
      .filter(({ baarKodniiKhoch }) => baarKodniiKhoch === khoch)
      .map((baraa) => ({
        baraa,
        too: 0,
        uldegdel: tooBolgokh(baraa.ankhniiUramshuulliinToo ?? baraa.nuurniiUramshuulliinToo),
      }));
    const belegtei = adil.filter(({ uldegdel }) => uldegdel > 0);
    const avakh = belegtei.length > 0 ? belegtei : adil.slice(0, 1);
    const iluu = tooKhuvaarilya(too, avakh);
    for (const [i, mur] of avakh.entries())
      belguud.set(mur.baraa, i === 0 ? tooNemekh(mur.too, iluu) : mur.too);
  }
  return jagsaalt.map((baraa) => {
    const too = belguud.get(baraa);
    return too === undefined ? baraa : shalguulyagaasIrsenUramshuulluudTootsokh(too, baraa);
  });
}

/**
 * Takes the gifts that the lines no longer carry off the document, in place.
 * @param baraanuud the lines as they are handed over
 * @param umnukhBeleg what the line at that place had when the document's gifts were settled
 */
export function belguudKhasakh(
  barimt: Belegtei,
  baraanuud: readonly Baraa[],
  umnukhBeleg: (index: number) => Too | null | undefined,
): void {
  const niit = tooNiilber(baraanuud, ({ uurchlugdsunUramshuulliinToo }) => uurchlugdsunUramshuulliinToo);
  if (tooBolgokh(barimt.niitUramshuulaldUgsunBaraaniiToo) === niit) return;
  for (const [index, baraa] of baraanuud.entries()) {
    let khasagdakh = tooNemekh(umnukhBeleg(index), -tooBolgokh(baraa.uurchlugdsunUramshuulliinToo));
    if (khasagdakh === 0) continue;
    barimt.niitUramshuulaldUgsunBaraaniiToo = Math.max(
      tooNemekh(barimt.niitUramshuulaldUgsunBaraaniiToo, -khasagdakh),
      0,
    );
    for (const beleg of barimtiinBelguud(barimt)) {
      if (khasagdakh <= 0) break;
      if (beleg.baarKodniiKhoch !== baraa.baarKodniiKhoch) continue;
      const too = Math.min(tooBolgokh(beleg.too), khasagdakh);
      beleg.too = tooNemekh(beleg.too, -too);
      khasagdakh = tooNemekh(khasagdakh, -too);
    }
  }
}
