import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { clearQueryCache, queryClient } from '@/data/backend/queryClient';
import { useSession } from '@/data/session/useSession';
import { doLogin } from '@/data/start-up/doLogin';
import { StartupDataManager } from '@/data/start-up/StartupDataManager';
import { useStartupDataStore } from '@/data/start-up/useStartupDataStore';
import { useStartupFetchStatus } from '@/data/start-up/useStartupFetchStatus';
import { MeProvider } from '@/data/user/MeProvider';
import { useMe } from '@/data/user/useMe';
import { Storage } from '@/lib/auth/Storage';
import { resetMemberData } from '@/lib/memberData';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { MemberGlucoseStatusProvider } from './MemberGlucoseStatusProvider';
import { useMemberGlucoseStatus, useMemberGlucoseStatusValues } from './useMemberGlucoseStatus';
import { useSensorStatus } from './useSensorStatus';

const standIn = withStandIn();
/**
 * A running total, so tests note it beforehand and compare the difference.
 */
const asked = () => standIn().requests.filter(({ name }) => name === 'GetStartupData').length;

const signIn = (name: string) => act(() => doLogin(`${name}@example.com`, 'sample-password'));
const signOut = () =>
  act(async () => {
    // The session and the caches go first, so the member data is reset when nobody is signed in
    // any more.
    await Promise.all([Storage.forget(), clearQueryCache(), useSession.getState().deleteSession()]);
    await resetMemberData();
  });

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <MeProvider>
      <MemberGlucoseStatusProvider>{children}</MemberGlucoseStatusProvider>
    </MeProvider>
  </QueryClientProvider>
);

/**
 * The changing prop gives every rerender something new to draw, while the text depends on the
 * hooks alone.
 */
function Page({ times }: { times: number }) {
  const { me } = useMe();
  const { hadGlucose } = useMemberGlucoseStatusValues();
  const { hasError, isFetching } = useStartupFetchStatus();
  const status = useSensorStatus();
  const state = isFetching
    ? 'Loading'
    : hasError
      ? 'Failed'
      : `${me?.firstName} ${status?.vendor} ${hadGlucose}`;
  return <Text accessibilityLabel={String(times)}>{state}</Text>;
}

afterEach(signOut);

test('a member without a sensor is asked about once, however often a screen reads it', async () => {
  const before = asked();
  await signIn('ben');
  const page = render(<Page times={0} />, { wrapper });
  await screen.findByText('Ben undefined false');
  await waitFor(() => expect(asked()).toBe(before + 1));
  for (let times = 1; times <= 20; times++) page.rerender(<Page times={times} />);
  // Leaves time for a surplus request to show up, which an immediate count would miss.
  await act(() => delay(300));
  expect(asked()).toBe(before + 1);
});

test('the answer for a member who has signed out never reaches the next one', async () => {
  // Holds the first member's answer for a second, long enough to sign out and let another member
  // in before it arrives.
  standIn().fail({ on: 'GetStartupData', delayMs: 1000, afterWork: true });
  await signIn('ann');
  render(<Page times={0} />, { wrapper });
  await screen.findByText('Loading');
  await signOut();
  await signIn('ben');
  await screen.findByText('Ben undefined false');
  // Longer than the delay of 1000 ms, so the late answer has had its chance to overwrite the page.
  await act(() => delay(1500));
  expect(screen.getByText('Ben undefined false')).toBeTruthy();
});

test("the kept status of one member never shows for the next, whose own doesn't come", async () => {
  await signIn('ann');
  const page = render(<Page times={0} />, { wrapper });
  await screen.findByText('Ann dexcom true');
  page.unmount();
  await signOut();
  const before = asked();
  // Keeps the second member's own answer away for 500 ms, so that anything shown meanwhile could
  // only be a kept status.
  standIn().fail({ on: 'GetStartupData', delayMs: 500, afterWork: true });
  await signIn('ben');
  render(<Page times={0} />, { wrapper });
  // Waits until the new load is under way before asking for the kept sensor.
  await waitFor(() => expect(asked()).toBe(before + 1));
  StartupDataManager.showKeptSensor();
  // An answeredAt of 0 confirms that the second member's answer is still out, so the null isn't
  // simply that answer.
  expect(useStartupDataStore.getState()).toMatchObject({ answeredAt: 0, sensorStatus: null });
});

test('a load that is refused is tried six times, and the next reading starts another', async () => {
  const before = asked();
  // Exactly as many refusals as there are tries, so the seventh request gets a real answer.
  standIn().fail({ on: 'GetStartupData', code: 'NOT_FOUND', times: 6 });
  await signIn('ann');
  const page = renderHook(() => useSensorStatus(), { wrapper });
  await waitFor(() => expect(useStartupDataStore.getState().fetchStatus.hasError).toBe(true), {
    timeout: 15_000,
  });
  expect(asked()).toBe(before + 6);
  // Nothing but a new render happens here: reading the status after a failed load is enough to
  // start another.
  page.rerender({});
  await waitFor(() => expect(page.result.current?.vendor).toBe('dexcom'));
});

// Both sides of the limit, counted in whole minutes as in useSensorEnabled: 7259 s is 120 minutes
// and still active, 7260 s is 121 and no longer is. The first case has one second to spare for the
// test itself to run.
test.each([
  [120 * 60 + 59, true],
  [121 * 60, false],
])('a last reading of %s s ago counts as active: %s', async (seconds, isActive) => {
  await signIn('ann');
  const unknown = { vendor: null, lastKnownData: null, lastScrapeAttempt: null, nextScheduledScrape: null };
  const mostRecentValue = Date.now() - seconds * 1000;
  useStartupDataStore.setState({
    sensorStatus: { ...unknown, active: true, isConnected: true, mostRecentValue },
  });
  // The first entry shows that the member has loaded. The second depends on activity alone, since
  // a past reading makes hadGlucose true in both cases, and the third turns that answer round. The
  // last asks about no fact at all, and "some" of nothing is false.
  const { result } = renderHook(
    () => [
      useMe().me !== null,
      useMemberGlucoseStatus({ hasActiveGlucose: true, hadGlucose: true }),
      useMemberGlucoseStatus({ hasActiveGlucose: true, include: false }),
      useMemberGlucoseStatus({ mode: 'some' }),
    ],
    { wrapper },
  );
  await waitFor(() => expect(result.current).toEqual([true, isActive, !isActive, false]));
});
