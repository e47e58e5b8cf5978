import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Talbar } from '../talbar';
import { LAVLAKHUUD, salbariinAguulakh } from './lavlakhuud';
import { bagana, lavlakh, songolt, text, ZAAVAL_BISH } from './uusgekh';

/** What an operation needs to know before its goods list opens. */

type Aguulakhuud = readonly string[];

const uuriinSalbar = () => tuluvAvya().khandakhErkh?.salbariinKhoch ?? null;
const uuriinSalbariinMur = () => ({ SALBARIINKHOCH: uuriinSalbar() });

const salbariinLavlakh = (ner: string, khoch: string, busad?: Partial<Talbar>) =>
  lavlakh(ner, khoch, LAVLAKHUUD.salbar, { utga: uuriinSalbariinMur(), ...busad });

/** A warehouse of the branch in another field, emptied with that branch. */
const aguulakhiinLavlakh = (ner: string, khoch: string, salbariinTalbar: string, busad?: Partial<Talbar>) =>
  lavlakh(ner, khoch, salbariinAguulakh(salbariinTalbar), {
    utgataiBolUuriiguuTseverlene: salbariinTalbar,
    ...busad,
  });

const aguulakhiinSongolt = (aguulakhuud: Aguulakhuud, utga: string | null) =>
  songolt('Агуулах', 'aguulakh', aguulakhuud, { utga, ...bagana(0.3, 0.7) });

/** The goods go to a customer or to an employee, never to both. */
const khariltsagchEsvelAjiltan = () => [
  lavlakh('Харилцагч', 'khariltsagch', LAVLAKHUUD.khariltsagch, {
    ...ZAAVAL_BISH,
    utgataiBolUuriiguuTseverlene: 'ajiltan',
  }),
  lavlakh('Ажилтан', 'ajiltan', LAVLAKHUUD.ajiltan, {
    ...ZAAVAL_BISH,
    utgataiBolUuriiguuTseverlene: 'khariltsagch',
  }),
];

const ijilBaijBolokhgui = (ekhkniiUtga: string, suuliinUtga: string, tailbar: string): Talbar => ({
  tusgaiShalguur: true,
  ijilUtgaZuvshuurukhgui: [
    { ekhkniiUtga, suuliinUtga, ankhaaruulga: { garchig: 'Сонгох боломжгүй', tailbar } },
  ],
});

/** A sale or another movement of the own branch's goods. */
const uuriinSalbariinBaraa = (aguulakhuud: Aguulakhuud, aguulakh: string | null) => [
  text('Салбар', 'salbar', {
    ...ZAAVAL_BISH,
    utga: uuriinSalbar(),
    zasakhEsekh: false,
    ...bagana(0.3, 0.7),
  }),
  aguulakhiinSongolt(aguulakhuud, aguulakh),
  ...khariltsagchEsvelAjiltan(),
];

const managerBorluulalt = () => [
  salbariinLavlakh('Салбар', 'salbar', bagana(0.3, 0.7)),
  aguulakhiinLavlakh('Агуулах', 'aguulakh', 'salbar', bagana(0.3, 0.7)),
  ...khariltsagchEsvelAjiltan(),
];

const khudulguun = () => [
  ijilBaijBolokhgui(
    'zarlagdakhSalbar,zarlagdakhAguulakh',
    'orlogdokhSalbar,orlogdokhAguulakh',
    'Орлогодох, зарлагадах салбар агуулахууд ижил байж болохгүй!',
  ),
  salbariinLavlakh('Зарлагадах салбар', 'zarlagdakhSalbar'),
  aguulakhiinLavlakh('Зарлагадах агуулах', 'zarlagdakhAguulakh', 'zarlagdakhSalbar', {
    doorooTusgaarlakh: true,
  }),
  salbariinLavlakh('Орлогодох салбар', 'orlogdokhSalbar'),
  aguulakhiinLavlakh('Орлогодох агуулах', 'orlogdokhAguulakh', 'orlogdokhSalbar'),
];

/** The branch that is asked for goods; nothing is preset. */
const khuseltiinZarlagdakhSalbar = () =>
  salbariinLavlakh('Зарлагадах салбар', 'zarlagdakhSalbar', { utga: null, doorooTusgaarlakh: true });

const managerBaraaAvakhKhuselt = () => [
  ijilBaijBolokhgui(
    'zarlagdakhSalbar',
    'orlogdokhSalbar',
    'Орлогодох, зарлагадах салбар ижил байж болохгүй!',
  ),
  khuseltiinZarlagdakhSalbar(),
  salbariinLavlakh('Орлогодох салбар', 'orlogdokhSalbar'),
  aguulakhiinLavlakh('Орлогодох агуулах', 'orlogdokhAguulakh', 'orlogdokhSalbar'),
];

const baraaAvakhKhuselt = (aguulakhuud: Aguulakhuud) => [
  khuseltiinZarlagdakhSalbar(),
  text('Орлогодох салбар', 'orlogdokhSalbar', { ...ZAAVAL_BISH, utga: uuriinSalbar(), zasakhEsekh: false }),
  aguulakhiinSongolt(aguulakhuud, aguulakhuud[0]!),
];

type TalbaruudUusgekh = (aguulakhuud: Aguulakhuud) => Talbar[];

interface Ekhlel {
  /** For sales managers, in place of the other one; they pick warehouses from the server. */
  manager?: TalbaruudUusgekh;
  /** For all others, as soon as there are warehouses to choose from. */
  busad?: TalbaruudUusgekh;
  /** For everyone, with or without warehouses. */
  bukh?: TalbaruudUusgekh;
}

const EKHLELUUD: Record<string, Ekhlel> = {
  [tsesniiKhoch.SHUUD_BORLUULALT]: {
    manager: managerBorluulalt,
    busad: (aguulakhuud) => uuriinSalbariinBaraa(aguulakhuud, aguulakhuud[0]!),
  },
  [tsesniiKhoch.KHUDULGUUN]: { bukh: khudulguun },
  [tsesniiKhoch.BUSAD_ORLOGO]: { busad: (aguulakhuud) => uuriinSalbariinBaraa(aguulakhuud, null) },
  [tsesniiKhoch.BUSAD_ZARLAGA]: { busad: (aguulakhuud) => uuriinSalbariinBaraa(aguulakhuud, null) },
  [tsesniiKhoch.KHUDULGUUN_TUGEEGCH_AGUULAKH]: {
    busad: (aguulakhuud) => [aguulakhiinSongolt(aguulakhuud, null)],
  },
  [tsesniiKhoch.BARAA_AVAKH_KHUSELT]: { manager: managerBaraaAvakhKhuselt, busad: baraaAvakhKhuselt },
};

/**
 * Hands over the fields that the current operation starts with. An operation that asks for nothing, or has no
 * warehouse to offer yet, hands over none.
 */
export function burtgelEkhleliinTalbaruudAvya(
  setTalbaruud: (talbaruud: Talbar[]) => void,
  aguulakhuud?: Aguulakhuud | null,
): void {
  const { songogdsonTsesniiNer, khandakhErkh } = tuluvAvya();
  const { manager, busad, bukh } = EKHLELUUD[songogdsonTsesniiNer] ?? {};
  const uusgekh =
    bukh ??
    (manager && khandakhErkh?.buleg === 'BorluulaltiinManager'
      ? manager
      : aguulakhuud?.length
        ? busad
        : undefined);
  if (uusgekh) setTalbaruud(uusgekh(aguulakhuud ?? []));
}
