import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { APPZAM } from '#/server_client/appzam';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { JagsaaltiinScroll } from '../jagsaalt/ikhBieScrollJagsaalt';
import { useMurniiRefs } from '../jagsaalt/mur';
import type { IlertsSongokh } from './lavlakhTsonkh';
import { type Chiglel, daraagiinTalbar, dutuuTalbar, ekhlekhTalbar, type ShiljikhShalguur } from './shiljilt';
import { bichdegEsekh, khochoorOlokh, type Talbar, type TalbariinUtga, type Tseg } from './talbar';
import { shiljiltNeekhEsekh, type Tsonkh, talbariinTsonkh } from './tsonkh';
import type { UtgaOruulakhTextUildel } from './utgaOruulakhText';
import { murSongokh, type NemeltNukhtsul, ognooniiUtga, utgaSolikh, zurchsunDuremuud } from './utgaUgukh';

/** What the screen's own check of a new value answers. */
export interface ShalguuriinUrDun {
  shalguuriinUrDun: { tuluv: string; ankhaaruulgaGarchig?: string; ankhaaruulgaTailbar?: string };
}

/** The rules a screen gives to its form. */
export interface UdirdagchiinDurem {
  talbaruud?: Talbar[] | null;
  /** Gets a new list of the same records after every change. */
  setTalbaruud: (talbaruud: Talbar[]) => void;
  /** Who opens the window of a field that becomes active, see `shiljiltNeekhEsekh`. */
  shiljikhBurtTsonkhNeegdekh?: boolean;
  /** False: only a tap on a row leads to another field. */
  automatShiljiltIdevkhjuulekh?: boolean;
  /** Runs when the next field is asked for on the last one. */
  talbariinTugsguldAjillakhFunc?: () => void;
  /** Tells which record of the list is the one edited; by default the one with the same `ner`. */
  nemeltNukhtsul?: NemeltNukhtsul;
  /** "Amjiltgui" refuses a typed or chosen value; without a text nothing is said. */
  nemeltShalguur?: (talbar: Talbar, utga: TalbariinUtga) => ShalguuriinUrDun;
  /** True for the fields that moves pass over; the form starts at the first other one. */
  shiljikhShalguur?: ShiljikhShalguur;
  /** Text and number fields are edited in their rows. */
  inputMurniiBaruunTaldBairlakh?: boolean;
  /** The list stays where it is until this row becomes active. */
  jagsaaltiinGuiltiigEkhluulekhIndex?: number;
}

