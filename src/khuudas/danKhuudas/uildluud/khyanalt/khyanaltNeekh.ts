import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';

/** The list of sales monitoring for one employee and a range of days. */
export interface KhyanaltiinJagsaaltiinNukhtsul {
  khuudasniiDugaar: number;
  khuudasniiKhemjee: number;
  turul: string;
  parameteruud: {
    /** The employee whose documents are listed. */
    khoch: string;
    ekhlekhOgnoo: string;
    duusakhOgnoo: string;
    /** The last action of the documents; "" for all. */
    suuldKhiigdsenUildel: string;
    /** Whose documents: "kht", "tugeegch", "borluulagch". */
    turul: string;
    barimtiinTurul: string;
    duriinKhailt: string;
  };
}

/** One prepared list under a title of its own. Screens that were opened from it hand it back on their return. */
export interface NukhtsluurUgugdulKharakh {
  jagsaaltAvakhNukhtsul: KhyanaltiinJagsaaltiinNukhtsul;
  garchig: string;
  /** Opened for a distributor's documents. */
  tugeegcheerNeekh: boolean;
  butsakhKhuudas?: string | null;
}

export interface BorluulaltiinKhyanaltParams {
  nukhtsluurUgugdulKharakh?: NukhtsluurUgugdulKharakh | null;
  /** A new one reloads the list. */
  sergeekh?: Date | number | null;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khyanalt/borluulaltiinKhyanalt': BorluulaltiinKhyanaltParams | undefined;
  }
}

export interface KhyanaltAsuult {
  khoch: string;
  barimtiinTurul: 'Borluulalt' | 'Butsaalt';
  duriinKhailt: string;
  turul?: 'kht' | 'tugeegch';
  suuldKhiigdsenUildel?: 'Khoishluulsan' | 'Amjiltgui' | 'BiyelegdekhBolomjgui' | 'tugeegchiinShiidverlekh';
  butsakhKhuudas?: string;
}

/** Opens sales monitoring on one prepared day, "YYYY-MM-DD". */
export function yavtsiinKhyanaltruuShiljikh(garchig: string, udur: string, asuult: KhyanaltAsuult): void {
  const { khoch, barimtiinTurul, duriinKhailt, turul, suuldKhiigdsenUildel, butsakhKhuudas } = asuult;
  neekh(APPZAM.UILDLUUD.BorluulaltiinKhyanalt, {
    nukhtsluurUgugdulKharakh: {
      jagsaaltAvakhNukhtsul: {
        khuudasniiDugaar: 0,
        khuudasniiKhemjee: 10000,
        turul: '',
        parameteruud: {
          khoch,
          ekhlekhOgnoo: `${udur} 00:00:00`,
          duusakhOgnoo: `${udur} 23:59:59`,
          suuldKhiigdsenUildel: suuldKhiigdsenUildel ?? '',
          turul: turul ?? 'kht',
          barimtiinTurul,
          duriinKhailt,
        },
      },
      garchig,
      tugeegcheerNeekh: turul === 'tugeegch',
      butsakhKhuudas,
    },
  });
}
