import { asuuya } from '#/platform/sanuulga';
import { type Khariu, khiigdsenEsekh, negUdaaKhiiye, type UildliinKhelber, uildelKhiiye } from './khariu';
import { tuluvAvya, tuluvUgukh } from './tuluv';

/**
 * An action that makes something new, and the customer it is for. The server knows no repeat of it: when its answer
 * never came, the document may be there all the same, and a second one is made only after a question.
 */
export interface ShineUildel {
  /** The operation, or the path where there is none. */
  uildel: string;
  /** Its code; none for what belongs to no customer. */
  khariltsagch?: string | null;
}

/** The operation under way, at the visited customer: how a document that is collected and saved is named. */
export function songogdsonUildel(): ShineUildel {
  const { songogdsonTsesniiNer, zochilsonKhariltsagch } = tuluvAvya();
  return { uildel: songogdsonTsesniiNer, khariltsagch: zochilsonKhariltsagch?.Khoch };
}

const temdegBolgokh = ({ uildel, khariltsagch }: ShineUildel) => `${uildel}|${khariltsagch ?? ''}`;

/**
 * Whether it was sent without an answer, in this session and for this customer. It is so from the moment of sending:
 * who keeps an unfinished document on the phone writes it down with the document, and marks the action again with the
 * function below when he reads it back.
 */
export const khariuguiEsekh = (uildel: ShineUildel): boolean =>
  tuluvAvya().khariuguiUildluud?.includes(temdegBolgokh(uildel)) === true;

export function khariuguigTemdeglekh(uildel: ShineUildel, khariugui: boolean): void {
  if (khariugui === khariuguiEsekh(uildel)) return;
  const temdeg = temdegBolgokh(uildel);
  const busad = (tuluvAvya().khariuguiUildluud ?? []).filter((neg) => neg !== temdeg);
  tuluvUgukh({ khariuguiUildluud: khariugui ? [...busad, temdeg] : busad });
}

const KHARIU_IREEGUI =
  'Өмнөх илгээлтийн хариу ирээгүй. Баримт хадгалагдсан байж магадгүй тул эхлээд шалгана уу. Дахин илгээх үү?';

/**
 * The way of everything that makes something new on the server: asks when the one before has had no answer, sends, and
 * remembers how it ended. Only a success ends the mark: a refused repeat may lack the very stock that the first took.
 *
 * @param ilgeekh sends it, with what has to go before; undefined when nothing was sent
 * @param asuult what is asked in any case: title and text; the question about the one before takes its place
 * @returns undefined when the user has decided against it, too
 */
export const shineerUusgeye = (
  uildel: ShineUildel,
  ilgeekh: () => Promise<Khariu | undefined>,
  asuult?: Parameters<typeof asuuya>,
): Promise<Khariu | undefined> =>
  negUdaaKhiiye(`shineerUusgeye ${temdegBolgokh(uildel)}`, async () => {
    const umnukhKhariugui = khariuguiEsekh(uildel);
    const asuukh = umnukhKhariugui ? (['Анхаар', KHARIU_IREEGUI] as [string, string]) : asuult;
    if (asuukh && !(await asuuya(...asuukh))) return;
    const { khandakhErkh } = tuluvAvya();
    khariuguigTemdeglekh(uildel, true);
    let khariu: Khariu | undefined;
    try {
      khariu = await ilgeekh();
      return khariu;
    } finally {
      const khariugui = khariu?.turul === 'amjiltgui' && khariu.khariugui === true;
      if (tuluvAvya().khandakhErkh === khandakhErkh)
        khariuguigTemdeglekh(uildel, !khiigdsenEsekh(khariu) && (khariugui || umnukhKhariugui));
    }
  });

/** The same for a single request that belongs to no customer. */
export const shineerKhiiye = (
  zam: string,
  body: unknown,
  khelber?: UildliinKhelber,
): Promise<Khariu | undefined> => shineerUusgeye({ uildel: zam }, () => uildelKhiiye(zam, body, khelber));
