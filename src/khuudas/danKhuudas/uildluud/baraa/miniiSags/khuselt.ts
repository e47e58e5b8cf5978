import { mushgultiinUldegdelAvya_nyarav_resolve } from '#/goods_model/mushgultTsuvraliinUldegdel';
import { tooKhuvaarilya } from '#/goods_model/too';
import { KHEVIIN_MUSHGULT, type Too } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { ilgeeye } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { tuluvAvya } from '#/server_client/tuluv';
import type { KhuvaarilakhMushgult } from './tulburiinKhelber';

const khuudasAchaallakh = new KhuudasAchaallakhUilchilgee();

/** The stock of goods that an edited document holds. A failure has been reported; an empty answer says nothing. */
export async function uldegdelTatya(
  baarKodniiKhoch: string,
  uldegdelAvagch: (uldegdel: Too) => void,
): Promise<void> {
  const zam = `${KHOLBOKHZAM.MEDEELEL.BARAA.UldegdelTatakh}?baarKodniiKhoch=${encodeURIComponent(baarKodniiKhoch)}`;
  const khariu = await ilgeeye(zam, undefined, { achaallakh: true });
  if (khariu.turul !== 'utga' || typeof khariu.utga === 'boolean') return;
  if (Number.isFinite(Number(khariu.utga))) uldegdelAvagch(khariu.utga);
}

/**
 * Spreads the quantities of normal bands over the lots that the storekeeper has, in place. Nothing else can be done
 * meanwhile, so that no document leaves without them.
 */
export async function mushgultuudKhuvaarilya(murnuud: readonly KhuvaarilakhMushgult[]): Promise<void> {
  const aguulakhiinKhoch = tuluvAvya().ekhlelMedeelel?.aguulakhiinKhoch;
  const khuvaarilya = async ({ baraa, mushgult }: KhuvaarilakhMushgult) => {
    const { baarKodniiKhoch, too } = baraa;
    const uldegdluud = await mushgultiinUldegdelAvya_nyarav_resolve(
      baarKodniiKhoch,
      mushgult.ekhlekhKhugatsaa,
      KHEVIIN_MUSHGULT,
      aguulakhiinKhoch,
      0,
    );
    if (!uldegdluud?.length) return;
    tooKhuvaarilya(too, uldegdluud);
    mushgult.mushgultuud = uldegdluud;
  };
  await khuudasAchaallakh.khuleeye(Promise.all(murnuud.map(khuvaarilya)));
}
