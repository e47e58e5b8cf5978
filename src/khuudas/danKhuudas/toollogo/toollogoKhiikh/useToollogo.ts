import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { medeeKharuulya } from '#/khuudas/medeeniiMur';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { bukhTextSongokh } from '#/platform/textOruulga';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { khariuniiJagsaalt } from '#/server_client/khariu';
import {
  BICHIJ_DUUSAKH,
  baarKodEsekh,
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

/** A search on its way, with the count that is typed for its item meanwhile. */
interface Khailt {
  too?: string;
  batalsanEsekh?: boolean;
  /** When the last key was pressed. */
  bichsenTsag?: number;
}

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
  async function toollogiinJagsaaltAvya(ekhniigSongokh: boolean): Promise<boolean> {
    const khariu = await achaallakh.khuleeye(khuvaariudAvya());
    const khuvaariud = khariuniiJagsaalt<Khuvaari>(khariu);
    if (!khuvaariud) return khariu.turul === 'amjiltgui';
    setToollogiinKhuvaari(khuvaariud);
    if (ekhniigSongokh) toollogoSolikh(khuvaariud[0] ?? null);
    khailtRef.current?.focus();
    return true;
  }

  async function khuvaariKharakh() {
    if (await toollogiinJagsaaltAvya(false)) setTsonkh('khuvaari');
  }

  /** Nothing looked up for one schedule may be saved into another. */
  function toollogoSolikh(khuvaari: Khuvaari | null) {
    setSongosonToollogo(khuvaari);
    if (khuvaari?.khoch === songosonToollogo?.khoch) return;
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
    const khailt: Khailt = {};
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

  function toollogoKhiikhBaraaSongoy(baraa: ToolsonBaraa, { too, batalsanEsekh }: Khailt) {
    const shineerToolsonToo = too && tooOruulakhUtga(baraa, too);
    setToolsonBaraa(
      shineerToolsonToo && batalsanEsekh
        ? kartiinToollogoBeldey(baraa, shineerToolsonToo)
        : { ...baraa, shineerToolsonToo: shineerToolsonToo || undefined },
    );
    tooRef.current?.focus();
  }

  /** True when the server has stored the new totals; otherwise everything stays as it was typed. */
  async function khadgalya(baraanuud: ToolsonBaraa[]): Promise<boolean> {
    if (khadgaljBui.current || baraanuud.some((baraa) => tooBuruuEsekh(baraa.shineerToolsonToo)))
      return false;
    if (!songosonToollogo) {
      medeeKharuulya('Анхаар', 'Тооллогын хуваарь сонгоно уу', 'warning');
      return false;
    }
    const barimt = khadgalakhBarimt(songosonToollogo, baraanuud);
    khadgaljBui.current = true;
    // Its answer would take the place of what is being saved.
    khailtOrkhikh();
    const khadgalsanEsekh = await achaallakh.khuleeye(uurchlultKhadgalya(barimt));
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
    if (toolsonBaraa && (await khadgalya([khadgalakhMur(toolsonBaraa, kartiinToollogoBeldey)])))
      khailtiinTsag.current = setTimeout(() => khailtRef.current?.focus(), 100);
  }

  /** The rows can't be seen again once their sheet is closed. */
  async function mushgultKhaakh() {
    if (await uurchlultOrkhikhEsekh(mushgultteiBaraanuuKharakh.some(toolsonEsekh), 'үргэлжлүүлэхдээ'))
      setTsonkh(null);
  }

  async function mushgultiinUurchlultKhadgalya() {
    if (await khadgalya(mushgultteiBaraanuuKharakh.map((mur) => khadgalakhMur(mur)))) setTsonkh(null);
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
