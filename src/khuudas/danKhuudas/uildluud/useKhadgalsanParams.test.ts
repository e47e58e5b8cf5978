/*
 * Pins down how paramsNegtgekh merges params when a screen is returned to. The first result serves
 * as the older side of the second call, and the second result as the older side of the last two.
 */
import type { TsugluulakhKhuudasniiParams } from './baraa/tsugluulga/turul';
import { paramsNegtgekh } from './useKhadgalsanParams';

it('lays the params of a returning screen over those the list was opened with', () => {
  const ekhniikh = paramsNegtgekh<TsugluulakhKhuudasniiParams>(
    {},
    {
      ajillakhGorim: 'zasakh',
      nemeltMedeelel: { khuseltEsekh: true },
      butsakhKhuudas: '/undsen',
      damjuulakhUtga: {
        tsugluulsanBaraa: [],
        tulburiinKhelber: [{ ner: 'Зээл', songogdson: true }],
        matritsiinZurag: 'M',
        songogdsonAguulakh: 'A',
      },
    },
  );
  // null and '' count as not sent, so nemeltMedeelel and butsakhKhuudas keep their opening values.
  const butsaad = paramsNegtgekh(ekhniikh, {
    nemeltMedeelel: null,
    butsakhKhuudas: '',
    damjuulakhUtga: { tsugluulsanBaraa: [{ baarKodniiKhoch: 'a' }], songogdsonAguulakh: 'B' },
  });
  expect(butsaad).toEqual({
    ...ekhniikh,
    damjuulakhUtga: {
      tsugluulsanBaraa: [{ baarKodniiKhoch: 'a' }],
      tulburiinKhelber: [{ ner: 'Зээл', songogdson: true }],
      matritsiinZurag: 'M',
      songogdsonAguulakh: 'B',
    },
  });
  // Nothing came back: the goods are not taken a second time.
  expect(paramsNegtgekh(butsaad, { ajillakhGorim: 'zasakh' }).damjuulakhUtga).toBe(butsaad.damjuulakhUtga);
  // All goods were taken out: the next ones are another order.
  const khooson = { tsugluulsanBaraa: [] };
  // The empty array also drops 'M', 'B' and the payment kinds; toEqual passes over the keys left
  // undefined.
  expect(paramsNegtgekh(butsaad, { damjuulakhUtga: khooson }).damjuulakhUtga).toEqual(khooson);
});
