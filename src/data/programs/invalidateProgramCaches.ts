import type { InvalidateOptions } from '@tanstack/react-query';

import { queryClient } from '@/data/backend/queryClient';
import { habitTargetKeys } from '@/data/habit-targets/habitTargetKeys';
import { RECOMMENDATIONS_QUERY_KEY } from '@/data/recommendations/refetchRecommendations';

const KEYS = [
  'demographics',
  'goals',
  'activeProgram',
  'programForDate',
  'checkIns',
  'checkInsCompletionData',
  'userCheckInConfiguration',
  'glp1ProgramProfile',
  'glp1TodaySummary',
  'glp1AdherenceSummary',
  'glp1SymptomContext',
  ...habitTargetKeys.all,
  ...RECOMMENDATIONS_QUERY_KEY,
];

/** Loads anew what depends on the member's program: at once where a screen shows it, else at the next need. */
export const invalidateProgramCaches = (options?: InvalidateOptions): void =>
  KEYS.forEach((key) => void queryClient.invalidateQueries({ queryKey: [key] }, options));
