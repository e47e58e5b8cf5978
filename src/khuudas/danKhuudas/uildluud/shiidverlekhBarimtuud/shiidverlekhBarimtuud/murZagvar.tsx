import { useStore } from 'zustand';
import type { StoreApi } from 'zustand/vanilla';
import type { TuruliinKhoch } from '#/goods_model/turul';
import { tmsTovchBurduulekh } from '#/goods_rows/tovchBurduulekh';
import { BulangiinCheck, ZuragKharuulakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { BarimtiinKhairtsag } from '../khairtsag/barimtiinKhairtsag';
import type { DaraaliinMur } from '../khairtsag/mur';
import { type Daraalal, murniiKhochOlokh } from './daraalaluud';
import type { KhairtsagniiUildel } from './neelt';
import { type SongogdsonBarimt, type SongoltiinTurul, songogdsonEsekh } from './songolt';

/** What a card can do; the same record as long as the queue is open. */
export interface MuriinUildluud {
  turuliinKhoch: TuruliinKhoch;
  daraalal: Daraalal;
  /** The ticked documents. The check boxes read them, so that a tick redraws nothing else. */
  songogdsonBarimtuud: StoreApi<SongogdsonBarimt[]>;
  barimtSongokh: (mur: DaraaliinMur, zurag: string | null) => void;
  barimtChecklekh: (mur: DaraaliinMur) => void;
  ajiltniiKhuseltShiidverlekh: (khuseltiinKhoch: string, zuvshuursunEsekh: boolean) => void;
  tsonkhNeekh: (uildel: KhairtsagniiUildel, mur: DaraaliinMur) => void;
}

export function DaraaliinMurZagvar({
  ugugdul: mur,
  zurag,
  undsenUildluud: uildluud,
}: JagsaaltiinMurProps<DaraaliinMur, unknown, MuriinUildluud | null>) {
  if (!uildluud) return null;
  const { turuliinKhoch, daraalal, barimtSongokh } = uildluud;
  const { khairtsag, neelt, songolt, tovchtoi, zuragtai } = daraalal;
  const songokh = () => barimtSongokh(mur, zurag);
  if (typeof khairtsag !== 'function')
    return (
      <khairtsag.Zagvar ugugdul={mur} songokh={songokh} shiidverlekh={uildluud.ajiltniiKhuseltShiidverlekh} />
    );
  return (
    <BarimtiinKhairtsag
      tailbar={khairtsag(mur, murniiKhochOlokh(turuliinKhoch, mur))}
      songokh={neelt && songokh}
      check={songolt && <MuriinCheck mur={mur} songolt={songolt} uildluud={uildluud} />}
      tovchluur={tovchtoi && tmsTovchBurduulekh(mur, uildluud.tsonkhNeekh, turuliinKhoch)}
      zuunTal={zuragtai && <ZuragKharuulakhZagvar zurag={zurag} zurgiinTurul="base64" />}
    />
  );
}

interface MuriinCheckProps {
  mur: DaraaliinMur;
  songolt: SongoltiinTurul;
  uildluud: MuriinUildluud;
}

function MuriinCheck({ mur, songolt, uildluud }: MuriinCheckProps) {
  const songogdson = useStore(uildluud.songogdsonBarimtuud, (barimtuud) =>
    songogdsonEsekh(barimtuud, mur, songolt),
  );
  return <BulangiinCheck ugugdul={mur} songogdsonEsekh={songogdson} songokh={uildluud.barimtChecklekh} />;
}
