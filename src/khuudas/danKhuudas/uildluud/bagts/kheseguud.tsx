/** The blocks that every bundle screen shows. They hold no state of their own. */
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View } from 'react-native';
import type { Too } from '#/goods_model/turul';
import { formatNumber, MurniiKhoyorBagana, UtgaOruulakhText, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import {
  BULAN,
  KHURELTSEKH_KHEMJEE,
  TOO_TEGSHLEKH,
  UNGU,
  USEG,
  ZAI,
} from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Bagts } from './useBagts';

/**
 * What the summary reads of a bundle. Fields may be absent or null, so a bundle still being put
 * together fits as well as a stored one.
 */
export interface BagtsiinMedeelelProps {
  songogdsonBagts: {
    baraaniiAngilliinKhoch?: string | null;
    baraaniiBulgiinKhoch?: string | null;
    jin?: Too | null;
    ezlekhuun?: Too | null;
    bolomjitUldegdel?: Too | null;
  };
  /** "kharakh" shows the stock. */
  ajillakhGorim: 'kheviin' | 'zasakh' | 'kharakh';
}

/**
 * Two columns, category and group on the left and measures on the right. "kheviin" and "zasakh"
 * look the same here; only "kharakh" adds a row. Measures are shown as given, so a screen can pass
 * the typed text and the summary follows the typing.
 */
export function BagtsiinMedeelelKharuulakhZagvar({ songogdsonBagts, ajillakhGorim }: BagtsiinMedeelelProps) {
  return (
    <View style={styles.medeelel}>
      <View style={{ flex: 1 }}>
        <Mur ner="Ангилал" utga={songogdsonBagts.baraaniiAngilliinKhoch} />
        <Mur ner="Бүлэг" utga={songogdsonBagts.baraaniiBulgiinKhoch} />
      </View>
      <View style={{ flex: 1 }}>
        <Mur ner="Жин" utga={songogdsonBagts.jin} />
        <Mur ner="Эзлэхүүн" utga={songogdsonBagts.ezlekhuun} />
        {ajillakhGorim === 'kharakh' && <Mur ner="Үлдэгдэл" utga={songogdsonBagts.bolomjitUldegdel} />}
      </View>
    </View>
  );
}

/**
 * The value column has flex 1 and so takes the width that the label leaves. A missing value is
 * passed on as it is.
 */
const Mur = ({ ner, utga }: { ner: string; utga?: Too | null }) => (
  <MurniiKhoyorBagana
    zuunGarchig={ner}
    zuunKhevShinj={{ flex: undefined }}
    zuunGarchigKhevShinj={styles.ner}
    baruunGarchig={utga}
    baruunKhevShinj={{ flex: 1 }}
    baruunGarchigKhevShinj={{ fontSize: USEG.baga }}
    khairtsagKhevShinj={{ gap: ZAI.x2, paddingVertical: 2 }}
  />
);

/**
 * Takes the whole result of useBagts, so the blocks of a screen read and change the same state.
 */
interface UniinProps {
  bagts: Bagts;
  zasakhEsekh: boolean;
}

/**
 * Serves as the visible label and as the name of the field, whose own title is switched off.
 */
const KHUDALDAKH_UNE = 'Худалдах үнэ';

/**
 * Typed text goes to uneUurchlukh, which keeps the former price when the text is not accepted. A
 * new price makes useBagts spread it again. The number in brackets is the amount at list prices
 * and doesn't move with the typing: goods of 900 sold at 800 still show 900 there.
 */
export function KhudaldakhUniinZagvar({ bagts, zasakhEsekh }: UniinProps) {
  return (
    <View style={styles.une}>
      <WEMText text={KHUDALDAKH_UNE} style={styles.ner} />
      <UtgaOruulakhText
        talbar={{ ner: KHUDALDAKH_UNE, utga: bagts.khudaldakhune, zaavalBuglukhEsekh: true, turul: 'Too' }}
        garchigKharuulakh={false}
        iconKharuulakh={zasakhEsekh}
        zasakhEsekh={zasakhEsekh}
        utgaUgukh={(_, text) => bagts.uneUurchlukh(text)}
        style={{ flex: 1 }}
        styleTextInput={styles.uniiinUtga}
      />
      <View style={{ alignItems: 'flex-end' }}>
        <WEMText text={`(${formatNumber(bagts.undsenDun)})`} style={styles.dun} />
        <WEMText text="Үндсэн дүн" style={styles.tailbar} />
      </View>
    </View>
  );
}

