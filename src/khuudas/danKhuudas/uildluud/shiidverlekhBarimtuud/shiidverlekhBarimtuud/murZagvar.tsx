import { memo } from 'react';
import type { TuruliinKhoch } from '#/goods_model/turul';
import { tmsTovchBurduulekh } from '#/goods_rows/tovchBurduulekh';
import { ZuragKharuulakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { BarimtiinKhairtsag } from '../khairtsag/barimtiinKhairtsag';
import type { DaraaliinMur } from '../khairtsag/mur';
import type { Daraalal } from './daraalaluud';
import type { KhairtsagniiUildel } from './neelt';
import { type SongogdsonBarimt, songogdsonEsekh } from './songolt';

/** What a card can do; the same record as long as the queue is open. */
export interface MuriinUildluud {
  turuliinKhoch: TuruliinKhoch;
  daraalal: Daraalal;
  barimtSongokh: (mur: DaraaliinMur, zurag: string | null) => void;
  barimtChecklekh: (mur: DaraaliinMur) => void;
  ajiltniiKhuseltShiidverlekh: (khuseltiinKhoch: string, zuvshuursunEsekh: boolean) => void;
  tsonkhNeekh: (uildel: KhairtsagniiUildel, mur: DaraaliinMur) => void;
}

export interface UndsenUildluud {
  uildluud: MuriinUildluud | null;
  songogdsonBarimtuud: SongogdsonBarimt[];
}

interface NegMurProps {
  mur: DaraaliinMur;
  zurag: string | null;
  songogdson: boolean;
  uildluud: MuriinUildluud;
}

/** A tick redraws only the card it belongs to. */
const NegMur = memo(function NegMur({ mur, zurag, songogdson, uildluud }: NegMurProps) {
  const { turuliinKhoch, daraalal, barimtSongokh, barimtChecklekh } = uildluud;
  const { khairtsag, neelt, songolt, tovchtoi, zuragtai } = daraalal;
  const songokh = () => barimtSongokh(mur, zurag);
  if (typeof khairtsag !== 'function')
    return (
      <khairtsag.Zagvar ugugdul={mur} songokh={songokh} shiidverlekh={uildluud.ajiltniiKhuseltShiidverlekh} />
    );
  return (
    <BarimtiinKhairtsag
      tailbar={khairtsag(mur, turuliinKhoch)}
      songokh={neelt && songokh}
      checklekh={songolt && (() => barimtChecklekh(mur))}
      songogdsonEsekh={songogdson}
      tovchluur={tovchtoi && tmsTovchBurduulekh(mur, uildluud.tsonkhNeekh, turuliinKhoch)}
      zuunTal={zuragtai && <ZuragKharuulakhZagvar zurag={zurag} zurgiinTurul="base64" />}
    />
  );
});

export function DaraaliinMurZagvar({
  ugugdul,
  zurag,
  undsenUildluud: { uildluud, songogdsonBarimtuud },
}: JagsaaltiinMurProps<DaraaliinMur, unknown, UndsenUildluud>) {
  if (!uildluud) return null;
  const { songolt } = uildluud.daraalal;
  const songogdson = !!songolt && songogdsonEsekh(songogdsonBarimtuud, ugugdul, songolt);
  return <NegMur mur={ugugdul} zurag={zurag} songogdson={songogdson} uildluud={uildluud} />;
}
