import './setUpApp';
import { KeyboardProvider } from 'react-native-keyboard-controller';

import { ModalQueueProvider } from '@/components/modal-queue/ModalQueueProvider';
import { GraphQLProvider } from '@/data/backend/GraphQLProvider';
import { MemberGlucoseStatusProvider } from '@/data/sensors/MemberGlucoseStatusProvider';
import { StartupMachineProvider } from '@/data/start-up/StartupMachineProvider';
import { MeProvider } from '@/data/user/MeProvider';
import { ThemeProvider } from '@/design-system/theme/ThemeProvider';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { RootNavigator } from '@/navigation/RootNavigator';

import { ErrorBoundary } from './ErrorBoundary';
import { ForegroundEntitlementRefresh } from './ForegroundEntitlementRefresh';
import { GalleryDoor } from './GalleryDoor';
import { SessionGate } from './SessionGate';
import { SessionManager } from './SessionManager';
import { SignOutGate } from './SignOutGate';
import { ThemeModeEnforcer } from './ThemeModeEnforcer';

/** The services of all screens, in the order in which they need one another. */
export const App = () => (
  <KeyboardProvider>
    <ThemeProvider>
      <StartupMachineProvider>
        <SessionGate>
          <ErrorBoundary>
            <GraphQLProvider>
              <SessionManager />
              <SignOutGate>
                <FeatureFlagsContextProvider>
                  <ThemeModeEnforcer />
                  <MeProvider>
                    <ModalQueueProvider>
                      <ForegroundEntitlementRefresh />
                      <MemberGlucoseStatusProvider>
                        <GalleryDoor>
                          <RootNavigator />
                        </GalleryDoor>
                      </MemberGlucoseStatusProvider>
                    </ModalQueueProvider>
                  </MeProvider>
                </FeatureFlagsContextProvider>
              </SignOutGate>
            </GraphQLProvider>
          </ErrorBoundary>
        </SessionGate>
      </StartupMachineProvider>
    </ThemeProvider>
  </KeyboardProvider>
);
