/*
 * Provides two pickers that open a sheet of rows from a stored query and hand the tapped row to
 * lavlakhSongokh, which keeps the choice and closes the sheet. Both hold only the open state
 * themselves and show the choice from the props. The first loads one large page on each opening
 * and filters it in memory; the second opens a stream with the sheet, sends the search text to the
 * server and loads further pages on scrolling. Without ekhBichmel neither sends a request, and a
 * notice is shown instead.
 */
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { tulkhuuraarJagsaaltAvya } from '#/server_client/jagsaaltAvya';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { fetch_post_kholbolt } from '#/server_client/khuselt';
import { tovchlokh } from '#/server_client/text';
import { khatuuSongolt } from '#/server_client/togtmol';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { Darakh } from '../darakh';
import { EngiinKhailt, EngiinKhailt_gadnaastate } from '../khailt';
import { WEMText } from '../text';
import { KHURELTSEKH_KHEMJEE } from '../ungu';
import { IkhBieScrollFlashJagsaalt, IkhBieScrollFlatJagsaalt } from './ikhBieScrollJagsaalt';
import {
  type LavlakhiinKhevShinj,
  type LavlakhiinMur,
  LavlakhiinTalbar,
  type LavlakhiinTolgoi,
  LavlakhiinTsonkh,
  type LavlakhiinUndsen,
  LavlakhZagvar,
  songogdsonText,
} from './lavlakhiinTalbar';
import { useJagsaalt } from './useJagsaalt';

type SetNeelttei = (neelttei: boolean) => void;

/**
 * The null result lets this call stand where uilchilgee would return a request: the notice appears
 * and nothing is sent.
 */
function ekhBichmelguigMedegdekh(): null {
  sonorduulgaKharuulakh('Анхаар', 'ekhBichmel тохиргоог хийнэ үү!', khatuuSongolt.sonorduulga.turul.MEDEELEL);
  return null;
}

interface LavlakhBeldetsProps extends LavlakhiinKhevShinj {
  tolgoiAjillagaa: LavlakhiinTolgoi;
  undsenAjillagaa: LavlakhiinUndsen & {
    /** Called with the row tapped; it keeps the choice and closes the sheet with false. */
    lavlakhSongokh: (mur: LavlakhiinMur, khuudasniiNer: string | undefined, setNeelttei: SetNeelttei) => void;
  };
}

