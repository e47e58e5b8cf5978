import type * as Utasnii from './khevlegch';
import { type TsaasniiMur, TurshiltiinKhevlegch } from './turshiltiinKhevlegch';

/** Browsers print on the practice printer. Its paper can be looked at: `khevlegch.tsaasKharuulya()` in the console. */
export const turshiltiinKhevlegch = new TurshiltiinKhevlegch();

export const khevlegchiinKholbolt: typeof Utasnii.khevlegchiinKholbolt = turshiltiinKhevlegch;

function murZurya({ zereg, kheseguud, zurag }: TsaasniiMur): HTMLElement {
  const mur = document.createElement('div');
  mur.style.textAlign = { zuun: 'left', gol: 'center', baruun: 'right' }[zereg];
  mur.style.minHeight = '1.2em';
  for (const { text, tod } of kheseguud) mur.append(tod ? murTod(text) : text);
  if (zurag) {
    const canvas = Object.assign(document.createElement('canvas'), {
      width: zurag.urgun,
      height: zurag.undur,
    });
    const zurakh = canvas.getContext('2d')!;
    for (let y = 0; y < zurag.undur; y++)
      for (let x = 0; x < zurag.urgun; x++) if (zurag.khar(x, y)) zurakh.fillRect(x, y, 1, 1);
    mur.append(canvas);
  }
  return mur;
}

const murTod = (text: string) => Object.assign(document.createElement('b'), { textContent: text });

/** Lays all that was printed over the page, until it is tapped. */
function tsaasKharuulya(): void {
  const davkhraga = document.createElement('div');
  davkhraga.style.cssText =
    'position:fixed;inset:0;overflow:auto;background:#666;z-index:99999;font:12px/1.2 monospace;white-space:pre';
  for (const { tsag, muruud } of turshiltiinKhevlegch.ajluud) {
    const tsaas = document.createElement('div');
    tsaas.style.cssText =
      'background:white;color:black;width:max-content;min-width:48ch;margin:0 auto;padding:0 8px';
    tsaas.title = tsag.toISOString();
    tsaas.append(...muruud.map(murZurya));
    davkhraga.append(tsaas);
  }
  davkhraga.onclick = () => davkhraga.remove();
  document.body.append(davkhraga);
}

Object.assign(globalThis, { khevlegch: Object.assign(turshiltiinKhevlegch, { tsaasKharuulya }) });
