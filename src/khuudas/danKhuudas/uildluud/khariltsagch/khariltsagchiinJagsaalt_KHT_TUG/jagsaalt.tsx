import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { JagsaaltBeldets, SoligddogIconFunc, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { GazriinZuragTsonkhniiAjillagaa } from '#/khuudas/bureldekhuunKheseg/gazriinZuragTsonkh';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import type { Talbar, Tseg } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { BULAN, KHURELTSEKH_KHEMJEE, TOM_SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import { amjilttaiEsekh, khiigdsenEsekh } from '#/server_client/khariu';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya, useTuluv } from '#/server_client/tuluv';
import type { Khariltsagch } from '#/server_client/turul';
import {
  ankhniiShuult,
  type KharakhTurul,
  type KhariltsagchiinShuult,
  NADAD_OIR,
  SANUULAKH,
  TABUUD,
  TULUVLUGUUT,
  TULUVLUGUUT_BUS,
  tuluvuudTooBolgokh,
} from './durem';
import { KhariltsagchiinMedeelelKharakhModal } from './khariltsagchiinMedeelel';
import { khariltsagchSongokh } from './khariltsagchSongokh';
import { bairshilKhadgalya, khariltsagchidAvya, sanuulya } from './khuselt';
import { Mur, type MuriinUildluud } from './mur';
import { SongoltiinKhul, SongoltiinTovch } from './olnoorSongokh';
import { useBairshlaarSergeekh } from './useBairshlaarSergeekh';
import { useOlnoorSongokh } from './useOlnoorSongokh';

const BAIRSHIL: Talbar = {
  ner: 'Байршил сонгох',
  khoch: 'bairshil',
  turul: 'TsonkhNeekh',
  zaavalBuglukhEsekh: true,
  utga: null,
};

const KHOOSON: Record<KharakhTurul, string> = {
  [NADAD_OIR]: 'Ойролцоо харилцагч алга',
  [TULUVLUGUUT]: 'Өнөөдөр төлөвлөсөн харилцагч алга',
  [TULUVLUGUUT_BUS]: 'Төлөвлөөгүй харилцагч алга',
};

interface KhariltsagchiinJagsaaltProps {
  /** The list exists only while its screen is in front. */
  urdEsekh: boolean;
  shalguurKhaakh: boolean;
  tsegguiKhariltsagchid: boolean;
  etsegTurul: number;
  jagsaaltDuudajBaina: boolean;
  setJagsaaltDuudajBaina: (duudajBaina: boolean) => void;
}

export function KhariltsagchiinJagsaalt({
  urdEsekh,
  shalguurKhaakh,
  tsegguiKhariltsagchid,
  etsegTurul,
  jagsaaltDuudajBaina,
  setJagsaaltDuudajBaina,
}: KhariltsagchiinJagsaaltProps) {
  const [{ buleg }] = useState(() => tuluvAvya().khandakhErkh!);
  const tugeegchEsekh = buleg === 'Tugeegch';
  const borluulagchEsekh = buleg === 'ZakhialgiinBorluulagch';
  const bairshlaarEsekh = !borluulagchEsekh && !tsegguiKhariltsagchid;
  const bairshilDutuu = useTuluv(({ miniiBairshil }) => !miniiBairshil) && bairshlaarEsekh;
  const jagsaaltRef = useRef<JagsaaltBeldetsUildel<Khariltsagch, KhariltsagchiinShuult>>(null);
  const sergeekh = () => jagsaaltRef.current?.khuudasSergeekh();
  const [khailtBichijBaina, setKhailtBichijBaina] = useState(false);
  const songolt = useOlnoorSongokh(tugeegchEsekh, sergeekh);
  const { khariltsagchOlnoorSongokh, songogdsonKhariltsagchid } = songolt;
  const bairshilKhaikh = useBairshlaarSergeekh(
    urdEsekh && bairshlaarEsekh,
    khailtBichijBaina || khariltsagchOlnoorSongokh,
    sergeekh,
  );
  const [medeelelKharakh, setMedeelelKharakh] = useState<Khariltsagch | null>(null);
  const [khmKharuulakh, setKhmKharuulakh] = useState(false);
  const [tseggui, setTseggui] = useState<Khariltsagch | null>(null);
  const [tsegSongojBaina, setTsegSongojBaina] = useState(false);

  /** Rows that are on their way take the place of those on the screen first. */
  async function songojEkhlekh() {
    await jagsaaltRef.current?.achaalalKhuleeye();
    songolt.setKhariltsagchOlnoorSongokh(true);
  }

  const [ekhniiShuult] = useState(() => ankhniiShuult(shalguurKhaakh));
  const odooShuult = () => jagsaaltRef.current?.khuudas?.nemeltNukhtsul ?? ekhniiShuult;
  function shuultSolikh(shuult: KhariltsagchiinShuult) {
    songolt.setKhariltsagchOlnoorSongokh(false);
    jagsaaltRef.current?.setkhuudasniiDugaar(0);
    jagsaaltRef.current?.setnemeltNukhtsul({ ...odooShuult(), ...shuult });
  }

  const undsenUildluud = useMemo(
    (): MuriinUildluud => ({
      tugeegchEsekh,
      sanuulakhEsekh: etsegTurul === SANUULAKH,
      khariltsagchOlnoorSongokh,
      songogdsonKhariltsagchid,
      songokh: (khariltsagch) => {
        if (jagsaaltRef.current?.jagsaaltDuudajBaina) return;
        if (khariltsagchOlnoorSongokh) return songolt.khariltsagchOlnoorSongokhFunc(khariltsagch);
        khariltsagchSongokh(khariltsagch, {
          kharakhTurul: odooShuult().kharakhTurul,
          tsegguiKhariltsagchid,
          etsegTurul,
          tsegSongokh: (songogdson) => {
            setTseggui(songogdson);
            setTsegSongojBaina(true);
          },
        });
      },
      medeelelKharakh: (khariltsagch) => {
        setMedeelelKharakh(khariltsagch);
        setKhmKharuulakh(true);
      },
      sanuulakh: async (khariltsagch) => {
        const khariu = await sanuulya(khariltsagch);
        if (khiigdsenEsekh(khariu) || khariu?.turul === 'sergeekh') sergeekh();
      },
    }),
    [khariltsagchOlnoorSongokh, songogdsonKhariltsagchid, tsegguiKhariltsagchid],
  );

  async function tsegguiKhariltsagchidBairshilKhadgalakh(tseg: Tseg) {
    if (!tseggui) return;
    const khariu = await bairshilKhadgalya(tseggui, tseg);
    if (!khariu) return;
    const amjilttai = amjilttaiEsekh(khariu);
    if (!amjilttai && khariu.turul !== 'sergeekh') return;
    if (amjilttai) sonorduulgaKharuulakh('Амжилттай', 'Харилцагчийн байршил хадгаллаа', 'amjilttai');
    setTseggui(null);
    sergeekh();
  }

  function khoosonText(): string {
    const { khaikhUtga, nemeltNukhtsul } = jagsaaltRef.current?.khuudas ?? {};
    if (bairshilDutuu) return 'Байршил тогтоогдсонгүй!\n\nGPS -ээ асаасан уу?';
    if (khaikhUtga) return `"${khaikhUtga}" харилцагч олдсонгүй`;
    if (nemeltNukhtsul?.zochilsonEsekh) return 'Зочилсон харилцагч алга';
    return nemeltNukhtsul?.kharakhTurul ? KHOOSON[nemeltNukhtsul.kharakhTurul] : 'Харилцагч алга';
  }

  const marshrutTovch = !khariltsagchOlnoorSongokh && odooShuult().kharakhTurul !== TULUVLUGUUT_BUS;
  function marshrutNeekh() {
    const khBairshil = jagsaaltRef.current?.jagsaalt;
    if (khBairshil?.length) utgaarIrsenZamiigNeekh(APPZAM.UILDLUUD.Marshrut, { khBairshil });
  }

  return (
    <>
      <View style={{ flex: 1 }}>
        {urdEsekh && (
          <JagsaaltBeldets<Khariltsagch, KhariltsagchiinShuult, MuriinUildluud>
            ref={jagsaaltRef}
            jagsaaltbeldekhTurul="axios"
            undsenAjillagaa={{
              jagsaaltiinUilchilgeeDuudya: (khuudas) => {
                if (khuudas.khuudasniiDugaar === 0) bairshilKhaikh();
                return khariltsagchidAvya(khuudas, { tsegguiKhariltsagchid, etsegTurul });
              },
              nemeltNukhtsul_ankhniiUtga: ekhniiShuult,
              zuragtaiUgugdul: 'AmjiltguiZurgiinZam',
            }}
            shineUtgaKhurvuulekhFunc={async (murnuud) => murnuud.map(tuluvuudTooBolgokh)}
            JagsaaltandKharagdakhZagvar={Mur}
            murDakhinAshiglakh
            JagsaaltandKharagdakhZagvar_UndsenUildluud={undsenUildluud}
            tsugluulsanMedeelelAvakhTalbar="songogdsonKhariltsagchid"
            setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
            setKhailtBichijBaina={setKhailtBichijBaina}
            keyboardShalgakh
            khailtiinTailbar="Харилцагч хайх"
            khailtiinZuunTaliinZagvar={(jagsaalt) =>
              tugeegchEsekh &&
              !shalguurKhaakh &&
              (khariltsagchOlnoorSongokh || (jagsaalt.length > 0 && !odooShuult().zochilsonEsekh)) && (
                <SongoltiinTovch songolt={songolt} ekhlekh={songojEkhlekh} />
              )
            }
            khailtiinBaruunTaliinZagvar={() =>
              !borluulagchEsekh &&
              !shalguurKhaakh && (
                <SoligddogIconFunc
                  garchig="Зочилсон"
                  idevkhteiTuluv={odooShuult().zochilsonEsekh}
                  tuluvSolikh={() => shuultSolikh({ zochilsonEsekh: !odooShuult().zochilsonEsekh })}
                  khairtsagKhevShinj={styles.soligch}
                />
              )
            }
            khailtiinDoodTaliinZagvar={(khuudas) =>
              borluulagchEsekh ? (
                <Darakh
                  onPress={() => utgaarIrsenZamiigNeekh(APPZAM.UILDLUUD.ShineKhariltsagch)}
                  style={styles.shineKhariltsagch}
                >
                  <WEMText text="Шинэ харилцагчаар захиалга авах" style={styles.shineKhariltsagchiinNer} />
                </Darakh>
              ) : (
                !shalguurKhaakh && (
                  <Tabuud
                    tabuud={TABUUD[buleg] ?? []}
                    songogdson={(khuudas?.nemeltNukhtsul ?? ekhniiShuult).kharakhTurul}
                    khaalttai={jagsaaltDuudajBaina}
                    songokh={(kharakhTurul) => {
                      jagsaaltRef.current?.setJagsaalt([]);
                      shuultSolikh({ kharakhTurul });
                    }}
                  />
                )
              )
            }
            jagsaaltKhoosonUedKharuulakhTextFunc={() => (
              <WEMText text={khoosonText()} style={styles.khooson} />
            )}
          />
        )}
        {urdEsekh && marshrutTovch && (
          <Darakh accessibilityLabel="Газрын зураг" onPress={marshrutNeekh} style={styles.marshrut}>
            <MaterialCommunityIcons name="map-marker-path" size={30} color={UNGU.tsenkher} />
          </Darakh>
        )}
      </View>
      <SongoltiinKhul songolt={songolt} />
      <KhariltsagchiinMedeelelKharakhModal
        songogdsonKhariltsagch={medeelelKharakh}
        khmKharuulakh={khmKharuulakh}
        setKhmKharuulakh={setKhmKharuulakh}
      />
      {tsegguiKhariltsagchid && (
        <GazriinZuragTsonkhniiAjillagaa
          talbar={BAIRSHIL}
          showGazriinZuragTsonkh={tsegSongojBaina}
          setShowGazriinZuragTsonkh={setTsegSongojBaina}
          utgaUgukh={(_, tseg) => tsegguiKhariltsagchidBairshilKhadgalakh(tseg)}
        />
      )}
    </>
  );
}

interface TabuudProps {
  tabuud: readonly KharakhTurul[];
  songogdson?: KharakhTurul;
  /** While the list loads. */
  khaalttai: boolean;
  songokh: (tab: KharakhTurul) => void;
}

function Tabuud({ tabuud, songogdson, khaalttai, songokh }: TabuudProps) {
  return (
    <View role="tablist" style={styles.tabuud}>
      {tabuud.map((tab) => {
        const songogdsonEsekh = tab === songogdson;
        const color = khaalttai ? '#ccc' : songogdsonEsekh ? '#26b91b' : 'black';
        return (
          <Darakh
            key={tab}
            accessibilityRole="tab"
            aria-selected={songogdsonEsekh}
            onPress={() => !khaalttai && songokh(tab)}
            style={styles.tab}
          >
            <WEMText
              text={tab}
              style={{ fontSize: 15, color, fontWeight: songogdsonEsekh ? 'bold' : 'normal' }}
            />
          </Darakh>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  soligch: { flexGrow: 0, flexShrink: 0, flexBasis: 72 },
  tabuud: { flexDirection: 'row', justifyContent: 'space-evenly' },
  tab: { minHeight: KHURELTSEKH_KHEMJEE, justifyContent: 'center', paddingHorizontal: ZAI.x1 },
  shineKhariltsagch: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: ZAI.x2,
    marginTop: ZAI.x2,
    borderRadius: BULAN.dund,
    backgroundColor: UNGU.todNogoon,
  },
  shineKhariltsagchiinNer: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.tsagaan },
  khooson: {
    fontSize: USEG.undsen,
    color: UNGU.textSaaral,
    textAlign: 'center',
    margin: ZAI.x8,
  },
  marshrut: {
    position: 'absolute',
    right: ZAI.x4,
    bottom: ZAI.x6,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.tsagaan,
    ...TOM_SUUDER,
  },
});
