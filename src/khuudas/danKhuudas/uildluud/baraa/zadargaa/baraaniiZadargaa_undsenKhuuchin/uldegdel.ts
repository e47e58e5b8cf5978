/** The breakdown of a document line with the balances of its packages, lots and serials. */
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import {
  mushgultiinUldegdelAvya_nyarav,
  tsuvralUldegdelAvya_nyarav,
} from '#/goods_model/mushgultTsuvraliinUldegdel';
import {
  nyarav_shiidverlekh_DKH_SB_avakhUgugdulBeldekh,
  savlagaaniiTsuvraluudiigBeldekh,
} from '#/goods_model/savlagaaniiTsuvral';
import {
  savBaglaaniiMushgultiinUldegdelAvya_nyarav,
  savBaglaaniiTsuvraliinUldegdelAvya_nyarav,
  savBaglaaniiUldegdelAvya_tsuvralNemekh,
} from '#/goods_model/savlagaaniiUldegdel';
import { negEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa, BaraaniiTurul, UldegdliinMur } from '#/goods_model/turul';
import { savlagaanuudErembelekh } from '#/goods_model/zadargaa/savlagaanuud';
import { nyaravEsekh } from '#/goods_model/zadargaa/uldegdel';
import {
  baraanaasZadargaagAvya,
  dotorTalbar,
  murAdilAvya,
  type Nukhtsul,
} from '../baraaniiZadargaa_undsen/durem';

/**
 * Tied to the second parameter of the request builder, so the document type follows whatever that
 * function needs.
 */
export type Barimt = Parameters<typeof nyarav_shiidverlekh_DKH_SB_avakhUgugdulBeldekh>[1] & {
  barimtiinTurul?: string | null;
  salbariinKhoch?: string | null;
};

/**
 * The modes in which the request also asks for other packages, provided that nyaravEsekh() holds
 * as well.
 */
const BUSAD_SAVLAGAATAI = ['baraa_savBaglaa', 'baraa_duusakhOgnoo_savBaglaa'];

/** What comes in is limited by what was sent. */
const avakhTootoi = (murnuud: UldegdliinMur[]): UldegdliinMur[] =>
  murnuud.map((mur) => ({
    ...mur,
    avakhToo: mur.avakhToo ?? mur.zakhialsanToo ?? mur.too,
    ...(mur.mushgultuud && { mushgultuud: avakhTootoi(mur.mushgultuud) }),
    ...(mur.tsuvraluud && { tsuvraluud: avakhTootoi(mur.tsuvraluud) }),
  }));

/** The rows; null when a request has failed. */
export async function uldegdelteiMurnuudAvya(
  nukhtsul: Nukhtsul,
  barimt: Barimt,
): Promise<UldegdliinMur[] | null> {
  const { talbaruud, turuliinKhoch, ajillakhGorim, zadargaaniiTalbar } = nukhtsul;
  // No request is made here. The limit of a row is the first value present among avakhToo,
  // zakhialsanToo and too, and a 0 counts as present: with avakhToo 0 and too 5 the limit is 0.
  // The same goes for the lots and serials below it.
  if (talbaruud.avakhEsekh) return avakhTootoi(baraanaasZadargaagAvya(nukhtsul));
  // The lines of documents that are held to the stock come with their breakdown.
  if (!zadargaaniiTalbar || talbaruud.uldegdelShalgakhEsekh) return baraanaasZadargaagAvya(nukhtsul);

  // Merging the balances writes into the packages of the line.
  const baraa = structuredClone(nukhtsul.baraa);
  const asuult = nyarav_shiidverlekh_DKH_SB_avakhUgugdulBeldekh(turuliinKhoch, barimt);
  if (zadargaaniiTalbar === 'tsuvraluud')
    return tsuvralUldegdelAvya_nyarav(baraa, asuult.aguulakhiinKhoch, turuliinKhoch);
  if (zadargaaniiTalbar === 'mushgultuud') {
    // The rows arrive through the callback and not as a return value. If it is not called, null
    // remains, which the caller treats as a failed request.
    let mushgultuud: UldegdliinMur[] | null = null;
    await mushgultiinUldegdelAvya_nyarav(
      baraa,
      asuult.aguulakhiinKhoch,
      (irsen) => {
        mushgultuud = irsen;
      },
      null,
      null,
      null,
      turuliinKhoch,
    );
    return mushgultuud;
  }
  const savlagaanuud = await savBaglaaniiUldegdelAvya_tsuvralNemekh({
    ...asuult,
    songogdsonBaraa: baraa,
    baraaniiTurul: ajillakhGorim as BaraaniiTurul,
    ekhlekhDuusakhtai: baraa,
    turuliinKhoch,
    busadSavlagaanuudiigAvakhEsekh: BUSAD_SAVLAGAATAI.includes(ajillakhGorim ?? '') && nyaravEsekh() ? 1 : 0,
  });
  if (!savlagaanuud) return null;
  // The packages are completed in parallel, and Promise.all keeps their sorted order whichever
  // answer comes first.
  const murnuud = await Promise.all(
    savlagaanuudErembelekh(savlagaanuud).map((uldegdeltei) => {
      const savlagaa = zakhialsanTootoi(nukhtsul, uldegdeltei);
      // Lots or serials are fetched only for packages with a planned quantity above 0, which saves
      // a request for the rest. In the mode baraa_savBaglaa the package must also be marked as
      // having serials. Other packages go into the list without an inner breakdown.
      return tooBolgokh(savlagaa[talbaruud.tuluvlusun]) > 0 &&
        (ajillakhGorim !== 'baraa_savBaglaa' || negEsekh(savlagaa.tsuvraltaiEsekh))
        ? dotorkhUldegdelAvya(nukhtsul, barimt, baraa, savlagaa)
        : savlagaa;
    }),
  );
  // One failed package makes the whole result null, so a partly loaded breakdown is not presented
  // as complete.
  return murnuud.every((mur) => mur !== null) ? murnuud : null;
}

