import Entypo from '@expo/vector-icons/Entypo';
import {
  Fragment,
  type ReactNode,
  type Ref,
  useCallback,
  useContext,
  useImperativeHandle,
  useRef,
} from 'react';
import { Keyboard, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { OgnooSongogch } from '#/platform/ognooSongogch';
import { type AjillakhGorim, gorimAvya } from '#/server_client/ajillakhGorim';
import { butsakh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { Icon } from '../icon';
import { IkhBieScrollFlatJagsaalt } from '../jagsaalt/ikhBieScrollJagsaalt';
import { TolgoiEngiin } from '../tolgoi';
import { UNGU, ZAI } from '../ungu';
import { BuglukhKheseg, FORMIIN_UNGU } from './buglukhKheseg';
import { murniiKharagdalt, nuugdsanEsekh } from './kharagdalt';
import { KhuvukhTovch } from './khuvukhTovch';
import { SongokhUgugduluudTsonkh_AraasUtgaAvakh } from './lavlakhTsonkh';
import { type Khuree, MuriinInput, TalbariinMur } from './mur';
import { SongokhUgugduluudTsonkh } from './songokhTsonkh';
import { bichdegEsekh, type Talbar } from './talbar';
import { type UdirdagchiinDurem, useUdirdagch } from './useUdirdagch';
import { ognoogAvya } from './utgaUgukh';

/** What a form offers to its screen. */
export interface UdirdagchUildel {
  /** Makes the field at the index active. */
  talbarluuShiljikh: (index: number) => void;
  /** False, with the first empty required field made active, when there is one. */
  zaavalBuglukhTalbarBuglugdsunEsekhShalguulya: () => Promise<boolean>;
}

interface UdirdagchProps extends UdirdagchiinDurem {
  ref?: Ref<UdirdagchUildel>;
  ajillakhGorim?: AjillakhGorim;

  /** Page title; the header is drawn when it is given, "" included. */
  khuudasniiNer?: string | null;
  /** Where the back arrow leads; by default it closes the screen. */
  butsakhKhuudas?: string | null;
  /** Runs in place of the back step. */
  butsakhShalguurtai?: () => void;
  /** Stands in place of the title. */
  khuudasniiTolgoiZagvar?: ReactNode;
  /** The header's right button, `ner` for screen readers. */
  tolgoinBaruunUildel?: { func: () => void; zurag: ReactNode; ner?: string };

  /** False hides the editor panel, the arrows, the button that closes the keyboard. */
  tolgoinBurtgelKharuulakh?: boolean;
  shiljikhSumKharuulakh?: boolean;
  keyboardKhaakhTovchKharuulakh?: boolean;
  /** The panel's label and input stand side by side. */
  tolgoinBurtgelKhoyorBaganad?: boolean;

  /** Drawn in place of the label of every row. */
  zuunGarchigniiZagvar?: (talbar: Talbar) => ReactNode;
  /** Frame of the rows that are not active. */
  jagsaaltiinKhairtagKheviinKhuree?: (talbar: Talbar) => Khuree;
  murniiKhoyorBagana_baruunGarchigKhevShinj?: StyleProp<TextStyle>;

  /** Under the panel, behind the last row, under the list, and the buttons at the bottom (not while typing). */
  tolgoiBuglukhiinDoodTaliinZagvar?: ReactNode;
  jasgaaltiinDoodTaliinZagvar?: ReactNode;
  jasgaaltiinDoodTaliinZagvar_flexGadna?: ReactNode;
  tovchniiKhesgiinZagvar?: ReactNode;
  /** A round button left of the arrows. */
  floatTovchKharuulakh?: ReactNode;
  /** Drawn over the form; gets the place of the floating buttons. */
  gadnaasKharuulakhZagvar?: (bairlal: ViewStyle) => ReactNode;
}

const KHEVIIN_KHUREE: Khuree = { ungu: '#f3f1f1', urgun: 0.4 };
const OGNOONII_EKHLEL = new Date(1900, 0, 1);
const OGNOONII_TUGSGUL = new Date(3000, 10, 20);

/**
 * A form: one row for each field record, the editor of the active one on top, and the windows it is filled from.
 * The rules it follows are in the files beside it.
 */
export function Udirdagch({ ref, ...props }: UdirdagchProps) {
  const ajillakhGorim = gorimAvya(props.ajillakhGorim);
  const form = useUdirdagch(props);
  const { talbaruud, idevkhiteiTalbar, neeltteiTsonkh, tsonkhKhaakh } = form;
  const { talbarluuShiljikh, zaavalBuglukhTalbarBuglugdsunEsekhShalguulya } = form;
  useImperativeHandle(ref, () => ({ talbarluuShiljikh, zaavalBuglukhTalbarBuglugdsunEsekhShalguulya }));

  const keyboard = useKeyboardiinIrmeg();
  const keyboardNeelttei = keyboard !== null;
  const paddingBottom = useContext(SafeAreaInsetsContext)?.bottom;
  const kharakhEsekh = ajillakhGorim === 'kharakh';
  const murundBichikh = props.inputMurniiBaruunTaldBairlakh === true;
  const buglukhKhesegtei = !kharakhEsekh && !murundBichikh && props.tolgoinBurtgelKharuulakh !== false;
  const idevkhteiKhuree = buglukhKhesegtei ? { ungu: '#027aff', urgun: 2 } : { ungu: 'red', urgun: 0.4 };
  const talbar = talbaruud[idevkhiteiTalbar];
  const bairlal: ViewStyle = {
    position: 'absolute',
    bottom: keyboardNeelttei ? 30 : props.tovchniiKhesgiinZagvar ? 100 : 50,
  };
  const tsonkhniiTuluv = (tsonkh: 'songolt' | 'lavlakh') => ({
    dialogKharuulakh: neeltteiTsonkh === tsonkh,
    setdialogKharuulakh: () => tsonkhKhaakh(tsonkh),
  });

  function sumDarakh(chiglel: 'nemekh' | 'khasakh') {
    tsonkhKhaakh('songolt');
    tsonkhKhaakh('lavlakh');
    form.idevkhteiTalbarUurchlukh(chiglel);
  }

  // The rows get one handler for the life of the form, so that a key typed redraws its own row alone.
  const suuliinDarakh = useRef(form.shiljikhUeiinUildel);
  suuliinDarakh.current = form.shiljikhUeiinUildel;
  const murDarakh = useCallback((index: number) => suuliinDarakh.current(index), []);

  function murZurakh({ item, index }: { item: Talbar; index: number }) {
    if (item.tusgaiShalguur || nuugdsanEsekh(item, talbaruud)) return null;
    const idevkhteiEsekh = index === idevkhiteiTalbar;
    const khuree = idevkhteiEsekh
      ? idevkhteiKhuree
      : (props.jagsaaltiinKhairtagKheviinKhuree?.(item) ?? KHEVIIN_KHUREE);
    return (
      <TalbariinMur
        {...murniiKharagdalt(item)}
        index={index}
        idevkhteiEsekh={idevkhteiEsekh}
        khureeniiUngu={khuree.ungu}
        khureeniiUrgun={khuree.urgun}
        darakh={murDarakh}
        zuunGarchig={props.zuunGarchigniiZagvar?.(item)}
        utgiinKhevShinj={props.murniiKhoyorBagana_baruunGarchigKhevShinj}
        input={
          murundBichikh && bichdegEsekh(item) ? (
            <MuriinInput
              talbar={item}
              ref={form.inputRefs[index]}
              autoFocus={index === 0}
              idevkhjuulekh={() => form.idevkhjuulekh(index)}
              utgaUgukh={(utga) => form.utgaUgukhTalbarBurtInput(item, utga)}
              daraagiinkh={() => form.idevkhteiTalbarUurchlukh('nemekh')}
            />
          ) : undefined
        }
      />
    );
  }

  return (
    <View style={[styles.khuudas, { paddingBottom }]}>
      <View style={[{ flex: 1 }, keyboardNeelttei && { maxHeight: keyboard }]}>
        <Tolgoi {...props} kharakhEsekh={kharakhEsekh} />
        {buglukhKhesegtei && (
          <BuglukhKheseg
            {...form}
            ajillakhGorim={ajillakhGorim}
            shiljikhBurtTsonkhNeegdekh={props.shiljikhBurtTsonkhNeegdekh}
            tolgoinBurtgelKhoyorBaganad={props.tolgoinBurtgelKhoyorBaganad}
            daraagiinkh={() => form.idevkhteiTalbarUurchlukh('nemekh')}
            gazriinZuragKharuulakh={neeltteiTsonkh === 'gazriinZurag'}
            setGazriinZuragKharuulakh={() => tsonkhKhaakh('gazriinZurag')}
          />
        )}
        {props.tolgoiBuglukhiinDoodTaliinZagvar}
        <IkhBieScrollFlatJagsaalt
          scrollRef={form.jagsaaltRef}
          jagsaalt={talbaruud}
          renderItem={murZurakh}
          isRefreshAndEvent
          tugsguldKharuulakhZagvar={() => (
            <View style={styles.jagsaaltiinKhul}>{props.jasgaaltiinDoodTaliinZagvar}</View>
          )}
        />
        {props.jasgaaltiinDoodTaliinZagvar_flexGadna}
        <View style={keyboardNeelttei && { display: 'none' }}>{props.tovchniiKhesgiinZagvar}</View>
        <View style={[styles.khuvukhTovchnuud, bairlal]}>
          {props.floatTovchKharuulakh}
          {keyboardNeelttei && props.keyboardKhaakhTovchKharuulakh !== false && (
            <KhuvukhTovch
              ner="Гар хаах"
              icon={<Icon turul="MaterialCommunityIcons" ner="keyboard-close" ungu="#fff" khemjee={26} />}
              ungu={UNGU.textBudeg}
              darakh={Keyboard.dismiss}
            />
          )}
          {!kharakhEsekh && props.shiljikhSumKharuulakh !== false && (
            <>
              <KhuvukhTovch
                ner="Өмнөх"
                icon={<Entypo name="chevron-left" size={28} color="#fff" />}
                darakh={() => sumDarakh('khasakh')}
              />
              <KhuvukhTovch
                ner="Дараах"
                icon={<Entypo name="chevron-right" size={28} color="#fff" />}
                darakh={() => sumDarakh('nemekh')}
              />
            </>
          )}
        </View>
        {props.gadnaasKharuulakhZagvar?.(bairlal)}
      </View>
      {talbar && (
        // Windows of two fields are two windows, also when one follows the other at once.
        <Fragment key={idevkhiteiTalbar}>
          <SongokhUgugduluudTsonkh
            talbar={talbar}
            utgaUgukh={form.utgaUgukh}
            {...tsonkhniiTuluv('songolt')}
          />
          <SongokhUgugduluudTsonkh_AraasUtgaAvakh
            talbar={talbar}
            talbaruud={talbaruud}
            ilertsSongokh_Lavlakh={form.ilertsSongokh_Lavlakh}
            {...tsonkhniiTuluv('lavlakh')}
          />
          <OgnooSongogch
            kharuulakh={neeltteiTsonkh === 'ognoo'}
            ognoo={ognoogAvya(talbar)}
            mode={talbar.dateTimePickerModalMode}
            minimumDate={talbar.dateTimePickerModalMinimumDate ?? OGNOONII_EKHLEL}
            maximumDate={OGNOONII_TUGSGUL}
            songokh={form.ognooSongokh}
            bolikh={() => tsonkhKhaakh('ognoo')}
          />
        </Fragment>
      )}
    </View>
  );
}

function Tolgoi({
  khuudasniiNer,
  butsakhKhuudas,
  butsakhShalguurtai,
  khuudasniiTolgoiZagvar,
  tolgoinBaruunUildel,
  kharakhEsekh,
}: UdirdagchProps & { kharakhEsekh: boolean }) {
  if (khuudasniiNer == null && butsakhKhuudas == null) return null;
  const baruunUildel = kharakhEsekh ? undefined : tolgoinBaruunUildel;
  return (
    <TolgoiEngiin
      linearGradientUngu={FORMIIN_UNGU}
      khuudasniiNer={khuudasniiNer}
      body={khuudasniiTolgoiZagvar}
      onPressLeft={
        butsakhShalguurtai ?? (() => (butsakhKhuudas ? utgaarIrsenZamiigNeekh(butsakhKhuudas) : butsakh()))
      }
      onPressRight={baruunUildel?.func}
      baruunZurag={baruunUildel && (() => baruunUildel.zurag)}
      baruunZuragNer={baruunUildel?.ner}
    />
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsagaan },
  // Lets the last row be scrolled clear of the floating buttons.
  jagsaaltiinKhul: { paddingBottom: 120 },
  khuvukhTovchnuud: { right: ZAI.x3, flexDirection: 'row', gap: ZAI.x2, pointerEvents: 'box-none' },
});
