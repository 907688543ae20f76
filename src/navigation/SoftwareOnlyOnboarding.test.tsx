/*
 * Runs the onboarding steps inside real providers and a real navigation container, to see where a
 * member ends up when an answer is still under way as they move on. The start-up machine begins in
 * Complete, and Home sends it EDIT_DEMOGRAPHICS, which brings the steps up over MainTabs. The test
 * then presses its way through them by button name and reads the current route from navigationRef,
 * the ref that the container fills.
 */
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';
import { StartupMachine } from '@/data/start-up/StartupMachine';
import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { MeContext } from '@/data/user/useMe';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { delay } from '@/lib/promiseHelper';
import { noMember } from '@test/noMember';
import { pressBack } from '@test/pressBack';
import { withStandIn } from '@test/withStandIn';

import { createStack } from './core/createStack';
import { navigationRef } from './core/navigationRef';
import { SoftwareOnlyOnboarding } from './SoftwareOnlyOnboarding';
import { useOnboardingNavigationManager } from './useOnboardingNavigationManager';

const standIn = withStandIn();
const Stack = createStack();
/**
 * resolveState builds a snapshot directly in Complete, without running the machine through the
 * states before it.
 */
const finished = { snapshot: StartupMachine.resolveState({ value: 'Complete', context: {} }) };

const Empty = () => null;

/**
 * Takes the place of the tabs. The hook is called before the effect is declared, so effects of the
 * hook itself run before the event is sent.
 */
function Home() {
  const actor = StartupMachineContext.useActorRef();
  useOnboardingNavigationManager();
  useEffect(() => actor.send({ type: 'EDIT_DEMOGRAPHICS' }), [actor]);
  return null;
}

test('an answer that is saved late leaves the member at the step to which they have gone meanwhile', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  render(
    <StartupMachineContext.Provider options={finished}>
      <ApolloProvider client={cacheClient}>
        <QueryClientProvider client={queryClient}>
          <FeatureFlagsContextProvider>
            <MeContext value={noMember}>
              <NavigationContainer ref={navigationRef}>
                <Stack.Navigator>
                  <Stack.Screen component={Home} name="MainTabs" />
                  <Stack.Screen component={SoftwareOnlyOnboarding} name="SoftwareOnlyOnboarding" />
                  <Stack.Screen component={Empty} name="WebModal" />
                </Stack.Navigator>
              </NavigationContainer>
            </MeContext>
          </FeatureFlagsContextProvider>
        </QueryClientProvider>
      </ApolloProvider>
    </StartupMachineContext.Provider>,
  );
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  // A press on a disabled button does nothing, so the test waits until Next is enabled.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled());
  press('Next');
  await screen.findByText('What is your height?');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled());

  // Arranged after the first step has been passed, so that it meets the answer about height. Next
  // and Skip follow without an await between them, so Skip comes well within the 300 ms.
  standIn().fail({ on: 'importMetrics', delayMs: 300 });
  press('Next');
  press('Skip');
  // 900 ms outlasts the 300 ms delay by 600, which leaves time for a late move to show itself. act
  // lets React apply the updates that come meanwhile.
  await act(() => delay(900));
  expect(navigationRef.getCurrentRoute()?.name).toBe('SoftwareOnlyWeightCurrent');

  // The phone's way back closes a page over the step, and only then goes one step back.
  act(() => navigationRef.navigate('WebModal', {}));
  // The first press closes WebModal and leaves the weight step in front; the second goes from
  // weight to height.
  for (const step of ['SoftwareOnlyWeightCurrent', 'SoftwareOnlyHeight']) {
    act(pressBack);
    expect(navigationRef.getCurrentRoute()?.name).toBe(step);
  }
});
