/**
 * Values that come with the build, from the environment (the README lists them). All are absent by default;
 * an absent login name or code never matches anything. None is ever shown or logged.
 * The names must stand here in full: the bundler replaces exactly these texts.
 */
const jagsaalt = (text: string | undefined): string[] =>
  (text ?? '')
    .split(',')
    .map((kheseg) => kheseg.trim())
    .filter((kheseg) => kheseg !== '');

export const tokhirgoo = {
  tokenUilchilgeeniiKhereglegch: process.env.EXPO_PUBLIC_TOKEN_USER ?? '',
  tokenUilchilgeeniiNuutsUg: process.env.EXPO_PUBLIC_TOKEN_PASSWORD ?? '',
  nevtrekhiinUmnukhTasalbar: process.env.EXPO_PUBLIC_TICKET ?? '',
  demoNer: process.env.EXPO_PUBLIC_DEMO_USER || null,
  demoNuutsUg: process.env.EXPO_PUBLIC_DEMO_PASSWORD || null,
  ajiltniiNevtrekhKhoch: process.env.EXPO_PUBLIC_EMPLOYEE_CODE || null,
  /** Address fragments for which the connection settings show the direction field. */
  chigleltteiKhayaguud: jagsaalt(process.env.EXPO_PUBLIC_DIRECTION_ADDRESSES),
  turshiltiinKhayaguud: jagsaalt(process.env.EXPO_PUBLIC_TEST_ADDRESSES),
  turshiltiinBaiguullaguud: jagsaalt(process.env.EXPO_PUBLIC_TEST_ORGANISATIONS),
  /** Address of a map style; without one the map draws its built-in plain style. */
  gazriinZurgiinZagvar: process.env.EXPO_PUBLIC_MAP_STYLE || null,
  /** Texts of stored queries by name, as JSON. */
  ekhBichmeluud: JSON.parse(process.env.EXPO_PUBLIC_STORED_QUERIES || '{}') as Record<string, string>,
};
