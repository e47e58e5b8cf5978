/*
 * Draws a touchable card with a customer, or a title in his place, above the balance. It keeps no
 * state: pressing it hands the row to `zadargaaAvya`, and the caller decides what opens.
 */
import { StyleSheet, View } from 'react-native';
import {
  formatNumber,
  Khairtsag,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';

/** What a customer owes. */
export interface AvlagiinMur {
  khariltsagchiinKhoch: string;
  khariltsagchiinNer?: string | null;
  /**
   * Can come as a number, as text or not at all, so it is turned into a number before it is
   * compared or formatted.
   */
  uldegdelDun?: number | string | null;
}

interface AvlagaBaragduulaltiinMedeeZagvarProps {
  ugugdul: AvlagiinMur;
  /** Opens the documents behind the balance. */
  zadargaaAvya: (ugugdul: AvlagiinMur) => void;
  /** In place of the customer. */
  garchig?: string;
  index?: number;
}

/** The card of an open receivable. */
export function AvlagaBaragduulaltiinMedeeZagvar({
  ugugdul,
  zadargaaAvya,
  garchig,
}: AvlagaBaragduulaltiinMedeeZagvarProps) {
  const { khariltsagchiinKhoch, khariltsagchiinNer, uldegdelDun } = ugugdul;
  // Missing, null, '' and '0' all become 0 and show the text for no balance; '1500' becomes 1500
  // and shows the amount. A negative balance shows its amount too, but the title is grey, since
  // its colour asks for more than 0.
  const dun = Number(uldegdelDun ?? 0);
  return (
    <Khairtsag isTouchable item={ugugdul} onPress={zadargaaAvya} style={styles.khairtsag}>
      <WEMText
        text={garchig ?? khochNerKharuulakhFunc(khariltsagchiinKhoch, khariltsagchiinNer)}
        style={{ color: dun > 0 ? UNGU.khochNer : '#606060' }}
      />
      <View style={styles.zuraas} />
      {dun === 0 ? (
        <WEMText text="Үлдэгдэлгүй" style={{ color: UNGU.textBudeg, textAlign: 'right' }} />
      ) : (
        <MurniiKhoyorBagana
          zuunGarchig="Үлдэгдэл:"
          zuunKhevShinj={{ flex: 0.3 }}
          baruunGarchig={`${formatNumber(dun)}₮`}
          baruunGarchigKhevShinj={{ fontSize: 20 }}
          baruunKhevShinj={{ flex: 0.7 }}
        />
      )}
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  khairtsag: { flexDirection: 'column' },
  zuraas: { height: StyleSheet.hairlineWidth, backgroundColor: '#cecece', marginVertical: ZAI.x2 },
});
