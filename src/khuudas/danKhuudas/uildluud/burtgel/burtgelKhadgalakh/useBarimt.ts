import { useRef, useState } from 'react';
import type { BarimtiinMedeelel, BmKhariu } from '#/goods_model/barimt';
import { baraaniiButetsTodorkhoilokhFunc } from '#/goods_model/butets';
import { negEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { khariltsagchiinKholbooAvya } from '#/server_client/khariltsagchiinKholboo';
import { achiltguigKhelekh, ilgeeye } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { margaash, ognooText } from '#/server_client/ognoo';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import {
  barimtiinMedeelelBurduulya_butsaaltAvakh,
  barimtiinMedeelelBurduulya_butsaaltiinKhuselt,
  barimtiinMedeelelBurduulya_negjUne_too,
  barimtiinMedeelelBurduulya_tug,
  barimtShalguulya,
} from '../barimtBurduulekh';
import { tailbarBeldekh } from '../barimtiinText';
import { khyamdralBagtslakh } from './khyamdral';
import { type BarimtiinEkh, DAKHIN_SHALGAKH_KHUDULGUUN, type Nukhtsul } from './nukhtsul';
import { shalguulakhUgugdul, uurchlugdsunEsekh } from './shalguulakhUgugdul';
import { songosonBaraaAvya } from './songosonBaraa';
import {
  butsaaltKhasakh,
  type KharuulakhKhyamdral,
  khuvaaltTaaruulakh,
  type SuuliinUnelelt,
  type TulburiinKhuvaalt,
  uneleye,
} from './uneTootsoo';

export interface BarimtiinTuluv {
  /** As it is shown: priced, or as it is stored. */
  barimt: BarimtiinMedeelel | null;
  niitDun: number | null;
  niitToo: number | null;
  khyamdral: KharuulakhKhyamdral | null;
  /** Of delivery, or of a return's prices: "YYYY-MM-DD". */
  ognoo: string;
  /** By the user. */
  ognooSongosonEsekh: boolean;
  tailbar: string;
  khuvaalt: TulburiinKhuvaalt;
  utas: string;
  /** By the user: what is known of the customer may be newer the next time. */
  utasBichsenEsekh: boolean;
  matritsiinZurag: unknown;
}

function ekhniiTuluv(params: BurtgelKhadgalakhParams, nukhtsul: Nukhtsul): BarimtiinTuluv {
  const khadgalsan = params.khargalzakhMedeelel;
  const bichsen = params.damjuulakhUtga?.bichsen;
  const khurgekhEsekh =
    nukhtsul.buleg === 'ZakhialgiinBorluulagch' && nukhtsul.uildel === tsesniiKhoch.ZAKHIALGA_AVAKH;
  // A day of delivery may be over by now; the prices of a return are often those of an earlier day.
  const songosonOgnoo = khurgekhEsekh && (bichsen?.ognoo ?? '') < ognooText() ? undefined : bichsen?.ognoo;
  const dakhinKhudulguunEsekh = nukhtsul.turuliinKhoch === DAKHIN_SHALGAKH_KHUDULGUUN;
  // A document that is only looked at, decided or corrected says what its own maker wrote, if only nothing.
  const uuriinTailbar =
    khadgalsan &&
    (nukhtsul.gorim === 'kharakh' ||
      nukhtsul.gorim === 'batlakh' ||
      (nukhtsul.ekh === 'shalguulakh' && (nukhtsul.gorim === 'zasakh' || nukhtsul.gorim === 'ilgeekh')));
  const khariltsagch = khadgalsan?.khariltsagchiinKhoch || tuluvAvya().zochilsonKhariltsagch?.Khoch;
  return {
    barimt: null,
    niitDun: null,
    niitToo: null,
    khyamdral: null,
    ognoo: ognooText(
      songosonOgnoo ?? (khurgekhEsekh ? (khadgalsan?.khurgekhOgnoo ?? margaash()) : undefined),
    ),
    ognooSongosonEsekh: !!songosonOgnoo,
    tailbar:
      bichsen?.tailbar ??
      (khadgalsan?.tailbar ||
        (uuriinTailbar
          ? ''
          : tailbarBeldekh(nukhtsul.ajillakhBuleg, dakhinKhudulguunEsekh ? khadgalsan : null))),
    khuvaalt: { belneer: bichsen?.belneer ?? 0, dansaar: bichsen?.dansaar ?? 0 },
    utas: bichsen?.utas || (khariltsagchiinKholbooAvya(khariltsagch)?.utas ?? ''),
    utasBichsenEsekh: !!bichsen?.utas,
    matritsiinZurag: params.damjuulakhUtga?.matritsiinZurag,
  };
}

/** The gifts are goods too: each is told how it is broken down. */
const olgoltAngilya = ({ uramshuulluud, dungiinUramshuulal }: BarimtiinMedeelel): Promise<unknown> =>
  Promise.all(
    [...(uramshuulluud ?? []), dungiinUramshuulal]
      .flatMap((uramshuulal) => uramshuulal?.olgolt ?? [])
      .map((olgolt) => baraaniiButetsTodorkhoilokhFunc(olgolt, true, false)),
  );

/** What the customer has brought back today; undefined when it can't be had. */
async function butsaaltiinDunAvya(khariltsagchiinKhoch?: string | null): Promise<number | undefined> {
  const khariu = achiltguigKhelekh(
    await ilgeeye(
      KHOLBOKHZAM.MEDEELEL.BARIMT.AMTUG_ButsaaltiinDun,
      { khariltsagchiinKhoch, ognoo: ognooText() },
      { achaallakh: true },
    ),
  );
  if (khariu.turul === 'utga') return tooBolgokh(khariu.utga);
  return khariu.turul === 'utgagui' ? 0 : undefined;
}

/** The document that the screen shows, and its figures. Callbacks handed to other screens work on the newest. */
export function useBarimt(params: BurtgelKhadgalakhParams, nukhtsul: Nukhtsul) {
  const [tuluv, setTuluv] = useState(() => ekhniiTuluv(params, nukhtsul));
  const odoo = useRef(tuluv);
  const uurchlukh = (shine: Partial<BarimtiinTuluv>) => {
    odoo.current = { ...odoo.current, ...shine };
    setTuluv(odoo.current);
  };
  const unelelt = useRef<{
    /** Only the newest pricing may show its document. */
    dugaar: number;
    ankhniiUtgaBM: BarimtiinMedeelel | null;
    /** Shown yet or not. */
    shineBarimt: BarimtiinMedeelel | null;
    suuliin: SuuliinUnelelt | null;
  }>({ dugaar: 0, ankhniiUtgaBM: null, shineBarimt: null, suuliin: null }).current;

  const setAnkhniiUtgaBM = (barimt: BarimtiinMedeelel) => {
    unelelt.ankhniiUtgaBM = barimt;
  };

  async function setbmKhariu({ barimtiinMedeelel, tootsoololKhiikh }: BmKhariu): Promise<void> {
    const dugaar = ++unelelt.dugaar;
    const barimt = structuredClone(barimtiinMedeelel);
    unelelt.shineBarimt = barimt;
    // The document of before could be saved meanwhile.
    await new KhuudasAchaallakhUilchilgee().khuleeye(olgoltAngilya(barimt));
    if (dugaar !== unelelt.dugaar) return;
    let unelsen = uneleye(barimt, unelelt.ankhniiUtgaBM?.niitDun, tootsoololKhiikh, unelelt.suuliin);
    unelelt.suuliin = unelsen.suuliin;
    const { buleg, ajillakhBuleg, duussanEsekh, ekh } = nukhtsul;
    if (buleg === 'Tugeegch' || buleg === 'AmbaariinTugeegch' || duussanEsekh)
      barimt.baraaniiKhyamdral_bagtsalsan = khyamdralBagtslakh(barimt.baraanuud ?? []);

    let { khuvaalt } = odoo.current;
    if (
      ajillakhBuleg === 'AmbaariinTugeegch_tugeekh' &&
      ekh === 'shalguulakh' &&
      negEsekh(barimt.tulburiinKhelber)
    ) {
      const khadgalsanKhuvaalt = { belneer: barimt.belneer ?? 0, dansaar: barimt.dansaar ?? 0 };
      if (duussanEsekh && barimt.butsaaltiinDun != null) khuvaalt = khadgalsanKhuvaalt;
      else {
        const zochilson = duussanEsekh ? null : tuluvAvya().zochilsonKhariltsagch?.Khoch;
        const butsaaltiinDun = await butsaaltiinDunAvya(zochilson ?? barimt.khariltsagchiinKhoch);
        if (butsaaltiinDun === undefined || dugaar !== unelelt.dugaar) return;
        unelsen = butsaaltKhasakh(barimt, unelsen, butsaaltiinDun);
        unelelt.suuliin = unelsen.suuliin;
        const { tulukhDun } = unelsen;
        const bichsenEsekh = tooNiilber([khuvaalt.belneer, khuvaalt.dansaar], Number) > 0;
        khuvaalt = khuvaaltTaaruulakh(bichsenEsekh ? khuvaalt : khadgalsanKhuvaalt, tulukhDun);
      }
    }
    uurchlukh({
      barimt,
      khuvaalt,
      niitDun: unelsen.tulukhDun,
      khyamdral: unelsen.khyamdralKharuulakh,
      ...(ekh === 'butsaaltShalguulakh' && barimt.ognoo && { ognoo: ognooText(barimt.ognoo) }),
    });
  }

  function barimtSolikh(barimt: BarimtiinMedeelel): void {
    unelelt.shineBarimt = barimt;
    uurchlukh({ barimt });
  }

  const setteruud = {
    setbmKhariu,
    setAnkhniiUtgaBM,
    setniitToo: (niitToo: number) => uurchlukh({ niitToo }),
    setniitDun: (niitDun: number) => uurchlukh({ niitDun }),
    setbelneer: (belneer: number) => uurchlukh({ khuvaalt: { ...odoo.current.khuvaalt, belneer } }),
    setdansaar: (dansaar: number) => uurchlukh({ khuvaalt: { ...odoo.current.khuvaalt, dansaar } }),
  };
  const tsugluulsan = { tsugluulsanBaraa: params.damjuulakhUtga?.tsugluulsanBaraa };

  function barimtAvya(barimtiinMedeelel: BarimtiinMedeelel, tootsoololKhiikh: boolean): void {
    setAnkhniiUtgaBM(structuredClone(barimtiinMedeelel));
    setbmKhariu({ barimtiinMedeelel, tootsoololKhiikh });
  }

  function barimtiinMedeelelShalguulya(): void {
    const khadgalsan = params.khargalzakhMedeelel;
    const { gorim, uildel } = nukhtsul;
    const { BUSAD_ORLOGO, BUSAD_ZARLAGA, KHUDULGUUN } = tsesniiKhoch;
    if (uildel === BUSAD_ORLOGO || uildel === BUSAD_ZARLAGA || uildel === KHUDULGUUN)
      barimtiinMedeelelBurduulya_negjUne_too(tsugluulsan, { setniitToo: setteruud.setniitToo });
    const kharakhEsekh = gorim === 'batlakh' || gorim === 'kharakh';
    const zasaaguiEsekh =
      gorim === 'zasakh' && khadgalsan && !uurchlugdsunEsekh(params, khadgalsan, nukhtsul);
    if (khadgalsan && (kharakhEsekh || zasaaguiEsekh)) {
      barimtAvya(khadgalsan, false);
      return;
    }
    const { nkhatTootsokh, nuatTootsokh } = nukhtsul.ekhlel;
    const songolt = {
      nkhatTootsokh: !!nkhatTootsokh,
      nuatTootsokh: !!nuatTootsokh,
      tailbar: odoo.current.tailbar,
    };
    barimtShalguulya(shalguulakhUgugdul(params, nukhtsul, songolt), (barimt) => barimtAvya(barimt, true));
  }

  const butsaaltShalguulya = () => {
    const khadgalsan = params.khargalzakhMedeelel;
    const { ognoo, ognooSongosonEsekh } = odoo.current;
    return barimtiinMedeelelBurduulya_butsaaltiinKhuselt(
      {
        ...tsugluulsan,
        ognoo: (ognooSongosonEsekh ? null : khadgalsan?.ognoo) || ognoo,
        barimtiinKhoch: khadgalsan?.barimtiinKhoch,
        ursgaliinTulkhuur: khadgalsan?.ursgaliinTulkhuur,
      },
      setteruud,
    );
  };

  /** What the screen starts with; run again when the server could not be asked. */
  const EKHLELT: Record<BarimtiinEkh, () => void> = {
    too: () => barimtiinMedeelelBurduulya_negjUne_too(tsugluulsan, { setniitToo: setteruud.setniitToo }),
    tooDun: () => barimtiinMedeelelBurduulya_negjUne_too(tsugluulsan, setteruud),
    butsaaltAvakh: () => barimtiinMedeelelBurduulya_butsaaltAvakh(tsugluulsan, setteruud),
    savlagaa: () => {},
    khadgalsan: () => barimtiinMedeelelBurduulya_tug({ params }, setteruud),
    butsaaltShalguulakh: butsaaltShalguulya,
    shalguulakh: barimtiinMedeelelShalguulya,
  };

  function dungiinUramshuulalTootsokh(songogdson: readonly Baraa[]): void {
    if (!unelelt.shineBarimt?.dungiinUramshuulal) return;
    const barimtiinMedeelel = songosonBaraaAvya(unelelt.shineBarimt, songogdson);
    setbmKhariu({ barimtiinMedeelel, tootsoololKhiikh: true });
  }

  return {
    tuluv,
    odooTuluv: () => odoo.current,
    uurchlukh,
    ankhniiUtgaBM: () => unelelt.ankhniiUtgaBM,
    setbmKhariu,
    ekhlekh: EKHLELT[nukhtsul.ekh],
    /** Chosen on another screen, which has worked the amounts out. */
    barimtSolikh,
    butsaaltShalguulya,
    dungiinUramshuulalTootsokh,
  };
}
