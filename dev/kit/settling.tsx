import { useEffect, useState } from 'react';
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { Baraa } from '#/goods_model/turul';
import { Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { APPZAM } from '#/server_client/appzam';
import { butsakh, neekh } from '#/server_client/khudulguun';
import { tuluvUgukh } from '#/server_client/tuluv';
import { Specimen } from './specimen';

const line = (baarKodniiKhoch: string, baarKodniiNer: string, more: Partial<Baraa>): Baraa => ({
  baarKodniiKhoch,
  baarKodniiNer,
  negjUne: 1000,
  too: 7,
  ...more,
});

const YOGHURT = line('8656001000017', 'Тараг 500гр', {
  khyamdarsanUne: 950,
  khyamdraliinMedeelel: {
    bagtsiinNer: 'Улирлын хямдрал',
    tailbar: 'Сүү, сүүн бүтээгдэхүүн',
    khyamdrakhKhuvi: 5,
  },
});
const CHEESE = line('8656001000024', 'Бяслаг, хатуу, боодолтой, 1.2 кг, экспортын савлагаатай', {
  negjUne: 125999,
  mushgultiinKhyamdralEsekh: true,
  mushgultuud: [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, khuvi: 20, too: 2 },
    { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 60, khuvi: 10, too: 0 },
    { ekhlekhKhugatsaa: 61, duusakhKhugatsaa: 99999, khuvi: 0, too: 5 },
  ],
});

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

/** The screens that settle what a priced document offers. */
export default function Settling() {
  const [message, setMessage] = useState('');
  useEffect(() => {
    tuluvUgukh({ sonorduulgaKharuulakh: (title, text) => setMessage(`${title}: ${text}`) });
  }, []);
  const openMatrix = (khbkhuudas?: boolean) =>
    neekh(APPZAM.UILDLUUD.MatritsSongokh, {
      barimtiinMedeelel: DOCUMENT,
      khbkhuudas,
      matritsSongokh: (percentage) => {
        setMessage(`Матриц: ${percentage}%`);
        butsakh();
        if (khbkhuudas) butsakh();
      },
    });
  return (
    <>
      <WEMText text={message} />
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
