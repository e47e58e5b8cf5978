import { tokhirgoo } from './tokhirgoo';

/** The stored queries by name. Their texts belong to the server; values travel only in `utguud`. */
export const EKHBICHMELUUD = {
  SALBARUUD: 'salbaruud',
  SAVLAGAA_TSUVRALTAI_ESEKH: 'savlagaaTsuvraltaiEsekh',
} as const;

export type EkhBichmeliinNer = (typeof EKHBICHMELUUD)[keyof typeof EKHBICHMELUUD];

/** What is sent for a query: the text configured for its name, by default the name itself. */
export function ekhBichmeliinText(ner: EkhBichmeliinNer): string {
  return tokhirgoo.ekhBichmeluud[ner] ?? ner;
}
