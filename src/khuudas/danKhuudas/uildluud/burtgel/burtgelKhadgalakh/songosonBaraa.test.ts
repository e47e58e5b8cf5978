import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { songosonBaraaAvya } from './songosonBaraa';

const BARIMT: BarimtiinMedeelel = {
  baraanuud: [],
  niitUramshuulaldUgsunBaraaniiToo: -1,
  uramshuulluud: [{ khoch: 'U', davtamj: 0, olgolt: [{ baarKodniiKhoch: 'a', olgokhToo: 2, too: 0 }] }],
  dungiinUramshuulal: { khoch: 'D', davtamj: 0, uramshuulliinDun: 5000, uramshuulliinKhuvi: 5 },
};

test('picked goods keep the lots of their bands; a pick of nothing gives the money up', () => {
  const mushgultuud = [
    {
      ekhlekhKhugatsaa: 0,
      duusakhKhugatsaa: 30,
      too: 2,
      mushgultuud: [{ duusakhOgnoo: '2027-01-21', too: 2 }],
    },
  ];
  const songogdson = {
    baarKodniiKhoch: 'b',
    too: 2,
    duusakhKhugatsaataiEsekh: 1,
    mushgultuud,
    zurag: 'iVBOR',
  };
  const barimt = songosonBaraaAvya(BARIMT, [songogdson]);
  expect(barimt).toMatchObject({
    niitUramshuulaldUgsunBaraaniiToo: 2,
    dungiinUramshuulal: {
      uramshuulliinDun: 5000,
      olgolt: [{ baarKodniiKhoch: 'b', uramshuulliinKhoch: 'D' }],
    },
    mushgultteiOlgoltuud: [{ uramshuulliinKhoch: 'D', duusakhOgnoo: '2027-01-21', too: 2 }],
  });
  expect(JSON.stringify(barimt)).not.toContain('iVBOR');
  // Taken in again at every return to the screen.
  expect(songosonBaraaAvya(barimt, [songogdson])).toEqual(barimt);

  expect(songosonBaraaAvya(BARIMT, [])).toMatchObject({
    niitUramshuulaldUgsunBaraaniiToo: 0,
    dungiinUramshuulal: { uramshuulliinDun: 0, olgolt: [] },
  });
});

test.each([
  ['gifts of goods are still to be chosen', -1, 1, 0, [-1, -1]],
  ['they have been chosen', -1, 1, 2, [4, 2]],
  ['they were left on their own page', 0, 1, 0, [2, 0]],
  ['none is offered', -1, 0, 0, [2, 0]],
])('%s: what a pick of goods, or of nothing, makes of the demand', (_, asked, davtamj, too, left) => {
  const barimt: BarimtiinMedeelel = {
    ...BARIMT,
    niitUramshuulaldUgsunBaraaniiToo: asked,
    uramshuulluud: [{ khoch: 'U', davtamj, olgolt: [{ baarKodniiKhoch: 'a', olgokhToo: 2, too }] }],
  };
  const pick = [{ baarKodniiKhoch: 'b', too: 2 }];
  expect(
    [pick, []].map((songogdson) => songosonBaraaAvya(barimt, songogdson).niitUramshuulaldUgsunBaraaniiToo),
  ).toEqual(left);
});
