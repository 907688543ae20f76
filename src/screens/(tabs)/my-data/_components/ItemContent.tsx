/*
 * Spreads a metric row into the separate props of the metric card, where the row's data becomes
 * the time period.
 */
import { memo } from 'react';

import type { TrendsDuration } from '@/data/trends/trendsDuration';

import type { MetricTrendsItem } from '../_data/useMetricsData';
import { MetricCard } from './MetricCard';

export const ItemContent = memo(function ItemContent({
  duration,
  item: { data, metric, unit, value },
}: {
  duration: TrendsDuration;
  item: MetricTrendsItem;
}) {
  return <MetricCard duration={duration} metric={metric} timePeriod={data} unit={unit} value={value} />;
});
