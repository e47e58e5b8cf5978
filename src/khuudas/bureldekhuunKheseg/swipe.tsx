import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Darakh } from './darakh';
import { WEMText } from './text';

/** The row handle that every action gets: the row stays open until the action closes it. */
export interface SwipeMur {
  close: () => void;
}

type SwipeAjillagaa<T> = (ugugdul: T, mur: SwipeMur) => void;

interface SwipeUildelProps<T> {
  /** The row's record, handed to every action. */
  ugugdul: T;
  index?: number;
  /** The actions uncovered on the right, in this order. */
  baruunZagvar?: {
    /** Draws a view of the owner's own. */
    garaasUildel?: (ugugdul: T, mur: SwipeMur) => ReactNode;
    khadgalakhUildel?: SwipeAjillagaa<T>;
    khadgalakhUildelGarchig?: string;
    zasakhUildel?: SwipeAjillagaa<T>;
    ustgakhUildel?: SwipeAjillagaa<T>;
    ustgakhUildelGarchig?: string;
  } | null;
  zuunZagvar?: unknown;
  children?: ReactNode;
}

/** A list row that uncovers its actions when it is swiped to the left. */
export function SwipeUildel<T>({ ugugdul, baruunZagvar, children }: SwipeUildelProps<T>) {
  const scroll = useRef<ScrollView>(null);
  const tsonkh = useWindowDimensions();
  const [urgun, setUrgun] = useState(tsonkh.width);
  const [mur] = useState<SwipeMur>(() => ({
    close: () => scroll.current?.scrollTo({ x: 0, animated: true }),
  }));
  // A list that is loaded anew gives the row another record, which nobody has swiped.
  useLayoutEffect(() => scroll.current?.scrollTo({ x: 0, animated: false }), [ugugdul]);
  if (!baruunZagvar) return <View>{children}</View>;

  const {
    garaasUildel,
    khadgalakhUildel,
    khadgalakhUildelGarchig = 'Хадгалах',
    zasakhUildel,
    ustgakhUildel,
    ustgakhUildelGarchig = 'Устгах',
  } = baruunZagvar;
  const tovchnuud = [
    { uildel: khadgalakhUildel, ner: khadgalakhUildelGarchig, ungu: '#45B649' },
    { uildel: zasakhUildel, ner: 'Засах', ungu: '#fdb33a' },
    { uildel: ustgakhUildel, ner: ustgakhUildelGarchig, ungu: '#fd473a' },
  ];
  // One horizontal scroller per row: the phone's own swipe, its snapping and its speed.
  return (
    <ScrollView
      ref={scroll}
      horizontal
      onLayout={(e) => setUrgun(e.nativeEvent.layout.width)}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      snapToOffsets={[0]}
      decelerationRate="fast"
      style={styles.mur}
    >
      <View style={{ width: urgun }}>{children}</View>
      {garaasUildel?.(ugugdul, mur)}
      {tovchnuud.map(
        ({ uildel, ner, ungu }) =>
          uildel && (
            <Darakh
              key={ungu}
              onPress={() => uildel(ugugdul, mur)}
              style={[styles.tovch, { backgroundColor: ungu }]}
            >
              <WEMText text={ner} style={styles.ner} />
            </Darakh>
          ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  mur: { flexGrow: 0 },
  tovch: { minWidth: 100, alignItems: 'center', justifyContent: 'center' },
  ner: { fontSize: 18, color: '#fff', textAlign: 'center' },
});
