import { SHAPES } from '../data/catalogue';
import { perRun } from '../state';
import { bodyOf, type Handler, type QueryHandler, Refusal } from '../types';

const TITLES = ['Ачаа өргөх', 'Машин жолоодох', 'Агуулахад хөдөлгөөн хийх', 'Галын аюулгүй байдал'];

/** Who has signed in this run. The distributor did so long ago. */
const signed = perRun(() => new Set<string>());

export const routes: Record<string, Handler> = {
  /** Whether the distributor knows the safety instruction. */
  'zmstg/fex/tazatesh': ({ employee }) =>
    employee.buleg === 'Tugeegch' || signed().has(employee.ajiltniiKhoch) ? 'tiim' : 'ugui',

  /** The signatures under it; the driver's comes with his name. */
  'zmstg/fex/tazatakh': (request) => {
    const { tugeegchiinGariinUsgiinZam, joloochiinGariinUsgiinZam, joloochiinKhoch, joloochiinNer } =
      bodyOf(request);
    const driver = [joloochiinGariinUsgiinZam, joloochiinKhoch, joloochiinNer];
    if (!tugeegchiinGariinUsgiinZam || (driver.some(Boolean) && !driver.every(Boolean)))
      throw new Refusal('Гарын үсэг дутуу байна');
    signed().add(request.employee.ajiltniiKhoch);
    return 'Amjilttai';
  },
};

export const queries: Record<string, QueryHandler> = {
  khabeaKhuvilbar: () => [{ KHUVILBAR: 3 }],
  /** In no order, as they were entered. */
  khabeaZaavruud: () =>
    TITLES.map((GARCHIG, index) => ({
      DUGAAR: index + 1,
      GARCHIG,
      ZAAVARCHILGAANIIZAM: `baraa/${SHAPES[index]}/${index}.png`,
    })).reverse(),
  joloochNar: () =>
    ['Б.Ганбат', 'Д.Сүхээ', 'О.Төмөр'].map((NER, index) => ({ KHOCH: `J0${index + 1}`, NER })),
};
