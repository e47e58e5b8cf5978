/*
 * Picks the content of the screen's sheet from the kind of window that is open: replacement list,
 * lots or reason. Each branch reads the given row and sends its result to the run's controller
 * under the row's number. A replacement or a confirmed set of lots closes the sheet; a reason is
 * written at each keystroke and leaves it open.
 */
import type { RefObject } from 'react';
import { View } from 'react-native';
import { ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { MaterialiinZartsuulalt } from '../turul';
import type { GuitsetgeliinUdirdagch } from './guitsetgeliinUdirdagch';
import type { ShaltgaaniiTurul } from './materialiinMur';
import { MaterialiinMushgultuud } from './materialiinMushgult';
import { ShaltgaaniiOruulga } from './shaltgaan';
import { TEMOrlokhJagsaalt } from './temOrlokhJagsaalt';

/** The window that is open for a material row. */
export interface Tsonkh {
  turul: ShaltgaaniiTurul | 'mushgult' | 'orlokhJagsaalt';
  garchig: string;
  /**
   * The row's position in the run. It has to belong to the same row as the `mur` passed beside it,
   * since one is read and the other written to.
   */
  dugaar: number;
}

interface TsonkhniiAguulgaProps {
  tsonkh: Tsonkh | null;
  mur?: MaterialiinZartsuulalt | null;
  udirdagch: GuitsetgeliinUdirdagch;
  zasakhEsekh: boolean;
  /** Becomes true when quantities of lots are typed that are not entered yet. */
  mushgultBichsen: RefObject<boolean>;
  khaakh: () => void;
}

/** What the sheet of the screen shows. */
export function TsonkhniiAguulga({
  tsonkh,
  mur,
  udirdagch,
  zasakhEsekh,
  mushgultBichsen,
  khaakh,
}: TsonkhniiAguulgaProps) {
  // Also draws nothing when a window is set but its row is not there.
  if (!tsonkh || !mur) return null;
  const { turul, dugaar } = tsonkh;
  if (turul === 'orlokhJagsaalt')
    return (
      <TEMOrlokhJagsaalt
        baarKodniiKhoch={mur.materialiinBaarKodniiKhoch}
        songokh={(baarKodniiKhoch) => {
          // Closes before replacing, so the list of the old material is gone when the row changes.
          khaakh();
          udirdagch.orluulya(dugaar, baarKodniiKhoch);
        }}
      />
    );
  // Outside editing no callback is passed, which is what makes the lots read-only.
  if (turul === 'mushgult')
    return (
      <MaterialiinMushgultuud
        mur={mur}
        khaakh={khaakh}
        bichsenEsekh={mushgultBichsen}
        oruulakh={zasakhEsekh ? (mushguluud) => udirdagch.mushguluudOruulakh(dugaar, mushguluud) : undefined}
      />
    );
  // Only the two reasons are left here, so `turul` names both the field that is read and the one
  // that is written.
  return (
    <View style={{ padding: ZAI.x4 }}>
      <ShaltgaaniiOruulga
        placeholder={
          turul === 'khemneltiinShaltgaan'
            ? 'Хэмнэлтийн шалтгаан оруулна уу'
            : 'Хэтрэлтийн шалтгаан оруулна уу'
        }
        utga={mur[turul]}
        bichye={(utga) => udirdagch.bichye({ mur: dugaar, utguud: { [turul]: utga } })}
      />
    </View>
  );
}
