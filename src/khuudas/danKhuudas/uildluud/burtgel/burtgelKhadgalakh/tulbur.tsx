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

/** A distributor takes the money: so much of it in cash, so much by bank. */
export function Tulbur({ nukhtsul, tuluv: { barimt, khuvaalt }, uurchlukh }: TulburProps) {
  if (!barimt || !nukhtsul.tugeegchEsekh || !negEsekh(barimt.tulburiinKhelber)) return null;
  return (
    <Khairtsag style={{ flexDirection: 'column' }}>
      {KHUVAALT.map(([khoch, ner]) => (
        <UtgaOruulakhText
          key={khoch}
          talbar={{ khoch, ner, turul: 'Too', utga: khuvaalt[khoch] }}
          utgaUgukh={(_, text) =>
            uurchlukh({ khuvaalt: khuvaaltBichikh(khuvaalt, khoch, text, tooBolgokh(barimt.tulukhDun)) })
          }
          zasakhEsekh={nukhtsul.gorim !== 'kharakh' && tooBolgokh(khuvaalt.dansaar) >= 0}
          kharuulakhTemdegt="₮"
          styleTextInput={{ textAlign: 'right' }}
          tolgoinBurtgelKhoyorBaganad
          // An amount of ten million with its decimals needs the room.
          iconKharuulakh={false}
        />
      ))}
    </Khairtsag>
  );
}

/** Where the customer gets the e-receipt of a distributor's sale. */
export function Utas({ nukhtsul, tuluv: { barimt, utas }, uurchlukh }: TulburProps) {
  const operatortoi = useTuluv(({ operatorTokhirgooKhiisenEsekh }) =>
    negEsekh(operatorTokhirgooKhiisenEsekh),
  );
  if (!operatortoi || !barimt || !nukhtsul.tugeegchEsekh) return null;
  return (
    <Khairtsag style={{ flexDirection: 'column' }}>
      <UtgaOruulakhText
        talbar={{
          ner: 'Баримт илгээх утасны дугаар',
          turul: 'Too',
          formatgui: true,
          zaavalBuglukhEsekh: true,
          nerniiUngu: '#7b3fa0',
          utga: utas,
        }}
        utgaUgukh={(_, text) => uurchlukh({ utas: text, utasBichsenEsekh: true })}
        zasakhEsekh={nukhtsul.gorim !== 'kharakh'}
        styleTextInput={{ textAlign: 'right' }}
      />
    </Khairtsag>
  );
}
