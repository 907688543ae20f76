/** A moment or a value of an axis. */
export interface AxisTick {
  x: number;
  /** Not every tick has a label. */
  text: string | null;
}

interface Room {
  left: number;
  right: number;
  fontSize: number;
}

const GAP = 3;

/** No date, time or number is wider in the app's font. */
export const axisLabelWidth = (text: string, fontSize: number) => (text.length / 2 + 0.6) * fontSize;

/**
 * The labels of an axis, whole and apart from one another: one at an edge moves in, and of two that would touch the
 * later one stays, as what is newest matters most.
 */
export function placeAxisLabels(ticks: readonly AxisTick[], { fontSize, left, right }: Room) {
  const labels: { x: number; text: string }[] = [];
  let free = right;
  for (const { text, x } of ticks.toReversed()) {
    if (!text) continue;
    const half = axisLabelWidth(text, fontSize) / 2;
    const middle = Math.max(Math.min(x, right - half), left + half);
    if (middle + half > free) continue;
    labels.unshift({ x: middle, text });
    free = middle - half - GAP;
  }
  return labels;
}
