/*
 * Holds a camera permission status for the component that calls the hook, together with the
 * actions that can change it. Checking and requesting both end in `keep`, which stores the answer.
 * Opening the settings leaves the status alone and sets a flag, so that the next return to the
 * foreground checks again. Mounting checks nothing: the status stays 'loading' until a caller
 * starts a check or a request.
 */
import { useMemo, useRef, useState } from 'react';

import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { logger } from '@/lib/instrumentation/logger';
import { checkCameraPermission, requestCameraPermission } from '@/platform/camera/cameraPermission';
import { isAllowed } from '@/platform/permission';
import { openSettings } from '@/platform/settings';

import { hasCameraPermissions } from './hasCameraPermissions';

export type CameraPermissionStatus = 'loading' | 'granted' | 'not_granted';

const REASON = {
  title: 'Camera Permission',
  message: 'This app needs access to your camera to take photos of your meals.',
  buttonNeutral: 'Ask Me Later',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

async function askForCamera(): Promise<boolean> {
  try {
    const permission = await checkCameraPermission();
    // Only 'denied' leads to a request; another answer is judged as it stands.
    return isAllowed(permission === 'denied' ? await requestCameraPermission(REASON) : permission);
  } catch (error) {
    logger.error('[useCameraPermission] Error requesting permissions:', { error });
    return false;
  }
}

/** Whether a screen may use the camera, and the ways to change that. Each screen finds out anew. */
export function useCameraPermission() {
  const [cameraPermissionStatus, setStatus] = useState<CameraPermissionStatus>('loading');
  const isInSettings = useRef(false);
  const actions = useMemo(() => {
    const keep = (mayUse: boolean) => {
      setStatus(mayUse ? 'granted' : 'not_granted');
      return mayUse;
    };
    return {
      getPermissions: async () => void keep(await hasCameraPermissions()),
      requestPermissions: async () => keep(await askForCamera()),
      openSettings() {
        isInSettings.current = true;
        void openSettings();
      },
    };
  }, []);

  useDoOnAppForegrounded(() => {
    // Clearing the flag here gives one check per trip to the settings. Other returns to the
    // foreground cause none.
    if (!isInSettings.current || cameraPermissionStatus !== 'not_granted') return;
    isInSettings.current = false;
    void actions.getPermissions();
  });
  return useMemo(() => ({ cameraPermissionStatus, ...actions }), [cameraPermissionStatus, actions]);
}
