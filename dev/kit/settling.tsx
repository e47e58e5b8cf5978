/*
 * Opens the screens for gifts, matrix discounts and discounted goods with sample documents, and
 * prints what they hand back. The buttons navigate with parameters built from the constants here,
 * and the callbacks in those parameters write to one message. Notices sent through the store are
 * written to the same message, so the latest event replaces the one before.
 */
import { useEffect, useState } from 'react';
import type { BarimtiinMedeelel, BmKhariu, Olgolt } from '#/goods_model/barimt';
import type { Baraa } from '#/goods_model/turul';
import { Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { APPZAM } from '#/server_client/appzam';
import { butsakh, neekh } from '#/server_client/khudulguun';
import { tuluvUgukh } from '#/server_client/tuluv';
import { Specimen } from './specimen';

/**
 * `more` is spread last, so it can replace the price of 1000 and the quantity of 7 as well as add
 * fields.
 */
const line = (baarKodniiKhoch: string, baarKodniiNer: string, more: Partial<Baraa>): Baraa => ({
  baarKodniiKhoch,
  baarKodniiNer,
  negjUne: 1000,
  too: 7,
  ...more,
});

/**
 * The discounted price agrees with the percentage: 1000 less 5% is 950.
 */
const YOGHURT = line('8656001000017', 'Тараг 500гр', {
  khyamdarsanUne: 950,
  khyamdraliinMedeelel: {
    bagtsiinNer: 'Улирлын хямдрал',
    tailbar: 'Сүү, сүүн бүтээгдэхүүн',
    khyamdrakhKhuvi: 5,
  },
});
/**
 * The bands follow one another without gap or overlap, and their quantities, 2 + 0 + 5, add up to
 * the 7 that line() sets. Keep that sum when a band changes.
 */
const CHEESE = line('8656001000024', 'Бяслаг, хатуу, боодолтой, 1.2 кг, экспортын савлагаатай', {
  negjUne: 125999,
  mushgultiinKhyamdralEsekh: true,
  mushgultuud: [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, khuvi: 20, too: 2 },
    { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 60, khuvi: 10, too: 0 },
    { ekhlekhKhugatsaa: 61, duusakhKhugatsaa: 99999, khuvi: 0, too: 5 },
  ],
});

/**
 * The amounts follow from 900,000: 3% is 27,000, and the matrix offers 10%, 5% and 15% as 90,000,
 * 45,000 and 135,000. Percentages and amounts are matched by position, and the chosen 5% has to
 * agree with the 45,000 in khyamdral.
 */
const DOCUMENT: BarimtiinMedeelel = {
  baraanuud: [YOGHURT, CHEESE],
  dungiinKhyamdral: {
    bagtsiinNer: 'Их дүнтэй захиалгын хямдрал',
    khyamdrakhKhuvi: 3,
    khyamdral: 27000,
    tootssonDun: 900000,
  },
  matritsiinMedeelel: {
    bagtsiinNer: 'Тавиурын матриц',
    tailbar: 'Тавиурын 60 хувийг манай бараа эзэлсэн байна.',
    matritsiinKhuviud: [10, 5, 15],
    matritsiinDunguud: [90000, 45000, 135000],
    songogdsonKhuvi: 5,
    khyamdral: 45000,
    tootssonDun: 900000,
  },
};

/**
 * The code ends in the length of the name, so 'Цүнх' gets 865600200004. Two names of equal length
 * get the same code; within one promotion the lengths must differ.
 */
const gift = (
  bagtsiinDugaar: number,
  ner: string,
  olgokhToo: number,
  more: Partial<Olgolt> = {},
): Olgolt => ({
  baarKodniiKhoch: `86560020000${ner.length}`,
  baarKodniiNer: ner,
  bagtsiinDugaar,
  olgokhToo,
  too: 0,
  ...more,
});
/**
 * A function and not a constant, so that each opening starts from new objects and nothing a screen
 * changes is carried into the next one. The first promotion has two gifts under number 1 and one
 * under number 2; the second has a davtamj of 0.
 */
