/*
 * Explains why the camera is wanted and offers one button that leads to the settings. It holds no
 * state and reads no permission itself: the parent decides when to mount it and passes in what the
 * button does. The panel takes its size from the parent through flex, so it can fill the place of
 * a camera picture.
 */
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title } from '@/design-system/typography/older/Title';

/** Stands where the live picture would be. */
export function CameraNoPermissions({ onOpenSettings }: { onOpenSettings: () => void }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.panel}>
      <Title size="xlarge" style={styles.text}>
        Tidera still needs camera permissions.
      </Title>
      <Callout color="secondary" style={styles.text}>
        Enable automatic ingredient identification by logging photos of your meals.
      </Callout>
      <TideraButton
        buttonId="cameraNoPermissions.openSettings"
        onPress={onOpenSettings}
        size="medium"
        title="Open Settings"
        type="tinted"
      />
    </View>
  );
}

/**
 * The side padding is the screen's own, which keeps the centred text off the edges.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  panel: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    flex: 1,
    gap: spacing.m,
    justifyContent: 'center',
    paddingHorizontal: Layout.padding.screenHorizontal,
  },
  text: { textAlign: 'center' },
}));
