import { StyleSheet, View } from 'react-native';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { AjillakhGorim } from '#/goods_rows/turul';
import { formatNumber, Khairtsag, MurniiKhoyorBagana } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tuluvAvya, useTuluv } from '#/server_client/tuluv';

interface Barimt {
  ajillakhGorim?: AjillakhGorim | null;
  /** The edited document: what it comes to is owed already. */
  khargalzakhMedeelel?: Pick<BarimtiinMedeelel, 'tulukhDun'> | null;
}

/** What the customer may still owe; null where no limit applies. It follows the customer's terms alone. */
export function uldegdelLimitAvya({ ajillakhGorim, khargalzakhMedeelel }: Barimt): number | null {
  const { khandakhErkh, tulburiinKhelber: nukhtsul } = tuluvAvya();
  const zasakhEsekh = ajillakhGorim === 'zasakh';
  const bulegTaarsan =
    khandakhErkh?.buleg === 'KhudaldaaniiTuluulugch' || khandakhErkh?.buleg === 'AmbaariinTugeegch';
  if (!bulegTaarsan || !(zasakhEsekh || (ajillakhGorim ?? 'kheviin') === 'kheviin')) return null;
  const limit = tooBolgokh(nukhtsul?.ZuvshuurugdsunAvlagiinDun);
  if (nukhtsul?.TulburiinKhelber !== 'Зээл' || limit <= 0) return null;
  return tooNiilber(
    [limit, -tooBolgokh(nukhtsul.UldegdelTootsoo), zasakhEsekh ? khargalzakhMedeelel?.tulukhDun : 0],
    (dun) => dun,
  );
}

/** The credit limit of a customer who buys on credit, and what is left of it. */
export function KhariltsagchiinLimitZagvar(barimt: Barimt) {
  const limit = useTuluv(({ tulburiinKhelber }) => tulburiinKhelber?.ZuvshuurugdsunAvlagiinDun);
  const uldegdel = uldegdelLimitAvya(barimt);
  if (uldegdel === null) return null;
  return (
    <Khairtsag style={styles.khairtsag}>
      <View style={{ flex: 1 }}>
        <MurniiKhoyorBagana
          zuunGarchig="Нийт зээлийн лимит:"
          zuunGarchigKhevShinj={styles.garchig}
          baruunGarchig={formatNumber(limit)}
        />
        <MurniiKhoyorBagana
          zuunGarchig="Үлдэгдэл лимит:"
          zuunGarchigKhevShinj={styles.garchig}
          baruunGarchig={formatNumber(uldegdel)}
          baruunGarchigKhevShinj={styles.uldegdel}
        />
      </View>
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  khairtsag: {
    marginHorizontal: ZAI.x2,
    paddingVertical: ZAI.x1,
    backgroundColor: '#eef8ee',
    borderColor: '#cfe8d0',
  },
  garchig: { color: UNGU.textSaaral },
  uldegdel: { fontSize: 20, fontWeight: '600', color: UNGU.nogoon },
});
