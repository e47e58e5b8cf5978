/*
 * Draws the customer's registration as rows of label and value, with the photo in the top left
 * corner when there is one. The rows come ready from `kharakhMurnuud`, and the button below only
 * flips whether the short or the full form is asked for. The photo lies outside the layout flow,
 * so the frame's height and the indent of the rows beside it are worked out from the photo's size.
 */
import Feather from '@expo/vector-icons/Feather';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WEMText, ZuragKharuulakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { type Delgerengui, kharakhMurnuud } from './durem';

/**
 * Width and height of the photo. The frame's least height adds the padding above and below it, so
 * a short list can't leave the photo hanging over the edge.
 */
const ZURGIIN_KHEMJEE = 100;
/** The first fields stand beside the photo. */
const ZURGIIN_KHAJUUD = ['khoch', 'ner', 'burtgeliinDugaar'];

interface BurtgelProps {
  delgerengui: Delgerengui;
  /**
   * Null while there is no photo: the rows then start at the left edge and the frame is as high as
   * they are.
   */
  zurag: string | null;
}

/** How the customer is registered: in short, or all of it. */
export function Burtgel({ delgerengui, zurag }: BurtgelProps) {
  const [delgesenEsekh, setDelgesenEsekh] = useState(false);
  return (
    <View>
      <View style={[styles.khuree, zurag && { minHeight: ZURGIIN_KHEMJEE + 2 * ZAI.x2 }]}>
        {kharakhMurnuud(delgerengui, delgesenEsekh).map(({ khoch, ner, utga }) => (
          <View
            key={khoch}
            style={[
              styles.mur,
              zurag && ZURGIIN_KHAJUUD.includes(khoch) && { marginLeft: ZURGIIN_KHEMJEE + ZAI.x2 },
            ]}
          >
            <WEMText text={`${ner}:`} style={styles.shoshgo} />
            <WEMText text={utga} style={styles.utga} />
          </View>
        ))}
        {zurag && (
          <View style={styles.zurag}>
            <ZuragKharuulakhZagvar
              zurag={zurag}
              zurgiinTurul="base64"
              garaasUrgun={ZURGIIN_KHEMJEE}
              garaasUndur={ZURGIIN_KHEMJEE}
            />
          </View>
        )}
      </View>
      <Darakh
        accessibilityLabel={delgesenEsekh ? 'Хураах' : 'Дэлгэх'}
        onPress={() => setDelgesenEsekh(!delgesenEsekh)}
        style={styles.delgekh}
      >
        <Feather name={delgesenEsekh ? 'chevron-up' : 'chevron-down'} size={26} color={UNGU.textSaaral} />
      </Darakh>
    </View>
  );
}

/**
 * `zurag` is placed absolutely at the same distance as the frame's padding, which puts it level
 * with the first row. It takes no room itself.
 */
const styles = StyleSheet.create({
  khuree: {
    padding: ZAI.x2,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderTopLeftRadius: BULAN.dund,
    borderTopRightRadius: BULAN.dund,
  },
  mur: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ZAI.x2, paddingVertical: ZAI.x1 },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  utga: { flexShrink: 1, fontSize: USEG.dund },
  zurag: { position: 'absolute', left: ZAI.x2, top: ZAI.x2 },
  delgekh: {
    minHeight: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.tsonkhniiAr,
    borderBottomLeftRadius: BULAN.dund,
    borderBottomRightRadius: BULAN.dund,
  },
});
