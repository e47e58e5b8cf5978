import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { formatNumber } from '#/server_client/too';
import { WEMText } from './text';
import { TOO_TEGSHLEKH, UNGU, USEG } from './ungu';

/** What a goods row is priced by. */
export interface UneteiBaraa {
  /** -1 when no price is set for the goods. */
  negjUne?: number | string | null;
  /** The price after a discount. */
  khyamdarsanUne?: number | string | null;
  /** The discount comes from an expiry band; it is not shown here. */
  mushgultiinKhyamdralEsekh?: number | string | boolean | null;
}

interface UniinMedeelelKharakhZagvarProps {
  ugugdul: UneteiBaraa;
  /** Draws only lines without a discount (true) or only discounted ones (false); missing, both. */
  yalgaataiBolKharuulakhgui?: boolean | null;
  khairtsagKhevShinj?: StyleProp<ViewStyle>;
}

/** The price of a goods row, a discounted one over the struck-through old one. */
export function UniinMedeelelKharakhZagvar({
  ugugdul,
  yalgaataiBolKharuulakhgui,
  khairtsagKhevShinj,
}: UniinMedeelelKharakhZagvarProps) {
  const { negjUne, khyamdarsanUne } = ugugdul;
  const uneguiEsekh = negjUne != null && Number(negjUne) === -1;
  const khyamdralEsekh = khyamdralteiEsekh(ugugdul);
  const kharuulakhEsekh = yalgaataiBolKharuulakhgui == null || yalgaataiBolKharuulakhgui !== khyamdralEsekh;
  const une = `${formatNumber(negjUne ?? 0)}₮`;
  // A part of the whole row; rows that line the price up with something else lay their own over it.
  const ekhniiZai = String(negjUne ?? '').length > 4 ? '2.5%' : '7.5%';
  const paddingLeft = uneguiEsekh || khyamdralEsekh ? 0 : ekhniiZai;

  return (
    <View style={[styles.khairtsag, { paddingLeft }, khairtsagKhevShinj]}>
      {uneguiEsekh ? (
        <WEMText text="Үнэ тохируулаагүй" style={styles.unegui} />
      ) : !kharuulakhEsekh ? null : khyamdralEsekh ? (
        <>
          <WEMText text={`${formatNumber(khyamdarsanUne ?? 0)}₮`} style={styles.khyamdarsan} />
          <WEMText text={une} style={styles.khuuchin} />
        </>
      ) : (
        <WEMText text={une} style={styles.engiin} />
      )}
    </View>
  );
}

function khyamdralteiEsekh({ negjUne, khyamdarsanUne, mushgultiinKhyamdralEsekh }: UneteiBaraa): boolean {
  if (khyamdarsanUne == null || mushgultiinKhyamdralEsekh) return false;
  return negjUne == null || Number(khyamdarsanUne) !== Number(negjUne);
}

interface UldegdelKharakhZagvarProps {
  /** The balance, already formatted. */
  uldegdel?: string | number | null;
  khevShinj?: StyleProp<TextStyle>;
}

/** A stock figure. */
export function UldegdelKharakhZagvar({ uldegdel, khevShinj }: UldegdelKharakhZagvarProps) {
  return <WEMText text={uldegdel} style={[styles.uldegdel, khevShinj]} />;
}

const styles = StyleSheet.create({
  khairtsag: { flex: 0.5, alignItems: 'flex-start', justifyContent: 'flex-end' },
  unegui: { fontSize: USEG.jijig, color: 'maroon' },
  engiin: { fontSize: USEG.undsen, fontWeight: 'bold', color: '#4693ee', ...TOO_TEGSHLEKH },
  khyamdarsan: { fontSize: USEG.undsen, fontWeight: 'bold', color: '#ff2d2d', ...TOO_TEGSHLEKH },
  khuuchin: {
    fontSize: 15,
    color: UNGU.textSaaral,
    textDecorationLine: 'line-through',
    marginLeft: '10%',
    ...TOO_TEGSHLEKH,
  },
  uldegdel: { fontSize: USEG.dund, color: '#951136', ...TOO_TEGSHLEKH },
});
