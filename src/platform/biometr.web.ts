/*
 * Answers each biometric question at once with no: no sensor, nothing enrolled, no kinds, not
 * recognised. Callers need no check of the platform.
 */
import type * as Utasnii from './biometr';

export type { BiometrTurul } from './biometr';

/** Browsers are treated as phones without a sensor. */
export const biometrTukhuurumjtaiEsekh: typeof Utasnii.biometrTukhuurumjtaiEsekh = async () => false;
export const biometrBurtgelteiEsekh: typeof Utasnii.biometrBurtgelteiEsekh = async () => false;
export const biometrTurluudAvya: typeof Utasnii.biometrTurluudAvya = async () => [];
export const biometrAsuuya: typeof Utasnii.biometrAsuuya = async () => false;
