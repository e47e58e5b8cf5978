/*
 * Turns a downward drag by finger or mouse over a scroll area into a call of `onRefresh`. The
 * press notes where the drag began, moves turn that into a pulled distance, and letting go
 * compares the distance with the threshold and then clears both. The start sits in a ref because
 * it draws nothing; the distance is state because the waiting row above the children fades in with
 * it.
 */
import { type MouseEvent, type TouchEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, Text, View } from 'react-native';

/**
 * Both the pull needed on release and the divisor of the row's opacity, so the row is fully opaque
 * just when letting go would refresh: a pull of 35 gives 35 / 70 = 0.5.
 */
const KHANGALTTAI_ZAI = 70;

/** react-native-web draws a refresh control that can't be pulled: this one takes a finger or the mouse. */
export function SergeekhTatalt({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const [tatsanZai, setTatsanZai] = useState(0);
  // Null while no pull is under way. Mouse moves arrive without a pressed button too, and this is
  // what makes them count for nothing.
  const ekhlel = useRef<number | null>(null);

  function ekhlekh(guilt: Element, y: number) {
    // The waiting row, when drawn, comes before the children, so the scrolling element has to be
    // the last child. A pull starts only while that element stands at its top; further down the
    // same drag is left to scrolling, and without a child there is no pull.
    const guildeg = guilt.lastElementChild;
    ekhlel.current = guildeg && guildeg.scrollTop <= 0 ? y : null;
  }
  function tatakh(y: number) {
    // Moving above the starting point counts as 0, not as a negative pull: a start at 200 gives 80
    // at height 280 and 0 at height 150.
    if (ekhlel.current !== null) setTatsanZai(Math.max(0, y - ekhlel.current));
  }
  // Also runs when the mouse merely leaves the area; without a pull the distance is 0 then and
  // nothing is refreshed.
  function tavikh() {
    if (tatsanZai >= KHANGALTTAI_ZAI) onRefresh?.();
    ekhlel.current = null;
    setTatsanZai(0);
  }
  const darakhUildluud = {
    onTouchStart: (e: TouchEvent) => ekhlekh(e.currentTarget, e.touches[0]!.clientY),
    onTouchMove: (e: TouchEvent) => tatakh(e.touches[0]!.clientY),
    onTouchEnd: tavikh,
    onTouchCancel: tavikh,
    onMouseDown: (e: MouseEvent) => ekhlekh(e.currentTarget, e.clientY),
    onMouseMove: (e: MouseEvent) => tatakh(e.clientY),
    onMouseUp: tavikh,
    onMouseLeave: tavikh,
  };

  // The row stays hidden up to a pull of 10, so a plain click or tap doesn't make it flicker. The
  // cast is there because the props of `View` don't declare mouse handlers.
  return (
    <View style={style} {...(darakhUildluud as object)}>
      {(refreshing || tatsanZai > 10) && (
        <View
          style={{ alignItems: 'center', padding: 8, opacity: refreshing ? 1 : tatsanZai / KHANGALTTAI_ZAI }}
        >
          <ActivityIndicator color="#808080" />
          <Text style={{ color: '#808080', fontSize: 12 }}>Уншиж байна...</Text>
        </View>
      )}
      {children}
    </View>
  );
}
