import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatNumber } from '#/server_client/too';
import { WEMText } from './text';
import { UldegdelKharakhZagvar } from './une';
import { UNGU, USEG, ZAI } from './ungu';

/** A serial, or a lot that lies in one box. */
interface TsuvraltaiMur {
  /** The serial of the box. */
  savlagaaniiTsuvral?: string | null;
  /** The serial of the goods. */
  tsuvral?: string | null;
  duusakhOgnoo?: string | null;
  savlagaaniiKhoch?: string | null;
  uldegdel?: number | string | null;
}

interface TsuvralKharuulakhProps {
  ugugdul: TsuvraltaiMur;
  /** The goods kind that the screen breaks down. */
  ajillakhGorim?: string | null;
  /** The document-type code of the screen. */
  turuliinKhoch?: string | null;
  /** In place of the block's own layout, a centred column. */
  khevShinj?: StyleProp<ViewStyle>;
}

/** The serials and the expiry date of a row, as far as it has them. */
export function TsuvralKharuulakh_savlagaaBoloBaraanii({
  ugugdul,
  ajillakhGorim,
  turuliinKhoch,
  khevShinj = styles.bagana,
}: TsuvralKharuulakhProps) {
  const { savlagaaniiTsuvral, tsuvral, duusakhOgnoo, savlagaaniiKhoch, uldegdel } = ugugdul;
  const uldegdelEsekh =
    turuliinKhoch === 'ShiljiltKhudulguunGargakh' &&
    ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaaTsuvraltai' &&
    savlagaaniiKhoch === 'Zadgai';
  return (
    <View style={khevShinj}>
      {!!savlagaaniiTsuvral && (
        <>
          <WEMText text="Савлагааны цуврал:" style={styles.shoshgo} />
          <WEMText text={savlagaaniiTsuvral} style={{ color: 'purple' }} />
        </>
      )}
      {!!savlagaaniiTsuvral && !!tsuvral && <View style={{ height: ZAI.x2 }} />}
      {!!tsuvral && (
        <>
          <WEMText text="Барааны цуврал:" style={styles.shoshgo} />
          <WEMText text={tsuvral} />
        </>
      )}
      {!!duusakhOgnoo && (
        <>
          <WEMText text="Дуусах огноо:" style={styles.shoshgo} />
          <WEMText text={duusakhOgnoo} />
        </>
      )}
      {uldegdelEsekh && (
        <UldegdelKharakhZagvar
          uldegdel={`Үлдэгдэл: ${formatNumber(uldegdel ?? 0)}`}
          khevShinj={{ fontWeight: 'bold', color: 'darkred' }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bagana: { alignItems: 'center', justifyContent: 'center' },
  shoshgo: { fontSize: USEG.jijig, color: UNGU.textSaaral },
});
