/** Cancels what the server already holds. The screens ask the user before they call. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { APPZAM } from '#/server_client/appzam';
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import {
  amjilttaiEsekh,
  ilgeeye,
  khiigdsenEsekh,
  negUdaaKhiiye,
  uildelKhiiye,
  uildliinKhariu,
} from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { sergeejButsakh } from '#/server_client/khudulguun';
import { khashilttai } from '#/server_client/text';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

type Barimt = Pick<BarimtiinMedeelel, 'barimtiinKhoch' | 'ursgaliinTulkhuur' | 'barimtiinTurul'> & {
  achiltiinKhoch?: string | null;
};
/** The params of the calling screen. */
type Params = { butsakhKhuudas?: string | null; nukhtsluurUgugdulKharakh?: unknown } | null | undefined;

const { KhariltsagchiinJagsaalt, ShiidverlekhBarimtuud } = APPZAM.UILDLUUD;

interface Tsutslalt {
  zam: string;
  ugugdul: unknown;
  sonorduulga: [garchig: string, tailbar?: string];
  /** Runs before the user is told. */
  tsutslagdsan?: () => void;
  daraakhUildel: () => void;
  /** Runs after every answer, also one that refuses; a failed request brings none. */
  khariutsan?: () => void;
}

async function tsutslakh({
  zam,
  ugugdul,
  sonorduulga: [garchig, tailbar = ''],
  tsutslagdsan,
  daraakhUildel,
  khariutsan,
}: Tsutslalt): Promise<void> {
  const khariu = await uildelKhiiye(zam, ugugdul, { khiigdsen: amjilttaiEsekh });
  if (amjilttaiEsekh(khariu)) {
    tsutslagdsan?.();
    sonorduulgaKharuulakh(garchig, tailbar, 'amjilttai');
    daraakhUildel();
  }
  if (khariu && khariu.turul !== 'amjiltgui') khariutsan?.();
}

/** Back to where the document was opened; what lists it must not offer it again. */
function butsakh(params: Params, undsenZam: string): void {
  const { butsakhKhuudas, nukhtsluurUgugdulKharakh } = params ?? {};
  sergeejButsakh(butsakhKhuudas || undsenZam, nukhtsluurUgugdulKharakh ? { nukhtsluurUgugdulKharakh } : {});
}

/** The row of the customer list is this same record, so that the list shows it too. */
function khariltsagchiinZakhialgaTsutslagdsan(): void {
  const khariltsagch = tuluvAvya().zochilsonKhariltsagch;
  if (khariltsagch) khariltsagch.ZakhialgaAvsanEsekh = 3;
}

/** A customer's order, or his return request, which leaves the order as it is. */
export function barimtUstgakh({ barimtiinKhoch }: Barimt, params: Params): void {
  const butsaaltEsekh = tuluvAvya().songogdsonTsesniiNer === tsesniiKhoch.BUTSAALTIIN_KHUSELT;
  tsutslakh({
    zam: 'zmstg/fex/khtztsuya',
    ugugdul: { BarimtiinKhoch: barimtiinKhoch },
    sonorduulga: ['Амжилттай цуцлагдлаа'],
    tsutslagdsan: butsaaltEsekh ? undefined : khariltsagchiinZakhialgaTsutslagdsan,
    daraakhUildel: () => butsakh(params, KhariltsagchiinJagsaalt),
  });
}

type Butsaalt = [
  barimt: Barimt,
  params: Params,
  /** In place of the document's own code. */
  barimtiinKhoch?: string | null,
  /** Without `params` the caller goes on here. */
  daraakhUildel?: (() => void) | null,
];

const butsaaltOrkhikh = (
  zam: string,
  ugugdul: unknown,
  medee: string,
  [, params, , daraakhUildel]: Butsaalt,
) =>
  tsutslakh({
    zam,
    ugugdul,
    sonorduulga: [medee],
    tsutslagdsan: params ? khariltsagchiinZakhialgaTsutslagdsan : undefined,
    daraakhUildel: () => (params ? butsakh(params, KhariltsagchiinJagsaalt) : daraakhUildel?.()),
  });

/** A return that a distributor was to take back: another day. */
export function butsaaltKhoishluulakh(...butsaalt: Butsaalt): Promise<void> {
  const [barimt, , barimtiinKhoch] = butsaalt;
  const ugugdul = { BarimtiinKhoch: barimtiinKhoch || barimt.barimtiinKhoch };
  return butsaaltOrkhikh('zmstg/fex/khtzkhshya', ugugdul, 'Амжилттай хойшлогдлоо', butsaalt);
}

/** A return that a distributor was to take back: not at all. */
export function butsaaltTsutslakh(...butsaalt: Butsaalt): Promise<void> {
  const [barimt, , barimtiinKhoch] = butsaalt;
  const ugugdul = {
    barimtiinKhoch: barimtiinKhoch || barimt.barimtiinKhoch,
    achiltiinKhoch: barimt.achiltiinKhoch ?? '',
  };
  return butsaaltOrkhikh('zmstg/fex/ttkhbutsuya', ugugdul, 'Амжилттай цуцлагдлаа', butsaalt);
}

