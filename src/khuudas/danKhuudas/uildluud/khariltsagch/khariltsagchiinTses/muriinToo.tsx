import { StyleSheet, View } from 'react-native';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Icon, type IconMedeelel } from '#/khuudas/bureldekhuunKheseg/icon';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { MuriinToo } from './durem';

const TULUVIIN_ICON = {
  tsutsalsan: { turul: 'MaterialCommunityIcons', ner: 'arrow-u-left-top', ungu: '#505050', khemjee: 25 },
  bieleegui: { turul: 'Feather', ner: 'alert-circle', ungu: UNGU.ulaan, khemjee: 25 },
  bielsen: { turul: 'FontAwesome', ner: 'star', ungu: '#F39C12', khemjee: 25 },
} satisfies Record<string, Required<IconMedeelel>>;
const TULUVIIN_NER = { tsutsalsan: 'Цуцалсан', bieleegui: 'Биелээгүй', bielsen: 'Биелсэн' };

/** How many documents stand behind a row, and how far they are. */
export function MuriinTooZagvar({ too }: { too: MuriinToo }) {
  if (too.turul === 'icon')
    return (
      <View accessibilityRole="image" accessibilityLabel={TULUVIIN_NER[too.tuluv]}>
        <Icon {...TULUVIIN_ICON[too.tuluv]} />
      </View>
    );
  if (too.turul === 'too')
    return (
      <WEMText
        text={too.too}
        style={[styles.too, { color: too.ungu, fontSize: too.khemjee, fontWeight: '500' }]}
      />
    );
  return (
    <View style={{ alignItems: 'flex-end' }}>
      <View style={styles.yavts}>
        <WEMText text={too.niit} style={[styles.too, { color: UNGU.textBudeg, fontSize: 20 }]} />
        <Icon turul="Feather" ner="arrow-right" ungu={UNGU.textBudeg} khemjee={16} />
        <WEMText text={too.khiigdsen} style={[styles.too, { color: '#ffc107', fontSize: 25 }]} />
      </View>
      {too.tsutsalsan > 0 && <WEMText text={`Цуцалсан: ${too.tsutsalsan}`} style={styles.tsutsalsan} />}
    </View>
  );
}

const styles = StyleSheet.create({
  too: { ...TOO_TEGSHLEKH },
  yavts: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x1 },
  tsutsalsan: { fontSize: USEG.jijig, fontStyle: 'italic', color: '#03a9f4' },
});
