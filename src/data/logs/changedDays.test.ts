import { DayMetricsManager } from '@/data/day-metrics/DayMetricsManager';
import { getValueForAggregateMetric } from '@/data/day-metrics/useDayAggregateMetrics';
import { database } from '@/data/dbConfig/database';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { delay } from '@/lib/promiseHelper';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { addLogMutation } from './graphql/CreateLog';
import { syncLogs } from './syncLogs';

const now = new Date('2025-06-18T12:00').getTime();
withStandIn({ now: () => now });

test('a pull that brings a log brings the sums of its day, too', async () => {
  atTime(now);
  await database.write((writer) => writer.reset());
  await signInWithPassword('ben@example.com', 'sample-password');
  const readSums = () => DayMetricsManager.getMetricsSnapshotForDate('2025-06-18');
  const until = async (isDone: () => boolean) => {
    for (let tries = 0; !isDone() && tries < 100; tries++) await delay(20);
  };
  await syncLogs();
  await until(() => readSums().length > 0);
  // Another phone, or an analysis.
  await addLogMutation({ type: 'WATER_INTAKE', timestamp: now, payload: { volume: 8 } });
  await syncLogs();
  const readWater = () => getValueForAggregateMetric(readSums(), 'water_intake');
  await until(() => readWater() !== null);
  expect(readWater()).toBe(8);
});
