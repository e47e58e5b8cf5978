/*
 * Shows one goods line as a table that can be typed into, and hands the split back when it is
 * saved. The rows are built from the route params and then live in state. An edit goes through
 * tooBichikh, which answers with new rows, with a refusal to show, or with nothing. Saving turns
 * the rows into records and passes them to zadargaaButsaajUgukh, while the left button leaves
 * without doing so.
 */
import Feather from '@expo/vector-icons/Feather';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { findIndexNukhtsul_duusakhKhugatsaa } from '#/goods_model/adilkhan';
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import { tooBolgokh, tooNemekh } from '#/goods_model/too';
import type { UldegdliinMur } from '#/goods_model/turul';
import { SongogdsonBaraaniiMedeelel } from '#/goods_rows/baraaniiTsonkh/songogdsonBaraaniiMedeelel';
import { kheviinMushgultEsekh } from '#/goods_rows/duusakhKhugatsaaTsonkh/durem';
import { formatNumber, TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { type AjillakhGorim, tooOruulakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { Khusnegt } from '../khusnegt';
import { SavlagaaniiShoshgo, Uldegdel, zadargaaButsaajUgukh } from '../savlagaaniiUldegdel';
import { murnuudBeldekh, niitTooAvya, tooBichikh, zaag, zadargaaAvya } from './durem';

/** A table of the packages and expiry bands of a goods line. */
export default function BaraaniiKhusnegtenZadargaa({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/baraaniiKhusnegtenZadargaa'>) {
  const { songogdsonBaraa: baraa, uurchlultteiBaraa, nemeltMedeelel } = params;
  // Built once on the first render; later changes to the params do not reset what was typed.
  const [murnuud, setMurnuud] = useState(() => murnuudBeldekh(params));
  // Packages inside bands do not count here: such a table starts with a band, so it is saved under
  // 'mushgultuud' with the packages nested.
  const savlagaagaarEsekh = murnuud[0]?.turul === 'savlagaa';

  function tooUurchlukh(index: number, text: string) {
    // The check runs against the rows of the current render. A passed-over text or a refusal
    // leaves the state alone, so the last accepted amounts stay.
    const ur = tooBichikh(murnuud, index, text);
    if (!ur) return;
    // Accepted rows are a plain array without this key, which is what tells them from a refusal.
    if ('tatgalzal' in ur) sonorduulgaKharuulakh(ur.garchig, ur.tatgalzal);
    else setMurnuud(ur);
  }

  function khadgalya() {
    // Saving does nothing when there are no rows, or when the mode is not one in which amounts are
    // entered.
    const gorim = nemeltMedeelel?.ajillakhGorim as AjillakhGorim | undefined;
    if (murnuud.length > 0 && tooOruulakhGorimEsekh(gorim))
      zadargaaButsaajUgukh(params, savlagaagaarEsekh ? 'savlagaanuud' : 'mushgultuud', zadargaaAvya(murnuud));
  }

  function mushgultiinShoshgo(mushgult: UldegdliinMur) {
    // While a line is being edited, the pieces it already holds are added to the stock shown: 5
    // left and 3 on the line read as 8. In the other modes the stock is shown as it is.
    const uurchlugdsun =
      nemeltMedeelel?.ajillakhGorim === 'zasakh'
        ? uurchlultteiBaraa?.mushgultuud?.find((each) => findIndexNukhtsul_duusakhKhugatsaa(each, mushgult))
        : null;
    const negjUne = uneBolgokh(baraa.negjUne);
    // The band's percentage is taken off the unit price: 2000 with 10 gives 2000 - 200 = 1800. It
    // is for display only and does not go into the saved records.
    const une = negjUne - (negjUne * tooBolgokh(mushgult.khuvi)) / 100;
    return (
      <View>
        {kheviinMushgultEsekh(mushgult) ? (
          <WEMText text="Хэвийн" style={styles.tod} />
        ) : (
          <>
            <View style={styles.mur}>
              <WEMText text={zaag(mushgult)} style={styles.tod} />
              <WEMText text=" хоногт " />
              <WEMText text={`${mushgult.khuvi ?? 0}%`} style={styles.tod} />
            </View>
            <WEMText text={`Нэгж үнэ: ${formatNumber(une)}₮`} style={{ fontSize: 18 }} />
          </>
        )}
        <Uldegdel
          too={tooNemekh(mushgult.bolomjitUldegdel, uurchlugdsun?.too)}
          uldegdelgui={tooBolgokh(mushgult.bolomjitUldegdel) <= 0}
        />
      </View>
    );
  }

  // A record with a khoch is drawn as a package and one without as a band, so both kinds can stand
  // in the same table. The total is worked out from the rows at each render and needs no state of
  // its own.
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <TolgoiEngiin
        body={
          <SongogdsonBaraaniiMedeelel songogdsonBaraa={baraa} khairtsagKhevShinj={{ borderBottomWidth: 0 }} />
        }
        onPressLeft={butsakh}
        onPressRight={khadgalya}
        baruunZurag={() => <Feather name="save" size={30} color={UNGU.nogoon} />}
        baruunZuragNer="Хадгалах"
      />
      {murnuud.length > 0 && (
        <Khusnegt
          murnuud={murnuud}
          tooBichikh={tooUurchlukh}
          zuunTal={(ugugdul) =>
            ugugdul.khoch ? <SavlagaaniiShoshgo savlagaa={ugugdul} /> : mushgultiinShoshgo(ugugdul)
          }
          tolgoinDoorNemeltZagvar={
            <View style={styles.niit}>
              <WEMText text={`Нийт тоо: ${niitTooAvya(murnuud)}`} style={{ fontSize: 20 }} />
            </View>
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  tod: { fontSize: 20, fontWeight: 'bold' },
  niit: { alignItems: 'flex-end', padding: ZAI.x2, backgroundColor: 'orange' },
});
