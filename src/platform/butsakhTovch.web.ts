import type * as Utasnii from './butsakhTovch';

/** A browser has no hardware Back button. */
export const butsakhTovchSonsokh: typeof Utasnii.butsakhTovchSonsokh = () => () => {};
