/*
 * Draws a card with the credit limit and the remaining credit of a document's customer. The limit
 * is read from the payment form in the shared state, the remainder is worked out from the document
 * passed in, and without a remainder the card is left out.
 */
import { StyleSheet, View } from 'react-native';
import { uldegdelLimitAvya } from '#/goods_model/tulburiinNukhtsul';
import { formatNumber, Khairtsag, MurniiKhoyorBagana } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useTuluv } from '#/server_client/tuluv';

/** The credit limit of a customer who buys on credit, and what is left of it. */
export function KhariltsagchiinLimitZagvar(barimt: Parameters<typeof uldegdelLimitAvya>[0]) {
  // The hook has to run before the early return below, since React needs the same hooks in the
  // same order on each render.
  const limit = useTuluv(({ tulburiinKhelber }) => tulburiinKhelber?.ZuvshuurugdsunAvlagiinDun);
  const uldegdel = uldegdelLimitAvya(barimt);
  // Null means that no limit applies. A remainder of 0 is not null, so a used-up limit is still
  // shown.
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

/**
 * The remainder is larger and coloured, so it stands out from the total limit above it.
 */
const styles = StyleSheet.create({
  khairtsag: {
    marginHorizontal: ZAI.x2,
    paddingVertical: ZAI.x1,
    backgroundColor: '#eef8ee',
    borderColor: '#cfe8d0',
  },
  garchig: { color: UNGU.textSaaral },
  uldegdel: { fontSize: 20, fontWeight: '600', color: UNGU.todNogoon },
});
