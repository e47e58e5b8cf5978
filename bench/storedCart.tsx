/*
 * Measures how long an unfinished order takes to go into the phone's store and come back, and
 * shows the times as one text for a test to read. The effect first sets an employee, an operation
 * and a customer in the shared state, builds the lines once, and then runs the rounds on the same
 * store. Nothing is shown until the last round is done.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import type { Baraa } from '#/goods_model/turul';
import {
  sanakhOigoosAvya,
  sanakhOiKhadgalagchUusgekh,
} from '#/khuudas/danKhuudas/uildluud/baraa/tsugluulga/sanakhOi';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { KhandakhErkh } from '#/server_client/turul';
import { goods } from '../practice/data/goods';
import { goodsRow } from '../practice/data/goodsRow';

/** As much text as a picture of a goods row. */
const PICTURE = 'iVBORw0KGgo'.repeat(1000);

/** Writes an unfinished order of 500 lines with pictures to the phone and reads it again, many times. */
export default function StoredCart() {
  const [times, setTimes] = useState('');
  useEffect(() => {
    tuluvUgukh({
      khandakhErkh: {
        buleg: 'KhudaldaaniiTuluulugch',
        ajiltniiKhoch: 'A1',
        nevtrekhKhoch: 'bat',
      } as KhandakhErkh,
      songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH,
      zochilsonKhariltsagch: { Khoch: 'K1', Ner: 'Нарлаг' },
    });
    const lines = goods.slice(0, 500).map((each) => {
      const line = { ...goodsRow(each, ['Төв агуулах']), too: 2, zurag: PICTURE } as unknown as Baraa;
      return line;
    });
    const screen = { params: {}, ajillakhBuleg: 'KhudaldaaniiTuluulugch' } as const;
    const store = sanakhOiKhadgalagchUusgekh();
    async function round(): Promise<number> {
      const start = performance.now();
      store(screen, { tsugluulsanBaraa: lines, mushgultiinJagsaalt: [] });
      const read = await sanakhOigoosAvya(screen);
      // A missing order gives undefined here, which isn't 500 either. Each line goes in with a
      // picture of 11,000 characters, and the first one must come back without it.
      if (read?.tsugluulsanBaraa.length !== 500 || read.tsugluulsanBaraa[0]!.zurag)
        throw new Error('The order came back changed.');
      return performance.now() - start;
    }
    (async () => {
      const all: number[] = [];
      // Each round is awaited before the next begins, so no two of the fifteen times overlap.
      for (let i = 0; i < 15; i++) all.push(await round());
      setTimes(all.join(' '));
    })();
  }, []);
  return <Text testID="times">{times}</Text>;
}
