/** What every screen on which a document ends has: its large figure, the comment and the button below. */
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View } from 'react-native';
import { formatNumber, Khairtsag, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';

interface UndsenTooProps {
  garchig: string;
  /** Null while it isn't known. */
  too: number | null;
  ulaanEsekh?: boolean;
}

export function UndsenToo({ garchig, too, ulaanEsekh }: UndsenTooProps) {
  const temdeg = (
    <View style={styles.temdeg}>
      <Feather name="check" size={24} color={UNGU.tsagaan} />
    </View>
  );
  if (too === null) return <View style={styles.toogui}>{temdeg}</View>;
  return (
    <Khairtsag style={styles.undsen}>
      {temdeg}
      <WEMText text={garchig} style={styles.shoshgo} />
      <WEMText text={formatNumber(too)} style={[styles.undsenToo, ulaanEsekh && { color: UNGU.ulaan }]} />
    </Khairtsag>
  );
}

interface TailbarProps {
  tailbar: string;
  setTailbar: (tailbar: string) => void;
  zasakhEsekh?: boolean;
}

export function Tailbar({ tailbar, setTailbar, zasakhEsekh = true }: TailbarProps) {
  return (
    <Khairtsag style={{ flexDirection: 'column' }}>
      <TextOruulga
        accessibilityLabel="Тайлбар"
        placeholder="Тайлбар"
        placeholderTextColor={UNGU.textBudeg}
        value={tailbar}
        onChangeText={setTailbar}
        editable={zasakhEsekh}
        multiline
        numberOfLines={5}
        maxLength={200}
        autoCapitalize="none"
        autoCorrect={false}
        style={styles.tailbar}
      />
    </Khairtsag>
  );
}

interface KhadgalakhTovchProps {
  ner: string;
  darakh: () => void;
  /** What is shown has changed since the server has seen it. */
  uurchlugdsunEsekh?: boolean;
}

export function KhadgalakhTovch({ ner, darakh, uurchlugdsunEsekh }: KhadgalakhTovchProps) {
  return (
    <Tovch
      tovchniiNer={ner}
      tovchDarakh={darakh}
      tovchniiKhevShinj={{ backgroundColor: uurchlugdsunEsekh ? '#fbdcdc' : '#d9f2db' }}
      nerniiKhevShinj={{ color: uurchlugdsunEsekh ? UNGU.ankhaaruulga : '#1c6b26' }}
    />
  );
}

const TEMDEGIIN_KHEMJEE = 44;

const styles = StyleSheet.create({
  // The badge lies on the upper edge of its card.
  undsen: {
    flexDirection: 'column',
    alignItems: 'center',
    minHeight: 110,
    marginTop: TEMDEGIIN_KHEMJEE / 2,
    paddingTop: TEMDEGIIN_KHEMJEE / 2 + ZAI.x2,
  },
  toogui: { alignItems: 'center', height: TEMDEGIIN_KHEMJEE / 2 + ZAI.x2, marginTop: TEMDEGIIN_KHEMJEE / 2 },
  temdeg: {
    position: 'absolute',
    top: -TEMDEGIIN_KHEMJEE / 2,
    width: TEMDEGIIN_KHEMJEE,
    height: TEMDEGIIN_KHEMJEE,
    borderRadius: TEMDEGIIN_KHEMJEE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.nogoon,
  },
  shoshgo: { fontSize: USEG.dund, color: UNGU.textSaaral },
  undsenToo: { fontSize: USEG.asarTom, fontWeight: 'bold', ...TOO_TEGSHLEKH },
  tailbar: {
    minHeight: 110,
    padding: ZAI.x2,
    fontSize: USEG.dund,
    color: UNGU.text,
    textAlignVertical: 'top',
    borderRadius: BULAN.baga,
  },
});
