/*
 * Shows the drop-down list, the date picker and the tabbed static list with local data. Choosing a
 * loading prints its value, and a button raises the counts to show that the drop-down follows new
 * data while mounted. The two date pickers form a range, each one's value limiting the other.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  JagsaaltKhatuuUgugdulteiBeldets,
  LavlakhJagsaalt,
  OgnooSongokh,
  Tovch,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Specimen } from './specimen';

export default function Pickers() {
  const [chosen, setChosen] = useState('');
  // The last row has no count, which shows an entry without one. The refresh button treats it as
  // 0, so the first press turns 4, 11 and nothing into 5, 12 and 1.
  const [loadings, setLoadings] = useState([
    { turul: '2026-03-02', too: 4 },
    { turul: '2026-03-03', too: 11 },
    { turul: '2026-03-04' },
  ]);
  // Months count from zero in this constructor, so 2 means March. This date is also the earliest
  // the second picker accepts.
  const [from, setFrom] = useState<Date>(new Date(2026, 2, 1));
  // Also the latest date the first picker accepts, so the start can't be picked after the end.
  // Dropping either limit would allow a reversed range.
  const [to, setTo] = useState<Date>(new Date(2026, 2, 31));
  return (
    <>
      <Specimen name="LavlakhJagsaalt">
        <LavlakhJagsaalt
          data={loadings}
          defaultButtonText="Ачилтын огноо сонгох"
          utgaSongokh={({ turul }) => setChosen(turul)}
        />
        <WEMText text={`Сонгосон: ${chosen}`} usgiinKhemjee={14} />
        <Tovch
          tovchniiNer="Тоо шинэчлэх"
          tovchDarakh={() => setLoadings(loadings.map((row) => ({ ...row, too: (row.too ?? 0) + 1 })))}
        />
        <LavlakhJagsaalt
          danUtgaKharuulakh
          suuder={false}
          data={['Бүгд', 'Хүлээгдэж буй', 'Батлагдсан']}
          defaultValueByIndex={0}
          utgaSongokh={() => {}}
        />
      </Specimen>
      <Specimen name="OgnooSongokh">
        <View style={{ flexDirection: 'row' }}>
          <OgnooSongokh
            ognoo={from}
            setOgnoo={setFrom}
            maximumDate={to}
            khairtsagKhevShinj={{ alignItems: 'center' }}
          />
          <OgnooSongokh
            ognoo={to}
            setOgnoo={setTo}
            minimumDate={from}
            khairtsagKhevShinj={{ alignItems: 'center' }}
          />
        </View>
      </Specimen>
      <Specimen name="JagsaaltKhatuuUgugdulteiBeldets">
        <View style={{ height: 200, borderWidth: 1, borderColor: '#ddd' }}>
          <JagsaaltKhatuuUgugdulteiBeldets
            tolgoiAjillagaa={{ khuudasniiNer: 'Хямдрал', zuunTovch_tolgoi: () => {} }}
            nemeltZagvar_tolgoinDoor={{
              kharuulakhTurul: ['Барааны', 'Баримтын', 'Матриц'],
              khairtsagKhevShinj: { marginHorizontal: 12 },
            }}
            IkhBieZagvar={({ songogdsonTurul }) => <WEMText text={`Агуулга: ${songogdsonTurul}`} />}
          />
        </View>
      </Specimen>
    </>
  );
}
