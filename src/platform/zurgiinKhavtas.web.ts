import type * as Utasnii from './zurgiinKhavtas';

/** Browsers have no folders of their own: the pictures live as long as the page. */
const khavtsuud = new Map<string, readonly string[]>();

export const zurguudBichikh: typeof Utasnii.zurguudBichikh = async (ner, zurguud) => {
  khavtsuud.set(ner, [...zurguud]);
};

export const zurguudUnshikh: typeof Utasnii.zurguudUnshikh = async (ner, too) => {
  const zurguud = khavtsuud.get(ner)?.slice(0, too) ?? [];
  if (zurguud.length < too) throw new Error(`${ner}: зураг алга`);
  return zurguud;
};

export const zurguudUstgakh: typeof Utasnii.zurguudUstgakh = async (ner) => {
  khavtsuud.delete(ner);
};
