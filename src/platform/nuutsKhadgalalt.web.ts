import type * as Utasnii from './nuutsKhadgalalt';

/** Browsers have no storage for secrets, so they live as long as the page. */
const utguud = new Map<string, string>();

export const nuutsAvya: typeof Utasnii.nuutsAvya = async (tulkhuur) => utguud.get(tulkhuur) ?? null;

export const nuutsUgukh: typeof Utasnii.nuutsUgukh = async (tulkhuur, utga) => {
  if (utga === null) utguud.delete(tulkhuur);
  else utguud.set(tulkhuur, utga);
};
