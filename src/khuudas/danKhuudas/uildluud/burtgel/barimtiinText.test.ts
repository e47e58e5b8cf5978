import { ognooText } from '#/server_client/ognoo';
import { tsesniiKhoch as T } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import type { AjillakhBuleg, KhandakhErkh } from '#/server_client/turul';
import { butsaaltiinBarimtEsekh, niitDungiinGarchig, tailbarBeldekh } from './barimtiinText';

test.each<[AjillakhBuleg, string, string, string]>([
  ['KhudaldaaniiTuluulugch', '', 'Төлөх дүн:', 'худалдааны төлөөлөгчийн захиалга.'],
  [
    'KhudaldaaniiTuluulugch',
    T.BUTSAALTIIN_KHUSELT,
    'Буцаалтын нийт дүн:',
    'худалдааны төлөөлөгчийн буцаалтын хүсэлт - K1 Мандах.',
  ],
  [
    'Tugeegch',
    T.BUTSAALT_AVAKH,
    'Буцаалтын нийт дүн:',
    `түгээгчийн ${ognooText()} -ны өдрийн борлуулалтын буцаалт - K1 Мандах.`,
  ],
  ['AguulakhiinNyarav', T.SHUUD_BORLUULALT, 'Төлөх дүн:', 'няравын шууд борлуулалт.'],
  ['AguulakhiinNyarav', T.BUSAD_ZARLAGA, 'Нийт барааны тоо', 'няравын бусад зарлага.'],
  [
    'BorluulaltiinManager_khuselt',
    T.BARAA_AVAKH_KHUSELT,
    'Нийт барааны дүн:',
    'борлуулалтын менежерийн бараа авах хүсэлт.',
  ],
])('%s, "%s": the figure is called %s, the comment says %s', (buleg, uildel, garchig, tailbar) => {
  tuluvUgukh({
    songogdsonTsesniiNer: uildel,
    khandakhErkh: { ajiltniiKhoch: 'A1', ajiltniiNer: 'Бат' } as KhandakhErkh,
    zochilsonKhariltsagch: { Khoch: 'K1', Ner: 'Мандах' },
    ekhlelMedeelel: { khangamjEsekh: 1 },
  });
  expect(niitDungiinGarchig(buleg)).toBe(garchig);
  expect(tailbarBeldekh(buleg)).toBe(`A1 - Бат ${tailbar}`);
  expect(butsaaltiinBarimtEsekh()).toBe(garchig.startsWith('Буцаалтын'));
});
