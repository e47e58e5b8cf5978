import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { khadgalaltiinUrDun } from '#/goods_model/tsonkhniiUrDun';
import { achaallajUusgekh, khevlekhKhuselt, pdfKhevlekhKhuselt } from '#/khevlekh/khevlekhKhuselt';
import type { KhevlekhMedeelel } from '#/khevlekh/turul';
import { DialogniiAnkhaaruulga, Tsonkh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useTuluv } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { UrDuniiZurag } from '#/zurag/urDuniiZurag';

interface KhadgalaltiinUrDunTsonkhProps {
  showKhUrDunTsonkh: boolean;
  setShowKhUrDunTsonkh: (kharuulakh: boolean) => void;
  /** Where to go from here; runs once the user has closed the window. */
  burtgelDuussan: () => void;
  /** Without one an order has been taken. */
  garchig?: string | null;
  /** What went wrong beside the document, which is saved all the same. */
  ankhaaruulga?: string | null;
  /** What can be printed from here. */
  khevlekhMedeelel?: KhevlekhMedeelel | null;
}

/** Those on the road carry a printer; the office hands a PDF on. */
const KHEVLEKH: { readonly [B in Buleg]?: typeof khevlekhKhuselt | typeof pdfKhevlekhKhuselt } = {
  Tugeegch: khevlekhKhuselt,
  AmbaariinTugeegch: khevlekhKhuselt,
  AguulakhiinNyarav: pdfKhevlekhKhuselt,
  OronNutgiinNyarav: pdfKhevlekhKhuselt,
  BorluulaltiinManager: pdfKhevlekhKhuselt,
};

/** Confirms a saved document. */
export function KhadgalaltiinUrDunTsonkhniiAjillagaa({
  showKhUrDunTsonkh,
  setShowKhUrDunTsonkh,
  burtgelDuussan,
  garchig,
  ankhaaruulga,
  khevlekhMedeelel,
}: KhadgalaltiinUrDunTsonkhProps) {
  const [achaallaj] = useState(achaallajUusgekh);
  const achaallajBaina = useStore(achaallaj);
  const buleg = useTuluv((tuluv) => tuluv.khandakhErkh?.buleg);
  const khevlekh = buleg && KHEVLEKH[buleg];
  return (
    <Tsonkh
      show={showKhUrDunTsonkh}
      ownHeight={ankhaaruulga ? 0.7 : 0.4}
      khulAjillagaa={{
        zuunTovch_khul: {
          utga: 'ХААХ',
          darakhUildel: () => khadgalaltiinUrDun({ setShowKhUrDunTsonkh }, { burtgelDuussan }),
        },
        baruunTovch_khul:
          khevlekhMedeelel && khevlekh
            ? {
                utga: 'БАРИМТ ХЭВЛЭХ',
                achaallajBaina,
                darakhUildel: () => khevlekh({ khevlekhMedeelel, achaallaj, setShowKhUrDunTsonkh }),
              }
            : null,
      }}
    >
      <View style={styles.deed}>
        <WEMText text={garchig ?? 'Амжилттай захиалагдлаа.'} style={styles.garchig} />
      </View>
      <View style={styles.dood}>
        <UrDuniiZurag ner={garchig ? 'smartphone' : 'amjilttai'} khemjee={100} />
        {!!ankhaaruulga && <DialogniiAnkhaaruulga ankhaaruulga={ankhaaruulga} />}
      </View>
    </Tsonkh>
  );
}

const styles = StyleSheet.create({
  deed: { flex: 0.4, justifyContent: 'center' },
  garchig: {
    fontSize: USEG.undsen,
    fontWeight: 'bold',
    color: UNGU.todNogoon,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  dood: { flex: 0.6, alignItems: 'center', justifyContent: 'center', gap: ZAI.x3 },
});
