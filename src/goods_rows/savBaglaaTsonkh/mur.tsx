import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { bichsenToo, tooBolgokh } from '#/goods_model/too';
import type { Savlagaa } from '#/goods_model/turul';
import {
  formatNumber,
  TooOruulakhDuguiZagvar,
  UldegdelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useTuluv } from '#/server_client/tuluv';
import { tsugluulsanMurOlokh } from '../baraaniiTsonkh/durem';
import type { TsonkhniiEzen } from '../baraaniiTsonkh/ezen';
import { useTooniiText } from '../baraaniiTsonkh/tuluv';
import { DarakhKhairtsag } from '../muriinKhuree';
import {
  khuvaarilakhEsekh,
  type SavlagaaniiMurniiOrchin,
  savlagaaniiTooBichikh,
  tooOruulakhBolomjtoiEsekh,
  uldegdelKharuulakhEsekh,
  uldegdelKhureltsekhguiEsekh,
  zadgaiEsekh,
} from './durem';

interface SavBaglaaMurniiZagvarProps {
  ezen: TsonkhniiEzen;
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
  const tsugluulsan = tsugluulsanMurOlokh(tsugluulsanBaraa, songogdsonBaraa)?.savlagaanuud?.find((s) =>
    findIndexNukhtsul_savBaglaa(s, savlagaa),
  );
  const [text, setText] = useTooniiText(tsugluulsan?.too);
  const neelttei = tooOruulakhBolomjtoiEsekh(orchin);

  function khairtsagDarakh() {
    if (!khuvaarilakhEsekh(songogdsonBaraa, savlagaa)) oruulga.current?.focus();
    else if (tooBolgokh(savlagaa.bolomjitUldegdel) > 0) khuvaarilakh(savlagaa);
  }

  function tooUurchlukh(bichsen: string) {
    const too = bichsenToo(bichsen);
    if (too === null) return;
    if (uldegdelKhureltsekhguiEsekh(orchin, tooBolgokh(too)))
      return ankhaaruulya('Сав баглааны үлдэгдэл хүрэхгүй байна!');
    setText(too);
    setTsugluulsanBaraa(savlagaaniiTooBichikh(tsugluulsanBaraa, orchin, tooBolgokh(too)));
  }

  return (
    <DarakhKhairtsag darakh={khairtsagDarakh}>
      <View style={styles.mur}>
        <View style={styles.zuun}>
          <WEMText text={savlagaa.ner} style={styles.ner} />
          {!zadgaiEsekh(savlagaa) && (
            <WEMText text={`Хайрцган дахь тоо: ${savlagaa.khairtsganDakhiToo}`} style={styles.tailbar} />
          )}
          {uldegdelKharuulakhEsekh(savlagaa) && (
            <Uldegdel
              uldegdel={tooBolgokh(orchin.uldegdel)}
              shiljuulsen={tooBolgokh(tsugluulsan?.zadgaidShiljuulsenToo)}
            />
          )}
        </View>
        <TooOruulakhDuguiZagvar
          refs={[oruulga]}
          index={0}
          toonUtga={text}
          onChangeText={tooUurchlukh}
          editable={neelttei}
          tsagiragniiUngu={neelttei ? undefined : '#cecece'}
          pointerEvents={neelttei ? 'auto' : 'none'}
          accessibilityLabel={`Тоо ${savlagaa.ner}`}
        />
      </View>
    </DarakhKhairtsag>
  );
}

/** A storekeeper also sees what is left after boxes were opened into loose pieces. */
function Uldegdel({ uldegdel, shiljuulsen }: { uldegdel: number; shiljuulsen: number }) {
  const nyaravEsekh = useTuluv((tuluv) => tuluv.khandakhErkh?.buleg === 'AguulakhiinNyarav');
  return (
    <View style={styles.uldegdel}>
      <WEMText text="Үлдэгдэл: " style={styles.shoshgo} />
      {nyaravEsekh && shiljuulsen !== 0 ? (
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
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  zuun: { flex: 1 },
  ner: { fontSize: USEG.dund, fontWeight: 'bold' },
  tailbar: { fontSize: USEG.jijig, color: UNGU.textBudeg },
  uldegdel: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  tod: { fontWeight: 'bold' },
});
