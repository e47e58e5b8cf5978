import AntDesign from '@expo/vector-icons/AntDesign';
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { createStore, type StoreApi } from 'zustand/vanilla';
import type { TuruliinKhoch } from '#/goods_model/turul';
import { JagsaaltBeldets, sse_get_kholbolt, TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ajiltniiKhuseltShiidverleye } from '#/khuudas/undsen/medeelelAvya';
import { useKharagdakhadSergeekh } from '#/khuudas/useKharagdakhadSergeekh';
import { asuuya } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { jagsaaltAsuuya, jagsaaltaasKhaikh } from '#/server_client/jagsaaltAvya';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { type KhuudasProps, sergeejButsakh } from '#/server_client/khudulguun';
import { tuluvUgukh, useTuluv } from '#/server_client/tuluv';
import { tuluvluguutBusZakhialgaUstgakh_bts, tuluvluguutBusZakhialgiinUgugdul } from '../barimtTsutslakh';
import type { DaraaliinMur } from '../khairtsag/mur';
import { SongoltiinKhul } from '../songoltiinKhul';
import { turuliinKhochoorUtgaBeldekh } from '../turuliinKhoch';
import {
  barimtDuudakhKholbokhZamBurduulya,
  daraalalOlokh,
  khaikhTextuud,
  murniiKhochOlokh,
} from './daraalaluud';
import { murnuudBeldekh } from './murnuud';
import { DaraaliinMurZagvar, type MuriinUildluud } from './murZagvar';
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
  if (kholbokhTurul === 'sse') return sse_get_kholbolt<DaraaliinMur>(kholbokhZam);
  const murnuud = jagsaaltAsuuya(kholbokhZam, damjuulakhUtga);
  return daraalalOlokh(turuliinKhoch)?.kholboos.asuulga
    ? murnuud
    : jagsaaltaasKhaikh<DaraaliinMur>(murnuud, khuudas.khaikhUtga, (mur) =>
        khaikhTextuud(turuliinKhoch, mur),
      );
}

