import { roundToDecimals } from '@/lib/roundToDecimals';

import type { ComparisonPoint } from './usePrepareZonesDataForComparison';

/** What a chart that ends after so many minutes shows of a series. Of two points in one minute the later counts. */
export const getDrawnPoints = (points: readonly ComparisonPoint[], end: number): ComparisonPoint[] =>
  points
    .filter(({ time }, index) => time <= end && time < (points[index + 1]?.time ?? Infinity))
    .map(({ time, value }) => ({ time, value: roundToDecimals(value, 2) }));
