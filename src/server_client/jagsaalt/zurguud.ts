import { zuragAvya } from '#/server_client/zurag';

export interface Zurguud {
  /** The picture at a server path as Base64 text, null while there is none. */
  avya: (zam: string) => string | null;
  /** Calls back whenever a picture has arrived; returns the end of the subscription. */
  sonsokh: (irsen: () => void) => () => void;
  /** Fetches the picture of a row that shows it, unless it is here or on its way. */
  tatya: (mur: object, zam: string) => void;
}

/**
 * The pictures of a list's rows, kept for the life of the list. With `dakhinAsuukh` a path that gave no picture
 * is asked again for the next row that holds it.
 */
export function zurguudUusgekh(dakhinAsuukh: boolean): Zurguud {
  const zurguud = new Map<string, string | null>();
  const asuusanMurnuud = new WeakSet<object>();
  const sonsogchid = new Set<() => void>();
  return {
    avya: (zam) => zurguud.get(zam) ?? null,
    sonsokh: (irsen) => {
      sonsogchid.add(irsen);
      return () => sonsogchid.delete(irsen);
    },
    tatya: (mur, zam) => {
      if (asuusanMurnuud.has(mur)) return;
      asuusanMurnuud.add(mur);
      if (zurguud.has(zam)) return;
      zurguud.set(zam, null);
      zuragAvya(zam, (_zam: string, zurag?: string | null) => {
        if (zurag) {
          zurguud.set(zam, zurag);
          for (const irsen of sonsogchid) irsen();
        } else if (dakhinAsuukh) zurguud.delete(zam);
      });
    },
  };
}
