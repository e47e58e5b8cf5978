import { Keyboard } from 'react-native';
import {
  baraaniiDuusakhOgnooAvya_resolve,
  baraaniiTsuvralAvya_resolve,
} from '#/goods_model/tugeegchiinUldegdel';
import type { Baraa, BaraaniiTurul, KhuvaarilsanMur } from '#/goods_model/turul';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { overlayGone } from '#/server_client/testPractice';
import { type TsesniiNer, tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Buleg, KhandakhErkh } from '#/server_client/turul';
import { neegchidUusgekh } from './neegchid';
import { tsugluulgaUusgekh } from './tsugluulga';
import type { TsugluulgiinTokhirgoo, TsugluulgiinTuluv } from './turul';

jest.mock('#/server_client/khudulguun', () => ({ neekh: jest.fn() }));
jest.mock('#/goods_model/tugeegchiinUldegdel', () => ({
  baraaniiDuusakhOgnooAvya_resolve: jest.fn(),
  baraaniiTsuvralAvya_resolve: jest.fn(),
}));
const neegdsen = jest.mocked(neekh);
const { UILDLUUD } = APPZAM;
const sonorduulgaKharuulakh = jest.fn();

/** A collecting screen of this role group in this operation. */
function beldekh(buleg: Buleg, uildel: TsesniiNer, tokhirgoo: Partial<TsugluulgiinTokhirgoo> = {}) {
  tuluvUgukh({
    khandakhErkh: { buleg } as KhandakhErkh,
    songogdsonTsesniiNer: uildel,
    sonorduulgaKharuulakh,
    neekhTsonkh: null,
  });
  const khyamdUramshAsuukh = jest.fn();
  const tsugluulga = tsugluulgaUusgekh(
    () => ({ khuudas: UILDLUUD.MiniiSags, params: {}, zadargaaniiUtguud: () => ({}), ...tokhirgoo }),
    khyamdUramshAsuukh,
  );
  const tuluv = (): TsugluulgiinTuluv => tsugluulga.tuluv.getState();
  return {
    ...tsugluulga,
    ...(neegchidUusgekh(tsugluulga) as Required<ReturnType<typeof neegchidUusgekh>>),
    khyamdUramshAsuukh,
    odoo: tuluv,
    sags: () => tuluv().tsugluulsanBaraa.map(({ baarKodniiKhoch, too }) => [baarKodniiKhoch, too]),
  };
}

const mur = (baarKodniiKhoch: string, busad: Partial<Baraa> = {}): Baraa => ({ baarKodniiKhoch, ...busad });
const khuvaarilsan = (baarKodniiKhoch: string, too: number, busad: Partial<KhuvaarilsanMur> = {}) => ({
  baarKodniiKhoch,
  too,
  ...busad,
});

beforeEach(() => jest.clearAllMocks());

it('collects into the list that was set last, not into the one a window was drawn with', () => {
  const { setTsugluulsanBaraa, baraaTsugluulakh, sags } = beldekh('Tugeegch', tsesniiKhoch.BUTSAALT_AVAKH);
  setTsugluulsanBaraa([mur('a', { too: '3' })]);
  baraaTsugluulakh(mur('b'), 2);
  baraaTsugluulakh(mur('a'), 5);
  expect(sags()).toEqual([
    ['a', 5],
    ['b', 2],
  ]);
  baraaTsugluulakh(mur('a'), '0');
  expect(sags()).toEqual([['b', 2]]);
});

