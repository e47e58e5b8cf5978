/*
 * Takes a new password twice, checks it and sends it to the server inside the employee's record.
 * The button and the keyboard's done key both enter through khadgalakhShalguur, and khadgalakh
 * relies on the checks made there. After a success the remembered password is replaced, the screen
 * closes and a notice appears; after a refusal the screen and its fields stay.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import {
  IkhBieScroll,
  Khairtsag,
  TolgoiEngiin,
  Tovch,
  tekstiinTemdegtuudiinShalguur,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { sanuulga } from '#/platform/sanuulga';
import { TextOruulga } from '#/platform/textOruulga';
import { sanuulsanNuutsUgSolikh } from '#/server_client/khadgalalt';
import { khiigdsenEsekh, nullBishEsekh, uildelKhiiye } from '#/server_client/khariu';
import { butsakh } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/tokhirgoo/nuutsUgSolikh': undefined;
  }
}

const UNGU_KHAR = '#20242c';
/**
 * Shared by the check while typing and the one on saving, so both show the same words.
 */
const ZURUUTEI = 'Нууц үг ижил байх ёстой.';

/** The record that the server takes as the employee's, with the new password in it. */
function ajiltniiMedeelel(nevtrekhGerege: string) {
  // Without a logged-in user the fallback leaves these fields undefined instead of throwing.
  const { ajiltniiKhoch, ajiltniiNer, buleg, nevtrekhKhoch, nk } = tuluvAvya().khandakhErkh ?? {};
  // Code and name are sent twice, the ankhnii pair with the same values, because this screen
  // changes nothing but the password.
  return {
    ajiltniiKhoch,
    ajiltniiNer,
    ankhniiAjiltniiKhoch: ajiltniiKhoch,
    ankhniiAjiltniiNer: ajiltniiNer,
    ankhniiTuluv: null,
    buleg,
    nevtrekhGerege,
    nevtrekhKhoch,
    nuutsUgKharakhEsekh: true,
    systemiinNevtrekhKhoch: nk,
    tuluv: 'zassan',
  };
}

