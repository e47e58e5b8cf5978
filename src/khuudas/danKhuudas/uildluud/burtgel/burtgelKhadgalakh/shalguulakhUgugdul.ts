/** What the server prices a document from, and whether an edited document has to be priced again at all. */

import { uneteiEsekh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel, BarimtShalguulakhUgugdul } from '#/goods_model/barimt';
import { barimtiinTurulTokhiruulya } from '#/goods_model/barimtiinTurul';
import { zuraggui } from '#/goods_model/khadgalakhBeldets';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Esekh, KuponiiMedeelel } from '#/server_client/turul';
import { zeeleerEsekh } from '../../baraa/miniiSags/tulburiinKhelber';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { nuattaiKhariltsagchiinTalbaruud } from '../khariltsagchiinTalbaruud';
import type { Nukhtsul } from './nukhtsul';

const { BUSAD_ORLOGO, BUSAD_ZARLAGA, KHUDULGUUN, SHUUD_BORLUULALT } = tsesniiKhoch;
const { ZAKHIALGA_AVAKH, BORLUULALT_KHIIKH_AMTUG } = tsesniiKhoch;

export interface Songolt {
  nkhatTootsokh: boolean;
  nuatTootsokh: boolean;
  tailbar: string;
}

const tulburiinKhelberAvya = ({ damjuulakhUtga }: BurtgelKhadgalakhParams): Esekh =>
  zeeleerEsekh(damjuulakhUtga?.tulburiinKhelber ?? []) ? 0 : 1;

/** What the phone keeps on a line for itself: it comes and goes without the user's doing. */
const UTASNII_TALBARUUD = ['sergeekh', 'zurag', 'fex_baraaniiTurul', 'uldegdel', 'bolomjitUldegdel'];

/** Absent, null and the phone's own fields are all the same. */
const textBolgokh = (utga: unknown): string =>
  JSON.stringify(utga ?? null, (talbar, tal) =>
    tal === null || UTASNII_TALBARUUD.includes(talbar) ? undefined : tal,
  ) ?? '';
const ijil = (a: unknown, b: unknown): boolean => textBolgokh(a) === textBolgokh(b);

const kuponiiUtga = (kupon?: (KuponiiMedeelel & { ashiglajBolokhDun_ankhnii?: Too | null }) | null) =>
  kupon && [kupon.khoch, tooBolgokh(kupon.ashiglajBolokhDun), tooBolgokh(kupon.ashiglajBolokhDun_ankhnii)];

/** Which goods a line stands for, and what was suggested of them and why it was not followed. */
const baraaSanal = (baraa: Baraa): string =>
  textBolgokh([
    baraa.baarKodniiKhoch,
    tooBolgokh(baraa.sanalBolgosonToo),
    tooBolgokh(baraa.tukhainUyeiinUldegdel),
    baraa.sanalBolgoltiinShaltgaanuud,
  ]);

/** Prices apart, a line of one list is unlike some line of the other, or stands for other goods or reasons. */
function baraaUurchlugdsun(khuuchin: readonly Baraa[], shine: readonly Baraa[]): boolean {
  if (ijil(khuuchin, shine)) return false;
  if (khuuchin.length !== shine.length) return true;
  if (khuuchin.some((baraa, index) => baraaSanal(baraa) !== baraaSanal(shine[index]!))) return true;
  const utga = ({ too, savlagaanuud, mushgultuud }: Baraa) =>
    textBolgokh([tooBolgokh(too), savlagaanuud, mushgultuud]);
  return new Set([...khuuchin, ...shine].map(utga)).size > 1;
}

/** An edited document that is as it was stored keeps its prices, its gifts and its amounts. */
export function uurchlugdsunEsekh(
  params: BurtgelKhadgalakhParams,
  barimt: BarimtiinMedeelel,
  { buleg, uildel }: Nukhtsul,
): boolean {
  const { kuponiiMedeelel: kupon, ugluguusKhaakhDun: ugluguu, damjuulakhUtga } = params;
  if (buleg === 'KhudaldaaniiTuluulugch' && uildel === ZAKHIALGA_AVAKH) {
    if (kupon && !ijil(kuponiiUtga(kupon), kuponiiUtga(barimt.kuponiiMedeelel))) return true;
    // What was offered stays on a document that doesn't use it.
    const ashiglasan =
      tooBolgokh(barimt.ugluguusKhaakhDun) && (barimt.ankhniiUgluguusKhaakhDun ?? barimt.ugluguusKhaakhDun);
    if (ugluguu != null && tooBolgokh(ugluguu) !== tooBolgokh(ashiglasan)) return true;
  }
  if (barimt.tulburiinKhelber != null && Number(barimt.tulburiinKhelber) !== tulburiinKhelberAvya(params))
    return true;
  return baraaUurchlugdsun(barimt.baraanuud ?? [], damjuulakhUtga?.tsugluulsanBaraa ?? []);
}