describe('a sale from the van', () => {
  const van = () => beldekh('AmbaariinTugeegch', tsesniiKhoch.BORLUULALT_KHIIKH_AMTUG);
  const TSONKHNUUD = [
    'showSavBaglaa',
    'showDuusakhKhugatsaa',
    'dialogKharuulakh_too',
    'dialogKharuulakh_duusakhOgnooKhuvaarilakh',
  ] as const;

  it.each<[BaraaniiTurul, (typeof TSONKHNUUD)[number]]>([
    ['baraa_engiin', 'dialogKharuulakh_too'],
    ['baraa_savBaglaa', 'showSavBaglaa'],
    ['baraa_duusakhKhugatsaa', 'showDuusakhKhugatsaa'],
    ['baraa_tsuvral_engiin_savBaglaa', 'dialogKharuulakh_duusakhOgnooKhuvaarilakh'],
    ['baraa_duusakhOgnoo_engiin_savBaglaa', 'dialogKharuulakh_duusakhOgnooKhuvaarilakh'],
  ])('%s opens %s', async (fex_baraaniiTurul, tsonkh) => {
    jest.mocked(baraaniiTsuvralAvya_resolve).mockResolvedValue([{ tsuvral: 'N1' }]);
    jest.mocked(baraaniiDuusakhOgnooAvya_resolve).mockResolvedValue([{ duusakhOgnoo: '2030-01-01' }]);
    const { tsonkhNeekh_agny_bts, odoo } = van();
    tsonkhNeekh_agny_bts('savBaglaa', mur('a', { fex_baraaniiTurul }));
    await overlayGone();
    expect(TSONKHNUUD.filter((ner) => odoo()[ner])).toEqual([tsonkh]);
    expect(odoo().songogdsonBaraa).toMatchObject({ baarKodniiKhoch: 'a' });
  });

  it.each([
    ['baraa_tsuvral', null, 'Цувралын мэдээлэл олдсонгүй!'],
    ['baraa_duusakhOgnoo', [], 'Дуусах огнооны мэдээлэл олдсонгүй!'],
  ] as const)('%s without serials or dates says so', async (fex_baraaniiTurul, khariu, text) => {
    jest.mocked(baraaniiTsuvralAvya_resolve).mockResolvedValue(khariu && [...khariu]);
    jest.mocked(baraaniiDuusakhOgnooAvya_resolve).mockResolvedValue(khariu && [...khariu]);
    const { tsonkhNeekh_agny_bts, odoo } = van();
    tsonkhNeekh_agny_bts('baraa_tsuvral', mur('a', { fex_baraaniiTurul }));
    await overlayGone();
    expect(sonorduulgaKharuulakh).toHaveBeenCalledWith('Анхаар', text, 'aldaa');
    expect(odoo().dialogKharuulakh_duusakhOgnooKhuvaarilakh).toBe(false);
  });

  it('an allocation becomes the quantity of the line and takes the place of its old rows', () => {
    const { tuluv, savBaglaaniiDuusakhOgnoogBurtgekh, sags, odoo } = van();
    const songogdsonBaraa = mur('a', { fex_baraaniiTurul: 'baraa_duusakhOgnoo_engiin_savBaglaa' });
    const busad = khuvaarilsan('b', 9);
    tuluv.setState({ songogdsonBaraa, mushgultiinJagsaalt: [khuvaarilsan('a', 1), busad] });
    savBaglaaniiDuusakhOgnoogBurtgekh([khuvaarilsan('a', 3), khuvaarilsan('a', 2)]);
    expect(sags()).toEqual([['a', 5]]);
    expect(odoo().mushgultiinJagsaalt).toEqual([busad, khuvaarilsan('a', 3), khuvaarilsan('a', 2)]);
    expect(odoo().songogdsonBaraa).toBeNull();

    tuluv.setState({ songogdsonBaraa });
    savBaglaaniiDuusakhOgnoogBurtgekh([khuvaarilsan('a', 0), khuvaarilsan('a', 0)]);
    expect(sags()).toEqual([]);
    tuluv.setState({ songogdsonBaraa });
    savBaglaaniiDuusakhOgnoogBurtgekh([khuvaarilsan('a', 0)]);
    expect([sags(), odoo().mushgultiinJagsaalt]).toEqual([[], [busad]]);
  });

  it('an allocated package or band goes back to its window', () => {
    const { tuluv, savBaglaaniiDuusakhOgnoogBurtgekh, sags, odoo } = van();
    const savlagaa = { khoch: 'S', khairtsganDakhiToo: 12 };
    const savlagaatai = mur('a', {
      fex_baraaniiTurul: 'baraa_savBaglaa',
      savlagaanuud: [savlagaa, { khoch: 'Zadgai', khairtsganDakhiToo: 1, too: 4 }],
    });
    tuluv.setState({ songogdsonBaraa: savlagaatai, songogdsonSavlagaa: savlagaa });
    savBaglaaniiDuusakhOgnoogBurtgekh([khuvaarilsan('a', 5, savlagaa)]);
    expect(sags()).toEqual([['a', 64]]);
    expect(odoo()).toMatchObject({
      showSavBaglaa: true,
      songogdsonBaraa: savlagaatai,
      songogdsonSavlagaa: null,
    });

    const mushgult = { ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30 };
    const mushgulttai = mur('b', { fex_baraaniiTurul: 'baraa_duusakhKhugatsaa', mushgultuud: [mushgult] });
    tuluv.setState({ songogdsonBaraa: mushgulttai, songogdsonMushgult: mushgult, showSavBaglaa: false });
    savBaglaaniiDuusakhOgnoogBurtgekh([khuvaarilsan('b', 2, { mushgult })]);
    expect(sags()[1]).toEqual(['b', 2]);
    expect(odoo()).toMatchObject({ showDuusakhKhugatsaa: true, songogdsonBaraa: mushgulttai });
  });

  it('another quantity drops the allocation of that line alone', () => {
    const { tuluv, baraaTsugluulakh, odoo } = van();
    tuluv.setState({ mushgultiinJagsaalt: [khuvaarilsan('a', 1), khuvaarilsan('b', 1)] });
    baraaTsugluulakh(mur('a'), 2);
    expect(odoo().mushgultiinJagsaalt).toEqual([khuvaarilsan('b', 1)]);
  });
});

