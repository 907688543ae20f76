import { useGetUserCheckInConfiguration } from '@/data/check-ins/useCheckInConfigurations';
import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import { parseDate } from '@/lib/dateHelper/formatDate';

import { DOSE_TAKEN_VALUE } from './glp1DoseAnswers';
import { isGLP1ScheduleDueToday } from './glp1DoseSchedule';
import { isGLP1Medication } from './useGLP1SymptomContext';

/**
 * The schedule of the member's doses, and whether the "yyyy-MM-dd" day has one that she has answered for: the day that is
 * today on the screen, or an earlier one whose dose is still due.
 */
export function useTodaysDose(day: string) {
  const { data: configurations, isLoading } = useGetUserCheckInConfiguration();
  const answers = useCheckInResponsesForClientDate(day);
  const { checkIn, schedules } =
    configurations?.find((configured) => isGLP1Medication(configured.checkIn)) ?? {};
  const answer = answers.data.find(
    ({ checkInId, questionId }) => checkInId === checkIn?.id && questionId === checkIn?.questions[0]?.id,
  )?.answer;
  return {
    checkInId: checkIn?.id,
    schedules,
    isDoseDay: isGLP1ScheduleDueToday(schedules, parseDate(day)),
    isLogged: answer !== undefined,
    isTaken: answer === DOSE_TAKEN_VALUE,
    isLoading: isLoading || answers.isLoading,
    /** Without the day's answers nobody may be told to take a dose. */
    isKnown: configurations !== undefined && answers.isFetched && !answers.isLoadingError,
  };
}
