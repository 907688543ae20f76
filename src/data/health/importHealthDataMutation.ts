/*
 * Sends everything that was read from the phone's health store to the backend and gathers how much
 * of each kind was stored. Most kinds have a sender of their own in SENDERS, while workouts and
 * heart rate share one task because their order matters. importHealthDataMutation starts the tasks
 * together, waits until all have settled and merges their counts into one result. In a daily run
 * the single steps and drinks wait for their daily sums, which the map of started promises makes
 * possible without sending a sum twice.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { MobilePlatform } from '@/data/gql/enums';
import type { ImportBasalBodyTemperatureInput, ImportMenstruationInput } from '@/data/gql/graphql';
import { pullDaysAnew } from '@/data/sync/pullDaysAnew';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { ImportActiveEnergyBurnedMutation } from './graphql/ImportActiveEnergyBurnedMutation';
import { ImportBasalBodyTemperatureMutation } from './graphql/ImportBasalBodyTemperatureMutation';
import { ImportBasalEnergyBurnedMutation } from './graphql/ImportBasalEnergyBurnedMutation';
import { ImportDailyStepSumMutation } from './graphql/ImportDailyStepSumMutation';
import { ImportDailyWaterIntakeSumMutation } from './graphql/ImportDailyWaterIntakeSumMutation';
import { ImportDailyWeightAverageMutation } from './graphql/ImportDailyWeightAverageMutation';
import { ImportExerciseMutation } from './graphql/ImportExerciseMutation';
import { ImportHeartRateMutation } from './graphql/ImportHeartRateMutation';
import { ImportHeightMutation } from './graphql/ImportHeightMutation';
import { ImportMenstruationMutation } from './graphql/ImportMenstruationMutation';
import { ImportMindfulnessMutation } from './graphql/ImportMindfulnessMutation';
import { ImportSleepStagesMutation } from './graphql/ImportSleepStagesMutation';
import { ImportStepsMutation } from './graphql/ImportStepsMutation';
import { ImportWaterConsumptionMutation } from './graphql/ImportWaterConsumptionMutation';
import type { HealthData } from './HealthData';

/** How much the backend has stored, by kind. One that failed is missing. */
type ImportResult = { [Key in keyof HealthData]?: number | null };

const client = graphqlRequestClient;

const importMenstruationMutation = tracer.wrap(
  'importMenstruationMutation',
  async (input: ImportMenstruationInput) =>
    (await client.request(ImportMenstruationMutation, { input })).importMenstruation,
);
const importBasalBodyTemperatureMutation = tracer.wrap(
  'importBasalBodyTemperatureMutation',
  async (input: ImportBasalBodyTemperatureInput) =>
    (await client.request(ImportBasalBodyTemperatureMutation, { input })).importBasalBodyTemperature,
);

/**
 * Workouts and heart rate are left out because sendExerciseAndHeartRate sends them one after the
 * other.
 */
type Single = Exclude<keyof HealthData, 'exercise' | 'heartRate'>;
/**
 * Every kind in Single needs a sender, so a new kind in HealthData does not compile until it has
 * one here or is excluded above.
 */
type Senders = {
  [Key in Single]: (data: NonNullable<HealthData[Key]>) => Promise<number | null | undefined>;
};

const SENDERS: Senders = {
  activeEnergyBurned: async (metrics) =>
    (await client.request(ImportActiveEnergyBurnedMutation, { metrics })).importDailyMetrics,
  basalEnergyBurned: async (metrics) =>
    (await client.request(ImportBasalEnergyBurnedMutation, { metrics })).importDailyMetrics,
  sleep: async (input) => (await client.request(ImportSleepStagesMutation, { input })).importSleepStages,
  async steps(steps) {
    const { importMetrics } = await client.request(ImportStepsMutation, { steps });
    // Runs once the steps are stored. As it is awaited, a failure here makes the whole kind count
    // as failed, although the backend already has the steps.
    await pullDaysAnew(
      'steps',
      steps.map(({ timestamp }) => timestamp),
    );
    return importMetrics;
  },
  // The reader gives a single height, but the mutation takes a list.
  height: async (height) => (await client.request(ImportHeightMutation, { height: [height] })).importMetrics,
  waterConsumption: async (input) =>
    (await client.request(ImportWaterConsumptionMutation, { input })).importWaterConsumption,
  mindfulness: async (input) =>
    (await client.request(ImportMindfulnessMutation, { input })).importMindfulness,
  menstruation: importMenstruationMutation,
  basalBodyTemperature: importBasalBodyTemperatureMutation,
  stepSum: async (stepSum) =>
    (await client.request(ImportDailyStepSumMutation, { stepSum })).importDailyMetrics,
  waterIntakeSum: async (waterIntakeSum) =>
    (await client.request(ImportDailyWaterIntakeSumMutation, { waterIntakeSum })).importDailyMetrics,
  weightAverage: async (weightAverage) =>
    (
      await client.request(ImportDailyWeightAverageMutation, {
        weightAverage,
        healthAppImportPlatform: DevicePlatform.isIOS ? MobilePlatform.Ios : MobilePlatform.Android,
      })
    ).importDailyMetrics,
};

