import type { Khariltsagch } from '../../src/server_client/turul';
import { perRun } from '../state';
import { branches } from './company';
import { randomFrom } from './random';

export interface Customer {
  code: string;
  name: string;
  registration: string;
  phone: string;
  address: string;
  branch: string;
  group: string;
  channel: string;
  /** Both are 0 for a customer whose place is not known yet. */
  latitude: number;
  longitude: number;
  vatPayer: boolean;
  vatFree: boolean;
  /** The weekday of its visit, from 1 for Monday to 7. */
  visitDay: number;
}

export const CUSTOMER_GROUPS = ['Дэлгүүр', 'Сүлжээ дэлгүүр', 'Зоогийн газар', 'Байгууллага', 'Бөөний төв'];
export const CUSTOMER_CHANNELS = ['Жижиглэн', 'Бөөний', 'Хоол үйлчилгээ'];

const WORDS = [
  'Нарлаг',
  'Баян гол',
  'Сэлэнгэ',
  'Мишээл',
  'Дөлгөөн',
  'Хонгор',
  'Цэлмэг',
  'Алтан намар',
  'Уулын бүргэд',
  'Найрамдал гэрэл',
  'Тэнүүн',
  'Хишиг',
  'Жаргалан',
  'Энхийн гудамж',
  'Өлзий',
  'Сарнай',
  'Бурхант',
  'Зүүн салаа',
  'Хан уул',
  'Туяа',
  'Гэгээн',
  'Мөнх ногоон',
  'Онон',
  'Арвижих',
  'Хүслэн',
] as const;
const KINDS: [kind: string, group: string, channel: string][] = [
  ['хүнсний дэлгүүр', 'Дэлгүүр', 'Жижиглэн'],
  ['мини маркет', 'Дэлгүүр', 'Жижиглэн'],
  ['супермаркет', 'Сүлжээ дэлгүүр', 'Жижиглэн'],
  ['цайны газар', 'Зоогийн газар', 'Хоол үйлчилгээ'],
  ['ресторан', 'Зоогийн газар', 'Хоол үйлчилгээ'],
  ['цэцэрлэг', 'Байгууллага', 'Хоол үйлчилгээ'],
  ['бөөний төв', 'Бөөний төв', 'Бөөний'],
];
const DISTRICTS = ['Баянзүрх', 'Сонгинохайрхан', 'Баянгол', 'Чингэлтэй', 'Сүхбаатар', 'Хан-Уул'];

/** Around the middle of each branch's city, most of them near it. */
export const customers: Customer[] = branches.flatMap(({ code: branch, latitude, longitude }, city) =>
  Array.from({ length: city === 0 ? 420 : 90 }, (_, index): Customer => {
    const random = randomFrom(`customer ${city} ${index}`);
    const [kind, group, channel] = random.pick(KINDS);
    const [direction, far] = [random() * 2 * Math.PI, random() ** 1.2 * 0.08];
    const district = city === 0 ? `${random.pick(DISTRICTS)} дүүрэг` : `${branch} сум`;
    const placed = index % 70 === 69 ? 0 : 1;
    return {
      code: `K${city + 1}${String(index + 1).padStart(4, '0')}`,
      name: `${random.pick(WORDS)} ${kind}`,
      registration: `9${String(100000 + city * 1000 + index)}`,
      phone: `${random.pick(['99', '88', '95', '80'])}00${String(random.between(0, 9999)).padStart(4, '0')}`,
      address: `${district}, ${random.between(1, 20)}-р хороо, ${random.between(1, 120)}-р байр`,
      branch,
      group,
      channel,
      latitude: placed * Number((latitude + Math.sin(direction) * far * 0.67).toFixed(6)),
      longitude: placed * Number((longitude + Math.cos(direction) * far).toFixed(6)),
      vatPayer: random() < 0.6,
      vatFree: random() < 0.05,
      visitDay: random.between(1, 6),
    };
  }),
);

const byCode = new Map(customers.map((each) => [each.code, each]));
const registered = perRun(() => new Map<string, Customer>());

export const customerOf = (code: unknown): Customer | undefined =>
  byCode.get(String(code)) ?? registered().get(String(code));

/** The samples and whoever was registered in this run. */
export const allCustomers = (): Customer[] => [...customers, ...registered().values()];

export const registerCustomer = (customer: Customer): void => {
  registered().set(customer.code, customer);
};

/** The weekdays on which somebody visits, where the sample's own day has been changed. */
const visitDays = perRun(() => new Map<string, number[]>());
export const planVisits = (code: string, days: number[]): void => {
  visitDays().set(code, days);
};
export const visitedOn = ({ code, visitDay }: Customer, day: number): boolean =>
  (visitDays().get(code) ?? [visitDay]).includes(day);

/** Path of the picture of the shop; each fourth customer has one. */
export const photoOf = (code: string): string | null =>
  Number(code.slice(-4)) % 4 === 1 ? `baraa/box/${Number(code.slice(-2)) % 12}.png` : null;

/** What counts as near, in kilometres. */
const NEAR = 1.5;

/** Kilometres between two points, as on a flat map: cities are small. */
function distance(
  fromLatitude: number,
  fromLongitude: number,
  { latitude, longitude }: Pick<Customer, 'latitude' | 'longitude'>,
): number {
  const north = (latitude - fromLatitude) * 111.2;
  const east = (longitude - fromLongitude) * 111.2 * Math.cos((latitude * Math.PI) / 180);
  return Number(Math.hypot(north, east).toFixed(3));
}

const changed = perRun(() => new Map<string, Partial<Khariltsagch>>());

/** Keeps what a visit or a document changes in a customer's row: `changeCustomer(code, { ZakhialgaAvsanEsekh: 1 })`. */
export function changeCustomer(code: string, fields: Partial<Khariltsagch>): void {
  changed().set(code, { ...changed().get(code), ...fields });
}

/** Where the customer is: both 0 until somebody has said so. */
export function placeOf({ code, latitude, longitude }: Customer): Pick<Customer, 'latitude' | 'longitude'> {
  const { Urgurug, Urtrag } = changed().get(code) ?? {};
  return { latitude: Urgurug ?? latitude, longitude: Urtrag ?? longitude };
}

/** The customer as the customer lists have it, seen from a place. */
export function customerRow(customer: Customer, latitude: number, longitude: number): Khariltsagch {
  const place = placeOf(customer);
  const away = distance(latitude, longitude, place);
  return {
    Khoch: customer.code,
    Ner: customer.name,
    BurtgeliinDugaar: customer.registration,
    Utas: customer.phone,
    KhariltsagchiinBulgiinKhoch: customer.group,
    KhariltsagchiinSuvgiinKhoch: customer.channel,
    NuatTulugchEsekh: customer.vatPayer ? 1 : 0,
    NuatuusChuluulugdsunEsekh: customer.vatFree ? 1 : 0,
    Urgurug: place.latitude,
    Urtrag: place.longitude,
    KhoorondiinZai: away,
    NadadOirEsekh: away <= NEAR ? 1 : 0,
    ZakhialgaAvsanEsekh: 0,
    KhurgegdsenEsekh: 0,
    AmjiltguiZochlolEsekh: 0,
    AmjiltguiShaltgaan: null,
    AmjiltguiZurgiinZam: null,
    ZurgiinZam: null,
    ...changed().get(customer.code),
  };
}
