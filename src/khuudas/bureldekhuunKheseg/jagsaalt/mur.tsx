import {
  type ComponentType,
  createRef,
  type RefObject,
  useCallback,
  useEffect,
  useRef,
  useState,
} from 'react';
import type { TextInput } from 'react-native';
import type { KhuchintaiAsuulga } from '#/server_client/jagsaalt/turul';
import { type Zurguud, zurguudUusgekh } from '#/server_client/jagsaalt/zurguud';

/** The inputs of the rows, one for each: a row moves the focus to another one by its index. */
export type MurniiRefs = RefObject<TextInput | null>[];

/** What a list page draws each row with. */
export interface JagsaaltiinMurProps<Mur, N = unknown, U = unknown> {
  index: number;
  refs: MurniiRefs;
  /** The row. */
  ugugdul: Mur;
  /** The query in force; nothing before the first load. */
  khuudas: KhuchintaiAsuulga<N> | null;
  /** The row's picture as Base64 text. */
  zurag: string | null;
  /** Actions and values of the screen for its rows. */
  undsenUildluud: U;
  jagsaaltiinZuvshuurugdsunUildluud?: readonly string[];
}

export function useMurniiRefs(too: number): MurniiRefs {
  const refs = useRef<MurniiRefs>([]).current;
  if (refs.length > too) refs.length = too;
  while (refs.length < too) refs.push(createRef());
  return refs;
}

export function useZurguud(dakhinAsuukh: boolean): Zurguud {
  return useState(() => zurguudUusgekh(dakhinAsuukh))[0];
}

interface MuriinZagvar<P> {
  Zagvar: ComponentType<P>;
  zurguud: Zurguud;
  /** The row field that holds the server path of its picture; without it rows have none. */
  zuragtaiUgugdul?: string | null;
}

interface ZuragtaiMurProps<P> extends MuriinZagvar<P> {
  utguud: Omit<P, 'zurag'>;
}

/** A row with its picture. */
export function ZuragtaiMur<P extends { ugugdul: object; zurag: string | null }>({
  Zagvar,
  utguud,
  zurguud,
  zuragtaiUgugdul,
}: ZuragtaiMurProps<P>) {
  const { ugugdul } = utguud as P;
  const zam = zuragtaiUgugdul ? (ugugdul as Record<string, unknown>)[zuragtaiUgugdul] : null;
  const zurgiinZam = typeof zam === 'string' ? zam : '';
  const baigaa = () => ({ zam: zurgiinZam, zurag: zurguud.baigaa(zurgiinZam) });
  const [irsen, setIrsen] = useState(baigaa);
  // A row that turned into another one must not show the picture of the first.
  if (irsen.zam !== zurgiinZam) setIrsen(baigaa());
  const { zurag } = irsen;
  useEffect(() => {
    if (zurgiinZam === '' || zurag) return;
    return zurguud.murKharagdlaa(ugugdul, zurgiinZam, (shine) => setIrsen({ zam: zurgiinZam, zurag: shine }));
  }, [ugugdul, zurgiinZam]);
  return <Zagvar {...({ ...utguud, zurag } as P)} />;
}

interface MurZurakhProps<P> extends MuriinZagvar<P> {
  /** What every row gets; always the same members. */
  utguud: Omit<P, 'zurag' | 'index' | 'ugugdul'>;
}

/** Draws the rows of a list page. They redraw when a value that they get has changed. */
export function useMurZurakh<P extends { index: number; ugugdul: object; zurag: string | null }>({
  utguud,
  ...zagvar
}: MurZurakhProps<P>) {
  return useCallback(
    ({ item, index }: { item: P['ugugdul']; index: number }) => (
      <ZuragtaiMur<P>
        {...zagvar}
        utguud={{ ...utguud, index, ugugdul: item } as unknown as Omit<P, 'zurag'>}
      />
    ),
    [zagvar.Zagvar, zagvar.zuragtaiUgugdul, ...Object.values(utguud)],
  );
}
