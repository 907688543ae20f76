/*
 * Picks one of four insets by two flags, both off by default. With the time shown in the axis, the
 * tooltip needs room for the metric alone.
 */
import { ChartTopInset } from '@/components/charts/chartLayout';

import type { GlucoseChartDisplay } from './GlucoseChartDisplay';

/** The room above the data in which the tooltip stands. */
export function getTopContentInset({
  showActiveTimeInAxis = false,
  largerElements = false,
}: Pick<GlucoseChartDisplay, 'showActiveTimeInAxis' | 'largerElements'>): number {
  if (showActiveTimeInAxis)
    return ChartTopInset[largerElements ? 'TOOLTIP_METRIC_ONLY_LARGE' : 'TOOLTIP_METRIC_ONLY_NORMAL'];
  return ChartTopInset[largerElements ? 'TOOLTIP_METRIC_AND_TIME_LARGE' : 'TOOLTIP_METRIC_AND_TIME_NORMAL'];
}
