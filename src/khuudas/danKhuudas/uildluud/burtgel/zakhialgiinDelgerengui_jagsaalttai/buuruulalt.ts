/**
 * What reasons take off a delivered line. The reduction lives in a changed copy of the line, always worked out from
 * the document's own record: the line, its package, its band, or a package of the band. The customer's side comes off
 * the order, and the server has to say what gifts are left ("?"); a distributor's own comes off the gifts first.
 */
import {
  findIndexNukhtsul_baraaniiMur,
  findIndexNukhtsul_duusakhKhugatsaa,
  findIndexNukhtsul_engiin,
  findIndexNukhtsul_savBaglaa,
} from '#/goods_model/adilkhan';
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { TuruluusKhamaarakhShaltgaanParams } from '#/goods_model/khuudasNeekh';
import { negEsekh, tegEsekh, tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import {
  type Baraa,
  type BaraaniiMushgult,
  type BarimtiinToonuud,
  type KhuvaarilsanMur,
  type Savlagaa,
  type Shaltgaan,
  type Too,
  ZADGAI,
  type ZakhialgaUramshuulliinToonuud,
} from '#/goods_model/turul';

/** The gifts of a changed record, until the server has priced it again. */
export const SHIIDEGDEEGUI = '?';

/** A line, a package or a band. */
export interface Mur extends BarimtiinToonuud, ZakhialgaUramshuulliinToonuud {
  ner?: string | null;
  negjUne?: Too | null;
  khyamdarsanUne?: Too | null;
  niitDun?: Too | null;
  savlagaanuud?: Savlagaa[] | null;
  mushgultuud?: BaraaniiMushgult[] | null;
}

type Songolt = Parameters<TuruluusKhamaarakhShaltgaanParams['shaltgaanKhadgalakh']>;

interface Buuruulalt {
  shaltgaanuud: Shaltgaan[];
  turul: Songolt[3];
  buuruulaaguiEsekh: boolean;
}

/** What reasons leave is kept as a text with four decimals. */
const text = (too: number): string => too.toFixed(4);

function khasakh(too: unknown, khasagdakh: number): Too {
  const uldsen = tooNemekh(too, -khasagdakh);
  return uldsen < 0 ? 0 : text(uldsen);
}

function gargakhTooBodokh(mur: Mur, suuri: Mur | undefined): void {
  const too = tooNemekh(mur.uurchlugdsunUramshuulliinToo, mur.uurchlugdsunZakhialgiinToo);
  if (tooBolgokh(suuri?.nuurniiZakhialgiinToo) === tooBolgokh(mur.uurchlugdsunZakhialgiinToo))
    mur.gargakhToo = too;
  mur.gargasanToo = too;
}

const dunBodokh = (mur: Mur, suuri: Mur | undefined): number =>
  tooNemekh(tooBolgokh(mur.gargasanToo) * uneBolgokh(suuri?.khyamdarsanUne ?? suuri?.negjUne));

/** @param ankhniiUramshuulal the line's first gifts, for loose pieces that know none of their own */
function shaltgaanOruulakh(
  mur: Mur,
  barimtiinMur: Mur | undefined,
  { shaltgaanuud, turul, buuruulaaguiEsekh }: Buuruulalt,
  ankhniiUramshuulal?: Too | null,
): void {
  const zadgaiEsekh = mur.ner === ZADGAI.ner;
  const suuri = (zadgaiEsekh ? undefined : barimtiinMur) ?? mur;
  const beleg = tooBolgokh(suuri.ankhniiUramshuulliinToo ?? (zadgaiEsekh ? ankhniiUramshuulal : 0));
  const buuruulakhToo = tooNiilber(shaltgaanuud, ({ too }) => too);

  if (buuruulaaguiEsekh) {
    const buuruulsanKheveer =
      tooBolgokh(mur.nuurniiZakhialgiinToo) > tooBolgokh(mur.uurchlugdsunZakhialgiinToo);
    mur.uurchlugdsunUramshuulliinToo = buuruulsanKheveer ? SHIIDEGDEEGUI : beleg;
    mur.uurchlugdsunZakhialgiinToo = mur.nuurniiZakhialgiinToo;
  } else {
    const belgees = turul === 'tugeegch' ? Math.min(beleg, buuruulakhToo) : 0;
    const zakhialgaas = tooNemekh(buuruulakhToo, -belgees);
    mur.uurchlugdsunUramshuulliinToo =
      turul === 'tugeegch' && zakhialgaas === 0 ? text(tooNemekh(beleg, -belgees)) : SHIIDEGDEEGUI;
    mur.uurchlugdsunZakhialgiinToo = khasakh(suuri.nuurniiZakhialgiinToo, zakhialgaas);
  }
  mur.shaltgaanuud = buuruulaaguiEsekh ? null : shaltgaanuud;
  gargakhTooBodokh(mur, suuri);

  const niilber = (esekh: (utga: unknown) => boolean) => {
    const murnuud = shaltgaanuud.filter(({ borluulakhEsekh }) => esekh(borluulakhEsekh));
    return murnuud.length > 0 ? text(tooNiilber(murnuud, ({ too }) => too)) : 0;
  };
  mur.borluulakhToo = niilber(negEsekh);
  mur.butsaakhToo = niilber(tegEsekh);
}

/** A line or band is the sum of its packages, which count boxes, or of its bands. */
function niitgekh(
  niilber: Mur,
  barimtiinMur: Mur | undefined,
  kheseguud: readonly Savlagaa[] | null | undefined,
): void {
  const niit = (too: (kheseg: Savlagaa) => unknown) =>
    tooNiilber(kheseguud, (kheseg) => tooBolgokh(kheseg.khairtsganDakhiToo ?? 1) * tooBolgokh(too(kheseg)));
  const zakhialga = Math.max(
    niit((kheseg) => kheseg.uurchlugdsunZakhialgiinToo),
    0,
  );
  const shiidegdeegui = kheseguud?.some((kheseg) => kheseg.uurchlugdsunUramshuulliinToo === SHIIDEGDEEGUI);
  // Who takes nothing that he ordered gets no gifts; goods that are there only as a gift were never ordered.
  const tatgalzsan = zakhialga === 0 && tooBolgokh(barimtiinMur?.nuurniiZakhialgiinToo) > 0;
  niilber.uurchlugdsunZakhialgiinToo = zakhialga;
  niilber.uurchlugdsunUramshuulliinToo = tatgalzsan
    ? 0
    : shiidegdeegui
      ? SHIIDEGDEEGUI
      : Math.max(
          niit((kheseg) => kheseg.uurchlugdsunUramshuulliinToo),
          0,
        );
  gargakhTooBodokh(niilber, barimtiinMur);
  niilber.niitDun = dunBodokh(niilber, barimtiinMur);
  niilber.borluulakhToo = niit((kheseg) => kheseg.borluulakhToo);
  niilber.butsaakhToo = niit((kheseg) => kheseg.butsaakhToo);
}

/** The copy in which a line's first reduction is kept. */
function uurchlugdsunUusgekh(barimtiinMur: Baraa, { umnukhToo }: Baraa): Baraa {
  const { gargakhToo, nuurniiZakhialgiinToo, nuurniiUramshuulliinToo } = barimtiinMur;
  return {
    ...structuredClone(barimtiinMur),
    umnukhToo,
    gargakhToo: tooNemekh(nuurniiZakhialgiinToo, nuurniiUramshuulliinToo),
    uurchlugdsunZakhialgiinToo: Math.min(tooBolgokh(gargakhToo), tooBolgokh(nuurniiZakhialgiinToo)),
  };
}

/**
 * The changed lines after reasons were saved.
 * @param jagsaalt the document's lines, which stay as they are
 */
export function shaltgaanKhadgalakh(
  jagsaalt: readonly Baraa[],
  uurchlultteiBaraanuud: Baraa[],
  ...[songogdsonBaraa, shaltgaanuud, gorim, turul, buuruulaaguiEsekh, ugugdul, etsegMushgult]: Songolt
): Baraa[] {
  const barimtiinMur = jagsaalt.find((baraa) => findIndexNukhtsul_baraaniiMur(baraa, songogdsonBaraa));
  if (!barimtiinMur) return uurchlultteiBaraanuud;
  const umnukh = uurchlultteiBaraanuud.find((baraa) => findIndexNukhtsul_baraaniiMur(baraa, songogdsonBaraa));
  const mur = umnukh
    ? { ...structuredClone(umnukh), umnukhToo: songogdsonBaraa.umnukhToo }
    : uurchlugdsunUusgekh(barimtiinMur, songogdsonBaraa);

  const buuruulalt = { shaltgaanuud, turul, buuruulaaguiEsekh };
  const savlagaaOlokh = ({ savlagaanuud }: Mur) =>
    savlagaanuud?.find((each) => findIndexNukhtsul_savBaglaa(each, ugugdul as Savlagaa));
  const mushgultOlokh = ({ mushgultuud }: Mur, mushgult: BaraaniiMushgult) =>
    mushgultuud?.find((each) => findIndexNukhtsul_duusakhKhugatsaa(each, mushgult));

  switch (gorim) {
    case 'baraaniiShaltgaan':
      shaltgaanOruulakh(mur, barimtiinMur, buuruulalt);
      mur.niitDun = dunBodokh(mur, barimtiinMur);
      break;
    case 'savBaglaaniiShaltgaan': {
      const savlagaa = savlagaaOlokh(mur);
      if (!savlagaa) return uurchlultteiBaraanuud;
      const { ankhniiUramshuulliinToo } = songogdsonBaraa;
      shaltgaanOruulakh(savlagaa, savlagaaOlokh(barimtiinMur), buuruulalt, ankhniiUramshuulliinToo);
      niitgekh(mur, barimtiinMur, mur.savlagaanuud);
      break;
    }
    case 'duusakhKhugatsaaniiShaltgaan': {
      const mushgult = mushgultOlokh(mur, ugugdul as BaraaniiMushgult);
      if (!mushgult) return uurchlultteiBaraanuud;
      shaltgaanOruulakh(mushgult, mushgultOlokh(barimtiinMur, mushgult), buuruulalt);
      niitgekh(mur, barimtiinMur, mur.mushgultuud);
      break;
    }
    case 'duusakhKhugatsaaSavBaglaataiShaltgaan': {
      const mushgult = etsegMushgult && mushgultOlokh(mur, etsegMushgult);
      const savlagaa = mushgult && savlagaaOlokh(mushgult);
      if (!savlagaa) return uurchlultteiBaraanuud;
      const barimtiinMushgult = mushgultOlokh(barimtiinMur, mushgult);
      shaltgaanOruulakh(savlagaa, barimtiinMushgult && savlagaaOlokh(barimtiinMushgult), buuruulalt);
      niitgekh(mushgult, barimtiinMushgult, mushgult.savlagaanuud);
      niitgekh(mur, barimtiinMur, mur.mushgultuud);
      break;
    }
    default:
      return uurchlultteiBaraanuud;
  }
  return umnukh
    ? uurchlultteiBaraanuud.map((baraa) => (baraa === umnukh ? mur : baraa))
    : [...uurchlultteiBaraanuud, mur];
}

/** Nothing is handed over from the lots and serials of gifts that were taken off. */
export function belgiinKhuvaarilaltTeglekh(
  mushgultiinJagsaalt: KhuvaarilsanMur[],
  uurchlultteiBaraanuud: readonly Baraa[],
): KhuvaarilsanMur[] {
  const belgui = uurchlultteiBaraanuud.filter(
    (baraa) =>
      negEsekh(baraa.zuvkhunUramshuulalEsekh) &&
      tegEsekh(baraa.uurchlugdsunUramshuulliinToo) &&
      (negEsekh(baraa.duusakhKhugatsaataiEsekh) || negEsekh(baraa.tsuvraltaiEsekh)),
  );
  if (belgui.length === 0) return mushgultiinJagsaalt;
  return mushgultiinJagsaalt.map((mur) =>
    belgui.some((baraa) => findIndexNukhtsul_engiin(mur, baraa)) ? { ...mur, too: 0 } : mur,
  );
}