/** The steps of a form: what a tap, a typed key, a pick and an arrow lead to. */
export function useUdirdagch(durem: UdirdagchiinDurem) {
  const { setTalbaruud, shiljikhBurtTsonkhNeegdekh, nemeltShalguur, shiljikhShalguur } = durem;
  const talbaruud = durem.talbaruud ?? [];
  const [idevkhiteiTalbar, setIdevkhiteiTalbar] = useState(0);
  const [neeltteiTsonkh, setNeeltteiTsonkh] = useState<Tsonkh | null>(null);
  const jagsaaltRef = useRef<JagsaaltiinScroll<Talbar>>(null);
  const textRef = useRef<UtgaOruulakhTextUildel>(null);
  const inputRefs = useMurniiRefs(talbaruud.length);
  const khuleegch = useRef<ReturnType<typeof setTimeout>>(undefined);

  const [ekhelsenEsekh, setEkhelsenEsekh] = useState(false);
  if (!ekhelsenEsekh && shiljikhShalguur && talbaruud.length > 0) {
    setEkhelsenEsekh(true);
    setIdevkhiteiTalbar(ekhlekhTalbar(talbaruud, shiljikhShalguur));
  }

  // The panel's input keeps the focus from field to field, and every field starts with its text selected.
  useEffect(() => textRef.current?.bukhTextSongokh(), [idevkhiteiTalbar]);
  useEffect(() => () => clearTimeout(khuleegch.current), []);

  /** Only one thing is ever waited for: whatever the user does next replaces it. */
  function khuleegeed(uildel: () => void, khugatsaa: number) {
    clearTimeout(khuleegch.current);
    khuleegch.current = setTimeout(uildel, khugatsaa);
  }

  function idevkhjuulekh(index: number) {
    clearTimeout(khuleegch.current);
    setIdevkhiteiTalbar(index);
  }

  const tsonkhKhaakh = (tsonkh: Tsonkh) =>
    setNeeltteiTsonkh((neelttei) => (neelttei === tsonkh ? null : neelttei));

  function tsonkhNeeye(talbar: Talbar) {
    clearTimeout(khuleegch.current);
    Keyboard.dismiss();
    const tsonkh = talbariinTsonkh(talbar);
    if (tsonkh === 'marshrut') marshrutNeekh(talbar, talbaruud);
    else if (tsonkh) setNeeltteiTsonkh(tsonkh);
  }

  /** A tap on a row. */
  function shiljikhUeiinUildel(index: number) {
    const talbar = talbaruud[index]!;
    idevkhjuulekh(index);
    if (shiljiltNeekhEsekh(shiljikhBurtTsonkhNeegdekh)) tsonkhNeeye(talbar);
    if (durem.inputMurniiBaruunTaldBairlakh && bichdegEsekh(talbar)) inputRefs[index]?.current?.focus();
  }

  function textRefIdevkhjuulekh(index: number) {
    if (!bichdegEsekh(talbaruud[index]!)) return shiljikhUeiinUildel(index);
    const { inputMurniiBaruunTaldBairlakh: murund } = durem;
    const focuslakh = () =>
      murund ? inputRefs[index]?.current?.focus() : textRef.current?.textIdevkhjuulekh();
    // An input that is drawn only with the new field is not there yet.
    if (murund ? inputRefs[index]?.current : textRef.current) focuslakh();
    else khuleegeed(focuslakh, murund ? 300 : 1000);
  }

  function talbarluuShiljikh(index: number) {
    idevkhjuulekh(index);
    const { jagsaaltiinGuiltiigEkhluulekhIndex: guilt } = durem;
    if (guilt === undefined) jagsaaltRef.current?.scrollToIndex({ index, animated: true });
    else if (index > guilt)
      jagsaaltRef.current?.scrollToIndex({ index: index - (guilt - 1), animated: true });
    textRefIdevkhjuulekh(index);
  }

  function idevkhteiTalbarUurchlukh(chiglel: Chiglel) {
    if (durem.automatShiljiltIdevkhjuulekh === false) return;
    const daraagiin = daraagiinTalbar(talbaruud, idevkhiteiTalbar, chiglel, shiljikhShalguur);
    if (daraagiin === 'tugsgul') {
      durem.talbariinTugsguldAjillakhFunc?.();
      Keyboard.dismiss();
    } else if (daraagiin !== null) talbarluuShiljikh(daraagiin);
  }
  const suuliinShiljilt = useRef(idevkhteiTalbarUurchlukh);
  suuliinShiljilt.current = idevkhteiTalbarUurchlukh;

  /** Answers whether the value was taken. */
  function utgaUgukhTalbarBurtInput(talbar: Talbar, utga: TalbariinUtga): boolean {
    const { tuluv, ankhaaruulgaGarchig, ankhaaruulgaTailbar } =
      nemeltShalguur?.(talbar, utga).shalguuriinUrDun ?? {};
    if (tuluv === 'Amjiltgui') {
      if (ankhaaruulgaTailbar) sonorduulgaKharuulakh(ankhaaruulgaGarchig ?? '', ankhaaruulgaTailbar);
      return false;
    }
    utgaSolikh(talbaruud, talbar, utga, durem.nemeltNukhtsul);
    setTalbaruud([...talbaruud]);
    return true;
  }

  function utgaUgukh(talbar: Talbar, utga: TalbariinUtga) {
    if (!utgaUgukhTalbarBurtInput(talbar, utga)) return;
    if (bichdegEsekh(talbar)) textRefIdevkhjuulekh(idevkhiteiTalbar);
    else idevkhteiTalbarUurchlukh('nemekh');
  }

  const ilertsSongokh_Lavlakh: IlertsSongokh = (mur, khoch, setdialogKharuulakh, tseverlekh) => {
    const zurchsun = zurchsunDuremuud(talbaruud, khoch, mur);
    for (const { ankhaaruulga } of zurchsun)
      sonorduulgaKharuulakh(ankhaaruulga.garchig, ankhaaruulga.tailbar);
    if (zurchsun.length > 0) return;
    murSongokh(talbaruud, khoch, mur);
    setTalbaruud([...talbaruud]);
    setdialogKharuulakh(false);
    setTimeout(tseverlekh, 100);
    idevkhteiTalbarUurchlukh('nemekh');
  };

  async function ognooSongokh(ognoo: Date) {
    tsonkhKhaakh('ognoo');
    khuleegeed(() => suuliinShiljilt.current('nemekh'), 800);
    const talbar = talbaruud[idevkhiteiTalbar]!;
    const utga = ognooniiUtga(talbar, ognoo);
    talbar.utga = utga;
    if (!talbar.shalguurFunc) return setTalbaruud([...talbaruud]);
    const shalgasan = await talbar.shalguurFunc(talbaruud, idevkhiteiTalbar, utga);
    if (shalgasan) setTalbaruud([...shalgasan]);
  }

  async function zaavalBuglukhTalbarBuglugdsunEsekhShalguulya(): Promise<boolean> {
    const index = dutuuTalbar(talbaruud);
    if (index === -1) return true;
    talbarluuShiljikh(index);
    sonorduulgaKharuulakh('Анхаар', `${talbaruud[index]!.ner} бөглөнө үү!`);
    return false;
  }

  return {
    talbaruud,
    idevkhiteiTalbar,
    neeltteiTsonkh,
    tsonkhKhaakh,
    idevkhjuulekh,
    jagsaaltRef,
    textRef,
    inputRefs,
    tsonkhNeeye,
    shiljikhUeiinUildel,
    talbarluuShiljikh,
    idevkhteiTalbarUurchlukh,
    utgaUgukh,
    utgaUgukhTalbarBurtInput,
    ilertsSongokh_Lavlakh,
    ognooSongokh,
    zaavalBuglukhTalbarBuglugdsunEsekhShalguulya,
  };
}

/** Shows the point on the map of routes; without a point there is nothing to show. */
function marshrutNeekh({ utga }: Talbar, talbaruud: Talbar[]) {
  const { latitude, longitude } = (utga ?? {}) as Partial<Tseg>;
  const khBairshil =
    latitude === undefined
      ? []
      : [
          {
            Urgurug: Number(latitude),
            Urtrag: Number(longitude),
            Khoch: khochoorOlokh(talbaruud, 'khoch')?.utga ?? null,
            BurtgeliinDugaar: khochoorOlokh(talbaruud, 'burtgeliinDugaar')?.utga ?? null,
            ZakhialgaAvsanEsekh: false,
          },
        ];
  utgaarIrsenZamiigNeekh(APPZAM.UILDLUUD.Marshrut, { khBairshil, uuriinTsegKharuulakhgui: true });
}
