import { useState } from 'react';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import type { TsugluulakhKhuudasniiParams } from './turul';

const baraanuudiinText = (baraanuud: readonly Baraa[]): string =>
  JSON.stringify(
    baraanuud.map(({ baarKodniiKhoch, too, uurchilsunUne }) => [
      baarKodniiKhoch,
      tooBolgokh(too),
      uurchilsunUne,
    ]),
  );

/** Tells whether other goods, quantities or prices are collected than the screen was opened with. */
export function useUurchlult({ damjuulakhUtga }: TsugluulakhKhuudasniiParams) {
  const [ankhnii] = useState(() => baraanuudiinText(damjuulakhUtga?.tsugluulsanBaraa ?? []));
  return (baraanuud: readonly Baraa[]): boolean => baraanuudiinText(baraanuud) !== ankhnii;
}