const promotions = (): BarimtiinMedeelel => ({
  baraanuud: [],
  niitUramshuulaldUgsunBaraaniiToo: -1,
  uramshuulluud: [
    {
      khoch: 'U1',
      bagtsiinNer: '10 тараг авбал бэлэгтэй',
      tailbar: 'Нэг захиалгад 3 удаа',
      davtamj: 3,
      olgolt: [
        gift(1, 'Тараг 500гр', 2, { duusakhKhugatsaataiEsekh: 1 }),
        gift(1, 'Халбага, модон, иж бүрдэл 6 ширхэгтэй', 1),
        gift(2, 'Сүү 1л', 4, { bolomjitUldegdel: 1 }),
      ],
    },
    { khoch: 'U2', bagtsiinNer: 'Дууссан урамшуулал', davtamj: 0, olgolt: [gift(0, 'Аяга', 1)] },
  ],
  dungiinUramshuulal: {
    khoch: 'D1',
    bagtsiinNer: 'Их дүнтэй захиалгын бэлэг',
    davtamj: 1,
    olgolt: [gift(0, 'Цүнх', 1), gift(0, 'Малгай', 1)],
  },
});

/** The screens that settle what a priced document offers. */
export default function Settling() {
  const [message, setMessage] = useState('');
  useEffect(() => {
    tuluvUgukh({ sonorduulgaKharuulakh: (title, text) => setMessage(`${title}: ${text}`) });
  }, []);
  // Also passed to the discount screen as matritsNeekh, which may call it with a flag. The button
  // for the matrix wraps it in a function without arguments, so that nothing from the press is
  // taken for that flag.
  const openMatrix = (khbkhuudas?: boolean) =>
    neekh(APPZAM.UILDLUUD.MatritsSongokh, {
      barimtiinMedeelel: DOCUMENT,
      khbkhuudas,
      // With the flag set, a choice goes back two screens instead of one: the matrix and the
      // screen beneath it.
      matritsSongokh: (percentage) => {
        setMessage(`Матриц: ${percentage}%`);
        butsakh();
        if (khbkhuudas) butsakh();
      },
    });
  // Takes a partial document, because the count is the one field it reads.
  const handedBack = ({ niitUramshuulaldUgsunBaraaniiToo: too }: Partial<BarimtiinMedeelel>) =>
    setMessage(`Бэлгийн тоо: ${too}`);
  // Built anew for each press. The two documents are equal but separate, so a change to one leaves
  // the other as the original to compare with.
  const orderParams = () => ({
    barimtiinMedeelel: promotions(),
    ankhniiUgugdul: promotions(),
    ajillakhGorim: 'kheviin' as const,
    setBarimtiinMedeelel: handedBack,
    // This callback receives the document wrapped in an answer, so it is unwrapped for the shared
    // handler.
    setbmKhariu: ({ barimtiinMedeelel }: BmKhariu) => handedBack(barimtiinMedeelel),
  });
  return (
    <>
      <WEMText text={message} />
      <Specimen name="UramshuulsanBaraa">
        <Tovch
          tovchniiNer="Урамшуулал"
          tovchDarakh={() => neekh(APPZAM.UILDLUUD.UramshuulsanBaraa, orderParams())}
        />
        <Tovch
          tovchniiNer="Урамшуулал, дуусах огноотой"
          tovchDarakh={() => neekh(APPZAM.UILDLUUD.UramshuulsanBaraa_nyarav, orderParams())}
        />
        <Tovch
          tovchniiNer="Хүргэлтийн урамшуулал"
          tovchDarakh={() =>
            neekh(APPZAM.UILDLUUD.UramshuulsanBaraa_tugeegch, {
              barimtiinMedeelel: promotions(),
              setbmKhariu: ({ barimtiinMedeelel }) => handedBack(barimtiinMedeelel),
            })
          }
        />
      </Specimen>
      <Specimen name="MatritsSongokh">
        <Tovch tovchniiNer="Матриц сонгох" tovchDarakh={() => openMatrix()} />
      </Specimen>
      <Specimen name="KhyamdarsanBaraa">
        <Tovch
          tovchniiNer="Хямдралтай бараа"
          tovchDarakh={() =>
            neekh(APPZAM.UILDLUUD.KhyamdarsanBaraa, {
              ugugdul: {
                ...DOCUMENT,
                khyamdraluud: [{ ...YOGHURT.khyamdraliinMedeelel, baraanuud: [YOGHURT, YOGHURT] }],
                musgultiinKhyamdraluud: [CHEESE],
              },
              ajillakhGorim: 'kheviin',
              matritsNeekh: openMatrix,
            })
          }
        />
      </Specimen>
    </>
  );
}
