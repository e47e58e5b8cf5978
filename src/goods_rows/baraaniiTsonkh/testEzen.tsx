/*
 * Acts as the screen around an item window in tests: a host component owns the state that the
 * window reads and writes, and renders the window under test from it. Each render puts a fresh
 * object of values and setters on a shared holder. A test gets that holder from the exported
 * function, opens a line with neekh, and afterwards reads odoo again.
 */
import { render } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import type { Baraa, KhuvaarilsanMur } from '#/goods_model/turul';
import type { KhuvaarilakhMur } from '../khuvaarilakhTsonkh/durem';
import type { TsonkhniiEzen } from './ezen';

export interface TestEzen extends TsonkhniiEzen {
  kharuulakh: boolean;
  setKharuulakh: (kharuulakh: boolean) => void;
  mushgultiinJagsaalt: KhuvaarilsanMur[];
  khuvaarilakhEsekh: boolean;
  kharuulakhDuusakhOgnoonuud: KhuvaarilakhMur[] | null;
  /** Opens the window for a line the way screens do. */
  neekh: (baraa: Baraa) => void;
}

interface EzenProps {
  tsonkh: (ezen: TestEzen) => ReactNode;
  ekhniiJagsaalt: Baraa[];
  delgets: { odoo: TestEzen };
}

function Ezen({ tsonkh, ekhniiJagsaalt, delgets }: EzenProps) {
  const [kharuulakh, setKharuulakh] = useState(false);
  const [songogdsonBaraa, setSongogdsonBaraa] = useState<Baraa | null>(null);
  const [tsugluulsanBaraa, setTsugluulsanBaraa] = useState(ekhniiJagsaalt);
  const [tsugluulsanBaraa_Umnukh, setTsugluulsanBaraa_Umnukh] = useState<Baraa[]>([]);
  const [mushgultiinJagsaalt, setmushgultiinJagsaalt] = useState<KhuvaarilsanMur[]>([]);
  const [mushgultiinJagsaalt_Umnukh, setUmnukhKhuvaarilalt] = useState<KhuvaarilsanMur[]>([]);
  const [khuvaarilakhEsekh, setKhuvaarilakhEsekh] = useState(false);
  const [kharuulakhDuusakhOgnoonuud, setkharuulakhDuusakhOgnoonuud] = useState<KhuvaarilakhMur[] | null>(
    null,
  );
  // Assigned during render, so odoo belongs to the latest render. A test that keeps an old odoo
  // sees the old values, and neekh taken from it copies the old lists.
  delgets.odoo = {
    kharuulakh,
    setKharuulakh,
    songogdsonBaraa,
    setSongogdsonBaraa,
    tsugluulsanBaraa,
    setTsugluulsanBaraa,
    tsugluulsanBaraa_Umnukh,
    mushgultiinJagsaalt,
    setmushgultiinJagsaalt,
    mushgultiinJagsaalt_Umnukh,
    khuvaarilakhEsekh,
    setdialogKharuulakh_duusakhOgnooKhuvaarilakh: setKhuvaarilakhEsekh,
    kharuulakhDuusakhOgnoonuud,
    setkharuulakhDuusakhOgnoonuud,
    sanalBolgokhiinShaltgaanKhadgalakh: () => {},
    neekh(baraa) {
      // Deep copies keep the sides apart: editing the opened line in place does not change the
      // caller's object, and later changes to the live lists do not reach the _Umnukh snapshots.
      setSongogdsonBaraa(structuredClone(baraa));
      setTsugluulsanBaraa_Umnukh(structuredClone(tsugluulsanBaraa));
      setUmnukhKhuvaarilalt(structuredClone(mushgultiinJagsaalt));
      setKharuulakh(true);
    },
  };
  return tsonkh(delgets.odoo);
}

/** A screen that collects goods around one item window; answers with what the screen holds at the moment. */
export function ezentei(tsonkh: EzenProps['tsonkh'], ekhniiJagsaalt: Baraa[] = []): { odoo: TestEzen } {
  const delgets = {} as { odoo: TestEzen };
  render(<Ezen tsonkh={tsonkh} ekhniiJagsaalt={ekhniiJagsaalt} delgets={delgets} />);
  return delgets;
}
