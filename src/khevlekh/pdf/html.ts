/** Markup of a page, apart from the texts that are laid into it. */
export class Html {
  constructor(readonly text: string) {}
}

const TEMDEGUUD: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

const utgaBichikh = (utga: unknown): string => {
  if (utga instanceof Html) return utga.text;
  if (Array.isArray(utga)) return utga.map(utgaBichikh).join('');
  return String(utga ?? '').replace(/[&<>"]/g, (temdeg) => TEMDEGUUD[temdeg]!);
};

/** Markup with values in it: texts are escaped, lists are joined, and what is missing leaves nothing. */
export const html = (khesguud: TemplateStringsArray, ...utguud: unknown[]): Html =>
  new Html(String.raw({ raw: khesguud }, ...utguud.map(utgaBichikh)));
