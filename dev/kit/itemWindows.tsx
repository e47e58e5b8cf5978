/*
 * Opens the goods windows for packages, expiry bands and quantity outside their usual screen, with
 * practice data that fits a chosen scene. A button press logs in with the scene's role, sets the
 * shared app state, loads the goods and takes the first line that passes the scene's test. That
 * line goes into React state, which the windows share along with the collected goods. From there
 * the windows pass control to each other through setters: the package and band windows can open
 * the allocation window, which can lead back to one of them.
 */
import { useEffect, useState } from 'react';
import { baraaTsugluulakh } from '#/goods_model/baraaTsugluulakh';
import { ajillakhBulegTokhiruulya } from '#/goods_model/barimtiinTurul';
import { baraaniiButetsTodorkhoilokhFunc } from '#/goods_model/butets';
import type { Baraa, BaraaniiMushgult, Savlagaa } from '#/goods_model/turul';
import { DuusakhKhugatsaaTsonkhniiAjillagaa } from '#/goods_rows/duusakhKhugatsaaTsonkh';
import { DuusakhOgnooKhuvaarilakhTsonkh } from '#/goods_rows/khuvaarilakhTsonkh';
import type { KhuvaarilakhMur } from '#/goods_rows/khuvaarilakhTsonkh/durem';
import { SavBaglaaniiTsonkhniiAjillagaa } from '#/goods_rows/savBaglaaTsonkh';
import { axios_post_kholbolt_promise, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TooOruulakhTsonkh } from '#/khuudas/danKhuudas/uildluud/baraa/tooOruulakhTsonkh';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { customerRow, customers } from '../../practice/data/customers';
import { logIn } from '../logIn';
import { Specimen } from './specimen';

/**
 * A single value of this type is held as the open window, so two of these three can't be shown
 * together. The allocation window has its own flag and isn't part of this type.
 */
type Window = 'packages' | 'bands' | 'quantity';

/**
 * Role and operation set up the session before the goods are loaded, while goods is run against
 * the finished lines afterwards. Its result is only tested for truth, which is why it may return
 * unknown.
 */
interface Scene {
  role: Buleg;
  operation: keyof typeof tsesniiKhoch;
  window: Window;
  /** Which goods the window is shown for. */
  goods: (line: Baraa) => unknown;
  /**
   * When set, the band window gets a payment type marked as chosen; otherwise it gets null.
   */
  credit?: boolean;
}

/**
 * Both 1 and 2 count as recommended; any other value, or none, does not.
 */
const recommended = ({ sanalBolgokhEsekh }: Baraa) => sanalBolgokhEsekh === 1 || sanalBolgokhEsekh === 2;
/**
 * The literal types from "as const" let the spread fit Scene's role and operation; plain strings
 * would widen and be refused.
 */
const order = { role: 'KhudaldaaniiTuluulugch', operation: 'ZAKHIALGA_AVAKH' } as const;
const vanSale = { role: 'AmbaariinTugeegch', operation: 'BORLUULALT_KHIIKH_AMTUG' } as const;

/**
 * The keys serve as button captions and as React keys, so each scene needs its own name.
 */
