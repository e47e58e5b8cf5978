/*
 * Renders the expiry band window over a test owner and a mocked server, then types and presses in
 * it and reads what the owner holds. Role and screen are stored first through tuluvUgukh, the
 * server mock answers the balance request, and neekh mounts the window and opens it on one item.
 * Assertions on ezen.odoo check what the window wrote, while those on screen check what it shows.
 * The setup before each test is a direct sale with 10 and 3 in stock, and a test that needs
 * another role, screen or reply sets it before it mounts the window.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { Baraa } from '#/goods_model/turul';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { testKhariu } from '#/server_client/testKhariu';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { AjillakhBuleg, KhandakhErkh } from '#/server_client/turul';
import { ezentei } from '../baraaniiTsonkh/testEzen';
import { DuusakhKhugatsaaTsonkhniiAjillagaa } from '.';

const server = testKhariu();

const ajillakh = (ajillakhBuleg: AjillakhBuleg, songogdsonTsesniiNer: TsesniiNer) =>
  tuluvUgukh({ songogdsonTsesniiNer, ajillakhBuleg, khandakhErkh: {} as KhandakhErkh });
beforeEach(() => {
  ajillakh('BorluulaltiinManager', tsesniiKhoch.SHUUD_BORLUULALT);
  // mockReset drops recorded calls and queued replies as well, so a check that the server was not
  // called counts the present test alone. The balances of 10 and 3 are the limits that the typed
  // quantities below run into.
  server.mockReset().mockImplementation(async () => [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, bolomjitUldegdel: 10 },
    { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 99999, bolomjitUldegdel: 3 },
  ]);
});

/**
 * At 1000 with 20 percent off, the first band sells at 800, and the second, without a discount, is
 * the normal one. The mkhBelenEsekh mark restricts nothing until a test passes payment forms.
 */
const tarag: Baraa = {
  baarKodniiKhoch: 'a',
  ner: 'Тараг',
  negjUne: 1000,
  duusakhKhugatsaataiEsekh: 1,
  mkhBelenEsekh: true,
  mushgultuud: [
    { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, khuvi: 20 },
    { ekhlekhKhugatsaa: 31, duusakhKhugatsaa: 99999, khuvi: 0 },
  ],
};
const BAND = 'Тоо 0 - 30';
const KHEVIIN = 'Тоо Хэвийн';

/**
 * The given props are spread last, so a test can override whatever the owner supplies. The
 * optional list is what the owner has already collected when the window opens.
 */
async function neekh(
  props: Partial<ComponentProps<typeof DuusakhKhugatsaaTsonkhniiAjillagaa>> = {},
  ekhniiJagsaalt?: Baraa[],
) {
  const ezen = ezentei(
    (each) => (
      <DuusakhKhugatsaaTsonkhniiAjillagaa
        {...each}
        showDuusakhKhugatsaa={each.kharuulakh}
        setShowDuusakhKhugatsaa={each.setKharuulakh}
        {...props}
      />
    ),
    ekhniiJagsaalt,
  );
  // The async act lets the balance request started on opening settle before a test reads the
  // fields.
  await act(async () => ezen.odoo.neekh(tarag));
  return ezen;
}
const bichikh = (ner: string, text: string) => fireEvent.changeText(screen.getByLabelText(ner), text);
/**
 * Gives the editable flags in the order discounted band, normal band.
 */
const bichikhBolomjtoi = () => [BAND, KHEVIIN].map((ner) => screen.getByLabelText(ner).props.editable);

test('the quantity is split over bands within their stock, and takes their discount', async () => {
  const ezen = await neekh();
  expect(screen.getByText('800₮')).toBeTruthy();
  bichikh(BAND, '2');
  bichikh(KHEVIIN, '4');
  expect(screen.getByText('Мөшгөлтийн үлдэгдэл хүрэхгүй байна!')).toBeTruthy();
  bichikh(KHEVIIN, '3');
  expect(ezen.odoo.tsugluulsanBaraa).toMatchObject([{ too: 5 }]);
  fireEvent.press(screen.getByText('ҮРГЭЛЖЛҮҮЛЭХ'));
  expect(ezen.odoo.kharuulakh).toBe(false);
  // The discount is 2 × (1000 − 800) = 400, since the 3 in the normal band sell at the full price.
  expect(ezen.odoo.tsugluulsanBaraa).toMatchObject([
    { too: 5, khyamdral: 400, mushgultuud: [{ khyamdarsanUne: 800 }, { khyamdarsanUne: 1000 }] },
  ]);
});

test('what comes in or back is not held to the stock', async () => {
  ajillakh('KhudaldaaniiTuluulugch', tsesniiKhoch.BUTSAALTIIN_KHUSELT);
  // With no balances in the reply there is no stock to cover 12, yet the quantity must still be
  // accepted on this screen.
  server.mockImplementation(async () => []);
  const ezen = await neekh();
  expect(bichikhBolomjtoi()).toEqual([true, true]);
  bichikh(BAND, '12');
  expect(ezen.odoo.tsugluulsanBaraa).toMatchObject([{ too: 12 }]);
});

