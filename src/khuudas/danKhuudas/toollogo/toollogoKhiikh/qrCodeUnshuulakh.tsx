import { View } from 'react-native';

interface QRCodeUnshuulakhProps {
  /** Looks the item of a code up. */
  qrCodeUnshuulsanKodAvya: (kod: string) => void;
}

/** The place of a code reader. This app has none, so the area is empty and no code comes from it. */
export function QRCodeUnshuulakh(_: QRCodeUnshuulakhProps) {
  return <View style={{ flex: 1 }} />;
}
