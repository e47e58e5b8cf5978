/** The rows of the totals box: which ones a document has, what they say, and where they lead. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { negEsekh, tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import { formatNumber } from '#/server_client/too';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import type { Nukhtsul } from './nukhtsul';
import { type KharuulakhKhyamdral, MATRITS_SONGOKH } from './uneTootsoo';

/**
 * The card at the discount, gift and coupon rows is opened by useSanaluud; it leaves
 * 'shalguulsanBaraa' out of its type, so whoever shows the rows has to handle that one separately.
 */
export type MuriinUildel = 'matrits' | 'khyamdral' | 'uramshuulal' | 'kupon' | 'shalguulsanBaraa';

export interface NiitDungiinMur {
  ner: string;
  utga: string;
  /** "songokh": a choice that the document can't be saved without. */
  ungu?: 'ulaan' | 'nogoon' | 'nilYagaan' | 'songokh';
  /** What a tap opens. */
  uildel?: MuriinUildel;
  /** The day is chosen here; from today on when it is a delivery. */
  ognoo?: 'khurgekh' | 'uneTatakh';
  /** The sum under a line. */
  niilberEsekh?: true;
}

export interface KharuulakhDun {
  barimt: BarimtiinMedeelel | null;
  /** The amount due, or the sum of a document without prices of the server. */
  niitDun: number | null;
  niitToo: number | null;
  /**
   * Can hold MATRITS_SONGOKH in place of an amount, so compare with that marker before formatting
   * it as money.
   */
  khyamdral: KharuulakhKhyamdral | null;
  ognoo: string;
  /** The collected lines. */
  murniiToo: number;
  nkhatTootsokh: boolean;
  nuatTootsokh: boolean;
}

const T = tsesniiKhoch;
const tugrug = (dun: Too | null | undefined): string => `${formatNumber(dun)}₮`;
const tiimUgui = (utga: unknown): string => (utga ? 'Тийм' : 'Үгүй');

/**
 * The order of the tests matters, because several documents share one ekh. Warehouse transfers and
 * customer stock counts both come as 'tooDun', so they have to be caught before the 'tooDun' line,
 * or the count would lose its total and the transfer its own wording.
 */
export function niitDungiinMurnuud(nukhtsul: Nukhtsul, kharuulakh: KharuulakhDun): NiitDungiinMur[] {
  const { uildel, ekhlel, ekh, khudulguunEsekh } = nukhtsul;
  const { barimt, niitToo, niitDun, murniiToo } = kharuulakh;
  const too = formatNumber(niitToo);
  const butsaalt = (dun: Too | null | undefined): NiitDungiinMur => ({
    ner: 'Буцаалтын дүн',
    utga: tugrug(dun),
    ungu: 'ulaan',
  });
  // Stands first because ekhOlokh also tests khangamjEsekh first: a transfer that is such a
  // document gets no rows either.
  if (ekh === 'too') return [];
  if (khudulguunEsekh)
    return [
      {
        ner: ekhlel.uldegdelKharakhTuluv === 'savlagaa' ? 'Нийт савлагааны тоо' : 'Нийт барааны тоо',
        utga: too,
      },
    ];
  if (uildel === T.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH || uildel === T.KHUDULGUUN) {
    // KHUDULGUUN takes its total from the document, so the row stays with empty text while there
    // is none; the stock count takes the sum worked out for the screen.
    const dun = uildel === T.KHUDULGUUN ? barimt && tugrug(barimt.niitDun) : tugrug(niitDun);
    return [
      { ner: 'Нийт бараа', utga: too },
      { ner: 'Нийт дүн', utga: dun ?? '' },
    ];
  }
  if (ekh === 'butsaaltShalguulakh') return butsaaltiinMurnuud(nukhtsul, kharuulakh, butsaalt);
  if (ekh === 'butsaaltAvakh') return [{ ner: 'Нийт бараа', utga: too }, butsaalt(niitDun)];
  // With no collected lines the box is empty instead of showing a zero.
  if (ekh === 'savlagaa') return murniiToo ? [{ ner: 'Нийт савлагаа', utga: String(murniiToo) }] : [];
  // Only requests, those with khuseltEsekh, are left with this ekh here; the other two kinds
  // returned above.
  if (ekh === 'tooDun') return [{ ner: 'Нийт барааны тоо', utga: too }];
  // Reached with 'khadgalsan' and 'shalguulakh', the documents that have payment, discounts and
  // gifts.
  return borluulaltiinMurnuud(nukhtsul, kharuulakh);
}

