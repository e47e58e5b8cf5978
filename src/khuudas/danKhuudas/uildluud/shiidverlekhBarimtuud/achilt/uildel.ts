/** What is done with loadings: asked, sent, and done only when the server says so. */
import { asuuya } from '#/platform/sanuulga';
import { amjilttaiEsekh, uildelKhiiye } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { khashilttai } from '#/server_client/text';
import type { AchiltMedeelel } from './achilt';

const { BARIMT, UILDEL } = KHOLBOKHZAM;

/** True when the server has done it. A refusal and "sergeekh" leave the screen as it is. */
export const achiltiinUildelKhiiye = async (zam: string, ugugdul: unknown): Promise<boolean> =>
  amjilttaiEsekh(await uildelKhiiye(zam, ugugdul, { khiigdsen: amjilttaiEsekh }));

export const asuujKhiiye = async (asuult: string, uildel: () => Promise<boolean>): Promise<boolean> =>
  (await asuuya('Анхаар', asuult)) && uildel();

/** The loadings go to the storekeeper, each with its driver. */
export const achiltBolgokh = (achiltuud: readonly AchiltMedeelel[]): Promise<boolean> =>
  achiltiinUildelKhiiye(BARIMT.ACHIKH_TMS, achiltuud);

/** Takes loadings back that the storekeeper has not approved. */
export const nyaBatlaaguigTsutslaya = (
  achiltuud: readonly (AchiltMedeelel & { shaltgaan: string })[],
): Promise<boolean> => achiltiinUildelKhiiye(BARIMT.ACHIKH_TMS_NyaBatguiTsuts, achiltuud);

/** A request to postpone goes back to its distributor, for some customers or as a whole. */
export const tugeegchiinKhoishluulakhKhuseltButsaakh = (
  { tugeegchiinKhoch }: AchiltMedeelel,
  khariltsagchid: readonly { khariltsagchiinKhoch?: string | null }[] = [],
): Promise<boolean> =>
  achiltiinUildelKhiiye(UILDEL.BARIMT.TMS_TUGKhoishluulakhKhuseltTsutslakh, {
    tugeegchiinKhoch,
    ...(khariltsagchid.length > 0 && {
      khariltsagchid: khariltsagchid
        .map(({ khariltsagchiinKhoch }) => khashilttai(khariltsagchiinKhoch))
        .join(','),
    }),
  });
