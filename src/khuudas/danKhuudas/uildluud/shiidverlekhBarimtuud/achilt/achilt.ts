/** A loading: one vehicle with the goods it carries on one tour. */
import { tooBolgokh } from '#/goods_model/too';
import type { Too } from '#/goods_model/turul';

type Text = string | null;

/** As every list of loadings sends it; each list sends only some of the fields. Weights are in tonnes. */
export interface AchiltMedeelel {
  achiltiinKhoch?: Text;
  mashiniiDugaar?: Text;
  mashiniiMark?: Text;
  /** What the vehicle may carry, and what it carries. */
  jin?: Too | null;
  niitJin?: Too | null;
  /** The same by volume. */
  ezlekhuun?: Too | null;
  niitEzlekhuun?: Too | null;
  niitZakhialga?: Too | null;
  khurgegdsen?: Too | null;
  amjiltguiZochlol?: Too | null;
  niitDun?: Too | null;
  chiglel?: Text;
  tugeegchiinKhoch?: Text;
  tugeegchiinNer?: Text;
  jolooch?: Text;
  aguulakhuud?: unknown;
  burtgesenOgnoo?: Text;
  burtgesenAjiltniiKhoch?: Text;
  burtgesenAjiltniiNer?: Text;
  khurgegdekhOgnoo?: Text;
  /** 1: it has been loaded already. */
  achaataiEsekh?: Too | null;
  /** The loadings that the server names for a distributor's request; handed on as they came. */
  achiltuud?: unknown;
  /** In km; 99999 when unknown. */
  KhoorondiinZai?: Too | null;
}

/** A driver typed for a loading. */
export interface AchiltiinJolooch {
  achiltiinKhoch?: Text;
  jolooch: string;
}

export const khetersenEsekh = ({ niitJin, jin }: AchiltMedeelel): boolean =>
  tooBolgokh(niitJin) > tooBolgokh(jin);
export const khoosonEsekh = ({ niitJin }: AchiltMedeelel): boolean => tooBolgokh(niitJin) === 0;

/** A typed driver goes before the loading's own. */
export const joloochAvya = (achilt: AchiltMedeelel, bichsen: readonly AchiltiinJolooch[]): string =>
  bichsen.find(({ achiltiinKhoch }) => achiltiinKhoch === achilt.achiltiinKhoch)?.jolooch ||
  (achilt.jolooch ?? '');

/** A distributor asks to have customers given to another one, or visited another day. */
export const khuseltiinKhochEsekh = (turuliinKhoch: string | null | undefined): boolean =>
  turuliinKhoch === 'ShiljuulekhKhariltsagchiinToo' || turuliinKhoch === 'KhoishluulakhKhariltsagchiinToo';

export const chiglelText = (chiglel: string | null | undefined): string =>
  chiglel === 'khooson' ? '' : (chiglel ?? '');
