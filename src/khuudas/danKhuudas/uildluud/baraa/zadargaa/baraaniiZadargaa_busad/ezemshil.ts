/** What the visited customer holds of the goods, for a return. */
import { savlagaanuudiinNegj, tooNiilber } from '#/goods_model/too';
import type { Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import { khariltsagchiinButsaaltEsekh } from '#/goods_model/zadargaa/buleg';
import { savlagaaniiTsuvralEsekh } from './butetsUurchlukh';
import {
  murniiAdil,
  murOlokh,
  uurchlultUldeekh,
  type ZadargaaniiNukhtsul,
  type ZadargaaniiTuluv,
} from './durem';

/** What is asked about a customer's goods; null where the caller's list has the answer, or nobody holds any. */
export function khariltsagchaasAsuukhTurul(
  nukhtsul: ZadargaaniiNukhtsul,
): 'savlagaa' | 'tsuvral' | 'mushgult' | null {
  const { params, butets } = nukhtsul;
  if (!butets || !khariltsagchiinButsaaltEsekh() || murOlokh(params, params.uurchlultteiBaraanuud))
    return null;
  if (butets.talbar === 'savlagaanuud' || butets.dotor) return 'savlagaa';
  return butets.mur === 'tsuvral' ? 'tsuvral' : 'mushgult';
}

/** The screen after the visited customer's holdings have come: all of it goes back, but for serials to be chosen. */
export function khariltsagchiinUldegdelAvsan(
  nukhtsul: ZadargaaniiNukhtsul,
  odoo: ZadargaaniiTuluv,
  ezemshil: readonly UldegdliinMur[],
  umnukh: readonly UldegdliinMur[],
): ZadargaaniiTuluv {
  if (ezemshil.length === 0) return odoo;
  const murnuud = ezemshliinMurnuud(nukhtsul, odoo.savlagaanuud, ezemshil);
  const tooTsugluulakh = uurchlultUldeekh(murnuud, odoo.tooTsugluulakh, umnukh, murniiAdil(nukhtsul));
  return { ...odoo, tooTsugluulakh, jagsaalt: tooTsugluulakh };
}

/** The boxes that a customer holds of a package; null when there are none of it. */
function savlagaaniiToo(savlagaa: Savlagaa, ezemshil: readonly UldegdliinMur[]): number | null {
  const uuriin = ezemshil.filter((mur) => savlagaaniiTsuvralEsekh(savlagaa, mur));
  return uuriin.length > 0 ? tooNiilber(uuriin, (mur) => mur.too) : null;
}

function ezemshliinMurnuud(
  { params, butets }: ZadargaaniiNukhtsul,
  savlagaanuud: readonly Savlagaa[],
  ezemshil: readonly UldegdliinMur[],
): UldegdliinMur[] {
  if (butets?.mur === 'savlagaa')
    return savlagaanuud.flatMap((savlagaa) => {
      const too = savlagaaniiToo(savlagaa, ezemshil);
      return too === null ? [] : { ...savlagaa, too, uldegdel: too, bolomjitUldegdel: too };
    });
  if (butets?.dotor !== 'savlagaanuud')
    return ezemshil.map((mur) => ({
      ...mur,
      uldegdel: mur.too,
      bolomjitUldegdel: mur.too,
      too: params.ajillakhGorim === 'baraa_tsuvral' ? 0 : mur.too,
    }));

  const talbar = butets.mur === 'tsuvral' ? 'tsuvral' : 'duusakhOgnoo';
  const tulkhuuruud = [...new Set(ezemshil.map((mur) => mur[talbar] ?? null))];
  return tulkhuuruud.map((tulkhuur) => {
    const uuriin = ezemshil.filter((mur) => (mur[talbar] ?? null) === tulkhuur);
    const murniiSavlagaanuud = savlagaanuud.map((savlagaa) => ({
      ...savlagaa,
      too: savlagaaniiToo(savlagaa, uuriin) ?? 0,
    }));
    const too = savlagaanuudiinNegj(murniiSavlagaanuud);
    return {
      duusakhOgnoo: null,
      tsuvral: null,
      [talbar]: tulkhuur,
      savlagaaniiTsuvral: null,
      savlagaanuud: murniiSavlagaanuud,
      too,
      uldegdel: too,
      bolomjitUldegdel: too,
    };
  });
}
