import { sessionByKey } from '../session';
import type { Handler } from '../types';

export const routes: Record<string, Handler> = {
  /** The heartbeat. */
  'zmstg/mskhabsh': ({ body }) =>
    sessionByKey(String(body)) ? 'Amjilttai' : { aldaa: 'Таны холболт хаагдсан байна!' },
  /** The disconnect. Other phones of the employee stay connected. */
  'zmstg/snkhgya': () => 'Amjilttai',
};
