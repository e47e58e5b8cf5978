import { FlashList } from '@shopify/flash-list';
import type { ComponentType } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { of } from 'rxjs';
import type { Baraa } from '#/goods_model/turul';
import { BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh as BaraaniiMur } from '#/goods_rows/baraaniiMur';
import type { BaraaniiMuriinUildluud } from '#/goods_rows/turul';
import { formatNumber, JagsaaltBeldets, Khairtsag, WEMText } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { SHAPES } from '../practice/data/catalogue';
import { goods } from '../practice/data/goods';
import { goodsRow } from '../practice/data/goodsRow';

/**
 * The page that `list.bench.ts` scrolls: plain rows with pictures in a list page, behind "#order" the rows from which
 * a sales representative takes an order, behind "#bare" lines of text.
 */

interface Goods {
  khoch: string;
  ner: string;
  negjUne: number;
  bolomjitUldegdel: number;
  zurgiinZam: string;
}

/**
 * Values follow from the index, so each run scrolls the same list. Index 300 gives a price of 1000
 * + 11100 % 9000 = 3100 and a stock of 3900 % 500 = 400. The picture path goes through all shapes
 * before its number rises, and the number starts again at 0 after 11.
 */
const GOODS: Goods[] = Array.from({ length: 10_000 }, (_, index) => ({
  khoch: `B${index + 1}`,
  ner: `Бараа ${index + 1}`,
  negjUne: 1000 + ((index * 37) % 9000),
  bolomjitUldegdel: (index * 13) % 500,
  zurgiinZam: `baraa/${SHAPES[index % SHAPES.length]}/${Math.floor(index / SHAPES.length) % 12}.png`,
}));

/**
 * The catalogue is gone through again from its start once the index passes its length. Only the
 * names are made anew, so "Бараа 1", the text the benchmark waits for, stands in exactly one row.
 */
const orderRows = (): Baraa[] =>
  Array.from({ length: 5_000 }, (_, index) => {
    const row = goodsRow(goods[index % goods.length]!, ['Төв агуулах']) as unknown as Baraa;
    const ner = `Бараа ${index + 1}`;
    return { ...row, baarKodniiNer: ner, baarKodniiBoginoNer: ner };
  });

// A released app writes nothing to the debug console.
console.log = () => {};
// The benchmark lays a session of the practice server out before the page loads.
const { session } = globalThis as { session?: KhandakhErkh };
// Runs at the top level, since rows may read this state as soon as they are drawn. Opened without
// a laid out session, the page still loads, with both the session and its group undefined.
tuluvUgukh({
  khandakhErkh: session,
  ajillakhBuleg: session?.buleg,
  songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH,
  khandakhMedeelel: { khandakhKhayag: globalThis.location?.origin },
});

/**
 * The picture arrives separately from the row as base64 text, or null. The outer box keeps its 56
 * by 56 place either way, so the text beside it doesn't move when the picture comes.
 */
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

/**
 * One object for the whole module: its identity stays the same from render to render, so it gives
 * rows no reason to be drawn again.
 */
const ACTIONS: BaraaniiMuriinUildluud = { tsugluulsanBaraa: [], tsonkhNeekh: () => {} };
type RowDrawing<Row> = ComponentType<JagsaaltiinMurProps<Row, unknown, typeof ACTIONS>>;

/** A list page whose rows are all there at once. */
function Page<Row extends object>({ rows, Zagvar }: { rows: Row[]; Zagvar: RowDrawing<Row> }) {
  return (
    <JagsaaltBeldets
      jagsaaltbeldekhTurul="axios"
      undsenAjillagaa={{
        // The whole list is the answer to page 0, and any further page is empty, which gives the
        // scrolling a fixed end. `of` emits at once, so no waiting for a network gets into the
        // measurement.
        jagsaaltiinUilchilgeeDuudya: ({ khuudasniiDugaar }) => of(khuudasniiDugaar === 0 ? rows : []),
        zuragtaiUgugdul: 'zurgiinZam',
      }}
      JagsaaltandKharagdakhZagvar={Zagvar}
      JagsaaltandKharagdakhZagvar_UndsenUildluud={ACTIONS}
      murDakhinAshiglakh
    />
  );
}

export default function ListPage() {
  // Without a hash, or where there is no location at all, the goods with pictures are shown. A
  // hash other than the two known ones leaves the view empty. The order rows are built only when
  // their list is asked for.
  const hash = globalThis.location?.hash;
  return (
    <View style={{ flex: 1 }}>
      {hash === '#bare' && (
        <FlashList data={GOODS} renderItem={({ item }) => <Text style={styles.bare}>{item.ner}</Text>} />
      )}
      {hash === '#order' && <Page rows={orderRows()} Zagvar={BaraaniiMur} />}
      {!hash && <Page rows={GOODS} Zagvar={GoodsRow} />}
    </View>
  );
}
