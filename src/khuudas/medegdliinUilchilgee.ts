import { useEffect } from 'react';
import {
  type IrsenMedegdel,
  medegdelBeldye,
  medegdelKharuulya,
  medegdelSonsokh,
  medegdliinErkhAsuuya,
  medegdliinTokenAvya,
} from '#/platform/medegdel';
import { tusgaiLog } from '#/server_client/log';
import { tuluvUgukh } from '#/server_client/tuluv';

/** Shows a push message as a notification of the phone; one without title and text shows nothing. */
export function sonorduulgaSonsokh({ notification }: IrsenMedegdel): void {
  tusgaiLog('Push message', notification);
  if (notification) medegdelKharuulya(notification.title ?? '', notification.body ?? '');
}

/** Asks for push messages, keeps the address of this phone for them and shows those that arrive. */
export function useMedegdliinUilchilgee(): void {
  useEffect(() => {
    (async () => {
      await medegdelBeldye();
      if (await medegdliinErkhAsuuya()) tuluvUgukh({ token: await medegdliinTokenAvya() });
    })();
    return medegdelSonsokh(sonorduulgaSonsokh);
  }, []);
}
