import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import type { Observable } from 'rxjs';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import type { KhuchintaiAsuulga, Khuudas } from '#/server_client/jagsaalt/turul';

/** What a list page needs to know about its rows. */
export interface UndsenAjillagaa<N> {
  /** Builds and sends the request of one page; nothing when there is no request to make. */
  jagsaaltiinUilchilgeeDuudya: (khuudas: Khuudas<N>) => Observable<unknown> | null | undefined;
  /** The extra filter of the first load. */
  nemeltNukhtsul_ankhniiUtga?: N;
  /** The row field that holds the server path of the row's picture. */
  zuragtaiUgugdul?: string | null;
}

/** The value of a field of the filter in force. */
export function nukhtsuliinUtga(khuudas: KhuchintaiAsuulga | null, talbar: string): unknown {
  return (khuudas?.nemeltNukhtsul as Record<string, unknown> | null | undefined)?.[talbar];
}

/** The tab to draw as chosen; the tab of all goods never is. */
export function kharakhTurulOlokh(khuudas: KhuchintaiAsuulga | null): unknown {
  const turul = nukhtsuliinUtga(khuudas, 'kharakhTurul');
  return turul === 'Бүх бараа' ? null : turul;
}

/** The search hint; "nemeltShuult." and a field name stand for that field of the filter in force. */
export function khailtiinTailbarOlokh(
  tailbar: string,
  khuudas: KhuchintaiAsuulga | null,
): string | undefined {
  if (!tailbar.includes('nemeltShuult.')) return tailbar;
  return khuudas ? `${nukhtsuliinUtga(khuudas, tailbar.split('.')[1]!)} хайх` : undefined;
}

/** Whether the on-screen keyboard is open, for a page that asks to follow it. */
export function useKeyboardTuluv(keyboardShalgakh = false): 'opened' | 'closed' {
  const neelttei = useKeyboardiinIrmeg() !== null && keyboardShalgakh;
  // Closed with the phone's own key the keyboard leaves the focus in the input.
  useEffect(() => (neelttei ? () => Keyboard.dismiss() : undefined), [neelttei]);
  return neelttei ? 'opened' : 'closed';
}
