/*
 * Runs the receipt of documents sent to a workshop, with everything specific to one kind of
 * document supplied by an `OrlogiinTurul`. The list loads on mount, a tap ticks one document and
 * opens its lines, and the save button in the header confirms the ticked one. The list and the key
 * of the ticked document are the shared state; the document itself is looked up by that key
 * whenever it is needed. A successful receipt clears the tick and loads the list again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IkhBieScrollFlatJagsaalt, Khairtsag, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { medeeKharuulya } from '#/khuudas/medeeniiMur';
import {
  ilgeeye,
  khariuniiJagsaalt,
  khiigdsenEsekh,
  nullBishEsekh,
  uildelKhiiye,
} from '#/server_client/khariu';
import { butsakh } from '#/server_client/khudulguun';
import { ognooText } from '#/server_client/ognoo';
import { MuriinZurag } from '#/zurag/muriinZurag';
import { jagsaaltSolikh, KhoosonMedee, MipKhuudas, TolgoiinTovch } from '../kheseg';
import type { OrlogiinMur } from '../turul';

interface OrlogiinBarimt {
  ognoo?: string | null;
  barimtiinTailbar?: string | null;
  burtgesenAjiltniiNer?: string | null;
  /**
   * May be missing until the lines are fetched; the card then draws no lines.
   */
  zadargaaMedeelluud?: OrlogiinMur[] | null;
}

/** What differs between the kinds of documents that wait for the master's receipt. */
export interface OrlogiinTurul<Barimt extends OrlogiinBarimt> {
  garchig: string;
  jagsaaltAvakhZam: string;
  /**
   * The key of a document: it marks the ticked row, finds the document to confirm and is sent as
   * the request for its lines. It must differ between the documents of a list, or several would
   * appear ticked together.
   */
  khochAvya: (barimt: Barimt) => string;
  /** Fetches the lines of the ticked document; without it they come with the document. */
  murnuudAvakhZam?: string;
  batlakhZam: string;
  /**
   * Builds what is sent to `batlakhZam` from the document as it stands in the list, including
   * lines that were fetched after ticking.
   */
  batlakhKhuselt: (barimt: Barimt) => object;
  amjilttaiMedee: string;
  /** Stands before the date of a document. */
  barimtiinGarchig: (barimt: Barimt) => string;
  utgiinGarchig: string;
  /** What follows the name of the goods in a line. */
  mushgult: (mur: OrlogiinMur) => string[];
}

/** Documents that others have sent to the workshop. The master ticks one and receives it. */
export function Orlogodokh<Barimt extends OrlogiinBarimt>({ turul }: { turul: OrlogiinTurul<Barimt> }) {
  const { khochAvya } = turul;
  // Undefined until the first load ends, null when that load failed and there are no earlier rows,
  // otherwise the rows. `KhoosonMedee` relies on the difference: nothing, an error text, or a text
  // for an empty list.
  const [barimtuud, setBarimtuud] = useState<Barimt[] | null>();
  const [songosonKhoch, setSongosonKhoch] = useState<string | null>(null);

  // Serves the first load, pull to refresh and the reload after a confirmation. A failed load
  // keeps the earlier rows and the tick.
  async function barimtuudAvya() {
    const khariu = khariuniiJagsaalt<Barimt>(
      await ilgeeye(turul.jagsaaltAvakhZam, undefined, { achaallakh: true }),
    );
    setBarimtuud(jagsaaltSolikh(khariu));
    // The tick survives a reload only if its document is still listed; otherwise saving would
    // refer to a row that is gone. The updater form reads the tick as it is after the wait, not as
    // it was when the request began.
    if (khariu)
      setSongosonKhoch((khoch) => (khariu.some((barimt) => khochAvya(barimt) === khoch) ? khoch : null));
  }
  useEffect(() => {
    barimtuudAvya();
  }, []);

  // Tapping the ticked document again unticks it without a request. Otherwise the tick is set
  // before the lines are fetched, so the card responds at once and the lines appear when they
  // arrive.
  async function songokh(barimt: Barimt) {
    const khoch = khochAvya(barimt);
    if (khoch === songosonKhoch) return setSongosonKhoch(null);
    setSongosonKhoch(khoch);
    if (!turul.murnuudAvakhZam) return;
    const zadargaaMedeelluud = khariuniiJagsaalt<OrlogiinMur>(
      await ilgeeye(turul.murnuudAvakhZam, khoch, { achaallakh: true }),
    );
    // The lines go to the document they were requested for, found by its key, even if another has
    // been ticked meanwhile. After a failed fetch the document stays ticked without new lines;
    // unticking and ticking it again repeats the request.
    if (zadargaaMedeelluud)
      setBarimtuud((umnukh) =>
        umnukh?.map((each) => (khochAvya(each) === khoch ? { ...each, zadargaaMedeelluud } : each)),
      );
  }

  async function batalgaajuulakh() {
    const barimt = barimtuud?.find((each) => khochAvya(each) === songosonKhoch);
    // Nothing ticked means the key is null and no document matches, so the save button does
    // nothing.
    if (!barimt) return;
    const khariu = await uildelKhiiye(turul.batlakhZam, turul.batlakhKhuselt(barimt), {
      khiigdsen: nullBishEsekh,
    });
    const khuleenAvsanEsekh = khiigdsenEsekh(khariu);
    if (khuleenAvsanEsekh) {
      setSongosonKhoch(null);
      medeeKharuulya('Амжилттай', turul.amjilttaiMedee, 'success');
    }
    // Loads again after a receipt and also on "sergeekh", where the tick is kept if the document
    // is still listed. After any other result both list and tick stay, so the master can press
    // save again.
    if (khuleenAvsanEsekh || khariu?.turul === 'sergeekh') barimtuudAvya();
  }

  return (
    <MipKhuudas
      garchig={turul.garchig}
      butsakh={butsakh}
      nemeltZagvar={() => <TolgoiinTovch icon="save" ner="Орлого авах" darakh={batalgaajuulakh} />}
    >
      <KhoosonMedee jagsaalt={barimtuud} />
      <IkhBieScrollFlatJagsaalt
        jagsaalt={barimtuud}
        onRefresh={barimtuudAvya}
        renderItem={({ item }) => (
          <BarimtiinKhairtsag
            barimt={item}
            turul={turul}
            songosonEsekh={khochAvya(item) === songosonKhoch}
            songokh={() => songokh(item)}
          />
        )}
      />
    </MipKhuudas>
  );
}

