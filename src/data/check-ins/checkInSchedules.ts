/*
 * Holds the words of check-in schedules: the API's clock strings, the day numbers and the labels
 * for both. The tables to and from the API are built on the same constants, so a time written
 * through one is recognised by the other. getTimeOfDay reduces a list of schedules to one name,
 * which getScheduleTimeSummary puts into words.
 */
import type { UserCheckInScheduleFragmentFragment } from '@/data/gql/graphql';

/** When a check-in is due. `dayOfWeek` is 0 for every day, 1 to 7 for Sunday to Saturday. */
export type CheckInSchedule = UserCheckInScheduleFragmentFragment;
export type CheckInTimeOfDay = 'morning' | 'afternoon' | 'evening';

export type CheckInTime = CheckInTimeOfDay | 'anytime';

/**
 * Has no entry in API_TIME_TO_TIME_OF_DAY, which is how midnight reads back as 'anytime'.
 */
export const ANYTIME_ACTIVE_AT = '00:00:00';
export const MORNING_ACTIVE_AT = '09:00:00';
export const AFTERNOON_ACTIVE_AT = '13:00:00';
export const EVENING_ACTIVE_AT = '18:00:00';

export const TIME_OF_DAY_TO_API: Record<CheckInTimeOfDay, string> = {
  morning: MORNING_ACTIVE_AT,
  afternoon: AFTERNOON_ACTIVE_AT,
  evening: EVENING_ACTIVE_AT,
};
export const API_TIME_TO_TIME_OF_DAY: Partial<Record<string, CheckInTimeOfDay>> = {
  [MORNING_ACTIVE_AT]: 'morning',
  [AFTERNOON_ACTIVE_AT]: 'afternoon',
  [EVENING_ACTIVE_AT]: 'evening',
};
export const timeOfDayLabels: Record<CheckInTimeOfDay, string> = {
  morning: 'Morning',
  afternoon: 'Afternoon',
  evening: 'Evening',
};
export const timeOfDayTimes: Record<CheckInTimeOfDay, string> = {
  morning: '9:00 AM',
  afternoon: '1:00 PM',
  evening: '6:00 PM',
};

export const DAILY_DAY_OF_WEEK = 0;
export const WEEKLY_DAY_OPTIONS = [1, 2, 3, 4, 5, 6, 7];
export const DAY_OF_WEEK_LABELS: Partial<Record<number, string>> = {
  1: 'Sunday',
  2: 'Monday',
  3: 'Tuesday',
  4: 'Wednesday',
  5: 'Thursday',
  6: 'Friday',
  7: 'Saturday',
};

/** From `Date.getDay()`. */
export const jsDayToOurDayOfWeek = (day: number): number => day + 1;

export const getNotificationSummary = (schedules: readonly CheckInSchedule[]): 'on' | 'off' =>
  schedules.some(({ notificationEnabled }) => notificationEnabled) ? 'on' : 'off';

/** The first of the schedule's times that has a name. */
export function getTimeOfDay(schedules: readonly CheckInSchedule[]): CheckInTime {
  // Without a timetable schedule there are no times to look through, and the result is 'anytime'.
  const { activeAt = [] } = schedules.find(({ trigger }) => trigger === 'timetable') ?? {};
  // This order decides, not that of activeAt: ['18:00:00', '09:00:00'] gives 'morning', and a list
  // with midnight in it gives 'anytime'.
  const named = [ANYTIME_ACTIVE_AT, MORNING_ACTIVE_AT, AFTERNOON_ACTIVE_AT, EVENING_ACTIVE_AT];
  return API_TIME_TO_TIME_OF_DAY[named.find((time) => activeAt.includes(time)) ?? ''] ?? 'anytime';
}

export function getScheduleTimeSummary(schedules: readonly CheckInSchedule[]): string {
  const time = getTimeOfDay(schedules);
  return time === 'anytime' ? 'Anytime' : timeOfDayLabels[time];
}
