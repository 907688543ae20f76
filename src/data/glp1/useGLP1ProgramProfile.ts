import { useMutation, useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import type { SetGlp1ProgramProfileInput } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetGLP1ProgramProfile } from './graphql/GetGLP1ProgramProfile';
import { SetGLP1ProgramProfile } from './graphql/SetGLP1ProgramProfile';

const GLP1_PROGRAM_PROFILE_QUERY_KEY = ['glp1ProgramProfile'];
const STALE_AFTER_MS = 5 * 60_000;

const getGLP1ProgramProfileQuery = tracer.wrap(
  'getGLP1ProgramProfileQuery',
  async () => (await graphqlRequestClient.request(GetGLP1ProgramProfile)).glp1ProgramProfile ?? null,
);
const setGLP1ProgramProfileMutation = tracer.wrap(
  'setGLP1ProgramProfileMutation',
  async (input: SetGlp1ProgramProfileInput) => {
    const { setGLP1ProgramProfile } = await graphqlRequestClient.request(SetGLP1ProgramProfile, { input });
    if (!setGLP1ProgramProfile) throw new Error('The backend did not store the profile.');
    return setGLP1ProgramProfile;
  },
);

/** What the member has told of her treatment. */
export const useGLP1ProgramProfile = () =>
  useQuery({
    queryKey: GLP1_PROGRAM_PROFILE_QUERY_KEY,
    queryFn: getGLP1ProgramProfileQuery,
    staleTime: STALE_AFTER_MS,
  });

export const useSetGLP1ProgramProfileMutation = () =>
  useMutation({
    mutationFn: setGLP1ProgramProfileMutation,
    onSuccess: () => queryClient.invalidateQueries({ queryKey: GLP1_PROGRAM_PROFILE_QUERY_KEY }),
    onError: () => logger.error('[useSetGLP1ProgramProfileMutation] Failed to save the profile'),
  });
