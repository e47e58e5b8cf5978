import { goodsOf } from '../data/goods';
import { randomFrom } from '../data/random';
import { dayFromToday } from '../data/stock';
import type { Handler } from '../types';

export const routes: Record<string, Handler> = {
  /** What the customer sells until the next visit, less what was counted there. Nothing counted, no answer. */
  bts_sanalBolgokhTooAvya: ({ body }) => {
    const { baarKodniiKhoch, khariltsagchiinKhoch, toolsonToo } = body as Record<string, string>;
    if (!goodsOf(baarKodniiKhoch) || toolsonToo === '') return null;
    const random = randomFrom(`sold ${baarKodniiKhoch} ${khariltsagchiinKhoch}`);
    const sold = random.between(6, 60);
    const newCustomer = random() < 0.2;
    return {
      sanalBolgokhToo: Math.max(0, sold - Number(toolsonToo)),
      suuliinBorluulaltiinOgnoo: newCustomer ? null : dayFromToday(-random.between(5, 30)),
      suuliinBorluulaltiinToo: newCustomer ? 0 : random.between(6, 60),
    };
  },
};
