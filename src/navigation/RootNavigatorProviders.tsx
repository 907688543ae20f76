import type { ReactNode } from 'react';

import { NotificationsManager } from '@/components/notifications/NotificationsManager';
import { ShowingFullScreenModalProvider } from '@/navigation/core/showingFullScreenModal';

/** What every screen can use, outermost first. */
export const RootNavigatorProviders = ({ children }: { children: ReactNode }) => (
  <ShowingFullScreenModalProvider>
    <NotificationsManager>{children}</NotificationsManager>
  </ShowingFullScreenModalProvider>
);
