import { defaultIfEmpty, takeWhile, tap } from 'rxjs';
import type { Baraa } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { KHARIU_UNSHIGDAAGUI } from '#/server_client/damjuulalt';
import { TASARSAN } from '#/server_client/ilerts';
import type { Ilerts } from '#/server_client/jagsaalt/turul';
import { tulkhuuraarJagsaaltAvya } from '#/server_client/jagsaaltAvya';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

/** What a goods row can be asked for. */
export type KhyamdUramshTurul = 'khyamdral' | 'uramshuulal';

/** A discount or promotion that the customer has on one goods item. */
export interface KhyamdUramshMur {
  bagtsiinNer?: string | null;
  /** "YYYY-MM-DD", perhaps with a time; the year 2100 stands for no end. */
  duusakhOgnoo?: string | null;
  /** The condition of the offer is met. */
  bielsen?: boolean | null;
}

type KhyamdUramshIlerts = Ilerts<KhyamdUramshMur>;

const { KhyamdUramsh_Beldiye, KhyamdUramsh } = KHOLBOKHZAM.JAGSAALT.BARAA;

const khuudasAchaallakh = new KhuudasAchaallakhUilchilgee();

const TURLUUD = {
  khyamdral: { garchig: 'Хямдралын мэдээлэл', turul: 'Khyamdral' },
  uramshuulal: { garchig: 'Урамшууллын мэдээлэл', turul: 'Uramshuulal' },
} as const;

/**
 * Asks what discounts or promotions the visited customer has on a goods item, hands every event to
 * `ilertsAvya` and opens the window once the stream has ended; a stream without events counts as an empty one.
 * After a failure, which the user has been told of, the window stays closed. Returns what drops the answer.
 */
export function khyamdralUramshuulliinMedeelelAvya(
  turul: KhyamdUramshTurul,
  baraa: Baraa,
  setkhuGarchig: (garchig: string) => void,
  ilertsAvya: (ilerts: KhyamdUramshIlerts) => void,
  setShowKhyamdUramsh: (kharuulakh: boolean) => void,
  neegch: (ezen: { setShowKhyamdUramsh: (kharuulakh: boolean) => void }) => void,
): () => void {
  const { garchig, turul: serveriinTurul } = TURLUUD[turul];
  setkhuGarchig(garchig);
  const { nevtersenKhereglegch, zochilsonKhariltsagch } = tuluvAvya();
  const khuselt = {
    ajiltniiKhoch: nevtersenKhereglegch,
    khariltsagchiinKhoch: zochilsonKhariltsagch?.Khoch ?? '',
    khariltsagchiinBulgiinKhoch: zochilsonKhariltsagch?.KhariltsagchiinBulgiinKhoch ?? '',
    khariltsagchiinSuvgiinKhoch: zochilsonKhariltsagch?.KhariltsagchiinSuvgiinKhoch ?? '',
    baraaniiKhoch: baraa.baraaniiKhoch,
    baarKodniiKhoch: baraa.baarKodniiKhoch,
    baraaniiAngilliinKhoch: baraa.baraaniiAngilliinKhoch,
    baraaniiBulgiinKhoch: baraa.baraaniiBulgiinKhoch,
    turul: serveriinTurul,
  };
  const ursgal = tulkhuuraarJagsaaltAvya<KhyamdUramshMur>(KhyamdUramsh_Beldiye, khuselt, KhyamdUramsh).pipe(
    // Behind a row "khooson" only says that there are no more.
    takeWhile(({ ilerts }, index) => index === 0 || ilerts !== 'khooson'),
    defaultIfEmpty<KhyamdUramshIlerts, KhyamdUramshIlerts>({ ilerts: 'khooson', lastEventId: '0' }),
    tap({
      complete: () => neegch({ setShowKhyamdUramsh }),
      error: (shaltgaan) => {
        if (shaltgaan === TASARSAN) sonorduulgaKharuulakh('Анхаар', KHARIU_UNSHIGDAAGUI);
      },
    }),
  );
  // The window must not open over what the user has gone on to.
  const khuleelt = khuudasAchaallakh
    .obsDuusakhKhurtelAchaallakh(ursgal)
    .subscribe({ next: ilertsAvya, error: () => {} });
  return () => khuleelt.unsubscribe();
}

/** The rows of the window after one more event. The first row of a stream starts them anew; "khooson" empties them. */
export function khyamdUramshShineUtgaUgukh(
  murnuud: KhyamdUramshMur[],
  { ilerts, lastEventId }: KhyamdUramshIlerts,
): KhyamdUramshMur[] {
  if (ilerts === 'khooson') return [];
  if (!ilerts || Object.keys(ilerts).length === 0) return murnuud;
  return lastEventId === '1' ? [ilerts] : [...murnuud, ilerts];
}
