/*
 * Draws a box either as three shaded faces with a stripe and an arrow, or as one dark silhouette,
 * in a square whose side the caller gives. Both variants share the view box and the 12-unit
 * rounded stroke, so a silhouette of the same size matches the outline of the faces.
 */
import { G, Path, Svg } from '#/platform/svg';

/** The mark of the app: a parcel on its way. With `suuder` only its outline, for the shade behind it. */
export function Logo({ khemjee, suuder }: { khemjee: number; suuder?: boolean }) {
  // The stroke adds 6 units around the hexagon: x from 31 to 169 becomes 25 to 175, which still
  // fits the view box of 20 to 180. A thicker one could be cut off.
  return (
    <Svg width={khemjee} height={khemjee} viewBox="20 8 160 184">
      {suuder ? (
        <Path
          d="M100 20l69 40v80l-69 40-69-40V60z"
          fill="#4a1c00"
          stroke="#4a1c00"
          strokeWidth={12}
          strokeLinejoin="round"
        />
      ) : (
        <>
          <G strokeWidth={12} strokeLinejoin="round">
            <Path d="M100 20l69 40-69 40-69-40z" fill="#ffffff" stroke="#ffffff" />
            <Path d="M31 60l69 40v80l-69-40z" fill="#ffe6cf" stroke="#ffe6cf" />
            <Path d="M169 60l-69 40v80l69-40z" fill="#ffcfa3" stroke="#ffcfa3" />
          </G>
          <Path d="M72.4 36L58.6 44l69 40v24l13.8-8V76z" fill="#ff8826" />
          <Path
            d="M112 160l42-24.3M137 130.5l18 4.7-4.7 17.5"
            fill="none"
            stroke="#c9560e"
            strokeWidth={9}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </>
      )}
    </Svg>
  );
}
