import { useRef, useState } from 'react';
import { zuragAvya } from '#/khuudas/bureldekhuunKheseg';
import type { SongosonMur, Tseg } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import {
  amjilttaiEsekh,
  ilgeeye,
  khariuniiBarimt,
  negUdaaKhiiye,
  uildelKhiiye,
} from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { type BankniiDans, type Delgerengui, dansNemye, zassanDelgerengui } from './durem';

const { MEDEELEL, UILDEL } = KHOLBOKHZAM;

export interface Zasvar {
  khariltsagch: SongosonMur | null;
  delgerengui: Delgerengui | null;
  /** The customer's photo as Base64 text. */
  zurag: string | null;
  bankniiDansnuud: readonly BankniiDans[];
  /** The account that is being typed. */
  bank: SongosonMur | null;
  dugaar: string;
  /** The point under the pin, while the place is being corrected. */
  tseg: Tseg | null;
}

const KHOOSON: Zasvar = {
  khariltsagch: null,
  delgerengui: null,
  zurag: null,
  bankniiDansnuud: [],
  bank: null,
  dugaar: '',
  tseg: null,
};

/** The customer looked up, and what has been corrected of him. */
export function useZasvar() {
  const [zasvar, setZasvar] = useState(KHOOSON);
  const [duudajBaina, setDuudajBaina] = useState(false);
  const [khadgaljBaina, setKhadgaljBaina] = useState(false);
  const khuleejBui = useRef(false);
  const solikh = (shine: Partial<Zasvar>) => setZasvar((odoo) => ({ ...odoo, ...shine }));
  /** For what comes late: another customer may be shown by then. */
  const khevendBolSolikh = (delgerengui: Delgerengui, shine: Partial<Zasvar>) =>
    setZasvar((odoo) => (odoo.delgerengui === delgerengui ? { ...odoo, ...shine } : odoo));

  async function khariltsagchSongokh(khariltsagch: SongosonMur) {
    setZasvar({ ...KHOOSON, khariltsagch });
    khuleejBui.current = true;
    setDuudajBaina(true);
    const delgerengui = khariuniiBarimt<Delgerengui>(
      await ilgeeye(MEDEELEL.KHARILTSAGCH.DelgerenguiMedeelelAvakh, khariltsagch.KHOCH),
    );
    khuleejBui.current = false;
    setDuudajBaina(false);
    if (!delgerengui) return;
    solikh({ delgerengui, bankniiDansnuud: delgerengui.bankniiDansnuud ?? [] });
    if (delgerengui.zurgiinZam)
      zuragAvya(delgerengui.zurgiinZam, (_, zurag) => khevendBolSolikh(delgerengui, { zurag }));
  }

  /** The accounts with the typed one; null when it can't be added. */
  function dansNemekh(): readonly BankniiDans[] | null {
    const { khariltsagch, bank, dugaar } = zasvar;
    if (!khariltsagch || !bank || !dugaar) return null;
    const ajiltan = tuluvAvya().khandakhErkh!;
    const bankniiDansnuud = dansNemye(zasvar.bankniiDansnuud, { khariltsagch, bank, dugaar, ajiltan });
    if (bankniiDansnuud) solikh({ bankniiDansnuud, bank: null, dugaar: '' });
    else sonorduulgaKharuulakh('Анхаар', 'Мэдээлэл давхардуулах боломжгүй!');
    return bankniiDansnuud;
  }

  async function khadgalakh() {
    const { delgerengui, bank, dugaar, tseg } = zasvar;
    if (!delgerengui) return;
    if (dugaar && !bank) return sonorduulgaKharuulakh('Анхаар', 'Дансны банк сонгоно уу!');
    // An account that was typed and not added counts too.
    const bankniiDansnuud = dugaar ? dansNemekh() : zasvar.bankniiDansnuud;
    if (!bankniiDansnuud) return;
    const zassan = zassanDelgerengui(delgerengui, bankniiDansnuud, tseg);
    if (!zassan)
      return sonorduulgaKharuulakh(
        'Хадгалах шаардлаггүй',
        'Харилцагчийн мэдээлэлд өөрчлөлт ороогүй байна.',
        'ankhaaruulga',
      );
    setKhadgaljBaina(true);
    const khariu = await uildelKhiiye(UILDEL.KHARILTSAGCH.DelgerenguiMedeelelZasakh, zassan, {
      khiigdsen: amjilttaiEsekh,
    });
    if (amjilttaiEsekh(khariu)) {
      sonorduulgaKharuulakh('Амжилттай', `"${zassan.ner}" харилцагчийн мэдээлэл өөрчлөгдлөө.`, 'amjilttai');
      await new Promise((resolve) => setTimeout(resolve, 300));
      khevendBolSolikh(delgerengui, KHOOSON);
    }
    setKhadgaljBaina(false);
  }

  const { tseg, dugaar, bankniiDansnuud, delgerengui } = zasvar;
  return {
    ...zasvar,
    /** Whether something would be lost without saving. */
    uurchlugdsunEsekh:
      !!dugaar || (!!delgerengui && zassanDelgerengui(delgerengui, bankniiDansnuud, tseg) !== null),
    duudajBaina,
    khadgaljBaina,
    /** False while another customer is on his way: this one doesn't count then. */
    khariltsagchSongokh(khariltsagch: SongosonMur): boolean {
      if (khuleejBui.current) return false;
      khariltsagchSongokh(khariltsagch);
      return true;
    },
    solikh,
    /** The map may still tell of the point when this customer is saved and gone. */
    tsegSolikh: (shine: Tseg) => delgerengui && khevendBolSolikh(delgerengui, { tseg: shine }),
    dansNemekh,
    khadgalakh: () => negUdaaKhiiye('khariltsagchiinMedeelelZasakh', khadgalakh),
  };
}
