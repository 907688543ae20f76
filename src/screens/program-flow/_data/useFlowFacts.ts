import { fetchUserCheckInConfiguration } from '@/data/check-ins/useCheckInConfigurations';
import { shouldShowGLP1MedicationDetails } from '@/data/glp1/treatmentStates';
import { fetchGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';
import type { ProgramType } from '@/data/gql/enums';
import { fetchHabitTargets } from '@/data/habit-targets/fetchHabitTargets';
import { findFormerLoops } from '@/data/habit-targets/habits-config-draft/formerHabits';
import {
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { programRequiresIdealWeight } from '@/data/programs/ProgramDefinition';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { fetchProgramDefinition } from '@/data/programs/useProgramDefinitions';
import { fetchDemographics } from '@/data/user/useGetDemographicsQuery';
import { hasRecentWeight } from '@/data/weight/hasRecentWeight';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import type { FlowFacts } from '../_utils/getNextStep';
import { useGLP1Answers } from './useGLP1Answers';

const FRESH_MS = 30_000;

/**
 * What is known of the member decides which questions a program still has. It waits for what is on its way, and fails
 * when something cannot be had: a member is not asked for what she has told before.
 */
export function useFlowFacts() {
  const isGLP1ProgramEnabled = useFeatureFlag('glp1-program-enabled') === true;
  const { answers } = useGLP1Answers();
  return async (programType: ProgramType): Promise<FlowFacts> => {
    const [definition, demographics, isWeightKnown, habits] = await Promise.all([
      fetchProgramDefinition(programType),
      fetchDemographics(),
      hasRecentWeight(),
      fetchHabitTargets(getTodaysDateFormatted(), { includeAll: true, staleTime: FRESH_MS }),
      // The questions about her treatment begin with what she has answered before.
      ...(programType === GLP1_PROGRAM_TYPE
        ? [fetchGLP1ProgramProfile(), fetchUserCheckInConfiguration()]
        : []),
    ]);
    // The step before may just have chosen them.
    const chosen = selectSelectedHabits(useHabitsConfigDraftStore.getState());
    return {
      programType,
      isGLP1ProgramEnabled,
      takesGLP1Medication: shouldShowGLP1MedicationDetails(answers.treatmentState),
      hasWeeklyDose: answers.doseFrequency === 'weekly',
      hasRecentWeight: isWeightKnown,
      needsIdealWeight:
        programType === GLP1_PROGRAM_TYPE || (!!definition && programRequiresIdealWeight(definition)),
      hasIdealWeight: typeof demographics?.goalValues?.targetWeight === 'number',
      hasActivityLevel: !!demographics?.activityLevel,
      hasExistingHabitsToKeep: findFormerLoops(habits, chosen).length > 0,
    };
  };
}
