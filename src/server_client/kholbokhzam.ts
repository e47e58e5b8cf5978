/**
 * The server's paths, as the server defines them. A path that holds "/" goes behind the server address as
 * it is; a bare method name goes behind the segment "sbstg".
 */
export const KHOLBOKHZAM = {
  EKHBICHMEL: 'zmstg/fex/uebaudja',
  minutTutamdDokhioUgukh: 'zmstg/mskhabsh',
  JAGSAALT: {
    AJILTAN: {
      Khuselt: 'khns_aikhtja',
      AjiltnuudiinKhuseltiinJagsaalt: 'khns_khysshkhja',
    },
    KHARILTSAGCH: {
      KHT: 'zmstg/fex/nkhbkhja',
      TUG: 'zmstg/fex/ttkhbkhjaya',
      ShineerBurtgesen: 'zmstg/fex/sbgbkhja',
      ZakhialsanBaraaniiTooUurchlukh: 'zmstg/fex/ngtubzkhja',
      SavBaglaaniiButsaaltBarimtuud: 'zmstg/fex/tkhdbbukhsjaya',
    },
    BARAA: {
      Undsen: 'zmstg/fex/tnkhbjkha',
      Undsen_KHUDULGUUN_TUGEEGCH_AGUULAKH: 'bts_tugeegcheesAguulakhiinBaraaniiMedeelelAvya',
      Undsen_KHUDULGUUN_TUGEEGCH_AGUULAKH_SAVLAGAA: 'bts_tugeegcheesAguulakhSavlagaaniiMedeelelAvya',
      Undsen_KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH: 'bts_toollogiinBaraaniiMedeelelAvya',
      Undsen_BTSbaNYA_Khuselt: 'bts_oronNutgiinKhuseltiinBaraaniiMedeelelAvya',
      Undsen_AMTUG_KHUSELTbaButsaalt: 'bts_khuseltiinBaraaniiMedeelelAvya',
      Undsen_TUG_BaraaniiUldegdel: 'bts_tugeegchiinBaraaniiUldegdelAvya',
      Buleg: 'zmstg/fex/tnkhbbja',
      Angilal: 'zmstg/fex/tnkhbaja',
      BulegAngilal_KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH: 'bts_baraaniiBulegAnigilalAvya',
      KhyamdUramsh_Beldiye: 'zmstg/fex/tbkhbkhumabye',
      KhyamdUramsh: 'zmstg/fex/tbkhbkhumaya',
    },
    MASHIN: 'zmstg/fex/tmmbabmjaya',
    MASHIN_Shiljuulekh: 'zmstg/fex/tmmbmtshabma',
    AGUULAKH: {
      TUG: 'bts_tugeegcheesAguulakhiinBaraaniiAguulakhuudAvya',
      Bagtsiin: 'zmstg/fex/btsbuaanaya',
    },
    SHALTGAAN: {
      NYA: 'zmstg/fex/nshmjaya',
      TUG: 'zmstg/fex/tshmjaya',
      KHT_Butsaalt: 'zmstg/fex/bshmjaya',
      AmjiltguiZochlol: 'zmstg/fex/aguizlshaya',
      SanalBolgokh: 'zmstg/fex/sbshmjaya',
    },
    SHIIDVERLEKH: {
      BARIMT: {
        Bagts: 'zmstg/fex/tbogadbjpaya',
        ShiljiltKhudulguun: 'zmstg/fex/tashkhjpaya',
        TMS: 'zmstg/fex/tmuokhajaya',
        ZuruuAvakhTugeegch: 'bts_tugeegcheesAguulakhiinKhudulguuniiZuruunuudAvya',
      },
      BARAA: {
        MashiniiBorluulalt: 'bts_barimtiinZadargaaAvya',
        OronNutag: 'bts_oronNutagNyaravOrlogodokhZadargaaAvya',
        Butsaalt: 'zmstg/fex/tkhbutsbjpaya',
        TugeegcheesAguulakh: 'bts_tugeegcheesAguulakhiinKhudulguuniiZadargaaAvya',
        ZuruuAvakhTugeegch: 'bts_tugeegcheesAguulakhiinKhudulguuniiZuruuniiZadargaaAvya',
        Undsen: 'zmstg/fex/tabakhbbjpaya',
        TMS: 'zmstg/fex/smkhzjaya',
        TMS_TugeegcheesShiljuulekhKhariltsagchid: 'zmstg/fex/stkhzjaya',
        AguulakhaasAvakh: 'zmstg/fex/tabtkhbbjaya',
        KhurgeltiinBorluulaltAguulakhaasKhariltsagchAvakh: 'zmstg/fex/tabtkhbkhjaya',
        KhurgeltiinBorluulaltAguulakhaasKhariltsagchaasBaraaAvakh: 'zmstg/fex/tabtkhbkhbjaya',
        TugTugeegchruuUgukh: 'zmstg/fex/zshuubjaya',
      },
    },
    SAVBAGLAA: {
      Uldegdel_Tsuvraltai_KHT: 'zmstg/fex/utsbsumaya',
      Uldegdel: 'zmstg/fex/ubsumaya',
      MushgultUldegdel: 'zmstg/fex/ubmukhaya',
      MushgultUldegdel_TUG: 'zmstg/fex/ttkhbkhbmmaya',
      SavlagaaBolonBaraaniiTsuvraliinMedeelel: 'zmstg/fex/ubtsukhaya',
      BaraaniiSavlagaanuudiigTsuvraliinMedeelelteiEsekhiigShalgakh_TUG: 'zmstg/fex/ttkhbkhbstsma',
    },
    MUSHGULT: {
      Uldegdel: 'zmstg/fex/tbkhdkhuaya',
      Uldegdel_NYA: 'zmstg/fex/mubdjpaya',
    },
    TSUVRAL: {
      Uldegdel_NYA: 'zmstg/fex/tsubdjaya',
      Uldegdel_TUG: 'zmstg/fex/ttkhbkhbtsmaya',
      Uldegdel_Khar: 'zmstg/fex/tkhdbubtsjstkha',
    },
    DANS: {
      NekhemjlekhiinDansnuud: 'sku_nekhemjlekhiinDansnuudAvya',
    },
    KHYANALT: {
      Undsen: 'sku_tugeeltiinKhyanaltiinBarimtiinJagsaaltAvya',
      TUG_BorBaraagaar: 'zmstg/fex/tbbraya',
      KHT_BorBaraagaar: 'bts_khtbbjavya',
    },
  },
  BARIMT: {
    KHADGALAKH: {
      Undsen: 'zmstg/fex/khtzkhya',
      BTSbaNYA: 'zmstg/fex/shbtmkhaya',
      Khudulguun: 'zmstg/fex/nshkhshkhaya',
      BTSbaNYA_KHUSELT: 'bts_oronNutgiinBaraaAvakhKhuseltKhadgalya',
      TUGbaAMTUG: 'zmstg/fex/ttkhbkhbkhaya',
      TUGbaAMTUG_NUATUS: 'zmstg/fex/ttkhbkhbnuatusri',
      ButsaaltTUG: 'zmstg/fex/khabmkhaya',
      ButsaaltSavlgaaaTUG: 'zmstg/fex/khaukhshaya',
      ButsaaltKHT: 'zmstg/fex/bbmkhaya',
      AMTUG: {
        Khuselt: 'bts_tugeegchiinBaraaAvakhKhuseltKhadgalya',
        Butsaalt: 'bts_tugeegchiinButsaaltKhadgalya',
      },
      BusadOrlogoZarlaga: 'zmstg/fex/nbozkhaya',
      Khudulguun_TUG_Aguulakh: 'bts_tugeegcheesAguulakhiinKhudulguunKhadgalya',
      Khudulguun_TUG_Aguulakh_savlagaa: 'bts_tugeegcheesAguulakhSavlagaaKhadgalya',
      KhariltsagchiinUldegdelToolokh_TUG: 'bts_toollogiinBaraaniiMedeelelKhadgalya',
    },
    SHALGUULAKH: {
      Undsen: 'zmstg/fex/khtzshya',
      Butsaalt: 'zmstg/fex/bbumandtyo',
      UurchlultteiBaraa_TUG: 'zmstg/fex/ttkhbkhbshya',
      TugeegcheesAguulakh: 'bts_tugeegcheesAguulakhiinKhudulguunButsaaya',
    },
    MASHIND: {
      AchikhButsaalt: 'zmstg/fex/khbutsachoyo',
      Achikh: 'zmstg/fex/tmtbkhzachya',
      Achikh_ZakhialgiinBorluulagch: 'zmstg/fex/tmkhuzachya',
      Solikh: 'zmstg/fex/tmkhzashye',
      OronNutagtKhuvaarilakh: 'zmstg/fex/onkhshkhya',
    },
    BATLAKH: {
      Undsen: 'zmstg/fex/nyabarkhaya',
      OronNutag: 'bts_oronNutagOrlogodokhNyaravKhadgalya',
      MashiniiBorluulalt: 'bts_borluulaltiinManagerKhuseltShiidverlye',
      Butsaalt: 'zmstg/fex/tkhbutsbbaya',
      ButsaaltUneZasakh: 'zmstg/fex/uzbmkhaya',
      TugeegcheesAguulakh: 'bts_tugeegcheesAguulakhiinKhudulguunBatlaya',
      TugeegcheesAguulakhSavlagaa: 'bts_tugeegcheesAguulakhSavlagaaBatlaya',
      ZuruuAvakhTugeegch: 'bts_tugeegcheesAguulakhiinKhudulguuniiZuruuBatlaya',
      AguulakhaasTugeegchAvakh_OronNutagt: 'zmstg/fex/onkhbudkha',
      KhurgeltiinBorluulalt_AguulakhaasAvakh: 'zmstg/fex/khbztkhaya',
      KhurgeltiinBorluulalt_KhariltsagchidUgukh: 'zmstg/fex/khbztkhakhu',
    },
    ARKHIVLAKH: 'zmstg/fex/tmtbkhzarya',
    ACHIKH_TMS: 'zmstg/fex/sabnbtrshye',
    ACHIKH_TMS_NyaBatguiTsuts: 'zmstg/fex/satsbabye',
    SHILJUULEKH_TMS: 'zmstg/fex/tmnabnuarshye',
  },
  MEDEELEL: {
    AJILTAN: {
      anketiinMedeelel: 'khns_ama',
      ajiltniiKhyanaltTsagiinMedeelelAvya: 'khns_akhtsaya',
      khuseltiinTurluud: 'khns_khtja',
      eeljiinAmralt_bolomjitEkhlekhOgnooAvakh: 'khns_ejaabom',
      eeljiinAmralt_ekhlekhOgnoonoosAmrakhKhonogAvakh: 'khns_eakha',
      ajiltnuudiinKhuseltiinToo: 'khns_khyskhtay',
      ajiltnuudiinTsagiinMedeeniiToo: 'khns_khysatsmt',
    },
    KHARILTSAGCH: {
      AvlagaBaragduulaltiinMedee: {
        TUG: 'tln_tchkhuaya',
        KHT: 'tln_khtkhuaya',
        ZadargaaAvya: {
          TUG: 'tln_tchkhuzya',
          KHT: 'tln_khtkhuzya',
        },
      },
      DelgerenguiMedeelelAvakh: 'bts_khariltsagchiinMedeelelAvya',
      Undsen: 'zmstg/fex/bshshkhma',
      TsesniiMedeelel: {
        TUG: 'zmstg/fex/ttkhbkhzbbutstaya',
        KHT: 'zmstg/fex/tkhbutebkmaya',
      },
      ZochloliinToo: {
        TUG: 'zmstg/fex/ttkhkhtaya',
        KHT: 'zmstg/fex/nkhbkhta',
      },
    },
    BARAA: {
      UldegdelTatakh: 'zmstg/fex/tbuldmaya',
      KhariltsagchDeerBgaBaraaniiSanalBolgokhToo: 'bts_sanalBolgokhTooAvya',
      SongogdsonBaraaniiUrtugAvya: 'zmstg/fex/sbtuyeua',
    },
    BARIMT: {
      TolgoiMedeelelTMS: 'zmstg/fex/tmkhyemaya',
      TolgoiMedeelelTMS_Nya: 'zmstg/fex/tmkhyngbamaya',
      AMTUG_ButsaaltiinDun: 'bts_khariltsagchiinButsaaltiinDunAvya',
    },
    SHIIDVERLEKH: {
      Tuluvluguu: 'zmstg/fex/nkhbtbgea',
      Too: {
        NYA: 'zmstg/fex/nkhbbtaya',
        BTSbaKHT: 'zmstg/fex/bshkhtmt',
        TUGbaAMTUG: 'zmstg/fex/tkhbbtaya',
        TMS: 'zmstg/fex/tmshataya',
        QODZak: 'qod_zakhiraliinTooAvya',
      },
    },
    ALKHAM: {
      SanalAsuulga: 'bts_alkhamiinSanalAsuulgaAvya',
    },
    UNDSEN: {
      UuriinBaiguullaga: 'sls_utasnaasBaiguulagiinMedeelelAvya',
      KhevlekhTokhirgoo: 'bts_barimtKhevlekhTokhirgooAvya',
      SuuldKhevlesenBarimt: 'dmgtg/nuatus_barimtNukhujKhevleye',
    },
    KHYANALT: {
      TolgoiMedeelel: 'sku_tugeeltiinKhyanaltiinBarimtiinKhulDunAvya',
    },
    TOKHIRGOO: {
      OperatorTokhirgooKhiisenEsekh: 'zmstg/fex/zuilbosekh',
    },
  },
  UILDEL: {
    UNDSEN: {
      Nevtrekh: 'zmstg/snkhmshya',
      KholboltSalgakh: 'zmstg/snkhgya',
    },
    AJILTAN: {
      anketiinMedeelelKhadgalakh: 'khns_amkhya',
      registerShalgaya: 'khns_amregshya',
      khuseltIlgeekh: 'khns_akhkhya',
      ajiltniiKhuseltiigShiidverlekh: 'khns_khnkhshlekh',
    },
    KHARILTSAGCH: {
      AmjiltguiZochlolBolgokh: 'zmstg/fex/aguizlbuye',
      ShineerBurtgekh: 'zmstg/fex/sbkhmkhya',
      ShineerBurtgesengDakhinShalguulakh: 'zmstg/fex/shkhmkhbmsh',
      BiyelegdekhBolomjguiZakhialgaKhariltsagchidSanuulakh: 'zmstg/fex/bbguizs',
      DelgerenguiMedeelelZasakh: 'bts_khariltsagchiinTsegTokhiruulya',
      TsegguiKhariltsagchBatlakh: 'zmstg/fex/khgztsmbya',
      ShineKhariltsagchUstgakh: 'zmstg/fex/shkhmuya',
    },
    BARAA: {
      TUGAguulakhaasBaraaAvakh: 'zmstg/fex/tugbarkhaya',
      TUGTugeegchruuUgukh: 'zmstg/fex/zshgkhaya',
      TUGTugeegcheesAvakh: 'zmstg/fex/zshgkhulaya',
    },
    BARIMT: {
      TMS_TUGKhoishluulakhKhuseltTsutslakh: 'zmstg/fex/tizkhkhbuya',
    },
    BAGTS: {
      ZakhialakhKhuselt: 'zmstg/fex/btsbmkhaya',
      ZadlakhKhuselt: 'zmstg/fex/btsbzshkhaya',
    },
    KHEREGLEGCH: {
      IrtsBurtgekh: 'tbs_ajiltniiIrtsBurtgekh',
    },
    ALKHAM: {
      KHADGALAKH: 'bts_alkhamKhadgalya',
    },
    ZURAG: {
      Avakh: 'furtg/osukhbmt',
      Khadgalakh: 'furtg/osshbmkhya',
    },
  },
} as const;
