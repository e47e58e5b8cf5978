import type { Handler } from '../types';

const reasons = (...texts: string[]) => texts.map((shaltgaan) => ({ shaltgaan, too: 0 }));

/** A distributor's reasons name who answers for the difference, and whether the goods count as sold. */
const distributor = (khariutsagch: 'khariltsagch' | 'tugeegch', borluulakhEsekh: 0 | 1, ...texts: string[]) =>
  reasons(...texts).map((row) => ({ ...row, khariutsagch, borluulakhEsekh }));

export const routes: Record<string, Handler> = {
  /** Issued or received less than planned. */
  'zmstg/fex/nshmjaya': () =>
    reasons('Үлдэгдэл хүрэлцээгүй', 'Гэмтэлтэй', 'Хугацаа дууссан', 'Тооллогын зөрүү'),
  /** Handed over less than ordered. */
  'zmstg/fex/tshmjaya': () => [
    ...distributor('khariltsagch', 0, 'Харилцагч захиалгаа цуцалсан', 'Мөнгө нь хүрэлцээгүй'),
    ...distributor('tugeegch', 0, 'Ачихдаа дутуу ачсан'),
    ...distributor('tugeegch', 1, 'Замд гэмтээсэн', 'Түгээгч алдсан'),
  ],
  /** Returned by a customer. */
  'zmstg/fex/bshmjaya': () =>
    reasons('Хугацаа дуусах дөхсөн', 'Сав баглаа гэмтсэн', 'Борлогдоогүй', 'Буруу бараа ирсэн'),
  /** A visit without result. */
  'zmstg/fex/aguizlshaya': () =>
    reasons('Дэлгүүр хаалттай', 'Эзэн нь байгаагүй', 'Бараа нь хангалттай', 'Өр төлөөгүй').map((row) => ({
      ...row,
      songosonEsekh: 0,
    })),
  /** Ordered other than suggested. */
  'zmstg/fex/sbshmjaya': () =>
    reasons('Үлдэгдэл нь хангалттай', 'Борлуулалт буурсан', 'Баярын өмнөх нөөц', 'Мөнгө нь хүрэлцээгүй'),
};
