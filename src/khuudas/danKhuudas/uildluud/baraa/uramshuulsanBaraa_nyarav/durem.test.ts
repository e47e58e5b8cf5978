/*
 * Checks when gifts with dates or serials may be handed back, which rows are then written into the
 * document, and that a later visit can read those rows again. The document is changed in place, so
 * the later steps of a test build on the earlier ones.
 */
import type { BarimtiinMedeelel, Olgolt } from '#/goods_model/barimt';
import { butsakhBolomjguiShaltgaan, butsakhUgugdluudiigBeldiya, khadgalsanZadargaanuud } from './durem';

/**
 * 6 given at 2 a set makes three sets, so the chosen lots have to add up to 6.
 */
const DATED: Olgolt = {
  baarKodniiKhoch: 'a',
  bagtsiinDugaar: 1,
  olgokhToo: 2,
  too: 6,
  duusakhKhugatsaataiEsekh: 1,
};
/**
 * Has neither dates nor serials, so no lots are asked for it, yet its 3 pieces count in the total.
 */
const PLAIN: Olgolt = { baarKodniiKhoch: 'b', bagtsiinDugaar: 1, olgokhToo: 1, too: 3 };
/**
 * Each gift is copied because handing back writes lots into the gift objects, and the shared
 * constants would carry them into the next test.
 */
const sale = (...olgolt: Olgolt[]): BarimtiinMedeelel => ({
  baraanuud: [],
  uramshuulluud: [{ khoch: 'U', davtamj: 3, olgolt: olgolt.map((each) => ({ ...each })) }],
});
/**
 * The count is a string; it passes through Number() before it is compared with -1.
 */
const asked = { baraanuud: [], niitUramshuulaldUgsunBaraaniiToo: '-1' };
const chosen = (more: Partial<Olgolt>): Olgolt => ({ ...DATED, uramshuulliinKhoch: 'U', ...more });
const lots = (...too: number[]) => too.map((each, i) => ({ duusakhOgnoo: `2027-0${i + 1}-01`, too: each }));

it('gifts go back with their lots, and the next visit finds them', () => {
  const document = sale(DATED, PLAIN);
  expect(butsakhBolomjguiShaltgaan(document, [])).toMatch(/^Барааны урамшуулал/);
  // 4 + 1 = 5 falls short of the 6 taken, so the way back stays blocked.
  expect(butsakhBolomjguiShaltgaan(document, [chosen({ mushgultuud: lots(4, 1) })])).not.toBeNull();
  const records = [chosen({ mushgultuud: lots(4, 2) })];
  expect(butsakhBolomjguiShaltgaan(document, records)).toBeNull();

  const answer = butsakhUgugdluudiigBeldiya(document, document, records, asked);
  expect(answer.tootsoololKhiikh).toBe(true);
  // 6 of the dated gift and 3 of the plain one.
  expect(document.niitUramshuulaldUgsunBaraaniiToo).toBe(9);
  expect(document.mushgultteiOlgoltuud).toMatchObject([
    { baarKodniiKhoch: 'a', duusakhOgnoo: '2027-01-01', too: 4 },
    { baarKodniiKhoch: 'a', duusakhOgnoo: '2027-02-01', too: 2 },
  ]);
  expect(butsakhBolomjguiShaltgaan(document, khadgalsanZadargaanuud(document))).toBeNull();

  // A set taken back to 0 gives them up.
  const [dated] = document.uramshuulluud![0]!.olgolt!;
  expect(dated!.mushgultuud).toHaveLength(2);
  dated!.too = 0;
  butsakhUgugdluudiigBeldiya(document, document, [], asked);
  expect(dated!.mushgultuud).toBeNull();
});

it('boxes with serials count in pieces', () => {
  // With dates off and serials on, the sum is taken over tsuvraluud instead of mushgultuud.
  const serial: Olgolt = { ...DATED, duusakhKhugatsaataiEsekh: 0, tsuvraltaiEsekh: 1 };
  const savlagaanuud = [
    {
      khoch: 'H3',
      khairtsganDakhiToo: 3,
      too: 2,
      tsuvraluud: ['N1', 'N2'].map((tsuvral) => ({ tsuvral, too: 1 })),
    },
  ];
  const document = sale(serial);
  const records = [chosen({ ...serial, savlagaanuud })];
  expect(butsakhBolomjguiShaltgaan(document, records)).toBeNull();
  butsakhUgugdluudiigBeldiya(document, document, records, null);
  // Each serial stands for a box of 3, so two of them cover the 6 pieces.
  expect(document.mushgultteiOlgoltuud).toMatchObject([
    { tsuvral: 'N1', too: 3 },
    { tsuvral: 'N2', too: 3 },
  ]);
});

it('goods picked for an amount bring their lots once, and nobody is held up where nothing can be chosen', () => {
  // The lots sit one level deeper here, inside a band of days that has its own total.
  const bands = [{ ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, too: 5, mushgultuud: lots(5) }];
  const picked: Olgolt = { baarKodniiKhoch: 'p', too: 5, duusakhKhugatsaataiEsekh: 1, mushgultuud: bands };
  const document: BarimtiinMedeelel = {
    baraanuud: [],
    dungiinUramshuulal: { khoch: 'D', davtamj: 0, uramshuulliinDun: 50000, olgolt: [picked] },
  };
  // The second round reads the rows written by the first. They already name promotion D, so the
  // picked goods are not added a second time.
  for (const _visit of [1, 2]) {
    const records = khadgalsanZadargaanuud(document);
    expect(butsakhBolomjguiShaltgaan(document, records)).toBeNull();
    expect(butsakhUgugdluudiigBeldiya(document, document, records, null).tootsoololKhiikh).toBe(false);
    expect(document.mushgultteiOlgoltuud).toMatchObject([{ uramshuulliinKhoch: 'D', too: 5 }]);
    expect(document.niitUramshuulaldUgsunBaraaniiToo).toBe(5);
  }
});
