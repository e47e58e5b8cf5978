/*
 * Draws the row of a lot or serial from a plain function with positional arguments, not a
 * component, so it must not call hooks itself. The left side is a read-only text, a serial input
 * or an expiry date picker; the right side holds the quantity as text, a check box or an input, as
 * muriinOruulga decides. Nothing is stored here: a change goes up through the callback that fits
 * it, together with the fields that identify the row. The two mode arguments, ajillakhGorim and
 * gorim, steer what is drawn and what can be changed.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import type { UldegdliinMur } from '#/goods_model/turul';
import { chuluuteiOruulgaEsekh, khariltsagchiinButsaaltEsekh } from '#/goods_model/zadargaa/buleg';
import type { TooUurchlukh } from '#/goods_model/zadargaa/too';
import type { MuriinMedeelel } from '#/goods_model/zadargaa/uurchlult';
import {
  formatNumber,
  OgnooSongokh,
  UldegdelKharakhZagvar,
  UniinMedeelelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { TsuvralKharuulakh_savlagaaBoloBaraanii } from '#/khuudas/bureldekhuunKheseg/tsuvralKharuulakh';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { muriinOruulga, muriinToo, tsuvraltaiButsaaltEsekh } from './durem';
import { KhasakhTovch, SongokhNud, TooniiOruulga, ZadargaaniiMuriinKhuree } from './muriinKhuree';
import { TsuvralSongokh } from './tsuvralSongokh';
import type { Oruulguud, ZadargaaniiMur } from './turul';

/**
 * A callback of this shape gets the fields that identify the row and the new value in one object.
 */
type Uurchlukh<T> = (irsenMedeelel: MuriinMedeelel & T) => void;

/**
 * Modes whose editable left side is a serial input; in the others it is the expiry date picker.
 */
const TSUVRAL_BICHIKH = ['baraa_tsuvral', 'baraa_tsuvral_savBaglaa', 'baraa_savBaglaaTsuvraltai'];
/**
 * Modes in which a row can be taken out. This is not the list above: 'baraa_tsuvral' takes a typed
 * serial but gets no cross.
 */
const KHASAKH = ['baraa_tsuvral_savBaglaa', 'duusakhKhugatsaaSavBaglaatai', 'duusakhKhugatsaa'];

