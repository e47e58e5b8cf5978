/*
 * Shows the bank accounts that still stand and the two inputs for a new one. The accounts, the
 * chosen bank and the typed number belong to the parent and are changed through `solikh` and
 * `dansNemekh`; only the open bank dialog and the tick after copying are kept here. Choosing a
 * bank moves the focus to the number, and submitting the number adds the account just as the
 * button does.
 */
import AntDesign from '@expo/vector-icons/AntDesign';
import Feather from '@expo/vector-icons/Feather';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Khairtsag, SwipeUildel, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { SongokhUgugduluudTsonkh_AraasUtgaAvakh } from '#/khuudas/bureldekhuunKheseg/udirdagch/lavlakhTsonkh';
import type { SongosonMur, Talbar } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { LAVLAKHUUD } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/lavlakhuud';
import {
  BULAN,
  KHURELTSEKH_KHEMJEE,
  TOO_TEGSHLEKH,
  UNGU,
  USEG,
  ZAI,
} from '#/khuudas/bureldekhuunKheseg/ungu';
import { khuulya } from '#/platform/khuulakh';
import { TextOruulga } from '#/platform/textOruulga';
import { type BankniiDans, dansUstgaya, ustgasanEsekh } from './durem';
import type { Zasvar } from './useZasvar';

const BANK: Talbar = { ner: 'Банкны нэр', khoch: 'bank', turul: 'Lavlakh', ...LAVLAKHUUD.bank };

/**
 * Names an account by its number followed by its bank code: 5000 at bank 01 gives "500001". It
 * serves as the row's key and tells which row shows the tick. Deleted rows are filtered out before
 * keys are made, so an account deleted and added again doesn't bring the same key twice.
 */
const tulkhuur = ({ bankniiDansniiDugaar, bankniiKhoch }: BankniiDans) =>
  `${bankniiDansniiDugaar}${bankniiKhoch}`;

interface DansnuudProps extends Pick<Zasvar, 'bankniiDansnuud' | 'bank' | 'dugaar'> {
  /**
   * Merges the given fields into the parent's state and leaves the others as they are.
   */
  solikh: (zasvar: Partial<Zasvar>) => void;
  /**
   * Takes no arguments, as the parent reads the chosen bank and the typed number from its own
   * state.
   */
  dansNemekh: () => void;
}

/** The customer's bank accounts: one can be added, copied and deleted. */
export function Dansnuud({ bankniiDansnuud, bank, dugaar, solikh, dansNemekh }: DansnuudProps) {
  const [bankSongojBaina, setBankSongojBaina] = useState(false);
  // The key of the account just copied, null when no row shows the tick.
  const [khuulsan, setKhuulsan] = useState<string | null>(null);
  const dugaariinOruulga = useRef<TextInput>(null);

  // The number can come as a number or a text, so it is turned into text before copying. When
  // `khuulya` reports no success, the row gets no tick. Otherwise the tick replaces the arrows for
  // one second.
  async function khuulakh(dans: BankniiDans) {
    if (!(await khuulya(String(dans.bankniiDansniiDugaar)))) return;
    setKhuulsan(tulkhuur(dans));
    setTimeout(() => setKhuulsan(null), 1000);
  }

  return (
    <View style={{ gap: ZAI.x2 }}>
      <Darakh
        accessibilityLabel={`Банк сонгох: ${bank?.NER ?? ''}`}
        onPress={() => setBankSongojBaina(true)}
        style={styles.oruulga}
      >
        <WEMText text="Банк сонгох:" style={styles.shoshgo} />
        <WEMText text={bank?.NER ?? ''} style={styles.utga} />
        <Feather name="chevron-down" size={20} color={UNGU.textBudeg} />
      </Darakh>
      <View style={styles.oruulga}>
        <WEMText text="Дансны дугаар:" style={styles.shoshgo} />
        <TextOruulga
          ref={dugaariinOruulga}
          accessibilityLabel="Дансны дугаар"
          value={dugaar}
          onChangeText={(shine) => solikh({ dugaar: shine })}
          onSubmitEditing={dansNemekh}
          keyboardType="numeric"
          returnKeyType="done"
          maxLength={30}
          selectTextOnFocus
          style={styles.dugaar}
        />
      </View>
      <Tovch
        tovchDarakh={dansNemekh}
        tovchniiKhevShinj={{ backgroundColor: UNGU.uildliinAr }}
        zagvar={
          <View style={styles.nemekh}>
            <AntDesign name="plus-circle" size={20} color={UNGU.uildel} />
            <WEMText text="Данс нэмэх" style={styles.nemekhNer} />
          </View>
        }
      />
      {bankniiDansnuud
        .filter((dans) => !ustgasanEsekh(dans))
        .map((dans) => (
          <SwipeUildel
            key={tulkhuur(dans)}
            ugugdul={dans}
            baruunZagvar={{
              garaasUildel: (_, mur) => (
                <Darakh
                  accessibilityLabel="Хуулах"
                  onPress={() => {
                    // The row slides back first, so that the tick, which stands in the row itself,
                    // can be seen.
                    mur.close();
                    khuulakh(dans);
                  }}
                  style={styles.khuulakh}
                >
                  <Feather name="copy" size={24} color={UNGU.tsagaan} />
                </Darakh>
              ),
              ustgakhUildel: (_, mur) => {
                mur.close();
                // Deleting only marks the account. The whole list goes in and comes back, marked
                // rows included, because they have to be sent with the record; the filter above is
                // what hides them.
                solikh({ bankniiDansnuud: dansUstgaya(bankniiDansnuud, dans) });
              },
            }}
          >
            <Khairtsag style={styles.dans}>
              <WEMText text={dans.bankniiNer} style={{ flex: 1, fontSize: USEG.dund }} />
              <WEMText text={dans.bankniiDansniiDugaar} style={[{ fontSize: USEG.dund }, TOO_TEGSHLEKH]} />
              {khuulsan === tulkhuur(dans) ? (
                <Feather name="check" size={22} color={UNGU.nogoon} accessibilityLabel="Хуулсан" />
              ) : (
                <Feather name="chevrons-left" size={22} color={UNGU.textBudeg} />
              )}
            </Khairtsag>
          </SwipeUildel>
        ))}
      <SongokhUgugduluudTsonkh_AraasUtgaAvakh
        talbar={BANK}
        dialogKharuulakh={bankSongojBaina}
        setdialogKharuulakh={setBankSongojBaina}
        ilertsSongokh_Lavlakh={(mur, _, setdialogKharuulakh, tseverlekh) => {
          // Only the bank is replaced, so a number typed before the bank was chosen stays.
          solikh({ bank: mur as SongosonMur });
          setdialogKharuulakh(false);
          setTimeout(tseverlekh, 100);
          dugaariinOruulga.current?.focus();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  oruulga: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    minHeight: KHURELTSEKH_KHEMJEE,
    paddingHorizontal: ZAI.x3,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
  },
  shoshgo: { fontSize: USEG.dund, color: UNGU.textSaaral },
  utga: { flex: 1, textAlign: 'right' },
  dugaar: {
    flex: 1,
    minWidth: 0,
    height: KHURELTSEKH_KHEMJEE,
    textAlign: 'right',
    fontSize: USEG.undsen,
    color: UNGU.text,
  },
  nemekh: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ZAI.x2 },
  nemekhNer: { color: UNGU.uildel, fontWeight: 'bold', textTransform: 'uppercase' },
  dans: { minHeight: 52, alignItems: 'center', gap: ZAI.x2 },
  khuulakh: { width: 72, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fdb33a' },
});
