/*
 * Carries a full screen from asking for the reasons to handing them over, while the caller
 * supplies the request, the building of groups and the saving. One status decides what is drawn:
 * an arriving list fills the groups and shows the rows, and edits replace the groups. Saving
 * checks the sums, passes the groups on and closes; going back asks about unsaved changes, tells
 * the caller and closes.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Shaltgaan } from '#/goods_model/turul';
import { IkhBieScroll, Khuree, TolgoiEngiin, Tovch } from '#/khuudas/bureldekhuunKheseg';
import { AchaalaaguiJagsaalt, Achaalal } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { butsakh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { khuvaarilaltiinAldaa, khuvaarilsanToo, type ShaltgaaniiBuleg } from './durem';
import { ShaltgaanguiMedeelel, ShaltgaaniiBulguud, ShaltgaaniiDun } from './shaltgaaniiBulguud';
import type { shaltgaaniiMedeelelAvya_nyarav } from './shaltgaaniiMedeelelAvya';

/** The list of reasons: on its way, not to be had, empty, there; or saved, and the screen closes. */
type Tuluv = 'achaallaj' | 'achaalaagui' | 'khooson' | 'shaltgaantai' | 'khadgalsan';

interface ShaltgaaniiKhuudasProps {
  garchig: string;
  /** No way back but by saving, as long as there are reasons to save. */
  butsakhTovchgui?: boolean | null;
  shaltgaanAvya: typeof shaltgaaniiMedeelelAvya_nyarav;
  /**
   * Called whenever a list arrives, an empty one included.
   */
  bulguudBeldekh: (jagsaalt: Shaltgaan[]) => ShaltgaaniiBuleg[];
  /** For the figures of a line: absent when packages are settled, null when there is no limit. */
  shiidverlekhToo?: number | null;
  /** Gets the groups once they add up. The screen then closes. */
  khadgalakh: (bulguud: ShaltgaaniiBuleg[]) => void;
  /** Runs when the user leaves without saving. */
  butsakhad?: () => void;
}

/** The screen on which a difference gets its reasons. */
export function ShaltgaaniiKhuudas({
  garchig,
  butsakhTovchgui,
  shaltgaanAvya,
  bulguudBeldekh,
  shiidverlekhToo,
  khadgalakh,
  butsakhad,
}: ShaltgaaniiKhuudasProps) {
  const [tuluv, setTuluv] = useState<Tuluv>('achaallaj');
  const [bulguud, setBulguud] = useState<ShaltgaaniiBuleg[]>([]);
  // A ref, because a change to it needs no redraw; it is read only when the user leaves.
  const uurchilsunEsekh = useRef(false);
  // A number caps the height of the content; null leaves the full height and pads the safe area at
  // the bottom.
  const keyboard = useKeyboardiinIrmeg();
  const { bottom } = useSafeAreaInsets();

  // Used on opening and by the retry, which therefore returns to the loading sign first. What it
  // returns serves React as the effect's cleanup.
  function shaltgaanAsuukh() {
    setTuluv('achaallaj');
    // The last callback may only move on from loading. Its functional form reads the latest
    // status, so a list that is already shown is not replaced by the failure view.
    return shaltgaanAvya(
      (jagsaalt) => {
        setTuluv(jagsaalt.length > 0 ? 'shaltgaantai' : 'khooson');
        setBulguud(bulguudBeldekh(jagsaalt));
      },
      null,
      () => setTuluv((odoo) => (odoo === 'achaallaj' ? 'achaalaagui' : odoo)),
    );
  }
  useEffect(shaltgaanAsuukh, []);

  function khadgalya() {
    const aldaa = khuvaarilaltiinAldaa(bulguud);
    if (aldaa) return sonorduulgaKharuulakh('Анхаар', aldaa);
    // Comes before the state is emptied; the caller receives the filled array, which the reset
    // below does not touch.
    khadgalakh(bulguud);
    // This status matches none of the views and takes the save button away, so the groups can't be
    // saved again while the screen closes.
    setTuluv('khadgalsan');
    setBulguud([]);
    butsakh();
  }
  // Nothing happens if the user prefers to stay. Otherwise the caller hears of it before the
  // screen closes.
  async function butsya() {
    if (!(await uurchlultOrkhikhEsekh(uurchilsunEsekh.current))) return;
    butsakhad?.();
    butsakh();
  }
  // Back is withheld only while reasons are shown and `butsakhTovchgui` is set. During loading,
  // after a failure or with an empty list it remains, or the user would be stuck.
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <View style={[{ flex: 1 }, keyboard === null ? { paddingBottom: bottom } : { maxHeight: keyboard }]}>
        <TolgoiEngiin
          khuudasniiNer={garchig}
          onPressLeft={butsakhTovchgui && tuluv === 'shaltgaantai' ? undefined : butsya}
        />
        <Khuree>
          {tuluv === 'achaallaj' && <Achaalal />}
          {tuluv === 'achaalaagui' && <AchaalaaguiJagsaalt dakhinAsuukh={shaltgaanAsuukh} />}
          {tuluv === 'khooson' && <ShaltgaanguiMedeelel />}
          {tuluv === 'shaltgaantai' && (
            <IkhBieScroll guildDotorKhevShinj={{ padding: ZAI.x2 }}>
              <ShaltgaaniiBulguud
                bulguud={bulguud}
                setBulguud={(shine) => {
                  // Marked here and not where the list arrives, so that filling the groups from
                  // the server does not count as a change by the user.
                  uurchilsunEsekh.current = true;
                  setBulguud(shine);
                }}
                khetersen={() => sonorduulgaKharuulakh('Анхаар', 'Шийдвэрлэх тооноос хэтэрч болохгүй!')}
              />
            </IkhBieScroll>
          )}
        </Khuree>
        {shiidverlekhToo !== undefined && (
          <ShaltgaaniiDun
            shiidverlekhToo={shiidverlekhToo}
            khuvaarilsan={bulguud[0] ? khuvaarilsanToo(bulguud[0]) : 0}
          />
        )}
        {tuluv === 'shaltgaantai' && <Tovch tovchniiNer="Хадгалах" tovchDarakh={khadgalya} />}
      </View>
    </View>
  );
}
