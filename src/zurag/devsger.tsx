/*
 * Draws a full-size SVG backdrop: a slanted three-colour gradient with curved white bands and pale
 * dots over it. The caller picks the palette by its key, and the shapes stay the same for both.
 * The drawing is 360 by 740 units and "slice" scales it until it covers the frame, cutting the
 * excess evenly: a frame of 720 by 740 doubles it to 1480 high and loses 370 at the top and at the
 * bottom.
 */
import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from '#/platform/svg';

/**
 * Read by position as the stops at 0, 0.45 and 1, so the order counts and a palette needs three
 * colours.
 */
const UNGUNUUD = {
  ulbar: ['#ffa74f', '#ff8826', '#c9560e'],
  saaral: ['#8d969f', '#5f6872', '#363c44'],
} as const;

/** Fills its frame with roads on a map, behind the content of the first screens. */
export function Devsger({ ungu }: { ungu: keyof typeof UNGUNUUD }) {
  // The fill finds its gradient by id. With a fixed one, two backdrops in one document could take
  // each other's colours.
  const id = useId();
  const [deed, dund, dood] = UNGUNUUD[ungu];
  return (
    <Svg width="100%" height="100%" viewBox="0 0 360 740" preserveAspectRatio="xMidYMid slice">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0.35" y2="1">
          <Stop offset="0" stopColor={deed} />
          <Stop offset="0.45" stopColor={dund} />
          <Stop offset="1" stopColor={dood} />
        </LinearGradient>
      </Defs>
      <Rect width="360" height="740" fill={`url(#${id})`} />
      <G fill="none" stroke="#ffffff" strokeLinecap="round">
        <Path
          strokeOpacity={0.1}
          strokeWidth={26}
          d="M-20 560C60 520 70 430 150 410s120 20 230-70M210 780c-30-110-110-160-60-250s30-150-30-230S20 190-20 150M250-20c-20 90 40 130 60 190s-20 110-90 160"
        />
        <Path
          strokeOpacity={0.16}
          strokeWidth={10}
          d="M-20 330c70 10 90-40 150-50s110 30 250-30M60-20c10 60-20 110 10 170s90 70 100 130M380 640c-90-30-140 10-200-20S90 560 40 620s-30 90-20 140"
        />
      </G>
      <G fill="#ffffff" fillOpacity={0.35}>
        <Circle cx="60" cy="96" r="6" />
        <Circle cx="311" cy="196" r="6" />
        <Circle cx="40" cy="420" r="5" />
        <Circle cx="180" cy="620" r="6" />
      </G>
    </Svg>
  );
}
