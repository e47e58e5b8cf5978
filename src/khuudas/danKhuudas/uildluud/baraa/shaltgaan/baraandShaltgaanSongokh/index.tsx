/*
 * Decides for the shared reasons screen which reasons are loaded, how they are grouped and in what
 * shape they are saved. The return state and the role come from shared functions, the rest from
 * the route params. By package, the callback gets packages with their reasons; otherwise it gets
 * the reasons of the single group.
 */
import { useMemo } from 'react';
import { butsaaltiinKhuseltEsekh } from '#/goods_model/khuudasNeekh';
import type { KhuudasProps } from '#/server_client/khudulguun';
import { tuluvAvya } from '#/server_client/tuluv';
import { shaltgaantaiSavlagaanuud, songosonShaltgaanuud } from '../durem';
import { ShaltgaaniiKhuudas } from '../shaltgaaniiKhuudas';
import {
  shaltgaaniiMedeelelAvya_butsaalt,
  shaltgaaniiMedeelelAvya_nyarav,
  shaltgaaniiMedeelelAvya_tugeegch,
} from '../shaltgaaniiMedeelelAvya';
import { bulguudBeldekh, savlagaagaarEsekh, shiidverlekhTooOlokh } from './durem';

/** Why less was issued or received than planned, or why a customer returns goods. */
export default function BaraandShaltgaanSongokh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh'>) {
  const { songogdsonBaraa: baraa, etsegBaraa, turuliinKhoch, khyazgaargui, ajillakhGorim } = params;
  // As it was when the screen opened.
  const { butsaaltiinKhuselt, shaltgaanAvya } = useMemo(ajillakhNukhtsul, []);
  const savlagaagaar = savlagaagaarEsekh(params);

  // The two empty values differ: undefined says there is no common total because each package has
  // its own, null says the quantity has no limit.
  function niitShiidverlekhToo() {
    if (savlagaagaar) return undefined;
    return khyazgaargui ? null : shiidverlekhTooOlokh(baraa, turuliinKhoch, butsaaltiinKhuselt, etsegBaraa);
  }
  return (
    <ShaltgaaniiKhuudas
      garchig={params.garchig || 'Шалтгаан сонгох'}
      butsakhTovchgui={params.butsakhTovchgui}
      shaltgaanAvya={shaltgaanAvya}
      bulguudBeldekh={(jagsaalt) => bulguudBeldekh(params, jagsaalt, butsaaltiinKhuselt)}
      shiidverlekhToo={niitShiidverlekhToo()}
      khadgalakh={(bulguud) =>
        params.shaltgaanKhadgalakh(
          baraa,
          savlagaagaar ? shaltgaantaiSavlagaanuud(bulguud) : songosonShaltgaanuud(bulguud[0]!),
          ajillakhGorim,
          params.uildliinDaraaButsakh,
          khyazgaargui,
          params.uurchlultteiBaraanuud,
        )
      }
      butsakhad={() => params.setkharuulakh_dkh_sb_negdsen?.(true)}
    />
  );
}

/**
 * The return check comes first, so a return request loads its own reasons whatever the role. The
 * role only decides between the other two loaders, and a user without khandakhErkh gets the nyarav
 * one.
 */
function ajillakhNukhtsul() {
  const butsaaltiinKhuselt = butsaaltiinKhuseltEsekh();
  if (butsaaltiinKhuselt) return { butsaaltiinKhuselt, shaltgaanAvya: shaltgaaniiMedeelelAvya_butsaalt };
  const tugeegchEsekh = tuluvAvya().khandakhErkh?.buleg === 'Tugeegch';
  return {
    butsaaltiinKhuselt,
    shaltgaanAvya: tugeegchEsekh ? shaltgaaniiMedeelelAvya_tugeegch : shaltgaaniiMedeelelAvya_nyarav,
  };
}
