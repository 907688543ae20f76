import type { ComparisonPoint } from './usePrepareZonesDataForComparison';

const round = (value: number) => Math.round(value * 100) / 100;

/** What a chart that ends after so many minutes shows of a series. Of two points in one minute the later counts. */
export const getDrawnPoints = (points: readonly ComparisonPoint[], end: number): ComparisonPoint[] =>
  points
    .filter(({ time }, index) => time <= end && time < (points[index + 1]?.time ?? Infinity))
    .map(({ time, value }) => ({ time, value: round(value) }));
