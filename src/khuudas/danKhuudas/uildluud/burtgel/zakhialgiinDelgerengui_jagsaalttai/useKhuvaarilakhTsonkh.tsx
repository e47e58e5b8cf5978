/*
 * Lets a line, package or band be allocated in a window and merges the result into the document
 * held by useBarimt. khuvaarilya collects the rows, from the saved allocation when viewing and
 * asynchronously otherwise, and stores them with the choice; tsonkh is drawn as long as that state
 * is set. Confirming replaces the rows kept for the same choice and closes the window. The
 * window's props come from the rendered tuluv, while the handlers ask odooTuluv() for the newest
 * state.
 */
import { type ReactNode, useState } from 'react';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import { filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult } from '#/goods_model/khuvaarilalt';
import type { Baraa, BaraaniiMushgult, Savlagaa } from '#/goods_model/turul';
import { DuusakhOgnooKhuvaarilakhTsonkh } from '#/goods_rows/khuvaarilakhTsonkh';
import type { KhuvaarilakhMur } from '#/goods_rows/khuvaarilakhTsonkh/durem';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { khadgalsanMurnuud, khuvaarilakhMurnuudAvya, oldsonguiMedee } from './khuvaarilalt';
import type { useBarimt } from './useBarimt';

/** What is being allocated, and what it can be taken from. */
interface Khuvaarilakh {
  songogdsonBaraa: Baraa;
  songogdsonSavlagaa?: Savlagaa | null;
  songogdsonMushgult?: BaraaniiMushgult | null;
  /**
   * In viewing mode this is never empty, because khuvaarilya shows a message and stops when no
   * saved row matches.
   */
  kharuulakhDuusakhOgnoonuud: KhuvaarilakhMur[];
}

/** The window in which a line, or one package or band of it, is allocated to dates or serials. */
export function useKhuvaarilakhTsonkh(
  { tuluv, odooTuluv, uurchlukh }: ReturnType<typeof useBarimt>,
  gorim: AjillakhGorim,
): {
  khuvaarilya: (baraa: Baraa, savlagaa?: Savlagaa | null, mushgult?: BaraaniiMushgult | null) => void;
  tsonkh: ReactNode;
} {
  // Null means that no window is open; tsonkh is then null as well.
  const [khuvaarilakh, setKhuvaarilakh] = useState<Khuvaarilakh | null>(null);

  const khuvaarilya = (...songolt: Parameters<typeof khuvaarilakhMurnuudAvya>) =>
    negUdaaKhiiye('khuvaarilakhMurnuudAvya', async () => {
      const [songogdsonBaraa, songogdsonSavlagaa, songogdsonMushgult] = songolt;
      const oldsongui = oldsonguiMedee(songogdsonBaraa);
      let murnuud: KhuvaarilakhMur[] | null;
      if (gorim === 'kharakh') {
        murnuud = khadgalsanMurnuud(odooTuluv().mushgultiinJagsaalt, ...songolt);
        if (murnuud.length === 0) return sonorduulgaKharuulakh('Анхаар', oldsongui, 'ankhaaruulga');
      } else {
        // Only a missing result ends in the error message. An empty array passes the check and
        // opens the window, unlike in viewing mode, where no rows means nothing to show.
        murnuud = await new KhuudasAchaallakhUilchilgee().khuleeye(khuvaarilakhMurnuudAvya(...songolt));
        if (!murnuud) return sonorduulgaKharuulakh('Анхаар', oldsongui, 'aldaa');
      }
      setKhuvaarilakh({
        songogdsonBaraa,
        songogdsonSavlagaa,
        songogdsonMushgult,
        kharuulakhDuusakhOgnoonuud: murnuud,
      });
    });

  return {
    khuvaarilya,
    tsonkh: khuvaarilakh && (
      <DuusakhOgnooKhuvaarilakhTsonkh
        {...khuvaarilakh}
        dialogKharuulakh
        setdialogKharuulakh={() => setKhuvaarilakh(null)}
        setkharuulakhDuusakhOgnoonuud={() => {}}
        songogdsonBaraaniiTurul={baraaniiTurulAvakh_nariivchlal(khuvaarilakh.songogdsonBaraa).baraaniiTurul}
        uurchlultteiBaraanuud={tuluv.uurchlultteiBaraanuud}
        mushgultiinJagsaalt={tuluv.mushgultiinJagsaalt}
        ajillakhGorim={gorim}
        barimtiinKhoch={tuluv.barimt.barimtiinKhoch}
        uildel={(murnuud) => {
          // Read when the user confirms, so allocations written while the window was open are
          // kept.
          const umnukh = odooTuluv().mushgultiinJagsaalt;
          const solikh = filterNukhtsul_mushgultiinJagsaalt_tugeegchiinKhariltsagchidUgukhBaraaniiShuult(
            umnukh,
            khuvaarilakh.songogdsonBaraa,
            khuvaarilakh.songogdsonMushgult,
            khuvaarilakh.songogdsonSavlagaa,
          );
          // With five stored rows of which two belong to the choice, and three rows handed back,
          // six remain: the three untouched ones, then the three new ones. includes compares by
          // reference, so a row is dropped only if the filter returns the same object it was
          // given.
          uurchlukh({
            mushgultiinJagsaalt: [...umnukh.filter((mur) => !solikh.includes(mur)), ...murnuud],
            garaarKhuvaarilsanEsekh: true,
          });
          setKhuvaarilakh(null);
        }}
      />
    ),
  };
}
