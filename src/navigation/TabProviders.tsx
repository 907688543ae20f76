import type { ReactNode } from 'react';

import { FloatingActionButtonProvider } from '@/components/assistant/FloatingActionButtonProvider';
import { FloatingTabBarProvider } from '@/navigation/core/floatingTabBar';

/** What the screens of all tabs can use, outermost first. */
export const TabProviders = ({ children }: { children: ReactNode }) => (
  <FloatingTabBarProvider>
    <FloatingActionButtonProvider>{children}</FloatingActionButtonProvider>
  </FloatingTabBarProvider>
);
