import { createRef, type RefObject, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { savlagaanuudiinNegj, tegEsekh, tooBolgokh, tooNemekh } from '#/goods_model/too';
import type { Savlagaa, Too } from '#/goods_model/turul';
import { bichsenTooniiUtga } from '#/goods_model/zadargaa/too';
import { uldegdelKhasagdsanShalgakh } from '#/goods_model/zadargaa/uldegdel';
import { savlagaaZadlakh } from '#/goods_model/zadargaa/zadlakh';
import { SavlagaaniiMuriinZagvar } from '#/goods_rows/zadargaaniiMur/savlagaaniiMur';
import {
  formatNumber,
  IkhBieScrollFlatJagsaalt,
  KhureeKhooson,
  TolgoiEngiin,
  Tovch,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';

interface SavlagaanuudZadlakhParams {
  /** Without the loose package: `too` boxes were opened before, `bolomjitUldegdel` may be. */
  savlagaanuud: Savlagaa[];
  zadgainUldegdel?: Too | null;
  zadgaiUgugdul?: Savlagaa | null;
  /** The caller's collected packages; the changed list comes back through the setter. */
  tooTsugluulakh: Savlagaa[];
  settooTsugluulakh: (tooTsugluulakh: Savlagaa[]) => void;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/zadargaa/savBaglaaZadlajZadgaidShiljuulekh': SavlagaanuudZadlakhParams;
  }
}

/** Opens boxes of several packages into loose pieces. */
export default function SavBaglaaZadlajZadgaidShiljuulekh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/savBaglaaZadlajZadgaidShiljuulekh'>) {
  const { zadgainUldegdel, zadgaiUgugdul, tooTsugluulakh } = params;
  const [savlagaanuud, setSavlagaanuud] = useState(params.savlagaanuud);
  const refs = useRef<RefObject<TextInput | null>[]>(savlagaanuud.map(() => createRef<TextInput>())).current;
  const khadgalsan = useRef(false);
  const nemekhToo = savlagaanuudiinNegj(savlagaanuud);

  function tooUurchlukh(savlagaa: Savlagaa, text: string) {
    const too = bichsenTooniiUtga(text);
    if (too === null) return;
    if (savlagaa.bolomjitUldegdel != null && tooBolgokh(savlagaa.bolomjitUldegdel) < too)
      return sonorduulgaKharuulakh('Анхаар', 'Савлагааны үлдэгдэл хүрэхгүй байна!');
    setSavlagaanuud((odoo) =>
      odoo.map((each) => (findIndexNukhtsul_savBaglaa(each, savlagaa) ? { ...each, too } : each)),
    );
  }

  function khadgalya() {
    if (khadgalsan.current) return;
    // Boxes opened before can be taken back.
    if (nemekhToo === 0 && !tooTsugluulakh.some((each) => uldegdelKhasagdsanShalgakh(each) > 0))
      return sonorduulgaKharuulakh('Анхаар', 'Задгайн үлдэгдэлд өөрчлөлт оруулаагүй байна!');
    khadgalsan.current = true;
    const zadlaltuud = savlagaanuud.map((savlagaa) => ({
      savlagaa,
      zadlakhToo: tooBolgokh(savlagaa.too),
      // What is collected was taken off before.
      uldegdel: tooNemekh(
        savlagaa.bolomjitUldegdel,
        tooTsugluulakh.find((each) => findIndexNukhtsul_savBaglaa(each, savlagaa))?.too,
      ),
    }));
    params.settooTsugluulakh(
      savlagaaZadlakh(tooTsugluulakh, zadlaltuud, {
        zadgainUldegdel,
        savlagaanuud: zadgaiUgugdul ? [zadgaiUgugdul] : null,
      }),
    );
    butsakh();
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <TolgoiEngiin khuudasniiNer="Сав баглаа задлах" onPressLeft={butsakh} />
      <KhureeKhooson>
        <View style={styles.mur}>
          <WEMText text={`Задгай.үлд: ${formatNumber(zadgainUldegdel ?? 0)}`} style={styles.text} />
          {nemekhToo !== 0 && (
            <>
              <WEMText text={` + ${formatNumber(nemekhToo)} = `} style={styles.text} />
              <WEMText text={formatNumber(tooNemekh(zadgainUldegdel, nemekhToo))} style={styles.niit} />
            </>
          )}
        </View>
      </KhureeKhooson>
      <View style={{ flex: 1 }}>
        <IkhBieScrollFlatJagsaalt
          jagsaalt={savlagaanuud}
          chirjEkhlekh={Keyboard.dismiss}
          renderItem={({ item, index }) => (
            <SavlagaaniiMuriinZagvar
              savlagaa={item}
              toonuud={{
                uldegdel: item.bolomjitUldegdel == null ? null : tooBolgokh(item.bolomjitUldegdel),
                zadalsanToo: 0,
                too: item.too ?? 0,
              }}
              uldegdelKharuulakhEsekh
              tugjeetei={tegEsekh(item.bolomjitUldegdel)}
              tooUurchlukh={(text) => tooUurchlukh(item, text)}
              refs={refs}
              index={index}
              darakh={() => refs[index]?.current?.focus()}
            />
          )}
        />
      </View>
      <Tovch
        tovchniiNer="Үлдэгдэл нэмэх"
        tovchDarakh={khadgalya}
        tovchniiKhevShinj={{ backgroundColor: UNGU.todNogoon }}
        nerniiKhevShinj={{ color: UNGU.tsagaan }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  text: { fontSize: USEG.dund },
  niit: { fontSize: 20, fontWeight: 'bold' },
});
