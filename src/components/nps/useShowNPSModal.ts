import { useEffect, useState } from 'react';

import { useRecentGlucoseDays } from '@/data/glucose/useRecentGlucoseDays';
import { getOldestFoodLogRecordByCreatedAt } from '@/data/logs/logQueries';
import { useMe } from '@/data/user/useMe';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { type NpsState, useNpsState } from './useNpsState';

const WEEK_MS = 7 * 24 * 60 * 60_000;
const MIN_GLUCOSE_DAYS = 7;

function useFirstFoodLoggedAt(): number | undefined {
  const [time, setTime] = useState<number>();
  useEffect(() => {
    getOldestFoodLogRecordByCreatedAt().then(
      (log) => setTime(log?.createdAt),
      (error: unknown) => sendErrorReport(error, 'useShowNPSModal'),
    );
  }, []);
  return time;
}

const isOverAWeekAgo = (time: number | undefined) => time !== undefined && Date.now() - time > WEEK_MS;

/** Who knows the app a little is asked, once in a week at most, and never again after an answer. */
export function isTimeToAsk(
  { shownAt, submittedAt }: NpsState,
  glucoseDays: number,
  firstFoodLoggedAt?: number,
) {
  if (submittedAt) return false;
  const knowsTheApp = glucoseDays >= MIN_GLUCOSE_DAYS || isOverAWeekAgo(firstFoodLoggedAt);
  return knowsTheApp && (!shownAt || isOverAWeekAgo(shownAt));
}

/** Whether to ask now how likely the member is to recommend the app. */
export function useShowNPSModal(): boolean {
  const { me } = useMe();
  const [state] = useNpsState();
  const glucoseDays = useRecentGlucoseDays();
  const firstFoodLoggedAt = useFirstFoodLoggedAt();
  return me !== null && isTimeToAsk(state, glucoseDays, firstFoodLoggedAt);
}
