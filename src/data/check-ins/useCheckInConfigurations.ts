import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { ProgramType } from '@/data/gql/enums';
import { programTypeToApiGoal } from '@/data/programs/programTypes';
import { tracer } from '@/lib/instrumentation/tracer';

import { SUPPORTED_CHECK_IN_TYPES } from './checkInKinds';
import { getDefaultCheckInConfigurationQuery } from './getDefaultCheckInConfigurationQuery';
import { GetAllDefaultCheckInConfigurations } from './graphql/GetAllDefaultCheckInConfigurations';
import { GetUserCheckInConfiguration } from './graphql/GetUserCheckInConfiguration';

const LIFE = { staleTime: 5 * 60_000, gcTime: 10 * 60_000 };
const input = { supportedTypes: SUPPORTED_CHECK_IN_TYPES };

const getUserCheckInConfigurationQuery = tracer.wrap('getUserCheckInConfigurationQuery', async () => {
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

/** The check-ins that the member has. */
export const useGetUserCheckInConfiguration = () =>
  useQuery({ queryKey: ['userCheckInConfiguration'], queryFn: getUserCheckInConfigurationQuery, ...LIFE });

/** All check-ins that a member can have. */
export const useGetAllDefaultCheckInConfigurations = () =>
  useQuery({
    queryKey: ['allDefaultCheckInConfigurations'],
    queryFn: getAllDefaultCheckInConfigurationsQuery,
    ...LIFE,
  });

/** Those that a program recommends. */
export const useGetDefaultCheckInConfiguration = (programType?: ProgramType) =>
  useQuery({
    queryKey: ['defaultCheckInConfiguration', programType],
    queryFn: () => {
      const goal = programType && programTypeToApiGoal(programType);
      return getDefaultCheckInConfigurationQuery({ goal, ...input });
    },
    ...LIFE,
  });
