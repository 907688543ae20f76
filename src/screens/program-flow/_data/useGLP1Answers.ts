/*
 * Merges three sources into one complete set of treatment answers: the stored profile, the
 * schedules of the medication check-in, and the changes made in this flow, which win. Changes are
 * written back through the flow context, so each screen that uses the hook sees the same answers.
 * Defaults fill the gaps while the queries load, which is why isLoading is returned alongside.
 */
import { useMemo } from 'react';

import { getTimeOfDay } from '@/data/check-ins/checkInSchedules';
import { DEFAULT_DOSE_DAY } from '@/data/check-ins/glp1MedicationSchedule';
import { useGetUserCheckInConfiguration } from '@/data/check-ins/useCheckInConfigurations';
import { getGLP1DoseFrequencyFromSchedules, getGLP1TimetableSchedule } from '@/data/glp1/glp1DoseSchedule';
import { useGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';
import { CheckInSubType } from '@/data/gql/enums';

import { type GLP1Answers, useProgramFlow } from './programFlowContext';

/** What is known of the member's treatment, under what she has answered in this flow. */
export function useGLP1Answers() {
  const { glp1Changes, changeGLP1Answers } = useProgramFlow();
  const { profile, isLoading: isLoadingProfile } = useGLP1ProgramProfile();
  const { data: checkIns, isLoading } = useGetUserCheckInConfiguration();
  // The changes are spread last, so a key that is present there replaces the stored value even
  // when it is null. For the dose frequency the schedules come before the profile, and 'weekly' is
  // the last resort. A dose day of 0 falls back to DEFAULT_DOSE_DAY, because that line tests with
  // || and not with ??.
  const answers = useMemo((): GLP1Answers => {
    const { treatmentState, medicationName, medicationStartDate, doseAmount, doseFrequency } = profile ?? {};
    const schedules =
      checkIns?.find(({ checkIn }) => checkIn.subType === CheckInSubType.Glp1Medication)?.schedules ?? [];
    const timetable = getGLP1TimetableSchedule(schedules);
    return {
      treatmentState: treatmentState === 'not_set' ? undefined : treatmentState,
      medicationName: medicationName ?? null,
      medicationStartDate: medicationStartDate ?? null,
      doseAmount: doseAmount ?? null,
      doseFrequency: getGLP1DoseFrequencyFromSchedules(schedules) ?? doseFrequency ?? 'weekly',
      doseDayOfWeek: timetable?.dayOfWeek || DEFAULT_DOSE_DAY,
      doseTime: timetable ? getTimeOfDay(schedules) : 'morning',
      doseReminderEnabled: timetable?.notificationEnabled ?? true,
      ...glp1Changes,
    };
  }, [checkIns, glp1Changes, profile]);
  return { answers, change: changeGLP1Answers, isLoading: isLoadingProfile || isLoading };
}
