import { useRef } from 'react';
import type { View } from 'react-native';
import { viewPngBolgokh } from '#/platform/pngBolgokh';
import type { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { tusgaiLog } from '#/server_client/log';
import type { BarimtiinZuragParams } from './params';

/**
 * The view to take a picture of, and what takes it and hands it over.
 * @param achaallakh the busy overlay, which the send function ends: without a picture it ends here
 */
export function useZuragBolgokh(
  {
    khevlekhMedeelel,
    khajuuMedeelel,
    ilgeekhMedeelel,
    barimtiinZagvarKharuulakhIlgeekh,
  }: BarimtiinZuragParams,
  achaallakh?: KhuudasAchaallakhUilchilgee,
) {
  const zurag = useRef<View>(null);
  /** The address of the picture. Undefined when there is none, or when one is being taken already. */
  const zuragBolgokh = (): Promise<string | undefined> =>
    negUdaaKhiiye('barimtiinZurag', async () => {
      achaallakh?.achaallajEkhlekh();
      try {
        if (!zurag.current) throw new Error('Зураг бэлэн болоогүй байна');
        const khayag = await viewPngBolgokh(zurag.current);
        barimtiinZagvarKharuulakhIlgeekh(khayag, ilgeekhMedeelel, khevlekhMedeelel, khajuuMedeelel);
        return khayag;
      } catch (aldaa) {
        tusgaiLog('Баримтын зураг үүссэнгүй', aldaa, 'red');
        achaallakh?.achaallajDuusakh();
        return undefined;
      }
    });
  return { zurag, zuragBolgokh };
}
