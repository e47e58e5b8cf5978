/** The page of a direct sale: goods and gifts, totals, signatures, and the e-receipt with its QR code. */
import { uneBolgokh } from '#/goods_model/baraaTsugluulakh';
import type { BarimtiinMedeelel, Olgolt } from '#/goods_model/barimt';
import { negEsekh, tooBolgokh, tooNiilber } from '#/goods_model/too';
import { dunText } from '../tsaas';
import { khevlekhBarimt } from '../turul';
import { html } from './html';
import {
  type Bagana,
  baiguullagiinKhayag,
  baraaniiKhusnegt,
  delgerengui,
  garchig,
  gariinUseguud,
  type KhuudasniiUgugdul,
  khuudas,
  MAYAGTIIN_TOLGOI,
  MUR_ZAI,
  niitDun,
  taluud,
  unuudur,
  urjver,
} from './khuree';

/**
 * `BELGIIN_BAGANUUD` takes these by position: the first four as they are, the next three with
 * another `utga`. A column added or moved here shifts the gifts too, and the colspan of 8 over
 * them counts these seven and the row number.
 */
const BAGANUUD: Bagana<BarimtiinMedeelel['baraanuud'][number]>[] = [
  { urgun: 108, garchig: 'Баар код', utga: (baraa) => baraa.baarKodniiKhoch },
  { urgun: 180, garchig: 'Баар кодны нэр', utga: (baraa) => baraa.baarKodniiNer },
  { urgun: 64, garchig: 'Тоо', zereg: 'gol', utga: (baraa) => dunText(baraa.too) },
  { urgun: 76, garchig: 'Үнэ', zereg: 'baruun', utga: (baraa) => dunText(uneBolgokh(baraa.negjUne)) },
  { urgun: 103, garchig: 'Дүн', zereg: 'baruun', utga: (baraa) => dunText(baraa.niitDun) },
  {
    urgun: 76,
    garchig: 'Хямдарсан үнэ',
    zereg: 'baruun',
    utga: (baraa) => dunText(uneBolgokh(baraa.khyamdarsanUne)),
  },
  {
    urgun: 103,
    garchig: 'Хямдарсан дүн',
    zereg: 'baruun',
    // Reckoned from price and count, while the "Дүн" column prints the stored `niitDun`. A
    // `khyamdarsanUne` of 1234.5 and a count of 3 give 3,703.50; a price of -1 gives 0.
    utga: (baraa) => urjver(baraa.khyamdarsanUne, baraa.too),
  },
];

/** Gifts have no discounted price. */
const BELGIIN_BAGANUUD: Bagana<Olgolt>[] = [
  ...BAGANUUD.slice(0, 4),
  { ...BAGANUUD[4]!, utga: (beleg) => urjver(beleg.negjUne, beleg.too) },
  { ...BAGANUUD[5]!, utga: () => '' },
  { ...BAGANUUD[6]!, utga: () => '' },
];

/**
 * One flat list: gifts from `uramshuulluud` in their order, then those of `dungiinUramshuulal`.
 * Missing lists count as empty, and gifts with a count of 0 fall out here, before rows are
 * numbered.
 */
const belguud = ({ uramshuulluud, dungiinUramshuulal }: BarimtiinMedeelel): Olgolt[] =>
  [...(uramshuulluud ?? []), dungiinUramshuulal]
    .flatMap((uramshuulal) => uramshuulal?.olgolt ?? [])
    .filter(({ too }) => tooBolgokh(too) > 0);

/**
 * `ajiltniiNer` decides which address of the other party is shown, home or office, by the same
 * test for an empty name with which `taluud` picks the name above it.
 */
export function ShuudBorluulaltHTML({
  khevlekhMedeelel,
  khariltsagchAjiltniiMedeelel: mur,
  orchin,
  qrZurag,
}: KhuudasniiUgugdul): string {
  const barimt = khevlekhBarimt(khevlekhMedeelel);
  const { baiguullagiinMedeelel: baiguullaga } = orchin;
  // May be missing; then its number and lottery code leave empty places. The picture depends on
  // `qrZurag` alone, which the caller makes beforehand, as this function can't wait for it.
  const nuatus = khevlekhMedeelel.nuatus;
  const beleg = belguud(barimt);
  // Gifts get a table of their own, numbered from 1, only when there are any; having the same
  // widths, it continues the columns of the goods. The count takes in the goods alone, and the
  // three sums are the document's own. A `tulburiinKhelber` that `negEsekh` doesn't accept is
  // printed as credit.
  return khuudas(
    MAYAGTIIN_TOLGOI,
    garchig('Шууд борлуулалт', 'dund', '(Бараа материалын борлуулалт НӨАТ-тэй)'),
    MUR_ZAI,
    taluud(orchin, barimt),
    MUR_ZAI,
    delgerengui([
      ['ТТД:', baiguullaga?.tatvarTulugchiinDugaar, 'ТТД:', mur?.BURTGELIINDUGAAR],
      ['Утас:', baiguullaga?.ajliinUtas, 'Утас:', mur?.UTAS],
      [
        'Хаяг:',
        baiguullagiinKhayag(baiguullaga),
        'Хаяг:',
        barimt.ajiltniiNer ? mur?.GERIINKHAYAG : mur?.ALBANKHAYAG,
      ],
      ['Огноо:', unuudur(orchin), 'ДДТД:', nuatus?.ddtd],
      ['Төлбөрийн хэлбэр:', negEsekh(barimt.tulburiinKhelber) ? 'Бэлэн' : 'Зээл', 'Утга:', barimt.tailbar],
    ]),
    baraaniiKhusnegt(BAGANUUD, barimt.baraanuud),
    beleg.length
      ? baraaniiKhusnegt(
          BELGIIN_BAGANUUD,
          beleg,
          html`<tr class="garchig"><td colspan="8" class="tod">Урамшууллын бараа:</td></tr>`,
        )
      : html``,
    niitDun([
      ['Барааны тоо:', dunText(tooNiilber(barimt.baraanuud, ({ too }) => too))],
      ['Нийт үнийн дүн:', dunText(barimt.niitDun)],
      ['Нийт хямдрал:', dunText(barimt.niitKhyamdral)],
      ['Төлөх дүн:', dunText(barimt.tulukhDun)],
    ]),
    // The e-receipt takes no room: it lies over the empty left part of the signatures.
    html`<div style="position:relative;break-inside:avoid">
<div style="position:absolute;left:70px;top:0">${nuatus?.sugalaa}</div>
${qrZurag ? html`<img alt="" src="data:image/png;base64,${qrZurag}" style="position:absolute;left:60px;top:20px;width:100px;height:100px">` : ''}
${gariinUseguud(orchin)}</div>`,
  );
}
