import {
  ANYTIME_ACTIVE_AT,
  type CheckInSchedule,
  type CheckInTime,
  TIME_OF_DAY_TO_API,
} from './checkInSchedules';

type Schedules = readonly CheckInSchedule[];

export const findSchedule = (schedules: Schedules, trigger: string) =>
  schedules.find((schedule) => schedule.trigger === trigger);

/** Changes the schedule of a trigger; one that is missing is added first. */
function change(schedules: Schedules, missing: CheckInSchedule, changes: Partial<CheckInSchedule>) {
  const present = findSchedule(schedules, missing.trigger);
  if (!present) return [...schedules, { ...missing, ...changes }];
  return schedules.map((schedule) => (schedule === present ? { ...schedule, ...changes } : schedule));
}

const TIMETABLE: CheckInSchedule = {
  trigger: 'timetable',
  activeAt: [ANYTIME_ACTIVE_AT],
  notificationEnabled: false,
  dayOfWeek: 0,
};

/** Without a time there is no moment for a notification. */
export function withTimeOfDay(schedules: Schedules, time: CheckInTime): CheckInSchedule[] {
  if (time === 'anytime')
    return change(schedules, TIMETABLE, { activeAt: [ANYTIME_ACTIVE_AT], notificationEnabled: false });
  const missing = { ...TIMETABLE, notificationEnabled: true };
  return change(schedules, missing, { activeAt: [TIME_OF_DAY_TO_API[time]] });
}

export const withDayOfWeek = (schedules: Schedules, dayOfWeek: number): CheckInSchedule[] =>
  change(schedules, TIMETABLE, { dayOfWeek });

/** A reminder that the member has not had begins as it is by default. */
export function withNotification(
  schedules: Schedules,
  defaults: Schedules,
  trigger: string,
  notificationEnabled: boolean,
): CheckInSchedule[] {
  const missing = findSchedule(defaults, trigger);
  if (!findSchedule(schedules, trigger) && (!missing || !notificationEnabled)) return [...schedules];
  return change(schedules, { ...TIMETABLE, ...missing, trigger }, { notificationEnabled });
}
