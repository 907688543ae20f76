import { useInsightsByClientDateRange } from '@/data/glucose/useInsightsByClientDateRange';
import type { UserFeed } from '@/data/insights/UserFeed';

const NONE: readonly UserFeed[] = [];

/** The insights of a "yyyy-MM-dd" day; none while they load. */
export function useTimelineInsights(date: string): readonly UserFeed[] {
  const { data: days } = useInsightsByClientDateRange({ startClientDate: date, endClientDate: date });
  return days?.[0]?.feed ?? NONE;
}
