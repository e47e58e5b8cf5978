/*
 * Draws one band as a row and turns taps and typing into whatever oruulakhArgaOlokh permits for
 * it. That single value decides both how the quantity field looks and what a tap does: focus the
 * field, leave for allocation, or open the breakdown. Typed text is parsed and checked against the
 * balance before it is shown or written to the owner's list, so a refused entry changes neither. A
 * row is named by its date if it has one, by its range of days if it is a discount band, and as
 * normal otherwise.
 */
import { type ComponentProps, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { mushgultiinUne } from '#/goods_model/mushgultiinUne';
import { bichsenToo, tooBolgokh } from '#/goods_model/too';
import type { BaraaniiMushgult } from '#/goods_model/turul';
import { uldegdelKharakhguiUildelEsekh } from '#/goods_model/uldegdliinKhyazgaar';
import {
  formatNumber,
  TooOruulakhDuguiZagvar,
  UldegdelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { kheviinGorimEsekh } from '#/server_client/ajillakhGorim';
import { khevShinj } from '#/server_client/togtmol';
import { IREEGUI_UTGA, tsugluulsanMurOlokh } from '../baraaniiTsonkh/durem';
import type { TsonkhniiEzen } from '../baraaniiTsonkh/ezen';
import { TsonkhniiMur } from '../baraaniiTsonkh/mur';
import { useTooniiText } from '../baraaniiTsonkh/tuluv';
import {
  adilMushgultEsekh,
  kheviinMushgultEsekh,
  type MushgultiinMurniiOrchin,
  mushgultiinOgnoo,
  mushgultiinTooBichikh,
  type OruulakhArga,
  oruulakhArgaOlokh,
} from './durem';

/**
 * The orchin object is passed whole to the rules in durem, so the choice of entry and the writing
 * of the quantity judge by the same band, balance and mode.
 */
interface DuusakhKhugatsaaMurniiZagvarProps {
  ezen: TsonkhniiEzen;
  orchin: MushgultiinMurniiOrchin;
  ankhaaruulya: (text: string) => void;
  /** Leaves the window for the allocation dialog, or for the breakdown of the band. */
  khuvaarilakh: (mushgult: BaraaniiMushgult) => void;
  zadlakh: (mushgult: BaraaniiMushgult) => void;
}

/**
 * The mapped type makes a new kind of entry fail to compile until it has a look here. The kinds
 * that take no typing also switch off pointer events, so a tap on the field reaches the row, which
 * then runs khairtsagDarakh.
 */
const ORUULGIIN_KHELBER: {
  [A in OruulakhArga]: Partial<ComponentProps<typeof TooOruulakhDuguiZagvar>>;
} = {
  bichikh: {},
  khuvaarilakh: { editable: false, pointerEvents: 'none', tsagiragniiUngu: '#ececec' },
  zadlakh: { editable: false, pointerEvents: 'none', tsagiragniiUngu: 'transparent' },
  tugjeetei: { editable: false, pointerEvents: 'none', tsagiragniiUngu: '#cecece' },
};

/** One expiry band of the window. The quantity typed goes straight into the owner's list. */
export function DuusakhKhugatsaaMurniiZagvar({
  ezen: { tsugluulsanBaraa, setTsugluulsanBaraa },
  orchin,
  ankhaaruulya,
  khuvaarilakh,
  zadlakh,
}: DuusakhKhugatsaaMurniiZagvarProps) {
  const { songogdsonBaraa, mushgult, uldegdel, ajillakhGorim } = orchin;
  const oruulga = useRef<TextInput>(null);
  const arga = oruulakhArgaOlokh(orchin);
  // Starts from the quantity already collected for this same band. It is undefined when the item
  // has no line yet, or when its line does not hold the band.
  const [text, setText] = useTooniiText(
    tsugluulsanMurOlokh(tsugluulsanBaraa, songogdsonBaraa)?.mushgultuud?.find((m) =>
      adilMushgultEsekh(m, mushgult),
    )?.too,
  );

  function khairtsagDarakh() {
    if (arga === 'khuvaarilakh') {
      // Without stock there is nothing to allocate, so the tap does nothing.
      if (uldegdel > 0) khuvaarilakh(mushgult);
    } else if (arga === 'zadlakh') {
      // In the normal mode the breakdown opens even at a zero balance; in other modes it needs
      // stock.
      if (kheviinGorimEsekh(ajillakhGorim) || uldegdel > 0) zadlakh(mushgult);
    } else oruulga.current?.focus();
  }

  function tooUurchlukh(bichsen: string) {
    const too = bichsenToo(bichsen);
    // Text that bichsenToo cannot accept is dropped silently, leaving the field and the list as
    // they were.
    if (too === null) return;
    // A quantity equal to the balance passes: with 3 in stock, 3 is taken and 4 brings the
    // warning. Operations for which uldegdelKharakhguiUildelEsekh holds skip the limit.
    if (uldegdel < tooBolgokh(too) && !uldegdelKharakhguiUildelEsekh())
      return ankhaaruulya('Мөшгөлтийн үлдэгдэл хүрэхгүй байна!');
    // The field keeps the text as parsed, while the list receives its numeric value. Both are set
    // only after the check, so the two stay in step.
    setText(too);
    setTsugluulsanBaraa(mushgultiinTooBichikh(tsugluulsanBaraa, orchin, tooBolgokh(too)));
  }

  const ognoo = mushgultiinOgnoo(mushgult);
  // A date takes precedence: a row that has one is never treated as a discount band, and so shows
  // no percentage or reduced price.
  const khyamdraltai = ognoo === null && !kheviinMushgultEsekh(mushgult);
  // A band from 0 to 30 reads "0 - 30", and a missing start counts as 0. The name also goes into
  // the field's accessibility label, so changing its form changes how the field is found.
  const ner = khyamdraltai
    ? `${mushgult.ekhlekhKhugatsaa ?? 0} - ${mushgult.duusakhKhugatsaa}`
    : (ognoo ?? 'Хэвийн');
  // Only rows that lead to allocation colour their quantity. The test is the one khairtsagDarakh
  // uses, so the colour tells whether a tap will do anything.
  const ungu = arga === 'khuvaarilakh' && (uldegdel > 0 ? khevShinj.undsenTsenkherUngu : UNGU.textBudeg);
  return (
    <TsonkhniiMur
      darakh={khairtsagDarakh}
      tovchEsekh={arga === 'khuvaarilakh' || arga === 'zadlakh'}
      zuun={
        <>
          <View style={styles.garchig}>
            <WEMText text={ner} style={styles.tom} />
            {khyamdraltai && (
              <>
                <WEMText text=" хоногт " style={styles.shoshgo} />
                <WEMText
                  text={`${tooBolgokh(mushgult.khuvi)}%`}
                  style={[styles.tom, { color: UNGU.todNogoon }]}
                />
              </>
            )}
          </View>
          {khyamdraltai && tooBolgokh(songogdsonBaraa.negjUne) >= 0 && (
            <WEMText
              text={`${formatNumber(mushgultiinUne(songogdsonBaraa.negjUne, mushgult))}₮`}
              style={styles.une}
            />
          )}
        </>
      }
      baruun={
        <>
          <TooOruulakhDuguiZagvar
            refs={[oruulga]}
            index={0}
            toonUtga={text}
            onChangeText={tooUurchlukh}
            toonUtgaKhevShinj={ungu ? { color: ungu } : null}
            accessibilityLabel={`Тоо ${ner}`}
            {...ORUULGIIN_KHELBER[arga]}
          />
          {ajillakhGorim !== 'batlakh' && (
            <UldegdelKharakhZagvar
              uldegdel={orchin.uldegdelIreeguiEsekh ? IREEGUI_UTGA : formatNumber(uldegdel)}
            />
          )}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  garchig: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  tom: { fontSize: USEG.tom, fontWeight: 'bold' },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  une: { fontSize: USEG.dund, color: UNGU.textSaaral },
});
