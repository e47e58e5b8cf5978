/*
 * Loads the employee's stored signature when the screen mounts, hands it to GariinUsegComp
 * together with the loading state, and sends the path of a new one to the server. The picture
 * state has two writers, the load and the drawing component, and a drawing wins over a late load.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TolgoiEngiin } from '#/khuudas/bureldekhuunKheseg';
import { GariinUsegComp } from '#/khuudas/bureldekhuunKheseg/gariinUseg';
import { ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ajiltniiGariinUsgiinZuragAvya } from '#/server_client/gariinUseg';
import { amjilttaiEsekh, ilgeeye, uildliinKhariu } from '#/server_client/khariu';
import { butsakh } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/tokhirgoo/gariinUsegTokhiruulakh': undefined;
  }
}

/** Shows the employee's stored signature and replaces it. */
export default function GariinUsegTokhiruulakh() {
  const { height } = useWindowDimensions();
  // Null as long as nothing has been loaded or drawn; the load fills it only in that case.
  const [gariinUsgiinZurag, setgariinUsgiinZurag] = useState<string | null>(null);
  // Starts as loading because the effect asks for the picture right after the first render. Null
  // means that the load has ended well, even if there was no picture.
  const [zurgiinTuluv, setZurgiinTuluv] = useState<'achaallajBaina' | 'achaallajChadsangui' | null>(
    'achaallajBaina',
  );

  useEffect(() => {
    // Both outcomes are handled in the one then call, so a failed load changes only the status and
    // leaves a signature drawn meanwhile alone.
    ajiltniiGariinUsgiinZuragAvya().then(
      (khadgalsan) => {
        // A signature drawn in the meantime is the newer one.
        setgariinUsgiinZurag((zursan) => zursan ?? khadgalsan);
        setZurgiinTuluv(null);
      },
      () => setZurgiinTuluv('achaallajChadsangui'),
    );
  }, []);

  // Goes back before the request is sent, so the user does not wait for the answer; the success
  // notice appears later, on whatever screen is open by then.
  async function khadgalakh(gariinUsgiinZam: string | null) {
    butsakh();
    const khariu = await ilgeeye('zmstg/fex/tuajguzkhya', { gariinUsgiinZam });
    if (amjilttaiEsekh(uildliinKhariu(khariu, amjilttaiEsekh)))
      sonorduulgaKharuulakh('Амжилттай', 'Гарын үсэг амжилттай хадгаллаа', 'amjilttai');
  }

  return (
    <View style={[khevShinj.khuudas, styles.khuudas]}>
      <TolgoiEngiin khuudasniiNer="Миний гарын үсэг" onPressLeft={butsakh} />
      <View style={{ padding: ZAI.x3 }}>
        <GariinUsegComp
          undur={height / 2}
          gariinUsgiinZurag={gariinUsgiinZurag}
          zurgiinTuluv={zurgiinTuluv}
          gariinUsegKhaakh={butsakh}
          gariinUsegKhadgalakh={khadgalakh}
          setgariinUsgiinZurag={setgariinUsgiinZurag}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ khuudas: { backgroundColor: '#ffffff' } });
