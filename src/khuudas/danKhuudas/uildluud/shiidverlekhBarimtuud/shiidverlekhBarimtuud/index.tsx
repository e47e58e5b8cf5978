import AntDesign from '@expo/vector-icons/AntDesign';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TuruliinKhoch } from '#/goods_model/turul';
import { JagsaaltBeldets, sse_get_kholbolt, TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ajiltniiKhuseltShiidverleye } from '#/khuudas/undsen/medeelelAvya';
import { asuuya } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { jagsaaltAsuuya } from '#/server_client/jagsaaltAvya';
import { type KhuudasProps, sergeejButsakh } from '#/server_client/khudulguun';
import { tuluvUgukh, useTuluv } from '#/server_client/tuluv';
import { tuluvluguutBusZakhialgaUstgakh_bts, tuluvluguutBusZakhialgiinUgugdul } from '../barimtTsutslakh';
import type { DaraaliinMur } from '../khairtsag/mur';
import { SongoltiinKhul } from '../songoltiinKhul';
import { turuliinKhochoorUtgaBeldekh } from '../turuliinKhoch';
import { barimtDuudakhKholbokhZamBurduulya, daraalalOlokh } from './daraalaluud';
import { murnuudBeldekh } from './murnuud';
import { DaraaliinMurZagvar, type MuriinUildluud, type UndsenUildluud } from './murZagvar';
import { khairtsagniiUildelKhiiye } from './neelt';
import { checklekh, type SongogdsonBarimt } from './songolt';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    /** `sergeekh`: the list has to be loaded anew. */
    '/danKhuudas/uildluud/shiidverlekhBarimtuud/shiidverlekhBarimtuud': { sergeekh?: Date } | undefined;
  }
}

function jagsaaltAvya(turuliinKhoch: string, khuudas: Khuudas) {
  const { kholbokhZam, kholbokhTurul, damjuulakhUtga } = barimtDuudakhKholbokhZamBurduulya(
    turuliinKhoch,
    khuudas,
  );
  if (!kholbokhZam) return null;
  return kholbokhTurul === 'axios'
    ? jagsaaltAsuuya(kholbokhZam, damjuulakhUtga)
    : sse_get_kholbolt<DaraaliinMur>(kholbokhZam);
}

