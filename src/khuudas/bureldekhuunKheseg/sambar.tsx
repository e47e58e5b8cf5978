/*
 * Draws dashboard cards and an expandable payment summary. The card with figures builds on the
 * plain card: it hands over a function that draws its content, and the plain card calls that
 * function beside its badge. Captions and figures come as two parallel arrays matched by index, so
 * their order decides what stands where. The summary is separate and keeps its own open or closed
 * state.
 */
import Feather from '@expo/vector-icons/Feather';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { BaganiiKhoyorMur, MurniiKhoyorBagana } from './bagana';
import { Darakh } from './darakh';
import { Khairtsag } from './khairtsag';
import { SUUDER, UNGU, USEG, ZAI } from './ungu';

/**
 * Shared by the badge, the dividing lines and two of the lower figures, so the card changes colour
 * in one place.
 */
const TSENKHER = '#2680eb';

interface TsesniiKhyanaltiinZagvarProps {
  khyanaltiinSambarSongokh?: () => void;
  /** Draws the card's content. */
  sambartKharuulakhZagvar?: (() => ReactNode) | null;
  /** The picture in the badge, 15 by 15. */
  duguiDotorkhZurag?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A pressable dashboard card with a round badge on its right edge. */
export function TsesniiKhyanaltiinZagvar({
  khyanaltiinSambarSongokh,
  sambartKharuulakhZagvar,
  duguiDotorkhZurag,
  style,
}: TsesniiKhyanaltiinZagvarProps) {
  // The wrapper keeps the press event from the owner's handler and lets a tap without a handler do
  // nothing. The content function is called directly, so what it returns becomes part of this card
  // and no component of its own.
  return (
    <Khairtsag isTouchable onPress={() => khyanaltiinSambarSongokh?.()} style={[styles.sambar, style]}>
      {sambartKharuulakhZagvar?.()}
      <View style={styles.temdeg}>
        <View style={styles.dugui}>
          <View style={styles.temdgiinZurag}>{duguiDotorkhZurag}</View>
        </View>
      </View>
    </Khairtsag>
  );
}

/**
 * A figure may be ready-made text or a number; null and undefined are drawn as an empty text.
 */
type Too = string | number | null | undefined;

/**
 * The tap handler and the badge picture are taken from the plain card's props, so their types
 * can't drift apart.
 */
interface TsesniiKhyanaltiinMedeeKharuulakhZagvarProps
  extends Pick<TsesniiKhyanaltiinZagvarProps, 'khyanaltiinSambarSongokh' | 'duguiDotorkhZurag'> {
  /** Four captions. */
  talbar?: readonly { garchig: string }[] | null;
  /** Four figures in the order of the captions. */
  ugugdul?: readonly Too[] | null;
  khairtsagStyle?: StyleProp<ViewStyle>;
  medeeniiKartniiIlertsKhevShinj?: unknown;
  buleg?: unknown;
}

/** The dashboard card with four figures: the first one large on top, three below. */
export function TsesniiKhyanaltiinMedeeKharuulakhZagvar({
  talbar,
  ugugdul,
  khyanaltiinSambarSongokh,
  duguiDotorkhZurag,
  khairtsagStyle,
}: TsesniiKhyanaltiinMedeeKharuulakhZagvarProps) {
  // Read from the window rather than the card, so the top row follows a rotation or resize. At a
  // window width of 400 it is 280 wide.
  const { width } = useWindowDimensions();

  // Draws the caption at `index` over the figure at the same `index`. A missing figure becomes an
  // empty text, while `??` keeps a 0 visible.
  function khos(index: number, ungu: string) {
    return (
      <BaganiiKhoyorMur
        deedGarchig={talbar?.[index]?.garchig}
        doodGarchig={ugugdul?.[index] ?? ''}
        deedGarchigKhevShinj={[styles.garchig, { color: ungu }]}
        doodGarchigKhevShinj={[styles.too, { color: ungu }]}
      />
    );
  }
  // Places the figures by index, not in reading order: 0 on top, 2 in the left half, 1 above 3 in
  // the right half. For [120, 30, 50, 7] the top shows 120, the left 50, and the right 30 over 7.
  // It runs as a plain function inside the card's render, so hooks belong in the component around
  // it.
  function aguulga() {
    return (
      <View style={{ flex: 1 }}>
        <MurniiKhoyorBagana
          zuunGarchig={talbar?.[0]?.garchig}
          zuunGarchigKhevShinj={styles.undsenGarchig}
          baruunGarchig={ugugdul?.[0] ?? ''}
          baruunGarchigKhevShinj={styles.undsenToo}
          khairtsagKhevShinj={{ width: width * 0.7, alignSelf: 'center' }}
        />
        <View style={styles.khundlunZuraas} />
        <View style={styles.doodKhagas}>
          <View style={styles.khagas}>{khos(2, TSENKHER)}</View>
          <View style={styles.bosooZuraas} />
          <View style={styles.khagas}>
            {khos(1, TSENKHER)}
            {khos(3, 'maroon')}
          </View>
        </View>
      </View>
    );
  }
  // Content is drawn only when both arrays are there; until then the card shows its badge alone.
  // Empty arrays pass this check and give the layout without captions or figures.
  return (
    <TsesniiKhyanaltiinZagvar
      khyanaltiinSambarSongokh={khyanaltiinSambarSongokh}
      duguiDotorkhZurag={duguiDotorkhZurag}
      sambartKharuulakhZagvar={talbar && ugugdul ? aguulga : null}
      style={khairtsagStyle}
    />
  );
}

/** An expandable payment summary at the bottom of its parent, with sample figures. */
export function DelgegddegZagvar() {
  // Starts closed, with just the toggle and the amount to pay in view; the other rows are mounted
  // only while it is open.
  const [neelttei, setNeelttei] = useState(false);
  // `as const` keeps 'bold' as a literal type, which `fontWeight` requires; as a plain string it
  // would not fit a text style.
  const tod = { fontWeight: 'bold', fontSize: 20 } as const;
  return (
    <View style={styles.delgegddeg}>
      <View style={styles.delgegddegBie}>
        <Darakh
          accessibilityLabel={neelttei ? 'Хураах' : 'Дэлгэх'}
          aria-expanded={neelttei}
          onPress={() => setNeelttei(!neelttei)}
          style={styles.delgekhTovch}
        >
          <Feather name={neelttei ? 'chevron-down' : 'chevron-up'} size={22} color={UNGU.textSaaral} />
        </Darakh>
        {neelttei && (
          <>
            <MurniiKhoyorBagana zuunGarchig="Төлбөрийн хэлбэр" baruunGarchig="Бэлэн" />
            <MurniiKhoyorBagana zuunGarchig="Нийт дүн" baruunGarchig="200000₮" />
            <MurniiKhoyorBagana zuunGarchig="НӨАТ" baruunGarchig="20₮" />
            <MurniiKhoyorBagana
              zuunGarchig="Хямдрал"
              baruunGarchig="50000₮"
              baruunGarchigKhevShinj={{ textDecorationLine: 'underline', fontWeight: 'bold', color: 'green' }}
            />
            <MurniiKhoyorBagana
              zuunGarchig="Урамшуулал"
              baruunGarchig="2 бараа"
              baruunGarchigKhevShinj={{
                textDecorationLine: 'underline',
                fontWeight: 'bold',
                color: 'purple',
              }}
            />
            <View style={{ height: 1, backgroundColor: UNGU.khuree, marginVertical: ZAI.x2 }} />
          </>
        )}
        <MurniiKhoyorBagana
          zuunGarchig="Төлөх дүн"
          baruunGarchig="150000₮"
          zuunGarchigKhevShinj={tod}
          baruunGarchigKhevShinj={tod}
        />
      </View>
    </View>
  );
}

/**
 * The badge's numbers belong together: it is 34 wide, so a radius of 17 makes it round and `right:
 * -17` puts its centre on the card's edge. `temdeg` spans the card's full height to centre it
 * vertically. In the summary the outer box is 3 larger at the top and sides than the inner one,
 * which leaves a grey rim, and the corner radii of 40 and 38 let the rim follow the curve.
 */
const styles = StyleSheet.create({
  sambar: { alignItems: 'center', justifyContent: 'center', minHeight: 60, padding: ZAI.x3 },
  temdeg: { position: 'absolute', right: -17, top: 0, bottom: 0, justifyContent: 'center' },
  dugui: {
    width: 34,
    height: 34,
    borderRadius: 17,
    backgroundColor: TSENKHER,
    alignItems: 'center',
    justifyContent: 'center',
    ...SUUDER,
  },
  temdgiinZurag: { width: 15, height: 15, alignItems: 'center', justifyContent: 'center' },
  undsenGarchig: { fontSize: USEG.undsen, fontWeight: '500', color: '#00a523' },
  undsenToo: { fontSize: USEG.asarTom, color: '#00a523' },
  khundlunZuraas: { height: 1, backgroundColor: TSENKHER, marginVertical: ZAI.x2 },
  doodKhagas: { flexDirection: 'row', alignItems: 'stretch' },
  khagas: { flex: 1, justifyContent: 'center' },
  bosooZuraas: { width: 1, backgroundColor: TSENKHER },
  garchig: { fontSize: USEG.baga, textAlign: 'center' },
  too: { fontSize: USEG.asarTom, textAlign: 'center', marginBottom: ZAI.x1 },
  delgegddeg: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 60,
    paddingTop: 3,
    paddingHorizontal: 3,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: '#d6d6d6',
  },
  delgegddegBie: {
    paddingHorizontal: ZAI.x6,
    paddingBottom: ZAI.x3,
    borderTopLeftRadius: 38,
    borderTopRightRadius: 38,
    backgroundColor: '#f2f2f2',
  },
  delgekhTovch: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