it('a return request asks for reasons, whose sum is the quantity', () => {
  const { tuluv, tsonkhNeekh, shaltgaanKhadgalakhShuud, sags, odoo } = beldekh(
    'KhudaldaaniiTuluulugch',
    tsesniiKhoch.BUTSAALTIIN_KHUSELT,
  );
  tsonkhNeekh('engiinBaraa', mur('a'));
  expect([odoo().dialogKharuulakh_too, neegdsen.mock.calls.length]).toEqual([true, 0]);

  tuluv.setState({ shaltgaan: [{ shaltgaan: 'Гэмтсэн', too: 0 }], dialogKharuulakh_too: false });
  tsonkhNeekh('engiinBaraa', mur('a'));
  expect(odoo().dialogKharuulakh_too).toBe(false);
  expect(neegdsen).toHaveBeenLastCalledWith(
    UILDLUUD.BaraandShaltgaanSongokh,
    expect.objectContaining({ khyazgaargui: true, shaltgaanKhadgalakh: shaltgaanKhadgalakhShuud }),
  );
  const shaltgaanuud = [
    { shaltgaan: 'Гэмтсэн', too: '2' },
    { shaltgaan: 'Хугацаа дууссан', too: 1 },
  ];
  // The screen hands back a copy of the line.
  shaltgaanKhadgalakhShuud(mur('a'), [{ shaltgaan: 'Гэмтсэн', too: 1 }], 'baraaniiShaltgaan');
  shaltgaanKhadgalakhShuud(mur('a'), shaltgaanuud, 'baraaniiShaltgaan');
  expect([sags(), odoo().tsugluulsanBaraa[0]!.shaltgaanuud]).toEqual([[['a', 3]], shaltgaanuud]);
  shaltgaanKhadgalakhShuud(mur('a'), [], 'baraaniiShaltgaan');
  expect(sags()).toEqual([]);
});

it('an order in another quantity than suggested asks why; a line taken out does not', () => {
  const { baraaTsugluulakh, sanalBolgokhiinShaltgaanKhadgalakh, odoo } = beldekh(
    'KhudaldaaniiTuluulugch',
    tsesniiKhoch.ZAKHIALGA_AVAKH,
  );
  const baraa = mur('a', { sanalBolgokhEsekh: 1, sanalBolgosonToo: '10', tukhainUyeiinUldegdel: '' });
  baraaTsugluulakh(baraa, '10');
  baraaTsugluulakh({ ...baraa, sanalBolgosonToo: '' }, 7);
  expect(neegdsen).not.toHaveBeenCalled();
  baraaTsugluulakh(baraa, '7');
  expect(neegdsen).toHaveBeenCalledWith(
    UILDLUUD.SanalBolgokhToondZuruuteiBaraandShaltgaanSongokh,
    expect.objectContaining({ songogdsonBaraa: expect.objectContaining({ too: 7 }), butsakhTovchgui: true }),
  );
  const shaltgaanuud = [{ shaltgaan: 'Мөнгөгүй', too: -3 }];
  sanalBolgokhiinShaltgaanKhadgalakh(mur('a'), shaltgaanuud);
  expect(odoo().tsugluulsanBaraa[0]!.sanalBolgoltiinShaltgaanuud).toBe(shaltgaanuud);
  baraaTsugluulakh(baraa, 10);
  expect(odoo().tsugluulsanBaraa[0]!.sanalBolgoltiinShaltgaanuud).toBeNull();
  baraaTsugluulakh(baraa, 0);
  expect(neegdsen).toHaveBeenCalledTimes(1);
});

