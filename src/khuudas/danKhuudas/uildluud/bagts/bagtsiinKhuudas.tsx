/*
 * Lays out one bundle as a column: header, description, price with its difference, searchable
 * goods, warehouse choice and buttons. The state of the bundle comes in through bagts and changes
 * go back through it; the search text is the only state declared here. The goods reach the
 * memoized Murnuud as a deferred value, so a typed digit is drawn first and the rows follow. While
 * the keyboard is up, the column ends at its edge and the bottom part makes room.
 */
import Feather from '@expo/vector-icons/Feather';
import { memo, type ReactNode, useCallback, useContext, useDeferredValue, useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { baraaKhaikh } from '#/goods_model/baraaKhaikh';
import type { Baraa } from '#/goods_model/turul';
import { BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh } from '#/goods_rows/baraaniiMur';
import type { BaraaniiMuriinUildluud, BaraaniiMurProps, TsonkhNeegch } from '#/goods_rows/turul';
import { EngiinKhailt_gadnaastate, IkhBieScrollFlatJagsaalt } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { useZurguud, ZuragtaiMur } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { BULAN, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import {
  AvakhAguulakhaasGargakhEsekhSongolt,
  BagtsiinMedeelelKharuulakhZagvar,
  type BagtsiinMedeelelProps,
  KhudaldakhUniinZagvar,
  NemekhKhasakhDungiinMedeelelZagvar,
} from './kheseguud';
import type { Bagts } from './useBagts';

/**
 * Its fields are spread into the goods list as props, so their names must be those the list takes.
 */
interface Achaalal {
  jagsaaltDuudajBaina: boolean;
  amjiltguiEsekh: boolean;
  dakhinAsuukh: () => void;
}

/**
 * The description's props are extended here, so songogdsonBagts and ajillakhGorim come from there.
 * That ajillakhGorim governs the price, while muriinGorim governs the rows: a bundle may have an
 * editable price over goods that are fixed.
 */
interface BagtsiinKhuudasProps extends BagtsiinMedeelelProps {
  tolgoi: ReactNode;
  bagts: Bagts;
  /** Opens the editor of name, weight and volume. */
  medeelelZasakh?: { ner: string; darakh: () => void };
  /**
   * Reaches the memoized rows, so it should keep its identity between renders; a new function each
   * time would redraw the goods on every digit.
   */
  tsonkhNeekh: TsonkhNeegch;
  /** Of the rows; "kharakh" lets nothing but the warehouse be changed. */
  muriinGorim: 'kheviin' | 'kharakh';
  /** Of the goods, while they are loaded and after that has failed. */
  achaalal?: Achaalal;
  tovchnuud: ReactNode;
}

/** A bundle: what it is, its price and its goods. While the price is typed, the price and what it changes stay in view. */
export function BagtsiinKhuudas({
  tolgoi,
  bagts,
  songogdsonBagts,
  ajillakhGorim,
  medeelelZasakh,
  tsonkhNeekh,
  muriinGorim,
  achaalal,
  tovchnuud,
}: BagtsiinKhuudasProps) {
  // With each digit of the price all goods get new prices: the digit is shown first.
  const tsugluulsanBaraa = useDeferredValue(bagts.baraanuud);
  // Null without a keyboard, otherwise the greatest height the column may take: an edge at 500
  // limits it to 500.
  const keyboard = useKeyboardiinIrmeg();
  // Read from the context directly, because useSafeAreaInsets throws without a provider. Here a
  // missing provider only means no padding.
  const paddingBottom = useContext(SafeAreaInsetsContext)?.bottom;
  // Made once for two places: inside the pressable area when there is an editor to open, or bare
  // when there is none.
  const medeelel = (
    <BagtsiinMedeelelKharuulakhZagvar songogdsonBagts={songogdsonBagts} ajillakhGorim={ajillakhGorim} />
  );
  // The bottom part is hidden by display instead of being taken out of the tree, so its components
  // stay mounted while a price is typed.
  return (
    <View style={[styles.khuudas, { paddingBottom }]}>
      <View style={[{ flex: 1 }, keyboard !== null && { maxHeight: keyboard }]}>
        {tolgoi}
        <View style={styles.khairtsag}>
          {medeelelZasakh ? (
            <Darakh
              accessibilityLabel={medeelelZasakh.ner}
              onPress={medeelelZasakh.darakh}
              style={{ paddingRight: ZAI.x6 }}
            >
              {medeelel}
              <Feather name="edit-2" size={16} color={UNGU.tsenkher} style={styles.kharandaa} />
            </Darakh>
          ) : (
            medeelel
          )}
          <View style={styles.zuraas} />
          <KhudaldakhUniinZagvar bagts={bagts} zasakhEsekh={ajillakhGorim !== 'kharakh'} />
          <NemekhKhasakhDungiinMedeelelZagvar zuruu={bagts.zuruu} />
        </View>
        <Murnuud
          tsugluulsanBaraa={tsugluulsanBaraa}
          khuleenAvakhAguulakhaasGarakhEsekh={bagts.avakhAguulakhaasEsekh}
          tsonkhNeekh={tsonkhNeekh}
          muriinGorim={muriinGorim}
          {...achaalal}
        />
        <View style={keyboard !== null && { display: 'none' }}>
          <AvakhAguulakhaasGargakhEsekhSongolt bagts={bagts} />
          <View style={styles.tovchnuud}>{tovchnuud}</View>
        </View>
      </View>
    </View>
  );
}

type MurnuudProps = Pick<BaraaniiMuriinUildluud, 'tsugluulsanBaraa' | 'khuleenAvakhAguulakhaasGarakhEsekh'> &
  Pick<BagtsiinKhuudasProps, 'tsonkhNeekh' | 'muriinGorim'> &
  Partial<Achaalal>;

/**
 * On the urgent render after a digit the deferred goods are still the old array, so the props are
 * equal and memo skips the rows. They are drawn in the second render, with the new array. The
 * achaalal object may be new each time, since it is spread and its fields are compared one by one.
 */
const Murnuud = memo(function Murnuud({
  tsugluulsanBaraa,
  khuleenAvakhAguulakhaasGarakhEsekh,
  tsonkhNeekh,
  muriinGorim,
  ...achaalal
}: MurnuudProps) {
  const [khaikhUtga, setKhaikhUtga] = useState('');
  // Only the list shows the search result. The rows are still given the full tsugluulsanBaraa, so
  // what they do applies to the whole bundle and not just to the goods found.
  const jagsaalt = useMemo(() => baraaKhaikh(tsugluulsanBaraa, khaikhUtga), [tsugluulsanBaraa, khaikhUtga]);
  const zurguud = useZurguud(false);

  // Keeps its identity while the search text changes, so the list is not handed a new row renderer
  // for each search.
  const murZurakh = useCallback(
    ({ item }: { item: Baraa }) => {
      const utguud = {
        ugugdul: item,
        undsenUildluud: { tsugluulsanBaraa, tsonkhNeekh, khuleenAvakhAguulakhaasGarakhEsekh },
        ajillakhGorim: muriinGorim,
        sags: true,
        jagsaaltiinZuvshuurugdsunUildluud: ['Устгах'],
      };
      // Goods that carry a picture are drawn with it directly. The others, an empty text included,
      // go through ZuragtaiMur, which gets the shared zurguud and the name of the field to work
      // from.
      return item.zurag ? (
        <BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh {...utguud} zurag={item.zurag} />
      ) : (
        <ZuragtaiMur<BaraaniiMurProps & { zurag: string | null }>
          Zagvar={BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh}
          utguud={utguud}
          zurguud={zurguud}
          zuragtaiUgugdul="zurgiinZam"
        />
      );
    },
    [tsugluulsanBaraa, tsonkhNeekh, khuleenAvakhAguulakhaasGarakhEsekh, muriinGorim],
  );

  // With no search text khoosonText is an empty string, so a bundle without goods is not reported
  // as a search without results.
  return (
    <>
      <EngiinKhailt_gadnaastate
        placeholder="Бараа хайх"
        rxUtga={khaikhUtga}
        setRxUtga={setKhaikhUtga}
        onChangeText={() => Keyboard.dismiss()}
        style={{ backgroundColor: 'transparent' }}
      />
      <IkhBieScrollFlatJagsaalt
        {...achaalal}
        jagsaalt={jagsaalt}
        khoosonText={khaikhUtga && 'Бараа олдсонгүй'}
        renderItem={murZurakh}
        guiltAjillakhTutamdFunc={zurguud.khudulsun}
        tugsguldKharuulakhZagvar={() => <View style={{ height: ZAI.x4 }} />}
      />
    </>
  );
});

/**
 * The pencil is positioned absolutely and takes no room of its own; the right padding of the
 * pressable area keeps the description from running under it.
 */
const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsagaan },
  khairtsag: {
    margin: ZAI.x2,
    marginBottom: 0,
    paddingHorizontal: ZAI.x3,
    paddingVertical: ZAI.x2,
    borderWidth: 1,
    borderColor: UNGU.khairtsagniiKhuree,
    borderRadius: BULAN.dund,
  },
  kharandaa: { position: 'absolute', top: 2, right: 0 },
  zuraas: { height: 1, marginTop: ZAI.x2, backgroundColor: UNGU.zuraas },
  tovchnuud: { flexDirection: 'row', justifyContent: 'center', paddingVertical: ZAI.x2 },
});
