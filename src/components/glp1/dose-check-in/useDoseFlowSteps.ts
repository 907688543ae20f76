/*
 * Decides which steps the dose sheet walks through and moves the member along them. Profile,
 * program, schedule and past answers load separately; they set two switches, the full flow and the
 * side effects question, and from those comes the list of steps. Callers see the list held in
 * state, not the freshest one. One effect swaps the held list once everything is known and also
 * carries out a press of next, so a press made during loading is kept.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';

import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import { useGetUserCheckInConfiguration } from '@/data/check-ins/useCheckInConfigurations';
import { useGetCheckInResponsesQuery } from '@/data/check-ins/useCheckInResponses';
import { getSymptomQuestion } from '@/data/glp1/glp1DoseAnswers';
import {
  type DoseFlowDevScenario,
  getDoseFlowDevOverride,
  getDoseFlowSteps,
  resolveDoseFlowStepIndex,
  shouldShowFullDoseFlow,
} from '@/data/glp1/glp1DoseFlow';
import { getPriorTakenDoseHistoryWindow, hasPriorTakenDose } from '@/data/glp1/glp1DoseRecap';
import { getGLP1DoseFrequencyFromSchedules } from '@/data/glp1/glp1DoseSchedule';
import { useGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';
import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import { CheckInType } from '@/data/gql/enums';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { getClientDate } from '@/lib/dateHelper/formatDate';

interface DoseFlow {
  checkIn: ConfiguredCheckIn;
  doseQuestionId: string;
  /** A dose of an earlier day is only answered for. */
  isRetrospective: boolean;
  scenario: DoseFlowDevScenario;
  /** The last step is done. */
  onEnd: () => void;
}

/** What the sheet asks beside the dose, and where in it the member is. */
export function useDoseFlowSteps({ checkIn, doseQuestionId, isRetrospective, scenario, onEnd }: DoseFlow) {
  const { profile, isLoading: isLoadingProfile } = useGLP1ProgramProfile();
  const { data: program, isFetched: isProgramKnown } = useActiveProgram();
  const { data: configurations, isLoading: isLoadingSchedule } = useGetUserCheckInConfiguration();
  const { start, end } = getPriorTakenDoseHistoryWindow({
    medicationStartDate: profile?.medicationStartDate,
    programStartDate: program?.startDate,
  });
  const history = useGetCheckInResponsesQuery(
    [getClientDate(start), getClientDate(end)],
    [CheckInType.Supplement],
  );

  const schedules = configurations?.find((own) => isGLP1Medication(own.checkIn))?.schedules;
  const frequency = getGLP1DoseFrequencyFromSchedules(schedules) ?? profile?.doseFrequency ?? null;
  const override = getDoseFlowDevOverride(scenario);
  // A developer scenario wins even when it says false, since ?? only passes over null and
  // undefined. Without one, a dose of an earlier day gets the short flow whatever the frequency.
  const showFullFlow =
    override?.showFullFlow ?? (!isRetrospective && shouldShowFullDoseFlow(frequency, checkIn.activeAt));
  const includeSideEffects =
    !!getSymptomQuestion(checkIn) &&
    (override?.includeSideEffects ?? hasPriorTakenDose({ responses: history.data, doseQuestionId }));
  // A history that failed to load no longer counts as loading, so the flow goes on without it
  // rather than waiting for good.
  const isSettled =
    !!override || !(isLoadingProfile || !isProgramKnown || isLoadingSchedule || history.isLoading);
  // The effect below compares lists by identity, so a new array at each render would keep it
  // running without end.
  const steps = useMemo(
    () => getDoseFlowSteps({ showFullFlow, includeSideEffects }),
    [includeSideEffects, showFullFlow],
  );

  const [position, setPosition] = useState({ steps, index: 0, isOwedAStep: false });
  useEffect(() => {
    const { index, isOwedAStep } = position;
    const isSameFlow = position.steps === steps;
    if (!isSettled || (isSameFlow && !isOwedAStep)) return;
    // In the list she already walks, the end is its last step; a list that has just replaced it
    // ends at once only if it has a single step. With three steps and index 2, a press calls
    // onEnd, and min(3, 2) keeps the index at 2.
    const isAtEnd = isSameFlow ? index >= steps.length - 1 : steps.length === 1;
    if (isOwedAStep && isAtEnd) onEnd();
    const nextIndex = isSameFlow
      ? Math.min(index + 1, steps.length - 1)
      : resolveDoseFlowStepIndex({
          previousSteps: position.steps,
          nextSteps: steps,
          currentStepIndex: index,
          shouldAdvanceFromPending: isOwedAStep,
        });
    // Clearing the owed step makes one press count once: the effect runs again on the new position
    // and returns early.
    setPosition({ steps, index: nextIndex, isOwedAStep: false });
  }, [isSettled, onEnd, position, steps]);

  // The flow owes the member a step until it is known what follows: it may have come to be known since the press.
  const next = useCallback(() => setPosition((last) => ({ ...last, isOwedAStep: true })), []);

  return {
    steps: position.steps,
    index: position.index,
    step: position.steps[position.index] ?? 'dose',
    isWaiting: position.isOwedAStep,
    next,
    /** All answers since the member began, as far back as a year; null while they are not known. */
    history: history.isPending || history.isLoadingError ? null : history.data,
  };
}
