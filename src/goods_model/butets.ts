/** Settles the structure of a goods line once: box-serial flags, the goods kind, and its cost where it is wanted. */
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { ilgeeye, khariuniiBarimt, khariuniiJagsaalt } from '#/server_client/khariu';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { ognooText } from '#/server_client/ognoo';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya } from '#/server_client/tuluv';
import { baraaniiTurulAvakh_nariivchlal, baraaniiTurulAvakh_nariivchlal_pro } from './baraaniiTurul';
import { type Baraa, type Savlagaa, type Too, type Tug, ZADGAI } from './turul';

/** Questions under way, by package code: the lines of one document mostly share their packages. */
const asuultuud = new Map<string, Promise<Tug | undefined>>();

/** Whether the boxes of a package carry serials; nothing when the server does not say. */
async function tsuvraltaiEsekhAsuuya(khoch: string): Promise<Tug | undefined> {
  const khuselt = {
    ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.SAVLAGAA_TSUVRALTAI_ESEKH),
    utguud: { '{savlagaaniiKhoch}': khoch },
    khaikhTalbaruud: '',
    khuudasniiKhemjee: 10,
    khuudasniiDugaar: 0,
  };
  const khariu = await ilgeeye(KHOLBOKHZAM.EKHBICHMEL, khuselt, { engiin: true });
  return khariuniiJagsaalt<{ TSUVRALTAIESEKH?: Tug }>(khariu)?.[0]?.TSUVRALTAIESEKH;
}

async function savlagaaShinechlekh(savlagaa: Savlagaa): Promise<void> {
  if (savlagaa.khoch === ZADGAI.khoch) {
    savlagaa.tsuvraltaiEsekh = 0;
    return;
  }
  const khoch = savlagaa.khoch ?? '';
  let asuult = asuultuud.get(khoch);
  if (!asuult) {
    asuult = tsuvraltaiEsekhAsuuya(khoch).finally(() => asuultuud.delete(khoch));
    asuultuud.set(khoch, asuult);
  }
  savlagaa.tsuvraltaiEsekh = (await asuult) ?? savlagaa.tsuvraltaiEsekh;
}

async function urtugAvya(baraa: Baraa): Promise<void> {
  const khariu = await ilgeeye(KHOLBOKHZAM.MEDEELEL.BARAA.SongogdsonBaraaniiUrtugAvya, {
    salbariinKhoch: baraa.salbariinKhoch,
    baarKodniiKhoch: baraa.baarKodniiKhoch,
    aguulakhiinKhoch: baraa.aguulakhiinKhoch,
    barimtiinOgnoo: ognooText(),
  });
  // After a failure the line keeps what it has.
  if (khariu.turul === 'amjiltgui') return;
  const medeelel = khariuniiBarimt<{ urtug?: Too; uldegdel?: Too }>(khariu);
  baraa.urtug = medeelel?.urtug ?? 0;
  baraa.bolomjitUldegdel = medeelel?.uldegdel ?? baraa.bolomjitUldegdel;
}

const BUTSAALTIIN_UILDLUUD: readonly string[] = [
  tsesniiKhoch.BUTSAALTIIN_KHUSELT,
  tsesniiKhoch.BUTSAALT_AVAKH_AMTUG,
  tsesniiKhoch.BUTSAALT_AVAKH,
];

/**
 * Stamps the goods kind on the line, in place, and answers the same line. It always answers: callers wait for
 * all lines of a document before they go on.
 *
 * @param savlagaaShalgakh ask the server first which packages carry box serials
 * @param urtugAvakh fetch the unit cost and the available stock too
 */
export async function baraaniiButetsTodorkhoilokhFunc(
  baraa: Baraa,
  savlagaaShalgakh: boolean,
  urtugAvakh: boolean,
): Promise<Baraa> {
  if (savlagaaShalgakh) await Promise.all((baraa.savlagaanuud ?? []).map(savlagaaShinechlekh));

  const butsaaltEsekh = BUTSAALTIIN_UILDLUUD.includes(tuluvAvya().songogdsonTsesniiNer);
  const angilagch = butsaaltEsekh ? baraaniiTurulAvakh_nariivchlal : baraaniiTurulAvakh_nariivchlal_pro;
  baraa.fex_baraaniiTurul = angilagch(baraa).baraaniiTurul;

  if (urtugAvakh) await urtugAvya(baraa);
  return baraa;
}
