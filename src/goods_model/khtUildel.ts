import type { TsesniiNer } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';

/** A sales representative is at work on this operation. */
export function khtUildelEsekh(uildel: TsesniiNer): boolean {
  const { khandakhErkh, songogdsonTsesniiNer } = tuluvAvya();
  return khandakhErkh?.buleg === 'KhudaldaaniiTuluulugch' && songogdsonTsesniiNer === uildel;
}
