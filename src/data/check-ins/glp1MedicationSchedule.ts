import type { SetCheckInConfigurationInput } from '@/data/gql/graphql';

import {
  ANYTIME_ACTIVE_AT,
  type CheckInSchedule,
  type CheckInTime,
  DAILY_DAY_OF_WEEK,
  TIME_OF_DAY_TO_API,
} from './checkInSchedules';
import type { DefaultCheckInConfiguration } from './getDefaultCheckInConfigurationQuery';

/** When the member takes her dose. It is kept as the schedule of the check-in that asks for it. */
export interface GLP1Dose {
  doseFrequency: 'daily' | 'weekly';
  /** 1 to 7 for Sunday to Saturday. */
  doseDayOfWeek: number;
  doseTime: CheckInTime;
  doseReminderEnabled: boolean;
}

export const DEFAULT_DOSE_DAY = 2;

const copy = ({ trigger, activeAt, notificationEnabled, dayOfWeek }: CheckInSchedule) => ({
  trigger,
  activeAt,
  notificationEnabled,
  dayOfWeek,
});

/** The reminders of the check-in, with the dose in place of the default time. */
export function buildGLP1MedicationScheduleUpdates(
  { doseFrequency, doseDayOfWeek, doseTime, doseReminderEnabled }: GLP1Dose,
  defaults: readonly CheckInSchedule[] = [],
) {
  return [
    ...defaults.filter(({ trigger }) => trigger !== 'timetable').map(copy),
    {
      trigger: 'timetable',
      activeAt: [doseTime === 'anytime' ? ANYTIME_ACTIVE_AT : TIME_OF_DAY_TO_API[doseTime]],
      notificationEnabled: doseReminderEnabled,
      dayOfWeek: doseFrequency === 'daily' ? DAILY_DAY_OF_WEEK : doseDayOfWeek || DEFAULT_DOSE_DAY,
    },
  ];
}

interface ProgramCheckIns {
  /** Those with which the program begins. */
  postProgramConfigurations: readonly DefaultCheckInConfiguration[];
  glp1MedicationCheckInId: string;
  glp1MedicationScheduleUpdates: ReturnType<typeof buildGLP1MedicationScheduleUpdates>;
}

/** The program's check-ins as they are by default, and that of the medication with the member's own times. */
export const buildGLP1ProgramCheckInConfiguration = ({
  postProgramConfigurations,
  glp1MedicationCheckInId: checkInId,
  glp1MedicationScheduleUpdates: scheduleUpdates,
}: ProgramCheckIns): SetCheckInConfigurationInput[] => [
  ...postProgramConfigurations
    .filter(({ checkIn }) => checkIn.id !== checkInId)
    .map(({ checkIn, schedules }) => ({ checkInId: checkIn.id, scheduleUpdates: schedules.map(copy) })),
  { checkInId, scheduleUpdates },
];
