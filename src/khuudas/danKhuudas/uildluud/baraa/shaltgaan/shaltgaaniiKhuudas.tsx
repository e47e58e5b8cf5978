import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { Shaltgaan } from '#/goods_model/turul';
import { IkhBieScroll, Khuree, TolgoiEngiin, Tovch } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { butsakh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { khuvaarilaltiinAldaa, khuvaarilsanToo, type ShaltgaaniiBuleg } from './durem';
import { ShaltgaanguiMedeelel, ShaltgaaniiBulguud, ShaltgaaniiDun } from './shaltgaaniiBulguud';

interface ShaltgaaniiKhuudasProps {
  garchig: string;
  /** No way back but by saving, as long as there are reasons to save. */
  butsakhTovchgui?: boolean | null;
  /** Asks for the reasons; returns what ends the wait. */
  shaltgaanAvya: (setShaltgaan: (jagsaalt: Shaltgaan[]) => void) => () => void;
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
  const [shaltgaantaiEsekh, setShaltgaantaiEsekh] = useState<boolean | null>(null);
  const [bulguud, setBulguud] = useState<ShaltgaaniiBuleg[]>([]);
  const keyboard = useKeyboardiinIrmeg();

  useEffect(
    () =>
      shaltgaanAvya((jagsaalt) => {
        setShaltgaantaiEsekh(jagsaalt.length > 0);
        setBulguud(bulguudBeldekh(jagsaalt));
      }),
    [],
  );

  function khadgalya() {
    const aldaa = khuvaarilaltiinAldaa(bulguud);
    if (aldaa) return sonorduulgaKharuulakh('Анхаар', aldaa);
    khadgalakh(bulguud);
    setShaltgaantaiEsekh(null);
    setBulguud([]);
    butsakh();
  }
  function butsya() {
    butsakhad?.();
    butsakh();
  }
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <View style={[{ flex: 1 }, keyboard !== null && { maxHeight: keyboard }]}>
        <TolgoiEngiin
          khuudasniiNer={garchig}
          onPressLeft={butsakhTovchgui && shaltgaantaiEsekh ? undefined : butsya}
        />
        <Khuree>
          <IkhBieScroll guildDotorKhevShinj={{ padding: ZAI.x2 }}>
            {shaltgaantaiEsekh === false && <ShaltgaanguiMedeelel />}
            {shaltgaantaiEsekh && (
              <ShaltgaaniiBulguud
                bulguud={bulguud}
                setBulguud={setBulguud}
                khetersen={() => sonorduulgaKharuulakh('Анхаар', 'Шийдвэрлэх тооноос хэтэрч болохгүй!')}
              />
            )}
          </IkhBieScroll>
        </Khuree>
        {shiidverlekhToo !== undefined && (
          <ShaltgaaniiDun
            shiidverlekhToo={shiidverlekhToo}
            khuvaarilsan={bulguud[0] ? khuvaarilsanToo(bulguud[0]) : 0}
          />
        )}
        {shaltgaantaiEsekh && <Tovch tovchniiNer="Хадгалах" tovchDarakh={khadgalya} />}
      </View>
    </View>
  );
}
