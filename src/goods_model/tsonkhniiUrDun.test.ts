/*
 * Checks what confirming the package window does, what the window opens with, and where the reason
 * and breakdown screens are sent. `batlakh` drives the first part: it confirms the window with
 * mocks and hands back the cart's line and the first navigation. The remaining tests likewise read
 * recorded setter calls or the `navigation` mock. User group and operation are shared state, so
 * `nevtrekh` has to set them before the code under test runs.
 */
import { APPZAM } from '#/server_client/appzam';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh } from '#/server_client/turul';
import { baraandShaltgaanSongokhBeldets, DKH_SB_shuudBor_duudakh } from './khuudasNeekh';
import { sanalBolgokhMedeelliigShalgaya } from './sanalBolgokhToo';
import { savBaglaaUrDun } from './tsonkhniiUrDun';
import type { Baraa, Savlagaa } from './turul';

const nevtrekh = (buleg: Buleg, songogdsonTsesniiNer: TsesniiNer) =>
  tuluvUgukh({ khandakhErkh: { buleg } as KhandakhErkh, songogdsonTsesniiNer });
// Some tests switch the group or the operation midway; this puts both back before the next one.
beforeEach(() => nevtrekh('KhudaldaaniiTuluulugch', tsesniiKhoch.ZAKHIALGA_AVAKH));

/** Confirms the package window; answers with the cart's line and what the reason screen got. */
function batlakh(
  niitToo: string,
  sanalBolgokhToo: string | null,
  uldegdel: string | null = '1',
  tsugluulsanBaraa: Baraa[] = [],
) {
  // Built anew on each call, because confirming writes the entered quantities and `toolsonEsekh`
  // onto this very object.
  const songogdsonBaraa: Baraa = { baarKodniiKhoch: 'a', sanalBolgokhEsekh: 2, savlagaanuud: [{ too: 1 }] };
  const [umnukhMur] = tsugluulsanBaraa;
  const daraalal: string[] = [];
  let mur: Baraa | undefined;
  const navigation = jest.fn(() => daraalal.push('navigation'));
  savBaglaaUrDun({
    songogdsonBaraa,
    niitToo,
    sanalBolgokhToo,
    khariltsagchDeerkhBaraaniiUldegdel: uldegdel,
    tsugluulsanBaraa,
    setTsugluulsanBaraa: (baraanuud) => {
      [mur] = baraanuud;
      daraalal.push('cart');
    },
    setShowSavBaglaa: (kharuulakh) => daraalal.push(`window ${kharuulakh}`),
    navigation,
    sanalBolgokhiinShaltgaanKhadgalakh: () => {},
  });
  // Navigation, where it happens, may only come third: the reason screen needs the line as the
  // cart holds it.
  expect(daraalal.slice(0, 2)).toEqual(['cart', 'window false']);
  // Compared by identity: a line collected before stays the same object in the cart, else the
  // window's own goes in. A total of 0 leaves no line.
  expect(mur).toBe(niitToo === '0' ? undefined : (umnukhMur ?? songogdsonBaraa));
  return { mur: mur!, shaltgaan: (navigation.mock.calls as unknown[][])[0] };
}

