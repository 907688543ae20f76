import { queryClient } from '@/data/backend/queryClient';
import { refetchRecommendations } from '@/data/recommendations/refetchRecommendations';

import { invalidateHabitTargets } from './cachedHabits';
import { TARGETS_QUERY_KEY } from './habitTargetKeys';

/** Loads anew whatever a change of habits may have changed. */
export function refetchHabits(): void {
  invalidateHabitTargets();
  void queryClient.invalidateQueries({ queryKey: TARGETS_QUERY_KEY });
  void refetchRecommendations();
}
