/*
 * Moves goods into and out of a master's workshop. Transfers and warehouse issues wait in the
 * lists of waiting() until the master receives them; receiving puts the lines into stock and takes
 * the document off its list. A request for materials is turned into a new issue on the same list,
 * so it can be received like the others. Finished goods leave through a last handler that checks
 * the rows against their runs, raises the transferred quantity, and passes goods meant for a
 * warehouse on to bringTo. checkMaster guards the handlers that change something.
 */
import type {
  KhbbShiljuulelt,
  KheregtseetMaterial,
  OrlogiinMur,
  ShiljuulekhBarimt,
  TemKhuselt,
  TemZarlaga,
} from '../../src/khuudas/danKhuudas/mip/turul';
import { warehouses } from '../data/company';
import { employees } from '../data/employees';
import { bringTo } from '../data/onTheWay';
import { issues, masters, materials, transfers, type WaitingDocument } from '../data/production';
import { dayFromToday } from '../data/stock';
import { balanceOf, materialOf, productsOf, quantity, receive, round } from '../data/workshop';
import { perRun } from '../state';
import { type Handler, type PracticeRequest, Refusal } from '../types';
import { checkMaster, dayText, runOf } from './production';

/** What comes into the workshop and what leaves it. */
const waiting = perRun(() => ({ transfers: [...transfers], issues: [...issues], requests: 0 }));

/**
 * Leads from the signed-in employee back to the login name, which is the form in which masters are
 * named in the data. The employee must be in the list, otherwise reading login throws.
 */
const ownCode = ({ employee }: PracticeRequest) =>
  employees.find(({ ajiltniiKhoch }) => ajiltniiKhoch === employee.ajiltniiKhoch)!.login;

/**
 * Counts the keeping days from today, at the moment of the call, so the list and the later receipt
 * each work the date out afresh. Null stands for a line that does not expire.
 */
const expiryOf = ({ keeps }: WaitingDocument['lines'][number]) =>
  keeps === undefined ? null : dayFromToday(keeps);

/**
 * Turns the lines into receipt rows. The name is looked up by code, as a waiting document holds
 * only the code of its material.
 */
const linesOf = ({ lines }: WaitingDocument): OrlogiinMur[] =>
  lines.map((line) => ({
    baarKodniiKhoch: line.material,
    baarKodniiNer: materialOf(line.material).name,
    zarlagadsanToo: line.quantity,
    duusakhOgnoo: expiryOf(line),
    tsuvral: line.serial ?? null,
  }));

/**
 * Looks in one given list, so a transfer cannot be found among the issues or the other way round.
 */
const find = (documents: WaitingDocument[], code: unknown): WaitingDocument => {
  const found = documents.find((each) => each.code === code);
  if (!found) throw new Refusal(`Хүлээгдэж буй баримт олдсонгүй: ${code}`);
  return found;
};

/** Puts the lines into the master's stock. A document is received once. */
function receiveDocument(documents: WaitingDocument[], code: unknown): string {
  // The search comes before any stock is changed: an unknown code, or one already received, is
  // refused with nothing booked.
  const document = find(documents, code);
  for (const line of document.lines)
    receive(line.material, { expiry: expiryOf(line), serial: line.serial ?? null, balance: line.quantity });
  // Removes the document from the very array that waiting() holds; a filtered copy would leave it
  // waiting and let it be received again.
  documents.splice(documents.indexOf(document), 1);
  return 'Amjilttai';
}

/**
 * The pair must match in one entry: a warehouse that exists, but in another branch, is refused.
 */
function checkWarehouse(branch: unknown, warehouse: unknown): void {
  if (!warehouses.some((each) => each.code === warehouse && each.branch === branch))
    throw new Refusal(`"${branch}" салбарт "${warehouse}" агуулах алга`);
}

