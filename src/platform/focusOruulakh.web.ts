import type * as Utasnii from './focusOruulakh';

/** The window needs `tabIndex={-1}`: the next Tab then goes to the first thing in it. */
export const focusOruulakh: typeof Utasnii.focusOruulakh = (tsonkh) => {
  (tsonkh as HTMLElement | null)?.focus();
};
