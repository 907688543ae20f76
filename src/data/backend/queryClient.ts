import { QueryClient } from '@tanstack/react-query';
import type { PersistQueryClientOptions } from '@tanstack/react-query-persist-client';

import { clientPersister } from './clientPersister';
import { whileJustAnswered } from './justAnswered';
import { loadAgainAfterEarlyChange } from './loadAgainAfterEarlyChange';

const FAILURE_STAYS_MS = 3000;

/** What the app knows of the backend, by key. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // Without a network a request fails and says so, where it would otherwise wait in silence.
    queries: {
      networkMode: 'always',
      refetchOnReconnect: true,
      refetchOnWindowFocus: false,
      staleTime: whileJustAnswered,
      // What shows because a query has just failed may ask for the same. It would go with the new wait, and come again.
      retryOnMount: ({ state }) => Date.now() > state.errorUpdatedAt + FAILURE_STAYS_MS,
    },
    mutations: { networkMode: 'always' },
  },
});

loadAgainAfterEarlyChange(queryClient);

export const persistOptions: Omit<PersistQueryClientOptions, 'queryClient'> = {
  persister: clientPersister,
  maxAge: Infinity,
  dehydrateOptions: { shouldDehydrateQuery: () => true, shouldRedactErrors: () => false },
};

/** Forgets every answer, also those under way and those that the next start would bring back. */
export async function clearQueryCache(): Promise<void> {
  await queryClient.cancelQueries();
  queryClient.clear();
  await clientPersister.removeClient();
}
