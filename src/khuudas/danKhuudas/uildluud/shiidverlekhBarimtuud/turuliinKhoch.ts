/** How each kind of waiting document looks on the dashboard and in its queue. */
import type { TuruliinKhoch } from '#/goods_model/turul';
import { khatuuSongolt } from '#/server_client/togtmol';

/**
 * Both tile states come from the shared constants, so the value that turuliinKhochAngilakh returns
 * is the same one that other users of khatuuSongolt compare with. The test pins them as 'engiin'
 * and 'ankhaaruulsan'.
 */
const { ENGIIN, ANKHAARUULSAN } = khatuuSongolt.shiidverlekhTovchniiTurul;

/**
 * One row of the table, serving two readers: turuliinKhochAngilakh takes the tile's texts and its
 * warning, turuliinKhochoorUtgaBeldekh takes the queue part. What a type does not have is left out
 * here instead of being written as an empty text; the two functions fill the gaps, so a caller
 * gets complete objects and need not test for missing fields.
 */
interface TuruliinMedeelel {
  /** Tile title, and the smaller line under it. */
  ner: string;
  /**
   * Left out when the title says enough. It also tells tiles with the same title apart: 'Зөрүү
   * авах' stands for several codes, and the one for packages adds '(Багц)'.
   */
  nemeltTailbar?: string;
  /** The tile warns, in red. */
  ankhaaruulsan?: true;
  /** The document queue; a code without it opens the vehicle loadings. */
  daraalal?: {
    /**
     * Kept apart from the tile title because the two may differ: the tile 'Багц бараа бэлдэх'
     * opens a queue headed 'Багц бэлдэх', and some queues take the tile's second line into their
     * heading. A changed tile title is therefore not carried over by itself.
     */
    garchig: string;
    /** Hint of the search bar; null: there is no bar. */
    khailtiinTailbar: string | null;
    /** Caption of the button that acts on all chosen rows. */
    tovchTootoiGarchig?: string;
  };
}

/**
 * The Record type demands an entry for each TuruliinKhoch and refuses keys outside it, so a code
 * added to that type does not compile until it is described here. Keys are matched exactly,
 * including the case of the first letter, which is not uniform across the codes. Titles are not
 * unique: ONBZarlagadakhToo and ONBOrlogodokhToo are both 'Орон нутаг', so a title cannot lead
 * back to its code. In daraalal, a null hint and an empty one mean different things, and a bulk
 * caption is present just for queues whose chosen rows can be handled together.
 */
