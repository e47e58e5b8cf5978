import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { type KhuleejBuiKhevlelt, songosonKhevlegcheerKhevlekh } from '#/khevlekh/khevlekhKhuselt';
import { khevlekhBarimt } from '#/khevlekh/turul';
import { Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { tuluvAvya } from '#/server_client/tuluv';
import { PrinteriinDelgets } from './printeriinDelgets';
import { usePrinterSongolt } from './printerSongolt';

/** Whom the paper is for. */
function khend({ khevlekhMedeelel }: KhuleejBuiKhevlelt): string {
  if (!('damjuulakhUtga' in khevlekhMedeelel)) {
    const { ajiltniiKhoch, ajiltniiNer } = tuluvAvya().khandakhErkh ?? {};
    return `${ajiltniiKhoch} - ${ajiltniiNer}`;
  }
  const { ajiltniiNer, khariltsagchiinNer } = khevlekhBarimt(khevlekhMedeelel);
  return ajiltniiNer || khariltsagchiinNer || '';
}

/** Where a print goes that has no printer yet, or can't reach it. */
export default function TukhuurumjSongoodKhevlekh({
  route: { params: khuselt },
}: KhuudasProps<'/danKhuudas/uildluud/khevlekh/tukhuurumjSongoodKhevlekh'>) {
  const songolt = usePrinterSongolt();
  const khevlejBaina = useStore(khuselt.achaallaj);
  const achaallajBaina = khevlejBaina || songolt.achaallajBaina;

  function garakh() {
    khuselt.setShowKhUrDunTsonkh?.(true);
    butsakh();
  }

  async function khevlekh() {
    if (achaallajBaina) return;
    songolt.khadgalakh();
    if (await songosonKhevlegcheerKhevlekh(khuselt, songolt.printer)) garakh();
  }

  return (
    <PrinteriinDelgets
      songolt={songolt}
      achaallajBaina={achaallajBaina}
      butsakh={garakh}
      urgunSongokh={(urgun) => {
        songolt.urgunSongokh(urgun);
        if (songolt.songogdson) songolt.khadgalakh({ ...songolt.printer, urgun });
      }}
    >
      <View style={styles.khend}>
        <WEMText text="Хэвлэх мэдээлэл" style={styles.shoshgo} />
        <WEMText text={khend(khuselt)} style={styles.ner} />
      </View>
      <Tovch tovchniiNer="Хэвлэх" tovchDarakh={khevlekh} />
    </PrinteriinDelgets>
  );
}

const styles = StyleSheet.create({
  khend: { padding: ZAI.x2, borderWidth: 1, borderColor: UNGU.khuree, borderRadius: BULAN.baga },
  shoshgo: { fontSize: USEG.jijig, color: UNGU.textSaaral },
  ner: { fontSize: USEG.tom, fontWeight: 'bold' },
});
