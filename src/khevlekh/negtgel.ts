/** The distributor's day summary: the label of its menu row, by which it is known as current operation. */
export const TUGEEGCHIIN_NEGTGEL = 'Түгээгчийн нэгтгэл';
