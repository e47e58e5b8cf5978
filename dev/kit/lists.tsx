/*
 * Feeds the list components from an in-memory set of goods through RxJS observables that imitate a
 * server. A list calls its loader with a page request; the request is filtered by search text, cut
 * to one page, and answered either as one delayed array or as a run of single-row events. Another
 * specimen gets a loader that fails, to show the error state. The reference pickers get no loader
 * from here and need a running server once opened.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { concatMap, delay, from, of, throwError, timer } from 'rxjs';
import {
  JagsaaltBeldets,
  Khairtsag,
  KhuudasBeldets_Jagsaalt,
  Khuvaagch,
  LavlakhBeldetsSSE,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { Specimen } from './specimen';

/**
 * Both loaders deliver this shape, and Row draws it for each list that takes a row template.
 */
interface Baraa {
  khoch: string;
  ner: string;
}

/**
 * Gives B0001 "Сүү 1" up to B0095 "Гурил 95", the five names repeating in turn. The number in each
 * name keeps the rows distinct and searchable.
 */
const GOODS: Baraa[] = Array.from({ length: 95 }, (_, index) => ({
  khoch: `B${String(index + 1).padStart(4, '0')}`,
  ner: `${['Сүү', 'Талх', 'Цай', 'Будаа', 'Гурил'][index % 5]} ${index + 1}`,
}));

/**
 * Matches part of the name regardless of case, and an empty search text matches everything. "сүү
 * 1" finds numbers 1, 11 and 16; codes are not searched.
 */
const found = ({ khaikhUtga }: Khuudas) =>
  GOODS.filter(({ ner }) => ner.toLowerCase().includes(khaikhUtga.toLowerCase()));

/**
 * Pages count from zero. With 20 rows a page, page 4 takes positions 80 to 99 and gets the last 15
 * goods, and page 5 gets an empty array.
 */
const page = (khuudas: Khuudas) =>
  found(khuudas).slice(
    khuudas.khuudasniiDugaar * khuudas.khuudasniiKhemjee,
    (khuudas.khuudasniiDugaar + 1) * khuudas.khuudasniiKhemjee,
  );

/**
 * The whole page arrives in one emission after 400 ms, long enough for the loading state to be
 * seen.
 */
const reply = (khuudas: Khuudas) => of(page(khuudas)).pipe(delay(400));

/**
 * Sends a page row by row, numbering events from 1 within the page, so the ids start again on the
 * next one.
 */
function stream(khuudas: Khuudas) {
  const rows = page(khuudas);
  const events: { ilerts: Baraa | 'khooson'; lastEventId: string }[] = rows.map((ilerts, index) => ({
    ilerts,
    lastEventId: String(index + 1),
  }));
  // A page that isn't full ends with a 'khooson' event to mark the end of the data. With 15 rows
  // its id is "16"; with no rows the && yields 0, so the id is "0". A full page carries no marker,
  // even when it happens to be the last.
  if (rows.length < khuudas.khuudasniiKhemjee)
    events.push({ ilerts: 'khooson', lastEventId: String(rows.length && rows.length + 1) });
  // concatMap starts the next delay only after the previous event is out, so rows come 60 ms apart
  // and in order; 20 rows take about 1.2 seconds. Merging them instead would release the lot
  // together after 60 ms.
  return from(events).pipe(concatMap((event) => of(event).pipe(delay(60))));
}

/**
 * The lists hand the row over as ugugdul, so the prop name has to stay as it is.
 */
function Row({ ugugdul }: { ugugdul: Baraa }) {
  return (
    <Khairtsag style={{ marginHorizontal: 8 }}>
      <WEMText text={ugugdul.khoch} style={{ width: 80, fontSize: 14, color: '#909090' }} />
      <WEMText text={ugugdul.ner} style={{ fontSize: 16 }} />
    </Khairtsag>
  );
}

