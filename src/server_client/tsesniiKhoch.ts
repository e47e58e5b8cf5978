/** The operations of the menu. The name, not the key, is what `songogdsonTsesniiNer` holds and the server is sent. */
export const tsesniiKhoch = {
  KHARILTSAGCHIIN_MEDEELEL: 'Харилцагчийн мэдээлэл',
  BARAA_AVAKH_KHUSELT: 'Бараа авах хүсэлт илгээх',
  KHANGAMJ_AVAKH_KHUSELT: 'Хангамж авах хүсэлт',
  SHUUD_BORLUULALT: 'Шууд борлуулалт',
  BUSAD_ORLOGO: 'Бусад орлого',
  BUSAD_ZARLAGA: 'Бусад зарлага',
  ZAKHIALGA_AVAKH: 'Захиалга авах',
  BUTSAALTIIN_KHUSELT: 'Буцаалтын хүсэлт авах',
  KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH: 'Харилцагчийн үлдэгдэл тоолох',
  AMJILTGUI_ZOCHLOL: 'Амжилтгүй зочлол',
  BUTSAALT_AVAKH: 'Буцаалт авах',
  ZAKHIALGA_KHURGEKH: 'Захиалга хүлээлгэн өгөх',
  BUTSAALT_SAVLAGAA: 'Сав баглааны буцаалт',
  BAGTS_ZAKHIALAKH: 'Багц захиалах',
  BAGTS_BARAANII_JAGSAALT: 'Багц барааны жагсаалт',
  KHUDULGUUN: 'Хөдөлгөөн',
  KHUDULGUUN_TUGEEGCH_AGUULAKH: 'Хөдөлгөөн_Түгээгчээс агуулах руу',
  BUTSAALT_AVAKH_AMTUG: 'Буцаалтын бараа авах',
  BORLUULALT_KHIIKH_AMTUG: 'Борлуулалт хийх',
} as const;

export type TsesniiNer = (typeof tsesniiKhoch)[keyof typeof tsesniiKhoch];

/** The title of an operation's screens: of a name in two parts the second one; the menu shows the first. */
export const uildliinGarchig = (ner: string): string => (ner.includes('_') ? ner.split('_')[1]! : ner);
