import { dutuuEsekh, nuugdsanEsekh } from './kharagdalt';
import type { Talbar } from './talbar';

/** Which field comes next. */

/** The screen's own rule: true for a field that moves pass over. */
export type ShiljikhShalguur = (talbar: Talbar) => boolean;

/** "nemekh" to the next field, "khasakh" to the one before. */
export type Chiglel = 'nemekh' | 'khasakh';

function algasakhEsekh(
  talbar: Talbar,
  talbaruud: readonly Talbar[],
  shiljikhShalguur?: ShiljikhShalguur,
): boolean {
  return (
    talbar.zasakhEsekh === false ||
    talbar.tusgaiShalguur === true ||
    nuugdsanEsekh(talbar, talbaruud) ||
    shiljikhShalguur?.(talbar) === true
  );
}

/** The field a form starts at; only the screen's own rule is asked. */
export function ekhlekhTalbar(talbaruud: readonly Talbar[], shiljikhShalguur: ShiljikhShalguur): number {
  const index = talbaruud.findIndex((talbar) => !shiljikhShalguur(talbar));
  return index === -1 ? talbaruud.length - 1 : index;
}

/**
 * The field a move leads to: "tugsgul" after the last field, nothing when all that remain are passed over.
 * A step back from the first field goes to the last one, whatever it is.
 */
export function daraagiinTalbar(
  talbaruud: readonly Talbar[],
  idevkhiteiTalbar: number,
  chiglel: Chiglel,
  shiljikhShalguur?: ShiljikhShalguur,
): number | 'tugsgul' | null {
  if (talbaruud.length === 0) return null;
  const suuliin = talbaruud.length - 1;
  if (chiglel === 'nemekh' && idevkhiteiTalbar === suuliin) return 'tugsgul';
  if (chiglel === 'khasakh' && idevkhiteiTalbar === 0) return suuliin;
  const alkham = chiglel === 'nemekh' ? 1 : -1;
  for (let index = idevkhiteiTalbar + alkham; talbaruud[index]; index += alkham)
    if (!algasakhEsekh(talbaruud[index]!, talbaruud, shiljikhShalguur)) return index;
  return null;
}

/** The first required field without a value, hidden ones included; -1 when there is none. */
export function dutuuTalbar(talbaruud: readonly Talbar[]): number {
  return talbaruud.findIndex(dutuuEsekh);
}
