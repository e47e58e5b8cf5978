import { warehouses } from '../data/company';
import { type Handler, type QueryHandler, Refusal } from '../types';

/** What a distributor may take back to a warehouse, by what is asked for. */
const RETURNS: Record<string, (typeof warehouses)[number]['kind'][]> = {
  engiin: ['main', 'chilled'],
  butsaalt: ['returns'],
  savlagaa: ['main'],
};

export const routes: Record<string, Handler> = {
  /** Whether the distributor may take goods back now. */
  bts_tugeegcheesAguulakhiinKhudulguunShalgaya: () => 'Amjilttai',

  /** The warehouses for which the distributor has such goods. */
  bts_tugeegcheesAguulakhiinBaraaniiAguulakhuudAvya: ({ body, employee }) => {
    const kinds = RETURNS[String(body)];
    if (!kinds) throw new Refusal('Үлдэгдэл харах төрөл буруу байна');
    return warehouses
      .filter(({ branch, kind }) => branch === employee.salbariinKhoch && kinds.includes(kind))
      .map(({ code }) => code);
  },

  /** A step of a test scenario: says whether the action has left the right traces. */
  'zmstg/fex/khuadshash': ({ body }) => ({
    khyanalt: (body as { khyanaltiinKhoch: string }).khyanaltiinKhoch,
    zuruu: 0,
  }),
  'zmstg/fex/bubushegnsh': () => 'Amjilttai',
};

export const queries: Record<string, QueryHandler> = {
  turshiltiinBarimtuudUstgakh: () => [{ BARIMTUUDAAUSTGAYA: 'Amjilttai' }],
};
