/** The columns and blocks that all receipts are laid out with, on paper of width 80 or 110. */
import dayjs from 'dayjs';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { negEsekh, tooBolgokh } from '#/goods_model/too';
import { printDataReplace, replace, strAppend, strPadStart } from '#/server_client/text';
import { formatNumber } from '#/server_client/too';
import type { BarimtKhevlekhTokhirgoo } from '#/server_client/turul';
import type {
  AjiltniiMur,
  BarimtiinOrchin,
  Dans,
  KhariltsagchiinMur,
  PrinteriinTokhirgoo,
  TugeegchiinMur,
} from './turul';
import { TUSHAALGUI, type Tushaaluud } from './tushaal';

type Tokhirgoo = Required<{ [K in keyof BarimtKhevlekhTokhirgoo]: NonNullable<BarimtKhevlekhTokhirgoo[K]> }>;

export interface Tsaas {
  /** Width 110. */
  urgen: boolean;
  /** What most lines begin with. */
  zakh: string;
  khevlekhEsekh: boolean;
  tushaal: Tushaaluud;
  tokhirgoo: Tokhirgoo['BarimtiinTokhirgoo'];
  nemelt: Tokhirgoo['BarimtiinNemeltMedeelel'];
  odoo: Date;
}

export function tsaasBeldye(
  { urgun }: PrinteriinTokhirgoo,
  { barimtKhevlekhTokhirgoo, odoo }: BarimtiinOrchin,
  tushaaluud?: Tushaaluud,
): Tsaas {
  const urgen = Number(urgun) === 110;
  return {
    urgen,
    zakh: urgen ? ' ' : '',
    khevlekhEsekh: tushaaluud !== undefined,
    tushaal: tushaaluud ?? TUSHAALGUI,
    tokhirgoo: barimtKhevlekhTokhirgoo?.BarimtiinTokhirgoo ?? {},
    nemelt: barimtKhevlekhTokhirgoo?.BarimtiinNemeltMedeelel ?? {},
    odoo,
  };
}

/** An amount; what is not given is 0. */
export const dunText = (dun: unknown): string => formatNumber((dun || 0) as number | string);

/** A right-aligned amount. A longer one pushes the line, for no digit may be lost. */
export const dunBagana = (dun: unknown, urgun: number): string => strPadStart(dunText(dun), urgun);

/** A left-aligned quantity, never cut either. */
export const tooBagana = (too: unknown, urgun: number): string =>
  String(too ?? '')
    .trim()
    .padEnd(urgun);

/** A row that is longer than the paper gives up double blanks, the last ones first; then its amount has its own line. */
function tsaasandBagtaakh(mur: string, urgun: number): string {
  let shakhsan = mur;
  while (shakhsan.length > urgun && shakhsan.includes('  ')) {
    const zai = shakhsan.lastIndexOf('  ');
    shakhsan = shakhsan.slice(0, zai) + shakhsan.slice(zai + 1);
  }
  if (shakhsan.length <= urgun) return `${shakhsan}\n`;
  const dun = mur.lastIndexOf(' ') + 1;
  return `${tsaasandBagtaakh(mur.slice(0, dun).trimEnd(), urgun)}${mur.slice(dun).padStart(urgun)}\n`;
}

/** The columns of a row. Two figures never run into one, also not "1." of a cut name, and no amount is torn in two. */
export function murBolgokh({ urgen, zakh }: Tsaas, ...baganuud: string[]): string {
  let mur = zakh;
  for (const bagana of baganuud) mur += /\d[.,%-]?$/.test(mur) && /^\d/.test(bagana) ? ` ${bagana}` : bagana;
  return tsaasandBagtaakh(mur, urgen ? 69 : 48);
}

/** A caption and its value; all values of a receipt stand in one column. */
export const garchigtai = (garchig: string, utga?: unknown): string =>
  `${garchig.padEnd(22)}:  ${utga ?? ''}`;

export const golluulsanZuraas = ({ tushaal }: Tsaas, zuraas: string): string =>
  `${tushaal.gol}${zuraas}${tushaal.gol}\n`;

/** The title of a printed receipt; a text that is shown has none. */
export const garchigZagvar = ({ khevlekhEsekh, tushaal }: Tsaas, garchig: string, dugaar = ''): string =>
  khevlekhEsekh
    ? `${tushaal.gol}${tushaal.budUn}${garchig.toUpperCase()}${dugaar}${tushaal.budUnKhaakh}\n\n`
    : '';

export const barimtiinOgnoo = ({ odoo }: Tsaas, { dakhinKhevlekhOgnoo }: BarimtiinMedeelel): string =>
  dakhinKhevlekhOgnoo ?? dayjs(odoo).format('YYYY-MM-DD');

