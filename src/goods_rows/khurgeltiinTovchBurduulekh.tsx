/*
 * Draws what khurgeltiinTovchnuud decides for a delivered line, package or band: a button to
 * reduce the quantity or the figures of a reduction already made, and beside it a button for
 * allocation. Nothing is decided or stored here; a press only reports the name of an action to the
 * caller. The last function wraps this for callers with positional arguments, and returns the same
 * item, package and band to their callback along with the action.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Baraa, KhugatsaataiMushgult, KhuvaarilsanMur, Savlagaa, Too } from '#/goods_model/turul';
import { formatNumber, iconTurluurKharuulakh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, KHURELTSEKH_KHEMJEE, TOO_TEGSHLEKH, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { MuriinZurag } from '#/zurag/muriinZurag';
import { DuguiTovch } from './duguiTovch';
import { type KhurgeltiinAsuult, type KhurgeltiinTovchnuud, khurgeltiinTovchnuud } from './khurgeltiinTovch';
import { TUGELTIIN_TOVCH } from './tovchBurduulekh';

/**
 * Both the reduce button and the figures of a finished reduction send tooBuuruulakh, so the
 * receiver has to handle a record that is already reduced.
 */
type KhurgeltiinUildel = 'tooBuuruulakh' | 'duusakhOgnooSongokh';

/**
 * Either quantity may be null, and is then drawn as 0.
 */
interface BuuruulsanTooProps {
  ankhniiToo: Too | null;
  too: Too | null;
  darakh: () => void;
}

/** A quantity that was reduced: the first one, an arrow, what is left. A tap shows the reasons. */
export function BuuruulsanToo({ ankhniiToo, too, darakh }: BuuruulsanTooProps) {
  return (
    <Darakh onPress={darakh} style={styles.buuruulsan}>
      <WEMText text={formatNumber(ankhniiToo ?? 0)} style={styles.ankhniiToo} />
      <MuriinZurag ner="ulaanSum" khemjee={18} />
      <WEMText text={formatNumber(too ?? 0)} style={styles.uldsenToo} />
    </Darakh>
  );
}

/**
 * Keyed by the state type, so a new state does not compile until it has a look. The last two
 * states have no temdeg and therefore no badge; kharakh borrows just the background of the
 * complete state, so viewing makes no claim about whether the allocation adds up.
 */
const KHUVAARILAKH_TOVCH: Record<
  NonNullable<KhurgeltiinTovchnuud['khuvaarilakh']>['tuluv'],
  { ar: string; temdeg?: string; ungu?: string }
> = {
  buglugdsun: TUGELTIIN_TOVCH.nogoon,
  buglugduugui: TUGELTIIN_TOVCH.ulaan,
  idevkhgui: { ar: '#cecece' },
  kharakh: { ar: TUGELTIIN_TOVCH.nogoon.ar },
};

/** The buttons of a delivering distributor, beside a line or one of its packages or bands. */
export function khurgeltiinTovchnuudZurya(
  asuult: KhurgeltiinAsuult,
  duudakh: (uildel: KhurgeltiinUildel) => void,
): ReactNode {
  const { buuruulakh, buuruulsan, khuvaarilakh } = khurgeltiinTovchnuud(asuult);
  // All three can be null at once, for instance for a whole line that was reduced and has no
  // allocation state. Returning null then spares the caller an empty row.
  if (!buuruulakh && !buuruulsan && !khuvaarilakh) return null;
  // Stays null when there is nothing to allocate. A look that is set therefore also proves that
  // khuvaarilakh is set, which the drawing below relies on.
  const khuvaarilakhTovch = khuvaarilakh && KHUVAARILAKH_TOVCH[khuvaarilakh.tuluv];
  // The reduce button and the reduced figures exclude each other, because buuruulakh is null as
  // soon as a reduction is found. A whole line has a null first quantity and gets the button
  // without a number, whereas a quantity of 0 is still drawn. The allocation button loses its
  // press handler only in the idevkhgui state; under kharakh it still opens, so the allocation can
  // be looked at.
  return (
    <View style={styles.mur}>
      {buuruulakh && (
        <>
          {buuruulakh.ankhniiToo !== null && (
            <WEMText text={formatNumber(buuruulakh.ankhniiToo)} style={styles.too} />
          )}
          <DuguiTovch
            uildel="tooBuuruulakh"
            ungu="#7979795c"
            khemjee={45}
            darakh={() => duudakh('tooBuuruulakh')}
          >
            {iconTurluurKharuulakh('FontAwesome5', 'cart-arrow-down', '#303030', 22)}
          </DuguiTovch>
        </>
      )}
      {buuruulsan && <BuuruulsanToo {...buuruulsan} darakh={() => duudakh('tooBuuruulakh')} />}
      {khuvaarilakhTovch && (
        <DuguiTovch
          uildel="duusakhOgnooSongokh"
          ungu={khuvaarilakhTovch.ar}
          khemjee={45}
          darakh={khuvaarilakh.tuluv === 'idevkhgui' ? undefined : () => duudakh('duusakhOgnooSongokh')}
          temdeg={
            khuvaarilakhTovch.temdeg &&
            iconTurluurKharuulakh('AntDesign', khuvaarilakhTovch.temdeg, khuvaarilakhTovch.ungu, 18)
          }
        >
          {iconTurluurKharuulakh(
            'Ionicons',
            khuvaarilakh.tsuvraltaiEsekh ? 'code-working-outline' : 'hourglass-outline',
            '#303030',
            25,
          )}
        </DuguiTovch>
      )}
    </View>
  );
}

/** For lines that carry their own changes. `_ashiglakhgui` keeps the place of a value that no longer counts. */
export const baraaniiTovchBurduulekh_TugeegchKhariltsagchid = (
  baraa: Baraa,
  tsonkhNeekh: (
    uildel: KhurgeltiinUildel,
    baraa: Baraa,
    savlagaa?: Savlagaa | null,
    mushgult?: KhugatsaataiMushgult | null,
  ) => void,
  savlagaa?: Savlagaa | null,
  mushgultiinJagsaalt?: readonly KhuvaarilsanMur[] | null,
  mushgult?: KhugatsaataiMushgult | null,
  ajillakhGorim?: string | null,
  _ashiglakhgui?: unknown,
  tovchniiTurul?: string | null,
): ReactNode =>
  khurgeltiinTovchnuudZurya(
    { baraa, savlagaa, mushgult, mushgultiinJagsaalt, ajillakhGorim, tovchniiTurul },
    (uildel) => tsonkhNeekh(uildel, baraa, savlagaa, mushgult),
  );

/**
 * TOO_TEGSHLEKH is spread last in the number styles, so its keys win over the same keys written
 * before it.
 */
const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: ZAI.x2 },
  too: { fontSize: USEG.undsen, fontWeight: 'bold', ...TOO_TEGSHLEKH },
  buuruulsan: {
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: ZAI.x2,
    borderRadius: BULAN.baga,
    borderWidth: 1,
    borderColor: '#ED4264',
    backgroundColor: '#ed42642b',
  },
  ankhniiToo: { fontSize: USEG.undsen, color: '#c92a4b', ...TOO_TEGSHLEKH },
  uldsenToo: {
    fontSize: USEG.undsen,
    fontWeight: 'bold',
    color: '#303030',
    textDecorationLine: 'underline',
    ...TOO_TEGSHLEKH,
  },
});
