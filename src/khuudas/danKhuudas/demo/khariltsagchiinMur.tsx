/*
 * Draws one customer as a card whose colours tell how the visit went. The customer's flags are
 * first reduced to a single state, and that state picks the colours from a fixed table. The same
 * state decides whether the card also shows a picture. A tap hands the customer to the caller's
 * function, so the row itself keeps no state.
 */
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View } from 'react-native';
import { Khairtsag, WEMText, ZuragKharuulakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Khariltsagch } from '#/server_client/turul';

interface Kharagdats {
  ar: string;
  khuree: string;
  khureeniiUrgun: number;
  temdeg: string;
}

const TSENKHER = '#2680eb';
/**
 * A white card with its border and badge in one colour. It has to stand above the table, which
 * calls it while the module loads.
 */
const khuree = (ungu: string): Kharagdats => ({
  ar: UNGU.tsagaan,
  khuree: ungu,
  khureeniiUrgun: 1.5,
  temdeg: ungu,
});
/**
 * The keys are also the return type of zochloliinTuluv, so a new state needs a row here and a
 * branch there.
 */
const KHARAGDATSUUD = {
  tsutslagdsan: { ar: '#e2e4e7', khuree: '#9aa2ab', khureeniiUrgun: 1.5, temdeg: '#9aa2ab' },
  amjiltgui: {
    ar: '#f1f2f4',
    khuree: UNGU.khairtsagniiKhuree,
    khureeniiUrgun: StyleSheet.hairlineWidth,
    temdeg: UNGU.ulaan,
  },
  zakhialgatai: khuree(TSENKHER),
  shiidverlegdsen: khuree(UNGU.nogoon),
  zakhialgagui: {
    ar: UNGU.tsagaan,
    khuree: UNGU.khairtsagniiKhuree,
    khureeniiUrgun: StyleSheet.hairlineWidth,
    temdeg: TSENKHER,
  },
};

/** What became of the visit, as the row shows it. */
export function zochloliinTuluv(khariltsagch: Khariltsagch): keyof typeof KHARAGDATSUUD {
  const tugeegchEsekh = tuluvAvya().khandakhErkh?.buleg === 'Tugeegch';
  // One group of users judges the visit by delivery, the rest by the order taken. With no access
  // rights loaded, the order counts.
  const zakhialga = tugeegchEsekh ? khariltsagch.KhurgegdsenEsekh : khariltsagch.ZakhialgaAvsanEsekh;
  // The order of the checks matters. ZakhialgaAvsanEsekh 3 means cancelled only while
  // AmjiltguiZochlolEsekh is 0; with 1 there, the next line answers 'amjiltgui'. This check reads
  // the order flag for both groups of users.
  if (khariltsagch.AmjiltguiZochlolEsekh === 0 && khariltsagch.ZakhialgaAvsanEsekh === 3)
    return 'tsutslagdsan';
  if (khariltsagch.AmjiltguiZochlolEsekh === 1) return 'amjiltgui';
  if (zakhialga === 1) return 'zakhialgatai';
  // Anything but 1 and 2 ends as 'zakhialgagui', a missing flag too. For example, a user outside
  // the group with flags 0 and 2 gets 'shiidverlegdsen'.
  return zakhialga === 2 ? 'shiidverlegdsen' : 'zakhialgagui';
}

/** The way to the customer: metres below a kilometre. */
export function zainiiText(km: number | null | undefined): string {
  // The loose comparison catches null and undefined but lets 0 through, which becomes 0м.
  if (km == null) return '';
  // 0.14 becomes 140м, rounded to whole metres; from 1 up the number is written as it stands, so
  // 1.5 gives 1.5км.
  return km < 1 ? `${Math.round(km * 1000)}м` : `${km}км`;
}

interface KhariltsagchiinMurProps {
  khariltsagch: Khariltsagch;
  songokh: (khariltsagch: Khariltsagch) => void;
}

export function KhariltsagchiinMur({ khariltsagch, songokh }: KhariltsagchiinMurProps) {
  const tuluv = zochloliinTuluv(khariltsagch);
  // Inside this function khuree is the border colour and hides the helper of the same name above.
  // These values come last in the style list, so they win over the shared row style.
  const { ar, khuree, khureeniiUrgun, temdeg } = KHARAGDATSUUD[tuluv];
  return (
    <Khairtsag
      isTouchable
      item={khariltsagch}
      onPress={songokh}
      style={[styles.mur, { backgroundColor: ar, borderColor: khuree, borderWidth: khureeniiUrgun }]}
    >
      <View style={[styles.temdeg, { backgroundColor: temdeg }]}>
        <Feather name="info" size={20} color={UNGU.tsagaan} />
      </View>
      <View style={styles.ner}>
        <WEMText text={khariltsagch.Ner} />
        <WEMText
          text={`№${khariltsagch.Khoch}   РД:${khariltsagch.BurtgeliinDugaar ?? ''}`}
          style={styles.dugaar}
        />
      </View>
      <View style={styles.baruun}>
        {tuluv === 'amjiltgui' && <ZuragKharuulakhZagvar garaasUrgun={65} garaasUndur={65} />}
        <WEMText text={zainiiText(khariltsagch.KhoorondiinZai)} style={styles.zai} />
      </View>
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  mur: { minHeight: 80, marginHorizontal: ZAI.x2, alignItems: 'center', gap: ZAI.x3 },
  temdeg: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  ner: { flex: 1, gap: ZAI.x1 },
  dugaar: { fontSize: USEG.baga, color: UNGU.textSaaral },
  baruun: { alignItems: 'flex-end', gap: ZAI.x1 },
  zai: { fontSize: USEG.baga, color: UNGU.textSaaral },
});
