import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import { tooBolgokh, tooNemekh } from '#/goods_model/too';
import type { Khuvaari, ToolsonBaraa } from './turul';

/** What of a typed count is kept: pieces are whole, other units may have one ".", typed as a comma or a point. */
export function tooOruulakhUtga({ khemjikhNegjiinKhoch }: ToolsonBaraa, text: string): string {
  if (khemjikhNegjiinKhoch === 'ширхэг') return text.replace(/[^0-9]/g, '');
  return text
    .replaceAll(',', '.')
    .replace(/[^0-9.]/g, '')
    .split('.')
    .slice(0, 2)
    .join('.');
}

/** No count has eight digits, but a barcode that was scanned into the field for the count does. */
export const baarKodEsekh = (text: unknown): boolean => /^\d{8}/.test(String(text ?? ''));

/** Typed into the search field while its search runs: the count of the item that is on its way, or what is left of it. */
export const khailtiinDundakhTooEsekh = (text: string): boolean => /^\d{0,7}([.,]\d*)?$/.test(text);

/** A scanner types a code without such a pause, in ms; a count that stands so long is whole. */
export const BICHIJ_DUUSAKH = 300;

/** Something is typed for the row that no save has taken yet. */
export const toolsonEsekh = (baraa: ToolsonBaraa | null): boolean => !!baraa?.shineerToolsonToo;

/** The row with this new count and what it makes of the book stock: a surplus or a shortage. */
export function toollogoBeldey(baraa: ToolsonBaraa, text: string): ToolsonBaraa {
  const zuruu = tooNemekh(baraa.toolsonToo, text, -tooBolgokh(baraa.uldegdel));
  const iluudel = Math.max(zuruu, 0);
  const dutagdal = Math.max(-zuruu, 0);
  const une = uneBolgokh(baraa.negjUne);
  return {
    ...baraa,
    shineerToolsonToo: text,
    iluudel,
    iluudliinDun: tooNemekh(iluudel * une),
    dutagdal,
    dutagdliinDun: tooNemekh(dutagdal * une),
  };
}

/** The same for the item on the card, which is marked as counted. */
export const kartiinToollogoBeldey = (baraa: ToolsonBaraa, text: string): ToolsonBaraa => ({
  ...toollogoBeldey(baraa, text),
  uurchlultOrsonEsekh: 1,
});

/**
 * The row as it is saved, with the new total. The row on the screen keeps the old one, so that a repeated save
 * sends the same total again. Figures follow what is typed even when nobody confirmed it.
 */
export function khadgalakhMur(baraa: ToolsonBaraa, beldey = toollogoBeldey): ToolsonBaraa {
  const { shineerToolsonToo } = baraa;
  if (typeof shineerToolsonToo !== 'string') return baraa;
  return {
    ...beldey(baraa, shineerToolsonToo),
    toolsonToo: tooNemekh(baraa.toolsonToo, shineerToolsonToo),
  };
}

/**
 * The rows with their new totals, and with what is typed, when somebody else has counted since they were looked up;
 * null when nobody has. A total from one's own save whose answer was lost is no news: what is typed belongs on top of
 * the one from before it. Rows of the same goods and date are told apart by their order.
 *
 * @param odoogiinkh the rows as the server holds them now
 * @param khariugui the rows as they were sent in saves that had no answer
 */
export function busdiinToollogo(
  murnuud: readonly ToolsonBaraa[],
  odoogiinkh: readonly ToolsonBaraa[],
  khariugui: readonly (readonly ToolsonBaraa[])[],
): ToolsonBaraa[] | null {
  const shine = murnuud.map((mur, dugaar) => {
    const ijilEsekh = ({ baarKodniiKhoch, duusakhOgnoo }: ToolsonBaraa) =>
      baarKodniiKhoch === mur.baarKodniiKhoch && duusakhOgnoo === mur.duusakhOgnoo;
    const odoo = odoogiinkh.filter(ijilEsekh)[murnuud.slice(0, dugaar).filter(ijilEsekh).length];
    const uuriinToo = [murnuud, ...khariugui].map((uuriin) => tooBolgokh(uuriin[dugaar]?.toolsonToo));
    if (!odoo || uuriinToo.includes(tooBolgokh(odoo.toolsonToo))) return mur;
    const { shineerToolsonToo } = mur;
    return shineerToolsonToo ? toollogoBeldey(odoo, shineerToolsonToo) : { ...odoo, shineerToolsonToo };
  });
  return shine.some((mur, dugaar) => mur !== murnuud[dugaar]) ? shine : null;
}

export const khadgalakhBarimt = (khuvaari: Khuvaari, zadargaaMedeelluud: ToolsonBaraa[]) => ({
  ...khuvaari,
  zadargaaMedeelluud,
});
