/*
 * Shows one numeric field for each package of a goods line and returns the line with the counts
 * entered. The fields are built once from the route parameters and are then the only state; the
 * packages with their counts, the total in pieces and the saved result are derived from them on
 * each render. A typed count is checked against its package as it is entered, while the balance of
 * the whole line is checked only on saving. Each field carries its package along, which is how the
 * checks, labels and colours find it again.
 */
import Feather from '@expo/vector-icons/Feather';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { bichsenToo, savlagaanuudiinNegj, tooBolgokh } from '#/goods_model/too';
import type { Savlagaa } from '#/goods_model/turul';
import { savlagaanuudErembelekh } from '#/goods_model/zadargaa/savlagaanuud';
import { uldegdelAvya } from '#/goods_model/zadargaa/uldegdel';
import type { BaraaniiZadargaaParams } from '#/goods_model/zadargaaBeldekh';
import { SongogdsonBaraaniiMedeelel } from '#/goods_rows/baraaniiTsonkh/songogdsonBaraaniiMedeelel';
import { formatNumber, WEMText } from '#/khuudas/bureldekhuunKheseg';
import type { Talbar, TalbariinUtga } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { Udirdagch } from '#/khuudas/bureldekhuunKheseg/udirdagch/udirdagch';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { type AjillakhGorim, gorimAvya, tooOruulakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import {
  SavlagaaniiShoshgo,
  savlagaaKhureltsekhEsekh,
  uldegdelguiSavlagaaEsekh,
  zadargaaButsaajUgukh,
} from './savlagaaniiUldegdel';

/** The package that a field stands for. */
const savlagaaAvya = ({ nemeltMedeelel }: Talbar) => nemeltMedeelel as Savlagaa;

/**
 * Builds the fields in the order given by savlagaanuudErembelekh, which puts larger boxes before
 * loose pieces. Kinds of goods other than the two package kinds get no fields, and a missing
 * package list counts as empty.
 */
function talbaruudBeldekh(
  { baraaniiTurul, savlagaanuud, uurchlultteiBaraa }: BaraaniiZadargaaParams,
  ajillakhGorim: AjillakhGorim,
): Talbar[] {
  if (baraaniiTurul !== 'baraa_engiin_savBaglaa' && baraaniiTurul !== 'baraa_savBaglaa') return [];
  // Only in these two modes may a package's own count fill its field; in others that count is left
  // out, and the field starts blank unless an earlier entry exists.
  const uuriinTooEsekh = ajillakhGorim === 'zasakh' || ajillakhGorim === 'kharakh';
  return savlagaanuudErembelekh(savlagaanuud ?? []).map((savlagaa) => {
    // A count entered earlier takes precedence over the package's own. Since the choice below uses
    // ??, an earlier 0 also wins: with 0 entered before and 5 on the package, the field shows "0".
    const uurchlugdsun = uurchlultteiBaraa?.savlagaanuud?.find((each) =>
      findIndexNukhtsul_savBaglaa(each, savlagaa),
    );
    return {
      ner: savlagaa.ner ?? '',
      khoch: savlagaa.khoch ?? '',
      turul: 'Too',
      formatgui: true,
      zaavalBuglukhEsekh: false,
      utga: String(uurchlugdsun?.too ?? (uuriinTooEsekh ? savlagaa.too : null) ?? ''),
      nemeltMedeelel: savlagaa,
    };
  });
}

/**
 * Tells the form whether a typed count may stand. The count is in boxes and is compared with the
 * balance of that package alone; the sum over all packages is not looked at here.
 */
function tooShalgakh(talbar: Talbar, utga: TalbariinUtga) {
  const savlagaa = savlagaaAvya(talbar);
  const too = bichsenToo(String(utga ?? ''));
  // A text that is not a usable count, such as "1,5", fails without a title or message, so the
  // user gets no warning for it.
  if (too === null) return { shalguuriinUrDun: { tuluv: 'Amjiltgui' } };
  return {
    shalguuriinUrDun: savlagaaKhureltsekhEsekh(
      savlagaa,
      uldegdelAvya({ bolomjitUldegdel: savlagaa.bolomjitUldegdel }),
      tooBolgokh(too),
    )
      ? { tuluv: 'Amjilttai' }
      : {
          tuluv: 'Amjiltgui',
          ankhaaruulgaGarchig: 'Анхаар',
          ankhaaruulgaTailbar: 'Сав баглааны үлдэгдэл хүрэхгүй байна!',
        },
  };
}

/** A form with the boxes of each package of a goods line. */
export default function BaraaniiZadargaa({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa'>) {
  const ajillakhGorim = gorimAvya(params.nemeltMedeelel?.ajillakhGorim as AjillakhGorim | undefined);
  // The initializer runs only when the screen mounts, so route parameters that change later do not
  // rebuild the fields or overwrite what was typed.
  const [talbaruud, setTalbaruud] = useState(() => talbaruudBeldekh(params, ajillakhGorim));
  // The count from the field replaces the one the package carried, on a copy, so the objects in
  // the parameters stay unchanged. A field left blank counts as 0.
  const savlagaanuud = talbaruud.map((talbar) => ({ ...savlagaaAvya(talbar), too: tooBolgokh(talbar.utga) }));

  // The form's new fields pass through bichsenToo before they are stored, so the state holds its
  // result and not the raw text. One test, uldegdelguiSavlagaaEsekh, serves both shiljikhShalguur
  // and the grey frame; changing it in one place only would make the two disagree.
  return (
    <Udirdagch
      talbaruud={talbaruud}
      setTalbaruud={(shine) =>
        setTalbaruud(shine.map((talbar) => ({ ...talbar, utga: bichsenToo(String(talbar.utga ?? '')) })))
      }
      ajillakhGorim={ajillakhGorim}
      khuudasniiNer=""
      khuudasniiTolgoiZagvar={
        <SongogdsonBaraaniiMedeelel
          songogdsonBaraa={params.songogdsonBaraa}
          khairtsagKhevShinj={{ borderBottomWidth: 0 }}
        />
      }
      butsakhShalguurtai={butsakh}
      tolgoinBaruunUildel={{
        // In modes that do not allow entry the button does nothing. Otherwise zadargaaButsaajUgukh
        // decides: 48 pieces against a goods balance of 40 bring a warning, 36 reach the caller's
        // callback.
        func: () => {
          if (tooOruulakhGorimEsekh(ajillakhGorim))
            zadargaaButsaajUgukh(params, 'savlagaanuud', savlagaanuud);
        },
        zurag: <Feather name="save" size={30} color={UNGU.nogoon} />,
        ner: 'Хадгалах',
      }}
      nemeltNukhtsul={(a, b) => findIndexNukhtsul_savBaglaa(savlagaaAvya(a), savlagaaAvya(b))}
      nemeltShalguur={tooShalgakh}
      shiljikhShalguur={(talbar) => uldegdelguiSavlagaaEsekh(savlagaaAvya(talbar))}
      shiljikhBurtTsonkhNeegdekh={false}
      tolgoinBurtgelKhoyorBaganad
      zuunGarchigniiZagvar={(talbar) => (
        <View style={{ flex: 0.5 }}>
          <SavlagaaniiShoshgo savlagaa={savlagaaAvya(talbar)} />
        </View>
      )}
      jagsaaltiinKhairtagKheviinKhuree={(talbar) => ({
        ungu: uldegdelguiSavlagaaEsekh(savlagaaAvya(talbar)) ? 'grey' : '#5b3a1e',
        urgun: 1,
      })}
      murniiKhoyorBagana_baruunGarchigKhevShinj={{ fontSize: 25 }}
      gadnaasKharuulakhZagvar={(bairlal) => (
        <View style={[bairlal, styles.niit]}>
          <WEMText text="Нийт тоо:" style={styles.niitText} />
          <WEMText text={formatNumber(savlagaanuudiinNegj(savlagaanuud))} style={styles.niitText} />
        </View>
      )}
    />
  );
}

/**
 * These come after the position supplied by the form in the style array, so left and width here
 * override its values.
 */
const styles = StyleSheet.create({
  niit: {
    left: 0,
    width: '50%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: ZAI.x2,
    backgroundColor: UNGU.tsagaan,
  },
  niitText: { fontSize: USEG.tom },
});
