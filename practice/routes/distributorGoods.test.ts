/*
 * Checks that the goods a distributor can take back show the same quantity however they are broken
 * down. It calls the route directly and compares each total with its lots, its serials and its
 * packages.
 */
import { employees } from '../data/employees';
import type { PracticeRequest } from '../types';
import { routes } from './distributorGoods';

interface Row {
  uldegdel: number;
  savlagaanuud:
    | {
        khairtsganDakhiToo: number;
        uldegdel: number;
        uldegdelKhutlukhEsekh: number;
        mushgultuud?: { uldegdel: number }[];
        tsuvraluud?: { uldegdel: number }[];
      }[]
    | null;
  mushgultuud: { uldegdel: number }[] | null;
  tsuvraluud: { uldegdel: number }[] | null;
}

/**
 * The first distributor among the sample employees; the goods come from his places.
 */
const employee = employees.find(({ buleg }) => buleg === 'Tugeegch')!;

// 'butsaalt' reads the places for returned goods, the other word those for ordinary stock.
test.each(['engiin', 'butsaalt'])(
  'goods to take back ("%s") add up in every breakdown',
  (uldegdelKharakhTuluv) => {
    const rows = routes.bts_tugeegcheesAguulakhiinBaraaniiMedeelelAvya!({
      body: { uldegdelKharakhTuluv },
      employee,
    } as unknown as PracticeRequest) as Row[];
    // Guards the loop below, which would pass without checking anything if the answer were empty.
    expect(rows.length).toBeGreaterThan(5);
    for (const { uldegdel, savlagaanuud, mushgultuud, tsuvraluud } of rows) {
      for (const parts of [mushgultuud, tsuvraluud])
        if (parts) expect(parts.reduce((sum, part) => sum + part.uldegdel, 0)).toBe(uldegdel);
      // Inside a package the quantities are boxes, not pieces, so its parts are compared with its
      // own uldegdel.
      for (const { uldegdel, ...savlagaa } of savlagaanuud ?? []) {
        const parts = savlagaa.mushgultuud ?? savlagaa.tsuvraluud;
        if (parts) expect(parts.reduce((sum, part) => sum + part.uldegdel, 0)).toBe(uldegdel);
      }
      // Packages add up to the goods if none of them merely restates the same pieces: 2 boxes of
      // 12 and 5 loose ones are 29.
      if (savlagaanuud?.every(({ uldegdelKhutlukhEsekh }) => uldegdelKhutlukhEsekh === 1))
        expect(savlagaanuud.reduce((sum, each) => sum + each.uldegdel * each.khairtsganDakhiToo, 0)).toBe(
          uldegdel,
        );
    }
  },
);
