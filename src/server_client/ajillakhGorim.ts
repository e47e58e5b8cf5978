/**
 * The work mode of a screen, of its rows and of a form: "kheviin" makes a new document, "batlakh" approves what
 * someone else has made, "kharakh" only shows it.
 */
export type AjillakhGorim = 'kheviin' | 'zasakh' | 'tugeegch_zasakh' | 'ilgeekh' | 'batlakh' | 'kharakh';

type Gorim = AjillakhGorim | null | undefined;

/** What is opened without a mode makes a new document. */
export const gorimAvya = (gorim: Gorim): AjillakhGorim => gorim ?? 'kheviin';

export const kheviinGorimEsekh = (gorim: Gorim): boolean => gorimAvya(gorim) === 'kheviin';

/** The user makes up the document, new or edited. */
export const kheviinZasakhGorimEsekh = (gorim: Gorim): boolean =>
  kheviinGorimEsekh(gorim) || gorim === 'zasakh';

/** Documents that are viewed or approved take no quantities. */
export const tooOruulakhGorimEsekh = (gorim: Gorim): boolean => gorim !== 'batlakh' && gorim !== 'kharakh';
