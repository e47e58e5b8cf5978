/*
 * Lets the browser centre the focused input, provided that it is an `input` element inside
 * `aguulga`.
 */
import type * as Utasnii from './bichijBuiOruulga';

export const bichijBuiOruulgigKharuulakh: typeof Utasnii.bichijBuiOruulgigKharuulakh = (_guilt, aguulga) => {
  const { activeElement } = document;
  if (
    activeElement instanceof HTMLInputElement &&
    (aguulga as unknown as Node | null)?.contains(activeElement)
  )
    activeElement.scrollIntoView({ block: 'center' });
};
