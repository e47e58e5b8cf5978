/*
 * Draws one package with its name, box size, balance and count, and turns typing into a new
 * collected list. The shown count isn't owned by the row: it is worked out from the collected line
 * of the goods, split over all packages. Typed text is parsed, checked against the balance, and
 * then goes both to the box and to the owner's list. Where the package needs allocation, a tap on
 * the row leaves the window instead of starting to type.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { bichsenToo, tooBolgokh } from '#/goods_model/too';
import type { Savlagaa } from '#/goods_model/turul';
import { oruulsanSavlagaanuud } from '#/goods_model/zadargaa/savlagaanuud';
import { nyaravEsekh, zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import {
  formatNumber,
  TooOruulakhDuguiZagvar,
  UldegdelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { IREEGUI_UTGA, tsugluulsanMurOlokh } from '../baraaniiTsonkh/durem';
import type { TsonkhniiEzen } from '../baraaniiTsonkh/ezen';
import { TsonkhniiMur } from '../baraaniiTsonkh/mur';
import { useTooniiText } from '../baraaniiTsonkh/tuluv';
import { khairtsganDakhiTooText } from '../zuraas';
import {
  khuvaarilakhEsekh,
  type SavlagaaniiMurniiOrchin,
  savlagaaniiTooBichikh,
  tooOruulakhBolomjtoiEsekh,
  uldegdelKharuulakhEsekh,
  uldegdelKhureltsekhguiEsekh,
} from './durem';

interface SavBaglaaMurniiZagvarProps {
  ezen: TsonkhniiEzen;
  /**
   * Goods, package, all packages, mode and balance in one object, which the checks and
   * `savlagaaniiTooBichikh` take as it is.
   */
  orchin: SavlagaaniiMurniiOrchin;
  ankhaaruulya: (text: string) => void;
  /** Leaves the window for the allocation dialog. */
  khuvaarilakh: (savlagaa: Savlagaa) => void;
}

/** One package of the window. The count typed goes straight into the owner's list. */
export function SavBaglaaMurniiZagvar({
  ezen: { tsugluulsanBaraa, setTsugluulsanBaraa },
  orchin,
  ankhaaruulya,
  khuvaarilakh,
}: SavBaglaaMurniiZagvarProps) {
  const { songogdsonBaraa, savlagaa } = orchin;
  const oruulga = useRef<TextInput>(null);
  // There is no such line until something of these goods has been collected; the count is then
  // undefined and the box starts empty of any stored value.
  const tsugluulsanMur = tsugluulsanMurOlokh(tsugluulsanBaraa, songogdsonBaraa);
  // The line is first spread over the packages, since it may have been stored without them. A line
  // of 5 with no packages comes out as 5 loose pieces.
  const tsugluulsan =
    tsugluulsanMur &&
    oruulsanSavlagaanuud(tsugluulsanMur, orchin.savlagaanuud).find((s) =>
      findIndexNukhtsul_savBaglaa(s, savlagaa),
    );
  // The box keeps its own text because what is typed and the number stored can differ: an emptied
  // box is '' while the list counts 0.
  const [text, setText] = useTooniiText(tsugluulsan?.too);
  const neelttei = tooOruulakhBolomjtoiEsekh(orchin);
  const khuvaarilakhUu = khuvaarilakhEsekh(songogdsonBaraa, savlagaa);

  // Without allocation the whole row serves as a way into the box. With it, a package that has
  // nothing available ignores the tap, so no query is made for it.
  function khairtsagDarakh() {
    if (!khuvaarilakhUu) oruulga.current?.focus();
    else if (tooBolgokh(savlagaa.bolomjitUldegdel) > 0) khuvaarilakh(savlagaa);
  }

  // Text that can't be read as a count is dropped and the box stays as it was. A count above the
  // balance is refused before either setter runs, so box and list keep agreeing: with a balance of
  // 4, typing 5 shows the message and collects nothing.
  function tooUurchlukh(bichsen: string) {
    const too = bichsenToo(bichsen);
    if (too === null) return;
    if (uldegdelKhureltsekhguiEsekh(orchin, tooBolgokh(too)))
      return ankhaaruulya('Сав баглааны үлдэгдэл хүрэхгүй байна!');
    setText(too);
    // The helper returns the whole list with the line's total worked out anew. Clearing 7 loose
    // pieces next to 2 boxes of 12 brings the line from 31 to 24.
    setTsugluulsanBaraa(savlagaaniiTooBichikh(tsugluulsanBaraa, orchin, tooBolgokh(too)));
  }

  // A locked box also gets `pointerEvents` 'none', which in React Native keeps a view from being
  // the target of touches. The tap is then left to the row, whose handler opens the allocation.
  return (
    <TsonkhniiMur
      darakh={khairtsagDarakh}
      tovchEsekh={khuvaarilakhUu}
      zuun={
        <>
          <WEMText text={savlagaa.ner} style={styles.ner} />
          {!zadgaiEsekh(savlagaa) && (
            <WEMText text={khairtsganDakhiTooText(savlagaa)} style={styles.tailbar} />
          )}
          {uldegdelKharuulakhEsekh(orchin) && (
            <Uldegdel
              uldegdel={orchin.uldegdelIreeguiEsekh ? null : tooBolgokh(orchin.uldegdel)}
              shiljuulsen={tooBolgokh(tsugluulsan?.zadgaidShiljuulsenToo)}
            />
          )}
        </>
      }
      baruun={
        <TooOruulakhDuguiZagvar
          refs={[oruulga]}
          index={0}
          toonUtga={text}
          onChangeText={tooUurchlukh}
          editable={neelttei}
          tsagiragniiUngu={neelttei ? undefined : '#cecece'}
          pointerEvents={neelttei ? undefined : 'none'}
          accessibilityLabel={`Тоо ${savlagaa.ner}`}
        />
      }
    />
  );
}

/** A storekeeper also sees what is left after boxes were opened into loose pieces. Null: not known yet. */
function Uldegdel({ uldegdel, shiljuulsen }: { uldegdel: number | null; shiljuulsen: number }) {
  // Null is handled first, since arithmetic would turn it into 0 and a balance still awaited would
  // look like an empty one. With a balance of 10 and 3 opened, a storekeeper reads "10 - 3 = "
  // followed by 7 in bold; other users, or a row with nothing opened, get the plain 10.
  return (
    <View style={styles.uldegdel}>
      <WEMText text="Үлдэгдэл: " style={styles.shoshgo} />
      {uldegdel === null ? (
        <UldegdelKharakhZagvar uldegdel={IREEGUI_UTGA} khevShinj={styles.tod} />
      ) : nyaravEsekh() && shiljuulsen !== 0 ? (
        <>
          <WEMText
            text={`${formatNumber(uldegdel)} - ${formatNumber(shiljuulsen)} = `}
            style={styles.shoshgo}
          />
          <UldegdelKharakhZagvar uldegdel={formatNumber(uldegdel - shiljuulsen)} khevShinj={styles.tod} />
        </>
      ) : (
        <UldegdelKharakhZagvar uldegdel={formatNumber(uldegdel)} khevShinj={styles.tod} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ner: { fontSize: USEG.dund, fontWeight: 'bold' },
  tailbar: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  uldegdel: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  tod: { fontWeight: 'bold' },
});
