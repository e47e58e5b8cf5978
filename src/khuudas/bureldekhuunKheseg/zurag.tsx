import { useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import type { CameraniiZurag } from '#/platform/camera';
import { DuurenZurag } from '#/platform/duurenZurag';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { Darakh } from './darakh';
import { Icon } from './icon';
import { Khairtsag } from './khairtsag';
import { BULAN, KHURELTSEKH_KHEMJEE, SUUDER, UNGU, ZAI } from './ungu';
import { type KharuulakhZurag, ZuragKharuulakhModalZagvar } from './zuragTomruulakh';

const base64Khayag = (zurag: string) => `data:image/png;base64,${zurag}`;

/** The zoom window of a picture, and what opens it. */
function useTomruulakhTsonkh() {
  const [tomsgojKharakh, settomsgojKharakh] = useState(false);
  const [kharuulakhZurag, setkharuulakhZurag] = useState<KharuulakhZurag[] | null>(null);
  return {
    tomruulakh: (zurag: KharuulakhZurag) => {
      setkharuulakhZurag([zurag]);
      settomsgojKharakh(true);
    },
    tomruulakhTsonkh: (
      <ZuragKharuulakhModalZagvar
        {...{ tomsgojKharakh, settomsgojKharakh, kharuulakhZurag, setkharuulakhZurag }}
      />
    ),
  };
}

interface ZuragKharuulakhZagvarProps {
  /** Address of a picture, or its Base64 data with `zurgiinTurul` "base64". */
  zurag?: string | null;
  zurgiinTurul?: 'base64' | (string & {}) | null;
  garaasUrgun?: number;
  garaasUndur?: number;
  resizeMode?: ImageResizeMode;
  /** The owner is still fetching the picture. */
  achaallajBaina?: boolean;
}

/** A small picture that opens large on a tap. */
export function ZuragKharuulakhZagvar({
  zurag,
  zurgiinTurul,
  garaasUrgun = 90,
  garaasUndur = 90,
  resizeMode = 'cover',
  achaallajBaina,
}: ZuragKharuulakhZagvarProps) {
  const { tomruulakh, tomruulakhTsonkh } = useTomruulakhTsonkh();
  const khayag = zurag && (zurgiinTurul === 'base64' ? base64Khayag(zurag) : zurag);

  return (
    <>
      <Darakh
        accessibilityRole={khayag ? 'button' : 'image'}
        accessibilityLabel={khayag ? 'Зураг томоор харах' : 'Зураггүй'}
        onPress={() => khayag && tomruulakh({ url: khayag })}
        style={[styles.jijigZurag, { width: garaasUrgun, height: garaasUndur }]}
      >
        {achaallajBaina ? (
          <ActivityIndicator color={UNGU.textBudeg} />
        ) : khayag ? (
          <DuurenZurag uri={khayag} resizeMode={resizeMode} />
        ) : (
          <Icon
            turul="FontAwesome"
            ner="picture-o"
            ungu={UNGU.khuree}
            khemjee={Math.min(garaasUrgun, garaasUndur) * 0.4}
          />
        )}
      </Darakh>
      {tomruulakhTsonkh}
    </>
  );
}

/** A photo as the camera gives it, or the Base64 data of a stored one. */
export type AvsanZurag = CameraniiZurag | string;

interface ZuragAvakhKharuulakhZagvarProps {
  /** Gets the new photo, or null after a delete, with `index` when that is given. */
  setZurgiinMedeelel: (zurag: CameraniiZurag | null, index?: number) => void;
  index?: number | null;
  /** A photo held by the owner; it is shown in place of the slot's own. */
  zuragEtseg?: AvsanZurag | null;
  /** View only. */
  zurgiinErkhKhaakh?: boolean;
  /** When given, the large view is a screen of its own. */
  etsegNavigation?: unknown;
  /** Height as a fraction of the window's. */
  urjuulekhUndur?: number;
  urt?: number;
  ariinFonZuragKhemjee?: number;
  zurgiinKhevShinj?: StyleProp<ImageStyle>;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
  zuragAvsniiDaraaAjillakhFunc?: (zurag: CameraniiZurag) => void;
  /** The owner's show flag: false while the camera or the large view is open. */
  setKharuulakh?: (kharuulakh: boolean) => void;
  setachaalalDiilekhgui?: (diilekhgui: boolean) => void;
  bagasgakhKhemjeeGaraas?: number;
}

/** A place for a photo: it opens the camera and shows what was taken. The owner uploads it. */
export function ZuragAvakhKharuulakhZagvar({
  setZurgiinMedeelel,
  index,
  zuragEtseg,
  zurgiinErkhKhaakh,
  etsegNavigation,
  urjuulekhUndur = 0.3,
  urt,
  ariinFonZuragKhemjee = 80,
  zurgiinKhevShinj,
  khairtsagKhevShinj,
  zuragAvsniiDaraaAjillakhFunc,
  setKharuulakh,
  setachaalalDiilekhgui,
  bagasgakhKhemjeeGaraas,
}: ZuragAvakhKharuulakhZagvarProps) {
  const tsonkh = useWindowDimensions();
  const undur = tsonkh.height * urjuulekhUndur;
  // A low box has no room for one button over the other.
  const namEsekh = undur < 2 * KHURELTSEKH_KHEMJEE + 3 * ZAI.x2;
  const [uuriinZurag, setUuriinZurag] = useState<CameraniiZurag | null>(null);
  const { tomruulakh, tomruulakhTsonkh } = useTomruulakhTsonkh();
  const zurag = zuragEtseg ?? uuriinZurag;
  const tomZurag: KharuulakhZurag | null =
    typeof zurag === 'string'
      ? { url: base64Khayag(zurag) }
      : zurag && { url: zurag.uri, width: zurag.width, height: zurag.height };

  function medegdekh(shineZurag: CameraniiZurag | null) {
    setUuriinZurag(shineZurag && { ...shineZurag });
    if (index == null) setZurgiinMedeelel(shineZurag);
    else setZurgiinMedeelel(shineZurag, index);
  }

  function zuragAvakh() {
    if (zurgiinErkhKhaakh) return;
    setKharuulakh?.(false);
    neekh(APPZAM.DUNDIIN.ZuragAvakh, {
      setKharuulakh,
      bagasgakhKhemjeeGaraas,
      setachaalalDiilekhgui,
      zuragDamjuulya: (shineZurag) => {
        medegdekh(shineZurag);
        setKharuulakh?.(true);
        zuragAvsniiDaraaAjillakhFunc?.(shineZurag);
      },
    });
  }

  function tomoorKharakh(kharakhZurag: KharuulakhZurag) {
    if (!etsegNavigation) return tomruulakh(kharakhZurag);
    setKharuulakh?.(false);
    neekh(APPZAM.DUNDIIN.ZuragKharuulakh, { kharuulakhZurag: [kharakhZurag], setKharuulakh });
  }

  return (
    <Khairtsag style={[styles.khairtsag, khairtsagKhevShinj]}>
      <Darakh
        accessibilityLabel="Зураг авах"
        onPress={zuragAvakh}
        style={[styles.avsanZurag, { width: urt ?? tsonkh.width, height: undur }]}
      >
        {tomZurag ? (
          <Image
            accessibilityLabel="Авсан зураг"
            source={{ uri: tomZurag.url }}
            resizeMode="contain"
            style={[StyleSheet.absoluteFill, zurgiinKhevShinj]}
          />
        ) : (
          <Icon turul="FontAwesome" ner="camera" ungu={UNGU.khuree} khemjee={ariinFonZuragKhemjee} />
        )}
      </Darakh>
      {tomZurag && !zurgiinErkhKhaakh && (
        <Darakh
          accessibilityLabel="Зураг устгах"
          onPress={() => medegdekh(null)}
          style={[styles.dugui, { top: ZAI.x2 }]}
        >
          <Icon turul="FontAwesome" ner="close" ungu={UNGU.ulaan} khemjee={22} />
        </Darakh>
      )}
      {tomZurag && (
        <Darakh
          accessibilityLabel="Зураг томоор харах"
          onPress={() => tomoorKharakh(tomZurag)}
          style={[styles.dugui, { bottom: ZAI.x2 }, namEsekh && { right: KHURELTSEKH_KHEMJEE + 2 * ZAI.x2 }]}
        >
          <Icon turul="FontAwesome" ner="eye" ungu={UNGU.tsenkher} khemjee={22} />
        </Darakh>
      )}
      {tomruulakhTsonkh}
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  jijigZurag: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#ffffff',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: UNGU.khairtsagniiKhuree,
    borderRadius: BULAN.baga,
  },
  khairtsag: { padding: 0, overflow: 'hidden' },
  avsanZurag: { maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  dugui: {
    position: 'absolute',
    right: ZAI.x2,
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: KHURELTSEKH_KHEMJEE / 2,
    backgroundColor: '#ffffff',
    ...SUUDER,
  },
});
