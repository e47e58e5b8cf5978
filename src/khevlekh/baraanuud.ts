/** The goods rows of a sale receipt: what was ordered, and what came with it as a gift. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { baraaniiMurOlogch } from '#/goods_model/khuvaarilalt';
import { tooBolgokh, tooNemekh, tooNiilber } from '#/goods_model/too';
import type { Baraa, KhuvaarilsanMur, Too } from '#/goods_model/turul';
import type { Buleg } from '#/server_client/turul';
import type { BaraaniiZagvar, KhuvaariinMur } from './baraaniiMur';

export interface KhevlekhBaraa {
  too: Too;
  negjUne?: Too | null;
}

export interface BaraaniiMuruud<Mur> {
  undsen: Mur[];
  uramshuulsan: Mur[];
  undsenBaraanuud: KhevlekhBaraa[];
  uramshuulsanBaraanuud: KhevlekhBaraa[];
}

type Tulkhuur = 'duusakhOgnoo' | 'tsuvral';

/**
 * The band of an allocation row tells several lines of the same goods apart. Goods with a single line are found
 * without it: ordered by band, that line says 0 to 0 where its rows carry the band.
 */
function zaagguiBolgokh(muruud?: KhuvaarilsanMur[] | null, baraanuud?: Baraa[] | null) {
  const murniiToo = new Map<string, number>();
  for (const { baarKodniiKhoch } of baraanuud ?? [])
    murniiToo.set(String(baarKodniiKhoch), (murniiToo.get(String(baarKodniiKhoch)) ?? 0) + 1);
  return muruud?.map((mur) =>
    murniiToo.get(String(mur.baarKodniiKhoch)) === 1
      ? { ...mur, ekhlekhKhugatsaa: null, duusakhKhugatsaa: null }
      : mur,
  );
}

/** Pieces by expiry date, the oldest first, or by serial. None for goods whose boxes alone have serials. */
function negtgekh(muruud: KhuvaarilsanMur[], tulkhuur: Tulkhuur): KhuvaariinMur[] {
  const toonuud = new Map<string, number>();
  for (const mur of muruud) {
    const khairtsag = mur.savlagaaniiKhoch && mur.khairtsganDakhiToo ? tooBolgokh(mur.khairtsganDakhiToo) : 1;
    const temdeg = mur[tulkhuur] ?? '';
    toonuud.set(temdeg, tooNemekh(toonuud.get(temdeg), tooBolgokh(mur.too) * khairtsag));
  }
  const khariu = [...toonuud]
    .filter(([, too]) => too > 0)
    .map(([temdeg, too]) => ({ [tulkhuur]: temdeg, too }));
  if (!khariu.some((mur) => mur[tulkhuur])) return [];
  return tulkhuur === 'tsuvral'
    ? khariu
    : khariu.sort((a, b) => (String(a.duusakhOgnoo) < String(b.duusakhOgnoo) ? -1 : 1));
}

const niilbertei = (muruud: KhuvaariinMur[], too: number): KhuvaariinMur[] =>
  tooNiilber(muruud, (mur) => mur.too) === too ? muruud : [];

/**
 * Gifts take the oldest pieces, the order the rest; one date may be split between them. Rows that don't add up to
 * the quantity are not shown: the line is one plain row then.
 */
function uramshuulalZakhialgandKhuvaakh(
  muruud: KhuvaariinMur[],
  uramshuulal: number,
  zakhialga: number,
): { uramshuulsan: KhuvaariinMur[]; undsen: KhuvaariinMur[] } {
  if (!(uramshuulal > 0)) return { uramshuulsan: [], undsen: niilbertei(muruud, zakhialga) };
  if (niilbertei(muruud, uramshuulal).length)
    return { uramshuulsan: muruud, undsen: niilbertei(muruud, zakhialga) };
  const uramshuulsan: KhuvaariinMur[] = [];
  const undsen: KhuvaariinMur[] = [];
  let uldsen = uramshuulal;
  for (const mur of muruud) {
    const avsan = Math.min(uldsen, mur.too);
    const uldegdel = tooNemekh(mur.too, -avsan);
    uldsen = tooNemekh(uldsen, -avsan);
    if (avsan > 0) uramshuulsan.push({ ...mur, too: avsan });
    if (uldegdel > 0) undsen.push({ ...mur, too: uldegdel });
  }
  return { uramshuulsan: niilbertei(uramshuulsan, uramshuulal), undsen: niilbertei(undsen, zakhialga) };
}

