import '@test/signedOutPhone';
import { waitFor } from '@testing-library/react-native';
import { set } from 'date-fns/set';
import { subDays } from 'date-fns/subDays';
import { AppState } from 'react-native';

import { queryClient } from '@/data/backend/queryClient';
import { checkInKeys } from '@/data/check-ins/checkInKeys';
import { DayMetricsManager } from '@/data/day-metrics/DayMetricsManager';
import { database } from '@/data/dbConfig/database';
import { onSumsChanged } from '@/data/logs/changedDays';
import { syncLogs } from '@/data/logs/syncLogs';
import { maybeSyncSteps } from '@/data/steps/maybeSyncSteps';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { formatDate } from '@/lib/dateHelper/formatDate';
import type { Recorded } from '@/platform/health-store/recordedHealthStore';
import { healthStoreOfTest } from '@test/healthConnect';
import { withStandIn } from '@test/withStandIn';

import { PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID } from './healthPermissionLists';
import { useHealth } from './useHealth';

const standIn = withStandIn();
const HOUR_MS = 3_600_000;
/**
 * A record lasts half an hour: `recorded(3, 0)` runs from 3 to 2.5 hours ago, so samples that
 * begin 2.9 hours ago fall inside it. The id comes from the start, so two records of one type need
 * different starts to be told apart.
 */
const recorded = (hoursAgo: number, value: number, more: Partial<Recorded> = {}): Recorded => {
  const from = Date.now() - hoursAgo * HOUR_MS;
  return { id: `record-${from}`, from, to: from + HOUR_MS / 2, value, ...more };
};
/**
 * Looks at the newest request of that name and gives null when there was none. The JSON round trip
 * drops undefined fields and turns dates into strings, so the tests compare what would go over the
 * wire.
 */
const inputOf = (name: string) => {
  const { variables } = standIn().requests.findLast((request) => request.name === name) ?? {};
  return JSON.parse(JSON.stringify(variables ?? null));
};

beforeEach(async () => {
  AppState.currentState = 'active';
  healthStoreOfTest.granted = PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID;
  healthStoreOfTest.records = {};
  healthStoreOfTest.onRead = () => {};
  // Her day is the phone's, which for Ben in London ends in the evening.
  await signInWithPassword('dana@example.com', 'sample-password');
  await useHealth.getState().setHealthPermissionsGiven(true);
});

test('a run sends all kinds that can be read, and ends with what the backend makes of them', async () => {
  healthStoreOfTest.records = {
    ExerciseSession: [recorded(3, 0, { exerciseType: 51 })],
    HeartRate: [recorded(2.9, 120)],
    Steps: [recorded(2.9, 900)],
    Weight: [recorded(1, 160)],
  };
  // One kind that cannot be read must not stop the others: the run is expected to end without an
  // error, with no sleep request sent.
  healthStoreOfTest.onRead = (type) => {
    if (type === 'SleepSession') throw new Error('Broken');
  };
  const refreshTrends = jest.fn();
  onSumsChanged(refreshTrends);
  queryClient.setQueryData(checkInKeys.checkIns, []);
  await useHealth.getState().runImport();

  expect(refreshTrends).toHaveBeenCalled();
  expect(queryClient.getQueryState(checkInKeys.checkIns)).toMatchObject({ isInvalidated: true });
  expect(useHealth.getState()).toMatchObject({ isImportRunning: false, hasImportError: false });
  expect(inputOf('ImportExerciseMutation').input).toMatchObject({
    platform: 'ANDROID',
    workouts: [
      {
        activityName: 'Rock climbing',
        metricStats: { heartRate: { discreteAverage: 120 }, steps: { cumulativeSum: 900 } },
      },
    ],
  });
  expect(inputOf('ImportHeartRateMutation').heartRate).toMatchObject([
    { value: 120, source: 'mobile/android' },
  ]);
  expect(inputOf('ImportDailyWeightAverageMutation').weightAverage).toContainEqual(
    expect.objectContaining({ value: 160 }),
  );
  expect(inputOf('ImportSleepStagesMutation')).toBeNull();
  const order = standIn().requests.map(({ name }) => name);
  // `indexOf` finds the first request of a name, so the day stats must not have been asked for
  // before the steps went out. Asked earlier, they would lack the new steps.
  expect(order.indexOf('PaginatedDayStatsInRange')).toBeGreaterThan(order.indexOf('ImportStepsMutation'));
});

