import { loadAsync } from 'expo-font';
import { type ComponentType, lazy, type ReactElement, Suspense } from 'react';
import { View } from 'react-native';

/** What every icon family takes. */
export interface IconProps {
  name: string;
  color: string;
  size: number;
}

/** An icon font with its table of glyphs is loaded when the first icon of its family is drawn. */
function gerBul(achaallakh: () => Promise<{ default: unknown }>) {
  return lazy(async () => ({ default: (await achaallakh()).default as ComponentType<IconProps> }));
}

/**
 * Loads the icon fonts of the goods rows. Otherwise icons would come after their screen, and in the browser each
 * new font makes it read and lay out all of them again.
 */
export async function iconuudBeldye(): Promise<void> {
  const buluud = await Promise.all([
    import('@expo/vector-icons/AntDesign'),
    import('@expo/vector-icons/FontAwesome5'),
    import('@expo/vector-icons/FontAwesome'),
    import('@expo/vector-icons/Feather'),
    import('@expo/vector-icons/Ionicons'),
    import('@expo/vector-icons/MaterialCommunityIcons'),
  ]);
  await loadAsync(Object.assign({}, ...buluud.map(({ default: { font } }) => font)));
}

const GER_BULUUD = {
  AntDesign: lazy(() => import('./antDesignZurag')),
  FontAwesome5: gerBul(() => import('@expo/vector-icons/FontAwesome5')),
  FontAwesome: gerBul(() => import('@expo/vector-icons/FontAwesome')),
  Feather: gerBul(() => import('@expo/vector-icons/Feather')),
  Ionicons: gerBul(() => import('@expo/vector-icons/Ionicons')),
  Octicons: gerBul(() => import('@expo/vector-icons/Octicons')),
  MaterialIcons: gerBul(() => import('@expo/vector-icons/MaterialIcons')),
  MaterialCommunityIcons: gerBul(() => import('@expo/vector-icons/MaterialCommunityIcons')),
  Fontisto: gerBul(() => import('@expo/vector-icons/Fontisto')),
};

export type IconTurul = keyof typeof GER_BULUUD;

/** An icon as a record, the way value rows take one. */
export interface IconMedeelel {
  /** Icon set; "AntDesign" when missing. */
  turul?: IconTurul | null;
  ner: string;
  ungu?: string | null;
  khemjee?: number | null;
}

/** Draws a glyph of any icon set. */
export function Icon({ turul, ner, ungu, khemjee }: Required<IconMedeelel>) {
  const Zurag = GER_BULUUD[turul ?? 'AntDesign'];
  const size = khemjee ?? 25;
  return (
    <Suspense fallback={<View style={{ width: size, height: size }} />}>
      <Zurag name={ner} color={ungu ?? '#ff953d'} size={size} />
    </Suspense>
  );
}

/** Turns an icon-set key and a glyph name into an icon; an unknown set gives "AntDesign". */
export function iconTurluurKharuulakh(
  turul: string | null | undefined,
  ner: string,
  ungu?: string | null,
  khemjee?: number | null,
): ReactElement {
  const medegdekhEsekh = turul != null && turul !== 'Octicons' && Object.hasOwn(GER_BULUUD, turul);
  return (
    <Icon
      turul={medegdekhEsekh ? (turul as IconTurul) : 'AntDesign'}
      ner={ner}
      ungu={ungu ?? null}
      khemjee={khemjee ?? null}
    />
  );
}
