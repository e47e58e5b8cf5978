import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';
import { zuragKhemjeeUurchlukh } from '#/platform/zuragKhemjee';
import type { KhuudasProps } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { type ZurgiinTurul, zuragKhadgalya } from '#/server_client/zurag';
import { ZurakhTalbai, type ZurakhTalbainUildel } from './zurakhTalbai';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/tokhirgoo/gariinUsegZurya': {
      /** File name of the uploaded picture, without its ending. */
      zurgiinNer: string;
      khadgalakhTurul: ZurgiinTurul;
      /** Closes the pad: it never does that itself. */
      gariinUsegKhaakh: () => void;
      /** Gets the stored path, the signature and the e-mail address; without an upload the signature alone. */
      gariinUsegKhadgalakh: (zam: string | null, gariinUseg: string, email: string | null) => void;
      /** Gets the signature as soon as it is confirmed. */
      setgariinUsgiinZurag?: (gariinUseg: string) => void;
      /** No upload. */
      khadgalakhgui?: boolean;
      /** Asks for an e-mail address, which must be there before the upload. */
      tolgoiZagvar?: boolean;
      khariltsagchiinEmail?: string;
    };
  }
}

const UNDUR = 1000;

/** The signature pad. A signature is a PNG data address. */
export default function GariinUsegZurya({
  route: { params },
}: KhuudasProps<'/danKhuudas/tokhirgoo/gariinUsegZurya'>) {
  const [email, setEmail] = useState(params.khariltsagchiinEmail ?? '');
  const [khadgaljBaina, setKhadgaljBaina] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const talbai = useRef<ZurakhTalbainUildel>(null);
  const khudulguun = useNavigation();

  async function khadgalakh(gariinUseg: string) {
    params.setgariinUsgiinZurag?.(gariinUseg);
    if (params.khadgalakhgui) return params.gariinUsegKhadgalakh(null, gariinUseg, null);
    if (params.tolgoiZagvar && email === '')
      return sonorduulgaKharuulakh('Анхаар', 'Баримт илгээх И-Мэйл тохируулна уу!', 'ankhaaruulga');
    const uri = await zuragKhemjeeUurchlukh(gariinUseg, UNDUR).catch(() => null);
    if (uri) await khadgalyoo(uri, gariinUseg);
  }

  const khadgalyoo = (uri: string, gariinUseg: string) =>
    zuragKhadgalya(
      uri,
      params.zurgiinNer,
      params.khadgalakhTurul,
      null,
      (zam, _, tuluv) => {
        // Whoever left the pad meanwhile has given the signature up; its owner would close one screen too many.
        if (!khudulguun.isFocused()) return;
        if (tuluv === 'Amjiltgui') return sonorduulgaKharuulakh('Анхаар', 'Зургийн зам ирсэнгүй!');
        talbai.current?.tseverlekh();
        params.gariinUsegKhadgalakh(zam, gariinUseg, email);
      },
      true,
    );

  const emailUngu = email === '' ? UNGU.ulaan : UNGU.todNogoon;
  return (
    <View style={[khevShinj.khuudas, styles.khuudas, { paddingBottom: bottom + ZAI.x4 }]}>
      {/* Nobody leaves a signature that is being saved: its owner shows it as the stored one already. */}
      <TolgoiEngiin
        khuudasniiNer="Гарын үсэг зурах"
        onPressLeft={params.gariinUsegKhaakh}
        jagsaaltDuudajBaina={khadgaljBaina}
      />
      {params.tolgoiZagvar && (
        <View style={[styles.email, { borderColor: email === '' ? 'maroon' : UNGU.nogoon }]}>
          <WEMText text="Илгээх И-Мэйл:" style={{ fontSize: USEG.baga, color: emailUngu }} />
          <TextOruulga
            accessibilityLabel="Илгээх И-Мэйл:"
            value={email}
            onChangeText={setEmail}
            placeholder="И-Мэйл оруулна уу!"
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            maxLength={200}
            style={styles.emailOruulga}
          />
        </View>
      )}
      <ZurakhTalbai
        ref={talbai}
        khadgalakh={khadgalakh}
        khadgaljBaina={khadgaljBaina}
        setKhadgaljBaina={setKhadgaljBaina}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { backgroundColor: '#ffffff' },
  email: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    margin: ZAI.x2,
    padding: ZAI.x2,
    backgroundColor: '#ffffff',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: BULAN.dund,
  },
  emailOruulga: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: ZAI.x2,
    color: UNGU.text,
    fontSize: 18,
    backgroundColor: '#fce8c2',
    borderRadius: BULAN.baga,
  },
});
