/*
 * Loads the picture's bytes from its address, then appends them as a named PNG.
 */
import type * as Utasnii from './formiinZurag';

export const formdZuragNemekh: typeof Utasnii.formdZuragNemekh = async (form, talbar, uri, ner) => {
  const file = await (await fetch(uri)).blob();
  form.append(talbar, new File([file], ner, { type: 'image/png' }));
};
