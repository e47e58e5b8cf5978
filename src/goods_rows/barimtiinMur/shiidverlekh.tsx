import type { UurchilsunUne } from '#/goods_model/adilkhan';
import type { Baraa, BaraaniiTurul } from '#/goods_model/turul';
import { tuluvAvya } from '#/server_client/tuluv';
import { baraaniiTurluurIconBurduulekh_pro } from '../iconBurduulekh';
import {
  baraaniiTovchBurduulekh_aguulakhaasTug,
  baraaniiTovchBurduulekh_shiidverlekh,
} from '../khuuchinBurduulekh';
import type { BarimtiinMurProps } from '../turul';
import {
  barimtiinMuriinKharagdats,
  butsaaltEsekh,
  darjBolokhEsekh,
  engiinTsonkhEsekh,
  shiljuulekhEsekh,
} from './durem';
import { BarimtiinMuriinKhuree } from './khuree';
import { BusadZuraas, ShiljuulekhZuraas } from './zuraas';

export type ShiidverlekhUildel =
  BaraaniiTurul | 'shaltgaanuud' | 'negjUneUurchlukh' | 'khariltsagchiinZakhialgaZasakh' | null;

export interface ShiidverlekhMurProps {
  ugugdul: Baraa;
  /** Base64. */
  zurag: string | null;
  turuliinKhoch: string;
  undsenUildluud: {
    tsonkhNeekh: (uildel: ShiidverlekhUildel, baraa: Baraa) => void;
    /** New prices of returned goods; their lines keep the ones they came with. */
    unenuud: readonly UurchilsunUne[];
  } & Pick<BarimtiinMurProps['undsenUildluud'], 'barimt' | 'baraaniiShaltgaanuud'>;
}

/** A line of a document that waits for a decision; what is decided on it is written into the line itself. */
export function BaraaniiKharagdakhZagvar_ShiidverlekhBarimttaiKhariltsakh({
  ugugdul: baraa,
  zurag,
  turuliinKhoch,
  undsenUildluud: { tsonkhNeekh, barimt, unenuud, baraaniiShaltgaanuud },
}: ShiidverlekhMurProps) {
  const buleg = tuluvAvya().khandakhErkh?.buleg;
  const kharagdats = barimtiinMuriinKharagdats(
    { ugugdul: baraa, turuliinKhoch, undsenUildluud: { uurchlultteiBaraanuud: unenuud } },
    undefined,
    buleg,
  );
  const uildel = (ner: string) => tsonkhNeekh(ner as ShiidverlekhUildel, baraa);

  function tovchnuud() {
    if (butsaaltEsekh(turuliinKhoch)) return null;
    if (turuliinKhoch !== 'TugeegchiinAguulakhiinToo' && turuliinKhoch !== 'ShiljuuljUgukh')
      return baraaniiTovchBurduulekh_shiidverlekh(baraa, baraa, uildel);
    return buleg === 'Tugeegch' ? baraaniiTovchBurduulekh_aguulakhaasTug(baraa, baraa, uildel) : null;
  }
  function khairtsagDarakh() {
    const turul = baraa.fex_baraaniiTurul ?? null;
    if (turul !== 'baraa_engiin' || engiinTsonkhEsekh(turuliinKhoch, barimt?.barimtiinTurul))
      tsonkhNeekh(turul, baraa);
  }

  return (
    <BarimtiinMuriinKhuree
      ugugdul={baraa}
      turuliinKhoch={turuliinKhoch}
      zurag={zurag}
      kharagdats={kharagdats}
      darakh={darjBolokhEsekh(turuliinKhoch) ? khairtsagDarakh : undefined}
      uneDarakh={() => tsonkhNeekh('negjUneUurchlukh', baraa)}
      iconuud={kharagdats.iconEsekh && baraaniiTurluurIconBurduulekh_pro(baraa, turuliinKhoch)}
    >
      {shiljuulekhEsekh(turuliinKhoch) ? (
        <ShiljuulekhZuraas
          {...{ baraa, turuliinKhoch }}
          uurchlugdsun={undefined}
          tovchnuud={tovchnuud()}
          ankhniiToo={baraa.ankhniiGargasanToo}
          too={baraa.gargasanToo}
          darakh={() => tsonkhNeekh('shaltgaanuud', baraa)}
        />
      ) : (
        <BusadZuraas
          {...{ baraa, turuliinKhoch, barimt }}
          tovchnuud={tovchnuud()}
          shaltgaanuud={baraaniiShaltgaanuud}
        />
      )}
    </BarimtiinMuriinKhuree>
  );
}
