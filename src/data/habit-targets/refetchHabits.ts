import { refetchRecommendations } from '@/data/recommendations/refetchRecommendations';

import { invalidateHabitTargets } from './cachedHabits';

/** Loads anew whatever a change of habits may have changed. */
export function refetchHabits(): void {
  invalidateHabitTargets();
  void refetchRecommendations();
}
