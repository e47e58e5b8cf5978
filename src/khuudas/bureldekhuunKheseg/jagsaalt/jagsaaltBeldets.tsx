import {
  type ComponentType,
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import type { JagsaaltiinTokhirgoo } from '#/server_client/jagsaalt/jagsaalt';
import type { KhuchintaiAsuulga } from '#/server_client/jagsaalt/turul';
import { Darakh } from '../darakh';
import { Icon } from '../icon';
import { EngiinKhailt, type KhailtiinUildel } from '../khailt';
import { WEMText } from '../text';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '../ungu';
import { IkhBieScrollFlashJagsaalt, type JagsaaltiinScroll } from './ikhBieScrollJagsaalt';
import { KhuliinTurluud, type KhuliinTurul } from './khuliinTurluud';
import {
  khailtiinTailbarOlokh,
  kharakhTurulOlokh,
  nukhtsuliinUtga,
  type UndsenAjillagaa,
  useKeyboardTuluv,
} from './khuudasniiAsuulga';
import { type JagsaaltiinMurProps, useMurniiRefs, useMurZurakh, useZurguud } from './mur';
import { TurliinMur } from './turliinMur';
import { useJagsaalt } from './useJagsaalt';

/** What a list page offers to its screen. */
export interface JagsaaltBeldetsUildel<Mur, N = unknown> {
  /** Loads page 0 again with the query in force. */
  khuudasSergeekh: () => void;
  /** Scrolls to the first row, then does the same. */
  khuudasniiEkhendOchikhSergeekh: () => void;
  /** Replaces the extra filter, which starts the list over. */
  setnemeltNukhtsul: (nemeltNukhtsul: N) => void;
  /** Empties the search box and the search. */
  khailtTseverlekh: () => void;
  readonly khuudas: KhuchintaiAsuulga<N> | null;
  readonly jagsaalt: Mur[];
  setJagsaalt: (jagsaalt: Mur[]) => void;
  readonly jagsaaltDuudajBaina: boolean;
  /** Waits until the rows are those of the query in force; false when they could not be loaded. */
  achaalalKhuleeye: () => Promise<boolean>;
  /** A number other than 0 loads that page. */
  setkhuudasniiDugaar: (khuudasniiDugaar: number) => void;
}

interface JagsaaltBeldetsProps<Mur extends object, N, U> {
  ref?: Ref<JagsaaltBeldetsUildel<Mur, N>>;
  /** "axios": each page is one reply. "sse": each page is an event stream, shown when it ends. */
  jagsaaltbeldekhTurul: JagsaaltiinTokhirgoo<Mur, N>['turul'];
  undsenAjillagaa: UndsenAjillagaa<N>;
  /** Draws one row. */
  JagsaaltandKharagdakhZagvar: ComponentType<JagsaaltiinMurProps<Mur, N, U>>;
  /** The rows keep no state of their own, so that one may turn into another while the list scrolls: smoother. */
  murDakhinAshiglakh?: boolean;
  /** Actions and values of the screen, handed to every row as `undsenUildluud`. */
  JagsaaltandKharagdakhZagvar_UndsenUildluud?: U;
  /** Names the collected value among them; every row redraws with each new record of actions. */
  tsugluulsanMedeelelAvakhTalbar?: string | readonly string[];
  /** Search hint; without it there is no search row. */
  khailtiinTailbar?: string | null;
  /** Gives way while something is typed into the search box. */
  khailtiinZuunTaliinZagvar?: (jagsaalt: Mur[]) => ReactNode;
  khailtiinBaruunTaliinZagvar?: () => ReactNode;
  khailtiinDoodTaliinZagvar?: (khuudas: KhuchintaiAsuulga<N> | null) => ReactNode;
  /** Scrolling closes an open keyboard. */
  keyboardShalgakh?: boolean;
  /** Says that nothing was found; not shown where a failure left the list empty. */
  jagsaaltKhoosonUedKharuulakhText?: string;
  jagsaaltKhoosonUedKharuulakhTextFunc?: () => ReactNode;
  /** Called when a failed load or an empty stream leaves the list empty. */
  jagsaaltKhoosonBolButsakhFunc?: () => void;
  ikhBieZagvar_guiltDotor?: {
    /** No further pages and no pull-to-refresh. */
    guiltKhaakh?: boolean;
    jagsaaltiinZuvshuurugdsunUildluud?: readonly string[];
  };
  /** Allows pull-to-refresh all the same. */
  khuudasSergeey?: boolean;
  /** The screen's own loading flag, kept equal to the list's. */
  setJagsaaltDuudajBaina?: (duudajBaina: boolean) => void;
  /** The same for whether somebody types into the search box: a list loaded meanwhile takes it away from him. */
  setKhailtBichijBaina?: (bichijBaina: boolean) => void;
  /** Converts the rows of a single reply before they are shown. */
  shineUtgaKhurvuulekhFunc?: (murnuud: Mur[]) => Promise<Mur[]>;
  scrollRef?: RefObject<JagsaaltiinScroll<Mur> | null>;
  /** Tabs over the search row; the screen sets filter, rows and page itself. */
  nemeltZagvar_tolgoi?: {
    kharuulakhTurul?: readonly string[];
    turulUurchlukh: (
      turul: string,
      setkhuudasniiDugaar: (khuudasniiDugaar: number) => void,
      setJagsaalt: (jagsaalt: Mur[]) => void,
    ) => void;
    khairtsagKhevShinj?: StyleProp<ViewStyle>;
    utgaKhevShinj?: StyleProp<TextStyle>;
  };
  /** A bar at the bottom of the page. */
  nemeltZagvar_khul?: {
    kharuulakhTurul?: readonly KhuliinTurul[];
    turulUurchlukh: (turul: string) => void;
  };
}

/** The paged, searchable list page that most list screens are built on. */
export function JagsaaltBeldets<Mur extends object, N = unknown, U = unknown>({
  ref,
  jagsaaltbeldekhTurul,
  undsenAjillagaa,
  JagsaaltandKharagdakhZagvar,
  murDakhinAshiglakh,
  JagsaaltandKharagdakhZagvar_UndsenUildluud: undsenUildluud,
  tsugluulsanMedeelelAvakhTalbar,
  khailtiinTailbar,
  khailtiinZuunTaliinZagvar,
  khailtiinBaruunTaliinZagvar,
  khailtiinDoodTaliinZagvar,
  keyboardShalgakh,
  jagsaaltKhoosonUedKharuulakhText,
  jagsaaltKhoosonUedKharuulakhTextFunc,
  jagsaaltKhoosonBolButsakhFunc,
  ikhBieZagvar_guiltDotor,
  khuudasSergeey,
  setJagsaaltDuudajBaina,
  setKhailtBichijBaina: setBichijBaina,
  shineUtgaKhurvuulekhFunc,
  scrollRef,
  nemeltZagvar_tolgoi,
  nemeltZagvar_khul,
}: JagsaaltBeldetsProps<Mur, N, U>) {
  const [khudulguur, tuluv] = useJagsaalt<Mur, N>({
    turul: jagsaaltbeldekhTurul,
    khuudasniiKhemjee: 20,
    negDorKharuulakh: true,
    // A list without a first filter has none to read.
    nemeltNukhtsul: undsenAjillagaa.nemeltNukhtsul_ankhniiUtga as N,
    uilchilgee: undsenAjillagaa.jagsaaltiinUilchilgeeDuudya,
    murnuudKhurvuulekh: shineUtgaKhurvuulekhFunc,
  });
  const { jagsaalt, jagsaaltDuussan, jagsaaltDuudajBaina, khuudasniiDugaar, khuudas } = tuluv;
  const zurguud = useZurguud(true);
  const refs = useMurniiRefs(jagsaalt.length);
  const keyboard = useKeyboardTuluv(keyboardShalgakh);
  const [khailtBichijBaina, setKhailtBichijBaina] = useState(false);
  const khailtRef = useRef<KhailtiinUildel>(null);
  const uuriinScroll = useRef<JagsaaltiinScroll<Mur>>(null);
  const scroll = scrollRef ?? uuriinScroll;
  const { width } = useWindowDimensions();

  useEffect(() => {
    khudulguur.ekhlekh();
    return khudulguur.zogsookh;
  }, []);

  useEffect(() => {
    setJagsaaltDuudajBaina?.(jagsaaltDuudajBaina);
    // The search box is locked now; on a phone it keeps the focus all the same.
    if (jagsaaltDuudajBaina) setKhailtBichijBaina(false);
    // A page that closes while it loads leaves no screen busy.
    return () => setJagsaaltDuudajBaina?.(false);
  }, [jagsaaltDuudajBaina]);

  useEffect(() => {
    setBichijBaina?.(khailtBichijBaina);
    return () => setBichijBaina?.(false);
  }, [khailtBichijBaina]);

  const khoosonEsekh = khuudas !== null && jagsaalt.length === 0 && !jagsaaltDuudajBaina;
  useEffect(() => {
    if (khoosonEsekh && !jagsaaltDuussan) jagsaaltKhoosonBolButsakhFunc?.();
  }, [jagsaalt, jagsaaltDuudajBaina, jagsaaltDuussan]);

  // The rows of a new query are read from the first one.
  useEffect(() => {
    scroll.current?.scrollToOffset({ offset: 0, animated: false });
  }, [khuudas]);

  function khuudasniiEkhendOchikhSergeekh() {
    scroll.current?.scrollToOffset({ offset: 0, animated: true });
    khudulguur.setkhuudasniiDugaar(0);
    khudulguur.khuudasSergeekh();
  }

  useImperativeHandle(
    ref,
    () => ({
      khuudasSergeekh: khudulguur.khuudasSergeekh,
      khuudasniiEkhendOchikhSergeekh,
      setnemeltNukhtsul: khudulguur.setnemeltNukhtsul,
      khailtTseverlekh: () => khailtRef.current?.rxKhailtTseverlekh(),
      get khuudas() {
        return khudulguur.tuluv.getState().khuudas;
      },
      get jagsaalt() {
        return khudulguur.tuluv.getState().jagsaalt;
      },
      setJagsaalt: khudulguur.setJagsaalt,
      get jagsaaltDuudajBaina() {
        return khudulguur.tuluv.getState().jagsaaltDuudajBaina;
      },
      achaalalKhuleeye: khudulguur.achaalalKhuleeye,
      setkhuudasniiDugaar: khudulguur.setkhuudasniiDugaar,
    }),
    [],
  );

  const { guiltKhaakh, jagsaaltiinZuvshuurugdsunUildluud } = ikhBieZagvar_guiltDotor ?? {};
  const murZurakh = useMurZurakh<JagsaaltiinMurProps<Mur, N, U>>({
    Zagvar: JagsaaltandKharagdakhZagvar,
    zurguud,
    zuragtaiUgugdul: undsenAjillagaa.zuragtaiUgugdul,
    utguud: { refs, khuudas, undsenUildluud: undsenUildluud as U, jagsaaltiinZuvshuurugdsunUildluud },
  });

  return (
    <View style={{ flex: 1 }}>
      {khuudas && !!nemeltZagvar_tolgoi?.kharuulakhTurul?.length && (
        <TurliinMur
          {...nemeltZagvar_tolgoi}
          kharuulakhTurul={nemeltZagvar_tolgoi.kharuulakhTurul}
          songogdsonTurul={kharakhTurulOlokh(khuudas)}
          turulSongokh={(turul) =>
            nemeltZagvar_tolgoi.turulUurchlukh(turul, khudulguur.setkhuudasniiDugaar, khudulguur.setJagsaalt)
          }
        />
      )}
      {khailtiinTailbar != null && (
        <View style={styles.khailtiinMur}>
          {!khailtBichijBaina && khailtiinZuunTaliinZagvar?.(jagsaalt)}
          <EngiinKhailt
            ref={khailtRef}
            placeholder={khailtiinTailbarOlokh(khailtiinTailbar, khuudas)}
            editable={!jagsaaltDuudajBaina}
            onChangeText={khudulguur.khaikh}
            setBichijBaina={setKhailtBichijBaina}
            style={{ flex: 1 }}
            inputStyle={jagsaaltDuudajBaina && { color: UNGU.textBudeg }}
          />
          {khailtiinBaruunTaliinZagvar?.()}
        </View>
      )}
      {khailtiinDoodTaliinZagvar?.(khuudas)}
      <View style={{ flex: 1, marginTop: 10 }}>
        {khoosonEsekh && !tuluv.amjiltguiEsekh && jagsaaltKhoosonUedKharuulakhTextFunc?.()}
        <IkhBieScrollFlashJagsaalt
          {...tuluv}
          scrollRef={scroll}
          khoosonText={khuudas && jagsaaltKhoosonUedKharuulakhText}
          renderItem={murZurakh}
          murDakhinAshiglakh={murDakhinAshiglakh}
          isRefreshAndEvent={!guiltKhaakh}
          onRefresh={!guiltKhaakh || khuudasSergeey ? khudulguur.khuudasSergeekh : undefined}
          dakhinAsuukh={khudulguur.khuudasSergeekh}
          loadMoreData={khudulguur.daraagiinMedeelelAvya}
          guiltAjillakhTutamdFunc={() => {
            zurguud.khudulsun();
            if (keyboard === 'opened' && !jagsaaltDuudajBaina) Keyboard.dismiss();
          }}
          undsenUildluud={undsenUildluud}
          tsugluulsanMedeelelAvakhTalbar={tsugluulsanMedeelelAvakhTalbar}
        />
        {khuudasniiDugaar > 3 && (
          <Darakh onPress={khuudasniiEkhendOchikhSergeekh} style={[styles.ekhend, { right: width / 4 }]}>
            <Icon turul="AntDesign" ner="arrowup" ungu="#fff" khemjee={18} />
            <WEMText text="Эхэнд очих" style={{ color: '#fff', fontSize: USEG.baga }} />
          </Darakh>
        )}
      </View>
      {khuudas && nemeltZagvar_khul?.kharuulakhTurul && (
        <KhuliinTurluud
          kharuulakhTurul={nemeltZagvar_khul.kharuulakhTurul}
          songogdsonTurul={nukhtsuliinUtga(khuudas, 'khyanaltiinSambariinTurul')}
          turulSongokh={nemeltZagvar_khul.turulUurchlukh}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  khailtiinMur: { flexDirection: 'row', alignItems: 'center' },
  ekhend: {
    position: 'absolute',
    top: ZAI.x1,
    minHeight: KHURELTSEKH_KHEMJEE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    paddingHorizontal: ZAI.x4,
    borderRadius: KHURELTSEKH_KHEMJEE / 2,
    backgroundColor: '#000000a6',
  },
});
