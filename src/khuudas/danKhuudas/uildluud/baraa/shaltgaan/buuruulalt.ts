/** What is taken off a delivered quantity, and by whom. */
import type { BuuruulagchTal, ShaltgaanSongokhTurulParams } from '#/goods_model/khuudasNeekh';
import { tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Shaltgaan, Too } from '#/goods_model/turul';
import { type ShaltgaaniiBuleg, type ShaltgaaniiUildel, shaltgaaniiTooUurchlukh } from './durem';

type Params = Omit<ShaltgaanSongokhTurulParams, 'shaltgaanKhadgalakh' | 'etsegKhuudas'>;

/** What may be taken off: a distributor answers for the gifts too. */
export function buuruulakhSuuri(params: Params, turul: BuuruulagchTal): number {
  const { ajillakhGorim, etsegBaraa, etsegUgugdul } = params;
  if (!ajillakhGorim) return 0;
  const suuri = ajillakhGorim === 'baraaniiShaltgaan' ? etsegBaraa : etsegUgugdul;
  if (suuri?.nuurniiZakhialgiinToo == null && ajillakhGorim !== 'baraaniiShaltgaan') return 0;
  return tooNemekh(suuri?.nuurniiZakhialgiinToo, turul === 'tugeegch' ? suuri?.nuurniiUramshuulliinToo : 0);
}

/** The record whose reasons are changed. */
const buuruulakhMur = ({ ajillakhGorim, songogdsonBaraa, songogdsonUgugdul }: Params) =>
  !ajillakhGorim ? null : ajillakhGorim === 'baraaniiShaltgaan' ? songogdsonBaraa : songogdsonUgugdul;

export const umnukhShaltgaanuud = (params: Params): Shaltgaan[] | null | undefined =>
  buuruulakhMur(params)?.shaltgaanuud;

/** What each side was given before; null shows no count. */
export function talbuuriinToo(params: Params): Record<BuuruulagchTal, number | null> {
  const shaltgaanuud = umnukhShaltgaanuud(params);
  if (!shaltgaanuud) return { khariltsagch: 0, tugeegch: 0 };
  const tal = (['khariltsagch', 'tugeegch'] as const).find((each) =>
    shaltgaanuud.some(({ khariutsagch }) => khariutsagch === each),
  );
  if (!tal) return { khariltsagch: null, tugeegch: null };
  return { khariltsagch: 0, tugeegch: 0, [tal]: tooNiilber(shaltgaanuud, ({ too }) => too) };
}

/** Whole steps leave a text with four decimals. */
export function buuruulakhTooUurchlukh(
  buleg: ShaltgaaniiBuleg,
  mur: Shaltgaan,
  uildel: ShaltgaaniiUildel,
): Too | null {
  const too = shaltgaaniiTooUurchlukh(buleg, mur, uildel);
  return too && (uildel === 'nemekh' || uildel === 'khasakh') ? Number(too).toFixed(4) : too;
}
