import { ApolloProvider } from '@apollo/client/react';
import { useIsRestoring } from '@tanstack/react-query';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { type ReactNode, useEffect, useState } from 'react';

import { StartupDataManager } from '@/data/start-up/StartupDataManager';

import { cacheClient } from './cacheClient';
import { prepareGraphQLClient } from './prepareGraphQLClient';
import { persistOptions, queryClient } from './queryClient';

/** A first screen that knew nothing would flash, and code beside the screens would ask again for what is stored. */
function OnceRestored({ children }: { children: ReactNode }) {
  const isRestoring = useIsRestoring();
  const [isReady, setIsReady] = useState(false);
  useEffect(() => void prepareGraphQLClient().then(() => setIsReady(true)), []);
  return isReady && !isRestoring ? children : null;
}

/** Gives the screens both caches of the backend's answers, as they were when the app last ran. */
export const GraphQLProvider = ({ children }: { children: ReactNode }) => (
  <PersistQueryClientProvider
    client={queryClient}
    onSuccess={StartupDataManager.showKeptSensor}
    persistOptions={persistOptions}>
    <ApolloProvider client={cacheClient}>
      <OnceRestored>{children}</OnceRestored>
    </ApolloProvider>
  </PersistQueryClientProvider>
);
