/** Cancels what the server already holds. The screens ask the user before they call. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { APPZAM } from '#/server_client/appzam';
import { amjilttaiEsekh, ilgeeye } from '#/server_client/khariu';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

type Barimt = Pick<BarimtiinMedeelel, 'barimtiinKhoch' | 'ursgaliinTulkhuur'>;
/** The params of the calling screen. */
type Params = { butsakhKhuudas?: string | null } | null | undefined;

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

/** A request that failed has been reported; any answer but "Amjilttai" changes nothing. */
async function tsutslakh({
  zam,
  ugugdul,
  sonorduulga: [garchig, tailbar = ''],
  tsutslagdsan,
  daraakhUildel,
  khariutsan,
}: Tsutslalt): Promise<void> {
  const khariu = await ilgeeye(zam, ugugdul, { achaallakh: true });
  if (amjilttaiEsekh(khariu)) {
    tsutslagdsan?.();
    sonorduulgaKharuulakh(garchig, tailbar, 'amjilttai');
    daraakhUildel();
  }
  if (khariu.turul !== 'amjiltgui') khariutsan?.();
}

const butsakh = (params: Params, undsenZam: string) =>
  utgaarIrsenZamiigNeekh(params?.butsakhKhuudas || undsenZam);

/** The row of the customer list is this same record, so that the list shows it too. */
function khariltsagchiinZakhialgaTsutslagdsan(): void {
  const khariltsagch = tuluvAvya().zochilsonKhariltsagch;
  if (khariltsagch) khariltsagch.ZakhialgaAvsanEsekh = 3;
}

/** A customer's order. */
export function barimtUstgakh({ barimtiinKhoch }: Barimt, params: Params): void {
  tsutslakh({
    zam: 'zmstg/fex/khtztsuya',
    ugugdul: { BarimtiinKhoch: barimtiinKhoch },
    sonorduulga: ['Амжилттай цуцлагдлаа'],
    tsutslagdsan: khariltsagchiinZakhialgaTsutslagdsan,
    daraakhUildel: () => butsakh(params, KhariltsagchiinJagsaalt),
  });
}

/** Codes as the server puts them into its query: 'A','B'. */
const khochuud = (utguud: (string | null | undefined)[]) => utguud.map((utga) => `'${utga ?? ''}'`).join(',');

/** The body that cancels these documents. */
export const tuluvluguutBusZakhialgiinUgugdul = (barimtuud: readonly Barimt[]) => ({
  barimtiinKhochuud: khochuud(barimtuud.map((barimt) => barimt.barimtiinKhoch)),
  ursgaliinKhochuud: khochuud(barimtuud.map((barimt) => barimt.ursgaliinTulkhuur)),
});

/** Unplanned orders, one or several. Without `params` the caller goes on in `daraakhUildel`. */
export function tuluvluguutBusZakhialgaUstgakh_bts(
  ugugdul: ReturnType<typeof tuluvluguutBusZakhialgiinUgugdul>,
  params: Params,
  daraakhUildel?: ((khariu: 'Amjilttai') => void) | null,
  setSongogdsonBarimtuud?: ((barimtuud: []) => void) | null,
  setAchaallajBaina?: ((achaallajBaina: false) => void) | null,
): void {
  tsutslakh({
    zam: 'zmstg/fex/khttbztsya',
    ugugdul,
    sonorduulga: ['Амжилттай цуцлагдлаа'],
    daraakhUildel: () => (params ? butsakh(params, ShiidverlekhBarimtuud) : daraakhUildel?.('Amjilttai')),
    khariutsan: () => {
      setSongogdsonBarimtuud?.([]);
      setAchaallajBaina?.(false);
    },
  });
}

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
