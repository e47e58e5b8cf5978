import type { KhandakhErkh } from '../../src/server_client/turul';

export interface Employee
  extends Pick<KhandakhErkh, 'buleg' | 'ajiltniiKhoch' | 'ajiltniiNer' | 'salbariinKhoch' | 'aguulakhuud'> {
  /** What is typed to log in. */
  login: string;
}

/** One employee for each role group. */
export const employees: Employee[] = (
  [
    ['kht', 'KhudaldaaniiTuluulugch', 'Б.Номин', '001', ['101', '102']],
    ['oronkht', 'OronNutgiinKHT', 'Д.Тэмүүлэн', '002', ['201']],
    ['zakhialga', 'ZakhialgiinBorluulagch', 'Г.Анужин', '001', ['101', '102']],
    ['tugeegch', 'Tugeegch', 'Ц.Баатар', '001', ['M01']],
    ['ambaar', 'AmbaariinTugeegch', 'С.Энхболд', '001', ['M03']],
    ['nyarav', 'AguulakhiinNyarav', 'Л.Оюун', '001', ['101', '102', '103']],
    ['oronnyarav', 'OronNutgiinNyarav', 'Н.Ганзориг', '002', ['201']],
    ['borluulalt', 'BorluulaltiinManager', 'Ж.Сараа', '001', ['101', '102']],
    ['tugeelt', 'TugeeltiinManager', 'О.Мөнхбат', '001', ['101', '102']],
    ['khuniinuuts', 'KhuniiNuutsiinManager', 'Ч.Уянга', '001', []],
    ['zakhiral', 'QODZakhiral', 'П.Дорж', '001', ['101']],
    ['master', 'Master', 'Р.Төгөлдөр', '001', ['101']],
    ['toologch', 'AguulakhiinToologch', 'М.Хулан', '001', ['101', '102']],
  ] as const
).map(([login, buleg, ajiltniiNer, salbariinKhoch, aguulakhuud], index) => ({
  login,
  buleg,
  ajiltniiKhoch: `A${String(index + 1).padStart(3, '0')}`,
  ajiltniiNer,
  salbariinKhoch,
  aguulakhuud: [...aguulakhuud],
}));
