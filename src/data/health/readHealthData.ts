/*
 * Reads the wanted kinds of data from the phone's health store, HealthKit on iOS and Health
 * Connect elsewhere, into one HealthData object. It first checks that the store can be read at
 * all, then picks the readers from HEALTH_READERS and runs them side by side with the same
 * options. Each outcome is judged on its own: failures and nulls leave their key out, and the rest
 * is put together under the reader's key.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { logger } from '@/lib/instrumentation/logger';
import { healthConnect } from '@/platform/health-store/healthConnect';
import { healthKit } from '@/platform/health-store/healthKit';

import type { HealthReadOptions } from './getHealthData';
import type { HealthData } from './HealthData';
import { getHeightFromHealthApp, getWeightAverageByDayFromHealthApp } from './readers/BodyReader';
import {
  getActiveEnergyBurnedFromHealthApp,
  getBasalEnergyBurnedFromHealthApp,
} from './readers/EnergyReader';
import { getHeartRateFromHealthApp } from './readers/HeartRateReader';
import { getMindfulSessionsFromHealthApp } from './readers/MindfulnessReader';
import {
  getBasalBodyTemperatureFromHealthApp,
  getMenstruationFromHealthApp,
} from './readers/ReproductiveReader';
import { getSleepFromHealthApp } from './readers/SleepReader';
import { getStepsFromHealthApp, getStepSumByDayFromHealthApp } from './readers/StepsReader';
import { getWaterIntakeFromHealthApp, getWaterIntakeSumByDayFromHealthApp } from './readers/WaterReader';
import { getWorkoutsFromHealthApp } from './readers/WorkoutReader';

export interface ImportOptions {
  skipMetrics?: (keyof HealthData)[];
  reproductiveHealthImportEnabled?: boolean;
}

/**
 * The -? makes every kind required, so a kind added to HealthData does not compile without a
 * reader.
 */
type Readers = {
  [Key in keyof HealthData]-?: (options: HealthReadOptions) => Promise<HealthData[Key] | null>;
};

/** One for each kind of data, in the order of the log. */
export const HEALTH_READERS: Readers = {
  activeEnergyBurned: getActiveEnergyBurnedFromHealthApp,
  basalEnergyBurned: getBasalEnergyBurnedFromHealthApp,
  exercise: getWorkoutsFromHealthApp,
  sleep: getSleepFromHealthApp,
  heartRate: getHeartRateFromHealthApp,
  steps: getStepsFromHealthApp,
  waterConsumption: getWaterIntakeFromHealthApp,
  mindfulness: getMindfulSessionsFromHealthApp,
  height: getHeightFromHealthApp,
  weightAverage: getWeightAverageByDayFromHealthApp,
  waterIntakeSum: getWaterIntakeSumByDayFromHealthApp,
  stepSum: getStepSumByDayFromHealthApp,
  menstruation: getMenstruationFromHealthApp,
  basalBodyTemperature: getBasalBodyTemperatureFromHealthApp,
};
/**
 * These are read only when reproductiveHealthImportEnabled is set, which by default it is not.
 */
const REPRODUCTIVE: (keyof HealthData)[] = ['menstruation', 'basalBodyTemperature'];

async function isStoreReadable(): Promise<boolean> {
  if (!DevicePlatform.isIOS) {
    // Health Connect has to be initialized before it can be read.
    const isThere = await healthConnect.initialize();
    if (!isThere) logger.error('[readHealthData] Failed to initialize Health Connect');
    return isThere;
  }
  // Both have to hold: the device has HealthKit data, and that data is not locked. iOS encrypts it
  // while the device is locked.
  const facts = await Promise.all([healthKit.isHealthDataAvailable(), healthKit.isProtectedDataAvailable()]);
  const isOpen = facts.every(Boolean);
  if (!isOpen) logger.debug('[readHealthData] Health data is not available');
  return isOpen;
}

/**
 * Serves the log alone. A list counts its entries, sleep counts its stages, and a single object
 * such as a height counts as 1.
 */
function countOf(data: object): number {
  if (Array.isArray(data)) return data.length;
  return 'sleepStages' in data && Array.isArray(data.sleepStages) ? data.sleepStages.length : 1;
}

/** Reads all kinds at once. One that cannot be read is logged and missing. */
export async function readHealthData({
  skipMetrics = [],
  reproductiveHealthImportEnabled = false,
  ...options
}: ImportOptions & HealthReadOptions): Promise<HealthData> {
  // An unreadable store gives an empty object, not an error, so callers see it as if each kind
  // were missing.
  if (!(await isStoreReadable())) return {};
  const isWanted = (key: string) => {
    const isSkipped = skipMetrics.some((skipped) => skipped === key);
    if (isSkipped) logger.debug(`[readHealthData] Skipping read ${key} data`);
    // Being skipped outweighs the reproductive setting: a kind in skipMetrics is not read even
    // when that setting is on.
    return !isSkipped && (reproductiveHealthImportEnabled || !REPRODUCTIVE.some((kind) => kind === key));
  };
  const reads = Object.entries(HEALTH_READERS).filter(([key]) => isWanted(key));
  // A reader that rejects does not stop the others, as it would with Promise.all.
  const outcomes = await Promise.allSettled(reads.map(([, read]) => read(options)));
  // Returning an empty list drops the kind, returning one pair keeps it.
  const found = outcomes.flatMap((outcome, index) => {
    const key = reads[index]?.[0] ?? '';
    if (outcome.status === 'rejected') {
      logger.error(`[readHealthData] Promise for ${key} failed`, { error: outcome.reason });
      return [];
    }
    // An empty list passes this check, so its key stays in the result; null and undefined do not.
    if (!outcome.value) {
      logger.debug(`[readHealthData] Read null data for ${key}`);
      return [];
    }
    logger.debug(`[readHealthData] Successfully read ${key} data`, { total: countOf(outcome.value) });
    return [[key, outcome.value]];
  });
  return Object.fromEntries(found);
}
