/** The server's reason lists. Each call asks anew; a list that can't be had leaves the caller's as it was. */
import { finalize } from 'rxjs';
import type { Shaltgaan } from '#/goods_model/turul';
import { axios_post_kholbolt } from '#/khuudas/bureldekhuunKheseg';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';

const { SHALTGAAN } = KHOLBOKHZAM.JAGSAALT;

type ShaltgaanAvagch = (shaltgaanuud: Shaltgaan[]) => void;

const jagsaaltAvagch =
  (zam: string) =>
  /**
   * Hands the list to `daraakhUildel` in place of the setter when it is given. `duussan` runs at the end of the wait,
   * with or without a list. Returns what ends the wait.
   */
  (
    setShaltgaan: ShaltgaanAvagch,
    daraakhUildel?: ShaltgaanAvagch | null,
    duussan: () => void = () => {},
  ): (() => void) => {
    const khuleelt = axios_post_kholbolt(zam)
      .pipe(finalize(duussan))
      .subscribe((khariu) => {
        // A marker of the server is a text.
        if (Array.isArray(khariu)) (daraakhUildel ?? setShaltgaan)(khariu as Shaltgaan[]);
      });
    return () => khuleelt.unsubscribe();
  };

/** Why a visit failed. */
export const shaltgaaniiMedeelelAvya_amjiltguiZochlol = jagsaaltAvagch(SHALTGAAN.AmjiltguiZochlol);
/** Why a customer returns goods, in a sales representative's return request. */
export const shaltgaaniiMedeelelAvya_butsaalt = jagsaaltAvagch(SHALTGAAN.KHT_Butsaalt);
/** Why less was issued or received than planned. */
export const shaltgaaniiMedeelelAvya_nyarav = jagsaaltAvagch(SHALTGAAN.NYA);
/** Why a distributor hands over less than was ordered. */
export const shaltgaaniiMedeelelAvya_tugeegch = jagsaaltAvagch(SHALTGAAN.TUG);
/** Why a customer orders other than the suggested quantity. */
export const shaltgaaniiMedeelelAvya_sanalBolgokh = jagsaaltAvagch(SHALTGAAN.SanalBolgokh);
