/**
 * Two quick taps at one place are meant for one thing. When the first has opened or closed something, the second would
 * go through to what lies there now, so it does nothing.
 */

/** In ms, from the end of a tap to the start of the next one. */
export const KHURDAN = 300;
/** In points: a thumb does not come back to the very same spot. */
const NEG_GAZAR = 30;

/** How often something has been opened or closed. */
let solilt = 0;
let suuliin = { x: 0, y: 0, tsag: Number.NEGATIVE_INFINITY, solilt };
/** By the clock: the phone does not say when its alert was tapped. */
let sanuulgiinTsag = 0;

/** A window or a screen has come or gone. */
export function delgetsSoligdson(): void {
  solilt++;
}

/** A button has closed an alert that the phone draws: what is tapped next, wherever it was, may be meant for that. */
export function sanuulgaKhaagdsan(): void {
  sanuulgiinTsag = Date.now();
}

/**
 * A tap begins; true when it must do nothing. Further quick taps after such a one do nothing either.
 *
 * @param tsag when the finger came down: a busy phone hears of it later
 */
export function daraltEkhlekh(x: number, y: number, tsag: number): boolean {
  const davtanEsekh = tsag - suuliin.tsag < KHURDAN && Math.hypot(x - suuliin.x, y - suuliin.y) < NEG_GAZAR;
  const orkhikhEsekh = davtanEsekh && suuliin.solilt !== solilt;
  suuliin = { x, y, tsag, solilt: orkhikhEsekh ? suuliin.solilt : solilt };
  return orkhikhEsekh || Math.abs(Date.now() - sanuulgiinTsag) < KHURDAN;
}

export function daraltDuusgakh(tsag: number): void {
  suuliin.tsag = tsag;
}
