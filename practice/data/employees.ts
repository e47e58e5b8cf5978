import type { KhandakhErkh } from '../../src/server_client/turul';

export interface Employee
  extends Pick<KhandakhErkh, 'buleg' | 'ajiltniiKhoch' | 'ajiltniiNer' | 'salbariinKhoch' | 'aguulakhuud'> {
  /** What is typed to log in. */
  login: string;
}

/** One employee for each role group. */
export const employees: Employee[] = (
  [
    ['kht', 'KhudaldaaniiTuluulugch', 'Б.Номин', 'Улаанбаатар', ['Төв агуулах', 'Хүйтэн агуулах']],
    ['oronkht', 'OronNutgiinKHT', 'Д.Тэмүүлэн', 'Дархан', ['Дархан агуулах']],
    [
      'zakhialga',
      'ZakhialgiinBorluulagch',
      'Г.Анужин',
      'Улаанбаатар',
      ['Төв агуулах', 'Хүйтэн агуулах', 'Дархан агуулах'],
    ],
    ['tugeegch', 'Tugeegch', 'Ц.Баатар', 'Улаанбаатар', ['Машин 1']],
    ['ambaar', 'AmbaariinTugeegch', 'С.Энхболд', 'Улаанбаатар', ['Машин 3']],
    [
      'nyarav',
      'AguulakhiinNyarav',
      'Л.Оюун',
      'Улаанбаатар',
      ['Төв агуулах', 'Хүйтэн агуулах', 'Буцаалтын агуулах'],
    ],
    ['oronnyarav', 'OronNutgiinNyarav', 'Н.Ганзориг', 'Дархан', ['Дархан агуулах']],
    ['borluulalt', 'BorluulaltiinManager', 'Ж.Сараа', 'Улаанбаатар', ['Төв агуулах', 'Хүйтэн агуулах']],
    ['tugeelt', 'TugeeltiinManager', 'О.Мөнхбат', 'Улаанбаатар', ['Төв агуулах', 'Хүйтэн агуулах']],
    ['khuniinuuts', 'KhuniiNuutsiinManager', 'Ч.Уянга', 'Улаанбаатар', []],
    ['zakhiral', 'QODZakhiral', 'П.Дорж', 'Улаанбаатар', ['Төв агуулах']],
    ['master', 'Master', 'Р.Төгөлдөр', 'Улаанбаатар', ['Төв агуулах']],
    ['toologch', 'AguulakhiinToologch', 'М.Хулан', 'Улаанбаатар', ['Төв агуулах', 'Хүйтэн агуулах']],
  ] as const
).map(([login, buleg, ajiltniiNer, salbariinKhoch, aguulakhuud], index) => ({
  login,
  buleg,
  ajiltniiKhoch: `A${String(index + 1).padStart(3, '0')}`,
  ajiltniiNer,
  salbariinKhoch,
  aguulakhuud: [...aguulakhuud],
}));

/** Who keeps a warehouse. The storekeeper of the main one also keeps those that have nobody. */
export const storekeeperOf = (warehouse: string | null): string =>
  employees.find(
    ({ buleg, aguulakhuud }) => buleg.endsWith('Nyarav') && aguulakhuud.includes(warehouse ?? ''),
  )?.login ?? 'nyarav';

/** The session record doesn't hold what was typed to log in; documents are kept by it. */
export const loginOf = ({ ajiltniiKhoch }: Pick<KhandakhErkh, 'ajiltniiKhoch'>): string =>
  employees.find((each) => each.ajiltniiKhoch === ajiltniiKhoch)!.login;
