import { Pressable, StyleSheet } from 'react-native';
import { tusgaiLog } from '#/server_client/log';
import { tuluvAvya } from '#/server_client/tuluv';

/** Prints what the screens left in `logKharuulakh`; an entry's `ungu` colours its lines. */
export function AppLogKhevlekhFunc(): void {
  for (const { ungu, ...utguud } of tuluvAvya().logKharuulakh ?? [])
    for (const [ner, utga] of Object.entries(utguud))
      tusgaiLog(`AppLog ► ${ner}`, utga, ungu ? String(ungu) : '#03c40c');
}

/** A hidden corner of the window for developers. */
export function AppLogKhevlekh() {
  return <Pressable accessible={false} aria-hidden onPress={AppLogKhevlekhFunc} style={styles.bulan} />;
}

const styles = StyleSheet.create({
  bulan: { position: 'absolute', left: 0, bottom: 0, width: 30, height: 30 },
});
