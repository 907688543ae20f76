import { useNavigation, useRoute } from '@react-navigation/native';

import { useHabitsConfigDraftStore } from '@/data/habit-targets/habits-config-draft/store';
import { getCoachTargets } from '@/data/programs/computeInitialHabitTargetValues';
import { isExploreProgram } from '@/data/programs/programTypes';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { getNextStep } from '../_utils/getNextStep';
import { type ProgramRun, useProgramFlow } from './programFlowContext';
import { useFlowFacts } from './useFlowFacts';
import { takeUpHabitChanges } from './useUnfinishedProgram';

/** Leads from step to step. Each screen of the flow asks it for the one that follows. */
export function useProgramFlowRouter() {
  const { run, setRun, waitFor } = useProgramFlow();
  const navigation = useNavigation<ScreenNavigation>();
  const { name } = useRoute();
  const getFacts = useFlowFacts();

  const goOn = (current: ProgramRun) =>
    void waitFor(async () => {
      const route = getNextStep(await getFacts(current.programType), name);
      // Whoever has gone back meanwhile stays there.
      if (route && navigation.isFocused()) navigation.navigate(route);
    });
  return {
    run,
    startFlow(next: ProgramRun) {
      setRun(next);
      // Every other program names its habits on the next screen.
      if (isExploreProgram(next.programType)) {
        const fromCoach = getCoachTargets(next.coachRecommendations);
        useHabitsConfigDraftStore.getState().startProgramChange(next.programType, {
          seedHabits: fromCoach,
          coachProvidedValues: fromCoach,
          recommendedBy: next.recommendedBy,
        });
        takeUpHabitChanges(next.programType);
      }
      goOn(next);
    },
    next() {
      if (run) goOn(run);
    },
  };
}
