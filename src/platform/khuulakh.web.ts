import type * as Utasnii from './khuulakh';

export const khuulya: typeof Utasnii.khuulya = async (text) => {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
};
