/** The distributor's day: what was sold and taken back, and which visits failed. */
import { tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import { ognooText } from '#/server_client/ognoo';
import { strAppend, strPadStart } from '#/server_client/text';
import {
  dunBagana,
  dunText,
  garchigtai,
  golluulsanZuraas,
  murBolgokh,
  type Tsaas,
  tsaasBeldye,
  tugsgulZagvar,
  useguudSolikh,
} from './tsaas';
import type { BarimtiinOrchin, PrinteriinTokhirgoo, TugeegchiinNegtgel } from './turul';
import type { Tushaaluud } from './tushaal';

/** The label of its menu row, by which it is known as current operation. */
export const TUGEEGCHIIN_NEGTGEL = 'Түгээгчийн нэгтгэл';

type Zochlol = NonNullable<TugeegchiinNegtgel['amjilttaiZochloluud']>[number];

function zochloliinMur(tsaas: Tsaas, zochlol: Zochlol, index: number): string {
  const { urgen } = tsaas;
  const tulburuud = (
    [
      ['Бэлэн', zochlol.belneer],
      ['Данс', zochlol.dansaar],
      ['Зээл', zochlol.zeeleer],
    ] as const
  ).filter(([, dun]) => tooBolgokh(dun) > 0);
  const tulburtei = (ekhlel: string, tulbur?: (typeof tulburuud)[number]) => {
    const urgun = urgen ? 15 : 9;
    const dun = tulbur ? dunBagana(tulbur[1], urgun) : ' '.repeat(urgun);
    return murBolgokh(tsaas, `${ekhlel} ${strAppend(tulbur?.[0], 6)} ${dun}`);
  };
  const ner =
    strAppend(index + 1, 4) +
    strAppend(zochlol.khariltsagchiinKhoch, urgen ? 15 : 11) +
    ` ${strAppend(zochlol.khariltsagchiinNer, urgen ? 25 : 15)}`;
  const [ekhniikh, ...busad] = tulburuud;
  return (
    tulburtei(ner, ekhniikh) + busad.map((tulbur) => tulburtei(' '.repeat(urgen ? 45 : 31), tulbur)).join('')
  );
}

function zochloluud(tsaas: Tsaas, muruud: Zochlol[]): { text: string; niit: number } {
  const { urgen, zakh, tushaal } = tsaas;
  const belneer = tooNiilber(muruud, (mur) => mur.belneer);
  const dansaar = tooNiilber(muruud, (mur) => mur.dansaar);
  const zeeleer = tooNiilber(muruud, (mur) => mur.zeeleer);
  const kupon = tooNiilber(muruud, (mur) => mur.kuponiiDun);
  const niit = tooNemekh(belneer, dansaar, zeeleer, kupon);
  const dunMur = (ner: string, dun: number) =>
    `${zakh}    ${strAppend(ner, urgen ? 48 : 28)} ${dunBagana(dun, 15)}\n`;
  const dedMur = (ner: string, dun: number) =>
    `${zakh}${' '.repeat(urgen ? 19 : 15)} ${strAppend(ner, urgen ? 25 : 11)} ${strAppend(dunText(dun), urgen ? 21 : 19)}\n`;
  const text = [
    ...muruud.map((mur, index) => zochloliinMur(tsaas, mur, index)),
    '\n',
    dunMur('Бэлэнгийн дүн:', tooNemekh(belneer, dansaar)),
    dedMur('Бэлэн:', belneer),
    dedMur('Данс:', dansaar),
    dunMur('Зээлийн дүн:', zeeleer),
    dunMur('Купоны дүн:', kupon),
    // The command counts in the width of its cell, here and in the net sales.
    `${zakh}    ${strPadStart(`${tushaal.budUn}Нийт дүн:`, urgen ? 48 : 30)} ${dunBagana(niit, urgen ? 18 : 16)}${tushaal.budUnKhaakh}\n`,
  ];
  return { text: text.join(''), niit };
}

function butsaaltuud(tsaas: Tsaas, negtgel: TugeegchiinNegtgel, borluulalt: number): string {
  const { urgen, zakh, tushaal } = tsaas;
  const muruud = negtgel.amjilttaiButsaaltuud ?? [];
  const niit = tooNiilber(muruud, (mur) => mur.butsaaltiinDun);
  const tsever = tooNemekh(borluulalt, -niit);
  return [
    `${zakh}${tushaal.zuun}${garchigtai('Амжилттай буцаалт', dunText(negtgel.amjilttaiButsaaltiinToo))}\n`,
    `${zakh}${tushaal.zuun}${garchigtai('Барааны нийт тоо', dunText(negtgel.niitButsaaltiinToo))}\n\n`,
    ...muruud.map((mur, index) =>
      murBolgokh(
        tsaas,
        `${strAppend(index + 1, 4)}${strAppend(mur.khariltsagchiinKhoch, urgen ? 15 : 11)} `,
        `${strAppend(mur.khariltsagchiinNer, urgen ? 32 : 21)} ${dunBagana(mur.butsaaltiinDun, urgen ? 15 : 10)}`,
      ),
    ),
    `${zakh}    ${strPadStart('Нийт дүн:', urgen ? 48 : 28)} ${dunBagana(niit, 15)}\n\n`,
    tsever >= 0
      ? `${zakh}${strAppend(`${tushaal.budUn}Буцаалт хассан борлуулалтын дүн`, urgen ? 52 : 35)} ` +
        `${dunBagana(tsever, urgen ? 18 : 15)}${tushaal.budUnKhaakh}\n`
      : '',
  ].join('');
}

function amjiltguiKheseg(
  { urgen, zakh, tushaal }: Tsaas,
  ner: string,
  too: unknown,
  muruud: TugeegchiinNegtgel['amjiltguiZochloluud'],
): string {
  if (!(tooBolgokh(too) > 0)) return '';
  return [
    `${zakh}${tushaal.zuun}${garchigtai(ner, dunText(too))}\n`,
    ...(muruud ?? []).map(
      (mur, index) =>
        `${zakh}${strAppend(index + 1, 4)}${strAppend(mur.khariltsagchiinKhoch, urgen ? 15 : 11)} ` +
        `${strAppend(mur.khariltsagchiinNer, urgen ? 47 : 30)}\n`,
    ),
    '\n',
  ].join('');
}

export function TugeegchiinNegtgelBarimtBLE(
  negtgel: TugeegchiinNegtgel,
  printeriinTokhirgoo: PrinteriinTokhirgoo,
  orchin: BarimtiinOrchin,
  tushaaluud?: Tushaaluud,
): string {
  const tsaas = tsaasBeldye(printeriinTokhirgoo, orchin, tushaaluud);
  const { urgen, zakh, tushaal } = tsaas;
  const { ajiltniiKhoch = '', ajiltniiNer = '' } = orchin.khandakhErkh ?? {};
  const ognoo = negtgel.barimtiinOgnoo ? ognooText(negtgel.barimtiinOgnoo) : '';
  const amjilttai =
    tooBolgokh(negtgel.amjilttaiZochloliinToo) > 0
      ? zochloluud(tsaas, negtgel.amjilttaiZochloluud ?? [])
      : { text: '', niit: 0 };
  const tsegneeseg = '.'.repeat(urgen ? 22 : 16);
  const text = [
    `${tushaal.gol}${tushaal.budUn}${TUGEEGCHIIN_NEGTGEL.toUpperCase()}${tushaal.budUnKhaakh}\n\n`,
    `${zakh}${tushaal.zuun}${tushaal.budUn}${ajiltniiKhoch} - ${ajiltniiNer} ${tushaal.budUnKhaakh}\n`,
    `${zakh}${tushaal.zuun}${garchigtai('Баримтын огноо', ognoo)}\n`,
    `${zakh}${tushaal.zuun}${garchigtai('Амжилттай зочлол', negtgel.amjilttaiZochloliinToo)}\n`,
    `${zakh}${tushaal.zuun}${garchigtai('Барааны нийт тоо', dunText(negtgel.niitBaraaniiToo))}\n\n`,
    amjilttai.text,
    golluulsanZuraas(tsaas, urgen ? '-'.repeat(68) : tushaal.zuraas),
    tooBolgokh(negtgel.amjilttaiButsaaltiinToo) > 0 ? butsaaltuud(tsaas, negtgel, amjilttai.niit) : '',
    amjiltguiKheseg(tsaas, 'Амжилтгүй зочлол', negtgel.amjiltguiZochloliinToo, negtgel.amjiltguiZochloluud),
    amjiltguiKheseg(
      tsaas,
      'Амжилтгүй буцаалт',
      negtgel.amjiltguiButsaalttiinToo,
      negtgel.amjiltguiButsaaltuud,
    ),
    `\n\n\t${zakh}Тайлан гаргасан:        ${tsegneeseg} \n\n`,
    `\t${zakh}Хянасан нягтлан бодогч: ${tsegneeseg}\n`,
    tugsgulZagvar(tsaas),
  ];
  return useguudSolikh(tsaas, text.join(''));
}
