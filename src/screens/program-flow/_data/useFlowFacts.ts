import type { ProgramType } from '@/data/gql/enums';
import {
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useHabits } from '@/data/habit-targets/useHabits';
import { shouldShowGLP1MedicationDetails } from '@/data/glp1/treatmentStates';
import { programRequiresIdealWeight } from '@/data/programs/ProgramDefinition';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { useProgramDefinitions } from '@/data/programs/useProgramDefinitions';
import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import type { FlowFacts } from '../_utils/getNextStep';
import { findDroppedHabits } from './useDroppedHabits';
import { useGLP1Answers } from './useGLP1Answers';

/** What is known of the member decides which questions a program still has. */
export function useFlowFacts() {
  const { data: definitions } = useProgramDefinitions();
  const { currentWeight, isWeightStale, idealWeight, activityLevel } = useHealthStatsStatus();
  const isGLP1ProgramEnabled = useFeatureFlag('glp1-program-enabled') === true;
  const { data: habits } = useHabits();
  const { answers } = useGLP1Answers();
  return (programType: ProgramType): FlowFacts => {
    // The step before may just have chosen them.
    const chosen = selectSelectedHabits(useHabitsConfigDraftStore.getState());
    const definition = definitions.find((candidate) => candidate.programType === programType);
    return {
      programType,
      isGLP1ProgramEnabled,
      takesGLP1Medication: shouldShowGLP1MedicationDetails(answers.treatmentState),
      hasWeeklyDose: answers.doseFrequency === 'weekly',
      hasRecentWeight: currentWeight !== undefined && !isWeightStale,
      needsIdealWeight:
        programType === GLP1_PROGRAM_TYPE || (!!definition && programRequiresIdealWeight(definition)),
      hasIdealWeight: idealWeight !== undefined,
      hasActivityLevel: activityLevel !== undefined,
      hasExistingHabitsToKeep: findDroppedHabits(habits, chosen).length > 0,
    };
  };
}
