/*
 * Opens the windows in which a quantity of goods is broken down into packages, lots, serials or
 * warehouses, each with practice goods that suit it. A button first logs in the role its operation
 * needs and sets the operation, customer and warehouse in the shared state, then looks for fitting
 * goods and opens the window with them. Windows that get the setter of the lines write what they
 * save into this component, which prints it and hands it to the next window.
 */
import { useEffect, useRef, useState } from 'react';
import { baraaniiTurulAvakh_nariivchlal } from '#/goods_model/baraaniiTurul';
import type { Baraa } from '#/goods_model/turul';
import type { ZadargaaniiGorim } from '#/goods_model/zadargaa/buleg';
import { axios_post_kholbolt_promise, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { APPZAM } from '#/server_client/appzam';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { neekh } from '#/server_client/khudulguun';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { customerRow, customers } from '../../practice/data/customers';
import { type Goods, goods } from '../../practice/data/goods';
import { goodsRow } from '../../practice/data/goodsRow';
import { heldByCustomer, holdingsOf, piecesIn } from '../../practice/data/stock';
import { logIn } from '../logIn';
import { OtherBreakdowns } from './otherBreakdowns';
import { Specimen } from './specimen';

const WAREHOUSE = 'Төв агуулах';
const CUSTOMER = customerRow(customers[0]!, customers[0]!.latitude, customers[0]!.longitude);

/**
 * The operation is given by its key; begin looks up the code that the app works with.
 */
interface Operation {
  role: Buleg;
  operation: keyof typeof tsesniiKhoch;
}
const OPERATIONS: Record<string, Operation> = {
  'Direct sale': { role: 'AguulakhiinNyarav', operation: 'SHUUD_BORLUULALT' },
  'Taking in': { role: 'AguulakhiinNyarav', operation: 'BUSAD_ORLOGO' },
  Return: { role: 'KhudaldaaniiTuluulugch', operation: 'BUTSAALTIIN_KHUSELT' },
};

/** What is broken down, and the goods to show it with. */
const KINDS: Record<string, { kind: ZadargaaniiGorim; goods: (each: Goods) => boolean }> = {
  packages: { kind: 'savBaglaa', goods: (g) => g.tracking === 'none' && g.boxes === 'stocked' },
  lots: { kind: 'duusakhKhugatsaa', goods: (g) => g.tracking === 'expiry' && g.packages.length === 0 },
  serials: { kind: 'baraa_tsuvral', goods: (g) => g.tracking === 'serial' && g.packages.length === 0 },
  'lots with packages': {
    kind: 'duusakhKhugatsaaSavBaglaatai',
    goods: (g) => g.tracking === 'expiry' && g.boxes === 'stocked',
  },
  'serials with packages': {
    kind: 'baraa_tsuvral_savBaglaa',
    goods: (g) => g.tracking === 'serial' && g.boxes === 'stocked',
  },
  'boxes with serials': {
    kind: 'baraa_savBaglaaTsuvraltai',
    goods: (g) => g.tracking === 'none' && g.boxes === 'serial',
  },
  'boxes with serials and dates': {
    kind: 'baraa_duusakhOgnoo_savBaglaaTsuvraltai',
    goods: (g) => g.tracking === 'expiry' && g.boxes === 'serial',
  },
  'boxes with serials, of goods with serials': {
    kind: 'baraa_tsuvral_savBaglaaTsuvraltai',
    goods: (g) => g.tracking === 'serial' && g.boxes === 'serial',
  },
};

/**
 * One article has to serve all of OPERATIONS, so there must be pieces both in the warehouse, for a
 * sale, and with the customer, for a return. Banded goods are left out here; bands picks its own.
 */
const inStock = (each: Goods) =>
  !each.banded &&
  piecesIn(holdingsOf(each.barcode, [WAREHOUSE])) > 0 &&
  piecesIn(heldByCustomer(each, CUSTOMER.Khoch)) > 0;

/**
 * Asks only for pieces in the warehouse and lets banded goods through, which inStock refuses.
 */
const stocked = (each: Goods) => piecesIn(holdingsOf(each.barcode, [WAREHOUSE])) > 0;

/**
 * The two flags come after the spread, so they are 0 whatever goodsRow says.
 */
const lineOf = (each: Goods, codes: string[], spread = false): Baraa => ({
  ...goodsRow(each, codes, spread),
  khyamdraltaiEsekh: 0,
  uramshuulaltaiEsekh: 0,
});

/**
 * Every opener awaits this before it opens its window. It sets operation, customer and warehouse
 * together, so none of them is left over from the button pressed before.
 */
async function begin({ role, operation }: Operation): Promise<void> {
  await logIn(role);
  tuluvUgukh({
    songogdsonTsesniiNer: tsesniiKhoch[operation],
    zochilsonKhariltsagch: CUSTOMER,
    ekhlelMedeelel: { aguulakhiinKhoch: WAREHOUSE },
  });
}

/** Opens every breakdown as the goods list does; what is saved is there when it is opened again. */
export default function Breakdowns() {
  const [operation, setOperation] = useState('Direct sale');
  const [message, setMessage] = useState('');
  const [lines, setLines] = useState<Baraa[]>([]);
  const current = useRef(lines);
  // The openers wait for the login before they read the lines. By then the lines of their own
  // render may be old, while the ref has those of the latest render.
  current.current = lines;
  useEffect(() => {
    tuluvUgukh({ sonorduulgaKharuulakh: (title, text) => setMessage(`${title}: ${text}`) });
  }, []);

  // The window gets the lines saved so far and the setter for them. That is how a breakdown is
  // found again when it is opened a second time. The date is new at each opening.
  const params = (songogdsonBaraa: Baraa) => ({
    sergeekh: new Date(),
    damjuulakhUtga: { songogdsonBaraa, etsegKhuudas: APPZAM.UILDLUUD.BaraaniiJagsaalt },
    uurchlultteiBaraanuud: current.current,
    setuurchlultteiBaraanuud: setLines,
  });
  const breakDown = (line: Baraa, ajillakhGorim: ZadargaaniiGorim) =>
    neekh(APPZAM.UILDLUUD.BaraaniiZadargaa_busad, { ...params(line), ajillakhGorim, gorim: 'kheviin' });

  async function backToWarehouse() {
    await begin({ role: 'Tugeegch', operation: 'KHUDULGUUN_TUGEEGCH_AGUULAKH' });
    // These rows come from the practice server's list for the operation, not from lineOf, and are
    // asked for only once begin has logged the role in.
    const rows = (await axios_post_kholbolt_promise(
      KHOLBOKHZAM.JAGSAALT.BARAA.Undsen_KHUDULGUUN_TUGEEGCH_AGUULAKH,
      { uldegdelKharakhTuluv: 'engiin' },
    )) as Baraa[];
    const kind = (line: Baraa) => baraaniiTurulAvakh_nariivchlal(line).baraaniiTurul;
    // The same function that picks the row also gives the mode of the window, so the two can't
    // disagree. The list must hold at least one row of this kind, as the mark at the end only
    // quiets the type check.
    const line = rows.find((each) => kind(each) === 'baraa_duusakhOgnoo_savBaglaa')!;
    breakDown(line, kind(line));
  }

  async function warehouses() {
    await begin({ role: 'ZakhialgiinBorluulagch', operation: 'ZAKHIALGA_AVAKH' });
    // The goods are checked for stock in the first warehouse only; the other two are just named in
    // the row.
    const line = lineOf(goods.find(inStock)!, [WAREHOUSE, 'Хүйтэн агуулах', 'Дархан агуулах'], true);
    neekh(APPZAM.UILDLUUD.BaraaniiZadargaa_aguulakh, { ...params(line), etsegParams: {} });
  }

  async function bands() {
    await begin({ role: 'KhudaldaaniiTuluulugch', operation: 'ZAKHIALGA_AVAKH' });
    // Needs an article with both bands and stocked boxes. Its window is given the lines but not
    // their setter, so unlike the others it doesn't write to the lines printed below.
    const each = goods.find((g) => g.banded && g.boxes === 'stocked' && stocked(g))!;
    neekh(APPZAM.UILDLUUD.BaraaniiZadargaa_duusakhKhugatsaaSavBaglaatai, {
      damjuulakhUtga: {
        songogdsonBaraa: lineOf(each, [WAREHOUSE]),
        tsugluulsanBaraa: current.current,
        etsegKhuudas: APPZAM.UILDLUUD.BaraaniiJagsaalt,
      },
    });
  }

  return (
    <>
      <WEMText text={message} />
      <Specimen name="BaraaniiZadargaa_busad">
        {Object.keys(OPERATIONS).map((name) => (
          <Tovch
            key={name}
            tovchniiNer={name === operation ? `✓ ${name}` : name}
            tovchDarakh={() => setOperation(name)}
            style={{ paddingVertical: 3 }}
          />
        ))}
        {Object.entries(KINDS).map(([name, { kind, goods: are }]) => (
          <Tovch
            key={name}
            tovchniiNer={name}
            tovchDarakh={async () => {
              await begin(OPERATIONS[operation]!);
              // Takes the first article that fits the kind and is in stock: for `lots` one with
              // expiry dates, without packages or bands, and with pieces in the warehouse and with
              // the customer. Practice goods must keep one such article for each kind, or its
              // button has nothing to open.
              breakDown(lineOf(goods.find((each) => are(each) && inStock(each))!, [WAREHOUSE]), kind);
            }}
            style={{ paddingVertical: 3 }}
          />
        ))}
        <Tovch tovchniiNer="Goods back to the warehouse" tovchDarakh={backToWarehouse} />
      </Specimen>
      <Specimen name="BaraaniiZadargaa_duusakhKhugatsaaSavBaglaatai">
        <Tovch tovchniiNer="Order over bands and packages" tovchDarakh={bands} />
      </Specimen>
      <Specimen name="BaraaniiZadargaa_aguulakh">
        <Tovch tovchniiNer="Order over warehouses" tovchDarakh={warehouses} />
      </Specimen>
      <WEMText text={lines.map(({ baarKodniiKhoch, too }) => `${baarKodniiKhoch}: ${too}`).join('\n')} />
      <OtherBreakdowns />
    </>
  );
}
