/** Ticked documents, and what is done with all of them at once. */
import type { TuruliinKhoch } from '#/goods_model/turul';
import { APPZAM } from '#/server_client/appzam';
import { amjilttaiEsekh, type Khariu } from '#/server_client/khariu';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { ognooText } from '#/server_client/ognoo';
import {
  borluulaltiinZakhialga_batlakh_bts,
  oronNutag_khuvaarilakh_tms,
  qodZakhiral_zeeliinKhuselt_batlakh,
} from '../barimtKhadgalakh';
import { tuluvluguutBusZakhialgiinUgugdul } from '../barimtTsutslakh';
import type { DaraaliinMur } from '../khairtsag/mur';
import type { KholbooJagsaaltParams } from '../kholbooJagsaalt';

export type SongogdsonBarimt = Pick<
  DaraaliinMur,
  | 'barimtiinKhoch'
  | 'ursgaliinTulkhuur'
  | 'khariltsagchiinKhoch'
  | 'khariltsagchiinNer'
  | 'achiltiinKhoch'
  | 'khurgegdekhOgnoo'
  | 'gereeniiKhoch'
  | 'ekhlekhOgnoo'
>;

/** Documents, loan contracts, or one loan contract at a time. */
export type SongoltiinTurul = 'barimt' | 'geree' | 'negGeree';

export const songogdsonEsekh = (
  songogdson: readonly SongogdsonBarimt[],
  mur: DaraaliinMur,
  turul: SongoltiinTurul,
): boolean => {
  const tulkhuur = turul === 'barimt' ? 'barimtiinKhoch' : 'gereeniiKhoch';
  return songogdson.some((neg) => neg[tulkhuur] === mur[tulkhuur]);
};

/** The selection after a tap on the check box of a row: a new list, in the order of the ticks. */
export function checklekh(
  songogdson: readonly SongogdsonBarimt[],
  mur: DaraaliinMur,
  turul: SongoltiinTurul,
): SongogdsonBarimt[] {
  if (songogdsonEsekh(songogdson, mur, turul))
    return songogdson.filter((neg) => !songogdsonEsekh([neg], mur, turul));
  if (turul !== 'barimt') {
    const { gereeniiKhoch, ekhlekhOgnoo } = mur;
    return [...(turul === 'geree' ? songogdson : []), { gereeniiKhoch, ekhlekhOgnoo }];
  }
  const { barimtiinKhoch, ursgaliinTulkhuur, achiltiinKhoch, khurgegdekhOgnoo } = mur;
  const shine = {
    barimtiinKhoch,
    ursgaliinTulkhuur,
    khariltsagchiinKhoch: mur.khoch ?? mur.khariltsagchiinKhoch,
    khariltsagchiinNer: mur.ner ?? mur.khariltsagchiinNer,
    achiltiinKhoch,
    khurgegdekhOgnoo,
  };
  return [...songogdson, shine];
}

interface Daraalal {
  turuliinKhoch: TuruliinKhoch;
  khuudasSergeekh: () => void;
  setSongogdson: (songogdson: SongogdsonBarimt[]) => void;
}
export type BugdiinUildel = (songogdson: readonly SongogdsonBarimt[], daraalal: Daraalal) => void;

const khariuAvakh = (daraalal: Daraalal) => (khariu: Khariu) => {
  if (amjilttaiEsekh(khariu)) daraalal.khuudasSergeekh();
};
const barimtiinKhochuud = (songogdson: readonly SongogdsonBarimt[]) =>
  songogdson.map(({ barimtiinKhoch }) => barimtiinKhoch ?? '');

export const zakhialgaBatlakh: BugdiinUildel = (songogdson, daraalal) => {
  borluulaltiinZakhialga_batlakh_bts(
    tuluvluguutBusZakhialgiinUgugdul(songogdson),
    khariuAvakh(daraalal),
    daraalal.setSongogdson,
  );
};

export const oronNutagKhuvaarilakh: BugdiinUildel = (songogdson, daraalal) => {
  const params: KholbooJagsaaltParams = {
    barimtiinKhochuud: barimtiinKhochuud(songogdson),
    kholbooJagsaaltKhariu: (khuvaarilalt) =>
      oronNutag_khuvaarilakh_tms(khuvaarilalt, khariuAvakh(daraalal), daraalal.setSongogdson),
  };
  utgaarIrsenZamiigNeekh(APPZAM.UILDLUUD.KholbooJagsaalt, params);
};

/** The vehicle list asks its own question. */
export const mashinduudadAchikh: BugdiinUildel = (songogdson, { turuliinKhoch }) =>
  utgaarIrsenZamiigNeekh(APPZAM.UILDLUUD.MashiniiJagsaalt, {
    ajillakhGorim: 'mashindAchikh',
    olonBarimtuud: true,
    olonUtga: barimtiinKhochuud(songogdson).map((khoch) => ({ barimtiinKhochuud: [khoch] })),
    khargalzakhMedeelel: structuredClone(songogdson),
    ...(turuliinKhoch === 'KhurgeltiinBorluulalt' && { turuliinKhoch }),
  });

export const zeelBatlakh: BugdiinUildel = (songogdson, daraalal) => {
  const { turuliinKhoch } = daraalal;
  // A changed contract holds from its own first day.
  const ekhlekhOgnoo = turuliinKhoch === 'ZeeliinGereeniiUurchlult' && songogdson[0]?.ekhlekhOgnoo;
  qodZakhiral_zeeliinKhuselt_batlakh(
    {
      jagsaalt: songogdson.map(({ gereeniiKhoch }) => gereeniiKhoch ?? ''),
      barimtiinTurul: turuliinKhoch,
      barimtiinOgnoo: `${ekhlekhOgnoo ? ekhlekhOgnoo.slice(0, 10) : ognooText()} 00:00:00`,
    },
    khariuAvakh(daraalal),
    daraalal.setSongogdson,
  );
};