const SCENES: Record<string, Scene> = {
  'Order: packages': {
    ...order,
    window: 'packages',
    // Index 1 asks for a second package, so a line with a single package is passed over.
    goods: (line) => line.savlagaanuud?.[1] && !recommended(line),
  },
  'Order: packages, recommended': {
    ...order,
    window: 'packages',
    // One package is enough here, unlike the scene above.
    goods: (line) => line.savlagaanuud && recommended(line),
  },
  'Order: bands': { ...order, window: 'bands', goods: (line) => line.mushgultuud?.[1] && !recommended(line) },
  'Order: bands on credit': {
    ...order,
    window: 'bands',
    goods: (line) => line.mushgultuud?.[1] && line.mkhBelenEsekh,
    credit: true,
  },
  'Order: quantity': {
    ...order,
    window: 'quantity',
    // This tests for a missing list: an empty array is truthy, so a line with one would not match.
    goods: (line) => !line.savlagaanuud && !recommended(line),
  },
  'Order: quantity, recommended': { ...order, window: 'quantity', goods: recommended },
  'Van sale: boxes by date': {
    ...vanSale,
    window: 'packages',
    // Accepts every type that begins with this text, and a line without a type simply fails the
    // test.
    goods: (line) => line.fex_baraaniiTurul?.startsWith('baraa_duusakhOgnoo_savBaglaa'),
  },
  'Van sale: boxes by serial': {
    ...vanSale,
    window: 'packages',
    goods: (line) => line.fex_baraaniiTurul === 'baraa_savBaglaaTsuvraltai',
  },
  'Van sale: bands': {
    ...vanSale,
    window: 'bands',
    // Excluding lines with packages leaves goods that have bands alone, with at least two of them.
    goods: (line) => line.mushgultuud?.[1] && !line.savlagaanuud,
  },
  'Direct sale of a storekeeper: bands': {
    role: 'AguulakhiinNyarav',
    operation: 'SHUUD_BORLUULALT',
    window: 'bands',
    goods: (line) => line.mushgultuud?.[1],
  },
};

/** The first goods of the practice server that a scene asks for. */
async function goodsFor({ role, operation, goods }: Scene): Promise<Baraa> {
  // Awaited first, so the state below is set and the goods are requested only once the login has
  // finished.
  await logIn(role);
  const [customer] = customers;
  // The customer's own coordinates are passed as the position, so the visit takes place exactly
  // where the customer is.
  tuluvUgukh({
    songogdsonTsesniiNer: tsesniiKhoch[operation],
    zochilsonKhariltsagch: customerRow(customer!, customer!.latitude, customer!.longitude),
  });
  // Takes no arguments, so it can't be told the scene directly; it is called after the role and
  // operation are set.
  ajillakhBulegTokhiruulya();
  // One request covers page 0 with up to 5000 rows; goods beyond that are not searched.
  const lines = (await axios_post_kholbolt_promise(KHOLBOKHZAM.JAGSAALT.BARAA.Undsen, {
    khuudasniiDugaar: 0,
    khuudasniiKhemjee: 5000,
    uneAvakhEsekh: true,
  })) as Baraa[];
  // The result is ignored, so whatever the scene tests rely on has to be written onto the line
  // itself. The loop finishes before the search, and the lines are handled one at a time.
  for (const line of lines) await baraaniiButetsTodorkhoilokhFunc(line, false, false);
  return lines.find(goods)!;
}

