/*
 * Answers the lists needed to assign a regional request: who can deliver, to which customers, and
 * the phone number of a receiver. The answers ignore what the request asks for.
 */
import { customers } from '../data/customers';
import { employees } from '../data/employees';
import { plateOf } from '../data/vehicles';
import type { QueryHandler, RowsHandler } from '../types';

/**
 * Filtered once at load; the positions in this list decide the special rows below.
 */
const distributors = employees.filter(({ buleg }) => buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch');

/** To whom regional requests can go. */
export const streams: Record<string, RowsHandler> = {
  // The first distributor has no jolooch, and the second one's niitJin of 2.4 exceeds his jin of
  // 2.
  bts_tugeegchiinJagsaaltAvya: () =>
    distributors.map(({ login, ajiltniiKhoch, ajiltniiNer }, index) => ({
      tugeegchiinKhoch: ajiltniiKhoch,
      tugeegchiinNer: ajiltniiNer,
      mashiniiDugaar: plateOf(login),
      mashiniiMark: 'Портер',
      jin: 2,
      niitJin: index === 1 ? 2.4 : 1.1,
      jolooch: index === 0 ? null : ajiltniiNer,
    })),
  bts_khariltsagchiinJagsaaltAvya: () => customers.map(({ code, name }) => ({ khoch: code, ner: name })),
};

export const queries: Record<string, QueryHandler> = {
  khuleenAvagchiinUtas: () => [{ UTAS: '88002200' }],
};
