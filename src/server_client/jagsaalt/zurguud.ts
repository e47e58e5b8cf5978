import { zuragAvya } from '#/server_client/zurag';

export interface Zurguud {
  /** The list is being scrolled; to be called at least every half second while it is. */
  khudulsun: () => void;
  /** The picture at a path that a row can show at once; none while the list moves. */
  baigaa: (zam: string) => string | null;
  /**
   * A row has come into view: fetches the picture at its server path, unless it is here or on its way, and hands
   * it over as Base64 text. Returns what to call when the row leaves.
   */
  murKharagdlaa: (mur: object, zam: string, zuragIrsen: (zurag: string) => void) => () => void;
}

/** Rows of a moving list that leave before this many ms get no picture: they would only slow the list down. */
const NISEJ_BUI_MUR = 300;
/** The rows of a list at rest are painted before their pictures are fetched. */
const ZURAGDSAN_MUR = 50;

/**
 * The pictures of a list's rows, kept for the life of the list. With `dakhinAsuukh` a path that gave no picture
 * is asked again for the next row that holds it.
 */
export function zurguudUusgekh(dakhinAsuukh: boolean): Zurguud {
  /** By path; null is on its way or does not exist. */
  const zurguud = new Map<string, string | null>();
  const asuusanMurnuud = new WeakSet<object>();
  const sonsogchid = new Set<(zam: string) => void>();
  let suuliinKhudulguun = 0;
  const khuduljBaina = () => Date.now() - suuliinKhudulguun < 500;

  function tatya(mur: object, zam: string): void {
    if (asuusanMurnuud.has(mur)) return;
    asuusanMurnuud.add(mur);
    if (zurguud.has(zam)) return;
    zurguud.set(zam, null);
    zuragAvya(zam, (_zam, zurag) => {
      if (zurag) {
        zurguud.set(zam, zurag);
        for (const sonsogch of sonsogchid) sonsogch(zam);
      } else if (dakhinAsuukh) zurguud.delete(zam);
    });
  }

  return {
    khudulsun: () => {
      suuliinKhudulguun = Date.now();
    },
    baigaa: (zam) => (khuduljBaina() ? null : (zurguud.get(zam) ?? null)),
    murKharagdlaa: (mur, zam, zuragIrsen) => {
      const sonsogch = (irsenZam: string) => {
        const zurag = irsenZam === zam && zurguud.get(zam);
        if (zurag) zuragIrsen(zurag);
      };
      const khuleegch = setTimeout(
        () => {
          sonsogchid.add(sonsogch);
          sonsogch(zam);
          tatya(mur, zam);
        },
        khuduljBaina() ? NISEJ_BUI_MUR : ZURAGDSAN_MUR,
      );
      return () => {
        clearTimeout(khuleegch);
        sonsogchid.delete(sonsogch);
      };
    },
  };
}
