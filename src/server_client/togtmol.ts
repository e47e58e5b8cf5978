import type { TextStyle, ViewStyle } from 'react-native';

/** The build's version strings: the server checks the first before a login and reads the second in it. */
export const systemiinKhuvilbar = '7.7.241107';
export const tugeegchiinKhuvilbar = '7.7.241217';

export const khatuuSongolt = {
  sonorduulga: {
    turul: { ANKHAARUULGA: 'ankhaaruulga', ALDAA: 'aldaa', AMJILLTAI: 'amjilttai', MEDEELEL: 'medeelel' },
    /** In ms. */
    khugatsaa: { KHURDAN: 3000, KHEVIIN: 5000, UDAAN: 10000 },
  },
  /** Display states of a dashboard tile. */
  shiidverlekhTovchniiTurul: { ENGIIN: 'engiin', ANKHAARUULSAN: 'ankhaaruulsan' },
} as const;

/** Templates of new rows. Take a deep copy; the templates themselves never change. */
export const khatuuUgugdul = {
  tsuvral: {
    duusakhOgnoo: null,
    tsuvral: '',
    too: 0,
    shineMur: true,
    savlagaaniiKhoch: null,
    savlagaaniiTsuvral: null,
  },
  savBaglaa: {
    shineMur_zadgai: {
      khoch: 'Zadgai',
      ner: 'Задгай',
      khairtsganDakhiToo: 1,
      too: 0,
      uldegdelKhutlukhEsekh: 1,
      bolomjitUldegdel: 0,
    },
    shineMur_zadgai_nyarav: {
      bolomjitUldegdel: 0,
      khairtsganDakhiToo: 1,
      khoch: 'Zadgai',
      mushgultuud: null,
      ner: 'Задгай',
      shaltgaanuud: null,
      too: 0,
      zadgaidShiljuulsenToo: 0,
      uldegdelKhutlukhEsekh: 1,
      tsuvraltaiEsekh: 0,
    },
    shineMur_zadgai_tugeegch: {
      gargakhToo: 0,
      gargasanToo: 0,
      khoch: 'Zadgai',
      ner: 'Задгай',
      khairtsganDakhiToo: 1,
      nuurniiUramshuulliinToo: 0,
      nuurniiZakhialgiinToo: 0,
      uramshuulliinToo: 0,
      uurchlugdsunUramshuulliinToo: 0,
      uurchlugdsunZakhialgiinToo: 0,
      zakhialsanToo: 0,
      uldegdelKhutlukhEsekh: 1,
    },
  },
};

export const khevShinj = {
  undsenUngu: '#ff8826',
  undsenTsagaanUngu: '#fcfcfc',
  undsenTsenkherUngu: '#027aff',
  khuudas: { flex: 1, paddingBottom: 15 } satisfies ViewStyle,
  suuder: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.2,
    shadowRadius: 6.27,
    elevation: 10,
  } satisfies ViewStyle,
  fontFamily: 'monospace' satisfies TextStyle['fontFamily'],
  gollokh: { alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
} as const;
