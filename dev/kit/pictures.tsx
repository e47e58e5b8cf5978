/*
 * Shows the picture, photo, signature and map components, using one embedded image wherever a
 * picture is needed. The image constant is bare base64: the picture components take it as it is,
 * while the signature field gets it with a data URI prefix added. Only the map has state here: a
 * button opens it, and choosing a point stores the coordinates and closes it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  Tovch,
  WEMText,
  ZuragAvakhKharuulakhZagvar,
  ZuragKharuulakhZagvar,
} from '#/khuudas/bureldekhuunKheseg';
import { GariinUsegComp } from '#/khuudas/bureldekhuunKheseg/gariinUseg';
import { GazriinZuragTsonkh } from '#/khuudas/bureldekhuunKheseg/gazriinZuragTsonkh';
import type { Tseg } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { Specimen } from './specimen';

/**
 * Photos and signatures are not kept, so the specimens go on showing the picture they were given.
 */
const nothing = () => {};

/** A sun over a field. */
const PICTURE =
  'iVBORw0KGgoAAAANSUhEUgAAADwAAAA8CAIAAAC1nk4lAAAAjklEQVR42u3YQQ2EQBAEwBHG+0QgBxHIOSUrYiXgAC7LBJijkhZQz+6Ob+vlEtDQ0NDQ0NDQrfd12s+z0IfcXHpcLE5xx8XcFHrcJT7jfhM6RTzsjnvFY+53oNPFA25oaGhoaGhohenp6JJ92tyyxv/29yj8MFX98ly9P6A/y1wu0NDQ0NDQ0NDQ0NDj2QBuVPtOfWZpqwAAAABJRU5ErkJggg==';

export default function Pictures() {
  const [open, setOpen] = useState(false);
  // Null until a point is chosen, and the text then gets null instead of coordinates. Closing the
  // map without choosing keeps the earlier point.
  const [point, setPoint] = useState<Tseg | null>(null);
  return (
    <>
      <Specimen name="ZuragKharuulakhZagvar: picture, none, busy">
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <ZuragKharuulakhZagvar zurag={PICTURE} zurgiinTurul="base64" />
          <ZuragKharuulakhZagvar zurag="" />
          <ZuragKharuulakhZagvar achaallajBaina />
        </View>
      </Specimen>
      <Specimen name="ZuragAvakhKharuulakhZagvar">
        <ZuragAvakhKharuulakhZagvar setZurgiinMedeelel={nothing} />
      </Specimen>
      <Specimen name="with a photo; view only">
        <ZuragAvakhKharuulakhZagvar setZurgiinMedeelel={nothing} zuragEtseg={PICTURE} />
        <ZuragAvakhKharuulakhZagvar setZurgiinMedeelel={nothing} zuragEtseg={PICTURE} zurgiinErkhKhaakh />
      </Specimen>
      <Specimen name="GariinUsegComp">
        <GariinUsegComp undur={180} gariinUsegKhaakh={nothing} gariinUsegKhadgalakh={nothing} />
        <GariinUsegComp
          undur={180}
          gariinUsgiinZurag={`data:image/png;base64,${PICTURE}`}
          gariinUsegKhaakh={nothing}
          gariinUsegKhadgalakh={nothing}
        />
      </Specimen>
      <Specimen name="GazriinZuragTsonkh">
        <Tovch tovchniiNer="Газрын зураг" tovchDarakh={() => setOpen(true)} />
        <WEMText text={point && `${point.latitude} : ${point.longitude}`} usgiinKhemjee={14} />
        <GazriinZuragTsonkh
          show={open}
          tsonkhKhaakhFunc={() => setOpen(false)}
          urDunKhadgalakhFunc={(chosen) => {
            // The map's own close callback isn't relied on here: the point is stored first and the
            // window is then closed by hand.
            setPoint(chosen);
            setOpen(false);
          }}
        />
      </Specimen>
    </>
  );
}
