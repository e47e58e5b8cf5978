/*
 * Draws one of two success pictures on a grid of 100, scaled to a square of the given size. Both
 * end with the same tick helper, which gets only a path, so the ticks share colour and thickness.
 */
import { Circle, G, Path, Rect, Svg } from '#/platform/svg';

interface UrDuniiZuragProps {
  ner: 'amjilttai' | 'smartphone';
  khemjee: number;
}

/** Says at a glance that the work is done: a plain success, or one that went out from the phone. */
export function UrDuniiZurag({ ner, khemjee }: UrDuniiZuragProps) {
  // In the phone picture the white circle of radius 20 under the green one of 17 leaves a rim of 3
  // units that parts the badge from the phone.
  return (
    <Svg width={khemjee} height={khemjee} viewBox="0 0 100 100">
      {ner === 'amjilttai' ? (
        <>
          <Circle cx={50} cy={50} r={44} fill="#dff3e2" />
          <Circle cx={50} cy={50} r={33} fill="#35b03a" />
          <Zuv d="M36 51l10 10 19-21" />
        </>
      ) : (
        <>
          <Rect x={22} y={5} width={46} height={90} rx={9} fill="#2c3e5c" />
          <Rect x={27} y={15} width={36} height={66} rx={2} fill="#eaf3ff" />
          <Circle cx={45} cy={88} r={3} fill="#eaf3ff" />
          <G stroke="#9db9dc" strokeWidth={4} strokeLinecap="round">
            <Path d="M33 26h24M33 36h24M33 46h14" />
          </G>
          <Circle cx={66} cy={64} r={20} fill="#ffffff" />
          <Circle cx={66} cy={64} r={17} fill="#35b03a" />
          <Zuv d="M58.5 64.5l5.5 5.5 10-11" />
        </>
      )}
    </Svg>
  );
}

/**
 * Being a const, it exists only once the module has loaded, which is enough as it is first read
 * during rendering.
 */
const Zuv = ({ d }: { d: string }) => (
  <Path d={d} fill="none" stroke="#ffffff" strokeWidth={6} strokeLinecap="round" strokeLinejoin="round" />
);