/** Green once the prices of the goods add up to the price of the bundle. */
export function NemekhKhasakhDungiinMedeelelZagvar({
  zuruu: { nemekhEsekh, tarkhaakh, tarkhsan, tentsuuEsekh },
}: Pick<Bagts, 'zuruu'>) {
  // The flag compares two texts of two decimals, so 100.00 against 99.99 is red. It is the same
  // flag that uneTentsuuEsekh answers with before an order.
  const ungu = { color: tentsuuEsekh ? UNGU.todNogoon : UNGU.ulaan };
  // The upper line of words depends on the direction: a price above the amount of the goods is to
  // be added, a lower one taken off. Equal amounts count as taking off and show 0.00.
  return (
    <View style={styles.zuruu}>
      <WEMText text={`${nemekhEsekh ? 'Нэмэх дүн' : 'Хасах дүн'}: ${tarkhaakh}`} style={[styles.dun, ungu]} />
      <WEMText
        text={`${nemekhEsekh ? 'Нэмсэн дүн' : 'Хассан дүн'}: ${tarkhsan}`}
        style={[styles.dun, ungu]}
      />
    </View>
  );
}

const AVAKH_AGUULAKHAAS = 'Тухайн багцад орсон бараануудыг хүлээн авах агуулахаас гаргана.';

/**
 * The choice lives in useBagts and starts as ticked. In the order it becomes 1 or 0, where 0 means
 * that the goods come from the warehouses named on their own lines.
 */
export function AvakhAguulakhaasGargakhEsekhSongolt({
  bagts: { avakhAguulakhaasEsekh, setAvakhAguulakhaasEsekh },
}: Pick<UniinProps, 'bagts'>) {
  // Only the box reacts to a press, not the sentence beside it. The icon has no text, so the box
  // carries the sentence as its label for screen readers.
  return (
    <View style={styles.songolt}>
      <Darakh
        accessibilityRole="checkbox"
        accessibilityLabel={AVAKH_AGUULAKHAAS}
        aria-checked={avakhAguulakhaasEsekh}
        onPress={() => setAvakhAguulakhaasEsekh(!avakhAguulakhaasEsekh)}
        style={styles.check}
      >
        <Feather
          name={avakhAguulakhaasEsekh ? 'check-square' : 'square'}
          size={26}
          color={avakhAguulakhaasEsekh ? UNGU.todNogoon : UNGU.textSaaral}
        />
      </Darakh>
      <WEMText text={AVAKH_AGUULAKHAAS} style={{ flex: 1, fontSize: USEG.baga }} />
    </View>
  );
}

/**
 * The check style sizes the box by KHURELTSEKH_KHEMJEE, so the area to press doesn't depend on the
 * size of the icon.
 */
const styles = StyleSheet.create({
  medeelel: { flexDirection: 'row', gap: ZAI.x4 },
  ner: { fontSize: USEG.baga, color: UNGU.textSaaral },
  une: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  uniiinUtga: { textAlign: 'right', fontWeight: 'bold', ...TOO_TEGSHLEKH },
  dun: { fontSize: USEG.baga, ...TOO_TEGSHLEKH },
  tailbar: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  zuruu: { flexDirection: 'row', justifyContent: 'space-between', gap: ZAI.x2, paddingTop: ZAI.x1 },
  songolt: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: ZAI.x2,
    paddingRight: ZAI.x2,
    borderRadius: BULAN.dund,
    backgroundColor: '#fff3e2',
  },
  check: {
    width: KHURELTSEKH_KHEMJEE,
    minHeight: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