/** The documents of one kind that wait for the user. */
export default function ShiidverlekhBarimtuud_undsen({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/shiidverlekhBarimtuud/shiidverlekhBarimtuud'>) {
  const turuliinKhoch = useTuluv((tuluv) => tuluv.turuliinKhoch) ?? '';
  const [songogdsonBarimtuud] = useState(() => createStore<SongogdsonBarimt[]>(() => []));
  const jagsaalt = useRef<JagsaaltBeldetsUildel<DaraaliinMur>>(null);
  const daraalal = daraalalOlokh(turuliinKhoch);
  const { garchig, khailtiinTailbar, tovchTootoiGarchig } = turuliinKhochoorUtgaBeldekh(turuliinKhoch);

  const setSongogdson = (songogdson: SongogdsonBarimt[]) => songogdsonBarimtuud.setState(songogdson, true);
  const khuudasSergeekh = useCallback(() => {
    setSongogdson([]);
    jagsaalt.current?.khuudasniiEkhendOchikhSergeekh();
  }, []);

  useFocusEffect(
    useCallback(() => {
      tuluvUgukh({ zakhialgiinDelgerengui_damjuulakhUtga: null });
    }, []),
  );
  useKharagdakhadSergeekh(params?.sergeekh, khuudasSergeekh);

  const uildluud = useMemo((): MuriinUildluud | null => {
    if (!daraalal) return null;
    const khoch = turuliinKhoch as TuruliinKhoch;
    return {
      turuliinKhoch: khoch,
      daraalal,
      songogdsonBarimtuud,
      barimtSongokh: (mur, zurag) => {
        const turuliinKhoch = murniiKhochOlokh(khoch, mur);
        const { garchig } = turuliinKhochoorUtgaBeldekh(turuliinKhoch);
        negUdaaKhiiye('daraalaasNeekh', async () => daraalal.neelt?.(mur, { turuliinKhoch, garchig, zurag }));
      },
      barimtChecklekh: (mur) => {
        if (daraalal.songolt) setSongogdson(checklekh(songogdsonBarimtuud.getState(), mur, daraalal.songolt));
      },
      ajiltniiKhuseltShiidverlekh: async (khuseltiinKhoch, zuvshuursunEsekh) => {
        if (await ajiltniiKhuseltShiidverleye(khuseltiinKhoch, zuvshuursunEsekh)) khuudasSergeekh();
      },
      tsonkhNeekh: (uildel, mur) => khairtsagniiUildelKhiiye(uildel, mur, khoch, khuudasSergeekh),
    };
  }, [daraalal, turuliinKhoch, khuudasSergeekh]);

  async function bugdiigKhiikh() {
    if (daraalal?.asuultgui || (await asuuya('Та уг үйлдлийг хийхдээ итгэлтэй байна уу ?', '')))
      daraalal?.bugdiinUildel?.(songogdsonBarimtuud.getState(), {
        turuliinKhoch: turuliinKhoch as TuruliinKhoch,
        khuudasSergeekh,
        setSongogdson,
      });
  }

  async function bugdiigTsutslakh() {
    if (await asuuya('Та ЦУЦЛАХ үйлдлийг хийхдээ итгэлтэй байна уу ?', ''))
      tuluvluguutBusZakhialgaUstgakh_bts(
        tuluvluguutBusZakhialgiinUgugdul(songogdsonBarimtuud.getState()),
        null,
        khuudasSergeekh,
        setSongogdson,
      );
  }

  const { asuulga, sse } = daraalal?.kholboos ?? { sse: true };
  return (
    <View style={styles.khuudas}>
      <TolgoiEngiin khuudasniiNer={garchig} onPressLeft={() => sergeejButsakh(APPZAM.UNDSEN)} />
      {turuliinKhoch !== '' && (
        <View style={styles.jagsaalt}>
          <JagsaaltBeldets<DaraaliinMur, unknown, MuriinUildluud | null>
            key={turuliinKhoch}
            ref={jagsaalt}
            jagsaaltbeldekhTurul={sse ? 'sse' : 'axios'}
            undsenAjillagaa={{
              jagsaaltiinUilchilgeeDuudya: (khuudas) => jagsaaltAvya(turuliinKhoch, khuudas),
              zuragtaiUgugdul: daraalal?.zuragtai ? 'zurgiinZam' : null,
            }}
            JagsaaltandKharagdakhZagvar={DaraaliinMurZagvar}
            JagsaaltandKharagdakhZagvar_UndsenUildluud={uildluud}
            khailtiinTailbar={khailtiinTailbar}
            khailtiinBaruunTaliinZagvar={() =>
              daraalal?.tsutslakh && (
                <SongogdsonToo songogdsonBarimtuud={songogdsonBarimtuud}>
                  {(too) =>
                    too > 0 && (
                      <Darakh accessibilityLabel="Цуцлах" onPress={bugdiigTsutslakh} style={styles.ustgakh}>
                        <AntDesign name="delete" size={24} color={UNGU.ulaan} />
                        <WEMText text={too} style={{ fontWeight: 'bold' }} />
                      </Darakh>
                    )
                  }
                </SongogdsonToo>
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
      <SongogdsonToo songogdsonBarimtuud={songogdsonBarimtuud}>
        {(too) => (
          <SongoltiinKhul
            too={too}
            tseverlekh={() => setSongogdson([])}
            tovchnuud={
              daraalal?.bugdiinUildel
                ? [
                    {
                      garchig: tovchTootoiGarchig,
                      zurag: 'check-circle',
                      zuragniiUngu: UNGU.nogoon,
                      ungu: '#dff3e0',
                      darakh: bugdiigKhiikh,
                    },
                  ]
                : []
            }
          />
        )}
      </SongogdsonToo>
    </View>
  );
}

/** Draws what shows how many are ticked: with each tick anew, without the list. */
const SongogdsonToo = ({
  songogdsonBarimtuud,
  children,
}: {
  songogdsonBarimtuud: StoreApi<SongogdsonBarimt[]>;
  children: (too: number) => ReactNode;
}) => children(useStore(songogdsonBarimtuud, ({ length }) => length));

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
