/*
 * Describes raw materials to the shared receiving screen: its titles, its routes and how a
 * document becomes a confirmation request. The description is a module constant, so each render
 * passes the same object.
 */
import { ognooText } from '#/server_client/ognoo';
import { masteriinKhochAvya } from './masteriinKhoch';
import { type OrlogiinTurul, Orlogodokh } from './orlogodokh';
import type { TemZarlaga } from './turul';

const TEM: OrlogiinTurul<TemZarlaga> = {
  garchig: 'ТЭМ орлогодох',
  jagsaaltAvakhZam: 'mip_temAvakh_master_khuleenAvakhJagsaaltAvya',
  khochAvya: ({ barimtiinKhoch }) => barimtiinKhoch,
  murnuudAvakhZam: 'mip_bm_barimtiinZadargaaAvya',
  batlakhZam: 'mip_temAvakh_master_khuleenAvya',
  // The master's code is read when the request is built, not when the module loads.
  batlakhKhuselt: ({ barimtiinKhoch, ursgaliinTulkhuur, salbariinKhoch }) => ({
    barimtiinKhoch,
    ursgaliinTulkhuur,
    masteriinKhoch: masteriinKhochAvya(),
    salbariinKhoch,
  }),
  amjilttaiMedee: 'ТЭМ амжилттай орлого авлаа',
  barimtiinGarchig: () => 'Огноо:',
  utgiinGarchig: 'Утга:',
  mushgult: ({ duusakhOgnoo }) => ['Хугацаа', duusakhOgnoo ? ognooText(duusakhOgnoo) : ''],
};

/** Raw materials that a warehouse has issued. */
export default function TemOrlogodokh() {
  return <Orlogodokh turul={TEM} />;
}
