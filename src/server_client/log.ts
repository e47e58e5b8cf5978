import { debugConsoldBichikh } from '#/platform/debugConsole';

/**
 * Writes one styled line to the debug console; the value stays a separate item, so that a record can be opened.
 * Never hand it a password, a ticket, a session key or a token.
 */
export function tusgaiLog(
  garchig: string,
  utga?: unknown,
  ungu = 'orange',
  usgiinKhemjee: string | number = '14',
): void {
  debugConsoldBichikh(
    `%c${garchig}${utga ? ':' : ''}`,
    `color: ${ungu}; font-size: ${usgiinKhemjee}px; font-weight: bold`,
    ...(utga === undefined ? [] : [utga]),
  );
}
