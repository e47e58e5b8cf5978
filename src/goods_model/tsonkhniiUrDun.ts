/** How the windows of a goods screen are opened, and what their results do. */
import { baraaTsugluulakh } from './baraaTsugluulakh';
import {
  baraandShaltgaanSongokhBeldets_sanalBolgokh,
  type Navigation,
  type SanalBolgokhShaltgaanParams,
} from './khuudasNeekh';
import { sanalaasZuruuteiEsekh, sanalBolgokhBaraaEsekh } from './sanalBolgokhToo';
import { tooBolgokh } from './too';
import type { Baraa, Too } from './turul';

type Kharuulagch<T extends string> = Record<T, (kharuulakh: boolean) => void>;

/** Shows the owner's window through its setter. */
const neegch =
  <T extends string>(talbar: T) =>
  (ezen: Kharuulagch<T>): void =>
    ezen[talbar](true);

export const savBaglaaNeekh = neegch('setShowSavBaglaa');
export const duusakhKhugatsaaNeekh = neegch('setShowDuusakhKhugatsaa');
export const khyamdUramshNeekh = neegch('setShowKhyamdUramsh');
export const khadgalaltiinUrDunNeekh = neegch('setShowKhUrDunTsonkh');
export const tulburTulultNeekh = neegch('setShowTulburTulult');
export const zakhUramshNeekh = neegch('setShowZakhUramshTsonkh');

/** The save-result window is done, and with it the registration. */
export function khadgalaltiinUrDun(
  { setShowKhUrDunTsonkh }: Kharuulagch<'setShowKhUrDunTsonkh'>,
  { burtgelDuussan }: { burtgelDuussan: () => void },
): void {
  setShowKhUrDunTsonkh(false);
  burtgelDuussan();
}

export function tulburTulultUrDun({
  setShowTulburTulult,
  setShowKhUrDunTsonkh,
}: Kharuulagch<'setShowTulburTulult' | 'setShowKhUrDunTsonkh'>): void {
  setShowTulburTulult(false);
  setShowKhUrDunTsonkh(true);
}

interface TsonkhniiUrDun extends Pick<SanalBolgokhShaltgaanParams, 'sanalBolgokhiinShaltgaanKhadgalakh'> {
  /** The window's total, in pieces. */
  niitToo: Too;
  /** As entered in the window's block for the suggested order; an empty text counts as a value. */
  khariltsagchDeerkhBaraaniiUldegdel?: Too | null;
  sanalBolgokhToo?: Too | null;
  /** The line with the packages or bands filled in the window. */
  songogdsonBaraa: Baraa;
  tsugluulsanBaraa: Baraa[];
  setTsugluulsanBaraa: (baraanuud: Baraa[]) => void;
  navigation: Navigation;
}

/** Collects the line, closes the window and asks for reasons where an order differs from the suggestion. */
const urDun =
  <T extends string>(talbar: T) =>
  (tsonkh: TsonkhniiUrDun & Kharuulagch<T>): void => {
    const { songogdsonBaraa: baraa, niitToo, sanalBolgokhToo, khariltsagchDeerkhBaraaniiUldegdel } = tsonkh;
    const toolson = sanalBolgokhToo != null && khariltsagchDeerkhBaraaniiUldegdel != null;
    if (toolson) {
      baraa.sanalBolgosonToo = tooBolgokh(sanalBolgokhToo);
      baraa.tukhainUyeiinUldegdel = tooBolgokh(khariltsagchDeerkhBaraaniiUldegdel);
    }
    baraa.toolsonEsekh = toolson ? 1 : 0;

    // The collected line knows the reasons given before.
    let tsugluulsan = baraa;
    const { tsugluulsanBaraa, setTsugluulsanBaraa } = tsonkh;
    baraaTsugluulakh(false, baraa, niitToo, tsugluulsanBaraa, setTsugluulsanBaraa, null, null, (mur) => {
      tsugluulsan = mur;
    });
    tsonkh[talbar](false);

    if (!toolson || !sanalBolgokhBaraaEsekh(baraa)) return;
    if (!sanalaasZuruuteiEsekh({ too: niitToo, sanalBolgosonToo: sanalBolgokhToo })) return;
    // The line was taken out: reasons would have nowhere to go.
    if (tooBolgokh(niitToo) === 0) return;
    baraandShaltgaanSongokhBeldets_sanalBolgokh({
      baraa: tsugluulsan,
      butsakhTovchgui: true,
      navigation: tsonkh.navigation,
      sanalBolgokhiinShaltgaanKhadgalakh: tsonkh.sanalBolgokhiinShaltgaanKhadgalakh,
    });
  };

export const savBaglaaUrDun = urDun('setShowSavBaglaa');
export const duusakhKhugatsaaUrDun = urDun('setShowDuusakhKhugatsaa');
