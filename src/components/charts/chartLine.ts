import { type CurveFactory, curveMonotoneX, type Line, line } from 'd3-shape';

import type { ChartValueScale, ChartXScale } from './chartScales';

export interface LinePoint {
  /** Minutes, where the scale is one of plain values. */
  time: Date | number;
  value: number;
}

/** Draws through the points for which `isDrawn` holds; the others break the line. */
export const chartLine = <P extends LinePoint>(
  x: ChartXScale,
  y: ChartValueScale,
  isDrawn: (point: P) => boolean,
  curve: CurveFactory = curveMonotoneX,
): Line<P> =>
  line<P>()
    .defined(isDrawn)
    .x(({ time }) => x(time))
    .y(({ value }) => y(value))
    .curve(curve);
