/*
 * Opens the goods breakdown screen for a chosen document type and a chosen kind of goods, then
 * lists the quantities that come back. A press on a kind logs in with a fitting role, finds
 * stocked goods of that kind, builds or reuses a line and navigates with it. The opened screen
 * reports through the callbacks in its parameters, which write to the lines state. A switch picks
 * between two routes that take mostly the same parameters. A line already held is passed in again,
 * so a second visit continues from the first.
 */
import { useEffect, useRef, useState } from 'react';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import { barimtiinTalbaruudAvya } from '#/goods_model/barimtiinTalbaruud';
import type { BarimtiinZadargaaParams } from '#/goods_model/khuudasNeekh';
import type { Baraa, BaraaniiTurul, Savlagaa, Shaltgaan, TuruliinKhoch } from '#/goods_model/turul';
import { Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import type { AsuudagZadargaaParams } from '#/khuudas/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsenKhuuchin';
import { APPZAM } from '#/server_client/appzam';
import { butsakh, neekh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { tuluvUgukh } from '#/server_client/tuluv';
import { type Goods, goods } from '../../practice/data/goods';
import { lineOf } from '../../practice/data/sampleDocuments';
import { holdingsOf, piecesIn } from '../../practice/data/stock';
import { logIn } from '../logIn';
import { Specimen } from './specimen';

/** It has no route in the app. */
export const ASKING_BREAKDOWN = 'askingBreakdown';
/**
 * The stock count, the new line and the document parameters all use this one warehouse, so the
 * quantity asked for matches the stock it was measured against.
 */
const WAREHOUSE = 'Төв агуулах';

/**
 * Each name is the button label, the React key and the turuliinKhoch sent to the screen. It also
 * decides the login role, through its beginning.
 */
const DOCUMENTS: TuruliinKhoch[] = [
  'ZakhialgiinBorluulaltiinToo',
  'ShuudBorluulaltiinToo',
  'ShiljiltKhudulguunGargakh',
  'ShiljiltKhudulguunAvakh',
  'TugeegcheesAguulakh',
  'TugeegchiinAguulakhiinToo',
  'ShiljuuljUgukh',
  'ShiljuuljAvakh',
  'BagtsBaraaBeldekhToo',
  'BagtsZadlakhKhuselt',
  'OronNutgiinKhurgeltGargakh',
];

/**
 * Maps each kind to the test that finds a sample for it in the practice goods. The entry order is
 * the order of the buttons, and a kind without an entry gets no button.
 */
const KINDS: Partial<Record<BaraaniiTurul, (each: Goods) => boolean>> = {
  baraa_savBaglaa: (g) => g.tracking === 'none' && g.boxes === 'stocked',
  // A kind without packages needs an empty packages list, while the package kinds look at the
  // boxes value instead. Banded goods are kept out of the expiry kinds, so they are never picked
  // as a sample for one.
  baraa_duusakhOgnoo: (g) => g.tracking === 'expiry' && g.packages.length === 0 && !g.banded,
  baraa_tsuvral: (g) => g.tracking === 'serial' && g.packages.length === 0,
  baraa_duusakhOgnoo_savBaglaa: (g) => g.tracking === 'expiry' && g.boxes === 'stocked' && !g.banded,
  baraa_tsuvral_savBaglaa: (g) => g.tracking === 'serial' && g.boxes === 'stocked',
  baraa_savBaglaaTsuvraltai: (g) => g.tracking === 'none' && g.boxes === 'serial',
  baraa_duusakhOgnoo_savBaglaaTsuvraltai: (g) => g.tracking === 'expiry' && g.boxes === 'serial' && !g.banded,
  baraa_tsuvral_savBaglaaTsuvraltai: (g) => g.tracking === 'serial' && g.boxes === 'serial',
};

/** Breaks down a line of any document as its processing does. */
export default function DocumentLines() {
  const [document, setDocument] = useState<TuruliinKhoch>('ZakhialgiinBorluulaltiinToo');
  const [asking, setAsking] = useState(false);
  const [message, setMessage] = useState('');
  const [lines, setLines] = useState<Baraa[]>([]);
  // Refreshed on every render so that breakDown, which waits for the login, reads the lines as
  // they are after the wait and not as they were when the button was pressed.
  const current = useRef(lines);
  current.current = lines;
  // Runs once per mount. The handler uses only a state setter, which stays the same between
  // renders, so it does not go stale.
  useEffect(() => {
    tuluvUgukh({ sonorduulgaKharuulakh: (title, text) => setMessage(`${title}: ${text}`) });
  }, []);

  // The name of the line field that holds the quantity for this document. The list at the bottom
  // indexes lines with it, so choosing another document changes which field is shown for lines
  // already there.
  const { shiidsen } = barimtiinTalbaruudAvya(document);
  // Receives reasons from the opened screen. The mode tells what they belong to: with
  // baraaniiShaltgaan they go on the line itself, otherwise on its packages.
  const shaltgaanKhadgalakh: BarimtiinZadargaaParams['shaltgaanKhadgalakh'] = (line, reasons, mode) => {
    // Each package takes the reasons of the first entry that matches it. A package without a match
    // ends up with undefined, even if it had reasons before, and a line without packages keeps
    // undefined.
    const packages = line.savlagaanuud?.map((each) => ({
      ...each,
      shaltgaanuud: (reasons as Savlagaa[]).find((s) => findIndexNukhtsul_savBaglaa(s, each))?.shaltgaanuud,
    }));
    // Replaces the whole list, so after reasons are saved it holds just this line.
    setLines([
      mode === 'baraaniiShaltgaan'
        ? { ...line, shaltgaanuud: reasons as Shaltgaan[] }
        : { ...line, savlagaanuud: packages },
    ]);
    butsakh();
  };

  async function breakDown(kind: BaraaniiTurul, are: (each: Goods) => boolean) {
    // ShiljuuljUgukh and ShiljuuljAvakh log in as Tugeegch. ShiljiltKhudulguunGargakh does not
    // match the prefix and, like the rest, logs in as AguulakhiinNyarav.
    await logIn(document.startsWith('Shiljuulj') ? 'Tugeegch' : 'AguulakhiinNyarav');
    const held = (g: Goods) => piecesIn(holdingsOf(g.barcode, [WAREHOUSE]));
    // Prefers goods with at least 30 pieces, then accepts any stock above zero. The practice data
    // must hold at least one stocked item for each kind, because the result is used without a
    // check.
    const each = goods.find((g) => are(g) && held(g) >= 30) ?? goods.find((g) => are(g) && held(g) > 0)!;
    const old = current.current.find(({ baarKodniiKhoch }) => baarKodniiKhoch === each.barcode);
    // A line already held for this barcode is used again with its changes. A new one asks for 30
    // pieces at most: 45 in stock give 30, and 12 give 12.
    const line = old ?? (lineOf(each, WAREHOUSE, Math.min(30, held(each))) as Baraa);
    const params = {
      sergeekh: new Date(),
      ajillakhGorim: kind,
      damjuulakhUtga: {
        songogdsonBaraa: line,
        barimt: { barimtiinTurul: null, aguulakhiinKhoch: WAREHOUSE },
      },
      setuurchlultteiBaraanuud: setLines,
      shaltgaanKhadgalakh,
      turuliinKhoch: document,
    };
    // This route gets the line as the only entry of its list, with index 0 pointing at it.
    if (!asking)
      return neekh(APPZAM.UILDLUUD.BaraaniiZadargaa_undsen, {
        ...params,
        etsegIndex: 0,
        uurchlultteiBaraanuud: [line],
      });
    // This route gets the line separately, next to the list of changed lines, which may be empty
    // on a first visit. It therefore also needs a test to find the line in that list.
    utgaarIrsenZamiigNeekh(ASKING_BREAKDOWN, {
      ...params,
      uurchlultteiBaraanuud: current.current,
      etsegJagsaalt: line,
      // Compares barcodes alone, the same rule by which breakDown finds an earlier line.
      findIndexNukhtsul: (a: Baraa, b: Baraa) => a.baarKodniiKhoch === b.baarKodniiKhoch,
    } satisfies AsuudagZadargaaParams);
  }

  return (
    <>
      <WEMText text={message} />
      <Specimen name="BaraaniiZadargaa_undsen">
        {DOCUMENTS.map((name) => (
          <Tovch
            key={name}
            tovchniiNer={name === document ? `✓ ${name}` : name}
            tovchDarakh={() => setDocument(name)}
            style={{ paddingVertical: 3 }}
          />
        ))}
        <Tovch
          tovchniiNer={`${asking ? '✓ ' : ''}asks for its balances itself`}
          tovchDarakh={() => setAsking(!asking)}
        />
        {Object.entries(KINDS).map(([kind, are]) => (
          <Tovch
            key={kind}
            tovchniiNer={kind.replaceAll('_', ' ')}
            tovchDarakh={() => breakDown(kind as BaraaniiTurul, are)}
            style={{ paddingVertical: 3 }}
          />
        ))}
      </Specimen>
      <WEMText text={lines.map((line) => `${line.baarKodniiKhoch}: ${line[shiidsen]}`).join('\n')} />
    </>
  );
}
