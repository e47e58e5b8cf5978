import type { TextInput } from 'react-native';

/** The text input. Its browser form adds what react-native-web lacks. */
export { TextInput as TextOruulga } from 'react-native';

/** Selects the whole text, `urt` characters long. */
export function bukhTextSongokh(input: TextInput, urt: number): void {
  input.setSelection(0, urt);
}
