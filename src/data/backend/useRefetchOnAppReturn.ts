import type { UseQueryResult } from '@tanstack/react-query';

import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';

/** Reads an answer anew at each return to the app: once, however many views show it. */
export function useRefetchOnAppReturn(refetch: UseQueryResult['refetch'], isWanted = true): void {
  useDoOnAppForegrounded(() => {
    // By default each call would break off the one before and ask the backend again.
    if (isWanted) void refetch({ cancelRefetch: false });
  });
}
