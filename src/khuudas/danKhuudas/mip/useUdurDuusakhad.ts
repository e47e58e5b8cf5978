import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { AppState } from 'react-native';
import type { OnSaruud } from './turul';

const unuudur = () => new Date().toDateString();

/**
 * Runs when the chosen day was today and is over by now: production stays open over night, and what is entered in the
 * morning must not be dated yesterday. Looks when the screen comes into view and when the phone is woken on it.
 */
export function useUdurDuusakhad(
  { songogdsonJil, songogdsonSar, songogdsonUdur }: OnSaruud,
  duussan: () => void,
): void {
  const suuliinUnuudur = useRef(unuudur());
  const shalgakh = useRef(() => {});
  shalgakh.current = () => {
    const umnukh = suuliinUnuudur.current;
    suuliinUnuudur.current = unuudur();
    const songoson = new Date(songogdsonJil, songogdsonSar - 1, songogdsonUdur).toDateString();
    if (songoson === umnukh && umnukh !== suuliinUnuudur.current) duussan();
  };
  useFocusEffect(
    useCallback(() => {
      shalgakh.current();
      const sonsogch = AppState.addEventListener('change', (tuluv) => {
        if (tuluv === 'active') shalgakh.current();
      });
      return () => sonsogch.remove();
    }, []),
  );
}
