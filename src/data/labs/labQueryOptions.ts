import { queryOptions } from '@tanstack/react-query';

import { logger } from '@/lib/instrumentation/logger';

export const LAB_QUERY_TIMES = {
  staleTime: 5 * 60_000,
  gcTime: 10 * 60_000,
  retry: 3,
  retryDelay: (attempt: number) => Math.min(1000 * 2 ** attempt, 30_000),
};

interface Naming {
  hook: string;
  /** What could not be fetched, for the log. */
  what: string;
  context?: Record<string, unknown>;
}

/** What every query of lab work has in common: how long it stays fresh, how it tries again, what it logs. */
export const labQueryOptions = <Data>(
  queryKey: readonly unknown[],
  fetch: () => Promise<Data>,
  { hook, what, context }: Naming,
) =>
  queryOptions({
    ...LAB_QUERY_TIMES,
    queryKey,
    queryFn: async () => {
      try {
        return await fetch();
      } catch (error) {
        logger.error(`[${hook}] Failed to fetch ${what}`, { ...context, error });
        throw error;
      }
    },
  });
