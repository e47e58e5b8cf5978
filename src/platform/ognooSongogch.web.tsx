import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Davkhraga } from './davkhraga';
import type { OgnooSongogchProps } from './ognooSongogch';

/** The picker in a browser: its own date input in a small window. */
export function OgnooSongogch({ kharuulakh, ...busad }: OgnooSongogchProps) {
  return kharuulakh ? <Tsonkh {...busad} /> : null;
}

function Tsonkh({
  ognoo,
  minimumDate,
  maximumDate,
  mode = 'date',
  songokh,
  bolikh,
}: Omit<OgnooSongogchProps, 'kharuulakh'>) {
  const zagvar = mode === 'datetime' ? 'YYYY-MM-DDTHH:mm' : 'YYYY-MM-DD';
  const [utga, setUtga] = useState(() => dayjs(ognoo).format(zagvar));
  const [zuvEsekh, setZuvEsekh] = useState(true);
  return (
    <Davkhraga>
      <View style={styles.ar}>
        <View role="dialog" aria-modal aria-label="Огноо сонгох" style={styles.tsonkh}>
          <input
            aria-label="Огноо"
            type={mode === 'datetime' ? 'datetime-local' : 'date'}
            min={minimumDate && dayjs(minimumDate).format(zagvar)}
            max={maximumDate && dayjs(maximumDate).format(zagvar)}
            value={utga}
            onChange={(e) => {
              setUtga(e.target.value);
              setZuvEsekh(e.target.value !== '' && e.target.validity.valid);
            }}
            style={{
              fontFamily: 'system-ui, sans-serif',
              fontSize: 18,
              height: 48,
              padding: '0 12px',
              border: '1px solid #cecece',
              borderRadius: 10,
              boxSizing: 'border-box',
              width: '100%',
            }}
          />
          <View style={styles.tovchnuud}>
            <Pressable accessibilityRole="button" onPress={bolikh} style={styles.tovch}>
              <Text style={[styles.ug, { color: '#686868' }]}>Буцах</Text>
            </Pressable>
            <Pressable
              accessibilityRole="button"
              disabled={!zuvEsekh}
              onPress={() => songokh(dayjs(utga).toDate())}
              style={[styles.tovch, { opacity: zuvEsekh ? 1 : 0.4 }]}
            >
              <Text style={[styles.ug, { color: '#027aff' }]}>Сонгох</Text>
            </Pressable>
          </View>
        </View>
      </View>
    </Davkhraga>
  );
}

const styles = StyleSheet.create({
  ar: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000b3' },
  tsonkh: { width: 300, maxWidth: '90%', padding: 16, borderRadius: 16, backgroundColor: '#fff' },
  tovchnuud: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 12, gap: 8 },
  tovch: { minWidth: 88, height: 44, alignItems: 'center', justifyContent: 'center' },
  ug: { fontSize: 16, fontWeight: 'bold' },
});
