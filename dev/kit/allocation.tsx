/*
 * Shows the window that spreads a quantity over rows of dates or serials, and two small components
 * that go with it. Each button stands for one state of the window: it sets the operation in the
 * shared state and then opens the window with the goods and rows of that state. What the window
 * hands back is kept here and printed as quantities, and notices of the app are caught and printed
 * below them.
 */
import { useEffect, useState } from 'react';
import type { Baraa, KhuvaarilsanMur } from '#/goods_model/turul';
import { DuusakhOgnooKhuvaarilakhTsonkh } from '#/goods_rows/khuvaarilakhTsonkh';
import { KhulKhesegShiidverlekhKhuvaarulakhTooZagvar } from '#/goods_rows/khuvaarilakhTsonkh/khulKheseg';
import { Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TsuvralKharuulakh_savlagaaBoloBaraanii } from '#/khuudas/bureldekhuunKheseg/tsuvralKharuulakh';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { Specimen } from './specimen';

const MILK: Baraa = {
  baarKodniiKhoch: '2000000100017',
  fex_baraaniiTurul: 'baraa_duusakhOgnoo',
  duusakhKhugatsaataiEsekh: 1,
  gargasanToo: 10,
};
/**
 * Its only package has the code of BOX, so the state that chooses BOX chooses a package these
 * goods really have.
 */
const KETTLE: Baraa = {
  baarKodniiKhoch: '2000000100024',
  fex_baraaniiTurul: 'baraa_savBaglaaTsuvraltai',
  duusakhKhugatsaataiEsekh: 0,
  savlagaanuud: [{ khoch: 'S1-4', khairtsganDakhiToo: 4, tsuvraltaiEsekh: 1 }],
};
const BOX = { khoch: 'S1-4', ner: 'Хайрцаг 4ш', khairtsganDakhiToo: 4, gargasanToo: 1 };

/**
 * A row that already has all its 6 pieces allocated, one with a large remainder and a package
 * serial, and one with nothing left. Of the 10 wanted for MILK, the first row leaves 4 to
 * allocate.
 */
const DATES = [
  { duusakhOgnoo: '2031-01-15', uldegdel: 6, too: 6 },
  { duusakhOgnoo: '2031-03-01', uldegdel: 1240, savlagaaniiTsuvral: 'X104533' },
  { duusakhOgnoo: '2031-06-30', uldegdel: 0 },
];
const SERIALS = [
  { savlagaaniiTsuvral: 'X104533', tsuvral: 'N4410982', duusakhOgnoo: '2031-06-30', uldegdel: 1 },
  { savlagaaniiTsuvral: 'X220871', uldegdel: 1 },
  { tsuvral: 'N5120007', uldegdel: 3 },
];

const STATES = {
  'Дуусах огноо': { songogdsonBaraa: MILK, rows: DATES },
  'Мөшгөлт, савлагаа, харах': {
    songogdsonBaraa: MILK,
    songogdsonSavlagaa: BOX,
    songogdsonMushgult: { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 90, gargasanToo: 10 },
    ajillakhGorim: 'kharakh',
    rows: DATES,
  },
  Цуврал: { songogdsonBaraa: KETTLE, songogdsonSavlagaa: BOX, rows: SERIALS },
  'Машинаас борлуулах': { songogdsonBaraa: MILK, rows: [...DATES, ...DATES, ...DATES] },
  Мөргүй: { songogdsonBaraa: MILK, rows: [] },
};

export default function Allocation() {
  const [opened, setOpened] = useState<keyof typeof STATES | null>(null);
  const [saved, setSaved] = useState<KhuvaarilsanMur[]>([]);
  const [message, setMessage] = useState('');
  useEffect(() => {
    tuluvUgukh({ sonorduulgaKharuulakh: (title, text) => setMessage(`${title}: ${text}`) });
  }, []);
  // With nothing opened, rows is null and no other props are passed. That differs from the last
  // state, whose empty list opens the window without a row.
  const { rows = null, ...state } = opened ? STATES[opened] : {};
  return (
    <>
      <Specimen name="DuusakhOgnooKhuvaarilakhTsonkh">
        {(Object.keys(STATES) as (keyof typeof STATES)[]).map((name) => (
          <Tovch
            key={name}
            tovchniiNer={name}
            tovchDarakh={() => {
              // The label is the key in STATES too, so it has to be renamed in both places.
              const sale = name === 'Машинаас борлуулах';
              // Set before the window opens. The other buttons must overwrite it, as the shared
              // state would otherwise keep the operation of the sale.
              tuluvUgukh({ songogdsonTsesniiNer: sale ? tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG : '' });
              setOpened(name);
            }}
          />
        ))}
        <WEMText text={`Хадгалсан: ${saved.map(({ too }) => too).join(', ')}`} usgiinKhemjee={14} />
        <WEMText text={message} usgiinKhemjee={14} />
        <DuusakhOgnooKhuvaarilakhTsonkh
          {...state}
          dialogKharuulakh={opened !== null}
          setdialogKharuulakh={() => setOpened(null)}
          kharuulakhDuusakhOgnoonuud={rows}
          setkharuulakhDuusakhOgnoonuud={() => {}}
          uildel={(allocated) => {
            // The new rows replace the earlier ones: 6 and 4 are printed as `6, 4`. The window is
            // closed here, by the same state that opened it.
            setSaved(allocated);
            setOpened(null);
          }}
        />
      </Specimen>
      <Specimen name="KhulKhesegShiidverlekhKhuvaarulakhTooZagvar">
        {[10, 11, 9, 124000].map((allocated) => (
          <KhulKhesegShiidverlekhKhuvaarulakhTooZagvar
            key={allocated}
            shiidverlekhToo={10}
            khuvaarilsanToo={allocated}
          />
        ))}
        <KhulKhesegShiidverlekhKhuvaarulakhTooZagvar khuvaarilsanToo={4} />
      </Specimen>
      <Specimen name="TsuvralKharuulakh_savlagaaBoloBaraanii">
        {SERIALS.map((row, index) => (
          <TsuvralKharuulakh_savlagaaBoloBaraanii key={index} ugugdul={row} />
        ))}
        <TsuvralKharuulakh_savlagaaBoloBaraanii
          ugugdul={{ savlagaaniiKhoch: 'Zadgai', duusakhOgnoo: '2031-06-30', uldegdel: 1500 }}
          ajillakhGorim="baraa_duusakhOgnoo_savBaglaaTsuvraltai"
          turuliinKhoch="ShiljiltKhudulguunGargakh"
        />
      </Specimen>
    </>
  );
}
