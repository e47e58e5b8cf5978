import { Text } from 'react-native';
import { APPZAM } from '#/server_client/appzam';

export default function App() {
  return <Text>{APPZAM.NEVTREKH}</Text>;
}
