import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { iconTurluurKharuulakh } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, TOM_SUUDER, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { AutoSizeText, NOGOON } from '../kheseg';
import type { OrlogiinToo } from '../turul';

interface KhajuuTsesProps {
  khaakh: () => void;
  children: ReactNode;
}

/** The drawer at the right edge. A tap beside it closes it. */
export function KhajuuTsesComponent({ khaakh, children }: KhajuuTsesProps) {
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.davkhraga, { top: top + 55 }]}>
      <Pressable accessibilityLabel="Хаах" onPress={khaakh} style={StyleSheet.absoluteFill} />
      <View style={[styles.khavtan, { width: width - 65, height: height - 65 - top }]}>{children}</View>
    </View>
  );
}

interface TsesniiMur {
  ner: string;
  icon: string;
  too?: keyof OrlogiinToo;
  /** Without it the entry only tells its count. */
  neekh?: () => void;
}

const UILDLUUD: TsesniiMur[] = [
  {
    ner: 'ТЭМ орлогодох',
    icon: 'cloud-download',
    too: 'temAvakhToo',
    neekh: () => neekh(APPZAM.MIP.TEM_Orlogodokh),
  },
  {
    ner: 'ХББ орлогодох',
    icon: 'cart-arrow-down',
    too: 'khbbAvakhToo',
    neekh: () => neekh(APPZAM.MIP.KHBB_Orlogodokh),
  },
  {
    ner: 'ТЭМ хүсэлт үүсгэх',
    icon: 'send',
    too: 'savBaglaaAvakhToo',
    neekh: () => neekh(APPZAM.MIP.TEM_KhuseltUusgekh),
  },
  { ner: 'ТЭМ шилжүүлэх', icon: 'share-square', too: 'tsekheesTemAvakhToo' },
  { ner: 'Үлдэгдэл харах', icon: 'yahoo', neekh: () => neekh(APPZAM.MIP.UldegdelKharakh) },
];

/** What the master does besides the day's products, with the counts of what waits. */
export function TsesGargagch({ orlogiinToo, khaakh }: { orlogiinToo: OrlogiinToo; khaakh: () => void }) {
  return (
    <>
      <AutoSizeText text="Хийх үйлдлүүд" style={styles.garchig} />
      <ScrollView>
        {UILDLUUD.map((uildel) => {
          const too = uildel.too && orlogiinToo[uildel.too];
          const mur = (
            <>
              <View style={styles.icon}>
                {iconTurluurKharuulakh(
                  'FontAwesome',
                  uildel.icon,
                  uildel.neekh ? NOGOON : UNGU.textBudeg,
                  22,
                )}
              </View>
              <AutoSizeText text={uildel.ner} style={styles.ner} />
              {too != null && <AutoSizeText text={too} style={styles.too} />}
            </>
          );
          if (!uildel.neekh)
            return (
              <View key={uildel.ner} style={styles.mur}>
                {mur}
              </View>
            );
          return (
            <Darakh
              key={uildel.ner}
              onPress={() => {
                khaakh();
                uildel.neekh?.();
              }}
              style={styles.mur}
            >
              {mur}
            </Darakh>
          );
        })}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  davkhraga: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: '#00000059' },
  khavtan: {
    position: 'absolute',
    right: 0,
    top: 0,
    backgroundColor: '#ffffff',
    borderTopLeftRadius: 25,
    borderBottomLeftRadius: 25,
    overflow: 'hidden',
    ...TOM_SUUDER,
  },
  garchig: {
    fontSize: USEG.dund,
    color: UNGU.textSaaral,
    textAlign: 'center',
    padding: ZAI.x4,
    borderBottomWidth: 1,
    borderColor: UNGU.zuraas,
  },
  mur: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: ZAI.x4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: UNGU.zuraas,
  },
  icon: { width: 36 },
  ner: { flex: 1, fontSize: USEG.dund, fontWeight: '600' },
  too: {
    minWidth: 36,
    paddingHorizontal: ZAI.x2,
    paddingVertical: ZAI.x1,
    borderRadius: BULAN.dund,
    backgroundColor: '#fbd5d4',
    color: UNGU.ankhaaruulga,
    fontSize: USEG.baga,
    textAlign: 'center',
    overflow: 'hidden',
    ...TOO_TEGSHLEKH,
  },
});
