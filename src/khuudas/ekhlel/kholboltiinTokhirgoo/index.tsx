/*
 * Loads the stored connection settings each time the screen comes to the front, lets the user edit
 * them and saves them through khandakhTokhirgooUrDun_resolve. The typed values live in utguud; the
 * check in durem writes its messages into the two error states, and a successful save leads back.
 * Leaving the screen takes the fields away until the next load is done. The log button passes on
 * the address and organisation as typed, saved or not.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { IkhBieScroll } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScroll';
import { Khuree, KhureeKhooson } from '#/khuudas/bureldekhuunKheseg/khairtsag';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { BULAN, KHURELTSEKH_KHEMJEE, TOM_SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { keyboardKhaakh } from '#/platform/keyboard';
import { APPZAM } from '#/server_client/appzam';
import { khandakhMedeelelAvakh_resolve } from '#/server_client/khadgalalt';
import { butsakh, neekh } from '#/server_client/khudulguun';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import type { KhandakhMedeelel } from '#/server_client/turul';
import { Devsger } from '#/zurag/devsger';
import { ZuragIcon } from '#/zurag/icon';
import { Logo } from '#/zurag/logo';
import { Talbar } from '../talbar';
import { khandakhTokhirgooUrDun_resolve } from './durem';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/ekhlel/kholboltiinTokhirgoo': undefined;
  }
}

/** Where the phone is told which server to talk to. A change holds from the next login on. */
export default function KholboltiinTokhirgoo() {
  // chiglel can also hold the word 'khooson'. Its field shows that as blank, but the word itself
  // is saved again unless the user edits it.
  const [utguud, setUtguud] = useState({ khandakhKhayag: '', baiguullaga: '', chiglel: '' });
  // Messages change only when saving is tried, so one stays visible while the user types the
  // correction.
  const [errorKHKH, setErrorKHKH] = useState('');
  const [errorB, setErrorB] = useState('');
  /** The fields show while the screen is in front, and with their values: the first one selects its text at once. */
  const [talbaruudBelen, setTalbaruudBelen] = useState(false);
  // The address field's next key moves the focus here.
  const baiguullagaRef = useRef<TextInput>(null);
  // Follows changes of the window size. At a width of 400 the fields take 360 and the button row
  // 384.
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { khandakhKhayag, baiguullaga, chiglel } = utguud;

  // Merges one changed member into the latest state, so an edit of one field cannot undo an edit
  // of another.
  const uurchlukh = (uurchlult: KhandakhMedeelel) => setUtguud((umnukh) => ({ ...umnukh, ...uurchlult }));

  // The empty dependency list keeps the callback the same between renders. Otherwise
  // useFocusEffect would run again after each keystroke and load the stored values over the typed
  // ones.
  useFocusEffect(
    useCallback(() => {
      let urdEsekh = true;
      khandakhMedeelelAvakh_resolve().then((medeelel) => {
        // The read may finish after the user has left. Going on would mount the fields, with their
        // autofocus, behind another screen.
        if (!urdEsekh) return;
        setTalbaruudBelen(true);
        // With nothing stored, the fields appear with what utguud already holds, which is empty at
        // first.
        if (medeelel === 'khooson') return;
        // Absent members become '', because the code calls toLowerCase and includes on the address
        // and the inputs need a string value.
        const { khandakhKhayag = '', baiguullaga = '', chiglel = '' } = medeelel;
        setUtguud({ khandakhKhayag, baiguullaga, chiglel });
      });
      // Runs when the screen loses the focus as well as when it is removed. Coming back from the
      // log therefore loads again, and stored settings replace edits that were not saved.
      return () => {
        urdEsekh = false;
        setTalbaruudBelen(false);
      };
    }, []),
  );

  // Only the address is put in lower case, and only in what is saved: 'Server:80' is stored as
  // 'server:80' while the field keeps the typed text. butsakh runs after a successful save, so a
  // missing value or a storage failure keeps the user here.
  const batalgaajuulakh = () =>
    khandakhTokhirgooUrDun_resolve(
      { ...utguud, khandakhKhayag: khandakhKhayag.toLowerCase(), setErrorKHKH, setErrorB },
      butsakh,
    );

  // Worked out on each render, so the third field comes and goes while the address is typed.
  // Hiding it does not clear chiglel, which is still saved with the rest.
  const chigleltteiEsekh = tokhirgoo.chigleltteiKhayaguud.some((kheseg) => khandakhKhayag.includes(kheseg));

  // A tap beside the fields closes the keyboard. accessible={false} keeps this wrapper from being
  // read out as one single element that hides the fields and buttons inside it.
  return (
    <Pressable accessible={false} onPress={keyboardKhaakh} style={styles.khuudas}>
      <View style={StyleSheet.absoluteFill}>
        <Devsger ungu="ulbar" />
      </View>
      <IkhBieScroll guildDotorKhevShinj={[styles.aguulga, { paddingTop: top + ZAI.x6 }]}>
        <View style={styles.logo}>
          <Logo khemjee={88} />
        </View>
        {talbaruudBelen && (
          <Khuree style={styles.khuree}>
            <View style={{ width: width * 0.9 }}>
              <Talbar
                icon="kholboos"
                placeholder="Хандах хаяг"
                value={khandakhKhayag}
                onChangeText={(utga) => uurchlukh({ khandakhKhayag: utga })}
                aldaa={errorKHKH}
                usgiinKhemjee={USEG.undsen}
                autoFocus
                selectTextOnFocus
                maxLength={150}
                keyboardType="url"
                returnKeyType="next"
                submitBehavior="submit"
                onSubmitEditing={() => baiguullagaRef.current?.focus()}
              />
              <Talbar
                ref={baiguullagaRef}
                icon="tsoozh"
                placeholder="Байгууллага"
                value={baiguullaga}
                onChangeText={(utga) => uurchlukh({ baiguullaga: utga })}
                aldaa={errorB}
                usgiinKhemjee={USEG.undsen}
                selectTextOnFocus
                maxLength={150}
              />
              {chigleltteiEsekh && (
                <Talbar
                  icon="salaalakh"
                  placeholder="Чиглэл"
                  value={chiglel === 'khooson' ? '' : chiglel}
                  onChangeText={(utga) => uurchlukh({ chiglel: utga })}
                  usgiinKhemjee={USEG.undsen}
                  todUngu={UNGU.ankhaaruulga}
                  selectTextOnFocus
                  maxLength={20}
                />
              )}
            </View>
          </Khuree>
        )}
        <KhureeKhooson style={{ width: width * 0.96, gap: ZAI.x2 }}>
          <Darakh onPress={butsakh} style={[styles.tovch, styles.butsakh]}>
            <WEMText text="БУЦАХ" style={[styles.tovchniiNer, { color: UNGU.bolikh }]} />
          </Darakh>
          <Darakh onPress={batalgaajuulakh} style={[styles.tovch, styles.khadgalakh]}>
            <WEMText text="ХАДГАЛАХ" style={styles.tovchniiNer} />
          </Darakh>
        </KhureeKhooson>
      </IkhBieScroll>
      <Darakh
        accessibilityLabel="Холболтын лог"
        onPress={() => neekh(APPZAM.LOG, { khandakhKhayag, baiguullaga })}
        style={[styles.log, { top: top + ZAI.x3 }]}
      >
        <ZuragIcon ner="burtgel" khemjee={26} ungu="#ffffff" />
      </Darakh>
    </Pressable>
  );
}

/**
 * The two buttons share their row 3 to 7 after the gap is taken off. The log button is positioned
 * absolutely and sits outside the scroll area, so it stays in place while the rest moves.
 */
const styles = StyleSheet.create({
  khuudas: { flex: 1, cursor: 'auto' },
  aguulga: { alignItems: 'center', paddingBottom: ZAI.x6 },
  logo: { marginBottom: ZAI.x5 },
  khuree: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    alignItems: 'center',
    marginTop: 0,
    paddingHorizontal: ZAI.x2,
    paddingTop: ZAI.x4,
    paddingBottom: ZAI.x1,
    borderRadius: BULAN.tom,
    ...TOM_SUUDER,
  },
  tovch: { height: 52, alignItems: 'center', justifyContent: 'center', borderRadius: BULAN.dund },
  butsakh: { flex: 3, backgroundColor: UNGU.bolikhAr },
  khadgalakh: { flex: 7, backgroundColor: '#20242c' },
  tovchniiNer: { fontSize: USEG.dund, fontWeight: 'bold', color: '#ffffff' },
  log: {
    position: 'absolute',
    right: ZAI.x3,
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
