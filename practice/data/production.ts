/** What the company's own food workshop makes, of what, and who works there. */

export interface Material {
  code: string;
  name: string;
  /** How its lots are told apart; without either it is one heap. */
  tracked?: 'expiry' | 'serial' | 'both';
  /** What the master holds at the start, lot by lot: the first one expires first. */
  lots: number[];
  substitutes?: string[];
}

export const materials: Material[] = [
  {
    code: '5100010',
    name: 'Гурил, дээд зэрэг',
    tracked: 'expiry',
    lots: [80, 90, 400],
    substitutes: ['5100011'],
  },
  { code: '5100011', name: 'Гурил, 1-р зэрэг', tracked: 'expiry', lots: [250, 250] },
  { code: '5100020', name: 'Элсэн чихэр', lots: [600], substitutes: ['5100021'] },
  { code: '5100021', name: 'Нунтаг чихэр', lots: [120] },
  { code: '5100030', name: 'Давс', lots: [80] },
  { code: '5100040', name: 'Хуурай мөөгөнцөр', tracked: 'expiry', lots: [2, 6, 12] },
  { code: '5100050', name: 'Ургамлын тос', tracked: 'expiry', lots: [40, 160], substitutes: ['5100051'] },
  { code: '5100051', name: 'Маргарин', tracked: 'expiry', lots: [90] },
  // None is there until the issue that waits has been received.
  { code: '5100060', name: 'Хуурай сүү', tracked: 'expiry', lots: [] },
  { code: '5100070', name: 'Шоколадан зуурмаг', tracked: 'both', lots: [15, 25] },
  { code: '5200010', name: 'Хэвлэмэл уут, ороомог', tracked: 'serial', lots: [400, 900, 2000] },
  { code: '5200020', name: 'Картон хайрцаг', lots: [900] },
];

export interface Product {
  code: string;
  name: string;
  /** Pieces that one batch of the recipe gives. */
  batch: number;
  /** Days a fresh lot keeps; none for goods without an expiry date. */
  keeps?: number;
  /** Material codes with what one piece takes. */
  recipe: Record<string, number>;
}

export const products: Product[] = [
  {
    code: '2100101',
    name: 'Атар талх 600г',
    batch: 120,
    keeps: 5,
    recipe: { '5100010': 0.42, '5100030': 0.008, '5100040': 0.006, '5200010': 1 },
  },
  {
    code: '2100102',
    name: 'Цагаан талх 500г',
    batch: 150,
    keeps: 4,
    recipe: { '5100010': 0.35, '5100020': 0.01, '5100030': 0.006, '5100040': 0.005, '5200010': 1 },
  },
  {
    code: '2100201',
    name: 'Боорцог 500г',
    batch: 80,
    keeps: 30,
    recipe: { '5100010': 0.3, '5100020': 0.05, '5100050': 0.08, '5100060': 0.02, '5200010': 1 },
  },
  {
    code: '2100202',
    name: 'Сүүтэй жигнэмэг 250г',
    batch: 200,
    keeps: 90,
    recipe: { '5100010': 0.15, '5100020': 0.04, '5100051': 0.03, '5100060': 0.015, '5200020': 1 },
  },
  {
    code: '2100301',
    name: 'Шоколадтай кекс 80г',
    batch: 100,
    keeps: 20,
    recipe: { '5100010': 0.04, '5100020': 0.015, '5100070': 0.02, '5200020': 0.1 },
  },
  {
    code: '2100302',
    name: 'Хөнгөн бин 70г',
    batch: 160,
    keeps: 3,
    recipe: { '5100010': 0.045, '5100020': 0.008, '5100040': 0.002 },
  },
  { code: '2100401', name: 'Бэлгийн сав, угсарсан', batch: 50, recipe: { '5200020': 1 } },
];

/** The work on every product, with what is paid for a piece. */
export const operations = [
  { code: 'Зуурах', rate: 25 },
  { code: 'Жигнэх', rate: 32.5 },
  { code: 'Савлах', rate: 18 },
];

export const workers = [
  { code: 'Ц014', name: 'Б.Болормаа' },
  { code: 'Ц021', name: 'Г.Цогтбаатар' },
  { code: 'Ц022', name: 'Д.Нарантуяа' },
  { code: 'Ц035', name: 'Л.Эрдэнэчимэг' },
  { code: 'Ц041', name: 'О.Ганбат' },
  { code: 'Ц042', name: 'С.Мөнхзаяа' },
  { code: 'Ц050', name: 'Э.Түвшинжаргал' },
];

/** Login names are the codes of masters; the other workshops have no login here. */
export const masters = [
  { code: 'master', workshop: 'Талх, боовны цех' },
  { code: 'master_savlagaa', workshop: 'Савлагааны цех' },
  { code: 'master_chikher', workshop: 'Чихрийн цех' },
];

/** What others have sent to the master. A line's lot keeps so many days from today. */
export interface WaitingDocument {
  code: string;
  text: string;
  sender: string;
  lines: { material: string; quantity: number; keeps?: number; serial?: string }[];
}

export const transfers: WaitingDocument[] = [
  {
    code: 'ХББ-0231',
    text: 'Шоколадан зуурмаг шилжүүлэв',
    sender: 'Н.Алтанцэцэг',
    lines: [
      { material: '5100070', quantity: 30, keeps: 25, serial: 'ЗУ-1187' },
      { material: '5100070', quantity: 12.5, keeps: 27, serial: 'ЗУ-1190' },
    ],
  },
];

export const issues: WaitingDocument[] = [
  {
    code: 'ТЭМ-1042',
    text: 'Долоо хоногийн түүхий эд',
    sender: 'Л.Оюун',
    lines: [
      { material: '5100060', quantity: 60, keeps: 240 },
      { material: '5100020', quantity: 200 },
    ],
  },
  {
    code: 'ТЭМ-1045',
    text: 'Сав баглаа',
    sender: 'Л.Оюун',
    lines: [{ material: '5200010', quantity: 1500, serial: 'УТ-3310' }],
  },
];
