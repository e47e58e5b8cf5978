import {
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_engiin,
  findIndexNukhtsul_savBaglaa,
} from '#/goods_model/adilkhan';
import type { Olgolt } from '#/goods_model/barimt';
import type { ZadargaaKhuudasniiParams } from '#/goods_model/khuudasNeekh';
import { tooBolgokh } from '#/goods_model/too';
import type { Baraa, Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import {
  chuluuteiOruulgaEsekh,
  khariltsagchiinButsaaltEsekh,
  murAdilAvya,
  tsuvraltaiGorimEsekh,
  uuriinUldegdelteiEsekh,
  type ZadargaaniiButets,
  zadargaaniiButets,
} from '#/goods_model/zadargaa/buleg';
import { khoosonMushgult, khoosonTsuvral } from '#/goods_model/zadargaa/mur';
import { oruulsanSavlagaanuud, savlagaanuudBeldekh } from '#/goods_model/zadargaa/savlagaanuud';
import { khatuuUgugdul } from '#/server_client/togtmol';
import { mushgultaasSavlagaa, tsuvralaarBuleglekh, tsuvralZadlakh } from './butetsUurchlukh';

type Params = ZadargaaKhuudasniiParams;

/** What the screen works with for as long as it is open. */
export interface ZadargaaniiTuluv {
  jagsaalt: UldegdliinMur[];
  /** What was entered: copies of rows with their quantities. */
  tooTsugluulakh: UldegdliinMur[];
  /** The packages of the goods, without quantities. */
  savlagaanuud: Savlagaa[];
  /** The balances of the rows; null until they are there. */
  uldegdelteiMedeelel: UldegdliinMur[] | null;
  /** The same with what lies under each row, as far as it has come. */
  uldegdelteiMedeelelSavBaglaatai: UldegdliinMur[] | null;
}

/** What decides how the screen works. It stays the same while the screen is open. */
export interface ZadargaaniiNukhtsul {
  params: Params;
  butets: ZadargaaniiButets | null;
  chuluutei: boolean;
  /** The goods line says itself what there is of it. */
  uuriinUldegdeltei: boolean;
  /** Serials come back from a customer: they are chosen, and taking all out removes the line. */
  tsuvraltaiButsaalt: boolean;
  /** Opened for one expiry band, to whose window it returns. */
  mushgultEsekh: boolean;
}

export function nukhtsulAvya(params: Params): ZadargaaniiNukhtsul {
  const { ajillakhGorim, turuliinKhoch, damjuulakhUtga } = params;
  const chuluutei = chuluuteiOruulgaEsekh(turuliinKhoch);
  return {
    params,
    butets: zadargaaniiButets(ajillakhGorim, chuluutei),
    chuluutei,
    uuriinUldegdeltei:
      !chuluutei &&
      (params.jagsaaltandaa_zadargaa_medeeleltei === true || uuriinUldegdelteiEsekh(turuliinKhoch)),
    tsuvraltaiButsaalt: khariltsagchiinButsaaltEsekh() && tsuvraltaiGorimEsekh(ajillakhGorim),
    mushgultEsekh: !damjuulakhUtga.etsegKhuudas,
  };
}

/** The line of a list that stands for the goods; of a gift, the one of its promotion. */
export function murOlokh(
  { uramshuulliinKhoch, damjuulakhUtga }: Params,
  baraanuud?: readonly Baraa[] | null,
): Baraa | undefined {
  const baraa: Olgolt = damjuulakhUtga.songogdsonBaraa;
  return baraanuud?.find((mur: Olgolt) => {
    if (!findIndexNukhtsul_engiin(mur, baraa)) return false;
    return (
      !uramshuulliinKhoch ||
      (mur.uramshuulliinKhoch === uramshuulliinKhoch && mur.bagtsiinDugaar === baraa.bagtsiinDugaar)
    );
  });
}

/** What the caller's list holds of the goods already, as entries of this screen; null when it has no such line. */
function khadgalsanMurnuud(
  { params, butets, mushgultEsekh, chuluutei }: ZadargaaniiNukhtsul,
  savlagaanuud: readonly Savlagaa[],
): UldegdliinMur[] | null {
  const { damjuulakhUtga, uurchlultteiBaraanuud, ajillakhGorim } = params;
  const mur = butets && murOlokh(params, uurchlultteiBaraanuud);
  if (!mur) return null;
  if (mushgultEsekh) {
    const mushgult = mur.mushgultuud?.find((m) =>
      findIndexNukhtsul_ekhlekhDuusakhKhugatsaa(m, damjuulakhUtga.mushgult ?? {}),
    );
    const mushgultuud: UldegdliinMur[] = structuredClone(mushgult?.mushgultuud ?? []);
    return butets.mur === 'savlagaa' ? mushgultaasSavlagaa(mushgultuud) : mushgultuud;
  }
  const murnuud: UldegdliinMur[] = structuredClone(mur[butets.talbar] ?? []);
  if (butets.mur === 'mushgult' && butets.dotor)
    return murnuud.map((mur) => ({ ...mur, savlagaanuud: oruulsanSavlagaanuud(mur, savlagaanuud) }));
  if (butets.mur !== 'tsuvral' || butets.talbar !== 'savlagaanuud') return murnuud;
  const tsuvraluud = tsuvralZadlakh(murnuud);
  return chuluutei && ajillakhGorim === 'baraa_tsuvral_savBaglaa'
    ? tsuvralaarBuleglekh(tsuvraluud, savlagaanuud)
    : tsuvraluud;
}

export const khoosonMur = ({ butets, params }: ZadargaaniiNukhtsul): UldegdliinMur =>
  butets?.mur === 'tsuvral' ? khoosonTsuvral(params.ajillakhGorim) : khoosonMushgult();

/** What is in stock, and what was entered of lots that have sold out since: it can still be taken back. */
export function duussanMurnuudNemekh(
  uldegdelteiMurnuud: readonly UldegdliinMur[],
  oruulsanMurnuud: readonly UldegdliinMur[],
  ajillakhGorim: Params['ajillakhGorim'],
): UldegdliinMur[] {
  const adil = murAdilAvya(ajillakhGorim);
  const duussan = oruulsanMurnuud.filter(
    (mur) => tooBolgokh(mur.too) !== 0 && !uldegdelteiMurnuud.some((each) => adil(each, mur)),
  );
  return [...uldegdelteiMurnuud, ...duussan.map((mur) => ({ ...mur, uldegdel: 0, bolomjitUldegdel: 0 }))];
}

/** The rows for the balances there are. */
function murnuudBeldekh(nukhtsul: ZadargaaniiNukhtsul, tuluv: ZadargaaniiTuluv): UldegdliinMur[] {
  const { params, butets, chuluutei, tsuvraltaiButsaalt } = nukhtsul;
  const { savlagaanuud, tooTsugluulakh, uldegdelteiMedeelel } = tuluv;
  if (!butets) return [];
  if (butets.mur === 'savlagaa') {
    if (!butets.dotor) return savlagaanuud;
    const baigaa = [...(uldegdelteiMedeelel ?? []), ...tooTsugluulakh];
    return savlagaanuud.filter((s) => baigaa.some((mur) => findIndexNukhtsul_savBaglaa(mur, s)));
  }
  if (chuluutei)
    return tooTsugluulakh.length > 0 || tsuvraltaiButsaalt ? tooTsugluulakh : [khoosonMur(nukhtsul)];
  return uldegdelteiMedeelel
    ? duussanMurnuudNemekh(uldegdelteiMedeelel, tooTsugluulakh, params.ajillakhGorim)
    : [];
}

const toolsonMurnuud = (murnuud: readonly UldegdliinMur[] | null): UldegdliinMur[] =>
  structuredClone((murnuud ?? []).filter(({ too }) => tooBolgokh(too) !== 0));

/** Without a line of the caller's, what the balances propose. */
function sanalBolgosonMurnuud(
  { butets, uuriinUldegdeltei }: ZadargaaniiNukhtsul,
  { uldegdelteiMedeelel, uldegdelteiMedeelelSavBaglaatai }: ZadargaaniiTuluv,
): UldegdliinMur[] {
  // The lots of goods on their way back say what there is of them, not what is to go.
  if (butets?.mur === 'mushgult' && (butets.dotor || uuriinUldegdeltei)) return [];
  if (butets?.mur === 'tsuvral') return [];
  return toolsonMurnuud(butets?.dotor ? uldegdelteiMedeelelSavBaglaatai : uldegdelteiMedeelel);
}

export function ekhniiTuluv(nukhtsul: ZadargaaniiNukhtsul): ZadargaaniiTuluv {
  const { params, butets } = nukhtsul;
  const { songogdsonBaraa, mushgult } = params.damjuulakhUtga;
  // The rows show what was entered, not what the line happens to carry.
  const savlagaanuud = savlagaanuudBeldekh(
    songogdsonBaraa.savlagaanuud,
    khatuuUgugdul.savBaglaa.shineMur_zadgai_nyarav,
  ).map((savlagaa) => ({ ...savlagaa, too: 0 }));
  const batlakhMurnuud =
    params.gorim === 'batlakh' && butets && butets.mur !== 'savlagaa'
      ? (mushgult?.[butets.mur === 'tsuvral' ? 'tsuvraluud' : 'mushgultuud'] ?? [])
      : null;
  const tuluv: ZadargaaniiTuluv = {
    jagsaalt: [],
    tooTsugluulakh: structuredClone(batlakhMurnuud) ?? khadgalsanMurnuud(nukhtsul, savlagaanuud) ?? [],
    savlagaanuud,
    uldegdelteiMedeelel: nukhtsul.chuluutei ? [] : null,
    uldegdelteiMedeelelSavBaglaatai: null,
  };
  return { ...tuluv, jagsaalt: batlakhMurnuud ?? murnuudBeldekh(nukhtsul, tuluv) };
}

/** What the user has changed since stays, whatever comes late. */
export function uurchlultUldeekh(
  shine: UldegdliinMur[],
  odoo: readonly UldegdliinMur[],
  umnukh: readonly UldegdliinMur[],
  adil: (a: UldegdliinMur, b: UldegdliinMur) => boolean,
): UldegdliinMur[] {
  const uurchlugdsun = odoo.filter((mur) => !umnukh.includes(mur));
  const uldsen = uurchlugdsun.filter((mur) => !shine.some((each) => adil(each, mur)));
  return [...shine.map((mur) => uurchlugdsun.find((each) => adil(each, mur)) ?? mur), ...uldsen];
}

export const murniiAdil = ({ butets, params }: ZadargaaniiNukhtsul) =>
  butets?.mur === 'savlagaa' ? findIndexNukhtsul_savBaglaa : murAdilAvya(params.ajillakhGorim);

/**
 * The screen after balances have come: the caller's quantities, or else those the balances propose.
 *
 * @param umnukh the entries as they were when the loading began
 */
export function uldegdelAvsan(
  nukhtsul: ZadargaaniiNukhtsul,
  odoo: ZadargaaniiTuluv,
  uldegdel: Partial<Pick<ZadargaaniiTuluv, 'uldegdelteiMedeelel' | 'uldegdelteiMedeelelSavBaglaatai'>>,
  umnukh: readonly UldegdliinMur[],
): ZadargaaniiTuluv {
  const tuluv = { ...odoo, ...uldegdel };
  const murnuud = khadgalsanMurnuud(nukhtsul, tuluv.savlagaanuud) ?? sanalBolgosonMurnuud(nukhtsul, tuluv);
  tuluv.tooTsugluulakh = uurchlultUldeekh(murnuud, odoo.tooTsugluulakh, umnukh, murniiAdil(nukhtsul));
  return { ...tuluv, jagsaalt: murnuudBeldekh(nukhtsul, tuluv) };
}
