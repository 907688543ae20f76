import { useQuery } from '@tanstack/react-query';

import { parseHabitRecommendations } from './TargetPerMetric';
import { getTargetRecommendationsQuery } from './getTargetRecommendationsQuery';
import { habitTargetKeys } from './habitTargetKeys';

/** The recommended target of every metric. */
export const useHabitRecommendations = () =>
  useQuery({
    queryKey: habitTargetKeys.recommendations(),
    queryFn: getTargetRecommendationsQuery,
    select: parseHabitRecommendations,
    staleTime: 5 * 60_000,
  });
