/** How cards of waiting documents write amounts, counts and dates. What is missing counts as 0; a missing date is empty. */
import type { Too } from '#/goods_model/turul';
import { formatNumber } from '#/server_client/too';

type Toon = Too | null | undefined;

export const tooText = (too: Toon): string => formatNumber(too || 0);
export const dunText = (dun: Toon): string => `${tooText(dun)}₮`;
/** The day of a date with a time. */
export const udurText = (ognoo: string | null | undefined): string => ognoo?.split(' ')[0] ?? '';

/** The number of a loading: what stands last in its code, which can be a number itself. */
export const achiltiinDugaar = (achiltiinKhoch: string | number | null | undefined): string | null =>
  String(achiltiinKhoch ?? '').match(/_([^_]+)$/)?.[1] ?? null;