export default function Lists() {
  // Set by the first list through setJagsaaltDuudajBaina and shown in that specimen's title, which
  // makes the loading signal visible.
  const [busy, setBusy] = useState(false);
  return (
    <>
      <Specimen name={`JagsaaltBeldets${busy ? ' (busy)' : ''}`}>
        <View style={{ height: 520 }}>
          <JagsaaltBeldets
            jagsaaltbeldekhTurul="axios"
            undsenAjillagaa={{ jagsaaltiinUilchilgeeDuudya: reply }}
            khailtiinTailbar="Бараа хайх"
            setJagsaaltDuudajBaina={setBusy}
            jagsaaltKhoosonUedKharuulakhText="Бараа олдсонгүй"
            JagsaaltandKharagdakhZagvar={Row}
          />
        </View>
      </Specimen>
      <Specimen name="JagsaaltBeldets after a failure">
        <View style={{ height: 160 }}>
          <JagsaaltBeldets
            jagsaaltbeldekhTurul="axios"
            undsenAjillagaa={{
              // The error comes 400 ms after subscribing, so loading is seen before the failure.
              // The error value is null, so the list has no message or status to read from it.
              jagsaaltiinUilchilgeeDuudya: () => timer(400).pipe(concatMap(() => throwError(() => null))),
            }}
            JagsaaltandKharagdakhZagvar={Row}
          />
        </View>
      </Specimen>
      <Specimen name="KhuudasBeldets_Jagsaalt">
        <View style={{ height: 640 }}>
          <KhuudasBeldets_Jagsaalt
            undsenAjillagaa={{
              jagsaaltiinUilchilgeeDuudya: stream,
              nemeltNukhtsul_ankhniiUtga: { kharakhTurul: 'Бүгд' },
            }}
            tolgoiAjillagaa={{
              khuudasniiNer: 'Барааны жагсаалт',
              zuunTovch_tolgoi: () => {},
              khailtiinTailbar: 'nemeltShuult.kharakhTurul',
            }}
            khulAjillagaa={{
              khulDunKharuulakh: true,
              khulDungiinJagsaalt: [{ talbar: 'Нийт дүн', utga: '1,250,000 ₮' }],
              zuunTovch_khul: { utga: 'Болих', darakhUildel: () => {} },
              baruunTovch_khul: { utga: 'Хадгалах', darakhUildel: () => {} },
            }}
            jijigTsonkhniiAjillagaa={{}}
            nemeltZagvar_tolgoinDoor={{ kharuulakhTurul: ['Бүгд', 'Хямдралтай'] }}
            tusgaiTovch_khuvukh={{ zagvar: () => <WEMText text="+" />, darakhUildel: () => {} }}
            JagsaaltandKharagdakhZagvar={Row}
          />
        </View>
      </Specimen>
      <Specimen name="LavlakhBeldetsSSE (needs a server to open)">
        {[null, 'Төв агуулах'].map((songogdsonUtga) => (
          <LavlakhBeldetsSSE
            key={songogdsonUtga}
            tolgoiAjillagaa={{
              khuudasniiNer: 'Агуулах',
              khailtiinTailbar: 'Агуулах хайх',
              zaavalBuglukhEsekh: true,
            }}
            undsenAjillagaa={{
              ekhBichmel: 'aguulakhuud',
              kharuulakhTalbar: 'AGUULAKHIINKHOCH',
              songogdsonUtga,
              // Closes the picker through the third argument and stores nothing, so songogdsonUtga
              // stays as given whichever row is picked.
              lavlakhSongokh: (_row, _title, setOpen) => setOpen(false),
            }}
          />
        ))}
        <LavlakhBeldetsSSE
          textZagvar
          tolgoiAjillagaa={{ khuudasniiNer: 'Агуулах' }}
          undsenAjillagaa={{
            ekhBichmel: 'aguulakhuud',
            kharuulakhTalbar: 'AGUULAKHIINKHOCH',
            songogdsonUtga: 'Төв агуулах',
            lavlakhSongokh: () => {},
          }}
        />
      </Specimen>
      <Specimen name="Khuvaagch">
        <Khuvaagch garchig="ТӨГСГӨЛ" />
      </Specimen>
    </>
  );
}
