import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { medeeKharuulya } from '#/khuudas/medeeniiMur';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { sanuulga } from '#/platform/sanuulga';
import { bukhTextSongokh } from '#/platform/textOruulga';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { amjilttaiEsekh, khariuniiJagsaalt } from '#/server_client/khariu';
import { tuluvAvya } from '#/server_client/tuluv';
import {
  BICHIJ_DUUSAKH,
  baarKodEsekh,
  busdiinToollogo,
  kartiinToollogoBeldey,
  khadgalakhBarimt,
  khadgalakhMur,
  khailtiinDundakhTooEsekh,
  toollogoBeldey,
  toolsonEsekh,
  tooOruulakhUtga,
} from './durem';
import { baraanuudAvya, khuvaariudAvya, uurchlultKhadgalya } from './khuselt';
import type { Khuvaari, ToolsonBaraa } from './turul';

/** A search. While it is on its way, the count of its item can be typed already. */
interface Khailt {
  utga: string;
  /** What it found, as sent in saves that had no answer: the server may hold these totals. */
  khariugui: ToolsonBaraa[][];
  too?: string;
  batalsanEsekh?: boolean;
  /** When the last key was pressed. */
  bichsenTsag?: number;
}

const BUSAD_TOOLSON = 'Энэ барааг өөр хүн тоолсон байна.';
const ORSON_BAIJ_MAGADGUI =
  'Таны өмнөх илгээлтийн хариу ирээгүй тул таны тоо нийлбэрт орсон байж магадгүй. Ороогүй бол дахин хадгална уу!';

const achaallakh = new KhuudasAchaallakhUilchilgee();

