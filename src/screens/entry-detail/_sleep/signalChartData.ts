/*
 * Turns the measured points of one signal into drawing coordinates, a curve and figures about
 * them. The value bounds come first, since the vertical scale is built on them; the time scale
 * depends only on the range and width given by the caller. Both scales then place the dots and the
 * line, so these agree with each other. The figures are taken from the raw values, not from the
 * drawn ones.
 */
import { scaleLinear } from 'd3-scale';

import { chartLine } from '@/components/charts/chartLine';

export type Signal = 'glucose' | 'heartRate';

export interface SignalPoint {
  /**
   * In the same unit as the range handed to getSignalChartData, as both go through one scale.
   */
  time: number;
  value: number;
}

/** In the units of the drawing. */
export const PLOT = { side: 10, top: 22, bottom: 168 };

/** Where the values of a good night lie, and how much air the plot has around all values. */
export const SIGNALS = {
  glucose: { band: [70, 110], leastPad: 8, padShare: 0.12, floor: 40 },
  heartRate: { band: [45, 75], leastPad: 4, padShare: 0.14, floor: 0 },
} as const;

function getBounds(signal: Signal, values: readonly number[]) {
  const { band, floor, leastPad, padShare } = SIGNALS[signal];
  // The band always takes part, so a flat night at 95 still gets a plot from 62 to 118 instead of
  // one without height.
  const low = Math.min(...values, band[0]);
  const high = Math.max(...values, band[1]);
  const pad = Math.max(leastPad, (high - low) * padShare);
  // Rounding goes outwards to keep the pad, and the floor wins over it: 40 and 200 give 20.8
  // below, which becomes 40.
  return { min: Math.max(floor, Math.floor(low - pad)), max: Math.ceil(high + pad) };
}

/**
 * Both limits belong to the calmer label: a range of 20 is still stable, and one of 35 still
 * moderate.
 */
function getStability(range: number): string {
  if (range <= 20) return 'Stable';
  return range <= 35 ? 'Moderate' : 'Variable';
}

function getStats(values: readonly number[]) {
  const [min, max] = [Math.min(...values), Math.max(...values)];
  const [from, to] = SIGNALS.glucose.band;
  const inRange = values.filter((value) => from <= value && value <= to).length;
  return {
    avg: values.reduce((sum, value) => sum + value, 0) / values.length,
    min,
    max,
    range: max - min,
    wakeDelta: (values.at(-1) ?? 0) - (values[0] ?? 0),
    timeInRangePercent: (100 * inRange) / values.length,
    stabilityLabel: getStability(max - min),
  };
}

/**
 * Clamping draws a point from outside the range on the nearest edge of the plot rather than beyond
 * it.
 */
export const getTimeScale = ([start, end]: readonly [number, number], width: number) =>
  scaleLinear()
    .domain([start, end])
    .range([PLOT.side, width - PLOT.side])
    .clamp(true);

/** The curve of a signal and what there is to say about it; nothing for one that was not measured. */
export function getSignalChartData(
  signal: Signal,
  points: readonly SignalPoint[],
  range: readonly [number, number],
  width: number,
) {
  // Must come before the rest: without values the average would divide by zero and the minimum
  // would be Infinity.
  if (!points.length) return null;
  const values = points.map(({ value }) => value);
  const bounds = getBounds(signal, values);
  const x = getTimeScale(range, width);
  // The range runs from bottom to top because y grows downwards on the screen, while higher values
  // should lie higher.
  const y = scaleLinear().domain([bounds.min, bounds.max]).range([PLOT.bottom, PLOT.top]);
  return {
    bounds,
    y,
    points: points.map(({ time, value }) => ({ x: x(time), y: y(value) })),
    linePath: points.length > 1 ? chartLine<SignalPoint>(x, y, () => true)(points) : null,
    stats: getStats(values),
  };
}
export type SignalChartData = NonNullable<ReturnType<typeof getSignalChartData>>;
