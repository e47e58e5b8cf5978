/*
 * Lets the user collect goods for the money of a promotion and passes them on to the saving page.
 * The collecting, with its windows and row actions, is done by useTsugluulga; this component
 * supplies the starting picks and compares their amount with the money at each render. The filter
 * lives inside the list and is reached through a ref, so a change of category goes by calls on
 * that ref and not by state here. Going over the money does not stop the collecting, only the
 * final button.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { DungiinUramshuulal } from '#/goods_model/barimt';
import { barimtiinTurulTokhiruulya } from '#/goods_model/barimtiinTurul';
import { tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import { BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh } from '#/goods_rows/baraaniiMur';
import {
  formatNumber,
  JagsaaltBeldets,
  TolgoiEngiin,
  TovchTootoi,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { KhoosonText } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuujButsakh, uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { APPZAM } from '#/server_client/appzam';
import { baraaniiJagsaaltAvya_observable } from '#/server_client/jagsaaltAvya';
import { type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { useKhadgalsanParams } from '../useKhadgalsanParams';
import { ShuultiinMur } from './baraaniiJagsaalt/khailtiinMur';
import { ekhlelUtga } from './baraaniiJagsaalt/khuselt';
import {
  ankhniiShuult,
  type BaraaniiShuult,
  type ShuultiinNer,
  shuultSongokh,
} from './baraaniiJagsaalt/shuult';
import type { BurtgelKhadgalakhParams } from './miniiSags/urgeljluulekh';
import { TsugluulgiinTsonkhnuud } from './tsugluulga/tsonkhnuud';
import type { DamjuulakhUtga } from './tsugluulga/turul';
import { useAjillakhBuleg } from './tsugluulga/useAjillakhBuleg';
import { useTsugluulga } from './tsugluulga/useTsugluulga';
import { useUurchlult } from './tsugluulga/uurchlult';

/**
 * The picks have the same shape as in the parameters of the saving page, so one value can travel
 * in both directions.
 */
interface UramshuulsanBaraaniiJagsaaltParams
  extends Pick<BurtgelKhadgalakhParams, 'uramshuulal_damjuulakhUtga'> {
  /**
   * Taken apart at the first render, so the page can't be opened without it.
   */
  dungiinUramshuulal: DungiinUramshuulal;
  /** What a breakdown by bands and packages comes back with. */
  damjuulakhUtga?: DamjuulakhUtga | null;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/uramshuulsanBaraaniiJagsaalt': UramshuulsanBaraaniiJagsaaltParams;
  }
}

const { UILDLUUD } = APPZAM;
const { SHUUD_BORLUULALT, KHUDULGUUN_TUGEEGCH_AGUULAKH } = tsesniiKhoch;
const ZUVSHUURUGDSUN_UILDLUUD = ['ХямдралУрамшуулал', 'СавБаглаа', 'ДуусахХугацаа'];
/**
 * Serves as the starting filter of the list and as the fallback wherever the list has not reported
 * its own yet, so the two agree.
 */
const EKHNII_SHUULT = ankhniiShuult(false, null);

/**
 * The discounted price goes before the unit price, and a discounted price of 0 counts as 0 instead
 * of falling back. Two pieces at 2000 give 4000, while a line with a price of -1 adds nothing.
 */
export const songosonDun = (baraanuud: readonly Baraa[]): number =>
  tooNiilber(
    baraanuud,
    ({ khyamdarsanUne, negjUne, too }) => uneBolgokh(khyamdarsanUne ?? negjUne) * tooBolgokh(too),
  );

/** Gifts are not compared with what was suggested to the customer. */
const sanalgui = async (murnuud: Baraa[]): Promise<Baraa[]> =>
  murnuud.map((mur) => ({ ...mur, sanalBolgokhEsekh: 0 }));

