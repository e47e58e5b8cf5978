/*
 * Lays out the card around a document line from figures already worked out elsewhere, adding stock
 * or the return price under the name, the quantity in the corner and the price row above the
 * strips. The une field steers it: a return shows its price and amount under the name, an ordinary
 * line has them below the separator, and a hidden price leaves a label in their place. The one
 * piece of state is the tick, which changes the look of the card and is not passed to the parent.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Baraa } from '#/goods_model/turul';
import {
  BulangiinCheck,
  formatNumber,
  UldegdelKharakhZagvar,
  UniinMedeelelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { MuriinKhuree, MuriinZuraas } from '../muriinKhuree';
import { UurchilsunUne } from '../uurchilsunUne';
import { BaraaniiTooKharuulakh } from '../zuraas';
import { type BarimtiinMuriinKharagdats, checklekhEsekh, khurgekhEsekh } from './durem';

interface BarimtiinMuriinKhureeProps extends Pick<ComponentProps<typeof MuriinKhuree>, 'zurag' | 'iconuud'> {
  ugugdul: Baraa;
  turuliinKhoch: string;
  /**
   * Expected to be worked out from the same line and type code as the two props above; the card
   * combines them without checking.
   */
  kharagdats: BarimtiinMuriinKharagdats;
  /** Without it the card takes no taps. */
  darakh?: () => void;
  /** A tap on the unit price of returned goods. */
  uneDarakh: () => void;
  /** The strips below the price. */
  children: ReactNode;
}

/** The card of a document line: stock, price, quantity and the box in which lines are ticked off. */
export function BarimtiinMuriinKhuree({
  ugugdul: baraa,
  turuliinKhoch,
  zurag,
  iconuud,
  kharagdats: { too, dun, une, uurchilsunUne, uldegdel, tooniiUngu, ankhniiToo },
  darakh,
  uneDarakh,
  children,
}: BarimtiinMuriinKhureeProps) {
  // Kept in this component alone, so the tick is lost when the card unmounts.
  const [shalgasan, setShalgasan] = useState(false);
  const checktei = checklekhEsekh(turuliinKhoch);
  // Compared with null and not tested for truth, so an amount of 0 is still printed as 0₮.
  const dunZagvar = dun !== null && <WEMText text={`${formatNumber(dun)}₮`} style={styles.dun} />;

  // Later styles override earlier ones: ticking turns the purple border green, and since shalgasan
  // sets no width it needs the width of 1 from khureetei, which a line with a tick box always has.
  // The red border appears when dutuuEsekh is set.
  return (
    <MuriinKhuree
      ugugdul={baraa}
      turuliinKhoch={turuliinKhoch}
      zurag={zurag}
      darakh={darakh}
      style={[
        (khurgekhEsekh(turuliinKhoch) || checktei) && styles.khureetei,
        ankhniiToo?.dutuuEsekh && { borderWidth: 1, borderColor: 'red' },
        shalgasan && styles.shalgasan,
      ]}
      iconuud={iconuud}
      zuunBulanEsekh={checktei}
      nerniiDoor={
        une === 'butsaalt' ? (
          <View style={styles.butsaaltiinUne}>
            <UurchilsunUne negjUne={baraa.negjUne} uurchilsunUne={uurchilsunUne} darakh={uneDarakh} />
            {dunZagvar}
          </View>
        ) : (
          uldegdel && (
            <>
              <UldegdelKharakhZagvar uldegdel={`Үлдэгдэл: ${uldegdel.uldegdel}`} />
              {uldegdel.bolomjit !== null && (
                <UldegdelKharakhZagvar uldegdel={`Боломжит үлд: ${uldegdel.bolomjit}`} />
              )}
            </>
          )
        )
      }
      bulan={
        <>
          <BaraaniiTooKharuulakh
            too={too}
            tooKhairtsagUngu={tooniiUngu}
            ankhniiToo={ankhniiToo?.too}
            ankhniiTooUngu={ankhniiToo?.dutuuEsekh ? 'red' : UNGU.textBudeg}
          />
          {checktei && (
            <BulangiinCheck
              ugugdul={baraa}
              songogdsonEsekh={shalgasan}
              songokh={() => setShalgasan((umnukh) => !umnukh)}
            />
          )}
        </>
      }
    >
      {une !== 'butsaalt' && <MuriinZuraas />}
      {une === 'nuutsalsan' && <WEMText text="Өртөг" style={styles.urtug} />}
      {une === 'engiin' && (
        <View style={styles.uniinMur}>
          <UniinMedeelelKharakhZagvar ugugdul={baraa} khairtsagKhevShinj={styles.une} />
          {dunZagvar}
        </View>
      )}
      {children}
    </MuriinKhuree>
  );
}

const styles = StyleSheet.create({
  khureetei: { borderWidth: 1, borderColor: '#833ab4' },
  shalgasan: { borderColor: 'green', backgroundColor: '#38ef7d24' },
  urtug: { fontSize: USEG.baga, color: 'red', textTransform: 'uppercase' },
  uniinMur: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  une: { flex: undefined, paddingLeft: 0 },
  dun: { fontSize: USEG.dund, textAlign: 'right', flexShrink: 1, ...TOO_TEGSHLEKH },
  butsaaltiinUne: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