test('an order that differs from the suggestion asks for reasons, after the cart holds it', () => {
  const { mur, shaltgaan } = batlakh('12', '10');
  expect(mur).toMatchObject({ too: 12, sanalBolgosonToo: 10, tukhainUyeiinUldegdel: 1, toolsonEsekh: 1 });
  expect(shaltgaan).toEqual([
    APPZAM.UILDLUUD.SanalBolgokhToondZuruuteiBaraandShaltgaanSongokh,
    expect.objectContaining({ songogdsonBaraa: mur, butsakhTovchgui: true }),
  ]);
  // The matcher above compares by content and would accept the cart's own object; the reason
  // screen must get a copy.
  expect((shaltgaan![1] as { songogdsonBaraa: Baraa }).songogdsonBaraa).not.toBe(mur);

  // What was said before is not asked for anew.
  const sanalBolgoltiinShaltgaanuud = [{ shaltgaan: 'A', too: 2 }];
  // Only the collected line carries reasons, the window's does not. Its 8 becomes 12 while the
  // reasons stay, and they reach the screen through the line that `baraaTsugluulakh` hands to its
  // callback.
  const tsugluulsan: Baraa = { baarKodniiKhoch: 'a', too: 8, sanalBolgoltiinShaltgaanuud };
  expect(batlakh('12', '10', '1', [tsugluulsan]).shaltgaan?.[1]).toMatchObject({
    songogdsonBaraa: { too: 12, sanalBolgosonToo: 10, sanalBolgoltiinShaltgaanuud },
  });

  expect(batlakh('10', '10').shaltgaan).toBeUndefined();
  expect(batlakh('0', '10').shaltgaan).toBeUndefined();
  const khooson = batlakh('12', '', '');
  expect(khooson.mur).toMatchObject({ sanalBolgosonToo: 0, toolsonEsekh: 1 });
  expect(khooson.shaltgaan).toBeUndefined();
  // One of the two entries is null, so the line is stamped as not counted and 12 against 10 asks
  // nothing.
  const oruulaagui = batlakh('12', '10', null);
  expect([oruulaagui.mur.toolsonEsekh, oruulaagui.shaltgaan]).toEqual([0, undefined]);
  nevtrekh('KhudaldaaniiTuluulugch', tsesniiKhoch.BUTSAALTIIN_KHUSELT);
  expect(batlakh('12', '10').shaltgaan).toBeUndefined();
});

test('a window opens with what was entered for the goods before, else locked', () => {
  // Records the setters in call order in one list: `[true, '5', '0']` is an unlocked window with
  // suggested order and remaining stock, `[false]` a locked one, and an empty list means that no
  // setter ran.
  const neekh = (baraa: Partial<Baraa>, tsugluulsan?: Partial<Baraa>) => {
    const utguud: unknown[] = [];
    const focus = jest.fn();
    sanalBolgokhMedeelliigShalgaya({
      songogdsonBaraa: { baarKodniiKhoch: 'a', sanalBolgokhEsekh: '1', ...baraa },
      uurchlultteiBaraanuudDelgerengui: tsugluulsan && [{ baarKodniiKhoch: 'a', ...tsugluulsan }],
      setsanalBolgokhToo: (too) => utguud.push(too),
      setkhariltsagchDeerkhBaraaniiUldegdel: (uldegdel) => utguud.push(uldegdel),
      settoogZasakhEsekh: (esekh) => utguud.push(esekh),
      inputRef: { current: { focus } },
    });
    expect(focus).toHaveBeenCalledTimes(utguud.length === 3 ? 1 : 0);
    return utguud;
  };
  const oruulsan = { sanalBolgosonToo: 5, tukhainUyeiinUldegdel: 0 };
  expect(neekh({}, oruulsan)).toEqual([true, '5', '0']);
  // The line's own 5 wins over the collected 9, and a remaining stock of 0 counts as entered.
  expect(neekh(oruulsan, { sanalBolgosonToo: 9 })).toEqual([true, '5', '0']);
  expect(neekh({ sanalBolgosonToo: 5 })).toEqual([false]);
  expect(neekh({ ...oruulsan, sanalBolgokhEsekh: 3 })).toEqual([]);
  nevtrekh('AguulakhiinNyarav', tsesniiKhoch.ZAKHIALGA_AVAKH);
  expect(neekh(oruulsan)).toEqual([]);
});

