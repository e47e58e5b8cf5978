/*
 * Loads the documents behind one queue row and saves them with a single request, whose path, body
 * and texts come from KHOCHUUD by turuliinKhoch. The save button runs khadgalakh, which checks the
 * phone where one is needed, clears the search and asks the user; khadgalakhDuudya then waits for
 * the full list and the customer's details, sends them and goes back to the queue. Those details
 * are kept as a promise in a ref, so a save can wait for a running load, while the input shows a
 * copy from state. A tapped row goes through the shared store to the details screen.
 */
import { useContext, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { negEsekh } from '#/goods_model/too';
import { JagsaaltBeldets, TolgoiEngiin, Tovch, UtgaOruulakhText } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { asuuya, sanuulga } from '#/platform/sanuulga';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { APPZAM } from '#/server_client/appzam';
import { jagsaaltAsuuya } from '#/server_client/jagsaaltAvya';
import { negUdaaKhiiye, uildelKhiiye } from '#/server_client/khariu';
import { type KhuudasProps, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvUgukh, useTuluv } from '#/server_client/tuluv';
import {
  type KhariltsagchiinDelgerengui,
  khariltsagchiinDelgerenguiMedeelelAvya,
} from '../../khariltsagch/khariltsagchAvya';
import {
  JKHZ_khariltsagchBarimt,
  type KharakhZagvar,
} from '../../shiidverlekhBarimtuud/khairtsag/khariltsagchBarimt';
import { NUATUS_ANKHAARUULGA } from '../zakhialgiinDelgerengui/shiidver';
import {
  batlaltUnshya,
  type DaraaliinKhurgelt,
  jagsaaltiinZam,
  KHOCHUUD,
  type KhurgeltiinKhoch,
  type KhurgeltiinMur,
} from './durem';

/**
 * Merged into the shared param map, which is how KhuudasProps knows the type of route.params for
 * this path.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/burtgel/khariltsagchaarBaraaJagsaalt': {
      khargalzakhMedeelel: DaraaliinKhurgelt;
      turuliinKhoch: KhurgeltiinKhoch;
      garchig: string;
      kharakhZagvar: KharakhZagvar;
    };
  }
}

const { ShiidverlekhBarimtuud, KhariltsagchaarBaraaJagsaalt: ENE_KHUUDAS } = APPZAM.UILDLUUD;
const achaallakh = new KhuudasAchaallakhUilchilgee();

/** The delivery sales behind one row of the queue, confirmed together: taken over, or handed to the customer. */
export default function KhariltsagchaarBaraaJagsaalt_khuudas({ route }: KhuudasProps<typeof ENE_KHUUDAS>) {
  // Order details come back with a date alone.
  const [{ khargalzakhMedeelel: daraaliinMur, turuliinKhoch, garchig, kharakhZagvar }] = useState(
    route.params,
  );
  // Read from the params kept at the first render, so texts, path and body stay those of one kind
  // as long as the screen lives.
  const tokhirgoo = KHOCHUUD[turuliinKhoch];
  const ugukhEsekh = turuliinKhoch === 'KhurgeltiinBorluulaltUgukh';
  // The phone is asked for only at a hand-over, and only with the operator's setting on. The hook
  // stands left of && so that it runs on each render, whatever the kind.
  const utasAsuukhEsekh = useTuluv((tuluv) => negEsekh(tuluv.operatorTokhirgooKhiisenEsekh)) && ugukhEsekh;
  const jagsaalt = useRef<JagsaaltBeldetsUildel<KhurgeltiinMur>>(null);
  // Holds the promise and not its result, so that a save pressed during the load awaits the same
  // request. It starts resolved with undefined; a takeover leaves it so and gets empty texts from
  // nuatiinMedeelelAvya.
  const khariltsagch = useRef<Promise<KhariltsagchiinDelgerengui | undefined>>(Promise.resolve(undefined));
  const [khariltsagchiinUtas, setKhariltsagchiinUtas] = useState('');
  /** Null until something is typed: that stays when the customer's own phone comes. */
  const [bichsenUtas, setBichsenUtas] = useState<string | null>(null);
  // A value other than null caps the height of the content, which moves the phone field and the
  // button up.
  const keyboard = useKeyboardiinIrmeg();
  const paddingBottom = useContext(SafeAreaInsetsContext)?.bottom;

  // The ref is replaced at once, the shown phone only when the answer comes. No details give an
  // empty phone; what the user typed is in other state and is not touched.
  function khariltsagchAsuuya() {
    khariltsagch.current = khariltsagchiinDelgerenguiMedeelelAvya(daraaliinMur.khariltsagchiinKhoch ?? '');
    khariltsagch.current.then((irsen) => setKhariltsagchiinUtas(irsen?.UTAS ?? ''));
  }
  // Runs once, at the mount. A takeover sends no request for the customer.
  useEffect(() => {
    if (ugukhEsekh) khariltsagchAsuuya();
  }, []);

  // The empty dependency list can't go stale, because all values used here come from the params
  // kept in state. The rows get the same object even while the phone is being typed.
  const uildluud = useMemo(
    () => ({
      turuliinKhoch,
      kharakhZagvar,
      barimtSongokh(mur: KhurgeltiinMur) {
        // Fields of the tapped row win over those of the queue row with the same name. The deep
        // copy keeps later changes to the document out of this list.
        tuluvUgukh({
          zakhialgiinDelgerengui_damjuulakhUtga: {
            khargalzakhMedeelel: structuredClone({ ...daraaliinMur, ...mur }),
            turuliinKhoch,
            garchig,
            butsakhKhuudas: ENE_KHUUDAS,
          },
        });
        // Opened without params, so the store has to be filled before this call.
        neekh(APPZAM.UILDLUUD.ZakhialgiinDelgerengui);
      },
    }),
    [],
  );

  const butsya = () => sergeejButsakh(ShiidverlekhBarimtuud);
  // Only null falls back to the customer's own phone: with 88 on record, a typed 99 gives 99, and
  // an emptied field gives an empty text and not 88.
  const nuatiinMedeelelAvya = async () => {
    const irsen = await khariltsagch.current;
    return {
      nuatIlgeekhZagvar: irsen?.NUATILGEEKHZAGVAR ?? '',
      khariltsagchiinUtasniiDugaar: bichsenUtas ?? irsen?.UTAS ?? '',
    };
  };

  async function khadgalakh() {
    if (utasAsuukhEsekh) {
      // This waits for the customer's details even when a phone is typed. Spaces alone count as no
      // phone, and the save then ends before the search is touched or a question is put.
      const { khariltsagchiinUtasniiDugaar } = await achaallakh.khuleeye(nuatiinMedeelelAvya());
      if (khariltsagchiinUtasniiDugaar.trim() === '')
        return sonorduulgaKharuulakh('Анхаар', 'Баримт илгээх харилцагчийн утасны дугаар бөглөнө үү!');
    }
    // Comes before the question, so the unfiltered list can load while the user is still
    // answering.
    jagsaalt.current?.khailtTseverlekh();
    if (await asuuya('', tokhirgoo.asuult(daraaliinMur))) await khadgalakhDuudya();
  }

  async function khadgalakhDuudya() {
    // How his e-receipt is sent is asked for once more when it had not come.
    if (ugukhEsekh && !(await achaallakh.khuleeye(khariltsagch.current))) khariltsagchAsuuya();
    // All of them are meant, also those that the search had left out.
    const [bukhIrsen, nuatiinMedeelel] = await achaallakh.khuleeye(
      Promise.all([jagsaalt.current?.achaalalKhuleeye(), nuatiinMedeelelAvya()]),
    );
    // Without the full list nothing is sent, since a partial one would confirm only some of the
    // documents. The ref is empty when the list has gone during the wait.
    if (!bukhIrsen || !jagsaalt.current) return;
    // The rows are read only after the wait, when the unfiltered ones are in place. For a
    // takeover, B1 and B2 become the text 'B1','B2'.
    const biye = tokhirgoo.biye(daraaliinMur, jagsaalt.current.jagsaalt, nuatiinMedeelel);
    // A save that went through without its e-receipt reads as 'nuatusgui' and so counts as done
    // here; only 'amjiltgui' does not.
    const khariu = await uildelKhiiye(tokhirgoo.zam, biye, {
      khiigdsen: (irsen) => batlaltUnshya(irsen) !== 'amjiltgui',
    });
    // No reply counts as a failure. The screen then stays open with its list and typed phone, and
    // the save can be pressed again.
    const urDun = khariu ? batlaltUnshya(khariu) : 'amjiltgui';
    if (urDun === 'amjiltgui') return;
    // Not in the toast: when the queue can't be loaded next, only that would be read.
    if (urDun === 'nuatusgui') sanuulga('Анхаар', NUATUS_ANKHAARUULGA);
    else sonorduulgaKharuulakh('Амжилттай', tokhirgoo.amjilttai, 'amjilttai');
    butsya();
  }

  return (
    <View style={[styles.khuudas, { paddingBottom }]}>
      <View style={[{ flex: 1 }, keyboard !== null && { maxHeight: keyboard }]}>
        <TolgoiEngiin khuudasniiNer={tokhirgoo.garchig(daraaliinMur)} onPressLeft={butsya} />
        <View style={styles.jagsaalt}>
          <JagsaaltBeldets<KhurgeltiinMur, unknown, Uildluud>
            ref={jagsaalt}
            jagsaaltbeldekhTurul="axios"
            undsenAjillagaa={{
              // Each search is a new request with the typed text; the rows already loaded are not
              // filtered here.
              jagsaaltiinUilchilgeeDuudya: ({ khaikhUtga }) =>
                jagsaaltAsuuya(jagsaaltiinZam(turuliinKhoch, daraaliinMur, khaikhUtga)),
            }}
            khailtiinTailbar="Харилцагчаар хайх"
            jagsaaltKhoosonUedKharuulakhText={
              kharakhZagvar === 'khariltsagch' ? 'Харилцагч олдсонгүй' : 'Агуулах олдсонгүй'
            }
            JagsaaltandKharagdakhZagvar={Khairtsag}
            JagsaaltandKharagdakhZagvar_UndsenUildluud={uildluud}
            // The list always comes whole: a second page would bring it again.
            ikhBieZagvar_guiltDotor={{ guiltKhaakh: true }}
          />
        </View>
        {utasAsuukhEsekh && (
          <UtgaOruulakhText
            talbar={{
              ner: 'Баримт илгээх утасны дугаар',
              turul: 'Too',
              formatgui: true,
              zaavalBuglukhEsekh: true,
              utga: bichsenUtas ?? khariltsagchiinUtas,
            }}
            utgaUgukh={(_, text) => setBichsenUtas(text)}
            style={styles.utas}
          />
        )}
        <View style={styles.tovch}>
          <Tovch
            tovchniiNer="Хадгалах"
            tovchDarakh={() => negUdaaKhiiye('khurgeltiinBorluulalt', khadgalakh)}
          />
        </View>
      </View>
    </View>
  );
}

interface Uildluud {
  turuliinKhoch: KhurgeltiinKhoch;
  kharakhZagvar: KharakhZagvar;
  barimtSongokh: (mur: KhurgeltiinMur) => void;
}

/**
 * Declared outside the screen to stay the same component between renders. One made inside would be
 * a new type each time, and React would mount all rows again.
 */
const Khairtsag = ({ ugugdul, undsenUildluud }: JagsaaltiinMurProps<KhurgeltiinMur, unknown, Uildluud>) => (
  <JKHZ_khariltsagchBarimt
    ugugdul={ugugdul}
    undsenUildluud={undsenUildluud}
    turuliinKhoch={undsenUildluud.turuliinKhoch}
    kharakhZagvar={undsenUildluud.kharakhZagvar}
  />
);

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsagaan },
  jagsaalt: { flex: 1, paddingHorizontal: ZAI.x2 },
  utas: { paddingHorizontal: ZAI.x3, paddingTop: ZAI.x2 },
  tovch: { paddingVertical: ZAI.x2 },
});
