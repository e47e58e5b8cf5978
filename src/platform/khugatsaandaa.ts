/** What the promise gives, or a failure with `khojimdson` when that takes longer than so many ms. */
export function khugatsaandaa<T>(irekh: Promise<T>, ms: number, khojimdson?: unknown): Promise<T> {
  let khuleegch: ReturnType<typeof setTimeout>;
  const khyazgaar = new Promise<never>((_, reject) => {
    khuleegch = setTimeout(() => reject(khojimdson), ms);
  });
  return Promise.race([irekh, khyazgaar]).finally(() => clearTimeout(khuleegch));
}
