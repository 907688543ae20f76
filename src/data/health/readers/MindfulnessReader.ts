/*
 * Reads mindful sessions from HealthKit and shapes them into an import input, with the heart rate
 * measured during each session added to it. getHealthData drives the read and is handed the range
 * reader of the current platform as a callback. On iOS the permission comes first, then the
 * samples, then the statistics; on Android the answer is null.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { MobilePlatform } from '@/data/gql/enums';
import type { ImportMindfulnessInput } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { healthKit } from '@/platform/health-store/healthKit';

import { getHealthData, type HealthReadOptions, nothingStored } from '../getHealthData';
import { getQueryDatesAndClientDates } from '../healthDateRanges';
import { HEALTH_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';
import { getHeartRateStats } from './HeartRateReader';
import { withStatsOfEach } from './withStatsOfEach';

export const hasRequestedMindfulTimePermissions = () =>
  hasRequestedDataPermissions(HEALTH_PERMISSIONS.mindfulTime);

async function getMindfulSessionsInRangeForIOS(from: Date, to: Date): Promise<ImportMindfulnessInput> {
  await demandPermissions(HEALTH_PERMISSIONS.mindfulTime, 'mindful sessions');
  const { queryDates, clientDates } = getQueryDatesAndClientDates(from, to);
  const samples = await healthKit.readCategories('HKCategoryTypeIdentifierMindfulSession', ...queryDates);
  const sessions = samples.map(({ uuid, startDate, endDate }) => ({
    startTime: startDate.getTime(),
    endTime: endDate.getTime(),
    externalId: uuid,
  }));
  // A failed heart rate read costs the statistics, not the import: with three sessions and one
  // rejected read, all three still go out, without metricStats.
  const mindfulTime = await withStatsOfEach(
    sessions,
    async ({ startTime, endTime }) => ({
      heartRate: await getHeartRateStats(new Date(startTime), new Date(endTime)),
    }),
    '[getMindfulSessionsInRangeForIOS] error getting mindful session stats',
  );
  return { mindfulTime, ...clientDates, platform: MobilePlatform.Ios };
}

/**
 * Answers null instead of an input with an empty list, which is why the type argument of
 * getHealthData below includes null. No permission is asked for.
 */
async function getMindfulSessionsForAndroid(): Promise<null> {
  logger.debug('[getMindfulSessionsForAndroid] not supported in Health Connect');
  return null;
}

export const getMindfulSessionsFromHealthApp = ({ defaultDate, maxDaysToQuery }: HealthReadOptions = {}) =>
  getHealthData<ImportMindfulnessInput | null>({
    defaultDate,
    maxDaysToQuery,
    dataType: 'mindfulSessions',
    getMostRecentByTimestamp: nothingStored,
    getDataInRange: DevicePlatform.isIOS ? getMindfulSessionsInRangeForIOS : getMindfulSessionsForAndroid,
  });
