import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import type { KhuvaarilsanMur } from '#/goods_model/turul';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import type { NukhtsluurUgugdulKharakh } from '../../khyanalt/khyanaltNeekh';

/** The lots and serials that a delivered document was stored with. */
export interface KhadgalsanZadargaa {
  mushgultuud?: KhuvaarilsanMur[] | null;
  tsuvraluud?: KhuvaarilsanMur[] | null;
}

/** A distributor's document at a customer: an order to deliver, a return or packaging to take back. */
export interface ZakhialgiinDelgerenguiParams {
  khargalzakhMedeelel: BarimtiinMedeelel;
  ajillakhGorim?: AjillakhGorim | null;
  /** When viewing: the allocation rows stored with the document. */
  mushgultiinJagsaalt?: KhuvaarilsanMur[] | null;
  butsakhKhuudas?: string | null;
  /** The code of a return that was opened from the customer's menu. */
  tsesneesIruulsenBarimtiinKhoch?: string | null;
  nukhtsluurUgugdulKharakh?: NukhtsluurUgugdulKharakh | null;
  zadargaa?: KhadgalsanZadargaa | null;
  /** "Amjilttai" for a delivered document. */
  barimtiinSuuldKhiigdsenUildel?: string | null;
}

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/burtgel/zakhialgiinDelgerengui_jagsaalttai': ZakhialgiinDelgerenguiParams;
  }
}
