/*
 * Keeps the state of choosing several customers and sends one request to postpone or transfer
 * them. The reasons are fetched once for a distributor. `khuseltEkhlekh` has to come first: it
 * asks for consent, records the kind of request and fills the list of reasons. `khuseltIlgeekh`
 * then takes the reason picked, joins it with that kind and the chosen customers, and clears the
 * choice once the answer allows it.
 */
import { useEffect, useState } from 'react';
import { asuuya, sanuulga } from '#/platform/sanuulga';
import { khiigdsenEsekh, negUdaaKhiiye } from '#/server_client/khariu';
import type { Khariltsagch } from '#/server_client/turul';
import {
  type KhuseltiinShaltgaan,
  khariltsagchdiigUurTugeegchruuShiljuulekh,
  shaltgaanuudAvya,
} from '../khariltsagchiinKhuselt';
import {
  type KhuseltiinTurul,
  type SongogdsonKhariltsagch,
  shiljuulekhKhuseltBurduulye,
  songoltSolikh,
} from './durem';

/** The customers that a distributor chooses to have them transferred or postponed, and the request about them. */
export function useOlnoorSongokh(tugeegchEsekh: boolean, jagsaaltSergeekh: () => void) {
  const [khariltsagchOlnoorSongokh, setKhariltsagchOlnoorSongokh] = useState(false);
  const [songogdsonKhariltsagchid, setSongogdsonKhariltsagchid] = useState<SongogdsonKhariltsagch[]>([]);
  // Undefined until the answer comes, and also when it brings no reasons. `khuseltEkhlekh` refuses
  // both cases and an empty list alike.
  const [shaltgaanuud, setShaltgaanuud] = useState<KhuseltiinShaltgaan[]>();
  /** The list of the open dialog, which empties it. */
  const [songokhShaltgaanuud, setSongokhShaltgaanuud] = useState<KhuseltiinShaltgaan[] | null>(null);
  const [khuseltiinTurul, setKhuseltiinTurul] = useState<KhuseltiinTurul | null>(null);

  useEffect(() => {
    if (tugeegchEsekh) shaltgaanuudAvya(setShaltgaanuud);
  }, []);

  async function khuseltEkhlekh(turul: KhuseltiinTurul) {
    if (!shaltgaanuud?.length) return sanuulga('Мэдээлэл олдсонгүй.', 'Шалтгааны экселийг татаж оруулна уу!');
    const uildel = turul === 'khoishluulakh' ? 'ХОЙШЛУУЛАХ' : 'ШИЛЖҮҮЛЭХ';
    const asuult = `Сонгосон ${songogdsonKhariltsagchid.length} харилцагчдыг ${uildel} хүсэлт илгээх үү?`;
    if (!(await asuuya('Анхаар', asuult))) return;
    setKhuseltiinTurul(turul);
    // The dialog gets a deep copy because it empties its list. With the original, the next request
    // would find no reasons.
    setSongokhShaltgaanuud(structuredClone(shaltgaanuud));
  }

  const khuseltIlgeekh = ({ ner }: KhuseltiinShaltgaan) =>
    negUdaaKhiiye('khariltsagchShiljuulekh', async () => {
      const khariu = await khariltsagchdiigUurTugeegchruuShiljuulekh(
        shiljuulekhKhuseltBurduulye(ner, khuseltiinTurul!, songogdsonKhariltsagchid),
      );
      // Any other answer leaves the choice and the kind of request in place, so that the same
      // request can be sent again.
      if (!khiigdsenEsekh(khariu) && khariu?.turul !== 'sergeekh') return;
      setKhariltsagchOlnoorSongokh(false);
      setSongogdsonKhariltsagchid([]);
      setKhuseltiinTurul(null);
      jagsaaltSergeekh();
    });

  return {
    khariltsagchOlnoorSongokh,
    setKhariltsagchOlnoorSongokh,
    songogdsonKhariltsagchid,
    songoltTseverlekh: () => setSongogdsonKhariltsagchid([]),
    khariltsagchOlnoorSongokhFunc: (khariltsagch: Khariltsagch) =>
      setSongogdsonKhariltsagchid((umnukh) => songoltSolikh(umnukh, khariltsagch)),
    khuseltEkhlekh,
    khuseltIlgeekh,
    songokhShaltgaanuud,
    setSongokhShaltgaanuud,
  };
}

export type OlnoorSongokh = ReturnType<typeof useOlnoorSongokh>;
