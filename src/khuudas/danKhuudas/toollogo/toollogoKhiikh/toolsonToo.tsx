import { Text } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import { formatNumber } from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { ToolsonBaraa } from './turul';

/** What was counted before and, behind a "+", what was counted just now. */
export function ToolsonToo({ baraa }: { baraa: ToolsonBaraa | null }) {
  const umnukh = formatNumber(baraa?.toolsonToo ?? 0);
  const shine = baraa?.shineerToolsonToo;
  return (
    <Text style={{ fontSize: USEG.dund, color: UNGU.textSaaral, ...TOO_TEGSHLEKH }}>
      {tooBolgokh(shine) === 0 ? (
        umnukh
      ) : (
        <>
          {tooBolgokh(baraa?.toolsonToo) > 0 && (
            <>
              <Text style={{ color: UNGU.uildel }}>{umnukh}</Text>
              {' + '}
            </>
          )}
          <Text style={{ color: UNGU.todNogoon, fontWeight: 'bold' }}>{shine}</Text>
        </>
      )}
    </Text>
  );
}
