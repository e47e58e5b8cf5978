/** The lines of the document while they are decided: every change makes a new record of its line. */
import { useEffect, useRef, useState } from 'react';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import type { ShaltgaanSongokhParams } from '#/goods_model/khuudasNeekh';
import type { Baraa, Savlagaa, Shaltgaan } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { butsakh } from '#/server_client/khudulguun';
import { tusgaiLog } from '#/server_client/log';
import { jagsaaltBeldekh } from './achaallakh';
import { khuvaarilaltTseverlekh, shiidveriigAvakh, shiidveriinText } from './durem';
import type { BolovsruulakhBarimt, BolovsruulakhKhoch } from './khochuud';

const achaallakh = new KhuudasAchaallakhUilchilgee();

export function useMurnuud(khoch: BolovsruulakhKhoch, barimt: BolovsruulakhBarimt) {
  const [tuluv, setTuluv] = useState<'achaallaj' | 'beldsen' | 'amjiltgui'>('achaallaj');
  const [baraanuud, setBaraanuud] = useState<Baraa[]>([]);
  const [beldsenToo, setBeldsenToo] = useState<number | null>(null);
  // Screens that were opened from a line answer later.
  const odoogiin = useRef(baraanuud);
  const achaalsanShiidver = useRef('');

  function baraanuudSolikh(shine: Baraa[]) {
    khuvaarilaltTseverlekh(shine, khoch);
    odoogiin.current = shine;
    setBaraanuud(shine);
  }

  /** Breakdowns write into the lines that they were given. */
  const zadalsniigAvakh = (shine: Baraa[]) => baraanuudSolikh(shine.map((baraa) => ({ ...baraa })));

  async function achaalya() {
    setTuluv('achaallaj');
    try {
      const achaalal = await achaallakh.khuleeye(jagsaaltBeldekh(khoch, barimt));
      if (!achaalal) return setTuluv('amjiltgui');
      achaalsanShiidver.current = shiidveriinText(achaalal.baraanuud, khoch);
      baraanuudSolikh(achaalal.baraanuud);
      setBeldsenToo(achaalal.beldsenToo);
      setTuluv('beldsen');
    } catch (aldaa) {
      // A line that is none, for one.
      tusgaiLog('Баримтын барааг уншиж чадсангүй', aldaa, 'red');
      setTuluv('amjiltgui');
    }
  }
  useEffect(() => {
    achaalya();
  }, []);

  /** @param baraa the tapped line itself: several may be known by the same fields */
  function uurchlukh(baraa: Baraa, uildel: (mur: Baraa) => void) {
    const shine = { ...baraa, sergeekh: new Date() };
    uildel(shine);
    baraanuudSolikh(odoogiin.current.map((each) => (each === baraa ? shine : each)));
  }

  /** The line changes together with the reasons for it. */
  const shaltgaanKhadgalakh =
    (baraa: Baraa): ShaltgaanSongokhParams['shaltgaanKhadgalakh'] =>
    (uurchlugdsun, shaltgaanuud, gorim, uildliinDaraaButsakh) => {
      uurchlukh(baraa, (mur) => {
        shiidveriigAvakh(mur, uurchlugdsun, khoch);
        shaltgaanOruulakh(mur, shaltgaanuud, gorim);
      });
      if (uildliinDaraaButsakh) butsakh();
    };
  /** Reasons given anew for a quantity that stays. */
  const shaltgaanSolikh: ShaltgaanSongokhParams['shaltgaanKhadgalakh'] = (baraa, shaltgaanuud, gorim) =>
    uurchlukh(baraa, (mur) => shaltgaanOruulakh(mur, shaltgaanuud, gorim));

  return {
    tuluv,
    achaalya,
    baraanuud,
    zadalsniigAvakh,
    beldsenToo,
    uurchlukh,
    shaltgaanKhadgalakh,
    shaltgaanSolikh,
    uurchlugdsunEsekh: () =>
      tuluv === 'beldsen' && shiidveriinText(odoogiin.current, khoch) !== achaalsanShiidver.current,
  };
}

function shaltgaanOruulakh(
  mur: Baraa,
  shaltgaanuud: Shaltgaan[] | Savlagaa[],
  gorim: ShaltgaanSongokhParams['ajillakhGorim'],
): void {
  if (gorim === 'baraaniiShaltgaan') mur.shaltgaanuud = shaltgaanuud as Shaltgaan[];
  else if (gorim === 'savBaglaaniiShaltgaan')
    mur.savlagaanuud = shaltgaantaiSavlagaanuud(mur.savlagaanuud, shaltgaanuud as Savlagaa[]);
}

/** Each package with the reasons given for it now; those of the others are gone. */
function shaltgaantaiSavlagaanuud(
  savlagaanuud: Baraa['savlagaanuud'],
  shaltgaantai: readonly Savlagaa[],
): Savlagaa[] {
  return (savlagaanuud ?? []).map((savlagaa) => {
    const dutsan = shaltgaantai.find((each) => findIndexNukhtsul_savBaglaa(each, savlagaa));
    const { shaltgaanuud = null, zurvvToo = null, shaltgaaniiToo = null } = dutsan ?? {};
    return { ...savlagaa, shaltgaanuud, zurvvToo, shaltgaaniiToo };
  });
}
