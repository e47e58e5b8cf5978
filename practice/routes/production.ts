/*
 * Answers a workshop master's requests about production: the plan of a day, its runs, the stock of
 * materials, and the labour behind a run. Data lives in the workshop module. The handlers look up
 * a run or product there, reshape it into the rows the client expects, and throw a Refusal when a
 * code or a day does not fit. Several of them call checkMaster before they touch anything. dayText
 * gives the text form that run.day is compared with, so days sent as three numbers pass through it
 * first. Saving labour is the one place here that writes straight into a run object.
 */
import type {
  Ajilbar,
  AjiltniiGuitsetgel,
  BaraaniiMur,
  Guitsetgel,
  MaterialiinZartsuulalt,
} from '../../src/khuudas/danKhuudas/mip/turul';
import { employees } from '../data/employees';
import { materials, operations, workers } from '../data/production';
import {
  approveRecord,
  compareWithNorm,
  type DaysProduct,
  deleteRun,
  lotsOf,
  materialOf,
  materialRow,
  newRecord,
  productOf,
  productsOf,
  quantity,
  type Run,
  type RunRecord,
  recompute,
  round,
  runs,
} from '../data/workshop';
import { type Handler, type PracticeRequest, Refusal } from '../types';

interface Day {
  jil: number;
  /** From 1. */
  sar: number;
  udur: number;
}

/**
 * Date rolls an impossible day over instead of failing, so the check compares the parts
 * afterwards. For 2024-2-30 the Date becomes 1 March; its month index 2 is not 1, and the day is
 * refused. A valid 2024-3-5 comes back as 2024-03-05, the padded form that string comparison with
 * run.day needs.
 */
export function dayText({ jil, sar, udur }: Day): string {
  const date = new Date(jil, sar - 1, udur);
  if (date.getMonth() !== sar - 1 || date.getDate() !== udur)
    throw new Refusal(`Ийм өдөр алга: ${jil}-${sar}-${udur}`);
  return [jil, sar, udur].map((part) => String(part).padStart(2, '0')).join('-');
}

/** A master works under the own login name alone. */
export function checkMaster(code: unknown, { employee }: Pick<PracticeRequest, 'employee'>): void {
  // An unknown code leaves found undefined, and undefined does not equal the employee's own key,
  // so unknown and foreign logins are refused alike.
  const found = employees.find(({ login }) => login === code);
  if (found?.ajiltniiKhoch !== employee.ajiltniiKhoch) throw new Refusal(`Мастер олдсонгүй: ${code}`);
}

/**
 * Rounds once, after adding up, so that binary fractions such as 0.1 + 0.2 do not show in the
 * totals.
 */
const sum = (numbers: number[]) => round(numbers.reduce((total, number) => total + number, 0));

/**
 * Adds up all runs of one product on one day. The percentage is handed-in goods against the plan:
 * 45 of 60 gives 75, and more than the plan gives more than 100. A plan of 0 counts as 100, which
 * avoids a division by zero. The day and the master are copied into the row because the request
 * for a new run reads them from such a row.
 */
function productRow({ product, plan, runs: done }: DaysProduct, day: Day, master: string): BaraaniiMur {
  const handedIn = sum(done.map((run) => run.handedIn));
  return {
    baarKodniiKhoch: product.code,
    baarKodniiNer: product.name,
    udriinTuluvluguu: plan,
    niitToo: sum(done.map(({ record }) => quantity(record.niitToo))),
    tushaakhToo: handedIn,
    guitsetgeliinKhuvi: plan === 0 ? 100 : Math.round((handedIn / plan) * 100),
    shiljuulsenToo: sum(done.map(({ transferred }) => transferred)),
    masteriinKhoch: master,
    ...day,
  };
}

/**
 * Adds the keeping days to the day of the run and lets Date carry them over the end of a month:
 * 2024-01-30 with 5 days becomes 35 January, thus 2024-02-04. The month is lowered by one for Date
 * and raised again for dayText. A product without keeps has no expiry, while 0 means the same day.
 */
export function expiryOf({ day, product }: Run): string | undefined {
  if (product.keeps === undefined) return undefined;
  const [year, month, date] = day.split('-').map(Number) as [number, number, number];
  const expiry = new Date(year, month - 1, date + product.keeps);
  return dayText({ jil: expiry.getFullYear(), sar: expiry.getMonth() + 1, udur: expiry.getDate() });
}

/**
 * Tests that an entry exists, not what it holds: an empty object counts as done too.
 */
