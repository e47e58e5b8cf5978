import type * as Utasnii from './medegdel';

export type { IrsenMedegdel } from './medegdel';

/** Push messages reach the phone alone. */
export const medegdelBeldye: typeof Utasnii.medegdelBeldye = async () => {};
export const medegdliinTokenAvya: typeof Utasnii.medegdliinTokenAvya = async () => undefined;
export const medegdelSonsokh: typeof Utasnii.medegdelSonsokh = () => () => {};
export const medegdelKharuulya: typeof Utasnii.medegdelKharuulya = async () => {};
