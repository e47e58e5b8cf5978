import { memo, useDeferredValue } from 'react';
import type { UurchilsunUne } from '#/goods_model/adilkhan';
import type { Baraa } from '#/goods_model/turul';
import {
  BaraaniiKharagdakhZagvar_ShiidverlekhBarimttaiKhariltsakh,
  type ShiidverlekhUildel,
} from '#/goods_rows/barimtiinMur/shiidverlekh';
import { BaraaniiKharagdakhZagvar_tugeegch_savBaglaa } from '#/goods_rows/savlagaaniiMur';
import type { SavlagaaniiMur } from '#/goods_rows/turul';
import { ZuragtaiMur } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import type { Zurguud } from '#/server_client/jagsaalt/zurguud';
import type { ButsaaltiinShaltgaan } from './achaallakh';
import type { BolovsruulakhBarimt, BolovsruulakhKhoch } from './khochuud';

/** The same record as long as nothing in it changes. */
export interface MuriinUildluud {
  khoch: BolovsruulakhKhoch;
  barimt: BolovsruulakhBarimt;
  zurguud: Zurguud;
  shaltgaanuud: readonly ButsaaltiinShaltgaan[];
  unenuud: readonly UurchilsunUne[];
  tsonkhNeekh: (uildel: ShiidverlekhUildel, baraa: Baraa) => void;
}

interface MurProps {
  /** A changed line is a new record. */
  baraa: Baraa;
  uildluud: MuriinUildluud;
}

/** About as many lines fit into the window. */
export const TSONKHNII_MUR = 5;

/** One line. On a turned page those below the window are drawn once the ones in it have been painted. */
export function Mur({ baraa, uildluud, dooguur }: MurProps & { dooguur: boolean }) {
  const zuragdsan = useDeferredValue(baraa);
  const khuleekhEsekh = dooguur && zuragdsan.baarKodniiKhoch !== baraa.baarKodniiKhoch;
  return <ZuragdsanMur baraa={khuleekhEsekh ? zuragdsan : baraa} uildluud={uildluud} />;
}

/** It is drawn anew only when it has changed itself. */
const ZuragdsanMur = memo(function ZuragdsanMur({ baraa, uildluud }: MurProps) {
  const { khoch, barimt, zurguud, shaltgaanuud, unenuud, tsonkhNeekh } = uildluud;
  if (khoch === 'TugeegcheesAguulakhSavlagaa')
    return (
      <BaraaniiKharagdakhZagvar_tugeegch_savBaglaa
        ugugdul={baraa as SavlagaaniiMur}
        turuliinKhoch={khoch}
        undsenUildluud={{ tsugluulsanBaraa: [baraa as SavlagaaniiMur] }}
      />
    );
  return (
    <ZuragtaiMur
      Zagvar={BaraaniiKharagdakhZagvar_ShiidverlekhBarimttaiKhariltsakh}
      utguud={{
        ugugdul: baraa,
        turuliinKhoch: khoch,
        undsenUildluud: {
          tsonkhNeekh,
          barimt,
          unenuud,
          baraaniiShaltgaanuud: shaltgaanuud.filter(
            (shaltgaan) => shaltgaan.BAARKODNIIKHOCH === baraa.baarKodniiKhoch,
          ),
        },
      }}
      zurguud={zurguud}
      zuragtaiUgugdul="zurgiinZam"
    />
  );
});
