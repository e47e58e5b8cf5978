/*
 * Collects four digits in four boxes, compares them with the code in tokhirgoo and, on a match,
 * posts the login request that came in the params. utgaSolikh stores each digit and moves the
 * focus; a digit in the last box hands the joined text to pinShalgaya, which either shows the
 * error line or calls khuuchnaarNevterye. That function sorts the server's answer into refusal,
 * message or session, and only a session leads on to opening a screen.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { BULAN, KHURELTSEKH_KHEMJEE, SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { sanuulga } from '#/platform/sanuulga';
import { TextOruulga } from '#/platform/textOruulga';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh, type KhuudasProps, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { axios_post_kholbolt } from '#/server_client/khuselt';
import type { NevtrekhKhuselt } from '#/server_client/nevtrekh';
import { khevShinj } from '#/server_client/togtmol';
import { khandakhErkhUgukh } from '#/server_client/token';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { ZuragIcon } from '#/zurag/icon';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    AjiltniiNevtrekhUgShalgakh_Khuudas: {
      /** Login name shown in the title. */
      nevtrekhKhoch?: string;
      /** The login request, ready to post. */
      damjuulakhUtga: NevtrekhKhuselt;
    };
  }
}

/**
 * Each index is a box's key, its slot in utguud and its slot in khairtsagRef. The four empty
 * strings in the state and the test for index 3 depend on this length.
 */
const KHAIRTSAG = [0, 1, 2, 3];

/** Finishes a login with a code of four digits. */
export default function AjiltniiNevtrekhUgShalgakh({
  route,
}: KhuudasProps<'AjiltniiNevtrekhUgShalgakh_Khuudas'>) {
  // Without a login name the title shows an empty pair of quotes.
  const { nevtrekhKhoch = '', damjuulakhUtga } = route.params;
  const [utguud, setUtguud] = useState(['', '', '', '']);
  const [buruuEsekh, setBuruuEsekh] = useState(false);
  // Kept in a ref because storing an input must not cause another render.
  const khairtsagRef = useRef<(TextInput | null)[]>([]);
  const { top } = useSafeAreaInsets();

  function utgaSolikh(index: number, utga: string) {
    // setUtguud takes effect only at the next render, so the check below must use this new array.
    // With 2, 4, 6 stored and 8 typed in the last box, it joins to '2468', while utguud still
    // gives '246'.
    const shineUtguud = utguud.map((umnukh, i) => (i === index ? utga : umnukh));
    setUtguud(shineUtguud);
    // Any edit hides the error line; pinShalgaya sets it again if the new code is wrong too.
    setBuruuEsekh(false);
    // A cleared box neither moves the focus forward nor starts a check.
    if (utga === '') return;
    // Only the last box starts a check. After correcting the second box the focus goes to the
    // third, and the last digit has to be entered again. If earlier boxes are still empty, the
    // joined text is shorter than four digits.
    if (index === 3) pinShalgaya(shineUtguud.join(''));
    else khairtsagRef.current[index + 1]?.focus();
  }

  function pinShalgaya(khoch: string) {
    // null means that no code is configured, and then each entry counts as wrong.
    const zuvEsekh = tokhirgoo.ajiltniiNevtrekhKhoch !== null && khoch === tokhirgoo.ajiltniiNevtrekhKhoch;
    setBuruuEsekh(!zuvEsekh);
    if (zuvEsekh) khuuchnaarNevterye(damjuulakhUtga);
  }

  return (
    <View style={[styles.khuudas, { paddingTop: top }]}>
      <Darakh accessibilityLabel="Буцах" onPress={butsakh} style={styles.butsakh}>
        <ZuragIcon ner="butsakh" khemjee={26} ungu={UNGU.textSaaral} />
      </Darakh>
      <View style={styles.garchigKhuree}>
        <WEMText text={`"${nevtrekhKhoch}" ажилтны утсанд нэвтрэх код илгээлээ.`} style={styles.garchig} />
      </View>
      <View style={styles.khairtsaguud}>
        {KHAIRTSAG.map((index) => (
          <TextOruulga
            key={index}
            ref={(khairtsag) => {
              // React passes null when the input goes away, which is why the focus calls use
              // optional chaining.
              khairtsagRef.current[index] = khairtsag;
            }}
            accessibilityLabel={`${index + 1}`}
            value={utguud[index]}
            onChangeText={(utga) => utgaSolikh(index, utga)}
            onKeyPress={({ nativeEvent }) => {
              // Backspace steps to the box before, whose text is then selected and replaced by the
              // next digit. In the first box the index is -1, nothing is found and the focus
              // stays.
              if (nativeEvent.key === 'Backspace') khairtsagRef.current[index - 1]?.focus();
            }}
            autoFocus={index === 0}
            selectTextOnFocus
            maxLength={1}
            keyboardType="numeric"
            returnKeyType="done"
            submitBehavior="submit"
            style={styles.khairtsag}
          />
        ))}
      </View>
      {buruuEsekh && <WEMText text="Нэвтрэх код буруу байна!" style={styles.buruu} />}
    </View>
  );
}

/** A failed request ends here: the user has been told. */
function khuuchnaarNevterye(khuselt: NevtrekhKhuselt) {
  axios_post_kholbolt(KHOLBOKHZAM.UILDEL.UNDSEN.Nevtrekh, khuselt).subscribe({
    next: (utga) => {
      // Object() turns null or undefined into an empty object, so the members can be read whatever
      // the server sent.
      const khariu = Object(utga) as Partial<KhandakhErkh>;
      // Tested first, for answers with neither an error nor a key: null ends here and is shown as
      // JSON, while { aldaa: 'closed' } passes on to the next test.
      if (!khariu.aldaa && !khariu.tulkhuur) {
        sonorduulgaKharuulakh('Анхаар', `Нэвтэрч орох боломжгүй байна: ${JSON.stringify(utga)}`, 'medeelel');
        return;
      }
      // An error wins even if a key came with it, so no session starts.
      if (khariu.aldaa) {
        sonorduulgaKharuulakh('Анхаар', khariu.aldaa);
        return;
      }
      // A warning does not stop the login: the session is set right after it.
      if (khariu.ankhaaruulga) sanuulga('Анхаар', khariu.ankhaaruulga);
      khandakhErkhUgukh(khariu as KhandakhErkh);
      // No screen bears this name, so the stack stays as it is.
      utgaarIrsenZamiigNeekh('Tabuud_ShuudUildel_HCM_Khuudas');
    },
    // Without a handler RxJS would report the failure as an unhandled error.
    error: () => {},
  });
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsonkhniiAr },
  butsakh: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    margin: ZAI.x2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  garchigKhuree: { minHeight: '20%', justifyContent: 'center', padding: ZAI.x5 },
  garchig: { fontFamily: khevShinj.fontFamily, fontSize: 22, textAlign: 'center' },
  khairtsaguud: { flexDirection: 'row', justifyContent: 'center', gap: ZAI.x3 },
  khairtsag: {
    width: 60,
    height: 60,
    color: UNGU.text,
    fontSize: 20,
    textAlign: 'center',
    backgroundColor: '#ffffff',
    borderRadius: BULAN.tom,
    ...SUUDER,
  },
  buruu: { marginTop: ZAI.x4, color: UNGU.ulaan, fontSize: USEG.dund, textAlign: 'center' },
});
