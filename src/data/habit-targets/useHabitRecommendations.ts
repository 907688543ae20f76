import { useQuery } from '@tanstack/react-query';

import { getTargetRecommendationsQuery } from './getTargetRecommendationsQuery';
import { habitTargetKeys } from './habitTargetKeys';
import { parseHabitRecommendations } from './TargetPerMetric';

/** The recommended target of every metric. */
export const useHabitRecommendations = () =>
  useQuery({
    queryKey: habitTargetKeys.recommendations(),
    queryFn: getTargetRecommendationsQuery,
    select: parseHabitRecommendations,
    staleTime: 5 * 60_000,
  });
