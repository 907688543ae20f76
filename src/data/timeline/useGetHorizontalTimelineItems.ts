import { useMemo, useRef } from 'react';

import { useMaybeSyncAnomalies } from '@/data/glucose/useAnomaliesInRange';
import { useFoodLogsWithFoodItemsFromEntries } from '@/data/logs/hooks/useFoodLogsWithFoodItemsFromEntries';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { useDataFetchState } from '@/data/useDataFetchState';
import { useIsPullingZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { getReachOfZones } from '@/data/zones/zonesOfDay';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { buildHorizontalTimelineItems } from './buildTimelineItems';
import { keepEqualItems } from './keepEqualItems';
import type { TimelineItem, TimelineItemKind } from './TimelineItem';
import { observeWindow, type WindowRecords } from './timelineRecords';
import { useDayWindow } from './useDayWindow';
import { useTimelineInsights } from './useTimelineInsights';

type Rows = readonly TimelineItem<TimelineItemKind>[];
const NO_ROWS: Rows = [];

/** The logs in zones, meals apart from the others: their items come from the backend. */
function useZoneLogs(records: WindowRecords | null) {
  const zones = records?.zones;
  return useMemo(() => {
    const entries = zones?.flatMap((zone) => zone.entries);
    return {
      food: entries?.filter(({ type }) => isAnyFoodLogType(type)) ?? null,
      nonFood: entries?.filter(({ type }) => !isAnyFoodLogType(type)) ?? [],
    };
  }, [zones]);
}

/** What happened in the window of a "yyyy-MM-dd" day's glucose chart, oldest first. */
export function useGetHorizontalTimelineItems(selectedDate: string) {
  const window = useDayWindow(selectedDate);
  useMaybeSyncAnomalies(...window);
  const isPulling = useIsPullingZonesAndLogs(
    getReachOfZones(shiftClientDate(selectedDate, -1))[0],
    getReachOfZones(selectedDate)[1],
  );
  const source = useMemo(() => observeWindow(selectedDate, window), [selectedDate, window]);
  const { isLoading, value: records } = useDataFetchState(source, 'Error fetching timeline: ');
  const date = records?.date ?? selectedDate;
  const insights = useTimelineInsights(date);
  const { food, nonFood } = useZoneLogs(records);
  const { value: meals } = useFoodLogsWithFoodItemsFromEntries(food);

  const last = useRef(NO_ROWS);
  const timelineItems = useMemo(() => {
    if (!records) return NO_ROWS;
    const [start, end] = records.window;
    const rows = buildHorizontalTimelineItems({
      ...records,
      insights,
      meals: meals ?? [],
      nonFoodEntries: nonFood,
    }).filter(({ timestamp }) => start <= timestamp && timestamp <= end);
    return (last.current = keepEqualItems(last.current, rows));
  }, [records, insights, meals, nonFood]);
  return { date, isLoading: isLoading || isPulling, timelineItems };
}
