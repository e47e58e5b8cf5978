/*
 * Hands out the survey for a customer visit and takes in the finished steps. Both handlers share
 * one map by customer that lasts for a run: once steps with answers are saved, the next request
 * for that customer's survey gets an empty list.
 */
import { customerOf } from '../data/customers';
import { perRun } from '../state';
import { type Handler, Refusal } from '../types';

/**
 * Option codes come from the position, counted from 1: the three options of A2 are A2_1 to A2_3.
 * Reordering options therefore changes what a code means.
 */
const question = (code: string, kind: string, text: string, required: 0 | 1, options: string[]) => ({
  sanalAsuulgiinKhoch: 'SA1',
  asuultiinKhoch: code,
  asuult: text,
  asuultiinTurul: kind,
  zaawalBuglukhEsekh: required,
  khariultuud: options.map((khariult, index) => ({ khariult, khariultiinKhoch: `${code}_${index + 1}` })),
});

const SURVEY = [
  question('A1', 'tiimUgui', 'Хөргөгч ажиллаж байна уу?', 1, ['Үгүй', 'Тийм']),
  question('A2', 'radio', 'Манай бараа аль тавиурт байна вэ?', 1, ['Дээд', 'Дунд', 'Доод']),
  question('A3', 'check', 'Ямар төрлийн бараа дутагдаж байна вэ?', 1, ['Ундаа', 'Ус', 'Жүүс', 'Амттан']),
  question('A4', 'text', 'Дэлгүүрийн санал хүсэлт', 0, ['']),
];

interface Steps {
  khariltsagchiinKhoch: string;
  urultiinZurag: { umnukh: string[] | null; daraakh: string[] | null };
  /**
   * Null when no survey was answered; the customer can then still be asked.
   */
  asuulguud: { asuultiinKhoch: string; khariultuud: unknown }[] | null;
}

/** The steps done in this run, by customer. */
const done = perRun(() => new Map<string, Steps>());

export const routes: Record<string, Handler> = {
  /** Nobody is asked twice, and every fifth customer not at all. */
  bts_alkhamiinSanalAsuulgaAvya: ({ body }) => {
    const code = (body as { Khoch?: string } | null)?.Khoch;
    if (!code || !customerOf(code)) throw new Refusal('Харилцагч олдсонгүй');
    // A code ending in 0010 gives 10 % 5 = 0 and no survey, one ending in 0012 gets it. A
    // non-numeric ending gives NaN, which is not 0, so the survey is sent.
    return done().get(code)?.asuulguud || Number(code.slice(-4)) % 5 === 0 ? [] : SURVEY;
  },

  bts_alkhamKhadgalya: ({ body }) => {
    const steps = body as Steps;
    if (!customerOf(steps.khariltsagchiinKhoch)) throw new Refusal('Харилцагч олдсонгүй');
    const { umnukh, daraakh } = steps.urultiinZurag;
    // One list for both sides, so a path used before and after counts as a duplicate too.
    const photos = [...(umnukh ?? []), ...(daraakh ?? [])];
    if (photos.some((path) => !path.startsWith('Urult/')) || new Set(photos).size < photos.length)
      throw new Refusal('Зургийн зам буруу байна');
    const answers = steps.asuulguud ?? [];
    // Only null or absent answers count as missing; an empty text passes. An empty list of answers
    // is refused, since A1 to A3 are required.
    const missing = SURVEY.some(
      ({ asuultiinKhoch, zaawalBuglukhEsekh }) =>
        zaawalBuglukhEsekh &&
        answers.find((each) => each.asuultiinKhoch === asuultiinKhoch)?.khariultuud == null,
    );
    if (steps.asuulguud && missing) throw new Refusal('Асуулга дутуу байна');
    // Comes after all checks, so a refused save leaves the earlier record as it was.
    done().set(steps.khariltsagchiinKhoch, steps);
    return 'Amjilttai';
  },
};
