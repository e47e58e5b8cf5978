import AntDesign from '@expo/vector-icons/AntDesign';
import Feather from '@expo/vector-icons/Feather';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { Dialog } from '#/khuudas/bureldekhuunKheseg/dialog';
import { JagsaaltaasSongokhTsonkh } from '#/khuudas/bureldekhuunKheseg/jagsaaltaasSongokhTsonkh';
import { BULAN, KHURELTSEKH_KHEMJEE, TOM_SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tuluvAvya } from '#/server_client/tuluv';
import { type KhuseltiinTurul, khoishluulakhErkhteiEsekh } from './durem';
import type { OlnoorSongokh } from './useOlnoorSongokh';

/** Left of the search box: turns the selection on, by way of a small menu, and off. */
export function SongoltiinTovch({ songolt, ekhlekh }: { songolt: OlnoorSongokh; ekhlekh: () => void }) {
  const [tsesNeelttei, setTsesNeelttei] = useState(false);
  const songojBaina = songolt.khariltsagchOlnoorSongokh;

  function darakh() {
    if (!songojBaina) return setTsesNeelttei(true);
    songolt.setKhariltsagchOlnoorSongokh(false);
    songolt.songoltTseverlekh();
  }
  return (
    <>
      <Darakh
        accessibilityLabel={songojBaina ? 'Сонголт болих' : 'Засах'}
        onPress={darakh}
        style={styles.tovch}
      >
        {songojBaina ? (
          <AntDesign name="close-circle" size={24} color={UNGU.ulaan} />
        ) : (
          <Feather name="edit-2" size={22} color={UNGU.textSaaral} />
        )}
      </Darakh>
      <Dialog kharuulakh={tsesNeelttei} gadnaDarakh={() => setTsesNeelttei(false)}>
        <Darakh
          onPress={() => {
            setTsesNeelttei(false);
            ekhlekh();
          }}
          style={styles.tses}
        >
          <WEMText text="Харилцагч сонгох" />
        </Darakh>
      </Dialog>
    </>
  );
}

const KHUSELTUUD: [KhuseltiinTurul, string][] = [
  ['khoishluulakh', 'Хойшлуулах хүсэлт илгээх'],
  ['shiljuulekh', 'Шилжүүлэх хүсэлт илгээх'],
];

/** What can be asked for the chosen customers, and the reasons for it. */
export function SongoltiinKhul({ songolt }: { songolt: OlnoorSongokh }) {
  const { bottom } = useSafeAreaInsets();
  const too = songolt.songogdsonKhariltsagchid.length;
  const khoishluulakhErkhtei = khoishluulakhErkhteiEsekh(tuluvAvya().TugeegchUdurtuuTushaakhEsekh);
  return (
    <>
      {songolt.khariltsagchOlnoorSongokh && too > 0 && (
        <View style={[styles.khul, { paddingBottom: bottom + ZAI.x2 }]}>
          <Darakh
            accessibilityLabel="Сонгосныг цэвэрлэх"
            onPress={songolt.songoltTseverlekh}
            style={styles.tovch}
          >
            <Feather name="x" size={24} color={UNGU.textSaaral} />
          </Darakh>
          <View style={styles.khuseltuud}>
            {KHUSELTUUD.filter(([turul]) => turul === 'shiljuulekh' || khoishluulakhErkhtei).map(
              ([turul, ner]) => (
                <Darakh key={turul} onPress={() => songolt.khuseltEkhlekh(turul)} style={styles.khuselt}>
                  <WEMText text={ner} style={styles.khuseltiinNer} />
                  <WEMText text={too} style={styles.too} />
                </Darakh>
              ),
            )}
          </View>
        </View>
      )}
      <JagsaaltaasSongokhTsonkh
        dialogKharuulakh={songolt.songokhShaltgaanuud !== null}
        setdialogKharuulakh={() => songolt.setSongokhShaltgaanuud(null)}
        jagsaalt={songolt.songokhShaltgaanuud}
        setjagsaalt={songolt.setSongokhShaltgaanuud}
        utgaSongokh={songolt.khuseltIlgeekh}
        garchig="Шалтгаан сонгох:"
        dugaarlaltKharuulakh
      />
    </>
  );
}

const styles = StyleSheet.create({
  tovch: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tses: { minHeight: KHURELTSEKH_KHEMJEE, justifyContent: 'center', paddingHorizontal: ZAI.x4 },
  khul: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: ZAI.x2,
    paddingRight: ZAI.x3,
    backgroundColor: UNGU.tsagaan,
    ...TOM_SUUDER,
  },
  khuseltuud: { flex: 1, gap: ZAI.x2 },
  khuselt: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: ZAI.x4,
    borderRadius: BULAN.dund,
    backgroundColor: UNGU.uildliinAr,
  },
  khuseltiinNer: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.uildel, flexShrink: 1 },
  too: { fontSize: USEG.tom, fontWeight: 'bold', color: UNGU.uildel },
});
