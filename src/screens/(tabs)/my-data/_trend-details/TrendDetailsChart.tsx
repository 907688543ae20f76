/*
 * Loads the history of a metric and hands it, page by page, to the renderer of the chart. If there
 * is nothing to draw, a placeholder takes its place, which also covers loading and failure. The
 * member's choice about the trend lives here, above the renderer, because the renderer is thrown
 * away whenever the duration changes.
 */
import { memo, useMemo, useState } from 'react';

import type { TrendMetric } from '@/data/gql/enums';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { useMetricHistory } from '@/data/trends/useMetricHistory';
import { SampledViewProfiler } from '@/lib/instrumentation/SampledViewProfiler';

import { useRefreshOnReturn } from '../_data/useRefreshOnReturn';
import { getChartTimePeriod } from './chartPoints';
import { TrendDetailsChartNoData } from './TrendDetailsChartNoData';
import { TrendDetailsChartRenderer } from './TrendDetailsChartRenderer';

interface TrendDetailsChartProps {
  metric: TrendMetric;
  duration: TrendsDuration;
}

/** How a metric has developed, period by period. */
export const TrendDetailsChart = memo(function TrendDetailsChart({
  metric,
  duration,
}: TrendDetailsChartProps) {
  const {
    aggregationDays,
    fetchingMore,
    hasFailed,
    hasFetchingMoreFailed,
    initialising,
    loadMore,
    refresh,
    timePeriods,
    unit,
  } = useMetricHistory({ metric, duration });
  // Each period begins anew, but what the member has chosen holds for all.
  const trendChoice = useState<boolean>();
  const tryAgain = useRefreshOnReturn(refresh);
  // The pages keep their identity while their inputs do, so other state changes do not convert
  // every point again.
  const pages = useMemo(
    () => timePeriods.map((period) => getChartTimePeriod(metric, period, aggregationDays)),
    [aggregationDays, metric, timePeriods],
  );
  // Before periods without values there can be others.
  const isEmpty =
    !timePeriods.at(-1)?.previousValue && !pages.some(({ data }) => data.some(({ hideValue }) => !hideValue));
  // Trying again is offered only after a failure, so an empty history does not look like an error.
  return (
    <SampledViewProfiler id="TrendDetailsChart" isViewReady={!initialising}>
      {isEmpty ? (
        <TrendDetailsChartNoData loading={initialising} onTryAgain={hasFailed ? tryAgain : undefined} />
      ) : (
        <TrendDetailsChartRenderer
          data={pages}
          duration={duration}
          fetchingMore={fetchingMore}
          hasFetchingMoreFailed={hasFetchingMoreFailed}
          key={duration}
          metric={metric}
          onEndReached={() => void loadMore()}
          trendChoice={trendChoice}
          unit={unit}
        />
      )}
    </SampledViewProfiler>
  );
});
