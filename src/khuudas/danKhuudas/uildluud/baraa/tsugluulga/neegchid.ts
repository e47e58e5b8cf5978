/** The openers that goods rows call. By its action and the operation each finds the window or screen. */

import { Keyboard } from 'react-native';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import { khtUildelEsekh } from '#/goods_model/khtUildel';
import {
  baraandShaltgaanSongokhBeldets,
  baraandShaltgaanSongokhBeldets_sanalBolgokh,
} from '#/goods_model/khuudasNeekh';
import {
  baraaniiDuusakhOgnooAvya_resolve,
  baraaniiTsuvralAvya_resolve,
} from '#/goods_model/tugeegchiinUldegdel';
import type { Baraa } from '#/goods_model/turul';
import type { KhuvaarilakhMur } from '#/goods_rows/khuvaarilakhTsonkh/durem';
import type { BaraaniiMuriinUildluud, MuriinUildel, TsonkhNeegch } from '#/goods_rows/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { gorimAvya, tooOruulakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { khatuuSongolt } from '#/server_client/togtmol';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { murOlokh } from './shaltgaan';
import type { TsugluulgiinUildel } from './tsugluulga';
import { vanBaraaniiTurul, vanTsonkh } from './vanBorluulalt';

const { UILDLUUD } = APPZAM;
const khuudasAchaallakh = new KhuudasAchaallakhUilchilgee();

const OLDSONGUI = {
  tsuvral: 'Цувралын мэдээлэл олдсонгүй!',
  duusakhOgnoo: 'Дуусах огнооны мэдээлэл олдсонгүй!',
};

type Neegchid = Pick<
  BaraaniiMuriinUildluud,
  'tsonkhNeekh' | 'tsonkhNeekh_agny' | 'tsonkhNeekh_agny_bts' | 'tsonkhNeekh_aguulakh'
>;

/**
 * The openers read the store and `tokhirgoo()` when a tap comes, not when they are built, so rows
 * can keep them while the page's settings and lines change.
 */
