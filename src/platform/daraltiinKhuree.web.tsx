import { useEffect } from 'react';
import { View } from 'react-native';
import type * as Utasnii from './daraltiinKhuree';
import { daraltDuusgakh, daraltEkhlekh } from './davtanDaralt';

/** What a browser makes of one tap. */
const DARALTIIN_UILDLUUD = ['touchstart', 'touchend', 'mousedown', 'mouseup', 'click'];

/** In a browser a tap presses by its click, wherever the touch began. */
export const DaraltiinKhuree: typeof Utasnii.DaraltiinKhuree = (props) => {
  useEffect(() => {
    let orkhikhEsekh = false;
    const ekhlekh = ({ clientX, clientY, timeStamp }: PointerEvent) => {
      orkhikhEsekh = daraltEkhlekh(clientX, clientY, timeStamp);
    };
    const duusgakh = ({ timeStamp }: PointerEvent) => daraltDuusgakh(timeStamp);
    const shuukh = (uildel: Event) => {
      // A click without a place comes from the keyboard.
      if (!orkhikhEsekh || (uildel instanceof MouseEvent && uildel.type === 'click' && uildel.detail === 0))
        return;
      uildel.stopImmediatePropagation();
      if (uildel.cancelable) uildel.preventDefault();
    };
    window.addEventListener('pointerdown', ekhlekh, true);
    window.addEventListener('pointerup', duusgakh, true);
    for (const ner of DARALTIIN_UILDLUUD)
      window.addEventListener(ner, shuukh, { capture: true, passive: false });
    return () => {
      window.removeEventListener('pointerdown', ekhlekh, true);
      window.removeEventListener('pointerup', duusgakh, true);
      for (const ner of DARALTIIN_UILDLUUD) window.removeEventListener(ner, shuukh, true);
    };
  }, []);
  return <View {...props} />;
};
