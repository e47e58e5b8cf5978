/** How the server is asked for one page of a queue. */
import { zamdAsuulgaNemekh } from '#/server_client/jagsaaltAvya';

export interface Kholboos {
  zam: string;
  /** One event for each row, in place of one answer. */
  sse?: true;
  /** Where the page and the search text go. Without a page number the server answers everything at once. */
  asuulga?: 'biyed' | 'zamd' | 'khailtZamd';
  /** What else the body holds, or a bare text. */
  nemelt?: object | string;
}

export interface DaraaliinAsuulga {
  khaikhUtga?: string | null;
  khuudasniiDugaar?: number | null;
  khuudasniiKhemjee?: number | null;
}

export interface BarimtDuudakhKholboos {
  /** "" when there is nothing to ask. */
  kholbokhZam: string;
  kholbokhTurul: 'axios' | 'sse';
  damjuulakhUtga?: object | string;
}

const textBolgokh = (utga: string | number | null | undefined, ankhnii: string | number) =>
  utga == null ? ankhnii : String(utga);

export function kholboosBurduulya(
  kholboos: Kholboos | undefined,
  asuulga: DaraaliinAsuulga = {},
): BarimtDuudakhKholboos {
  if (!kholboos) return { kholbokhZam: '', kholbokhTurul: 'sse' };
  const { zam, sse, asuulga: gazar, nemelt } = kholboos;
  const khaikhUtga = asuulga.khaikhUtga ?? '';
  const khuudas = {
    khuudasniiDugaar: textBolgokh(asuulga.khuudasniiDugaar, 0),
    khuudasniiKhemjee: textBolgokh(asuulga.khuudasniiKhemjee, 10),
    khaikhUtga,
  };
  const zamd = gazar === 'zamd' ? khuudas : gazar === 'khailtZamd' ? { khaikhUtga } : null;
  return {
    kholbokhZam: zamd ? zamdAsuulgaNemekh(zam, zamd) : zam,
    kholbokhTurul: sse ? 'sse' : 'axios',
    damjuulakhUtga: gazar === 'biyed' ? { ...khuudas, ...(nemelt as object) } : nemelt,
  };
}
