import { of } from 'rxjs';
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import {
  jagsaaltAsuuya,
  khariltsagchiinJagsaaltAvya_kht_observable,
  khariltsagchiinJagsaaltAvya_tugeegch_observable,
  zamdAsuulgaNemekh,
} from '#/server_client/jagsaaltAvya';
import { amjilttaiEsekh, type Khariu, uildelKhiiye } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Khariltsagch } from '#/server_client/turul';
import { jagsaaltiinTurul, type KhariltsagchiinShuult } from './durem';

export interface JagsaaltiinGorim {
  tsegguiKhariltsagchid: boolean;
  etsegTurul: number;
}

/** One page of customers. Without a position there are none around it. */
export function khariltsagchidAvya(
  { khaikhUtga, nemeltNukhtsul, khuudasniiDugaar, khuudasniiKhemjee }: Khuudas<KhariltsagchiinShuult>,
  { tsegguiKhariltsagchid, etsegTurul }: JagsaaltiinGorim,
) {
  const { khandakhErkh, miniiBairshil } = tuluvAvya();
  const buleg = khandakhErkh!.buleg;
  const khuudas = { khuudasniiDugaar, khuudasniiKhemjee, khaikhUtga };
  if (buleg === 'ZakhialgiinBorluulagch')
    return jagsaaltAsuuya(zamdAsuulgaNemekh(KHOLBOKHZAM.JAGSAALT.KHARILTSAGCH.KHT, khuudas));
  if (tsegguiKhariltsagchid)
    return jagsaaltAsuuya(KHOLBOKHZAM.EKHBICHMEL, {
      ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.TSEGGUI_KHARILTSAGCHID),
      khaikhTalbaruud: 'KHOCH,NER',
      ...khuudas,
    });
  if (!miniiBairshil) return of([]);
  const avya =
    buleg === 'Tugeegch'
      ? khariltsagchiinJagsaaltAvya_tugeegch_observable
      : khariltsagchiinJagsaaltAvya_kht_observable;
  return avya(jagsaaltiinTurul(buleg, nemeltNukhtsul, etsegTurul), {
    khuudasniiDugaar,
    khuudasniiKhemjee: 100,
    khaikhUtga,
    urgurug: miniiBairshil.lat,
    urtrag: miniiBairshil.lon,
    zochilsonEsekh: nemeltNukhtsul.zochilsonEsekh ?? false,
  });
}

/** Tells a customer that his order can't be fulfilled. */
export const sanuulya = ({ Udk }: Khariltsagch): Promise<Khariu | undefined> =>
  uildelKhiiye(KHOLBOKHZAM.UILDEL.KHARILTSAGCH.BiyelegdekhBolomjguiZakhialgaKhariltsagchidSanuulakh, { Udk });

export const bairshilKhadgalya = (
  { Khoch }: Khariltsagch,
  { latitude, longitude }: { latitude: number; longitude: number },
): Promise<Khariu | undefined> =>
  uildelKhiiye(
    'zmstg/fex/khgztsmkh',
    { khoch: Khoch, urtrag: longitude, urgurug: latitude },
    { khiigdsen: amjilttaiEsekh },
  );
