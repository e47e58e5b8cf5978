/** The registration of a new customer as a form, and the form as a registration. */
import { negEsekh } from '#/goods_model/too';
import {
  khochoorOlokh,
  type LavlakhiinMur,
  type Talbar,
  type TalbariinUtga,
  type Tseg,
} from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { khariltsagchBurtgekhiinTalbaruudAvya } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/khariltsagch';
import { TIIM_UGUI } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/uusgekh';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { Esekh, Khariltsagch } from '#/server_client/turul';
import { burtgeliinTseg } from '../khariltsagchAvya';
import type { KhariltsagchiinBurtgel } from '../turul';

const [TIIM, UGUI] = TIIM_UGUI;

/** 1 and 0 in the record, texts in the form. */
const ESEKHUUD = [
  'nuatTulugchEsekh',
  'nuatuusChuluulugdsunEsekh',
  'borluulaltiinKhelber',
  'alkocholZardagEsekh',
  'tolgoiBaiguullagaEsekh',
  'nuatEtseslejIlgeekhEsekh',
];

const lavlakhiinMur = (KHOCH?: string, NER?: string | null): LavlakhiinMur | null =>
  KHOCH ? { KHOCH, NER } : null;

function talbariinUtga(khoch: string, burtgel: KhariltsagchiinBurtgel): TalbariinUtga {
  if (khoch === 'bairshil') return burtgeliinTseg(burtgel);
  if (khoch === 'biznesKhamtragch') return lavlakhiinMur(burtgel.turliinKhoch, burtgel.turliinNer);
  if (khoch === 'bank') return lavlakhiinMur(burtgel.bankniiKhoch, burtgel.bankniiNer);
  const utga = (burtgel as Record<string, string | number | null | undefined>)[khoch] ?? null;
  if (utga === null || !ESEKHUUD.includes(khoch)) return utga;
  return negEsekh(utga) ? TIIM : UGUI;
}

/** A fresh form. What the registration lacks keeps its start value. */
export function zasvariinGorimUtgaBuglukh(
  ajillakhGorim?: AjillakhGorim,
  burtgel?: KhariltsagchiinBurtgel,
): Talbar[] {
  const talbaruud = khariltsagchBurtgekhiinTalbaruudAvya(ajillakhGorim);
  if (burtgel)
    for (const talbar of talbaruud) talbar.utga = talbariinUtga(talbar.khoch!, burtgel) ?? talbar.utga;
  return talbaruud;
}

/**
 * The registration as it is sent, without the photo itself. Whatever else the received one holds travels back
 * unchanged, its place too. `batlakhEsekh` adds what only an approver fills in.
 */
export function utgaBuglukh(
  talbaruud: readonly Talbar[],
  irsen: KhariltsagchiinBurtgel | undefined,
  batlakhEsekh = false,
): KhariltsagchiinBurtgel {
  const { zurag: _, ...burtgel } = structuredClone(irsen ?? {});
  const utga = (khoch: string) => khochoorOlokh(talbaruud, khoch)?.utga;
  const text = (khoch: string) => String(utga(khoch) ?? '');
  const esekh = (khoch: string): Esekh => (utga(khoch) === TIIM ? 1 : 0);
  const mur = (khoch: string) => utga(khoch) as { KHOCH?: string; NER?: string } | null | undefined;
  const bairshil = utga('bairshil') as Tseg | null | undefined;
  return {
    ...burtgel,
    ...(burtgel.khoch && { khoch: String(burtgel.khoch).trim() }),
    ...(bairshil && !burtgeliinTseg(burtgel) && { urtrag: bairshil.longitude, urgurug: bairshil.latitude }),
    ner: text('ner'),
    burtgeliinDugaar: text('burtgeliinDugaar').trim(),
    turliinKhoch: mur('biznesKhamtragch')?.KHOCH ?? '',
    turliinNer: mur('biznesKhamtragch')?.NER ?? '',
    khurgeltiinKhayag: text('khurgeltiinKhayag'),
    utas: text('utas'),
    email: text('email'),
    nuatTulugchEsekh: esekh('nuatTulugchEsekh'),
    nuatuusChuluulugdsunEsekh: esekh('nuatuusChuluulugdsunEsekh'),
    talbainKhemjee: text('talbainKhemjee'),
    kassinToo: text('kassinToo'),
    borluulaltiinKhelber: esekh('borluulaltiinKhelber'),
    baiguulamjiinTurul: text('baiguulamjiinTurul'),
    alkocholZardagEsekh: esekh('alkocholZardagEsekh'),
    gadaaMashiniiZogsooliinToo: text('gadaaMashiniiZogsooliinToo'),
    bankniiKhoch: mur('bank')?.KHOCH ?? '',
    bankniiNer: mur('bank')?.NER ?? '',
    bankniiDansniiDugaar: text('bankniiDansniiDugaar'),
    nemeltMedeelel: text('nemeltMedeelel'),
    ...(batlakhEsekh && {
      ulsiinBurtgeliinNer: '',
      ulsiinBurtgeliinDugaar: '',
      khoch: text('khoch').trim(),
      ajliinUtas: text('ajliinUtas'),
      albanKhayag: text('albanKhayag'),
      khariltsagchiinBulgiinKhoch: mur('khariltsagchiinBuleg')?.KHOCH ?? null,
      khariltsagchiinSuvgiinKhoch: mur('khariltsagchiinSuvag')?.KHOCH ?? null,
      tolgoiBaiguullagaEsekh: esekh('tolgoiBaiguullagaEsekh'),
      tolgoiBaiguullagiinKhoch: mur('tolgoiBaiguullaga')?.KHOCH ?? null,
      nuatEtseslejIlgeekhEsekh: esekh('nuatEtseslejIlgeekhEsekh'),
    }),
  };
}

/** The registration no longer names the photo it came with once that has been deleted. */
export const ustgasanZurag = (irsenZurag: string | null, zurag: unknown) =>
  irsenZurag && !zurag ? { zurgiinZam: null } : {};

/** Who an order is taken from before he is registered; his registration number stands for the code he has not yet. */
export const burtgeegduiKhariltsagch = (burtgel: KhariltsagchiinBurtgel): Khariltsagch => ({
  Khoch: burtgel.burtgeliinDugaar!,
  BurtgeliinDugaar: burtgel.burtgeliinDugaar!,
  Ner: burtgel.ner!,
  KhurgeltiinKhayag: burtgel.khurgeltiinKhayag,
  AlbanKhayag: burtgel.khurgeltiinKhayag,
  KhariltsagchiinBulgiinKhoch: null,
  KhariltsagchiinSuvgiinKhoch: null,
  NuatTulugchEsekh: 0,
  NuatuusChuluulugdsunEsekh: 0,
  nemeltMedeelel: burtgel.nemeltMedeelel,
  turliinKhoch: burtgel.turliinKhoch,
  turliinNer: burtgel.turliinNer,
  utas: burtgel.utas,
});