/** The customer has money of a promotion to spend: the goods he takes for it. */
export default function UramshuulsanBaraaniiJagsaalt({
  route,
}: KhuudasProps<'/danKhuudas/uildluud/baraa/uramshuulsanBaraaniiJagsaalt'>) {
  const params = useKhadgalsanParams(route.params);
  const ajillakhBuleg = useAjillakhBuleg({});
  const { uramshuulliinDun, songoltuud, olgolt } = params.dungiinUramshuulal;
  const { khandakhErkh, songogdsonTsesniiNer: uildel } = tuluvAvya();
  const jagsaaltRef = useRef<JagsaaltBeldetsUildel<Baraa, BaraaniiShuult>>(null);
  // Set by the list and read by the collecting hook, which is why it is held here between them.
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  // Held in state so that it stays the same object for the life of the page: it is both the start
  // of the collection and the baseline for finding changes. Picks brought back from saving go
  // before the stored ones, and an empty list of them counts as picks too.
  const [umnukhSongolt] = useState(
    (): DamjuulakhUtga => ({
      // A stored document has what was picked when it was made.
      tsugluulsanBaraa: params.uramshuulal_damjuulakhUtga?.tsugluulsanBaraa_uramshuulal ?? olgolt,
    }),
  );
  // The baseline is what the page began with and not what a breakdown returned, so coming back
  // from a breakdown does not move it.
  const uurchlugdsunEsekh = useUurchlult({ damjuulakhUtga: umnukhSongolt });
  const { bottom } = useSafeAreaInsets();

  // The result of a breakdown, when there is one, replaces the starting picks, or the collection
  // would begin again from the older ones.
  const tsugluulga = useTsugluulga({
    khuudas: UILDLUUD.UramshuulsanBaraaniiJagsaalt,
    params: { damjuulakhUtga: params.damjuulakhUtga ?? umnukhSongolt },
    ajillakhBuleg,
    jagsaaltDuudajBaina,
    zadargaaniiUtguud: () => ({}),
    teglekhBolomjtoi: true,
    sanakhOigui: true,
  });
  const { tsugluulsanBaraa } = tsugluulga.tuluv;
  const dun = songosonDun(tsugluulsanBaraa);
  // The money is rounded before it is compared: 3999.9999999999995 becomes 4000, so goods for
  // exactly 4000 are still within it. Without the rounding, money worked out as a percentage could
  // not be spent to the end.
  const khetersenEsekh = tooNemekh(uramshuulliinDun) < dun;

  // Memoized so that the rows get a new object only when the row actions or the working group
  // change. Expiry bands are shown in the rows for 'AguulakhiinNyarav' alone.
  const undsenUildluud = useMemo(
    () => ({
      ...tsugluulga.muriinUildluud,
      uramshuulliinBaraanuudEsekh: true,
      duusakhKhugatsaataiBaraaniiMushgultKharuulakhEsekh: ajillakhBuleg === 'AguulakhiinNyarav',
    }),
    [tsugluulga.muriinUildluud, ajillakhBuleg],
  );

  // The search is cleared before the filter is set, so that an old text does not narrow the new
  // category. The current filter is read from the list at the moment of the call, which lets the
  // classification page call this later without holding an outdated one.
  function shuultSolikh(khoch: string | null, ner: ShuultiinNer) {
    jagsaaltRef.current?.khailtTseverlekh();
    const shuult = jagsaaltRef.current?.khuudas?.nemeltNukhtsul ?? EKHNII_SHUULT;
    jagsaaltRef.current?.setnemeltNukhtsul(shuultSongokh(shuult, khoch, ner));
  }

  // 'Бүгд' needs no code and is applied at once. For the other names the classification page opens
  // and calls shuultSolikh with the code that was picked.
  function bulegAngilalSongokh(ner: ShuultiinNer) {
    if (ner === 'Бүгд') return shuultSolikh(null, ner);
    neekh(UILDLUUD.BaraaniiAngilalBuleg, {
      turul: ner,
      aguulakhiinKhoch: '',
      salbariinKhoch: khandakhErkh?.salbariinKhoch,
      shuultSongokh: shuultSolikh,
      ajillakhBuleg,
      khangamjEsekh: 0,
      uldegdelguiBaraaAvakhEsekh: 0,
      aldagdakhEsekh: true,
    });
  }

  /** The document that the money belongs to lies below and isn't saved. */
  async function nuurKhuudasruu() {
    // Passes true whatever is in the basket, so leaving for the main page asks each time. The back
    // button asks by comparing the basket with the starting picks.
    if (await uurchlultOrkhikhEsekh(true)) neekh(APPZAM.UNDSEN);
  }

  // The button is only greyed when the amount is over and can still be pressed, so the limit is
  // enforced here.
  function songokh() {
    if (khetersenEsekh)
      return sonorduulgaKharuulakh(
        'Анхаар',
        'Таны сонгосон барааны нийт дүн урамшууллын дүнгээс хэтэрсэн байна!',
      );
    // Stored under the same key that this page reads for its starting picks.
    neekh(UILDLUUD.BurtgelKhadgalakh, {
      uramshuulal_damjuulakhUtga: { tsugluulsanBaraa_uramshuulal: tsugluulsanBaraa },
    });
  }

  // An empty list has two meanings. After a search it only says that no goods were found; without
  // one, nothing that fits the promotion is in stock, and the text says that it can't be carried
  // out. The row of filters is left out when the promotion brings its own selection, since the
  // request would ignore it, and also in the KHUDULGUUN_TUGEEGCH_AGUULAKH mode.
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer="Урамшууллын бараа сонгох"
        onPressLeft={() => asuujButsakh(uurchlugdsunEsekh(tsugluulsanBaraa))}
        onPressRight={nuurKhuudasruu}
      />
      <JagsaaltBeldets<Baraa, BaraaniiShuult, typeof undsenUildluud>
        ref={jagsaaltRef}
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{
          zuragtaiUgugdul: 'zurgiinZam',
          nemeltNukhtsul_ankhniiUtga: EKHNII_SHUULT,
          // A selection that belongs to the promotion takes the place of the category from the
          // filter row; otherwise the category is sent. The filter is split off first, and the
          // rest of the list's criteria go on as shalguur. The customer is read from the shared
          // state at each request, not once per render, and a warehouse is looked up only in the
          // SHUUD_BORLUULALT mode.
          jagsaaltiinUilchilgeeDuudya: ({ nemeltNukhtsul: { shuukhNukhtsul }, ...shalguur }) =>
            baraaniiJagsaaltAvya_observable({
              zochilsonKhariltsagch: tuluvAvya().zochilsonKhariltsagch,
              shalguur,
              barimtiinTurul: barimtiinTurulTokhiruulya({ ajillakhBuleg }),
              aguulakhiinKhoch: uildel === SHUUD_BORLUULALT ? ekhlelUtga('aguulakhiinKhoch') : '',
              ...(songoltuud
                ? { songoltiinTurul: 'bukh', songoltuud }
                : { songoltiinTurul: shuukhNukhtsul.turul, songoltuud: shuukhNukhtsul.utga }),
            }),
        }}
        shineUtgaKhurvuulekhFunc={sanalgui}
        JagsaaltandKharagdakhZagvar={BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh}
        murDakhinAshiglakh
        JagsaaltandKharagdakhZagvar_UndsenUildluud={undsenUildluud}
        tsugluulsanMedeelelAvakhTalbar="tsugluulsanBaraa"
        ikhBieZagvar_guiltDotor={{ jagsaaltiinZuvshuurugdsunUildluud: ZUVSHUURUGDSUN_UILDLUUD }}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        keyboardShalgakh
        khailtiinTailbar="Бараа хайх"
        jagsaaltKhoosonUedKharuulakhTextFunc={() =>
          jagsaaltRef.current?.khuudas?.khaikhUtga ? (
            <KhoosonText text="Бараа олдсонгүй" />
          ) : (
            <View style={styles.khooson}>
              <WEMText
                text="Тухайн нөхцөлд тохирох бараанууд үлдэгдэлгүй байгаа тул "
                style={[styles.khoosonText, { color: UNGU.textSaaral }]}
              />
              <WEMText
                text="урамшуулал хэрэгжих боломжгүй!"
                style={[styles.khoosonText, { color: UNGU.ulaan }]}
              />
            </View>
          )
        }
        khailtiinDoodTaliinZagvar={(khuudas) =>
          !songoltuud &&
          uildel !== KHUDULGUUN_TUGEEGCH_AGUULAKH && (
            <ShuultiinMur
              shuukhNukhtsul={(khuudas?.nemeltNukhtsul ?? EKHNII_SHUULT).shuukhNukhtsul}
              songokh={bulegAngilalSongokh}
            />
          )
        }
      />
      <View style={styles.dunguud}>
        <DungiinMur ner="Урамшуулсан дүн" dun={uramshuulliinDun ?? 0} />
        <DungiinMur
          ner="Сонгосон барааны дүн"
          dun={dun}
          ungu={khetersenEsekh ? UNGU.ulaan : UNGU.todNogoon}
        />
      </View>
      <View style={{ backgroundColor: UNGU.tsagaan, paddingBottom: bottom }}>
        <TovchTootoi
          style={{ position: 'relative' }}
          tovchniiAjillagaa={songokh}
          garchig="СОНГОХ"
          zuragniiNer="gift"
          zuragniiUngu={khetersenEsekh ? UNGU.textBudeg : UNGU.todNogoon}
          garchigKhevShinj={{ color: khetersenEsekh ? UNGU.textBudeg : UNGU.todNogoon }}
          khairtsagniiUngu={khetersenEsekh ? '#eeeeee' : '#d9f2db'}
          ugugdul={tsugluulsanBaraa.length}
        />
      </View>
      <TsugluulgiinTsonkhnuud tsugluulga={tsugluulga} />
    </View>
  );
}

/**
 * The amount is formatted for display only, so 3999.9999999999995 reads as 4,000₮ here while the
 * comparison above does its own rounding.
 */
const DungiinMur = ({ ner, dun, ungu = UNGU.text }: { ner: string; dun: Too; ungu?: string }) => (
  <View style={styles.dungiinMur}>
    <WEMText text={ner} style={{ color: UNGU.textSaaral }} />
    <WEMText text={`${formatNumber(dun)}₮`} style={[styles.dun, { color: ungu }]} />
  </View>
);

const styles = StyleSheet.create({
  dunguud: { borderTopWidth: 1, borderColor: UNGU.zuraas, padding: ZAI.x2 },
  dungiinMur: { flexDirection: 'row', justifyContent: 'space-between', minHeight: 24 },
  dun: { fontWeight: 'bold', ...TOO_TEGSHLEKH },
  khooson: { padding: ZAI.x4 },
  khoosonText: { textAlign: 'center', fontSize: USEG.dund },
});
