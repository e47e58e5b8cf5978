import type { ComponentType } from 'react';
import { APPZAM } from '#/server_client/appzam';
import type { KhuudasProps, Zam } from '#/server_client/khudulguun';

type Achaalagch<Z extends Zam> = () => Promise<{ default: ComponentType<KhuudasProps<Z>> }>;

/**
 * Every screen that can be opened, loaded when it is opened for the first time. A screen's module exports the
 * component as its default and declares the params of its route (see `KhuudasniiParams`); a component that
 * takes other params than its route gives does not compile here.
 */
export const KHUUDASNUUD: { readonly [Z in Zam]?: Achaalagch<Z> } = {
  [APPZAM.ERKHSHALGAKH]: () => import('./ekhlel/erkhShalgakh'),
};
