import { type Document, rowOf, rowOfAll, waitingFor } from './documents';

/** The warehouse that the row of a document names: also where its goods have left it already. */
export const storeOf = (document: Document) => rowOf(document).aguulakhiinKhoch;

/**
 * The delivery sales that a customer is to get, or that a loading takes out of a warehouse: the query names either.
 * With both it means one document of the loading or one warehouse of the customer.
 */
export function deliverySalesBehind(login: string, query: URLSearchParams): Document[] {
  const [customer, loading, store] = ['khariltsagchiinKhoch', 'achiltiinKhoch', 'aguulakhiinKhoch'].map(
    (field) => query.get(field),
  );
  const queue = loading === null ? 'KhurgeltiinBorluulaltUgukh' : 'KhurgeltiinBorluulaltAvakh';
  return waitingFor(login, queue).filter(
    (document) =>
      (customer === null || document.customer === customer) &&
      (loading === null || document.loading === loading) &&
      (store === null || storeOf(document) === store),
  );
}

/** What the distributor confirms together: the documents of a loading, or a customer's goods by warehouse. */
export function deliverySales(login: string, query: URLSearchParams): object[] {
  const found = deliverySalesBehind(login, query);
  const groups = query.has('achiltiinKhoch')
    ? found.map((document) => [document])
    : [...new Set(found.map(storeOf))].map((store) => found.filter((each) => storeOf(each) === store));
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
