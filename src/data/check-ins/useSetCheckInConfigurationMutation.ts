import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { isAsSent } from '@/data/foodItems/isAsSent';
import type { SetCheckInConfigurationInput } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import { inTurn } from '@/lib/inTurn';

import type { DefaultCheckInConfiguration, UserCheckInConfiguration } from './CheckInConfigEntry';
import { checkInKeys } from './checkInKeys';
import { SetCheckInConfiguration } from './graphql/SetCheckInConfiguration';
import { refetchCheckInConfigurationData, refetchCheckInsData } from './refetchCheckInsData';
import { getUserCheckInConfigurationQuery } from './useCheckInConfigurations';

type Configurations = readonly UserCheckInConfiguration[];

const setCheckInConfigurationMutation = tracer.wrap(
  'setCheckInConfigurationMutation',
  async (input: SetCheckInConfigurationInput[]) => {
    const { setCheckInConfiguration } = await graphqlRequestClient.request(SetCheckInConfiguration, {
      input,
    });
    if (!setCheckInConfiguration) throw new Error('Failed to set check-in configuration');
  },
);

const isConfigured = (present: Configurations, input: readonly SetCheckInConfigurationInput[]): boolean =>
  present.length === input.length &&
  input.every(({ checkInId, scheduleUpdates: schedules }) => {
    const own = present.find(({ checkIn }) => checkIn.id === checkInId);
    return own !== undefined && isAsSent(own, { schedules });
  });

/** Where the phone knows check-ins from that the member has not had. */
const OFFERS = [checkInKeys.allDefaults, checkInKeys.defaults, checkInKeys.defaultsPreview];

/** What was saved is what the member has, also when it cannot be loaded anew. */
function rememberConfiguration(
  present: Configurations,
  input: readonly SetCheckInConfigurationInput[],
): void {
  const offered = OFFERS.flatMap((queryKey) =>
    queryClient
      .getQueriesData<DefaultCheckInConfiguration[]>({ queryKey })
      .flatMap(([, configurations]) => configurations ?? []),
  );
  queryClient.setQueryData<Configurations>(
    checkInKeys.configuration,
    input.flatMap(({ checkInId, scheduleUpdates }) => {
      const known = [...present, ...offered].find(({ checkIn }) => checkIn.id === checkInId);
      const schedules = scheduleUpdates.map((schedule) => ({
        ...schedule,
        dayOfWeek: schedule.dayOfWeek ?? null,
      }));
      return known ? { id: checkInId, ...known, schedules } : [];
    }),
  );
}

/**
 * The backend takes the whole list, and switches off whatever is not in it. So `plan` makes it from what the member has
 * at that moment, which can be more than the phone has heard of.
 */
async function changeCheckIns(plan: (present: Configurations) => SetCheckInConfigurationInput[]) {
  const present = await getUserCheckInConfigurationQuery();
  const input = plan(present);
  const facts = { inputCount: input.length, checkInIds: input.map(({ checkInId }) => checkInId) };
  try {
    await writeOrFind(
      () => setCheckInConfigurationMutation(input),
      async () => isConfigured(await getUserCheckInConfigurationQuery(), input),
    );
  } catch (error) {
    logger.error('Check Ins - Configuration update failed', { error: String(error), ...facts });
    throw error;
  }
  rememberConfiguration(present, input);
  logger.info('Check Ins - Configuration successfully updated', facts);
}

/** Changes which check-ins the member has, and when. */
export const useSetCheckInConfigurationMutation = () =>
  useMutation({
    mutationFn: (plan: Parameters<typeof changeCheckIns>[0]) =>
      inTurn('check-in configuration', () => changeCheckIns(plan)),
    // One that failed may have arrived all the same.
    onSettled() {
      refetchCheckInConfigurationData();
      refetchCheckInsData();
    },
  });
