/** The query of one page, as every paged list hands it to its list service. */
export interface Khuudas<N = unknown> {
  /** The committed search text, "" when there is none. */
  khaikhUtga: string;
  /** The extra filter of the screen that owns the list. */
  nemeltNukhtsul: N;
  /** From 0. */
  khuudasniiDugaar: number;
  khuudasniiKhemjee: number;
}

/** The query in force: what the last load asked for, whatever its page. */
export type KhuchintaiAsuulga<N = unknown> = Pick<Khuudas<N>, 'khaikhUtga' | 'nemeltNukhtsul'>;

/** One event of a streamed list: a row, or the text "khooson". */
export interface Ilerts<Mur = unknown> {
  ilerts: Mur | 'khooson';
  /** Number of the event within its stream; the first row is "1". */
  lastEventId: string;
}
