/** Fetches the lines of a waiting document and makes them ready for deciding. */
import { baraaniiButetsTodorkhoilokhFunc } from '#/goods_model/butets';
import { tooBolgokh, tooKhuvaarilya, tooNemekh } from '#/goods_model/too';
import type { Baraa, Savlagaa, UldegdliinMur } from '#/goods_model/turul';
import { savlagaanuudErembelekh } from '#/goods_model/zadargaa/savlagaanuud';
import { khuvaarilsanMurnuud, uldegdelAvya, zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import { KhuudasAchaallakhUilchilgee } from '#/server_client/achaallakh';
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import {
  shiidverlekhBarimtiinBaraaniiJagsaaltAvya_turuliinKhochiinKhamaaral_observable as khamaaralAvya,
  zamdAsuulgaNemekh,
} from '#/server_client/jagsaaltAvya';
import {
  ilgeeye,
  type Khariu,
  khariuniiBarimt,
  khariuniiJagsaalt,
  khariuUnshya,
  khiigdsenEsekh,
  uildliinKhariu,
} from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { shiidverlekhBarimtiinBaraaniiJagsaaltAvya } from '../../shiidverlekhBarimtuud/baraaniiShuult';
import { type BolovsruulakhBarimt, type BolovsruulakhKhoch, savlagaagaarMurteiEsekh } from './khochuud';

const { BARAA } = KHOLBOKHZAM.JAGSAALT.SHIIDVERLEKH;

/**
 * Picks the call that fetches the lines for the kind and gives back the raw answer, which
 * jagsaaltBeldekh unpacks. Kinds not named here go to the general request at the end.
 */
function asuuya(khoch: BolovsruulakhKhoch, barimt: BolovsruulakhBarimt): Promise<Khariu> {
  const { barimtiinKhoch, achiltiinKhoch, aguulakhiinKhoch, khariltsagchiinKhoch, khurgegdekhOgnoo } = barimt;
  const khaikhUtga = '';
  switch (khoch) {
    case 'TugeegcheesAguulakh':
    case 'TugeegcheesAguulakhSavlagaa':
    case 'ZuruuAvakhTugeegch':
      return khariuUnshya(khamaaralAvya(khoch, barimt));
    // Handing over and taking over share one path; the direction shows only in which party is
    // sent, the receiver here or the requester below.
    case 'ShiljuuljUgukh':
      return ilgeeye(BARAA.TugTugeegchruuUgukh, { khuleenAvagch: barimt.khuleenAvagchiinKhoch });
    case 'ShiljuuljAvakh':
      return ilgeeye(BARAA.TugTugeegchruuUgukh, { khuseltGargagch: barimt.khuseltGargagchiinKhoch });
    case 'TugeegchiinAguulakhiinToo':
      return ilgeeye(
        zamdAsuulgaNemekh(BARAA.AguulakhaasAvakh, {
          khaikhUtga,
          achiltiinKhoch,
          aguulakhiinKhoch,
          khurgegdekhOgnoo,
        }),
      );
    // Both directions share one path, and only the taking one adds a loading code. It comes from
    // the field ACHILTIINKHOCH, not from the achiltiinKhoch taken out above. For the other kind
    // the spread of false adds nothing.
    case 'KhurgeltiinBorluulaltAvakh':
    case 'KhurgeltiinBorluulaltUgukh':
      return ilgeeye(
        zamdAsuulgaNemekh(BARAA.KhurgeltiinBorluulaltAguulakhaasKhariltsagchaasBaraaAvakh, {
          khaikhUtga,
          ...(khoch === 'KhurgeltiinBorluulaltAvakh' && { achiltiinKhoch: barimt.ACHILTIINKHOCH }),
          aguulakhiinKhoch,
          khariltsagchiinKhoch,
        }),
      );
    case 'mashiniiBorluulalt':
      return ilgeeye(BARAA.MashiniiBorluulalt, { barimtiinKhoch });
    case 'Butsaalt':
      return ilgeeye(BARAA.Butsaalt, { khaikhUtga, barimtiinKhoch });
    // The one kind whose answer is a document with the lines inside it rather than a list, so
    // jagsaaltBeldekh reads it differently.
    case 'UneZasakhButsaaltiinToo':
      return ilgeeye('zmstg/fex/tkhbabjaya', { barimtiinKhoch });
    default:
      return shiidverlekhBarimtiinBaraaniiJagsaaltAvya(khoch, barimt);
  }
}

/** The issued quantity as the storekeeper left it: what the distributor's reasons are counted from. */
function ankhniiToogTemdeglekh(baraa: Baraa): void {
  // Marks the line and its lots in place; serials are marked only when there are no lots. Later
  // changes to gargasanToo leave this mark alone.
  baraa.ankhniiGargasanToo = baraa.gargasanToo;
  for (const mur of baraa.mushgultuud?.length ? baraa.mushgultuud : (baraa.tsuvraluud ?? []))
    Object.assign(mur, { ankhniiGargasanToo: mur.too });
}

/** So many pieces in the packages: no more boxes than before, and the rest loose. */
function savlagaanuudadKhuvaarilakh(savlagaanuud: readonly Savlagaa[], too: number): void {
  // With 25 pieces, 3 boxes of 10 and then a loose line: min(3, 2) gives 2 boxes, 5 pieces remain,
  // and the loose line takes them. Had there been 1 box, it would stay 1 and 15 would go loose.
  // This relies on savlagaanuudErembelekh putting boxes before the loose line, which takes all
  // that is left.
  let uldsen = too;
  for (const savlagaa of savlagaanuudErembelekh(savlagaanuud)) {
    // A missing or zero box size counts as 1, which keeps the division below from being by zero.
    const khairtsganDakhiToo = tooBolgokh(savlagaa.khairtsganDakhiToo) || 1;
    savlagaa.too = zadgaiEsekh(savlagaa)
      ? uldsen
      : Math.min(tooBolgokh(savlagaa.too), Math.floor(uldsen / khairtsganDakhiToo));
    uldsen = tooNemekh(uldsen, -savlagaa.too * khairtsganDakhiToo);
    // The new count of the package has to be shared out again among its own lots and serials, or
    // their sum would still be the old one.
    for (const talbar of ['mushgultuud', 'tsuvraluud'] as const)
      if (savlagaa[talbar]) savlagaa[talbar] = khuvaarilsanMurnuud(savlagaa.too, savlagaa[talbar]);
  }
}

/**
 * Lowers the number of bundles to what the stock is enough for. Each short line says so in its reasons; goods are
 * taken from the first lots or serials. Answers how many bundles can be made.
 */
export function baraaniiUldegdelShalgaadBeldekhToogUurchlukh(
  baraanuud: readonly Baraa[],
  too: number,
): number {
  // A negative stock counts as nothing in stock.
  const uldsen = (mur: { uldegdel?: Baraa['uldegdel'] }) => Math.max(tooBolgokh(mur.uldegdel), 0);
  // With no bundles ordered no line counts as short, which also keeps the division by the bundle
  // count below from being by zero. A short line needs more than zero, so dividing by its need is
  // fine too.
  const dutuu = too > 0 ? baraanuud.filter((baraa) => uldsen(baraa) < tooBolgokh(baraa.gargakhToo)) : [];
  // The scarcest line decides. For 10 bundles needing 20 pieces with 15 in stock: floor(15 * 10 /
  // 20) = 7 bundles. With no short line this is Infinity, which is why both uses below first look
  // at dutuu.
  const bolomjit = Math.min(
    ...dutuu.map((baraa) => Math.floor((uldsen(baraa) * too) / tooBolgokh(baraa.gargakhToo))),
  );
  for (const baraa of baraanuud) {
    const undsen = tooBolgokh(baraa.gargakhToo);
    // Kept even when nothing is short, because the approval body sends this original need back as
    // gargakhToo.
    baraa.undsenGargakhToo = undsen;
    if (dutuu.length === 0) continue;
    // Lines with enough stock are lowered as well, since fewer bundles need less of everything. In
    // the example above 20 becomes 20 * 7 / 10 = 14, and the short line gets a reason for the
    // other 6.
    const shine = (undsen * bolomjit) / too;
    baraa.gargakhToo = shine;
    baraa.gargasanToo = shine;
    if (dutuu.includes(baraa))
      baraa.shaltgaanuud = [{ shaltgaan: 'Багцын тоо буурсан', too: tooNemekh(undsen, -shine) }];
    savlagaanuudadKhuvaarilakh(baraa.savlagaanuud ?? [], shine);
    const murnuud = baraa.mushgultuud?.length ? baraa.mushgultuud : baraa.tsuvraluud;
    if (!murnuud?.length) continue;
    // Lots, or serials when there are no lots, are filled up to the lowered quantity, each within
    // the limit uldegdelAvya gives.
    tooKhuvaarilya<UldegdliinMur>(shine, murnuud, uldegdelAvya);
  }
  return dutuu.length === 0 ? too : bolomjit;
}

export interface Achaalal {
  baraanuud: Baraa[];
  /** Bundles that can be made. */
  beldsenToo: number;
}

/** Null when the lines can't be had. */
export async function jagsaaltBeldekh(
  khoch: BolovsruulakhKhoch,
  barimt: BolovsruulakhBarimt,
): Promise<Achaalal | null> {
  // Fetches, unpacks and then prepares the lines, changing them in place. Preparation depends on
  // the kind: bundle assembly is checked against stock, price correction is passed on untouched,
  // and the rest get their structure worked out.
  const khariu = await asuuya(khoch, barimt);
  const baraanuud =
    khoch === 'UneZasakhButsaaltiinToo'
      ? khariuniiBarimt<{ baraanuud?: Baraa[] }>(khariu)?.baraanuud
      : khariuniiJagsaalt<Baraa>(khariu);
  // Null means a failed answer; an empty list is a valid result and goes on.
  if (!baraanuud) return null;
  const too = tooBolgokh(barimt.too);
  // The one case where beldsenToo may come out lower than the ordered count.
  if (khoch === 'BagtsBaraaBeldekhToo')
    return { baraanuud, beldsenToo: baraaniiUldegdelShalgaadBeldekhToogUurchlukh(baraanuud, too) };
  if (khoch !== 'UneZasakhButsaaltiinToo') {
    const savlagaagaar = savlagaagaarMurteiEsekh(khoch);
    // Lines are worked on side by side, and one rejection rejects the whole call. The marks below
    // must wait for this, so that they are taken from the finished lines.
    await Promise.all(baraanuud.map((baraa) => baraaniiButetsTodorkhoilokhFunc(baraa, !savlagaagaar, false)));
    if (savlagaagaar) baraanuud.forEach(ankhniiToogTemdeglekh);
  }
  return { baraanuud, beldsenToo: too };
}

export interface ButsaaltiinShaltgaan {
  BAARKODNIIKHOCH: string;
  SHALTGAAN: string;
  /**
   * May arrive as text, so it has to be converted before any adding up.
   */
  BUTSAAKHTOO: number | string;
}

/**
 * Asks for the first page alone, so callers choose a khuudasniiKhemjee large enough for all they
 * expect. The keys in utguud keep their braces, as in '{barimtiinKhoch}'.
 */
const ekhBichmel = (
  ner: Parameters<typeof ekhBichmeliinText>[0],
  utguud: object,
  khuudasniiKhemjee: number,
) =>
  ilgeeye(
    KHOLBOKHZAM.EKHBICHMEL,
    {
      ekhBichmel: ekhBichmeliinText(ner),
      utguud,
      khaikhTalbaruud: '',
      khuudasniiKhemjee,
      khuudasniiDugaar: 0,
    },
    { engiin: true },
  );

/** Why the customer gives the goods back, for the manager who approves the return. */
export const butsaaltiinBaraaniiShaltgaanAvya = async ({
  barimtiinKhoch,
}: BolovsruulakhBarimt): Promise<ButsaaltiinShaltgaan[]> =>
  khariuniiJagsaalt<ButsaaltiinShaltgaan>(
    await ekhBichmel(EKHBICHMELUUD.BUTSAALTIIN_SHALTGAANUUD, { '{barimtiinKhoch}': barimtiinKhoch }, 1000),
  ) ?? [];

/** False when the request is still there. */
export async function khudulguunGargakhKhuselt_Ustgakh({
  ursgaliinTulkhuur,
}: BolovsruulakhBarimt): Promise<boolean> {
  // Not awaited here: the running request is handed to khuleeye, which does the waiting.
  const irekh = ekhBichmel(
    EKHBICHMELUUD.KHUDULGUUNII_KHUSELT_USTGAKH,
    { '{ursgaliinTulkhuur}': ursgaliinTulkhuur },
    10,
  );
  const khariu = uildliinKhariu(await new KhuudasAchaallakhUilchilgee().khuleeye(irekh));
  // A 'sergeekh' answer counts as gone too, not just a plain success.
  return khariu.turul === 'sergeekh' || khiigdsenEsekh(khariu);
}
