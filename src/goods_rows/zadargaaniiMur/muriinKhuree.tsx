import Feather from '@expo/vector-icons/Feather';
import { memo, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bichsenToo } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import { TooOruulakhDuguiZagvar } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { delgetsSoligdson } from '#/platform/davtanDaralt';
import { MuriinZurag } from '#/zurag/muriinZurag';
import { useTooniiText } from '../baraaniiTsonkh/tuluv';
import { DarakhKhairtsag } from '../muriinKhuree';
import type { Oruulguud, ZadargaaniiMur } from './turul';

interface MuriinKhureeProps extends Pick<ZadargaaniiMur, 'khevShinj' | 'buleg'> {
  darakh?: () => void;
  /** What the section is called, for screen readers. */
  ner?: string | null;
  /** The left side takes taps itself: a section then opens by its arrow alone. */
  oruulgatai?: boolean;
  zuun: ReactNode;
  baruun?: ReactNode;
}

/** The card of a row: what it is about on the left, its quantity on the right. */
export function ZadargaaniiMuriinKhuree({
  khevShinj,
  buleg,
  darakh,
  ner,
  oruulgatai,
  zuun,
  baruun,
}: MuriinKhureeProps) {
  return (
    <DarakhKhairtsag darakh={buleg ? undefined : darakh} style={[styles.khairtsag, khevShinj]}>
      <View style={styles.mur}>
        {buleg ? (
          <Darakh
            accessibilityLabel={ner ?? undefined}
            aria-expanded={buleg.neelttei}
            onPress={buleg.darakh}
            style={[styles.buleg, !oruulgatai && styles.zuun]}
          >
            <Feather
              name={buleg.neelttei ? 'chevron-down' : 'chevron-right'}
              size={22}
              color={UNGU.textBudeg}
            />
            {!oruulgatai && <View style={styles.zuun}>{zuun}</View>}
          </Darakh>
        ) : null}
        {(!buleg || oruulgatai) && <View style={styles.zuun}>{zuun}</View>}
        <View style={styles.baruun}>{baruun}</View>
      </View>
    </DarakhKhairtsag>
  );
}

interface TooniiOruulgaProps {
  ner: string;
  too: Too;
  tooUurchlukh: (text: string) => void;
  tugjeetei: boolean;
  khetersen?: boolean;
  refs?: Oruulguud;
  index?: number;
}

/** The quantity of a row. A key typed in one row draws all of them anew, but not their inputs. */
export function TooniiOruulga({ tooUurchlukh, ...oruulga }: TooniiOruulgaProps) {
  const suuliin = useRef(tooUurchlukh);
  suuliin.current = tooUurchlukh;
  const [bichikh] = useState(() => (text: string) => suuliin.current(text));
  return <Oruulga {...oruulga} tooUurchlukh={bichikh} />;
}

/** What is typed stays as typed while it means the number that was taken. */
const Oruulga = memo(function Oruulga({
  ner,
  too,
  tooUurchlukh,
  tugjeetei,
  khetersen,
  refs,
  index,
}: TooniiOruulgaProps) {
  const [text, setText] = useTooniiText(too);
  return (
    <TooOruulakhDuguiZagvar
      accessibilityLabel={`Тоо ${ner}`}
      toonUtga={text}
      onChangeText={(bichsen) => {
        const shine = bichsenToo(bichsen);
        if (shine === null) return;
        setText(shine);
        tooUurchlukh(shine);
      }}
      editable={!tugjeetei}
      tsagiragniiUngu={tugjeetei ? '#cecece' : undefined}
      pointerEvents={tugjeetei ? 'none' : undefined}
      toonUtgaKhevShinj={khetersen && { color: 'red' }}
      refs={refs}
      index={index}
    />
  );
});

interface SongokhNudProps {
  ner: string;
  songosonEsekh: boolean;
  songokh?: () => void;
}

/** The check box of a single box or package. */
export function SongokhNud({ ner, songosonEsekh, songokh }: SongokhNudProps) {
  return (
    <Darakh
      accessibilityRole="checkbox"
      accessibilityLabel={ner}
      aria-checked={songosonEsekh}
      disabled={!songokh}
      onPress={songokh}
      style={styles.nud}
    >
      <MuriinZurag ner={songosonEsekh ? 'check' : 'checkgui'} khemjee={34} />
    </Darakh>
  );
}

interface KhasakhTovchProps {
  ner: string;
  khasakh: () => void;
}

/** The cross that takes a row out. The next row moves up under the finger: a second quick tap is not meant for it. */
export const KhasakhTovch = ({ ner, khasakh }: KhasakhTovchProps) => (
  <Darakh
    accessibilityLabel={`Устгах ${ner}`}
    onPress={() => {
      khasakh();
      delgetsSoligdson();
    }}
    style={styles.nud}
  >
    <Feather name="x" size={24} color={UNGU.textBudeg} />
  </Darakh>
);

const styles = StyleSheet.create({
  khairtsag: { marginHorizontal: ZAI.x2 },
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  zuun: { flex: 1 },
  buleg: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x1,
    minWidth: 30,
    minHeight: KHURELTSEKH_KHEMJEE,
  },
  baruun: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x1 },
  nud: {
    minWidth: KHURELTSEKH_KHEMJEE,
    minHeight: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
