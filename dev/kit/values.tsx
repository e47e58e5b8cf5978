/*
 * Shows the small building blocks that display names, prices, stock, quantities and pairs of
 * labels. Three sample goods run through the same card layout, each paired by position with an
 * editable quantity. The remaining specimens are given fixed texts, apart from one row that
 * changes when it is pressed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  BaganiiKhoyorMur,
  Khairtsag,
  KhochNerKharakhZagvar,
  KhochNerKharuulakhZagvar,
  MurniiKhoyorBagana,
  TooOruulakhDuguiZagvar,
  UldegdelKharakhZagvar,
  UniinMedeelelKharakhZagvar,
} from '#/khuudas/bureldekhuunKheseg';
import { Specimen } from './specimen';

/**
 * Covers three price cases: a plain price with a note, a discounted price with a fraction beside a
 * long name, and a price of -1. 112500.5 is half a unit above 125000 less 10%, so the decimals
 * have to be shown. The barcodes serve as React keys and must differ.
 */
const GOODS = [
  {
    baarKodniiKhoch: '2000000100017',
    baarKodniiNer: 'Сүү 1л',
    negjUne: 3200,
    tailbar: 'Хөргөлттэй хадгална',
  },
  {
    baarKodniiKhoch: '2000000100024',
    baarKodniiNer: 'Цагаан будаа дээд зэрэг 25кг шуудайтай',
    negjUne: 125000,
    khyamdarsanUne: 112500.5,
  },
  { baarKodniiKhoch: '2000000100031', baarKodniiNer: 'Гурил 1-р зэрэг', negjUne: -1 },
];

/**
 * The sample amounts fit together: 113,636.36 is one eleventh of 1,250,000, the tax contained in a
 * total that includes 10%.
 */
export default function Values() {
  // One text for each entry of GOODS, matched by index, so a new sample needs a quantity here too.
  // They are strings because the field edits text, and an empty field is '' and not 0. A change
  // copies the array: typing 7 in the second card gives '12', '7', '1250'.
  const [quantities, setQuantities] = useState(['12', '', '1250']);
  // Set by the underlined value and not reset, so the text stays changed until the section is
  // mounted again.
  const [pressed, setPressed] = useState(false);
  return (
    <>
      <Specimen name="KhochNerKharakhZagvar, UniinMedeelelKharakhZagvar, UldegdelKharakhZagvar, TooOruulakhDuguiZagvar">
        {GOODS.map((goods, i) => (
          <Khairtsag key={goods.baarKodniiKhoch}>
            <View style={{ flex: 1 }}>
              <View style={{ flexDirection: 'row' }}>
                <KhochNerKharakhZagvar ugugdul={goods} />
              </View>
              <View style={{ flexDirection: 'row' }}>
                <UniinMedeelelKharakhZagvar ugugdul={goods} />
              </View>
            </View>
            <View style={{ alignItems: 'center', justifyContent: 'center' }}>
              <TooOruulakhDuguiZagvar
                toonUtga={quantities[i]}
                onChangeText={(text) => setQuantities(quantities.map((q, j) => (j === i ? text : q)))}
                accessibilityLabel={`Тоо ${i + 1}`}
              />
              <UldegdelKharakhZagvar uldegdel="1,250" />
            </View>
          </Khairtsag>
        ))}
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <TooOruulakhDuguiZagvar toonUtga="5" editable={false} tsagiragniiUngu="#cecece" />
          <TooOruulakhDuguiZagvar toonUtga="99" toonUtgaKhevShinj={{ color: '#ff2d2d' }} />
        </View>
      </Specimen>
      <Specimen name="KhochNerKharuulakhZagvar">
        <KhochNerKharuulakhZagvar khoch="ХА-00125" ner="Хишиг дэлгүүр 3-р салбар" />
        <KhochNerKharuulakhZagvar khoch="Төв агуулах" ner="Төв агуулах" />
      </Specimen>
      <Specimen name="MurniiKhoyorBagana">
        <MurniiKhoyorBagana zuunGarchig="Нийт дүн" baruunGarchig="1,250,000₮" />
        <MurniiKhoyorBagana zuunGarchig="НӨАТ" baruunGarchig="113,636.36₮" />
        <MurniiKhoyorBagana
          zuunGarchig="Урамшууллын бараа"
          baruunGarchig={pressed ? 'Дарагдлаа' : '3'}
          baruunGarchigKhevShinj={{ textDecorationLine: 'underline', color: '#027aff' }}
          baruunTovch={() => setPressed(true)}
        />
        <MurniiKhoyorBagana
          zuunGarchig="Хаяг"
          zuunKhevShinj={{ flex: 0.3 }}
          baruunKhevShinj={{ flex: 0.7 }}
          baruunGarchig="Улаанбаатар, Баянгол дүүрэг, 5-р хороо, Энхтайвны өргөн чөлөө 17"
          zuunZurag={{ turul: 'Feather', ner: 'map-pin', khemjee: 16 }}
        />
        <MurniiKhoyorBagana zuunGarchig="Заавал" zuunGarchigZaavalBuglukhEsekh baruunGarchig="Тийм" />
      </Specimen>
      <Specimen name="BaganiiKhoyorMur">
        <View style={{ flexDirection: 'row', gap: 8 }}>
          {['#219126', '#b22b2b', '#2680eb'].map((color) => (
            <Khairtsag key={color} style={{ flex: 1 }}>
              <BaganiiKhoyorMur
                deedGarchig="Ажилласан"
                doodGarchig="7.5 цаг"
                deedGarchigKhevShinj={{ fontSize: 14 }}
                doodGarchigKhevShinj={{ color }}
              />
            </Khairtsag>
          ))}
        </View>
      </Specimen>
    </>
  );
}
