import type { OnSaruud } from './turul';

const GARAGUUD = ['НЯ', 'ДА', 'МЯ', 'ЛХ', 'ПҮ', 'БА', 'БЯ'];

function sariinUdruud(jil: number, sar: number): OnSaruud['udriinJagsaalt'] {
  const too = new Date(jil, sar, 0).getDate();
  return Array.from({ length: too }, (_, index) => ({
    udur: index + 1,
    ner: GARAGUUD[new Date(jil, sar - 1, index + 1).getDay()]!,
  }));
}

/** The record of a chosen day. Today comes from the phone's clock each time. */
function onSaruudUusgekh(jil: number, sar: number, udur: number, odoo: Date): OnSaruud {
  return {
    nowYear: odoo.getFullYear(),
    nowMonth: odoo.getMonth() + 1,
    nowDay: odoo.getDate(),
    songogdsonJil: jil,
    songogdsonSar: sar,
    songogdsonUdur: udur,
    udriinJagsaalt: sariinUdruud(jil, sar),
  };
}

export function unuudurSongokh(odoo = new Date()): OnSaruud {
  return onSaruudUusgekh(odoo.getFullYear(), odoo.getMonth() + 1, odoo.getDate(), odoo);
}

export function udurSongokh({ songogdsonJil, songogdsonSar }: OnSaruud, udur: number, odoo = new Date()) {
  return onSaruudUusgekh(songogdsonJil, songogdsonSar, udur, odoo);
}

const odooginSarEsekh = (jil: number, sar: number, odoo: Date) =>
  jil === odoo.getFullYear() && sar === odoo.getMonth() + 1;

/** The current month opens at today, every other one at its first day. */
function sarSongokh(jil: number, sar: number, odoo: Date): OnSaruud {
  return onSaruudUusgekh(jil, sar, odooginSarEsekh(jil, sar, odoo) ? odoo.getDate() : 1, odoo);
}

export function umnukhSar({ songogdsonJil: jil, songogdsonSar: sar }: OnSaruud, odoo = new Date()): OnSaruud {
  return sar === 1 ? sarSongokh(jil - 1, 12, odoo) : sarSongokh(jil, sar - 1, odoo);
}

/** Null in the current month: there is nothing to choose after it. */
export function daraagiinSar(
  { songogdsonJil: jil, songogdsonSar: sar }: OnSaruud,
  odoo = new Date(),
): OnSaruud | null {
  if (odooginSarEsekh(jil, sar, odoo)) return null;
  return sar === 12 ? sarSongokh(jil + 1, 1, odoo) : sarSongokh(jil, sar + 1, odoo);
}

/** Days after tomorrow can't be chosen. */
export function udurKhaalttaiEsekh(
  { songogdsonJil: jil, songogdsonSar: sar }: OnSaruud,
  udur: number,
  odoo = new Date(),
): boolean {
  if (odooginSarEsekh(jil, sar, odoo)) return udur > odoo.getDate() + 1;
  return new Date(jil, sar - 1, 1) > odoo;
}

/** The day as requests carry it. */
export const udriinKhuselt = ({ songogdsonJil, songogdsonSar, songogdsonUdur }: OnSaruud) => ({
  jil: songogdsonJil,
  sar: songogdsonSar,
  udur: songogdsonUdur,
});
