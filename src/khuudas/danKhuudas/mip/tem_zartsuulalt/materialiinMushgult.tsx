/*
 * Holds a draft of the quantities taken from each lot and hands it on only when it is confirmed.
 * Typing changes the draft and raises a flag of the owner; confirming checks the draft, then sends
 * it, and the window closes only if that succeeds. Without a callback to send with, the same list
 * is read-only.
 */
import { type RefObject, useState } from 'react';
import { medeeKharuulya } from '#/khuudas/medeeniiMur';
import { MushgultiinTsonkh } from '../mushgultiinTsonkh';
import { tooUnshikh } from '../too';
import type { MaterialiinMushgult, MaterialiinZartsuulalt } from '../turul';
import { iluuMushgultZasakh, tsuvraltaiEsekh } from './durem';

interface MaterialiinMushgultProps {
  mur: MaterialiinZartsuulalt;
  khaakh: () => void;
  bichsenEsekh: RefObject<boolean>;
  /** Resolves with false when the quantities have not been taken. Without it they are only shown. */
  oruulakh?: (mushguluud: MaterialiinMushgult[]) => Promise<boolean>;
}

/** What a material was taken from, lot by lot. Nothing of it counts before it is confirmed. */
export function MaterialiinMushgultuud({ mur, khaakh, bichsenEsekh, oruulakh }: MaterialiinMushgultProps) {
  // Copied from the row at mount only. A later change of the row does not reach a window that is
  // open.
  const [mushguluud, setMushguluud] = useState(mur.mushgultiinZadargaa ?? []);

  async function batlakh() {
    // An empty quantity reads as 0 and passes; "1.5." gives null and stops here. This has to
    // precede the balance check, which compares numbers.
    const buruu = mushguluud.find(({ ashiglasanToo }) => tooUnshikh(ashiglasanToo) === null);
    if (buruu) return medeeKharuulya('Анхаар', `"${buruu.ashiglasanToo}" тоо биш байна`, 'warning');
    const zassan = iluuMushgultZasakh(mushguluud);
    // A corrected list is put into the draft but not sent, so the user sees the change and has to
    // confirm again.
    if (zassan) {
      setMushguluud(zassan);
      medeeKharuulya('Анхаар', 'Үлдэгдлээс хэтэрч байна', 'warning');
    } else if (await oruulakh?.(mushguluud)) khaakh();
  }

  return (
    <MushgultiinTsonkh
      mushguluud={mushguluud.map((mushgult) => ({ ...mushgult, too: mushgult.ashiglasanToo }))}
      tsuvraltaiEsekh={tsuvraltaiEsekh(mur)}
      tooBichye={
        oruulakh &&
        ((dugaar, ashiglasanToo) => {
          bichsenEsekh.current = true;
          setMushguluud(
            mushguluud.map((each, index) => (index === dugaar ? { ...each, ashiglasanToo } : each)),
          );
        })
      }
      butsakh={khaakh}
      oruulakh={oruulakh && batlakh}
    />
  );
}
