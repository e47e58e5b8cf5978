/** What the breakdown of a goods item starts with, and the rows it shows. */
import dayjs from 'dayjs';
import {
  findIndexNukhtsul_ekhlekhDuusakhKhugatsaa,
  findIndexNukhtsul_engiin,
  findIndexNukhtsul_savBaglaa,
} from '#/goods_model/adilkhan';
import type { Olgolt } from '#/goods_model/barimt';
import type { ZadargaaKhuudasniiParams } from '#/goods_model/khuudasNeekh';
import { savlagaanuudiinNegj, tegEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa, Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import {
  chuluuteiOruulgaEsekh,
  khariltsagchiinButsaaltEsekh,
  murAdilAvya,
  savlagaaniiTsuvraltaiEsekh,
  tsuvraltaiGorimEsekh,
  uuriinUldegdelteiEsekh,
  type ZadargaaniiButets,
  zadargaaniiButets,
} from '#/goods_model/zadargaa/buleg';
import { khoosonMushgult, khoosonTsuvral } from '#/goods_model/zadargaa/mur';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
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

/** Largest box first, the loose package last. */
export const savlagaanuudErembelekh = <T extends Savlagaa>(savlagaanuud: readonly T[]): T[] =>
  [...savlagaanuud].sort(
    (a, b) =>
      Number(zadgaiEsekh(a)) - Number(zadgaiEsekh(b)) ||
      tooBolgokh(b.khairtsganDakhiToo) - tooBolgokh(a.khairtsganDakhiToo),
  );

/** The packages of the goods, the loose one among them, without quantities. */
export function savlagaanuudBeldekh(baraa: Baraa): Savlagaa[] {
  const savlagaanuud: Savlagaa[] = structuredClone(baraa.savlagaanuud ?? []);
  if (!savlagaanuud.some(zadgaiEsekh))
    savlagaanuud.push({ ...khatuuUgugdul.savBaglaa.shineMur_zadgai_nyarav });
  return savlagaanuudErembelekh(savlagaanuud.map((savlagaa) => ({ ...savlagaa, too: 0 })));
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
  if (butets.mur !== 'tsuvral' || butets.talbar !== 'savlagaanuud') return murnuud;
  const tsuvraluud = tsuvralZadlakh(murnuud);
  return chuluutei && ajillakhGorim === 'baraa_tsuvral_savBaglaa'
    ? tsuvralaarBuleglekh(tsuvraluud, savlagaanuud)
    : tsuvraluud;
}

const khoosonMur = ({ butets, params }: ZadargaaniiNukhtsul): UldegdliinMur =>
  butets?.mur === 'tsuvral' ? khoosonTsuvral(params.ajillakhGorim) : khoosonMushgult();

/** The rows for the balances there are. A lot that was entered and has sold out since can still be taken back. */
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
  if (!uldegdelteiMedeelel) return [];
  const adil = murAdilAvya(params.ajillakhGorim);
  const duussan = tooTsugluulakh.filter(
    (mur) => tooBolgokh(mur.too) !== 0 && !uldegdelteiMedeelel.some((each) => adil(each, mur)),
  );
  return [...uldegdelteiMedeelel, ...duussan.map((mur) => ({ ...mur, uldegdel: 0, bolomjitUldegdel: 0 }))];
}

const toolsonMurnuud = (murnuud: readonly UldegdliinMur[] | null): UldegdliinMur[] =>
  structuredClone((murnuud ?? []).filter(({ too }) => tooBolgokh(too) !== 0));

/** Without a line of the caller's, what the balances propose. */
function sanalBolgosonMurnuud(
  { butets }: ZadargaaniiNukhtsul,
  { uldegdelteiMedeelel, uldegdelteiMedeelelSavBaglaatai }: ZadargaaniiTuluv,
): UldegdliinMur[] {
  if (butets?.mur === 'mushgult' && butets.dotor) return [];
  if (butets?.mur === 'tsuvral') return [];
  return toolsonMurnuud(butets?.dotor ? uldegdelteiMedeelelSavBaglaatai : uldegdelteiMedeelel);
}

