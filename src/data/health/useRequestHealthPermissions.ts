/*
 * Builds the permission request that fits the platform. On iOS the list depends on two switches,
 * for reproductive health and for glucose; on Android it is one fixed list. The returned function
 * changes when a switch does, and nothing is asked before it is called.
 */
import { useCallback } from 'react';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';

import { getPermissionsForIOS, PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID } from './healthPermissionLists';
import {
  type HealthPermissionRequestResult,
  requestPermissionsForAndroid,
  requestPermissionsForIOS,
} from './healthPermissions';
import { useReproductiveHealthImportIsEnabled } from './useReproductiveHealthImportIsEnabled';

/** Gives the function that asks for all that is read from this member's health store. */
export function useRequestHealthPermissions(): () => Promise<HealthPermissionRequestResult> {
  const reproductiveHealthImportEnabled = useReproductiveHealthImportIsEnabled();
  // Without a sensor configuration this compares undefined and gives false.
  const glucoseImportEnabled = useCurrentSensorConfiguration()?.connection === 'mobile';
  return useCallback(
    () =>
      DevicePlatform.isIOS
        ? requestPermissionsForIOS(
            getPermissionsForIOS({ reproductiveHealthImportEnabled, glucoseImportEnabled }),
          )
        : requestPermissionsForAndroid(PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID),
    [glucoseImportEnabled, reproductiveHealthImportEnabled],
  );
}
