/*
 * Moves glucose readings from the phone's health store to the backend and presents that as a
 * GlucoseSource. A refresh reads, imports, reloads the startup data and then syncs the local
 * database, each step waiting for the one before. useSensorLink wraps that run with loading state
 * and the backend's status, and this hook replaces the sync time and error with ones based on the
 * newest glucose value.
 */
import { useCallback, useMemo } from 'react';

import { syncDatabaseAfterImport, syncDatabaseWithTimeout } from '@/data/dbConfig/syncDatabase';
import { REAL_GLUCOSE_KINDS } from '@/data/glucose/UiGlucose';
import { useGetMostRecentGlucose } from '@/data/glucose/useGetMostRecentGlucose';
import { shouldPromptForGlucosePermissions } from '@/data/health/healthPermissions';
import { displayConnectToHealthScreen, openHealthSettings } from '@/data/health/healthPermissionsModal';
import { importGlucoseMutation } from '@/data/health/importGlucose';
import { getGlucoseFromHealthApp } from '@/data/health/readers/GlucoseReader';
import { useHealth } from '@/data/health/useHealth';
import { StartupDataManager } from '@/data/start-up/StartupDataManager';
import { whileSignedIn } from '@/lib/auth/whileSignedIn';
import { displayableRelativeDateTime } from '@/lib/dateHelper/dateTexts';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import type { GlucoseSource, SensorRefreshTrigger } from './GlucoseSource';
import { useCurrentSensorConfiguration } from './useCurrentSensorConfiguration';
import { useSensorLink } from './useSensorLink';

/**
 * A trigger without an entry, such as 'auto', is captured under the general sync name.
 */
const EVENTS: Partial<Record<SensorRefreshTrigger, string>> = {
  user_initiated: 'Device Health Sensor - Manual sync',
  user_app_focus: 'Device Health Sensor - Auto sync on foreground',
};

async function connectToHealthStore(): Promise<void> {
  if (await shouldPromptForGlucosePermissions()) displayConnectToHealthScreen('deviceHealthGlucoseSource');
  else openHealthSettings();
}
/**
 * Defined outside the hook, so it keeps one identity and needn't be a dependency of the memo
 * below. A failure is reported here and doesn't reach the caller.
 */
const connect = () =>
  void connectToHealthStore().catch((error: unknown) => sendErrorReport(error, 'deviceHealthGlucoseSource'));

/** The readings that the sensor's own app leaves in the phone's health store. The app takes them to the backend. */
export function useDeviceHealthGlucoseSource(): GlucoseSource {
  const model = useCurrentSensorConfiguration()?.model;
  const newest = useGetMostRecentGlucose(REAL_GLUCOSE_KINDS);
  const isConnected = useHealth(({ healthPermissionsGiven }) => healthPermissionsGiven);
  const run = useCallback(
    async (trigger: SensorRefreshTrigger = 'auto') => {
      // Nobody has asked for it, and it could only fail.
      if (!isConnected && trigger === 'user_app_focus') return null;
      posthogCapture(EVENTS[trigger] ?? 'Device Health Sensor - Sync');
      // The order matters: the reload and the sync can only bring back readings that the import
      // has already delivered. A step that throws skips the rest, and the error passes through the
      // refresh of useSensorLink to its caller.
      const readings = await whileSignedIn(getGlucoseFromHealthApp);
      await importGlucoseMutation(readings);
      await StartupDataManager.reloadStartupData();
      await (readings.length ? syncDatabaseAfterImport() : syncDatabaseWithTimeout());
      return null;
    },
    [isConnected],
  );
  const link = useSensorLink(run);
  const lastSynced = newest.value?.time ?? null;
  const hasError = link.hasError || newest.error !== null;
  // The link is spread first, so that the values named after it win over its own.
  return useMemo(
    () => ({
      ...link,
      lastSynced,
      lastSyncedString: lastSynced ? displayableRelativeDateTime(lastSynced) : 'Unknown',
      hasError,
      isBiosensor: model === 'stelo',
      isG7: model === 'g7',
      connect,
      onboard: connect,
    }),
    [hasError, lastSynced, link, model],
  );
}
