import { allDocuments, type Document, rowOf } from './documents';

/** What a customer owed before today, for sales of 40,000 each; each fourth one nothing. */
export function oldDebtOf(customer: string): number {
  const number = Number(customer.slice(-4));
  return number % 4 === 0 ? 0 : (number % 9) * 40_000;
}

/** What he has got on credit since. */
export const creditSalesOf = (customer: string): Document[] =>
  allDocuments().filter(
    (each) =>
      each.customer === customer &&
      each.kind === 'Borluulalt' &&
      each.progress === 'Amjilttai' &&
      each.payment === 0,
  );

export const debtOf = (customer: string): number =>
  creditSalesOf(customer).reduce((all, sale) => all + Number(rowOf(sale).tulukhDun), oldDebtOf(customer));
