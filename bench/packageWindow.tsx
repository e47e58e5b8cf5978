/*
 * Shows a cart of 300 lines with the package window open over its first line, so that typing in
 * the window can be timed while a long list lies beneath. The cart is held in state here: the rows
 * read it, and the window gets both the cart and its setter, so a change stored by the window
 * redraws the list. The window also gets its own copy of the chosen line and a copy of the cart as
 * it was at the start.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Baraa } from '#/goods_model/turul';
import { BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh as Row } from '#/goods_rows/baraaniiMur';
import { SavBaglaaniiTsonkhniiAjillagaa } from '#/goods_rows/savBaglaaTsonkh';
import { MURIIN_UILDLUUD } from '#/goods_rows/turul';
import { DavkhragaBair } from '#/platform/davkhraga';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';

/** As much text as a picture of a goods row. */
const PICTURE = 'iVBORw0KGgo'.repeat(1000);

/**
 * Each line holds one box of 12 pieces, so `too` is 1 × 12 = 12; the 48213 boxes typed by the
 * benchmark make 578,556. The barcodes count up from 2000000000000 and are unique, as the list
 * uses them for its keys.
 */
const lines = Array.from({ length: 300 }, (_, i): Baraa => {
  const box = { khoch: `H${i}`, ner: 'Хайрцаг 12ш', khairtsganDakhiToo: 12, uldegdelKhutlukhEsekh: 0 };
  return {
    baarKodniiKhoch: `${2000000000000 + i}`,
    baarKodniiNer: `Тараг 500мл, Хөх дэрс ${i}`,
    negjUne: 2350,
    too: 12,
    duusakhKhugatsaataiEsekh: 0,
    tsuvraltaiEsekh: 0,
    fex_baraaniiTurul: 'baraa_engiin_savBaglaa',
    savlagaanuud: [{ ...box, too: 1 }],
    zurag: PICTURE,
  };
});

/** A cart of 300 lines with the package window open over it. */
export default function PackageWindow() {
  // The price type is set inside the initializer because that runs before the rows and the window
  // are first rendered. In an effect it would come after them.
  const [collected, setCollected] = useState(() => {
    tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BUTSAALTIIN_KHUSELT });
    return lines;
  });
  // Deep copies, so a change made in place to the chosen line reaches neither the cart nor the
  // earlier state. As initializers they are made at mounting, not again with each digit.
  const [selected] = useState(() => structuredClone(lines[0]!));
  const [before] = useState(() => structuredClone(lines));
  return (
    <SafeAreaProvider>
      <View style={{ flex: 1 }}>
        <FlashList
          data={collected}
          extraData={collected}
          keyExtractor={(line) => line.baarKodniiKhoch}
          renderItem={({ item }) => (
            <Row
              sags
              ugugdul={item}
              undsenUildluud={{ tsugluulsanBaraa: collected }}
              jagsaaltiinZuvshuurugdsunUildluud={MURIIN_UILDLUUD}
            />
          )}
        />
      </View>
      <SavBaglaaniiTsonkhniiAjillagaa
        showSavBaglaa
        setShowSavBaglaa={() => {}}
        songogdsonBaraa={selected}
        tsugluulsanBaraa={collected}
        setTsugluulsanBaraa={setCollected}
        tsugluulsanBaraa_Umnukh={before}
        sanalBolgokhiinShaltgaanKhadgalakh={() => {}}
      />
      <DavkhragaBair />
    </SafeAreaProvider>
  );
}
