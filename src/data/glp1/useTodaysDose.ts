import { useGetUserCheckInConfiguration } from '@/data/check-ins/useCheckInConfigurations';
import { useCheckInResponsesForToday } from '@/data/check-ins/useCheckInResponses';

import { isGLP1ScheduleDueToday } from './glp1DoseSchedule';
import { isGLP1Medication } from './useGLP1SymptomContext';

/** The schedule of the member's doses, and whether today has one that she has answered for. */
export function useTodaysDose() {
  const { data: configurations, isLoading } = useGetUserCheckInConfiguration();
  const answers = useCheckInResponsesForToday();
  const { checkIn, schedules } =
    configurations?.find((configured) => isGLP1Medication(configured.checkIn)) ?? {};
  const isLogged = answers.data.some(
    ({ checkInId, questionId }) => checkInId === checkIn?.id && questionId === checkIn?.questions[0]?.id,
  );
  return {
    checkInId: checkIn?.id,
    schedules,
    isDoseDay: isGLP1ScheduleDueToday(schedules),
    isLogged,
    isLoading: isLoading || answers.isLoading,
    /** Without the day's answers nobody may be told to take a dose. */
    isKnown: !isLoading && answers.isFetched && !answers.isError,
  };
}
