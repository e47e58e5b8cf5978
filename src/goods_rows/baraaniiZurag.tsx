/*
 * Shows a thumbnail of goods from one of two sources. A non-empty zurag on the goods is drawn at
 * once; null, undefined or an empty string sends the goods to ZuragtaiMur, which gets the same 50
 * by 50 template and the field name zurgiinZam.
 */
import { ZuragKharuulakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import { ZuragtaiMur } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import type { Zurguud } from '#/server_client/jagsaalt/zurguud';

interface ZuragtaiBaraa {
  /** Base64. */
  zurag?: string | null;
  zurgiinZam?: string | null;
}

interface BaraaniiZuragProps {
  baraa: ZuragtaiBaraa;
  zurguud: Zurguud;
}

/** The small picture of goods: the one they carry, else the one at their path. */
export const BaraaniiZurag = ({ baraa, zurguud }: BaraaniiZuragProps) =>
  baraa.zurag ? (
    <Zurag ugugdul={baraa} zurag={baraa.zurag} />
  ) : (
    <ZuragtaiMur Zagvar={Zurag} utguud={{ ugugdul: baraa }} zurguud={zurguud} zuragtaiUgugdul="zurgiinZam" />
  );

const Zurag = ({ zurag }: { ugugdul: ZuragtaiBaraa; zurag: string | null }) => (
  <ZuragKharuulakhZagvar zurag={zurag} zurgiinTurul="base64" garaasUrgun={50} garaasUndur={50} />
);
