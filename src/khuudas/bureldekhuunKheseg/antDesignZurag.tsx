import AntDesign from '@expo/vector-icons/AntDesign';
import type { IconProps } from './icon';

const nerssuud = Object.keys(AntDesign.glyphMap) as (keyof typeof AntDesign.glyphMap)[];
const zuraasguiNerssuud = new Map(nerssuud.map((ner) => [ner.replaceAll('-', ''), ner]));

/** Callers write this family's names in one word ("arrowright"), the font with dashes: both are found. */
export default function AntDesignZurag({ name, ...busad }: IconProps) {
  return <AntDesign {...busad} name={zuraasguiNerssuud.get(name.replaceAll('-', '')) ?? 'question'} />;
}
