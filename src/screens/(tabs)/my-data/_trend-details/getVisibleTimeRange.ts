import { HOUR_MS } from '@/lib/dateHelper/units';

import type { TrendChartTimePeriod } from './chartPoints';
import type { VisibleTimeRange } from './VisibleTimeRangeContext';

const HALF_DAY = 12 * HOUR_MS;

/** The oldest and the newest point in view, when the chart has been moved by so many pages from its newest end. */
export function getVisibleTimeRange(
  pages: readonly TrendChartTimePeriod[],
  pagesMoved: number,
): VisibleTimeRange | undefined {
  const [newest] = pages;
  if (!newest) return undefined;
  const pageMs = newest.endTimestamp - newest.startTimestamp + 2 * HALF_DAY;
  const end = newest.endTimestamp + HALF_DAY - pagesMoved * pageMs;
  const inView = pages
    .flatMap(({ data }) => data.map(({ timestamp }) => timestamp))
    .filter((timestamp) => end - pageMs <= timestamp && timestamp <= end);
  return inView.length ? [Math.min(...inView), Math.max(...inView)] : undefined;
}
