import { KHOLBOKHZAM } from './kholbokhzam';
import { fetch_post_kholbolt } from './khuselt';
import { objectEsekh } from './shalguur';
import { sonorduulgaKharuulakh, tuluvAvya } from './tuluv';

const { TUG, KHT } = KHOLBOKHZAM.MEDEELEL.KHARILTSAGCH.ZochloliinToo;

/** How many customers there are of each kind; before the first reply and after a failure the first four are "". */
export interface ZochloliinToo {
  NadadOir: number | '';
  Tuluvluguut: number | '';
  Zakhialsan: number | '';
  Khurgegdsen: number | '';
  AmjiltguiZochlol?: number;
  Tseggui?: number;
  BiyelegdekhBolomjguiZakhialgaEsekh?: number;
  Khoishluulsan?: number;
}

export const KHOOSON_ZOCHLOLIIN_TOO: ZochloliinToo = {
  NadadOir: '',
  Tuluvluguut: '',
  Zakhialsan: '',
  Khurgegdsen: '',
};

/** Counts the customers around the last position; `setachaallajBaina` gets false however it ends. */
export function zochloliinTooAvya(
  setntztoo: (too: ZochloliinToo) => void,
  setachaallajBaina?: (achaallajBaina: boolean) => void,
): void {
  const { miniiBairshil, khandakhErkh } = tuluvAvya();
  if (!miniiBairshil) {
    sonorduulgaKharuulakh('Анхаар', 'Байршил тогтоогдсонгүй!\n\nGPS -ээ асаасан уу?');
    setachaallajBaina?.(false);
    return;
  }
  const zam = khandakhErkh?.buleg === 'Tugeegch' ? TUG : KHT;
  fetch_post_kholbolt(`${zam}?urgurug=${miniiBairshil.lat}&urtrag=${miniiBairshil.lon}`).subscribe({
    // Markers of the server client come as texts and count nothing.
    next: (too) => setntztoo(objectEsekh(too) ? (too as unknown as ZochloliinToo) : KHOOSON_ZOCHLOLIIN_TOO),
    error: () => {
      setntztoo(KHOOSON_ZOCHLOLIIN_TOO);
      setachaallajBaina?.(false);
    },
    complete: () => setachaallajBaina?.(false),
  });
}
