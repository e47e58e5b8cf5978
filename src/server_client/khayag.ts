import { tuluvAvya } from './tuluv';

/** A typed server address, with the scheme that the user may have left out and without the slash of a copied one. */
export function serveriinKhayag(bichsenKhayag = ''): string {
  const khayag = bichsenKhayag.trim().replace(/\/+$/, '');
  return khayag.includes('http') ? khayag : `http://${khayag}`;
}

/** A bare method name, with or without a query part, lies behind the segment "sbstg". */
const butenZam = (zam: string) => (zam.split('?')[0]!.includes('/') ? zam : `sbstg/${zam}`);

/** The path at the server in force. */
export function khayagBurduulya(zam: string): string {
  return `${serveriinKhayag(tuluvAvya().khandakhMedeelel?.khandakhKhayag)}/${butenZam(zam)}`;
}

/** The server's part that answers a path: "zmstg", "furtg", "sbstg". */
export function zamiinKheseg(zam: string): string {
  return butenZam(zam).split('/')[0]!;
}

/** Header values are ASCII; a direction text in another script goes percent-encoded. */
const tolgoidTaarakh = (text: string) => (/^[\t -~]*$/.test(text) ? text : encodeURIComponent(text));

/** What every request and event stream of a session carries. */
export function tolgoi(contentType: string, token: string | null | undefined): Record<string, string> {
  return {
    'Cache-Control': 'no-cache',
    Accept: 'application/json',
    'Content-Type': contentType,
    Authorization: `Bearer ${token ?? ''}`,
    chiglel: tolgoidTaarakh(tuluvAvya().khandakhMedeelel?.chiglel ?? ''),
  };
}
