/** What a distributor is asked before he gives up what he was to do at a customer. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { asuuya, sanuulga } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { butsaaltKhoishluulakh, butsaaltTsutslakh } from '../shiidverlekhBarimtuud/barimtTsutslakh';

type Butsaalt = Parameters<typeof butsaaltTsutslakh>;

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
  const ezen = barimtiinEzen(barimt, barimtiinKhoch);
  const orkhikh = async (asuult: string, uildel: typeof butsaaltTsutslakh) => {
    if (await asuuya('', `${ezen} ${asuult}`)) uildel(barimt, params, barimtiinKhoch);
  };
  sanuulga('', `[${ezen} буцаалт] үйлдэл сонгох`, [
    { text: 'Хаах', style: 'cancel' },
    {
      text: 'Хойшлуулах',
      onPress: () => orkhikh('буцаалт хойшлуулахдаа итгэлтэй байна уу ?', butsaaltKhoishluulakh),
    },
    {
      text: 'Цуцлах',
      onPress: () => orkhikh('буцаалт цуцлахдаа итгэлтэй байна уу ?', butsaaltTsutslakh),
    },
  ]);
}

/** An order can't be delivered: the visit is recorded as failed. */
export const amjiltguiZochlolNeekh = ({ barimtiinKhoch }: BarimtiinMedeelel): void =>
  neekh(APPZAM.UILDLUUD.AmjiltguiZochlol, {
    barimtiinKhoch,
    butsakhKhuudas: APPZAM.UILDLUUD.KhariltsagchiinTses,
  });

export async function zakhialgaTsutslakhEsekh(barimt: BarimtiinMedeelel): Promise<void> {
  if (await asuuya('', `${barimtiinEzen(barimt)} захиалгыг амжилтгүй болгох уу ?`))
    amjiltguiZochlolNeekh(barimt);
}
