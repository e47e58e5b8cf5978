/*
 * Shows one waiting document page by page and carries the user's decision on it through. The
 * document is read once from the shared state at mount; useMurnuud then holds its lines and takes
 * the edits to them, while changed unit prices are kept apart in unenuud until approval. Approving
 * goes in a fixed order: the lines must be loaded, the user confirms, batlakhBolomjguiShaltgaan
 * looks for an obstacle, an online order asks for its deliverer, and then khadgalakh saves.
 * Approving, sending back, taking over and deleting run under the same SHIIDVER key.
 */
import Feather from '@expo/vector-icons/Feather';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UurchilsunUne } from '#/goods_model/adilkhan';
import { baraaKhaikh } from '#/goods_model/baraaKhaikh';
import { jagsaaltiinTalbaruudAvya } from '#/goods_model/barimtiinTalbaruud';
import { baraandShaltgaanSongokhBeldets } from '#/goods_model/khuudasNeekh';
import { tooBolgokh, tooNiilber } from '#/goods_model/too';
import type { Baraa } from '#/goods_model/turul';
import type { ShiidverlekhUildel } from '#/goods_rows/barimtiinMur/shiidverlekh';
import type { KhevlekhMedeelel } from '#/khevlekh/turul';
import {
  EngiinKhailt_gadnaastate,
  IkhBieScrollFlashJagsaalt,
  TolgoiEngiin,
  Tovch,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinScroll } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { useZurguud } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { ShaltgaanBichikhTsonkh } from '#/khuudas/bureldekhuunKheseg/shaltgaanBichikhTsonkh';
import { UneSolikhTsonkh } from '#/khuudas/bureldekhuunKheseg/uneSolikhTsonkh';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { asuuya } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { TooOruulakhTsonkh } from '../../baraa/tooOruulakhTsonkh';
import { KhadgalaltiinUrDunTsonkhniiAjillagaa } from '../khadgalaltiinUrDunTsonkh';
import {
  type ButsaaltiinShaltgaan,
  butsaaltiinBaraaniiShaltgaanAvya,
  khudulguunGargakhKhuselt_Ustgakh,
} from './achaallakh';
import { uneUurchlukh } from './biye';
import { butsaaltiinKhevlekhMedeelelAvya } from './butsaaltKhevlekh';
import {
  batlakhBolomjguiShaltgaan,
  KHUUDASNII_MUR,
  murniiTulkhuur,
  type Tatgalzal,
  tooOruulakh,
} from './durem';
import {
  bolovsruulakhUtgaEsekh,
  type DelgerenguiDamjuulakhUtga,
  KHOCHUUD,
  savlagaagaarMurteiEsekh,
} from './khochuud';
import { Khuudaslalt } from './khuudaslalt';
import { Mur, type MuriinUildluud, TSONKHNII_MUR } from './mur';
import { OnlineZakhialgiinTugeegchMedeelel, TUGEEGCHGUI } from './onlineTugeegch';
import { batlaya, dakhinShalguulya, oronNutgiinKhurgeltAvya } from './shiidver';
import { Tovchlol } from './tovchlol';
import { useMurnuud } from './useMurnuud';

/**
 * Merged into the navigation's own parameter map. The route takes no parameters, because the
 * document comes through the shared state declared below.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/burtgel/zakhialgiinDelgerengui': undefined;
  }
}
/**
 * Types the value this route receives through the shared state; damjuulsanUtgaAvya still checks it
 * at run time, since a type proves nothing about what was really left there.
 */
declare module '#/server_client/tuluv' {
  interface DamjuulakhUtguud {
    '/danKhuudas/uildluud/burtgel/zakhialgiinDelgerengui': DelgerenguiDamjuulakhUtga;
  }
}

const { ShiidverlekhBarimtuud, ZakhialgiinDelgerengui: ENE_KHUUDAS } = APPZAM.UILDLUUD;
/** One decision at a time. */
const SHIIDVER = 'barimtShiidverlekh';

/** The opener leaves the document in a place that other screens use too. */
function damjuulsanUtgaAvya(): DelgerenguiDamjuulakhUtga {
  const utga = tuluvAvya().zakhialgiinDelgerengui_damjuulakhUtga;
  // The check also narrows the type: KHOCHUUD is indexed by turuliinKhoch during the first render,
  // so a document of a kind that has no entry there must stop here.
  if (!utga || !bolovsruulakhUtgaEsekh(utga)) throw new Error('Шийдвэрлэх баримт дамжуулаагүй байна');
  return utga;
}

