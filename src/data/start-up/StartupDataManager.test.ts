import { clearQueryCache } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { StartupDataManager } from './StartupDataManager';
import { useStartupDataStore } from './useStartupDataStore';

const standIn = withStandIn();
afterAll(clearQueryCache);

test('a reload waits for an answer that was asked for after the change, and one serves all who wait', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  standIn().fail({ on: 'GetStartupData', afterWork: true, delayMs: 300 });
  const first = StartupDataManager.reloadStartupData();
  await delay(150);
  const readAt = Date.now();
  await fetch(`${standIn().url}/readings`, {
    method: 'POST',
    body: JSON.stringify({ time: readAt, value: 57 }),
  });
  const newest = () => useStartupDataStore.getState().sensorStatus?.mostRecentValue;
  const later = [1, 2].map(() => StartupDataManager.reloadStartupData());
  await first;
  expect(newest()).toBeLessThan(readAt);
  await Promise.all(later);
  expect(newest()).toBe(readAt);
  expect(standIn().requests.filter(({ name }) => name === 'GetStartupData')).toHaveLength(2);
});
