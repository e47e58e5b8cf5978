import Feather from '@expo/vector-icons/Feather';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  IkhBieScroll,
  Khairtsag,
  TolgoiEngiin,
  TsesniiKharagdakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKharagdakhadSergeekh } from '#/khuudas/useKharagdakhadSergeekh';
import { APPZAM } from '#/server_client/appzam';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { type KhuudasProps, neekh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { tuluvAvya, tuluvUgukh, useTuluv } from '#/server_client/tuluv';
import type { Khariltsagch } from '#/server_client/turul';
import { BielegdeeguiKhariltsagchiinJagsaaltTovchZagvar } from '../../../../undsen/shiidverlekh/kartuud';
import { khariltsagchiin_tses_khuudas_uildluudAvya, type Uildel } from '../../../../undsen/uildliinTses';
import { AvlagaBaragduulaltiinMedeeZagvar } from '../avlagiinKhairtsag';
import {
  ANKHAARUULGUUD,
  khuvukhTovchniiUngu,
  muriinToo,
  muriinUngu,
  type TsesniiOrchin,
  type UildliinUrDun,
  uildelShiidye,
  uildluudiigShuukh,
} from './durem';
import { MuriinTooZagvar } from './muriinToo';
import { khuleejBaigaaBol, uildelKhiikh, unuudriinBarimtuudNeekh } from './uildelSongokh';
import { useTsesniiMedeelel } from './useTsesniiMedeelel';

const { UILDLUUD } = APPZAM;

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khariltsagch/khariltsagchiinTses':
      | {
          /** With one the menu loads anew each time it is shown. */
          sergeekh?: Date | number | null;
        }
      | undefined;
  }
}

/** The visited customer: what can be done with him, and how far it is. */
export default function KhariltsagchiinTses({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/khariltsagch/khariltsagchiinTses'>) {
  const odoo = useTuluv(({ zochilsonKhariltsagch }) => zochilsonKhariltsagch);
  // On the way back to the list nobody is visited any longer, while this page still slides away.
  const suuliin = useRef(odoo);
  suuliin.current = odoo ?? suuliin.current;
  const khariltsagch = suuliin.current;
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        onPressLeft={() => neekh(UILDLUUD.KhariltsagchiinJagsaalt, { sergeekh: new Date() })}
        onPressRight={() => neekh(APPZAM.UNDSEN, { screen: 'Шийдвэрлэх', params: { sergeekh: new Date() } })}
      />
      {khariltsagch && (
        <Tses key={khariltsagch.Khoch} khariltsagch={khariltsagch} sergeekhTemdeg={params?.sergeekh} />
      )}
    </View>
  );
}

interface TsesProps {
  khariltsagch: Khariltsagch;
  sergeekhTemdeg?: Date | number | null;
}

