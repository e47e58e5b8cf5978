import { khochoorOlokh, type Talbar } from './talbar';

/**
 * The stored query of a lookup field with the conditions that other fields put on it. Their values travel beside
 * the text, under the placeholder that the condition names.
 */
export function lavlakhiinAsuulga(
  { ekhBichmel, utguud, whereNukhtsul }: Talbar,
  talbaruud: readonly Talbar[],
): { ekhBichmel?: string; utguud: Record<string, unknown> | null } {
  if (!whereNukhtsul?.length) return { ekhBichmel, utguud: utguud ?? null };
  const nukhtsul = whereNukhtsul
    .map(({ utgaAvakhTalbar, selectTalbar }) => `${selectTalbar} = {${utgaAvakhTalbar}}`)
    .join(' AND ');
  const nukhtsuliinUtguud = whereNukhtsul.map(({ utgaAvakhTalbar, selectTalbar }) => {
    const utga = khochoorOlokh(talbaruud, utgaAvakhTalbar)?.utga ?? null;
    const bagana = typeof utga === 'object' ? (utga as Record<string, unknown> | null)?.[selectTalbar] : utga;
    return [`{${utgaAvakhTalbar}}`, bagana ?? null];
  });
  return {
    // The service joins its search condition where the marker stands.
    ekhBichmel: `${ekhBichmel} WHERE ${nukhtsul}  {ba_khailt}`,
    utguud: { ...utguud, ...Object.fromEntries(nukhtsuliinUtguud) },
  };
}
