/*
 * Keeps the seeded targets of the habit draft in step with the recommendations. Whenever the
 * program type, its definition or the recommended values change, the initial targets are computed
 * anew and handed to the store through refreshSeeds.
 */
import { useEffect } from 'react';

import {
  selectPendingProgramType,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useHabitRecommendations } from '@/data/habit-targets/useHabitRecommendations';
import { computeInitialHabitTargetValues } from '@/data/programs/computeInitialHabitTargetValues';
import { isExploreProgram } from '@/data/programs/programTypes';
import { useProgramDefinition } from '@/data/programs/useProgramDefinitions';

/** The answers of the flow can change what is recommended: targets that nobody has set then follow. */
export function useFreshHabitSeeds(): void {
  const programType = useHabitsConfigDraftStore(selectPendingProgramType);
  const { data: definition } = useProgramDefinition(programType);
  const { data: recommended } = useHabitRecommendations();
  useEffect(() => {
    // Both queries must have answered, as the seeds are computed from the two together. Explore
    // programs are left out and keep the seeds they were started with.
    if (!definition || !recommended || isExploreProgram(programType)) return;
    useHabitsConfigDraftStore
      .getState()
      .refreshSeeds(computeInitialHabitTargetValues(definition, recommended));
  }, [definition, programType, recommended]);
}
