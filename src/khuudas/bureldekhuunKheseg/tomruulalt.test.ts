/*
 * Checks the geometry of pinching, edge limiting and double tapping on plain numbers, without
 * drawing a picture.
 */
import { irmegtTulgakh, KHEVIIN, khoyorDarakh, khuruudiigDagakh } from './tomruulalt';

it('what two fingers hold stays under them while they spread and move', () => {
  const umnukh = [
    { x: -20, y: 10 },
    { x: 20, y: 10 },
  ];
  const odoo = [
    { x: -10, y: 50 },
    { x: 70, y: 50 },
  ];
  const { ikhsgelt, x, y } = khuruudiigDagakh({ ikhsgelt: 2, x: 5, y: -5 }, umnukh, odoo);
  // The fingers go from 40 to 80 apart, so 2 * 80 / 40 = 4, still under the limit of 5.
  expect(ikhsgelt).toBe(4);
  // The point of the picture under each finger, before and after.
  umnukh.forEach((khuruu, i) => {
    expect((odoo[i]!.x - x) / 4).toBe((khuruu.x - 5) / 2);
    expect((odoo[i]!.y - y) / 4).toBe((khuruu.y + 5) / 2);
  });
});

it('an enlarged picture keeps the window filled, and a double tap brings it back', () => {
  // The sideways limit is (3 - 1) * 360 / 2 = 360, which cuts 900; -100 is within 740.
  expect(irmegtTulgakh({ ikhsgelt: 3, x: 900, y: -100 }, 360, 740)).toEqual({ ikhsgelt: 3, x: 360, y: -100 });
  expect(khoyorDarakh(khoyorDarakh(KHEVIIN, { x: 50, y: 50 }), { x: 0, y: 0 })).toEqual(KHEVIIN);
});
