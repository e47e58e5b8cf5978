import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Too } from '#/goods_model/turul';
import {
  JagsaaltBeldets,
  Khairtsag,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  TolgoiEngiin,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { TOO_TEGSHLEKH, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import { jagsaaltAsuuya } from '#/server_client/jagsaaltAvya';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh, type KhuudasProps, sergeejButsakh } from '#/server_client/khudulguun';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import type { AvlagiinMur } from '../khariltsagch/avlagiinKhairtsag';
import { dunText } from '../shiidverlekhBarimtuud/khairtsag/khelber';
import { khtEsekh, khuudasniiAsuulga } from './jagsaalt';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/avlagaBaragduulalt/avlagaBaragduulaltiinMedeeZadargaa': AvlagiinMur;
  }
}

const { KHT, TUG } = KHOLBOKHZAM.MEDEELEL.KHARILTSAGCH.AvlagaBaragduulaltiinMedee.ZadargaaAvya;

interface Avlaga {
  khudaldaaniiTuluulugchiinKhoch?: string | null;
  khudaldaaniiTuluulugchiinNer?: string | null;
  khudaldaaniiTuluulugchiinUtasniiDugaar?: string | null;
  barimtiinTailbar?: string | null;
  /** The distributor sees the day of the document, everybody else the day the debt arose. */
  barimtiinOgnoo?: string | null;
  uussenOgnoo?: string | null;
  uldegdelDun?: Too | null;
}

/** The debts that a customer's balance is made up of. */
export default function AvlagaBaragduulaltiinMedeeZadargaa({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/avlagaBaragduulalt/avlagaBaragduulaltiinMedeeZadargaa'>) {
  const { khariltsagchiinKhoch, khariltsagchiinNer } = params;
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  const [buleg] = useState(() => tuluvAvya().khandakhErkh!.buleg);
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer={khariltsagchiinNer}
        onPressLeft={butsakh}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
        onPressRight={() => sergeejButsakh(APPZAM.UNDSEN)}
      />
      <JagsaaltBeldets
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{
          jagsaaltiinUilchilgeeDuudya: (khuudas) =>
            jagsaaltAsuuya(khtEsekh() ? KHT : TUG, { ...khuudasniiAsuulga(khuudas), khariltsagchiinKhoch }),
        }}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        khailtiinTailbar={
          buleg === 'Tugeegch' ? 'ХТ, утга, огноогоор хайх' : 'Гүйлгээний утга, огноогоор хайх'
        }
        jagsaaltKhoosonUedKharuulakhText="Мэдээлэл олдсонгүй"
        keyboardShalgakh
        JagsaaltandKharagdakhZagvar={AvlagiinZagvar}
        JagsaaltandKharagdakhZagvar_UndsenUildluud={buleg}
        murDakhinAshiglakh
      />
    </View>
  );
}

function AvlagiinZagvar({ ugugdul, undsenUildluud: buleg }: JagsaaltiinMurProps<Avlaga, unknown, Buleg>) {
  const { khudaldaaniiTuluulugchiinNer: ner, khudaldaaniiTuluulugchiinUtasniiDugaar: utas } = ugugdul;
  const { barimtiinTailbar } = ugugdul;
  const zuraastai = buleg === 'Tugeegch' || (buleg === 'KhudaldaaniiTuluulugch' && !!barimtiinTailbar);
  return (
    <Khairtsag style={styles.khairtsag}>
      {ner != null && (
        <MurniiKhoyorBagana
          zuunGarchig="ХТ"
          zuunKhevShinj={{ flex: 0.2 }}
          baruunGarchig={`${khochNerKharuulakhFunc(ugugdul.khudaldaaniiTuluulugchiinKhoch, ner)}${utas ? ` (${utas})` : ''}`}
          baruunKhevShinj={{ flex: 0.8 }}
        />
      )}
      {!!barimtiinTailbar && (
        <>
          <WEMText text="Гүйлгээний утга:" style={{ color: UNGU.textSaaral }} />
          <WEMText text={barimtiinTailbar} style={{ textAlign: 'right' }} />
        </>
      )}
      {zuraastai && <View style={styles.zuraas} />}
      <View style={styles.dun}>
        <WEMText
          text={buleg === 'Tugeegch' ? ugugdul.barimtiinOgnoo : ugugdul.uussenOgnoo}
          style={{ color: '#ff6544' }}
        />
        <WEMText
          text={dunText(ugugdul.uldegdelDun)}
          style={[{ fontSize: 20, color: '#143968' }, TOO_TEGSHLEKH]}
        />
      </View>
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  khairtsag: { flexDirection: 'column', alignItems: 'stretch', marginHorizontal: ZAI.x2 },
  zuraas: { height: StyleSheet.hairlineWidth, backgroundColor: UNGU.khuree, marginVertical: ZAI.x2 },
  dun: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
