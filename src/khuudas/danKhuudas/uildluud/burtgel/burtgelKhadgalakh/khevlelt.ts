/** Prints what the save screen shows: the goods to get ready before a sale, and the receipts of a completed one. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { nekhemjlekhiinDansnuudAvya } from '#/khevlekh/dansnuud';
import { type Achaallaj, khevlekhKhuselt, pdfKhevlekhKhuselt } from '#/khevlekh/khevlekhKhuselt';
import { type KhevlekhMedeelel, NUATUSGUI, type Nuatus } from '#/khevlekh/turul';
import { ilgeeye, khariuniiBarimt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { gargasanBaraa } from './khurgeltiinZadargaa';
import type { Nukhtsul } from './nukhtsul';

/** Of a customer who gets his e-receipts at the end of the month. */
const SARIIN_SUULD: Nuatus = { aldaa: null, qrKod: null, ddtd: null, sugalaa: null };

interface KhevlekhUgugdul {
  params: BurtgelKhadgalakhParams;
  barimt: BarimtiinMedeelel;
}

/** A sale with the lots and serials it was, or will be, handed over from. */
function khurgegdsenBarimt(
  { params: { zadargaa, damjuulakhUtga }, barimt }: KhevlekhUgugdul,
  nuatus: Nuatus = NUATUSGUI,
): KhevlekhMedeelel {
  const baraanuud = barimt.baraanuud.map((baraa) =>
    baraa.uurchlugdsunZakhialgiinToo == null ? gargasanBaraa(baraa) : baraa,
  );
  return {
    nuatus,
    damjuulakhUtga: structuredClone({
      barimt: { ...barimt, baraanuud },
      ...(zadargaa ?? { mushgultuud: damjuulakhUtga?.mushgultiinJagsaalt ?? [] }),
    }),
  };
}

/** The list of the goods to take along to the customer. */
export const beltgelBarimtKhevlekh = (ugugdul: KhevlekhUgugdul, achaallaj: Achaallaj): Promise<void> =>
  khevlekhKhuselt({
    khevlekhMedeelel: khurgegdsenBarimt(ugugdul),
    achaallaj,
    khevlekhTurul: 'beltgelPadaan',
  });

export const dakhinKhevlejBolokhEsekh = ({ buleg, duussanEsekh }: Nukhtsul): boolean =>
  duussanEsekh && (buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch' || buleg === 'BorluulaltiinManager');

interface NuatusKhariu {
  billData?: { errorCode?: string; qrData?: string; billId?: string; lottery?: string } | null;
  barimtiinMedeelel?: object | null;
}

/** The e-receipt of a stored sale; an empty one when it can't be had, so that the rest is printed. */
async function nuatusAvya(barimtiinKhoch?: string | null): Promise<Nuatus> {
  const khariu = khariuniiBarimt<NuatusKhariu>(
    await ilgeeye(
      KHOLBOKHZAM.MEDEELEL.UNDSEN.SuuldKhevlesenBarimt,
      {
        undsenKhusnegt: 'tch_zb_barimtiinmedeelel',
        zadargaaniiKhusnegt: 'tch_barimt',
        barimtiinKhoch,
      },
      { achaallakh: true },
    ),
  );
  if (!khariu?.billData || !khariu.barimtiinMedeelel) return NUATUSGUI;
  const { errorCode, qrData, billId, lottery } = khariu.billData;
  return { aldaa: errorCode, qrKod: qrData, ddtd: billId, sugalaa: lottery };
}

/** A return that was taken back; it is printed for the day it was made. */
function butsaaltiinBarimt(khadgalsan: BarimtiinMedeelel, uildel: string): KhevlekhMedeelel {
  const barimt = structuredClone(khadgalsan);
  if (uildel === tsesniiKhoch.BUTSAALT_AVAKH) delete barimt.jagsaaltiinBaraanuud;
  else for (const baraa of barimt.baraanuud) baraa.butsaakhToo = baraa.too;
  const ognoo = barimt.barimtiinOgnoo || barimt.ognoo;
  if (ognoo) barimt.dakhinKhevlekhOgnoo = ognoo.split(' ')[0];
  return { nuatus: null, damjuulakhUtga: { barimt } };
}

/** The sales manager has no receipt printer: he gets a page. */
const pdfKhevlekh = (khadgalsan: BarimtiinMedeelel, achaallaj: Achaallaj): Promise<void> => {
  const { jagsaaltiinBaraanuud: _, ...barimt } = structuredClone(khadgalsan);
  achaallaj.setState(true);
  return nekhemjlekhiinDansnuudAvya(
    { nuatus: null, damjuulakhUtga: { barimt }, turuliinKhoch: 'Butsaalt' },
    (khevlekhMedeelel, kharuulakhDansnuud) => {
      achaallaj.setState(false);
      pdfKhevlekhKhuselt({ khevlekhMedeelel: { ...khevlekhMedeelel, kharuulakhDansnuud }, achaallaj });
    },
    () => achaallaj.setState(false),
  );
};

/** Prints a completed document once more. True when the printer was asked: it isn't offered again. */
export async function dakhinKhevlekh(
  ugugdul: KhevlekhUgugdul,
  { buleg, uildel, ekh }: Nukhtsul,
  achaallaj: Achaallaj,
): Promise<boolean> {
  const { barimt, params } = ugugdul;
  const khadgalsan = params.khargalzakhMedeelel ?? barimt;
  if (achaallaj.getState()) return false;
  if (buleg === 'BorluulaltiinManager') {
    await pdfKhevlekh(khadgalsan, achaallaj);
    return false;
  }
  const nuatusBeldekh = async () => {
    if (barimt.nuatIlgeekhZagvar === 'SariinSuuld') return SARIIN_SUULD;
    achaallaj.setState(true);
    const nuatus = await nuatusAvya(khadgalsan.barimtiinKhoch);
    achaallaj.setState(false);
    return nuatus;
  };
  const khevlekhMedeelel =
    ekh === 'butsaaltShalguulakh'
      ? butsaaltiinBarimt(khadgalsan, uildel)
      : khurgegdsenBarimt(ugugdul, await nuatusBeldekh());
  khevlekhKhuselt({ khevlekhMedeelel, achaallaj });
  return true;
}
