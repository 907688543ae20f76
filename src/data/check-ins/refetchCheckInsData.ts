import { queryClient } from '@/data/backend/queryClient';

const invalidate = (...keys: string[]) =>
  keys.forEach((key) => void queryClient.invalidateQueries({ queryKey: [key] }));

/** Loads anew what screens show of the days' check-ins. */
export const refetchCheckInsData = (): void =>
  invalidate('checkIns', 'checkInResponses', 'checkInsCompletionData');

export const refetchCheckInsCompletionData = (): void => invalidate('checkInsCompletionData');

/** Loads anew which check-ins the member has chosen. */
export const refetchCheckInConfigurationData = (): void =>
  invalidate('userCheckInConfiguration', 'defaultCheckInConfiguration');
