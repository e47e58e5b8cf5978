import { renderHook } from '@testing-library/react-native';
import { useUurchlult } from './uurchlult';

const BARAA = { baarKodniiKhoch: '1', too: '2.0000', negjUne: 500 };

test.each([
  ['the goods as they came', false, [{ ...BARAA, too: 2 }]],
  ['another quantity', true, [{ ...BARAA, too: 3 }]],
  ['another price', true, [{ ...BARAA, uurchilsunUne: 450 }]],
  ['the old price typed again', false, [{ ...BARAA, uurchilsunUne: null }]],
  ['no goods', true, []],
])('leaving %s asks first: %j', (_, uurchlugdsunEsekh, baraanuud) => {
  const { result } = renderHook(() => useUurchlult({ damjuulakhUtga: { tsugluulsanBaraa: [BARAA] } }));
  expect(result.current(baraanuud)).toBe(uurchlugdsunEsekh);
});