/** The documents of one kind that wait for the user. */
export default function ShiidverlekhBarimtuud_undsen({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/shiidverlekhBarimtuud/shiidverlekhBarimtuud'>) {
  const turuliinKhoch = useTuluv((tuluv) => tuluv.turuliinKhoch) ?? '';
  const [songogdson, setSongogdson] = useState<SongogdsonBarimt[]>([]);
  const jagsaalt = useRef<JagsaaltBeldetsUildel<DaraaliinMur>>(null);
  const daraalal = daraalalOlokh(turuliinKhoch);
  const { garchig, khailtiinTailbar, tovchTootoiGarchig } = turuliinKhochoorUtgaBeldekh(turuliinKhoch);

  const khuudasSergeekh = useCallback(() => {
    setSongogdson([]);
    jagsaalt.current?.khuudasniiEkhendOchikhSergeekh();
  }, []);

  useFocusEffect(
    useCallback(() => {
      tuluvUgukh({ zakhialgiinDelgerengui_damjuulakhUtga: null });
      if (params?.sergeekh) khuudasSergeekh();
    }, [params, khuudasSergeekh]),
  );

  const uildluud = useMemo((): MuriinUildluud | null => {
    if (!daraalal) return null;
    const khoch = turuliinKhoch as TuruliinKhoch;
    return {
      turuliinKhoch: khoch,
      daraalal,
      barimtSongokh: (mur, zurag) => daraalal.neelt?.(mur, { turuliinKhoch: khoch, garchig, zurag }),
      barimtChecklekh: (mur) =>
        setSongogdson((umnukh) => (daraalal.songolt ? checklekh(umnukh, mur, daraalal.songolt) : umnukh)),
      ajiltniiKhuseltShiidverlekh: async (khuseltiinKhoch, zuvshuursunEsekh) => {
        if (await ajiltniiKhuseltShiidverleye(khuseltiinKhoch, zuvshuursunEsekh)) khuudasSergeekh();
      },
      tsonkhNeekh: (uildel, mur) => khairtsagniiUildelKhiiye(uildel, mur, khoch, khuudasSergeekh),
    };
  }, [daraalal, turuliinKhoch, garchig, khuudasSergeekh]);
  const undsenUildluud = useMemo(
    (): UndsenUildluud => ({ uildluud, songogdsonBarimtuud: songogdson }),
    [uildluud, songogdson],
  );

  async function bugdiigKhiikh() {
    if (!daraalal?.bugdiinUildel) return;
    if (daraalal.asuultgui || (await asuuya('Та уг үйлдлийг хийхдээ итгэлтэй байна уу ?', '')))
      daraalal.bugdiinUildel(songogdson, {
        turuliinKhoch: turuliinKhoch as TuruliinKhoch,
        khuudasSergeekh,
        setSongogdson,
      });
  }

  async function bugdiigTsutslakh() {
    if (await asuuya('Та ЦУЦЛАХ үйлдлийг хийхдээ итгэлтэй байна уу ?', ''))
      tuluvluguutBusZakhialgaUstgakh_bts(
        tuluvluguutBusZakhialgiinUgugdul(songogdson),
        null,
        khuudasSergeekh,
        setSongogdson,
      );
  }

  const songogdsonToo = songogdson.length;
  const { asuulga, sse } = daraalal?.kholboos ?? { sse: true };
  return (
    <View style={styles.khuudas}>
      <TolgoiEngiin khuudasniiNer={garchig} onPressLeft={() => sergeejButsakh(APPZAM.UNDSEN)} />
      {turuliinKhoch !== '' && (
        <View style={styles.jagsaalt}>
          <JagsaaltBeldets<DaraaliinMur, unknown, UndsenUildluud>
            key={turuliinKhoch}
            ref={jagsaalt}
            jagsaaltbeldekhTurul={sse ? 'sse' : 'axios'}
            undsenAjillagaa={{
              jagsaaltiinUilchilgeeDuudya: (khuudas) => jagsaaltAvya(turuliinKhoch, khuudas),
              zuragtaiUgugdul: daraalal?.zuragtai ? 'zurgiinZam' : null,
            }}
            JagsaaltandKharagdakhZagvar={DaraaliinMurZagvar}
            JagsaaltandKharagdakhZagvar_UndsenUildluud={undsenUildluud}
            tsugluulsanMedeelelAvakhTalbar="songogdsonBarimtuud"
            khailtiinTailbar={khailtiinTailbar}
            khailtiinBaruunTaliinZagvar={() =>
              songogdsonToo > 0 &&
              daraalal?.tsutslakh && (
                <Darakh accessibilityLabel="Цуцлах" onPress={bugdiigTsutslakh} style={styles.ustgakh}>
                  <AntDesign name="delete" size={24} color={UNGU.ulaan} />
                  <WEMText text={songogdsonToo} style={{ fontWeight: 'bold' }} />
                </Darakh>
              )
            }
            shineUtgaKhurvuulekhFunc={(murnuud) => murnuudBeldekh(turuliinKhoch, murnuud)}
            // Without a page number the server has answered everything at once.
            ikhBieZagvar_guiltDotor={{ guiltKhaakh: asuulga !== 'biyed' && asuulga !== 'zamd' }}
            khuudasSergeey
            jagsaaltKhoosonUedKharuulakhText="Баримт олдсонгүй"
          />
        </View>
      )}
      <SongoltiinKhul
        too={songogdsonToo}
        tseverlekh={() => setSongogdson([])}
        tovchnuud={[
          {
            garchig: tovchTootoiGarchig,
            zurag: 'check-circle',
            zuragniiUngu: UNGU.nogoon,
            ungu: '#dff3e0',
            darakh: bugdiigKhiikh,
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsagaan },
  jagsaalt: { flex: 1, paddingHorizontal: ZAI.x2 },
  ustgakh: {
    minWidth: 56,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ZAI.x1,
  },
});
