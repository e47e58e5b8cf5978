/*
 * Lets the user spread a reduction over the reasons of one side and hands the result to the
 * callback in the params. The limit is fixed on opening, while the rows live in state and each
 * edit is checked before it is written into its row. The sum is taken again on every render, and
 * saving is refused while it exceeds the limit.
 */
import Feather from '@expo/vector-icons/Feather';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IkhBieScroll, Khuree, KhureeKhooson, TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuujButsakh } from '#/khuudas/uurchlultOrkhikh';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { type KhuudasProps, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { buuruulakhSuuri, buuruulakhTooUurchlukh, umnukhShaltgaanuud } from './buuruulalt';
import { khuudasBeldekh, khuvaarilsanToo, songosonShaltgaanuud } from './durem';
import { ShaltgaaniiKharagdakhZagvar } from './shaltgaaniiKharagdakhZagvar';

/** Why one side has less delivered than was ordered. What is left of the order stays delivered. */
export default function BaraandShaltgaanSongokh_turuluusKhamaarakh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh_turuluusKhamaarakh'>) {
  const { songogdsonBaraa, ajillakhGorim, turul, songogdsonUgugdul, etsegUgugdul } = params;
  const kharakhEsekh = params.gorim === 'kharakh';
  // The initialiser runs once, so edits can't move the limit. An order of 5 with 2 gifts allows 5
  // to 'khariltsagch' and 7 to 'tugeegch'.
  const [suuri] = useState(() => buuruulakhSuuri(params, turul));
  // khuudasBeldekh returns copies with the earlier quantities filled in, which is why the rows can
  // be changed in place further down.
  const [shaltgaanuud, setShaltgaanuud] = useState(() =>
    khuudasBeldekh(params.shaltgaanuud ?? [], umnukhShaltgaanuud(params)),
  );
  // Read only on leaving, so it needs no redraw. It stays set even if the old quantity is typed
  // back.
  const uurchilsunEsekh = useRef(false);
  const keyboard = useKeyboardiinIrmeg();
  const { bottom } = useSafeAreaInsets();
  const buleg = { shiidverlekhToo: suuri, shaltgaanuud };
  const buuruulakhToo = khuvaarilsanToo(buleg);

  function khadgalakh() {
    // Saved already: a second tap finds no rows.
    if (shaltgaanuud.length === 0) return;
    // The sum can pass the limit although each edit was accepted: with a limit of 5, a row at 1
    // lets 4.5 be typed into another. Exactly the limit is allowed.
    if (suuri < buuruulakhToo)
      return sonorduulgaKharuulakh('Анхаар', 'Бууруулах тоо нь захиалгын тооноос хэтэрч болохгүй!');
    // The fifth argument is true when nothing is taken off; the list of reasons is then empty as
    // well.
    params.shaltgaanKhadgalakh(
      songogdsonBaraa,
      songosonShaltgaanuud(buleg),
      ajillakhGorim,
      turul,
      buuruulakhToo <= 0,
      songogdsonUgugdul ?? etsegUgugdul,
      params.etsegUgugdul_mushgult,
    );
    setShaltgaanuud([]);
    utgaarIrsenZamiigNeekh(params.etsegKhuudas);
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <View style={[{ flex: 1 }, keyboard === null ? { paddingBottom: bottom } : { maxHeight: keyboard }]}>
        <TolgoiEngiin
          khuudasniiNer={kharakhEsekh ? 'Шалтгаан' : 'Шалтгаан сонгох'}
          onPressLeft={() => asuujButsakh(uurchilsunEsekh.current)}
          onPressRight={kharakhEsekh || suuri === 0 ? null : khadgalakh}
          baruunZurag={() => <Feather name="save" size={28} color={UNGU.nogoon} />}
          baruunZuragNer="Хадгалах"
        />
        <KhureeKhooson>
          <WEMText text={`Захиалсан: ${suuri}`} style={styles.too} />
          <WEMText
            text={`Бууруулах: ${buuruulakhToo.toFixed(4)}`}
            style={[
              styles.too,
              buuruulakhToo === suuri && { color: '#318431' },
              buuruulakhToo > suuri && { color: UNGU.ulaan, fontWeight: 'bold' },
            ]}
          />
        </KhureeKhooson>
        <Khuree>
          <IkhBieScroll guildDotorKhevShinj={{ padding: ZAI.x2 }}>
            {shaltgaanuud.map((mur, i) => (
              <ShaltgaaniiKharagdakhZagvar
                key={i}
                ugugdul={mur}
                kharakhEsekh={kharakhEsekh}
                uildel={(uildel) => {
                  // A step from 0 gives the text '1.0000'; null is a refusal and leaves the row as
                  // it was.
                  const too = buuruulakhTooUurchlukh(buleg, mur, uildel);
                  if (too === null)
                    return sonorduulgaKharuulakh('Анхаар', 'Захиалсан тооноос хэтэрч болохгүй!');
                  mur.too = too;
                  uurchilsunEsekh.current = true;
                  // The row was changed inside the old array, so React needs a new array to notice
                  // the change and redraw the sum.
                  setShaltgaanuud([...shaltgaanuud]);
                }}
              />
            ))}
          </IkhBieScroll>
        </Khuree>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  too: { fontSize: USEG.dund, ...TOO_TEGSHLEKH },
});
