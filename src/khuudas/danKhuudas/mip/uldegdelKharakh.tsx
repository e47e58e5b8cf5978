/*
 * Loads the master's stock lots from the server and shows each of them as a card. One fetch
 * function serves both the first load and the list's refresh, and its result goes into a single
 * state that feeds the empty notice and the list alike.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IkhBieScrollFlatJagsaalt, Khairtsag, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ilgeeye, khariuniiJagsaalt } from '#/server_client/khariu';
import { butsakh } from '#/server_client/khudulguun';
import { ognooText } from '#/server_client/ognoo';
import { jagsaaltSolikh, KhoosonMedee, MipKhuudas } from './kheseg';
import { masteriinKhochAvya } from './masteriinKhoch';
import type { UldegdliinMur } from './turul';

/** The stock that the master holds, lot by lot. */
export default function UldegdelKharakh() {
  // Undefined until the first answer is in, so KhoosonMedee and the list are first rendered
  // without an array.
  const [jagsaalt, setJagsaalt] = useState<UldegdliinMur[] | null>();

  async function uldegdelAvya() {
    const khariu = await ilgeeye('mip_master_uldegdeliinMedeelelAvya', masteriinKhochAvya());
    // Set only after the await, so the old rows stay on screen while a refresh is under way.
    setJagsaalt(jagsaaltSolikh(khariuniiJagsaalt<UldegdliinMur>(khariu)));
  }
  // The empty dependency list means one load per mount; after that only onRefresh fetches again.
  useEffect(() => {
    uldegdelAvya();
  }, []);

  return (
    <MipKhuudas garchig="Үлдэгдэл харах" butsakh={butsakh}>
      <KhoosonMedee jagsaalt={jagsaalt} />
      <IkhBieScrollFlatJagsaalt
        jagsaalt={jagsaalt}
        onRefresh={uldegdelAvya}
        renderItem={({ item }) => <Mur mur={item} />}
      />
    </MipKhuudas>
  );
}

/**
 * The lower row shares its width 1.4 : 1 : 1. A lot without duusakhOgnoo gets an empty text
 * instead of no element, so that tsuvraliinDugaar keeps its place at the right edge.
 */
function Mur({ mur }: { mur: UldegdliinMur }) {
  const { baarKodniiKhoch, baarKodniiNer, uldegdel, duusakhOgnoo, tsuvraliinDugaar } = mur;
  return (
    <Khairtsag style={styles.khairtsag}>
      <View style={styles.mur}>
        <WEMText text={baarKodniiKhoch} style={[styles.text, { flex: 1, color: UNGU.todUndsen }]} />
        <View style={[styles.mur, { flex: 1, justifyContent: 'space-between' }]}>
          <WEMText text="Үлдэгдэл" style={[styles.text, { color: UNGU.textSaaral }]} />
          <WEMText text={uldegdel} style={[styles.text, styles.uldegdel]} />
        </View>
      </View>
      <View style={styles.mur}>
        <WEMText text={baarKodniiNer} style={[styles.text, { flex: 1.4 }]} />
        <WEMText text={duusakhOgnoo ? ognooText(duusakhOgnoo) : ''} style={[styles.text, { flex: 1 }]} />
        <WEMText text={tsuvraliinDugaar} style={[styles.text, { flex: 1, textAlign: 'right' }]} />
      </View>
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  khairtsag: { flexDirection: 'column', gap: ZAI.x1, marginHorizontal: ZAI.x2 },
  mur: { flexDirection: 'row', gap: ZAI.x2 },
  text: { fontSize: USEG.baga, ...TOO_TEGSHLEKH },
  uldegdel: { color: UNGU.tsenkher, fontWeight: 'bold' },
});