const labourDone = ({ labour }: Run, operation: string) => (labour[operation] ? 1 : 0);

/**
 * A run counts as having its labour only when each operation has an entry. The tracing number
 * joins the day without its century to the code without its first two characters: day 2024-03-05
 * and code AB17 give 240305-17.
 */
function runRow(run: Run): Guitsetgel {
  return {
    khoch: run.code,
    baarKodniiKhoch: run.product.code,
    baarKodniiNer: run.product.name,
    nairlagiinDugaar: run.batchNumber,
    bagtsiinToo: quantity(run.record.bagtsiinToo),
    tushaakhToo: run.handedIn,
    shiljuulsenToo: run.transferred,
    ajilbarOruulsanEsekh: operations.every(({ code }) => labourDone(run, code)) ? 1 : 0,
    mushgultiinDugaar: `${run.day.replaceAll('-', '').slice(2)}-${run.code.slice(2)}`,
    duusakhKhugatsaa: expiryOf(run),
  };
}

export function runOf(code: unknown): Run {
  const found = runs().find((run) => run.code === code);
  if (!found) throw new Refusal(`Гүйцэтгэл олдсонгүй: ${code}`);
  return found;
}

export const routes: Record<string, Handler> = {
  mip_master_uildverlekhBaraaniiJagsaaltAvya: (request) => {
    const { masteriinKhoch, jil, sar, udur } = request.body as Day & { masteriinKhoch: string };
    checkMaster(masteriinKhoch, request);
    // Picks the three parts out by name, since productRow spreads this object into the answer and
    // the master's code must not slip in with them.
    const day = { jil, sar, udur };
    return productsOf(dayText(day)).map((each) => productRow(each, day, masteriinKhoch));
  },
  mip_master_guitsetgeliinJagsaaltAvya: ({ body }) => {
    const { baarKodniiKhoch, ...day } = body as Day & { baarKodniiKhoch?: string };
    return runs()
      .filter((run) => run.day === dayText(day))
      .filter((run) => baarKodniiKhoch === undefined || run.product.code === baarKodniiKhoch)
      .map(runRow);
  },
  mip_master_uldegdeliinMedeelelAvya: (request) => {
    // The body is the master's code itself here, not an object that holds it.
    checkMaster(request.body, request);
    // One row for each lot, so a material with two lots appears twice and one without lots not at
    // all. A missing expiry is passed on as it is instead of being glued to a time.
    return materials.flatMap(({ code, name }) =>
      lotsOf(code).map((lot) => ({
        baarKodniiKhoch: code,
        baarKodniiNer: name,
        uldegdel: lot.balance,
        duusakhOgnoo: lot.expiry && `${lot.expiry} 00:00:00`,
        tsuvraliinDugaar: lot.serial,
      })),
    );
  },
  mip_master_GuitsetgelUstgaya: ({ body }) => {
    deleteRun(runOf(body));
    return 'Amjilttai';
  },

  // One run.
  mip_shineGuitsetgeliinMurUusgeye: (request) => {
    const { baarKodniiKhoch, masteriinKhoch, jil, sar, udur } = request.body as BaraaniiMur & Day;
    checkMaster(masteriinKhoch, request);
    return newRecord(productOf(baarKodniiKhoch), dayText({ jil, sar, udur }));
  },
  mip_master_batlasanGuitsetgelAvya: (request) => {
    const { guitsetgeliinKhoch, masteriinKhoch, baarKodniiKhoch, ...day } = request.body as Day &
      Record<string, unknown>;
    checkMaster(masteriinKhoch, request);
    const run = runs().find(({ code }) => code === guitsetgeliinKhoch);
    // A run that is missing, or that belongs to another day or product, answers null rather than a
    // refusal.
    return run?.day === dayText(day) && run.product.code === baarKodniiKhoch ? run.record : null;
  },
  mip_master_tooUurchlukh: ({ body }) => {
    const { guitsetgel, uurchilsunToo } = body as { guitsetgel: RunRecord; uurchilsunToo: string };
    // The name of the changed quantity is only checked against the list; recompute gets the record
    // alone.
    if (!['bagtsiinToo', 'niitToo', 'gologdliinToo'].includes(uurchilsunToo))
      throw new Refusal(`Ийм тоог өөрчлөхгүй: ${uurchilsunToo}`);
    return recompute(guitsetgel);
  },
  mip_master_materialiin_tooUurchlukh: ({ body }) => compareWithNorm(body as MaterialiinZartsuulalt),
  mip_orlokhJagsaaltAvya: ({ body }) => {
    const { baarKodniiKhoch } = body as { baarKodniiKhoch: string };
    return (materialOf(baarKodniiKhoch).substitutes ?? []).map((code) => ({
      baarKodniiKhoch: code,
      baarKodniiNer: materialOf(code).name,
    }));
  },
  mip_tem_uurchlukh: ({ body }) => {
    const { zadargaaMedeelluud, niitToo, baarKodniiKhoch, khuuchinBaarKodniiKhoch } = body as {
      zadargaaMedeelluud: MaterialiinZartsuulalt[];
      niitToo: unknown;
      baarKodniiKhoch: string;
      khuuchinBaarKodniiKhoch?: string;
    };
    // The new material must be among the substitutes of the old one; a material without
    // substitutes refuses everything.
    if (!materialOf(khuuchinBaarKodniiKhoch).substitutes?.includes(baarKodniiKhoch))
      throw new Refusal('Энэ түүхий эдээр орлуулах боломжгүй');
    // Only rows of the old material are rebuilt. The new row takes over the old norm per unit, or
    // 0 if there was none, and the other rows return untouched.
    return zadargaaMedeelluud.map((row) =>
      row.materialiinBaarKodniiKhoch === khuuchinBaarKodniiKhoch
        ? materialRow(baarKodniiKhoch, row.standardNegjidOrokhToo ?? 0, quantity(niitToo))
        : row,
    );
  },
  mip_master_guitsetgelKhadgalakh: ({ body }) => {
    approveRecord(body as RunRecord);
    return 'Amjilttai';
  },

  // The labour of a run, one operation at a time.
  mip_ajilbaruudAvya: ({ body }) => {
    const run = runOf((body as Guitsetgel).khoch);
    return operations.map(
      ({ code, rate }, index): Ajilbar => ({
        khoch: `${run.code}/${index + 1}`,
        ajilbariinKhoch: code,
        unelgee: rate,
        ajilbarOruulsanEsekh: labourDone(run, code),
      }),
    );
  },
  mip_tsekhiinAjiltanBolonAjilbaruudiigAvya: ({ body }) => {
    const { ajilbar, guitsetgel } = body as { ajilbar: Ajilbar; guitsetgel: Guitsetgel };
    const run = runOf(guitsetgel.khoch);
    // Before the first saving there is no entry, so each worker is listed with 0 and can be filled
    // in.
    const entered = run.labour[ajilbar.ajilbariinKhoch] ?? {};
    return workers.map(({ code, name }): AjiltniiGuitsetgel => {
      const too = entered[code] ?? 0;
      return {
        ajiltniiKhoch: code,
        ajiltniiNer: name,
        too,
        unelgee: ajilbar.unelgee,
        niitUnelgee: too * Number(ajilbar.unelgee),
        ustgajBuiEsekh: 0,
        guitsetgeliinKhoch: run.code,
        ajilbariinKhoch: ajilbar.ajilbariinKhoch,
      };
    });
  },
  mip_ajilbariinGuitsetgelKhadgalya: ({ body }) => {
    const shares = body as AjiltniiGuitsetgel[];
    // The first share names the run and the operation for the whole list. An empty list names
    // neither and succeeds without a change.
    const [first] = shares;
    if (!first) return 'Amjilttai';
    const run = runOf(first.guitsetgeliinKhoch);
    const operation = String(first.ajilbariinKhoch);
    // Works on a copy, so a refusal below leaves the saved labour as it was. Shares are merged
    // into earlier ones: with 6 saved for one worker, sending 4 for another gives 10.
    const kept = { ...run.labour[operation] };
    for (const { ajiltniiKhoch, too, ustgajBuiEsekh } of shares) {
      // An entry goes only when it is marked, an empty one changes nothing.
      if (ustgajBuiEsekh === 1) delete kept[ajiltniiKhoch];
      else if (quantity(too) > 0) kept[ajiltniiKhoch] = quantity(too);
    }
    // The total covers the merged entries, not just those sent. For 10 handed in, 6 and 4 pass,
    // while 6 and 3 are refused. The small tolerance lets shares through that do not divide
    // evenly.
    if (Math.abs(sum(Object.values(kept)) - run.handedIn) > 0.01)
      throw new Refusal('Ажилтнуудын нийт тоо тушаах тоотой тэнцэхгүй байна');
    run.labour[operation] = kept;
    return 'Amjilttai';
  },
};
