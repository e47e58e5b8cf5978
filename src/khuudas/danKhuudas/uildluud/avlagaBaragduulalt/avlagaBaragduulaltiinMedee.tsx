import { useState } from 'react';
import { View } from 'react-native';
import { JagsaaltBeldets, TolgoiEngiin } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { jagsaaltAsuuya } from '#/server_client/jagsaaltAvya';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh, neekh } from '#/server_client/khudulguun';
import { AvlagaBaragduulaltiinMedeeZagvar, type AvlagiinMur } from '../khariltsagch/avlagiinKhairtsag';
import { khtEsekh, khuudasniiAsuulga } from './jagsaalt';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/avlagaBaragduulalt/avlagaBaragduulaltiinMedee': undefined;
  }
}

const { KHT, TUG } = KHOLBOKHZAM.MEDEELEL.KHARILTSAGCH.AvlagaBaragduulaltiinMedee;

const jagsaaltAvya = (khuudas: Khuudas) => jagsaaltAsuuya(khtEsekh() ? KHT : TUG, khuudasniiAsuulga(khuudas));

const zadargaaAvya = (mur: AvlagiinMur) => neekh(APPZAM.UILDLUUD.AvlagaBaragduulaltiinZadargaa, mur);

const Mur = ({ ugugdul }: JagsaaltiinMurProps<AvlagiinMur>) => (
  <View style={{ marginHorizontal: ZAI.x2 }}>
    <AvlagaBaragduulaltiinMedeeZagvar ugugdul={ugugdul} zadargaaAvya={zadargaaAvya} />
  </View>
);

/** What each customer of the employee owes. */
export default function AvlagaBaragduulaltiinMedee() {
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer="Авлага барагдуулалтын мэдээ"
        onPressLeft={butsakh}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
      />
      <JagsaaltBeldets
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{ jagsaaltiinUilchilgeeDuudya: jagsaaltAvya }}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        khailtiinTailbar="Харилцагчаар хайх"
        jagsaaltKhoosonUedKharuulakhText="Мэдээлэл олдсонгүй"
        keyboardShalgakh
        JagsaaltandKharagdakhZagvar={Mur}
        murDakhinAshiglakh
      />
    </View>
  );
}
