import { reloadDayAggregateMetrics } from '@/data/day-metrics/reloadDayAggregateMetrics';
import { invalidateWeeklyProgress, refetchHabitHistory } from '@/data/habit-targets/cachedHabits';
import { refetchTaskOfFirstMeal } from '@/data/onboarding-tasks/refetchTaskOfFirstMeal';
import { createEvent } from '@/lib/createEvent';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { createMemberMap } from '@/lib/memberStore';

/** The days with changed logs whose sums have not been read since. */
const changedDays = createMemberMap<string, true>('changedDays');

/** Logs at these times have changed, whoever has changed them: this phone, another one or the backend. */
export const noteChangedLogs = (times: readonly (Date | number)[]): void =>
  times.forEach((time) => changedDays.set(getClientDate(time), true));

/** Tells views of what the backend sums up over days, such as trends, that it may be different now. */
export const [emitSumsChanged, onSumsChanged] = createEvent();

/** Reads again what the backend sums up of the logs of each changed day. */
export function readSumsOfChangedDays(): void {
  if (!changedDays.size) return;
  [...changedDays.keys()].forEach(reloadDayAggregateMetrics);
  invalidateWeeklyProgress();
  changedDays.clear();
  refetchHabitHistory();
  refetchTaskOfFirstMeal();
  emitSumsChanged();
}