async function send<Key extends Single>(key: Key, healthData: HealthData): Promise<ImportResult> {
  const data = healthData[key];
  // An empty list is truthy and is still sent; only null or undefined skips the request.
  if (data) return { [key]: await SENDERS[key](data) };
  logger.debug(`[importHealthDataMutation] No ${key} data to import; skipping`);
  // A kind without data counts as 0, which sets it apart from one that failed and has no entry at
  // all.
  return { [key]: 0 };
}

/** The backend sets the heart rate against the workouts, so it has to know those first. */
async function sendExerciseAndHeartRate({ exercise, heartRate }: HealthData): Promise<ImportResult> {
  // Without workouts the heart rate is held back too, and both count as 0. An empty list of
  // workouts is not missing and passes.
  if (!exercise) {
    if (heartRate) logger.warn('[importHealthDataMutation] No workouts data to import');
    else logger.debug('[importHealthDataMutation] No workouts nor heart rate data to import');
    return { exercise: 0, heartRate: 0 };
  }
  if (!heartRate) logger.warn('[importHealthDataMutation] No heart rate data to import');
  // If this request fails, the heart rate is not sent. If the next one fails, the workouts are
  // stored but neither kind appears in the result.
  const { importExercise } = await client.request(ImportExerciseMutation, { input: exercise });
  // The request goes out even without heart rate, then with an empty list.
  const { importMetrics } = await client.request(ImportHeartRateMutation, { heartRate: heartRate ?? [] });
  return { exercise: importExercise, heartRate: importMetrics };
}

/**
 * Object.keys gives plain strings; this narrows them to the keys that start accepts.
 */
const isSingle = (key: string): key is Single => key in SENDERS;

/** The next daily run sums up the days from that of the newest single value on. So these wait until their sums are stored. */
const SUMS: Partial<Record<Single, Single>> = { steps: 'stepSum', waterConsumption: 'waterIntakeSum' };

interface Import {
  healthData: HealthData;
  /** The next run reads these days again, so what is kept back is not lost. */
  isDaily?: boolean;
}

/** Sends all kinds at once. One that fails is logged and keeps none of the others back, but for the single values of a daily sum. */
export async function importHealthDataMutation({ healthData, isDaily = false }: Import) {
  // Holds the promise of each kind once it has started, so that a sum asked for by its single
  // values and again by the loop is sent once.
  const sent: Partial<Record<Single, Promise<ImportResult>>> = {};
  // In a daily run start('steps') first calls start('stepSum') and sends the steps when that has
  // resolved. If the sum fails, the steps are not sent, and their promise rejects with the same
  // error, so both kinds are logged as failed. If there is no sum to send, it resolves with 0 and
  // the steps follow.
  const start = (key: Single): Promise<ImportResult> => {
    // Outside a daily run this is false, and the kind is sent without waiting.
    const sum = isDaily && SUMS[key];
    return (sent[key] ??= sum ? start(sum).then(() => send(key, healthData)) : send(key, healthData));
  };
  // The requests begin while this list is built, not when it is awaited below.
  const tasks: [string, Promise<ImportResult>][] = [
    ['exerciseAndHeartRate', sendExerciseAndHeartRate(healthData)],
    ...Object.keys(SENDERS)
      .filter(isSingle)
      .map((key): [string, Promise<ImportResult>] => [key, start(key)]),
  ];
  const outcomes = await Promise.allSettled(tasks.map(([, task]) => task));
  const result: ImportResult = {};
  outcomes.forEach((outcome, index) => {
    // allSettled keeps the order of its input, so the index leads back to the name of the task.
    const key = tasks[index]?.[0];
    if (outcome.status === 'rejected') {
      logger.error(`[importHealthDataMutation] Promise for ${key} failed`, { error: outcome.reason });
      return;
    }
    // The shared task adds two entries here, the others one.
    Object.assign(result, outcome.value);
    logger.debug(`[importHealthDataMutation] Successfully imported ${key} data`, { total: outcome.value });
  });
  return result;
}
