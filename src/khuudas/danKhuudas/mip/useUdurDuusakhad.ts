import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { AppState } from 'react-native';
import { ognooText } from '#/server_client/ognoo';
import type { OnSaruud } from './turul';

const MINUT = 60_000;

/**
 * Runs when the chosen day was today and is over by now: production stays open over night, and what is entered in the
 * morning must not be dated yesterday. Looks when the screen comes into view, when the phone is woken on it, and every
 * minute on one that never sleeps.
 */
export function useUdurDuusakhad(
  { songogdsonJil, songogdsonSar, songogdsonUdur }: OnSaruud,
  duussan: () => void,
): void {
  const suuliinUnuudur = useRef(ognooText());
  const shalgakh = useRef(() => {});
  shalgakh.current = () => {
    const umnukh = suuliinUnuudur.current;
    suuliinUnuudur.current = ognooText();
    const songoson = ognooText(new Date(songogdsonJil, songogdsonSar - 1, songogdsonUdur));
    if (songoson === umnukh && umnukh !== suuliinUnuudur.current) duussan();
  };
  useFocusEffect(
    useCallback(() => {
      shalgakh.current();
      const sonsogch = AppState.addEventListener('change', (tuluv) => {
        if (tuluv === 'active') shalgakh.current();
      });
      const tsag = setInterval(() => shalgakh.current(), MINUT);
      return () => {
        sonsogch.remove();
        clearInterval(tsag);
      };
    }, []),
  );
}
