import { useMemo } from 'react';

import { getTimeOfDay } from '@/data/check-ins/checkInSchedules';
import { DEFAULT_DOSE_DAY } from '@/data/check-ins/glp1MedicationSchedule';
import { useGetUserCheckInConfiguration } from '@/data/check-ins/useCheckInConfigurations';
import { CheckInSubType } from '@/data/gql/enums';
import { graphQLTreatmentStateToLocal } from '@/data/glp1/treatmentStates';
import { useGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';

import { type GLP1Answers, useProgramFlow } from './programFlowContext';

/** What is known of the member's treatment, under what she has answered in this flow. */
export function useGLP1Answers() {
  const { glp1Changes, changeGLP1Answers } = useProgramFlow();
  const profile = useGLP1ProgramProfile();
  const { data: checkIns, isLoading } = useGetUserCheckInConfiguration();
  const answers = useMemo((): GLP1Answers => {
    const { treatmentState, medicationName, medicationStartDate, doseAmount, doseFrequency } =
      profile.data ?? {};
    const state = treatmentState ? graphQLTreatmentStateToLocal(treatmentState) : 'not_set';
    const schedules =
      checkIns?.find(({ checkIn }) => checkIn.subType === CheckInSubType.Glp1Medication)?.schedules ?? [];
    const timetable = schedules.find(({ trigger }) => trigger === 'timetable');
    const day = timetable?.dayOfWeek;
    const isDaily = typeof day === 'number' ? day === 0 : doseFrequency?.toLowerCase() === 'daily';
    return {
      treatmentState: state === 'not_set' ? undefined : state,
      medicationName: medicationName ?? null,
      medicationStartDate: medicationStartDate ?? null,
      doseAmount: doseAmount ?? null,
      doseFrequency: isDaily ? 'daily' : 'weekly',
      doseDayOfWeek: day || DEFAULT_DOSE_DAY,
      doseTime: timetable ? getTimeOfDay(schedules) : 'morning',
      doseReminderEnabled: timetable?.notificationEnabled ?? true,
      ...glp1Changes,
    };
  }, [checkIns, glp1Changes, profile.data]);
  return { answers, change: changeGLP1Answers, isLoading: profile.isLoading || isLoading };
}
