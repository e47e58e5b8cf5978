/** The route of every screen. Routes also travel as values: `butsakhKhuudas`, `etsegKhuudas`, a menu row's `zam`. */
export const APPZAM = {
  EKHLEL: '/',
  NEVTREKH: '/ekhlel/nevtrekh',
  ERKHSHALGAKH: '/ekhlel/erkhShalgakh',
  KHOLBOKH_TOKHIRGOO: '/ekhlel/kholboltiinTokhirgoo',
  UNDSEN: '/undsen',
  UNDSENSHIIDVERLEKH: '/undsen/shiidverlekh',
  LOG: 'log',
  TUSGAI: 'tusgaiUildluud',
  DEMO: {
    Undsen: '/undsen_demo',
    Khariltsagch_Jagsaalt: '/danKhuudas/demo/zakhialgaAvakhKhariltsagchiinJagsaalt_demo',
    Baraa_Jagsaalt: '/danKhuudas/demo/baraaniiJagsaalt_demo',
    Burtgel_Khadgalakh: '/danKhuudas/demo/burtgelKhadgalakh_demo',
  },
  TOKHIRGOO: {
    NuutsUgSolikh: '/danKhuudas/tokhirgoo/nuutsUgSolikh',
    GariinUsegZurya: '/danKhuudas/tokhirgoo/gariinUsegZurya',
    GariinUsegTokhiruulakh: '/danKhuudas/tokhirgoo/gariinUsegTokhiruulakh',
  },
  UILDLUUD: {
    TugeegchiinNegtgel: '/danKhuudas/uildluud/tugeegchiinNegtgel/tugeegchiinNegtgel',
    AvlagaBaragduulaltiinMedee: '/danKhuudas/uildluud/avlagaBaragduulalt/avlagaBaragduulaltiinMedee',
    AvlagaBaragduulaltiinZadargaa:
      '/danKhuudas/uildluud/avlagaBaragduulalt/avlagaBaragduulaltiinMedeeZadargaa',
    BorluulaltBaraagaar: '/danKhuudas/uildluud/avlagaBaragduulalt/borluulaltBaraagaar',
    KhariltsagchiinMedeelel: '/danKhuudas/uildluud/khariltsagch/khariltsagchiinMedeelel',
    ShineKhariltsagch: '/danKhuudas/uildluud/khariltsagch/shineKhariltsagch',
    Marshrut: '/danKhuudas/uildluud/khariltsagch/marshrut',
    KhariltsagchiinJagsaalt: '/danKhuudas/uildluud/khariltsagch/khariltsagchiinJagsaalt_KHT_TUG',
    KhariltsagchiinTses: '/danKhuudas/uildluud/khariltsagch/khariltsagchiinTses',
    AmjiltguiZochlol: '/danKhuudas/uildluud/khariltsagch/amjiltguiZochlol',
    KhariltsagchiinBaraaniiTooKhemjeeUurchlukh:
      '/danKhuudas/uildluud/khariltsagch/khariltsagchiinBaraaniiTooKhemjeeUurchlukh',
    KhariltsagchiinTsegBatlakh: '/danKhuudas/uildluud/khariltsagch/khariltsagchiinTsegBatlakh',
    BorluulaltiinKhyanalt: '/danKhuudas/uildluud/khyanalt/borluulaltiinKhyanalt',
    TugeegchBorluulagchiinJagsaalt: '/danKhuudas/uildluud/khyanalt/tugeegchBorluulagchiinJagsaalt',
    Zaavarchilgaa: '/danKhuudas/uildluud/khabea/zaavarchilgaa',
    UndsenAlkham: '/danKhuudas/uildluud/alkham/undsenAlkham',
    BaraaniiJagsaalt: '/danKhuudas/uildluud/baraa/baraaniiJagsaalt',
    MiniiSags: '/danKhuudas/uildluud/baraa/miniiSags',
    BaraaniiAngilalBuleg: '/danKhuudas/uildluud/baraa/baraaniiAngilalBuleg',
    KhyamdarsanBaraa: '/danKhuudas/uildluud/baraa/khyamdarsanBaraa',
    UramshuulsanBaraa_nyarav: '/danKhuudas/uildluud/baraa/uramshuulsanBaraa_nyarav',
    UramshuulsanBaraa_tugeegch: '/danKhuudas/uildluud/baraa/uramshuulsanBaraa_tugeegch',
    UramshuulsanBaraa: '/danKhuudas/uildluud/baraa/uramshuulsanBaraa',
    UramshuulsanBaraaniiJagsaalt: '/danKhuudas/uildluud/baraa/uramshuulsanBaraaniiJagsaalt',
    ShalguulsanBaraaniiJagsaalt: '/danKhuudas/uildluud/baraa/shalguulsanBaraaniiJagsaalt',
    SanalBolgokhToondZuruuteiBaraandShaltgaanSongokh:
      '/danKhuudas/uildluud/baraa/sanalBolgokhToondZuruuteiBaraandShaltgaanSongokh',
    BaraaniiZadargaa_undsen: '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsen',
    BaraaniiZadargaa_undsenBaraandaaUtgatai:
      '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsenBaraandaaUtgatai',
    BaraaniiZadargaa_shaltgaantai: '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_shaltgaantai',
    BaraaniiZadargaa_busad: '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_busad',
    BaraaniiZadargaa_aguulakh: '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_aguulakh',
    BaraaniiZadargaa_duusakhKhugatsaaSavBaglaatai:
      '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_duusakhKhugatsaaSavBaglaatai',
    SongosonSavlagaagZadlakh: '/danKhuudas/uildluud/baraa/zadargaa/songosonSavlagaagZadlakh',
    SavBaglaaZadlajZadgaidShiljuulekh:
      '/danKhuudas/uildluud/baraa/zadargaa/savBaglaaZadlajZadgaidShiljuulekh',
    baraaniiZadargaa: '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa',
    BaraaniiKhusnegtenZadargaa: '/danKhuudas/uildluud/baraa/zadargaa/baraaniiKhusnegtenZadargaa',
    ShaltgaanSongokhTurul: '/danKhuudas/uildluud/baraa/shaltgaan/shaltgaanSongokhTurul',
    BaraandShaltgaanSongokh_turuluusKhamaarakh:
      '/danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh_turuluusKhamaarakh',
    BaraandShaltgaanSongokh: '/danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh',
    BaraaBagtslakhEkhlel: '/danKhuudas/uildluud/bagts/baraaBagtslakhEkhlel',
    BaraaBagtslakhKhadgalakh: '/danKhuudas/uildluud/bagts/baraaBagtslakhKhadgalakh',
    BagtsiinJagsaalt: '/danKhuudas/uildluud/bagts/bagtsiinJagsaalt',
    BagtsiinMedeelel: '/danKhuudas/uildluud/bagts/bagtsiinMedeelel',
    ShiidverlekhBarimtuud: '/danKhuudas/uildluud/shiidverlekhBarimtuud/shiidverlekhBarimtuud',
    MashiniiJagsaalt: '/danKhuudas/uildluud/shiidverlekhBarimtuud/mashiniiJagsaalt',
    KholbooJagsaalt: '/danKhuudas/uildluud/shiidverlekhBarimtuud/kholbooJagsaalt',
    BurtgelEkhlekh: '/danKhuudas/uildluud/burtgel/burtgelEkhlekh',
    BurtgelKhadgalakh: '/danKhuudas/uildluud/burtgel/burtgelKhadgalakh',
    ZakhialgiinDelgerengui_jagsaalttai: '/danKhuudas/uildluud/burtgel/zakhialgiinDelgerengui_jagsaalttai',
    ZakhialgiinDelgerengui: '/danKhuudas/uildluud/burtgel/zakhialgiinDelgerengui',
    KhariltsagchaarBaraaJagsaalt: '/danKhuudas/uildluud/burtgel/khariltsagchaarBaraaJagsaalt',
    ZakhialgiinJagsaalt: '/danKhuudas/uildluud/burtgel/zakhialgiinJagsaalt',
    ZakhialgiinBorluulalt_tms: '/danKhuudas/uildluud/burtgel/zakhialgiinBorluulalt_tms',
    MatritsSongokh: '/danKhuudas/uildluud/burtgel/matritsSongokh',
    ZadargaaTuluvluguunuud: '/danKhuudas/uildluud/tuluvluguu/zadargaaTuluvluguunuud',
    PDFUusgejKhevlekh: '/danKhuudas/uildluud/khevlekh/pdfUusgejKhevlekh',
    TukhuurumjSongoodKhevlekh: '/danKhuudas/uildluud/khevlekh/tukhuurumjSongoodKhevlekh',
    TukhuurumjiinJagsaalt: '/danKhuudas/uildluud/khevlekh/tukhuurumjiinJagsaalt',
    KhariltsagchidUgukhBarimtZagvarKharuulakh:
      '/danKhuudas/uildluud/khevlekh/khariltsagchidUgukhBarimtZagvarKharuulakh',
  },
  DUNDIIN: {
    EngiinJagsaalt: '/danKhuudas/dundiin/jagsaalt/baraaniiUldegdel',
    ZuragAvakh: '/danKhuudas/dundiin/camera/zuragAvakh',
    ZuragAvakh_Kit: '/danKhuudas/dundiin/camera/zuragAvakh_Kit',
    ZuragKharuulakh: '/danKhuudas/dundiin/camera/zuragKharuulakh',
  },
  QOD: {
    GereeniiMedeelel: '/danKhuudas/qod/geree/gereeKharakh',
  },
  MIP: {
    UildveriinMaster: '/danKhuudas/mip/uildverMaster',
    UldegdelKharakh: '/danKhuudas/mip/uldegdelKharakh',
    KHBB_Orlogodokh: '/danKhuudas/mip/khbbOrlogodokh',
    TEM_Orlogodokh: '/danKhuudas/mip/temOrlogodokh',
    TEM_KhuseltUusgekh: '/danKhuudas/mip/tem_khuseltUusgekh',
    GuitsetgelOruulakh: '/danKhuudas/mip/guitsetgelOruulakh',
    TEM_Zartsuulalt: '/danKhuudas/mip/tem_zartsuulalt',
    Ajilbar_Oruulakh: '/danKhuudas/mip/ajilbar_Oruulakh',
    Guitsetgel_Shiljuulekh: '/danKhuudas/mip/guitsetgel_Shiljuulekh',
  },
  Toollogo: {
    ToollogoKhuudas: '/danKhuudas/toollogo/toollogoKhiikh',
  },
} as const;

/**
 * Collects the strings at the ends of a nested table into one union. A string is its own result;
 * an object is first mapped to the results of its members and then indexed by all its keys, which
 * drops the keys and keeps the values. So `{ UNDSEN: '/undsen', QOD: { GereeniiMedeelel:
 * '/danKhuudas/qod/geree/gereeKharakh' } }` becomes `'/undsen' |
 * '/danKhuudas/qod/geree/gereeKharakh'`. It depends on the `as const` of the table: without it
 * each leaf would be a plain `string`, and the union would accept any text. A route added at any
 * depth joins the union by itself.
 */
type Navch<T> = T extends string ? T : { [K in keyof T]: Navch<T[K]> }[keyof T];

/** Any route of the table. */
export type AppZam = Navch<typeof APPZAM>;
