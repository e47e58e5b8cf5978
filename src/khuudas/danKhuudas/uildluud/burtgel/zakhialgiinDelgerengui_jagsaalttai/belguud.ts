/** The gifts of a delivery, which follow what is left of the order. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { negEsekh, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import { type Baraa, type Too, ZADGAI } from '#/goods_model/turul';
import { barimtiinBelguud } from '#/goods_model/uramshuulal';

type Belegtei = Pick<
  BarimtiinMedeelel,
  'uramshuulluud' | 'dungiinUramshuulal' | 'niitUramshuulaldUgsunBaraaniiToo'
>;

const TALUUD = ['khariltsagch', 'tugeegch'] as const;

/** What is not handed over is sold on or returned, never both: the side that did not decide keeps at most its share. */
function uldsenKhuvaakh(uldsen: number, tal: (typeof TALUUD)[number], baraa: Baraa): Partial<Baraa> {
  const [uuriin, nuguu] =
    tal === 'khariltsagch'
      ? (['borluulakhToo', 'butsaakhToo'] as const)
      : (['butsaakhToo', 'borluulakhToo'] as const);
  const nuguuToo = Math.min(tooBolgokh(baraa[nuguu]), uldsen);
  return { ...(baraa[nuguu] != null && { [nuguu]: nuguuToo }), [uuriin]: tooNemekh(uldsen, -nuguuToo) };
}

/** A copy of the line that is handed over with so many gifts. */
export function shalguulyagaasIrsenUramshuulluudTootsokh(too: number, baraa: Baraa): Baraa {
  const { shaltgaanuud, gargakhToo, ankhniiGargasanToo, uurchlugdsunZakhialgiinToo } = baraa;
  const tal = shaltgaanuud
    ? TALUUD.find((each) => shaltgaanuud.some(({ khariutsagch }) => khariutsagch === each))
    : 'khariltsagch';
  const gargasanToo = tooNemekh(uurchlugdsunZakhialgiinToo, too);
  // `gargakhToo` leaves out gifts that were taken off or are undecided: they lie in the van all the same.
  const uldsen = Math.max(tooNemekh(ankhniiGargasanToo ?? gargakhToo, -gargasanToo), 0);
  const burenEsekh = ankhniiGargasanToo != null && gargasanToo >= tooBolgokh(ankhniiGargasanToo);
  return {
    ...baraa,
    ...(negEsekh(baraa.zuvkhunUramshuulalEsekh) && { nuurniiUramshuulliinToo: too }),
    ...(tal && uldsenKhuvaakh(uldsen, tal, baraa)),
    // The gift that was taken off is given after all: nothing is missing for a reason any longer.
    ...(burenEsekh && shaltgaanuud?.length && { shaltgaanuud: null, borluulakhToo: 0, butsaakhToo: 0 }),
    uurchlugdsunUramshuulliinToo: too,
    gargasanToo,
    savlagaanuud: baraa.savlagaanuud?.map((savlagaa) =>
      savlagaa.khoch === ZADGAI.khoch
        ? {
            ...savlagaa,
            uurchlugdsunUramshuulliinToo: too,
            // What is allocated to lots must be what is handed over.
            ...(savlagaa.uurchlugdsunZakhialgiinToo != null && {
              gargasanToo: tooNemekh(savlagaa.uurchlugdsunZakhialgiinToo, too),
            }),
          }
        : savlagaa,
    ),
  };
}

/** The lines with the gifts that were chosen: those of one barcode go out on the line that has gifts already. */
export function belguudBichikh(jagsaalt: readonly Baraa[], barimt: Belegtei): Baraa[] {
  const toonuud = new Map<string, number>();
  for (const { baarKodniiKhoch, too } of barimtiinBelguud(barimt))
    toonuud.set(baarKodniiKhoch, tooNemekh(toonuud.get(baarKodniiKhoch), too));
  const belegtei = ({ nuurniiUramshuulliinToo }: Baraa) => tooBolgokh(nuurniiUramshuulliinToo) > 0;
  return jagsaalt.map((baraa) => {
    const too = toonuud.get(baraa.baarKodniiKhoch);
    if (too === undefined) return baraa;
    const adil = jagsaalt.filter(({ baarKodniiKhoch }) => baarKodniiKhoch === baraa.baarKodniiKhoch);
    if (baraa === (adil.find(belegtei) ?? adil[0]))
      return shalguulyagaasIrsenUramshuulluudTootsokh(too, baraa);
    return belegtei(baraa) ? shalguulyagaasIrsenUramshuulluudTootsokh(0, baraa) : baraa;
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
