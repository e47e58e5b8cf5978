import { WEMText } from '#/khuudas/bureldekhuunKheseg';

/** Keeps the place of a camera screen for the kit. It is not in the stack. */
export default function ZuragAvakh_Kit() {
  return <WEMText text="ZuragAvakh_Kit" />;
}
