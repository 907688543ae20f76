/*
 * Splits a health import into three steps: settle the permissions, read and send the data, then
 * refetch the days concerned. healthImportSteps fixes their order, and each step takes the same
 * options and hands no result to the next. A step reports failure by throwing. A given defaultDate
 * steers both the days that are read and those that are refetched.
 */
import { subDays } from 'date-fns/subDays';
import { AppState } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { whileSignedIn } from '@/lib/auth/whileSignedIn';
import { logger } from '@/lib/instrumentation/logger';

import { DEFAULT_DAYS_TO_QUERY } from './getHealthData';
import { getPermissionsForIOS } from './healthPermissionLists';
import { checkIfSomePermissionsAreGrantedAndroid, requestPermissionsForIOS } from './healthPermissions';
import { importHealthDataMutation } from './importHealthDataMutation';
import { type ImportOptions, readHealthData } from './readHealthData';
import { refetchHealthData } from './refetchHealthData';

interface StepOptions extends ImportOptions {
  defaultDate?: Date;
  /** Hears that the member has taken all permissions back. */
  onPermissionsLost: () => Promise<void>;
}

/**
 * On an iPhone the result of the request is not looked at, so the import goes on whatever it was.
 * On Android a single granted permission is enough to go on.
 */
async function checkPermissions(options: StepOptions): Promise<void> {
  if (DevicePlatform.isIOS) {
    await requestPermissionsForIOS(getPermissionsForIOS(options));
    return;
  }
  if (await checkIfSomePermissionsAreGrantedAndroid()) return;
  // Awaited before the throw, so the loss has been dealt with by the time the step fails.
  await options.onPermissionsLost();
  throw new Error('[checkPermissions] Health Connect is not connected');
}

async function importHealthData({ defaultDate, ...options }: StepOptions): Promise<void> {
  // Health Connect can be read only while the member sees the app.
  if (!DevicePlatform.isIOS && AppState.currentState !== 'active') {
    logger.debug('[importHealthData] App is not in active state. Skipping import');
    // Returns without an error: nothing is read or sent, but the step does not count as failed.
    return;
  }
  // A day that the member asks for is read whole.
  const healthData = await whileSignedIn(() =>
    readHealthData({ ...options, defaultDate, skipMostRecentCheck: defaultDate !== undefined }),
  );
  logger.debug(
    `[importHealthData] Imported health data for platform: ${DevicePlatform.isIOS ? 'ios' : 'android'}`,
  );
  await importHealthDataMutation({ healthData, isDaily: true });
}

/**
 * For 10 May this refetches from 8 May to 10 May, as far back as the readers go by default.
 * Without a defaultDate it counts back from now.
 */
const finishImport = ({ defaultDate: until = new Date() }: StepOptions): Promise<void> =>
  refetchHealthData({ since: subDays(until, DEFAULT_DAYS_TO_QUERY), until });

/** What a run does, in this order. The member reads the names. */
export const healthImportSteps: { name: string; run: (options: StepOptions) => Promise<void> }[] = [
  { name: 'Checking health permissions', run: checkPermissions },
  { name: 'Processing health data', run: importHealthData },
  { name: 'Finishing up', run: finishImport },
];