const TURLUUD: Record<TuruliinKhoch, TuruliinMedeelel> = {
  chuluu: { ner: 'Чөлөө', daraalal: { garchig: 'Чөлөө', khailtiinTailbar: 'Ажилтан хайх' } },
  eeljiinAmralt: {
    ner: 'Ээлжийн амралт',
    daraalal: { garchig: 'Ээлжийн амралт', khailtiinTailbar: 'Ажилтан хайх' },
  },
  jiremsniiAmralt: {
    ner: 'Жирэмсний амралт',
    daraalal: { garchig: 'Жирэмсний амралт', khailtiinTailbar: 'Ажилтан хайх' },
  },
  urtKhugatsaaniiChuluu: {
    ner: 'Урт хугацааны чөлөө',
    daraalal: { garchig: 'Урт хугацааны чөлөө', khailtiinTailbar: 'Ажилтан хайх' },
  },
  ZakhialgiinBorluulaltiinToo: {
    ner: 'Захиалгын борлуулалт',
    daraalal: { garchig: 'Захиалгын борлуулалт', khailtiinTailbar: 'Түгээгч хайх' },
  },
  KhurgeltiinZakhialgiinToo: {
    ner: 'Хүргэлтийн захиалга',
    daraalal: { garchig: 'Хүргэлтийн захиалга', khailtiinTailbar: 'Харилцагч хайх' },
  },
  OnlineZakhialgiinToo: {
    ner: 'Онлайн захиалга',
    daraalal: { garchig: 'Онлайн захиалга', khailtiinTailbar: 'Харилцагч хайх' },
  },
  MashiniiBorluulaltiinToo: {
    ner: 'Машины борлуулалт',
    daraalal: { garchig: 'Машины борлуулалт', khailtiinTailbar: 'Борлуулагч хайх' },
  },
  ONBZarlagadakhToo: {
    ner: 'Орон нутаг',
    daraalal: { garchig: 'Орон нутаг', khailtiinTailbar: 'Түгээгч хайх' },
  },
  ONBOrlogodokhToo: {
    ner: 'Орон нутаг',
    daraalal: { garchig: 'Орон нутаг', khailtiinTailbar: 'Түгээгч хайх' },
  },
  ShuudBorluulaltiinToo: {
    ner: 'Шууд борлуулалт',
    daraalal: { garchig: 'Шууд борлуулалт', khailtiinTailbar: 'Хайх' },
  },
  BagtsBaraaBeldekhToo: {
    ner: 'Багц бараа бэлдэх',
    daraalal: { garchig: 'Багц бэлдэх', khailtiinTailbar: 'Багц хайх' },
  },
  BagtsBaraaGargakhToo: {
    ner: 'Шилжилт хөдөлгөөн гаргах',
    nemeltTailbar: '(Багц)',
    daraalal: { garchig: 'Шилжилт хөдөлгөөн гаргах (Багц)', khailtiinTailbar: 'Багц хайх' },
  },
  BagtsBaraaKhuleenAvakhToo: {
    ner: 'Шилжилт хөдөлгөөн авах',
    nemeltTailbar: '(Багц)',
    daraalal: { garchig: 'Шилжилт хөдөлгөөн авах (Багц)', khailtiinTailbar: 'Багц хайх' },
  },
  BagtsZadlakhKhuselt: {
    ner: 'Багц задлах хүсэлт',
    daraalal: { garchig: 'Багц задлах хүсэлт', khailtiinTailbar: 'Багц хайх' },
  },
  ShiljiltKhudulguunGargakh: {
    ner: 'Шилжилт хөдөлгөөн гаргах',
    daraalal: { garchig: 'Шилжилт хөдөлгөөн гаргах', khailtiinTailbar: 'Агуулах хайх' },
  },
  ShiljiltKhudulguunAvakh: {
    ner: 'Шилжилт хөдөлгөөн авах',
    daraalal: { garchig: 'Шилжилт хөдөлгөөн авах', khailtiinTailbar: 'Агуулах хайх' },
  },
  ZuruuAvakh: {
    ner: 'Зөрүү авах',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Зөрүү авах', khailtiinTailbar: 'Агуулах хайх' },
  },
  BagtsiinZakhialgiinZuruuAvakh: {
    ner: 'Зөрүү авах',
    nemeltTailbar: '(Багц)',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Зөрүү авах', khailtiinTailbar: 'Агуулах хайх' },
  },
  TugeegcheesAguulakh: {
    ner: 'Түгээгчээс агуулах',
    daraalal: { garchig: 'Түгээгчээс агуулах', khailtiinTailbar: 'Түгээгч хайх' },
  },
  TugeegcheesAguulakhSavlagaa: {
    ner: 'Түгээгчээс агуулах савлагаа',
    daraalal: { garchig: 'Түгээгчээс агуулах савлагаа', khailtiinTailbar: 'Түгээгч хайх' },
  },
  shKhariltsagchiinToo: {
    ner: 'Шинэ харилцагч',
    daraalal: { garchig: 'Шинэ харилцагч', khailtiinTailbar: 'Харилцагч хайх' },
  },
  zakhialgiinToo: {
    ner: 'Захиалгын борлуулалт',
    daraalal: {
      garchig: 'Захиалгын борлуулалт',
      khailtiinTailbar: 'Захиалга хайх',
      tovchTootoiGarchig: 'Батлах',
    },
  },
  mashiniiBorluulalt: {
    ner: 'Машины борлуулалт',
    daraalal: { garchig: 'Машины борлуулалт', khailtiinTailbar: 'Борлуулагч хайх' },
  },
  Butsaalt: {
    ner: 'Борлуулалтын буцаалт',
    daraalal: { garchig: 'Борлуулалтын буцаалт', khailtiinTailbar: 'Харилцагч хайх' },
  },
  ShuudBorluulaltShalguulakhToo: {
    ner: 'Шууд борлуулалт',
    nemeltTailbar: '(Дахин шалгах)',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Шууд борлуулалт шалгах', khailtiinTailbar: null },
  },
  khariltsagchiinTsegBatlakhToo: {
    ner: 'Харилцагчийн цэг батлах',
    daraalal: { garchig: 'Харилцагчийн цэг батлах', khailtiinTailbar: 'Харилцагч хайх' },
  },
  TugeegchiinAguulakhiinToo: {
    ner: 'Агуулахаас бараа авах',
    daraalal: { garchig: 'Агуулахаас бараа хүлээн авах', khailtiinTailbar: null },
  },
  KhurgeltiinBorluulaltAvakh: {
    ner: 'Хүргэлтийн борлуулалт авах',
    daraalal: { garchig: 'Хүргэлтийн борлуулалт авах', khailtiinTailbar: null },
  },
  KhurgeltiinBorluulaltUgukh: {
    ner: 'Хүргэлтийн борлуулалт өгөх',
    daraalal: { garchig: 'Хүргэлтийн борлуулалт өгөх', khailtiinTailbar: 'Харилцагч хайх' },
  },
  DakhinShalguulakhTugeegcheesAguulakhiinToo: {
    ner: 'Түгээгчээс агуулах',
    nemeltTailbar: '(Дахин шалгах)',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Дахин шалгуулах түгээгчээс агуулах', khailtiinTailbar: null },
  },
  ZuruuAvakhTugeegch: {
    ner: 'Зөрүү авах',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Зөрүү авах', khailtiinTailbar: 'Агуулах хайх' },
  },
  ShiljuuljUgukh: {
    ner: 'Түгээгчид өгөх',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Түгээгчид өгөх', khailtiinTailbar: null },
  },
  ShiljuuljAvakh: {
    ner: 'Түгээгчээс авах',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Түгээгчээс авах', khailtiinTailbar: null },
  },
  dakhinShalguulakhKhariltsagchiinToo: {
    ner: 'Шинэ харилцагчид',
    nemeltTailbar: '(Дахин шалгах)',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Дахин шалгуулах харилцагчид', khailtiinTailbar: null },
  },
  dakhinShalguulakhButsaaltiinToo: {
    ner: 'Борлуулалтын буцаалт',
    nemeltTailbar: '(Дахин шалгах)',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Дахин шалгуулах буцаалт', khailtiinTailbar: null },
  },
  TmsZBToo: { ner: 'Захиалгын борлуулалт' },
  TmsTBToo: {
    ner: 'Төлөвлөгөөт бус',
    nemeltTailbar: '(Захиалгын борлуулалт)',
    daraalal: {
      garchig: 'Төлөвлөгөөт бус',
      khailtiinTailbar: 'Харилцагч хайх',
      tovchTootoiGarchig: 'Хуваарилах',
    },
  },
  KhurgeltiinBorluulalt: {
    ner: 'Хүргэлтийн борлуулалт',
    daraalal: {
      garchig: 'Хүргэлтийн борлуулалт',
      khailtiinTailbar: 'Харилцагч хайх',
      tovchTootoiGarchig: 'Ачих',
    },
  },
  ButsaaltiinToo: {
    ner: 'Борлуулалтын буцаалт',
    daraalal: {
      garchig: 'Борлуулалтын буцаалт',
      khailtiinTailbar: 'Харилцагч хайх',
      tovchTootoiGarchig: 'Ачих',
    },
  },
  OronNutgiinToo: {
    ner: 'Орон нутаг',
    daraalal: { garchig: 'Орон нутаг', khailtiinTailbar: 'Борлуулагч хайх', tovchTootoiGarchig: 'Ачих' },
  },
  NyaravGargaaguiAchiltiinToo: { ner: 'Нярав батлаагүй ачилт' },
  ShiljuulekhKhariltsagchiinToo: { ner: 'Түгээгч солих хүсэлт' },
  KhoishluulakhKhariltsagchiinToo: { ner: 'Түгээгч хойшлуулах хүсэлт' },
  OronNutgiinKhurgelt: {
    ner: 'Орон нутгийн хүргэлт',
    daraalal: { garchig: 'Орон нутгийн хүргэлт', khailtiinTailbar: 'Агуулах хайх' },
  },
  OronNutgiinKhurgeltAvakh: {
    ner: 'Орон нутгийн хүргэлт авах',
    daraalal: { garchig: 'Орон нутгийн хүргэлт авах', khailtiinTailbar: 'Агуулах хайх' },
  },
  OronNutgiinKhurgeltGargakh: {
    ner: 'Орон нутгийн нярав аваагүй',
    daraalal: { garchig: 'Орон нутгийн нярав аваагүй', khailtiinTailbar: 'Агуулах хайх' },
  },
  DakhinShalguulakhMashiniiBorluulaltiinToo: {
    ner: 'Машины борлуулалт',
    nemeltTailbar: '(Дахин шалгах)',
    ankhaaruulsan: true,
    daraalal: { garchig: 'Дахин шалгах', khailtiinTailbar: '' },
  },
  UneZasakhButsaaltiinToo: {
    ner: 'Үнэ засах',
    daraalal: { garchig: 'Үнэ засах', khailtiinTailbar: 'Харилцагч хайх' },
  },
  ZeeliinKhuseltUusgekh: {
    ner: 'Зээлийн хүсэлт үүсгэх',
    daraalal: {
      garchig: 'Зээлийн хүсэлт үүсгэх',
      khailtiinTailbar: 'Гэрээ хайх',
      tovchTootoiGarchig: 'Батлах',
    },
  },
  KhuuZogsookh: {
    ner: 'Зээлийн хүү зогсоох',
    daraalal: {
      garchig: 'Зээлийн хүү зогсоох',
      khailtiinTailbar: 'Гэрээ хайх',
      tovchTootoiGarchig: 'Батлах',
    },
  },
  KhuuSergeekh: {
    ner: 'Зээлийн хүү сэргээх',
    daraalal: {
      garchig: 'Зээлийн хүү сэргээх',
      khailtiinTailbar: 'Гэрээ хайх',
      tovchTootoiGarchig: 'Батлах',
    },
  },
  KhuugiinZalruulga: {
    ner: 'Зээлийн хүүгийн залруулга',
    daraalal: {
      garchig: 'Зээлийн хүүгийн залруулга',
      khailtiinTailbar: 'Гэрээ хайх',
      tovchTootoiGarchig: 'Батлах',
    },
  },
  KhuugiinButsaalt: {
    ner: 'Зээлийн хүүгийн буцаалт',
    daraalal: {
      garchig: 'Зээлийн хүүгийн буцаалт',
      khailtiinTailbar: 'Гэрээ хайх',
      tovchTootoiGarchig: 'Батлах',
    },
  },
  ZeeliinGereeniiUurchlult: {
    ner: 'Зээлийн гэрээний өөрчлөлт',
    daraalal: {
      garchig: 'Зээлийн гэрээний өөрчлөлт',
      khailtiinTailbar: 'Гэрээ хайх',
      tovchTootoiGarchig: 'Батлах',
    },
  },
};

