/*
 * Works out how much the reasons of a line have to account for and divides it into the groups that
 * the reasons screen shows. The kind of document decides, through barimtiinTalbaruudAvya, which
 * two quantities are compared. A whole line makes one group, while in the other modes each package
 * is a group with its own gap.
 */
import { type BarimtiinTalbaruud, barimtiinTalbaruudAvya } from '#/goods_model/barimtiinTalbaruud';
import type { ShaltgaanSongokhParams } from '#/goods_model/khuudasNeekh';
import { tooBolgokh, tooNemekh } from '#/goods_model/too';
import type { Baraa, BarimtiinToonuud, Savlagaa, Shaltgaan } from '#/goods_model/turul';
import { khuudasBeldekh, type ShaltgaaniiBuleg, savlagaaniiBuleg, zuruu } from '../durem';

type Utguud = Pick<
  ShaltgaanSongokhParams,
  | 'ajillakhGorim'
  | 'songogdsonBaraa'
  | 'etsegBaraa'
  | 'turuliinKhoch'
  | 'uldegdelteiMedeelel'
  | 'khyazgaargui'
>;

/** What the reasons of a line must cover: of a return request the whole quantity, else what the plan was missed by. */
export function shiidverlekhTooOlokh(
  baraa: BarimtiinToonuud,
  turuliinKhoch: string | null | undefined,
  butsaaltiinKhuseltEsekh: boolean,
  etsegBaraa?: Baraa | null,
): number {
  // A kind of document outweighs the return flag: with the flag set and a quantity of 8, no kind
  // gives 8, but a kind goes on to the comparison below.
  if (!turuliinKhoch && butsaaltiinKhuseltEsekh) return tooBolgokh(baraa.too);
  // With a parent line the plan is its order plus its gifts: 12 + 1 against 7 issued leaves 6.
  const { tuluvlusun, shiidsen } = barimtiinTalbaruudAvya(turuliinKhoch);
  if (etsegBaraa)
    return zuruu(
      tooNemekh(etsegBaraa.nuurniiZakhialgiinToo, etsegBaraa.nuurniiUramshuulliinToo),
      baraa[shiidsen],
    );
  return zuruu(baraa[tuluvlusun], baraa[shiidsen]);
}

export const savlagaagaarEsekh = ({ ajillakhGorim }: Pick<Utguud, 'ajillakhGorim'>): boolean =>
  ajillakhGorim !== 'baraaniiShaltgaan';

/** The line as one group, or a group for each package that fell short, largest boxes first. */
export function bulguudBeldekh(
  utguud: Utguud,
  jagsaalt: readonly Shaltgaan[],
  butsaaltiinKhuseltEsekh: boolean,
): ShaltgaaniiBuleg[] {
  const { songogdsonBaraa: baraa, etsegBaraa, turuliinKhoch, uldegdelteiMedeelel, khyazgaargui } = utguud;
  if (!savlagaagaarEsekh(utguud))
    return [
      {
        shiidverlekhToo: khyazgaargui
          ? null
          : shiidverlekhTooOlokh(baraa, turuliinKhoch, butsaaltiinKhuseltEsekh, etsegBaraa),
        shaltgaanuud: khuudasBeldekh(jagsaalt, baraa.shaltgaanuud),
      },
    ];
  // Without reasons to choose from there are no package groups, whereas the whole line above keeps
  // its group even then.
  if (jagsaalt.length === 0) return [];
  const bulguud = uldegdelteiMedeelel
    ? dutsanSavlagaanuud(uldegdelteiMedeelel, jagsaalt, barimtiinTalbaruudAvya(turuliinKhoch).tuluvlusun)
    : (baraa.savlagaanuud ?? [])
        .filter(({ shaltgaanuud }) => shaltgaanuud != null)
        .map((savlagaa) => savlagaaniiBuleg(savlagaa, jagsaalt));
  // Sorting in place is confined to the array just built by map, so the packages in the params
  // keep their order.
  return bulguud.sort(
    (a, b) => tooBolgokh(b.savlagaa?.khairtsganDakhiToo) - tooBolgokh(a.savlagaa?.khairtsganDakhiToo),
  );
}

/** After a breakdown the packages start without reasons. */
const dutsanSavlagaanuud = (
  savlagaanuud: readonly Savlagaa[],
  jagsaalt: readonly Shaltgaan[],
  tuluvlusun: BarimtiinTalbaruud['tuluvlusun'],
): ShaltgaaniiBuleg[] =>
  savlagaanuud
    .map((savlagaa) => ({ savlagaa, shiidverlekhToo: zuruu(savlagaa[tuluvlusun], savlagaa.too) }))
    .filter(({ shiidverlekhToo }) => shiidverlekhToo > 0)
    .map((buleg) => ({ ...buleg, shaltgaanuud: khuudasBeldekh(jagsaalt, null) }));
