/** What a goods row shows of its line: the quantity badge, and a strip for each package, lot, band and serial. */
import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import {
  type BaraaniiMushgult,
  KHEVIIN_MUSHGULT,
  type KhugatsaaniiZaag,
  type Savlagaa,
  type Too,
  type Tsuvral,
  ZADGAI,
} from '#/goods_model/turul';
import { formatNumber, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TsuvralKharuulakh_savlagaaBoloBaraanii } from '#/khuudas/bureldekhuunKheseg/tsuvralKharuulakh';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { MuriinZurag } from '#/zurag/muriinZurag';

type Utga = Too | null | undefined;

interface BaraaniiTooProps {
  too?: Utga;
  /** Shown before the quantity where it differs from it. */
  ankhniiToo?: Utga;
  ankhniiTooUngu?: string;
  tooKhairtsagUngu?: string;
}

/** The quantity of a row, in its top right corner. */
export function BaraaniiTooKharuulakh({
  too,
  ankhniiToo,
  ankhniiTooUngu = 'red',
  tooKhairtsagUngu = '#00ffcc80',
}: BaraaniiTooProps) {
  return (
    <View style={[styles.temdeg, { backgroundColor: tooKhairtsagUngu }]}>
      {ankhniiToo != null && tooBolgokh(ankhniiToo) !== tooBolgokh(too) && (
        <>
          <WEMText text={formatNumber(ankhniiToo)} style={[styles.temdgiinToo, { color: ankhniiTooUngu }]} />
          <MuriinZurag ner="sum" khemjee={16} />
        </>
      )}
      <WEMText text={formatNumber(too ?? 0)} style={styles.temdgiinToo} />
    </View>
  );
}

type TooniiTalbar = 'too' | 'gargasanToo' | 'avsanToo' | 'butsaakhToo' | 'ugukhToo';

/** How many pieces a box holds, which the server can send as "12.0000". */
export const khairtsganDakhiTooText = ({
  khairtsganDakhiToo,
}: Pick<Savlagaa, 'khairtsganDakhiToo'>): string =>
  `Хайрцган дахь тоо: ${formatNumber(khairtsganDakhiToo ?? null)}`;

interface SavlagaaProps {
  ugugdul: Savlagaa;
  /** In place of the package's name. */
  talbar?: string;
  index?: number;
  tooKharuulakhgui?: boolean;
  danToonTalbar?: TooniiTalbar;
  /** Drawn at the end of the strip. */
  nemeltZagvar?: (savlagaa: Savlagaa) => ReactNode;
  zuunKhairtsagKhevShinj?: StyleProp<ViewStyle>;
}

export function ZuraasniiDoorKharagdakhZagvar_Savlagaa({
  ugugdul,
  talbar,
  tooKharuulakhgui,
  danToonTalbar = 'too',
  nemeltZagvar,
  zuunKhairtsagKhevShinj,
}: SavlagaaProps) {
  const too = (ugugdul as { [talbar in TooniiTalbar]?: Utga })[danToonTalbar];
  return (
    <View style={[styles.zuraas, { backgroundColor: '#e8f2fd' }]}>
      <View style={[{ width: tooKharuulakhgui ? '100%' : '70%' }, zuunKhairtsagKhevShinj]}>
        <View style={styles.mur}>
          <MuriinZurag ner="package" khemjee={18} />
          <WEMText text={talbar ?? ugugdul.ner} style={styles.ner} />
        </View>
        {ugugdul.khoch !== ZADGAI.khoch && (
          <WEMText text={khairtsganDakhiTooText(ugugdul)} style={styles.shoshgo} />
        )}
      </View>
      {!tooKharuulakhgui && <WEMText text={too} style={[styles.too, { width: '30%' }]} />}
      {nemeltZagvar?.(ugugdul)}
    </View>
  );
}

