/*
 * Holds the state for choosing a printer: the devices found, the choice so far and the connections
 * under way. On opening, the saved printer is loaded while a search for devices runs beside it.
 * Choices change the state here, and only khadgalakh stores them.
 */
import { useEffect, useState } from 'react';
import { firstValueFrom } from 'rxjs';
import {
  codePageBeldekh,
  codePagePrintereerAvya,
  tukhuurumjiinJagsaaltAvakh,
  tukhuurumjKholbokh,
  UNDSEN_CODE_PAGE,
} from '#/khevlekh/printer';
import type { Khevlegch } from '#/platform/khevlegch';
import {
  type PrinterMedeelel,
  printeriinMedeelelAvakh,
  printeriinMedeelelUgukh,
} from '#/server_client/khadgalalt';

/** The printer being chosen, the devices to choose from, and what the user does with them. */
export function usePrinterSongolt() {
  const [tukhuurumjuud, setTukhuurumjuud] = useState<Khevlegch[]>([]);
  const [printer, setPrinter] = useState<PrinterMedeelel>({ urgun: '80', codePage: UNDSEN_CODE_PAGE });
  const [khaijBaina, setKhaijBaina] = useState(false);
  const [kholbojBui, setKholbojBui] = useState<string[]>([]);

  // Merges into the latest state, so a change made while a connection was being awaited is not
  // lost.
  const uurchlukh = (uurchlult: Partial<PrinterMedeelel>) =>
    setPrinter((odoogiin) => ({ ...odoogiin, ...uurchlult }));

  // A search without a result leaves the earlier list as it was.
  async function sergeekh() {
    setKhaijBaina(true);
    const oldson = await tukhuurumjiinJagsaaltAvakh();
    if (oldson) setTukhuurumjuud(oldson);
    setKhaijBaina(false);
  }

  useEffect(() => {
    firstValueFrom(printeriinMedeelelAvakh()).then((khadgalsan) => {
      // Nothing has been saved yet, so the defaults stay: width 80 and the basic code page.
      if (khadgalsan === 'khooson') return;
      // The name tells make and code page anew, over what had been picked by hand.
      uurchlukh(
        khadgalsan.inner_mac_address ? { ...khadgalsan, ...codePageBeldekh(khadgalsan) } : khadgalsan,
      );
    });
    sergeekh();
  }, []);

  async function kholbokh(tukhuurumj: Khevlegch) {
    const khayag = tukhuurumj.inner_mac_address;
    // A second tap on a device that is still connecting is ignored; another device can be tapped
    // meanwhile.
    if (kholbojBui.includes(khayag)) return;
    setKholbojBui((bui) => [...bui, khayag]);
    const kholbogdson = await tukhuurumjKholbokh(tukhuurumj);
    // On failure the name and address are cleared, so songogdson turns false, while the paper
    // width and code page remain.
    uurchlukh(
      kholbogdson
        ? { ...tukhuurumj, ...codePageBeldekh(tukhuurumj) }
        : { device_name: undefined, inner_mac_address: undefined },
    );
    setKholbojBui((bui) => bui.filter((negKhayag) => negKhayag !== khayag));
  }

  return {
    tukhuurumjuud,
    printer,
    kholbojBui,
    songogdson: !!printer.inner_mac_address,
    achaallajBaina: khaijBaina || kholbojBui.length > 0,
    sergeekh,
    kholbokh,
    urgunSongokh: (urgun: PrinterMedeelel['urgun']) => uurchlukh({ urgun }),
    // Choosing a model also sets its code page, so a code page picked by hand has to be picked
    // after the model.
    zagvarSongokh: (printeriinZagvar: string) =>
      uurchlukh({ printeriinZagvar, codePage: codePagePrintereerAvya(printeriinZagvar) }),
    codePageSongokh: (codePage: string) => uurchlukh({ codePage }),
    /** Later prints go straight to this printer. Without devices found nothing is kept. */
    khadgalakh(khadgalakhPrinter = printer) {
      if (tukhuurumjuud.length) printeriinMedeelelUgukh(khadgalakhPrinter).subscribe();
    },
  };
}

export type PrinterSongolt = ReturnType<typeof usePrinterSongolt>;
