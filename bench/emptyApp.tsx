import { TextInput } from 'react-native';

/** An app that does nothing but take typing: what the start of the real one is held against. */
export default function EmptyApp() {
  return <TextInput style={{ margin: 40, height: 44 }} />;
}
