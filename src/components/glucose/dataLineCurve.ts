import type { CurveFactory } from 'd3-shape';

import { chartLine } from '@/components/charts/chartLine';
import type { ChartValueScale, ChartXScale } from '@/components/charts/chartScales';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';

const isMeasured = ({ hideValue, type }: ChartGlucosePoint) => !hideValue && type === 'glucose';

/** Draws the measured glucose of a series; what is hidden or ignored breaks the line. */
export const dataLineCurve = (x: ChartXScale, y: ChartValueScale, curve?: CurveFactory) =>
  chartLine(x, y, isMeasured, curve);
