import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bichsenToo, tooBolgokh } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import { SanalBolgokhTooAvakhZagvar, UldegdelOruulakhSanuulga } from '#/goods_rows/sanalBolgokhToo';
import { useSanalBolgokhToo } from '#/goods_rows/sanalBolgokhToo/useSanalBolgokhToo';
import { formatNumber, UtgaOruulakhText, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Dialog, DialogTovch } from '#/khuudas/bureldekhuunKheseg/dialog';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';
import { type AjillakhGorim, tooOruulakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import {
  type BarimtiinKhoch,
  doodTooOlokh,
  ekhniiTooOlokh,
  murOlokh,
  shineMurBeldekh,
  type TooniiOrchin,
  type TooUurchlukhTurul,
  tatgalzakhShaltgaan,
} from './durem';

export interface TooOruulakhTsonkhProps {
  dialogKharuulakh: boolean;
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  /** Collecting goods, checked against the stock; or deciding on a document's line, checked against its plan. */
  tooUurchlukhTurul: TooUurchlukhTurul;
  songogdsonBaraa?: Baraa | null;
  setsongogdsonBaraa: (baraa: null) => void;
  /** Base64; goes with the line as `zurag`. */
  songogdsonBaraaniiZurgiinMedeelel?: string | null;
  /** The name of the goods when absent. */
  garchig?: string | null;
  /** "kheviin" when absent. */
  ajillakhGorim?: AjillakhGorim | null;
  turuliinKhoch?: BarimtiinKhoch;
  nemeltMedeelel: {
    /** The caller's lines: the cart, or the changed lines of a document. */
    uurchlultteiBaraanuud: readonly Baraa[];
    /** Gets the list with the quantity typed for goods that it holds, before `khadgalakhFunc` runs. */
    setuurchlultteiBaraanuud: (jagsaalt: Baraa[]) => void;
    /**
     * Runs once for each quantity entered, right after the setter above: it has to work on the list that the setter
     * got, not on the one the caller was last drawn with, and adds the line when that list has none.
     */
    khadgalakhFunc: (baraa: Baraa, too: number) => void;
    /** The list to look up an earlier recommendation in. */
    uurchlultteiBaraanuudDelgerengui?: readonly Baraa[] | null;
  };
}

/** The dialog in which one quantity is typed for one goods line. */
export function TooOruulakhTsonkh(props: TooOruulakhTsonkhProps) {
  const { dialogKharuulakh, songogdsonBaraa } = props;
  if (!dialogKharuulakh || !songogdsonBaraa) return null;
  return <NeelttiiTsonkh {...props} songogdsonBaraa={songogdsonBaraa} />;
}

function NeelttiiTsonkh({
  setdialogKharuulakh,
  setsongogdsonBaraa,
  songogdsonBaraaniiZurgiinMedeelel: zurag,
  garchig,
  nemeltMedeelel,
  ...busad
}: TooOruulakhTsonkhProps & { songogdsonBaraa: Baraa }) {
  const orchin: TooniiOrchin = { ...busad, uurchlultteiBaraanuud: nemeltMedeelel.uurchlultteiBaraanuud };
  const { songogdsonBaraa, ajillakhGorim, turuliinKhoch } = orchin;
  const sanal = useSanalBolgokhToo(songogdsonBaraa, nemeltMedeelel.uurchlultteiBaraanuudDelgerengui);
  const [too, setToo] = useState(() => String(tooBolgokh(ekhniiTooOlokh(orchin))));
  const bichsenEsekh = useRef(false);
  const duussan = useRef(false);

  function tooUurchlukh(text: string) {
    const shineToo = bichsenToo(text);
    if (shineToo === null) return;
    const shaltgaan = tatgalzakhShaltgaan(orchin, tooBolgokh(shineToo));
    if (shaltgaan) return sonorduulgaKharuulakh('Анхаар', shaltgaan);
    bichsenEsekh.current = true;
    setToo(shineToo);
  }

  function khaakh() {
    duussan.current = true;
    setdialogKharuulakh(false);
  }

  /** The end of typing and a tap beside the dialog come one after the other: the first one counts. */
  async function khadgalakh() {
    if (duussan.current) return;
    duussan.current = true;
    const batlagdsan =
      sanal.sanalBolgokhEsekh && !sanal.toogZasakhEsekh ? await sanal.sanalBatlakh(too) : sanal;
    if (!batlagdsan) {
      duussan.current = false;
      return;
    }
    khaakh();
    const { uurchlultteiBaraanuud } = orchin;
    const khuuchinMur = murOlokh(uurchlultteiBaraanuud, songogdsonBaraa, turuliinKhoch);
    let mur = khuuchinMur ?? songogdsonBaraa;
    if (bichsenEsekh.current && orchin.tooUurchlukhTurul === 'baraaniiJagsaalt')
      mur = shineMurBeldekh(mur, too, zurag);
    // New goods are the collector's to add: it knows the warehouse that they come from.
    nemeltMedeelel.setuurchlultteiBaraanuud(
      uurchlultteiBaraanuud.map((each) => (each === khuuchinMur ? mur : each)),
    );
    const baraa = structuredClone(mur);
    baraa.toolsonEsekh = sanal.sanalBolgokhEsekh ? 1 : 0;
    if (sanal.sanalBolgokhEsekh) {
      baraa.sanalBolgosonToo = tooBolgokh(batlagdsan.sanalBolgokhToo);
      baraa.tukhainUyeiinUldegdel = tooBolgokh(batlagdsan.sanaliinUldegdel);
    }
    nemeltMedeelel.khadgalakhFunc(baraa, tooBolgokh(too));
    setsongogdsonBaraa(null);
  }

  const doodToo = doodTooOlokh(orchin);
  const khul = doodToo && (
    <View style={styles.khul}>
      <WEMText text={`${doodToo.garchig}: `} style={styles.khulText} />
      <WEMText text={formatNumber(doodToo.too)} style={[styles.khulText, styles.khulToo]} />
    </View>
  );
  const bichikhEsekh = tooOruulakhGorimEsekh(ajillakhGorim);
  const ner = garchig ?? songogdsonBaraa.baarKodniiNer;

  if (!sanal.sanalBolgokhEsekh)
    return (
      <Dialog kharuulakh garchig={ner} gadnaDarakh={khadgalakh}>
        <UtgaOruulakhText
          talbar={{ utga: too, zaavalBuglukhEsekh: false, turul: 'Too', formatgui: true }}
          utgaUgukh={(_, text) => tooUurchlukh(text)}
          onEndEditing={khadgalakh}
          zasakhEsekh={bichikhEsekh}
          dialogKharuulakh
          styleTextInput={{ textAlign: 'right', fontSize: 20 }}
        />
        {khul}
      </Dialog>
    );
  return (
    <Dialog
      kharuulakh
      garchig={ner}
      uildluud={
        <>
          <DialogTovch
            ner="Хаах"
            darakh={() => {
              khaakh();
              setsongogdsonBaraa(null);
            }}
          />
          <DialogTovch ner="Хадгалах" ungu={UNGU.uildel} darakh={khadgalakh} />
        </>
      }
    >
      <SanalBolgokhTooAvakhZagvar sanal={sanal} />
      <WEMText text="Захиалах тоо:" style={styles.khulText} />
      {sanal.toogZasakhEsekh ? (
        <TextOruulga
          accessibilityLabel="Захиалах тоо"
          value={too}
          onChangeText={tooUurchlukh}
          autoFocus={sanal.khariltsagchDeerkhBaraaniiUldegdel !== ''}
          editable={bichikhEsekh}
          selectTextOnFocus
          keyboardType="numeric"
          returnKeyType="done"
          maxLength={30}
          style={styles.too}
        />
      ) : (
        <UldegdelOruulakhSanuulga sanal={sanal} />
      )}
      {khul}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  too: {
    minHeight: 48,
    padding: 0,
    color: UNGU.text,
    fontSize: 24,
    textAlign: 'right',
    borderBottomWidth: 1,
    borderBottomColor: UNGU.khuree,
    ...TOO_TEGSHLEKH,
  },
  khul: { flexDirection: 'row', alignItems: 'baseline', paddingTop: ZAI.x2 },
  khulText: { fontSize: USEG.dund, color: UNGU.textSaaral },
  khulToo: { fontWeight: 'bold', ...TOO_TEGSHLEKH },
});