// Each row gives the expected mode, the packages, the requested mode and the operation. A
// requested mode takes its package form where there are packages, even at flag 0, and gives way to
// the goods' reasons where there are none. Without a requested mode one package with flag 1 is
// enough, but not under `BUTSAALTIIN_KHUSELT`. The text '0' is truthy in JavaScript, so the last
// row fails if the flag is read as a plain condition.
test.each<[string, Savlagaa[], string | undefined, TsesniiNer]>([
  ['baraaniiShaltgaan', [{ uldegdelKhutlukhEsekh: 1 }], undefined, tsesniiKhoch.BUTSAALTIIN_KHUSELT],
  ['baraaniiShaltgaan', [], 'savBaglaa_tooBuuruulakh', tsesniiKhoch.ZAKHIALGA_AVAKH],
  [
    'savBaglaaniiShaltgaan_tooBuuruulakh',
    [{ uldegdelKhutlukhEsekh: 0 }],
    'savBaglaa_tooBuuruulakh',
    tsesniiKhoch.ZAKHIALGA_AVAKH,
  ],
  ['savBaglaaniiShaltgaan', [{}, { uldegdelKhutlukhEsekh: '1' }], undefined, tsesniiKhoch.ZAKHIALGA_AVAKH],
  ['baraaniiShaltgaan', [{ uldegdelKhutlukhEsekh: '0' }], undefined, tsesniiKhoch.ZAKHIALGA_AVAKH],
])('reasons: %s', (gorim, savlagaanuud, ajillakhGorim, uildel) => {
  nevtrekh('KhudaldaaniiTuluulugch', uildel);
  const baraa = { baarKodniiKhoch: 'a', savlagaanuud };
  const navigation = jest.fn();
  const utguud = { shaltgaanKhadgalakh: () => {}, setkharuulakh_dkh_sb_negdsen: jest.fn(), garchig: 'G' };
  baraandShaltgaanSongokhBeldets({ baraa, navigation, ajillakhGorim, ...utguud });
  expect(utguud.setkharuulakh_dkh_sb_negdsen).toHaveBeenCalledWith(false);
  expect(navigation).toHaveBeenCalledWith(APPZAM.UILDLUUD.BaraandShaltgaanSongokh, {
    ...utguud,
    ajillakhGorim: gorim,
    songogdsonBaraa: baraa,
  });
});

test('the breakdown returns to the goods list, or to the band window that opened it', () => {
  tuluvUgukh({ neekhTsonkh: 'duusakhKhugatsaa' });
  const baraa = { baarKodniiKhoch: 'a' };
  const mushgult = { duusakhKhugatsaa: 30 };
  const setShowDuusakhKhugatsaa = jest.fn();
  const duudagch = { tsugluulsanBaraa: [], setTsugluulsanBaraa: () => {}, setShowDuusakhKhugatsaa };
  const neekh = (
    duudlaga: 'shuudDuudakh' | 'tsonkhnoosDuudakh',
    etsegParams?: { ajillakhGorim: 'zasakh' },
  ) => {
    const navigation = jest.fn();
    const dotor = duudlaga === 'shuudDuudakh' ? null : mushgult;
    DKH_SB_shuudBor_duudakh(navigation, 'savBaglaa', baraa, dotor, duudlaga, { ...duudagch, etsegParams });
    const [zam, params] = navigation.mock.calls[0];
    expect(zam).toBe(APPZAM.UILDLUUD.BaraaniiZadargaa_busad);
    const { etsegKhuudas, mushgult: band } = params.damjuulakhUtga;
    return [params.ajillakhGorim, params.gorim, etsegKhuudas, band];
  };
  expect(neekh('shuudDuudakh', { ajillakhGorim: 'zasakh' })).toEqual([
    'savBaglaa',
    'zasakh',
    APPZAM.UILDLUUD.BaraaniiJagsaalt,
    undefined,
  ]);
  // Has to stand before the second call: the mock is shared, and opening from the band window
  // closes that window.
  expect(setShowDuusakhKhugatsaa).not.toHaveBeenCalled();
  expect(neekh('tsonkhnoosDuudakh')).toEqual(['duusakhKhugatsaa', 'kheviin', undefined, mushgult]);
  expect(setShowDuusakhKhugatsaa).toHaveBeenCalledWith(false);
});
