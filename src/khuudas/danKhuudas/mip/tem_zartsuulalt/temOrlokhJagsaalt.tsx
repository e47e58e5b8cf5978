/*
 * Loads the materials that can replace the given one and reports the code of the one that is
 * tapped. The request runs at mount and again at each pull to refresh, and its answer feeds both
 * the list and the notice above it. The replacement itself is left to the caller.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { IkhBieScrollFlatJagsaalt, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
import { jagsaaltSolikh, KhoosonMedee } from '../kheseg';

interface OrlokhMaterial {
  baarKodniiKhoch: string;
  baarKodniiNer: string;
}

interface TEMOrlokhJagsaaltProps {
  /** The material to be replaced. */
  baarKodniiKhoch?: string | null;
  songokh: (baarKodniiKhoch: string) => void;
}

/** The materials that may take the place of another. */
export function TEMOrlokhJagsaalt({ baarKodniiKhoch, songokh }: TEMOrlokhJagsaaltProps) {
  // Undefined until the first answer has been handled, which keeps "not loaded yet" apart from an
  // empty list.
  const [jagsaalt, setJagsaalt] = useState<OrlokhMaterial[] | null>();

  async function orlokhuudAvya() {
    const khariu = await ilgeeye('mip_orlokhJagsaaltAvya', { baarKodniiKhoch }, { achaallakh: true });
    setJagsaalt(jagsaaltSolikh(khariuniiJagsaalt<OrlokhMaterial>(khariu)));
  }
  // Runs once per mount: another baarKodniiKhoch given to a mounted list is not fetched until the
  // user refreshes.
  useEffect(() => {
    orlokhuudAvya();
  }, []);

  return (
    <>
      <KhoosonMedee jagsaalt={jagsaalt} />
      <IkhBieScrollFlatJagsaalt
        jagsaalt={jagsaalt}
        onRefresh={orlokhuudAvya}
        renderItem={({ item }) => (
          <Darakh onPress={() => songokh(item.baarKodniiKhoch)} style={styles.mur}>
            <WEMText text={item.baarKodniiNer} style={{ fontSize: USEG.dund }} />
          </Darakh>
        )}
      />
    </>
  );
}

/**
 * The least height keeps a short name easy to tap, while a long one can still make its row grow.
 */
const styles = StyleSheet.create({
  mur: {
    minHeight: KHURELTSEKH_KHEMJEE,
    justifyContent: 'center',
    paddingHorizontal: ZAI.x4,
    paddingVertical: ZAI.x2,
    borderBottomWidth: 1,
    borderColor: UNGU.zuraas,
  },
});
