import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ajillakhBulegOlokh, ajillakhBulegTokhiruulya } from '#/goods_model/barimtiinTurul';
import type { AjillakhBuleg } from '#/server_client/turul';
import type { TsugluulakhKhuudasniiParams } from './turul';

/** The screen's working group, which is also the app-wide one while the screen is the one in front. */
export function useAjillakhBuleg(params: TsugluulakhKhuudasniiParams): AjillakhBuleg | undefined {
  useFocusEffect(
    useCallback(() => {
      ajillakhBulegTokhiruulya(params);
    }, [params]),
  );
  return ajillakhBulegOlokh(params);
}
