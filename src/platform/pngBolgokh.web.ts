import type * as Utasnii from './pngBolgokh';

/** The lines are drawn once more: a browser takes long to make a picture of a view. */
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

export const viewPngBolgokh: typeof Utasnii.viewPngBolgokh = async (view) => {
  const { captureRef } = await import('react-native-view-shot');
  // Shadows would be painted over what lies beside them.
  const suudergui = document.createElement('style');
  suudergui.textContent = '* { box-shadow: none !important; }';
  document.head.append(suudergui);
  try {
    return await captureRef(view, { format: 'png', quality: 1, result: 'data-uri' });
  } finally {
    suudergui.remove();
  }
};
