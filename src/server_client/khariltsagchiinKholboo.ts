import { tuluvAvya, tuluvUgukh } from './tuluv';

/** Where a customer's VAT e-receipt goes, and how. */
export interface KhariltsagchiinKholboo {
  utas: string | null;
  nuatIlgeekhZagvar: unknown;
}

export function khariltsagchiinKholbooUgukh(
  khariltsagchiinKhoch: string,
  { utas, nuatIlgeekhZagvar }: KhariltsagchiinKholboo,
): void {
  tuluvUgukh({ kholbooniiKhariltsagch: khariltsagchiinKhoch, khariltsagchiinUtas: utas, nuatIlgeekhZagvar });
}

/**
 * The one way to read them: they outlive the visit, so that only their own customer may have them. Otherwise a receipt
 * goes to the phone of the customer before.
 */
export function khariltsagchiinKholbooAvya(
  khariltsagchiinKhoch: string | null | undefined,
): KhariltsagchiinKholboo | null {
  const { kholbooniiKhariltsagch, khariltsagchiinUtas, nuatIlgeekhZagvar } = tuluvAvya();
  if (khariltsagchiinKhoch == null || khariltsagchiinKhoch !== kholbooniiKhariltsagch) return null;
  return { utas: khariltsagchiinUtas ?? null, nuatIlgeekhZagvar: nuatIlgeekhZagvar ?? null };
}