/** A field that chooses a row of a stored query; the whole list is fetched at once and searched on the phone. */
export function LavlakhBeldets({ tolgoiAjillagaa, undsenAjillagaa, ...khevShinj }: LavlakhBeldetsProps) {
  const { ekhBichmel, utguud, khaikhTalbaruud, kharuulakhTalbar, songogdsonUtga, lavlakhSongokh } =
    undsenAjillagaa;
  const [neelttei, setNeelttei] = useState(false);
  // Kept here and not inside the input, because the filter below reads it and the opening effect
  // resets it.
  const [khaikhUtga, setKhaikhUtga] = useState('');
  // The list below gets no loadMoreData, so this one page is all there is: with 12000 matching
  // rows, the last 2000 are neither shown nor found by the search.
  const [khudulguur, tuluv] = useJagsaalt<LavlakhiinMur, null>({
    turul: 'axios',
    khuudasniiKhemjee: 10000,
    nemeltNukhtsul: null,
    // khaikhUtga is not taken from the request, since typing only filters the rows already loaded.
    uilchilgee: ({ khuudasniiKhemjee, khuudasniiDugaar }) =>
      ekhBichmel
        ? fetch_post_kholbolt(KHOLBOKHZAM.EKHBICHMEL, {
            ekhBichmel,
            utguud: utguud ?? null,
            khaikhTalbaruud,
            khuudasniiKhemjee,
            khuudasniiDugaar,
          })
        : ekhBichmelguigMedegdekh(),
  });
  // Each opening asks for the rows again, so the list is not left over from the time before. Only
  // neelttei is watched: a change of utguud while the sheet is open does not fetch anew.
  useEffect(() => {
    if (!neelttei) return;
    // The search box opens empty.
    setKhaikhUtga('');
    khudulguur.khuudasSergeekh();
  }, [neelttei]);
  // Stops the list on unmount only; closing the sheet does not stop a request that is under way.
  useEffect(() => khudulguur.zogsookh, []);

  // The server gets the whole comma-separated string, but the search on the phone uses only its
  // first column: 'ner,kod' searches 'ner'.
  const khaikhTalbar = khaikhTalbaruud?.split(',')[0];
  // Matches anywhere in the value and ignores case: 'ab' keeps 'Cabin'. A row whose value is a
  // number or missing is dropped as soon as something is typed. With an empty search or no search
  // column the full list is shown.
  const kharagdakhJagsaalt =
    khaikhTalbar && khaikhUtga
      ? tuluv.jagsaalt.filter((mur) => {
          const utga = mur[khaikhTalbar];
          return typeof utga === 'string' && utga.toLowerCase().includes(khaikhUtga.toLowerCase());
        })
      : tuluv.jagsaalt;

  // The filtered jagsaalt must stay after the spread of tuluv, or the unfiltered rows would
  // replace it. The "nothing found" text is held back until khuudas exists, so it does not show
  // before the first request.
  return (
    <>
      <LavlakhiinTalbar
        {...khevShinj}
        tolgoi={tolgoiAjillagaa}
        text={songogdsonText(undsenAjillagaa, tolgoiAjillagaa)}
        songogdsonEsekh={songogdsonUtga != null}
        neekh={() => setNeelttei(true)}
      />
      <LavlakhiinTsonkh
        {...khevShinj}
        tolgoi={tolgoiAjillagaa}
        neelttei={neelttei}
        setNeelttei={setNeelttei}
        khailt={
          <EngiinKhailt_gadnaastate
            placeholder={tolgoiAjillagaa.khailtiinTailbar}
            rxUtga={khaikhUtga}
            setRxUtga={setKhaikhUtga}
            onChangeText={() => {}}
          />
        }
      >
        <IkhBieScrollFlatJagsaalt
          {...tuluv}
          jagsaalt={kharagdakhJagsaalt}
          khoosonText={tuluv.khuudas && 'Мэдээлэл олдсонгүй'}
          dakhinAsuukh={khudulguur.khuudasSergeekh}
          renderItem={({ item }) => (
            <LavlakhZagvar
              ugugdul={item}
              kharuulakhTalbar={kharuulakhTalbar}
              songokh={() => lavlakhSongokh(item, tolgoiAjillagaa.khuudasniiNer, setNeelttei)}
            />
          )}
        />
      </LavlakhiinTsonkh>
    </>
  );
}

interface LavlakhBeldetsSSEProps extends LavlakhiinKhevShinj {
  tolgoiAjillagaa: LavlakhiinTolgoi & {
    /** Stands for a picker without a title. */
    khuudasniiKhoch?: string;
    /** Colour of the field's label. */
    nerniiUngu?: string;
  };
  undsenAjillagaa: LavlakhiinUndsen & {
    /** A code column shown left of the row's text. */
    khoch?: string;
    /** Called with the row tapped; it keeps the choice and closes the sheet with false. */
    lavlakhSongokh: (
      mur: LavlakhiinMur,
      nerEsvelKhoch: string | undefined,
      setNeelttei: SetNeelttei,
      setkhuudasniiDugaar: (khuudasniiDugaar: number) => void,
      khaikhUtga: { next: (khaikhUtga: string) => void },
    ) => void;
  };
  /** Draws the opener itself. */
  componentZagvar?: (setNeelttei: SetNeelttei) => ReactNode;
  /** The opener as one line of text. */
  textZagvar?: boolean;
  /**
   * Passes the chosen text through tovchlokh before it is shown; the value handed to the caller is
   * not touched.
   */
  songosonUtgaTovchlokh?: boolean;
  garchigKhevShinj?: StyleProp<TextStyle>;
}

