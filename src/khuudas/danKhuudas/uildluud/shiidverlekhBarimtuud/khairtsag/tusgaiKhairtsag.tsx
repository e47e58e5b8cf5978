/** The cards that are laid out in a way of their own. */
import AntDesign from '@expo/vector-icons/AntDesign';
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View } from 'react-native';
import { Khairtsag, SwipeUildel, WEMText } from '#/khuudas/bureldekhuunKheseg';
import type { SwipeMur } from '#/khuudas/bureldekhuunKheseg/swipe';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuuya } from '#/platform/sanuulga';
import { khevShinj } from '#/server_client/togtmol';
import { BarimtiinDugaarlaltZagvar } from './dugaarlalt';
import { achiltiinDugaar } from './khelber';
import type { DaraaliinMur } from './mur';

/**
 * Shared by both cards, so they can be chosen by type and given the same props; each takes only
 * the actions it needs.
 */
export interface TusgaiKhairtsagProps {
  ugugdul: DaraaliinMur;
  songokh: () => void;
  /** Decides an employee's request. */
  shiidverlekh: (khuseltiinKhoch: string, zuvshuursunEsekh: boolean) => void;
}

/** Goods that a distributor takes over from a warehouse; framed in green once they have been issued. */
export function JKHZ_tat({ ugugdul, songokh }: TusgaiKhairtsagProps) {
  // The style is false for other states, which React Native skips, so the usual frame stays. The
  // number in the corner is moved in from the edge by its own offsets.
  return (
    <Khairtsag isTouchable onPress={songokh} style={ugugdul.tuluv === 'KhuleenAvya' && styles.gargasan}>
      <View style={{ flex: 1 }}>
        <WEMText text={ugugdul.aguulakhiinKhoch} style={{ fontSize: USEG.tom }} />
        <WEMText text={ugugdul.khurgegdekhOgnoo} style={{ color: UNGU.todUndsen }} />
      </View>
      <View style={styles.sum}>
        <AntDesign name="right" size={24} color={UNGU.undsen} />
      </View>
      <BarimtiinDugaarlaltZagvar
        dugaar={achiltiinDugaar(ugugdul.achiltiinKhoch)}
        khairtsagKhevShinj={{ top: 5, right: 10 }}
      />
    </Khairtsag>
  );
}

/**
 * The request's type stands inside a sentence, so its first letter is made small: 'Чөлөө' becomes
 * 'чөлөө'. A missing or empty type reads 'хүсэлт'.
 */
const jijigEkhtei = (text: string | null | undefined) =>
  text ? text.charAt(0).toLowerCase() + text.slice(1) : 'хүсэлт';

/** An employee's request for leave: swiped to the left it can be decided. */
export function JKHZ_ajiltniiKhuselt({ ugugdul, shiidverlekh }: TusgaiKhairtsagProps) {
  // Makes the handler of a swipe button. Approving and refusing differ only in the flag and the
  // end of the question. The row handed in by the swipe is ignored, as the card already holds the
  // request.
  const shiidver = (zuvshuursunEsekh: boolean, asuult: string) => async (_: DaraaliinMur, mur: SwipeMur) => {
    const { ajiltniinNer, turliinNer, khoch } = ugugdul;
    // The ending is joined without a space because it brings its own, along with the case suffix
    // for the type's name.
    const text = `Та "${ajiltniinNer ?? ''}" ажилтны ${jijigEkhtei(turliinNer)}${asuult}`;
    // Without consent nothing is sent, and the handler leaves before closing, so it doesn't fold
    // the swiped row back.
    if (!(await asuuya('Анхаар', text))) return;
    // The decision isn't waited for: the row closes at once, and a failure has to be dealt with by
    // the owner of this callback.
    shiidverlekh(khoch ?? '', zuvshuursunEsekh);
    mur.close();
  };
  return (
    <SwipeUildel
      ugugdul={ugugdul}
      baruunZagvar={{
        khadgalakhUildel: shiidver(true, ' -г батлахдаа итгэлтэй байна уу ?'),
        khadgalakhUildelGarchig: '  Батлах  ',
        ustgakhUildel: shiidver(false, ' -г устгахдаа итгэлтэй байна уу ?'),
        ustgakhUildelGarchig: 'Татгалзах',
      }}
    >
      <Khairtsag style={styles.khuselt}>
        <View style={styles.swipe}>
          <Feather name="chevrons-left" size={24} color={UNGU.undsen} />
        </View>
        <WEMText text={ugugdul.ajiltniinNer} style={styles.ajiltan} />
        <WEMText text={ugugdul.ajiltniiKhoch} style={{ fontSize: USEG.jijig, color: UNGU.textSaaral }} />
        <View style={styles.mur}>
          <Feather name="clock" size={18} color={UNGU.textSaaral} />
          <WEMText text={ugugdul.ognoo} style={{ flex: 1 }} />
        </View>
        <View style={styles.mur}>
          <Feather name="file-text" size={18} color={UNGU.textSaaral} />
          <WEMText text={ugugdul.tailbar} style={{ flex: 1 }} />
        </View>
        <View style={styles.khul}>
          <WEMText text={ugugdul.khuseltIlgeesenOgnoo ?? ''} style={{ color: UNGU.todUndsen }} />
        </View>
      </Khairtsag>
    </SwipeUildel>
  );
}

/**
 * The swipe arrow is laid over the corner and takes no room of its own, so the name keeps padding
 * on the right to stay clear of it. The green frame is applied in JKHZ_tat only.
 */
const styles = StyleSheet.create({
  gargasan: { borderColor: '#00ac1f', borderWidth: 2 },
  sum: { justifyContent: 'flex-end', paddingTop: ZAI.x6 },
  khuselt: { flexDirection: 'column', gap: ZAI.x1 },
  swipe: { position: 'absolute', top: ZAI.x2, right: ZAI.x2 },
  ajiltan: {
    fontSize: USEG.tom,
    color: UNGU.tsenkher,
    fontFamily: khevShinj.fontFamily,
    paddingRight: ZAI.x8,
  },
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  khul: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: UNGU.khuree, paddingTop: ZAI.x1 },
});
