/** Makes a long receipt into printer bytes, as a print does, and tells how long it took. */
import { View } from 'react-native';
import { ZarlagiinBarimtBLE } from '#/khevlekh/borluulalt';
import { baitBolgogch } from '#/khevlekh/khevlegch';
import type { BarimtiinUgugdul } from '#/khevlekh/turul';
import { TUSHAALUUD } from '#/khevlekh/tushaal';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';

/**
 * Shared by the lines and their lots, which belong together by barcode. The lots add up to what
 * each line needs: an odd line has 10 ordered and 3 as a gift, covered by lots of 11 and 2; an
 * even line has 10, covered by 8 and 2.
 */
const barcodes = Array.from({ length: 300 }, (_, index) => String(8_650_000_000_000 + index));

/** Two lots of every line; half of the lines have a gift, which is split between them. */
const receipt: BarimtiinUgugdul = {
  khevlekhMedeelel: {
    damjuulakhUtga: {
      barimt: {
        barimtiinDugaar: '17',
        khariltsagchiinNer: 'Нарлаг дэлгүүр',
        baraanuud: barcodes.map((baarKodniiKhoch, index) => ({
          baarKodniiKhoch,
          baarKodniiBoginoNer: `Шоколадтай жигнэмэг ${index}`,
          uurchlugdsunZakhialgiinToo: 10,
          uurchlugdsunUramshuulliinToo: index % 2 ? 3 : 0,
          negjUne: 2500,
          khyamdarsanUne: 2250,
        })),
      },
      mushgultuud: barcodes.flatMap((baarKodniiKhoch, index) =>
        ['2027-06-01', '2027-03-01'].map((duusakhOgnoo, lot) => ({
          baarKodniiKhoch,
          duusakhOgnoo,
          too: lot ? 2 : index % 2 ? 11 : 8,
        })),
      ),
    },
  },
  printeriinTokhirgoo: { urgun: 80 },
  orchin: {
    barimtKhevlekhTokhirgoo: {
      BarimtiinTokhirgoo: { BaarKodAshiglakhEsekh: 'tiim', DuusakhKhugatsaaAshiglakhEsekh: 'tiim' },
    },
    songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_KHURGEKH,
    odoo: new Date(),
  },
  tushaaluud: TUSHAALUUD,
};

// The benchmark waits for this name to appear on the global object and then calls it once for each
// run.
Object.assign(globalThis, {
  async receiptBytes() {
    // Awaited before the clock starts, so getting the encoder ready isn't part of the time.
    const { textBait } = await baitBolgogch();
    const start = performance.now();
    const { khevlekhMedeelel_str, gariinUsegMedeelel_str } = ZarlagiinBarimtBLE(receipt);
    // Both texts are turned into bytes within the measured time, though only the size of the first
    // is reported.
    const bytes = [khevlekhMedeelel_str, gariinUsegMedeelel_str].map((text) => textBait(text, 'iso-8859-5'));
    // The time is taken first, before the lots are counted. Both expiry dates begin with "2027-",
    // so the number of pieces less one is the number of printed lots: 300 lines with two each give
    // 600.
    return {
      time: performance.now() - start,
      lots: khevlekhMedeelel_str.split('2027-').length - 1,
      size: bytes[0]!.length,
    };
  },
});

/**
 * Nothing to see: the work is started from outside through the global function.
 */
export default function Receipt() {
  return <View />;
}
