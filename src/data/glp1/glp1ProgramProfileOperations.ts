/*
 * Loads and stores the member's GLP-1 program profile over GraphQL, with both calls wrapped by the
 * tracer. Each converts the reply with toGLP1ProgramProfile and throws when the reply holds no
 * profile, so a caller gets a profile or an error.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { type GLP1ProgramProfile, toGLP1ProgramProfile, toProfileInput } from './GLP1ProgramProfile';
import { GetGLP1ProgramProfile } from './graphql/GetGLP1ProgramProfile';
import { SetGLP1ProgramProfile } from './graphql/SetGLP1ProgramProfile';

export const getGLP1ProgramProfileQuery = tracer.wrap('getGLP1ProgramProfileQuery', async () => {
  const { glp1ProgramProfile } = await graphqlRequestClient.request(GetGLP1ProgramProfile);
  if (!glp1ProgramProfile) throw new Error('The backend has no profile.');
  return toGLP1ProgramProfile(glp1ProgramProfile);
});

export const setGLP1ProgramProfileMutation = tracer.wrap(
  'setGLP1ProgramProfileMutation',
  async (changes: Partial<GLP1ProgramProfile>) => {
    // Only the changes go out. What comes back is built from the backend's reply, not merged here
    // from the changes.
    const input = toProfileInput(changes);
    const { setGLP1ProgramProfile } = await graphqlRequestClient.request(SetGLP1ProgramProfile, { input });
    if (!setGLP1ProgramProfile) throw new Error('The backend did not store the profile.');
    return toGLP1ProgramProfile(setGLP1ProgramProfile);
  },
);
