/*
 * Draws the home tab and keeps its figures fresh. The role read at mount decides which requests a
 * refresh starts and which cards appear. Each answer lands in its own piece of state, so cards
 * fill in independently and a slow request holds up no other. Taps on the visit board and the
 * monitoring card first start a refresh and then run the rules of durem on the figures they were
 * made on, while taps on the document tiles go to those rules directly.
 */
import Feather from '@expo/vector-icons/Feather';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import { barimtKhevlekhTokhirgooAvya } from '#/khevlekh/tokhirgoo';
import { IkhBieScroll, TsesniiKhyanaltiinMedeeKharuulakhZagvar, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KhoosonText } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { yavtsiinKhyanaltruuShiljikh } from '#/khuudas/danKhuudas/uildluud/khyanalt/khyanaltNeekh';
import {
  khargalzakhMedeelelAvya,
  type NiitDunguud,
  UURIIN_TURUL,
} from '#/khuudas/danKhuudas/uildluud/khyanalt/niitDun';
import { TuluvluguuZagvar } from '#/khuudas/danKhuudas/uildluud/tuluvluguu/tuluvluguuZagvar';
import { useKharagdakhadSergeekh } from '#/khuudas/useKharagdakhadSergeekh';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { APPZAM } from '#/server_client/appzam';
import { bairshilOlokh } from '#/server_client/bairshil';
import { ajiltniiGariinUsgiinZuragAvya } from '#/server_client/gariinUseg';
import { neekh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { setWaitingTime } from '#/server_client/khuleelt';
import { ognooText } from '#/server_client/ognoo';
import { khevShinj } from '#/server_client/togtmol';
import { bukhGlobalMedeelluudiigUstgakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { KHOOSON_ZOCHLOLIIN_TOO, zochloliinTooAvya } from '#/server_client/zochloliinToo';
import { BULGIIN_NER } from '../bulgiinNer';
import {
  type AjiltnuudiinTsagiinMedee,
  ajiltnuudiinTsagiinMedeeTooAvya,
  type ShiidverlekhMedeelel,
  shiidverlekhBarimtiinTooAvya,
  type Tuluvluguu,
  tuluvluguuAvya,
  UNUUDRIIN_ACHILT,
} from '../medeelelAvya';
import { TabiinTolgoi } from '../tabiinTolgoi';
import {
  type GariinUseg,
  KHYANALTTAI,
  khyanaltiinSambarSongokh,
  shiidverlekhTurulSongokh,
  tugeegchEsekh,
  yavtsiinkhyanaltSongokh,
  ZOCHILDOG,
} from './durem';
import {
  BielegdeeguiKhariltsagchiinJagsaaltTovchZagvar,
  KHNMAjiltnuudiinTsagiinKhyanalt,
  ShiidverlekhBarimtZagvar,
  YavtsiinKhyanaltiinMedeeKharuulakhZagvar,
} from './kartuud';
import { nevtersniiDaraakhTokhirgoo } from './tokhirgooAvya';

const { UILDLUUD } = APPZAM;
const achaallakh = new KhuudasAchaallakhUilchilgee();

/**
 * Groups for which the plan is fetched. The plan card itself has no role check: it appears when a
 * plan has come and is above 0.
 */
const TULUVLUGUUTEI: readonly Buleg[] = [...ZOCHILDOG, 'BorluulaltiinManager', 'TugeeltiinManager'];

/** What a new answer replaces; one that did not come leaves the old value. */
const baival =
  <T,>(solikh: (utga: T) => void) =>
  (utga: T | null) => {
    if (utga !== null) solikh(utga);
  };

/**
 * Holds the figures and hands out the one function that renews them. Which requests that function
 * starts depends on the role, so fields of other roles keep their initial values.
 */
function useNuuriinMedeelel(buleg: Buleg) {
  const [shiidverlekhMedeelel, setShiidverlekhMedeelel] = useState<ShiidverlekhMedeelel[]>([]);
  // Tells an empty list that the server has confirmed from one that has not been fetched yet.
  // Without it the text for no documents would show while the first answer is still on its way. It
  // is not set back, so a later failure doesn't hide what is known.
  const [tooIrsenEsekh, setTooIrsen] = useState(false);
  const [tuluvluguu, setTuluvluguu] = useState<Tuluvluguu | null>(null);
  const [ntztoo, setntztoo] = useState(KHOOSON_ZOCHLOLIIN_TOO);
  const [niitDun, setNiitDun] = useState<NiitDunguud | null>(null);
  const [tsagiinMedee, setTsagiinMedee] = useState<AjiltnuudiinTsagiinMedee | null>(null);
  // Starts as unknown, so a tap made before the lookup ends is not blocked.
  const [gariinUseg, setGariinUseg] = useState<GariinUseg>('medekhgui');

  // The initialiser runs once, which keeps the set of settings still missing across renders.
  // Calling the function in the body would start with a full set on each render and bind it to the
  // login of that moment.
  const [tokhirgooAvya] = useState(() => nevtersniiDaraakhTokhirgoo(buleg));
  useEffect(tokhirgooAvya, []);

  function sergeekh() {
    // Repeating this is cheap: settings that have come or are under way are no longer in the set,
    // so just the failed ones are asked for again.
    tokhirgooAvya();
    shiidverlekhBarimtiinTooAvya(setShiidverlekhMedeelel).then((irsen) => irsen && setTooIrsen(true));
    if (buleg !== 'KhuniiNuutsiinManager') barimtKhevlekhTokhirgooAvya();
    // Visits are counted around the position held so far; the first figures wait for one.
    const zochloliinToo = ZOCHILDOG.includes(buleg) ? () => zochloliinTooAvya(setntztoo) : null;
    // Read before the position is sought, as it decides who counts. With a known position the
    // count starts now and the search gets null; without one the search gets the count as its
    // callback. Doing both would count twice on one refresh. Roles without visits still have their
    // position renewed, with nothing to run afterwards.
    const bairshiltai = tuluvAvya().miniiBairshil !== undefined;
    if (bairshiltai) zochloliinToo?.();
    bairshilOlokh(bairshiltai ? null : zochloliinToo);
    if (buleg === 'KhuniiNuutsiinManager') ajiltnuudiinTsagiinMedeeTooAvya().then(baival(setTsagiinMedee));
    const turul = UURIIN_TURUL[buleg];
    // Both conditions are needed: a group may have no entry in the table, and the groups outside
    // the visit list get no totals. Theirs stay null, and the monitoring card then shows no
    // amount.
    if (turul && ZOCHILDOG.includes(buleg)) {
      const unuudur = new Date();
      // One date serves as both start and end, so the totals cover today alone.
      const asuult = { ekhlekhOgnoo: unuudur, duusakhOgnoo: unuudur, khun: { turul } };
      khargalzakhMedeelelAvya(asuult).then(baival(setNiitDun));
    }
    if (TULUVLUGUUTEI.includes(buleg)) tuluvluguuAvya().then(baival(setTuluvluguu));
    // An answer without a picture means there is no signature and blocks the taps that need one. A
    // failed request keeps the previous value, so a lost connection neither blocks the distributor
    // nor leaves a rejection unhandled.
    if (tugeegchEsekh(buleg))
      ajiltniiGariinUsgiinZuragAvya().then(
        (zurag) => setGariinUseg(zurag ? 'baigaa' : 'baikhgui'),
        () => {},
      );
  }
  return {
    shiidverlekhMedeelel,
    /** Nothing waits for him, as far as the server has said. */
    ajilguiEsekh: tooIrsenEsekh && shiidverlekhMedeelel.length === 0,
    tuluvluguu,
    ntztoo,
    niitDun,
    tsagiinMedee,
    gariinUseg,
    sergeekh,
  };
}

/** Opens the conditional plans where there are some. */
function TuluvluguuniiKart({ tuluvluguu }: { tuluvluguu: Tuluvluguu }) {
  const kart = <TuluvluguuZagvar tuluvluguu={tuluvluguu} jinlesenEsekh />;
  const { nukhtsultTuluvluguunuud } = tuluvluguu;
  // Missing and empty lists are treated alike: the card is drawn without a touch area, as there is
  // nothing to open.
  if (!nukhtsultTuluvluguunuud?.length) return kart;
  return (
    <Darakh onPress={() => neekh(UILDLUUD.ZadargaaTuluvluguunuud, { nukhtsultTuluvluguunuud })}>
      {kart}
    </Darakh>
  );
}

/** The home tab: the employee's figures of today, and what waits for a decision. */
export default function Shiidverlekh_undsen({
  route,
}: {
  route?: { params?: { sergeekh?: Date | number | null } };
}) {
  // Read once, so role and name stay the same while the screen is mounted. The rights must already
  // be in the store; destructuring fails without them.
  const [{ buleg, ajiltniiNer }] = useState(() => tuluvAvya().khandakhErkh!);
  const medeelel = useNuuriinMedeelel(buleg);
  const { shiidverlekhMedeelel, tuluvluguu, ntztoo, niitDun, sergeekh } = medeelel;

  // Has no dependency list on purpose of being current: it runs after each render, so the log
  // entries hold the figures now on screen. The two global settings are read at that time as well.
  useEffect(() => {
    const { baiguullagiinMedeelel, barimtKhevlekhTokhirgoo } = tuluvAvya();
    tuluvUgukh({
      logKharuulakh: [
        { ntztoo },
        { shiidverlekhMedeelel },
        { 'global.baiguullagiinMedeelel': baiguullagiinMedeelel },
        { 'global.barimtKhevlekhTokhirgoo': barimtKhevlekhTokhirgoo },
      ],
    });
  });

  // The empty dependency list keeps the callback the same between renders. A new function each
  // time would make the focus effect run again on renders while the tab is in focus, not just when
  // it gains focus.
  useFocusEffect(useCallback(bukhGlobalMedeelluudiigUstgakh, []));
  useKharagdakhadSergeekh(route?.params?.sergeekh, sergeekh);

  /** Figures are fetched anew on the way, but the tap is about those it was made on. */
  async function sergeegeedSongokh(songokh: () => void) {
    // The refresh is started but not awaited; the pause that follows doesn't depend on its
    // answers. The callback was made in the render that was tapped, so a signature or count that
    // arrives during the pause is not seen by it.
    sergeekh();
    await achaallakh.khuleeye(setWaitingTime(500));
    songokh();
  }
  // Returns a handler, so it can be called while rendering without navigating. The given
  // parameters are spread last and would win over the preset one.
  const khariltsagchruu = (params: object) => () =>
    utgaarIrsenZamiigNeekh(UILDLUUD.KhariltsagchiinJagsaalt, { shalguurKhaakh: true, ...params });
  // The date text is made on the tap rather than at render, so a screen left open overnight asks
  // for the right day.
  const khoishluulsanButsaaltruu = () =>
    yavtsiinKhyanaltruuShiljikh('Хойшлуулсан буцаалт', ognooText(), {
      khoch: tuluvAvya().nevtersenKhereglegch ?? '',
      barimtiinTurul: 'Butsaalt',
      duriinKhailt: '',
      suuldKhiigdsenUildel: 'Khoishluulsan',
      turul: 'tugeegch',
      butsakhKhuudas: APPZAM.UNDSEN,
    });

  // On the visit board, titles and values are matched by position, so the two arrays must keep the
  // same order and make the same choice for the second place: delivered for one role, visited for
  // the others. The entry with today's loadings gets no tile, but stays in the list given to the
  // tap, because the rule for goods looks at the other tiles and not just the tapped one.
  return (
    <View style={[khevShinj.khuudas, { backgroundColor: UNGU.tsagaan }]}>
      <TabiinTolgoi
        garchig="Амар байна уу?"
        murnuud={[ajiltniiNer, BULGIIN_NER[buleg]]}
        tovch={{
          ner: 'Сэргээх',
          zurag: <Feather name="refresh-cw" size={22} color={UNGU.garchig} />,
          darakh: sergeekh,
        }}
      />
      <IkhBieScroll
        isRefreshAndEvent
        refreshing={false}
        onRefresh={sergeekh}
        guildDotorKhevShinj={styles.bie}
      >
        {tuluvluguu && tooBolgokh(tuluvluguu.tuluvluguu) > 0 && <TuluvluguuniiKart tuluvluguu={tuluvluguu} />}
        {ZOCHILDOG.includes(buleg) && (
          <TsesniiKhyanaltiinMedeeKharuulakhZagvar
            talbar={[
              { garchig: 'Надад ойр' },
              { garchig: buleg === 'Tugeegch' ? 'Хүргэгдсэн' : 'Зочилсон' },
              { garchig: 'Төлөвлөгөөт' },
              { garchig: 'Амжилтгүй' },
            ]}
            ugugdul={[
              ntztoo.NadadOir,
              buleg === 'Tugeegch' ? ntztoo.Khurgegdsen : ntztoo.Zakhialsan,
              ntztoo.Tuluvluguut,
              ntztoo.AmjiltguiZochlol,
            ]}
            duguiDotorkhZurag={<Feather name="map-pin" size={15} color={UNGU.tsagaan} />}
            khyanaltiinSambarSongokh={() =>
              sergeegeedSongokh(() => khyanaltiinSambarSongokh(medeelel, sergeekh))
            }
          />
        )}
        {tooBolgokh(ntztoo.Tseggui) > 0 && (
          <BielegdeeguiKhariltsagchiinJagsaaltTovchZagvar
            garchig="Байршил тодорхойлох харилцагчид"
            too={ntztoo.Tseggui}
            uildel={khariltsagchruu({ tsegguiKhariltsagchid: true })}
          />
        )}
        {tooBolgokh(ntztoo.BiyelegdekhBolomjguiZakhialgaEsekh) > 0 && (
          <BielegdeeguiKhariltsagchiinJagsaaltTovchZagvar
            too={ntztoo.BiyelegdekhBolomjguiZakhialgaEsekh}
            uildel={khariltsagchruu({ etsegTurul: 5 })}
          />
        )}
        {tooBolgokh(ntztoo.Khoishluulsan) > 0 && (
          <BielegdeeguiKhariltsagchiinJagsaaltTovchZagvar
            garchig="Хойшлуулсан буцаалт"
            icon="swap-right"
            too={ntztoo.Khoishluulsan}
            uildel={khoishluulsanButsaaltruu}
          />
        )}
        {buleg === 'KhuniiNuutsiinManager' && (
          <KHNMAjiltnuudiinTsagiinKhyanalt ajiltnuudiinTsagiinMedee={medeelel.tsagiinMedee} />
        )}
        {buleg === 'ZakhialgiinBorluulagch' && (
          <YavtsiinKhyanaltiinMedeeKharuulakhZagvar
            garchig="Хүргэлтийн захиалга авах"
            dunKharuulakh={false}
            duguiDotorkhZurag={<Feather name="map-pin" size={15} color={UNGU.tsagaan} />}
            yavtsiinkhyanaltSongokh={() => utgaarIrsenZamiigNeekh(UILDLUUD.KhariltsagchiinJagsaalt)}
          />
        )}
        {KHYANALTTAI.includes(buleg) && (
          <YavtsiinKhyanaltiinMedeeKharuulakhZagvar
            ugugdul={niitDun}
            duguiDotorkhZurag={<Feather name="bar-chart-2" size={15} color={UNGU.tsagaan} />}
            yavtsiinkhyanaltSongokh={() => sergeegeedSongokh(() => yavtsiinkhyanaltSongokh(medeelel))}
          />
        )}
        {medeelel.ajilguiEsekh && <KhoosonText text="Шийдвэрлэх баримт алга" />}
        {shiidverlekhMedeelel.length > 0 && <WEMText text="Шийдвэрлэх баримт" style={styles.garchig} />}
        {shiidverlekhMedeelel
          .filter(({ khoch }) => khoch !== UNUUDRIIN_ACHILT)
          .map((ugugdul) => (
            <ShiidverlekhBarimtZagvar
              key={ugugdul.khoch}
              ugugdul={ugugdul}
              songokh={(khoch) => shiidverlekhTurulSongokh(khoch, shiidverlekhMedeelel)}
            />
          ))}
      </IkhBieScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  bie: { paddingHorizontal: ZAI.x6, paddingVertical: ZAI.x4, gap: ZAI.x1 },
  garchig: { fontSize: USEG.undsen, fontWeight: 'bold', color: UNGU.textSaaral },
});