/** The dashboard gets whatever keys the server counts, so a text may be no code at all. */
const medeelelOlokh = (turuliinKhoch: string): TuruliinMedeelel | undefined =>
  Object.hasOwn(TURLUUD, turuliinKhoch) ? TURLUUD[turuliinKhoch as TuruliinKhoch] : undefined;

/**
 * The filled-in form of the tile part of a table row. Unlike TuruliinMedeelel it has no optional
 * fields: an absent second line arrives as an empty text, and the warning mark has become one of
 * two display states.
 */
export interface ShiidverlekhTovch {
  ner: string;
  nemeltTailbar: string;
  /**
   * Tied to the two constants instead of a general string, so a comparison with one of them is
   * checked by the compiler wherever those constants have literal types.
   */
  kharagdakhTuluv: typeof ENGIIN | typeof ANKHAARUULSAN;
}

/** The texts of a code's dashboard tile. */
export function turuliinKhochAngilakh(turuliinKhoch: string): ShiidverlekhTovch {
  // The result is undefined for a text that is not in the table, which is why each read below uses
  // optional chaining.
  const medeelel = medeelelOlokh(turuliinKhoch);
  // An unknown code gives a blank, ordinary tile rather than an error. For
  // 'BagtsiinZakhialgiinZuruuAvakh' the title is 'Зөрүү авах', the second line '(Багц)' and the
  // state ANKHAARUULSAN; for 'chuluu' the title is 'Чөлөө', the second line is empty and the state
  // is ENGIIN. A caller that wants to leave out unknown codes can tell them by the empty title,
  // since the titles in the table are all filled.
  return {
    ner: medeelel?.ner ?? '',
    nemeltTailbar: medeelel?.nemeltTailbar ?? '',
    kharagdakhTuluv: medeelel?.ankhaaruulsan ? ANKHAARUULSAN : ENGIIN,
  };
}

