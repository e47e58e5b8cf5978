import { useEffect } from 'react';
import { type IrsenMedegdel, medegdelBeldye, medegdelKharuulya, medegdelSonsokh } from '#/platform/medegdel';
import { tusgaiLog } from '#/server_client/log';

/** Shows a push message as a notification of the phone; one without title and text shows nothing. */
export function sonorduulgaSonsokh({ notification }: IrsenMedegdel): void {
  tusgaiLog('Push message', notification);
  if (notification) medegdelKharuulya(notification.title ?? '', notification.body ?? '');
}

/** Shows the push messages that arrive. The permission check has asked for them. */
export function useMedegdliinUilchilgee(): void {
  useEffect(() => {
    medegdelBeldye();
    return medegdelSonsokh(sonorduulgaSonsokh);
  }, []);
}
