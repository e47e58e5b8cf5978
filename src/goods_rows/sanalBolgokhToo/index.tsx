/*
 * Draws the stock input and the badges around a recommended order out of the SanalBolgokhTuluv
 * passed in as sanal; no state is kept here. Typing goes through uldegdelBichikh, which locks the
 * quantity, and the end of editing calls sanalAsuukh, whose answer unlocks it and returns through
 * sanal on the next render. The reminder calls the same sanalAsuukh, so an answer that failed to
 * come can be asked for again.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber, MurniiKhoyorBagana, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import {
  BULAN,
  KHURELTSEKH_KHEMJEE,
  TOO_TEGSHLEKH,
  UNGU,
  USEG,
  ZAI,
} from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';
import type { SanalBolgokhTuluv } from './useSanalBolgokhToo';

/** The customer's counted stock, and what the server recommends to order for it. */
export function SanalBolgokhTooAvakhZagvar({ sanal }: { sanal: SanalBolgokhTuluv }) {
  // The recommendation starts as an empty text unless an earlier one is found, so its badge is
  // drawn before the first answer and disappears when an answer carries no number. The last order
  // is null until an answer is stored, and shows only with a date that is not empty.
  const { sanalBolgokhToo, suuliinBorluulalt_khariltsagch: suuliinkh } = sanal;
  return (
    <View style={styles.khairtsag}>
      <TukhainUeiinKhariltsagchDeerBgaUldegdelZagvar sanal={sanal} />
      {sanalBolgokhToo !== null && <SanalBolgokhTooZagvar sanalBolgokhToo={sanalBolgokhToo} />}
      {!!suuliinkh?.suuliinBorluulaltiinOgnoo && (
        <SanalBolgokhSuuliinBorZagvar suuliinBorluulalt_khariltsagch={suuliinkh} />
      )}
    </View>
  );
}

export function TukhainUeiinKhariltsagchDeerBgaUldegdelZagvar({ sanal }: { sanal: SanalBolgokhTuluv }) {
  // This is the text as typed, so '0' is a counted stock while '' means that nothing was counted
  // yet.
  const uldegdel = sanal.khariltsagchDeerkhBaraaniiUldegdel;
  const khooson = uldegdel === '';
  // The input shows the stored text, so typing that uldegdelBichikh turns down leaves the former
  // value in place.
  return (
    <MurniiKhoyorBagana
      zuunGarchig="Харилцагчийн үлдэгдэл * : "
      zuunKhevShinj={{ flex: 0.7 }}
      zuunGarchigKhevShinj={{ fontSize: 15, color: khooson ? UNGU.ulaan : UNGU.textSaaral }}
      baruunKhevShinj={{ flex: 0.3, marginLeft: ZAI.x2 }}
      baruunKhairtsagKhevShinj={{ flex: 1 }}
      baruunGarchigZagvar={
        <TextOruulga
          accessibilityLabel="Харилцагчийн үлдэгдэл"
          value={uldegdel}
          onChangeText={sanal.uldegdelBichikh}
          onEndEditing={sanal.sanalAsuukh}
          autoFocus={khooson}
          selectTextOnFocus
          keyboardType="numeric"
          returnKeyType="done"
          maxLength={30}
          style={[styles.uldegdel, { color: khooson ? UNGU.ulaan : UNGU.garchig }]}
        />
      }
    />
  );
}

export function SanalBolgokhTooZagvar({ sanalBolgokhToo }: Pick<SanalBolgokhTuluv, 'sanalBolgokhToo'>) {
  return (
    <View style={[styles.temdeg, { backgroundColor: '#1d7a45' }]}>
      <WEMText text="Санал болгох: " style={styles.temdgiinText} />
      <WEMText text={formatNumber(sanalBolgokhToo)} style={styles.sanalBolgokhToo} />
    </View>
  );
}

/**
 * The null check is left to the caller; the date and the count inside stay optional.
 */
type SuuliinBorProps = {
  suuliinBorluulalt_khariltsagch: NonNullable<SanalBolgokhTuluv['suuliinBorluulalt_khariltsagch']>;
};

export function SanalBolgokhSuuliinBorZagvar({ suuliinBorluulalt_khariltsagch: suuliinkh }: SuuliinBorProps) {
  // The date is printed as received, and a missing count is shown as 0.
  return (
    <View style={[styles.temdeg, { backgroundColor: UNGU.khochNer }]}>
      <WEMText text="Сүүлд захиалсан тоо: " style={styles.temdgiinText} />
      <View style={styles.mur}>
        <WEMText text={suuliinkh.suuliinBorluulaltiinOgnoo} style={styles.temdgiinText} />
        <WEMText text=" -нд  " style={styles.temdgiinText} />
        <WEMText
          text={formatNumber(suuliinkh.suuliinBorluulaltiinToo ?? 0)}
          style={[styles.temdgiinText, { fontWeight: 'bold' }]}
        />
      </View>
    </View>
  );
}

/** Stands in the way of the quantity until the recommendation has come; a tap asks for it once more. */
export function UldegdelOruulakhSanuulga({ sanal }: { sanal: SanalBolgokhTuluv }) {
  return (
    <Darakh
      onPress={() => {
        // Without a counted stock there is nothing to ask about, so the tap does nothing. With '5'
        // it joins a request still running for '5', or starts a new one when that has ended.
        if (sanal.khariltsagchDeerkhBaraaniiUldegdel !== '') sanal.sanalAsuukh();
      }}
      style={styles.sanuulga}
    >
      <WEMText text="Эхлээд үлдэгдэл оруулна уу!" style={styles.sanuulgiinText} />
    </Darakh>
  );
}

/**
 * The badges have a minimum height and wrap, so a long date and count can take a second line.
 */
const styles = StyleSheet.create({
  khairtsag: { gap: ZAI.x1, paddingBottom: ZAI.x2 },
  uldegdel: {
    height: KHURELTSEKH_KHEMJEE,
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: ZAI.x2,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
    backgroundColor: '#fff',
    fontSize: 22,
    textAlign: 'right',
    ...TOO_TEGSHLEKH,
  },
  temdeg: {
    width: '80%',
    minHeight: 32,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    paddingVertical: ZAI.x1,
    paddingHorizontal: ZAI.x3,
    borderTopRightRadius: 20,
    borderBottomRightRadius: 20,
  },
  temdgiinText: { color: '#fff', fontSize: USEG.baga },
  sanalBolgokhToo: { color: '#fff', fontSize: USEG.tom, fontWeight: 'bold', ...TOO_TEGSHLEKH },
  mur: { flexDirection: 'row' },
  sanuulga: { minHeight: KHURELTSEKH_KHEMJEE, justifyContent: 'center' },
  sanuulgiinText: {
    fontSize: USEG.dund,
    fontWeight: 'bold',
    color: UNGU.ulaan,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
