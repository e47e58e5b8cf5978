/** The collected goods of one screen and all that changes them. Everything works on the newest list. */
import { createStore, type StoreApi } from 'zustand/vanilla';
import { findIndexNukhtsul_engiin } from '#/goods_model/adilkhan';
import { baraaTsugluulakh } from '#/goods_model/baraaTsugluulakh';
import { khtUildelEsekh } from '#/goods_model/khtUildel';
import {
  DKH_SB_shuudBor_duudakh,
  type SanalBolgokhShaltgaanParams,
  type ShaltgaanSongokhParams,
} from '#/goods_model/khuudasNeekh';
import { tooNiilber } from '#/goods_model/too';
import type { Baraa, BaraaniiMushgult, KhuvaarilsanMur, Shaltgaan, Too } from '#/goods_model/turul';
import { neekh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { KhyamdUramshTurul } from '../khyamdralUramshuulal/khuselt';
import {
  khtButsaakhToniiZuruuShiidverlekhDuudya,
  khtButsaaltShaltgaanKhadgalakhDuudya,
  khtSanalBolgokhToniiZuruuShiidverlekhDuudya,
  murOlokh,
  sanalBolgokhiinShaltgaanKhadgalakhDuudya,
} from './shaltgaan';
import type { DamjuulakhUtga, TsugluulgiinTokhirgoo, TsugluulgiinTuluv } from './turul';
import { savBaglaaniiDuusakhOgnoogBurtgekhDuudya } from './vanBorluulalt';

const khoosonTuluv = (): TsugluulgiinTuluv => ({
  tsugluulsanBaraa: [],
  mushgultiinJagsaalt: [],
  tsugluulsanBaraa_Umnukh: [],
  mushgultiinJagsaalt_Umnukh: null,
  songogdsonBaraa: null,
  songogdsonSavlagaa: null,
  songogdsonMushgult: null,
  songogdsonBaraaniiTurul: null,
  kharuulakhDuusakhOgnoonuud: null,
  showSavBaglaa: false,
  showDuusakhKhugatsaa: false,
  dialogKharuulakh_too: false,
  dialogKharuulakh_duusakhOgnooKhuvaarilakh: false,
  shaltgaan: [],
  sergeekh: null,
});

export interface TsugluulgiinUildel {
  tuluv: StoreApi<TsugluulgiinTuluv>;
  tokhirgoo: () => TsugluulgiinTokhirgoo;
  khyamdUramshAsuukh: (turul: KhyamdUramshTurul, baraa: Baraa) => void;
  setTsugluulsanBaraa: (jagsaalt: Baraa[]) => void;
  /** A quantity for the line as a whole; "" or 0 takes it out. */
  baraaTsugluulakh: (baraa: Baraa, too: Too) => void;
  damjuulakhUtgaAvya: (utga: DamjuulakhUtga) => void;
  shaltgaanKhadgalakhShuud: ShaltgaanSongokhParams['shaltgaanKhadgalakh'];
  sanalBolgokhiinShaltgaanKhadgalakh: SanalBolgokhShaltgaanParams['sanalBolgokhiinShaltgaanKhadgalakh'];
  savBaglaaniiDuusakhOgnoogBurtgekh: (murnuud: KhuvaarilsanMur[]) => void;
  DKH_SB_shuudBor_duudya: (
    ajillakhGorim: string | null,
    baraa: Baraa,
    mushgult: BaraaniiMushgult | null,
    duudlaga: 'shuudDuudakh' | 'tsonkhnoosDuudakh',
  ) => void;
}

export function tsugluulgaUusgekh(
  tokhirgoo: () => TsugluulgiinTokhirgoo,
  khyamdUramshAsuukh: TsugluulgiinUildel['khyamdUramshAsuukh'],
): TsugluulgiinUildel {
  const tuluv = createStore(khoosonTuluv);
  const setTsugluulsanBaraa = (tsugluulsanBaraa: Baraa[]) => tuluv.setState({ tsugluulsanBaraa });
  const jagsaalt = () => ({ tsugluulsanBaraa: tuluv.getState().tsugluulsanBaraa, setTsugluulsanBaraa });

  const sanalBolgokhiinShaltgaanKhadgalakh: TsugluulgiinUildel['sanalBolgokhiinShaltgaanKhadgalakh'] = (
    songogdsonBaraa,
    shaltgaanTsugluulakh,
  ) => sanalBolgokhiinShaltgaanKhadgalakhDuudya({ ...jagsaalt(), songogdsonBaraa, shaltgaanTsugluulakh });

  const shaltgaanKhadgalakh: ShaltgaanSongokhParams['shaltgaanKhadgalakh'] = (
    songogdsonBaraa,
    shaltgaanuud,
    shaltgaan_ajillakhGorim,
    uildliinDaraaButsakh,
    _khyazgaargui,
    uurchlultteiBaraanuudCP,
  ) =>
    khtButsaaltShaltgaanKhadgalakhDuudya({
      ...jagsaalt(),
      songogdsonBaraa,
      shaltgaanuud,
      shaltgaan_ajillakhGorim,
      uildliinDaraaButsakh,
      uurchlultteiBaraanuudCP,
    });

  function jagsaaltShichlegdsniiDaraaAjillakhFunc(baraa: Baraa): void {
    if (khtUildelEsekh(tsesniiKhoch.BUTSAALTIIN_KHUSELT))
      khtButsaakhToniiZuruuShiidverlekhDuudya({
        ...jagsaalt(),
        baraa,
        shaltgaan: tuluv.getState().shaltgaan,
        shaltgaanKhadgalakh,
      });
    else
      khtSanalBolgokhToniiZuruuShiidverlekhDuudya({
        ...jagsaalt(),
        baraa,
        sanalBolgokhiinShaltgaanKhadgalakh,
      });
  }

  const tsugluulya = (shuudOruulsan: boolean, baraa: Baraa, too: Too) =>
    baraaTsugluulakh(
      shuudOruulsan,
      structuredClone(baraa),
      too,
      tuluv.getState().tsugluulsanBaraa,
      setTsugluulsanBaraa,
      shuudOruulsan ? tokhirgoo().aguulakh : null,
      null,
      jagsaaltShichlegdsniiDaraaAjillakhFunc,
    );

  function baraaTsugluulakhShuud(baraa: Baraa, too: Too): void {
    tsugluulya(true, baraa, too);
    const { mushgultiinJagsaalt } = tuluv.getState();
    // What was allocated in a sale from the van no longer adds up.
    if (tuluvAvya().songogdsonTsesniiNer !== tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG) return;
    if (mushgultiinJagsaalt.some((mur) => findIndexNukhtsul_engiin(mur, baraa)))
      tuluv.setState({
        mushgultiinJagsaalt: mushgultiinJagsaalt.filter((mur) => !findIndexNukhtsul_engiin(mur, baraa)),
      });
  }

  return {
    tuluv,
    tokhirgoo,
    khyamdUramshAsuukh,
    setTsugluulsanBaraa,
    baraaTsugluulakh: baraaTsugluulakhShuud,
    sanalBolgokhiinShaltgaanKhadgalakh,

    /** The reasons decide the quantity. */
    shaltgaanKhadgalakhShuud(songogdsonBaraa, shaltgaanuud) {
      const mur = murOlokh(tuluv.getState().tsugluulsanBaraa, songogdsonBaraa) ?? songogdsonBaraa;
      mur.shaltgaanuud = shaltgaanuud as Shaltgaan[];
      baraaTsugluulakhShuud(
        mur,
        tooNiilber(shaltgaanuud as Shaltgaan[], ({ too }) => too),
      );
    },

    savBaglaaniiDuusakhOgnoogBurtgekh: (murnuud) =>
      tuluv.setState((odoo) => savBaglaaniiDuusakhOgnoogBurtgekhDuudya(odoo, murnuud)),

    DKH_SB_shuudBor_duudya: (ajillakhGorim, baraa, mushgult, duudlaga) =>
      DKH_SB_shuudBor_duudakh(neekh, ajillakhGorim, baraa, mushgult, duudlaga, {
        ...jagsaalt(),
        etsegParams: tokhirgoo().params,
        setShowDuusakhKhugatsaa: (showDuusakhKhugatsaa) => tuluv.setState({ showDuusakhKhugatsaa }),
        ankhniiUtguud: tokhirgoo().params.ankhniiUtguud,
        teglekhBolomjtoi: tokhirgoo().teglekhBolomjtoi,
        shaltgaan: tuluv.getState().shaltgaan,
      }),

    damjuulakhUtgaAvya(utga) {
      const { mushgultiinJagsaalt, tusgaiUildel, sergeekh, songogdsonBaraa, niitToo } = utga;
      tuluv.setState((odoo) => ({
        tsugluulsanBaraa: structuredClone(utga.tsugluulsanBaraa ?? odoo.tsugluulsanBaraa),
        mushgultiinJagsaalt: structuredClone(
          mushgultiinJagsaalt ?? (tokhirgoo().khuvaarilaltKhadgalakh ? odoo.mushgultiinJagsaalt : []),
        ),
      }));
      // The returned line gets its discount and its suggestion before anyone can go on with it.
      if (tusgaiUildel && sergeekh && songogdsonBaraa) tsugluulya(false, songogdsonBaraa, niitToo ?? '');
    },
  };
}
