import AntDesign from '@expo/vector-icons/AntDesign';
import type { ReactNode } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import {
  Khairtsag,
  KhochNerKharuulakhZagvar,
  MurniiKhoyorBagana,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { BarimtiinDugaarlaltZagvar } from './dugaarlalt';

type Utga = string | number | null;

export interface KhairtsagniiMur {
  garchig: string;
  utga?: Utga;
  /** Colours of the value and of the caption. */
  ungu?: string;
  garchigUngu?: string;
  tod?: boolean;
  /** A divider stands above it. */
  zuraastai?: boolean;
  /** A caption over the next line, or a line under one. */
  nalsan?: boolean;
  dotogsh?: boolean;
  /** A count, an amount or a date, by which nobody looks for a card. */
  khaikhgui?: boolean;
}

/** What the card of one kind of document shows, from top to bottom. */
export interface KhairtsagniiTailbar {
  /** A line over the head. */
  deedMur?: { zuun?: Utga; baruun?: Utga };
  tolgoi?: { ner?: Utga; khoch?: Utga; ovog?: Utga };
  /** The number of its loading. */
  dugaar?: string | null;
  muruud: KhairtsagniiMur[];
  /** The last line: as a rule a date, and a warehouse or a person. */
  khul?: { zuun?: Utga; baruun?: Utga; zuunUngu?: string; utas?: string | null };
  /** A note, or a warning on what was sent back. */
  shaltgaan?: { text?: string | null; ankhaaruulga: boolean };
}

interface BarimtiinKhairtsagProps {
  tailbar: KhairtsagniiTailbar;
  /** Without it the card takes no tap. */
  songokh?: () => void;
  /** Its check box, over the top-left corner. */
  check?: ReactNode;
  /** Buttons at the right of the last line. */
  tovchluur?: ReactNode;
  /** Drawn at the left of the lines. */
  zuunTal?: ReactNode;
}

/** The card of a waiting document. */
export function BarimtiinKhairtsag({
  tailbar: { deedMur, tolgoi, dugaar, muruud, khul, shaltgaan },
  songokh,
  check,
  tovchluur,
  zuunTal,
}: BarimtiinKhairtsagProps) {
  return (
    <View>
      <Khairtsag isTouchable={!!songokh} onPress={songokh} style={styles.khairtsag}>
        {deedMur && (
          <MurniiKhoyorBagana
            zuunGarchig={deedMur.zuun}
            zuunGarchigKhevShinj={styles.tod}
            baruunGarchig={deedMur.baruun}
            khairtsagKhevShinj={!!check && styles.checktei}
          />
        )}
        {tolgoi && (
          <KhochNerKharuulakhZagvar
            ner={tolgoi.ovog ? `${tolgoi.ner ?? ''} ( ${tolgoi.ovog} )` : tolgoi.ner}
            khoch={tolgoi.khoch}
            khairtsagKhevShinj={[
              styles.tolgoi,
              !!check && !deedMur && styles.checktei,
              dugaar != null && styles.dugaartai,
            ]}
          />
        )}
        <View style={!!zuunTal && styles.zuragtai}>
          {zuunTal}
          <View style={!!zuunTal && { flex: 1 }}>
            {muruud.map(({ garchig, utga, ungu, garchigUngu, tod, zuraastai, nalsan, dotogsh }, index) => (
              <View
                key={garchig + String(index)}
                style={(zuraastai || (index === 0 && tolgoi)) && styles.zuraas}
              >
                <MurniiKhoyorBagana
                  zuunGarchig={garchig}
                  zuunGarchigKhevShinj={[
                    garchigUngu ? { color: garchigUngu } : null,
                    nalsan && styles.nalsan,
                    dotogsh && styles.dotogsh,
                  ]}
                  baruunGarchig={utga ?? ''}
                  baruunGarchigKhevShinj={[ungu ? { color: ungu } : null, tod && styles.tod]}
                />
              </View>
            ))}
          </View>
        </View>
        {(khul || tovchluur) && (
          <View style={[styles.khul, !shaltgaan?.text && styles.zuraas]}>
            <WEMText text={khul?.zuun ?? ''} style={{ color: khul?.zuunUngu ?? UNGU.todUndsen }} />
            {tovchluur ||
              (khul?.utas ? (
                <Utas utas={khul.utas} />
              ) : (
                <WEMText text={khul?.baruun ?? ''} style={styles.khuliinBaruun} />
              ))}
          </View>
        )}
        {!!shaltgaan?.text && (
          <View style={[styles.shaltgaan, styles.zuraas]}>
            <AntDesign
              name={shaltgaan.ankhaaruulga ? 'warning' : 'check-circle'}
              size={18}
              color={shaltgaan.ankhaaruulga ? UNGU.ulaan : UNGU.nogoon}
            />
            <WEMText
              text={shaltgaan.text}
              style={{ flex: 1, color: shaltgaan.ankhaaruulga ? UNGU.ulaan : UNGU.textSaaral }}
            />
          </View>
        )}
        <BarimtiinDugaarlaltZagvar dugaar={dugaar} khairtsagKhevShinj={styles.dugaar} />
      </Khairtsag>
      {check}
    </View>
  );
}

const Utas = ({ utas }: { utas: string }) => (
  <Darakh accessibilityRole="link" onPress={() => Linking.openURL(`tel:${utas}`)} style={styles.utas}>
    <AntDesign name="phone" size={20} color="#7b3fa0" />
    <WEMText text={utas} style={{ textDecorationLine: 'underline' }} />
  </Darakh>
);

const styles = StyleSheet.create({
  khairtsag: { flexDirection: 'column', alignItems: 'stretch' },
  tolgoi: { paddingBottom: ZAI.x2 },
  // The check box reaches 70 to the right and 50 down.
  checktei: { marginLeft: 62, minHeight: 40 },
  dugaartai: { paddingRight: 56, minHeight: 32 },
  dugaar: { top: ZAI.x1, right: ZAI.x2 },
  zuraas: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: UNGU.khuree, paddingTop: ZAI.x1 },
  zuragtai: { flexDirection: 'row', gap: ZAI.x2 },
  nalsan: { fontStyle: 'italic' },
  dotogsh: { color: UNGU.text, paddingLeft: ZAI.x3 },
  utas: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  tod: { fontWeight: 'bold' },
  khul: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: ZAI.x2,
    marginTop: ZAI.x1,
  },
  khuliinBaruun: { flexShrink: 1, color: UNGU.garchig, textAlign: 'right', fontSize: USEG.dund },
  shaltgaan: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2, marginTop: ZAI.x1 },
});
