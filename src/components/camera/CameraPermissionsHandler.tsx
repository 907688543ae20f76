/*
 * Gates its children behind the camera permission. On mount it asks for the status and,
 * separately, for the right to save photos; the status then picks between a spinner, the children
 * and a panel with a way to the settings. The children are not mounted before the permission is
 * granted, so a camera among them cannot start early.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { MiniButton } from '@/design-system/buttons/MiniButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title } from '@/design-system/typography/older/Title';
import { useCameraPermission } from '@/lib/cameraHelpers/useCameraPermission';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { requestSavePermission } from '@/platform/photoLibrary';

/** Shows its children once the camera may be used, and until then the way to allow it. */
export function CameraPermissionsHandler({ children }: { children: ReactNode }) {
  const styles = createStyles(useTheme());
  const { cameraPermissionStatus, getPermissions, openSettings } = useCameraPermission();
  useEffect(() => {
    // The two requests don't wait for each other, and each has its own catch, so a failure in one
    // is reported without stopping the other. The result of the save request isn't used here: a
    // refusal there doesn't hide the children.
    getPermissions().catch((error) => sendErrorReport(error, 'CameraPermissionsHandler'));
    requestSavePermission().catch((error) => sendErrorReport(error, 'CameraPermissionsHandler'));
  }, [getPermissions]);

  if (cameraPermissionStatus === 'loading') return <LoadingIndicator size="large" />;
  if (cameraPermissionStatus === 'granted') return children;
  return (
    <View style={styles.panel}>
      <Title size="xlarge" style={styles.text}>
        Tidera still needs camera permissions.
      </Title>
      <Callout color="secondary" style={styles.text}>
        Allow camera permissions to include photos of your meals, use barcode scanning, and detection of meal
        items.
      </Callout>
      <MiniButton onPress={openSettings} title="Try again" type="high" />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  panel: {
    alignItems: 'center',
    backgroundColor: colors.background.secondary,
    flex: 1,
    gap: spacing.m,
    justifyContent: 'center',
    paddingHorizontal: Layout.padding.screenHorizontal,
  },
  text: { textAlign: 'center' },
}));
