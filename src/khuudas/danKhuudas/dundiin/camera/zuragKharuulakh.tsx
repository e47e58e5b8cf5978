/*
 * Hands the opener's pictures to the zooming viewer and closes on its request.
 */
import { type KharuulakhZurag, ZuragTomruulagch } from '#/khuudas/bureldekhuunKheseg/zuragTomruulakh';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/dundiin/camera/zuragKharuulakh': {
      /**
       * May be missing or null; it is passed to the viewer unchanged.
       */
      kharuulakhZurag?: readonly KharuulakhZurag[] | null;
      /** Set true when the screen closes. */
      setKharuulakh?: (kharuulakh: boolean) => void;
    };
  }
}

/** A picture that fills the screen. */
export default function ZuragKharuulakh({
  route: { params },
}: KhuudasProps<'/danKhuudas/dundiin/camera/zuragKharuulakh'>) {
  // The opener is told first, then the screen steps back; the camera screen does this the other
  // way round.
  function khaakh() {
    params.setKharuulakh?.(true);
    butsakh();
  }
  return <ZuragTomruulagch kharuulakhZurag={params.kharuulakhZurag} khaakh={khaakh} />;
}
