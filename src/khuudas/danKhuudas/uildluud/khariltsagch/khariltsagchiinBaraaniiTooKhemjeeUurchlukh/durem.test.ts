/*
 * Tests how a reduced quantity is spread over customers' orders: `too` is what is taken off an
 * order and `shineToo` what is left of its `niitToo`. The list that one call returns goes into the
 * next.
 */
import { achaalsanKhariltsagchidtai, khariltsagchidTooKhuvaarilakh, khuvaarilsanToo } from './durem';

const khariltsagch = (barimtiinKhoch: string, niitToo: number, uurchlugdsunToo: number | null = null) => ({
  barimtiinKhoch,
  khariltsagchiinKhoch: barimtiinKhoch,
  khariltsagchiinNer: barimtiinKhoch,
  niitToo,
  uurchlugdsunToo,
});
/**
 * A has 10 and was set to 3 earlier, so 7 come off. Neither the null of B nor the 0 of C gives an
 * entry.
 */
const khariltsagchid = [khariltsagch('A', 10, 3), khariltsagch('B', 6), khariltsagch('C', 4, 0)];

test('earlier decisions hold as soon as the customers are there; a typed 0 takes one back for good', () => {
  let uurchlultuud = achaalsanKhariltsagchidtai([], khariltsagchid, false);
  expect(uurchlultuud).toMatchObject([{ barimtiinKhoch: 'A', too: 7, shineToo: 3 }]);

  // A typed 0 keeps A in the list with nothing taken off, so the merge below doesn't bring the 7
  // back.
  uurchlultuud = khariltsagchidTooKhuvaarilakh(uurchlultuud, khariltsagchid[0]!, 0);
  uurchlultuud = khariltsagchidTooKhuvaarilakh(uurchlultuud, khariltsagchid[1]!, 2);
  uurchlultuud = achaalsanKhariltsagchidtai(uurchlultuud, khariltsagchid, false);
  expect(uurchlultuud).toMatchObject([
    { barimtiinKhoch: 'A', too: 0, shineToo: 10 },
    { barimtiinKhoch: 'B', too: 2, shineToo: 4 },
  ]);
  // B has no earlier decision, so a 0 simply removes its entry and A remains.
  expect(khariltsagchidTooKhuvaarilakh(uurchlultuud, khariltsagchid[1]!, 0)).toHaveLength(1);
});

test('goods that were not issued are taken off every order', () => {
  // All of 10, 6 and 4 come off, 20 together, whatever was decided before.
  expect(khuvaarilsanToo(achaalsanKhariltsagchidtai([], khariltsagchid, true))).toBe(20);
});