/** A field that chooses a row of a stored query; the server searches and pages. */
export function LavlakhBeldetsSSE({
  tolgoiAjillagaa,
  undsenAjillagaa,
  componentZagvar,
  textZagvar,
  songosonUtgaTovchlokh,
  garchigKhevShinj,
  ...khevShinj
}: LavlakhBeldetsSSEProps) {
  const { khuudasniiNer, khuudasniiKhoch, zaavalBuglukhEsekh, nerniiUngu } = tolgoiAjillagaa;
  const { ekhBichmel, utguud, khaikhTalbaruud, kharuulakhTalbar, khoch, songogdsonUtga, lavlakhSongokh } =
    undsenAjillagaa;
  const [neelttei, setNeelttei] = useState(false);
  const [khudulguur, tuluv] = useJagsaalt<LavlakhiinMur, null>({
    turul: 'sse',
    khuudasniiKhemjee: 15,
    khailtiinKhuleelt: 500,
    nemeltNukhtsul: null,
    // Unlike the picker above, the search text goes out with the request, together with the full
    // list of search columns, so the rows come back already filtered.
    uilchilgee: ({ khuudasniiKhemjee, khuudasniiDugaar, khaikhUtga }) =>
      ekhBichmel
        ? tulkhuuraarJagsaaltAvya(
            'zmstg/fex/uebaudtdabye',
            {
              ekhBichmel,
              utguud: utguud ?? undefined,
              khaikhTalbaruud,
              erembelekhTalbaruud: '',
              khuudasniiKhemjee,
              khuudasniiDugaar,
              khaikhUtga,
            },
            'zmstg/fex/uebaudtdja',
          )
        : ekhBichmelguigMedegdekh(),
  });
  // Loading lives only as long as the sheet is open: the cleanup runs when neelttei turns false
  // and also on unmount, so no separate unmount effect is needed.
  useEffect(() => {
    if (!neelttei) return;
    khudulguur.ekhlekh();
    return khudulguur.zogsookh;
  }, [neelttei]);

  const butenText = songogdsonText(undsenAjillagaa, tolgoiAjillagaa);
  const text = songosonUtgaTovchlokh ? tovchlokh(butenText) : butenText;
  const neekh = () => setNeelttei(true);
  // Keeps the same function between renders so that the list is not given a new renderItem for
  // nothing; a caller that builds lavlakhSongokh anew on each render loses this. khudulguur is
  // left out of the dependencies, so the rows use the one from the render that made the callback.
  // An empty title falls back to khuudasniiKhoch, and the last two arguments let the caller change
  // the page or the search after a choice.
  const murZurakh = useCallback(
    ({ item }: { item: LavlakhiinMur }) => (
      <LavlakhZagvar
        ugugdul={item}
        kharuulakhTalbar={kharuulakhTalbar}
        khoch={khoch}
        songokh={() =>
          lavlakhSongokh(
            item,
            khuudasniiNer || khuudasniiKhoch,
            setNeelttei,
            khudulguur.setkhuudasniiDugaar,
            { next: khudulguur.khaikh },
          )
        }
      />
    ),
    [kharuulakhTalbar, khoch, lavlakhSongokh, khuudasniiNer, khuudasniiKhoch],
  );

  // Only one opener is drawn: componentZagvar wins over textZagvar, and the usual field comes
  // last. As text, a required picker titled 'Бараа' with 'Сүү' chosen reads 'Бараа *: Сүү';
  // without a title only 'Сүү' is left, and the star goes too. The sheet is the same for all
  // three. Its rows are reused by the list while scrolling, so a row component must not keep state
  // of its own that belongs to one item.
  return (
    <>
      {componentZagvar ? (
        componentZagvar(setNeelttei)
      ) : textZagvar ? (
        <Darakh
          onPress={neekh}
          style={[{ minHeight: KHURELTSEKH_KHEMJEE, justifyContent: 'center' }, khevShinj.khairtsagKhevShinj]}
        >
          <WEMText
            text={khuudasniiNer ? `${khuudasniiNer}${zaavalBuglukhEsekh ? ' *' : ''}: ${text}` : text}
            style={[{ fontWeight: 'bold' }, garchigKhevShinj]}
          />
        </Darakh>
      ) : (
        <LavlakhiinTalbar
          {...khevShinj}
          tolgoi={tolgoiAjillagaa}
          text={text}
          songogdsonEsekh={songogdsonUtga != null}
          garchigKhevShinj={[nerniiUngu && { color: nerniiUngu }, garchigKhevShinj]}
          neekh={neekh}
        />
      )}
      <LavlakhiinTsonkh
        {...khevShinj}
        tolgoi={tolgoiAjillagaa}
        neelttei={neelttei}
        setNeelttei={setNeelttei}
        khailt={
          <EngiinKhailt placeholder={tolgoiAjillagaa.khailtiinTailbar} onChangeText={khudulguur.khaikh} />
        }
      >
        <IkhBieScrollFlashJagsaalt
          {...tuluv}
          khoosonText={tuluv.khuudas && 'Мэдээлэл олдсонгүй'}
          renderItem={murZurakh}
          murDakhinAshiglakh
          isRefreshAndEvent
          onRefresh={khudulguur.khuudasSergeekh}
          dakhinAsuukh={khudulguur.khuudasSergeekh}
          loadMoreData={khudulguur.daraagiinMedeelelAvya}
        />
      </LavlakhiinTsonkh>
    </>
  );
}
