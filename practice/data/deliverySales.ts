import { type Document, rowOfAll, waitingFor } from './documents';

/**
 * The delivery sales that a customer is to get, or that a loading takes out of a warehouse: the query names either.
 * With both it means one document of the loading or one warehouse of the customer.
 */
export function deliverySalesBehind(login: string, query: URLSearchParams): Document[] {
  const named = {
    customer: query.get('khariltsagchiinKhoch'),
    loading: query.get('achiltiinKhoch'),
    from: query.get('aguulakhiinKhoch'),
  };
  const queue = named.loading === null ? 'KhurgeltiinBorluulaltUgukh' : 'KhurgeltiinBorluulaltAvakh';
  return waitingFor(login, queue).filter((document) =>
    Object.entries(named).every(([field, code]) => code === null || document[field as 'from'] === code),
  );
}

/** What the distributor confirms together: the documents of a loading, or a customer's goods by warehouse. */
export function deliverySales(login: string, query: URLSearchParams): object[] {
  const found = deliverySalesBehind(login, query);
  const groups = query.has('achiltiinKhoch')
    ? found.map((document) => [document])
    : [...new Set(found.map(({ from }) => from))].map((from) => found.filter((each) => each.from === from));
  return groups.map((documents) => {
    const row = rowOfAll(documents);
    return {
      BarimtiinKhoch: documents[0]!.code,
      khariltsagchiinKhoch: row.khariltsagchiinKhoch,
      khariltsagchiinNer: row.khariltsagchiinNer,
      aguulakhiinKhoch: row.aguulakhiinKhoch,
      niitDun: row.niitDun,
      baraaniiTurliinToo: row.baraaniiTurliinToo,
      niitBaraaniiToo: row.niitBaraaniiToo,
      uramshuulliinToo: row.uramshuulliinToo,
    };
  });
}
