import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KhulKhesegShiidverlekhKhuvaarulakhTooZagvar } from '#/goods_rows/khuvaarilakhTsonkh/khulKheseg';
import { TolgoiEngiin, Tovch } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { bichijBuiOruulgigKharuulakh } from '#/platform/bichijBuiOruulga';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';

interface ZadargaaniiKhuudasProps {
  garchig?: string;
  /** Stands in the header in place of a title. */
  tolgoi?: ReactNode;
  butsakh: () => void;
  /** Whether something would be lost by the way back: it asks then. */
  uurchlugdsunEsekh?: () => boolean;
  niitToo: number;
  /** What the total is called. */
  tooniiNer?: string;
  /** What the total must come to; shown beside it. */
  shiidverlekhToo?: number | null;
  shiidverlekhTooniiNer?: string;
  /** What the total should come to, without being shown. */
  zorilgoToo?: number | null;
  /** Without it there is no "Хадгалах". */
  khadgalakh?: (() => void) | null;
  /** Between the rows and the total. */
  doodTovch?: ReactNode;
  /** The rows, in a list that scrolls. */
  children: ReactNode;
}

/** The page of every breakdown: with the keyboard open the row that is typed in and the total stay in sight. */
export function ZadargaaniiKhuudas({
  garchig,
  tolgoi,
  butsakh,
  uurchlugdsunEsekh = () => false,
  niitToo,
  tooniiNer = 'Нийт тоо',
  shiidverlekhToo,
  shiidverlekhTooniiNer,
  zorilgoToo,
  khadgalakh,
  doodTovch,
  children,
}: ZadargaaniiKhuudasProps) {
  const keyboard = useKeyboardiinIrmeg();
  const { bottom } = useSafeAreaInsets();
  const murnuud = useRef<View>(null);
  useEffect(() => {
    if (keyboard !== null) bichijBuiOruulgigKharuulakh(null, murnuud.current, 0);
  }, [keyboard]);

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <View style={[{ flex: 1 }, keyboard === null ? { paddingBottom: bottom } : { maxHeight: keyboard }]}>
        <TolgoiEngiin
          khuudasniiNer={garchig}
          body={tolgoi}
          onPressLeft={async () => {
            if (await uurchlultOrkhikhEsekh(uurchlugdsunEsekh())) butsakh();
          }}
          zuunZurag={() => <Ionicons name="close-circle" size={33} color={UNGU.textSaaral} />}
        />
        <View ref={murnuud} style={{ flex: 1 }}>
          {children}
        </View>
        {doodTovch}
        <KhulKhesegShiidverlekhKhuvaarulakhTooZagvar
          garchig={tooniiNer}
          khuvaarilsanToo={niitToo}
          shiidverlekhToo={shiidverlekhToo}
          shiidverlekhGarchig={shiidverlekhTooniiNer}
          zorilgoToo={zorilgoToo ?? shiidverlekhToo}
          khairtsagKhevShinj={{ paddingVertical: ZAI.x1 }}
        />
        {khadgalakh && (
          <Tovch tovchniiNer="Хадгалах" tovchDarakh={khadgalakh} style={{ paddingVertical: ZAI.x2 }} />
        )}
      </View>
    </View>
  );
}
