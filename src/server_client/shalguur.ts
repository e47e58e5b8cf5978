/** True when the value is a record: neither null nor a list. */
export function objectEsekh(utga: unknown): utga is Record<string, unknown> {
  return typeof utga === 'object' && utga !== null && !Array.isArray(utga);
}

/** Checks a text of a kind: "utas" is a phone number of eight digits. */
export function shalgaltKiikh(text: string | number | null | undefined, turul: 'utas'): true | 'error' {
  const zagvaruud = { utas: /^\d{8}$/ };
  return zagvaruud[turul].test(String(text ?? '').trim()) || 'error';
}

/** A password has 8 to 16 characters, among them a digit, an upper-case letter and a special character. */
export function tekstiinTemdegtuudiinShalguur(text: string): boolean {
  const urt = [...text].length;
  return urt >= 8 && urt <= 16 && /\d/.test(text) && /\p{Lu}/u.test(text) && /[^\p{L}\p{N}\s]/u.test(text);
}