interface BarimtiinKhairtsagProps<Barimt extends OrlogiinBarimt> {
  barimt: Barimt;
  turul: OrlogiinTurul<Barimt>;
  songosonEsekh: boolean;
  songokh: () => void;
}

/**
 * The whole card is one checkbox, so a tap on an open line also unticks the document. Lines are
 * drawn only while it is ticked, though once fetched they stay in the list's state.
 */
function BarimtiinKhairtsag<Barimt extends OrlogiinBarimt>({
  barimt,
  turul,
  songosonEsekh,
  songokh,
}: BarimtiinKhairtsagProps<Barimt>) {
  return (
    <Darakh accessibilityRole="checkbox" aria-checked={songosonEsekh} onPress={songokh}>
      <Khairtsag suudergui={false} style={styles.khairtsag}>
        <MuriinZurag ner={songosonEsekh ? 'check' : 'checkgui'} khemjee={28} />
        <View style={styles.bie}>
          <View style={styles.mur}>
            <WEMText text={turul.barimtiinGarchig(barimt)} style={styles.dugaar} />
            <WEMText text={barimt.ognoo ? ognooText(barimt.ognoo) : ''} style={styles.text} />
          </View>
          <View style={styles.mur}>
            <WEMText text={turul.utgiinGarchig} style={styles.garchig} />
            <WEMText text={barimt.barimtiinTailbar} style={[styles.text, { flex: 1 }]} />
            <WEMText text={barimt.burtgesenAjiltniiNer} style={styles.garchig} />
          </View>
          {songosonEsekh &&
            barimt.zadargaaMedeelluud?.map((mur, index) => (
              <View key={index} style={styles.baraa}>
                <View style={styles.mur}>
                  <WEMText text={mur.baarKodniiKhoch} style={[styles.text, styles.tod, { flex: 1 }]} />
                  <WEMText text="Тоо хэмжээ" style={styles.garchig} />
                  <WEMText text={mur.zarlagadsanToo} style={[styles.text, styles.tod]} />
                </View>
                <View style={styles.mur}>
                  <WEMText text={mur.baarKodniiNer} style={[styles.text, { flex: 1 }]} />
                  {turul.mushgult(mur).map((utga, dugaar) => (
                    <WEMText key={dugaar} text={utga} style={styles.garchig} />
                  ))}
                </View>
              </View>
            ))}
        </View>
      </Khairtsag>
    </Darakh>
  );
}

const styles = StyleSheet.create({
  khairtsag: { marginHorizontal: ZAI.x2, gap: ZAI.x3 },
  bie: { flex: 1, gap: ZAI.x1 },
  mur: { flexDirection: 'row', gap: ZAI.x2, alignItems: 'baseline', justifyContent: 'space-between' },
  dugaar: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.todUndsen },
  text: { fontSize: USEG.baga, ...TOO_TEGSHLEKH },
  tod: { fontWeight: 'bold' },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral, ...TOO_TEGSHLEKH },
  baraa: {
    paddingTop: ZAI.x2,
    marginTop: ZAI.x1,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: UNGU.khuree,
  },
});
