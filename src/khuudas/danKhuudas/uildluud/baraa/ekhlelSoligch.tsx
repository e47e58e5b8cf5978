/** The yes/no options set before or while goods are picked: a caption and a switch. The caller keeps the value. */
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Switch,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { negEsekh, tegEsekh } from '#/goods_model/too';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

/**
 * Receives the new value of the switch, not the old one.
 */
type Ugukh = (utga: boolean) => void;

/**
 * The first call fixes the caption, the second draws the row. The result is a plain function that
 * returns elements and holds no state, so the switch moves when the caller draws it again with the
 * new value.
 */
export const soligchZagvar =
  (garchig: string) =>
  (
    utga: boolean,
    setUtga: Ugukh,
    daraakhUildel?: Ugukh | null,
    khairtsagKhevShinj?: StyleProp<ViewStyle>,
    garchigKhevShinj?: StyleProp<TextStyle>,
  ) => {
    // Shared by the caption and the switch. The value is set first, then the optional follow-up
    // step gets the same new value.
    const solikh = (shine: boolean) => {
      setUtga(shine);
      daraakhUildel?.(shine);
    };
    // The whole caption can be pressed as well as the switch. The switch carries the caption as
    // its accessibility label, so the pressable is kept from being a second control for a screen
    // reader.
    return (
      <View style={[styles.mur, khairtsagKhevShinj]}>
        <Pressable accessible={false} onPress={() => solikh(!utga)} style={styles.garchigTal}>
          <WEMText text={garchig} style={[styles.garchig, garchigKhevShinj]} />
        </Pressable>
        <View style={styles.soligch}>
          <Switch
            accessibilityLabel={garchig}
            value={utga}
            onValueChange={solikh}
            trackColor={{ true: '#9fd8a2', false: UNGU.khuree }}
            thumbColor={utga ? UNGU.nogoon : UNGU.tsagaan}
          />
        </View>
      </View>
    );
  };

export const khangamjEsekhZagvar = soligchZagvar('Хангамж эсэх');
export const tugeegcheerDamjuulakhEsekhZagvar = soligchZagvar('Түгээгчээр дамжуулах');
const nuatZagvar = soligchZagvar('НӨАТ тооцох');

/** A customer as a stored query lists it. */
interface KhariltsagchiinMur {
  NER?: unknown;
  NUATTULUGCHESEKH?: unknown;
  NUATUUSCHULUULUGDSUNESEKH?: unknown;
}

/** Why goods from this customer come without VAT. */
export function nuatguiShaltgaan(khariltsagch: KhariltsagchiinMur | null | undefined): string | null {
  // The check applies to BUSAD_ORLOGO with a known customer; otherwise null means that nothing
  // stands against VAT.
  if (!khariltsagch || tuluvAvya().songogdsonTsesniiNer !== tsesniiKhoch.BUSAD_ORLOGO) return null;
  // Tested before the exemption, so a customer to whom both apply gets this reason.
  if (tegEsekh(khariltsagch.NUATTULUGCHESEKH)) return 'НӨАТ төлөгч биш байна';
  return negEsekh(khariltsagch.NUATUUSCHULUULUGDSUNESEKH) ? 'НӨАТ-с чөлөөлөгдсөн байна' : null;
}

/**
 * Wraps the setter of the plain switch: a refused change never reaches setUtga, so the caller's
 * value stays off and a notice names the customer and the reason.
 */
export const nuatTootsokhZagvar = (utga: boolean, setUtga: Ugukh, khariltsagch?: KhariltsagchiinMur | null) =>
  nuatZagvar(utga, (shine) => {
    // Turning VAT off is not checked, so it always goes through.
    const shaltgaan = shine ? nuatguiShaltgaan(khariltsagch) : null;
    if (shaltgaan === null) setUtga(shine);
    else
      sonorduulgaKharuulakh(
        'НӨАТ тооцох боломжгүй',
        `"${khariltsagch?.NER ?? ''}" харилцагч нь ${shaltgaan}`,
      );
  });

/**
 * The caption takes four parts of the width to the switch's one, and minWidth keeps room for the
 * switch on a narrow screen.
 */
const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', minHeight: KHURELTSEKH_KHEMJEE },
  garchigTal: { flex: 4, minHeight: KHURELTSEKH_KHEMJEE, justifyContent: 'center' },
  garchig: { textAlign: 'right', fontSize: USEG.dund, color: UNGU.textSaaral, paddingRight: ZAI.x2 },
  soligch: { flex: 1, minWidth: 52, alignItems: 'flex-start' },
});
