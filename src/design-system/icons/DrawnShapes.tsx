/*
 * Paints discs first, then solid shapes, then lines, so that later ones lie on top where they
 * overlap.
 */
import { Circle, Path } from 'react-native-svg';

import type { Drawing } from './drawings';

/** The shapes of a drawing, in its one colour. */
export function DrawnShapes({ discs = [], solid, line, color }: Drawing & { color: string }) {
  // A disc's x is its key, so two discs of one drawing must not share an x, even at different
  // heights.
  return (
    <>
      {discs.map(([x, y, radius]) => (
        <Circle key={x} cx={x} cy={y} r={radius} fill={color} />
      ))}
      {solid && <Path d={solid} fill={color} stroke={color} strokeWidth={1} strokeLinejoin="round" />}
      {line && (
        <Path
          d={line}
          fill="none"
          stroke={color}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </>
  );
}
