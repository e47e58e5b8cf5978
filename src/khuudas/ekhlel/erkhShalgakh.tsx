import { View } from 'react-native';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/ekhlel/erkhShalgakh': undefined;
  }
}

export default function ErkhShalgakh() {
  return <View />;
}
