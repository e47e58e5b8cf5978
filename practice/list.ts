/** The page and search fields that list requests carry, in their body or behind their path. */
export interface PageQuery {
  khuudasniiDugaar?: number | string | null;
  khuudasniiKhemjee?: number | string | null;
  khaikhUtga?: string | null;
}

/** The rows that hold the text in one of the columns, written in any case, or in any column when none is named. */
export function searchRows<Row extends object>(
  rows: Row[],
  text?: string | null,
  columns: string[] = [],
): Row[] {
  const wanted = text?.trim().toLowerCase();
  if (!wanted) return rows;
  const named = columns.map((column) => column.toUpperCase());
  return rows.filter((row) =>
    Object.entries(row).some(
      ([column, value]) =>
        (typeof value === 'string' || typeof value === 'number') &&
        (named.length === 0 || named.includes(column.toUpperCase())) &&
        String(value).toLowerCase().includes(wanted),
    ),
  );
}

/** One page of the rows and whether further ones exist. Without a page size every row is on page 0. */
export function pageOf<Row>(rows: Row[], query: PageQuery): { page: Row[]; more: boolean } {
  const size = Number(query.khuudasniiKhemjee) || rows.length;
  const start = Math.max(0, Number(query.khuudasniiDugaar) || 0) * size;
  return { page: rows.slice(start, start + size), more: start + size < rows.length };
}

/** The answer of a list call: searched, then cut to the page asked for. */
export function searchedPage<Row extends object>(rows: Row[], query: PageQuery, columns?: string[]): Row[] {
  return pageOf(searchRows(rows, query.khaikhUtga, columns), query).page;
}
