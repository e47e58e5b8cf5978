/*
 * Builds a list page from blocks of settings, most parts being drawn only when their setting is
 * given. useJagsaalt supplies a pair: khudulguur, whose methods start, stop, search, filter and
 * refresh the list, and tuluv, the state that the list draws. Header, tabs, search box and scroll
 * events call khudulguur, and the resulting khuudas comes back to decide the chosen tab, the
 * search hint and whether the round button shows. Loading starts on mount and stops on unmount.
 * The keyboard state is shared by the scroll handler and the footer buttons.
 */
import { type ComponentType, type ReactNode, useContext, useEffect, useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { KhuchintaiAsuulga } from '#/server_client/jagsaalt/turul';
import { Darakh } from '../darakh';
import { EngiinKhailt } from '../khailt';
import { KhureeKhooson } from '../khairtsag';
import { WEMText } from '../text';
import { TolgoiEngiin } from '../tolgoi';
import { BULAN, KHURELTSEKH_KHEMJEE, TOM_SUUDER, UNGU, USEG, ZAI } from '../ungu';
import { IkhBieScrollFlatJagsaalt } from './ikhBieScrollJagsaalt';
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

type KeyboardTuluv = ReturnType<typeof useKeyboardTuluv>;

interface MurProps<Mur, N, U> extends JagsaaltiinMurProps<Mur, N, U> {
  jagsaaltDuudajBaina: boolean;
  /**
   * Parameters typed never[] accept a function of any signature; a row has to narrow the type
   * before it can pass arguments.
   */
  tsonkhNeekh?: (...args: never[]) => void;
}

interface KhuliinTovch {
  utga: string;
  darakhUildel: () => void;
}

interface KhuudasBeldetsJagsaaltProps<Mur extends object, N, U> {
  undsenAjillagaa: UndsenAjillagaa<N>;
  tolgoiAjillagaa: {
    /** Page title; without it there is no header. */
    khuudasniiNer?: string;
    khuudasniiNerKhevShinj?: StyleProp<TextStyle>;
    zuunTovch_tolgoi?: () => void;
    baruunTovch_tolgoi?: () => void;
    baruunZurag?: () => ReactNode;
    /** Search hint; without it there is no search box. */
    khailtiinTailbar?: string;
    /**
     * Drawn inside the search row, so it appears only when khailtiinTailbar is set. The khuudas it
     * receives can still be null.
     */
    khailtiinBaruunTaliinZagvar?: (
      nemeltNukhtsul: { next: (nemeltNukhtsul: N) => void },
      khuudas: KhuchintaiAsuulga<N> | null,
      setkhuudasniiDugaar: (khuudasniiDugaar: number) => void,
    ) => ReactNode;
  };
  khulAjillagaa: {
    keyboardShalgakh?: boolean;
    khulDunKharuulakh?: boolean;
    /**
     * The talbar text is also the React key of its line, so two totals must not share the same
     * caption.
     */
    khulDungiinJagsaalt?: readonly {
      talbar: string;
      utga: string | number;
      talbarKhevShinj?: StyleProp<TextStyle>;
      utgaKhevShinj?: StyleProp<TextStyle>;
    }[];
    zuunTovch_khul?: KhuliinTovch;
    baruunTovch_khul?: KhuliinTovch;
    /**
     * Drawn below the other footer buttons and given both the setting and the current keyboard
     * state, so it can hide or restyle itself.
     */
    tusgaiTovch_khul?: { zagvar: (keyboardShalgakh: boolean, keyboard: KeyboardTuluv) => ReactNode };
  };
  /** `tsonkhNeekh` goes to every row unchanged. */
  jijigTsonkhniiAjillagaa: { tsonkhNeekh?: (...args: never[]) => void };
  JagsaaltandKharagdakhZagvar: ComponentType<MurProps<Mur, N, U>>;
  JagsaaltandKharagdakhZagvar_UndsenUildluud?: U;
  ikhBieZagvar_guiltDotor?: {
    /** No further pages and no pull-to-refresh. */
    guiltKhaakh?: boolean;
    jagsaaltiinZuvshuurugdsunUildluud?: readonly string[];
  };
  nemeltZagvar_tolgoinDoor?: {
    /**
     * Missing or empty, it draws no tab row at all.
     */
    kharuulakhTurul?: readonly string[];
    khairtsagKhevShinj?: StyleProp<ViewStyle>;
    utgaKhevShinj?: StyleProp<TextStyle>;
  };
  nemeltZagvar_tolgoiGaraas?: {
    /**
     * The setter given here acts at once; it does not pass through the 200 ms wait that the tabs
     * use.
     */
    zagvar: (uildluud: { nemeltNukhtsuld_utgaUgukh: (nemeltNukhtsul: N) => void }) => ReactNode;
  };
  /** A round button over the list. */
  tusgaiTovch_khuvukh?: {
    zagvar: () => ReactNode;
    darakhUildel: (jagsaalt: Mur[]) => void;
    /** The tab under which it is hidden. */
    kharuulakhguiTurul?: string;
    khevShinj?: StyleProp<ViewStyle>;
  };
  /** Every new value starts the list over. */
  sergeekh?: unknown;
}

/** A whole page around a streamed list: header, tabs, search, rows that appear one by one, totals, buttons. */
export function KhuudasBeldets_Jagsaalt<Mur extends object, N = unknown, U = unknown>({
  undsenAjillagaa,
  tolgoiAjillagaa,
  khulAjillagaa,
  jijigTsonkhniiAjillagaa,
  JagsaaltandKharagdakhZagvar,
  JagsaaltandKharagdakhZagvar_UndsenUildluud: undsenUildluud,
  ikhBieZagvar_guiltDotor,
  nemeltZagvar_tolgoinDoor,
  nemeltZagvar_tolgoiGaraas,
  tusgaiTovch_khuvukh,
  sergeekh,
}: KhuudasBeldetsJagsaaltProps<Mur, N, U>) {
  const [khudulguur, tuluv] = useJagsaalt<Mur, N>({
    turul: 'sse',
    khuudasniiKhemjee: 10,
    khailtiinKhuleelt: 500,
    // A list without a first filter has none to read.
    nemeltNukhtsul: undsenAjillagaa.nemeltNukhtsul_ankhniiUtga as N,
    // The test looks at the search text of the request, not at what caused it: any request made
    // with an empty search closes the keyboard, not just the one after the box is cleared.
    uilchilgee: (khuudas) => {
      if (khuudas.khaikhUtga === '') Keyboard.dismiss();
      return undsenAjillagaa.jagsaaltiinUilchilgeeDuudya(khuudas);
    },
  });
  const { jagsaalt, jagsaaltDuudajBaina, khuudas } = tuluv;
  const zurguud = useZurguud(false);
  const refs = useMurniiRefs(jagsaalt.length);
  const { keyboardShalgakh = false, zuunTovch_khul, baruunTovch_khul, tusgaiTovch_khul } = khulAjillagaa;
  // With keyboardShalgakh off the answer is 'closed' even while the keyboard is up, so the footer
  // buttons keep their colours and scrolling leaves the keyboard alone.
  const keyboard = useKeyboardTuluv(keyboardShalgakh);
  const paddingBottom = useContext(SafeAreaInsetsContext)?.bottom;

  // The empty dependency list ties loading to the life of the page. zogsookh is returned without
  // being called, so React runs it as the cleanup on unmount.
  useEffect(() => {
    khudulguur.ekhlekh();
    return khudulguur.zogsookh;
  }, []);

  // Starts equal to the prop, so the first effect run does not refresh on top of ekhlekh. Going
  // from 1 to 2 refreshes; going from 2 to null only stores null, and a later 2 then counts as new
  // and refreshes again. Objects are compared by identity, so one built anew on each render would
  // refresh each time.
  const umnukhSergeekh = useRef(sergeekh);
  useEffect(() => {
    if (sergeekh !== umnukhSergeekh.current && sergeekh != null) khudulguur.khuudasSergeekh();
    umnukhSergeekh.current = sergeekh;
  }, [sergeekh]);

  // A ref keeps the timer across renders without causing one. The effect below clears it on
  // unmount, so no filter is set for a page that has gone.
  const turulKhuleegch = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(turulKhuleegch.current), []);
  // Waits for the tapping to settle. Taps at 0 ms and 150 ms cancel the first timer and set only
  // the second tab, at 350 ms. The highlight is drawn from khuudas, so it does not move at the tap
  // itself.
  function turulUurchlukh(turul: string) {
    clearTimeout(turulKhuleegch.current);
    turulKhuleegch.current = setTimeout(
      () => khudulguur.setnemeltNukhtsul({ kharakhTurul: turul } as N),
      200,
    );
  }

  const { guiltKhaakh, jagsaaltiinZuvshuurugdsunUildluud } = ikhBieZagvar_guiltDotor ?? {};
  // Collects what the rows need besides their own item. The same zurguud object goes in here and
  // is told about scrolling by the list's handler below, so both must keep using one instance.
  const murZurakh = useMurZurakh<MurProps<Mur, N, U>>({
    Zagvar: JagsaaltandKharagdakhZagvar,
    zurguud,
    zuragtaiUgugdul: undsenAjillagaa.zuragtaiUgugdul,
    utguud: {
      refs,
      khuudas,
      undsenUildluud: undsenUildluud as U,
      jagsaaltiinZuvshuurugdsunUildluud,
      jagsaaltDuudajBaina,
      tsonkhNeekh: jijigTsonkhniiAjillagaa.tsonkhNeekh,
    },
  });

  // Hidden only when khuudas is present, a tab is named and the filter in force equals it; until
  // khuudas arrives the button shows. The raw filter value is compared, not the result of
  // kharakhTurulOlokh, so the tab of all goods can be named here too.
  const tovchKhuvukhEsekh =
    tusgaiTovch_khuvukh &&
    !(
      khuudas &&
      tusgaiTovch_khuvukh.kharuulakhguiTurul &&
      nukhtsuliinUtga(khuudas, 'kharakhTurul') === tusgaiTovch_khuvukh.kharuulakhguiTurul
    );

  // The methods of khudulguur are passed on detached from their object, so they must not rely on
  // "this". The list and the round button share one flexible box, which makes the button's bottom
  // offset count from the end of the list and keeps it clear of the totals and footer buttons.
  // With guiltKhaakh set, onRefresh is left out, but dakhinAsuukh still gets the refresh method.
  return (
    <View style={{ flex: 1, paddingBottom }}>
      {tolgoiAjillagaa.khuudasniiNer && (
        <TolgoiEngiin
          khuudasniiNer={tolgoiAjillagaa.khuudasniiNer}
          khuudasniiNerKhevShinj={tolgoiAjillagaa.khuudasniiNerKhevShinj}
          onPressLeft={tolgoiAjillagaa.zuunTovch_tolgoi}
          onPressRight={tolgoiAjillagaa.baruunTovch_tolgoi}
          baruunZurag={tolgoiAjillagaa.baruunZurag}
        />
      )}
      {nemeltZagvar_tolgoiGaraas?.zagvar({ nemeltNukhtsuld_utgaUgukh: khudulguur.setnemeltNukhtsul })}
      {khuudas && !!nemeltZagvar_tolgoinDoor?.kharuulakhTurul?.length && (
        <TurliinMur
          {...nemeltZagvar_tolgoinDoor}
          kharuulakhTurul={nemeltZagvar_tolgoinDoor.kharuulakhTurul}
          songogdsonTurul={kharakhTurulOlokh(khuudas)}
          turulSongokh={turulUurchlukh}
        />
      )}
      {tolgoiAjillagaa.khailtiinTailbar && (
        <View style={styles.khailtiinMur}>
          <EngiinKhailt
            placeholder={khailtiinTailbarOlokh(tolgoiAjillagaa.khailtiinTailbar, khuudas)}
            onChangeText={khudulguur.khaikh}
            style={{ flex: 1 }}
          />
          {tolgoiAjillagaa.khailtiinBaruunTaliinZagvar?.(
            { next: khudulguur.setnemeltNukhtsul },
            khuudas,
            khudulguur.setkhuudasniiDugaar,
          )}
        </View>
      )}
      <View style={{ flex: 1 }}>
        <IkhBieScrollFlatJagsaalt
          {...tuluv}
          renderItem={murZurakh}
          isRefreshAndEvent={!guiltKhaakh}
          onRefresh={guiltKhaakh ? undefined : khudulguur.khuudasSergeekh}
          dakhinAsuukh={khudulguur.khuudasSergeekh}
          loadMoreData={khudulguur.daraagiinMedeelelAvya}
          guiltAjillakhTutamdFunc={() => {
            zurguud.khudulsun();
            // While a page is loading the keyboard stays, so movement of the list during a search
            // does not close it under the person typing.
            if (keyboard === 'opened' && !jagsaaltDuudajBaina) Keyboard.dismiss();
          }}
        />
        {tovchKhuvukhEsekh && (
          <Darakh
            onPress={() => tusgaiTovch_khuvukh.darakhUildel(jagsaalt)}
            style={[styles.tusgaiTovch, tusgaiTovch_khuvukh.khevShinj]}
          >
            {tusgaiTovch_khuvukh.zagvar()}
          </Darakh>
        )}
      </View>
      {khulAjillagaa.khulDunKharuulakh && (
        <View style={styles.niitDun}>
          {khulAjillagaa.khulDungiinJagsaalt?.map(({ talbar, utga, talbarKhevShinj, utgaKhevShinj }) => (
            <View key={talbar} style={styles.dungiinMur}>
              <WEMText text={talbar} style={[{ fontSize: USEG.dund }, talbarKhevShinj]} />
              <WEMText text={utga} style={[{ fontSize: USEG.dund }, utgaKhevShinj]} />
            </View>
          ))}
        </View>
      )}
      {(zuunTovch_khul || baruunTovch_khul) && (
        <KhureeKhooson>
          {zuunTovch_khul && (
            <KhuliinTovchZagvar
              {...zuunTovch_khul}
              budeg={keyboard === 'opened'}
              ungu={['#fde3e1', UNGU.ulaan]}
            />
          )}
          {baruunTovch_khul && (
            <KhuliinTovchZagvar
              {...baruunTovch_khul}
              budeg={keyboard === 'opened'}
              ungu={['#dcebff', UNGU.tsenkher]}
            />
          )}
        </KhureeKhooson>
      )}
      {tusgaiTovch_khul?.zagvar(keyboardShalgakh, keyboard)}
    </View>
  );
}

