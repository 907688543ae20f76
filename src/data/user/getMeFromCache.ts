import { queryClient } from '@/data/backend/queryClient';
import { useSession } from '@/data/session/useSession';

import { getMe, type Me, ME_QUERY_KEY } from './getMe';

/** The signed-in member for code outside screens: the cached one at once, else as soon as the backend has answered. */
export async function getMeFromCache(): Promise<{ me: Me | null }> {
  if (!useSession.getState().loggedIn) return { me: null };
  return queryClient.ensureQueryData({ queryKey: ME_QUERY_KEY, queryFn: getMe });
}
