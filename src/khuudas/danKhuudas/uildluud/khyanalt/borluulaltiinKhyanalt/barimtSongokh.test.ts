/*
 * Checks which way of opening `neeltSongokh` picks for a kind of document, its status and the
 * user's group, and how `ognooSolikh` changes the filter. Each result is flattened to a short
 * text, so that one table row holds a whole case.
 */
import type { Buleg } from '#/server_client/turul';
import type { NukhtsluurUgugdulKharakh } from '../khyanaltNeekh';
import { neeltSongokh } from './barimtSongokh';
import { ankhniiShuult, ognooSolikh } from './durem';

/**
 * The rules read nothing but this flag, so the cast stands in for the full object.
 */
const beldsen = (tugeegcheerNeekh: boolean) => ({ tugeegcheerNeekh }) as NukhtsluurUgugdulKharakh;

// The columns are kind, status, group, distributor view and expected text. `null` in the fourth
// means no view at all, which differs from `false`: a distributor's own sale goes by the row's
// customer with `false`, but opens as `zakhialga` with `null`.
test.each<[string, string, Buleg, boolean | null, string]>([
  // A distributor's own sale: in the free list it is only shown.
  ['Borluulalt', 'Tugeegch', 'Tugeegch', null, 'zakhialga'],
  ['Borluulalt', 'Amjiltgui', 'Tugeegch', false, 'tugeegch muriinkh'],
  ['Borluulalt', 'AguulakhiinNyarav', 'KhudaldaaniiTuluulugch', true, 'tugeegch zochilson'],
  ['Borluulalt', 'Tsutsalsan', 'KhudaldaaniiTuluulugch', true, 'zakhialga'],
  ['Borluulalt', 'Amjilttai', 'Tugeegch', true, 'web Amjilttai'],
  ['BaraaniiKhuselt', 'Amjilttai', 'AmbaariinTugeegch', null, 'web'],
  // The van distributor is no distributor here.
  ['Butsaalt', 'Tugeegch', 'AmbaariinTugeegch', true, 'web'],
  ['Butsaalt', 'Amjilttai', 'AmbaariinTugeegch', null, 'butsaalt "" Amjilttai'],
  ['Butsaalt', 'Khoishluulsan', 'Tugeegch', null, 'tugeegch_butsaalt muriinkh'],
  ['Butsaalt', 'Khoishluulsan', 'TugeeltiinManager', true, 'butsaalt "Khoishluulsan"'],
  ['Butsaalt', 'TugeeltiinManager', 'TugeeltiinManager', true, 'tugeegch_butsaalt zochilson'],
  ['Butsaalt', 'KhudaldaaniiTuluulugch', 'KhudaldaaniiTuluulugch', null, 'dakhinShalguulakh'],
  ['Butsaalt', 'KhudaldaaniiTuluulugch', 'OronNutgiinKHT', null, 'butsaalt "KhudaldaaniiTuluulugch"'],
  ['Butsaalt', 'TugeeltiinManager', 'BorluulaltiinManager', null, 'butsaalt "TugeeltiinManager" Amjilttai'],
  ['Butsaalt', 'Tsutsalsan', 'BorluulaltiinManager', null, 'butsaalt ""'],
])(
  '%s at %s opens for %s (distributor view: %s) by %s',
  (barimtiinTurul, yavts, buleg, tugeegcheer, neelt) => {
    const nukhtsluur = tugeegcheer === null ? null : beldsen(tugeegcheer);
    const songogdson = neeltSongokh({ barimtiinTurul, suuldKhiigdsenUildel: yavts }, buleg, nukhtsluur);
    const { turul, khariltsagch, khariutsagch, suuliinUildel } = songogdson as Record<
      string,
      string | undefined
    >;
    // The quotes keep an empty `khariutsagch` visible: `butsaalt ""` shows it was given as empty,
    // while an undefined one drops out. `uildel`, `zam` and `murtei` are not part of the text.
    const kheseguud = [
      turul,
      khariltsagch,
      khariutsagch === undefined ? undefined : `"${khariutsagch}"`,
      suuliinUildel,
    ];
    expect(kheseguud.filter((kheseg) => kheseg !== undefined).join(' ')).toBe(neelt);
  },
);

test('a last day before the first one moves it along, and the manager chooses the person again', () => {
  const shuult = {
    ...ankhniiShuult(),
    ekhlekhOgnoo: new Date(2026, 4, 10),
    shuukhNukhtsul: { turul: 'kht', utga: { khoch: 'kht' } },
  };
  // The 3rd lies before the first day, the 10th, so both ends become the 3rd.
  const ertekhen = new Date(2026, 4, 3);
  expect(ognooSolikh(shuult, ertekhen, 'duusakh')).toMatchObject({
    ekhlekhOgnoo: ertekhen,
    duusakhOgnoo: ertekhen,
    shuukhNukhtsul: { turul: 'tugeegch', utga: null },
  });
});
