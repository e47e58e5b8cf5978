/*
 * Fetches a distributor's summary for a chosen day, turns it into receipt text and offers it for
 * printing. A press on the search button sends the request; its answer passes a check for being
 * the latest, one for failure and one for having any rows before it replaces the receipt on
 * screen. The data and its text are stored together, so what is printed belongs to what is shown.
 * A separate store, made once per mount, tells whether this receipt has already gone to the
 * printer.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { email_html_zagvar } from '#/khevlekh/engiinZagvar';
import { achaallajUusgekh, khevlekhKhuselt } from '#/khevlekh/khevlekhKhuselt';
import { TUGEEGCHIIN_NEGTGEL } from '#/khevlekh/negtgel';
import type { TugeegchiinNegtgel as Negtgel } from '#/khevlekh/turul';
import { Khairtsag, OgnooSongokh, TolgoiEngiin, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { SUUDER, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { achiltguigKhelekh, ilgeeye, khariuniiBarimt } from '#/server_client/khariu';
import { butsakh } from '#/server_client/khudulguun';
import { ognooText } from '#/server_client/ognoo';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

/**
 * Adds this screen's path to the navigation's parameter types, with undefined because it takes no
 * parameters. It exists for the compiler and does nothing at run time.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/tugeegchiinNegtgel/tugeegchiinNegtgel': undefined;
  }
}

/**
 * One filled list out of the four is enough; a list that is missing counts like an empty one.
 */
const medeeleltei = (negtgel: Negtgel): boolean =>
  [
    negtgel.amjilttaiZochloluud,
    negtgel.amjiltguiZochloluud,
    negtgel.amjilttaiButsaaltuud,
    negtgel.amjiltguiButsaaltuud,
  ].some((muruud) => muruud?.length);

/** What a distributor sold, took back and missed on a day: to be read as the receipt that it is printed as. */
export default function TugeegchiinNegtgel() {
  const [ognoo, setOgnoo] = useState(() => new Date());
  const [negtgel, setNegtgel] = useState<{ medeelel: Negtgel; zagvar: string } | null>(null);
  // A count and not a flag, because requests may overlap: two presses make it 2, and the first
  // answer lowers it to 1, so the header goes on showing that it is loading.
  const [khuleejBui, setKhuleejBui] = useState(0);
  // Number of the latest request. A ref, since a running request must read the current value after
  // its wait and not the one from its own render.
  const suuliinShuult = useRef(0);
  const [achaallaj] = useState(achaallajUusgekh);
  const achaallajBaina = useStore(achaallaj);
  const { bottom } = useSafeAreaInsets();

  async function ognoogoorShuukh() {
    // With two presses the requests are numbered 1 and 2. If answer 1 comes last, it finds 2 here
    // and is dropped.
    const shuult = ++suuliinShuult.current;
    setKhuleejBui((too) => too + 1);
    const khariu = await ilgeeye('sku_tugeegchiinNegtgelAvya', {
      ognoo: ognooText(ognoo),
      tugeegch: tuluvAvya().khandakhErkh?.nevtrekhKhoch,
    });
    // Lowered before the check for a newer request, as a dropped answer has ended too; otherwise
    // the header would stay in its loading state.
    setKhuleejBui((too) => too - 1);
    // Another day was asked for meanwhile.
    if (shuult !== suuliinShuult.current) return;
    // The new day can be printed while the one before is still on its way.
    achaallaj.setState(false);
    const irsen = khariuniiBarimt<Negtgel>(achiltguigKhelekh(khariu));
    // After a failed answer the receipt already on screen stays.
    if (!irsen) return;
    if (!medeeleltei(irsen)) {
      setNegtgel(null);
      return sonorduulgaKharuulakh(
        'Мэдээлэл олдсонгүй',
        `"${ognooText(ognoo)}" өдрөөр мэдээ байхгүй байна.`,
        'medeelel',
      );
    }
    // The day is the one that was chosen when the button was pressed, even if the picker has moved
    // on during the wait.
    const medeelel = { ...irsen, barimtiinOgnoo: ognoo };
    const zagvar = email_html_zagvar(medeelel).khevlekhZagvar_tugeegchiinNegtgel;
    setNegtgel({ medeelel, zagvar: zagvar?.khevlekhMedeelel_str ?? '' });
  }

  function printerluuKhevlekh(medeelel: Negtgel) {
    // A receipt is printed once; a new successful search resets the store and frees the button
    // again.
    if (achaallajBaina) return;
    // Printing works on a deep copy, so changes made to it cannot reach the data held in state.
    // structuredClone keeps barimtiinOgnoo a Date, which a copy through JSON would turn into text.
    khevlekhKhuselt({
      khevlekhMedeelel: { ...structuredClone(medeelel), khevlekhTurul: TUGEEGCHIIN_NEGTGEL },
      achaallaj,
      setShowKhUrDunTsonkh: null,
      khevlekhTurul: TUGEEGCHIIN_NEGTGEL,
    });
  }

  return (
    <View style={[styles.khuudas, { paddingBottom: bottom }]}>
      <TolgoiEngiin
        khuudasniiNer={TUGEEGCHIIN_NEGTGEL}
        onPressLeft={butsakh}
        zuunTovchAlgaBolgokhgui
        jagsaaltDuudajBaina={khuleejBui > 0}
      />
      <Khairtsag suudergui={false} style={styles.shuult}>
        <OgnooSongokh
          ognoo={ognoo}
          setOgnoo={setOgnoo}
          maximumDate={new Date()}
          khairtsagKhevShinj={{ alignItems: 'center' }}
        />
        <Tovch tovchniiNer="Шүүх" tovchDarakh={ognoogoorShuukh} style={styles.shuukh} />
      </Khairtsag>
      <View style={{ flex: 1 }}>
        {negtgel && (
          <ScrollView>
            <ScrollView horizontal>
              <View style={styles.tsaas}>
                <WEMText text={negtgel.zagvar} style={styles.text} />
              </View>
            </ScrollView>
          </ScrollView>
        )}
      </View>
      {negtgel && (
        <Tovch
          tovchniiNer={achaallajBaina ? 'Хэвлэсэн' : 'Хэвлэх'}
          tovchDarakh={() => printerluuKhevlekh(negtgel.medeelel)}
          tovchniiKhevShinj={achaallajBaina && { backgroundColor: UNGU.bolikhAr }}
          nerniiKhevShinj={achaallajBaina && { color: UNGU.bolikh }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsonkhniiAr },
  shuult: { marginHorizontal: ZAI.x2, alignItems: 'center', padding: ZAI.x1 },
  shuukh: { flex: 0.5, paddingVertical: ZAI.x1 },
  tsaas: { width: 700, margin: ZAI.x2, padding: ZAI.x4, backgroundColor: UNGU.tsagaan, ...SUUDER },
  text: { fontSize: 14, fontFamily: 'monospace' },
});
