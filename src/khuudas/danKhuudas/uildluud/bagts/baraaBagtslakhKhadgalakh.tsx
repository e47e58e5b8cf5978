/*
 * Turns a list of collected goods into a new bundle and sends the first order for it. The goods
 * arrive in the route params and pass into useBagts, which owns the list, the typed price and the
 * spread prices; name, weight and volume stay here. Saving only checks the input and opens the
 * order window; the request goes out from that window, once a count and a warehouse are chosen.
 * One state value picks the main or the edit screen, another the open window. An emptied list
 * leads back to the goods list.
 */
import AntDesign from '@expo/vector-icons/AntDesign';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { baraaTsugluulakh, undsenUneerDunAvya } from '#/goods_model/baraaTsugluulakh';
import { bichsenToo, tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa, Too } from '#/goods_model/turul';
import type { SongosonAguulakh, TsonkhNeegch } from '#/goods_rows/turul';
import { TolgoiEngiin, Tovch, UtgaOruulakhText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { asuuya } from '#/platform/sanuulga';
import { gorimAvya } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import { amjilttaiEsekh } from '#/server_client/khariu';
import { type KhuudasProps, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { tusgaiLog } from '#/server_client/log';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { TooOruulakhTsonkh } from '../baraa/tooOruulakhTsonkh';
import type { TsugluulakhKhuudasniiParams } from '../baraa/tsugluulga/turul';
import { KhadgalaltiinUrDunTsonkhniiAjillagaa } from '../burtgel/khadgalaltiinUrDunTsonkh';
import { damjuulakhParams, useKhadgalsanParams } from '../useKhadgalsanParams';
import { BagtsiinKhuudas } from './bagtsiinKhuudas';
import { BagtsZakhialakhTsonkh } from './bagtsZakhialakhTsonkh';
import { type BagtsiinZakhialga, bagtsiinZakhialgiinZagvar, uldegdelKhurekhguiShaltgaan } from './durem';
import { AvakhAguulakhaasGargakhEsekhSongolt } from './kheseguud';
import { bagtsZakhialya } from './khuselt';
import { useBagts, ZAKHIALAKH_BOLOMJGUI } from './useBagts';

/**
 * Declaration merging adds this path to the shared map of screen params. It works on types only,
 * and undefined lets the screen be opened without params.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/bagts/baraaBagtslakhKhadgalakh': TsugluulakhKhuudasniiParams | undefined;
  }
}

/**
 * Spread over the starting data when ordering, so these units win over whatever came with it. They
 * must agree with the suffixes of the weight and volume fields on the edit screen, because typed
 * numbers are sent without conversion.
 */
const NEGJUUD = {
  khemjikhNegjiinKhoch: 'Гр',
  khemjikhNegjiinNer: 'Грамм',
  jingiinKhemjikhNegjiinKhoch: 'Гр',
  jingiinKhemjikhNegjiinNer: 'Грамм',
  ezlekhuuniiKhemjikhNegjiinKhoch: 'cm3',
  ezlekhuuniiKhemjikhNegjiinNer: 'Сантиметр куб',
};

/**
 * Multiplies the measure of one piece by the pieces in the bundle and adds up the lines: 2 pieces
 * of 100 and 3 of 50 give "350". The result is text because it stands in for typed input.
 */
const niit = (baraanuud: readonly Baraa[], talbar: 'jin' | 'ezlekhuun') =>
  String(tooNiilber(baraanuud, (mur) => tooBolgokh(mur[talbar]) * tooBolgokh(mur.too)));

/** The last step of a new bundle: the goods collected for it get its price, and the first bundles are ordered. */
export default function BaraaBagtslakhKhadgalakh({
  route,
}: KhuudasProps<typeof APPZAM.UILDLUUD.BaraaBagtslakhKhadgalakh>) {
  const params = useKhadgalsanParams(route.params);
  // The later spread wins, so the starting data replaces template fields, even with null. The
  // initializer runs once, and later changes of the store don't reach an open screen.
  const [ekhlel] = useState(
    (): BagtsiinZakhialga => ({
      ...bagtsiinZakhialgiinZagvar,
      ...(tuluvAvya().ekhlelMedeelel as Partial<BagtsiinZakhialga> | null),
    }),
  );
  // Held in state so that the goods the screen started with stay one and the same array over all
  // renders. useBagts works on these very line objects and sets their uurchilsunUne in place.
  const [irsenBaraanuud] = useState(() => params.damjuulakhUtga?.tsugluulsanBaraa ?? []);
  // The suggested price is the amount of the goods at the start. It is kept as text to be compared
  // with the typed price on leaving.
  const [ankhniiUne] = useState(() => String(undsenUneerDunAvya(irsenBaraanuud)));
  const bagts = useBagts(irsenBaraanuud, ankhniiUne);
  const { baraanuud, setBaraanuud, khudaldakhune, undsenDun } = bagts;
  const ankhniiNer = ekhlel.baarKodniiBoginoNer ?? '';
  const [ner, setNer] = useState(ankhniiNer);
  // Keeps the array for which the measures were typed, since the comparison below goes by
  // identity. Any new array drops them, also the one that the spreading sets after a price change,
  // and the sums show again.
  const [bichsenKhemjee, setBichsenKhemjee] = useState<{
    baraanuud: Baraa[];
    jin?: string;
    ezlekhuun?: string;
  }>();
  const [delgets, setDelgets] = useState<'undsen' | 'zasakh'>('undsen');
  // One value for all three windows, so two of them can't be open together.
  const [tsonkh, setTsonkh] = useState<'too' | 'zakhialakh' | 'urDun' | null>(null);
  const [songogdsonBaraa, setSongogdsonBaraa] = useState<Baraa | null>(null);

  // What is typed holds until the goods change.
  const bichsen = bichsenKhemjee?.baraanuud === baraanuud ? bichsenKhemjee : undefined;
  // Only undefined falls back to the sum; an empty text would stay empty instead of jumping back
  // to it.
  const jin = bichsen?.jin ?? niit(baraanuud, 'jin');
  const ezlekhuun = bichsen?.ezlekhuun ?? niit(baraanuud, 'ezlekhuun');
  const khemjeeBichikh = (talbar: 'jin' | 'ezlekhuun', text: string) => {
    const too = bichsenToo(text);
    // A null from bichsenToo leaves the earlier text in place. Spreading bichsen, not
    // bichsenKhemjee, keeps the other measure only if it was typed for the present goods.
    if (too !== null) setBichsenKhemjee({ ...bichsen, baraanuud, [talbar]: too });
  };

  const baraaniiJagsaaltRuu = () =>
    neekh(
      APPZAM.UILDLUUD.BaraaniiJagsaalt,
      damjuulakhParams(params, { tsugluulsanBaraa: baraanuud, mushgultiinJagsaalt: [] }),
    );
  /** More goods can be added there; price, name and measures start anew after that. */
  async function butsya() {
    // The prices are compared as text, so "900.0" counts as a change from "900" although the
    // amount is equal.
    const bichsenEsekh = khudaldakhune !== ankhniiUne || ner !== ankhniiNer || !!bichsen;
    if (await uurchlultOrkhikhEsekh(bichsenEsekh, 'үргэлжлүүлэхдээ')) baraaniiJagsaaltRuu();
  }
  useEffect(() => {
    tusgaiLog('::: tsugluulsanBaraa', baraanuud);
    // Removing the last line leaves the screen without a question, and so does opening it with no
    // goods.
    if (baraanuud.length === 0) baraaniiJagsaaltRuu();
  }, [baraanuud]);
  useEffect(() => {
    const { ajillakhGorim, khargalzakhMedeelel } = params;
    tuluvUgukh({ logKharuulakh: [{ ajillakhGorim }, { khargalzakhMedeelel }, { bagtsiinNer: ner }] });
  }, [params, ner]);

  // The helper gets a deep copy of the line and a new array, so it can alter both without touching
  // the array in state. The other lines in that array are still the shared objects.
  const toogUurchlukh = (baraa: Baraa, too: Too) =>
    baraaTsugluulakh(true, structuredClone(baraa), too, [...baraanuud], setBaraanuud);

  // Carries out what a row asks for: another warehouse, a new count or removal. An unknown action
  // does nothing.
  const tsonkhNeekhUildel: TsonkhNeegch = async (uildel, baraa, nemelt) => {
    if (uildel === 'aguulakhSolikh') bagts.aguulakhSolikh(baraa, nemelt as SongosonAguulakh);
    else if (uildel === 'engiinBaraa') {
      setSongogdsonBaraa(baraa);
      setTsonkh('too');
    } else if (uildel === 'baraaUstgakh') {
      const asuult = `Та захиалганаас "${baraa.baarKodniiNer ?? ''}"-г устгахдаа итгэлтэй байна уу ?`;
      // Removal is a change of the count to 0, through the same path as the count window.
      if (await asuuya('Анхаар', asuult)) toogUurchlukh(baraa, 0);
    }
  };
  // The rows keep their opener while the price is typed.
  const suuliin = useRef(tsonkhNeekhUildel);
  // Renewed at each render, so the callback below keeps its identity yet runs with the present
  // goods. Without this it would go on using the list of the first render.
  suuliin.current = tsonkhNeekhUildel;
  const tsonkhNeekh = useCallback<TsonkhNeegch>((...utguud) => suuliin.current(...utguud), []);

  // The checks run from the question to the kinds of goods, the required fields and the amounts,
  // and the first that fails ends the saving. Nothing is sent here.
  async function khadgalakh() {
    if (!(await asuuya('Та уг үйлдлийг хийхдээ итгэлтэй байна уу ?'))) return;
    // every() is also true for an empty list, so no order window opens without goods.
    if (baraanuud.every(({ turliinKhoch }) => turliinKhoch === 'Khangamjiin_matyerial'))
      return sonorduulgaKharuulakh(ZAKHIALAKH_BOLOMJGUI, 'Дан хангамжийн материалууд байж болохгүй!');
    // Entries keep the order in which they are written, and find() takes the first one not met.
    // With price 0 and an empty name only the price is asked for.
    const dutuu = Object.entries({
      'Худалдах үнэ': tooBolgokh(khudaldakhune) > 0,
      Жин: tooBolgokh(jin) > 0,
      Эзлэхүүн: tooBolgokh(ezlekhuun) > 0,
      'Багцын нэр': ner.trim() !== '',
    }).find(([, buglusun]) => !buglusun);
    if (dutuu) return sonorduulgaKharuulakh('Анхаар', `${dutuu[0]} оруулна уу!`);
    // uneTentsuuEsekh tells the user itself when the amounts differ. If 150.00 is to be taken off
    // but rounding allowed only 149.98, the window stays closed.
    if (bagts.uneTentsuuEsekh()) setTsonkh('zakhialakh');
  }

  async function bagtsZakhialakh(too: number, aguulakhiinKhoch: string) {
    // Stock can be checked only now that the number of bundles is known: 2 pieces in a bundle and
    // 3 bundles need 6, so a stock of 5 refuses the order.
    const shaltgaan = uldegdelKhurekhguiShaltgaan(baraanuud, too);
    if (shaltgaan) return sonorduulgaKharuulakh(ZAKHIALAKH_BOLOMJGUI, shaltgaan);
    tuluvAvya().sonorduulgaKhaakh?.();
    // Later fields replace earlier ones, and the one typed name fills all three name fields. The
    // bundle takes the largest khurgegdekhKhonog of its goods; Math.max needs at least one line,
    // or it would give -Infinity.
    const zakhialga = {
      ...ekhlel,
      ...NEGJUUD,
      baraaniiNer: ner.trim(),
      baarKodniiNer: ner.trim(),
      baarKodniiBoginoNer: ner.trim(),
      jin: tooBolgokh(jin),
      ezlekhuun: tooBolgokh(ezlekhuun),
      khurgegdekhKhonog: Math.max(...baraanuud.map((baraa) => tooBolgokh(baraa.khurgegdekhKhonog))),
    };
    // The old price is sent only if the bundle is sold at another one: goods of 900 sold at 800
    // send 900, sold at 900 they send null.
    const khuuchinUne = tooBolgokh(khudaldakhune) === undsenDun ? null : undsenDun;
    const khariu = await bagtsZakhialya(
      bagts.zakhialgaBeldekh(zakhialga, khuuchinUne, too, aguulakhiinKhoch),
    );
    // After a failed order the order window stays open, with the goods and the price unchanged.
    if (amjilttaiEsekh(khariu)) setTsonkh('urDun');
  }

  // The edit screen replaces the main one within the same component, so typed values survive the
  // switch. Hooks must stay above this return, or their number would differ between renders.
  if (delgets === 'zasakh')
    return (
      <View style={styles.khuudas}>
        <TolgoiEngiin
          khuudasniiNer="Багцын мэдээлэл засах"
          onPressRight={() => setDelgets('undsen')}
          baruunZurag={() => <AntDesign name="close-circle" size={26} color={UNGU.textBudeg} />}
          baruunZuragNer="Хаах"
        />
        <View style={styles.talbaruud}>
          <UtgaOruulakhText
            talbar={{ ner: 'Багцын нэр', turul: 'Text', utga: ner, zaavalBuglukhEsekh: true }}
            utgaUgukh={(_, text) => setNer(text)}
          />
          <UtgaOruulakhText
            talbar={{ ner: 'Жин', turul: 'Too', formatgui: true, utga: jin, zaavalBuglukhEsekh: true }}
            utgaUgukh={(_, text) => khemjeeBichikh('jin', text)}
            kharuulakhTemdegt="гр"
          />
          <UtgaOruulakhText
            talbar={{
              ner: 'Эзлэхүүн',
              turul: 'Too',
              formatgui: true,
              utga: ezlekhuun,
              zaavalBuglukhEsekh: true,
            }}
            utgaUgukh={(_, text) => khemjeeBichikh('ezlekhuun', text)}
            kharuulakhTemdegt="cm3"
          />
        </View>
        <AvakhAguulakhaasGargakhEsekhSongolt bagts={bagts} />
      </View>
    );

  // Category and group come from the starting data and can't be edited here, while weight and
  // volume are the current texts.
  const { baraaniiAngilliinKhoch, baraaniiBulgiinKhoch } = ekhlel;
  return (
    <>
      <BagtsiinKhuudas
        tolgoi={<TolgoiEngiin khuudasniiNer="Бараа багцлах" onPressLeft={butsya} />}
        bagts={bagts}
        songogdsonBagts={{ baraaniiAngilliinKhoch, baraaniiBulgiinKhoch, jin, ezlekhuun }}
        ajillakhGorim="kheviin"
        muriinGorim="kheviin"
        medeelelZasakh={{ ner: 'Багцын мэдээлэл засах', darakh: () => setDelgets('zasakh') }}
        tsonkhNeekh={tsonkhNeekh}
        tovchnuud={<Tovch tovchniiNer="Хадгалах" tovchDarakh={khadgalakh} style={{ flex: 1 }} />}
      />
      <TooOruulakhTsonkh
        dialogKharuulakh={tsonkh === 'too'}
        setdialogKharuulakh={() => setTsonkh(null)}
        tooUurchlukhTurul="baraaniiJagsaalt"
        songogdsonBaraa={songogdsonBaraa}
        setsongogdsonBaraa={setSongogdsonBaraa}
        ajillakhGorim={gorimAvya(params.ajillakhGorim)}
        nemeltMedeelel={{
          uurchlultteiBaraanuud: baraanuud,
          // Its line has lost the picture and the spread price.
          setuurchlultteiBaraanuud: () => {},
          khadgalakhFunc: toogUurchlukh,
        }}
      />
      {tsonkh === 'zakhialakh' && (
        <BagtsZakhialakhTsonkh
          garchig={ekhlel.baarKodniiNer}
          utgatai={ekhlel.khuleenAvakhAguulakhiinKhoch}
          khaakh={() => setTsonkh(null)}
          uildel={bagtsZakhialakh}
        />
      )}
      <KhadgalaltiinUrDunTsonkhniiAjillagaa
        showKhUrDunTsonkh={tsonkh === 'urDun'}
        setShowKhUrDunTsonkh={() => setTsonkh(null)}
        garchig="Амжилттай"
        burtgelDuussan={() => sergeejButsakh(APPZAM.UILDLUUD.BagtsiinJagsaalt)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsagaan },
  talbaruud: { padding: ZAI.x3 },
});
