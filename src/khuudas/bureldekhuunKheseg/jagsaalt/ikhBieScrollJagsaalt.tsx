import { FlashList, type FlashListRef } from '@shopify/flash-list';
import {
  Fragment,
  type ReactElement,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
} from 'react';
import {
  ActivityIndicator,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SergeekhTatalt } from '#/platform/sergeekhTatalt';
import { WEMText } from '../text';
import { UNGU, USEG, ZAI } from '../ungu';
import { Khuvaagch } from './khuvaagch';

/** What the owner of a list view scrolls it with. */
export type JagsaaltiinScroll<Mur> = FlashListRef<Mur>;

interface JagsaaltProps<Mur> {
  jagsaalt?: readonly Mur[] | null;
  renderItem: (mur: { item: Mur; index: number }) => ReactElement | null;
  /** The rows keep no state of their own, so that one may turn into another while the list scrolls: smoother. */
  murDakhinAshiglakh?: boolean;
  /** No further page will come. */
  jagsaaltDuussan?: boolean;
  jagsaaltDuudajBaina?: boolean;
  /** The last load failed. */
  amjiltguiEsekh?: boolean;
  /** Says that nothing was found; neither while the list loads nor after a failed load. */
  khoosonText?: string | null;
  /** Run when the user pulls down a list that a failure left empty. */
  dakhinAsuukh?: () => void;
  /** The refresh mode: asks for more at its end, closes with a footer, draws nothing for an empty list. */
  isRefreshAndEvent?: boolean;
  refreshing?: boolean;
  /** Run when the user pulls the list down. */
  onRefresh?: () => void;
  /** Run when the user has scrolled to the end. */
  loadMoreData?: () => void;
  /** Run while the list scrolls, at most every 400 ms. */
  guiltAjillakhTutamdFunc?: () => void;
  /** Run when the user begins to drag the list; a list that scrolls by itself doesn't count. */
  chirjEkhlekh?: () => void;
  scrollRef?: Ref<JagsaaltiinScroll<Mur>>;
  /** Replaces the footer. */
  tugsguldKharuulakhZagvar?: () => ReactElement | null;
  style?: StyleProp<ViewStyle>;
}

interface FlatProps<Mur> extends JagsaaltProps<Mur> {
  flatStyle?: StyleProp<ViewStyle>;
}

interface FlashProps<Mur> extends JagsaaltProps<Mur> {
  /** The owner's row actions. */
  undsenUildluud?: unknown;
  /** Names the collected value among them; when given, every row redraws with each new record of actions. */
  tsugluulsanMedeelelAvakhTalbar?: string | readonly string[];
  /** Number of pictures the owner has loaded; every row redraws when it changes. */
  zurgiinJagsaaltToo?: number;
}

/** The list view of lists up to a few hundred rows. */
export function IkhBieScrollFlatJagsaalt<Mur>(props: FlatProps<Mur>) {
  return <Jagsaalt tugsguliinKhuvi={0.5} {...props} />;
}

/** The list view of paged lists. */
export function IkhBieScrollFlashJagsaalt<Mur>({
  undsenUildluud,
  tsugluulsanMedeelelAvakhTalbar,
  zurgiinJagsaaltToo,
  ...busad
}: FlashProps<Mur>) {
  const uildluud = tsugluulsanMedeelelAvakhTalbar && undsenUildluud;
  const dakhinZurakh = useMemo(() => ({}), [uildluud, zurgiinJagsaaltToo]);
  return <Jagsaalt tugsguliinKhuvi={0.2} dakhinZurakh={dakhinZurakh} {...busad} />;
}

interface NegJagsaaltProps<Mur> extends FlatProps<Mur> {
  /** How near its end, as a part of the visible length, the list counts as scrolled to the end. */
  tugsguliinKhuvi: number;
  /** A new value redraws every row. */
  dakhinZurakh?: object;
}

function Jagsaalt<Mur>(props: NegJagsaaltProps<Mur>) {
  const {
    jagsaalt,
    jagsaaltDuudajBaina,
    amjiltguiEsekh,
    khoosonText,
    dakhinAsuukh,
    isRefreshAndEvent,
    style,
  } = props;
  const khoosonEsekh = !jagsaalt?.length;
  return (
    <View style={[{ flex: 1 }, style]}>
      {khoosonEsekh && jagsaaltDuudajBaina && <Achaalal />}
      {khoosonEsekh && !jagsaaltDuudajBaina && !amjiltguiEsekh && !!khoosonText && (
        <KhoosonText text={khoosonText} />
      )}
      {khoosonEsekh && amjiltguiEsekh && dakhinAsuukh ? (
        <AchaalaaguiJagsaalt dakhinAsuukh={dakhinAsuukh} />
      ) : (
        !(khoosonEsekh && isRefreshAndEvent) && <Murnuud {...props} />
      )}
    </View>
  );
}

/** In place of rows that are being read. */
export const Achaalal = () => (
  <ActivityIndicator
    accessibilityLabel="Уншиж байна"
    size={30}
    color={UNGU.textBudeg}
    style={{ margin: ZAI.x4 }}
  />
);

