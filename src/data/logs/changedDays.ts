import { reloadDayAggregateMetrics } from '@/data/day-metrics/reloadDayAggregateMetrics';
import { invalidateWeeklyProgress, refetchHabitHistory } from '@/data/habit-targets/cachedHabits';
import { refetchTaskOfFirstMeal } from '@/data/onboarding-tasks/refetchTaskOfFirstMeal';
import { createEvent } from '@/lib/createEvent';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS, SECOND_MS } from '@/lib/dateHelper/units';
import { createMemberMap } from '@/lib/memberStore';
import { delay } from '@/lib/promiseHelper';

/** The backend can need a moment to sum up what has just changed. By then it has. */
const SUMMED_UP_AFTER_MS = 5 * SECOND_MS;

/** The days with changed logs whose sums have not been read since, and whether a log has only just changed. */
const changedDays = createMemberMap<string, boolean>('changedDays');
/** Those whose sums are read once more. */
const justChangedDays = createMemberMap<string, true>('justChangedDays');
let plans = 0;

/**
 * Logs at these times have changed, whoever has changed them: this phone, another one or the backend. `changedAt` says
 * when, if that is known.
 */
export function noteChangedLogs(times: readonly (Date | number)[], changedAt = 0): void {
  const isRecent = Date.now() - changedAt < MINUTE_MS;
  for (const day of times.map(getClientDate)) changedDays.set(day, isRecent || changedDays.get(day) === true);
}

/** Tells views of what the backend sums up over days, such as trends, that it may be different now. */
export const [emitSumsChanged, onSumsChanged] = createEvent();

/** Reads again what the backend sums up of the logs of each changed day. */
export function readSumsOfChangedDays(): void {
  if (!changedDays.size) return;
  [...changedDays.keys()].forEach(reloadDayAggregateMetrics);
  invalidateWeeklyProgress();
  void planSecondReading();
  changedDays.clear();
  refetchHabitHistory();
  refetchTaskOfFirstMeal();
  emitSumsChanged();
}

async function planSecondReading(): Promise<void> {
  for (const [day, isRecent] of changedDays) if (isRecent) justChangedDays.set(day, true);
  if (!justChangedDays.size) return;
  const plan = ++plans;
  await delay(SUMMED_UP_AFTER_MS);
  if (plan !== plans) return; // a later change waits for its own sums
  for (const day of justChangedDays.keys()) changedDays.set(day, changedDays.get(day) ?? false);
  justChangedDays.clear();
  readSumsOfChangedDays();
}
