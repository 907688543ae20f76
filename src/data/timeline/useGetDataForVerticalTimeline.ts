/*
 * Puts together all that one day's timeline needs and pairs it with the state of the pull from the
 * backend. The day's range starts two syncs and an observed query of the phone's records. What
 * that query yields steers the rest: its date picks the insights, check-ins and day review, its
 * zones pick the meals.
 */
import { useMemo } from 'react';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import { useMaybeSyncAnomalies } from '@/data/glucose/useAnomaliesInRange';
import { useMaybeSyncIgnoredGlucose } from '@/data/glucose/useIgnoredGlucoseInRange';
import type { UserFeed } from '@/data/insights/UserFeed';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { Pull } from '@/data/sync/usePull';
import { useDataFetchState } from '@/data/useDataFetchState';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

import { type DayReviewTimelineItem, useGetDayReviewTimelineItem } from './dayReviewTimelineItem';
import { type DayRecords, observeDay } from './timelineRecords';
import { useMealsInZones } from './useMealsInZones';
import { usePullOfTimeline } from './usePullOfTimeline';
import { useTimelineInsights } from './useTimelineInsights';

export interface VerticalTimelineData extends DayRecords {
  insights: readonly UserFeed[];
  checkIns: readonly CheckInResponse[];
  foodLogsWithFoodItems: readonly FoodLogWithFoodItems[] | null;
  dayReviewItem: DayReviewTimelineItem | null;
}

interface VerticalTimelineState {
  /** Null until the phone's own records have been read. */
  data: VerticalTimelineData | null;
  /** Until it has come through, more may come from the backend. */
  pull: Pull;
}

/** All that a "yyyy-MM-dd" day's timeline shows. */
export function useGetDataForVerticalTimeline(selectedDate: string): VerticalTimelineState {
  const range = useTimeRangeForDay(selectedDate);
  useMaybeSyncAnomalies(...range);
  useMaybeSyncIgnoredGlucose(...range);
  const pull = usePullOfTimeline(selectedDate);
  // Kept between renders because useDataFetchState subscribes anew for each new source. A range
  // that changed its identity on every render would start the query over each time.
  const source = useMemo(() => observeDay(selectedDate, range), [selectedDate, range]);
  const { value: records } = useDataFetchState(source, 'Error fetching timeline: ');
  // After a change of day the old records stay until the new ones are read. Taking the date from
  // them keeps the parts together: on the way from Monday to Tuesday, insights, check-ins and day
  // review stay on Monday as long as the records do.
  const date = records?.date ?? selectedDate;
  const insights = useTimelineInsights(date);
  const { data: checkIns } = useCheckInResponsesForClientDate(date);
  const foodLogsWithFoodItems = useMealsInZones(records?.zones);
  const dayReviewItem = useGetDayReviewTimelineItem(parseDate(date).getTime(), date);
  const data = useMemo(
    () => records && { ...records, insights, checkIns, foodLogsWithFoodItems, dayReviewItem },
    [records, insights, checkIns, foodLogsWithFoodItems, dayReviewItem],
  );
  return { data, pull };
}