/** The state of a count and what its controls do. The server client tells the user of every failed request. */
export function useToollogo() {
  const [toollogiinKhuvaari, setToollogiinKhuvaari] = useState<Khuvaari[]>([]);
  const [songosonToollogo, setSongosonToollogo] = useState<Khuvaari | null>(null);
  const [toolsonBaraa, setToolsonBaraa] = useState<ToolsonBaraa | null>(null);
  const [mushgultteiBaraanuuKharakh, setMushgultteiBaraanuuKharakh] = useState<ToolsonBaraa[]>([]);
  const [khaikhUtga, setKhaikhUtga] = useState('');
  const [tsonkh, setTsonkh] = useState<'khuvaari' | 'mushgult' | 'qrCode' | null>(null);
  /** The card as it is when an answer comes. */
  const odoogiinBaraa = useRef(toolsonBaraa);
  odoogiinBaraa.current = toolsonBaraa;
  const khailtRef = useRef<TextInput>(null);
  const tooRef = useRef<TextInput>(null);
  const khailtiinTsag = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Only the answer to the newest search counts, and none once it is dropped. */
  const suuliinKhailt = useRef<Khailt>(undefined);
  const [khaijBui, setKhaijBui] = useState(false);
  /** The searches that found the item on the card and the lots in their window. */
  const kartiinKhailt = useRef<Khailt>(undefined);
  const mushgultiinKhailt = useRef<Khailt>(undefined);
  /** The keyboard still types while the busy overlay holds all touches off. */
  const khadgaljBui = useRef(false);

  useEffect(() => {
    const tsag = setTimeout(() => toollogiinJagsaaltAvya(true), 500);
    return () => {
      clearTimeout(tsag);
      clearTimeout(khailtiinTsag.current);
    };
  }, []);

  /** False when the server refused. After a failure there are still the schedules known so far. */
  async function toollogiinJagsaaltAvya(ekhlekhEsekh: boolean): Promise<boolean> {
    const khariu = await achaallakh.khuleeye(khuvaariudAvya());
    const khuvaariud = khariuniiJagsaalt<Khuvaari>(khariu);
    if (!khuvaariud) return khariu.turul === 'amjiltgui';
    setToollogiinKhuvaari(khuvaariud);
    khailtRef.current?.focus();
    // Which of several it is, only the counter knows: the first may be another warehouse's.
    if (ekhlekhEsekh && khuvaariud.length > 1) setTsonkh('khuvaari');
    else if (ekhlekhEsekh) setSongosonToollogo(khuvaariud[0] ?? null);
    return true;
  }

  async function khuvaariKharakh() {
    if (await toollogiinJagsaaltAvya(false)) setTsonkh('khuvaari');
  }

  /** Nothing looked up for one schedule may be saved into another. */
  function toollogoSolikh(khuvaari: Khuvaari) {
    setSongosonToollogo(khuvaari);
    if (khuvaari.khoch === songosonToollogo?.khoch) return;
    khailtOrkhikh();
    toollogoTseverlekh();
  }

  function khailtOrkhikh() {
    suuliinKhailt.current = undefined;
    setKhaijBui(false);
  }

  function toollogoTseverlekh() {
    setToolsonBaraa(null);
    setMushgultteiBaraanuuKharakh([]);
  }

  async function khuvaariSongokh(khuvaari: Khuvaari) {
    const aldagdakhEsekh = khuvaari.khoch !== songosonToollogo?.khoch && toolsonEsekh(toolsonBaraa);
    if (!(await uurchlultOrkhikhEsekh(aldagdakhEsekh, 'үргэлжлүүлэхдээ'))) return;
    toollogoSolikh(khuvaari);
    setTsonkh(null);
    khailtRef.current?.focus();
  }

  async function toollogiinUgugdulAvya(text: string) {
    // The save would empty the card that the answer has just filled. The text stays in the field.
    if (khadgaljBui.current) return;
    const khuuchinKhailt = suuliinKhailt.current;
    if (khuuchinKhailt?.too !== undefined && khailtiinDundakhTooEsekh(text)) {
      khuuchinKhailt.batalsanEsekh = true;
      return;
    }
    // The text stays until it is answered: what is typed or scanned meanwhile, or after a failure, replaces it.
    if (khailtRef.current?.isFocused()) bukhTextSongokh(khailtRef.current, text.length);
    if (!songosonToollogo) return medeeKharuulya('Анхаар', 'Тооллогын хуваарь сонгоно уу', 'warning');
    const khailt: Khailt = { utga: text, khariugui: [] };
    suuliinKhailt.current = khailt;
    setKhaijBui(true);
    const baraanuud = await baraanuudAvya(songosonToollogo, text);
    await bichijDuusakhKhuleekh(khailt);
    if (suuliinKhailt.current !== khailt) return;
    khailtOrkhikh();
    if (!baraanuud) return;
    // The code is there to be searched again when the count is saved.
    const aldagdakhEsekh = baraanuud.length > 0 && toolsonEsekh(odoogiinBaraa.current);
    if (!(await uurchlultOrkhikhEsekh(aldagdakhEsekh, 'үргэлжлүүлэхдээ'))) return setKhaikhUtga(text);
    const [baraa] = baraanuud;
    if (!baraa) {
      medeeKharuulya('Анхаар', `${text} кодтой барааны мэдээлэл олдсонгүй`, 'warning');
      khailtRef.current?.focus();
    } else if (baraanuud.length === 1) toollogoKhiikhBaraaSongoy(baraa, khailt);
    else {
      mushgultiinKhailt.current = khailt;
      setMushgultteiBaraanuuKharakh(baraanuud.map((mur) => ({ ...mur, shineerToolsonToo: 0 })));
      setTsonkh('mushgult');
    }
    setKhaikhUtga('');
  }

  /** An answer in the middle of typing would take the focus away from it. */
  async function bichijDuusakhKhuleekh(khailt: Khailt) {
    while (suuliinKhailt.current === khailt && !khailt.batalsanEsekh && khailt.bichsenTsag) {
      const uldsen = khailt.bichsenTsag + BICHIJ_DUUSAKH - Date.now();
      if (uldsen <= 0) return;
      await new Promise((duussan) => setTimeout(duussan, uldsen));
    }
  }

  /** While a search runs, a short number is the count of its item; anything else is the start of another search. */
  function khaikhUtgaBichye(text: string) {
    const khailt = suuliinKhailt.current;
    // Emptied before a count was begun, the field is free for another code.
    if (khailt && (text || khailt.too) && khailtiinDundakhTooEsekh(text))
      Object.assign(khailt, { too: text, batalsanEsekh: false, bichsenTsag: Date.now() });
    else khailtOrkhikh();
    setKhaikhUtga(text);
  }

  function toollogoKhiikhBaraaSongoy(baraa: ToolsonBaraa, khailt: Khailt) {
    const { too, batalsanEsekh } = khailt;
    kartiinKhailt.current = khailt;
    const shineerToolsonToo = too && tooOruulakhUtga(baraa, too);
    setToolsonBaraa(
      shineerToolsonToo && batalsanEsekh
        ? kartiinToollogoBeldey(baraa, shineerToolsonToo)
        : { ...baraa, shineerToolsonToo: shineerToolsonToo || undefined },
    );
    tooRef.current?.focus();
  }

  /** True when the server has stored the new totals; otherwise everything stays as it was typed. */
  async function khadgalya(
    khailt: Khailt,
    murnuud: ToolsonBaraa[],
    murnuudSolikh: (murnuud: ToolsonBaraa[]) => void,
    beldey = toollogoBeldey,
  ): Promise<boolean> {
    if (khadgaljBui.current || !songosonToollogo) return false;
    if (murnuud.some((baraa) => tooBuruuEsekh(baraa.shineerToolsonToo))) return false;
    /** The server adds nothing up: what others have counted meanwhile is shown first, the next tap saves the sum. */
    const niilberIlgeeye = async (): Promise<boolean> => {
      const odoogiinkh = await baraanuudAvya(songosonToollogo, khailt.utga);
      if (!odoogiinkh) return false;
      const busdiinkh = busdiinToollogo(murnuud, odoogiinkh, khailt.khariugui);
      if (busdiinkh) {
        murnuudSolikh(busdiinkh);
        // The message of a try that has failed would lie over the sum.
        tuluvAvya().amjiltguiSonorduulgaKhaakh?.();
        // What may be counted twice has to be read before the next tap.
        if (khailt.khariugui.length > 0) sanuulga('Анхаар', `${BUSAD_TOOLSON} ${ORSON_BAIJ_MAGADGUI}`);
        else medeeKharuulya('Анхаар', `${BUSAD_TOOLSON} Нийлбэрийг шалгаад дахин хадгална уу!`, 'warning');
        return false;
      }
      const ilgeekh = murnuud.map((mur) => khadgalakhMur(mur, beldey));
      const khariu = await uurchlultKhadgalya(khadgalakhBarimt(songosonToollogo, ilgeekh));
      if (khariu.turul === 'amjiltgui' && khariu.khariugui) khailt.khariugui.push(ilgeekh);
      return amjilttaiEsekh(khariu);
    };
    khadgaljBui.current = true;
    // Its answer would take the place of what is being saved.
    khailtOrkhikh();
    const khadgalsanEsekh = await achaallakh.khuleeye(niilberIlgeeye());
    khadgaljBui.current = false;
    if (!khadgalsanEsekh) return false;
    toollogoTseverlekh();
    medeeKharuulya('Амжилттай', 'Амжилттай хадгаллаа', 'success');
    return true;
  }

  /** Tells the user when a barcode stands where a count should. */
  function tooBuruuEsekh(text: unknown): boolean {
    const buruu = baarKodEsekh(text);
    if (buruu) medeeKharuulya('Анхаар', `"${text}" тоо биш байна`, 'warning');
    return buruu;
  }

  async function toollogiinUurchlultKhadgalya() {
    if (!toolsonBaraa) return;
    const solikh = ([baraa]: ToolsonBaraa[]) => setToolsonBaraa(baraa!);
    if (await khadgalya(kartiinKhailt.current!, [toolsonBaraa], solikh, kartiinToollogoBeldey))
      khailtiinTsag.current = setTimeout(() => khailtRef.current?.focus(), 100);
  }

  /** The rows can't be seen again once their sheet is closed. */
  async function mushgultKhaakh() {
    if (await uurchlultOrkhikhEsekh(mushgultteiBaraanuuKharakh.some(toolsonEsekh), 'үргэлжлүүлэхдээ'))
      setTsonkh(null);
  }

  async function mushgultiinUurchlultKhadgalya() {
    if (
      await khadgalya(mushgultiinKhailt.current!, mushgultteiBaraanuuKharakh, setMushgultteiBaraanuuKharakh)
    )
      setTsonkh(null);
  }

  function kartSolikh(solikh: (baraa: ToolsonBaraa) => ToolsonBaraa) {
    if (!khadgaljBui.current) setToolsonBaraa((baraa) => baraa && solikh(baraa));
  }

  function mushgultSolikh(dugaar: number, solikh: (baraa: ToolsonBaraa) => ToolsonBaraa) {
    if (!khadgaljBui.current)
      setMushgultteiBaraanuuKharakh((murnuud) =>
        murnuud.map((mur, index) => (index === dugaar ? solikh(mur) : mur)),
      );
  }

  const tooOruulakh = (text: string) => (baraa: ToolsonBaraa) => ({
    ...baraa,
    shineerToolsonToo: tooOruulakhUtga(baraa, text),
  });

  return {
    toollogiinKhuvaari,
    songosonToollogo,
    toolsonBaraa,
    mushgultteiBaraanuuKharakh,
    khaikhUtga,
    khaijBui,
    khaikhUtgaBichye,
    tsonkh,
    setTsonkh,
    mushgultKhaakh,
    khailtRef,
    tooRef,
    khuvaariKharakh,
    khuvaariSongokh,
    toollogiinUgugdulAvya,
    toollogiinUurchlultKhadgalya,
    mushgultiinUurchlultKhadgalya,
    tooOruulakhUtga: (text: string) => kartSolikh(tooOruulakh(text)),
    toollogoBeldey(text: string) {
      if (!tooBuruuEsekh(text))
        kartSolikh((baraa) => kartiinToollogoBeldey(baraa, tooOruulakhUtga(baraa, text)));
    },
    mushgultiinTooOruulakhUtga: (dugaar: number, text: string) => mushgultSolikh(dugaar, tooOruulakh(text)),
    mushgultiinToollogoBeldey(dugaar: number, text: string) {
      if (!tooBuruuEsekh(text))
        mushgultSolikh(dugaar, (baraa) => toollogoBeldey(baraa, tooOruulakhUtga(baraa, text)));
    },
    qrCodeUnshuulsanKodAvya(kod: string) {
      setKhaikhUtga(kod);
      toollogiinUgugdulAvya(kod);
      setTsonkh(null);
    },
  };
}