/** What was ordered of a package is for the line to tell, where it has the package. */
function zakhialsanTootoi({ baraa }: Nukhtsul, uldegdeltei: UldegdliinMur): UldegdliinMur {
  const savlagaa = baraa.savlagaanuud?.find((each) => findIndexNukhtsul_savBaglaa(each, uldegdeltei));
  if (!savlagaa) return uldegdeltei;
  const { too, gargakhToo, zakhialsanToo } = savlagaa;
  // The balance stays the fetched one, while these three fields come from the line even when they
  // are undefined there; a fetched count does not survive beside them.
  return { ...uldegdeltei, too, gargakhToo, zakhialsanToo };
}

/** A package with the lots or serials under it. */
async function dotorkhUldegdelAvya(
  nukhtsul: Nukhtsul,
  barimt: Barimt,
  baraa: Baraa,
  savlagaa: UldegdliinMur,
): Promise<UldegdliinMur | null> {
  const { turuliinKhoch, ajillakhGorim } = nukhtsul;
  const { achiltiinKhoch, aguulakhiinKhoch } = nyarav_shiidverlekh_DKH_SB_avakhUgugdulBeldekh(
    turuliinKhoch,
    barimt,
  );
  // The mode decides what lies under a package: serials are returned by their request, whereas
  // lots are collected through an array further down.
  if (dotorTalbar(nukhtsul) === 'tsuvraluud') {
    const gorim = ajillakhGorim as BaraaniiTurul;
    const tsuvraluud = await savBaglaaniiTsuvraliinUldegdelAvya_nyarav(
      baraa,
      achiltiinKhoch,
      barimt.salbariinKhoch,
      aguulakhiinKhoch,
      savlagaa,
      turuliinKhoch,
      gorim,
    );
    // A missing answer is passed on as it is and fails the whole load. An empty list is truthy, so
    // it is kept as a package without serials.
    return (
      tsuvraluud && {
        ...savlagaa,
        tsuvraluud: savlagaaniiTsuvraluudiigBeldekh(tsuvraluud, savlagaa, gorim),
      }
    );
  }
  // Handed to the request as the place for its result and read once the call has finished. With no
  // screen state to update, the setter does nothing.
  const irsen: UldegdliinMur[] = [];
  await savBaglaaniiMushgultiinUldegdelAvya_nyarav({
    songogdsonBaraa: baraa,
    aguulakhiinKhoch,
    achiltiinKhoch,
    savlagaa,
    savlagaanuud: [savlagaa],
    uldegdelteiMedeelel: irsen,
    setuldegdelteiMedeelel: () => {},
  });
  // Only one package was asked for, so its lots can only be in the first entry. No entry at all
  // counts as a failure.
  return irsen[0] ? { ...savlagaa, mushgultuud: irsen[0].mushgultuud } : null;
}

type Jagsaalt = readonly UldegdliinMur[] | null | undefined;

/** The rows with what the caller's line holds of them already. */
export function oruulsanTootoi(
  nukhtsul: Nukhtsul,
  murnuud: readonly UldegdliinMur[],
  oruulsan: Jagsaalt,
): UldegdliinMur[] {
  const dotor = dotorTalbar(nukhtsul);
  // Merges one level and calls itself for the level below. The way of matching is a parameter
  // because packages are compared differently from the lots and serials inside them.
  const negtgekh = (
    uldegdeltei: Jagsaalt,
    bichsen: Jagsaalt,
    adil: (a: UldegdliinMur, b: UldegdliinMur) => boolean,
  ): UldegdliinMur[] => [
    ...(uldegdeltei ?? []).map((mur): UldegdliinMur => {
      // The count comes from the line alone. A fetched row with a count of 4 gets 3 if the line
      // says 3, and 0 if the line does not have the row. Reasons and opened quantities are copied
      // only when there is a match, so that a missing one does not overwrite the row's own values
      // with undefined.
      const odoo = bichsen?.find((each) => adil(each, mur));
      return {
        ...mur,
        too: odoo?.too ?? 0,
        ...(odoo && {
          shaltgaanuud: odoo.shaltgaanuud,
          zadgaidShiljuulsenToo: odoo.zadgaidShiljuulsenToo,
          uldegdeldNemekhToo: odoo.uldegdeldNemekhToo,
        }),
        ...(mur[dotor] && { [dotor]: negtgekh(mur[dotor], odoo?.[dotor], murAdilAvya(nukhtsul)) }),
      };
    }),
    // What has sold out since stays in the line.
    ...(bichsen ?? []).filter((mur) => !uldegdeltei?.some((each) => adil(each, mur))),
  ];
  // The top rows are packages only in this case; otherwise they are lots or serials themselves and
  // are matched as such.
  const savlagaaEsekh = nukhtsul.zadargaaniiTalbar === 'savlagaanuud';
  return negtgekh(murnuud, oruulsan, savlagaaEsekh ? findIndexNukhtsul_savBaglaa : murAdilAvya(nukhtsul));
}
