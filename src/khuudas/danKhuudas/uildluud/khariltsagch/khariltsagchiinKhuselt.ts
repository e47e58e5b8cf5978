/** Requests about customers: to hand them to another distributor, or to visit them another day. */
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { ilgeeye, type Khariu, khariuniiJagsaalt, khiigdsenEsekh } from '#/server_client/khariu';
import { shineerKhiiye } from '#/server_client/khariuguiUildel';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { Esekh } from '#/server_client/turul';

/** A reason as the pick list takes it. */
export interface KhuseltiinShaltgaan {
  ner: string;
  ariinUngu: string;
}

/** Why such a request is made, also why a loading is cancelled. Undefined when the reasons can't be had. */
export async function shaltgaanuudAvya(
  khuleenAvagch: (shaltgaanuud: KhuseltiinShaltgaan[] | undefined) => void,
): Promise<void> {
  const khariu = await ilgeeye(KHOLBOKHZAM.EKHBICHMEL, {
    ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.KHARILTSAGCHIIN_KHUSELTIIN_SHALTGAANUUD),
    khaikhTalbaruud: 'KHOCH, NER',
    khuudasniiKhemjee: 10,
    khuudasniiDugaar: 0,
  });
  const murnuud = khariuniiJagsaalt<{ SHALTGAAN: string }>(khariu);
  khuleenAvagch(murnuud?.map(({ SHALTGAAN }) => ({ ner: SHALTGAAN, ariinUngu: 'white' })));
}

/** The customers chosen, by the code of the loading that carries their goods. */
export interface KhariltsagchShiljuulekhKhuselt {
  shaltgaan: string;
  /** 1 to postpone, 0 to transfer. */
  khoishluulakhEsekh: Esekh;
  [achiltiinKhoch: string]: string | Esekh | string[];
}

/** Any answer is a success but one that says that nothing was done. The caller reads the rest of it. */
export async function khariltsagchdiigUurTugeegchruuShiljuulekh(
  khuselt: KhariltsagchShiljuulekhKhuselt,
): Promise<Khariu | undefined> {
  const khariu = await shineerKhiiye('zmstg/fex/tzshkhiye', khuselt);
  if (khiigdsenEsekh(khariu)) sonorduulgaKharuulakh('Хүсэлт амжилттай илгээлээ', '', 'amjilttai');
  return khariu;
}
