/*
 * Checks when a change of logs makes the phone read a day's sums again, and when it does not. Logs
 * reach a simulated backend directly or by a push, a pull brings them to the phone, and the tests
 * watch the sums or count the requests for them. One test goes without the backend and drives the
 * timing with fake timers alone; another follows the set-up tasks, which a first meal must
 * complete. Tables and member data are cleared before each test.
 */
import { QueryObserver } from '@tanstack/react-query';
import { endOfDay } from 'date-fns/endOfDay';

import { queryClient } from '@/data/backend/queryClient';
import { DayMetricsManager } from '@/data/day-metrics/DayMetricsManager';
import { getValueForAggregateMetric } from '@/data/day-metrics/useDayAggregateMetrics';
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { HealthLogType, OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import { getOnboardingTasksQuery } from '@/data/onboarding-tasks/getOnboardingTasksQuery';
import { ONBOARDING_TASKS_QUERY_KEY } from '@/data/onboarding-tasks/refetchOnboardingTasks';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { between } from '@/lib/database/match';
import { resetMemberData } from '@/lib/memberData';
import { delay } from '@/lib/promiseHelper';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { noteChangedLogs, onSumsChanged, readSumsOfChangedDays } from './changedDays';
import { addLogMutation } from './graphql/CreateLog';
import { createLogAndMarkItAsPending } from './LogsWriter';
import { syncLogs } from './syncLogs';
import { syncPendingLogs } from './syncPendingLogs';

/**
 * The phone's clock and the backend's share this noon, so both mean the same day by 2025-06-18.
 */
const now = new Date('2025-06-18T12:00').getTime();
const standIn = withStandIn({ now: () => now });

/**
 * Gives up without an error after at most 100 pauses of 20 ms by default, so the check that
 * follows has to show whether the wait succeeded.
 */
const until = async (isDone: () => boolean, mostMs = 2000) => {
  for (let waited = 0; !isDone() && waited < mostMs; waited += 20) await delay(20);
};

beforeEach(async () => {
  atTime(now);
  await database.write((writer) => writer.reset());
  await resetMemberData();
});

test('a pull that brings a log brings the sums of its day, too', async () => {
  await signInWithPassword('ben@example.com', 'sample-password');
  const readSums = () => DayMetricsManager.getMetricsSnapshotForDate('2025-06-18');
  await syncLogs();
  // The first sums must be there before the water is added. Otherwise the first loading could
  // bring the 8 by itself and the test would prove nothing.
  await until(() => readSums().length > 0);
  // Another phone, or an analysis.
  await addLogMutation({ type: 'WATER_INTAKE', timestamp: now, payload: { volume: 8 } });
  // The water went straight to the backend, so the phone learns of it only through this pull.
  await syncLogs();
  const readWater = () => getValueForAggregateMetric(readSums(), 'water_intake');
  await until(() => readWater() !== null);
  expect(readWater()).toBe(8);
});

test('sums that the backend did not have at once are read once more', async () => {
  await signInWithPassword('dana@example.com', 'sample-password');
  const asked = () => standIn().requests.filter(({ name }) => name === 'GetDayAggregateMetrics').length;
  const readSums = () => DayMetricsManager.getMetricsSnapshotForDate('2025-06-18');
  const readWater = () => getValueForAggregateMetric(readSums(), 'water_intake');
  await syncLogs();
  await until(() => readSums().length > 0);
  await addLogMutation({ type: 'WATER_INTAKE', timestamp: now, payload: { volume: 8 } });
  const askedBefore = asked();
  standIn().fail({ on: 'GetDayAggregateMetrics', sumsMs: 1 });
  await syncLogs();
  await until(() => asked() > askedBefore);
  // The reading right after the pull still lacks the water, which makes the second reading
  // necessary.
  expect(readWater()).toBeNull();
  // The second reading comes about five seconds after the first, so the usual two seconds of
  // waiting would be too short.
  await until(() => readWater() === 8, 8000);
  expect(readWater()).toBe(8);
  // Exactly two more: the early reading and its repetition. A third would mean that the repetition
  // starts another one.
  expect(asked()).toBe(askedBefore + 2);
});

test('a log that comes just before the second reading gets a second one of its own', async () => {
  jest.useFakeTimers({ now });
  const read = jest.fn();
  const stopListening = onSumsChanged(read);
  noteChangedLogs([now], now);
  readSumsOfChangedDays();
  await jest.advanceTimersByTimeAsync(4900);
  // Arrives 100 ms before the repetition is due. By 5000 ms there are two readings, but for this
  // log the second one is its first and may come too early for its sums. So one more has to
  // follow, and then no others: three in all after a further minute.
  noteChangedLogs([now], now);
  await jest.advanceTimersByTimeAsync(100);
  expect(read).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(read).toHaveBeenCalledTimes(3);
  stopListening();
});

test('the first meal, described and not yet analysed, is done in the set-up, too', async () => {
  await signInWithPassword('ben@example.com', 'sample-password');
  const tasks = new QueryObserver(queryClient, {
    queryKey: ONBOARDING_TASKS_QUERY_KEY,
    queryFn: getOnboardingTasksQuery,
    staleTime: Infinity,
  });
  // Keeps the query in use; the list is loaded and followed only while someone subscribes.
  const unfollow = tasks.subscribe(() => {});
  const statusOfMeal = () =>
    tasks.getCurrentResult().data?.tasks.find(({ type }) => type === OnboardingTaskType.LogFirstMeal)?.status;
  // The task has to be seen as open first. If the list were first loaded after the meal, it would
  // show the task as done without being read again.
  await until(() => statusOfMeal() === OnboardingTaskStatus.Available);
  await createLogAndMarkItAsPending(
    { type: HealthLogType.FoodWithMacros, timestamp: now },
    { description: 'two eggs' },
  );
  await syncPendingLogs();
  await syncLogs();
  await until(() => statusOfMeal() !== OnboardingTaskStatus.Available);
  unfollow();
  expect(statusOfMeal()).toBe(OnboardingTaskStatus.Completed);
});

test('a walk into the past reads no sums again', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const start = new Date('2025-05-10T00:00').getTime();
  const logsOfDay = database
    .query(LogsSchema)
    .where({ timestamp: between(start, endOfDay(start).getTime()) });
  const readSums = () => DayMetricsManager.getMetricsSnapshotForDate('2025-05-10');
  const asked = () => standIn().requests.filter(({ name }) => name === 'GetDayAggregateMetrics').length;
  // With `false`, repeated calls reach further back: after this one 10 May has no logs yet, and
  // the next call brings them.
  await syncLogs(false);
  readSums();
  // The day's sums are loaded on purpose, so that a needless second reading of them would be
  // possible and would show in the count.
  await until(() => readSums().length > 0);
  const before = asked();
  expect(await logsOfDay.count()).toBe(0);
  await syncLogs(false);
  expect(await logsOfDay.count()).toBeGreaterThan(0);
  // Leaves a moment for an unwanted request to go out before the count is compared.
  await delay(50);
  expect(asked()).toBe(before);
});
