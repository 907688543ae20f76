/*
 * Signs a member in, pulls the same day several times around a refresh, and counts the recorded
 * requests for health metrics.
 */
import '@test/signedOutPhone';
import { maybeSyncGlucose } from '@/data/glucose/maybeSyncGlucose';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { withStandIn } from '@test/withStandIn';

import { refreshSensorData } from './refreshSensorData';

const standIn = withStandIn();

test('days to which a G7 has delivered late are asked for again, although they were pulled before', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const twoDaysAgo = new Date(Date.now() - 48 * HOUR_MS);
  const countPulls = async () => {
    await maybeSyncGlucose(twoDaysAgo, twoDaysAgo);
    return standIn().requests.filter(({ name }) => name === 'PaginatedHealthMetricsInRange').length;
  };
  // The count covers all requests so far, so 1 and 1 means that the second call sent none.
  expect([await countPulls(), await countPulls()]).toEqual([1, 1]);
  const sensor = { manufacturer: 'dexcom', market: 'us', model: 'g7', connection: 'dexcom_oauth' };
  await refreshSensorData('user_initiated', sensor);
  // Two days ago lies within the three days that a G7 refresh pulls anew, so one more request is
  // made.
  expect(await countPulls()).toBe(2);
});
