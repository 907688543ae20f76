import { queryClient } from '@/data/backend/queryClient';

import { invalidateHabitTargets } from './cacheUtils';

/** Loads anew whatever a change of habits may have changed. */
export function refetchHabits(): void {
  invalidateHabitTargets();
  void queryClient.invalidateQueries({ queryKey: ['targets'] });
  void queryClient.invalidateQueries({ queryKey: ['recommendations'] });
}
