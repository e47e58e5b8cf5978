import * as Notifications from 'expo-notifications';

/** A push message; one that only carries data has no `notification`. */
export interface IrsenMedegdel {
  notification?: { title: string | null; body: string | null };
}

const SUVAG = 'fex7-suvag';

const kharuulakhgui = {
  shouldShowBanner: false,
  shouldShowList: false,
  shouldPlaySound: false,
  shouldSetBadge: false,
};

const serverEesIrsenEsekh = ({ request }: Notifications.Notification) =>
  request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';

/**
 * Creates the channel of the app's notifications and decides what the phone shows by itself while the app is
 * open: push messages go to `medegdelSonsokh` instead. While the app is closed the phone shows them on the
 * same channel.
 */
export async function medegdelBeldye(): Promise<void> {
  Notifications.setNotificationHandler({
    handleNotification: async (medegdel) =>
      serverEesIrsenEsekh(medegdel)
        ? kharuulakhgui
        : { ...kharuulakhgui, shouldShowBanner: true, shouldShowList: true, shouldPlaySound: true },
  });
  await Notifications.setNotificationChannelAsync(SUVAG, {
    name: 'Fex suvag',
    description: 'fex7 channelDescription',
    sound: 'default',
    importance: Notifications.AndroidImportance.HIGH,
    enableVibrate: true,
  });
}

export async function medegdliinErkhAsuuya(): Promise<boolean> {
  return (await Notifications.requestPermissionsAsync()).granted;
}

/** The address of this phone for push messages; none when the build or the phone has no push service. */
export async function medegdliinTokenAvya(): Promise<string | undefined> {
  try {
    return String((await Notifications.getDevicePushTokenAsync()).data);
  } catch {
    return undefined;
  }
}

/** Calls the listener with every push message that arrives while the app is open. */
export function medegdelSonsokh(irsen: (medegdel: IrsenMedegdel) => void): () => void {
  const sonsogch = Notifications.addNotificationReceivedListener((medegdel) => {
    if (!serverEesIrsenEsekh(medegdel)) return;
    const { title, body } = medegdel.request.content;
    irsen(title === null && body === null ? {} : { notification: { title, body } });
  });
  return () => sonsogch.remove();
}

/** Shows a notification of the app itself; it goes away when it is tapped. */
export async function medegdelKharuulya(garchig: string, tailbar: string): Promise<void> {
  await Notifications.scheduleNotificationAsync({
    content: {
      title: garchig,
      body: tailbar,
      data: { sceen: 'home' },
      sound: 'default',
      vibrate: [0, 300],
      autoDismiss: true,
    },
    trigger: { channelId: SUVAG },
  });
}
