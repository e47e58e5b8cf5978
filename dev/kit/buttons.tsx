/*
 * Shows a set of pressable controls, each group inside its own Specimen, with local state behind
 * the ones that react. A control takes its current value from state and reports a press through a
 * callback; the callback sets the state and the next render shows the result. The controls given
 * an empty handler or none are there for their looks alone. Nothing is stored outside the
 * component, so a remount brings back the initial values.
 */
import AntDesign from '@expo/vector-icons/AntDesign';
import { useState } from 'react';
import { View } from 'react-native';
import {
  BulangiinCheck,
  iconTurluurKharuulakh,
  Khairtsag,
  RadioTovch,
  SoligddogIconFunc,
  Tovch,
  TovchTootoi,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Specimen } from './specimen';

/**
 * khoch serves both as the React key and as the value compared with the chosen payment, so it has
 * to be unique. The array order is the order on screen.
 */
const PAYMENTS = [
  { khoch: 1, ner: 'Бэлэн' },
  { khoch: 2, ner: 'Зээл' },
  { khoch: 3, ner: 'Дансаар шилжүүлэх' },
];

export default function Buttons() {
  // Counts presses of the first Tovch only. The handler adds to the value its render saw, so two
  // calls from the same render would raise the count by one, not two.
  const [taps, setTaps] = useState(0);
  // Starts ticked. The handler ignores whatever BulangiinCheck passes and flips the value of the
  // current render.
  const [checked, setChecked] = useState(true);
  // Keeps the khoch of the chosen option, not the option itself. Each row works out songogdson by
  // comparison, so one row at a time is selected: with payment at 3 the three rows get false,
  // false and true.
  const [payment, setPayment] = useState(1);
  // Shared by the three SoligddogIconFunc controls, so pressing one of them switches all three,
  // and their active and inactive icons can be compared side by side.
  const [on, setOn] = useState(false);
  const flip = () => setOn(!on);
  return (
    <>
      <Specimen name="Tovch">
        <Tovch tovchniiNer="Хадгалах" tovchDarakh={() => setTaps(taps + 1)} />
        <WEMText text={`Дарсан: ${taps}`} style={{ textAlign: 'center' }} />
        <Tovch
          tovchniiNer="Үргэлжлүүлэх"
          tailbar="12 бараа сонгосон"
          baruunZurag={{}}
          tovchDarakh={() => {}}
        />
        <Tovch suudergui tovchniiNer="Сүүдэргүй" tovchDarakh={() => {}} />
      </Specimen>
      <Specimen name="TovchTootoi">
        <TovchTootoi
          khairtsagniiUngu="#c8e6c9"
          zuragniiNer="shoppingcart"
          zuragniiUngu="#2e7d32"
          garchig="Сагс"
          ugugdul={128}
          style={{ position: 'relative', marginBottom: 8 }}
        />
        <TovchTootoi
          khairtsagniiUngu="#e6c8c8"
          iconTurul="Feather"
          zuragniiNer="x-circle"
          zuragniiUngu="#b22b2b"
          garchig="Цуцлах"
          ugugdul={0}
          style={{ position: 'relative', marginBottom: 8 }}
        />
        <TovchTootoi
          khairtsagniiUngu="#e0e0e0"
          iconTurul="FontAwesome5"
          zuragniiNer="truck"
          garchig="Ачилт батлах"
          style={{ position: 'relative' }}
        />
      </Specimen>
      <Specimen name="BulangiinCheck">
        <Khairtsag style={{ minHeight: 64, paddingLeft: 50, alignItems: 'center' }}>
          <BulangiinCheck ugugdul={null} songogdsonEsekh={checked} songokh={() => setChecked(!checked)} />
          <WEMText text="ЗХ-000451 Хишиг дэлгүүр" />
        </Khairtsag>
      </Specimen>
      <Specimen name="RadioTovch">
        {PAYMENTS.map((option) => (
          <RadioTovch
            key={option.khoch}
            ugugdul={{ ...option, songogdson: option.khoch === payment }}
            radioButtonUurchlukh={({ khoch }) => setPayment(khoch)}
            zuunKhairtsag={{ flex: 0.2 }}
            baruunKhairtsag={{ flex: 0.8 }}
          />
        ))}
      </Specimen>
      <Specimen name="SoligddogIconFunc">
        <View style={{ flexDirection: 'row' }}>
          <SoligddogIconFunc idevkhteiTuluv={on} tuluvSolikh={flip} />
          <SoligddogIconFunc idevkhteiTuluv={on} tuluvSolikh={flip} garchig="Зочилсон" />
          <SoligddogIconFunc
            idevkhteiTuluv={on}
            tuluvSolikh={flip}
            garchig="garchiggui"
            accessibilityLabel="Эрэмбэлэх"
            idevkhteiIcon={<AntDesign name="sort-ascending" size={28} color="#027aff" />}
            idevkhguiIcon={<AntDesign name="sort-descending" size={28} color="#808080" />}
          />
        </View>
      </Specimen>
      <Specimen name="iconTurluurKharuulakh">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 14 }}>
          {iconTurluurKharuulakh(null, 'arrowright')}
          {iconTurluurKharuulakh('FontAwesome5', 'truck')}
          {iconTurluurKharuulakh('FontAwesome', 'money')}
          {iconTurluurKharuulakh('Feather', 'package', '#2680eb')}
          {iconTurluurKharuulakh('Ionicons', 'people', '#219126')}
          {iconTurluurKharuulakh('MaterialIcons', 'store', '#b22b2b')}
          {iconTurluurKharuulakh('MaterialCommunityIcons', 'warehouse', '#505050')}
          {iconTurluurKharuulakh('Fontisto', 'calendar', '#951136')}
        </View>
      </Specimen>
    </>
  );
}
