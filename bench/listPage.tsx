import { FlashList } from '@shopify/flash-list';
import { Image, StyleSheet, Text, View } from 'react-native';
import { of } from 'rxjs';
import { formatNumber, JagsaaltBeldets, Khairtsag, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { SHAPES } from '../practice/data/catalogue';

/** The page that `list.bench.ts` scrolls: goods with pictures in a list page, behind "#bare" plain text rows. */

interface Goods {
  khoch: string;
  ner: string;
  negjUne: number;
  bolomjitUldegdel: number;
  zurgiinZam: string;
}

const GOODS: Goods[] = Array.from({ length: 10_000 }, (_, index) => ({
  khoch: `B${index + 1}`,
  ner: `Бараа ${index + 1}`,
  negjUne: 1000 + ((index * 37) % 9000),
  bolomjitUldegdel: (index * 13) % 500,
  zurgiinZam: `baraa/${SHAPES[index % SHAPES.length]}/${Math.floor(index / SHAPES.length) % 12}.png`,
}));

// A released app writes nothing to the debug console.
console.log = () => {};
// The benchmark lays a session of the practice server out before the page loads.
const { session } = globalThis as { session?: KhandakhErkh };
tuluvUgukh({ khandakhErkh: session, khandakhMedeelel: { khandakhKhayag: globalThis.location?.origin } });

function GoodsRow({ ugugdul, zurag }: { ugugdul: Goods; zurag: string | null }) {
  return (
    <Khairtsag style={styles.row}>
      <View style={styles.picture}>
        {zurag && <Image source={{ uri: `data:image/png;base64,${zurag}` }} style={styles.picture} />}
      </View>
      <View style={styles.name}>
        <WEMText text={ugugdul.khoch} style={styles.small} />
        <WEMText text={ugugdul.ner} />
      </View>
      <View>
        <WEMText text={`${formatNumber(ugugdul.negjUne)} ₮`} />
        <WEMText text={formatNumber(ugugdul.bolomjitUldegdel)} style={styles.small} />
      </View>
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  row: { height: 76, marginHorizontal: 8 },
  picture: { width: 56, height: 56, borderRadius: 6, backgroundColor: '#eef1f4' },
  name: { flex: 1, marginLeft: 10 },
  small: { fontSize: 13, color: '#909090' },
  bare: { height: 84, fontSize: 16 },
});

export default function ListPage() {
  return (
    <View style={{ flex: 1 }}>
      {globalThis.location?.hash === '#bare' ? (
        <FlashList data={GOODS} renderItem={({ item }) => <Text style={styles.bare}>{item.ner}</Text>} />
      ) : (
        <JagsaaltBeldets
          jagsaaltbeldekhTurul="axios"
          undsenAjillagaa={{
            jagsaaltiinUilchilgeeDuudya: ({ khuudasniiDugaar }) => of(khuudasniiDugaar === 0 ? GOODS : []),
            zuragtaiUgugdul: 'zurgiinZam',
          }}
          JagsaaltandKharagdakhZagvar={GoodsRow}
          murDakhinAshiglakh
        />
      )}
    </View>
  );
}