test('steps that are too many for one answer are read day by day', async () => {
  healthStoreOfTest.records = { Steps: [recorded(26, 100), recorded(1, 200)] };
  healthStoreOfTest.onRead = (type, from, to) => {
    // A read over more than 30 hours fails as too large. A single day stays below that, even one
    // of 25 hours when the clocks change, so a read split by days gets both values.
    if (type === 'Steps' && to - from > 30 * HOUR_MS)
      throw new Error('TransactionTooLargeException: too large');
  };
  await useHealth.getState().runImport({ defaultDate: new Date() });
  expect(inputOf('ImportStepsMutation').steps.map(({ value }: { value: number }) => value)).toEqual([
    100, 200,
  ]);
});

test('a member who has taken the permissions back is no longer connected', async () => {
  healthStoreOfTest.granted = [];
  const onError = jest.fn();
  await useHealth.getState().runImport({ onError });
  expect(onError).toHaveBeenCalledTimes(1);
  expect(useHealth.getState()).toMatchObject({ healthPermissionsGiven: false, hasImportError: true });

  // The first run has set `healthPermissionsGiven` to false, so the second ends at the guard and
  // the number of requests stays the same.
  const before = standIn().requests.length;
  await useHealth.getState().runImport({ onError });
  expect(standIn().requests).toHaveLength(before);
});

test('two calls in one turn start one run', async () => {
  const { runImport } = useHealth.getState();
  const countSent = () => standIn().requests.filter(({ name }) => name === 'ImportStepsMutation').length;
  const before = countSent();
  // The second call is made while the first is still waiting on its first step. It finds
  // `isImportRunning` set and returns without sending anything.
  await Promise.all([runImport(), runImport()]);
  expect(countSent()).toBe(before + 1);
});

test('the sums of a past day follow when it is imported anew', async () => {
  const day = set(subDays(new Date(), 3), { hours: 12 }); // the same day in New York and in Ben's London
  // Places the records at noon of the chosen day, counted back from now as `recorded` expects.
  const hoursAgo = (Date.now() - day.getTime()) / HOUR_MS;
  const readSteps = () =>
    DayMetricsManager.getMetricsSnapshotForDate(formatDate(day)).find(({ type }) => type === 'step_count')
      ?.value ?? 0;
  // The first read may still find an empty snapshot. The wait below lasts until the day has
  // metrics, so that `before` is a loaded sum and not the 0 that stands in for nothing.
  readSteps();
  await waitFor(() => expect(DayMetricsManager.getMetricsSnapshotForDate(formatDate(day))).not.toEqual([]));
  const before = readSteps();
  healthStoreOfTest.records = { Steps: [recorded(hoursAgo, 4321)], Weight: [recorded(hoursAgo, 160)] };
  await useHealth.getState().runImport({ defaultDate: day });
  await waitFor(() => expect(readSteps()).toBe(before + 4321));
});

test.each([
  ['steps', 'Steps', 'ImportDailyStepSumMutation', 'stepSum'],
  ['water', 'Hydration', 'ImportDailyWaterIntakeSumMutation', 'waterIntakeSum'],
] as const)(
  "yesterday's sum of %s goes out with the next run when it was refused",
  async (_, type, sum, key) => {
    // Empties the written diaries and the local rows, so that sums left by earlier tests do not
    // count in.
    standIn().world.written.diaries = {};
    await database.write((writer) => writer.reset());
    healthStoreOfTest.records = { [type]: [recorded(25, 40), recorded(0.6, 20)] };
    // The refused sum leaves yesterday unsent after the first run, so the next one has to bring it
    // along although that day is over.
    standIn().fail({ on: sum, status: 502 });
    await useHealth.getState().runImport();
    await Promise.all([maybeSyncSteps(new Date(), new Date(), true), syncLogs()]);
    await useHealth.getState().runImport();
    const yesterday = formatDate(new Date(Date.now() - 25 * HOUR_MS));
    expect(inputOf(sum)[key]).toContainEqual(expect.objectContaining({ clientDate: yesterday }));
  },
);