/**
 * Each row stands on its own condition, so the list can be empty. The builder of the red return
 * row is passed in to keep it the same as on 'butsaaltAvakh'.
 */
function butsaaltiinMurnuud(
  { gorim }: Nukhtsul,
  { barimt, ognoo, murniiToo }: KharuulakhDun,
  butsaalt: (dun: Too | null | undefined) => NiitDungiinMur,
): NiitDungiinMur[] {
  const murnuud: NiitDungiinMur[] = [];
  // The date needs collected lines. When only viewing, the label speaks of the past and the row
  // has no ognoo field, so no day can be chosen.
  if (murniiToo)
    murnuud.push(
      gorim === 'kharakh'
        ? { ner: 'Үнэ татсан огноо', utga: ognoo }
        : { ner: 'Үнэ татах огноо', utga: ognoo, ognoo: 'uneTatakh' },
    );
  // Counts lines, not pieces: three lines of ten pieces each give 3.
  if (barimt?.baraanuud?.length)
    murnuud.push({
      ner: 'Нийт бараа',
      utga: String(barimt.baraanuud.length),
      uildel: 'shalguulsanBaraa',
    });
  if (tooBolgokh(barimt?.niitDun) > 0) murnuud.push(butsaalt(barimt!.niitDun));
  return murnuud;
}

/**
 * The order of the array is the order on the screen. For the two BUSAD operations the payment form
 * and the amount due drop out and the number of goods comes in; the total row is there in every
 * case.
 */
function borluulaltiinMurnuud(nukhtsul: Nukhtsul, kharuulakh: KharuulakhDun): NiitDungiinMur[] {
  const { uildel, buleg, ajillakhBuleg, ekhlel, tugeegchEsekh } = nukhtsul;
  const kharakhEsekh = nukhtsul.gorim === 'kharakh';
  const { barimt, niitToo, niitDun, ognoo, nkhatTootsokh, nuatTootsokh } = kharuulakh;
  const busadEsekh = uildel === T.BUSAD_ORLOGO || uildel === T.BUSAD_ZARLAGA;
  const nyaravEsekh = ajillakhBuleg === 'AguulakhiinNyarav';
  const kupon = barimt?.kuponiiMedeelel?.ashiglajBolokhDun;
  // Gives a list of one or none, to be spread. The condition may be a number, so a VAT of 0 drops
  // its row. The text is worked out before the condition is looked at, so the arguments must cope
  // with a null barimt.
  const mur = (baigaa: unknown, ner: string, utga: string, busad?: Partial<NiitDungiinMur>) =>
    baigaa ? [{ ner, utga, ...busad }] : [];
  return [
    ...mur(nyaravEsekh && busadEsekh, 'НӨАТ тооцох', tiimUgui(nuatTootsokh)),
    ...(nyaravEsekh && uildel === T.SHUUD_BORLUULALT
      ? [
          { ner: 'Хямдрал, урамшуулал тооцох', utga: tiimUgui(ekhlel.khyamdUramshTootsokh) },
          { ner: 'НХАТ тооцох', utga: tiimUgui(nkhatTootsokh) },
        ]
      : []),
    ...mur(
      buleg === 'ZakhialgiinBorluulagch' &&
        uildel === T.ZAKHIALGA_AVAKH &&
        (!kharakhEsekh || barimt?.khurgekhOgnoo),
      'Хүргэх огноо',
      ognoo,
      kharakhEsekh ? {} : { ognoo: 'khurgekh' },
    ),
    ...mur(
      !busadEsekh,
      'Төлбөрийн хэлбэр',
      barimt ? (negEsekh(barimt.tulburiinKhelber) ? 'Бэлэн' : 'Зээл') : '',
    ),
    ...mur(busadEsekh, 'Нийт барааны тоо', formatNumber(niitToo)),
    { ner: 'Нийт дүн', utga: barimt ? tugrug(barimt.niitDun) : '' },
    ...mur(
      tugeegchEsekh && tooBolgokh(barimt?.butsaaltiinDun) > 0,
      'Буцаалтын дүн',
      tugrug(barimt?.butsaaltiinDun),
      { ungu: 'ulaan' },
    ),
    ...mur(tooBolgokh(barimt?.niitNuat), 'НӨАТ', tugrug(barimt?.niitNuat)),
    ...khyamdraliinMur(kharuulakh),
    ...uramshuulliinMur(nukhtsul, kharuulakh),
    ...mur(tooBolgokh(kupon) > 0, 'Купон', tugrug(kupon), { uildel: 'kupon' }),
    ...mur(
      tooBolgokh(barimt?.ugluguusKhaakhDun) > 0,
      'Өглөгөөс хаах дүн',
      tugrug(barimt?.ugluguusKhaakhDun),
      { uildel: 'kupon' },
    ),
    ...mur(!busadEsekh, 'Төлөх дүн', niitDun === null ? '' : tugrug(niitDun), { niilberEsekh: true }),
  ];
}

