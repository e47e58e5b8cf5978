import { useCallback, useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { baraaKhaikh } from '#/goods_model/baraaKhaikh';
import type { Baraa } from '#/goods_model/turul';
import { BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh } from '#/goods_rows/baraaniiMur';
import { BaraaniiKharagdakhZagvar_tugeegch_savBaglaa } from '#/goods_rows/savlagaaniiMur';
import { type BaraaniiMuriinUildluud, type BaraaniiMurProps, MURIIN_UILDLUUD } from '#/goods_rows/turul';
import { EngiinKhailt_gadnaastate, IkhBieScrollFlatJagsaalt } from '#/khuudas/bureldekhuunKheseg';
import { useMurniiRefs, useZurguud, ZuragtaiMur } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tuluvAvya } from '#/server_client/tuluv';

interface SagsniiMurnuudProps
  extends Pick<BaraaniiMurProps, 'undsenUildluud' | 'ajillakhGorim' | 'uldegdelTatakhFunc'> {
  khailtiinTailbar: string;
  undsenUildluud: BaraaniiMuriinUildluud;
}

/** The collected lines that the search leaves. */
export function SagsniiMurnuud({
  khailtiinTailbar,
  undsenUildluud,
  ajillakhGorim,
  uldegdelTatakhFunc,
}: SagsniiMurnuudProps) {
  const [khaikhUtga, setKhaikhUtga] = useState('');
  const { tsugluulsanBaraa, turuliinKhoch } = undsenUildluud;
  // A distributor brings packages back to the warehouse, not goods.
  const savlagaaEsekh = tuluvAvya().ekhlelMedeelel?.uldegdelKharakhTuluv === 'savlagaa';
  const jagsaalt = useMemo(
    () =>
      savlagaaEsekh
        ? baraaKhaikh(tsugluulsanBaraa, khaikhUtga, 'savlagaaniiKhoch', 'savlagaaniiNer')
        : baraaKhaikh(tsugluulsanBaraa, khaikhUtga),
    [tsugluulsanBaraa, khaikhUtga],
  );
  const zurguud = useZurguud(false);
  const refs = useMurniiRefs(jagsaalt.length);

  const murZurakh = useCallback(
    ({ item, index }: { item: Baraa; index: number }) => {
      if (savlagaaEsekh)
        return (
          <BaraaniiKharagdakhZagvar_tugeegch_savBaglaa
            ugugdul={item}
            index={index}
            refs={refs}
            turuliinKhoch={turuliinKhoch}
            undsenUildluud={undsenUildluud}
          />
        );
      const utguud = {
        ugugdul: item,
        undsenUildluud,
        ajillakhGorim,
        uldegdelTatakhFunc,
        sags: true,
        jagsaaltiinZuvshuurugdsunUildluud: MURIIN_UILDLUUD,
      };
      // Lines picked from the goods list bring their picture along.
      return item.zurag ? (
        <BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh {...utguud} zurag={item.zurag} />
      ) : (
        <ZuragtaiMur<BaraaniiMurProps & { zurag: string | null }>
          Zagvar={BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh}
          utguud={utguud}
          zurguud={zurguud}
          zuragtaiUgugdul="zurgiinZam"
        />
      );
    },
    [undsenUildluud, ajillakhGorim, uldegdelTatakhFunc],
  );

  return (
    <>
      <EngiinKhailt_gadnaastate
        placeholder={khailtiinTailbar}
        rxUtga={khaikhUtga}
        setRxUtga={setKhaikhUtga}
        onChangeText={() => Keyboard.dismiss()}
        style={styles.khailt}
      />
      <IkhBieScrollFlatJagsaalt
        jagsaalt={jagsaalt}
        khoosonText={khaikhUtga && 'Бараа олдсонгүй'}
        renderItem={murZurakh}
        murDakhinAshiglakh={!savlagaaEsekh}
        guiltAjillakhTutamdFunc={() => {
          zurguud.khudulsun();
          Keyboard.dismiss();
        }}
        tugsguldKharuulakhZagvar={() => <View style={{ height: ZAI.x6 }} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  khailt: { marginTop: ZAI.x1, backgroundColor: 'transparent' },
});
