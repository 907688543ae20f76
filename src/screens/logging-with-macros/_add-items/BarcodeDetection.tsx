/*
 * Shows the barcode camera with an onboarding link laid over it, or a plain view with the same
 * link when there is no camera to scan with. The device lookup decides both which view is drawn
 * and whether a missing camera is reported to the log. isModeActive is handed on to the camera,
 * and it also holds the report back while the panel is out of use.
 */
import { memo, useEffect } from 'react';
import { View } from 'react-native';

import { CameraPermissionsHandler } from '@/components/camera/CameraPermissionsHandler';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { logger } from '@/lib/instrumentation/logger';
import { isSimulated } from '@/platform/camera/CameraDevice';
import { useBarcodeCamera } from '@/platform/camera/useCameraDevice';

import { BarcodeCamera } from './barcode/BarcodeCamera';
import { ShowOnboardingButton } from './ShowOnboardingButton';

/** A camera can take a moment to be found. */
const MISSING_MS = 1000;

/**
 * Warns only when the camera has been missing for MISSING_MS without a break, so the short wait at
 * the start leaves no trace in the log.
 */
function useReportMissingCamera(isMissing: boolean): void {
  const timeout = useTimeout();
  useEffect(() => {
    // A camera found after 400 ms, or a panel left by then, ends up here and cancels the pending
    // warning.
    if (!isMissing) return timeout.clear();
    const report = () => logger.warn('[BarcodeDetection] No back camera device available');
    timeout.set({ callback: report, delay: MISSING_MS });
  }, [isMissing, timeout]);
}

/** Finds a product by its barcode. */
export const BarcodeDetection = memo(function BarcodeDetection({
  isModeActive = true,
}: {
  isModeActive?: boolean;
}) {
  // Styles follow the theme.
  const styles = createStyles(useTheme());
  const device = useBarcodeCamera();
  // A simulated device counts as no camera, but device stays set, which is how the view below
  // knows to explain itself.
  const camera = device && !isSimulated(device) ? device : undefined;
  useReportMissingCamera(isModeActive && !camera);
  // getState reads the action without subscribing, so changes in the store don't draw the camera
  // anew.
  const { showOnboardingVideo } = useLoggingWithMacrosState.getState();
  const link = (
    <ShowOnboardingButton mode="barcode" onPress={() => showOnboardingVideo('barcode')} type="textButton" />
  );
  // With no device at all only the link shows, since one may still turn up. The headline is kept
  // for a simulated device, where waiting won't help.
  if (!camera)
    return (
      <View style={styles.withoutCamera}>
        {device && (
          <Headline style={styles.text}>
            Barcode scanning only works on a device with a physical camera
          </Headline>
        )}
        {link}
      </View>
    );
  // The link's place spans the width of the camera. With box-none it takes no touches itself, so
  // only the link does and the rest reach what lies beneath.
  return (
    <CameraPermissionsHandler>
      <BarcodeCamera device={camera} isModeActive={isModeActive} />
      <View pointerEvents="box-none" style={styles.linkPlace}>
        <View style={styles.link}>{link}</View>
      </View>
    </CameraPermissionsHandler>
  );
});

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  withoutCamera: {
    alignItems: 'center',
    backgroundColor: colors.background.primary,
    flex: 1,
    gap: spacing.m,
    justifyContent: 'center',
  },
  text: { maxWidth: '70%', textAlign: 'center' },
  linkPlace: { alignItems: 'center', bottom: 16, left: 20, position: 'absolute', right: 20 },
  link: {
    backgroundColor: colors.background.primary,
    borderRadius: 20,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
}));
