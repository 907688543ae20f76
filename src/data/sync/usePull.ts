import { useQuery, type UseQueryResult } from '@tanstack/react-query';

import { refetchWhileFailed } from '@/data/backend/refetchWhileFailed';
import { database } from '@/data/dbConfig/database';

import { pulls } from './pulls';
import { syncInBackground } from './syncInBackground';

/** How far the pull of a range is. Until it has come through once, a range without rows only seems to be empty. */
export interface Pull {
  isPending: boolean;
  isLoadingError: boolean;
  refetch: () => unknown;
}

/**
 * Pulls a range that a screen shows, at first and whenever it changes. The bounds are milliseconds. Screens share
 * their pulls. One that is not wanted waits.
 */
export function usePull(
  dataset: string,
  pull: (from: Date, to: Date) => Promise<unknown>,
  from: number,
  to: number,
  isWanted = true,
): Pull & Pick<UseQueryResult, 'isFetchedAfterMount' | 'isFetching'> {
  return useQuery(
    {
      enabled: isWanted,
      refetchInterval: refetchWhileFailed,
      queryKey: [dataset, from, to],
      queryFn: async () => {
        const pulled = pull(new Date(from), new Date(to));
        syncInBackground(dataset, pulled);
        await pulled;
        // Whoever follows the rows hears of them first, and is not told before that there are none.
        await database.settled();
        return true;
      },
    },
    pulls,
  );
}
