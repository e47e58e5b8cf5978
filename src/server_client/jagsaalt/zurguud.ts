import { zuragAvya } from '#/server_client/zurag';

export interface Zurguud {
  /** The picture at a server path as Base64 text, null while there is none. */
  avya: (zam: string) => string | null;
  /** Calls back whenever a picture has arrived; returns the end of the subscription. */
  sonsokh: (irsen: () => void) => () => void;
  /** The list is being scrolled. */
  khudulsun: () => void;
  /** A row has come into view: fetches its picture, unless it is here or on its way. Returns what to call when the row leaves. */
  murKharagdlaa: (mur: object, zam: string) => () => void;
}

/** How long a row of a moving list must stay to get its picture, so that rows that fly by cost nothing. */
const KHUDULJ_BUI_MUR = 500;

/**
 * The pictures of a list's rows, kept for the life of the list. With `dakhinAsuukh` a path that gave no picture
 * is asked again for the next row that holds it.
 */
export function zurguudUusgekh(dakhinAsuukh: boolean): Zurguud {
  const zurguud = new Map<string, string | null>();
  const asuusanMurnuud = new WeakSet<object>();
  const sonsogchid = new Set<() => void>();
  let suuliinKhudulguun = 0;

  function tatya(mur: object, zam: string): void {
    if (asuusanMurnuud.has(mur)) return;
    asuusanMurnuud.add(mur);
    if (zurguud.has(zam)) return;
    zurguud.set(zam, null);
    zuragAvya(zam, (_zam, zurag) => {
      if (zurag) {
        zurguud.set(zam, zurag);
        for (const irsen of sonsogchid) irsen();
      } else if (dakhinAsuukh) zurguud.delete(zam);
    });
  }

  return {
    avya: (zam) => zurguud.get(zam) ?? null,
    sonsokh: (irsen) => {
      sonsogchid.add(irsen);
      return () => sonsogchid.delete(irsen);
    },
    khudulsun: () => {
      suuliinKhudulguun = Date.now();
    },
    murKharagdlaa: (mur, zam) => {
      const khuduljBaina = Date.now() - suuliinKhudulguun < KHUDULJ_BUI_MUR;
      const khuleegch = setTimeout(() => tatya(mur, zam), khuduljBaina ? KHUDULJ_BUI_MUR : 0);
      return () => clearTimeout(khuleegch);
    },
  };
}