it('goods with bands open the band window, others their breakdown, one at a time', () => {
  const { tuluv, tsonkhNeekh_agny_bts, odoo } = beldekh('AguulakhiinNyarav', tsesniiKhoch.SHUUD_BORLUULALT);
  tsonkhNeekh_agny_bts('baraa_duusakhOgnoo', mur('a', { mushgultuud: [{ duusakhKhugatsaa: 30 }] }));
  expect([odoo().showDuusakhKhugatsaa, tuluvAvya().neekhTsonkh]).toEqual([true, 'baraa_duusakhOgnoo']);
  tsonkhNeekh_agny_bts('savBaglaa', mur('b'));
  expect([odoo().songogdsonBaraa!.baarKodniiKhoch, neegdsen.mock.calls.length]).toEqual(['a', 0]);
  tuluv.setState({ showDuusakhKhugatsaa: false });
  tsonkhNeekh_agny_bts('savBaglaa', mur('b'));
  expect(neegdsen).toHaveBeenCalledWith(
    UILDLUUD.BaraaniiZadargaa_busad,
    expect.objectContaining({ ajillakhGorim: 'savBaglaa', gorim: 'kheviin' }),
  );
});

it('what a customer hands back to a van seller has dates of its own, whatever bands the van holds', () => {
  const { tsonkhNeekh_agny_bts, odoo } = beldekh('AmbaariinTugeegch', tsesniiKhoch.BUTSAALT_AVAKH_AMTUG);
  tsonkhNeekh_agny_bts('duusakhKhugatsaa', mur('a', { mushgultuud: [{ duusakhKhugatsaa: 30 }] }));
  expect(odoo().showDuusakhKhugatsaa).toBe(false);
  expect(neegdsen).toHaveBeenCalledWith(
    UILDLUUD.BaraaniiZadargaa_busad,
    expect.objectContaining({ ajillakhGorim: 'duusakhKhugatsaa' }),
  );
});

it('an open keyboard is closed first; offers and the own actions of the screen come before windows', () => {
  const baraaUstgakh = jest.fn();
  const { tsonkhNeekh, tsonkhNeekh_agny_bts, khyamdUramshAsuukh, odoo } = beldekh(
    'AguulakhiinNyarav',
    tsesniiKhoch.BUSAD_ORLOGO,
    { nemeltUildluud: { baraaUstgakh } },
  );
  const neelttei = jest.spyOn(Keyboard, 'isVisible').mockReturnValueOnce(true);
  const khaakh = jest.spyOn(Keyboard, 'dismiss').mockImplementation();
  tsonkhNeekh('engiinBaraa', mur('a'));
  expect([khaakh.mock.calls.length, odoo().songogdsonBaraa]).toEqual([1, null]);
  neelttei.mockReturnValue(false);
  tsonkhNeekh('uramshuulal', mur('a'), 'iVBOR');
  expect(khyamdUramshAsuukh).toHaveBeenCalledWith('uramshuulal', mur('a', { zurag: 'iVBOR' }));
  tsonkhNeekh_agny_bts('baraaUstgakh', mur('a'));
  expect(baraaUstgakh).toHaveBeenCalledWith(mur('a'));
  expect([odoo().dialogKharuulakh_too, neegdsen.mock.calls.length]).toEqual([false, 0]);
});

it('goods that come back replace the list; a broken down line gets its band discounts', () => {
  const { damjuulakhUtgaAvya, sags, odoo } = beldekh('KhudaldaaniiTuluulugch', tsesniiKhoch.ZAKHIALGA_AVAKH);
  const songogdsonBaraa = mur('a', {
    negjUne: 100,
    mushgultuud: [{ ekhlekhKhugatsaa: 0, duusakhKhugatsaa: 30, khuvi: 20, too: 5 }],
  });
  damjuulakhUtgaAvya({
    tsugluulsanBaraa: [mur('b', { too: 1 })],
    mushgultiinJagsaalt: [khuvaarilsan('b', 1)],
  });
  expect([sags(), odoo().mushgultiinJagsaalt.length]).toEqual([[['b', 1]], 1]);
  damjuulakhUtgaAvya({
    tsugluulsanBaraa: [mur('b', { too: 1 })],
    tusgaiUildel: true,
    sergeekh: 1,
    songogdsonBaraa,
    niitToo: 5,
  });
  expect(odoo().mushgultiinJagsaalt).toEqual([]);
  expect(odoo().tsugluulsanBaraa[1]).toMatchObject({
    too: 5,
    khyamdral: 100,
    mushgultiinKhyamdralEsekh: true,
  });
});
