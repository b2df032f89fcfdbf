import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from '@/platform/svg';

export interface Point {
  x: number;
  y: number;
}

/** SVG path through all points. It is level at each one, so it never overshoots a value. */
function lineThrough([first, ...others]: readonly Point[]): string {
  if (!first) return '';
  let from = first;
  const steps = others.map((to) => {
    const half = (from.x + to.x) / 2;
    const step = `C${half} ${from.y} ${half} ${to.y} ${to.x} ${to.y}`;
    from = to;
    return step;
  });
  return [`M${first.x} ${first.y}`, ...steps].join('');
}

type CurveProps = { points: readonly Point[]; width: number; height: number; color: string };

/** A smooth line, with its colour fading below it. A single point is a dot. */
export function Curve({ points, width, height, color }: CurveProps) {
  const gradient = useId();
  const line = lineThrough(points);
  const [first] = points;
  return (
    <Svg width={width} height={height}>
      <Defs>
        <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={0.28} />
          <Stop offset="1" stopColor={color} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={`${line}V${height}H${first?.x}Z`} fill={`url(#${gradient})`} />
      <Path d={line} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" />
      {first && points.length === 1 && <Circle cx={first.x} cy={first.y} r={5} fill={color} />}
    </Svg>
  );
}