export function baraaniiJagsaaltbeldekh<Mur>(
  barimt: BarimtiinMedeelel,
  khuvaari: { mushgultuud?: KhuvaarilsanMur[] | null; tsuvraluud?: KhuvaarilsanMur[] | null },
  { duusakhOgnootoi, buleg }: { duusakhOgnootoi: boolean; buleg?: Buleg },
  zagvar: BaraaniiZagvar<Mur>,
): BaraaniiMuruud<Mur> {
  const khariu: BaraaniiMuruud<Mur> = {
    undsen: [],
    uramshuulsan: [],
    undsenBaraanuud: [],
    uramshuulsanBaraanuud: [],
  };
  const mushgultuud = baraaniiMurOlogch(
    duusakhOgnootoi ? zaagguiBolgokh(khuvaari.mushgultuud, barimt.baraanuud) : null,
  );
  const tsuvraluud = baraaniiMurOlogch(zaagguiBolgokh(khuvaari.tsuvraluud, barimt.baraanuud));

  for (const baraa of barimt.baraanuud ?? []) {
    const { negjUne, uurchlugdsunZakhialgiinToo, uurchlugdsunUramshuulliinToo } = baraa;
    const zakhialga = tooBolgokh(uurchlugdsunZakhialgiinToo);
    const uramshuulal = tooBolgokh(uurchlugdsunUramshuulliinToo);
    const ognoogoor = uramshuulalZakhialgandKhuvaakh(
      negtgekh(mushgultuud(baraa), 'duusakhOgnoo'),
      uramshuulal,
      zakhialga,
    );
    const tsuvralaar = uramshuulalZakhialgandKhuvaakh(
      negtgekh(tsuvraluud(baraa), 'tsuvral'),
      uramshuulal,
      zakhialga,
    );
    if (zakhialga > 0) {
      const muruud = ognoogoor.undsen.length ? ognoogoor.undsen : tsuvralaar.undsen;
      khariu.undsenBaraanuud.push({ too: uurchlugdsunZakhialgiinToo!, negjUne });
      khariu.undsen.push(...zagvar(baraa, zakhialga, muruud, khariu.undsenBaraanuud.length));
    }
    if (uramshuulal > 0) {
      const muruud = ognoogoor.uramshuulsan.length ? ognoogoor.uramshuulsan : tsuvralaar.uramshuulsan;
      khariu.uramshuulsanBaraanuud.push({ too: uurchlugdsunUramshuulliinToo!, negjUne });
      khariu.uramshuulsan.push(...zagvar(baraa, uramshuulal, muruud, khariu.uramshuulsanBaraanuud.length));
    }
  }

  // A van sale has its gifts in the promotions themselves; each of the two lists is numbered from 1.
  if (buleg === 'AmbaariinTugeegch')
    for (const olgoltuud of [
      (barimt.uramshuulluud ?? []).flatMap(({ olgolt }) => olgolt ?? []),
      barimt.dungiinUramshuulal?.olgolt ?? [],
    ]) {
      const avsan = olgoltuud.filter(({ too }) => tooBolgokh(too) > 0);
      for (const [index, baraa] of avsan.entries()) {
        khariu.uramshuulsan.push(...zagvar(baraa, tooBolgokh(baraa.too), [], index + 1));
        khariu.uramshuulsanBaraanuud.push({ too: baraa.too!, negjUne: baraa.negjUne });
      }
    }
  return khariu;
}
