/** The lots and serials a distributor has to allocate. The server client has told the user of every failure. */
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { ognoogoorErembelekh } from './savlagaaniiUldegdel';
import { tooBolgokh } from './too';
import type { Baraa, KhugatsaataiMushgult, Mushgult, Savlagaa, Tsuvral } from './turul';
import { uldegdelAsuuya } from './uldegdliinKhuselt';

const { SAVBAGLAA, TSUVRAL } = KHOLBOKHZAM.JAGSAALT;

type Songolt = [baraa: Baraa, mushgult?: KhugatsaataiMushgult | null, savlagaa?: Savlagaa | null];

/** A package without an issued quantity of its own takes the line's, not the band's. */
const khuselt = (...[baraa, mushgult, savlagaa]: Songolt) => ({
  BaarKodniiKhoch: baraa.baarKodniiKhoch,
  SavlagaaniiKhoch: savlagaa?.khoch ?? null,
  KhairtsganDakhiToo: tooBolgokh(savlagaa?.khairtsganDakhiToo),
  Too: tooBolgokh((savlagaa ?? mushgult)?.gargasanToo ?? baraa.gargasanToo),
});

/** The lots of a line, of one of its bands or packages, earliest first; null when there is no answer. */
export async function baraaniiDuusakhOgnooAvya_resolve(...songolt: Songolt): Promise<Mushgult[] | null> {
  const { ekhlekhKhugatsaa, duusakhKhugatsaa } = songolt[1] ?? songolt[0];
  const mushgultuud = await uldegdelAsuuya<Mushgult>(SAVBAGLAA.MushgultUldegdel_TUG, {
    ...khuselt(...songolt),
    EkhlekhKhugatsaa: ekhlekhKhugatsaa,
    DuusakhKhugatsaa: duusakhKhugatsaa,
  });
  return mushgultuud && ognoogoorErembelekh(mushgultuud);
}

/** The serials of a line or of one of its packages, in the server's order; null when there is no answer. */
export const baraaniiTsuvralAvya_resolve = (...songolt: Songolt): Promise<Tsuvral[] | null> =>
  uldegdelAsuuya(TSUVRAL.Uldegdel_TUG, khuselt(...songolt));
