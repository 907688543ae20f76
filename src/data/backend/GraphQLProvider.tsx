import { useIsRestoring } from '@tanstack/react-query';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import type { ReactNode } from 'react';

import { persistOptions, queryClient } from './queryClient';

/** A first screen that knew nothing would flash, and code beside the screens would ask again for what is stored. */
const OnceRestored = ({ children }: { children: ReactNode }) => (useIsRestoring() ? null : children);

export const GraphQLProvider = ({ children }: { children: ReactNode }) => (
  <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
    <OnceRestored>{children}</OnceRestored>
  </PersistQueryClientProvider>
);
