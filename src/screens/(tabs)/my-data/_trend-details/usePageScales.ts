/*
 * Builds the two horizontal scales of a chart page from the same width: a continuous one over time
 * and a banded one with a slot for each point's timestamp. Both follow the page's data and the
 * width they are given.
 */
import { addDays } from 'date-fns/addDays';
import { useMemo } from 'react';

import {
  type ChartBandScale,
  type ChartTimeScale,
  useChartBandScale,
  useChartTimeScale,
} from '@/components/charts/chartScales';
import { HOUR_MS } from '@/lib/dateHelper/units';

import type { TrendChartTimePeriod } from './chartPoints';

const LEFT_INSET = 5;
const GAPS = { inner: 0.15, outer: 0.1 };

export interface PageScales {
  timeScale: ChartTimeScale;
  /** For the bars, by the moment of their point. */
  bandScale: ChartBandScale;
}

/** Gives each point of a page an equal part of its width. */
export function usePageScales(
  { aggregationDays, data, endTimestamp, startTimestamp }: TrendChartTimePeriod,
  width: number,
): PageScales {
  // With 7 days a point, the first point's middle lies 3 days after the start, and the margin of
  // 3.5 days takes the scale back to 12 hours before that midnight. The end mirrors this.
  const halfPoint = Math.floor(aggregationDays / 2);
  const margin = (aggregationDays / 2) * 24 * HOUR_MS;
  const timeScale = useChartTimeScale({
    min: addDays(startTimestamp, halfPoint).getTime() - margin,
    max: addDays(endTimestamp, -halfPoint).getTime() + margin,
    contentWidth: width,
    clamp: false,
  });
  const timestamps = useMemo(() => data.map(({ timestamp }) => timestamp), [data]);
  const bands = useChartBandScale({ domain: timestamps, contentWidth: width, contentInsetLeft: LEFT_INSET });
  // Sets the gaps on a copy, so that the scale handed out by the hook keeps its own.
  const bandScale = useMemo(() => bands.copy().paddingInner(GAPS.inner).paddingOuter(GAPS.outer), [bands]);
  return { timeScale, bandScale };
}
