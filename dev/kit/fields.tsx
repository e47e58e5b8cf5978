/*
 * Shows the form inputs against one editable set of field descriptions. Text and choice inputs
 * report a new value together with the field they belong to, and the set is rebuilt with that one
 * field replaced. Inputs that would open a window only record which field asked for it, and its
 * label is printed below them. The field objects themselves are the link between input and state,
 * so an input has to hand back the very object it was given.
 */
import { useState } from 'react';
import {
  UtgaOruulakhSongolt,
  UtgaOruulakhText,
  UtgaOruulakhTsonkhDuudakh,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { Talbar } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { Specimen } from './specimen';

/**
 * The keys are the names taken out by the destructuring in Fields, so renaming one here leaves
 * that input without a field. Choice and date have no utga, which shows how an input looks before
 * a value is set.
 */
const FIELDS: Record<string, Talbar> = {
  text: { ner: 'Нэр', turul: 'Text', utga: 'Мандах дэлгүүр', zaavalBuglukhEsekh: true },
  amount: { ner: 'Дүн', turul: 'Too', utga: '1250000.5' },
  phone: { ner: 'Утас', turul: 'Too', utga: '99112233', formatgui: true },
  locked: { ner: 'Салбар', turul: 'Text', utga: 'Улаанбаатар' },
  choice: { ner: 'Хэвлэгч', songolt: ['А загвар', 'Б загвар', 'В загвар'] },
  lookup: {
    ner: 'Жолооч',
    turul: 'Lavlakh',
    kharuulakhTalbar: 'NER',
    utga: { KHOCH: 'A004', NER: 'Ц.Баатар' },
  },
  date: { ner: 'Огноо', turul: 'Ognoo' },
  point: {
    ner: 'Байршил',
    khoch: 'bairshil',
    turul: 'TsonkhNeekh',
    utga: { latitude: 47.9184, longitude: 106.9177 },
  },
};

export default function Fields() {
  // The constant is only the starting value. Edits build new objects and leave it untouched, so a
  // remount shows the original values.
  const [fields, setFields] = useState(FIELDS);
  const [opened, setOpened] = useState('');
  const { text, amount, phone, locked, choice, lookup, date, point } = fields as Record<string, Talbar>;

  // Finds the field by object identity, not by name. An edit of text makes a new text object and
  // keeps the other seven as they are. A copy of a field, or one from an earlier state, matches
  // nothing and changes nothing.
  const set = (field: Talbar, utga: string) =>
    setFields(
      Object.fromEntries(
        Object.entries(fields).map(([key, each]) => [key, each === field ? { ...each, utga } : each]),
      ),
    );
  // Records only the label and leaves the field's value alone. A field without ner is recorded as
  // an empty string.
  const open = ({ ner = '' }: Talbar) => setOpened(ner);

  return (
    <>
      <Specimen name="UtgaOruulakhText">
        <UtgaOruulakhText talbar={text!} utgaUgukh={set} />
        <UtgaOruulakhText talbar={amount!} utgaUgukh={set} kharuulakhTemdegt="₮" />
        <UtgaOruulakhText talbar={phone!} utgaUgukh={set} tolgoinBurtgelKhoyorBaganad />
        <UtgaOruulakhText talbar={locked!} utgaUgukh={set} zasakhEsekh={false} iconKharuulakh={false} />
      </Specimen>
      <Specimen name="UtgaOruulakhSongolt">
        <UtgaOruulakhSongolt talbar={choice!} utgaUgukh={set} />
      </Specimen>
      <Specimen name="UtgaOruulakhTsonkhDuudakh">
        <UtgaOruulakhTsonkhDuudakh talbar={lookup!} tsonkhNeeye={open} />
        <UtgaOruulakhTsonkhDuudakh talbar={date!} tsonkhNeeye={open} />
        <UtgaOruulakhTsonkhDuudakh talbar={point!} tsonkhNeeye={open} />
        <WEMText text={`Нээсэн: ${opened}`} usgiinKhemjee={14} />
      </Specimen>
    </>
  );
}
