import '@test/signedOutPhone';
import { ApolloProvider } from '@apollo/client/react';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';
import { MemberGlucoseStatusProvider } from '@/data/sensors/MemberGlucoseStatusProvider';
import { forgetMember } from '@/data/session/forgetMember';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import { setRemoteValue } from '@/data/user/setRemoteValue';
import { useMe } from '@/data/user/useMe';
import { useUserValue } from '@/data/user/useUserValue';
import { useFeatureFlags } from '@/lib/feature-flags/FeatureFlagsContext';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { posthog } from '@/lib/posthog/posthog';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { PostHogAnalytics } from './PostHogAnalytics';

// Tests cannot load code later on.
jest.mock('@/lib/posthog/loadPosthogClient', () => ({
  // Jest lifts this mock above the imports, so the real module is required inside the function
  // instead of being imported at the top.
  loadPosthogClient: async () => jest.requireActual('@/lib/posthog/PosthogClient').PosthogClient,
}));

interface Event {
  event: string;
  distinct_id: string;
  properties: Record<string, unknown>;
}
const standIn = withStandIn();
/**
 * One request carries a batch of several events, so the batches are flattened into one list in the
 * order of sending.
 */
const events = () =>
  standIn()
    .requests.filter(({ name }) => name === 'POST /analytics/batch/')
    .flatMap(({ variables }) => (variables as { batch: Event[] }).batch);

const Analytics = () => <PostHogAnalytics isNavigationReady />;

/**
 * The analytics component and the tested hook sit under the same providers, so a preference set
 * through the hook reaches the component.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={cacheClient}>
    <QueryClientProvider client={queryClient}>
      <FeatureFlagsContextProvider>
        <MeProvider>
          <MemberGlucoseStatusProvider>
            <Analytics />
            {children}
          </MemberGlucoseStatusProvider>
        </MeProvider>
      </FeatureFlagsContextProvider>
    </QueryClientProvider>
  </ApolloProvider>
);

test('nothing is sent until the member allows it, and then under their own id', async () => {
  await doLogin('ann@example.com', 'sample-password');
  // The refusal is stored before anything is rendered, so the component meets it together with the
  // member.
  await setRemoteValue('analytics_preference', { allowAnalytics: false });
  const { result } = renderHook(
    () => ({
      me: useMe().me,
      flags: useFeatureFlags(),
      setPreference: useUserValue('analytics_preference', {})[1],
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.me).not.toBeNull());
  posthog.capture('Dropped');
  // That nothing is sent cannot be waited for, so the test gives a wrong request half a second to
  // show up.
  await act(() => delay(500));
  // Requests for flags count as well: without consent the client must not even be loaded.
  expect(standIn().requests.filter(({ name }) => /analytics|flags/.test(name))).toEqual([]);

  act(() => result.current.setPreference({ allowAnalytics: true }));
  await waitFor(() => expect(result.current.flags.mobile_hide_gift_cards_20260317).toBe(false));
  posthog.capture('Kept');
  await waitFor(() => expect(events().map(({ event }) => event)).toContain('Kept'), { timeout: 15_000 });
  const names = events().map(({ event }) => event);
  // Consent given later must not bring back what was captured during the refusal.
  expect(names).not.toContain('Dropped');
  expect(names).toContain('Capture User Creation Date');
  // The id has to be the member's analyticsId, which shows that identify came before this event.
  expect(events().find(({ event }) => event === 'Kept')?.distinct_id).toBe(result.current.me?.analyticsId);
  const sensor = events().find(({ event }) => event === 'Capture sensor configuration');
  expect(sensor?.properties.$set).toEqual({ sensorModel: 'g7', sensorManufacturer: 'dexcom' });
});

test('who has switched analytics off is not followed before that is known, on a phone that has sent others', async () => {
  await doLogin('ben@example.com', 'sample-password');
  await setRemoteValue('analytics_preference', { allowAnalytics: false });
  // Leaves the phone signed out. Analytics may then start without a member, as there is nobody
  // whose preference has to be awaited.
  await forgetMember({ keepsUnsent: false, onError: jest.fn() });
  const { result } = renderHook(() => useMe().me, { wrapper });
  const names = () => events().map(({ event }) => event);
  posthog.capture('Visit');
  // Once this event has arrived, a client exists and is sending, which is the state that the rest
  // of the test depends on.
  await waitFor(() => expect(names()).toContain('Visit'), { timeout: 15_000 });

  // The delay stretches the time between the sign-in and the arrival of the member with their
  // preference. 'Early' is captured before the test waits for that member, 'Late' after.
  standIn().fail({ on: 'GetMe', delayMs: 1000 });
  await act(() => doLogin('ben@example.com', 'sample-password'));
  posthog.capture('Early');
  await waitFor(() => expect(result.current).not.toBeNull());
  posthog.capture('Late');
  // Pushes out whatever the client still holds. Without it the events could be missing merely
  // because their batch was not due yet.
  await act(() => posthog.getClient()?.flush());
  // The test never captures 'User Login' itself, so an event sent by the sign-in would be caught
  // here, too.
  expect(names().filter((name) => ['User Login', 'Early', 'Late'].includes(name))).toEqual([]);
});
