/*
 * Holds the shared state of the set-up and hands it to the screens through a context. Answers are
 * merged into local state as they come; saveIntakeData also sends them to the server and reports
 * success as a boolean, which the screens wait for before they move. Closing the flow ends the run
 * and forgets what was unfinished.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';

import { WeightUnit } from '@/data/gql/enums';
import { invalidateHabitRecommendations } from '@/data/habit-targets/cachedHabits';
import {
  selectPendingProgramType,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useSetDemographicsMutation } from '@/data/user/useSetDemographicsMutation';
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { ContentBlockingOverlay } from '@/design-system/layout/ContentBlockingOverlay';
import { Toast } from '@/design-system/toast/Toast';
import { useInputGuard } from '@/navigation/core/useInputGuard';

import {
  type GLP1Answers,
  type IntakeData,
  ProgramFlowContext,
  type ProgramRun,
} from './_data/programFlowContext';
import { useFreshHabitSeeds } from './_data/useFreshHabitSeeds';
import { forgetUnfinishedProgram, useUnfinishedProgram } from './_data/useUnfinishedProgram';
import { useWaiting } from './_data/useWaiting';

const NOT_SAVED = { type: 'error', text1: 'Your answer could not be saved. Please try again.' } as const;

/** Holds the program that is being set up and the member's answers, as long as the flow is open. */
export function ProgramFlowRouterProvider({ children }: { children: ReactNode }) {
  useFreshHabitSeeds();
  const [run, setRun] = useState<ProgramRun>();
  const [intakeData, setIntakeData] = useState<IntakeData>({});
  const { mutateAsync: saveWeight, isPending: isSavingWeight } = useUpdateUserCurrentWeight();
  const { mutateAsync: saveDemographics, isPending: isSavingDemographics } = useSetDemographicsMutation();

  // The function form reads the store on the first render only, taking over GLP-1 answers from a
  // set-up that was left unfinished. Later changes live in this state.
  const [glp1Changes, setGLP1Changes] = useState<Partial<GLP1Answers>>(
    () => useUnfinishedProgram.getState().glp1Changes ?? {},
  );
  // Merging into the last state keeps earlier fields: a dose followed by a dose time leaves both.
  // The empty list keeps the function the same across renders.
  const changeGLP1Answers = useCallback(
    (answers: Partial<GLP1Answers>) => setGLP1Changes((last) => ({ ...last, ...answers })),
    [],
  );
  const endRun = useCallback(() => {
    setRun(undefined);
    const draft = useHabitsConfigDraftStore.getState();
    // Only a draft that belongs to a program change is thrown away; one without a pending program
    // type is left as it is.
    if (selectPendingProgramType(draft)) draft.reset();
  }, []);
  // endRun never changes, so this cleanup runs when the provider goes away and not between
  // renders.
  useEffect(
    () => () => {
      endRun();
      forgetUnfinishedProgram();
    },
    [endRun],
  );

  const updateIntakeData = useCallback(
    (answers: IntakeData) => setIntakeData((last) => ({ ...last, ...answers })),
    [],
  );
  const saveIntakeData = useCallback(
    async (answers: IntakeData) => {
      // Done before the requests, so the answer stays on the screens that read it even if saving
      // fails.
      updateIntakeData(answers);
      const { currentWeight, idealWeight, activityLevel } = answers;
      try {
        // Fields that are missing or 0 are skipped, so a call without any usable answer sends
        // nothing and still returns true.
        if (currentWeight) {
          await saveWeight({ timestamp: Date.now(), value: currentWeight });
          // Comes after the awaited save; any earlier, a new fetch could still work from the old
          // weight.
          invalidateHabitRecommendations();
        }
        // The saves run one after the other and aren't undone. If the weight is stored and this
        // step fails, the weight stays, the activity level isn't tried, and the result is false.
        if (idealWeight)
          await saveDemographics({
            goalValues: { targetWeight: idealWeight, targetWeightUnit: WeightUnit.Lb },
          });
        if (activityLevel) await saveDemographics({ activityLevel });
        return true;
      } catch {
        // The error ends here, so callers get false instead of a rejection and stay on their
        // screen.
        Toast.show(NOT_SAVED);
        return false;
      }
    },
    [saveDemographics, saveWeight, updateIntakeData],
  );
  const { waitFor, isWaiting } = useWaiting();
  const isSaving = isSavingWeight || isSavingDemographics;
  useInputGuard(useHabitsConfigDraftStore(selectPendingProgramType), isSaving);
  // The memo spares the readers a render when nothing in the value has changed. isWaiting is left
  // out on purpose of that: it only concerns the overlay drawn below.
  const flow = useMemo(
    () => ({
      run,
      setRun,
      endRun,
      intakeData,
      updateIntakeData,
      saveIntakeData,
      isSaving,
      waitFor,
      glp1Changes,
      changeGLP1Answers,
    }),
    [
      changeGLP1Answers,
      glp1Changes,
      endRun,
      intakeData,
      isSaving,
      run,
      saveIntakeData,
      updateIntakeData,
      waitFor,
    ],
  );
  return (
    <ProgramFlowContext value={flow}>
      {children}
      {isWaiting && <ContentBlockingOverlay message="Loading..." />}
    </ProgramFlowContext>
  );
}
