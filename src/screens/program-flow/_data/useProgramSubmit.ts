import { useNavigation } from '@react-navigation/native';

import { queryClient } from '@/data/backend/queryClient';
import {
  selectSecondaryHabits,
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useChangeProgramMutation } from '@/data/programs/useChangeProgramMutation';
import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { Toast } from '@/design-system/toast/Toast';

import { useProgramFlow } from './programFlowContext';

const NOT_SAVED = { type: 'error', text1: 'Unable to save program. Please try again.' } as const;

/** Starts the program with the habits of the draft. What was chosen stays when that fails. */
export function useProgramSubmit() {
  const { run, endRun, intakeData } = useProgramFlow();
  const { idealWeight } = useHealthStatsStatus();
  const { mutateAsync: changeProgram, isPending } = useChangeProgramMutation();
  const navigation = useNavigation();

  async function submit() {
    if (!run) return;
    const draft = useHabitsConfigDraftStore.getState();
    try {
      await changeProgram({
        programType: run.programType,
        habitConfigurations: selectSelectedHabits(draft),
        secondaryHabits: selectSecondaryHabits(draft),
        idealWeight: intakeData.idealWeight ?? idealWeight,
      });
    } catch {
      Toast.show(NOT_SAVED);
      return;
    }
    void queryClient.invalidateQueries({ queryKey: ['onboardingTasks'] });
    endRun();
    // The whole window closes, however many steps it took.
    navigation.getParent()?.goBack();
  }
  return { submit, isSubmitting: isPending };
}
