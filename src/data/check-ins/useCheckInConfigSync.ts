import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import type { SetCheckInConfigurationInput } from '@/data/gql/graphql';
import { failureText } from '@/data/sync/failureText';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import type { DefaultCheckInConfiguration, UserCheckInConfiguration } from './CheckInConfigEntry';
import { SetCheckInConfiguration } from './graphql/SetCheckInConfiguration';
import { refetchCheckInConfigurationData, refetchCheckInsData } from './refetchCheckInsData';
import { exportForAPI, markClean, useCheckInConfigStore } from './useCheckInConfigStore';

const setCheckInConfigurationMutation = tracer.wrap(
  'setCheckInConfigurationMutation',
  async (input: SetCheckInConfigurationInput[]) => {
    const { setCheckInConfiguration } = await graphqlRequestClient.request(SetCheckInConfiguration, {
      input,
    });
    if (!setCheckInConfiguration) throw new Error('Failed to set check-in configuration');
    return setCheckInConfiguration;
  },
);

/** Where the phone knows check-ins from that the member has not had. */
const OFFERS = [
  'allDefaultCheckInConfigurations',
  'defaultCheckInConfiguration',
  'defaultCheckInConfigurationPreview',
];

/**
 * What was saved is what the member has, also when it cannot be loaded anew: the next save sends the whole list again,
 * and would undo this one.
 */
function rememberConfiguration(input: readonly SetCheckInConfigurationInput[]): void {
  const offered = OFFERS.flatMap((key) =>
    queryClient
      .getQueriesData<DefaultCheckInConfiguration[]>({ queryKey: [key] })
      .flatMap(([, configurations]) => configurations ?? []),
  );
  queryClient.setQueryData<UserCheckInConfiguration[]>(
    ['userCheckInConfiguration'],
    (own) =>
      own &&
      input.flatMap(({ checkInId, scheduleUpdates }) => {
        const known = [...own, ...offered].find(({ checkIn }) => checkIn.id === checkInId);
        const schedules = scheduleUpdates.map((schedule) => ({
          ...schedule,
          dayOfWeek: schedule.dayOfWeek ?? null,
        }));
        return known ? { id: checkInId, ...known, schedules } : [];
      }),
  );
}

const factsOf = (input: readonly SetCheckInConfigurationInput[]) => ({
  inputCount: input.length,
  checkInIds: input.map(({ checkInId }) => checkInId),
});

/** Makes the given check-ins all that the member has. */
export const useSetCheckInConfigurationMutation = () =>
  useMutation({
    mutationFn: setCheckInConfigurationMutation,
    onSuccess: (_, input) => {
      rememberConfiguration(input);
      refetchCheckInConfigurationData();
      refetchCheckInsData();
      logger.info('Check Ins - Configuration successfully updated', factsOf(input));
    },
    onError: (error, input) =>
      logger.error('Check Ins - Configuration update failed', {
        error: failureText(error.message),
        ...factsOf(input),
      }),
  });

/** Saves what the member has changed in the store. What could not be saved, or was changed meanwhile, stays there. */
export function useCheckInConfigSync() {
  const { mutateAsync } = useSetCheckInConfigurationMutation();
  const isSaving = useCheckInConfigStore((state) => state.isSaving);
  const syncWithBackend = async (): Promise<boolean> => {
    const { getState, setState } = useCheckInConfigStore;
    const { configs } = getState();
    const input = exportForAPI();
    const { checkInIds, inputCount: configurationsCount } = factsOf(input);
    posthogCapture('Check In Config - Configurations Saved', { configurationsCount, checkInIds });
    setState({ isSaving: true });
    try {
      await mutateAsync(input);
    } catch {
      return false;
    } finally {
      setState({ isSaving: false });
    }
    if (getState().configs === configs) markClean();
    return true;
  };
  return { syncWithBackend, isSaving };
}
