import { ilgeeye, khariuniiBarimt, khariuniiJagsaalt } from '#/server_client/khariu';
import type { GuitsetgeliinTolgoi, MaterialiinMushgult, MaterialiinZartsuulalt } from '../turul';
import { murSolikh, mushgultiinNiilber, mushguluuddTaraakh } from './durem';

/** What the server recomputes at a time: a quantity of the record, or the material row at an index. */
export type Tootsoo = 'bagtsiinToo' | 'niitToo' | 'gologdliinToo' | number;

/** Something typed: into the record, or into the material row `mur`. */
interface Bichsen {
  mur?: number;
  utguud: Partial<GuitsetgeliinTolgoi & MaterialiinZartsuulalt>;
  /** The recompute that it asks for; reasons ask for none. */
  tootsoo?: Tootsoo;
}

const bichsenTavikh = (tolgoi: GuitsetgeliinTolgoi, { mur, utguud }: Bichsen): GuitsetgeliinTolgoi =>
  mur === undefined
    ? { ...tolgoi, ...utguud }
    : murSolikh(tolgoi, mur, (umnukh) => ({ ...umnukh, ...utguud }));

/** A tap that takes the focus from a field has done its work by then, so the busy overlay can't swallow it. */
const DARALTIIN_KHULEELT = 150;

/**
 * Holds a record while it is filled in; `zurakh` gets every new state of it. The server recomputes one thing after
 * the other. Its replies replace what was sent, but never what has been typed since or still waits to be recomputed.
 */
export function guitsetgeliinUdirdagch(zurakh: (tolgoi: GuitsetgeliinTolgoi) => void) {
  let tolgoi: GuitsetgeliinTolgoi | null = null;
  let bichsenuud: Bichsen[] = [];
  let uurchlugdsun = false;
  /** Still to be recomputed, in the order of typing: typed, under way, or failed. */
  const uldsen = new Set<Tootsoo>();
  let daraalal = Promise.resolve(true);

  function solikh(shine: GuitsetgeliinTolgoi) {
    tolgoi = shine;
    zurakh(shine);
  }

  function bichye(bichsen: Bichsen) {
    if (!tolgoi) return;
    uurchlugdsun = true;
    bichsenuud.push(bichsen);
    if (bichsen.tootsoo !== undefined) {
      uldsen.delete(bichsen.tootsoo);
      uldsen.add(bichsen.tootsoo);
    }
    solikh(bichsenTavikh(tolgoi, bichsen));
  }

  async function tootsoologdsonAvya(tootsoo: Tootsoo): Promise<GuitsetgeliinTolgoi | null | undefined> {
    if (typeof tootsoo === 'string') {
      const khuselt = { guitsetgel: tolgoi, uurchilsunToo: tootsoo };
      const khariu = khariuniiBarimt<GuitsetgeliinTolgoi>(
        await ilgeeye('mip_master_tooUurchlukh', khuselt, { achaallakh: true }),
      );
      return khariu && { ...khariu, zadargaaMedeelluud: khariu.zadargaaMedeelluud?.map(mushguluuddTaraakh) };
    }
    const mur = tolgoi?.zadargaaMedeelluud?.[tootsoo];
    const khariu = khariuniiBarimt<MaterialiinZartsuulalt>(
      await ilgeeye('mip_master_materialiin_tooUurchlukh', mur, { achaallakh: true }),
    );
    return khariu && tolgoi && murSolikh(tolgoi, tootsoo, () => khariu);
  }

  async function tootsoolyo(tootsoo: Tootsoo): Promise<boolean> {
    if (!tolgoi || !uldsen.has(tootsoo)) return true;
    if (typeof tootsoo === 'number' && !tolgoi.zadargaaMedeelluud?.[tootsoo]) {
      uldsen.delete(tootsoo);
      return true;
    }
    const ilgeesenToo = bichsenuud.length;
    const khariu = await tootsoologdsonAvya(tootsoo);
    if (!khariu || !tolgoi) {
      // An empty reply ends it too: there is nothing more to wait for.
      if (khariu === null) uldsen.delete(tootsoo);
      return false;
    }
    // A quantity of the record that was typed earlier and still waits would replace this one: it comes again after it.
    const ekhnii = [...uldsen].find((each) => each === tootsoo || typeof each === 'string');
    const duussanEsekh = ekhnii === tootsoo;
    bichsenuud = bichsenuud.filter(
      (bichsen, index) =>
        index >= ilgeesenToo ||
        (bichsen.tootsoo !== undefined && (bichsen.tootsoo !== tootsoo || !duussanEsekh)),
    );
    if (!bichsenuud.some((bichsen) => bichsen.tootsoo === tootsoo)) uldsen.delete(tootsoo);
    solikh(bichsenuud.reduce(bichsenTavikh, khariu));
    return true;
  }

  function daraalald(tootsoo: Tootsoo): Promise<boolean> {
    daraalal = daraalal.then(() => tootsoolyo(tootsoo));
    return daraalal;
  }

  /**
   * Completes every recompute that is under way, has failed or waits for its field to be left. Resolves with the
   * record, or with null when one of them has failed.
   */
  async function tootsooDuusgakh(): Promise<GuitsetgeliinTolgoi | null> {
    await daraalal;
    while (uldsen.size > 0) {
      const [ekhnii] = uldsen;
      if (!(await daraalald(ekhnii!)) && uldsen.has(ekhnii!)) return null;
    }
    return tolgoi;
  }

  return {
    ekhlekh: solikh,
    /** Nothing is sent any more. */
    zogsookh() {
      tolgoi = null;
      uldsen.clear();
    },
    bichye,
    /** Something was typed or chosen. */
    uurchlugdsunEsekh: () => uurchlugdsun,
    /** The field has been left: recomputes it even when nothing has changed. */
    bichijDuussan(tootsoo: Tootsoo) {
      if (!tolgoi) return;
      uldsen.add(tootsoo);
      setTimeout(daraalald, DARALTIIN_KHULEELT, tootsoo);
    },
    tootsooDuusgakh,
    /** Resolves with false when the server has not taken them. */
    mushguluudOruulakh(mur: number, mushgultiinZadargaa: MaterialiinMushgult[]): Promise<boolean> {
      const utguud = { mushgultiinZadargaa, ashiglasanToo: mushgultiinNiilber(mushgultiinZadargaa) };
      bichye({ mur, utguud, tootsoo: mur });
      return daraalald(mur);
    },
    /** Puts the material `baarKodniiKhoch` in the place of that of a row. */
    async orluulya(mur: number, baarKodniiKhoch: string) {
      const { zadargaaMedeelluud, niitToo, baarKodniiKhoch: buteegdekhuun } = (await tootsooDuusgakh()) ?? {};
      if (!zadargaaMedeelluud) return;
      const khuselt = {
        zadargaaMedeelluud,
        niitToo,
        baarKodniiKhoch,
        buteegdekhuuniiBaarKodniiKhoch: buteegdekhuun,
        khuuchinBaarKodniiKhoch: zadargaaMedeelluud[mur]?.materialiinBaarKodniiKhoch ?? undefined,
      };
      const khariu = khariuniiJagsaalt<MaterialiinZartsuulalt>(
        await ilgeeye('mip_tem_uurchlukh', khuselt, { achaallakh: true }),
      );
      if (!khariu?.length || !tolgoi) return;
      uurchlugdsun = true;
      solikh({ ...tolgoi, zadargaaMedeelluud: khariu });
    },
  };
}

export type GuitsetgeliinUdirdagch = ReturnType<typeof guitsetgeliinUdirdagch>;
