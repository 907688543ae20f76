/*
 * Carries out the final step of the flow: it checks for obstacles, changes the program, stores the
 * GLP-1 details and then leaves the flow. The order matters, because the GLP-1 details are saved
 * only for a program that has been changed. If either save fails, the draft and the answers go to
 * the unfinished-program store and the member stays where she is.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useHabitsConfigDraftStore } from '@/data/habit-targets/habits-config-draft/store';
import { refetchOnboardingTasks } from '@/data/onboarding-tasks/refetchOnboardingTasks';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { useChangeProgramMutation } from '@/data/programs/useChangeProgramMutation';
import { fetchDemographics } from '@/data/user/useGetDemographicsQuery';
import { Toast } from '@/design-system/toast/Toast';

import { useProgramFlow } from './programFlowContext';
import { useGLP1Submit } from './useGLP1Submit';
import { useUnfinishedProgram } from './useUnfinishedProgram';

const NOT_SAVED = { type: 'error', text1: 'Unable to save program. Please try again.' } as const;
const NOT_FINISHED = {
  type: 'error',
  text1: 'Unable to finish GLP-1 setup. Please try again.',
} as const;

/** Starts the program with the habits of the draft. What was chosen stays when that fails. */
export function useProgramSubmit() {
  const { run, intakeData, glp1Changes } = useProgramFlow();
  const { mutateAsync: changeProgram } = useChangeProgramMutation();
  const glp1 = useGLP1Submit();
  const navigation = useNavigation();
  const [isSubmitting, setIsSubmitting] = useState(false);

  // start deals with failed saves itself instead of throwing, so the flag is cleared after those
  // too.
  async function submit() {
    setIsSubmitting(true);
    await start();
    setIsSubmitting(false);
  }
  async function start() {
    if (!run) return;
    const obstacle = glp1.getObstacle();
    if (obstacle) {
      Toast.show({ type: 'error', text1: obstacle });
      return;
    }
    const { getState } = useHabitsConfigDraftStore;
    // Taken before the first await, so that both the request and a later failure use the habits as
    // they were on submitting, whatever happens to the store meanwhile.
    const { _baseline, _draft: draft } = getState();
    const fail = (toast: typeof NOT_SAVED | typeof NOT_FINISHED) => {
      useUnfinishedProgram.setState({ glp1Changes, habits: draft });
      Toast.show(toast);
    };
    try {
      // An answer from this flow wins: with 150 entered and 160 stored, 150 is sent. The fetch
      // sits inside the try, so its failure is reported as an unsaved program.
      const idealWeight =
        intakeData.idealWeight ?? (await fetchDemographics())?.goalValues?.targetWeight ?? undefined;
      await changeProgram({
        programType: run.programType,
        habitConfigurations: draft?.targets,
        secondaryHabits: draft?.secondaryHabits,
        offeredAsSecondary: draft?.offeredAsSecondary,
        idealWeight,
      });
    } catch {
      fail(NOT_SAVED);
      return;
    }
    // The program has already changed here, hence the separate message. The draft is not reset on
    // failure, so submitting again repeats both steps.
    try {
      await glp1.save();
    } catch {
      fail(NOT_FINISHED);
      return;
    }
    // The member may have gone on meanwhile, and be choosing other habits.
    if (getState()._baseline === _baseline) getState().reset();
    // Not awaited, so leaving the flow doesn't depend on the refetch.
    void refetchOnboardingTasks();
    // Resetting to a single route leaves no steps of the flow to go back to.
    if (run.programType === GLP1_PROGRAM_TYPE)
      return navigation.reset({ index: 0, routes: [{ name: 'GLP1PostEnrollmentOnboarding' }] });
    // The whole window closes, however many steps it took.
    navigation.getParent()?.goBack();
  }
  return { submit, isSubmitting };
}
