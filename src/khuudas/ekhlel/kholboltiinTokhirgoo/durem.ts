import { khandakhMedeelelUgukh, khandakhMedeelelUgukh_resolve } from '#/server_client/khadgalalt';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { KhandakhMedeelel } from '#/server_client/turul';

interface BichsenTokhirgoo extends KhandakhMedeelel {
  /** Sets the message under the address field; "" clears it. */
  setErrorKHKH: (aldaa: string) => void;
  /** The same for the organisation field. */
  setErrorB: (aldaa: string) => void;
}

/** What is to be stored; null when something is missing, and the fields say what. */
function shalgaya({
  khandakhKhayag,
  baiguullaga,
  chiglel,
  setErrorKHKH,
  setErrorB,
}: BichsenTokhirgoo): KhandakhMedeelel | null {
  const baiguullagiinNer = baiguullaga?.trim();
  setErrorKHKH(khandakhKhayag ? '' : 'Хандах хаяг оруулна уу!');
  setErrorB(baiguullagiinNer ? '' : 'Байгууллагын нэрээ оруулна уу!');
  return khandakhKhayag && baiguullagiinNer
    ? { khandakhKhayag, baiguullaga: baiguullagiinNer, chiglel }
    : null;
}

/** Checks the typed connection settings and stores them; `duussan` is called once they are stored. */
export async function khandakhTokhirgooUrDun_resolve(
  bichsen: BichsenTokhirgoo,
  duussan: () => void,
): Promise<void> {
  const medeelel = shalgaya(bichsen);
  if (!medeelel) return;
  if (await khandakhMedeelelUgukh_resolve(medeelel)) duussan();
  else sonorduulgaKharuulakh('Анхаар', 'Утасны санах ойд бичигдсэнгүй', 'aldaa');
}

/** The same for a window, which closes without waiting for the storage. */
export function khandakhTokhirgooUrDun({
  tsonkhniiMedeelel,
  setShowKhandakhTokhirgoo,
}: {
  tsonkhniiMedeelel: BichsenTokhirgoo;
  setShowKhandakhTokhirgoo: (neelttei: boolean) => void;
}): void {
  const medeelel = shalgaya(tsonkhniiMedeelel);
  if (!medeelel) return;
  khandakhMedeelelUgukh(medeelel).subscribe();
  setShowKhandakhTokhirgoo(false);
}