/** The row of a lot or serial, by itself, over packages or under one. */
export function mushgultZagvar_too(
  mur: ZadargaaniiMur,
  refs: Oruulguud,
  tooTsugluulakh: UldegdliinMur[],
  khairtsagDarakh: (index: number) => void,
  tooUurchlukh_mushgult: (irsenMedeelel: TooUurchlukh['irsenMedeelel']) => void,
  ajillakhGorim: string | null | undefined,
  gorim: string | null | undefined,
  ognooUurchlukh: Uurchlukh<{ shineOgnoo: Date }>,
  tsuvralUurchlukh: Uurchlukh<{ shineTsuvral: string; bichijBui?: boolean }>,
  tooUurchlukh_tsuvral: (irsenMedeelel: TooUurchlukh['irsenMedeelel']) => void,
  murUstgakh: (index: number) => void,
): ReactElement {
  const { ugugdul, index, etsegUgugdul, turuliinKhoch, khairtsagniiUildelAshiglakh } = mur;
  // Picked field by field, so the callbacks get the row's data without its styles and tap
  // handlers.
  const medeelel: MuriinMedeelel = { ugugdul, index, etsegUgugdul, turuliinKhoch };
  // The cast adds negjUne, a unit price that the type of a balance row does not declare.
  const { duusakhOgnoo, tsuvral, savlagaaniiTsuvral, negjUne } = ugugdul as UldegdliinMur & {
    negjUne?: number | string | null;
  };
  // The || also passes over empty strings, so a new row with an empty serial is still labelled by
  // its expiry date.
  const ner = savlagaaniiTsuvral || tsuvral || duusakhOgnoo || '';
  const chuluutei = chuluuteiOruulgaEsekh(turuliinKhoch);
  // The left side can be edited when both hold: the kind of row allows free entry and gorim is
  // 'kheviin' or 'zasakh'.
  const zasajBolokh = chuluutei && (gorim === 'kheviin' || gorim === 'zasakh');
  const tsuvraltaiButsaalt = tsuvraltaiButsaaltEsekh(ajillakhGorim);
  const too = muriinToo(mur, tooTsugluulakh, ajillakhGorim);
  // Needs the quantity from the line above, so the order of the two calls matters.
  const oruulga = muriinOruulga(mur, too, ajillakhGorim, gorim);
  // A return with serials shows the balance in whatever gorim; other rows show it when they are
  // not free entry and gorim is not 'batlakh'.
  const uldegdelKharuulakh = tsuvraltaiButsaalt || (!chuluutei && gorim !== 'batlakh');

  const zuun = () => {
    // Tested first, so a return with serials stays read-only even where zasajBolokh is true.
    if (!zasajBolokh || tsuvraltaiButsaalt)
      return <TsuvralKharuulakh_savlagaaBoloBaraanii ugugdul={ugugdul} khevShinj={styles.zuun} />;
    // Submitting the serial moves the cursor to refs[index]. The quantity input below receives
    // refs when khairtsagniiUildelAshiglakh is set.
    if (TSUVRAL_BICHIKH.includes(ajillakhGorim ?? ''))
      return (
        <>
          <WEMText text="Барааны цуврал:" style={styles.shoshgo} />
          <TsuvralSongokh
            ner="Барааны цуврал"
            tsuvral={tsuvral}
            autoFocus={ugugdul.shineMur}
            tooRef={refs[index]}
            ajluulakhFunc={(shineTsuvral, bichijBui) =>
              tsuvralUurchlukh({ ...medeelel, shineTsuvral, bichijBui })
            }
          />
        </>
      );
    // Any remaining mode ends here, a missing ajillakhGorim included.
    return (
      <>
        <OgnooSongokh
          ognoo={duusakhOgnoo}
          ajluulakhFunc={(shineOgnoo) => ognooUurchlukh({ ...medeelel, shineOgnoo })}
          khairtsagKhevShinj={styles.ognoo}
          khairtsagDotorKhevShinj={{ paddingHorizontal: 0 }}
        />
        <WEMText text={'Дуусах огноо оруулна!'.toUpperCase()} style={styles.sanuulga} />
      </>
    );
  };
  // Serial rows and check boxes report to the serial callback, typed quantities to the lot
  // callback. A check box sends text as well: a quantity of 1 becomes '0', anything else becomes
  // '1'.
  const tooBichikh = (shineToo: string) =>
    (ajillakhGorim === 'baraa_tsuvral' || oruulga === 'songolt'
      ? tooUurchlukh_tsuvral
      : tooUurchlukh_mushgult)({ ...medeelel, shineToo });

  // oruulgatai repeats the condition under which zuun() returns inputs; if the two differ, a tap
  // meant for an input would open or close the section. A price of 0 is still shown, as only null
  // and undefined hide it, and a balance of 0 does not fall back to bolomjitUldegdel. The cross
  // needs a customer return, a gorim other than 'kharakh' and a mode from KHASAKH.
  return (
    <ZadargaaniiMuriinKhuree
      khevShinj={mur.khevShinj}
      buleg={mur.buleg}
      oruulgatai={zasajBolokh && !tsuvraltaiButsaalt}
      darakh={khairtsagniiUildelAshiglakh ? () => khairtsagDarakh(index) : undefined}
      ner={ner}
      zuun={zuun()}
      baruun={
        <>
          {negjUne != null && <UniinMedeelelKharakhZagvar ugugdul={{ negjUne }} />}
          <View style={styles.baruun}>
            {oruulga === 'text' ? (
              <WEMText text={too} style={styles.too} />
            ) : oruulga === 'songolt' ? (
              <SongokhNud
                ner={ner}
                songosonEsekh={tooBolgokh(too) !== 0}
                songokh={
                  gorim === 'kharakh' ? undefined : () => tooBichikh(tooBolgokh(too) === 1 ? '0' : '1')
                }
              />
            ) : (
              <TooniiOruulga
                ner={ner}
                too={too}
                tugjeetei={oruulga === 'tugjeetei'}
                tooUurchlukh={tooBichikh}
                refs={khairtsagniiUildelAshiglakh ? refs : undefined}
                index={index}
              />
            )}
            {uldegdelKharuulakh && (
              <UldegdelKharakhZagvar
                uldegdel={formatNumber(ugugdul.uldegdel ?? ugugdul.bolomjitUldegdel ?? null)}
              />
            )}
          </View>
          {khariltsagchiinButsaaltEsekh() && gorim !== 'kharakh' && KHASAKH.includes(ajillakhGorim ?? '') && (
            <KhasakhTovch ner={ner} khasakh={() => murUstgakh(index)} />
          )}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  zuun: { alignItems: 'flex-start' },
  baruun: { alignItems: 'center' },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  ognoo: { flex: undefined, alignItems: 'flex-start' },
  sanuulga: { fontSize: USEG.jijig, color: UNGU.ulaan },
  too: { fontSize: USEG.tom, fontWeight: 'bold' },
});
