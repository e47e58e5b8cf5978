import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { bichsenToo, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { formatNumber, MurniiKhoyorBagana, UtgaOruulakhText, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Dialog, DialogTovch } from '#/khuudas/bureldekhuunKheseg/dialog';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { BagtsiinAguulakh, ZadlakhMur } from './khuselt';

interface BagtsZadlakhTsonkhProps {
  songogdsonBagts: Baraa;
  aguulakhuud: readonly BagtsiinAguulakh[];
  khaakh: () => void;
  /** Unpacks the bundles and closes the dialog once that is done; until then it keeps what was typed. */
  uildel: (murnuud: ZadlakhMur[]) => void;
}

/** How many bundles are unpacked in each warehouse. Drawn while it is open: each time it starts anew. */
export function BagtsZadlakhTsonkh({
  songogdsonBagts,
  aguulakhuud,
  khaakh,
  uildel,
}: BagtsZadlakhTsonkhProps) {
  const { height } = useWindowDimensions();
  /** As typed, in the order of the warehouses typed for. */
  const [toonuud, setToonuud] = useState<{ aguulakhiinKhoch: string; too: string }[]>([]);
  const niitToo = tooNiilber(toonuud, ({ too }) => too);

  function utgaUurchlukh({ aguulakhiinKhoch, uldegdel }: BagtsiinAguulakh, text: string) {
    const too = bichsenToo(text);
    if (too === null) return;
    if (tooBolgokh(uldegdel) < tooBolgokh(too))
      return sonorduulgaKharuulakh('Анхаар', `${aguulakhiinKhoch} агуулахын үлдэгдэл хүрэхгүй байна!`);
    setToonuud((umnukh) =>
      umnukh.some((mur) => mur.aguulakhiinKhoch === aguulakhiinKhoch)
        ? umnukh.map((mur) => (mur.aguulakhiinKhoch === aguulakhiinKhoch ? { ...mur, too } : mur))
        : [...umnukh, { aguulakhiinKhoch, too }],
    );
  }

  function bagtsZadlaya() {
    if (niitToo === 0) return sonorduulgaKharuulakh('Анхаар', 'Багц задлах тоог оруулна уу!');
    const { baarKodniiKhoch, salbariinKhoch } = songogdsonBagts;
    uildel(
      toonuud.map(({ aguulakhiinKhoch, too }) => ({
        baarKodniiKhoch,
        aguulakhiinKhoch,
        too: tooBolgokh(too),
        salbariinKhoch,
      })),
    );
  }

  return (
    <Dialog
      kharuulakh
      garchig={songogdsonBagts.baarKodniiNer}
      khaakhTovch={khaakh}
      uildluud={<DialogTovch ner="Задлах" ungu={UNGU.ulaan} darakh={bagtsZadlaya} />}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ flexGrow: 0, flexShrink: 1, maxHeight: height / 2 }}
      >
        {aguulakhuud.map((aguulakh) => (
          <View key={aguulakh.aguulakhiinKhoch} style={styles.mur}>
            <View style={{ flex: 1 }}>
              <WEMText text={aguulakh.aguulakhiinKhoch} style={{ fontSize: USEG.dund }} />
              <WEMText text={`Үлдэгдэл: ${formatNumber(aguulakh.uldegdel ?? 0)}`} style={styles.uldegdel} />
            </View>
            <UtgaOruulakhText
              talbar={{
                ner: aguulakh.aguulakhiinKhoch,
                khoch: 'zadlakhToo',
                turul: 'Too',
                utga: toonuud.find((mur) => mur.aguulakhiinKhoch === aguulakh.aguulakhiinKhoch)?.too ?? '0',
              }}
              garchigKharuulakh={false}
              utgaUgukh={(_, text) => utgaUurchlukh(aguulakh, text)}
              style={{ width: 120 }}
              styleTextInput={{ textAlign: 'right', ...TOO_TEGSHLEKH }}
            />
          </View>
        ))}
      </ScrollView>
      <View style={styles.zuraas} />
      <MurniiKhoyorBagana zuunGarchig="Нийт задлах тоо" baruunGarchig={formatNumber(niitToo)} />
      <MurniiKhoyorBagana
        zuunGarchig="Багцын үлдэгдэл"
        baruunGarchig={formatNumber(songogdsonBagts.bolomjitUldegdel ?? 0)}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2, paddingVertical: ZAI.x1 },
  uldegdel: { fontSize: USEG.baga, color: UNGU.textSaaral },
  zuraas: { height: 1, marginVertical: ZAI.x2, backgroundColor: UNGU.zuraas },
});
