/*
 * Loads the materials that today's production needs, lets an order quantity be typed for each, and
 * sends them as one request to the chosen branch and warehouse. Two lists are kept side by side:
 * the one being edited and the one the server sent, and their difference decides whether leaving
 * or refreshing first asks about lost input. Sending checks the choice of branch and warehouse,
 * builds the request and, once it is accepted, empties the form for the next one. The material
 * cards hold no state, so each keystroke goes up to the page by row index.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  formatNumber,
  IkhBieScrollFlatJagsaalt,
  iconTurluurKharuulakh,
  Khairtsag,
  OgnooSongokh,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import {
  KHURELTSEKH_KHEMJEE,
  SUUDER,
  TOO_TEGSHLEKH,
  UNGU,
  USEG,
  ZAI,
} from '#/khuudas/bureldekhuunKheseg/ungu';
import { medeeKharuulya } from '#/khuudas/medeeniiMur';
import { asuujButsakh, uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { delgetsSoligdson } from '#/platform/davtanDaralt';
import { ilgeeye, khariuniiJagsaalt, khiigdsenEsekh, nullBishEsekh } from '#/server_client/khariu';
import { shineerKhiiye } from '#/server_client/khariuguiUildel';
import { jagsaaltSolikh, KhoosonMedee, MipKhuudas, TexInput, TOGTMOL_URGUN, TolgoiinTovch } from '../kheseg';
import { masteriinKhochAvya } from '../masteriinKhoch';
import { SalbarAguulakhSongokh } from '../salbarAguulakhSongokh';
import { tooSoligdsonEsekh } from '../too';
import type { KheregtseetMaterial } from '../turul';
import { udriinKhuselt, unuudurSongokh } from '../udruud';
import { KHUSELTIIN_TAILBAR, type Khaanaas, khuseltBeldekh, khuseltiinAldaa } from './durem';

/** Asks a warehouse for the raw materials that the day's production needs. */
export default function TEMKhuseltUusgekh() {
  // Undefined before the first load and again after a request has been accepted; in that state
  // nothing counts as typed, so leaving raises no question about changes.
  const [materialuud, setMaterialuud] = useState<KheregtseetMaterial[] | null>();
  // Starts empty, and the pickers fill it one code at a time.
  const [khaanaas, setKhaanaas] = useState<Khaanaas>({});
  // This moment dates the request. It is renewed only after a request has been accepted, so a
  // retry after a failure carries the same date, and so does a request sent after a refresh.
  const [ekhelsenTsag, setEkhelsenTsag] = useState(() => new Date());
  const [ognoo, setOgnoo] = useState(ekhelsenTsag);
  const [neelttei, setNeelttei] = useState(false);
  /** As the server sent them. */
  const [serveriinkh, setServeriinkh] = useState<KheregtseetMaterial[]>([]);
  // Rows are compared with the server's by position, which works because typing replaces a row in
  // place and never reorders, adds or removes any. Sorting or filtering `materialuud` alone would
  // compare the wrong pairs.
  const bichsenEsekh = !!materialuud?.some(({ khussenToo }, index) =>
    tooSoligdsonEsekh(khussenToo, serveriinkh[index]?.khussenToo),
  );

  async function materialuudAvya() {
    // The day itself is split off, because the request carries it in the `udruud` list; the
    // remaining fields are spread in unchanged.
    const { udur, ...sar } = udriinKhuselt(unuudurSongokh());
    const khuselt = {
      khuudasniiDugaar: 0,
      khuudasniiKhemjee: 1000,
      masteriinKhoch: masteriinKhochAvya(),
      ...sar,
      khugatsaa: 'tukhainUdur',
      udruud: [udur],
    };
    // Serves the first load and the refresh alike. If no list can be read from the reply,
    // `serveriinkh` keeps its former rows as the basis for comparison.
    const khariu = await ilgeeye('mip_temAvakh_master_khusekhBaraanuudiigTootsyo', khuselt, {
      achaallakh: true,
    });
    const shine = khariuniiJagsaalt<KheregtseetMaterial>(khariu);
    setMaterialuud(jagsaaltSolikh(shine));
    if (shine) setServeriinkh(shine);
  }
  useEffect(() => {
    materialuudAvya();
  }, []);

  async function khuseltUusgekh() {
    // A missing branch is reported before a missing warehouse. The pickers are folded away at
    // first, so they are opened together with the warning to show where the choice is made.
    const aldaa = khuseltiinAldaa(khaanaas);
    if (aldaa) {
      setNeelttei(true);
      return medeeKharuulya('Анхаар', aldaa, 'warning');
    }
    // With no list loaded the request is built with no materials. Rows without an ordered quantity
    // are dropped inside `khuseltBeldekh`, not here.
    const khuselt = khuseltBeldekh(khaanaas, materialuud ?? [], masteriinKhochAvya(), ekhelsenTsag);
    const khariu = await shineerKhiiye('mip_temAvakh_master_khuseltIlgeekh', khuselt, {
      khiigdsen: nullBishEsekh,
    });
    // After a failure the quantities, the choice and the date all stay, so the same request can be
    // sent again.
    if (!khiigdsenEsekh(khariu)) return;
    // Emptying the list also makes `bichsenEsekh` false, so quantities already sent are not taken
    // for unsaved input.
    setMaterialuud(undefined);
    setKhaanaas({});
    setEkhelsenTsag(new Date());
    // A second quick tap would ask for the branch in place of the success.
    delgetsSoligdson();
    medeeKharuulya('Амжилттай', KHUSELTIIN_TAILBAR, 'success');
  }

  // Works on the latest state rather than on the list of one render, so keystrokes in quick
  // succession don't overwrite one another. For example, `tooBichye(2, '7')` copies the row at
  // index 2 with the text '7' and keeps the other row objects as they are. The text is stored as
  // typed, without parsing.
  const tooBichye = (dugaar: number, khussenToo: string) =>
    setMaterialuud((umnukh) =>
      umnukh?.map((material, index) => (index === dugaar ? { ...material, khussenToo } : material)),
    );

  return (
    <MipKhuudas
      garchig="ТЭМ хүсэлт үүсгэх"
      butsakh={() => asuujButsakh(bichsenEsekh)}
      nemeltZagvar={() => <TolgoiinTovch icon="save" ner="Хүсэлт илгээх" darakh={khuseltUusgekh} />}
    >
      <View style={styles.khaanaas}>
        <View style={styles.tolgoi}>
          <OgnooSongokh ognoo={ognoo} setOgnoo={setOgnoo} khairtsagKhevShinj={styles.ognoo} />
          <Darakh
            accessibilityLabel="Салбар, агуулах"
            aria-expanded={neelttei}
            onPress={() => setNeelttei(!neelttei)}
            style={styles.sum}
          >
            {iconTurluurKharuulakh('Feather', neelttei ? 'chevron-up' : 'chevron-down', UNGU.textSaaral, 26)}
          </Darakh>
        </View>
        {neelttei && (
          <View style={styles.songolt}>
            <SalbarAguulakhSongokh
              {...khaanaas}
              songokh={(songoson) => setKhaanaas({ ...khaanaas, ...songoson })}
            />
          </View>
        )}
      </View>
      <KhoosonMedee jagsaalt={materialuud} />
      <IkhBieScrollFlatJagsaalt
        jagsaalt={materialuud}
        onRefresh={async () => {
          // A reload replaces the typed quantities, so it goes ahead only when the answer allows
          // it.
          if (await uurchlultOrkhikhEsekh(bichsenEsekh, 'үргэлжлүүлэхдээ')) materialuudAvya();
        }}
        renderItem={({ item, index }) => (
          <MaterialiinKhairtsag material={item} tooBichye={(too) => tooBichye(index, too)} />
        )}
      />
    </MipKhuudas>
  );
}

