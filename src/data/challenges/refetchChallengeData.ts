import type { InvalidateOptions } from '@tanstack/react-query';

import { queryClient } from '@/data/backend/queryClient';

/** All that is known of challenges lies under keys that begin with this one. */
const CHALLENGES_QUERY_KEY = ['challenges'];

export const refetchChallengeData = (options?: InvalidateOptions): Promise<void> =>
  queryClient.invalidateQueries({ queryKey: CHALLENGES_QUERY_KEY }, options);
