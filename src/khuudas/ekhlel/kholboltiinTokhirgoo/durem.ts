import { khandakhMedeelelUgukh_resolve } from '#/server_client/khadgalalt';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';

export interface KhandakhTokhirgoo {
  khandakhKhayag?: string;
  baiguullaga?: string;
  chiglel?: string;
}

interface Shalgakh extends KhandakhTokhirgoo {
  /** Sets the message under the address field; "" clears it. */
  setErrorKHKH: (aldaa: string) => void;
  /** The same for the organisation field. */
  setErrorB: (aldaa: string) => void;
}

/** Checks the typed connection settings and stores them; `duussan` is called once they are stored. */
export async function khandakhTokhirgooUrDun_resolve(
  { khandakhKhayag, baiguullaga, chiglel, setErrorKHKH, setErrorB }: Shalgakh,
  duussan: () => void,
): Promise<void> {
  const baiguullagiinNer = baiguullaga?.trim();
  setErrorKHKH(khandakhKhayag ? '' : 'Хандах хаяг оруулна уу!');
  setErrorB(baiguullagiinNer ? '' : 'Байгууллагын нэрээ оруулна уу!');
  if (!khandakhKhayag || !baiguullagiinNer) return;
  const khadgalsanEsekh = await khandakhMedeelelUgukh_resolve({
    khandakhKhayag,
    baiguullaga: baiguullagiinNer,
    chiglel,
  });
  if (khadgalsanEsekh) duussan();
  else sonorduulgaKharuulakh('Анхаар', 'Утасны санах ойд бичигдсэнгүй', 'aldaa');
}
