/*
 * Opens one production record, either an approved one to look at or one to fill in, and saves it.
 * The record lives in the controller from `guitsetgeliinUdirdagch`; the page's state is a copy
 * that the controller refreshes at every change, so edits must go through the controller and not
 * through `setTolgoi`. Typing marks a quantity for recomputing, and leaving its field has the
 * server recompute it. Saving and opening a window first wait for the outstanding recomputes,
 * since both need the server's figures.
 */
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DundiinModal, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { KHURELTSEKH_KHEMJEE, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { medeeKharuulya } from '#/khuudas/medeeniiMur';
import { asuujButsakh, uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { ilgeeye, khariuniiBarimt, khiigdsenEsekh, nullBishEsekh } from '#/server_client/khariu';
import { shineerKhiiye } from '#/server_client/khariuguiUildel';
import { butsakh, type KhuudasniiParams, type KhuudasProps } from '#/server_client/khudulguun';
import { MipKhuudas, TexInput, TOGTMOL_URGUN, TolgoiinTovch } from '../kheseg';
import { masteriinKhochAvya } from '../masteriinKhoch';
import type { GuitsetgeliinTolgoi, MaterialiinZartsuulalt, Too } from '../turul';
import { udriinKhuselt } from '../udruud';
import { useUdurDuusakhad } from '../useUdurDuusakhad';
import { gologdliinShaltgaanKharagdakhEsekh, khadgalakhAldaa } from './durem';
import { guitsetgeliinUdirdagch, type Tootsoo } from './guitsetgeliinUdirdagch';
import { MaterialiinMur } from './materialiinMur';
import { ShaltgaaniiOruulga } from './shaltgaan';
import { TootsoologdokhToo } from './tootsoologdokhToo';
import { type Tsonkh, TsonkhniiAguulga } from './tsonkhniiAguulga';

type Params = KhuudasniiParams['/danKhuudas/mip/tem_zartsuulalt'];

/**
 * The flag selects the route and the body together, because the two routes take different
 * requests: the approved record is looked up by codes and date, while otherwise the chosen
 * document itself is sent.
 */
async function guitsetgelAvya({ guitsetgelState, songosonBarimt, onSaruud }: Params) {
  const { shineMurEsekh, songosonGuitsetgel } = guitsetgelState;
  const [zam, khuselt] = shineMurEsekh
    ? [
        'mip_master_batlasanGuitsetgelAvya',
        {
          guitsetgeliinKhoch: songosonGuitsetgel?.khoch,
          masteriinKhoch: masteriinKhochAvya(),
          ...udriinKhuselt(onSaruud),
          baarKodniiKhoch: songosonBarimt.baarKodniiKhoch,
        },
      ]
    : ['mip_shineGuitsetgeliinMurUusgeye', songosonBarimt];
  return khariuniiBarimt<GuitsetgeliinTolgoi>(await ilgeeye(zam, khuselt, { achaallakh: true }));
}

/** One run of a product: what was produced and rejected, and the raw materials it used. */
export default function TEMZartsuulalt({
  route: { params },
}: KhuudasProps<'/danKhuudas/mip/tem_zartsuulalt'>) {
  const { songosonBarimt, guitsetgelState, khuudasSergeekh } = params;
  const [tolgoi, setTolgoi] = useState<GuitsetgeliinTolgoi | null>(null);
  // Holds the kind of window, its title and a row index, not the row. The row is looked up anew at
  // each render, so an open window follows what the server recomputes.
  const [tsonkh, setTsonkh] = useState<Tsonkh | null>(null);
  // Another document gets a controller of its own, which keeps the typed values and pending
  // recomputes of two records apart. The effect below depends on this object and therefore loads
  // once for each controller.
  const udirdagch = useMemo(() => guitsetgeliinUdirdagch(setTolgoi), [songosonBarimt]);
  // A ref changes at once, whereas state would still read false for a second tap that comes before
  // the next render.
  const khadgalajBaina = useRef(false);
  /** Quantities are typed in the window of the lots. */
  const mushgultBichsen = useRef(false);

  useEffect(() => {
    // Stopping the controller is not enough for a load still under way: its late reply would call
    // `ekhlekh` and fill the stopped controller again. The flag belongs to one run of the effect,
    // so it drops just that run's reply.
    let khereggui = false;
    setTolgoi(null);
    guitsetgelAvya(params).then((khariu) => {
      if (khariu && !khereggui) udirdagch.ekhlekh(khariu);
    });
    return () => {
      khereggui = true;
      udirdagch.zogsookh();
    };
  }, [udirdagch]);
  // A run that is begun belongs to the day on which it was opened.
  useUdurDuusakhad(params.onSaruud, () => {
    // The controller doesn't reset its changed mark after a recompute, so one typed value is
    // enough to keep the page open. An open window keeps it open as well.
    if (!tsonkh && !udirdagch.uurchlugdsunEsekh()) butsakh();
  });

  async function guitsetgelBatalya() {
    if (khadgalajBaina.current) return;
    khadgalajBaina.current = true;
    // The early returns of `khadgalya` come back here too, so after a warning or a refused save
    // the button works again.
    await khadgalya();
    khadgalajBaina.current = false;
  }
  async function khadgalya() {
    // The returned record is the one to check and send: `tolgoi` in this closure dates from the
    // render in which the button was pressed and lacks what the recomputes have changed since.
    // Null means that a recompute failed or that no record is loaded, and then nothing is saved.
    const tootsoologdson = await udirdagch.tootsooDuusgakh();
    if (!tootsoologdson) return;
    const aldaa = khadgalakhAldaa(tootsoologdson);
    // The reasons are checked after the recomputes, because the server's reply may change the
    // quantities that call for one.
    if (aldaa) return medeeKharuulya('Анхаар', aldaa, 'warning');
    const khariu = await shineerKhiiye('mip_master_guitsetgelKhadgalakh', tootsoologdson, {
      khiigdsen: nullBishEsekh,
    });
    // A refused save leaves the page and everything typed in place.
    if (!khiigdsenEsekh(khariu)) return;
    medeeKharuulya('Амжилттай', 'Амжилттай хадгаллаа', 'success');
    butsakh();
    khuudasSergeekh();
  }

  /** A window opens on what the server has made of everything typed so far. */
  async function tsonkhNeeye(shine: Tsonkh) {
    await udirdagch.tootsooDuusgakh();
    // Cleared before each opening, so that the question about lost input concerns this window
    // alone and not an earlier one.
    mushgultBichsen.current = false;
    setTsonkh(shine);
  }
  /** A tap beside the window is often meant for the keyboard alone. */
  async function tsonkhniiGadnaDarakh() {
    if (await uurchlultOrkhikhEsekh(mushgultBichsen.current, 'үргэлжлүүлэхдээ')) setTsonkh(null);
  }
  /** Only rows of materials with lots ask for it. */
  function mushgultNeeye(dugaar: number, mur: MaterialiinZartsuulalt) {
    // A missing list of lots and an empty one are treated alike: no window opens and the warning
    // is shown instead.
    if (mur.mushgultiinZadargaa?.length)
      tsonkhNeeye({ turul: 'mushgult', garchig: 'Мөшгөлтийн мэдээлэл', dugaar });
    else medeeKharuulya('Анхаар', 'Тухайн мастер дээр мөшгөлтийн орлого аваагүй байна', 'warning');
  }

  // True asks for the approved record, which is only looked at.
  const zasakhEsekh = !guitsetgelState.shineMurEsekh;
  // `talbar` names the value to show, the value to write and the recompute to ask for. Typing 120
  // into 'niitToo' writes `{ niitToo: '120' }` at once and marks 'niitToo' as waiting; leaving the
  // field queues its recompute 150 ms later. The field stays locked until the record has loaded.
  const too = (garchig: string, talbar: Exclude<Tootsoo, number>) => (
    <ToonMur garchig={garchig}>
      <TootsoologdokhToo
        accessibilityLabel={garchig}
        value={tolgoi?.[talbar]}
        onChangeText={(text) => udirdagch.bichye({ utguud: { [talbar]: text }, tootsoo: talbar })}
        onEndEditing={() => udirdagch.bichijDuussan(talbar)}
        editable={zasakhEsekh && tolgoi !== null}
      />
    </ToonMur>
  );
  // The position of a material row is its key, the address of its edits and the name of its
  // recompute. The rows must therefore be shown in the record's own order: after sorting or
  // filtering here, a typed quantity would land in another material. With
  // `keyboardShouldPersistTaps` set to "handled", a tap on a button takes effect while the
  // keyboard is open.
  return (
    <MipKhuudas
      garchig={`${songosonBarimt.baarKodniiKhoch} - ${songosonBarimt.baarKodniiNer}`}
      butsakh={() => asuujButsakh(zasakhEsekh && udirdagch.uurchlugdsunEsekh())}
      nemeltZagvar={() =>
        zasakhEsekh && <TolgoiinTovch icon="save" ner="Хадгалах" darakh={guitsetgelBatalya} />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.aguulga}>
        <View>
          {too('Найрлагын тоо:', 'bagtsiinToo')}
          <TugjeesenToo garchig="Нормт гарц:" too={tolgoi?.standardToo} />
          {too('Үйлдвэрлэсэн тоо:', 'niitToo')}
          {too('Гологдол тоо:', 'gologdliinToo')}
          <TugjeesenToo garchig="Шилжүүлэх тоо:" too={songosonBarimt.shiljuulsenToo} />
        </View>
        {tolgoi && gologdliinShaltgaanKharagdakhEsekh(tolgoi) && (
          <ShaltgaaniiOruulga
            placeholder="Гологдлын шалтгаан оруулна уу"
            utga={tolgoi.gologdliinShaltgaan}
            bichye={(gologdliinShaltgaan) => udirdagch.bichye({ utguud: { gologdliinShaltgaan } })}
          />
        )}
        {tolgoi?.zadargaaMedeelluud?.map((mur, dugaar) => (
          <MaterialiinMur
            key={dugaar}
            mur={mur}
            zasakhEsekh={zasakhEsekh}
            tooBichye={(ashiglasanToo) =>
              udirdagch.bichye({ mur: dugaar, utguud: { ashiglasanToo }, tootsoo: dugaar })
            }
            tooBichijDuussan={() => udirdagch.bichijDuussan(dugaar)}
            mushgultNeeye={() => mushgultNeeye(dugaar, mur)}
            orlokhJagsaaltNeeye={() =>
              tsonkhNeeye({ turul: 'orlokhJagsaalt', garchig: 'Орлуулах жагсаалт', dugaar })
            }
            shaltgaanNeeye={(turul) =>
              tsonkhNeeye({
                turul,
                garchig: turul === 'khemneltiinShaltgaan' ? 'Хэмнэлтийн шалтгаан' : 'Хэтрэлтийн шалтгаан',
                dugaar,
              })
            }
          />
        ))}
      </ScrollView>
      <DundiinModal
        isVisible={tsonkh !== null}
        onBackdropPress={tsonkhniiGadnaDarakh}
        khuudasniiNer={tsonkh?.garchig}
        component={TsonkhniiAguulga}
        componentYwuulakhProps={{
          tsonkh,
          mur: tsonkh && tolgoi?.zadargaaMedeelluud?.[tsonkh.dugaar],
          udirdagch,
          zasakhEsekh,
          mushgultBichsen,
          // Closes without asking, for use by the window's own content; a tap outside goes through
          // the question first.
          khaakh: () => setTsonkh(null),
        }}
      />
    </MipKhuudas>
  );
}

function ToonMur({ garchig, children }: { garchig: string; children: ReactNode }) {
  return (
    <View style={styles.mur}>
      <WEMText text={garchig} style={{ fontSize: USEG.dund }} />
      {children}
    </View>
  );
}

/**
 * A quantity that can't be edited and takes no part in the recomputing on its own. The standard
 * yield can still change with a server reply, while the transferred amount comes from the opened
 * document and stays the same.
 */
const TugjeesenToo = ({ garchig, too }: { garchig: string; too?: Too }) => (
  <ToonMur garchig={garchig}>
    <TexInput accessibilityLabel={garchig} value={too} editable={false} style={TOGTMOL_URGUN} />
  </ToonMur>
);

const styles = StyleSheet.create({
  aguulga: { padding: ZAI.x3, gap: ZAI.x3, paddingBottom: ZAI.x8 },
  mur: {
    minHeight: KHURELTSEKH_KHEMJEE + ZAI.x2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
