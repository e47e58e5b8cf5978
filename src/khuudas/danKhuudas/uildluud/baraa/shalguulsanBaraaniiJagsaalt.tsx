/*
 * Lists the goods of a return document for reading and searching. The search text is the only
 * thing kept about them: each render filters the lines of the route's document anew, and nothing
 * here changes them. ZuragtaiMur draws every row with the template at the end, which decides by
 * the line's own fields which strips appear.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { baraaKhaikh } from '#/goods_model/baraaKhaikh';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { tooBolgokh } from '#/goods_model/too';
import { type Baraa, ZADGAI } from '#/goods_model/turul';
import { MuriinKhuree, MuriinZuraas } from '#/goods_rows/muriinKhuree';
import { SavBaglaaniiTsonkhniiAjillagaa } from '#/goods_rows/savBaglaaTsonkh';
import {
  BaraaniiTooKharuulakh,
  ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo,
  ZuraasniiDoorKharagdakhZagvar_Savlagaa,
  ZuraasniiDoorKharagdakhZagvar_Tsuvral,
} from '#/goods_rows/zuraas';
import {
  EngiinKhailt_gadnaastate,
  formatNumber,
  IkhBieScrollFlatJagsaalt,
  TolgoiEngiin,
  UniinMedeelelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { useZurguud, ZuragtaiMur } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { TOO_TEGSHLEKH, UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';

/**
 * Declaration merging adds this route to the shared interface, which lets KhuudasProps below find
 * the type of its params. The key has to match the string given there exactly; nothing of this
 * remains at run time.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/shalguulsanBaraaniiJagsaalt': { khargalzakhMedeelel: BarimtiinMedeelel };
  }
}

/** The lines of a return document as the server's check gave them back. */
export default function ShalguulsanBaraaniiJagsaalt({
  route,
}: KhuudasProps<'/danKhuudas/uildluud/baraa/shalguulsanBaraaniiJagsaalt'>) {
  // An empty text filters nothing out, so the screen opens with the full list. A document without
  // goods is treated as an empty list.
  const [khaikhUtga, setKhaikhUtga] = useState('');
  // Made once for the whole screen: the list's callback and the rows get the same object and so
  // work on the same state.
  const zurguud = useZurguud(false);
  /** No control here opens the packages of a line. */
  const [showSavBaglaa, setShowSavBaglaa] = useState(false);
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin khuudasniiNer="Сонгогдсон бараанууд" onPressLeft={butsakh} />
      <EngiinKhailt_gadnaastate
        placeholder="Бараа хайх"
        rxUtga={khaikhUtga}
        setRxUtga={setKhaikhUtga}
        onChangeText={() => {}}
      />
      <IkhBieScrollFlatJagsaalt
        jagsaalt={baraaKhaikh(route.params.khargalzakhMedeelel.baraanuud ?? [], khaikhUtga)}
        khoosonText="Бараа олдсонгүй"
        guiltAjillakhTutamdFunc={zurguud.khudulsun}
        renderItem={({ item, index }) => (
          <ZuragtaiMur
            Zagvar={BaraaniiKharagdakhZagvar_butsaakhKhuselt}
            utguud={{ ugugdul: item, index }}
            zurguud={zurguud}
            zuragtaiUgugdul="zurgiinZam"
          />
        )}
      />
      <SavBaglaaniiTsonkhniiAjillagaa
        ajillakhGorim="kharakh"
        showSavBaglaa={showSavBaglaa}
        setShowSavBaglaa={setShowSavBaglaa}
        tsugluulsanBaraa={[]}
        setTsugluulsanBaraa={() => {}}
        tsugluulsanBaraa_Umnukh={[]}
        sanalBolgokhiinShaltgaanKhadgalakh={() => {}}
      />
    </View>
  );
}

interface MurProps {
  ugugdul: Baraa;
  index: number;
  /**
   * Not part of what renderItem passes in utguud: ZuragtaiMur adds it, and null means the row has
   * no picture to show.
   */
  zurag: string | null;
}

/**
 * The corner count appears only above 0, so a line with nothing to return has a bare corner, while
 * a missing total is still printed, as 0₮.
 */
function BaraaniiKharagdakhZagvar_butsaakhKhuselt({ ugugdul, zurag }: MurProps) {
  const { butsaakhToo, niitDun, savlagaaniiKhoch, savlagaaniiNer, khairtsganDakhiToo } = ugugdul;
  // The series may be on the line or on its package, and an empty text counts as none. A series
  // takes the place of the expiry date: a line with both shows only the series.
  const tsuvraltai = !!ugugdul.tsuvral || !!ugugdul.savlagaaniiTsuvral;
  return (
    <MuriinKhuree
      ugugdul={ugugdul}
      zurag={zurag}
      bulan={tooBolgokh(butsaakhToo) > 0 && <BaraaniiTooKharuulakh too={butsaakhToo} />}
    >
      <MuriinZuraas />
      <View style={styles.une}>
        <UniinMedeelelKharakhZagvar ugugdul={ugugdul} />
        <WEMText text={`${formatNumber(niitDun ?? 0)}₮`} style={styles.dun} />
      </View>
      {!!savlagaaniiKhoch && savlagaaniiKhoch !== ZADGAI.khoch && (
        <ZuraasniiDoorKharagdakhZagvar_Savlagaa
          ugugdul={{ khoch: savlagaaniiKhoch, ner: savlagaaniiNer, khairtsganDakhiToo }}
          tooKharuulakhgui
        />
      )}
      {tsuvraltai ? (
        <ZuraasniiDoorKharagdakhZagvar_Tsuvral ugugdul={ugugdul} tooKharuulakhgui />
      ) : (
        !!ugugdul.duusakhOgnoo && (
          <ZuraasniiDoorKharagdakhZagvar_DuusakhOgnoo ugugdul={ugugdul} tooKharuulakhgui />
        )
      )}
    </MuriinKhuree>
  );
}

/**
 * space-between keeps the price details at the left edge and the total at the right, whatever
 * their widths.
 */
const styles = StyleSheet.create({
  une: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dun: { fontSize: USEG.dund, fontWeight: 'bold', ...TOO_TEGSHLEKH },
});
