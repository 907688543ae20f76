import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { StartupDataManager } from '@/data/start-up/StartupDataManager';
import { pullDaysAnew } from '@/data/sync/pullDaysAnew';
import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import type { SensorRefreshResult, SensorRefreshTrigger } from './GlucoseSource';
import { RefreshSensorDataWithStatus } from './graphql/RefreshSensorDataWithStatus';
import type { SensorConfiguration } from './matchOnConfigs';

const G7_DAYS = 3;

/** A G7 can deliver readings days later, so a member who asks for them gets the last days anew. */
const getStartDate = (trigger: SensorRefreshTrigger, model?: string) =>
  trigger === 'user_initiated' && model === 'g7'
    ? shiftClientDate(getTodaysDateFormatted(), -G7_DAYS)
    : undefined;

/** Asks the backend for new readings, and then what it knows of the sensor. */
export async function refreshSensorData(
  trigger: SensorRefreshTrigger,
  configuration: SensorConfiguration | null,
): Promise<SensorRefreshResult | null> {
  const startDate = getStartDate(trigger, configuration?.model);
  const { refreshSensorDataWithStatus } = await unlessRefused(
    cacheClient.mutate({
      mutation: RefreshSensorDataWithStatus,
      variables: { priority: trigger, startDate },
    }),
  );
  if (startDate && refreshSensorDataWithStatus?.recordsImported)
    await pullDaysAnew('glucose', [parseDate(startDate), Date.now()]);
  await StartupDataManager.reloadStartupData();
  return refreshSensorDataWithStatus ?? null;
}
