import * as client from '@kingstinct/react-native-healthkit';

import type * as other from './healthKit';
import type { HealthKitStatistics } from './HealthKitClient';

const STATUSES = ['unknown', 'shouldRequest', 'unnecessary'] as const;

/** Without a limit all samples come. */
const within = (startDate: Date, endDate: Date) => ({
  filter: { date: { startDate, endDate } },
  limit: 0,
  ascending: true,
});

type Statistics = Awaited<ReturnType<typeof client.queryStatisticsForQuantity>>;

const toStatistics = (found: Statistics): HealthKitStatistics => ({
  startDate: found.startDate,
  averageQuantity: found.averageQuantity?.quantity,
  maximumQuantity: found.maximumQuantity?.quantity,
  minimumQuantity: found.minimumQuantity?.quantity,
  sumQuantity: found.sumQuantity?.quantity,
});

export const healthKit: typeof other.healthKit = {
  requestAuthorization: (toRead) => client.requestAuthorization({ toRead }),
  getRequestStatus: async (toRead) =>
    STATUSES[await client.getRequestStatusForAuthorization({ toRead })] ?? 'unknown',
  isHealthDataAvailable: client.isHealthDataAvailableAsync,
  isProtectedDataAvailable: client.isProtectedDataAvailableAsync,
  readQuantities: async (type, unit, from, to) => [
    ...(await client.queryQuantitySamples(type, { ...within(from, to), unit })),
  ],
  readNewestQuantity: async (type, unit) =>
    (await client.queryQuantitySamples(type, { limit: 1, ascending: false, unit }))[0] ?? null,
  readStatistics: async (type, options, unit, from, to) => {
    const { filter } = within(from, to);
    return toStatistics(await client.queryStatisticsForQuantity(type, options, { filter, unit }));
  },
  async readStatisticsByDay(type, options, unit, from, to) {
    const { filter } = within(from, to);
    const everyDay = { day: 1 };
    const days = await client.queryStatisticsCollectionForQuantity(type, options, from, everyDay, {
      filter,
      unit,
    });
    return days.map(toStatistics);
  },
  readCategories: async (type, from, to) => [...(await client.queryCategorySamples(type, within(from, to)))],
  async readWorkouts(from, to) {
    const workouts = await client.queryWorkoutSamples({ ...within(from, to), ascending: false });
    return workouts.map((workout) => ({
      ...workout.toJSON(),
      activityType: client.WorkoutActivityType[workout.workoutActivityType] ?? '',
    }));
  },
  readSources: async (type) => (await client.querySources(type)).map((source) => source.toJSON()),
};
