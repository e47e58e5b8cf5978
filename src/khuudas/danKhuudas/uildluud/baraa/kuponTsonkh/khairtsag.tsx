/*
 * Draws the cards of the coupon dialog, one per coupon and one for the offset. They keep no state:
 * each compares itself with the choice it is given and sends an action to the dialog's reducer
 * when tapped or typed into. A coupon that may be split has an amount field, while the others can
 * only be taken whole. When viewing, the cards show the applied amounts and accept no input.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';
import { formatNumber, Khairtsag, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { TextOruulga } from '#/platform/textOruulga';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { KuponiiMedeelel } from '#/server_client/turul';
import {
  ijilKupon,
  kuponiiUldegdel,
  type Songolt,
  type SongoltiinUildel,
  uldegdleesKhetersenEsekh,
} from './durem';

interface KhairtsagProps {
  kharakhEsekh: boolean;
  uurchlukh: (uildel: SongoltiinUildel) => void;
}

/** What of a card chooses it; the amount field beside it doesn't. */
function Songokh({
  songogdson,
  songokh,
  children,
}: {
  songogdson: boolean;
  /** Absent when viewing. */
  songokh: (() => void) | false;
  children: ReactNode;
}) {
  // A plain view has no press handler, so a tap does nothing when viewing.
  if (!songokh) return <View style={styles.songokh}>{children}</View>;
  return (
    <Darakh aria-selected={songogdson} onPress={songokh} style={styles.songokh}>
      {children}
    </Darakh>
  );
}

interface KuponKhairtsagProps extends KhairtsagProps {
  kupon: KuponiiMedeelel;
  songolt: Songolt;
}

/**
 * The amount field stands outside `Songokh`. Inside it, a touch on the field could count as a tap
 * on the card, which sets the amount to all that is left and overwrites what was typed.
 */
export function KuponKhairtsag({ kupon, songolt, kharakhEsekh, uurchlukh }: KuponKhairtsagProps) {
  // Compared by `khoch`, because the chosen coupon is a copy and never the same object as the
  // offered one.
  const songogdson = ijilKupon(songolt.kupon, kupon);
  // A coupon with 0 here, as in the tests, can't be split and gets no field.
  const buhleer = tegEsekh(kupon.khuvaakhEsekh);
  const bichikhEsekh = !kharakhEsekh && !buhleer;
  // When viewing, the coupon itself carries the applied amount. Otherwise it comes from the
  // choice, and a card that isn't chosen has none. An amount of 0, as for an overdrawn coupon,
  // isn't displayed.
  const dun = kharakhEsekh ? kupon.ashiglajBolokhDun : songogdson && songolt.kupon?.ashiglajBolokhDun;

  // The field shows `songolt.bichsenDun`, so text that is turned down disappears again. Too large
  // an amount is reported here; text that is no amount, such as "-2", goes on to the reducer,
  // which quietly keeps the former choice.
  function utgaUurchlukh(text: string) {
    // With 8000 in all and 3000 used, 5000 is left: "5000" passes and "5001" is refused.
    if (uldegdleesKhetersenEsekh(kupon, text)) {
      const uldegdel = formatNumber(kuponiiUldegdel(kupon));
      return sonorduulgaKharuulakh('Анхаар', `Купоны дүнгээс (${uldegdel}) хэтэрч болохгүй!`);
    }
    // Typing also chooses the coupon, so no tap on the card is needed first, and it releases a
    // chosen offset.
    uurchlukh({ uildel: 'utgaUurchlukh', kupon, text });
  }
  return (
    <Khairtsag style={[styles.khairtsag, songogdson && styles.songogdson]}>
      <Songokh
        songogdson={songogdson}
        songokh={!kharakhEsekh && (() => uurchlukh({ uildel: 'kuponSongokh', kupon }))}
      >
        <View style={{ flex: 1 }}>
          <WEMText text={kupon.ner} style={[styles.ner, songogdson && { color: UNGU.text }]} />
          <WEMText
            text={`Дүн: ${formatNumber(kupon.dun)}`}
            style={[styles.dun, songogdson && { color: UNGU.ankhaaruulga }]}
          />
          {!!tooBolgokh(kupon.ashiglasanDun) && (
            <WEMText text={`Ашигласан дүн: ${formatNumber(kupon.ashiglasanDun)}`} style={styles.dun} />
          )}
          {kupon.khurvuulsenBaraaniiNukhtsul != null && (
            <WEMText text={`Нөхцөл: ${kupon.khurvuulsenBaraaniiNukhtsul}`} style={styles.dun} />
          )}
        </View>
        {!bichikhEsekh && !!dun && <WEMText text={formatNumber(dun)} style={styles.ashiglakhDun} />}
      </Songokh>
      {bichikhEsekh && (
        <TextOruulga
          accessibilityLabel={`Ашиглах дүн, ${kupon.ner}`}
          value={songogdson ? songolt.bichsenDun : ''}
          onChangeText={utgaUurchlukh}
          keyboardType="numeric"
          placeholder="0"
          placeholderTextColor={UNGU.textBudeg}
          selectTextOnFocus
          returnKeyType="done"
          style={styles.oruulga}
        />
      )}
    </Khairtsag>
  );
}

interface UglugKhairtsagProps extends KhairtsagProps {
  /**
   * May come as text; the reducer turns it into a number when the offset is chosen.
   */
  dun: Too;
  songogdson: boolean;
}

/**
 * When viewing, the amount is shown large without being chosen, and the green border is left out.
 * When choosing, both wait for the tap. An amount of 0 is never shown large.
 */
export function UglugKhairtsag({ dun, songogdson, kharakhEsekh, uurchlukh }: UglugKhairtsagProps) {
  return (
    <Khairtsag style={[styles.khairtsag, !kharakhEsekh && songogdson && styles.songogdson]}>
      <Songokh
        songogdson={songogdson}
        songokh={!kharakhEsekh && (() => uurchlukh({ uildel: 'ugluguuSongokh', dun }))}
      >
        <WEMText
          text={`Дүн: ${formatNumber(dun)}`}
          style={[styles.dun, { flex: 1 }, songogdson && { color: UNGU.ankhaaruulga }]}
        />
        {(songogdson || kharakhEsekh) && !!tooBolgokh(dun) && (
          <WEMText text={formatNumber(dun)} style={styles.ashiglakhDun} />
        )}
      </Songokh>
    </Khairtsag>
  );
}

/**
 * The card's own padding is 0 and the spacing sits in `songokh`, so that the pressable part
 * reaches the card's edges.
 */
const styles = StyleSheet.create({
  khairtsag: { padding: 0, overflow: 'hidden' },
  songogdson: { borderColor: UNGU.nogoon, borderWidth: 2 },
  songokh: {
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    paddingHorizontal: ZAI.x3,
    paddingVertical: ZAI.x2,
  },
  ner: { fontSize: USEG.dund, color: UNGU.bolikh, marginBottom: 2 },
  dun: { fontSize: USEG.baga, color: UNGU.bolikh, ...TOO_TEGSHLEKH },
  ashiglakhDun: { fontSize: USEG.tom, fontWeight: 'bold', color: UNGU.todNogoon, ...TOO_TEGSHLEKH },
  oruulga: {
    width: 96,
    minHeight: 44,
    alignSelf: 'center',
    marginRight: ZAI.x2,
    paddingHorizontal: ZAI.x2,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
    backgroundColor: '#fff',
    textAlign: 'right',
    fontSize: USEG.dund,
    fontWeight: 'bold',
    color: UNGU.todNogoon,
    ...TOO_TEGSHLEKH,
  },
});