export function ekhniiTuluv(nukhtsul: ZadargaaniiNukhtsul): ZadargaaniiTuluv {
  const { params, butets } = nukhtsul;
  const { songogdsonBaraa, mushgult } = params.damjuulakhUtga;
  const savlagaanuud = savlagaanuudBeldekh(songogdsonBaraa);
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
function uurchlultUldeekh(
  shine: UldegdliinMur[],
  odoo: readonly UldegdliinMur[],
  umnukh: readonly UldegdliinMur[],
  adil: (a: UldegdliinMur, b: UldegdliinMur) => boolean,
): UldegdliinMur[] {
  const uurchlugdsun = odoo.filter((mur) => !umnukh.includes(mur));
  const uldsen = uurchlugdsun.filter((mur) => !shine.some((each) => adil(each, mur)));
  return [...shine.map((mur) => uurchlugdsun.find((each) => adil(each, mur)) ?? mur), ...uldsen];
}

const murniiAdil = ({ butets, params }: ZadargaaniiNukhtsul) =>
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

/** What is asked about a customer's goods; null where the caller's list has the answer, or nobody holds any. */
export function khariltsagchaasAsuukhTurul(
  nukhtsul: ZadargaaniiNukhtsul,
): 'savlagaa' | 'tsuvral' | 'mushgult' | null {
  const { params, butets } = nukhtsul;
  if (!butets || !khariltsagchiinButsaaltEsekh() || murOlokh(params, params.uurchlultteiBaraanuud))
    return null;
  if (butets.talbar === 'savlagaanuud' || butets.dotor) return 'savlagaa';
  return butets.mur === 'tsuvral' ? 'tsuvral' : 'mushgult';
}

/** The screen after the visited customer's holdings have come: all of it goes back, but for serials to be chosen. */
export function khariltsagchiinUldegdelAvsan(
  nukhtsul: ZadargaaniiNukhtsul,
  odoo: ZadargaaniiTuluv,
  ezemshil: readonly UldegdliinMur[],
  umnukh: readonly UldegdliinMur[],
): ZadargaaniiTuluv {
  if (ezemshil.length === 0) return odoo;
  const murnuud = ezemshliinMurnuud(nukhtsul, odoo.savlagaanuud, ezemshil);
  const tooTsugluulakh = uurchlultUldeekh(murnuud, odoo.tooTsugluulakh, umnukh, murniiAdil(nukhtsul));
  return { ...odoo, tooTsugluulakh, jagsaalt: tooTsugluulakh };
}

function ezemshliinMurnuud(
  { params, butets }: ZadargaaniiNukhtsul,
  savlagaanuud: readonly Savlagaa[],
  ezemshil: readonly UldegdliinMur[],
): UldegdliinMur[] {
  if (butets?.mur === 'savlagaa')
    return savlagaanuud.flatMap((savlagaa) => {
      const mur = ezemshil.find(({ savlagaaniiKhoch }) => savlagaaniiKhoch === savlagaa.khoch);
      return mur ? { ...savlagaa, too: mur.too, uldegdel: mur.too, bolomjitUldegdel: mur.too } : [];
    });
  if (butets?.dotor !== 'savlagaanuud')
    return ezemshil.map((mur) => ({
      ...mur,
      uldegdel: mur.too,
      bolomjitUldegdel: mur.too,
      too: params.ajillakhGorim === 'baraa_tsuvral' ? 0 : mur.too,
    }));

  const talbar = butets.mur === 'tsuvral' ? 'tsuvral' : 'duusakhOgnoo';
  const tulkhuuruud = [...new Set(ezemshil.map((mur) => mur[talbar] ?? null))];
  return tulkhuuruud.map((tulkhuur) => {
    const uuriin = ezemshil.filter((mur) => (mur[talbar] ?? null) === tulkhuur);
    const murniiSavlagaanuud = savlagaanuud.map((savlagaa) => ({
      ...savlagaa,
      too: tooNiilber(
        uuriin.filter(({ savlagaaniiKhoch }) => savlagaaniiKhoch === savlagaa.khoch),
        (mur) => mur.too,
      ),
    }));
    const too = savlagaanuudiinNegj(murniiSavlagaanuud);
    return {
      duusakhOgnoo: null,
      tsuvral: null,
      [talbar]: tulkhuur,
      savlagaaniiTsuvral: null,
      savlagaanuud: murniiSavlagaanuud,
      too,
      uldegdel: too,
      bolomjitUldegdel: too,
    };
  });
}

/** "Нийт тоо": in pieces, whatever the entries count. */
export const niitTooAvya = (
  butets: ZadargaaniiButets | null,
  tooTsugluulakh: readonly UldegdliinMur[],
): number =>
  butets?.mur === 'savlagaa' || butets?.savlagaaSongokh
    ? savlagaanuudiinNegj(tooTsugluulakh)
    : tooNiilber(tooTsugluulakh, (mur) => mur.too);

const BUGLUKH: Record<string, string> = {
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: 'Барааны дуусах огноо, савны цуврал бөглөнө үү!',
  baraa_tsuvral_savBaglaaTsuvraltai: 'Бараа болон савны цуврал бөглөнө үү!',
  baraa_savBaglaaTsuvraltai: 'Савны цуврал бөглөнө үү!',
  baraa_tsuvral_savBaglaa: 'Барааны цуврал, савлагааны тоог бөглөнө үү!',
};

/** What is still to be written into the row of a serial or of a box with one; null when it is complete. */
export function dutuuMurniiSanuulga(
  { params: { ajillakhGorim }, tsuvraltaiButsaalt }: ZadargaaniiNukhtsul,
  mur: UldegdliinMur,
): string | null {
  if (!savlagaaniiTsuvraltaiEsekh(ajillakhGorim))
    return mur.tsuvral || tsuvraltaiButsaalt || tooBolgokh(mur.too) === 0
      ? null
      : (BUGLUKH[ajillakhGorim ?? ''] ?? 'Барааны цуврал бөглөнө үү!');
  // What a customer holds is as it is.
  const buren =
    !!mur.savlagaaniiKhoch &&
    (tsuvraltaiButsaalt ||
      (!!mur.savlagaaniiTsuvral &&
        (ajillakhGorim !== 'baraa_duusakhOgnoo_savBaglaaTsuvraltai' || !!mur.duusakhOgnoo) &&
        (ajillakhGorim !== 'baraa_tsuvral_savBaglaaTsuvraltai' || !!mur.tsuvral)));
  return buren ? null : BUGLUKH[ajillakhGorim!]!;
}

/** "Мөр нэмэх": the list with a blank row at its end, or why there can't be one yet. */
export function murNemekh(
  nukhtsul: ZadargaaniiNukhtsul,
  { jagsaalt, tooTsugluulakh }: Pick<ZadargaaniiTuluv, 'jagsaalt' | 'tooTsugluulakh'>,
): { jagsaalt: UldegdliinMur[] } | { tatgalzal: string } {
  const { ajillakhGorim } = nukhtsul.params;
  const sanuulga =
    BUGLUKH[ajillakhGorim ?? ''] ??
    `${ajillakhGorim === 'baraa_tsuvral' ? 'Цувралд' : 'Дуусах огноонд'} тоо хэмжээ оруулна уу!`;
  const dutuu =
    jagsaalt.some(({ shineMur }) => shineMur) ||
    (nukhtsul.butets?.mur === 'tsuvral' && jagsaalt.some((mur) => dutuuMurniiSanuulga(nukhtsul, mur))) ||
    (ajillakhGorim === 'baraa_tsuvral' && jagsaalt.some(({ tsuvral }) => !tsuvral)) ||
    (ajillakhGorim === 'baraa_tsuvral_savBaglaa' &&
      tooTsugluulakh.some(({ tsuvral, too }) => !tsuvral || tooBolgokh(too) === 0));
  if (dutuu) return { tatgalzal: sanuulga };

  const shine = khoosonMur(nukhtsul);
  const ognoonuud = jagsaalt.map(({ duusakhOgnoo }) => duusakhOgnoo ?? '');
  if (nukhtsul.butets?.mur === 'mushgult' && ognoonuud.includes(shine.duusakhOgnoo!))
    shine.duusakhOgnoo = dayjs(ognoonuud.sort().at(-1)).add(1, 'day').format('YYYY-MM-DD');
  return { jagsaalt: [...jagsaalt, shine] };
}

/** Goods without dates and serials have nothing that a further row could tell. */
export const murNemjBolokhEsekh = ({
  params,
  chuluutei,
  tsuvraltaiButsaalt,
  butets,
}: ZadargaaniiNukhtsul) => {
  const { duusakhKhugatsaataiEsekh, tsuvraltaiEsekh } = params.damjuulakhUtga.songogdsonBaraa;
  return (
    params.gorim !== 'kharakh' &&
    chuluutei &&
    !tsuvraltaiButsaalt &&
    butets !== null &&
    butets.mur !== 'savlagaa' &&
    !(
      tegEsekh(duusakhKhugatsaataiEsekh) &&
      tegEsekh(tsuvraltaiEsekh) &&
      params.ajillakhGorim !== 'baraa_savBaglaaTsuvraltai'
    )
  );
};
