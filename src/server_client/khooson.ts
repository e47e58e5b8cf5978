export function isNullOrUndefined(utga: unknown): utga is null | undefined {
  return utga === null || utga === undefined;
}

export function nullUndefined_baival<T, D>(utga: T, uurUtga: D): NonNullable<T> | D {
  return utga ?? uurUtga;
}

/** A field of a record with a suffix, as text; the default when the record or the field is absent. */
export function nullUndefined_baival_talbartai<D>(
  ugugdul: object | null | undefined,
  talbar: string,
  uurUtga: D,
  daguul?: string | number | null,
): string | D {
  const utga = (ugugdul as Record<string, unknown> | null | undefined)?.[talbar];
  return isNullOrUndefined(utga) ? uurUtga : `${utga}${daguul ?? ''}`;
}
