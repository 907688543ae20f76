import { queryClient } from '@/data/backend/queryClient';

import { checkInKeys } from './checkInKeys';

function invalidate(...keys: string[][]): void {
  for (const queryKey of keys) {
    // A first load that is under way may bring what was there before the change: it begins anew.
    void queryClient.cancelQueries({ queryKey, predicate: ({ state }) => state.data === undefined });
    void queryClient.invalidateQueries({ queryKey });
  }
}

/** Loads anew what screens show of the days' check-ins. */
export const refetchCheckInsData = (): void =>
  invalidate(checkInKeys.checkIns, checkInKeys.responses, checkInKeys.completion);

export const refetchCheckInsCompletionData = (): void => invalidate(checkInKeys.completion);

/** Loads anew which check-ins the member has chosen. */
export const refetchCheckInConfigurationData = (): void =>
  invalidate(checkInKeys.configuration, checkInKeys.defaults, checkInKeys.glp1SymptomContext);
