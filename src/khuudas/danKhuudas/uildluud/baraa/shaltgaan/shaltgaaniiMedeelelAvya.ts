/** The server's reason lists. Each call asks anew; a list that can't be had leaves the caller's as it was. */
import type { Shaltgaan } from '#/goods_model/turul';
import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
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
    let khuleejBaina = true;
    function duusgakh() {
      if (khuleejBaina) duussan();
      khuleejBaina = false;
    }
    ilgeeye(zam).then((khariu) => {
      const shaltgaanuud = khariuniiJagsaalt<Shaltgaan>(khariu);
      if (khuleejBaina && shaltgaanuud) (daraakhUildel ?? setShaltgaan)(shaltgaanuud);
      duusgakh();
    });
    return duusgakh;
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
