import type { ReactNode } from 'react';

import { ShowingFullScreenModalProvider } from '@/navigation/core/showingFullScreenModal';

/** What every screen can use, outermost first. */
export const RootNavigatorProviders = ({ children }: { children: ReactNode }) => (
  <ShowingFullScreenModalProvider>{children}</ShowingFullScreenModalProvider>
);
