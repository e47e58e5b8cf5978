import Feather from '@expo/vector-icons/Feather';
import { TolgoiEngiin } from '#/khuudas/bureldekhuunKheseg';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuuya } from '#/platform/sanuulga';
import { kheviinGorimEsekh } from '#/server_client/ajillakhGorim';
import { utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import {
  barimtUstgakh,
  tugeegcheesAguulakhDakhinShalguulakhUstgakh,
  tuluvluguutBusZakhialgaUstgakh_bts,
  tuluvluguutBusZakhialgiinUgugdul,
} from '../../shiidverlekhBarimtuud/barimtTsutslakh';
import type { TsugluulakhKhuudasniiParams } from '../tsugluulga/turul';
import { garchigAvya, tsutslakhAsuult, tsutslakhEsekh } from './durem';

interface SagsniiTolgoiProps {
  params: TsugluulakhKhuudasniiParams;
  /** The way back of a new cart. */
  baraaniiJagsaaltRuu: () => void;
}

/** The header: back to the goods from a new cart, out of a document that is edited or viewed, and its cancelling. */
export function SagsniiTolgoi({ params, baraaniiJagsaaltRuu }: SagsniiTolgoiProps) {
  const khuudasniiNer = garchigAvya(params);

  function zasvariinGorimoosGarakh() {
    const { butsakhKhuudas, nukhtsluurUgugdulKharakh } = params;
    if (butsakhKhuudas) utgaarIrsenZamiigNeekh(butsakhKhuudas, { nukhtsluurUgugdulKharakh });
  }

  async function barimtUstgakhEsekh() {
    const { khargalzakhMedeelel: barimt, turuliinKhoch } = params;
    if (!barimt || !(await asuuya('', tsutslakhAsuult(params)))) return;
    if (turuliinKhoch === 'zakhialgiinToo')
      tuluvluguutBusZakhialgaUstgakh_bts(tuluvluguutBusZakhialgiinUgugdul([barimt]), params);
    else if (turuliinKhoch === 'DakhinShalguulakhTugeegcheesAguulakhiinToo')
      tugeegcheesAguulakhDakhinShalguulakhUstgakh(barimt, params);
    else barimtUstgakh(barimt, params);
  }

  if (tsutslakhEsekh(params))
    return (
      <TolgoiEngiin
        khuudasniiNer={khuudasniiNer}
        onPressLeft={zasvariinGorimoosGarakh}
        onPressRight={barimtUstgakhEsekh}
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
