import { View, type ViewProps } from 'react-native';
import { daraltDuusgakh, daraltEkhlekh } from './davtanDaralt';

/** Stands around all that can be tapped and keeps a second quick tap from what the first one has uncovered. */
export function DaraltiinKhuree(props: ViewProps) {
  return (
    <View
      {...props}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY, timestamp } }) =>
        daraltEkhlekh(pageX, pageY, timestamp)
      }
      onTouchEndCapture={({ nativeEvent }) => daraltDuusgakh(nativeEvent.timestamp)}
    />
  );
}
