import type { CurveFactory } from 'd3-shape';

import { chartLine } from '@/components/charts/chartLine';
import type { ChartValueScale, ChartXScale } from '@/components/charts/chartScales';
import { leaveOutStraightPoints } from '@/components/charts/leaveOutStraightPoints';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';

const isMeasured = ({ hideValue, type }: ChartGlucosePoint) => !hideValue && type === 'glucose';

/** Draws the glucose of a series for which `isDrawn` holds: what was measured, if nothing else is said. */
export const dataLineCurve =
  (x: ChartXScale, y: ChartValueScale, curve?: CurveFactory, isDrawn = isMeasured) =>
  (points: readonly ChartGlucosePoint[]): string | null =>
    chartLine(x, y, isDrawn, curve)(leaveOutStraightPoints(points, isDrawn));
