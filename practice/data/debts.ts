import { allDocuments, type Document, rowOf } from './documents';

/** What a customer owed before today, for sales of 40,000 each; each fourth one nothing. */
export function oldDebtOf(customer: string): number {
  const number = Number(customer.slice(-4));
  return number % 4 === 0 ? 0 : (number % 9) * 40_000;
}

const onCredit = (customer: string): Document[] =>
  allDocuments().filter(
    (each) => each.customer === customer && each.kind === 'Borluulalt' && each.payment === 0,
  );
const due = (sales: Document[]): number =>
  sales.reduce((all, sale) => all + Number(rowOf(sale).tulukhDun), 0);

/** What he has got on credit since. */
export const creditSalesOf = (customer: string): Document[] =>
  onCredit(customer).filter(({ progress }) => progress === 'Amjilttai');

export const debtOf = (customer: string): number => oldDebtOf(customer) + due(creditSalesOf(customer));

/** What his credit limit is used for: also for the orders that he is still to get. */
export const creditUsedBy = (customer: string): number =>
  debtOf(customer) +
  due(onCredit(customer).filter(({ queue, progress }) => queue !== null || progress === 'Tugeegch'));
