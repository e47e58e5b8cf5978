/** What a row of a breakdown may take: its balance, and what opening boxes changed about it. */
import { ajillakhBulegOlokh } from '../barimtiinTurul';
import { tooBolgokh, tooKhuvaarilya, tooNiilber } from '../too';
import { type Savlagaa, type Too, type UldegdliinMur, ZADGAI } from '../turul';

type Uldegdeltei = { uldegdel?: Too | null; bolomjitUldegdel?: Too | null };

export const zadgaiEsekh = ({ khoch }: Pick<Savlagaa, 'khoch'>): boolean => khoch === ZADGAI.khoch;

/**
 * The balance of a record. One that it doesn't name limits nothing; a record that is missing is out of stock, and so
 * is one of which more was taken than there was.
 */
export function uldegdelAvya(mur: Uldegdeltei | null | undefined): number {
  if (!mur) return 0;
  const uldegdel = mur.uldegdel ?? mur.bolomjitUldegdel;
  return uldegdel == null ? Number.POSITIVE_INFINITY : Math.max(tooBolgokh(uldegdel), 0);
}

/** The boxes of a package that were opened. */
export const uldegdelKhasagdsanShalgakh = (savlagaa?: Savlagaa | null): number =>
  tooBolgokh(savlagaa?.zadgaidShiljuulsenToo);
/** The pieces that opened boxes added to the loose package. */
export const uldegdeldNemekhTooShalgakh = (savlagaa?: Savlagaa | null): number =>
  tooBolgokh(savlagaa?.uldegdeldNemekhToo);
/** What lies loose, of a list of packages with their balances. */
export function zadgainUldegdelTootsoolokh(savlagaanuud?: readonly Savlagaa[] | null): number {
  const zadgai = savlagaanuud?.find(zadgaiEsekh);
  return tooBolgokh(zadgai?.uldegdel ?? zadgai?.bolomjitUldegdel);
}

export const nyaravEsekh = (): boolean => ajillakhBulegOlokh() === 'AguulakhiinNyarav';

/**
 * A package's balance after boxes were opened, which storekeepers alone do.
 *
 * @param savlagaa the collected package, which knows how many
 */
export function zadalsniiDaraakhUldegdel(uldegdel: number, savlagaa?: Savlagaa | null): number {
  if (!savlagaa || !nyaravEsekh()) return uldegdel;
  return zadgaiEsekh(savlagaa)
    ? uldegdel + uldegdeldNemekhTooShalgakh(savlagaa)
    : uldegdel - uldegdelKhasagdsanShalgakh(savlagaa);
}

/** What the lots or serials of a package can give together. */
export const niitUldegdel = (murnuud: readonly UldegdliinMur[]): number =>
  murnuud.some((mur) => uldegdelAvya(mur) === Number.POSITIVE_INFINITY)
    ? Number.POSITIVE_INFINITY
    : tooNiilber(murnuud, uldegdelAvya);

/**
 * Copies of the lots or serials of a package with its boxes spread over them, in their order.
 *
 * @param uldegdel what a row can take, where that is not its balance
 */
export function khuvaarilsanMurnuud(
  too: number,
  murnuud: readonly UldegdliinMur[],
  uldegdel: (mur: UldegdliinMur) => number = uldegdelAvya,
): UldegdliinMur[] {
  const khuulbar = murnuud.map((mur) => ({ ...mur }));
  // A box with a serial is one; loose pieces can still name the box they came from.
  const khairtsagEsekh = (mur: UldegdliinMur) =>
    !!mur.savlagaaniiTsuvral && !zadgaiEsekh({ khoch: mur.savlagaaniiKhoch });
  tooKhuvaarilya(too, khuulbar, (mur) => Math.min(uldegdel(mur), khairtsagEsekh(mur) ? 1 : Infinity));
  return khuulbar;
}
