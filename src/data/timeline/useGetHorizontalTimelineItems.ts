/*
 * Builds the items that go with a day's glucose chart. The day gives a window, the window an
 * observed query, and its records are merged with insights, check-ins and meals and then cut to
 * the window.
 */
import { useMemo, useRef } from 'react';

import { useCheckInResponsesForTimeRange } from '@/data/check-ins/useCheckInResponses';
import { useMaybeSyncAnomalies } from '@/data/glucose/useAnomaliesInRange';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { useDataFetchState } from '@/data/useDataFetchState';

import { buildHorizontalTimelineItems } from './buildTimelineItems';
import { keepEqualItems } from './keepEqualItems';
import type { TimelineItem, TimelineItemKind } from './TimelineItem';
import { observeWindow } from './timelineRecords';
import { useDayWindow } from './useDayWindow';
import { useMealsInZones } from './useMealsInZones';
import { usePullOfTimeline } from './usePullOfTimeline';
import { useTimelineInsights } from './useTimelineInsights';

type Rows = readonly TimelineItem<TimelineItemKind>[];
const NO_ROWS: Rows = [];

/** What happened in the window of a "yyyy-MM-dd" day's glucose chart, oldest first. */
export function useGetHorizontalTimelineItems(selectedDate: string) {
  const window = useDayWindow(selectedDate);
  useMaybeSyncAnomalies(...window);
  const { isLoadingError, isPending, refetch } = usePullOfTimeline(selectedDate);
  const source = useMemo(() => observeWindow(selectedDate, window), [selectedDate, window]);
  const { isLoading, value: records } = useDataFetchState(source, 'Error fetching timeline: ');
  const date = records?.date ?? selectedDate;
  const insights = useTimelineInsights(date);
  const { value: checkIns } = useCheckInResponsesForTimeRange(...window);
  const meals = useMealsInZones(records?.zones);

  // The list of the build before, handed to keepEqualItems together with the new one. It is a ref
  // because writing it must not cause another render.
  const last = useRef(NO_ROWS);
  const timelineItems = useMemo(() => {
    if (!records) return NO_ROWS;
    // The bounds come from the records, not from useDayWindow: while another day loads, the old
    // day's records are still here and must be cut by their own window. Both ends count as inside.
    const [start, end] = records.window;
    const rows = buildHorizontalTimelineItems({
      ...records,
      insights,
      checkIns,
      meals: meals ?? [],
      nonFoodEntries: records.zones.flatMap(({ entries }) =>
        entries.filter(({ type }) => !isAnyFoodLogType(type)),
      ),
    }).filter(({ timestamp }) => start <= timestamp && timestamp <= end);
    return (last.current = keepEqualItems(last.current, rows));
  }, [records, insights, checkIns, meals]);
  // The date is that of the records and can lag behind selectedDate. The records' isLoading does
  // not turn true again on a change of day, as the old value is kept.
  return { date, isLoading: isLoading || isPending, isLoadingError, refetch, timelineItems };
}
