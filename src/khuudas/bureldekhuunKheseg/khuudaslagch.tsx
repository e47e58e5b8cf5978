import { Children, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

export interface KhuudaslagchiinUdirdlaga {
  /** Scrolls to a page, counted from 0. */
  shiljikh: (khuudas: number) => void;
}

interface KhuudaslagchProps {
  children: ReactNode;
  ref?: Ref<KhuudaslagchiinUdirdlaga>;
  /** Gets the page that has come to rest, swiped to or scrolled to. */
  khuudasSolikh: (khuudas: number) => void;
}

/** Pages side by side, as wide as the window, to swipe through. */
export function Khuudaslagch({ children, ref, khuudasSolikh }: KhuudaslagchProps) {
  const { width } = useWindowDimensions();
  const scroll = useRef<ScrollView>(null);
  const khuleelt = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(khuleelt.current), []);
  useImperativeHandle(
    ref,
    () => ({ shiljikh: (khuudas) => scroll.current?.scrollTo({ x: khuudas * width, animated: true }) }),
    [width],
  );

  return (
    <ScrollView
      ref={scroll}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        // A browser doesn't say when a swipe has ended.
        clearTimeout(khuleelt.current);
        khuleelt.current = setTimeout(() => khuudasSolikh(Math.round(contentOffset.x / width)), 50);
      }}
    >
      {Children.toArray(children).map((khuudas, index) => (
        // Without its height a page would grow in a browser, and nothing in it could be scrolled.
        <View key={index} style={{ width, height: '100%' }}>
          {khuudas}
        </View>
      ))}
    </ScrollView>
  );
}
