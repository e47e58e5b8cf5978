import type * as Utasnii from './focusOruulakh';

/**
 * The window needs `tabIndex={-1}`: the next Tab then goes to the first thing in it. A field in it that has
 * taken the focus already keeps it.
 */
export const focusOruulakh: typeof Utasnii.focusOruulakh = (tsonkh) => {
  const element = tsonkh as HTMLElement | null;
  if (!element?.contains(document.activeElement)) element?.focus();
};
