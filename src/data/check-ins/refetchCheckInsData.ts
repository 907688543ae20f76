import { queryClient } from '@/data/backend/queryClient';

function invalidate(...keys: string[]): void {
  for (const key of keys) {
    const queryKey = [key];
    // A first load that is under way may bring what was there before the change: it begins anew.
    void queryClient.cancelQueries({ queryKey, predicate: ({ state }) => state.data === undefined });
    void queryClient.invalidateQueries({ queryKey });
  }
}

/** Loads anew what screens show of the days' check-ins. */
export const refetchCheckInsData = (): void =>
  invalidate('checkIns', 'checkInResponses', 'checkInsCompletionData');

export const refetchCheckInsCompletionData = (): void => invalidate('checkInsCompletionData');

/** Loads anew which check-ins the member has chosen. */
export const refetchCheckInConfigurationData = (): void =>
  invalidate('userCheckInConfiguration', 'defaultCheckInConfiguration');
