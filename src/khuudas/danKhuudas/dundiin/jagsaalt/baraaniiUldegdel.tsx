import { StyleSheet, View } from 'react-native';
import { undsenUneerDunAvya } from '#/goods_model/baraaTsugluulakh';
import type { Baraa } from '#/goods_model/turul';
import { MuriinKhuree, MuriinZuraas } from '#/goods_rows/muriinKhuree';
import { uneText } from '#/goods_rows/uurchilsunUne';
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
        jagsaaltKhoosonUedKharuulakhText="Бараа олдсонгүй"
        keyboardShalgakh
        JagsaaltandKharagdakhZagvar={BaraaniiKharagdakhEngiinZagvar_uldegdel}
        murDakhinAshiglakh
      />
    </View>
  );
}

export function BaraaniiKharagdakhEngiinZagvar_uldegdel({
  ugugdul,
  zurag,
}: Pick<JagsaaltiinMurProps<Baraa>, 'ugugdul' | 'zurag'>) {
  const { negjUne, bolomjitUldegdel } = ugugdul;
  return (
    <MuriinKhuree
      ugugdul={ugugdul}
      zurag={zurag}
      nerniiDoor={
        <View style={styles.mur}>
          <WEMText text={uneText(negjUne)} style={styles.une} />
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
        text={`${formatNumber(undsenUneerDunAvya([{ ...ugugdul, too: bolomjitUldegdel }]))}₮`}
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
