import type * as Utasnii from './svg';

/** Browsers know these elements by themselves: no drawing library there. `style` must be a plain record. */
const elementuud: Record<keyof typeof Utasnii, string> = {
  Circle: 'circle',
  Defs: 'defs',
  Ellipse: 'ellipse',
  G: 'g',
  LinearGradient: 'linearGradient',
  Path: 'path',
  Rect: 'rect',
  Stop: 'stop',
  Svg: 'svg',
};

export const { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop, Svg } =
  elementuud as unknown as typeof Utasnii;
