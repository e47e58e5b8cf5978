import { mushgultiinUldegdelAvya_nyarav_resolve } from '#/goods_model/mushgultTsuvraliinUldegdel';
import { tooKhuvaarilya } from '#/goods_model/too';
import { KHEVIIN_MUSHGULT, type Too } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { axios_post_kholbolt } from '#/server_client/khuselt';
import { tuluvAvya } from '#/server_client/tuluv';
import type { KhuvaarilakhMushgult } from './tulburiinKhelber';

const khuudasAchaallakh = new KhuudasAchaallakhUilchilgee();

/** The stock of goods that an edited document holds. A failure has been reported; an empty answer says nothing. */
export function uldegdelTatya(baarKodniiKhoch: string, khariu: (uldegdel: Too) => void): void {
  const zam = `${KHOLBOKHZAM.MEDEELEL.BARAA.UldegdelTatakh}?baarKodniiKhoch=${encodeURIComponent(baarKodniiKhoch)}`;
  khuudasAchaallakh.obsDuusakhKhurtelAchaallakh(axios_post_kholbolt(zam)).subscribe({
    next: (uldegdel) => {
      const tooEsekh = typeof uldegdel === 'number' || typeof uldegdel === 'string';
      if (tooEsekh && uldegdel !== '' && Number.isFinite(Number(uldegdel))) khariu(uldegdel);
    },
    error: () => {},
  });
}

/**
 * Spreads the quantities of normal bands over the lots that the storekeeper has, in place. Nothing else can be done
 * meanwhile, so that no document leaves without them.
 */
export async function mushgultuudKhuvaarilya(murnuud: readonly KhuvaarilakhMushgult[]): Promise<void> {
  const aguulakhiinKhoch = tuluvAvya().ekhlelMedeelel?.aguulakhiinKhoch as string | null | undefined;
  khuudasAchaallakh.achaallajEkhlekh();
  await Promise.all(
    murnuud.map(async ({ baraa, mushgult }) => {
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
    }),
  );
  khuudasAchaallakh.achaallajDuusakh();
}
