/** The page on which gifts are chosen: for an order, for a changed delivery, and where the goods are handed over. */
import { type ReactNode, useReducer, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { DungiinUramshuulal, Olgolt, Uramshuulal } from '#/goods_model/barimt';
import { tooBolgokh } from '#/goods_model/too';
import {
  ashiglasanTooKharuulakh,
  murnuudiinDavtamj,
  type UramshuulliinBagts,
  uramshuulalSongokhGaraas_bagtsiinDugaar,
  uramshuulalSongokhShiljuulekh_bagtsiinDugaar,
  uramshuulliinBagtsuud,
} from '#/goods_model/uramshuulal';
import {
  BaganiiKhoyorMur,
  formatNumber,
  JagsaaltKhatuuUgugdulteiBeldets,
  Khairtsag,
  MurniiKhoyorBagana,
  Tovch,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { useKeyboardTuluv } from '#/khuudas/bureldekhuunKheseg/jagsaalt/khuudasniiAsuulga';
import { useZurguud } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import {
  BelgiinMur,
  UramshuulsanBaraaSongokhZagvar_bagstiinDugaar,
  uldegdelKhureltsekhguiEsekh,
} from './bagtsiinMur';

/**
 * Tells whether a promotion came from the uramshuulluud list or is the single dungiinUramshuulal.
 * The fill rule, the border and the choice between sets and picked goods depend on it.
 */
export type UramshuulliinTurul = 'baraaniiUramshuulal' | 'dungiinUramshuulal';
/**
 * Selects an entry of YALGAA and is also tested directly further down: 'tugeegch' leaves through a
 * button below the list, and 'nyarav' adds lines for the percentage and the amount.
 */
type Gorim = 'zakhialga' | 'tugeegch' | 'nyarav';

/**
 * Holds the differences between modes that can be told as plain flags, so the drawing code reads a
 * flag and not the mode.
 */
interface Yalgaa {
  /** A frame is green when its rows, not its sets, add up to what the promotion allows. */
  murnuudaarDuurekh: Record<UramshuulliinTurul, boolean>;
  /** Every promotion shows its counts and lets its sets be chosen, whatever it allows. */
  bukhniigSongokh: { tooKharuulakh: boolean; bagana: boolean };
}

/**
 * A new mode does not compile without an entry here. Only 'tugeegch' forces the counts to show,
 * and only 'zakhialga' lets the side columns depend on the promotion.
 */
const YALGAA: Record<Gorim, Yalgaa> = {
  zakhialga: {
    murnuudaarDuurekh: { baraaniiUramshuulal: false, dungiinUramshuulal: true },
    bukhniigSongokh: { tooKharuulakh: false, bagana: false },
  },
  tugeegch: {
    murnuudaarDuurekh: { baraaniiUramshuulal: true, dungiinUramshuulal: true },
    bukhniigSongokh: { tooKharuulakh: true, bagana: true },
  },
  nyarav: {
    murnuudaarDuurekh: { baraaniiUramshuulal: false, dungiinUramshuulal: false },
    bukhniigSongokh: { tooKharuulakh: false, bagana: true },
  },
};

/** What a gift is tapped for, and the icons that say whether it was done. */
export interface BelgiinZadargaa {
  /**
   * Shown above the name of the gift, and only while its set has a count above 0.
   */
  iconuud: (olgolt: Olgolt, uramshuulal: Uramshuulal) => ReactNode;
  /**
   * Called for a tap made while the keyboard is closed; with the keyboard open the tap just closes
   * it.
   */
  neekh: (
    olgolt: Olgolt,
    bagts: UramshuulliinBagts,
    uramshuulal: Uramshuulal,
    turul: UramshuulliinTurul,
  ) => void;
}

interface UramshuulliinKhuudasProps {
  gorim: Gorim;
  garchig: string;
  uramshuulluud?: Uramshuulal[] | null;
  dungiinUramshuulal?: DungiinUramshuulal | null;
  /**
   * Not enough on its own: a set can be changed only where its side columns are of the kind
   * 'kheviin' as well.
   */
  songokhEsekh: boolean;
  /** Hands the gifts back; false keeps the page open. */
  butsaajUgukh: () => boolean;
  /** A set was given another number. */
  bagtsUurchlugdsun?: (bagts: UramshuulliinBagts) => void;
  zadargaa?: BelgiinZadargaa;
}

/**
 * Turns each promotion into a card with uramshuulalZurakh, which draws sets through bagtsuudZurakh
 * and their gifts through belegZurakh. A new count goes to a function of the goods model together
 * with the promotion, and songogdson deals with its answer and renders again. The sets are derived
 * from olgolt on each render, so no copy of them has to be kept in step.
 */
export function UramshuulliinKhuudas({
  gorim,
  garchig,
  uramshuulluud,
  dungiinUramshuulal,
  songokhEsekh,
  butsaajUgukh,
  bagtsUurchlugdsun,
  zadargaa,
}: UramshuulliinKhuudasProps) {
  // The promotions change in place.
  const [, dakhinZurakh] = useReducer((too: number) => too + 1, 0);
  const zurguud = useZurguud(false);
  const keyboard = useKeyboardTuluv(true);
  // A ref and not state, because a second tap may arrive before another render and must already
  // see the change.
  const garsan = useRef(false);
  const { murnuudaarDuurekh, bukhniigSongokh } = YALGAA[gorim];

  /** An open keyboard holds a number that is applied when it closes: the first tap does only that. */
  const keyboardguiUyed = (uildel: () => void) => (keyboard === 'opened' ? Keyboard.dismiss() : uildel());
  const garakh = () =>
    keyboardguiUyed(() => {
      // The flag is tested before butsaajUgukh runs, so two quick taps hand the gifts back once.
      // When butsaajUgukh returns false the flag stays unset, and a later tap can try again.
      if (garsan.current || !butsaajUgukh()) return;
      garsan.current = true;
      butsakh();
    });

  // A non-empty tatgalzal is the reason why the set was refused, and it is shown to the user.
  // Otherwise the change went through, and bagtsUurchlugdsun is told.
  function songogdson(tatgalzal: string | null, bagts: UramshuulliinBagts) {
    if (tatgalzal) sonorduulgaKharuulakh('Анхаар', tatgalzal, 'medeelel');
    else bagtsUurchlugdsun?.(bagts);
    // Runs last, so anything that bagtsUurchlugdsun alters in place is part of the same render.
    dakhinZurakh();
  }

  // Binds the promotion and its kind, and returns the function that a set row calls with a gift,
  // its number and its set.
  function belegZurakh(uramshuulal: Uramshuulal, turul: UramshuulliinTurul) {
    return (olgolt: Olgolt, dugaar: number | null, bagts: UramshuulliinBagts) => {
      // With zadargaa, every second gift of a set is grey: the second one has index 1, and 1 % 2
      // is 1. The lookup goes by identity, so the gift must be the very object held in
      // bagts.olgolt. Without zadargaa the tint marks short stock instead, such as 3 left where
      // one set needs 4.
      const ariinUngu = zadargaa
        ? bagts.olgolt.indexOf(olgolt) % 2 === 1 && '#eeeeee'
        : uldegdelKhureltsekhguiEsekh(olgolt) && '#ef473a38';
      return (
        <BelgiinMur
          olgolt={olgolt}
          dugaar={dugaar}
          too={olgolt.olgokhToo}
          ariinUngu={ariinUngu || null}
          iconuud={bagts.ashiglasanToo > 0 && zadargaa?.iconuud(olgolt, uramshuulal)}
          darakh={
            zadargaa && (() => keyboardguiUyed(() => zadargaa.neekh(olgolt, bagts, uramshuulal, turul)))
          }
          zurguud={zurguud}
        />
      );
    };
  }

  function bagtsuudZurakh(uramshuulal: DungiinUramshuulal, turul: UramshuulliinTurul) {
    const bagtsuud = uramshuulliinBagtsuud(uramshuulal.olgolt);
    // The first match wins. An amount above 0 removes the columns even if davtamj is above 0 too;
    // without such an amount, a davtamj of 0 leaves them empty and a higher one fills them.
    const khajuuBagana = bukhniigSongokh.bagana
      ? 'kheviin'
      : tooBolgokh(uramshuulal.uramshuulliinDun) > 0
        ? 'baikhgui'
        : tooBolgokh(uramshuulal.davtamj) === 0
          ? 'khooson'
          : 'kheviin';
    // The model function runs first, as the argument of songogdson: it gets the promotion, the set
    // and, for a typed count, the number, and what it returns is treated as the refusal.
    return bagtsuud.map((bagts, index) => (
      <UramshuulsanBaraaSongokhZagvar_bagstiinDugaar
        key={index}
        ugugdul={bagts}
        index={index}
        niitMuriinToo={bagtsuud.length}
        songokhEsekh={songokhEsekh}
        khajuuBagana={khajuuBagana}
        uramshuulalSongokhGaraas={(davtamj) =>
          songogdson(uramshuulalSongokhGaraas_bagtsiinDugaar(uramshuulal, bagts, davtamj), bagts)
        }
        uramshuulalSongokhShiljuulekh={() =>
          songogdson(uramshuulalSongokhShiljuulekh_bagtsiinDugaar(uramshuulal, bagts), bagts)
        }
        belegZurakh={belegZurakh(uramshuulal, turul)}
      />
    ));
  }

  // Draws either sets whose counts may be changed or, for goods picked for money, plain rows
  // without tap or count field. Promotions of both kinds pass through here; the key is needed only
  // for those that come from a list.
  function uramshuulalZurakh(uramshuulal: DungiinUramshuulal, turul: UramshuulliinTurul, key?: number) {
    const { bagtsiinNer, tailbar, olgolt, uramshuulliinKhuvi, uramshuulliinDun } = uramshuulal;
    const dunEsekh = turul === 'dungiinUramshuulal';
    const davtamj = tooBolgokh(uramshuulal.davtamj);
    const { olgosonDavtamj } = ashiglasanTooKharuulakh(olgolt);
    // The match has to be exact: 2 used of 3 is not full, while 0 of 0 is. A 'dungiinUramshuulal'
    // without olgolt is not counted as full.
    const duursen =
      !!(olgolt || !dunEsekh) &&
      (murnuudaarDuurekh[turul] ? murnuudiinDavtamj(olgolt) : olgosonDavtamj) === davtamj;
    // Goods that were picked for money make no sets: a number of sets would take them away.
    const songosonEsekh =
      dunEsekh &&
      ((gorim === 'nyarav' && davtamj === 0) ||
        olgolt?.every(({ olgokhToo }) => tooBolgokh(olgokhToo) === 0));
    // every() is true for an empty olgolt, so this may be an empty array. The uses below therefore
    // test its length and not just for null.
    const songosonBaraanuud = songosonEsekh ? olgolt : null;
    // Unless the mode forces them, the counts are left out for a promotion with exactly one gift,
    // for a 'dungiinUramshuulal' that allows 0 sets, and for picked goods. A missing olgolt has no
    // length equal to 1, so it does not hide them by itself.
    const tooKharuulakh =
      bukhniigSongokh.tooKharuulakh ||
      (olgolt?.length !== 1 && !(dunEsekh && davtamj === 0) && !songosonBaraanuud?.length);
    // The green border comes after the orange one in the style array, so a full
    // 'dungiinUramshuulal' turns green. Picked goods show mur.too, whereas gifts in sets show the
    // amount of one set.
    return (
      <Khairtsag
        key={key}
        style={[
          styles.khairtsag,
          dunEsekh && { borderWidth: 2, borderColor: 'orange' },
          duursen && { borderWidth: 2, borderColor: '#15ca05' },
        ]}
      >
        <WEMText text={bagtsiinNer} style={[styles.ner, dunEsekh && { fontSize: USEG.tom }]} />
        {gorim === 'nyarav' && dunEsekh && (
          <>
            {uramshuulliinKhuvi != null && (
              <MurniiKhoyorBagana
                zuunGarchig="Урамшууллын хувь:"
                baruunGarchig={`${uramshuulliinKhuvi}%`}
                baruunGarchigKhevShinj={{ color: 'orange' }}
              />
            )}
            {uramshuulliinDun != null && (
              <MurniiKhoyorBagana
                zuunGarchig="Урамшууллын дүн:"
                baruunGarchig={formatNumber(uramshuulliinDun)}
                baruunGarchigKhevShinj={{ color: 'orange' }}
              />
            )}
          </>
        )}
        {!!tailbar && <BaganiiKhoyorMur deedGarchig="Тайлбар: " doodGarchig={tailbar} />}
        {gorim === 'zakhialga' && !dunEsekh && davtamj === 0 && (
          <WEMText text="Хэрэгжих боломжгүй байна!" style={styles.bolomjgui} />
        )}
        {tooKharuulakh && (
          <View style={styles.toonuud}>
            <Too ner="Урамшууллын эрх:  " too={davtamj} />
            <Too ner="Ашигласан:  " too={olgosonDavtamj} />
          </View>
        )}
        {songosonBaraanuud?.length
          ? songosonBaraanuud.map((mur, i) => (
              <BelgiinMur
                key={i}
                olgolt={mur}
                dugaar={songosonBaraanuud.length > 1 ? i + 1 : null}
                too={mur.too}
                ariinUngu={i % 2 === 1 ? '#eeeeee' : null}
                zurguud={zurguud}
              />
            ))
          : bagtsuudZurakh(uramshuulal, turul)}
      </Khairtsag>
    );
  }

  // These labels double as keys: the body below compares songogdsonTurul with the same strings, so
  // they must be changed in both places. An empty dungiinUramshuulal object gets no entry, just
  // like null.
  const turluud = [
    ...(uramshuulluud?.length ? ['Барааны'] : []),
    ...(dungiinUramshuulal && Object.keys(dungiinUramshuulal).length > 0 ? ['Баримтын'] : []),
  ];
  // Both ways out call garakh, so the keyboard rule and the guard against a second tap hold for
  // the header button and for the save button.
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <JagsaaltKhatuuUgugdulteiBeldets
        tolgoiAjillagaa={{
          khuudasniiNer: garchig,
          zuunTovch_tolgoi: gorim === 'tugeegch' ? null : garakh,
        }}
        nemeltZagvar_tolgoinDoor={{ kharuulakhTurul: turluud }}
        IkhBieZagvar={({ songogdsonTurul }) => (
          <View style={styles.bie}>
            {songogdsonTurul === 'Барааны' &&
              uramshuulluud?.map((each, i) => uramshuulalZurakh(each, 'baraaniiUramshuulal', i))}
            {songogdsonTurul === 'Баримтын' && uramshuulalZurakh(dungiinUramshuulal!, 'dungiinUramshuulal')}
          </View>
        )}
      />
      {gorim === 'tugeegch' && <Tovch tovchniiNer="Хадгалах" tovchDarakh={garakh} />}
    </View>
  );
}

/**
 * The label and the number have different font sizes, so they are aligned on their baseline.
 */
const Too = ({ ner, too }: { ner: string; too: number }) => (
  <View style={{ flexDirection: 'row', alignItems: 'baseline' }}>
    <WEMText text={ner} style={{ fontSize: USEG.baga, color: UNGU.textSaaral }} />
    <WEMText text={too} style={{ fontSize: USEG.dund, fontWeight: 'bold' }} />
  </View>
);

const styles = StyleSheet.create({
  // Room to scroll the last set above the keyboard.
  bie: { padding: ZAI.x2, paddingBottom: 300 },
  khairtsag: { flexDirection: 'column', borderWidth: 0.8, borderColor: '#cdcdcd', padding: ZAI.x2 },
  ner: { fontSize: USEG.undsen, fontWeight: 'bold' },
  bolomjgui: { color: UNGU.ulaan, fontWeight: 'bold', textAlign: 'center', marginVertical: ZAI.x1 },
  toonuud: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: ZAI.x1 },
});
