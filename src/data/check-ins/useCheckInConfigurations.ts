import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import type { ProgramType } from '@/data/gql/enums';
import { programTypeToApiGoal } from '@/data/programs/programTypes';
import { tracer } from '@/lib/instrumentation/tracer';

import { checkInKeys } from './checkInKeys';
import { SUPPORTED_CHECK_IN_TYPES } from './checkInKinds';
import { getDefaultCheckInConfigurationQuery } from './getDefaultCheckInConfigurationQuery';
import { GetAllDefaultCheckInConfigurations } from './graphql/GetAllDefaultCheckInConfigurations';
import { GetUserCheckInConfiguration } from './graphql/GetUserCheckInConfiguration';

const LIFE = { staleTime: 5 * 60_000, gcTime: 10 * 60_000 };
const input = { supportedTypes: SUPPORTED_CHECK_IN_TYPES };

/** The member's check-ins as the backend has them now, for a write that rests on them. */
export const getUserCheckInConfigurationQuery = tracer.wrap('getUserCheckInConfigurationQuery', async () => {
  const answer = await graphqlRequestClient.request(GetUserCheckInConfiguration, { input });
  return answer.getUserCheckInConfiguration;
});

const getAllDefaultCheckInConfigurationsQuery = tracer.wrap(
  'getAllDefaultCheckInConfigurationsQuery',
  async () => {
    const answer = await graphqlRequestClient.request(GetAllDefaultCheckInConfigurations, { input });
    return answer.getAllDefaultCheckInConfigurations;
  },
);

const OF_MEMBER = {
  queryKey: checkInKeys.configuration,
  queryFn: getUserCheckInConfigurationQuery,
  ...LIFE,
};

/** The check-ins that the member has. */
export const useGetUserCheckInConfiguration = () => useQuery(OF_MEMBER);

/** For what rests on them: it waits for them, and fails without them. */
export const fetchUserCheckInConfiguration = () => queryClient.fetchQuery(OF_MEMBER);

/** All check-ins that a member can have. */
export const useGetAllDefaultCheckInConfigurations = () =>
  useQuery({
    queryKey: checkInKeys.allDefaults,
    queryFn: getAllDefaultCheckInConfigurationsQuery,
    ...LIFE,
  });

/** Those that a program recommends. */
export const useGetDefaultCheckInConfiguration = (programType?: ProgramType) =>
  useQuery({
    queryKey: [...checkInKeys.defaults, programType],
    queryFn: () => {
      const goal = programType && programTypeToApiGoal(programType);
      return getDefaultCheckInConfigurationQuery({ goal, ...input });
    },
    ...LIFE,
  });
