/*
 * Shows the dialog in which the user picks a coupon, a part of one, or the offset. The choice
 * lives in a reducer that is filled when the dialog opens; the cards send it actions and get the
 * new choice back as props. An answer button passes the choice to `uildel`, and the caller then
 * hides the dialog. The choice and the caller's offer are cleared a moment later by a timer, which
 * a new opening cancels.
 */
import { useEffect, useReducer, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { Too } from '#/goods_model/turul';
import { IkhBieScroll, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Dialog, DialogTovch } from '#/khuudas/bureldekhuunKheseg/dialog';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { type AjillakhGorim, kheviinGorimEsekh } from '#/server_client/ajillakhGorim';
import type { KuponiiMedeelel } from '#/server_client/turul';
import { type KupontoiBarimt, SONGOOGUI, songoltUurchlukh } from './durem';
import { KuponKhairtsag, UglugKhairtsag } from './khairtsag';

export interface KuponTsonkhProps {
  dialogKharuulakh: boolean;
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  /** The coupons offered; when viewing, the document's one. */
  kharuulakhKuponuud?: KuponiiMedeelel[] | null;
  /** The offset offered. */
  ugluguusKhaakhDun?: Too | null;
  /** Forgets what was offered, once the dialog can't be seen. */
  sanalTseverlekh: () => void;
  /** The answer. It hides the dialog; not needed when viewing. */
  uildel?: (
    uildel: 'ашиглах' | 'ашиглахгүй',
    kupon: KuponiiMedeelel | null,
    ugluguusKhaakhDun: number | null,
  ) => void;
  /** "kharakh" only shows, "kheviin" is a new document, anything else one being edited. */
  ajillakhGorim?: AjillakhGorim | null;
  /**
   * Read at the moment the dialog opens; a change while it is open doesn't touch the choice.
   */
  khargalzakhMedeelel?: KupontoiBarimt | null;
}

/** Asks which coupon, or the offset of what the company owes the customer, is applied to the document. */
export function KuponTsonkh({
  dialogKharuulakh,
  setdialogKharuulakh,
  kharuulakhKuponuud,
  ugluguusKhaakhDun,
  sanalTseverlekh,
  uildel,
  ajillakhGorim,
  khargalzakhMedeelel,
}: KuponTsonkhProps) {
  // The list gets at most half of the window's height and scrolls beyond that, which leaves room
  // for the title and the buttons.
  const { height } = useWindowDimensions();
  const [songolt, uurchlukh] = useReducer(songoltUurchlukh, SONGOOGUI);
  const tseverlelt = useRef<ReturnType<typeof setTimeout>>(undefined);
  const kharakhEsekh = ajillakhGorim === 'kharakh';
  const kuponuud = kharuulakhKuponuud ?? [];
  // An offset of 0 still counts as offered; just null and undefined mean that there is none.
  const ugluguutei = ugluguusKhaakhDun != null;
  // The headings are needed only to tell the two kinds apart, so a single kind goes without.
  const khoyulaa = kuponuud.length > 0 && ugluguutei;

  // Depends on the visibility alone: `kuponuud` may be a new array on every render, and reacting
  // to it would throw away what the user has chosen. The caller must therefore have the offer
  // ready when it shows the dialog.
  useEffect(() => {
    if (!dialogKharuulakh) return;
    // Without this, a dialog reopened within 200 ms of an answer would lose its new offer to the
    // old timer.
    clearTimeout(tseverlelt.current);
    const barimt = kheviinGorimEsekh(ajillakhGorim) ? null : khargalzakhMedeelel;
    uurchlukh({ uildel: 'neekh', barimt, kuponuud });
  }, [dialogKharuulakh]);

  /** After the caller has hidden the dialog, so that it doesn't empty before the eyes. */
  function tseverlekh(khugatsaa: number) {
    tseverlelt.current = setTimeout(() => {
      // Opening with neither document nor coupons gives the empty choice, so this serves as the
      // reset.
      uurchlukh({ uildel: 'neekh' });
      sanalTseverlekh();
    }, khugatsaa);
  }
  // The current choice is passed along with "ашиглахгүй" too, so the caller has to go by the first
  // argument. This doesn't hide the dialog itself; `uildel` must.
  function khariulakh(khariu: 'ашиглах' | 'ашиглахгүй') {
    uildel?.(khariu, songolt.kupon, songolt.ugluguusKhaakhDun);
    tseverlekh(200);
  }
  // The cross gives no answer: `uildel` isn't called, and the dialog is hidden here instead.
  function khaakh() {
    setdialogKharuulakh(false);
    tseverlekh(100);
  }
  // Tested against null so that a chosen offset of 0 still brings up the "Ашиглах" button.
  const ugluguuSongogdson = songolt.ugluguusKhaakhDun != null;

  return (
    <Dialog
      kharuulakh={dialogKharuulakh}
      garchig={garchigAvya(kuponuud.length > 0, ugluguutei, kharakhEsekh)}
      khaakhTovch={khaakh}
      uildluud={
        !kharakhEsekh && (
          <>
            {(songolt.kupon || ugluguuSongogdson) && (
              <DialogTovch ner="Ашиглах" ungu={UNGU.todNogoon} darakh={() => khariulakh('ашиглах')} />
            )}
            <DialogTovch ner="Ашиглахгүй" ungu={UNGU.ulaan} darakh={() => khariulakh('ашиглахгүй')} />
          </>
        )
      }
    >
      <IkhBieScroll style={{ flex: undefined, flexShrink: 1, maxHeight: height / 2 }}>
        {khoyulaa && <WEMText text="Купон:" style={[styles.shoshgo, songolt.kupon && NIL_YAGAAN]} />}
        {kuponuud.map((kupon) => (
          <KuponKhairtsag
            key={kupon.khoch}
            kupon={kupon}
            songolt={songolt}
            kharakhEsekh={kharakhEsekh}
            uurchlukh={uurchlukh}
          />
        ))}
        {khoyulaa && (
          <WEMText text="Өглөгийн мэдээлэл:" style={[styles.shoshgo, ugluguuSongogdson && NIL_YAGAAN]} />
        )}
        {ugluguutei && (
          <UglugKhairtsag
            dun={ugluguusKhaakhDun}
            songogdson={ugluguuSongogdson}
            kharakhEsekh={kharakhEsekh}
            uurchlukh={uurchlukh}
          />
        )}
      </IkhBieScroll>
    </Dialog>
  );
}

/**
 * Viewing a document with both kinds gives "Ашигласан купон болон өглөгийн мэдээлэл". With nothing
 * offered, as after the clearing, the title is empty.
 */
function garchigAvya(kupontoi: boolean, ugluguutei: boolean, kharakhEsekh: boolean): string {
  const nertei = kupontoi ? 'Купон' : 'Өглөгийн мэдээлэл';
  const garchig = kupontoi && ugluguutei ? 'Купон болон өглөгийн мэдээлэл' : nertei;
  if (!kupontoi && !ugluguutei) return '';
  return kharakhEsekh ? `Ашигласан ${garchig.toLowerCase()}` : garchig;
}

const NIL_YAGAAN = { color: '#7b3fa0' };

const styles = StyleSheet.create({
  shoshgo: { fontSize: USEG.baga, color: UNGU.bolikh, marginTop: ZAI.x2 },
});
