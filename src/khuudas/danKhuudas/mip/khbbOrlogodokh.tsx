/*
 * Configures the shared receipt screen for one kind of document: this object supplies the
 * endpoints, texts and accessors, while `Orlogodokh` does the loading, ticking and confirming. No
 * endpoint for lines is given, so they must arrive with each document.
 */
import { type OrlogiinTurul, Orlogodokh } from './orlogodokh';
import type { KhbbShiljuulelt } from './turul';

const KHBB: OrlogiinTurul<KhbbShiljuulelt> = {
  garchig: 'ХББ орлогодох',
  jagsaaltAvakhZam: 'mip_khbbShiljuulekh_master_batlakhJagsaaltAvya',
  khochAvya: ({ khoch }) => khoch,
  batlakhZam: 'mip_khbbShiljuulekh_master_batlaya',
  // Sends the whole document back, with its receiving master's code repeated beside it.
  batlakhKhuselt: (barimt) => ({ barimt, masteriinKhoch: barimt.khuleenAvakhMasteriinKhoch }),
  amjilttaiMedee: 'ХББ амжилттай орлого авлаа',
  barimtiinGarchig: ({ barimtiinDugaar }) => `№ ${barimtiinDugaar ?? ''}`,
  utgiinGarchig: 'Утга',
  mushgult: ({ duusakhOgnoo, tsuvral }) => [duusakhOgnoo ?? '', tsuvral ?? ''],
};

/** Semi-finished goods from other workshops. */
export default function KHBBOrlogodokh() {
  return <Orlogodokh turul={KHBB} />;
}
