import '@test/signedOutPhone';
import { AppState } from 'react-native';

import { getGlucoseInRangeQuery } from '@/data/glucose/glucoseQueries';
import { maybeSyncGlucose } from '@/data/glucose/maybeSyncGlucose';
import { TrendMetric } from '@/data/gql/enums';
import { maybeSyncSteps } from '@/data/steps/maybeSyncSteps';
import { getStepsInRangeQuery } from '@/data/steps/stepsQueries';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { Storage } from '@/lib/auth/Storage';
import { healthStoreOfTest } from '@test/healthConnect';
import { withStandIn } from '@test/withStandIn';

import { backfillHealthData } from './backfillHealthData';
import { PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID } from './healthPermissionLists';

const standIn = withStandIn();
const MINUTE_MS = 60_000;
const range = { startDate: new Date('2026-03-01T00:00:00'), endDate: new Date('2026-04-01T00:00:00') };

beforeEach(async () => {
  // The last test leaves the app in the background, and this state outlives a test.
  AppState.currentState = 'active';
  healthStoreOfTest.granted = PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID;
  await signInWithPassword('ben@example.com', 'sample-password');
});

test('a month of glucose goes out in pieces, and a failure ends it without telling of the readings', async () => {
  // One reading each five minutes: 4500 of them span about 15.6 days, so all lie within the month.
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
  // The whole message is compared, so a reading that slipped into it would fail the test.
  expect(failure).toEqual({
    error: 'Glucose import from the health app failed (status: 200, code: FORBIDDEN, name: BackendError)',
  });
  // One more than the three before: the first piece failed and the others were not sent.
  expect(imports()).toBe(4);
});

test('a day that was looked at before shows what was imported for it since', async () => {
  const [from, to] = [new Date('2026-02-10T00:00:00'), new Date('2026-02-10T23:59:59')];
  const look = async () => {
    await maybeSyncGlucose(from, to);
    await maybeSyncSteps(from, to);
    const glucose = await getGlucoseInRangeQuery(from.getTime(), to.getTime()).fetch();
    const steps = await getStepsInRangeQuery(from.getTime(), to.getTime()).fetch();
    return [glucose, steps].map((rows) => rows.map(({ value }) => value));
  };
  // This first look finds nothing, and that empty answer must not outlast the import below.
  expect(await look()).toEqual([[], []]);

  const noon = from.getTime() + 12 * 60 * MINUTE_MS;
  const recorded = (value: number) => [{ id: 'noon', from: noon, to: noon + MINUTE_MS, value }];
  healthStoreOfTest.records = { BloodGlucose: recorded(104), Steps: recorded(620) };
  await backfillHealthData([TrendMetric.GlucoseAvg, TrendMetric.StepsSum], { startDate: from, endDate: to });
  expect(await look()).toEqual([[104], [620]]);
});

test.each([
  [TrendMetric.StepsSum, 'ImportStepsMutation'],
  [TrendMetric.GlucoseAvg, 'ImportGlucoseMutation'],
])('what was read for %s goes to no other member', async (metric, on) => {
  const noon = range.startDate.getTime() + 12 * 60 * MINUTE_MS;
  const recorded = [{ id: 'noon', from: noon, to: noon + MINUTE_MS, value: 104 }];
  healthStoreOfTest.records = { BloodGlucose: recorded, Steps: recorded };
  let next: Promise<unknown> | undefined;
  // Another member signs in while the store is being read. `??=` starts that once, and further
  // reads wait for the same promise.
  healthStoreOfTest.onRead = () => {
    next ??= Storage.forget().then(() => signInWithPassword('ann@example.com', 'sample-password'));
    return next;
  };
  const imports = () => standIn().requests.filter(({ name }) => name === on).length;
  // The requests recorded so far are taken as the base, so that just those of this backfill count.
  const before = imports();
  expect(await backfillHealthData([metric], range)).toMatchObject({ success: false });
  expect(imports()).toBe(before);
  // The store is shared and `beforeEach` does not reset this hook, so it would reach into the next
  // test.
  healthStoreOfTest.onRead = () => {};
});

test('a month during which the member has left the app is not called imported', async () => {
  // The app leaves the foreground at the first heart rate read. The check comes after, so this
  // read fails too, as do those that follow.
  healthStoreOfTest.onRead = (type) => {
    if (type === 'HeartRate') AppState.currentState = 'background';
    if (AppState.currentState !== 'active') throw new Error('SecurityException: must be in foreground');
  };
  expect(await backfillHealthData([TrendMetric.HeartRateAvg], range)).toMatchObject({ success: false });
  healthStoreOfTest.onRead = () => {};
});
