import { axios_post_kholbolt } from './khuselt';

const NEGJ = ['', 'нэг', 'хоёр', 'гурван', 'дөрвөн', 'таван', 'зургаан', 'долоон', 'найман', 'есөн'];
const ARAVT = ['', '', 'хорин', 'гучин', 'дөчин', 'тавин', 'жаран', 'далан', 'наян', 'ерөн'];
const EREMBE = [
  '',
  'мянга',
  'сая',
  'тэрбум',
  'их наяд',
  'живаа',
  'quintillion',
  'sextillion',
  'septillion',
  'octillion',
  'nonillion',
];

/** The words of three digits; a closing 1 after other words of the last group is "нэгэн". */
function gurvanOron(too: number, suuliinBulegEsekh: boolean): string[] {
  const zuut = Math.trunc(too / 100);
  const aravt = Math.trunc((too % 100) / 10);
  const negj = too % 10;
  const zuutiinUg = zuut > 0 ? [NEGJ[zuut]!, 'зуун'] : [];
  if (aravt === 1) return [...zuutiinUg, 'арван', negj === 1 ? 'нэгэн' : NEGJ[negj]!];
  const negenEsekh = negj === 1 && suuliinBulegEsekh && too > 1;
  return [...zuutiinUg, ARAVT[aravt]!, negenEsekh ? 'нэгэн' : NEGJ[negj]!];
}

/** A whole number from 0 on, or its digits as text, in Mongolian words. */
export function numToWords(too: number | string): string {
  const oronguud = String(too);
  if (oronguud === '0') return 'тэг';
  const bulguud = oronguud
    .padStart(Math.ceil(oronguud.length / 3) * 3, '0')
    .match(/.{3}/g)!
    .map(Number)
    .reverse();
  return bulguud
    .map((buleg, i) => {
      const ugs = gurvanOron(buleg, i === 0).filter((ug) => ug !== '');
      const erembe = i === 1 && bulguud[0] === 0 ? 'мянган' : EREMBE[i]!;
      return ugs.length > 0 ? [...ugs, erembe] : [];
    })
    .reverse()
    .flat()
    .filter((ug) => ug !== '')
    .join(' ');
}

/** Asks the server for the words of a currency. The reply is not used yet. */
export function dungUguulberluuKhurvuulegch(_dun: number, valyut = 'MNT'): void {
  axios_post_kholbolt('skhtg/sls_valyutiinBukhelZadgaiAvya', valyut).subscribe({ error: () => {} });
}
