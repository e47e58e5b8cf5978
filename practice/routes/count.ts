/*
 * Serves stock counting: the schedules, the items of one schedule, and the counted quantities sent
 * back. Lists are cut to the requested page here, while the data module finds and stores.
 */
import type { Khuvaari, ToolsonBaraa } from '../../src/khuudas/danKhuudas/toollogo/toollogoKhiikh/turul';
import { itemRecord, itemsOf, scheduleOf, scheduleRecords, storeCounts } from '../data/count';
import { type PageQuery, pageOf } from '../list';
import { type Handler, Refusal } from '../types';

interface ItemQuery extends PageQuery {
  parameteruud?: { songosonMur?: Khuvaari; duriinKhailt?: string };
}

export const routes: Record<string, Handler> = {
  sku_toollogiinJagsaaltAvya: ({ body }) => pageOf(scheduleRecords(), body as PageQuery).page,

  sku_toollogiinUgugdulAvya: ({ body }) => {
    const { parameteruud, ...query } = body as ItemQuery;
    // With no row selected the first schedule is taken.
    const schedule = scheduleOf((parameteruud?.songosonMur ?? scheduleRecords()[0])?.khoch);
    const items = itemsOf(schedule, parameteruud?.duriinKhailt?.trim() ?? '');
    return pageOf(items.map(itemRecord), query).page;
  },

  sku_toollogiinUurchlultKhadgalya: ({ body }) => {
    const { khoch, zadargaaMedeelluud } = body as Khuvaari & { zadargaaMedeelluud?: ToolsonBaraa[] };
    // The cast above checks nothing at run time, so a missing list is refused before anything is
    // stored. An empty list passes.
    if (!Array.isArray(zadargaaMedeelluud)) throw new Refusal('Тоолсон бараа алга');
    storeCounts(scheduleOf(khoch), zadargaaMedeelluud);
    return 'Amjilttai';
  },
};