/** Asks the accountant to cancel a document that was saved. */
export function khadgalsanBarimtTsutslakh({ barimtiinKhoch, barimtiinTurul }: Barimt): void {
  tsutslakh({
    zam: 'zmstg/fex/khshbztskhi',
    ugugdul: { barimtiinKhoch, barimtiinTurul },
    sonorduulga: ['Амжилттай', 'Цуцлах хүсэлт БМ нягтлан руу илгээлээ'],
    daraakhUildel: () => sergeejButsakh(APPZAM.UNDSEN),
  });
}

/** Codes as the server puts them into its query: 'A','B'. */
export const khochuud = (utguud: (string | null | undefined)[]): string => utguud.map(khashilttai).join(',');

/** The body that cancels these documents. */
export const tuluvluguutBusZakhialgiinUgugdul = (barimtuud: readonly Barimt[]) => ({
  barimtiinKhochuud: khochuud(barimtuud.map((barimt) => barimt.barimtiinKhoch)),
  ursgaliinKhochuud: khochuud(barimtuud.map((barimt) => barimt.ursgaliinTulkhuur)),
});

type Ustgalt<Ugugdul> = [
  ugugdul: Ugugdul,
  params: Params,
  /** Without `params` the caller goes on here. */
  daraakhUildel?: ((khariu: 'Amjilttai') => void) | null,
  setSongogdsonBarimtuud?: ((barimtuud: []) => void) | null,
  setAchaallajBaina?: ((achaallajBaina: false) => void) | null,
];

function ustgakh<Ugugdul>(
  zam: string,
  medee: string,
  [ugugdul, params, daraakhUildel, setSongogdsonBarimtuud, setAchaallajBaina]: Ustgalt<Ugugdul>,
): void {
  tsutslakh({
    zam,
    ugugdul,
    sonorduulga: [medee],
    daraakhUildel: () => (params ? butsakh(params, ShiidverlekhBarimtuud) : daraakhUildel?.('Amjilttai')),
    khariutsan: () => {
      setSongogdsonBarimtuud?.([]);
      setAchaallajBaina?.(false);
    },
  });
}

/** Unplanned orders, one or several. */
export const tuluvluguutBusZakhialgaUstgakh_bts = (
  ...ustgalt: Ustgalt<ReturnType<typeof tuluvluguutBusZakhialgiinUgugdul>>
): void => ustgakh('zmstg/fex/khttbztsya', 'Амжилттай цуцлагдлаа', ustgalt);

/** A van distributor's request for goods, by its code. */
export const baraaAvakhKhuseltUstgakh_amtug = (...ustgalt: Ustgalt<string>): void =>
  ustgakh('bts_tugeegchiinBaraaAvakhKhuseltUstgaya', 'Амжилттай устгалаа', ustgalt);

/** A movement from a distributor to a warehouse that was sent back to be checked again. */
export function tugeegcheesAguulakhDakhinShalguulakhUstgakh(
  { barimtiinKhoch }: Barimt,
  params: Params,
): void {
  tsutslakh({
    zam: 'bts_tugeegcheesAguulakhiinKhudulguunUstgaya',
    ugugdul: { barimtiinKhoch },
    sonorduulga: ['Амжилттай', 'Түгээгчээс агуулахын хөдөлгөөн цуцлагдлаа!'],
    daraakhUildel: () => butsakh(params, ShiidverlekhBarimtuud),
  });
}

/** It takes two queries of the server's; a failed first one leaves the document as it is. */
async function shuudBorluulaltUstgaya({ barimtiinKhoch }: Barimt): Promise<boolean> {
  for (const ner of [
    EKHBICHMELUUD.SHUUD_BORLUULALTIIN_UNDSEN_USTGAKH,
    EKHBICHMELUUD.SHUUD_BORLUULALTIIN_ZADARGAA_USTGAKH,
  ]) {
    const asuulga = {
      ekhBichmel: ekhBichmeliinText(ner),
      utguud: { '{barimtiinKhoch}': barimtiinKhoch },
      khaikhTalbaruud: '',
      khuudasniiKhemjee: 10,
      khuudasniiDugaar: 0,
    };
    const khariu = await ilgeeye(KHOLBOKHZAM.EKHBICHMEL, asuulga, { engiin: true });
    if (!khiigdsenEsekh(uildliinKhariu(khariu))) return false;
  }
  return true;
}

/** A direct sale that was sent back. */
export const shuudBorluulaltDakhinShalgakhUstgakh_bts = (
  barimt: Barimt,
  daraakhUildel: () => void,
): Promise<void> =>
  negUdaaKhiiye('shuudBorluulaltUstgakh', async () => {
    if (!(await new KhuudasAchaallakhUilchilgee().khuleeye(shuudBorluulaltUstgaya(barimt)))) return;
    sonorduulgaKharuulakh('Амжилттай цуцлагдлаа', '', 'amjilttai');
    daraakhUildel();
  });
