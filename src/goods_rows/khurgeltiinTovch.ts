/** What a delivering distributor can do with a line, or with one package or band of it. */
import {
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_savBaglaa,
} from '#/goods_model/adilkhan';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import type {
  Baraa,
  BaraaniiTurul,
  KhugatsaataiMushgult,
  KhuvaarilsanMur,
  Savlagaa,
  Too,
} from '#/goods_model/turul';
import {
  baraaniiDuusakhOgnooBuglugdsunDunTaarsanEsekhShalguur_Tugeegch,
  type KhuvaarilaltiinTuluv,
} from '#/goods_model/zadargaaShalgakh_tugeegch';
import { tsuvraltaiTurulEsekh } from './uildliinMur';

export interface KhurgeltiinAsuult {
  baraa: Baraa;
  /** The changed copy of the line, on screens that keep their changes apart from the lines. */
  uurchlugdsunBaraa?: Baraa | null;
  savlagaa?: Savlagaa | null;
  mushgult?: KhugatsaataiMushgult | null;
  /** The allocation rows of these goods. */
  mushgultiinJagsaalt?: readonly KhuvaarilsanMur[] | null;
  ajillakhGorim?: string | null;
  /** "uurchlulttei": changed quantities wait for the server, and nothing can be allocated before. */
  tovchniiTurul?: string | null;
  turuliinKhoch?: 'ZakhialgaKhurgekhTugeegch' | null;
}

export interface KhurgeltiinTovchnuud {
  /** The quantity first issued, before the button that reduces it; null for a whole line. */
  buuruulakh: { ankhniiToo: Too | null } | null;
  buuruulsan: { ankhniiToo: Too | null; too: Too | null } | null;
  khuvaarilakh: { tsuvraltaiEsekh: boolean; tuluv: keyof KhuvaarilaltiinTuluv | 'kharakh' } | null;
}

const SAVLAGAATAI_TURLUUD: readonly BaraaniiTurul[] = [
  'baraa_engiin_savBaglaa',
  'baraa_savBaglaa',
  'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaaTsuvraltai',
  'baraa_savBaglaaTsuvraltai',
  'baraa_tsuvral_savBaglaa',
];

type Buuruulsan = { gargasanToo?: Too | null; shaltgaanuud?: unknown[] | null };

/** The record whose issued quantity was reduced for a reason, if any. */
function buuruulsanMur(
  turul: BaraaniiTurul,
  { baraa, uurchlugdsunBaraa, savlagaa, mushgult }: KhurgeltiinAsuult,
): Buuruulsan | null {
  const shaltgaantai = uurchlugdsunBaraa ?? baraa;
  if (shaltgaantai.shaltgaanuud) return shaltgaantai;
  const shaltgaantaiEsekh = (mur?: Buuruulsan): boolean => !!mur?.shaltgaanuud?.length;
  const eneSavlagaaEsekh = (s: Savlagaa): boolean => !!savlagaa && findIndexNukhtsul_savBaglaa(s, savlagaa);

  if (SAVLAGAATAI_TURLUUD.includes(turul))
    return (
      shaltgaantai.savlagaanuud?.find((s) => shaltgaantaiEsekh(s) && (!savlagaa || eneSavlagaaEsekh(s))) ??
      null
    );
  if (!mushgult || (turul !== 'baraa_duusakhKhugatsaa' && turul !== 'baraa_duusakhKhugatsaa_savBaglaa'))
    return null;
  const eneMushgult = shaltgaantai.mushgultuud?.find((m) =>
    findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(m, mushgult),
  );
  const mur =
    turul === 'baraa_duusakhKhugatsaa' ? eneMushgult : eneMushgult?.savlagaanuud?.find(eneSavlagaaEsekh);
  return mur && shaltgaantaiEsekh(mur) ? mur : null;
}

function khuvaarilaltiinTuluv(asuult: KhurgeltiinAsuult): keyof KhuvaarilaltiinTuluv | null {
  if (asuult.tovchniiTurul === 'uurchlulttei') return 'idevkhgui';
  const tuluv = baraaniiDuusakhOgnooBuglugdsunDunTaarsanEsekhShalguur_Tugeegch(
    asuult.baraa,
    asuult.mushgultiinJagsaalt,
    asuult.savlagaa,
    asuult.uurchlugdsunBaraa,
    asuult.mushgult,
    asuult.turuliinKhoch,
  );
  if (tuluv.buglugdsun) return 'buglugdsun';
  if (tuluv.buglugduugui) return 'buglugduugui';
  return tuluv.idevkhgui ? 'idevkhgui' : null;
}

export function khurgeltiinTovchnuud(asuult: KhurgeltiinAsuult): KhurgeltiinTovchnuud {
  const { baraaniiTurul } = baraaniiTurulAvakh_nariivchlal(asuult.baraa);
  const kharakhEsekh = asuult.ajillakhGorim === 'kharakh';
  const kheseg = asuult.savlagaa ?? asuult.mushgult;
  const ankhniiToo = kheseg?.ankhniiGargasanToo ?? null;
  const buuruulsan = buuruulsanMur(baraaniiTurul, asuult);
  const tuluv = khuvaarilaltiinTuluv(asuult);
  return {
    buuruulakh: kharakhEsekh || buuruulsan ? null : { ankhniiToo },
    // The row of the whole line shows its reduction itself.
    buuruulsan: buuruulsan && kheseg ? { ankhniiToo, too: buuruulsan.gargasanToo ?? null } : null,
    khuvaarilakh: tuluv && {
      tsuvraltaiEsekh: tsuvraltaiTurulEsekh(baraaniiTurul),
      tuluv: kharakhEsekh ? 'kharakh' : tuluv,
    },
  };
}
