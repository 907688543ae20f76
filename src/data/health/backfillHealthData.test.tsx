import '@test/signedOutPhone';
import { AppState } from 'react-native';

import { TrendMetric } from '@/data/gql/enums';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { healthStoreOfTest } from '@test/healthConnect';
import { withStandIn } from '@test/withStandIn';

import { backfillHealthData } from './backfillHealthData';
import { PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID } from './healthPermissionLists';

const standIn = withStandIn();
const MINUTE_MS = 60_000;
const range = { startDate: new Date('2026-03-01T00:00:00'), endDate: new Date('2026-04-01T00:00:00') };

beforeEach(async () => {
  AppState.currentState = 'active';
  healthStoreOfTest.granted = PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID;
  await signInWithPassword('ben@example.com', 'sample-password');
});

test('a month of glucose goes out in pieces, and a failure ends it without telling of the readings', async () => {
  healthStoreOfTest.records.BloodGlucose = Array.from({ length: 4500 }, (_, index) => {
    const from = range.startDate.getTime() + index * 5 * MINUTE_MS;
    return { id: `${index}`, from, to: from, value: 100 };
  });
  const imports = () => standIn().requests.filter(({ name }) => name === 'ImportGlucoseMutation').length;
  expect(await backfillHealthData([TrendMetric.GlucoseAvg], range)).toEqual({ success: true });
  expect(imports()).toBe(3);

  standIn().fail({ on: 'ImportGlucoseMutation', code: 'FORBIDDEN' });
  const { success, ...failure } = await backfillHealthData([TrendMetric.GlucoseAvg], range);
  expect(success).toBe(false);
  expect(failure).toEqual({
    error: 'Glucose import from the health app failed (status: 200, code: FORBIDDEN, name: BackendError)',
  });
  expect(imports()).toBe(4);
});
