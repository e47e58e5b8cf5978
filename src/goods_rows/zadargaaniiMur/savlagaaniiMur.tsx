/*
 * Draws a package row in two layers. savBaglaaZagvar_too works out the numbers of one package with
 * savlagaaniiToonuud, decides what is shown and locked, and hands the result to
 * SavlagaaniiMuriinZagvar, which only lays it out and can serve other breakdowns too. The name and
 * the balance are memoized parts, so a quantity typed in the row does not draw them again while
 * their own values stay the same. Typed text goes back up through tooUurchlukh with the balance
 * the row was drawn with.
 */
import { memo, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tegEsekh } from '#/goods_model/too';
import type { Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import { chuluuteiOruulgaEsekh } from '#/goods_model/zadargaa/buleg';
import type { SavlagaaniiTooUurchlukh } from '#/goods_model/zadargaa/savlagaaniiToo';
import { nyaravEsekh, zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import { formatNumber, UldegdelKharakhZagvar, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { IREEGUI_UTGA } from '../baraaniiTsonkh/durem';
import { khairtsganDakhiTooText } from '../zuraas';
import {
  type SavlagaaniiToonuud,
  savlagaaniiToonuud,
  savlagaaniiUldegdelKharuulakhEsekh,
  savlagaaTugjeeteiEsekh,
  savlagaaZadlajBolokhEsekh,
  zadlakhUildelEsekh,
} from './durem';
import { TooniiOruulga, ZadargaaniiMuriinKhuree } from './muriinKhuree';
import type { Oruulguud, SavlagaaniiZadargaaniiMur } from './turul';
import { SavBaglaaZadlakhTovch } from './zadlakhTovch';

/**
 * The properties that the component does not take out by name, khevShinj, buleg and darakh, are
 * passed on to the card as they are.
 */
interface SavlagaaniiMuriinZagvarProps extends Pick<SavlagaaniiZadargaaniiMur, 'khevShinj' | 'buleg'> {
  savlagaa: Savlagaa;
  /**
   * Just the three numbers that are drawn, so a caller need not have the whole result of
   * savlagaaniiToonuud.
   */
  toonuud: Pick<SavlagaaniiToonuud, 'uldegdel' | 'zadalsanToo' | 'too'>;
  uldegdelKharuulakhEsekh: boolean;
  /**
   * Shows a placeholder instead of the balance and locks the input, whatever tugjeetei says.
   */
  uldegdelIreegui?: boolean;
  tugjeetei: boolean;
  /** More was entered than there is. */
  khetersen?: boolean;
  tooUurchlukh: (text: string) => void;
  refs?: Oruulguud;
  index?: number;
  darakh?: () => void;
  /** Further lines under the name. */
  nemeltMur?: ReactNode;
  /**
   * Stands before the quantity; false or null draws nothing.
   */
  zadlakhTovch?: ReactNode;
}

/** How every breakdown draws a package. */
export function SavlagaaniiMuriinZagvar({
  savlagaa,
  toonuud,
  uldegdelKharuulakhEsekh,
  uldegdelIreegui = false,
  tugjeetei,
  khetersen,
  tooUurchlukh,
  refs,
  index,
  nemeltMur,
  zadlakhTovch,
  ...khuree
}: SavlagaaniiMuriinZagvarProps) {
  // A package without a name gets an empty text, as the label of the input needs a string.
  const ner = savlagaa.ner ?? '';
  return (
    <ZadargaaniiMuriinKhuree
      {...khuree}
      ner={ner}
      zuun={
        <>
          <SavlagaaniiNer
            ner={ner}
            khairtsganDakhiToo={zadgaiEsekh(savlagaa) ? null : savlagaa.khairtsganDakhiToo}
          />
          {nemeltMur}
          {uldegdelKharuulakhEsekh && (
            <Uldegdel
              uldegdel={toonuud.uldegdel}
              zadalsanToo={toonuud.zadalsanToo}
              ireegui={uldegdelIreegui}
            />
          )}
        </>
      }
      baruun={
        <>
          {zadlakhTovch}
          <TooniiOruulga
            ner={ner}
            too={toonuud.too}
            tooUurchlukh={tooUurchlukh}
            tugjeetei={tugjeetei || uldegdelIreegui}
            khetersen={khetersen}
            refs={refs}
            index={index}
          />
        </>
      }
    />
  );
}

/**
 * Takes single values instead of the package, so that memo can compare them even when the package
 * object is a new one. The caller passes null as the size of loose pieces, which leaves out the
 * second line.
 */
const SavlagaaniiNer = memo(function SavlagaaniiNer({
  ner,
  khairtsganDakhiToo,
}: Pick<Savlagaa, 'ner' | 'khairtsganDakhiToo'>) {
  return (
    <>
      <WEMText text={ner} style={styles.ner} />
      {khairtsganDakhiToo !== null && (
        <WEMText text={khairtsganDakhiTooText({ khairtsganDakhiToo })} style={styles.tailbar} />
      )}
    </>
  );
});

/** A storekeeper also sees what opening boxes changed. */
const Uldegdel = memo(function Uldegdel({
  uldegdel,
  zadalsanToo,
  ireegui,
}: Pick<SavlagaaniiToonuud, 'uldegdel' | 'zadalsanToo'> & { ireegui: boolean }) {
  // An unknown balance draws nothing unless it is awaited; then the placeholder takes its place.
  if (uldegdel === null && !ireegui) return null;
  // Called after an early return, so nyaravEsekh must not become a hook.
  const nyarav = nyaravEsekh();
  // The sum is written out when the balance has arrived and opening boxes has changed it.
  const zadalsanEsekh = nyarav && !ireegui && zadalsanToo !== 0;
  // With a balance of 10 and zadalsanToo of -2 a storekeeper reads "10 - 2 = " and then 8, while
  // others read 10.
  const etssiin = (uldegdel ?? 0) + (zadalsanEsekh ? zadalsanToo : 0);
  // The sign is written apart from the absolute value; otherwise a negative change would read "10
  // + -2".
  const zadlalt = `${formatNumber(uldegdel)} ${zadalsanToo < 0 ? '-' : '+'} ${formatNumber(Math.abs(zadalsanToo))} = `;
  return (
    <View style={styles.uldegdel}>
      <WEMText text="Үлдэгдэл: " style={styles.shoshgo} />
      <View style={styles.uldegdel}>
        {zadalsanEsekh && <WEMText text={zadlalt} style={styles.shoshgo} />}
        <UldegdelKharakhZagvar
          uldegdel={ireegui ? IREEGUI_UTGA : nyarav ? formatNumber(etssiin) : etssiin}
          khevShinj={nyarav ? styles.todUlaan : styles.tod}
        />
      </View>
    </View>
  );
});

/** The row of a package. */
export function savBaglaaZagvar_too(
  mur: SavlagaaniiZadargaaniiMur,
  refs: Oruulguud,
  tooTsugluulakh: UldegdliinMur[],
  settooTsugluulakh: (tooTsugluulakh: UldegdliinMur[]) => void,
  uldegdelteiMedeelel: UldegdliinMur[] | null | undefined,
  uldegdelteiMedeelelSavBaglaatai: UldegdliinMur[] | null | undefined,
  tooUurchlukh: (irsenMedeelel: SavlagaaniiTooUurchlukh['irsenMedeelel']) => void,
  khairtsagDarakh: (index: number) => void,
  ajillakhGorim?: string | null,
  gorim?: string | null,
  savlagaanuud?: Savlagaa[] | null,
): ReactElement {
  const { ugugdul, index, etsegUgugdul, turuliinKhoch, khairtsagniiUildelAshiglakh } = mur;
  const chuluutei = chuluuteiOruulgaEsekh(turuliinKhoch);
  // Worked out once for the row: the balance, the lock, the opening button and the callback below
  // must agree on the same numbers.
  const toonuud = savlagaaniiToonuud(
    mur,
    tooTsugluulakh,
    uldegdelteiMedeelel,
    uldegdelteiMedeelelSavBaglaatai,
    ajillakhGorim,
  );
  const { uldegdel, zadgainUldegdel, tooTsugluulakhIndx } = toonuud;
  // Free entry shows no balance and is not locked by one, hence the !chuluutei in both conditions.
  // The awaited flag is dropped for a package whose uldegdelKhutlukhEsekh passes tegEsekh, so that
  // its input does not stay locked by it. tooTsugluulakhIndx was worked out from tooTsugluulakh,
  // so the opening button must get the two together. The tap handler and the refs depend on the
  // same flag: a tap on the card makes sense where the input can be reached by its ref.
  return (
    <SavlagaaniiMuriinZagvar
      savlagaa={ugugdul}
      toonuud={toonuud}
      khevShinj={mur.khevShinj}
      buleg={mur.buleg}
      uldegdelKharuulakhEsekh={!chuluutei && savlagaaniiUldegdelKharuulakhEsekh(ugugdul, gorim)}
      uldegdelIreegui={mur.uldegdelIreegui && !tegEsekh(ugugdul.uldegdelKhutlukhEsekh)}
      tugjeetei={!chuluutei && savlagaaTugjeeteiEsekh(ugugdul, toonuud)}
      tooUurchlukh={(shineToo) =>
        tooUurchlukh({ shineToo, ugugdul, index, etsegUgugdul, turuliinKhoch, uldegdel })
      }
      refs={khairtsagniiUildelAshiglakh ? refs : undefined}
      index={index}
      darakh={khairtsagniiUildelAshiglakh ? () => khairtsagDarakh(index) : undefined}
      zadlakhTovch={
        zadlakhUildelEsekh() &&
        savlagaaZadlajBolokhEsekh(ugugdul, uldegdel, ajillakhGorim) && (
          <SavBaglaaZadlakhTovch
            ugugdul={ugugdul}
            tolgoiUgugdul={etsegUgugdul}
            uldegdel={uldegdel}
            zadgainUldegdel={zadgainUldegdel}
            tooTsugluulakhIndx={tooTsugluulakhIndx}
            jagsaalt={tooTsugluulakh}
            setjagsaalt={settooTsugluulakh}
            savlagaanuud={savlagaanuud}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  ner: { fontSize: USEG.dund, fontWeight: 'bold' },
  tailbar: { fontSize: USEG.baga, color: UNGU.textSaaral },
  uldegdel: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  tod: { fontWeight: 'bold' },
  todUlaan: { fontWeight: 'bold', color: 'darkred' },
});