/** "Б.Бат (99001100)", or the other text when the employee was not found. */
export function nerUtasKharuulakh(ajiltan: AjiltniiMur | null | undefined, uurText?: string | null): string {
  if (!ajiltan?.NER) return uurText ?? '';
  const { OVOG, NER, UTAS } = ajiltan;
  return `${OVOG ? `${OVOG[0]!.toUpperCase()}.` : ''}${NER}${UTAS ? ` (${UTAS})` : ''}`;
}

/** The customer. It begins by ending the caller's last line. */
export function khariltsagchZagvar(
  { zakh, tokhirgoo }: Tsaas,
  khariltsagch: KhariltsagchiinMur | null | undefined,
  barimt: BarimtiinMedeelel,
  nuukh: { buleg?: boolean; suvag?: boolean } = {},
): string {
  const muruud = [
    garchigtai('Харилцагчийн нэр', barimt.khariltsagchiinNer),
    garchigtai('Харилцагчийн ТТД', khariltsagch?.BURTGELIINDUGAAR),
  ];
  if (tokhirgoo.KhariltsagchiinUtasAshiglakhEsekh === 'tiim')
    muruud.push(garchigtai('Харилцагчийн утас', khariltsagch?.UTAS));
  if (tokhirgoo.KhariltsagchiinKhochAshiglakhEsekh === 'tiim')
    muruud.push(garchigtai('Харилцагчийн код', barimt.khariltsagchiinKhoch));
  if (tokhirgoo.KhariltsagchiinBulegAshiglakhEsekh === 'tiim' && !nuukh.buleg)
    muruud.push(garchigtai('Харилцагчийн бүлэг', barimt.khariltsagchiinBulgiinKhoch));
  if (tokhirgoo.KhariltsagchiinSuvagAshiglakhEsekh === 'tiim' && !nuukh.suvag)
    muruud.push(garchigtai('Харилцагчийн суваг', barimt.khariltsagchiinSuvgiinKhoch));
  return `\n${muruud.map((mur) => `${zakh}${mur}\n`).join('')}`;
}

export function tulburiinKhelberZagvar({ tulburiinKhelber, belneer, dansaar }: BarimtiinMedeelel): string {
  if (!negEsekh(tulburiinKhelber)) return 'Зээл';
  if (belneer == null || dansaar == null || !(tooBolgokh(dansaar) > 0)) return 'Бэлэн';
  return tooBolgokh(belneer) > 0 ? 'Бэлэн/Данс' : 'Данс';
}

/** The accounts to pay to. An employee under contract has one of his own. */
export function dansnuudZagvar(
  ajiltan: TugeegchiinMur | null | undefined,
  dansnuud: Dans[] | null | undefined,
): string {
  if (negEsekh(ajiltan?.GEREETESEKH) && ajiltan?.GEREETAJILTNIIDANS) return `  ${ajiltan.GEREETAJILTNIIDANS}`;
  return (dansnuud ?? [])
    .map(({ bankniiNer, bankniiDansniiKhoch }) => `  ${bankniiNer ?? ''}  ${bankniiDansniiKhoch ?? ''} `)
    .join('\n');
}

/** The organisation's own words under a receipt. */
export function nemeltKhevlekhMedeelelZagvar(
  { nemelt, tushaal }: Tsaas,
  tulkhuur: keyof Tsaas['nemelt'] = 'BarimtiinDoorKharagdakhNemeltMedeelel',
): string {
  return replace(
    replace(nemelt[tulkhuur] ?? '', 'bold_neekh', tushaal.budUn),
    'bold_khaakh',
    tushaal.budUnKhaakh,
  );
}

/** The end of every receipt: a rule and the time. */
export function tugsgulZagvar({ urgen, tushaal, odoo }: Tsaas): string {
  const zuraas = urgen ? '-'.repeat(68) : tushaal.zuraas;
  const tsag = dayjs(odoo).format('YYYY-MM-DD HH:mm:ss');
  return `\n${tushaal.gol}${zuraas}${tushaal.gol}\n${tushaal.baruun}${tsag}${tushaal.baruun} \n\n`;
}

/** Printers lack some letters; a text that is shown keeps them. */
export const useguudSolikh = ({ khevlekhEsekh }: Tsaas, text: string): string =>
  khevlekhEsekh ? printDataReplace(text) : text;

/** The lottery number goes out as it came: it is added when the letters have been replaced. */
export const sugalaaZagvar = ({ tushaal }: Tsaas, sugalaa: string | null | undefined): string =>
  sugalaa ? `\n${tushaal.gol}${sugalaa}${tushaal.gol}` : '';

export { strAppend, strPadStart };
