import { shalgaltKiikh, tekstiinTemdegtuudiinShalguur } from './shalguur';

test.each([
  ['Nuuts1!', false],
  ['Nuuts12!', true],
  ['Нууц үг1!', true],
  ['nuuts12!', false],
  ['Nuutsug!', false],
  ['Nuuts123', false],
  ['Nuuts 123', false],
  ['Nuuts12!Nuuts12!', true],
  ['Nuuts12!Nuuts12!x', false],
])('password %s may be sent: %s', (nuutsUg, zuvEsekh) => {
  expect(tekstiinTemdegtuudiinShalguur(nuutsUg)).toBe(zuvEsekh);
});

test.each([
  ['99112233', true],
  [99112233, true],
  ['9911223', 'error'],
  ['9911223a', 'error'],
  ['', 'error'],
  [null, 'error'],
])('phone number %s', (utas, khariu) => {
  expect(shalgaltKiikh(utas, 'utas')).toBe(khariu);
});