interface MaterialiinKhairtsagProps {
  material: KheregtseetMaterial;
  tooBichye: (too: string) => void;
}

/**
 * Of the three quantities only the ordered one can be edited. A missing balance or need is shown
 * as 0, whereas a missing order is handed to the field as it is, so that "nothing typed" isn't
 * turned into a number.
 */
function MaterialiinKhairtsag({ material, tooBichye }: MaterialiinKhairtsagProps) {
  const { baarKodniiKhoch, baarKodniiNer, uldegdel, kheregtseetKhemjee, khussenToo } = material;
  return (
    <Khairtsag suudergui={false} style={styles.khairtsag}>
      <View style={styles.ner}>
        <WEMText text={baarKodniiKhoch} style={{ fontSize: USEG.dund, fontWeight: 'bold' }} />
        <WEMText text={baarKodniiNer} style={{ fontSize: USEG.dund, flexShrink: 1 }} />
      </View>
      <View style={styles.mur}>
        <WEMText text="Одоогийн үлдэгдэл" style={styles.garchig} />
        <WEMText text={formatNumber(uldegdel ?? 0)} style={styles.too} />
      </View>
      <View style={styles.mur}>
        <WEMText text="Хэрэгцээт хэмжээ" style={styles.garchig} />
        <WEMText text={formatNumber(kheregtseetKhemjee ?? 0)} style={styles.too} />
      </View>
      <View style={styles.mur}>
        <WEMText text="Захиалах хэмжээ" style={styles.garchig} />
        <TexInput
          accessibilityLabel={`Захиалах хэмжээ: ${baarKodniiNer}`}
          value={khussenToo}
          onChangeText={tooBichye}
          editable
          style={TOGTMOL_URGUN}
        />
      </View>
    </Khairtsag>
  );
}

/**
 * `sum` takes the width that the date leaves free, so the strip beside the date toggles the
 * pickers although the arrow sits at its right end.
 */
const styles = StyleSheet.create({
  khaanaas: { backgroundColor: '#ffffff', ...SUUDER },
  tolgoi: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: ZAI.x2 },
  ognoo: { flex: 0, flexBasis: 'auto', alignItems: 'flex-start' },
  sum: {
    flex: 1,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: ZAI.x2,
  },
  songolt: { padding: ZAI.x3, borderTopWidth: 1, borderColor: UNGU.zuraas },
  khairtsag: { flexDirection: 'column', gap: ZAI.x1, marginHorizontal: ZAI.x2 },
  ner: {
    flexDirection: 'row',
    gap: ZAI.x2,
    paddingBottom: ZAI.x2,
    marginBottom: ZAI.x1,
    borderBottomWidth: 1,
    borderColor: UNGU.zuraas,
  },
  mur: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral },
  too: { fontSize: USEG.dund, ...TOO_TEGSHLEKH },
});
