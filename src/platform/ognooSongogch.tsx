import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect } from 'react';

export interface OgnooSongogchProps {
  kharuulakh: boolean;
  /** What the picker starts from. */
  ognoo: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** "datetime" asks for the time after the date. */
  mode?: 'date' | 'datetime';
  /** Both ways out; the owner hides the picker in either. */
  songokh: (ognoo: Date) => void;
  bolikh: () => void;
}

type Asuult = Pick<OgnooSongogchProps, 'minimumDate' | 'maximumDate'> & {
  value: Date;
  mode: 'date' | 'time';
};

function asuuya(asuult: Asuult): Promise<Date | null> {
  return new Promise((resolve) => {
    DateTimePickerAndroid.open({
      ...asuult,
      is24Hour: true,
      positiveButton: { label: 'Сонгох' },
      negativeButton: { label: 'Буцах' },
      onValueChange: (_, ognoo) => resolve(ognoo),
      onDismiss: () => resolve(null),
      onError: () => resolve(null),
    });
  });
}

/** The system's own date picker. */
export function OgnooSongogch({
  kharuulakh,
  ognoo,
  minimumDate,
  maximumDate,
  mode = 'date',
  songokh,
  bolikh,
}: OgnooSongogchProps) {
  useEffect(() => {
    if (!kharuulakh) return;
    let khaagdsanEsekh = false;
    (async () => {
      let songoson = await asuuya({ value: ognoo, mode: 'date', minimumDate, maximumDate });
      if (songoson && mode === 'datetime' && !khaagdsanEsekh)
        songoson = await asuuya({ value: songoson, mode: 'time' });
      if (khaagdsanEsekh) return;
      if (songoson) songokh(songoson);
      else bolikh();
    })();
    return () => {
      khaagdsanEsekh = true;
      DateTimePickerAndroid.dismiss('date');
    };
  }, [kharuulakh]);
  return null;
}
