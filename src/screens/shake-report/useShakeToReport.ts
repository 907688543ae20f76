/*
 * Listens for shakes while the feature flag is on and opens the report screen with a picture of
 * what was on view. Samples go from the accelerometer to a detector, which calls openShakeReport;
 * that checks the navigation, takes the picture and navigates. A flag shared by the whole module
 * keeps a second opening out while the first is under way.
 */
import { useEffect } from 'react';

import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { navigationRef } from '@/navigation/core/navigationRef';
import { watchAccelerometer } from '@/platform/accelerometer';

import { createShakeDetector } from './_utils/createShakeDetector';
import { captureCurrentScreen } from './_utils/screenshot/captureCurrentScreen';

type Navigation = Pick<typeof navigationRef, 'getCurrentRoute' | 'getRootState' | 'isReady' | 'navigate'>;

const ACCELEROMETER_INTERVAL_MS = 50;

let isOpeningShakeReport = false;

/** Opens the report with a picture of the screen on which the phone was shaken. */
export async function openShakeReport(navigation: Navigation): Promise<void> {
  if (isOpeningShakeReport || !navigation.isReady()) return;
  const route = navigation.getCurrentRoute();
  // The report's route is missing from the root state in some states of the app, and navigating
  // there would then lead nowhere.
  const canOpen = navigation.getRootState()?.routeNames?.includes('ShakeReport');
  if (!canOpen || route?.name === 'ShakeReport') return;
  // Must be set before the first await, or a second shake during the capture would get through.
  isOpeningShakeReport = true;
  try {
    posthogCapture('Internal - Shake Report - opened', { source: 'shake' });
    const screenshotUri = await captureCurrentScreen();
    navigation.navigate('ShakeReport', { screenshotUri, screenName: route?.name ?? null });
  } finally {
    isOpeningShakeReport = false;
  }
}

/** Lets those who build the app shake the phone wherever something is wrong. */
export function useShakeToReport(navigation: Navigation): void {
  const isOn = Boolean(useFeatureFlag('alpha_user'));
  useEffect(() => {
    if (!isOn) return;
    const detect = createShakeDetector(() => {
      openShakeReport(navigation).catch((error: unknown) =>
        logger.error('[ShakeReport] Failed to open report', { error }),
      );
    });
    // The returned value becomes the effect's cleanup, so watching ends on unmount or when the
    // flag goes off.
    return watchAccelerometer(ACCELEROMETER_INTERVAL_MS, (pull) => detect(pull, Date.now()));
  }, [isOn, navigation]);
}
