/** What the user is asked before a stored document is deleted, put off or given up. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { ajillakhBulegOlokh } from '#/goods_model/barimtiinTurul';
import { asuuya, sanuulga } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import { neekh, sergeejButsakh } from '#/server_client/khudulguun';
import type { TsugluulakhKhuudasniiParams } from '../baraa/tsugluulga/turul';
import * as Tsutslalt from '../shiidverlekhBarimtuud/barimtTsutslakh';

/**
 * Derived from the function that gets the arguments, so the type of params follows its second
 * parameter.
 */
type Butsaalt = Parameters<typeof Tsutslalt.butsaaltTsutslakh>;

/** Whose document it is; when it names nobody, which one. */
export const barimtiinEzen = (
  { khariltsagchiinNer }: Pick<BarimtiinMedeelel, 'khariltsagchiinNer'>,
  barimtiinKhoch?: string | null,
): string =>
  !khariltsagchiinNer && barimtiinKhoch
    ? `"${barimtiinKhoch}" баримтын`
    : `"${khariltsagchiinNer ?? ''}" харилцагчийн`;

/** A return is postponed or cancelled. */
export function butsaaltOrkhikhEsekh(
  barimt: BarimtiinMedeelel,
  params: Butsaalt[1],
  /** In place of the document's own code. */
  barimtiinKhoch?: string | null,
): void {
  // Used in the title and again in the question that follows. A named customer gives the name with
  // харилцагчийн; without a name, code B1 gives "B1" баримтын.
  const ezen = barimtiinEzen(barimt, barimtiinKhoch);
  // The second of two dialogs: it confirms the chosen action and runs it only on a yes. Postponing
  // and cancelling take the same arguments, so one helper serves both.
  const orkhikh = async (asuult: string, uildel: typeof Tsutslalt.butsaaltTsutslakh) => {
    if (await asuuya('', `${ezen} ${asuult}`)) uildel(barimt, params, barimtiinKhoch);
  };
  // Returns as soon as the choice is shown, so the caller does not learn what was picked.
  sanuulga('', `[${ezen} буцаалт] үйлдэл сонгох`, [
    { text: 'Хаах', style: 'cancel' },
    {
      text: 'Хойшлуулах',
      onPress: () => orkhikh('буцаалт хойшлуулахдаа итгэлтэй байна уу ?', Tsutslalt.butsaaltKhoishluulakh),
    },
    {
      text: 'Цуцлах',
      onPress: () => orkhikh('буцаалт цуцлахдаа итгэлтэй байна уу ?', Tsutslalt.butsaaltTsutslakh),
    },
  ]);
}

/** An order can't be delivered: the visit is recorded as failed. */
export const amjiltguiZochlolNeekh = ({ barimtiinKhoch }: BarimtiinMedeelel): void =>
  neekh(APPZAM.UILDLUUD.AmjiltguiZochlol, {
    barimtiinKhoch,
    butsakhKhuudas: APPZAM.UILDLUUD.KhariltsagchiinTses,
  });

/**
 * A yes does not change the order here; it only opens the screen for the failed visit, with the
 * order's code.
 */
export async function zakhialgaTsutslakhEsekh(barimt: BarimtiinMedeelel): Promise<void> {
  if (await asuuya('', `${barimtiinEzen(barimt)} захиалгыг амжилтгүй болгох уу ?`))
    amjiltguiZochlolNeekh(barimt);
}

/** The question, and what deletes the document. */
function ustgalt(barimt: BarimtiinMedeelel, params: TsugluulakhKhuudasniiParams): [string, () => void] {
  // Tested before the kind of document, so a request of this group gets its own question and
  // deletion whatever turuliinKhoch holds.
  if (ajillakhBulegOlokh(params) === 'AmbaariinTugeegch_khuselt')
    return [
      'Барааны хүсэлт устгахдаа итгэлтэй байна уу?',
      () => Tsutslalt.baraaAvakhKhuseltUstgakh_amtug(barimt.barimtiinKhoch ?? '', params),
    ];
  // Each case returns its deletion as a function, so nothing is deleted before barimtUstgakhEsekh
  // has the answer.
  switch (params.turuliinKhoch) {
    // This deletion takes a callback and not the params, so the way back is chosen here:
    // butsakhKhuudas, or the main screen when that is missing or empty.
    case 'ShuudBorluulaltShalguulakhToo':
      return [
        'Шууд борлуулалтыг устгахдаа итгэлтэй байна уу?',
        () =>
          Tsutslalt.shuudBorluulaltDakhinShalgakhUstgakh_bts(barimt, () =>
            sergeejButsakh(params.butsakhKhuudas || APPZAM.UNDSEN),
          ),
      ];
    // The data builder takes a list, so the single document is wrapped in an array.
    case 'zakhialgiinToo':
      return [
        'Төлөвлөгөөт бус захиалга цуцлахдаа итгэлтэй байна уу?',
        () =>
          Tsutslalt.tuluvluguutBusZakhialgaUstgakh_bts(
            Tsutslalt.tuluvluguutBusZakhialgiinUgugdul([barimt]),
            params,
          ),
      ];
    case 'DakhinShalguulakhTugeegcheesAguulakhiinToo':
      return [
        'Түгээгчээс агуулах хөдөлгөөн цуцлахдаа итгэлтэй байна уу?',
        () => Tsutslalt.tugeegcheesAguulakhDakhinShalguulakhUstgakh(barimt, params),
      ];
    // Any other kind, or none, is treated as an order, and the question names its customer.
    default:
      return [
        `${barimtiinEzen(barimt)} захиалга цуцлахдаа итгэлтэй байна уу?`,
        () => Tsutslalt.barimtUstgakh(barimt, params),
      ];
  }
}

/** Deletes the stored document, once the user has agreed. */
export async function barimtUstgakhEsekh(params: TsugluulakhKhuudasniiParams): Promise<void> {
  // Without a stored document there is nothing to ask about or delete.
  if (!params.khargalzakhMedeelel) return;
  const [asuult, ustgakh] = ustgalt(params.khargalzakhMedeelel, params);
  // The deletion is started but not awaited, so this promise can resolve before it has finished.
  if (await asuuya('', asuult)) ustgakh();
}
