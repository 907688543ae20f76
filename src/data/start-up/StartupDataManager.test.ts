import { clearQueryCache } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { delay } from '@/lib/promiseHelper';
import { watchNetworkState } from '@/platform/network';
import { withStandIn } from '@test/withStandIn';

import { StartupDataManager } from './StartupDataManager';
import { useStartupDataStore } from './useStartupDataStore';

// Runs the request once, so a failure reaches the manager without this helper's retries.
jest.mock('@/lib/network/attemptRequestWithRetries', () => ({
  attemptRequestWithRetries: (request: () => unknown) => request(),
}));
// The recorded calls let a test take the listener and play the network itself.
jest.mock('@/platform/network', () => ({ watchNetworkState: jest.fn(() => () => {}) }));

const standIn = withStandIn();
afterAll(clearQueryCache);

test('a reload waits for an answer that was asked for after the change, and one serves all who wait', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  standIn().fail({ on: 'GetStartupData', afterWork: true, delayMs: 300 });
  const first = StartupDataManager.reloadStartupData();
  // Still within the 300 ms delay: the first load is running, and its answer was worked out before
  // the reading below exists.
  await delay(150);
  const readAt = Date.now();
  await fetch(`${standIn().url}/readings`, {
    method: 'POST',
    body: JSON.stringify({ time: readAt, value: 57 }),
  });
  // Compared with readAt, so this is the time of the newest reading and not its value of 57.
  const newest = () => useStartupDataStore.getState().sensorStatus?.mostRecentValue;
  const later = [1, 2].map(() => StartupDataManager.reloadStartupData());
  await first;
  expect(newest()).toBeLessThan(readAt);
  await Promise.all(later);
  expect(newest()).toBe(readAt);
  expect(standIn().requests.filter(({ name }) => name === 'GetStartupData')).toHaveLength(2);
});

test('a start without a line shows the sensor as it was, and asks again once the line is back', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  await StartupDataManager.reloadStartupData();
  const { sensorStatus } = useStartupDataStore.getState();
  // Puts answeredAt back to 0, without which showKeptSensor would leave the store alone.
  useStartupDataStore.setState(useStartupDataStore.getInitialState());
  standIn().fail({ on: 'GetStartupData', offline: true, times: 2 }); // a question without an answer is asked twice
  StartupDataManager.showKeptSensor();
  await StartupDataManager.reloadStartupData();
  const known = useStartupDataStore.getState();
  expect(known).toMatchObject({ sensorStatus, answeredAt: 0, fetchStatus: { hasError: true } });
  expect(sensorStatus?.vendor).toBe('dexcom');

  const tell = jest.mocked(watchNetworkState).mock.calls[0]?.[0];
  for (const isConnected of [false, true]) tell?.({ isConnected, isInternetReachable: isConnected });
  await delay(500);
  expect(useStartupDataStore.getState().answeredAt).toBeGreaterThan(0);
});