/** A new document from the visited customer; an edited one with its offers taken out, to be made anew. */
export function shalguulakhUgugdul(
  params: BurtgelKhadgalakhParams,
  nukhtsul: Nukhtsul,
  songolt: Songolt,
): BarimtShalguulakhUgugdul {
  const { gorim, uildel, buleg, ajillakhBuleg, ekhlel } = nukhtsul;
  const { nevtersenKhereglegch, tuluvluguutEsekh } = tuluvAvya();
  const baraanuud = structuredClone((params.damjuulakhUtga?.tsugluulsanBaraa ?? []).map(zuraggui));
  const khadgalsan = params.khargalzakhMedeelel;
  const zasakhEsekh = khadgalsan && (gorim === 'zasakh' || gorim === 'tugeegch_zasakh');
  if (zasakhEsekh)
    for (const baraa of baraanuud) if (tegEsekh(baraa.bolomjitUldegdel)) baraa.bolomjitUldegdel = baraa.too;

  const ugugdul: BarimtShalguulakhUgugdul = zasakhEsekh
    ? {
        ...(structuredClone(khadgalsan) as BarimtiinMedeelel),
        uramshuulluud: null,
        niitUramshuulaldUgsunBaraaniiToo: null,
        dungiinUramshuulal: null,
        tailbar: songolt.tailbar,
      }
    : {
        ...nuattaiKhariltsagchiinTalbaruud(),
        tuluvluguutEsekh: tuluvluguutEsekh === false ? 0 : 1,
        baraanuud,
      };
  Object.assign(ugugdul, {
    ajiltniiKhoch: nevtersenKhereglegch,
    baraanuud,
    tulburiinKhelber: tulburiinKhelberAvya(params),
    barimtiinTurul: barimtiinTurulTokhiruulya({ ajillakhBuleg }),
  });
  const khyamdralgui = uildel === BUSAD_ORLOGO || uildel === BUSAD_ZARLAGA || uildel === KHUDULGUUN;
  ugugdul.khyamdralUramshuulalShalgakhEsekh = khyamdralgui || ekhlel.khyamdUramshTootsokh === false ? 0 : 1;
  if (uildel === SHUUD_BORLUULALT) {
    ugugdul.aguulakhiinKhoch = (ekhlel.aguulakhiinKhoch as string | undefined) ?? '';
    ugugdul.nkhatTootsokhEsekh = songolt.nkhatTootsokh ? 1 : 0;
  }
  if (uildel === BUSAD_ORLOGO || uildel === BUSAD_ZARLAGA)
    ugugdul.nuatTootsokhEsekh = songolt.nuatTootsokh ? 1 : 0;
  if (uildel === BUSAD_ORLOGO) baraanuud.forEach(urtguurUnelekh);

  const kupontoi =
    (buleg === 'AmbaariinTugeegch' && uildel === BORLUULALT_KHIIKH_AMTUG) ||
    (buleg === 'KhudaldaaniiTuluulugch' && uildel === ZAKHIALGA_AVAKH);
  const { ugluguusKhaakhDun, kuponiiMedeelel } = params;
  if (kupontoi && ugluguusKhaakhDun != null)
    Object.assign(ugugdul, { ugluguusKhaakhDun, ankhniiUgluguusKhaakhDun: null, kuponiiMedeelel: null });
  else if (kupontoi && kuponiiMedeelel)
    Object.assign(ugugdul, { kuponiiMedeelel, ugluguusKhaakhDun: null, ankhniiUgluguusKhaakhDun: null });
  return ugugdul;
}

/** Goods that come in cost what was typed for them; without a price of their own that can be nothing. */
function urtguurUnelekh(baraa: Baraa): void {
  if (tooBolgokh(baraa.uurchilsunUne) > 0) baraa.negjUne = baraa.uurchilsunUne;
  else if (!uneteiEsekh(baraa.negjUne)) baraa.negjUne = 0;
  baraa.khyamdarsanUne = baraa.negjUne;
  baraa.niitDun = tooBolgokh(baraa.negjUne) * tooBolgokh(baraa.too);
}
