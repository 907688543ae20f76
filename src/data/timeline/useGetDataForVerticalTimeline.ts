import { endOfDay } from 'date-fns/endOfDay';
import { useMemo } from 'react';

import { useMaybeSyncAnomalies } from '@/data/glucose/useAnomaliesInRange';
import { useMaybeSyncIgnoredGlucose } from '@/data/glucose/useIgnoredGlucoseInRange';
import type { UserFeed } from '@/data/insights/UserFeed';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { useFoodLogsWithFoodItemsFromEntries } from '@/data/logs/hooks/useFoodLogsWithFoodItemsFromEntries';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { useDataFetchState } from '@/data/useDataFetchState';
import { useIsPullingZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { getReachOfZones } from '@/data/zones/zonesOfDay';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { type DayRecords, observeDay } from './timelineRecords';
import { useTimelineInsights } from './useTimelineInsights';

export interface VerticalTimelineData extends DayRecords {
  insights: readonly UserFeed[];
  foodLogsWithFoodItems: readonly FoodLogWithFoodItems[] | null;
}

interface VerticalTimelineState {
  /** Null until the phone's own records have been read. */
  data: VerticalTimelineData | null;
  /** More may come from the backend. */
  isPulling: boolean;
}

/** All that a "yyyy-MM-dd" day's timeline shows. */
export function useGetDataForVerticalTimeline(selectedDate: string): VerticalTimelineState {
  const day = parseDate(selectedDate);
  const bounds = [day.getTime(), endOfDay(day).getTime()] as const;
  useMaybeSyncAnomalies(...bounds);
  useMaybeSyncIgnoredGlucose(...bounds);
  const isPulling = useIsPullingZonesAndLogs(
    parseDate(shiftClientDate(selectedDate, -1)).getTime(), // a night begins the evening before
    getReachOfZones(selectedDate)[1],
  );
  const source = useMemo(() => observeDay(selectedDate), [selectedDate]);
  const { value: records } = useDataFetchState(source, 'Error fetching timeline: ');
  const insights = useTimelineInsights(records?.date ?? selectedDate);
  const meals = useMemo(
    () =>
      records && records.zones.flatMap(({ entries }) => entries.filter(({ type }) => isAnyFoodLogType(type))),
    [records],
  );
  const { value: foodLogsWithFoodItems } = useFoodLogsWithFoodItemsFromEntries(meals);
  const data = useMemo(
    () => records && { ...records, insights, foodLogsWithFoodItems },
    [records, insights, foodLogsWithFoodItems],
  );
  return { data, isPulling };
}
