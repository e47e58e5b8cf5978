/*
 * Makes the customer of a stored document the served one in the shared status when the screen
 * gains focus, and again if the document or the mode changes while it is in front. Nothing is put
 * back on leaving, as the effect returns no cleanup.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { kheviinGorimEsekh } from '#/server_client/ajillakhGorim';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Khariltsagch } from '#/server_client/turul';
import type { TsugluulakhKhuudasniiParams } from '../tsugluulga/turul';

const khariltsagchAvya = (barimt: BarimtiinMedeelel): Khariltsagch | null =>
  barimt.khariltsagchiinKhoch
    ? {
        Ner: barimt.khariltsagchiinNer ?? '',
        Khoch: barimt.khariltsagchiinKhoch,
        KhariltsagchiinBulgiinKhoch: barimt.khariltsagchiinBulgiinKhoch,
        KhariltsagchiinSuvgiinKhoch: barimt.khariltsagchiinSuvgiinKhoch,
        NuatTulugchEsekh: barimt.nuatTulugchEsekh,
        NuatuusChuluulugdsunEsekh: barimt.nuatuusChuluulugdsunEsekh,
      }
    : null;

/** While a stored document is in front, its customer is the one served. */
export function useBarimtiinKhariltsagch({
  khargalzakhMedeelel: barimt,
  ajillakhGorim,
}: TsugluulakhKhuudasniiParams): void {
  // useFocusEffect runs again for each new callback, so without useCallback the status would be
  // checked on every render in focus.
  useFocusEffect(
    useCallback(() => {
      if (!barimt || kheviinGorimEsekh(ajillakhGorim)) return;
      // The same code leaves the status untouched; a document without a customer code replaces
      // another customer with null.
      if (tuluvAvya().zochilsonKhariltsagch?.Khoch !== barimt.khariltsagchiinKhoch)
        tuluvUgukh({ zochilsonKhariltsagch: khariltsagchAvya(barimt) });
    }, [barimt, ajillakhGorim]),
  );
}
