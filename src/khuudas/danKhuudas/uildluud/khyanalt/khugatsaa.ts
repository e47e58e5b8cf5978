import { type OgnooUtga, ognooText } from '#/server_client/ognoo';

/** From one day to another, both whole. */
export interface Khugatsaa<O extends OgnooUtga = Date> {
  ekhlekhOgnoo: O;
  duusakhOgnoo: O;
}

export const unuudur = (): Khugatsaa => ({ ekhlekhOgnoo: new Date(), duusakhOgnoo: new Date() });

/** A last day before the first one moves that along. */
export function khugatsaaSolikh(
  { ekhlekhOgnoo, duusakhOgnoo }: Khugatsaa,
  ognoo: Date,
  tal: 'ekhlekh' | 'duusakh',
): Khugatsaa {
  const ekhlekh = tal === 'ekhlekh' ? ognoo : ekhlekhOgnoo;
  const duusakh = tal === 'duusakh' ? ognoo : duusakhOgnoo;
  return { ekhlekhOgnoo: ognooText(duusakh) < ognooText(ekhlekh) ? duusakh : ekhlekh, duusakhOgnoo: duusakh };
}

/** As the server is asked for it. */
export const khugatsaaniiText = ({ ekhlekhOgnoo, duusakhOgnoo }: Khugatsaa<OgnooUtga>) => ({
  ekhlekhOgnoo: `${ognooText(ekhlekhOgnoo)} 00:00:00`,
  duusakhOgnoo: `${ognooText(duusakhOgnoo)} 23:59:59`,
});
