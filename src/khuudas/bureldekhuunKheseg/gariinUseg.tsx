import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { tuluvAvya } from '#/server_client/tuluv';
import { Icon } from './icon';
import { WEMText } from './text';
import { Tovch } from './tovch';
import { BULAN, UNGU, USEG, ZAI } from './ungu';

interface GariinUsegCompProps {
  /** Height of the frame. */
  undur: number;
  /** Address of the signature's picture; absent when there is none. */
  gariinUsgiinZurag?: string | null;
  /** Why no picture is there yet: only without this does the box say that none is set. */
  zurgiinTuluv?: 'achaallajBaina' | 'achaallajChadsangui' | null;
  /** All four go to the signature pad as they are. */
  gariinUsegKhaakh: () => void;
  gariinUsegKhadgalakh: (zam: string | null, gariinUseg: string, email: string | null) => void;
  setgariinUsgiinZurag?: (gariinUseg: string) => void;
  khadgalakhgui?: boolean;
}

const NOGOON = { ner: 'Гарын үсэг тохируулах', ar: '#c8e6c9', ungu: '#0a6a14' };
const ULAAN = { ner: 'Гарын үсэг засах', ar: '#e6c8c8', ungu: '#6a0a18' };

/** Shows a signature and opens the pad on which a new one is drawn. */
export function GariinUsegComp({
  undur,
  gariinUsgiinZurag,
  zurgiinTuluv,
  gariinUsegKhaakh,
  gariinUsegKhadgalakh,
  setgariinUsgiinZurag,
  khadgalakhgui,
}: GariinUsegCompProps) {
  const tovch = gariinUsgiinZurag ? ULAAN : NOGOON;

  function zurakh() {
    neekh(APPZAM.TOKHIRGOO.GariinUsegZurya, {
      zurgiinNer: tuluvAvya().khandakhErkh?.nevtrekhKhoch ?? '',
      khadgalakhTurul: 'AjiltniiGariinUseg',
      gariinUsegKhaakh,
      gariinUsegKhadgalakh,
      setgariinUsgiinZurag,
      khadgalakhgui,
    });
  }

  return (
    <View>
      <View style={[styles.khuree, { height: undur }]}>
        {gariinUsgiinZurag ? (
          <Image
            accessibilityLabel="Гарын үсэг"
            source={{ uri: gariinUsgiinZurag }}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
        ) : zurgiinTuluv === 'achaallajBaina' ? (
          <ActivityIndicator accessibilityLabel="Уншиж байна" size="large" color={UNGU.textBudeg} />
        ) : (
          <>
            <Icon turul="FontAwesome5" ner="signature" ungu={UNGU.textBudeg} khemjee={80} />
            <WEMText
              text={
                zurgiinTuluv === 'achaallajChadsangui'
                  ? 'Гарын үсгийг уншиж чадсангүй'
                  : 'Гарын үсэг тохируулаагүй байна'
              }
              style={styles.khooson}
            />
          </>
        )}
      </View>
      <Tovch
        tovchniiNer={tovch.ner}
        tovchDarakh={zurakh}
        tovchniiKhevShinj={{ backgroundColor: tovch.ar }}
        nerniiKhevShinj={{ color: tovch.ungu }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  khuree: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: ZAI.x2,
    padding: ZAI.x3,
    overflow: 'hidden',
    backgroundColor: '#ffffff',
    borderWidth: 2,
    borderColor: '#909090',
    borderRadius: BULAN.dund,
  },
  khooson: {
    fontFamily: khevShinj.fontFamily,
    fontSize: USEG.baga,
    color: UNGU.ankhaaruulga,
    textAlign: 'center',
  },
});
