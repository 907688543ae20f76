import { useMutation, useQuery } from '@tanstack/react-query';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import type { GetUserSleepSourcePrioritiesQuery } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';

import { GetUserSleepSourcePriorities } from './graphql/GetUserSleepSourcePriorities';
import { SetUserSleepSourcePreferences } from './graphql/SetUserSleepSourcePreferences';

export type SleepSource = GetUserSleepSourcePrioritiesQuery['getUserSleepSourcePriorities'][number];

const KEY = ['userSleepSourcePriorities'];
/** Android's health store does not name the apps that record sleep, so the backend goes by those it has heard of. */
const SOURCES_OF_PHONE: string[] = [];

async function readSources() {
  const platform = DevicePlatform.isAndroid ? 'android' : 'ios';
  const input = { bundleIds: SOURCES_OF_PHONE, platform };
  const answer = await graphqlRequestClient.request(GetUserSleepSourcePriorities, { input });
  return answer.getUserSleepSourcePriorities;
}

const orderOf = (sources: readonly SleepSource[]) => sources.map(({ bundleId }) => bundleId);

/** Where the member's nights come from, the most trusted one first. */
export const useUserSleepSourcePriorities = () =>
  useQuery({
    queryKey: KEY,
    queryFn: readSources,
    staleTime: 0,
  });

/** Saves a new order of the sources. It shows at once, and goes again when the backend refuses it. */
export const useUpdateUserSleepPrioritiesMutation = () =>
  useMutation({
    mutationFn: (sources: SleepSource[]) =>
      writeOrFind(
        () =>
          graphqlRequestClient.request(SetUserSleepSourcePreferences, {
            input: { bundleIds: orderOf(sources) },
          }),
        async () => orderOf(await readSources()).join() === orderOf(sources).join(),
      ),
    // Of two quick changes the last one counts, also on the backend.
    scope: { id: 'sleepSources' },
    onMutate: async (sources) => {
      await queryClient.cancelQueries({ queryKey: KEY });
      queryClient.setQueryData(KEY, sources);
    },
    onError: ({ message }) => logger.error('[sleepSources] Could not save the order', { message }),
    onSettled: () => queryClient.invalidateQueries({ queryKey: KEY }),
  });
