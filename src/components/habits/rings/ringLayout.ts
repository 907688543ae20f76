const FULL_SIZE = 130;
const STROKE = 12;
const GAP = 4;

export const DEFAULT_RINGS_SIZE = FULL_SIZE;
export const DEFAULT_STROKE_WIDTH = STROKE;

interface RingLayout {
  strokeWidth: number;
  /** Of the outer, the middle and the inner ring. */
  sizes: [number, number, number];
}

/** Three rings within one another. Small ones on whole points are sharper. */
export function layOutRings(size: number, { onWholePoints = false } = {}): RingLayout {
  const scaled = (length: number) =>
    onWholePoints ? Math.round((size / FULL_SIZE) * length) : (size / FULL_SIZE) * length;
  const strokeWidth = scaled(STROKE);
  const step = 2 * (strokeWidth + scaled(GAP));
  return { strokeWidth, sizes: [size, size - step, size - 2 * step] };
}

/** How far a plain ring has come; each whole number is a lap. */
export const plainProgress = ({ actual, goal }: { actual: number; goal: number }): number =>
  goal === 0 ? 0 : Math.max(0, actual / goal);

/** A limit begins with two laps and has one left when it is reached. */
export const limitProgress = ({ actual, goal }: { actual: number; goal: number }): number =>
  goal === 0 ? 1 : Math.max(0, (2 * goal - actual) / goal);
