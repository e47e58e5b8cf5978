import { tooBolgokh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import type { KhuvaarilakhMur } from '../khuvaarilakhTsonkh/durem';
import type { TsonkhniiEzen } from './ezen';

/** Stands in place of a balance until the server has told it: a 0 would say that there is none. */
export const IREEGUI_UTGA = '…';

export const tsugluulsanMurOlokh = (jagsaalt: readonly Baraa[], baraa: Baraa): Baraa | undefined =>
  jagsaalt.find((mur) => mur.baarKodniiKhoch === baraa.baarKodniiKhoch);

export const niitTooOlokh = (jagsaalt: readonly Baraa[], baraa: Baraa): number =>
  tooBolgokh(tsugluulsanMurOlokh(jagsaalt, baraa)?.too);

/** The owner's lists become what they were before the window opened. */
export function umnukhBaidaldButsaakh(ezen: TsonkhniiEzen): void {
  ezen.setTsugluulsanBaraa(structuredClone([...ezen.tsugluulsanBaraa_Umnukh]));
  if (ezen.mushgultiinJagsaalt_Umnukh)
    ezen.setmushgultiinJagsaalt?.(structuredClone([...ezen.mushgultiinJagsaalt_Umnukh]));
  ezen.setkharuulakhDuusakhOgnoonuud?.(null);
  ezen.setSongogdsonBaraa?.(null);
}

interface Shiljilt {
  /** Dates or serials; null when the request failed. An answer that can't be read counts as none. */
  asuult: Promise<KhuvaarilakhMur[] | null>;
  /** Told when there are none. */
  oldsongui: () => void;
  /** The package or band goes to the owner, and the window closes. */
  shiljikh: () => void;
}

/** From the window to the owner's allocation dialog. */
export async function khuvaarilaltRuuShiljikh(
  ezen: TsonkhniiEzen,
  { asuult, oldsongui, shiljikh }: Shiljilt,
): Promise<void> {
  const murnuud = await new KhuudasAchaallakhUilchilgee().khuleeye(asuult).catch(() => null);
  if (!murnuud?.length) return oldsongui();
  ezen.setkharuulakhDuusakhOgnoonuud?.(murnuud);
  shiljikh();
  ezen.setdialogKharuulakh_duusakhOgnooKhuvaarilakh?.(true);
}
