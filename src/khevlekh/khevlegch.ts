/** What prints: jobs go to the printer one after the other, and so do whole prints. */
import { khevlegchiinKholbolt } from '#/platform/khevlegch';
import { khugatsaandaa } from '#/platform/khugatsaandaa';
import { latin1Nemekh } from '#/platform/latin1';
import { tusgaiLog } from '#/server_client/log';

/** What makes bytes of texts and pictures. */
export function baitBolgogch(): Promise<typeof import('./baitBolgokh')> {
  latin1Nemekh();
  return import('./baitBolgokh');
}

let ajliinDaraalal: Promise<unknown> = Promise.resolve();

/** Returns at once. A job that fails is only logged, as printers tell nothing back. */
function ilgeekh(beldekh: (bolgokh: typeof import('./baitBolgokh')) => Uint8Array): void {
  ajliinDaraalal = ajliinDaraalal
    .then(async () => khevlegchiinKholbolt.ilgeekh(beldekh(await baitBolgogch())))
    .catch((aldaa) => tusgaiLog('Хэвлэгдсэнгүй', aldaa, 'red'));
}

export const textKhevlekh = (text: string, codePage: string): void =>
  ilgeekh(({ textBait }) => textBait(text, codePage));

/** A picture in Base64; without a size it has its own. */
export const zuragKhevlekh = (base64: string, urgun?: number, undur?: number): void =>
  ilgeekh(({ zuragBait }) => zuragBait(base64, urgun, undur));

/** All jobs are out. A printer that takes no more, without paper, is given up after a while: connecting anew ends it. */
const ajluudDuustal = (): Promise<unknown> => khugatsaandaa(ajliinDaraalal, 30_000).catch(() => {});

let khevlelt: Promise<unknown> = Promise.resolve();

/**
 * Has the printer alone until all is printed: connecting closes the connection of whoever still prints. Don't call it
 * inside itself.
 */
export function khevlegchtei<T>(uildel: () => Promise<T>): Promise<T> {
  const khariu = khevlelt.then(uildel).finally(ajluudDuustal);
  khevlelt = khariu.catch(() => {});
  return khariu;
}

/** Closes the connection there is, and connects. Fails when that device can't be reached. */
export async function khevlegchKholbokh(khayag: string): Promise<void> {
  await khevlegchiinKholbolt.salgakh().catch(() => {});
  await khevlegchiinKholbolt.kholbokh(khayag);
}
