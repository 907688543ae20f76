import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';

import type { ProvidedImage } from '@/components/camera/CameraControls';
import { CameraWithCameraRollSelector } from '@/components/camera/CameraWithCameraRollSelector';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { Animation } from '@/design-system/press/Animation';

import { QuickLogNavigationContainer } from './QuickLogNavigationContainer';
import { QuickPhotoLogReview } from './QuickPhotoLogReview';
import { useSaveQuickMeal } from './useSaveQuickMeal';

const slide = <Motion extends typeof SlideInDown | typeof SlideOutDown>(motion: Motion) =>
  motion.duration(300).easing(Animation.Ease.InOutCubic);

/** Logs a meal by one photo. Holding the camera's trigger saves it at once. */
export function QuickPhotoLoggingWithMacros() {
  const [cameraIsVisible, setCameraIsVisible] = useState(
    () => !useQuickLoggingWithMacrosState.getState().image,
  );
  const wasOpened = useRef(false);
  useEffect(() => {
    wasOpened.current = true;
  }, []);
  const closeCamera = useCallback(() => setCameraIsVisible(false), []);
  const save = useSaveQuickMeal('QuickPhotoLoggingWithMacros', 'SAVE_QUICK_PHOTO_LOGGING_WITH_MACROS');

  const takeImage = useCallback(
    async ({ imageInfo, wasLongPress }: ProvidedImage) => {
      useQuickLoggingWithMacrosState.getState().setImage(imageInfo);
      if (!wasLongPress) closeCamera();
      else if (await save())
        posthogCaptureMacroTrackingEvent('Quick Photo Logging - Long Pressed Capture to Quick Save Log');
    },
    [closeCamera, save],
  );
  return (
    <QuickLogNavigationContainer
      closeHandler={cameraIsVisible ? closeCamera : undefined}
      showChrome={!cameraIsVisible}>
      <QuickPhotoLogReview onSave={save} setCameraIsVisible={setCameraIsVisible} />
      {cameraIsVisible && (
        <Animated.View
          entering={wasOpened.current ? slide(SlideInDown) : undefined}
          exiting={slide(SlideOutDown)}
          style={StyleSheet.absoluteFill}>
          <CameraWithCameraRollSelector
            closeOnImageProvided={false}
            longPressCaptureEnabled
            onClosePress={closeCamera}
            onImageProvided={takeImage}
          />
        </Animated.View>
      )}
    </QuickLogNavigationContainer>
  );
}
