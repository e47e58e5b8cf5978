/*
 * Answers which discounts or promotions a goods item has, in two steps: a route stores the
 * question under a new key, and a stream uses that key to find the question and make up its
 * offers. The map of questions is the link between them, so the route must run first.
 */
import { type Goods, goodsOf } from '../data/goods';
import { randomFrom } from '../data/random';
import { perRun, streamKey } from '../state';
import { type Handler, Refusal, type RowsHandler } from '../types';

interface OffersAsked {
  baarKodniiKhoch: string;
  turul: 'Khyamdral' | 'Uramshuulal';
}

const NAMES = {
  Khyamdral: ['Улирлын хямдрал 5%', 'Бөөний үнэ: 10 хайрцгаас дээш 7%', 'Шинэ харилцагчийн хямдрал 3%'],
  Uramshuulal: ['10 авбал 1 нэмж өгнө', 'Хайрцаг бүрт бэлгийн аяга', '100,000₮-өөс дээш авахад амттан'],
};

/** Questions that wait for the stream which reads the answer. */
const asked = perRun(() => new Map<string, OffersAsked>());

function offersOf({ barcode, discounted, promoted }: Goods, turul: OffersAsked['turul']) {
  if (turul === 'Khyamdral' ? !discounted : !promoted) return [];
  // Seeded with barcode and kind, so the same question gets the same offers again.
  const random = randomFrom(`offers ${barcode} ${turul}`);
  // Drops up to two names from the front, so at least one of the three is left.
  return NAMES[turul].slice(random.between(0, 2)).map((bagtsiinNer) => ({
    bagtsiinNer,
    // The year 2100 stands for no end.
    duusakhOgnoo: random.pick(['2100-01-01 00:00:00', '2027-06-30 23:59:59', '2027-12-31 23:59:59']),
    bielsen: random() < 0.5,
  }));
}

export const routes: Record<string, Handler> = {
  /** Discounts or promotions of one goods item, first step: answers the key of the stream. */
  'zmstg/fex/tbkhbkhumabye': ({ body }) => {
    // Questions are not removed after reading, so the size grows with each and numbers don't
    // repeat.
    const key = streamKey(asked().size + 1);
    asked().set(key, body as OffersAsked);
    return key;
  },
};

export const streams: Record<string, RowsHandler> = {
  'zmstg/fex/tbkhbkhumaya': ({ query }) => {
    const question = asked().get(query.get('tulkhuur') ?? '');
    const goods = question && goodsOf(question.baarKodniiKhoch);
    // An unknown key and an unknown barcode both end here.
    if (!goods) throw new Refusal('Барааны мэдээлэл олдсонгүй');
    return offersOf(goods, question.turul);
  },
};
