/*
 * Reads a span of past days from the phone's health store and sends it to the backend. Glucose is
 * read and imported first, by its own route. The other kinds are then read in turn into one
 * object, sent with one mutation and compared with what comes back as stored. A throw from any of
 * these steps ends the run and becomes a failed result, so glucose may already be imported when
 * the result says failure.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { AppState } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import type { TrendMetric } from '@/data/gql/enums';
import { whileSignedIn } from '@/lib/auth/whileSignedIn';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { logger } from '@/lib/instrumentation/logger';

import { BACKFILLS } from './backfillMetrics';
import type { HealthReadOptions } from './getHealthData';
import type { HealthData } from './HealthData';
import { importGlucoseInChunks } from './importGlucose';
import { importHealthDataMutation } from './importHealthDataMutation';
import { getGlucoseFromHealthApp } from './readers/GlucoseReader';
import { HEALTH_READERS } from './readHealthData';
import { toSafeGlucoseImportError } from './toSafeGlucoseImportError';

type BackfillResult =
  | { success: true }
  /** Where the backend has only not stored some kinds, other days can still be tried. */
  | { success: false; error: string; canGoOn?: boolean };

async function backfillGlucose(options: HealthReadOptions): Promise<void> {
  try {
    await importGlucoseInChunks(await whileSignedIn(() => getGlucoseFromHealthApp(options)));
  } catch (error) {
    // backfillHealthData logs this error's message and returns it, so its wording is settled here.
    throw toSafeGlucoseImportError(error);
  }
  logger.debug('[backfillHealthData] Fetched and imported glucose data');
}

/** One kind after the other: a month of each is much for a phone. */
async function readOthers(keys: (keyof HealthData)[], options: HealthReadOptions): Promise<HealthData> {
  const found: [string, unknown][] = [];
  // Exercise and heart rate trends both read heartRate; the Set has it read once.
  for (const key of new Set(keys)) {
    // The app's state is looked at after the read. When the check below throws, this kind and all
    // that was found before it are dropped.
    const data = await HEALTH_READERS[key](options);
    // Health Connect can be read only while the member sees the app. Some readers then give what they have.
    if (!DevicePlatform.isIOS && AppState.currentState !== 'active')
      throw new Error(`The member has left the app while ${key} was read`);
    // An empty array is truthy and is still sent. A falsy result is left out, so it can't count as
    // refused later.
    if (data) found.push([key, data]);
    logger.debug(`[backfillHealthData] Fetched data for ${key}`);
  }
  return Object.fromEntries(found);
}

/** Imports all that the health store knows of these trends over the days of the range. Never rejects. */
export async function backfillHealthData(
  metrics: TrendMetric[],
  range: { startDate: Date; endDate: Date },
): Promise<BackfillResult> {
  const [startDate, endDate] = [startOfDay(range.startDate), endOfDay(range.endDate)];
  // From the start of 1 March to the end of 3 March is a millisecond short of 72 hours, which
  // rounds up to 3 days. With a 25-hour day among them it rounds up to 4.
  const options = {
    defaultDate: endDate,
    skipMostRecentCheck: true,
    maxDaysToQuery: Math.ceil((endDate.getTime() - startDate.getTime()) / (24 * HOUR_MS)),
  };
  // flatMap spreads an array but keeps the string 'glucose' as one item: GlucoseAvg and
  // SleepDuration give ['glucose', 'sleep']. A trend without an entry adds nothing.
  const reads = metrics.flatMap((metric) => BACKFILLS[metric]?.reads ?? []);
  try {
    if (reads.includes('glucose')) await backfillGlucose(options);
    const others = reads.filter((read) => read !== 'glucose');
    // For glucose trends alone `others` is empty, and the mutation still runs with an empty
    // object.
    const healthData = await whileSignedIn(() => readOthers(others, options));
    const stored = await importHealthDataMutation({ healthData });
    const refused = Object.keys(healthData).filter((key) => !(key in stored));
    if (refused.length) {
      const error = `Not stored: ${refused.join(', ')}`;
      logger.error(`[backfillHealthData] ${error}`);
      return { success: false, error, canGoOn: true };
    }
    logger.info('[backfillHealthData] Successfully completed backfill', {
      metrics: metrics.join(', '),
      startDate: startDate.toISOString(),
      endDate: endDate.toISOString(),
    });
    return { success: true };
  } catch (failure) {
    const error = failure instanceof Error ? failure.message : 'Unknown error occurred';
    logger.error(`[backfillHealthData] Error during backfill: ${error}`);
    // canGoOn stays unset here, which sets a thrown error apart from kinds that were merely not
    // stored.
    return { success: false, error };
  }
}