export const routes: Record<string, Handler> = {
  mip_master_tooAvya: (request) => {
    checkMaster(request.body, request);
    // Packaging and what other workshops lend have no receipt on the phone.
    return {
      temAvakhToo: waiting().issues.length,
      khbbAvakhToo: waiting().transfers.length,
      savBaglaaAvakhToo: 0,
      tsekheesTemAvakhToo: 2,
    };
  },

  mip_khbbShiljuulekh_master_batlakhJagsaaltAvya: (request) =>
    waiting().transfers.map(
      (document): KhbbShiljuulelt => ({
        khoch: document.code,
        barimtiinDugaar: document.code,
        ognoo: `${dayFromToday(-1)} 16:40:00`,
        barimtiinTailbar: document.text,
        burtgesenAjiltniiNer: document.sender,
        khuleenAvakhMasteriinKhoch: ownCode(request),
        zadargaaMedeelluud: linesOf(document),
      }),
    ),
  mip_khbbShiljuulekh_master_batlaya: (request) => {
    const { barimt, masteriinKhoch } = request.body as { barimt: KhbbShiljuulelt; masteriinKhoch: string };
    checkMaster(masteriinKhoch, request);
    return receiveDocument(waiting().transfers, barimt.khoch);
  },

  mip_temAvakh_master_khuleenAvakhJagsaaltAvya: ({ employee }) =>
    waiting().issues.map(
      (document): TemZarlaga => ({
        barimtiinKhoch: document.code,
        ursgaliinTulkhuur: `ursgal-${document.code}`,
        salbariinKhoch: employee.salbariinKhoch,
        ognoo: `${dayFromToday(0)} 08:15:00`,
        barimtiinTailbar: document.text,
        burtgesenAjiltniiNer: document.sender,
      }),
    ),
  // The list of issues carries no lines, so they are asked for separately, with the code of the
  // document as the whole body.
  mip_bm_barimtiinZadargaaAvya: ({ body }) => linesOf(find(waiting().issues, body)),
  mip_temAvakh_master_khuleenAvya: (request) => {
    // The flow key handed out with the list must come back unchanged: document X needs ursgal-X.
    // The branch must be the employee's own as well, and both are checked before anything is
    // booked.
    const { barimtiinKhoch, ursgaliinTulkhuur, masteriinKhoch, salbariinKhoch } =
      request.body as TemZarlaga & {
        masteriinKhoch: string;
      };
    checkMaster(masteriinKhoch, request);
    if (
      ursgaliinTulkhuur !== `ursgal-${barimtiinKhoch}` ||
      salbariinKhoch !== request.employee.salbariinKhoch
    )
      throw new Refusal('Баримтын урсгал буруу байна');
    return receiveDocument(waiting().issues, barimtiinKhoch);
  },

  mip_temAvakh_master_khusekhBaraanuudiigTootsyo: (request) => {
    const { masteriinKhoch, jil, sar, udruud } = request.body as {
      masteriinKhoch: string;
      jil: number;
      sar: number;
      udruud: number[];
    };
    checkMaster(masteriinKhoch, request);
    // Collects the products of all chosen days. An impossible day is refused by dayText and stops
    // the whole calculation.
    const plan = udruud.flatMap((udur) => productsOf(dayText({ jil, sar, udur })));
    return materials.flatMap(({ code, name }): KheregtseetMaterial[] => {
      // Adds up what the unfinished part of the plan still takes. A plan of 100 with 40 handed in
      // leaves 60, and at 0.5 per unit that needs 30. Where more was handed in than planned the
      // rest counts as 0, so a surplus of one product does not hide the need of another. A
      // material missing from the recipe adds nothing.
      const needed = plan.reduce((sum, each) => {
        const left = each.plan - each.runs.reduce((done, { handedIn }) => done + handedIn, 0);
        return sum + Math.max(0, left) * (each.product.recipe[code] ?? 0);
      }, 0);
      // An empty array drops the material from the flatMap, so only what is needed is listed.
      if (needed === 0) return [];
      const balance = balanceOf(code);
      // The suggestion is the shortage rounded up to a whole number: 30 needed with 12.5 in stock
      // gives 18. Enough stock gives 0, but the row stays.
      return [
        {
          baarKodniiKhoch: code,
          baarKodniiNer: name,
          uldegdel: balance,
          kheregtseetKhemjee: round(needed),
          khussenToo: Math.ceil(Math.max(0, needed - balance)),
        },
      ];
    });
  },
  /** What has been asked for waits for its receipt at once. */
  mip_temAvakh_master_khuseltIlgeekh: (request) => {
    const asked = request.body as TemKhuselt;
    checkMaster(asked.masteriinKhoch, request);
    checkWarehouse(asked.salbariinKhoch, asked.aguulakhiinKhoch);
    // Checks the shape only: date, time, then a space and three digits, as in 2024-03-05 08:15:00
    // 123. A missing date fails as well.
    if (!/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d \d{3}$/.test(asked.barimtiinOgnoo ?? ''))
      throw new Refusal(`Баримтын огноо буруу байна: ${asked.barimtiinOgnoo}`);
    // Each line gets the details that its material is tracked by, since the receipt later copies
    // them into stock: 180 keeping days, a serial made from the code without its first three
    // characters, both, or neither.
    const lines = (asked.zadargaaMedeelluud ?? []).map(({ baarKodniiKhoch, khussenToo }) => {
      const { code, tracked } = materialOf(baarKodniiKhoch);
      return {
        material: code,
        quantity: quantity(khussenToo),
        keeps: tracked === 'expiry' || tracked === 'both' ? 180 : undefined,
        serial: tracked === 'serial' || tracked === 'both' ? `${code.slice(3)}-Х` : undefined,
      };
    });
    // One positive line is enough; lines with 0 stay in the document.
    if (!lines.some((line) => line.quantity > 0)) throw new Refusal('Хүсэлтэд бараа алга');
    // The counter is raised only after all checks, so a refused request uses up no number. The
    // first one gets 1101.
    const code = `ТЭМ-${1100 + ++waiting().requests}`;
    waiting().issues.push({ code, text: asked.barimtiinTailbar ?? '', sender: 'Л.Оюун', lines });
    return 'Amjilttai';
  },

  mip_masteriinJagsaalt: (request) =>
    masters
      .filter(({ code }) => code !== ownCode(request))
      .map(({ code, workshop }) => ({ masteriinKhoch: code, tsekhiinKhoch: workshop })),
  mip_master_buteegdekhuunShiljuulye: (request) => {
    const { khaashaaIlgeekh, barimt } = request.body as {
      khaashaaIlgeekh: string;
      barimt: ShiljuulekhBarimt;
    };
    checkMaster(barimt.masteriinKhoch, request);
    // The goods go either to a warehouse, which must lie in the named branch, or to a workshop,
    // whose master must be known. Any other destination is refused.
    if (khaashaaIlgeekh === 'aguulakh') checkWarehouse(barimt.salbariinKhoch, barimt.aguulakhiinKhoch);
    else if (
      khaashaaIlgeekh !== 'tsekh' ||
      !masters.some(({ code }) => code === barimt.khuleenAvakhMasteriinKhoch)
    )
      throw new Refusal(`Хүлээн авагч олдсонгүй: ${barimt.khuleenAvakhMasteriinKhoch}`);
    if (barimt.zadargaaMedeelluud.length === 0) throw new Refusal('Шилжүүлэх бүтээгдэхүүн алга');

    // First pass: checks the rows and changes nothing, so one bad row refuses the whole transfer
    // before any run is touched.
    const moved = barimt.zadargaaMedeelluud.map((row) => {
      const run = runOf(row.guitsetgeliinKhoch);
      const amount = quantity(row.zarlagadsanToo);
      if (barimt.barimtiinOgnoo !== `${run.day} 00:00:00`) throw new Refusal('Шилжүүлэх огноо буруу байна');
      // Limits the amount to what is still there: with 50 handed in and 30 transferred, at most 20
      // can go. Rounding the difference keeps a fraction error from refusing the exact rest.
      if (amount > round(run.handedIn - run.transferred))
        throw new Refusal(`Тушаасан тооноос их шилжүүлэх боломжгүй: ${run.product.name}`);
      // Tracing lots are optional. If they are given, they must add up to the amount exactly: 7
      // and 5 for 12. Without them lots is null, which later marks the line as not tracked by
      // expiry.
      const lots = row.mushgultuud?.map((lot) => ({ ...lot, too: quantity(lot.too) })) ?? null;
      if (lots && round(lots.reduce((sum, { too }) => sum + too, 0)) !== amount)
        throw new Refusal(`Мөшгөлтийн тоо тэнцэхгүй байна: ${run.product.name}`);
      return { run, amount, lots };
    });
    // Second pass, reached only when all rows have passed. A transfer to a workshop ends with this
    // change, while one to a warehouse is also announced there through bringTo.
    for (const { run, amount } of moved) run.transferred = round(run.transferred + amount);
    if (khaashaaIlgeekh === 'aguulakh')
      bringTo(barimt.aguulakhiinKhoch!, {
        type: 'AguulakhaasAguulakh',
        maker: ownCode(request),
        comment: barimt.barimtiinTailbar,
        row: {
          gargakhSalbariinKhoch: request.employee.salbariinKhoch,
          gargakhAguulakhiinKhoch: masters.find(({ code }) => code === ownCode(request))!.workshop,
        },
        lines: moved.map(({ run: { product }, amount, lots }) => ({
          baarKodniiKhoch: product.code,
          baarKodniiNer: product.name,
          negjUne: 0,
          too: amount,
          gargakhToo: amount,
          gargasanToo: amount,
          duusakhKhugatsaataiEsekh: lots ? 1 : 0,
          mushgultuud: lots,
        })),
      });
    return 'Amjilttai';
  },
};
