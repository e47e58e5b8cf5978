import { ScrollView, StyleSheet, View } from 'react-native';
import { CheckTovch, RadioTovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';
import { checkSolyo, type SanalAsuulgiinAsuult, songosonKhochuud } from './durem';

interface KhariultProps {
  asuult: SanalAsuulgiinAsuult;
  khariulakh: (utga: string | number) => void;
}

function Khariult({ asuult, khariulakh }: KhariultProps) {
  const { asuultiinTurul, utga } = asuult;
  const songoltuud = asuult.khariultuud ?? [];
  if (asuultiinTurul === 'text')
    return (
      <TextOruulga
        accessibilityLabel={asuult.asuult}
        value={utga == null ? '' : String(utga)}
        onChangeText={khariulakh}
        style={styles.text}
      />
    );
  if (asuultiinTurul === 'check')
    return songoltuud.map(({ khariult, khariultiinKhoch }) => (
      <CheckTovch
        key={khariultiinKhoch}
        ner={khariult}
        ungu="#35b03a"
        songogdson={utga != null && songosonKhochuud(utga).includes(String(khariultiinKhoch))}
        songokh={() => khariulakh(checkSolyo(utga, khariultiinKhoch))}
      />
    ));
  if (asuultiinTurul !== 'radio' && asuultiinTurul !== 'tiimUgui') return null;
  const khoyorooroo = asuultiinTurul === 'tiimUgui';
  return (
    <View style={khoyorooroo && styles.khoyorooroo}>
      {songoltuud.map((songolt) => (
        <View key={songolt.khariultiinKhoch} style={khoyorooroo && { width: '50%' }}>
          <RadioTovch
            ugugdul={songolt}
            tusgaiUgugdul={{ utga }}
            radioButtonUurchlukh={({ khariultiinKhoch }) => khariulakh(khariultiinKhoch)}
            zuunKhairtsag={{ flex: khoyorooroo ? 0.4 : 0.2 }}
            baruunKhairtsag={{ flex: khoyorooroo ? 0.6 : 0.8 }}
          />
        </View>
      ))}
    </View>
  );
}

interface SanalAsuulgaProps {
  asuulguud: SanalAsuulgiinAsuult[];
  setasuulguud: (asuulguud: SanalAsuulgiinAsuult[]) => void;
}

export function Alkham_SanalAsuulga({ asuulguud, setasuulguud }: SanalAsuulgaProps) {
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: '#eeeeee' }}
      // The keyboard never hides the last question.
      contentContainerStyle={{ padding: ZAI.x3, paddingBottom: 250 }}
      keyboardShouldPersistTaps="handled"
    >
      {asuulguud.map((asuult, index) => {
        const od = Number(asuult.zaawalBuglukhEsekh) === 1 ? '*' : '';
        return (
          <View key={`${asuult.sanalAsuulgiinKhoch} ${asuult.asuultiinKhoch}`} style={styles.asuult}>
            <WEMText text={`${index + 1}. ${asuult.asuult} ${od}`} style={{ fontSize: 18 }} />
            <Khariult
              asuult={asuult}
              khariulakh={(utga) => {
                asuult.utga = utga;
                setasuulguud([...asuulguud]);
              }}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  asuult: { marginBottom: ZAI.x3, padding: ZAI.x3, borderRadius: BULAN.dund, backgroundColor: UNGU.tsagaan },
  khoyorooroo: { flexDirection: 'row', flexWrap: 'wrap' },
  text: {
    minHeight: 52,
    fontSize: 20,
    color: UNGU.text,
    borderBottomWidth: 1,
    borderBottomColor: UNGU.khuree,
  },
});
