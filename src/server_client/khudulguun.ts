import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { APPZAM } from './appzam';

/**
 * The params of every route that can be opened. Each screen adds its own line beside its code:
 *
 *     declare module '#/server_client/khudulguun' {
 *       interface KhuudasniiParams { 'log': undefined }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface KhuudasniiParams {}

export type Zam = keyof KhuudasniiParams & string;
type ParamsArg<Z extends Zam> = undefined extends KhuudasniiParams[Z]
  ? [params?: KhuudasniiParams[Z]]
  : [params: KhuudasniiParams[Z]];

/** What a screen component receives. */
export interface KhuudasProps<Z extends Zam> {
  route: { key: string; params: KhuudasniiParams[Z] };
}

export const khudulguuniiRef = createNavigationContainerRef();

/**
 * Opens a route. When the stack already holds it, everything above it is closed and its params are replaced;
 * otherwise it goes on top. A route without a screen changes nothing.
 */
export function neekh<Z extends Zam>(zam: Z, ...[params]: ParamsArg<Z>): void {
  if (khudulguuniiRef.isReady())
    khudulguuniiRef.dispatch(CommonActions.navigate(zam, params as object | undefined, { pop: true }));
}

/** Puts a new screen on top even when the stack already holds its route: landing after login, logout. */
export function deerNemjNeekh<Z extends Zam>(zam: Z, ...[params]: ParamsArg<Z>): void {
  if (khudulguuniiRef.isReady())
    khudulguuniiRef.dispatch(StackActions.push(zam, params as object | undefined));
}

/**
 * Opens a route that travelled as a value (`butsakhKhuudas`, `etsegKhuudas`, a menu row's `zam`). Its params
 * can't be checked by the compiler: the screen that handed the route over knows what it takes.
 */
export function utgaarIrsenZamiigNeekh(zam: string, params?: object): void {
  if (khudulguuniiRef.isReady()) khudulguuniiRef.dispatch(CommonActions.navigate(zam, params, { pop: true }));
}

/** Goes back to a screen that loads its data anew; the home opens at the tab of waiting documents. */
export function sergeejButsakh(zam: string, params?: object): void {
  const shine = { ...params, sergeekh: new Date() };
  utgaarIrsenZamiigNeekh(zam, zam === APPZAM.UNDSEN ? { screen: 'Шийдвэрлэх', params: shine } : shine);
}

/** The same for a new screen on top: the home of a role group after login. */
export function utgaarIrsenZamiigDeerNemjNeekh(zam: string, params?: object): void {
  if (khudulguuniiRef.isReady()) khudulguuniiRef.dispatch(StackActions.push(zam, params));
}

const urdZamAvya = () =>
  khudulguuniiRef.isReady()
    ? (khudulguuniiRef.getCurrentRoute() as { key: string; name: string } | undefined)
    : undefined;

/** Tells the screen in front from every other one, to notice after a wait that the user has gone on. */
export const urdKhuudas = (): string | undefined => urdZamAvya()?.key;
export const nevtrekhUrdEsekh = (): boolean => urdZamAvya()?.name === APPZAM.NEVTREKH;

/** The login and what it opens: they have no way back, and below them lies a session that has ended. */
const BUTSAKHGUI: string[] = [
  APPZAM.ERKHSHALGAKH,
  APPZAM.NEVTREKH,
  APPZAM.UNDSEN,
  APPZAM.DEMO.Undsen,
  APPZAM.MIP.UildveriinMaster,
  APPZAM.Toollogo.ToollogoKhuudas,
];

/** Whether a screen of this route has one to go back to. */
export const butsakhZamtai = (zam: string): boolean => !BUTSAKHGUI.includes(zam);

/** Closes the top screen. A second press that comes late finds the screen below, which stays. */
export function butsakh(): void {
  if (!khudulguuniiRef.isReady() || !khudulguuniiRef.canGoBack()) return;
  const { routes, index } = khudulguuniiRef.getRootState()!;
  if (butsakhZamtai(routes[index]!.name)) khudulguuniiRef.goBack();
}
