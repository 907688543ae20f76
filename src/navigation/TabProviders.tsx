/*
 * Wraps the tabs in the contexts they share and mounts the health and sensor components beside
 * them. The order of nesting decides who can read what: the glucose provider encloses everything,
 * the tab bar's height reaches the floating button's provider and the children.
 */
import type { ReactNode } from 'react';

import { FloatingActionButtonProvider } from '@/components/assistant/FloatingActionButtonProvider';
import { HealthPermissionsModal } from '@/components/health/HealthPermissionsModal';
import { AutoRefreshHealthDataManager } from '@/components/sensors/AutoRefreshHealthDataManager';
import { CgmSubscriptionRenewalModal } from '@/components/sensors/CgmSubscriptionRenewalModal';
import { OnboardingJunctionLibreViewModal } from '@/components/sensors/OnboardingJunctionLibreViewModal';
import { SensorGlucoseManagerProvider } from '@/data/sensors/SensorGlucoseManagerProvider';
import { useCheckLibreConnection } from '@/data/sensors/useCheckLibreConnection';
import { FloatingTabBarProvider } from '@/navigation/core/floatingTabBar';

/** What the screens of all tabs can use, outermost first. */
export function TabProviders({ children }: { children: ReactNode }) {
  // Runs above SensorGlucoseManagerProvider, so it cannot read the context which that provider
  // gives.
  useCheckLibreConnection();
  // The children read a covered height of 88, 26 below the bar plus its 62. The siblings before
  // FloatingTabBarProvider lie outside it and do not get that value.
  return (
    <SensorGlucoseManagerProvider>
      <AutoRefreshHealthDataManager />
      <HealthPermissionsModal />
      <OnboardingJunctionLibreViewModal />
      <CgmSubscriptionRenewalModal />
      <FloatingTabBarProvider>
        <FloatingActionButtonProvider>{children}</FloatingActionButtonProvider>
      </FloatingTabBarProvider>
    </SensorGlucoseManagerProvider>
  );
}
