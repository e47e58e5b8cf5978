/*
 * Shows the search inputs and the swipe row, with the text they report printed below most of them.
 * Two of the inputs take their value from state held here, while the others keep their own and
 * merely report changes.
 */
import { useRef, useState } from 'react';
import {
  EngiinKhailt,
  EngiinKhailt_gadnaastate,
  Khairtsag,
  RxKhailt,
  RxKhailt_gadnaastate,
  RxKhailtKhuvukh,
  SwipeUildel,
  Tovch,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { KhailtiinUildel } from '#/khuudas/bureldekhuunKheseg/khailt';
import { Specimen } from './specimen';

export default function Search() {
  // Collects every text delivered, in order, instead of the latest one. Repeated or additional
  // calls of onChangeText therefore become visible in the JSON below.
  const [delivered, setDelivered] = useState<string[]>([]);
  // The input gets this value and its setter, so the text below shows the state itself and not
  // what onChangeText reports.
  const [kept, setKept] = useState('');
  const [paused, setPaused] = useState('');
  const [typed, setTyped] = useState('');
  const [swiped, setSwiped] = useState('');
  // Clearing goes through this handle because the text lives inside the input. It is null until
  // the input is mounted, hence the optional call.
  const box = useRef<KhailtiinUildel>(null);
  return (
    <>
      <Specimen name="EngiinKhailt">
        <EngiinKhailt
          ref={box}
          placeholder="Бараа хайх"
          onChangeText={(text) => setDelivered([...delivered, text])}
        />
        <WEMText text={`Хайсан: ${JSON.stringify(delivered)}`} usgiinKhemjee={14} />
        <Tovch tovchniiNer="Цэвэрлэх" tovchDarakh={() => box.current?.rxKhailtTseverlekh()} />
        <EngiinKhailt placeholder="Ачаалж байна" editable={false} onChangeText={() => {}} />
      </Specimen>
      <Specimen name="EngiinKhailt_gadnaastate">
        <EngiinKhailt_gadnaastate
          placeholder="Сагснаас хайх"
          rxUtga={kept}
          setRxUtga={setKept}
          onChangeText={() => {}}
        />
        <WEMText text={`Хайсан: ${kept}`} usgiinKhemjee={14} />
      </Specimen>
      <Specimen name="RxKhailt">
        <RxKhailt placeholder="Хайх" onChangeText={setPaused} />
        <WEMText text={`Хайсан: ${paused}`} usgiinKhemjee={14} />
      </Specimen>
      <Specimen name="RxKhailt_gadnaastate, RxKhailtKhuvukh">
        <RxKhailt_gadnaastate
          placeholder="Хайх"
          rxUtga={typed}
          setRxUtga={setTyped}
          onChangeText={() => {}}
        />
        <RxKhailtKhuvukh />
      </Specimen>
      <Specimen name="SwipeUildel">
        <SwipeUildel
          ugugdul="Хүсэлт 1"
          baruunZagvar={{
            // The text has to be set here, as the row's content shows `swiped` and falls back to
            // the hint while that is empty. close() then ends the swipe.
            khadgalakhUildel: (row, { close }) => {
              setSwiped(`${row} батлагдлаа`);
              close();
            },
            khadgalakhUildelGarchig: '  Батлах  ',
            zasakhUildel: (_, { close }) => close(),
            ustgakhUildel: (_, { close }) => close(),
          }}
        >
          <Khairtsag style={{ marginVertical: 0, minHeight: 60, alignItems: 'center' }}>
            <WEMText text={swiped || 'Зүүн тийш шудрана уу'} />
          </Khairtsag>
        </SwipeUildel>
      </Specimen>
    </>
  );
}
