test('copies are those of the real structuredClone', () => {
  const undsen = structuredClone;
  require('./khuulbar');
  expect(structuredClone).not.toBe(undsen);

  const khairtsag = { khoch: 'H', too: undefined, mushgultuud: [] };
  const baraa: Record<string, unknown> = {
    too: -0,
    savlagaanuud: [khairtsag, null, khairtsag],
    sergeekh: new Date(5),
    busad: new Map([['a', khairtsag]]),
  };
  baraa.etseg = baraa;
  const khuulbar = structuredClone(baraa) as typeof baraa & { savlagaanuud: unknown[] };
  expect(khuulbar).toEqual(undsen(baraa));
  expect(Object.keys(khuulbar.savlagaanuud[0]!)).toEqual(['khoch', 'too', 'mushgultuud']);
  expect(khuulbar.savlagaanuud[0]).not.toBe(khairtsag);
  expect(khuulbar.savlagaanuud[2]).toBe(khuulbar.savlagaanuud[0]);
  expect(khuulbar.etseg).toBe(khuulbar);
  expect([structuredClone(null), structuredClone('a')]).toEqual([null, 'a']);
  expect(() => structuredClone({ darakh: () => {} })).toThrow();
});
