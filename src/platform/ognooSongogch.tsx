import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useRef } from 'react';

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
  // The owner may have been drawn anew while the picker was open: with a quantity just typed, or an answer.
  const suuliinUildluud = useRef({ songokh, bolikh });
  suuliinUildluud.current = { songokh, bolikh };
  useEffect(() => {
    if (!kharuulakh) return;
    let khaagdsanEsekh = false;
    (async () => {
      let songoson = await asuuya({ value: ognoo, mode: 'date', minimumDate, maximumDate });
      if (songoson && mode === 'datetime' && !khaagdsanEsekh)
        songoson = await asuuya({ value: songoson, mode: 'time' });
      if (khaagdsanEsekh) return;
      if (songoson) suuliinUildluud.current.songokh(songoson);
      else suuliinUildluud.current.bolikh();
    })();
    return () => {
      khaagdsanEsekh = true;
      DateTimePickerAndroid.dismiss('date');
    };
  }, [kharuulakh]);
  return null;
}
