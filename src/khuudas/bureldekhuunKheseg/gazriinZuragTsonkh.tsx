import { useRef, useState } from 'react';
import { GazriinZurag_TsegSongokh } from './gazriinZurag';
import { Tsonkh } from './tsonkh';
import type { Talbar, Tseg } from './udirdagch/talbar';

interface GazriinZuragTsonkhProps {
  show: boolean;
  tsonkhKhaakhFunc: () => void;
  urDunKhadgalakhFunc: (tseg: Tseg) => void;
}

/** A window in which a point of the map is chosen. */
export function GazriinZuragTsonkh({ show, tsonkhKhaakhFunc, urDunKhadgalakhFunc }: GazriinZuragTsonkhProps) {
  const [bairshilAvsanEsekh, setBairshilAvsanEsekh] = useState(false);
  const tseg = useRef<Tseg>({ latitude: 0, longitude: 0 });
  return (
    <Tsonkh
      show={show}
      ownHeight={0.9}
      khulAjillagaa={{
        zuunTovch_khul: { utga: 'ХААХ', darakhUildel: tsonkhKhaakhFunc },
        baruunTovch_khul: bairshilAvsanEsekh
          ? { utga: 'БАЙРШИЛ СОНГОХ', darakhUildel: () => urDunKhadgalakhFunc(tseg.current) }
          : null,
      }}
    >
      <GazriinZurag_TsegSongokh
        setDraggableMarker={(shine) => {
          tseg.current = shine;
        }}
        bairshilAvsanEsekh={bairshilAvsanEsekh}
        setBairshilAvsanEsekh={setBairshilAvsanEsekh}
      />
    </Tsonkh>
  );
}

interface TsonkhniiTuluv {
  setShowGazriinZuragTsonkh: (show: boolean) => void;
}

interface TalbariinUtgaUgukh {
  utgaUgukh: (talbar: Talbar, bairshil: Tseg) => void;
}

export function gazriinZuragNeekh({ setShowGazriinZuragTsonkh }: TsonkhniiTuluv): void {
  setShowGazriinZuragTsonkh(true);
}

/** The field has its point before the window closes. */
export function gazriinZuragUrDun(
  { talbar, bairshil }: { talbar: Talbar; bairshil: Tseg },
  { setShowGazriinZuragTsonkh, utgaUgukh }: TsonkhniiTuluv & TalbariinUtgaUgukh,
): void {
  utgaUgukh(talbar, bairshil);
  setShowGazriinZuragTsonkh(false);
}

interface GazriinZuragTsonkhniiAjillagaaProps extends TsonkhniiTuluv, TalbariinUtgaUgukh {
  /** The field that gets the point. */
  talbar: Talbar;
  showGazriinZuragTsonkh: boolean;
}

/** Fills a field with a point of the map. */
export function GazriinZuragTsonkhniiAjillagaa({
  talbar,
  showGazriinZuragTsonkh,
  ...uildluud
}: GazriinZuragTsonkhniiAjillagaaProps) {
  return (
    <GazriinZuragTsonkh
      show={showGazriinZuragTsonkh}
      tsonkhKhaakhFunc={() => uildluud.setShowGazriinZuragTsonkh(false)}
      urDunKhadgalakhFunc={(bairshil) => gazriinZuragUrDun({ talbar, bairshil }, uildluud)}
    />
  );
}