/** One waiting document: its lines are checked and changed, then it is approved, sent back or taken over. */
export default function ZakhialgiinDelgerengui() {
  // The function itself is handed to useState, so it runs at mount and not on each render. Another
  // screen may overwrite the shared place later without changing the document that is open here,
  // and there is no setter because it stays the same until the screen closes.
  const [{ khargalzakhMedeelel: barimt, turuliinKhoch: khoch, garchig, butsakhKhuudas }] =
    useState(damjuulsanUtgaAvya);
  const { butsaakhEsekh, baruunTovch } = KHOCHUUD[khoch];
  // These are field names, not quantities: which field of a line holds the planned number and
  // which the decided one depends on the kind of document, so lines are read as baraa[tuluvlusun]
  // and baraa[shiidsen].
  const { tuluvlusun, shiidsen } = jagsaaltiinTalbaruudAvya(khoch);
  const buleg = tuluvAvya().khandakhErkh?.buleg;

  const murnuud = useMurnuud(khoch, barimt);
  const { baraanuud } = murnuud;
  const [shaltgaanuud, setShaltgaanuud] = useState<ButsaaltiinShaltgaan[]>([]);
  // New unit prices stay out of the lines, which keep their old negjUne. The printed return needs
  // both, as it works out its total from the difference.
  const [unenuud, setUnenuud] = useState<UurchilsunUne[]>([]);
  const [khaikhUtga, setKhaikhUtga] = useState('');
  /** The search box keeps what is typed in it: a new one is empty. */
  const [khailtiinDugaar, setKhailtiinDugaar] = useState(0);
  const [khuudas, setKhuudas] = useState(0);
  // One value for all four windows, so two of them can't be open at the same time.
  const [tsonkh, setTsonkh] = useState<'too' | 'une' | 'butsaakh' | 'tugeegch' | null>(null);
  const [songogdsonBaraa, setSongogdsonBaraa] = useState<Baraa | null>(null);
  const [butsaakhShaltgaan, setButsaakhShaltgaan] = useState('');
  const [tugeegch, setTugeegch] = useState(TUGEEGCHGUI);
  const [khevlekhMedeelel, setKhevlekhMedeelel] = useState<KhevlekhMedeelel | null>(null);
  const [urDun, setUrDun] = useState<{ ankhaaruulga: string | null } | null>(null);
  /** Printing hides the result and shows it again: the document is decided, and only closing it leads away. */
  const [urDunTsonkh, setUrDunTsonkh] = useState(false);

  const zurguud = useZurguud(false);
  const jagsaalt = useRef<JagsaaltiinScroll<Baraa>>(null);
  /** The row that comes into view once its page is shown. */
  const [kharuulakhMur, setKharuulakhMur] = useState<{ mur: number } | null>(null);

  // Runs once, which is enough because khoch and barimt don't change while the screen is mounted.
  // The list stays empty for other kinds of document and other user groups.
  useEffect(() => {
    if (khoch === 'Butsaalt' && buleg === 'BorluulaltiinManager')
      butsaaltiinBaraaniiShaltgaanAvya(barimt).then(setShaltgaanuud);
  }, []);
  // Scrolling waits for the render that shows the right page, since the row may not be in the list
  // before that. The state is a new object each time, so a second refusal over the same row
  // scrolls again. It aims one row higher, which leaves the line before it in view: row 5 scrolls
  // to 4, and row 0 stays at 0.
  useEffect(() => {
    if (kharuulakhMur)
      jagsaalt.current?.scrollToIndex({ index: Math.max(kharuulakhMur.mur - 1, 0), animated: true });
  }, [kharuulakhMur]);

  // An empty butsakhKhuudas falls back to the list of waiting documents as well, which is why this
  // is || and not ??.
  const butsya = () => sergeejButsakh(butsakhKhuudas || ShiidverlekhBarimtuud);

  async function garakh() {
    // Prices have to be asked about separately, because they are not part of what murnuud
    // compares.
    if (await uurchlultOrkhikhEsekh(unenuud.length > 0 || murnuud.uurchlugdsunEsekh())) butsya();
  }

  // Typing in the search box comes through here too, with page 0. Otherwise a search made on the
  // third page would cut its results from index 50 on, and five matches would show as none.
  function khuudasSolikh(shine: number) {
    setKhuudas(shine);
    jagsaalt.current?.scrollToOffset({ offset: 0, animated: false });
  }

  // Opens whatever an action on a row asks for. The cases of the switch return on their own; any
  // other action is taken as a kind of breakdown and goes on to one of the two breakdown screens
  // below, with its name passed as ajillakhGorim.
  const tsonkhNeekh = (uildel: ShiidverlekhUildel, baraa: Baraa) => {
    const neekhTsonkh = (ner: 'too' | 'une') => {
      setSongogdsonBaraa(baraa);
      setTsonkh(ner);
    };
    // The stock has lowered the number of bundles, and gave the reason itself.
    if (uildel === 'shaltgaanuud' && khoch === 'BagtsBaraaBeldekhToo') return;
    switch (uildel) {
      case 'khariltsagchiinZakhialgaZasakh':
        return neekh(APPZAM.UILDLUUD.KhariltsagchiinBaraaniiTooKhemjeeUurchlukh, {
          songogdsonBaraa: baraa,
          achiltiinKhoch: khoch === 'ShiljuuljUgukh' ? barimt.khuuchinAchiltiinKhoch : barimt.achiltiinKhoch,
          aguulakhiinKhoch: barimt.aguulakhiinKhoch ?? null,
          khuvaarilakh: (khuvaarilsan) =>
            murnuud.uurchlukh(baraa, (mur) => {
              // Only the changes to the customers' orders are taken from what comes back; the
              // other fields of the line stay as they are here.
              mur.uurchlultuud = khuvaarilsan.uurchlultuud;
            }),
          turuliinKhoch: khoch,
        });
      case 'baraa_engiin':
        return neekhTsonkh('too');
      case 'negjUneUurchlukh':
        return neekhTsonkh('une');
      case 'shaltgaanuud':
        return baraandShaltgaanSongokhBeldets({
          baraa,
          navigation: neekh,
          shaltgaanKhadgalakh: murnuud.shaltgaanSolikh,
          turuliinKhoch: khoch,
        });
    }
    const damjuulakhUtga = { songogdsonBaraa: baraa, barimt, etsegKhuudas: ENE_KHUUDAS };
    // A split request has its own breakdown screen for these two actions, limited to the line's
    // gargakhToo in total.
    if (khoch === 'BagtsZadlakhKhuselt' && (uildel === 'baraa_duusakhOgnoo' || uildel === 'baraa_tsuvral'))
      return neekh(APPZAM.UILDLUUD.BaraaniiZadargaa_busad, {
        sergeekh: new Date(),
        ajillakhGorim: uildel,
        damjuulakhUtga,
        uurchlultteiBaraanuud: baraanuud,
        setuurchlultteiBaraanuud: murnuud.zadalsniigAvakh,
        turuliinKhoch: khoch,
        gorim: 'kheviin',
        khyazgaarlakhNiitToo: baraa.gargakhToo,
      });
    // indexOf compares by reference over the whole list, not the visible page, so baraa has to be
    // the very object held in baraanuud; a copy would give -1.
    neekh(APPZAM.UILDLUUD.BaraaniiZadargaa_undsen, {
      sergeekh: new Date(),
      ajillakhGorim: uildel,
      damjuulakhUtga,
      etsegIndex: baraanuud.indexOf(baraa),
      uurchlultteiBaraanuud: baraanuud,
      setuurchlultteiBaraanuud: murnuud.zadalsniigAvakh,
      shaltgaanKhadgalakh: murnuud.shaltgaanKhadgalakh(baraa),
      turuliinKhoch: khoch,
    });
  };

  // Planned 10, entered 7: 3 are missing, so the reasons are asked for first and the line is not
  // written here. Entering 7 again, when the reasons already add up to 3, writes it directly.
  // Entering 10 leaves nothing missing and also writes directly, and tooOruulakh has then cleared
  // the old reasons.
  function baraandUurchlultOruulakh(baraa: Baraa, too: number) {
    // The new number is set on a copy, so leaving the reasons screen without saving doesn't leave
    // the line with a quantity nobody explained.
    const uurchlugdsun = tooOruulakh(baraa, too, khoch);
    const dutuu = tooBolgokh(baraa[tuluvlusun]) - too;
    const shaltgaantai =
      too === tooBolgokh(baraa[shiidsen]) && tooNiilber(baraa.shaltgaanuud, (each) => each.too) === dutuu;
    if (dutuu === 0 || shaltgaantai) murnuud.uurchlukh(baraa, (mur) => Object.assign(mur, uurchlugdsun));
    else
      baraandShaltgaanSongokhBeldets({
        baraa: uurchlugdsun,
        navigation: neekh,
        shaltgaanKhadgalakh: murnuud.shaltgaanKhadgalakh(baraa),
        butsakhTovchgui: true,
        turuliinKhoch: khoch,
      });
  }

  // The index counts over all lines: 30 opens page 1, the second one, at row 30 % 25 = 5. A
  // refusal without an index concerns the whole document and shows the first row. The page is set
  // directly and not through khuudasSolikh, whose jump to the top would compete with the scroll to
  // the row.
  function msgKharuuljZogsookh({ text, index = 0, turul }: Tatgalzal) {
    sonorduulgaKharuulakh('Батлах боломжгүй', text, turul ?? 'aldaa');
    setKhuudas(Math.floor(index / KHUUDASNII_MUR));
    setKharuulakhMur({ mur: index % KHUUDASNII_MUR });
  }

  async function batlakh() {
    // A list that is still loading or has failed to load could pass the checks with lines absent,
    // so nothing is asked or checked until it is ready.
    if (murnuud.tuluv !== 'beldsen')
      return sonorduulgaKharuulakh(
        'Батлах боломжгүй',
        murnuud.tuluv === 'achaallaj'
          ? 'Бараануудыг уншиж дуусаагүй байна.'
          : 'Бараануудыг уншиж чадсангүй. Доош татаж дахин уншуулна уу!',
        'aldaa',
      );
    if (!(await asuuya('', 'Тухайн баримтыг батлахдаа итгэлтэй байна уу?'))) return;
    // The search has to be emptied before a refusal points at a line, because its index is that of
    // the unfiltered list. The state alone doesn't clear the box, so the new number, used as its
    // key, mounts a fresh one.
    setKhaikhUtga('');
    setKhailtiinDugaar((dugaar) => dugaar + 1);
    tuluvAvya().sonorduulgaKhaakh?.();
    const tatgalzal = batlakhBolomjguiShaltgaan(khoch, barimt, baraanuud, buleg === 'Tugeegch');
    if (tatgalzal) msgKharuuljZogsookh(tatgalzal);
    else if (khoch === 'OnlineZakhialgiinToo') setTsonkh('tugeegch');
    else khadgalakh(tugeegch);
  }

  // The deliverer is an argument and not read from the state, because the deliverer window saves
  // in the same step in which it sets that state, and this render would still see the old value.
  const khadgalakh = (khurgekhTugeegch: typeof tugeegch) =>
    negUdaaKhiiye(SHIIDVER, async () => {
      const ugugdul = {
        barimt,
        baraanuud,
        unenuud,
        beldsenToo: murnuud.beldsenToo ?? 0,
        tugeegch: khurgekhTugeegch,
      };
      // There are three outcomes: 'sergeekh' leaves the screen at once, null shows no result and
      // keeps the document open, and anything else opens the result window.
      const khariu = await batlaya(khoch, ugugdul);
      if (khariu === 'sergeekh') return butsya();
      // The print data is awaited before the result window is opened, so the window has it from
      // the start. It is built from the same ugugdul that was approved, not from lines read anew.
      if (khariu && khoch === 'Butsaalt') setKhevlekhMedeelel(await butsaaltiinKhevlekhMedeelelAvya(ugugdul));
      setUrDun(khariu);
      setUrDunTsonkh(khariu !== null);
    });

  function dakhinShalguulakh() {
    // A reason of spaces alone counts as empty. The window closes only after this check, so the
    // user can go on writing in it.
    const shaltgaan = butsaakhShaltgaan.trim();
    if (!shaltgaan) return sonorduulgaKharuulakh('Анхаар', 'Шалтгаан бичнэ үү!');
    setTsonkh(null);
    negUdaaKhiiye(SHIIDVER, async () => {
      if (await dakhinShalguulya(khoch, barimt, shaltgaan)) sergeejButsakh(ShiidverlekhBarimtuud);
    });
  }

  function oronNutagtKhuvaarilakh() {
    // The two distributor groups take the document over themselves; everyone else goes on to
    // MashiniiJagsaalt with it, and nothing is decided here.
    if (buleg !== 'Tugeegch' && buleg !== 'AmbaariinTugeegch')
      return neekh(APPZAM.UILDLUUD.MashiniiJagsaalt, {
        khargalzakhMedeelel: barimt,
        turuliinKhoch: khoch,
      });
    negUdaaKhiiye(SHIIDVER, async () => {
      if (!(await oronNutgiinKhurgeltAvya(barimt))) return;
      sonorduulgaKharuulakh('Амжилттай', 'Хүлээн авлаа.', 'amjilttai');
      sergeejButsakh(ShiidverlekhBarimtuud);
    });
  }

  async function barimtUstgakhEsekh() {
    if (!(await asuuya('', 'Хөдөлгөөний хүсэлт утсгахдаа итгэлтэй байна уу?'))) return;
    negUdaaKhiiye(SHIIDVER, async () => {
      if (await khudulguunGargakhKhuselt_Ustgakh(barimt)) butsya();
    });
  }

  // 60 lines make 60 / 25 = 2.4, so 3 pages. With one page or none, tomKhuudaslalt is false and
  // neither pager is drawn.
  const khuudasniiToo = Math.ceil(baraanuud.length / KHUUDASNII_MUR);
  const tomKhuudaslalt = khuudasniiToo > 1 && (
    <Khuudaslalt {...{ khuudas, khuudasniiToo }} solikh={khuudasSolikh} />
  );
  // Searches first and cuts the page afterwards: page 1 holds matches 25 to 49. The memo compares
  // baraanuud by reference, so a change to a line shows up here only when the list is a new array.
  const kharuulakhJagsaalt = useMemo(
    () => baraaKhaikh(baraanuud, khaikhUtga).slice(khuudas * KHUUDASNII_MUR, (khuudas + 1) * KHUUDASNII_MUR),
    [baraanuud, khaikhUtga, khuudas],
  );
  // The row renderer below is kept between renders and would hold on to the tsonkhNeekh it was
  // made with, along with the lines of that time. Going through the ref, which is set on each
  // render, a tap reaches the current one.
  const odoogiinTsonkhNeekh = useRef(tsonkhNeekh);
  odoogiinTsonkhNeekh.current = tsonkhNeekh;
  // Made anew only when the reasons or the prices change, so typing a search or turning a page
  // keeps the same renderer. Anything else that rows read from uildluud and that can change must
  // be added to the dependencies or go through a ref, as tsonkhNeekh does.
  const mur = useMemo(() => {
    const uildluud: MuriinUildluud = {
      khoch,
      barimt,
      zurguud,
      shaltgaanuud,
      unenuud,
      tsonkhNeekh: (...args) => odoogiinTsonkhNeekh.current(...args),
    };
    return ({ item: baraa, index }: { item: Baraa; index: number }) => (
      // A tick belongs to its line, not to the place on the page.
      <Mur
        key={khoch === 'TugeegchiinAguulakhiinToo' ? murniiTulkhuur(baraa) : null}
        {...{ baraa, uildluud }}
        dooguur={index >= TSONKHNII_MUR}
      />
    );
  }, [shaltgaanuud, unenuud]);

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer={garchig || 'Захиалгын дэлгэрэнгүй'}
        onPressLeft={garakh}
        {...(khoch === 'ShiljiltKhudulguunGargakh' && {
          onPressRight: barimtUstgakhEsekh,
          baruunZurag: () => <Feather name="trash-2" size={26} color="red" />,
          baruunZuragNer: 'Устгах',
        })}
      />
      <Tovchlol khoch={khoch} barimt={barimt} beldsenToo={murnuud.beldsenToo} />
      <EngiinKhailt_gadnaastate
        key={khailtiinDugaar}
        placeholder="Бараа хайх"
        rxUtga={khaikhUtga}
        setRxUtga={setKhaikhUtga}
        onChangeText={() => khuudasSolikh(0)}
      />
      {tomKhuudaslalt}
      <IkhBieScrollFlashJagsaalt
        jagsaalt={kharuulakhJagsaalt}
        khoosonText="Бараа олдсонгүй"
        scrollRef={jagsaalt}
        jagsaaltDuudajBaina={murnuud.tuluv === 'achaallaj'}
        amjiltguiEsekh={murnuud.tuluv === 'amjiltgui'}
        dakhinAsuukh={murnuud.achaalya}
        guiltAjillakhTutamdFunc={zurguud.khudulsun}
        tugsguldKharuulakhZagvar={() => <View style={styles.tugsgul}>{tomKhuudaslalt}</View>}
        renderItem={mur}
      />
      {(baruunTovch || butsaakhEsekh) && (
        <View style={styles.khul}>
          {butsaakhEsekh && (
            <Tovch
              tovchniiNer="Буцаах"
              tovchDarakh={() => setTsonkh('butsaakh')}
              tovchniiKhevShinj={{ backgroundColor: '#ffe3e3' }}
              nerniiKhevShinj={{ color: UNGU.ulaan }}
              style={styles.butsaakh}
            />
          )}
          {baruunTovch && (
            <Tovch
              tovchniiNer={baruunTovch}
              tovchDarakh={baruunTovch === 'Батлах' ? batlakh : oronNutagtKhuvaarilakh}
              tovchniiKhevShinj={{ backgroundColor: '#dff3e0' }}
              nerniiKhevShinj={{ color: UNGU.todNogoon }}
              style={styles.tovch}
            />
          )}
        </View>
      )}

      <TooOruulakhTsonkh
        dialogKharuulakh={tsonkh === 'too'}
        setdialogKharuulakh={() => setTsonkh(null)}
        tooUurchlukhTurul="shiidverlekhBaraaniiJagsaalt"
        songogdsonBaraa={songogdsonBaraa}
        setsongogdsonBaraa={setSongogdsonBaraa}
        garchig={songogdsonBaraa?.ner ?? songogdsonBaraa?.baarKodniiNer}
        turuliinKhoch={khoch}
        nemeltMedeelel={{
          uurchlultteiBaraanuud: songogdsonBaraa ? [songogdsonBaraa] : [],
          // The window gets a list of just the chosen line, so there is no list to write back; the
          // number comes through khadgalakhFunc instead.
          setuurchlultteiBaraanuud: () => {},
          // The line is there because neekhTsonkh sets it together with opening this window.
          khadgalakhFunc: (_, too) => baraandUurchlultOruulakh(songogdsonBaraa!, too),
        }}
      />
      <UneSolikhTsonkh
        dialogKharuulakh={tsonkh === 'une'}
        setdialogKharuulakh={() => setTsonkh(null)}
        songogdsonBaraa={songogdsonBaraa}
        setsongogdsonBaraa={setSongogdsonBaraa}
        uildel={(une, baraa) => {
          // The new list replaces the old one in the state, which makes the rows render with the
          // new price and makes garakh ask before leaving.
          setUnenuud(uneUurchlukh(unenuud, baraa!, une));
          setTsonkh(null);
        }}
      />
      <ShaltgaanBichikhTsonkh
        kharuulakh_shaltgaanBichikh={tsonkh === 'butsaakh'}
        setkharuulakh_shaltgaanBichikh={() => setTsonkh(null)}
        shaltgaan={butsaakhShaltgaan}
        setshaltgaan={setButsaakhShaltgaan}
        uildel={dakhinShalguulakh}
      />
      <OnlineZakhialgiinTugeegchMedeelel
        dialogKharuulakh={tsonkh === 'tugeegch'}
        setdialogKharuulakh={() => setTsonkh(null)}
        onlineTugeegchiinMedeelel={tugeegch}
        uildel={(ner, utas, mashiniiDugaar) => {
          // The same object goes to the state and to khadgalakh: the state is for the window when
          // it opens again after a failed save, the argument for the save that starts now.
          const khurgekhTugeegch = { ner, utas, mashiniiDugaar };
          setTugeegch(khurgekhTugeegch);
          setTsonkh(null);
          khadgalakh(khurgekhTugeegch);
        }}
      />
      <KhadgalaltiinUrDunTsonkhniiAjillagaa
        showKhUrDunTsonkh={urDunTsonkh}
        setShowKhUrDunTsonkh={setUrDunTsonkh}
        garchig={
          savlagaagaarMurteiEsekh(khoch) || khoch === 'ShiljuuljAvakh' ? 'Амжилттай' : 'Амжилттай баталлаа'
        }
        ankhaaruulga={urDun?.ankhaaruulga}
        khevlekhMedeelel={khevlekhMedeelel}
        burtgelDuussan={() => sergeejButsakh(ShiidverlekhBarimtuud)}
      />
    </View>
  );
}

/**
 * With both buttons shown, the width is shared 1 to 0.6, so sending back gets 0.6 / 1.6 = 37.5 %
 * of it.
 */
const styles = StyleSheet.create({
  tugsgul: { paddingBottom: ZAI.x6 },
  khul: { flexDirection: 'row', boxShadow: '0 -1px 8px rgba(25, 40, 60, 0.12)' },
  tovch: { flex: 1 },
  // Smaller than the approval, which is what most taps are for.
  butsaakh: { flex: 0.6 },
});
