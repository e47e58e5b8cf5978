import { customers } from '../practice/data/customers';
import { employees } from '../practice/data/employees';
import { tsesniiKhoch } from '../src/server_client/tsesniiKhoch';

/** An unfinished order of the sales representative, for the key "@burtgel": the app gives it to its owner. */
export function storedOrder(tsugluulsanBaraa: object[]) {
  const { buleg, ajiltniiKhoch, login } = employees[0]!;
  return {
    buleg,
    ajiltniiKhoch,
    nevtrekhKhoch: login,
    khariltsagchiinKhoch: customers[0]!.code,
    songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH,
    tsugluulsanBaraa,
    mushgultiinJagsaalt: [],
  };
}
