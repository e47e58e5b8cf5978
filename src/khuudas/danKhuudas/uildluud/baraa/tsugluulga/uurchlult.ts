import { useState } from 'react';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import type { TsugluulakhKhuudasniiParams } from './turul';

const toonuudiinText = (baraanuud: readonly Baraa[]): string =>
  JSON.stringify(baraanuud.map(({ baarKodniiKhoch, too }) => [baarKodniiKhoch, tooBolgokh(too)]));

/** Tells whether other goods or quantities are collected than the screen was opened with. */
export function useUurchlult({ damjuulakhUtga }: TsugluulakhKhuudasniiParams) {
  const [ankhnii] = useState(() => toonuudiinText(damjuulakhUtga?.tsugluulsanBaraa ?? []));
  return (baraanuud: readonly Baraa[]): boolean => toonuudiinText(baraanuud) !== ankhnii;
}
