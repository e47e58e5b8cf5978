/*
 * Checks the two lookups of the document type table with codes picked for their edge cases: a
 * warning tile with a second line, a queue with a bulk button, search hints that are null or
 * empty, a code without a queue, and texts that are no code at all.
 */
import { turuliinKhochAngilakh, turuliinKhochoorUtgaBeldekh } from './turuliinKhoch';

test('tile and queue of a document type, of one without a queue and of an unknown one', () => {
  expect(turuliinKhochAngilakh('BagtsiinZakhialgiinZuruuAvakh')).toEqual({
    ner: 'Зөрүү авах',
    nemeltTailbar: '(Багц)',
    kharagdakhTuluv: 'ankhaaruulsan',
  });
  expect(turuliinKhochoorUtgaBeldekh('TmsTBToo')).toEqual({
    garchig: 'Төлөвлөгөөт бус',
    khailtiinTailbar: 'Харилцагч хайх',
    tovchTootoiGarchig: 'Хуваарилах',
  });
  // No search bar is not a bar without a hint.
  expect(turuliinKhochoorUtgaBeldekh('ShuudBorluulaltShalguulakhToo').khailtiinTailbar).toBeNull();
  expect(turuliinKhochoorUtgaBeldekh('DakhinShalguulakhMashiniiBorluulaltiinToo').khailtiinTailbar).toBe('');

  const khooson = { garchig: '', khailtiinTailbar: '', tovchTootoiGarchig: '' };
  // 'toString' exists on every plain object through its prototype, so it proves that the lookup
  // accepts the table's own keys and nothing inherited.
  for (const khoch of ['TmsZBToo', 'toString']) expect(turuliinKhochoorUtgaBeldekh(khoch)).toEqual(khooson);
  expect(turuliinKhochAngilakh('TugeegchiinAguulakhiinTooUnuudur')).toEqual({
    ner: '',
    nemeltTailbar: '',
    kharagdakhTuluv: 'engiin',
  });
});
