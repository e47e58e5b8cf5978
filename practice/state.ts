const resets = new Set<() => void>();

/**
 * Something the server remembers for one run, made anew after every reset:
 * `const documents = perRun(() => new Map<string, Document>())`, then `documents().set(...)`.
 */
export function perRun<T>(create: () => T): () => T {
  let kept: { value: T } | undefined;
  resets.add(() => {
    kept = undefined;
  });
  return () => {
    kept ??= { value: create() };
    return kept.value;
  };
}

export function forgetRun(): void {
  for (const reset of resets) reset();
}

/** The key of the nth list that a stream will read: twenty digits, more than a number holds. */
export const streamKey = (nth: number) => `${Date.now()}${String(nth).padStart(7, '0')}`;
