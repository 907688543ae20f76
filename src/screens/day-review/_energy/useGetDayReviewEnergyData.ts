/*
 * Gathers all that the energy card of one day needs and keeps it up to date. The date becomes a
 * time range, which the meals, workouts, glucose states and sleep are read by, while the ratings
 * of the day and of the day before are read by date. Once the day's ratings are there, everything
 * goes into the summary, which is worked out again whenever one of the sources changes.
 */
import { addDays } from 'date-fns/addDays';
import { useMemo } from 'react';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import { queryFormattedNonOverlappingSleepEntriesInRange$ } from '@/data/glucose/sleepEntriesInRange';
import type { UiGlucoseState } from '@/data/glucose/UiGlucoseState';
import { useGlucoseStatesInRange } from '@/data/glucose/useGlucoseStatesInRange';
import { CheckInType } from '@/data/gql/enums';
import { FOOD_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import { useObservedState } from '@/data/useObservedState';
import { useMaybeSyncZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

import { type EnergySleepWindow, findSleepWindow } from './findSleepWindow';
import { type DayReviewEnergySummary, summariseEnergy } from './summariseEnergy';

export interface DayReviewEnergyData {
  /** The energy ratings of the day, the earliest first. */
  checkIns: readonly CheckInResponse[];
  summary: DayReviewEnergySummary;
  sleep: EnergySleepWindow | null;
}

const WORKOUTS = ['EXERCISE'];
/**
 * Shared constants, because a new empty array on each render would defeat the memo that depends on
 * it.
 */
const NO_ENTRIES: readonly UiEntry[] = [];
const NO_STATES: readonly UiGlucoseState[] = [];

function useEnergyCheckInResponsesForDay(date: string) {
  const { data, isLoading } = useCheckInResponsesForClientDate(date);
  // Filtering and sorting make a new array, so the result is kept until the data changes. The sort
  // puts the earliest rating first, as the returned data promises.
  const value = useMemo(
    () =>
      data
        .filter(({ type }) => type === CheckInType.Energy)
        .toSorted((one, other) => one.timestamp - other.timestamp),
    [data],
  );
  return { isLoading, value };
}

/** The nights around the day, live. They reach into the days beside it, which the phone may not have yet. */
function useSleepWindow(dayStart: number, dayEnd: number): EnergySleepWindow | null {
  // Calendar days are added rather than 24 hours, so the range stays right when the clocks change.
  const [from, to] = [addDays(dayStart, -1).getTime(), addDays(dayEnd, 1).getTime()];
  useMaybeSyncZonesAndLogs(from, to);
  // The source is kept for as long as the range stays the same, so that a render alone does not
  // start a new query.
  const source = useMemo(() => queryFormattedNonOverlappingSleepEntriesInRange$(from, to), [from, to]);
  const { value: sleep } = useObservedState(source, 'Error fetching sleep data: ');
  // Stays null until sleep has been read; the summary then does without the night.
  return useMemo(() => sleep && findSleepWindow(sleep, dayStart, dayEnd), [dayEnd, dayStart, sleep]);
}

/** How the member rated her energy on a "yyyy-MM-dd" day, with what lay around it. Null for a day without ratings. */
export function useGetDayReviewEnergyData(date: string): DayReviewEnergyData | null {
  const range = useTimeRangeForDay(date);
  const { isLoading, value: checkIns } = useEnergyCheckInResponsesForDay(date);
  // Shifts the date string itself by one day, which gives the ratings for the trend.
  const { value: previousCheckIns } = useEnergyCheckInResponsesForDay(shiftClientDate(date, -1));
  const meals = useEntriesByTypeAndRange(FOOD_HEALTH_LOG_TYPES, ...range).value ?? NO_ENTRIES;
  const workouts = useEntriesByTypeAndRange(WORKOUTS, ...range).value ?? NO_ENTRIES;
  const glucoseStates = useGlucoseStatesInRange(...range).value ?? NO_STATES;
  const sleep = useSleepWindow(...range);
  return useMemo(() => {
    // Only the day's own ratings hold the result back. The other sources may still be empty at
    // first and fill in later.
    if (isLoading || !checkIns.length) return null;
    const sources = { checkIns, previousCheckIns, meals, workouts, glucoseStates, sleep };
    return { checkIns, summary: summariseEnergy(sources), sleep };
  }, [isLoading, checkIns, previousCheckIns, meals, workouts, glucoseStates, sleep]);
}
