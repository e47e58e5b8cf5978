import type { KhajuuMedeelel } from '#/khevlekh/daraalal';
import type { EngiinZagvaruud } from '#/khevlekh/engiinZagvar';
import type { KhevlekhMedeelel } from '#/khevlekh/turul';

export interface BarimtiinZuragParams<Ilgeekh = unknown> {
  khevlekhMedeelel: KhevlekhMedeelel;
  khajuuMedeelel: KhajuuMedeelel;
  /** Handed on to the send function as it is. */
  ilgeekhMedeelel?: Ilgeekh;
  barimtiinZagvarKharuulakhKhaakh: () => void;
  /** Called with the picture while the busy overlay is shown, which it ends when its work is done. */
  barimtiinZagvarKharuulakhIlgeekh: (
    zuragniiKhayag: string,
    ilgeekhMedeelel: Ilgeekh | undefined,
    khevlekhMedeelel: KhevlekhMedeelel,
    khajuuMedeelel: KhajuuMedeelel,
  ) => void;
}

/** The receipts to be drawn, as texts. */
export type BarimtiinTextuud = Partial<Omit<EngiinZagvaruud, 'khevlekhZagvar_tugeegchiinNegtgel'>>;

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khevlekh/khariltsagchidUgukhBarimtZagvarKharuulakh': BarimtiinZuragParams &
      BarimtiinTextuud;
  }
}
