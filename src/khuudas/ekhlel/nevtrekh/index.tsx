import { useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, KHURELTSEKH_KHEMJEE, TOM_SUUDER, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { GuldagView } from '#/platform/guldag';
import { keyboardKhaakh, useKeyboardiinIrmeg } from '#/platform/keyboard';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { Devsger } from '#/zurag/devsger';
import { ZuragIcon } from '#/zurag/icon';
import { Logo } from '#/zurag/logo';
import { Talbar } from '../talbar';
import { biometriinKharagdats } from './durem';
import { Songolt } from './songolt';
import { NevtrekhTovchnuud } from './tovchnuud';
import { useNevtrekh } from './useNevtrekh';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/ekhlel/nevtrekh': undefined;
  }
}

/** The login: name and password, the remembered login, finger or face. */
export default function Nevtrekh() {
  const nevtrekh = useNevtrekh();
  const { nevtrelt, aldaanuud, biometrTurluud, nuutsUgRef } = nevtrekh;
  const bairlal = useBairlal();
  const { jijigEsekh, urgun } = bairlal;
  const usgiinKhemjee = jijigEsekh ? 19 : 22;

  return (
    <Pressable accessible={false} onPress={keyboardKhaakh} style={styles.khuudas}>
      <View style={StyleSheet.absoluteFill}>
        <Devsger ungu="ulbar" />
      </View>
      <View style={[styles.logo, { height: bairlal.undur * 0.6 }]}>
        <View style={styles.logoniiSuuder}>
          <Logo khemjee={bairlal.logo + 10} suuder />
        </View>
        <View>
          <Logo khemjee={bairlal.logo} />
        </View>
      </View>

      <GuldagView khugatsaa={100} y={-bairlal.deeshlelt} style={[styles.form, { top: bairlal.deed }]}>
        <GuldagView
          khugatsaa={100}
          tungalag={bairlal.keyboardNeelttei ? 0.9 : 0.5}
          style={[styles.barakhgar, { height: bairlal.undur - bairlal.deed + ZAI.x6 }]}
        />
        <View style={[styles.khavtan, { width: urgun * 0.9, height: bairlal.khavtangiinUndur }]}>
          <View style={styles.deedMur}>
            <View style={{ width: urgun * 0.75 }}>
              <Talbar
                icon="khun"
                placeholder="Нэвтрэх нэр"
                value={nevtrelt.khoch}
                onChangeText={nevtrekh.nevtrekhNerUurchlukh}
                aldaa={aldaanuud.khoch}
                usgiinKhemjee={usgiinKhemjee}
                maxLength={50}
                autoComplete="username"
                returnKeyType="next"
                submitBehavior="submit"
                onSubmitEditing={() => nuutsUgRef.current?.focus()}
                baruun={
                  nevtrelt.khoch !== '' && (
                    <Darakh
                      accessibilityLabel="Арилгах"
                      onPress={() => nevtrekh.nevtrekhNerUurchlukh('')}
                      style={styles.icon}
                    >
                      <ZuragIcon ner="tseverlekh" khemjee={20} ungu={UNGU.textBudeg} />
                    </Darakh>
                  )
                }
              />
              <View>
                <Talbar
                  ref={nuutsUgRef}
                  icon="nuutsUg"
                  placeholder="Нэвтрэх үг"
                  value={nevtrelt.gerege}
                  onChangeText={nevtrekh.nuutsUgUurchlukh}
                  aldaa={aldaanuud.gerege}
                  usgiinKhemjee={usgiinKhemjee}
                  maxLength={50}
                  secureTextEntry
                  autoComplete="current-password"
                  returnKeyType="done"
                  editable={!nevtrekh.nuutsUgTugjigdsen}
                  onSubmitEditing={nevtrekh.nevtrekh}
                />
                {nevtrekh.nuutsUgTugjigdsen && (
                  <Darakh
                    accessibilityLabel="Нэвтрэх үг"
                    onPress={nevtrekh.handleBiometricAuth}
                    style={StyleSheet.absoluteFill}
                  />
                )}
              </View>
            </View>
            <Darakh
              accessibilityLabel="Холболтын тохиргоо"
              onPress={() => neekh(APPZAM.KHOLBOKH_TOKHIRGOO)}
              style={[styles.icon, { marginTop: 2 }]}
            >
              <ZuragIcon ner="tokhirgoo" khemjee={24} ungu={UNGU.textSaaral} />
            </Darakh>
          </View>
          <Songolt
            text="Нэвтрэх мэдээллийг сануулах"
            songogdsonEsekh={nevtrelt.sanuulakhEsekh}
            solikh={nevtrekh.sanuulakhEsekhSolikh}
            usgiinKhemjee={jijigEsekh ? 15 : 18}
          />
          {!!biometrTurluud?.length && (
            <Songolt
              text={`Цаашид ${biometriinKharagdats(biometrTurluud).ug} ашиглан нэвтрэх`}
              songogdsonEsekh={nevtrelt.biometriceerEsekh}
              solikh={nevtrekh.biometriceerEsekhSolikh}
              usgiinKhemjee={jijigEsekh ? 15 : 18}
            />
          )}
        </View>
        <NevtrekhTovchnuud
          jijigEsekh={jijigEsekh}
          tod={bairlal.keyboardNeelttei}
          nevterchBaina={nevtrekh.nevterchBaina}
          nevtrekh={nevtrekh.nevtrekh}
          biometrZurag={
            nevtrekh.biometreerNevterchBolokhEsekh ? biometriinKharagdats(biometrTurluud ?? []).zurag : null
          }
          biometreerNevtrekh={nevtrekh.handleBiometricAuth}
        />
      </GuldagView>
    </Pressable>
  );
}

