import { StyleSheet, View } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { MuriinKhuree, MuriinZuraas } from '#/goods_rows/muriinKhuree';
import {
  formatNumber,
  JagsaaltBeldets,
  sse_get_kholbolt,
  TolgoiEngiin,
  TooOruulakhDuguiZagvar,
  tusgaiLog,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { zamdAsuulgaNemekh } from '#/server_client/jagsaaltAvya';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh, sergeejButsakh } from '#/server_client/khudulguun';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/dundiin/jagsaalt/baraaniiUldegdel': undefined;
  }
}

function jagsaaltAvya({ khuudasniiDugaar, khuudasniiKhemjee, khaikhUtga }: Khuudas) {
  const shalguur = { khuudasniiDugaar, khuudasniiKhemjee, khaikhUtga };
  tusgaiLog('Шалгуур', shalguur);
  return sse_get_kholbolt(
    zamdAsuulgaNemekh(KHOLBOKHZAM.JAGSAALT.BARAA.Undsen_TUG_BaraaniiUldegdel, shalguur),
  );
}

/** The goods in a distributor's keeping, and what they are worth. */
export default function EngiinJagsaalt() {
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer="Барааны үлдэгдэл"
        onPressLeft={butsakh}
        onPressRight={() => sergeejButsakh(APPZAM.UNDSEN)}
      />
      <JagsaaltBeldets
        jagsaaltbeldekhTurul="sse"
        undsenAjillagaa={{ zuragtaiUgugdul: 'zurgiinZam', jagsaaltiinUilchilgeeDuudya: jagsaaltAvya }}
        khailtiinTailbar="Бараа хайх"
        keyboardShalgakh
        JagsaaltandKharagdakhZagvar={BaraaniiKharagdakhEngiinZagvar_uldegdel}
        murDakhinAshiglakh
      />
    </View>
  );
}

function BaraaniiKharagdakhEngiinZagvar_uldegdel({ ugugdul, zurag }: JagsaaltiinMurProps<Baraa>) {
  const { negjUne, bolomjitUldegdel } = ugugdul;
  return (
    <MuriinKhuree
      ugugdul={ugugdul}
      zurag={zurag}
      nerniiDoor={
        <View style={styles.mur}>
          <WEMText text={`${formatNumber(negjUne ?? 0)}₮`} style={styles.une} />
          <TooOruulakhDuguiZagvar
            editable={false}
            toonUtga={String(bolomjitUldegdel ?? 0)}
            tsagiragniiUngu="#cecece"
            accessibilityLabel="Үлдэгдэл"
          />
        </View>
      }
    >
      <MuriinZuraas />
      <WEMText
        text={`${formatNumber(tooBolgokh(bolomjitUldegdel) * tooBolgokh(negjUne))}₮`}
        style={styles.dun}
      />
    </MuriinKhuree>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: ZAI.x1 },
  une: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.tsenkher, ...TOO_TEGSHLEKH },
  dun: { fontSize: USEG.dund, textAlign: 'right', ...TOO_TEGSHLEKH },
});
