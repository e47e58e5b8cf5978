import Feather from '@expo/vector-icons/Feather';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Khairtsag, WEMText, ZuragKharuulakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Khariltsagch } from '#/server_client/turul';

/** Made once for each state: long lists draw many rows while they scroll. */
const kharagdats = (backgroundColor: string, borderColor: string, borderWidth: number, temdeg: string) =>
  StyleSheet.create({
    khairtsag: { backgroundColor, borderColor, borderWidth },
    temdeg: { backgroundColor: temdeg },
  });
const KHARAGDATSUUD = {
  tsutslagdsan: kharagdats('#cecece', 'grey', 1, 'grey'),
  amjiltgui: kharagdats('#ececec', '#cecece', 0.3, '#ff2b2b87'),
  zakhialgatai: kharagdats('#fcfcfc', '#3689ecba', 1, '#3689ecba'),
  shiidverlegdsen: kharagdats('#fcfcfc', '#00ac1f', 1, '#16A085'),
  zakhialgagui: kharagdats('#fcfcfc', '#cecece', 0.3, '#3689ecba'),
};

export const zakhialgaTsutslagdsanEsekh = (khariltsagch: Khariltsagch): boolean =>
  khariltsagch.AmjiltguiZochlolEsekh === 0 && khariltsagch.ZakhialgaAvsanEsekh === 3;

/** What became of the visit, as the row shows it. */
export function zochloliinTuluv(khariltsagch: Khariltsagch): keyof typeof KHARAGDATSUUD {
  const tugeegchEsekh = tuluvAvya().khandakhErkh?.buleg === 'Tugeegch';
  const zakhialga = tugeegchEsekh ? khariltsagch.KhurgegdsenEsekh : khariltsagch.ZakhialgaAvsanEsekh;
  if (zakhialgaTsutslagdsanEsekh(khariltsagch)) return 'tsutslagdsan';
  if (khariltsagch.AmjiltguiZochlolEsekh === 1) return 'amjiltgui';
  if (zakhialga === 1) return 'zakhialgatai';
  return zakhialga === 2 ? 'shiidverlegdsen' : 'zakhialgagui';
}

/** The way to the customer: metres below a kilometre. */
export function zainiiText(km: number | null | undefined): string {
  if (km == null) return '';
  return km < 1 ? `${Math.round(km * 1000)}м` : `${km}км`;
}

interface KhariltsagchiinMurProps {
  khariltsagch: Khariltsagch;
  songokh: (khariltsagch: Khariltsagch) => void;
  /** Makes the disc a button of its own. */
  medeelelKharakh?: (khariltsagch: Khariltsagch) => void;
  /** The photo of the failed visit as Base64 text. */
  zurag?: string | null;
  /** In place of the frame's own colour. */
  khuree?: string;
  /** Over the frame's corner. */
  bulan?: ReactNode;
  /** Under the row, inside its frame. */
  dood?: ReactNode;
}

export function KhariltsagchiinMur({
  khariltsagch,
  songokh,
  medeelelKharakh,
  zurag,
  khuree,
  bulan,
  dood,
}: KhariltsagchiinMurProps) {
  const khevShinj = KHARAGDATSUUD[zochloliinTuluv(khariltsagch)];
  const amjiltguiEsekh = khariltsagch.AmjiltguiZochlolEsekh === 1;
  const temdeg = (
    <View style={[styles.temdeg, khevShinj.temdeg]}>
      <Feather name="info" size={20} color={UNGU.tsagaan} />
    </View>
  );
  return (
    <Khairtsag
      isTouchable
      item={khariltsagch}
      onPress={songokh}
      style={[styles.khairtsag, khevShinj.khairtsag, khuree && { borderColor: khuree, borderWidth: 1 }]}
    >
      <View style={styles.mur}>
        {medeelelKharakh ? (
          <Darakh
            accessibilityLabel="Харилцагчийн мэдээлэл"
            onPress={() => medeelelKharakh(khariltsagch)}
            style={styles.temdegiinTovch}
          >
            {temdeg}
          </Darakh>
        ) : (
          temdeg
        )}
        <View style={styles.ner}>
          <WEMText text={khariltsagch.Ner} />
          <WEMText
            text={`№${khariltsagch.Khoch}   РД:${khariltsagch.BurtgeliinDugaar ?? ''}`}
            style={styles.dugaar}
          />
          {amjiltguiEsekh && (
            <View style={styles.shaltgaan}>
              <WEMText text="Шалтгаан:  " style={{ fontSize: USEG.baga, color: 'maroon' }} />
              <WEMText text={khariltsagch.AmjiltguiShaltgaan} style={styles.shaltgaaniiText} />
            </View>
          )}
        </View>
        <View style={[styles.baruun, amjiltguiEsekh && !!bulan && styles.bulangiinDoor]}>
          {amjiltguiEsekh && (
            <ZuragKharuulakhZagvar zurag={zurag} zurgiinTurul="base64" garaasUrgun={65} garaasUndur={65} />
          )}
          <WEMText text={zainiiText(khariltsagch.KhoorondiinZai)} style={styles.zai} />
        </View>
      </View>
      {dood}
      {bulan}
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  khairtsag: { minHeight: 80, marginHorizontal: ZAI.x2, flexDirection: 'column', justifyContent: 'center' },
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x3 },
  temdeg: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  temdegiinTovch: {
    minWidth: KHURELTSEKH_KHEMJEE,
    minHeight: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ner: { flex: 1, gap: ZAI.x1 },
  dugaar: { fontSize: USEG.baga, color: UNGU.textSaaral },
  shaltgaan: { flexDirection: 'row', flexWrap: 'wrap' },
  shaltgaaniiText: { fontSize: USEG.baga, fontStyle: 'italic', flexShrink: 1 },
  baruun: { alignItems: 'flex-end', gap: ZAI.x1 },
  // The photo leaves the corner free.
  bulangiinDoor: { marginTop: ZAI.x4 },
  zai: { fontSize: USEG.baga, color: UNGU.textSaaral },
});
