/*
 * Switches the photo mode between the camera and the review beneath it. A captured image is
 * written to the store first; a normal press then closes the camera to show the review, while a
 * long press saves straight away.
 */
import { useCallback, useState } from 'react';

import type { ProvidedImage } from '@/components/camera/CameraControls';
import { CameraWithCameraRollSelector } from '@/components/camera/CameraWithCameraRollSelector';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { SlideUpOverlay } from '@/design-system/layout/SlideUpOverlay';

import { QuickLogNavigationContainer } from './QuickLogNavigationContainer';
import { QuickPhotoLogReview } from './QuickPhotoLogReview';
import { useSaveQuickMeal } from './useSaveQuickMeal';

/** Logs a meal by one photo. Holding the camera's trigger saves it at once. */
export function QuickPhotoLoggingWithMacros() {
  // The function runs on the first render only: a log without an image opens with the camera, one
  // with an image opens with the review.
  const [cameraIsVisible, setCameraIsVisible] = useState(
    () => !useQuickLoggingWithMacrosState.getState().image,
  );
  const closeCamera = useCallback(() => setCameraIsVisible(false), []);
  const save = useSaveQuickMeal('QuickPhotoLoggingWithMacros', 'SAVE_QUICK_PHOTO_LOGGING_WITH_MACROS');

  const takeImage = useCallback(
    async ({ imageInfo, wasLongPress }: ProvidedImage) => {
      // Must come before save, which passes no image along and relies on the store. If a long
      // press fails to save, the camera stays open and the image stays stored.
      useQuickLoggingWithMacrosState.getState().setImage(imageInfo);
      if (!wasLongPress) closeCamera();
      else if (await save())
        posthogCaptureMacroTrackingEvent('Quick Photo Logging - Long Pressed Capture to Quick Save Log');
    },
    [closeCamera, save],
  );
  // While the camera is open, going back closes it instead of the screen. A successful long press
  // still leaves, because the save has told the guard to let the screen go.
  return (
    <QuickLogNavigationContainer
      closeHandler={cameraIsVisible ? closeCamera : undefined}
      showChrome={!cameraIsVisible}>
      <QuickPhotoLogReview onSave={save} setCameraIsVisible={setCameraIsVisible} />
      <SlideUpOverlay startsInPlace>
        {cameraIsVisible && (
          <CameraWithCameraRollSelector
            closeOnImageProvided={false}
            longPressCaptureEnabled
            onClosePress={closeCamera}
            onImageProvided={takeImage}
          />
        )}
      </SlideUpOverlay>
    </QuickLogNavigationContainer>
  );
}
