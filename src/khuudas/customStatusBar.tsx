import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BarStyle } from './context';

/** The status bar as a strip of its own colour above the screens. */
export function CustomStatusBar({
  backgroundColor,
  barStyle,
}: {
  backgroundColor: string;
  barStyle: BarStyle;
}) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ height: top, backgroundColor }}>
      <StatusBar backgroundColor={backgroundColor} barStyle={barStyle} />
    </View>
  );
}
