import { defer, type Observable, of } from 'rxjs';
import { type BairshliinAldaa, bairshilAjiglakh, bairshilUnshikh } from '#/platform/bairshil';
import { sanuulga } from '#/platform/sanuulga';
import { tukhuurumj } from '#/platform/tukhuurumj';
import { tusgaiLog } from './log';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from './tuluv';

export interface Bairshil {
  lat: number;
  lon: number;
}

/** "androidWatch" takes the first position of a watch, else one reading is made. */
export type BairshliinGorim = 'androidWatch';

/** Where every emulator stands. */
const EMULATORIIN_BAIRSHIL: Bairshil = { lat: 47.91829695480007, lon: 106.91763907670973 };

/** One position. With an earlier one to go on with, a reading asks the user nothing, nor is he told when none comes. */
export function bairshilAvakh_native(gorim?: BairshliinGorim | null): Observable<Bairshil> {
  const ajiglakhEsekh = gorim === 'androidWatch';
  return defer(async () => {
    const asuukhEsekh = !tuluvAvya().miniiBairshil;
    try {
      const irsen = await (ajiglakhEsekh
        ? bairshilAjiglakh()
        : bairshilUnshikh(tukhuurumj.emulatorEsekh, asuukhEsekh));
      tusgaiLog('Төхөөрөмжийн байршил Native', irsen);
      const { latitude: lat, longitude: lon } = irsen.coords;
      return tukhuurumj.emulatorEsekh ? EMULATORIIN_BAIRSHIL : { lat, lon };
    } catch (shaltgaan) {
      if (tuluvAvya().miniiBairshil) return Promise.reject(null);
      const aldaa = shaltgaan as BairshliinAldaa;
      sanuulga(
        '',
        ajiglakhEsekh
          ? `Error watching position${JSON.stringify(aldaa.message)}`
          : `getCurrentPosition error${JSON.stringify(aldaa)}`,
      );
      if (aldaa.message.includes('No location provider'))
        sonorduulgaKharuulakh('GPS -ээ асаах шаардлагатай!', '');
      return Promise.reject(null);
    }
  });
}

export const bairshilAvakh = bairshilAvakh_native;

/** Keeps the position as `miniiBairshil` and hands it on; `achaallakh` hears when the search starts and ends. */
export function bairshilOlokh(
  khuleenAvagch?: ((bairshil: Bairshil) => void) | null,
  achaallakh?: ((achaalalEsekh: boolean) => void) | null,
  gorim?: BairshliinGorim | null,
): void {
  achaallakh?.(true);
  bairshilAvakh(gorim).subscribe({
    next: (bairshil) => {
      tuluvUgukh({ miniiBairshil: bairshil });
      khuleenAvagch?.(bairshil);
    },
    error: () => achaallakh?.(false),
    complete: () => achaallakh?.(false),
  });
}

/** Metres between two lines of latitude that lie a degree apart. */
const GRADUS = (6_371_000 * Math.PI) / 180;

/** Metres between two positions, as on a flat map. */
export const zaiTootsyo = (a: Bairshil, b: Bairshil): number =>
  GRADUS * Math.hypot(b.lat - a.lat, (b.lon - a.lon) * Math.cos((a.lat * Math.PI) / 180));

export interface KhyazgaariinDurvuljin {
  minLat: number;
  maxLat: number;
  minLon: number;
  maxLon: number;
}

/** The box around a point, `radius` metres to each side. */
export function minmaxTootsyo(lat: number, lon: number, radius = 1000): Observable<KhyazgaariinDurvuljin> {
  const zuruu = radius / GRADUS;
  const urtragiinZuruu = zuruu / Math.cos((lat * Math.PI) / 180);
  return of({
    minLat: lat - zuruu,
    maxLat: lat + zuruu,
    minLon: lon - urtragiinZuruu,
    maxLon: lon + urtragiinZuruu,
  });
}

export function isEmulatorLocation(bairshil: unknown): boolean {
  return String(bairshil).includes('-122');
}
