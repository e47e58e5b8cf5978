/*
 * Answers settings and summary requests with fixed figures, filling in the shared company record
 * and, for the plan, the employee's role. At start the server merges these tables with those of
 * the other route files, so of two equal keys only the one merged last remains. Handlers build
 * their answer at each call and store nothing.
 */
import { company } from '../data/company';
import { dayFromToday } from '../data/stock';
import type { Handler, QueryHandler } from '../types';

export const routes: Record<string, Handler> = {
  // delgerengui is the part of the address after its last ", ", or the whole address if it has
  // none. The picture route answers the path in zurgiinZam with the logo.
  sls_utasnaasBaiguulagiinMedeelelAvya: () => ({
    ner: company.name,
    tatvarTulugchiinDugaar: company.registration,
    ajliinUtas: company.phone,
    aimagKhotiinNer: 'Улаанбаатар',
    sumDuurgiinNer: 'Сонгинохайрхан',
    bagKhoroo: '20-р хороо',
    delgerengui: company.address.split(', ').at(-1),
    zurgiinZam: company.logo,
  }),
  bts_barimtKhevlekhTokhirgooAvya: () => ({
    KhevlekhBarimtiinTurul: {
      ZarlagiinBarimtAshiglakhEsekh: 'tiim',
      BelenMunguniiOrlogiinBarimtAshiglakhEsekh: 'tiim',
      NekhemjlekhBarimtAshiglakhEsekh: 'tiim',
      ButsaaltiinBarimtAshiglakhEsekh: 'tiim',
    },
    BarimtiinTokhirgoo: {
      BaarKodAshiglakhEsekh: 'tiim',
      DuusakhKhugatsaaAshiglakhEsekh: 'tiim',
      KhariltsagchiinUtasAshiglakhEsekh: 'tiim',
      KhariltsagchiinKhochAshiglakhEsekh: 'tiim',
      KhariltsagchiinBulegAshiglakhEsekh: 'ugui',
      KhariltsagchiinSuvagAshiglakhEsekh: 'ugui',
    },
    BarimtiinNemeltMedeelel: {
      BarimtanDeerKhevlekhUtasniiDugaar: company.phone,
      BarimtiinDoorKharagdakhNemeltMedeelel: 'Биднийг сонгосонд баярлалаа',
      ButsaaltiinDoorKharagdakhNemeltMedeelel: '',
    },
  }),
  'zmstg/fex/zuilbosekh': () => 1,

  'zmstg/fex/nkhbtbgea': ({ employee }) => {
    const plan = { tuluvluguu: 48_000_000, boditGuitsetgel: 31_250_000, bolomjitGuitsetgel: 40_100_000 };
    // Written by hand, not worked out: 31,250,000 of 48,000,000 is 65.1 % and 40,100,000 is 83.5
    // %. A change to the plan above does not reach them.
    const shares = {
      boditGuitsetgeliinKhuvi: 65.1,
      bolomjitGuitsetgeliinKhuvi: 83.5,
      jinlesenBoditGuitsetgel: 68.4,
      jinlesenBolomjitGuitsetgel: 86,
    };
    // Keys after the spreads win, so a nested row keeps any figure it does not restate. Other
    // roles get null, not an empty list.
    return {
      ...plan,
      ...shares,
      nukhtsultTuluvluguunuud:
        employee.buleg === 'KhudaldaaniiTuluulugch'
          ? [
              { ...plan, ...shares, tuluvluguu: 12_000_000, nukhtsul: 'Сүү, сүүн бүтээгдэхүүн' },
              {
                ...plan,
                ...shares,
                tuluvluguu: 5_000_000,
                boditGuitsetgeliinKhuvi: 0.5,
                nukhtsul: 'Шинэ харилцагч',
              },
            ]
          : null,
    };
  },
  // The counts add up: 71 + 13 = 84, and 76 + 4 + 3 + 1 + 0 = 84, with iluutsag outside both sums.
  khns_khysatsmt: () => ({
    niit: 84,
    batlagdsan: 71,
    batlagdaagui: 13,
    ajilsan: 76,
    iluutsag: 9,
    khotsorson: 4,
    chuluu: 3,
    tasalsan: 1,
    busad: 0,
    ognoo: dayFromToday(-1),
  }),
};

export const queries: Record<string, QueryHandler> = {
  uildluudiinTokhirgoo: () => [
    { KHOCH: 'NuatusAshiglakhEsekh', UTGA: 'tiim' },
    { KHOCH: 'TugeegchUdurtuuTushaakhEsekh', UTGA: 'bugd' },
  ],
};
