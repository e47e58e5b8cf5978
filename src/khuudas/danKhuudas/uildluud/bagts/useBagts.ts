import { useEffect, useMemo, useState } from 'react';
import { undsenUneerDunAvya } from '#/goods_model/baraaTsugluulakh';
import { bichsenDun } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import type { SongosonAguulakh } from '#/goods_rows/turul';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import {
  type BagtsiinZakhialga,
  hudaldakhUneesKhamaarchBaraaniiUneUurchlukh,
  uneniiZuruu,
  uurchlugdsunDunAvya,
  zakhialgaBeldekh,
} from './durem';

export const ZAKHIALAKH_BOLOMJGUI = 'Багц захиалах боломжгүй';

export type Bagts = ReturnType<typeof useBagts>;

/** The goods of a bundle, its price, and the prices that it gives the goods. */
export function useBagts(ankhniiBaraanuud: Baraa[], ankhniiUne: string) {
  const [baraanuud, setBaraanuud] = useState(ankhniiBaraanuud);
  /** As typed: a number in its place would lose the point of "2.". */
  const [khudaldakhune, setKhudaldakhune] = useState(ankhniiUne);
  const [avakhAguulakhaasEsekh, setAvakhAguulakhaasEsekh] = useState(true);
  const undsenDun = useMemo(() => undsenUneerDunAvya(baraanuud), [baraanuud]);
  const uurchlugdsunDun = useMemo(() => uurchlugdsunDunAvya(baraanuud), [baraanuud]);

  // Never for a new list: the spreading makes one itself. Free goods change no amount, but one may bear the rest.
  const toonuud = baraanuud.map(({ too }) => too).join();
  useEffect(() => {
    if (baraanuud.length > 0 && undsenDun !== 0)
      hudaldakhUneesKhamaarchBaraaniiUneUurchlukh({
        baraanuudiinUndsenNiitUne: undsenDun,
        khudaldakhune,
        tsugluulsanBaraa: baraanuud,
        setTsugluulsanBaraa: setBaraanuud,
      });
  }, [undsenDun, khudaldakhune, toonuud]);

  const zuruu = uneniiZuruu(undsenDun, khudaldakhune, uurchlugdsunDun);
  return {
    baraanuud,
    setBaraanuud,
    khudaldakhune,
    uneUurchlukh: (text: string) => setKhudaldakhune((umnukh) => bichsenDun(text) ?? umnukh),
    undsenDun,
    zuruu,
    avakhAguulakhaasEsekh,
    setAvakhAguulakhaasEsekh,

    aguulakhSolikh(baraa: Baraa, { AGUULAKHIINKHOCH }: SongosonAguulakh) {
      setBaraanuud((odoo) => {
        const mur = odoo.find(({ baarKodniiKhoch }) => baarKodniiKhoch === baraa.baarKodniiKhoch);
        if (mur) mur.aguulakhiinKhoch = AGUULAKHIINKHOCH;
        return [...odoo];
      });
    },

    /** Says so when the goods don't add up to the price. */
    uneTentsuuEsekh(): boolean {
      if (!zuruu.tentsuuEsekh)
        sonorduulgaKharuulakh(ZAKHIALAKH_BOLOMJGUI, 'Барааны нийт дүн нь худалдах үнэтэй тэнцэх ёстой!');
      return zuruu.tentsuuEsekh;
    },

    /** The body of an order for so many bundles, put together in that warehouse. */
    zakhialgaBeldekh: (
      zakhialga: BagtsiinZakhialga,
      khuuchinUne: number | null,
      too: number,
      aguulakhiinKhoch: string,
    ) =>
      zakhialgaBeldekh(zakhialga, {
        baraanuud,
        khudaldakhune,
        khuuchinUne,
        too,
        aguulakhiinKhoch,
        avakhAguulakhaasEsekh,
      }),
  };
}
