/** The visited customer as a document names him: empty texts without one. */
import { tuluvAvya } from '#/server_client/tuluv';
import type { Esekh } from '#/server_client/turul';

export function khariltsagchiinTalbaruud() {
  const khariltsagch = tuluvAvya().zochilsonKhariltsagch;
  return {
    khariltsagchiinKhoch: khariltsagch?.Khoch ?? '',
    khariltsagchiinNer: khariltsagch?.Ner ?? '',
    khariltsagchiinBulgiinKhoch: khariltsagch?.KhariltsagchiinBulgiinKhoch ?? '',
    khariltsagchiinSuvgiinKhoch: khariltsagch?.KhariltsagchiinSuvgiinKhoch ?? '',
  };
}

/** With what decides about his VAT. */
export function nuattaiKhariltsagchiinTalbaruud() {
  const khariltsagch = tuluvAvya().zochilsonKhariltsagch;
  return {
    ...khariltsagchiinTalbaruud(),
    nuatTulugchEsekh: (khariltsagch?.NuatTulugchEsekh ?? '') as Esekh | '',
    nuatuusChuluulugdsunEsekh: (khariltsagch?.NuatuusChuluulugdsunEsekh ?? '') as Esekh | '',
  };
}
