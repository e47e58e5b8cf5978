import { type ScrollView, TextInput, type View } from 'react-native';

/**
 * Scrolls the input that is being typed in to the middle of its scroll area.
 *
 * @param aguulga what the area scrolls
 * @param undur its height
 */
export function bichijBuiOruulgigKharuulakh(
  guilt: ScrollView | null,
  aguulga: View | null,
  undur: number,
): void {
  if (!aguulga) return;
  TextInput.State.currentlyFocusedInput()?.measureLayout(aguulga, (_x, y, _urgun, oruulgiinUndur) =>
    guilt?.scrollTo({ y: Math.max(0, y - (undur - oruulgiinUndur) / 2), animated: false }),
  );
}
