/*
 * Asks the given address again and again while the check is switched on and writes a line for each
 * outcome. A timer calls `suljeeShalgakhLog`, which turns an answer or an error into a `LogMur`,
 * and the component adds that to its list. The lines live in the component alone and go with it.
 * The recording switch is also held locally and reaches the shared state when the screen is closed
 * by its own button.
 */
import { isAxiosError } from 'axios';
import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { IkhBieScroll } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScroll';
import { WEMText } from '#/khuudas/bureldekhuunKheseg/text';
import { KHURELTSEKH_KHEMJEE, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { khuvilbarAsuuya } from '#/server_client/nevtrekh';
import { khevShinj } from '#/server_client/togtmol';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { ZuragIcon, type ZuragNer } from '#/zurag/icon';

/**
 * Adds the params of this route to the shared interface, so that `KhuudasProps<'log'>` knows them.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    /** Both as they stand typed in the connection settings. */
    log: { khandakhKhayag: string; baiguullaga: string };
  }
}

interface LogMur {
  ner: string;
  /** Why it failed; "" after an answer. */
  tuluv: string;
  /**
   * Colours `tuluv` alone; `ner` keeps the grey of the list.
   */
  khariuUngu: string;
}

/**
 * In milliseconds. The interval does not fire at once, so the first attempt starts five seconds
 * after the check is switched on.
 */
const DAVTAMJ = 5000;
const NOGOON = '#3ddc68';

/** Shows whether the server answers: a line for every attempt while the check is on. */
export default function Log({ route }: KhuudasProps<'log'>) {
  const { khandakhKhayag, baiguullaga } = route.params;
  const [muruud, setMuruud] = useState<LogMur[]>([]);
  const [suljeeShalgajBaina, setSuljeeShalgajBaina] = useState(false);
  // Read once, when the screen opens. Pressing the button changes this copy, and `khaakh` writes
  // it back.
  const [bichlegEsekh, setBichlegEsekh] = useState(() => tuluvAvya().repeatoIdevkhjuulekhEsekh ?? false);
  const { top, bottom } = useSafeAreaInsets();
  // Kept in a ref so that the cleanup on closing can reach the timer without a new drawing when it
  // is set.
  const tseverlekhTsag = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!suljeeShalgajBaina) return;
    // The timer does not wait for the answer. With answers slower than five seconds several
    // attempts run at once, and the lines stand in the order in which they ended.
    const tsag = setInterval(async () => {
      const mur = await suljeeShalgakhLog(khandakhKhayag);
      setMuruud((umnukh) => [...umnukh, mur]);
    }, DAVTAMJ);
    // Stops further attempts; one already sent runs to its end.
    return () => clearInterval(tsag);
  }, [suljeeShalgajBaina]);
  useEffect(() => () => clearTimeout(tseverlekhTsag.current), []);

  function tseverlekh() {
    setSuljeeShalgajBaina(false);
    // An attempt under way may still add its line.
    tseverlekhTsag.current = setTimeout(() => setMuruud([]), 300);
  }

  function khaakh() {
    tuluvUgukh({ repeatoIdevkhjuulekhEsekh: bichlegEsekh });
    butsakh();
  }

  // Both must match. The address is compared as typed, the other in small letters, so "Demo"
  // matches an entry "demo", and an entry with capitals would never match.
  const turshiltiinEsekh =
    tokhirgoo.turshiltiinKhayaguud.includes(khandakhKhayag) &&
    tokhirgoo.turshiltiinBaiguullaguud.includes(baiguullaga.toLowerCase());

  return (
    <View style={[styles.khuudas, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.tovchnuud}>
        <LogTovch ner="Хаах" zurag="khaakh" daragdsan={khaakh} />
        <View style={styles.dund}>
          <LogTovch
            ner="Сүлжээ шалгах"
            zurag="suljee"
            asaaltai={suljeeShalgajBaina}
            daragdsan={() => setSuljeeShalgajBaina(!suljeeShalgajBaina)}
          />
          {turshiltiinEsekh && (
            <LogTovch
              ner="Туршилтын бичлэг"
              zurag="bichlegch"
              asaaltai={bichlegEsekh}
              daragdsan={() => setBichlegEsekh(!bichlegEsekh)}
            />
          )}
        </View>
        <LogTovch ner="Цэвэрлэх" zurag="ustgakh" daragdsan={tseverlekh} />
      </View>
      <IkhBieScroll guildDotorKhevShinj={styles.muruud}>
        {muruud.map(({ ner, tuluv, khariuUngu }, i) => (
          <View key={i} style={styles.mur}>
            <WEMText text={ner} style={styles.text} />
            {tuluv !== '' && <WEMText text={` :  ${tuluv}`} style={[styles.text, { color: khariuUngu }]} />}
          </View>
        ))}
      </IkhBieScroll>
    </View>
  );
}

/** The line of one attempt. */
async function suljeeShalgakhLog(khandakhKhayag: string): Promise<LogMur> {
  // Called after the wait, so the time in the line is that of the outcome, not of the sending.
  const murUusgekh = (temdeg: string, tuluv: string, khariuUngu: string) => ({
    ner: `${temdeg} ${dayjs().format('HH:mm:ss.SSS')} ► ${khandakhKhayag}`,
    tuluv,
    khariuUngu,
  });
  try {
    await khuvilbarAsuuya(khandakhKhayag);
    return murUusgekh('🟢', '', NOGOON);
  } catch (aldaa) {
    // An error without a response, such as a broken connection, shows its message in quotes. With
    // a response, 404 gives `status: 404.`, and 500 with the body {"a":1} gives `status: 500.
    // aldaa: {"a":1}.`; the body is shown for 500 alone.
    const khariu = isAxiosError(aldaa) ? aldaa.response : undefined;
    if (!khariu) return murUusgekh('🔴', ` aldaa: ${JSON.stringify((aldaa as Error).message)}.`, 'red');
    const biye = khariu.status === 500 ? ` aldaa: ${JSON.stringify(khariu.data)}.` : '';
    return murUusgekh('🔴', `status: ${khariu.status}.${biye}`, 'red');
  }
}

interface LogTovchProps {
  /**
   * Not drawn: it is what a screen reader says for the icon.
   */
  ner: string;
  zurag: ZuragNer;
  /**
   * Left out for a button that is no switch; its icon stays white.
   */
  asaaltai?: boolean;
  daragdsan: () => void;
}

function LogTovch({ ner, zurag, asaaltai, daragdsan }: LogTovchProps) {
  return (
    <Darakh
      accessibilityLabel={ner}
      accessibilityState={{ selected: asaaltai }}
      onPress={daragdsan}
      style={styles.tovch}
    >
      <ZuragIcon ner={zurag} khemjee={26} ungu={asaaltai ? NOGOON : '#ffffff'} />
    </Darakh>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: '#101317' },
  tovchnuud: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: ZAI.x2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#3a4048',
  },
  dund: { flexDirection: 'row', gap: ZAI.x6 },
  tovch: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  muruud: { padding: ZAI.x3, gap: ZAI.x2 },
  mur: { flexDirection: 'row', flexWrap: 'wrap' },
  text: { fontFamily: khevShinj.fontFamily, fontSize: USEG.baga, color: '#aab2bc' },
});
