/*
 * Answers the branch query with upper-case column names.
 */
import { branches } from '../data/company';
import type { QueryHandler } from '../types';

export const queries: Record<string, QueryHandler> = {
  salbaruud: () => branches.map(({ code, name }) => ({ KHOCH: code, NER: name })),
};