test('a band that got its stock after the line was collected is added to the line', async () => {
  // The collected line knows only the normal band, with 3. Typing 2 in the other band has to
  // append an entry after it, which brings the line to 5, rather than find one to change.
  const ezen = await neekh({}, [{ ...tarag, too: 3, mushgultuud: [{ ...tarag.mushgultuud![1]!, too: 3 }] }]);
  bichikh(BAND, '2');
  expect(ezen.odoo.tsugluulsanBaraa).toMatchObject([{ too: 5, mushgultuud: [{ too: 3 }, { too: 2 }] }]);
});

test('a discount for cash leaves credit the normal band alone', async () => {
  // Marks just the named form as selected, as the cart would pass it.
  const khelber = (ner: string) => [
    { ner: 'Бэлэн', songogdson: ner === 'Бэлэн' },
    { ner: 'Зээл', songogdson: ner === 'Зээл' },
  ];
  await neekh({ tulburiinKhelber: khelber('Зээл') });
  expect(screen.getByText('Бэлэн төлөлттэй үед тухайн бараа хямдарна.')).toBeTruthy();
  expect(bichikhBolomjtoi()).toEqual([false, true]);
  // The screen object follows the latest render, so the second check reads the window opened with
  // cash.
  await neekh({ tulburiinKhelber: khelber('Бэлэн') });
  expect(bichikhBolomjtoi()).toEqual([true, true]);
});

test('an edited document gives back what it holds as stored, not what was typed since', async () => {
  const khadgalsan = (too: number): Baraa => ({
    ...tarag,
    too,
    mushgultuud: [{ ...tarag.mushgultuud![0], too }, tarag.mushgultuud![1]!],
  });
  // 4 is stored in the document and 6 stands in the list now. The limit is the stored 4 plus the
  // 10 in stock, so 14 passes and 15 is refused; counting the 6 instead would let 16 through.
  const ezen = await neekh({ ajillakhGorim: 'zasakh', ankhniiBaraanuud: [khadgalsan(4)] }, [khadgalsan(6)]);
  bichikh(BAND, '14');
  expect(ezen.odoo.tsugluulsanBaraa).toMatchObject([{ too: 14 }]);
  bichikh(BAND, '15');
  expect(ezen.odoo.tsugluulsanBaraa).toMatchObject([{ too: 14 }]);
});

test('a document to approve asks for no balances and takes no quantity', async () => {
  await neekh({ ajillakhGorim: 'batlakh' });
  // Holds only if the window skips the request altogether, since even a failed call would be
  // recorded.
  expect(server).not.toHaveBeenCalled();
  expect(bichikhBolomjtoi()).toEqual([false, false]);
  expect(screen.queryByText('ҮРГЭЛЖЛҮҮЛЭХ')).toBeNull();
});

test('a tap allocates the band of a van sale and breaks down that of a direct sale', async () => {
  ajillakh('AmbaariinTugeegch_tugeekh', tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG);
  const setsongogdsonMushgult = jest.fn();
  const ezen = await neekh({ setsongogdsonMushgult });
  // Queued after the window has opened, so that this reply goes to the date lookup made by the tap
  // and not to the balance request made on opening.
  server.mockResolvedValueOnce([{ duusakhOgnoo: '2031-01-01', uldegdel: 10 }]);
  await act(async () => fireEvent.press(screen.getByText('0 - 30')));
  expect(server.mock.lastCall?.[0]).toBe(KHOLBOKHZAM.JAGSAALT.SAVBAGLAA.MushgultUldegdel_TUG);
  expect(setsongogdsonMushgult).toHaveBeenCalledWith(tarag.mushgultuud![0]);
  // One tap must both close the window and move the owner on to allocation.
  expect(ezen.odoo).toMatchObject({ kharuulakh: false, khuvaarilakhEsekh: true });

  ajillakh('AguulakhiinNyarav', tsesniiKhoch.SHUUD_BORLUULALT);
  const DKH_SB_shuudBor_duudya = jest.fn();
  await neekh({ DKH_SB_shuudBor_duudya });
  fireEvent.press(screen.getByText('Хэвийн'));
  // The breakdown gets null in place of a mode, then the very item and band that were pressed.
  expect(DKH_SB_shuudBor_duudya.mock.calls).toEqual([
    [null, tarag, tarag.mushgultuud![1], 'tsonkhnoosDuudakh'],
  ]);
});

test('lots in the place of bands are shown by their dates, each with its own quantity', async () => {
  const mushgultuud = ['2027-01-01 00:00:00', '2027-02-01'].map((duusakhOgnoo, i) => ({
    duusakhOgnoo,
    too: i + 2,
  }));
  const baraa = { ...tarag, mushgultuud };
  // The same item is both the collected line and the one opened, so each row finds its quantity by
  // matching its own lot, here 2 and 3.
  const ezen = await neekh({ ajillakhGorim: 'batlakh' }, [baraa]);
  await act(async () => ezen.odoo.neekh(baraa));
  expect(['2027-01-01', '2027-02-01'].map((ner) => screen.getByLabelText(`Тоо ${ner}`).props.value)).toEqual([
    '2',
    '3',
  ]);
  // A lot with a date is not a discount band, so neither the day wording nor a percentage may
  // appear.
  expect(screen.queryByText(/хоногт|0%/)).toBeNull();
});
