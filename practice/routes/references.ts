import { CATEGORIES, MAKERS } from '../data/catalogue';
import { branches, warehouses } from '../data/company';
import { allCustomers, CUSTOMER_CHANNELS, CUSTOMER_GROUPS } from '../data/customers';
import { employees } from '../data/employees';
import type { QueryHandler } from '../types';

const rows = (names: readonly string[]) => names.map((name) => ({ KHOCH: name, NER: name }));
const numbered = (names: readonly string[]) =>
  names.map((name, index) => ({ KHOCH: String(index + 1).padStart(2, '0'), NER: name }));

const warehouseRows = warehouses
  .filter(({ kind }) => kind !== 'van')
  .map(({ code, branch }) => ({ AGUULAKHIINKHOCH: code, SALBARIINKHOCH: branch }));

/** The lists that lookup fields choose from. */
export const queries: Record<string, QueryHandler> = {
  salbaruud: () => branches.map(({ code }) => ({ SALBARIINKHOCH: code, KHOCH: code, NER: code })),

  /** Comes with the conditions of the form it is asked from: "... WHERE SALBARIINKHOCH = {salbariinKhoch}". */
  'SELECT AGUULAKHIINKHOCH FROM SLS_Aguulakh': (values, { body }) => {
    const { ekhBichmel } = body as { ekhBichmel: string };
    const conditions = [...ekhBichmel.matchAll(/(\w+) = \{(\w+)\}/g)];
    return warehouseRows.filter((row) =>
      conditions.every(([, column, value]) => row[column as keyof typeof row] === values[value!]),
    );
  },
  uuriinSalbariinAguulakhuud: ({ salbariinKhoch }, { employee }) =>
    warehouseRows.filter((row) => row.SALBARIINKHOCH === (salbariinKhoch ?? employee.salbariinKhoch)),

  khariltsagchid: () =>
    allCustomers().map(({ code, name, group, channel, vatPayer, vatFree }) => ({
      KHOCH: code,
      NER: name,
      KHARILTSAGCHIINBULGIINKHOCH: group,
      KHARILTSAGCHIINSUVGIINKHOCH: channel,
      NUATTULUGCHESEKH: vatPayer ? 1 : 0,
      NUATUUSCHULUULUGDSUNESEKH: vatFree ? 1 : 0,
    })),
  khariltsagchiinKhudaldaaniiTuluulugchid: () =>
    employees
      .filter(({ buleg }) => buleg === 'KhudaldaaniiTuluulugch' || buleg === 'OronNutgiinKHT')
      .map(({ ajiltniiKhoch, ajiltniiNer }) => ({ Khoch: ajiltniiKhoch, Ner: ajiltniiNer })),
  ajiltnuud: () =>
    employees.map(({ ajiltniiKhoch, ajiltniiNer, buleg }) => ({
      KHOCH: ajiltniiKhoch,
      NER: ajiltniiNer,
      KHELTSIINKHOCH: /Nyarav|Aguulakh/.test(buleg) ? 'Агуулах' : 'Борлуулалт',
    })),
  baraaniiBulguud: () => rows(MAKERS),
  baraaniiAngilluud: () => rows(CATEGORIES.map(({ name }) => name)),
  khariltsagchiinBulguud: () => rows(CUSTOMER_GROUPS),
  khariltsagchiinSuvguud: () => rows(CUSTOMER_CHANNELS),
  biznesKhamtragchid: () =>
    numbered(['Хүнсний дэлгүүр', 'Супермаркет', 'Зоогийн газар', 'Сургууль, цэцэрлэг', 'Бөөний төв']),
  bankuud: () => numbered(['Зоос банк А', 'Зоос банк Б', 'Зоос банк В']),
  tolgoiBaiguullaguud: () => numbered(['Мишээл групп', 'Сэлэнгэ групп', 'Нарлаг групп']),
};