export const UNSHIJ_CHADSANGUI = 'Уншиж чадсангүй.\nДоош татаж дахин уншуулна уу!';

/** In place of rows that could not be read. */
export function AchaalaaguiJagsaalt({ dakhinAsuukh }: { dakhinAsuukh: () => void }) {
  return (
    <ScrollView refreshControl={<SergeekhTatalt refreshing={false} onRefresh={dakhinAsuukh} />}>
      <WEMText text={UNSHIJ_CHADSANGUI} style={styles.achaalaagui} />
    </ScrollView>
  );
}

/** In place of rows when there are none. */
export const KhoosonText = ({ text }: { text: string }) => <WEMText text={text} style={styles.khooson} />;

/** How far beyond the visible rows others are drawn: more would keep the first ones waiting. */
const URDCHILSAN_ZAI = 250;
/** How many rows are drawn before the first ones are measured: about those of a window, or the list draws it piece by piece. */
const EKHNII_MURNUUD = { initialDrawBatchSize: 6 };

function Murnuud<Mur>({
  jagsaalt,
  renderItem,
  murDakhinAshiglakh,
  jagsaaltDuussan,
  jagsaaltDuudajBaina,
  isRefreshAndEvent,
  refreshing = false,
  onRefresh,
  loadMoreData,
  guiltAjillakhTutamdFunc,
  chirjEkhlekh,
  scrollRef,
  tugsguldKharuulakhZagvar,
  flatStyle,
  tugsguliinKhuvi,
  dakhinZurakh,
}: NegJagsaaltProps<Mur>) {
  const ref = useRef<FlashListRef<Mur>>(null);
  useImperativeHandle(scrollRef, () => ref.current!);

  // One movement of the user asks for a page once: after a failure only the next movement asks again.
  const khudulguun = useRef({ suuld: 0, medegdsen: 0, asuusan: false }).current;
  useEffect(() => {
    khudulguun.asuusan = false;
  }, [jagsaalt?.length]);

  function khudulsun() {
    const odoo = Date.now();
    if (odoo - khudulguun.suuld > 300) khudulguun.asuusan = false;
    khudulguun.suuld = odoo;
    if (odoo - khudulguun.medegdsen >= 400) {
      khudulguun.medegdsen = odoo;
      guiltAjillakhTutamdFunc?.();
    }
    if (isRefreshAndEvent && !khudulguun.asuusan && tugsguldKhursenEsekh(ref.current, tugsguliinKhuvi)) {
      khudulguun.asuusan = true;
      loadMoreData?.();
    }
  }

  // Records change in place, so a new list redraws its rows even where they are the same records.
  const extraData = useMemo(() => ({}), [jagsaalt, dakhinZurakh]);
  // The key keeps the state of a row (an open sheet, a typed text) from going to the row that takes its place.
  const murZurakh = useCallback(
    ({ item, index }: { item: Mur; index: number }) => (
      <Fragment key={murDakhinAshiglakh ? null : index}>{renderItem({ item, index })}</Fragment>
    ),
    [renderItem, murDakhinAshiglakh],
  );

  return (
    <FlashList
      ref={ref}
      data={jagsaalt}
      extraData={extraData}
      renderItem={murZurakh}
      style={StyleSheet.flatten(flatStyle)}
      drawDistance={URDCHILSAN_ZAI}
      overrideProps={EKHNII_MURNUUD}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onScroll={khudulsun}
      onTouchMove={khudulsun}
      onScrollBeginDrag={() => {
        chirjEkhlekh?.();
        khudulsun();
      }}
      refreshControl={onRefresh && <SergeekhTatalt refreshing={refreshing} onRefresh={onRefresh} />}
      ListFooterComponent={
        tugsguldKharuulakhZagvar?.() ?? (
          <View style={styles.khul}>
            {isRefreshAndEvent &&
              (jagsaaltDuudajBaina ? <Achaalal /> : jagsaaltDuussan && <Khuvaagch garchig="ТӨГСГӨЛ" />)}
          </View>
        )
      }
    />
  );
}

function tugsguldKhursenEsekh<Mur>(jagsaalt: FlashListRef<Mur> | null, khuvi: number): boolean {
  if (!jagsaalt) return false;
  const kharagdakh = jagsaalt.getWindowSize().height;
  const uldsen =
    jagsaalt.getChildContainerDimensions().height - jagsaalt.getAbsoluteLastScrollOffset() - kharagdakh;
  return uldsen <= kharagdakh * khuvi;
}

const styles = StyleSheet.create({
  // Lets the last row be scrolled clear of the buttons that float over a list.
  khul: { paddingTop: 10, paddingBottom: 200 },
  khooson: { fontSize: 20, color: UNGU.textSaaral, textAlign: 'center', margin: ZAI.x8 },
  achaalaagui: { fontSize: USEG.dund, color: UNGU.textSaaral, textAlign: 'center', margin: ZAI.x6 },
});
