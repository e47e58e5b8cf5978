export interface Random {
  /** From 0 up to, but not, 1. */
  (): number;
  /** A whole number; both ends can occur. */
  between(low: number, high: number): number;
  pick<T>(from: readonly T[]): T;
}

/** Numbers that depend on the seed alone, so that the sample data are the same in every run. */
export function randomFrom(seed: string): Random {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.codePointAt(0)!, 16777619);
  const random = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const between = (low: number, high: number) => low + Math.floor(random() * (high - low + 1));
  return Object.assign(random, {
    between,
    pick: <T>(from: readonly T[]) => from[between(0, from.length - 1)]!,
  });
}
