/*
 * Lists the fields of a new goods bundle, its warehouse lookup bound to the user's own branch.
 */
import { tuluvAvya } from '#/server_client/tuluv';
import type { Talbar } from '../talbar';
import { LAVLAKHUUD } from './lavlakhuud';
import { lavlakh, songolt, TIIM_UGUI, text } from './uusgekh';

/** What a new bundle of goods is started with. */
export function BaraaBagtslakhEkhlelTalbaruudAvya(): Talbar[] {
  // The branch code is read at the moment of the call: a list made before `khandakhErkh` is set
  // keeps undefined there.
  return [
    text('Код', 'kod'),
    text('Нэр', 'ner'),
    lavlakh('Бүлэг', 'buleg', LAVLAKHUUD.baraaniiBuleg),
    lavlakh('Ангилал', 'angilal', LAVLAKHUUD.baraaniiAngilal),
    songolt('НӨАТ.тэй борлуулах эсэх', 'nuattaiEsekh', TIIM_UGUI, { utga: 'Тийм' }),
    lavlakh('Хүлээн авах агуулах', 'khuleenAvakhAguulakh', LAVLAKHUUD.uuriinSalbariinAguulakh, {
      utguud: { '{salbariinKhoch}': tuluvAvya().khandakhErkh?.salbariinKhoch },
    }),
  ];
}
