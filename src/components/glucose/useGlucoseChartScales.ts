import { calculateDynamicYValues } from '@/components/charts/chartDomains';
import { X_AXIS_HEIGHT } from '@/components/charts/chartLayout';
import { useChartLinearScale, useChartTimeScale } from '@/components/charts/chartScales';

import { type ChartView, EDGE, rangeWidth } from './chartView';
import { getTopContentInset } from './getTopContentInset';
import type { GlucoseChartProps } from './GlucoseChartDisplay';

interface Options extends Pick<GlucoseChartProps, 'display'> {
  metrics: GlucoseChartProps['data']['metrics'];
  range: readonly [start: number, end: number];
  view: ChartView;
  drawnZoom: number;
}

const DEFAULT_HEIGHT = 225;
const BELOW_DATA = 16;

/** Where the levels and moments of a glucose chart lie on its plot, which stands above the time axis. */
export function useGlucoseChartScales({ display, metrics, range: [min, max], view, drawnZoom }: Options) {
  const { chartHeight = DEFAULT_HEIGHT, hardBoundaries } = display;
  const width = view.width + 2 * EDGE;
  const height = chartHeight - X_AXIS_HEIGHT;
  const { maxYDataValue, minYDataValue } = calculateDynamicYValues(metrics, hardBoundaries);
  return {
    chartHeight,
    height,
    width,
    y: useChartLinearScale({
      min: minYDataValue,
      max: maxYDataValue,
      contentHeight: height,
      contentInsetTop: getTopContentInset(display),
      contentInsetBottom: BELOW_DATA,
    }),
    /** From the start of the range, at zoom 1. */
    x: useChartTimeScale({ min, max, contentWidth: rangeWidth(view, 1) }),
    /** The same at the zoom for which the line is drawn. */
    lineX: useChartTimeScale({ min, max, contentWidth: rangeWidth(view, drawnZoom) }),
    /** Across the plot, where the whole range is on view. */
    plotX: useChartTimeScale({
      min,
      max,
      contentWidth: width,
      contentInsetLeft: EDGE,
      contentInsetRight: EDGE,
    }),
  };
}

export type GlucoseChartScales = ReturnType<typeof useGlucoseChartScales>;
