/** Error texts of the server carry markers that change what they mean. */

const ALDAA_OKAY = 'ALDAA_OKAY';
const ACHILTGUI = 'Тухайн түгээгч дээр нэг ч ачилт бүртгэгдээгүй';
const SYSTEM_KHAAGDSAN = 'Системээ ашиглалгүй тодорхой хугацааг өнгөрүүлсэн тул системийг хаасан байна!';

/** What stands between the markers, up to the end when there is one; a text without a marker as it is. */
export function aldaaOkayText(text: string): string {
  return text.includes(ALDAA_OKAY) ? text.split(ALDAA_OKAY)[1]! : text;
}

/** What a caller gets in place of the server's reply. */
const TEMDEGUUD = [
  'Amjilttai',
  'UILDEL_KHIIKHGUI',
  'sergeekh',
  'Barimt_Amjilttai_NUATUS_Amjiltgui',
  'khooslokh',
] as const;
type Temdeg = (typeof TEMDEGUUD)[number];

/** The value is no reply of its own; "Amjilttai" can be either. */
export function temdegEsekh(utga: unknown): utga is Temdeg {
  return TEMDEGUUD.includes(utga as Temdeg);
}

export interface AldaaniiUtga {
  temdeg?: Temdeg;
  /** What the user is shown. */
  medeelel?: string;
  /**
   * Why nothing was done: the distributor has no loading. His lists are empty then and show nothing; whoever asked for
   * an action shows it.
   */
  achiltgui?: string;
  /** The server has closed the session. */
  khaagdsanEsekh?: boolean;
}

/** Reads the error text of a reply with status 500. Only the main requests know the two markers in braces. */
export function aldaaniiTextUnshikh(text: string, undsenEsekh: boolean): AldaaniiUtga {
  if (undsenEsekh && text.includes('{UILDEL_KHIIKHGUI}')) return { temdeg: 'UILDEL_KHIIKHGUI' };
  if (undsenEsekh && text.includes('{SERGEEYE}'))
    return { temdeg: 'sergeekh', medeelel: text.split('{SERGEEYE}')[0] };
  const okayEsekh = text.includes(ALDAA_OKAY);
  if (!okayEsekh && text.includes('NUATUS_ALDAA')) return { temdeg: 'Barimt_Amjilttai_NUATUS_Amjiltgui' };
  const medeelel = okayEsekh ? aldaaOkayText(text) : text.replaceAll('java.lang.RuntimeException:', '');
  if (medeelel.includes(ACHILTGUI)) return { temdeg: 'khooslokh', achiltgui: medeelel };
  return { medeelel, khaagdsanEsekh: medeelel.includes(SYSTEM_KHAAGDSAN) };
}