interface KhuliinTovchProps extends KhuliinTovch {
  /** White and grey while the keyboard is open. */
  budeg: boolean;
  /** Face and caption. */
  ungu: [string, string];
}

/**
 * The wrapper around darakhUildel keeps the press event from reaching it as an argument. While
 * budeg is true both colours of the pair are ignored.
 */
function KhuliinTovchZagvar({ utga, darakhUildel, budeg, ungu: [nuur, ner] }: KhuliinTovchProps) {
  return (
    <Darakh
      onPress={() => darakhUildel()}
      style={[styles.khuliinTovch, { backgroundColor: budeg ? '#fff' : nuur }]}
    >
      <WEMText text={utga} style={[styles.khuliinNer, { color: budeg ? UNGU.textBudeg : ner }]} />
    </Darakh>
  );
}

/**
 * The round button is a circle because its radius of 28 is half of its side of 56; a khevShinj
 * that changes the size has to change the radius as well.
 */
const styles = StyleSheet.create({
  khailtiinMur: { flexDirection: 'row', alignItems: 'center' },
  tusgaiTovch: {
    position: 'absolute',
    right: ZAI.x4,
    bottom: ZAI.x4,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    ...TOM_SUUDER,
  },
  niitDun: {
    paddingHorizontal: ZAI.x4,
    paddingVertical: ZAI.x2,
    borderTopWidth: 1,
    borderColor: UNGU.zuraas,
  },
  dungiinMur: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 2 },
  khuliinTovch: {
    flex: 1,
    minHeight: KHURELTSEKH_KHEMJEE,
    marginHorizontal: ZAI.x2,
    borderRadius: BULAN.dund,
    alignItems: 'center',
    justifyContent: 'center',
  },
  khuliinNer: { fontSize: USEG.dund, fontWeight: 'bold' },
});
