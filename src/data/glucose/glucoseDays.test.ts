import { database } from '@/data/dbConfig/database';
import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { HeartRateSchema } from '@/data/dbConfig/HeartRateSchema';
import { StepsSchema } from '@/data/dbConfig/StepsSchema';
import { HealthMetricType } from '@/data/gql/enums';
import { storeReadings } from '@/data/health/storeReadings';
import { maybeSyncHeartRate } from '@/data/heartRate/maybeSyncHeartRate';
import { maybeSyncSteps } from '@/data/steps/maybeSyncSteps';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { getGlucoseInRangeQuery } from './glucoseQueries';
import { maybeSyncGlucose } from './maybeSyncGlucose';

const at = (time: string) => new Date(`2025-06-17T${time}`).getTime();
const dayStart = new Date(at('00:00'));
const dayEnd = new Date(at('23:59:59'));
const standIn = withStandIn({ now: () => new Date('2025-06-18T12:00').getTime() });

const reading = (time: string, value: number) => ({
  time: at(time),
  value,
  kind: 'timeseries',
  type: HealthMetricType.Glucose,
});
/**
 * Collects the values of each emission in order, so a test can check how often the day changed as
 * well as what it ended with.
 */
const observeDay = () => {
  const seen: number[][] = [];
  const day = getGlucoseInRangeQuery(dayStart.getTime(), dayEnd.getTime()).observe();
  const subscription = day.subscribe((rows) => seen.push(rows.map(({ value }) => value)));
  return { seen, end: () => subscription.unsubscribe() };
};
/**
 * Gives the observer 20 ms to emit; without the wait, a late or superfluous emission would be
 * missed.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(() => database.write((writer) => writer.reset()));

test('a stored reading stays; a day with other times is stored anew and never seen empty', async () => {
  const store = (metrics: ReturnType<typeof reading>[], replace = false) =>
    storeReadings(GlucoseSchema, metrics, {
      resetsBefore: database.resets,
      ...(replace && { replaceIn: [dayStart, dayEnd] as const }),
    });
  // Two readings share 10:00; the first one, 100, is kept and 105 is dropped.
  await store([reading('10:00', 100), reading('10:00', 105), reading('10:05', 110)]);
  const { seen, end } = observeDay();
  await settled();
  await store([reading('10:00', 1), reading('10:05', 2)]);
  // Even with replacing on, the times 10:00 and 10:05 match those stored, so the values 1 and 2
  // are not taken over.
  await store([reading('10:00', 1), reading('10:05', 2)], true);
  await settled();
  expect(seen).toEqual([[100, 110]]);

  // The added 10:10 makes the times differ, so the whole day is swapped in one emission, with no
  // empty list in between.
  await store([reading('10:00', 1), reading('10:05', 2), reading('10:10', 3)], true);
  await settled();
  await store([], true);
  await settled();
  end();
  expect(seen).toEqual([[100, 110], [1, 2, 3], []]);
});

test('pulls a past day once, and today only for heart rate or when forced', async () => {
  atTime('2025-06-18T12:00');
  await signInWithPassword('ann@example.com', 'sample-password');
  const today = new Date();
  await maybeSyncGlucose(dayStart, dayEnd);
  await maybeSyncGlucose(dayStart, dayEnd);
  await maybeSyncSteps(today, today);
  await maybeSyncHeartRate(today, today);
  await maybeSyncGlucose(today, today, true, true);
  // Three requests remain: the second glucose call for the past day and the steps call for today
  // send none.
  const asked = standIn().requests.filter(({ name }) => name === 'PaginatedHealthMetricsInRange');
  expect(asked.map(({ variables }) => variables)).toMatchObject([
    { type: 'GLUCOSE', fromDate: '2025-06-17', toDate: '2025-06-17', schemaVersion: 33 },
    { type: 'HEART_RATE', fromDate: '2025-06-18' },
    { type: 'GLUCOSE', fromDate: '2025-06-18' },
  ]);
  expect(await database.query(GlucoseSchema).count()).toBeGreaterThan(300);
  expect(await database.query(StepsSchema).count()).toBe(0);
  expect(await database.query(HeartRateSchema).count()).toBeGreaterThan(0);
});
