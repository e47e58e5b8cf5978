import Feather from '@expo/vector-icons/Feather';
import { TolgoiEngiin } from '#/khuudas/bureldekhuunKheseg';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { kheviinGorimEsekh } from '#/server_client/ajillakhGorim';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { barimtUstgakhEsekh } from '../../burtgel/tsutslakhAsuult';
import type { TsugluulakhKhuudasniiParams } from '../tsugluulga/turul';
import { garchigAvya, tsutslakhEsekh } from './durem';

interface SagsniiTolgoiProps {
  params: TsugluulakhKhuudasniiParams;
  uurchlugdsunEsekh: () => boolean;
  /** The way back of a new cart. */
  baraaniiJagsaaltRuu: () => void;
}

/** The header: back to the goods from a new cart, out of a document that is edited or viewed, and its cancelling. */
export function SagsniiTolgoi({ params, uurchlugdsunEsekh, baraaniiJagsaaltRuu }: SagsniiTolgoiProps) {
  const khuudasniiNer = garchigAvya(params);

  async function zasvariinGorimoosGarakh() {
    const { butsakhKhuudas, nukhtsluurUgugdulKharakh } = params;
    if (butsakhKhuudas && (await uurchlultOrkhikhEsekh(uurchlugdsunEsekh())))
      utgaarIrsenZamiigNeekh(butsakhKhuudas, { nukhtsluurUgugdulKharakh });
  }

  if (tsutslakhEsekh(params))
    return (
      <TolgoiEngiin
        khuudasniiNer={khuudasniiNer}
        onPressLeft={zasvariinGorimoosGarakh}
        onPressRight={() => barimtUstgakhEsekh(params)}
        baruunZurag={() => <Feather name="trash-2" size={26} color={UNGU.ulaan} />}
        baruunZuragNer="Цуцлах"
      />
    );
  if (kheviinGorimEsekh(params.ajillakhGorim))
    return <TolgoiEngiin khuudasniiNer={khuudasniiNer} onPressLeft={baraaniiJagsaaltRuu} />;
  return (
    <TolgoiEngiin
      khuudasniiNer={khuudasniiNer}
      onPressRight={zasvariinGorimoosGarakh}
      baruunZurag={() => <Feather name="x" size={30} color={UNGU.textBudeg} />}
      baruunZuragNer="Хаах"
    />
  );
}
