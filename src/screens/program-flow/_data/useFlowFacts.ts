import type { ProgramType } from '@/data/gql/enums';
import { programRequiresIdealWeight } from '@/data/programs/ProgramDefinition';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { useProgramDefinitions } from '@/data/programs/useProgramDefinitions';
import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import type { FlowFacts } from '../_utils/getNextStep';

/** What is known of the member decides which questions a program still has. */
export function useFlowFacts() {
  const { data: definitions } = useProgramDefinitions();
  const { currentWeight, isWeightStale, idealWeight, activityLevel } = useHealthStatsStatus();
  const isGLP1ProgramEnabled = useFeatureFlag('glp1-program-enabled') === true;
  return (programType: ProgramType): FlowFacts => {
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
      hasExistingHabitsToKeep: false,
    };
  };
}
