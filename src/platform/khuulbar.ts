/**
 * The phone's engine has no structuredClone of its own, and Expo's takes many times as long as this one: a long order is
 * copied at many a tap. What is neither a plain record nor a list, such as a date, is left to Expo's.
 */
const busdiigKhuulakh = globalThis.structuredClone;

const khuulakhEsekh = (utga: unknown): utga is object =>
  typeof utga === 'object' ? utga !== null : typeof utga === 'function';

/** @param khuulsan the copies so far: a record that is there twice is one record in the copy too */
function khuulya(utga: object, khuulsan: Map<object, object>): object {
  const beldsen = khuulsan.get(utga);
  if (beldsen) return beldsen;
  if (Array.isArray(utga)) {
    const jagsaalt: unknown[] = [];
    khuulsan.set(utga, jagsaalt);
    for (const mur of utga) jagsaalt.push(khuulakhEsekh(mur) ? khuulya(mur, khuulsan) : mur);
    return jagsaalt;
  }
  if (Object.getPrototypeOf(utga) !== Object.prototype) {
    const busad = busdiigKhuulakh(utga);
    khuulsan.set(utga, busad);
    return busad;
  }
  const barimt: Record<string, unknown> = { ...utga };
  khuulsan.set(utga, barimt);
  for (const talbar in barimt) {
    const dotor = barimt[talbar];
    if (khuulakhEsekh(dotor)) barimt[talbar] = khuulya(dotor, khuulsan);
  }
  return barimt;
}

globalThis.structuredClone = <T>(utga: T): T =>
  khuulakhEsekh(utga) ? (khuulya(utga, new Map()) as T) : utga;
