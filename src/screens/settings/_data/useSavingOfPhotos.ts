/*
 * Keeps a stored on/off choice in step with the phone's permission to save photos. While the
 * choice is on, an effect checks the permission and switches the choice off if the answer is not
 * 'granted'; the returned setter asks for permission before it switches on. Errors on both paths
 * are reported, but only the setter also shows a toast.
 */
import { useEffect } from 'react';

import { Toast } from '@/design-system/toast/Toast';
import { useSaveLogPhotosEnabledPersisted } from '@/lib/cameraHelpers/useSaveLogPhotosEnabled';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { checkSavePermission, requestSavePermission } from '@/platform/photoLibrary';

/** Whether photos of meals also go into the phone's library. It is off as soon as the phone forbids that. */
export function useSavingOfPhotos() {
  const [isOn, setIsOn] = useSaveLogPhotosEnabledPersisted();
  useEffect(() => {
    if (!isOn) return;
    // A check that fails leaves the choice as it was.
    checkSavePermission().then(
      (permission) => permission !== 'granted' && setIsOn(false),
      (error) => sendErrorReport(error, 'useSavingOfPhotos'),
    );
  }, [isOn, setIsOn]);

  async function set(shouldSave: boolean): Promise<void> {
    try {
      // Switching off never asks the phone, because `||` stops at `!shouldSave`.
      if (!shouldSave || (await requestSavePermission()) === 'granted') return setIsOn(shouldSave);
      Toast.show({
        type: 'error',
        text1: 'Photos cannot be saved.',
        text2: "Allow it in your phone's settings.",
      });
    } catch (error) {
      sendErrorReport(error, 'useSavingOfPhotos');
      Toast.show({ type: 'error', text1: 'Photos cannot be saved.', text2: 'Please try again.' });
    }
  }
  return [isOn, set] as const;
}
