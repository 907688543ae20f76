import type { ProgramType } from '@/data/gql/enums';
import {
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useHabits } from '@/data/habit-targets/useHabits';
import { programRequiresIdealWeight } from '@/data/programs/ProgramDefinition';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { useProgramDefinitions } from '@/data/programs/useProgramDefinitions';
import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { hasRoute } from '@/navigation/core/hasRoute';

import type { FlowFacts } from '../_utils/getNextStep';
import { findDroppedHabits } from './useDroppedHabits';

/** What is known of the member decides which questions a program still has. */
export function useFlowFacts() {
  const { data: definitions } = useProgramDefinitions();
  const { currentWeight, isWeightStale, idealWeight, activityLevel } = useHealthStatsStatus();
  const isGLP1ProgramEnabled =
    useFeatureFlag('glp1-program-enabled') === true && hasRoute('GLP1TreatmentState');
  const { data: habits } = useHabits();
  return (programType: ProgramType): FlowFacts => {
    // The step before may just have chosen them.
    const chosen = selectSelectedHabits(useHabitsConfigDraftStore.getState());
    const definition = definitions.find((candidate) => candidate.programType === programType);
    return {
      programType,
      isGLP1ProgramEnabled,
      takesGLP1Medication: false,
      hasWeeklyDose: true,
      hasRecentWeight: currentWeight !== undefined && !isWeightStale,
      needsIdealWeight:
        programType === GLP1_PROGRAM_TYPE || (!!definition && programRequiresIdealWeight(definition)),
      hasIdealWeight: idealWeight !== undefined,
      hasActivityLevel: activityLevel !== undefined,
      hasExistingHabitsToKeep: findDroppedHabits(habits, chosen).length > 0,
    };
  };
}
