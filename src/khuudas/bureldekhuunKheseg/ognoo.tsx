/*
 * Shows a date as a button and lets the user change it through the platform's picker. The
 * component keeps only whether the picker is open; the date belongs to the owner, who gets the new
 * one through callbacks and passes it back in. Until the owner does so, the button still shows the
 * old date.
 */
import Feather from '@expo/vector-icons/Feather';
import dayjs from 'dayjs';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OgnooSongogch } from '#/platform/ognooSongogch';
import { Darakh } from './darakh';
import { WEMText } from './text';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from './ungu';

interface OgnooSongokhProps<T> {
  /** A date or a text "YYYY-MM-DD". */
  ognoo?: Date | string | null;
  setOgnoo?: (ognoo: Date) => void;
  /** Called after `setOgnoo`, with `nemeltMedeelel`. */
  ajluulakhFunc?: (ognoo: Date, nemeltMedeelel: T) => void;
  nemeltMedeelel?: T;
  minimumDate?: Date;
  maximumDate?: Date;
  disabled?: boolean;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
  khairtsagDotorKhevShinj?: StyleProp<ViewStyle>;
  dotorKhairtsagKhevShinj?: StyleProp<ViewStyle>;
}

/**
 * Widest range the picker offers when the owner sets no limits. Months count from 0, so these are
 * 1 January 2000 and 20 November 2300.
 */
const ERT = new Date(2000, 0, 1);
const OROI = new Date(2300, 10, 20);

/** A button that shows a date and opens the date picker. */
export function OgnooSongokh<T = undefined>({
  ognoo,
  setOgnoo,
  ajluulakhFunc,
  nemeltMedeelel,
  minimumDate = ERT,
  maximumDate = OROI,
  disabled,
  khairtsagKhevShinj,
  khairtsagDotorKhevShinj,
  dotorKhairtsagKhevShinj,
}: OgnooSongokhProps<T>) {
  // True while the picker is open; cancelling and choosing both reset it.
  const [kharuulakh, setKharuulakh] = useState(false);
  // An empty text counts as no date, like null: the button then asks for a choice and the picker
  // starts at the current day. dayjs reads "YYYY-MM-DD" as local time, so the day doesn't shift
  // with the time zone.
  const ug = ognoo ? dayjs(ognoo).format('YYYY-MM-DD') : 'сонгох';
  return (
    <View style={[styles.khairtsag, khairtsagKhevShinj]}>
      <Darakh
        accessibilityLabel={`Огноо: ${ug}`}
        disabled={disabled}
        onPress={() => setKharuulakh(true)}
        style={[styles.tovch, khairtsagDotorKhevShinj]}
      >
        <View style={[styles.mur, dotorKhairtsagKhevShinj]}>
          <Feather name="calendar" size={24} color={UNGU.khuree} />
          <View style={styles.zuraas}>
            <WEMText text={ug} style={styles.ognoo} />
          </View>
        </View>
      </Darakh>
      <OgnooSongogch
        kharuulakh={kharuulakh}
        ognoo={ognoo ? dayjs(ognoo).toDate() : new Date()}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        bolikh={() => setKharuulakh(false)}
        songokh={(shineOgnoo) => {
          // The picker closes before the owner is told. `ajluulakhFunc` gets the new date as an
          // argument because state set in `setOgnoo` is visible only after the next render. The
          // cast is needed because `nemeltMedeelel` is optional while the callback expects a T.
          setKharuulakh(false);
          setOgnoo?.(shineOgnoo);
          ajluulakhFunc?.(shineOgnoo, nemeltMedeelel as T);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  khairtsag: { flex: 0.5, justifyContent: 'center', alignItems: 'flex-end' },
  tovch: { height: 50, borderRadius: BULAN.baga, justifyContent: 'center', paddingHorizontal: ZAI.x2 },
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  zuraas: { borderBottomWidth: 1, borderBottomColor: '#1492e6' },
  ognoo: { fontSize: USEG.dund, fontWeight: '600', color: '#1492e6', ...TOO_TEGSHLEKH },
});