function khyamdraliinMur({ barimt, khyamdral }: KharuulakhDun): NiitDungiinMur[] {
  // Compared first, since the marker is not an amount; the row then leads straight to the choice
  // of a matrix and is coloured as a choice still to be made.
  if (khyamdral === MATRITS_SONGOKH)
    return [{ ner: 'Хямдрал', utga: 'Матриц сонгох', uildel: 'matrits', ungu: 'songokh' }];
  // A discount of 0 is hidden unless the document has a matrix; with one the row stays, so that
  // the discount view can still be opened from it.
  if (khyamdral === null || (khyamdral === 0 && !barimt?.matritsiinMedeelel)) return [];
  return [{ ner: 'Хямдрал', utga: tugrug(khyamdral), uildel: 'khyamdral', ungu: 'nogoon' }];
}

function uramshuulliinMur({ buleg }: Nukhtsul, { barimt, khyamdral }: KharuulakhDun): NiitDungiinMur[] {
  const too = barimt?.niitUramshuulaldUgsunBaraaniiToo;
  // Gifts wait for the matrix: while it is not chosen their row is left out. The loose comparison
  // covers both null and undefined.
  if (buleg === 'Tugeegch' || khyamdral === MATRITS_SONGOKH || too == null) return [];
  // A count of 0 is worth a row only when the document carries some promotion; it then shows in
  // red below.
  if (!barimt?.dungiinUramshuulal && !barimt?.uramshuulluud && tegEsekh(too)) return [];
  const ner = 'Урамшуулал';
  // Here -1 is a marker, not a count: the number is shown as X and coloured as a choice to be
  // made. It has to be caught before the count is formatted.
  if (tooBolgokh(too) === -1) return [{ ner, utga: '(X) бараа', uildel: 'uramshuulal', ungu: 'songokh' }];
  return [
    {
      ner,
      utga: `${formatNumber(too)} бараа`,
      uildel: 'uramshuulal',
      ungu: tegEsekh(too) ? 'ulaan' : 'nilYagaan',
    },
  ];
}

/**
 * The percentage stays a number, while the amount is already text with its currency sign.
 */
export interface KhyamdraliinZadargaa {
  ner: string;
  khuvi: number;
  dun: string;
}

/** What the total discount is made of; shown to distributors, and of completed documents. */
export function khyamdraliinZadargaa(
  { buleg, duussanEsekh }: Nukhtsul,
  barimt: BarimtiinMedeelel | null,
): KhyamdraliinZadargaa[] {
  if (!barimt || !(buleg === 'Tugeegch' || duussanEsekh)) return [];
  const { baraaniiKhyamdral_bagtsalsan: bagtsalsan, dungiinKhyamdral, matritsiinMedeelel } = barimt;
  const mur = (ner?: string | null, khuvi?: Too | null, dun?: Too | null): KhyamdraliinZadargaa => ({
    ner: `${ner ?? ''}:`,
    khuvi: tooBolgokh(khuvi),
    // A matrix that had nothing to take off has no amount.
    dun: tugrug(dun ?? 0),
  });
  // Packages come first, then the discount on the amount, then the matrix. Two packages and a
  // matrix give three rows; a document with none of them gives an empty list.
  return [
    ...(bagtsalsan ?? []).map((b) => mur(b.bagtsiinNer, b.khyamdrakhKhuvi, b.niitKhyamdral)),
    ...(dungiinKhyamdral
      ? [mur(dungiinKhyamdral.bagtsiinNer, dungiinKhyamdral.khyamdrakhKhuvi, dungiinKhyamdral.khyamdral)]
      : []),
    ...(matritsiinMedeelel
      ? [
          mur(
            matritsiinMedeelel.bagtsiinNer,
            matritsiinMedeelel.songogdsonKhuvi,
            matritsiinMedeelel.khyamdral,
          ),
        ]
      : []),
  ];
}
