import { employees } from './employees';
import { randomFrom } from './random';
import { dayFromToday } from './stock';

/** A vehicle of the fleet, with the distributor it belongs to. Weights are in tonnes. */
export interface Vehicle {
  number: number;
  plate: string;
  model: string;
  capacity: number;
  volume: number;
  distributor: { code: string; name: string };
  /** Nobody drives some of them yet. */
  driver: string | null;
  direction: string;
}

const MODELS: [model: string, capacity: number, volume: number][] = [
  ['Портер', 1.2, 6],
  ['Фургон', 2.5, 14],
  ['Хөргүүртэй фургон', 3, 16],
  ['Ачааны машин', 5, 28],
];
const NAMES = ['Г.Бат-Эрдэнэ', 'Д.Ганбаатар', 'Н.Отгонбаяр', 'Ш.Түвшинжаргал', 'Х.Эрдэнэбилэг'];
const DIRECTIONS = ['Баруун чиглэл', 'Зүүн чиглэл', 'Төв', 'khooson'];

/** The number of the vehicle that a distributor drives. */
export const plateOf = (login: string): string =>
  `${1200 + employees.findIndex((each) => each.login === login)} УБА`;

const own = employees.filter(({ buleg }) => buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch');

/** More than one page of a list. */
export const vehicles: Vehicle[] = Array.from({ length: 23 }, (_, index) => {
  const number = index + 1;
  const random = randomFrom(`vehicle ${number}`);
  const [model, capacity, volume] = MODELS[index % MODELS.length]!;
  const employee = own[index];
  const name = employee?.ajiltniiNer ?? NAMES[index % NAMES.length]!;
  return {
    number,
    plate: employee ? plateOf(employee.login) : `${random.between(2000, 9899)} УБҮ`,
    model,
    capacity,
    volume,
    distributor: { code: employee?.ajiltniiKhoch ?? `T${String(number).padStart(3, '0')}`, name },
    driver: number % 3 === 0 ? null : name,
    direction: DIRECTIONS[index % DIRECTIONS.length]!,
  };
});

/** One tour of one vehicle; its number stands last. */
export const loadingCode = (day: string, number: number): string => `ACH_${day}_${number}`;

export const vehicleOf = (loading: string): Vehicle | undefined =>
  vehicles.find(({ number }) => number === Number(loading.split('_').at(-1)));

/** The day of a tour; today for the tours that distributors are on. */
export const dayOf = (loading: string): string => loading.match(/\d{4}-\d\d-\d\d/)?.[0] ?? dayFromToday(0);
