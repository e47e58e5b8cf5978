/** The unfinished order kept on the phone: whose it is, what it holds, and when it is written. */

import { zuraggui } from '#/goods_model/khadgalakhBeldets';
import type { Baraa, KhuvaarilsanMur } from '#/goods_model/turul';
import { kheviinGorimEsekh } from '#/server_client/ajillakhGorim';
import { khariuguiEsekh, khariuguigTemdeglekh, songogdsonUildel } from '#/server_client/khariuguiUildel';
import { serveriinKhayag } from '#/server_client/khayag';
import {
  type SanakhOinEzen,
  sanakhOiAvakh,
  sanakhOiDaraaOruulakh,
  sanakhOiUstgakh,
} from '#/server_client/sanakhOi';
import { tuluvAvya } from '#/server_client/tuluv';
import type { DamjuulakhUtga, TsugluulgiinTokhirgoo } from './turul';

type Khuudas = Pick<TsugluulgiinTokhirgoo, 'params' | 'ajillakhBuleg'>;
export type Tsugluulsan = { tsugluulsanBaraa: Baraa[]; mushgultiinJagsaalt: KhuvaarilsanMur[] };
/** The order as it is kept: with what is chosen once for the document. */
export type SanasanZakhialga = Tsugluulsan & Pick<DamjuulakhUtga, 'tulburiinKhelber' | 'bichsen'>;

/** New orders of the two groups that walk from customer to customer are kept. */
export function sanakhOitoiEsekh({ params }: Khuudas): boolean {
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  return (
    kheviinGorimEsekh(params.ajillakhGorim) &&
    (buleg === 'KhudaldaaniiTuluulugch' || buleg === 'AmbaariinTugeegch')
  );
}

/** Who may have the order back; null when nobody could, and then it isn't kept. */
export function sanakhOinEzenAvya(khuudas: Khuudas): SanakhOinEzen | null {
  const { khandakhErkh, khandakhMedeelel, zochilsonKhariltsagch, songogdsonTsesniiNer } = tuluvAvya();
  if (!sanakhOitoiEsekh(khuudas) || !khandakhErkh) return null;
  const { buleg, ajiltniiKhoch, nevtrekhKhoch, nk } = khandakhErkh;
  if (!ajiltniiKhoch || !nevtrekhKhoch || !songogdsonTsesniiNer) return null;
  const server = `${serveriinKhayag(khandakhMedeelel?.khandakhKhayag)}/${nk ?? ''}`;
  // The server can send the code as a number.
  const ezen = { buleg, ajiltniiKhoch: String(ajiltniiKhoch), nevtrekhKhoch, songogdsonTsesniiNer, server };
  // Goods for the own van are ordered without a customer.
  if (khuudas.ajillakhBuleg === 'AmbaariinTugeegch_khuselt') return ezen;
  return zochilsonKhariltsagch?.Khoch ? { ...ezen, khariltsagchiinKhoch: zochilsonKhariltsagch.Khoch } : null;
}

/** The order that this screen may take back. */
export async function sanakhOigoosAvya(khuudas: Khuudas): Promise<SanasanZakhialga | null> {
  const ezen = sanakhOinEzenAvya(khuudas);
  const uildel = songogdsonUildel();
  const sanakhOi = ezen && (await sanakhOiAvakh(ezen));
  if (!sanakhOi || sanakhOi === 'khooson') return null;
  if (sanakhOi.khariugui) khariuguigTemdeglekh(uildel, true);
  const { tsugluulsanBaraa, mushgultiinJagsaalt = [], tulburiinKhelber, bichsen } = sanakhOi;
  return { tsugluulsanBaraa, mushgultiinJagsaalt, tulburiinKhelber, bichsen } as SanasanZakhialga;
}

/**
 * Keeps what a screen has collected: call it with the lists whenever they may be new ones.
 *
 * @param batalsanAvya what is confirmed when the order is written, a moment after the call
 */
export function sanakhOiKhadgalagchUusgekh(batalsanAvya: () => SanasanZakhialga) {
  let suuliin: Tsugluulsan | null = null;
  /** A list that was empty already has nothing on the phone to take away. */
  let khoosonBaisan = true;

  return (khuudas: Khuudas, { tsugluulsanBaraa, mushgultiinJagsaalt }: Tsugluulsan): void => {
    if (suuliin?.tsugluulsanBaraa === tsugluulsanBaraa && suuliin.mushgultiinJagsaalt === mushgultiinJagsaalt)
      return;
    suuliin = { tsugluulsanBaraa, mushgultiinJagsaalt };
    const ezen = sanakhOinEzenAvya(khuudas);
    const khooson = tsugluulsanBaraa.length === 0;
    if (!ezen || (khooson && khoosonBaisan)) return;
    khoosonBaisan = khooson;
    const uildel = songogdsonUildel();
    if (khooson) sanakhOiUstgakh(ezen);
    else
      sanakhOiDaraaOruulakh(ezen, () => {
        const batalsan = batalsanAvya();
        return {
          ...ezen,
          ...batalsan,
          tsugluulsanBaraa: batalsan.tsugluulsanBaraa.map(zuraggui),
          khariugui: khariuguiEsekh(uildel),
        };
      });
  };
}
