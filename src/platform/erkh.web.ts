import type * as Utasnii from './erkh';

/** The answer a browser already has; null when it would ask the user first, or has no such list. */
async function shiidsenEsekh(name: string): Promise<boolean | null> {
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName });
    return state === 'prompt' ? null : state === 'granted';
  } catch {
    return null;
  }
}

/**
 * Only the user's refusal counts as one: a computer without a camera or a position has nothing to refuse, and
 * the app must open there too.
 */
export const erkhAsuuya: typeof Utasnii.erkhAsuuya = {
  bairshil: async () =>
    (await shiidsenEsekh('geolocation')) ??
    new Promise((duusgakh) => {
      navigator.geolocation.getCurrentPosition(
        () => duusgakh(true),
        (aldaa) => duusgakh(aldaa.code !== aldaa.PERMISSION_DENIED),
        { maximumAge: Number.POSITIVE_INFINITY, timeout: 10000 },
      );
    }),
  camera: async () => {
    const shiidsen = await shiidsenEsekh('camera');
    if (shiidsen !== null || !navigator.mediaDevices) return shiidsen ?? true;
    try {
      const dursBichleg = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const zam of dursBichleg.getTracks()) zam.stop();
      return true;
    } catch (aldaa) {
      return (aldaa as DOMException).name !== 'NotAllowedError';
    }
  },
  // The browser form neither prints over Bluetooth nor receives push messages.
  bluetooth: async () => true,
  medegdel: async () => true,
};
