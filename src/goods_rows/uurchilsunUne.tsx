/*
 * Draws a unit price as a tappable field and, once the user has changed it, the old price, a
 * picture and the new price side by side.
 */
import { StyleSheet } from 'react-native';
import type { Too } from '#/goods_model/turul';
import { formatNumber, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { MuriinZurag } from '#/zurag/muriinZurag';

interface UurchilsunUneProps {
  /**
   * Missing is shown as 0₮, and -1 as the text for a price that is not set.
   */
  negjUne?: Too | null;
  /** What the user made of it. */
  uurchilsunUne: Too | null;
  darakh: () => void;
}

/** A unit price that a tap changes; after a change the old one and the new one. */
export function UurchilsunUne({ negjUne, uurchilsunUne, darakh }: UurchilsunUneProps) {
  // Only null means unchanged, so a new price of 0 still appears as 0₮ beside the old one. The
  // underlined style moves to whichever price now applies.
  return (
    <Darakh onPress={darakh} style={styles.une}>
      <WEMText text={uneText(negjUne)} style={uurchilsunUne === null ? styles.odoogin : styles.khuuchin} />
      {uurchilsunUne !== null && (
        <>
          <MuriinZurag ner="sum" khemjee={18} />
          <WEMText text={uneText(uurchilsunUne)} style={styles.odoogin} />
        </>
      )}
    </Darakh>
  );
}

/**
 * `Number` lets a -1 held as text match too; undefined becomes NaN, fails the comparison and falls
 * through to 0.
 */
export const uneText = (une?: Too | null): string =>
  Number(une) === -1 ? 'Үнэ тохируулаагүй' : `${formatNumber(une ?? 0)}₮`;

const styles = StyleSheet.create({
  une: {
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: ZAI.x1,
  },
  odoogin: {
    fontSize: USEG.undsen,
    fontWeight: 'bold',
    color: '#4693ee',
    textDecorationLine: 'underline',
    ...TOO_TEGSHLEKH,
  },
  khuuchin: { fontSize: USEG.dund, color: UNGU.khochNer, ...TOO_TEGSHLEKH },
});