export function neegchidUusgekh(tsugluulga: TsugluulgiinUildel): Neegchid {
  const { tuluv, tokhirgoo, setTsugluulsanBaraa } = tsugluulga;

  /** Rows ask the server before they call: the second of two quick taps may come behind an open window. */
  function tsonkhNeelttei(): boolean {
    const odoo = tuluv.getState();
    const tsonkhnuud = [
      odoo.showSavBaglaa,
      odoo.showDuusakhKhugatsaa,
      odoo.dialogKharuulakh_too,
      odoo.dialogKharuulakh_duusakhOgnooKhuvaarilakh,
    ];
    // A window counts as open only with goods selected and a flag that is strictly `true`; a flag
    // left on without a selection blocks nothing.
    return odoo.songogdsonBaraa !== null && tsonkhnuud.includes(true);
  }

  /** While the keyboard is open a tap closes it and does nothing else. The opener gets a copy, with the picture. */
  const neegch =
    (neekhUildel: (uildel: MuriinUildel, baraa: Baraa) => void): TsonkhNeegch =>
    (uildel, baraa, zurag) => {
      if (Keyboard.isVisible()) return Keyboard.dismiss();
      if (tsonkhNeelttei()) return;
      // The picture is written into the copy, so the row's own record stays as it was. When no
      // text is passed for it, the copy keeps the `zurag` it already had.
      const khuulbar = structuredClone(baraa);
      if (typeof zurag === 'string') khuulbar.zurag = zurag;
      neekhUildel(uildel, khuulbar);
    };

  // Makes the goods the current selection, clears the choices left from the previous goods, and
  // keeps the lines as they were before the window. With lines a, b, a and a tap on a, the first
  // and third are cloned and b is shared with the live list, so b must not be changed in place.
  function songokh(baraa: Baraa): void {
    tuluv.setState((odoo) => ({
      songogdsonBaraa: baraa,
      songogdsonSavlagaa: null,
      songogdsonMushgult: null,
      // A window writes into the lines of these goods alone; a long order with its pictures takes long to copy.
      tsugluulsanBaraa_Umnukh: odoo.tsugluulsanBaraa.map((mur) =>
        mur.baarKodniiKhoch === baraa.baarKodniiKhoch ? structuredClone(mur) : mur,
      ),
    }));
  }

  /** Row actions that mean the same to every opener. */
  function niitlegUildel(uildel: MuriinUildel, baraa: Baraa): boolean {
    if (uildel === 'khyamdral' || uildel === 'uramshuulal') {
      tsugluulga.khyamdUramshAsuukh(uildel, baraa);
      return true;
    }
    // A handler given by the page comes before the opener's own choice of window. The answer
    // depends on the handler being there, not on what it returns.
    const nemelt = tokhirgoo().nemeltUildluud?.[uildel];
    nemelt?.(baraa);
    return nemelt !== undefined;
  }

  function engiinBaraaNeekh(baraa: Baraa): void {
    // In a mode without quantity entry nothing opens, though the goods are already selected.
    if (!tooOruulakhGorimEsekh(tokhirgoo().params.ajillakhGorim)) return;
    const { shaltgaan, tsugluulsanBaraa } = tuluv.getState();
    // The reason screen needs both a return request and at least one reason. With an empty reason
    // list a return falls back to the plain quantity dialog.
    if (!khtUildelEsekh(tsesniiKhoch.BUTSAALTIIN_KHUSELT) || shaltgaan.length === 0) {
      tuluv.setState({ dialogKharuulakh_too: true });
      return;
    }
    // A line already collected is passed on in place of the tapped goods, so the reason screen
    // starts from what the order holds.
    baraandShaltgaanSongokhBeldets({
      baraa: murOlokh(tsugluulsanBaraa, baraa) ?? baraa,
      navigation: neekh,
      shaltgaanKhadgalakh: tsugluulga.shaltgaanKhadgalakhShuud,
      butsakhTovchgui: false,
      garchig: 'Буцаах шалтгаан сонгох',
      khyazgaargui: true,
    });
  }

  async function khuvaarilakhTsonkhNeekh(baraa: Baraa, yu: 'tsuvral' | 'duusakhOgnoo'): Promise<void> {
    const asuult =
      yu === 'tsuvral' ? baraaniiTsuvralAvya_resolve(baraa) : baraaniiDuusakhOgnooAvya_resolve(baraa);
    // A failed request becomes null and so ends in the same notice as an empty answer. No flag is
    // set in that case, so the next tap can try again.
    const murnuud = await khuudasAchaallakh.khuleeye<KhuvaarilakhMur[] | null>(asuult).catch(() => null);
    if (!murnuud?.length) {
      sonorduulgaKharuulakh('Анхаар', OLDSONGUI[yu], khatuuSongolt.sonorduulga.turul.ALDAA);
      return;
    }
    // The rows and the flag go in together, so the window is not drawn with the rows of earlier
    // goods.
    tuluv.setState({
      songogdsonBaraaniiTurul: vanBaraaniiTurul(baraa),
      kharuulakhDuusakhOgnoonuud: murnuud,
      dialogKharuulakh_duusakhOgnooKhuvaarilakh: true,
    });
  }

  function tsonkhNeekh_tugeegch(baraa: Baraa): void {
    // Taken before any window opens, since a window may change the list. Unlike the lines in
    // `songokh`, the whole list is copied.
    tuluv.setState((odoo) => ({ mushgultiinJagsaalt_Umnukh: structuredClone(odoo.mushgultiinJagsaalt) }));
    const tsonkh = vanTsonkh(baraa);
    // Not awaited: the window opens when the answer comes, and a failed request is handled inside
    // the function.
    if (tsonkh === 'tsuvral' || tsonkh === 'duusakhOgnoo') void khuvaarilakhTsonkhNeekh(baraa, tsonkh);
    else if (tsonkh === 'savBaglaa') tuluv.setState({ showSavBaglaa: true });
    else if (tsonkh === 'duusakhKhugatsaa') tuluv.setState({ showDuusakhKhugatsaa: true });
    else if (tsonkh === 'too') tuluv.setState({ dialogKharuulakh_too: true });
  }

  const tsonkhNeekh = neegch((uildel, baraa) => {
    // Stands before `songokh`, so a tap during loading doesn't even change the selection.
    if (tokhirgoo().jagsaaltDuudajBaina) return;
    // Has to come before the common actions, so that a page's handler finds the tapped goods
    // selected in the store.
    songokh(baraa);
    if (niitlegUildel(uildel, baraa)) return;
    const { ajillakhBuleg, khuudas, tsonkhniiUtguud } = tokhirgoo();
    switch (uildel) {
      // Outside `ZAKHIALGA_AVAKH` this action opens nothing, and only the selection changes.
      case 'shaltgaanuud':
        if (khtUildelEsekh(tsesniiKhoch.ZAKHIALGA_AVAKH))
          baraandShaltgaanSongokhBeldets_sanalBolgokh({
            baraa,
            navigation: neekh,
            butsakhTovchgui: false,
            sanalBolgokhiinShaltgaanKhadgalakh: tsugluulga.sanalBolgokhiinShaltgaanKhadgalakh,
          });
        return;
      case 'engiinBaraa':
        return engiinBaraaNeekh(baraa);
      case 'savBaglaa':
        return tuluv.setState({ showSavBaglaa: true });
      case 'duusakhKhugatsaa':
        return tuluv.setState({ showDuusakhKhugatsaa: true });
      // Opens a screen and not a window of this page: no flag is set, and the goods and collected
      // lines travel in the parameters.
      case 'duusakhKhugatsaaSavBaglaatai':
        return neekh(UILDLUUD.BaraaniiZadargaa_duusakhKhugatsaaSavBaglaatai, {
          damjuulakhUtga: {
            songogdsonBaraa: baraa,
            tsugluulsanBaraa: tuluv.getState().tsugluulsanBaraa,
            etsegKhuudas: khuudas,
            ajillakhBuleg,
            ajillakhGorim: tsonkhniiUtguud?.ajillakhGorim,
            tulburiinKhelber: tsonkhniiUtguud?.tulburiinKhelber,
            // Only an edited document gives back what it holds.
            ...(tsonkhniiUtguud?.ajillakhGorim === 'zasakh' && {
              ankhniiUtguud: tsonkhniiUtguud.ankhniiBaraanuud?.map((mur) => mur.baarKodniiKhoch),
              ankhniiBaraanuud: tsonkhniiUtguud.ankhniiBaraanuud,
            }),
          },
        });
    }
  });

  // Leaves the store's selection alone; the goods reach the screen through its parameters. What
  // the page's `zadargaaniiUtguud` returns is spread last, so it replaces a default of the same
  // name, such as `gorim`.
  const tsonkhNeekh_agny = neegch((uildel, baraa) => {
    if (niitlegUildel(uildel, baraa)) return;
    neekh(UILDLUUD.BaraaniiZadargaa_busad, {
      sergeekh: new Date(),
      damjuulakhUtga: { songogdsonBaraa: baraa, etsegKhuudas: UILDLUUD.BaraaniiJagsaalt },
      uurchlultteiBaraanuud: tuluv.getState().tsugluulsanBaraa,
      setuurchlultteiBaraanuud: setTsugluulsanBaraa,
      gorim: gorimAvya(tokhirgoo().params.ajillakhGorim),
      ...tokhirgoo().zadargaaniiUtguud(uildel, baraa),
    });
  });

  const tsonkhNeekh_agny_bts = neegch((uildel, baraa) => {
    songokh(baraa);
    if (niitlegUildel(uildel, baraa)) return;
    const { songogdsonTsesniiNer } = tuluvAvya();
    // A van sale chooses its window by the goods and leaves here before `neekhTsonkh` is written.
    if (songogdsonTsesniiNer === tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG) return tsonkhNeekh_tugeegch(baraa);
    // A breakdown opened from the band window reads it as its mode.
    tuluvUgukh({ neekhTsonkh: uildel });
    // A page may bring its own test; without one, goods count as having bands when `mushgultuud`
    // is not empty.
    const { mushgulttaiEsekh = ({ mushgultuud }) => !!mushgultuud?.length } = tokhirgoo();
    // The band window gives a van seller what lies in the van: what a customer hands back has dates of its own.
    const vanButsaaltEsekh = songogdsonTsesniiNer === tsesniiKhoch.BUTSAALT_AVAKH_AMTUG;
    // Goods with two bands open the band window in a direct sale, but in `BUTSAALT_AVAKH_AMTUG`
    // the same goods go to the request below.
    if (mushgulttaiEsekh(baraa) && !vanButsaaltEsekh) tuluv.setState({ showDuusakhKhugatsaa: true });
    else tsugluulga.DKH_SB_shuudBor_duudya(uildel, baraa, null, 'shuudDuudakh');
  });

  // Ignores the action, so neither the discount and bonus questions nor a page's handlers run
  // here. The checks in `neegch` for the keyboard and an open window still apply.
  const tsonkhNeekh_aguulakh = neegch((_, baraa) => {
    neekh(UILDLUUD.BaraaniiZadargaa_aguulakh, {
      sergeekh: new Date(),
      ajillakhGorim: baraaniiTurulAvakh_nariivchlal(baraa).baraaniiTurul,
      damjuulakhUtga: { songogdsonBaraa: baraa, etsegKhuudas: UILDLUUD.BaraaniiJagsaalt },
      uurchlultteiBaraanuud: tuluv.getState().tsugluulsanBaraa,
      setuurchlultteiBaraanuud: setTsugluulsanBaraa,
      etsegParams: tokhirgoo().params,
    });
  });

  return { tsonkhNeekh, tsonkhNeekh_agny, tsonkhNeekh_agny_bts, tsonkhNeekh_aguulakh };
}
