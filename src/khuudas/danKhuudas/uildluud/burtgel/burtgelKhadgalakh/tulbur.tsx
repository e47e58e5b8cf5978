import { negEsekh, tooBolgokh } from '#/goods_model/too';
import { Khairtsag, UtgaOruulakhText } from '#/khuudas/bureldekhuunKheseg';
import { useTuluv } from '#/server_client/tuluv';
import type { Nukhtsul } from './nukhtsul';
import { khuvaaltBichikh, type TulburiinKhuvaalt } from './uneTootsoo';
import type { BarimtiinTuluv } from './useBarimt';

interface TulburProps {
  nukhtsul: Nukhtsul;
  tuluv: BarimtiinTuluv;
  uurchlukh: (shine: Partial<BarimtiinTuluv>) => void;
}

const KHUVAALT: [khoch: keyof TulburiinKhuvaalt, ner: string][] = [
  ['belneer', 'Бэлнээр'],
  ['dansaar', 'Дансаар'],
];

/** A distributor takes the money, and sends the e-receipt to a phone. */
export function Tulbur({ nukhtsul, tuluv: { barimt, khuvaalt, utas }, uurchlukh }: TulburProps) {
  const operatortoi = useTuluv(({ operatorTokhirgooKhiisenEsekh }) =>
    negEsekh(operatorTokhirgooKhiisenEsekh),
  );
  if (!barimt || !nukhtsul.tugeegchEsekh) return null;
  const zasakhEsekh = nukhtsul.gorim !== 'kharakh';
  const belenEsekh = negEsekh(barimt.tulburiinKhelber);
  if (!operatortoi && !belenEsekh) return null;
  return (
    <Khairtsag style={{ flexDirection: 'column' }}>
      {belenEsekh &&
        KHUVAALT.map(([khoch, ner]) => (
          <UtgaOruulakhText
            key={khoch}
            talbar={{ khoch, ner, turul: 'Too', utga: khuvaalt[khoch] }}
            utgaUgukh={(_, text) =>
              uurchlukh({ khuvaalt: khuvaaltBichikh(khuvaalt, khoch, text, tooBolgokh(barimt.tulukhDun)) })
            }
            zasakhEsekh={zasakhEsekh && tooBolgokh(khuvaalt.dansaar) >= 0}
            kharuulakhTemdegt="₮"
            styleTextInput={{ textAlign: 'right' }}
            tolgoinBurtgelKhoyorBaganad
          />
        ))}
      {operatortoi && (
        <UtgaOruulakhText
          talbar={{
            ner: 'Баримт илгээх утасны дугаар',
            turul: 'Too',
            formatgui: true,
            zaavalBuglukhEsekh: true,
            nerniiUngu: '#7b3fa0',
            utga: utas,
          }}
          utgaUgukh={(_, text) => uurchlukh({ utas: text })}
          zasakhEsekh={zasakhEsekh}
          styleTextInput={{ textAlign: 'right' }}
        />
      )}
    </Khairtsag>
  );
}
