/*
 * Reads workouts from HealthKit or Health Connect and turns them into one import shape, with times
 * in epoch milliseconds, an activity name and the store's own record as payload. getHealthData
 * calls getWorkoutsInRange, which demands the permission, reads the workouts over a buffered range
 * and then adds heart rate and steps to each. The statistics come last because they need the start
 * and end of every workout.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { MobilePlatform } from '@/data/gql/enums';
import type { ImportedWorkout, ImportExerciseInput } from '@/data/gql/graphql';
import type { HealthConnectRecords } from '@/platform/health-store/HealthConnectClient';
import { healthKit } from '@/platform/health-store/healthKit';
import type { WorkoutSample } from '@/platform/health-store/HealthKitClient';

import { getActivityTypeString, getExerciseTypeString, toActivityName } from '../activityNames';
import { getHealthData, type HealthReadOptions, nothingStored } from '../getHealthData';
import { readAllRecords } from '../healthConnectReads';
import { getQueryDatesAndClientDates } from '../healthDateRanges';
import { HEALTH_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';
import { getHeartRateStats } from './HeartRateReader';
import { getStepsStats } from './StepsReader';
import { withStatsOfEach } from './withStatsOfEach';

export const hasRequestedWorkoutsPermissions = () => hasRequestedDataPermissions(HEALTH_PERMISSIONS.workouts);

const getRawWorkoutsInRangeForAndroid = (from: Date, to: Date) =>
  readAllRecords('ExerciseSession', [from, to], 'getRawWorkoutsInRangeForAndroid');

/** As the store has them, and without asking for permission. */
export const getRawWorkoutsInRange = (
  from: Date,
  to: Date,
): Promise<(WorkoutSample | HealthConnectRecords['ExerciseSession'])[]> =>
  DevicePlatform.isIOS ? healthKit.readWorkouts(from, to) : getRawWorkoutsInRangeForAndroid(from, to);

/** What the phone and its companions measured between two moments. */
export async function getWorkoutMetricStats(start: number, end: number) {
  const span = [new Date(start), new Date(end)] as const;
  // Both reads run at the same time, and if either rejects, neither result is returned.
  // getStepsStats demands the steps permission itself, so a permission for workouts alone does not
  // cover this call.
  const [heartRate, steps] = await Promise.all([getHeartRateStats(...span), getStepsStats(...span)]);
  return { heartRate, steps };
}

async function readWorkoutsForIOS(from: Date, to: Date): Promise<ImportedWorkout[]> {
  return (await healthKit.readWorkouts(from, to)).map((workout) => ({
    startDate: workout.startDate.getTime(),
    endDate: workout.endDate.getTime(),
    activityName: getActivityTypeString(workout.activityType),
    payload: workout,
  }));
}

async function readWorkoutsForAndroid(from: Date, to: Date): Promise<ImportedWorkout[]> {
  // The session's title goes before its exercise type. An empty title counts as none because of
  // `||`; with `??` it would be kept and the workout would have no name to work from. Both kinds
  // pass through toActivityName.
  return (await getRawWorkoutsInRangeForAndroid(from, to)).map((session) => ({
    startDate: Date.parse(session.startTime),
    endDate: Date.parse(session.endTime),
    activityName: toActivityName(session.title || getExerciseTypeString(session.exerciseType)),
    payload: session,
  }));
}

async function getWorkoutsInRange(from: Date, to: Date): Promise<ImportExerciseInput> {
  await demandPermissions(HEALTH_PERMISSIONS.workouts, 'workouts');
  const { isIOS } = DevicePlatform;
  // A workout that began the evening before belongs to it, too.
  const { queryDates, clientDates } = getQueryDatesAndClientDates(from, to, { bufferHours: 24 });
  // The buffered queryDates are used here, so a workout from the buffer is in the list as well;
  // nothing below filters it out.
  const workouts = await (isIOS ? readWorkoutsForIOS : readWorkoutsForAndroid)(...queryDates);
  // When the statistics of one workout fail, the workouts are still imported, but none has
  // metricStats. With a failed heart rate read in one of four workouts, the other three lose
  // theirs too.
  return {
    workouts: await withStatsOfEach(
      workouts,
      ({ startDate, endDate }) => getWorkoutMetricStats(startDate, endDate),
      `[getWorkoutsInRangeFor${isIOS ? 'IOS' : 'Android'}] error getting workout stats`,
    ),
    ...clientDates,
    platform: isIOS ? MobilePlatform.Ios : MobilePlatform.Android,
  };
}

export const getWorkoutsFromHealthApp = ({ defaultDate, maxDaysToQuery }: HealthReadOptions = {}) =>
  getHealthData({
    defaultDate,
    maxDaysToQuery,
    dataType: 'workouts',
    getMostRecentByTimestamp: nothingStored,
    getDataInRange: getWorkoutsInRange,
  });
