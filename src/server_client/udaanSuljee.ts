import { isAxiosError } from 'axios';

/**
 * The time that short requests have for their answer, which are made again when they fail. After one that ran out of
 * it the next may take twice as long, up to `ikhdee`; that holds until an answer comes as quickly as it should.
 */
export function khuleekhKhugatsaa(ekhnii: number, ikhdee: number) {
  let daraagiin = ekhnii;
  return async <T>(asuukh: (khugatsaa: number) => Promise<T>): Promise<T> => {
    const khugatsaa = daraagiin;
    const ekhelsen = Date.now();
    try {
      const khariu = await asuukh(khugatsaa);
      if (Date.now() - ekhelsen < ekhnii) daraagiin = ekhnii;
      return khariu;
    } catch (aldaa) {
      // Android calls a time-out a lost connection.
      const khojimdson =
        isAxiosError(aldaa) && (aldaa.code === 'ECONNABORTED' || Date.now() - ekhelsen >= khugatsaa);
      if (khojimdson) daraagiin = Math.min(khugatsaa * 2, ikhdee);
      throw aldaa;
    }
  };
}
