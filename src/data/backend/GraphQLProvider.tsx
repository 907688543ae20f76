import { ApolloProvider } from '@apollo/client/react';
import { useIsRestoring } from '@tanstack/react-query';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { type ReactNode, useEffect, useState } from 'react';

import { cacheClient } from './cacheClient';
import { prepareGraphQLClient } from './prepareGraphQLClient';
import { persistOptions, queryClient } from './queryClient';

/** A first screen that knew nothing would flash, and code beside the screens would ask again for what is stored. */
const OnceRestored = ({ children }: { children: ReactNode }) => (useIsRestoring() ? null : children);

/** Gives the screens both caches of the backend's answers, as they were when the app last ran. */
export function GraphQLProvider({ children }: { children: ReactNode }) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => void prepareGraphQLClient().then(() => setIsReady(true)), []);

  if (!isReady) return null;
  return (
    <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
      <ApolloProvider client={cacheClient}>
        <OnceRestored>{children}</OnceRestored>
      </ApolloProvider>
    </PersistQueryClientProvider>
  );
}