/** Title, search hint (null: no search bar) and bulk-button caption of a code's queue. */
export function turuliinKhochoorUtgaBeldekh(turuliinKhoch: string): {
  /**
   * Empty for an unknown code and also for a known one without a queue, such as 'TmsZBToo'; this
   * result does not tell the two apart.
   */
  garchig: string;
  /**
   * Test this against null and not for truthiness: DakhinShalguulakhMashiniiBorluulaltiinToo has
   * an empty hint, which still means that there is a search bar.
   */
  khailtiinTailbar: string | null;
  /**
   * An empty caption means that the queue has no bulk button text, as for 'chuluu'. Where there is
   * one it is 'Батлах', 'Хуваарилах' or 'Ачих'.
   */
  tovchTootoiGarchig: string;
} {
  // The order matters: the blanks come first and the queue's own fields overwrite them. Spreading
  // undefined adds nothing, so a code without a queue keeps the three blanks. 'chuluu' replaces
  // the title and the hint but leaves the caption empty, because its row has no such key. A null
  // hint does overwrite the blank, as the key is present; filling the gaps with ?? instead would
  // turn that null into an empty text and bring back a search bar that the queue should not have.
  return {
    garchig: '',
    khailtiinTailbar: '',
    tovchTootoiGarchig: '',
    ...medeelelOlokh(turuliinKhoch)?.daraalal,
  };
}
