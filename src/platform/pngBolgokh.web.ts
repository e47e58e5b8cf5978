import type * as Utasnii from './pngBolgokh';

/** Browsers can't take a picture of a view: the lines are drawn once more. */
export const zuraasPngBolgokh: typeof Utasnii.zuraasPngBolgokh = async (zuraas) => {
  const canvas = document.createElement('canvas');
  const nyagtral = 2;
  canvas.width = zuraas.urgun * nyagtral;
  canvas.height = zuraas.undur * nyagtral;
  const pen = canvas.getContext('2d')!;
  pen.scale(nyagtral, nyagtral);
  pen.fillStyle = '#ffffff';
  pen.fillRect(0, 0, zuraas.urgun, zuraas.undur);
  pen.strokeStyle = zuraas.ungu;
  pen.lineWidth = zuraas.zuzaan;
  pen.lineCap = 'round';
  pen.lineJoin = 'round';
  for (const zam of zuraas.zamuud) pen.stroke(new Path2D(zam));
  return canvas.toDataURL('image/png');
};
