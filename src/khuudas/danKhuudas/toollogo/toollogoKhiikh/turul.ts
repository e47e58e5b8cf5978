/** The records of a stock count. They go back to the server with every field they came with. */

/** A count document of one branch and warehouse. */
export interface Khuvaari {
  khoch: string | number;
  barimtiinOgnoo?: string | number | null;
  salbariinKhoch?: string | null;
  aguulakhiinKhoch?: string | null;
  /** "BaraaMaterialiinToollogoUneer" counts at the selling price, everything else at cost. */
  turul?: string | null;
  /** What the whole count lacks and has too much, in money. */
  dutagdliinDun?: number | null;
  iluudliinDun?: number | null;
}

/** Goods to count; those with expiry dates come lot by lot. */
export interface ToolsonBaraa {
  baarKodniiKhoch: string | number;
  baarKodniiNer?: string | null;
  khemjikhNegjiinKhoch?: string | null;
  negjUne?: number | null;
  /** The book stock. */
  uldegdel?: number | null;
  duusakhOgnoo?: string | number | null;
  /** Counted so far. */
  toolsonToo?: number | null;
  /** Counted just now, as typed; absent on the card and 0 in the list of lots until something is typed. */
  shineerToolsonToo?: string | 0;
  iluudel?: number | null;
  iluudliinDun?: number | null;
  dutagdal?: number | null;
  dutagdliinDun?: number | null;
  /** 1 once a count was confirmed on the card. */
  uurchlultOrsonEsekh?: number | null;
}
