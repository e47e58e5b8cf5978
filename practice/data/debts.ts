/** What a customer owes; each fourth one nothing. */
export function debtOf(customer: string): number {
  const number = Number(customer.slice(-4));
  return number % 4 === 0 ? 0 : (number % 9) * 40_000;
}