/** Sets a new login password. */
export default function NuutsUgSolikh() {
  const [nevtrekhGerege, setNevtrekhGerege] = useState('');
  const [davtsan, setDavtsan] = useState('');
  const [medeelel, setMedeelel] = useState('');
  const davtakhRef = useRef<TextInput>(null);

  // Hidden by the phone's own key, the keyboard leaves its field in focus.
  useEffect(() => {
    // Keyboard.dismiss also takes the focus off the field, so a tap on it can open the keyboard
    // again. The listener is removed on unmount, or it would go on acting on the fields of other
    // screens.
    const khaagdsan = Keyboard.addListener('keyboardDidHide', Keyboard.dismiss);
    return () => khaagdsan.remove();
  }, []);

  async function khadgalakh() {
    // Built before the await and used again after it, so the remembered password is changed for
    // the same nevtrekhKhoch that was sent.
    const ajiltan = ajiltniiMedeelel(nevtrekhGerege);
    // Once: a second one may be refused for being the same as the first, which has been taken.
    const khariu = await uildelKhiiye('furtg/fex/sbdtamkh', [ajiltan], { khiigdsen: nullBishEsekh });
    // Leaves the typed passwords and the remembered one as they are.
    if (!khiigdsenEsekh(khariu)) return;
    // An answer that counts as done can still carry an error in its body. Only the kind 'barimt'
    // is looked into; the others give an empty object and so no aldaa.
    const { aldaa } = khariu.turul === 'barimt' ? (khariu.barimt as { aldaa?: unknown }) : {};
    // Returns before the remembered password is touched, so that one goes on matching the server.
    if (aldaa) return sonorduulgaKharuulakh('Анхаар', String(aldaa));
    // The login code goes along so that a login remembered for somebody else is not overwritten.
    sanuulsanNuutsUgSolikh(ajiltan.nevtrekhKhoch, nevtrekhGerege);
    butsakh();
    sonorduulgaKharuulakh('Амжилттай', 'Нууц үг солигдлоо.', 'amjilttai');
  }

  function khadgalakhShalguur() {
    // With a field still empty nothing happens, and the keyboard stays open for it.
    if (nevtrekhGerege === '' || davtsan === '') return;
    Keyboard.dismiss();
    // Compared again here because editing the first field does not compare: after a matching
    // repeat, a change to the first shows no message until saving.
    if (nevtrekhGerege !== davtsan) setMedeelel(ZURUUTEI);
    else if (tekstiinTemdegtuudiinShalguur(nevtrekhGerege)) khadgalakh();
    else
      sanuulga(
        'Анхаар',
        'Нэвтрэх үг нь 8-16 тэмдэгтээс бүрдсэн байна. Тоо, том үсэг, тусгай тэмдэгт байхыг анхаарна уу!',
      );
  }

  return (
    <View style={styles.khuudas}>
      <TolgoiEngiin
        khuudasniiNer="Нууц үг солих"
        khuudasniiNerKhevShinj={{ color: '#ffffff' }}
        onPressLeft={butsakh}
        zuunZuragUngu="#ffffff"
        linearGradientUngu={[UNGU_KHAR, UNGU_KHAR]}
      />
      <IkhBieScroll guildDotorKhevShinj={{ padding: ZAI.x3 }}>
        <Khairtsag style={styles.khairtsag}>
          <NuutsTalbar
            ner="Шинэ нэвтрэх үг :"
            autoFocus
            value={nevtrekhGerege}
            onChangeText={(utga) => {
              setNevtrekhGerege(utga);
              // Only clears the message.
              if (utga === '') setMedeelel('');
            }}
            returnKeyType="next"
            onSubmitEditing={() => davtakhRef.current?.focus()}
          />
          <NuutsTalbar
            ref={davtakhRef}
            ner="Нэвтрэх үг давтах :"
            value={davtsan}
            onChangeText={(utga) => {
              setDavtsan(utga);
              // The message stands from the first character of the repeat until the last: 'A'
              // differs from 'Abcdefgh1!'.
              setMedeelel(utga === nevtrekhGerege ? '' : ZURUUTEI);
            }}
            returnKeyType="done"
            onSubmitEditing={khadgalakhShalguur}
          />
          <WEMText text={medeelel} style={styles.medeelel} />
          <Tovch tovchniiNer="Хадгалах" tovchDarakh={khadgalakhShalguur} />
        </Khairtsag>
      </IkhBieScroll>
    </View>
  );
}

/**
 * ref is an ordinary prop here and reaches the input with the rest of the props.
 */
interface NuutsTalbarProps extends TextInputProps {
  ref?: React.Ref<TextInput>;
  ner: string;
}

/**
 * The caller's props are spread after the defaults and can override them, but style comes last and
 * cannot be replaced. The caption doubles as the accessibility label, by which the test finds each
 * field. Submitting keeps the focus, so the keyboard stays up while the first field passes on to
 * the second.
 */
function NuutsTalbar({ ner, ...oruulga }: NuutsTalbarProps) {
  return (
    <View style={styles.talbar}>
      <WEMText text={ner} style={styles.ner} />
      <TextOruulga
        accessibilityLabel={ner}
        secureTextEntry
        selectTextOnFocus
        autoCapitalize="none"
        autoCorrect={false}
        submitBehavior="submit"
        {...oruulga}
        style={styles.oruulga}
      />
    </View>
  );
}

/**
 * The minimum height of medeelel keeps its line free when there is no message, so the button below
 * does not jump when one appears.
 */
const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU_KHAR },
  khairtsag: { flexDirection: 'column', padding: ZAI.x4 },
  talbar: { marginBottom: ZAI.x3, gap: ZAI.x1 },
  ner: { fontSize: USEG.dund, color: UNGU.textSaaral },
  oruulga: {
    height: 50,
    paddingHorizontal: ZAI.x3,
    fontSize: USEG.undsen,
    color: UNGU.text,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.dund,
  },
  medeelel: {
    minHeight: 22,
    fontFamily: khevShinj.fontFamily,
    fontSize: USEG.baga,
    color: UNGU.ulaan,
    textAlign: 'center',
  },
});
