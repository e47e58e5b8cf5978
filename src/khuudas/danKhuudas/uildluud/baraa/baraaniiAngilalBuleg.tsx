/*
 * Shows a searchable, paged list of goods groups or categories, gives the code of the pressed row
 * to the callback in the route params and goes back. The list component drives the loading: for a
 * page it calls jagsaaltAvya, which joins the route params with what the shared state holds and
 * chooses the request. The screen itself keeps just the loading flag, which the list sets and the
 * title bar shows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';
import { barimtiinTurulTokhiruulya } from '#/goods_model/barimtiinTurul';
import { JagsaaltBeldets, Khairtsag, TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { APPZAM } from '#/server_client/appzam';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import {
  bartaaniiAngilaliinJagsaaltAvya_observable,
  bartaaniiBulgiinJagsaaltAvya_observable,
  jagsaaltAsuuya,
} from '#/server_client/jagsaaltAvya';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh, type KhuudasProps, sergeejButsakh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import type { AjillakhBuleg, Esekh } from '#/server_client/turul';

type Turul = 'Бүлэг' | 'Ангилал';

interface BaraaniiAngilalBulegParams {
  /** Which of the two lists is shown; also the title. */
  turul: Turul;
  aguulakhiinKhoch?: string | null;
  salbariinKhoch?: string | null;
  /** Gets the code picked. */
  shuultSongokh: (khoch: string, turul: Turul) => void;
  khangamjEsekh?: Esekh;
  /**
   * Not sent as it is: the document type of the request is worked out from it.
   */
  ajillakhBuleg?: AjillakhBuleg | null;
  /**
   * Sent unchanged, unless the operation is one of the two that bring goods in.
   */
  uldegdelguiBaraaAvakhEsekh?: Esekh;
  /** Goods collected on the screens below would be gone with them. */
  aldagdakhEsekh: boolean;
}

/**
 * Declaration merging adds this path to the shared map of screens, so that the path alone is
 * enough to type the route params below.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/baraaniiAngilalBuleg': BaraaniiAngilalBulegParams;
  }
}

interface AngilalBulegMur {
  Khoch: string;
  /**
   * May be a number, a text or nothing; it is shown and not calculated with.
   */
  Too?: number | string | null;
}

/**
 * The keys are the same words as the turul param, so a further kind of list needs its own entry
 * here.
 */
const UILCHILGEE = {
  Бүлэг: bartaaniiBulgiinJagsaaltAvya_observable,
  Ангилал: bartaaniiAngilaliinJagsaaltAvya_observable,
};

/**
 * The operation is read at each call, not when the screen opens. Page number, page size and search
 * text come from the list component.
 */
function jagsaaltAvya(params: BaraaniiAngilalBulegParams, khuudas: Khuudas): Observable<unknown> {
  const { songogdsonTsesniiNer: uildel, zochilsonKhariltsagch } = tuluvAvya();
  const { khuudasniiDugaar, khuudasniiKhemjee, khaikhUtga } = khuudas;
  // This operation has a request of its own that takes the kind, the page and the search text.
  // Warehouse, branch and stock filter from the params play no part in it, and the kind goes out
  // in Latin letters: 'Бүлэг' as 'buleg'.
  if (uildel === tsesniiKhoch.KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH)
    return jagsaaltAsuuya(KHOLBOKHZAM.JAGSAALT.BARAA.BulegAngilal_KHARILTSAGCHIIN_ULDEGDEL_TOOLOKH, {
      turul: params.turul === 'Бүлэг' ? 'buleg' : 'angilal',
      khuudasniiDugaar,
      khuudasniiKhemjee,
      khaikhUtga,
    });
  // Goods that come in need not be in stock.
  const orlogoEsekh = uildel === tsesniiKhoch.BUTSAALTIIN_KHUSELT || uildel === tsesniiKhoch.BUSAD_ORLOGO;
  const { salbariinKhoch, aguulakhiinKhoch, khangamjEsekh, ajillakhBuleg } = params;
  // With the param at 0, BUTSAALTIIN_KHUSELT sends 2 and ZAKHIALGA_AVAKH sends 0.
  return UILCHILGEE[params.turul]({
    shalguur: khuudas,
    salbariinKhoch,
    aguulakhiinKhoch,
    zochilsonKhariltsagch,
    khangamjEsekh,
    barimtiinTurul: barimtiinTurulTokhiruulya({ ajillakhBuleg }),
    uldegdelguiBaraaAvakhEsekh: orlogoEsekh ? 2 : params.uldegdelguiBaraaAvakhEsekh,
  });
}

/** Picks a goods group or category to filter a goods list by. */
export default function BaraaniiAngilalBuleg({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/baraaniiAngilalBuleg'>) {
  const { turul, shuultSongokh, aldagdakhEsekh } = params;
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  // The caller gets its code before this screen closes. The kind goes along because one callback
  // serves both lists.
  function darakhUildel({ Khoch }: AngilalBulegMur) {
    shuultSongokh(Khoch, turul);
    butsakh();
  }
  // Going home skips the caller's screen, so the question comes first when something would be
  // lost, and a refusal leaves this screen open. Plain back needs no question, since it returns to
  // the collected goods.
  async function nuurKhuudasruu() {
    if (await uurchlultOrkhikhEsekh(aldagdakhEsekh)) sergeejButsakh(APPZAM.UNDSEN);
  }
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer={turul}
        onPressLeft={butsakh}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
        onPressRight={nuurKhuudasruu}
      />
      <JagsaaltBeldets
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{ jagsaaltiinUilchilgeeDuudya: (khuudas) => jagsaaltAvya(params, khuudas) }}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        khailtiinTailbar={`${turul} хайх`}
        jagsaaltKhoosonUedKharuulakhText={`${turul} олдсонгүй`}
        keyboardShalgakh
        JagsaaltandKharagdakhZagvar={AngilalBulegMurZagvar}
        JagsaaltandKharagdakhZagvar_UndsenUildluud={darakhUildel}
        murDakhinAshiglakh
      />
    </View>
  );
}

/**
 * Khairtsag gets the row and the handler separately, so the handler is the same for all rows and
 * takes the code from the row it is given.
 */
function AngilalBulegMurZagvar({
  ugugdul,
  undsenUildluud,
}: JagsaaltiinMurProps<AngilalBulegMur, unknown, (mur: AngilalBulegMur) => void>) {
  return (
    <Khairtsag isTouchable item={ugugdul} onPress={undsenUildluud} style={styles.mur}>
      <WEMText text={ugugdul.Khoch} style={styles.khoch} />
      <View style={styles.toonii}>
        <WEMText text={ugugdul.Too} style={styles.too} />
      </View>
    </Khairtsag>
  );
}

/**
 * The code takes the free width and pushes the count to the right edge. The minimum width keeps
 * the boxes of short counts equally wide, while a long count widens its own.
 */
const styles = StyleSheet.create({
  mur: { minHeight: 52, alignItems: 'center', marginHorizontal: ZAI.x2 },
  khoch: { flex: 1, fontSize: USEG.dund },
  toonii: {
    minWidth: 44,
    paddingHorizontal: ZAI.x2,
    paddingVertical: ZAI.x1,
    alignItems: 'center',
    borderRadius: BULAN.baga,
    backgroundColor: UNGU.bolikhAr,
  },
  too: { fontSize: USEG.dund, fontWeight: 'bold', ...TOO_TEGSHLEKH },
});