function Tses({ khariltsagch, sergeekhTemdeg }: TsesProps) {
  const [{ buleg }] = useState(() => tuluvAvya().khandakhErkh!);
  const [uildluud, setUildluud] = useState<Uildel[]>([]);
  const { medeelel, avlaga, delgerengui, sergeekh, suuliinMedeelel } = useTsesniiMedeelel(khariltsagch);
  // Other screens change the customer's record in place.
  const [, dakhinZurakh] = useReducer((too: number) => too + 1, 0);

  useEffect(() => {
    tuluvUgukh({ khargalzakhMedeelel: null });
    khariltsagchiin_tses_khuudas_uildluudAvya(buleg).then((irsen) => setUildluud(irsen ?? []));
  }, []);
  useFocusEffect(useCallback(dakhinZurakh, []));
  useKharagdakhadSergeekh(sergeekhTemdeg, sergeekh, true);
  useEffect(() => tuluvUgukh({ logKharuulakh: [{ zochilsonKhariltsagch: khariltsagch }] }));

  const orchin: TsesniiOrchin = { buleg, khariltsagch, medeelel };

  /** A tap waits for the data it goes by. */
  const darakh = (uildel: Uildel, shiidye: (orchin: TsesniiOrchin) => UildliinUrDun) =>
    negUdaaKhiiye('tsesniiUildel', async () => {
      tuluvUgukh({ songogdsonTsesniiNer: uildel.ner });
      const khiikh = khuleejBaigaaBol(uildelKhiikh);
      const urDun = shiidye({ ...orchin, medeelel: await suuliinMedeelel() });
      await khiikh(uildel, khariltsagch, urDun);
    });

  return (
    <IkhBieScroll isRefreshAndEvent onRefresh={sergeekh} guildDotorKhevShinj={styles.bie}>
      <Khairtsag style={styles.khariltsagch}>
        <WEMText text={khariltsagch.Ner} style={styles.ner} />
        <WEMText text={khariltsagch.Khoch} style={{ fontSize: USEG.dund, color: UNGU.textSaaral }} />
        {delgerengui && (buleg === 'KhudaldaaniiTuluulugch' || buleg === 'AmbaariinTugeegch') && (
          <Text style={styles.register}>
            {'Та '}
            <Text style={styles.registeriinDugaar}>{delgerengui.BURTGELIINDUGAAR}</Text>
            {
              ' регистерийн дугаартай харилцагчаас захиалга авч байна.\n\nРегистерийн дугаарыг харилцагчаас баталгаажуулсны дараа захиалгаа авна уу!!!'
            }
          </Text>
        )}
      </Khairtsag>
      {avlaga && (
        <AvlagaBaragduulaltiinMedeeZagvar
          ugugdul={avlaga}
          garchig="Авлагын үлдэгдэл"
          zadargaaAvya={(mur) => utgaarIrsenZamiigNeekh(UILDLUUD.AvlagaBaragduulaltiinZadargaa, mur)}
        />
      )}
      {uildluudiigShuukh(uildluud, orchin).map((uildel) => {
        const { ar, khuree } = muriinUngu(uildel.ner, orchin);
        const too = muriinToo(uildel.ner, orchin);
        const khuvukhUngu = khuvukhTovchniiUngu(uildel.ner, orchin);
        return (
          <View key={uildel.ner}>
            <TsesniiKharagdakhZagvar
              uildel={uildel}
              uildelSongokh={() => darakh(uildel, (suuliin) => uildelShiidye(uildel.ner, suuliin))}
              khairtsagniiKhevShinj={[styles.uildel, { backgroundColor: ar, borderColor: khuree }]}
              nerniiKhevShinj={{ color: '#303030' }}
              iconSolikhFunc={() => too && <MuriinTooZagvar too={too} />}
            />
            {khuvukhUngu && (
              <Darakh
                accessibilityLabel={`${uildel.ner}: нэмэх`}
                onPress={() => darakh(uildel, () => ({ turul: 'khuudas' }))}
                hitSlop={8}
                style={[styles.khuvukh, { backgroundColor: khuvukhUngu }]}
              >
                <Feather name="plus" size={20} color={UNGU.tsagaan} />
              </Darakh>
            )}
          </View>
        );
      })}
      {buleg === 'Tugeegch' &&
        ANKHAARUULGUUD.filter(({ jagsaalt }) => medeelel.tugeegch[jagsaalt].length > 0).map(
          ({ jagsaalt, ner, icon, garchig, asuult }) => (
            <BielegdeeguiKhariltsagchiinJagsaaltTovchZagvar
              key={jagsaalt}
              garchig={ner}
              icon={icon}
              too={medeelel.tugeegch[jagsaalt].length}
              uildel={() => unuudriinBarimtuudNeekh(khariltsagch, garchig, { ...asuult, turul: 'tugeegch' })}
            />
          ),
        )}
    </IkhBieScroll>
  );
}

const styles = StyleSheet.create({
  bie: { padding: ZAI.x4, gap: ZAI.x2 },
  khariltsagch: { flexDirection: 'column', alignItems: 'center' },
  ner: { fontSize: 20, color: 'black', textAlign: 'center' },
  register: { fontSize: USEG.dund, color: UNGU.todNogoon, textAlign: 'center', marginTop: ZAI.x3 },
  registeriinDugaar: { fontSize: 22, fontWeight: 'bold', color: '#03a9f4' },
  uildel: { borderWidth: 1, borderBottomWidth: 1, borderRadius: 8 },
  // On the row's corner, its middle a little inside.
  khuvukh: {
    position: 'absolute',
    top: -6,
    left: -10,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    ...SUUDER,
  },
});
