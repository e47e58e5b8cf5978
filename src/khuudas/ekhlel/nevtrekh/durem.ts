import type { BiometrTurul } from '#/platform/biometr';
import { APPZAM } from '#/server_client/appzam';
import type { Buleg, KhandakhErkh, KhandakhMedeelel } from '#/server_client/turul';
import type { ZuragNer } from '#/zurag/icon';

/** The accepted role groups, with the screen each lands on. */
export const BUUKH_ZAMUUD: Record<Buleg, string> = {
  TugeeltiinManager: APPZAM.UNDSEN,
  BorluulaltiinManager: APPZAM.UNDSEN,
  Tugeegch: APPZAM.UNDSEN,
  AmbaariinTugeegch: APPZAM.UNDSEN,
  KhudaldaaniiTuluulugch: APPZAM.UNDSEN,
  AguulakhiinNyarav: APPZAM.UNDSEN,
  Master: APPZAM.MIP.UildveriinMaster,
  OronNutgiinNyarav: APPZAM.UNDSEN,
  OronNutgiinKHT: APPZAM.UNDSEN,
  KhuniiNuutsiinManager: APPZAM.UNDSEN,
  QODZakhiral: APPZAM.UNDSEN,
  AguulakhiinToologch: APPZAM.Toollogo.ToollogoKhuudas,
  ZakhialgiinBorluulagch: APPZAM.UNDSEN,
};

export const KHULEEN_AVAKH_BULGUUD = Object.keys(BUUKH_ZAMUUD) as Buleg[];

/** The rights of the demo, which no server gives. */
export function demoErkh(ner: string): KhandakhErkh {
  return {
    aguulakhuud: [],
    ajiltniiKhoch: ner,
    ajiltniiNer: ner,
    aldaa: '',
    buleg: 'KhudaldaaniiTuluulugch',
    salbariinKhoch: '001',
  };
}

export function khandakhTokhirgootoiEsekh(tokhirgoo: KhandakhMedeelel | null): boolean {
  return !!tokhirgoo?.khandakhKhayag && !!tokhirgoo.baiguullaga;
}

/** Words and picture for what the phone recognises first. */
export function biometriinKharagdats([turul]: BiometrTurul[]): { ug: string; zurag: ZuragNer } {
  if (turul === 'khuruu') return { ug: 'хуруу', zurag: 'khuruu' };
  return { ug: turul === 'nuur' ? 'нүүр' : '', zurag: 'nuur' };
}
