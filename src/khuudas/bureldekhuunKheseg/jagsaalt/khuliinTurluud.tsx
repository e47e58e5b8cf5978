/*
 * Draws a floating row of buttons, one for each kind of document, with an icon or the kind's own
 * name beside its count. The chosen kind comes in as a prop and a tap goes out through a callback,
 * so the bar holds no state and its highlight moves only when the parent passes a new choice.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Darakh } from '../darakh';
import { Icon } from '../icon';
import { WEMText } from '../text';
import { KHURELTSEKH_KHEMJEE, TOM_SUUDER, UNGU, USEG, ZAI } from '../ungu';

export interface KhuliinTurul {
  turul: string;
  too: number | string;
}

interface KhuliinTurluudProps {
  kharuulakhTurul: readonly KhuliinTurul[];
  songogdsonTurul: unknown;
  turulSongokh: (turul: string) => void;
}

/** The bar that floats at the bottom of a list page: kinds of documents with their counts. */
export function KhuliinTurluud({ kharuulakhTurul, songogdsonTurul, turulSongokh }: KhuliinTurluudProps) {
  // Reading the context directly gives an inset of 0 when there is no provider above, where the
  // library's own hook would throw. With an inset of 34 the bar sits at ZAI.x3 + 34.
  const bottom = ZAI.x3 + (useContext(SafeAreaInsetsContext)?.bottom ?? 0);
  return (
    <View style={[styles.khul, { bottom }]}>
      {kharuulakhTurul.map(({ turul, too }) => {
        const ungu = turul === songogdsonTurul ? UNGU.tsenkher : UNGU.textBudeg;
        // A kind without an entry in ICON gives undefined here, and its name is then drawn as
        // small text.
        const icon = ICON[turul];
        return (
          <Darakh
            key={turul}
            accessibilityLabel={`${turul} ${too}`}
            onPress={() => turulSongokh(turul)}
            style={styles.turul}
          >
            {icon ? (
              <Icon turul="MaterialIcons" ner={icon} ungu={ungu} khemjee={22} />
            ) : (
              <WEMText text={turul} style={{ fontSize: 11, color: ungu }} />
            )}
            <WEMText text={too} style={{ fontSize: USEG.dund, color: ungu }} />
          </Darakh>
        );
      })}
    </View>
  );
}

/**
 * The keys must equal the turul strings letter for letter.
 */
const ICON: Record<string, string> = {
  Шийдвэрлэх: 'check-circle-outline',
  Явц: 'access-time',
  'Дахин шалгах': 'restore',
};

const styles = StyleSheet.create({
  khul: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    backgroundColor: '#fff',
    borderRadius: KHURELTSEKH_KHEMJEE / 2,
    ...TOM_SUUDER,
  },
  turul: {
    minWidth: KHURELTSEKH_KHEMJEE,
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x1,
    paddingHorizontal: ZAI.x4,
  },
});
