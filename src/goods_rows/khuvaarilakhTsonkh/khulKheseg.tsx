import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KhureeKhooson, WEMText } from '#/khuudas/bureldekhuunKheseg';

interface KhulKhesegProps {
  /** The decided quantity; hidden when absent. */
  shiidverlekhToo?: number | null;
  /** What the decided quantity is called. */
  shiidverlekhGarchig?: string;
  /** The allocated quantity: green when it is right, red when it is too much. */
  khuvaarilsanToo: number;
  /** What the allocated quantity is called. */
  garchig?: string;
  /** What it should come to, where that is not the decided quantity shown. */
  zorilgoToo?: number | null;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
}

/** How much of a quantity is allocated so far. */
export function KhulKhesegShiidverlekhKhuvaarulakhTooZagvar({
  shiidverlekhToo,
  shiidverlekhGarchig = 'Шийдвэрлэх',
  khuvaarilsanToo,
  garchig = 'Хуваарилсан',
  zorilgoToo = shiidverlekhToo,
  khairtsagKhevShinj,
}: KhulKhesegProps) {
  return (
    <KhureeKhooson style={[styles.khuree, khairtsagKhevShinj]}>
      {shiidverlekhToo != null && (
        <View style={styles.khagas}>
          <WEMText text={`${shiidverlekhGarchig}: ${shiidverlekhToo}`} />
        </View>
      )}
      <View style={styles.khagas}>
        <WEMText
          text={`${garchig}: ${khuvaarilsanToo}`}
          style={zorilgoToo != null && tooniiKhevShinj(khuvaarilsanToo - zorilgoToo)}
        />
      </View>
    </KhureeKhooson>
  );
}

function tooniiKhevShinj(zuruu: number) {
  if (zuruu === 0) return { color: '#318431' };
  return zuruu > 0 ? ({ color: 'red', fontWeight: 'bold' } as const) : { color: 'black' };
}

const styles = StyleSheet.create({
  // Large numbers stand below one another.
  khuree: { flexWrap: 'wrap', columnGap: 12 },
  khagas: { flexGrow: 1, alignItems: 'center' },
});
