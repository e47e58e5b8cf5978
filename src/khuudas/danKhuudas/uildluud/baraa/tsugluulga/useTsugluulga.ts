import { useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'zustand';
import { khtUildelEsekh } from '#/goods_model/khtUildel';
import type { BaraaniiMuriinUildluud } from '#/goods_rows/turul';
import { kheviinZasakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { sanakhOiKhuleelgegiiBichikh } from '#/server_client/sanakhOi';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { type KhyamdralUramshuulalTsonkhProps, useKhyamdralUramshuulal } from '../khyamdralUramshuulal';
import { shaltgaaniiMedeelelAvya_butsaalt } from '../shaltgaan/shaltgaaniiMedeelelAvya';
import { neegchidUusgekh } from './neegchid';
import { sanakhOiKhadgalagchUusgekh, type Tsugluulsan } from './sanakhOi';
import { type TsugluulgiinUildel, tsugluulgaUusgekh } from './tsugluulga';
import type { TsugluulgiinTokhirgoo, TsugluulgiinTuluv } from './turul';

/** What a collecting screen works with. The functions stay the same for the life of the screen. */
export interface Tsugluulga extends Omit<TsugluulgiinUildel, 'tuluv' | 'tokhirgoo'> {
  /** As last drawn. */
  tuluv: TsugluulgiinTuluv;
  /** The newest, for what runs after the drawing. */
  odooTuluv: () => TsugluulgiinTuluv;
  tuluvUgukh: TsugluulgiinUildel['tuluv']['setState'];
  tokhirgoo: TsugluulgiinTokhirgoo;
  /** `undsenUildluud` for the rows. */
  muriinUildluud: BaraaniiMuriinUildluud;
  khyamdUramshTsonkh: KhyamdralUramshuulalTsonkhProps;
}

/** What is typed in an item window, or allocated from there, may still be taken back. */
const tsonkhNeelttei = (odoo: TsugluulgiinTuluv) =>
  odoo.showSavBaglaa || odoo.showDuusakhKhugatsaa || odoo.dialogKharuulakh_duusakhOgnooKhuvaarilakh;

const batalsanAvya = (odoo: TsugluulgiinTuluv): Tsugluulsan =>
  tsonkhNeelttei(odoo)
    ? {
        tsugluulsanBaraa: odoo.tsugluulsanBaraa_Umnukh,
        mushgultiinJagsaalt: odoo.mushgultiinJagsaalt_Umnukh ?? odoo.mushgultiinJagsaalt,
      }
    : { tsugluulsanBaraa: odoo.tsugluulsanBaraa, mushgultiinJagsaalt: odoo.mushgultiinJagsaalt };

/**
 * Collected lines, their allocation rows and all the ways in which rows and windows change them, for one screen.
 * It stores the unfinished order on the phone, takes the goods that come back in `params.damjuulakhUtga` and loads
 * the return reasons where they are needed. The screen draws `<TsugluulgiinTsonkhnuud tsugluulga={...} />` once.
 *
 * Lines carry the picture of the row they were picked from as `zurag`; those read from the phone have none.
 */
export function useTsugluulga(tokhirgoo: TsugluulgiinTokhirgoo): Tsugluulga {
  const suuliin = useRef(tokhirgoo);
  suuliin.current = tokhirgoo;
  const { asuukh, tsonkh } = useKhyamdralUramshuulal();
  const khyamdUramshAsuukh = useRef(asuukh);
  khyamdUramshAsuukh.current = asuukh;

  const [uildel] = useState(() => {
    const tsugluulga = tsugluulgaUusgekh(
      () => suuliin.current,
      (turul, baraa) => khyamdUramshAsuukh.current(turul, baraa),
    );
    return { ...tsugluulga, neegchid: neegchidUusgekh(tsugluulga) };
  });
  const { tuluv: agulga, neegchid, ...uildluud } = uildel;
  const tuluv = useStore(agulga);

  // Before the goods arrive, so that they are stored too.
  useEffect(() => {
    if (suuliin.current.sanakhOigui) return;
    const khadgalya = sanakhOiKhadgalagchUusgekh(() => {
      const { params, tsonkhniiUtguud } = suuliin.current;
      const { tulburiinKhelber, bichsen } = params.damjuulakhUtga ?? {};
      return {
        ...batalsanAvya(agulga.getState()),
        tulburiinKhelber: tsonkhniiUtguud?.tulburiinKhelber ?? tulburiinKhelber,
        bichsen,
      };
    });
    const boliulakh = agulga.subscribe((odoo) => {
      if (!tsonkhNeelttei(odoo)) khadgalya(suuliin.current, odoo);
    });
    const app = AppState.addEventListener('change', (tuluv) => {
      if (tuluv !== 'active') sanakhOiKhuleelgegiiBichikh();
    });
    return () => {
      boliulakh();
      app.remove();
    };
  }, []);

  const { damjuulakhUtga, ajillakhGorim } = tokhirgoo.params;
  useEffect(() => {
    if (damjuulakhUtga) uildluud.damjuulakhUtgaAvya(damjuulakhUtga);
  }, [damjuulakhUtga]);

  const khoosonEsekh = tuluv.tsugluulsanBaraa.length === 0 && !tsonkhNeelttei(tuluv);
  useEffect(() => {
    const { params, khoosonBolokhod } = suuliin.current;
    // Goods that the screen was opened with are there by now.
    const baraatai = agulga.getState().tsugluulsanBaraa.length > 0;
    if (khoosonEsekh && !baraatai && !params.khargalzakhMedeelel) khoosonBolokhod?.();
  }, [khoosonEsekh]);

  useEffect(() => {
    if (!kheviinZasakhGorimEsekh(ajillakhGorim) || !khtUildelEsekh(tsesniiKhoch.BUTSAALTIIN_KHUSELT)) return;
    return shaltgaaniiMedeelelAvya_butsaalt((shaltgaan) => agulga.setState({ shaltgaan }));
  }, []);

  // Rows behind an open window follow what is typed there when there is time for it.
  const khojuuJagsaalt = useDeferredValue(tuluv.tsugluulsanBaraa);
  const tsonkhniiArd = tsonkhNeelttei(tuluv);
  const muriinJagsaalt = tsonkhniiArd ? khojuuJagsaalt : tuluv.tsugluulsanBaraa;
  const { ajillakhBuleg } = tokhirgoo;
  const muriinUildluud = useMemo(
    (): BaraaniiMuriinUildluud => ({
      ...neegchid,
      tsugluulsanBaraa: muriinJagsaalt,
      setTsugluulsanBaraa: uildluud.setTsugluulsanBaraa,
      baraaTsugluulakh: uildluud.baraaTsugluulakh,
      mushgultiinJagsaalt: tuluv.mushgultiinJagsaalt,
      ajillakhBuleg,
      sergeekh: tuluv.sergeekh,
    }),
    [muriinJagsaalt, tuluv.mushgultiinJagsaalt, ajillakhBuleg, tuluv.sergeekh],
  );

  return {
    ...uildluud,
    tuluv,
    odooTuluv: agulga.getState,
    tuluvUgukh: agulga.setState,
    tokhirgoo,
    muriinUildluud,
    khyamdUramshTsonkh: tsonkh,
  };
}