interface NariinZuraasProps {
  tooKharuulakhgui?: boolean;
  /** Width of the strip while it shows no quantity. */
  urt?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

interface ZuraasProps extends NariinZuraasProps {
  too: Utga;
  baruun?: ReactNode;
  children: ReactNode;
}

/** A lot or a serial: a full-width strip with its quantity, or a narrow box without one. */
function MushgultiinZuraas({ too, baruun, tooKharuulakhgui, urt = '50%', style, children }: ZuraasProps) {
  return (
    <View style={[styles.zuraas, styles.mushgult, tooKharuulakhgui && { width: urt }, style]}>
      <View style={tooKharuulakhgui && !baruun ? { width: '100%' } : { flex: 0.7 }}>{children}</View>
      {baruun ? (
        <View style={styles.baruun}>{baruun}</View>
      ) : (
        !tooKharuulakhgui && <WEMText text={formatNumber(too ?? 0)} style={[styles.too, { flex: 0.3 }]} />
      )}
    </View>
  );
}

interface DuusakhOgnooProps extends NariinZuraasProps {
  ugugdul: Pick<BaraaniiMushgult, 'duusakhOgnoo' | 'savlagaaniiTsuvral' | 'too'>;
  /** Drawn in place of the quantity. */
  nemeltZagvar?: ReactNode;
}

export function ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo({
  ugugdul,
  nemeltZagvar,
  ...khelber
}: DuusakhOgnooProps) {
  return (
    <MushgultiinZuraas {...khelber} too={ugugdul.too} baruun={nemeltZagvar}>
      {!!ugugdul.savlagaaniiTsuvral && (
        <>
          <WEMText text="Савлагааны цуврал:" style={styles.shoshgo} />
          <WEMText text={ugugdul.savlagaaniiTsuvral} style={{ fontSize: USEG.dund, color: 'purple' }} />
        </>
      )}
      <View style={styles.mur}>
        <MuriinZurag ner="elsenTsag" khemjee={18} />
        <WEMText text={ugugdul.duusakhOgnoo} style={styles.ner} />
      </View>
    </MushgultiinZuraas>
  );
}

interface TsuvralProps extends NariinZuraasProps {
  ugugdul: Tsuvral;
  savlagaa?: Savlagaa | null;
  /** Drawn in place of the quantity. */
  nemeltZagvar?: (savlagaa: Savlagaa | null | undefined, tsuvral: Tsuvral) => ReactNode;
}

export function ZuraasniiDoorKharagdakhZagvar_Tsuvral({
  ugugdul,
  savlagaa,
  nemeltZagvar,
  ...khelber
}: TsuvralProps) {
  return (
    <MushgultiinZuraas {...khelber} too={ugugdul.too} baruun={nemeltZagvar?.(savlagaa, ugugdul)}>
      <TsuvralKharuulakh_savlagaaBoloBaraanii ugugdul={ugugdul} />
    </MushgultiinZuraas>
  );
}

/** An expiry band in words; nothing for goods without one and for the normal band. */
export function khugatsaaniiText({ ekhlekhKhugatsaa, duusakhKhugatsaa }: KhugatsaaniiZaag): string | null {
  if (duusakhKhugatsaa == null) return null;
  const ekhlel = tooBolgokh(ekhlekhKhugatsaa);
  const khyazgaargui = tooBolgokh(duusakhKhugatsaa) === KHEVIIN_MUSHGULT;
  if (ekhlel === 0 && (khyazgaargui || tooBolgokh(duusakhKhugatsaa) === 0)) return null;
  return khyazgaargui ? `${ekhlel} - дээш` : `${ekhlel} - ${duusakhKhugatsaa}`;
}

interface DuusakhKhugatsaaProps {
  ugugdul: KhugatsaaniiZaag & { too?: Utga; gargasanToo?: Utga };
  tooKharuulakhgui?: boolean;
  /** Drawn at the right of a strip without quantity. */
  nemeltZagvar?: ReactNode;
}

export function ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa({
  ugugdul,
  tooKharuulakhgui,
  nemeltZagvar,
}: DuusakhKhugatsaaProps) {
  const khugatsaa = khugatsaaniiText(ugugdul);
  return (
    <View style={styles.khugatsaa}>
      <View style={{ flex: 1 }}>
        {khugatsaa && (
          <View style={styles.khugatsaaniiTemdeg}>
            <MuriinZurag ner="elsenTsag" khemjee={18} />
            <WEMText text={khugatsaa} style={styles.khugatsaaniiText} />
          </View>
        )}
      </View>
      {tooKharuulakhgui ? (
        nemeltZagvar
      ) : (
        <WEMText
          text={formatNumber(ugugdul.gargasanToo ?? ugugdul.too ?? 0)}
          style={[styles.too, { flex: 1 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  temdeg: {
    position: 'absolute',
    top: 2,
    right: 2,
    minWidth: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ZAI.x1,
    paddingHorizontal: ZAI.x2,
    paddingVertical: 2,
    borderRadius: BULAN.baga,
  },
  temdgiinToo: { fontSize: USEG.undsen, fontWeight: 'bold', color: '#283c2f', ...TOO_TEGSHLEKH },
  zuraas: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 2,
    paddingHorizontal: ZAI.x2,
    paddingVertical: 6,
    borderRadius: BULAN.baga,
  },
  mushgult: { backgroundColor: '#fff3e4' },
  mur: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ner: { fontSize: USEG.dund, lineHeight: 20, fontWeight: 'bold', flexShrink: 1 },
  shoshgo: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  too: { fontSize: USEG.dund, fontWeight: 'bold', textAlign: 'right', ...TOO_TEGSHLEKH },
  baruun: { flex: 0.3, alignItems: 'flex-end' },
  khugatsaa: { flexDirection: 'row', alignItems: 'center' },
  khugatsaaniiTemdeg: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: ZAI.x2,
    paddingVertical: ZAI.x1,
    borderRadius: BULAN.baga,
    backgroundColor: '#fff3e4',
  },
  khugatsaaniiText: { fontSize: USEG.dund, lineHeight: 20, fontWeight: 'bold', color: UNGU.todUndsen },
});
