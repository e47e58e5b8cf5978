/*
 * Opens the breakdown screens by navigation, some with goods picked from the practice data and
 * some with lines written out here. The first group logs in, finds goods of the wanted kind with
 * enough stock, and gives the opener a save function that puts the result back into the list. The
 * others navigate straight away with their data as route parameters. The list at the bottom prints
 * the saved lines, with a ref giving later callbacks the newest list.
 */
import { useRef, useState } from 'react';
import type { Baraa, Savlagaa } from '#/goods_model/turul';
import { baraaniiKhusnegtenZadargaaBeldye, baraaniiZadargaaBeldye } from '#/goods_model/zadargaaBeldekh';
import { Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { type Goods, goods } from '../../practice/data/goods';
import { goodsRow } from '../../practice/data/goodsRow';
import { holdingsOf, piecesIn } from '../../practice/data/stock';
import { logIn } from '../logIn';
import { Specimen } from './specimen';

/**
 * Used both for the stock check and for building the row, so the goods picked have stock in the
 * same warehouse that the row describes.
 */
const WAREHOUSE = 'Төв агуулах';

/**
 * The names become button captions, and 'packages of stock' is also looked up by name below, so
 * renaming it means changing both places.
 */
const KINDS: Record<string, (each: Goods) => boolean> = {
  'packages of stock': (g) => g.tracking === 'none' && g.boxes === 'stocked' && !g.banded,
  'bands of expiry': (g) => g.banded && g.packages.length === 0,
  'bands over packages': (g) => g.banded && g.boxes === 'stocked',
};

/**
 * Sets the four quantity fields to one count, so nothing differs between ordered and issued until
 * a screen changes it.
 */
const boxes = (count: number) => ({
  zakhialsanToo: count,
  gargakhToo: count,
  gargasanToo: count,
  nuurniiZakhialgiinToo: count,
});
const box: Savlagaa = {
  khoch: 'H12',
  ner: 'Хайрцаг 12ш',
  khairtsganDakhiToo: 12,
  uldegdelKhutlukhEsekh: 1,
  bolomjitUldegdel: 5,
};
/**
 * The 24 pieces of a band equal its 2 boxes of 12, so the band and its packages agree. Changing
 * one number means changing the other.
 */
const band = (from: number, to: number, khuvi: number) => ({
  ekhlekhKhugatsaa: from,
  duusakhKhugatsaa: to,
  khuvi,
  ...boxes(24),
  savlagaanuud: [{ ...box, ...boxes(2) }],
});
/**
 * The two bands meet without a gap or overlap, 0 to 30 and 31 to 99999, and only the first carries
 * a percentage.
 */
const ISSUED: Baraa = {
  baarKodniiKhoch: '2000000100017',
  ner: 'Данх 600Вт, Хөх дэрс',
  negjUne: 23500,
  nuurniiZakhialgiinToo: 30,
  nuurniiUramshuulliinToo: 2,
  savlagaanuud: [{ ...box, ...boxes(2), uurchlugdsunZakhialgiinToo: 1 }],
  mushgultuud: [band(0, 30, 15), band(31, 99999, 0)],
};
/**
 * Replaces the package list, giving a plain box and a loose unit of 1 piece, so the 24 pieces can
 * be split between boxes and singles. The spread is shallow: the bands are the same objects as in
 * ISSUED.
 */
const RETURNED: Baraa = {
  ...ISSUED,
  butsaakhToo: 24,
  savlagaanuud: [box, { khoch: 'Zadgai', ner: 'Задгай', khairtsganDakhiToo: 1 }],
};

/** The breakdowns that no screen of the app opens. */
export function OtherBreakdowns() {
  const [lines, setLines] = useState<Baraa[]>([RETURNED]);
  // Passed to the box-opening screen with its setter, so what was entered is handed over again the
  // next time that screen is opened.
  const [packages, setPackages] = useState<Savlagaa[]>([]);
  // Refreshed on each render. A screen opened earlier keeps the save function of that render, and
  // reading lines directly there would bring back an old list.
  const current = useRef(lines);
  current.current = lines;
  // Keeps one line for each barcode: a saved line replaces the one with the same code and moves to
  // the end. Saving code A into [A, B] gives [B, A].
  const save = (line: Baraa) =>
    setLines([
      ...current.current.filter(({ baarKodniiKhoch }) => baarKodniiKhoch !== line.baarKodniiKhoch),
      line,
    ]);

  // The test chooses the goods and the opener chooses between form and table; both openers share
  // one signature, so the same steps serve either.
  async function open(are: (each: Goods) => boolean, opener: typeof baraaniiZadargaaBeldye) {
    await logIn('KhudaldaaniiTuluulugch');
    tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH });
    // Takes the first goods of the kind with more than 20 pieces in the warehouse; exactly 20 is
    // not enough.
    const each = goods.find((g) => are(g) && piecesIn(holdingsOf(g.barcode, [WAREHOUSE])) > 20)!;
    // The two zero flags come after the spread and so override whatever goodsRow gives, opening
    // the goods without discount or bonus.
    await opener(
      neekh,
      { ...goodsRow(each, [WAREHOUSE]), khyamdraltaiEsekh: 0, uramshuulaltaiEsekh: 0 },
      save,
      current.current,
    );
  }
  // The mode is built by the button, such as "savBaglaa_tooBuuruulakh", and the same issued line
  // serves as both the chosen goods and etsegJagsaalt. The new Date makes the parameters differ on
  // every opening.
  const reduce = (ajillakhGorim: string) =>
    neekh(APPZAM.UILDLUUD.BaraaniiZadargaa_shaltgaantai, {
      sergeekh: new Date(),
      ajillakhGorim,
      damjuulakhUtga: { songogdsonBaraa: ISSUED },
      etsegJagsaalt: ISSUED,
      uurchlultteiBaraanuud: [],
      // Nothing is kept from this screen, so the printed list doesn't change after a reduction.
      shaltgaanKhadgalakh: () => {},
    });

  return (
    <>
      <Specimen name="baraaniiZadargaa">
        <Tovch
          tovchniiNer="Form of packages"
          tovchDarakh={() => open(KINDS['packages of stock']!, baraaniiZadargaaBeldye)}
        />
      </Specimen>
      <Specimen name="BaraaniiKhusnegtenZadargaa">
        {Object.entries(KINDS).map(([name, are]) => (
          <Tovch
            key={name}
            tovchniiNer={`Table: ${name}`}
            tovchDarakh={() => open(are, baraaniiKhusnegtenZadargaaBeldye)}
            style={{ paddingVertical: 3 }}
          />
        ))}
      </Specimen>
      <Specimen name="BaraaniiZadargaa_undsenBaraandaaUtgatai">
        <Tovch
          tovchniiNer="Returned quantity"
          tovchDarakh={() =>
            neekh(APPZAM.UILDLUUD.BaraaniiZadargaa_undsenBaraandaaUtgatai, {
              sergeekh: new Date(),
              damjuulakhUtga: { songogdsonBaraa: RETURNED },
              uurchlultteiBaraanuud: current.current,
              setuurchlultteiBaraanuud: setLines,
            })
          }
        />
      </Specimen>
      <Specimen name="BaraaniiZadargaa_shaltgaantai">
        {['savBaglaa', 'duusakhKhugatsaa', 'duusakhKhugatsaaSavBaglaatai'].map((name) => (
          <Tovch
            key={name}
            tovchniiNer={`Reduce ${name}`}
            tovchDarakh={() => reduce(`${name}_tooBuuruulakh`)}
            style={{ paddingVertical: 3 }}
          />
        ))}
      </Specimen>
      <Specimen name="SavBaglaaZadlajZadgaidShiljuulekh">
        <Tovch
          tovchniiNer="Open boxes of several packages"
          tovchDarakh={() =>
            neekh(APPZAM.UILDLUUD.SavBaglaaZadlajZadgaidShiljuulekh, {
              savlagaanuud: [box, { ...box, khoch: 'H6', ner: 'Хайрцаг 6ш', khairtsganDakhiToo: 6 }],
              zadgainUldegdel: 5,
              zadgaiUgugdul: { khoch: 'Zadgai', ner: 'Задгай', khairtsganDakhiToo: 1 },
              tooTsugluulakh: packages,
              settooTsugluulakh: setPackages,
            })
          }
        />
      </Specimen>
      <WEMText
        text={lines
          .map(({ baarKodniiKhoch, butsaasanToo, too }) => `${baarKodniiKhoch}: ${butsaasanToo ?? too}`)
          .join('\n')}
      />
    </>
  );
}
