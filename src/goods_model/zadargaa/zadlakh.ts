/** Boxes opened into loose pieces. How many is kept on the package, so that it can be changed and taken back. */
import { findIndexNukhtsul_savBaglaa } from '../adilkhan';
import { savlagaanuudiinNegj, tooBolgokh, tooNiilber } from '../too';
import type { Savlagaa, Too, UldegdliinMur } from '../turul';
import { khuvaarilsanMurnuud, uldegdelKhasagdsanShalgakh, zadgaiEsekh } from './uldegdel';

export interface SavlagaaZadlalt {
  savlagaa: Savlagaa;
  /** The boxes to open, in all. */
  zadlakhToo: number;
  /** The boxes there are. */
  uldegdel?: Too | null;
}

interface ZadgaiMedeelel {
  /** The pieces that lie loose without any box opened. */
  zadgainUldegdel?: Too | null;
  /** The packages of the goods, for a list that lacks the loose one. */
  savlagaanuud?: readonly Savlagaa[] | null;
}

/** Cuts what no longer fits; the last lots of the package give less. */
function tooBagtaakh(mur: Savlagaa, uldegdel: number): void {
  if (uldegdel >= tooBolgokh(mur.too)) return;
  mur.too = Math.max(uldegdel, 0);
  if (mur.mushgultuud)
    mur.mushgultuud = khuvaarilsanMurnuud(mur.too, mur.mushgultuud, ({ too }) => tooBolgokh(too));
}

/** The packages after boxes were opened: quantities that no longer fit are cut. */
export function savlagaaZadlakh(
  jagsaalt: readonly Savlagaa[],
  zadlaltuud: readonly SavlagaaZadlalt[],
  { zadgainUldegdel, savlagaanuud }: ZadgaiMedeelel,
): Savlagaa[] {
  const shine = jagsaalt.map((savlagaa) => ({ ...savlagaa }));
  for (const { savlagaa, zadlakhToo, uldegdel } of zadlaltuud) {
    let mur = shine.find((s) => findIndexNukhtsul_savBaglaa(s, savlagaa));
    if (!mur) {
      if (zadlakhToo === 0) continue;
      mur = { ...savlagaa, too: 0 };
      shine.push(mur);
    }
    mur.zadgaidShiljuulsenToo = zadlakhToo;
    tooBagtaakh(mur, tooBolgokh(uldegdel) - zadlakhToo);
  }

  const nemekhToo = tooNiilber(
    shine.filter((savlagaa) => !zadgaiEsekh(savlagaa)),
    (savlagaa) => uldegdelKhasagdsanShalgakh(savlagaa) * tooBolgokh(savlagaa.khairtsganDakhiToo),
  );
  let zadgai = shine.find(zadgaiEsekh);
  if (!zadgai && nemekhToo > 0) {
    const zagvar = savlagaanuud?.find(zadgaiEsekh);
    if (!zagvar) return shine;
    zadgai = { ...zagvar, too: 0 };
    shine.push(zadgai);
  }
  if (zadgai) {
    zadgai.uldegdeldNemekhToo = nemekhToo;
    tooBagtaakh(zadgai, tooBolgokh(zadgainUldegdel) + nemekhToo);
  }
  return shine;
}

/** The same for packages under a lot, which counts their pieces. A lot without an entry gets one. */
export function savlagaaZadlakh_mushgult(
  jagsaalt: readonly UldegdliinMur[],
  index: number,
  mushgult: UldegdliinMur,
  zadlaltuud: readonly SavlagaaZadlalt[],
  zadgai: ZadgaiMedeelel,
): UldegdliinMur[] {
  const odoo = jagsaalt[index];
  const savlagaanuud = savlagaaZadlakh(
    odoo?.savlagaanuud ?? (zadgai.savlagaanuud ?? []).map((savlagaa) => ({ ...savlagaa, too: 0 })),
    zadlaltuud,
    zadgai,
  );
  const mur = { ...(odoo ?? mushgult), savlagaanuud, too: savlagaanuudiinNegj(savlagaanuud) };
  return odoo ? jagsaalt.map((each) => (each === odoo ? mur : each)) : [...jagsaalt, mur];
}