/** A small goods screen: the windows with everything they need around them. */
export default function ItemWindows() {
  const [scene, setScene] = useState<Scene | null>(null);
  const [shown, setShown] = useState<Window | null>(null);
  const [line, setLine] = useState<Baraa | null>(null);
  const [collected, setCollected] = useState<Baraa[]>([]);
  // The collected goods as they were when the scene opened. If a line had 3 then and 5 now, this
  // list still says 3.
  const [before, setBefore] = useState<Baraa[]>([]);
  const [savlagaa, setSavlagaa] = useState<Savlagaa | null>(null);
  // Decides where the allocation window's uurDialogUdirdakh leads: a chosen band points it at the
  // band window, null at the package window.
  const [mushgult, setMushgult] = useState<BaraaniiMushgult | null>(null);
  const [dates, setDates] = useState<KhuvaarilakhMur[] | null>(null);
  const [allocating, setAllocating] = useState(false);
  const [message, setMessage] = useState('');
  // Routes the app's notices into the text above the buttons. The state setter keeps its identity
  // between renders, so registering once on mount is enough.
  useEffect(() => {
    tuluvUgukh({ sonorduulgaKharuulakh: (title, text) => setMessage(`${title}: ${text}`) });
  }, []);

  // The goods are awaited before any state changes, so the window doesn't open with the previous
  // line, and a failed load leaves the screen as it was.
  async function open(next: Scene) {
    const goods = await goodsFor(next);
    setScene(next);
    setLine(structuredClone(goods));
    // A deep copy, because a shallow one would share its line objects with the collected list and
    // change along with them.
    setBefore(structuredClone(collected));
    setShown(next.window);
  }
  // Builds an on/off setter for one window: show('bands')(true) opens the bands, and
  // show('bands')(false) sets null, which closes whichever of the three is shown.
  const show = (window: Window) => (on: boolean) => setShown(on ? window : null);
  // The props that the package and band windows have in common, so that both work on the same
  // line, collected goods and allocation state.
  const owner = {
    songogdsonBaraa: line,
    setSongogdsonBaraa: setLine,
    tsugluulsanBaraa: collected,
    setTsugluulsanBaraa: setCollected,
    tsugluulsanBaraa_Umnukh: before,
    setdialogKharuulakh_duusakhOgnooKhuvaarilakh: setAllocating,
    setkharuulakhDuusakhOgnoonuud: setDates,
    sanalBolgokhiinShaltgaanKhadgalakh: () => {},
  };

  return (
    <Specimen name="SavBaglaaniiTsonkhniiAjillagaa, DuusakhKhugatsaaTsonkhniiAjillagaa, TooOruulakhTsonkh">
      {collected.map(({ baarKodniiKhoch, baarKodniiNer, too }) => (
        <WEMText key={baarKodniiKhoch} text={`${baarKodniiNer}: ${too}`} usgiinKhemjee={14} />
      ))}
      <WEMText text={message} usgiinKhemjee={14} />
      {Object.entries(SCENES).map(([name, each]) => (
        <Tovch key={name} tovchniiNer={name} tovchDarakh={() => open(each)} />
      ))}
      <SavBaglaaniiTsonkhniiAjillagaa
        {...owner}
        showSavBaglaa={shown === 'packages'}
        setShowSavBaglaa={show('packages')}
        setsongogdsonSavlagaa={setSavlagaa}
      />
      <DuusakhKhugatsaaTsonkhniiAjillagaa
        {...owner}
        showDuusakhKhugatsaa={shown === 'bands'}
        setShowDuusakhKhugatsaa={show('bands')}
        setsongogdsonMushgult={setMushgult}
        tulburiinKhelber={scene?.credit ? [{ ner: 'Зээл', songogdson: true }] : null}
        DKH_SB_shuudBor_duudya={(_, goods, band) =>
          setMessage(`${goods.baarKodniiNer}: ${band.ekhlekhKhugatsaa} - ${band.duusakhKhugatsaa}`)
        }
      />
      <TooOruulakhTsonkh
        dialogKharuulakh={shown === 'quantity'}
        setdialogKharuulakh={show('quantity')}
        tooUurchlukhTurul="baraaniiJagsaalt"
        songogdsonBaraa={line}
        setsongogdsonBaraa={setLine}
        nemeltMedeelel={{
          uurchlultteiBaraanuud: collected,
          setuurchlultteiBaraanuud: setCollected,
          // Works from the newest list inside the updater, so a save made from an older render
          // doesn't drop lines collected since.
          khadgalakhFunc: (goods, too) =>
            setCollected((newest) => {
              let next = newest;
              // Gets a copy of the list, so adding or removing entries doesn't alter the array
              // held in state.
              baraaTsugluulakh(true, goods, too, [...newest], (list) => {
                next = list;
              });
              // Only a list handed to the callback before baraaTsugluulakh returns ends up here.
              // If the callback isn't called, the same array goes back and React sees no change.
              return next;
            }),
          uurchlultteiBaraanuudDelgerengui: before,
        }}
      />
      <DuusakhOgnooKhuvaarilakhTsonkh
        dialogKharuulakh={allocating}
        setdialogKharuulakh={setAllocating}
        uurDialogUdirdakh={show(mushgult ? 'bands' : 'packages')}
        ajillakhBuleg="AmbaariinTugeegch_tugeekh"
        songogdsonBaraa={line}
        songogdsonSavlagaa={savlagaa}
        songogdsonMushgult={mushgult}
        kharuulakhDuusakhOgnoonuud={dates}
        setkharuulakhDuusakhOgnoonuud={setDates}
        uildel={() => setAllocating(false)}
      />
    </Specimen>
  );
}
