/*
 * Checks and requests the right to read health data, by one path for HealthKit and another for
 * Health Connect. The iPhone path takes a question that is no longer open as a yes, while the
 * Android path compares the granted record types with the wanted ones. Readers go through
 * demandPermissions, which throws; the request functions return a result instead. On Android,
 * initialize comes before permissions are read or requested.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { healthConnect } from '@/platform/health-store/healthConnect';
import type { HealthPermissionEntry } from '@/platform/health-store/HealthConnectClient';
import { healthKit } from '@/platform/health-store/healthKit';
import type { HealthKitType } from '@/platform/health-store/HealthKitClient';

import { GLUCOSE_PERMISSIONS, type HealthPermissions } from './healthPermissionLists';

export interface HealthPermissionRequestResult {
  success: boolean;
}

/**
 * The same value goes to analytics and to the caller, so the two can't differ.
 */
const reportRequest = (success: boolean): HealthPermissionRequestResult => {
  posthogCapture('Health Import - Health Authorization Requested', { healthRequested: true, success });
  return { success };
};

/** HealthKit never tells what the member has allowed, only what it would still ask for. */
async function checkPermissionsForIOS(list: HealthKitType[]): Promise<boolean> {
  try {
    // Any status but 'shouldRequest' counts as authorized, also when the member has refused.
    const isAuthorized = (await healthKit.getRequestStatus(list)) !== 'shouldRequest';
    logger.debug(`[checkPermissionsForIOS] Permissions: ${list.join()}, isAuthorized: ${isAuthorized}`);
    return isAuthorized;
  } catch (error) {
    if (error instanceof Error)
      logger.warn(`[checkPermissionsForIOS] Error checking permissions: ${error.message}`, {
        permissions: list,
      });
    // A failed check counts as not authorized, so demandPermissions then throws its own error.
    return false;
  }
}

/**
 * Asks about each type by itself, since one status for the whole list would not say which types
 * are still open. Promise.all keeps the order of the list, so the index pairs each type with its
 * status.
 */
async function getNotGrantedPermissions(list: HealthKitType[]): Promise<HealthKitType[]> {
  const statuses = await Promise.all(list.map((type) => healthKit.getRequestStatus([type])));
  return list.filter((_, index) => statuses[index] === 'shouldRequest');
}

/** Asks for what HealthKit was not asked for yet. Success means that the question was put, not what was answered. */
export async function requestPermissionsForIOS(
  list: HealthKitType[],
): Promise<HealthPermissionRequestResult> {
  // With nothing missing, no question is put and nothing is reported, yet the result is a success.
  const missing = await getNotGrantedPermissions(list);
  return missing.length ? reportRequest(await healthKit.requestAuthorization(missing)) : { success: true };
}

/**
 * Compares record types only, not the access type. An empty list is always covered.
 */
const covers = (granted: HealthPermissionEntry[], list: HealthPermissionEntry[]) =>
  list.every(({ recordType }) => granted.some((permission) => permission.recordType === recordType));

async function getGrantedPermissionsAndroid(): Promise<HealthPermissionEntry[]> {
  await healthConnect.initialize();
  return healthConnect.getGrantedPermissions();
}

const hasRequestedDataPermissionsAndroid = async (list: HealthPermissionEntry[]): Promise<boolean> =>
  covers(await getGrantedPermissionsAndroid(), list);

/** One granted permission is a success, but not for the next member. */
export async function requestPermissionsForAndroid(
  requestedPermissions: HealthPermissionEntry[],
): Promise<HealthPermissionRequestResult> {
  // Must start before the request opens, or a sign-out while the member is answering would go
  // unnoticed.
  const isStillSignedIn = watchSignOut();
  await healthConnect.initialize();
  const grantedPermissions = await healthConnect.requestPermission(requestedPermissions);
  // Comes before any report, so a grant that outlasts the member's session is neither counted nor
  // captured.
  if (!isStillSignedIn()) return { success: false };
  if (!grantedPermissions.length) return reportRequest(false);
  // A partial grant is only logged: asking for Steps and Weight and getting Steps alone still ends
  // in success.
  if (!(await hasRequestedDataPermissionsAndroid(requestedPermissions)))
    logger.debug('[requestPermissionsForAndroid] Not all permissions were granted', {
      requestedPermissions,
      grantedPermissions,
    });
  return reportRequest(true);
}

/**
 * Any record type will do here, even one that a given reader has no use for.
 */
export const checkIfSomePermissionsAreGrantedAndroid = async (): Promise<boolean> =>
  (await getGrantedPermissionsAndroid()).length > 0;

/** Whether a kind of data can be read. On an iPhone a refused one can, and has no samples. */
export const hasRequestedDataPermissions = ({ ios, android }: HealthPermissions): Promise<boolean> =>
  DevicePlatform.isIOS ? checkPermissionsForIOS(ios) : hasRequestedDataPermissionsAndroid(android);

/** Whether the member still has to be asked for glucose. */
export const shouldPromptForGlucosePermissions = async (): Promise<boolean> =>
  DevicePlatform.isIOS
    ? (await getNotGrantedPermissions(GLUCOSE_PERMISSIONS.ios)).length > 0
    : !(await hasRequestedDataPermissionsAndroid(GLUCOSE_PERMISSIONS.android));

/**
 * Asks for glucose alone, so the member isn't asked about the other kinds at the same time.
 */
export const requestGlucosePermissions = (): Promise<HealthPermissionRequestResult> =>
  DevicePlatform.isIOS
    ? requestPermissionsForIOS(GLUCOSE_PERMISSIONS.ios)
    : requestPermissionsForAndroid(GLUCOSE_PERMISSIONS.android);

/** Readers of a kind begin with this. */
export async function demandPermissions(permissions: HealthPermissions, kind: string): Promise<void> {
  // Throws instead of returning false, so a reader that awaits it stops before its first query.
  if (!(await hasRequestedDataPermissions(permissions))) throw new Error(`No permissions to read ${kind}`);
}
