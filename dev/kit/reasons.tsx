/*
 * Puts two ways of asking for reasons into the gallery: a page that can be switched between four
 * states, and a window opened from a button. The chosen entry of STATES decides which goods,
 * packages and reasons the page receives. What the page saves, and the notices sent through the
 * store, both end up in the one message above the specimens.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { Baraa, Shaltgaan } from '#/goods_model/turul';
import { Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { bulguudBeldekh } from '#/khuudas/danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh/durem';
import { ShaltgaaniiKhuudas } from '#/khuudas/danKhuudas/uildluud/baraa/shaltgaan/shaltgaaniiKhuudas';
import { ShaltgaanSongokhTsonkh } from '#/khuudas/danKhuudas/uildluud/baraa/shaltgaan/shaltgaanSongokhTsonkh';
import { tuluvUgukh } from '#/server_client/tuluv';
import { Specimen } from './specimen';

/**
 * Each reason starts with a quantity of 0. The last text is much longer than the others and shows
 * how a long reason is laid out.
 */
const REASONS: Shaltgaan[] = [
  'Үлдэгдэл хүрэлцээгүй',
  'Гэмтэлтэй',
  'Хугацаа дууссан',
  'Тээврийн явцад сав баглаа нь задарсан, чанарын шаардлага хангахгүй болсон',
].map((shaltgaan) => ({ shaltgaan, too: 0 }));

/**
 * 1240 less 1200 is 40, the same number the page below gets as shiidverlekhToo for plain goods.
 * Change them together.
 */
const LINE: Baraa = { baarKodniiKhoch: '2000000100017', gargakhToo: 1240, gargasanToo: 1200 };
const box = (size: number, gargakhToo: number, too: number) => ({
  khoch: `H${size}`,
  ner: `Хайрцаг ${size}ш`,
  khairtsganDakhiToo: size,
  uldegdelKhutlukhEsekh: 1,
  gargakhToo,
  too,
});
/**
 * gargakhToo exceeds too by 6, 12 and 0, so the rows are partly filled, untouched and complete.
 */
const PACKAGES = [box(1, 10, 4), box(24, 12, 0), box(12, 5, 5)];

/**
 * The keys are both the button labels and the values of `chosen`.
 */
const STATES = {
  'Барааны шалтгаан': { songogdsonBaraa: LINE },
  'Савлагааны шалтгаан': { songogdsonBaraa: LINE, uldegdelteiMedeelel: PACKAGES },
  'Буцаах шалтгаан': { songogdsonBaraa: LINE, khyazgaargui: true },
  Шалтгаангүй: { songogdsonBaraa: LINE, reasons: [] },
};

export default function Reasons() {
  // Also the key of the View around the page: another choice mounts the page afresh and drops what
  // was entered.
  const [chosen, setChosen] = useState<keyof typeof STATES>('Барааны шалтгаан');
  const [inWindow, setInWindow] = useState(false);
  const [message, setMessage] = useState('');
  useEffect(() => {
    tuluvUgukh({ sonorduulgaKharuulakh: (title, text) => setMessage(`${title}: ${text}`) });
  }, []);
  // The default applies when `reasons` is undefined, so the empty list of the last state stays
  // empty instead of turning into REASONS.
  const { reasons = REASONS, ...state }: { reasons?: Shaltgaan[] } & (typeof STATES)['Савлагааны шалтгаан'] =
    STATES[chosen] as never;
  // The presence of packages alone picks the mode, which in turn decides between 40 and undefined
  // for shiidverlekhToo.
  const ajillakhGorim = state.uldegdelteiMedeelel ? 'savBaglaaniiShaltgaan' : 'baraaniiShaltgaan';
  return (
    <>
      {Object.keys(STATES).map((name) => (
        <Tovch
          key={name}
          tovchniiNer={name}
          tovchDarakh={() => setChosen(name as keyof typeof STATES)}
          style={{ paddingVertical: 3 }}
        />
      ))}
      <WEMText text={message} />
      <Specimen name="ShaltgaaniiKhuudas">
        <View style={{ height: 640 }} key={chosen}>
          <ShaltgaaniiKhuudas
            garchig="Шалтгаан сонгох"
            shaltgaanAvya={(set) => {
              // The list is handed over at once, so the function returned has nothing to stop.
              set(reasons);
              return () => {};
            }}
            bulguudBeldekh={(list) => bulguudBeldekh({ ...state, ajillakhGorim }, list, false)}
            shiidverlekhToo={
              'khyazgaargui' in state ? null : ajillakhGorim === 'baraaniiShaltgaan' ? 40 : undefined
            }
            khadgalakh={(groups) => setMessage(JSON.stringify(groups))}
          />
        </View>
      </Specimen>
      <Specimen name="ShaltgaanSongokhTsonkh">
        <Tovch tovchniiNer="Цонхоор" tovchDarakh={() => setInWindow(true)} />
        <ShaltgaanSongokhTsonkh
          kharuulakh_shaltgaanSongokh={inWindow}
          shaltgaaniiJagsaalt={REASONS}
          songogdsonMedeelel={LINE}
          shaltgaanTsutslakh={() => setInWindow(false)}
          shaltgaanKhadgalakh={() => setInWindow(false)}
        />
      </Specimen>
    </>
  );
}
