/*
 * Pairs each stored query with the columns to search and to show, so that the field sets can name
 * a lookup without repeating its columns. `LAVLAKHUUD` is built once, when the module loads, and
 * its entries are spread into field records. The lookup bound to a branch is a function instead,
 * because its condition has to name a field of the particular form.
 */
import { EKHBICHMELUUD, type EkhBichmeliinNer, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import type { Talbar } from '../talbar';

/**
 * A subset of `Talbar`, so that an entry can be spread straight into a field.
 */
type Lavlakh = Pick<
  Talbar,
  'ekhBichmel' | 'khaikhTalbaruud' | 'kharuulakhTalbar' | 'lavlakhKhoch' | 'whereNukhtsul'
>;

/** A lookup that shows and searches one column. */
const kodoor = (ner: EkhBichmeliinNer, bagana = 'KHOCH'): Lavlakh => ({
  ekhBichmel: ekhBichmeliinText(ner),
  khaikhTalbaruud: bagana,
  kharuulakhTalbar: bagana,
});

/** A lookup that shows names and searches codes as well. */
const nereer = (ner: EkhBichmeliinNer): Lavlakh => ({
  ekhBichmel: ekhBichmeliinText(ner),
  khaikhTalbaruud: 'KHOCH,NER',
  kharuulakhTalbar: 'NER',
});

/**
 * Searches like `nereer`, but the row picked shows its KHOCH in front of its NER.
 */
const kodNereer = (ner: EkhBichmeliinNer): Lavlakh => ({ ...nereer(ner), lavlakhKhoch: 'KHOCH' });

/** What the lookup fields of all forms search. */
export const LAVLAKHUUD = {
  salbar: kodoor(EKHBICHMELUUD.SALBARUUD, 'SALBARIINKHOCH'),
  uuriinSalbariinAguulakh: kodoor(EKHBICHMELUUD.UURIIN_SALBARIIN_AGUULAKHUUD, 'AGUULAKHIINKHOCH'),
  khariltsagch: kodNereer(EKHBICHMELUUD.KHARILTSAGCHID),
  ajiltan: kodNereer(EKHBICHMELUUD.AJILTNUUD),
  jolooch: kodNereer(EKHBICHMELUUD.JOLOOCH_NAR),
  baraaniiBuleg: kodoor(EKHBICHMELUUD.BARAANII_BULGUUD),
  baraaniiAngilal: kodoor(EKHBICHMELUUD.BARAANII_ANGILLUUD),
  biznesKhamtragch: nereer(EKHBICHMELUUD.BIZNES_KHAMTRAGCHID),
  bank: nereer(EKHBICHMELUUD.BANKUUD),
  tolgoiBaiguullaga: kodNereer(EKHBICHMELUUD.TOLGOI_BAIGUULLAGUUD),
  khariltsagchiinBuleg: kodoor(EKHBICHMELUUD.KHARILTSAGCHIIN_BULGUUD),
  khariltsagchiinSuvag: kodoor(EKHBICHMELUUD.KHARILTSAGCHIIN_SUVGUUD),
  khariltsagchiinKht: {
    ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.KHARILTSAGCHIIN_KHT),
    khaikhTalbaruud: 'Khoch,Ner',
    kharuulakhTalbar: 'Ner',
    lavlakhKhoch: 'Khoch',
  },
};

/** The warehouses of the branch picked in another field. */
export const salbariinAguulakh = (salbariinTalbar: string): Lavlakh => ({
  ...kodoor(EKHBICHMELUUD.AGUULAKHUUD, 'AGUULAKHIINKHOCH'),
  whereNukhtsul: [{ utgaAvakhTalbar: salbariinTalbar, selectTalbar: 'SALBARIINKHOCH' }],
});
