/*
 * Draws one vehicle as a card and hands it to mashindAchya when the card is tapped. The case
 * decides what the card shows: 'butsaalt' pales empty vehicles and adds the distance, 'khuselt'
 * shows delivery progress and the total amount, and the cases other than 'khuselt' show the driver
 * instead. The card keeps no state, so everything is worked out again from the row's data on each
 * render.
 */
import { StyleSheet, View } from 'react-native';
import { negEsekh, tooBolgokh, tooNemekh } from '#/goods_model/too';
import {
  formatNumber,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { type AchiltMedeelel, khetersenEsekh, khoosonEsekh } from '../achilt/achilt';
import {
  AchiltiinKhairtsag,
  BUDEG,
  Daats,
  ENGIIN_AR,
  JoloochiinMur,
  KHOOSON_AR,
  mashiniiNer,
  ONTSGOI_AR,
} from '../achilt/achiltiinKhairtsag';
import { achiltiinDugaar } from '../khairtsag/khelber';
import { type Tokhioldol, zaiText } from './durem';

/**
 * The list screen supplies this once for the whole list, and every row receives it as
 * undsenUildluud.
 */
export interface MashiniiUildluud {
  tokhioldol: Tokhioldol;
  mashindAchya: (mashin: AchiltMedeelel) => void;
}

const NOGOON = '#337a36';

/**
 * For a return, khetersenEsekh is asked before khoosonEsekh, so a vehicle that meets both gets
 * ONTSGOI_AR. In the other cases a known achaataiEsekh decides alone, and khetersenEsekh counts
 * only when that flag is null or undefined.
 */
function arUngu(mashin: AchiltMedeelel, butsaalt: boolean): string {
  const khetersen = khetersenEsekh(mashin);
  if (butsaalt) return khetersen ? ONTSGOI_AR : khoosonEsekh(mashin) ? KHOOSON_AR : ENGIIN_AR;
  return (mashin.achaataiEsekh == null ? khetersen : negEsekh(mashin.achaataiEsekh)) ? ONTSGOI_AR : ENGIIN_AR;
}

/** A vehicle to choose. Where a return is placed, empty ones pale and the way to the customer is shown. */
export function JagsaaltKharagdakhZagvar_mashiniiJagsaalt({
  ugugdul: mashin,
  undsenUildluud: { tokhioldol, mashindAchya },
}: JagsaaltiinMurProps<AchiltMedeelel, unknown, MashiniiUildluud>) {
  const khuselt = tokhioldol === 'khuselt';
  const butsaalt = tokhioldol === 'butsaalt';
  // Either false or a style object. React Native ignores false in a style, so the same value
  // serves as the style of the rows and as the condition for the title colour.
  const budeg = butsaalt && khoosonEsekh(mashin) && { color: BUDEG };
  const { niitZakhialga, khurgegdsen, amjiltguiZochlol } = mashin;
  // Finished means that delivered and failed visits together make up all orders: 12 orders with 10
  // delivered and 2 failed turn green, with 9 delivered and 2 failed they don't. Zero orders with
  // zero visits also counts as finished.
  const duussan = tooBolgokh(niitZakhialga) === tooNemekh(amjiltguiZochlol, khurgegdsen);
  // Null outside 'butsaalt', which leaves out the distance line at the end of the card.
  const zai = butsaalt ? zaiText(mashin.KhoorondiinZai) : null;
  // For 'khuselt' the order count gets its own view with the delivered count in brackets, such as
  // "12  (10)".
  return (
    <AchiltiinKhairtsag
      garchig={mashiniiNer(mashin)}
      garchigUngu={budeg ? BUDEG : undefined}
      khetersen={khetersenEsekh(mashin)}
      ar={arUngu(mashin, butsaalt)}
      songokh={() => mashindAchya(mashin)}
      dugaar={achiltiinDugaar(mashin.achiltiinKhoch)}
    >
      <MurniiKhoyorBagana
        zuunGarchig="Түгээгч"
        zuunGarchigKhevShinj={budeg}
        baruunGarchig={khochNerKharuulakhFunc(mashin.tugeegchiinKhoch, mashin.tugeegchiinNer)}
        baruunGarchigKhevShinj={budeg}
      />
      <Daats achaa={mashin.niitJin} daats={mashin.jin} khoosonBudeg={butsaalt} />
      <MurniiKhoyorBagana
        zuunGarchig="Нийт захиалга"
        zuunGarchigKhevShinj={budeg}
        baruunGarchig={niitZakhialga ?? ''}
        baruunGarchigKhevShinj={budeg}
        baruunGarchigZagvar={
          khuselt ? (
            <View style={{ flexDirection: 'row' }}>
              <WEMText text={niitZakhialga ?? ''} style={[styles.too, duussan && { color: NOGOON }]} />
              <WEMText text={`  (${khurgegdsen ?? ''})`} style={styles.khurgegdsen} />
            </View>
          ) : undefined
        }
      />
      {khuselt ? (
        <MurniiKhoyorBagana zuunGarchig="Нийт дүн" baruunGarchig={formatNumber(mashin.niitDun)} />
      ) : (
        <JoloochiinMur jolooch={mashin.jolooch} khevShinj={budeg} />
      )}
      {zai && <WEMText text={zai} style={styles.zai} />}
    </AchiltiinKhairtsag>
  );
}

const styles = StyleSheet.create({
  too: { fontSize: USEG.dund },
  khurgegdsen: { fontSize: USEG.dund, fontWeight: 'bold', color: NOGOON },
  zai: { fontSize: USEG.jijig, color: UNGU.textSaaral, textAlign: 'right' },
});