/** Where things lie in the window, with the keyboard closed and open. */
function useBairlal() {
  const tsonkh = useWindowDimensions();
  const keyboardiinIrmeg = useKeyboardiinIrmeg();
  const keyboardNeelttei = keyboardiinIrmeg !== null;
  /** A browser's window is lower while its keyboard is open. */
  const khaalttaiUndur = useRef(tsonkh.height);
  if (!keyboardNeelttei) khaalttaiUndur.current = tsonkh.height;
  const undur = khaalttaiUndur.current;

  const jijigEsekh = undur < 700;
  const khavtangiinUndur = jijigEsekh ? 240 : 260;
  // The strip with the login button lies below the panel, in the lowest window too.
  const deed = undur - khavtangiinUndur - Math.max(undur * 0.15, 80);
  return {
    undur,
    urgun: tsonkh.width,
    jijigEsekh,
    keyboardNeelttei,
    khavtangiinUndur,
    deed,
    /** The form lies as far above the keyboard as it does above the edge of the window. */
    deeshlelt: keyboardNeelttei ? Math.min(undur - keyboardiinIrmeg, deed) : 0,
    logo: Math.min((tsonkh.width * 2) / 3, undur * 0.4),
  };
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, overflow: 'hidden', cursor: 'auto' },
  logo: { alignItems: 'center', justifyContent: 'center' },
  logoniiSuuder: { position: 'absolute', opacity: 0.22, transform: [{ translateY: 8 }] },
  form: { position: 'absolute', left: 0, right: 0, alignItems: 'flex-end' },
  barakhgar: {
    position: 'absolute',
    top: -ZAI.x6,
    left: 0,
    right: 0,
    backgroundColor: '#20242c',
    borderTopLeftRadius: 40,
  },
  khavtan: {
    justifyContent: 'center',
    paddingLeft: ZAI.x2,
    backgroundColor: '#ffffff',
    borderTopLeftRadius: 28,
    borderBottomLeftRadius: 28,
    ...TOM_SUUDER,
  },
  icon: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BULAN.dund,
  },
  deedMur: { flexDirection: 'row', alignItems: 'flex-start' },
});
