/*
 * Draws the white logo file at a fixed size and, in the light theme, tints it with the primary
 * text colour, so that white never stands on a light background.
 */
import { Image, StyleSheet } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';
import whiteLogo from '@/images/brand/tidera-logo-primary-white.png';

/** Signs a picture that leaves the app. */
export function ScreenshotLogo() {
  const { colors, dark } = useTheme();
  return (
    <Image
      accessibilityLabel="Tidera"
      fadeDuration={0}
      resizeMode="contain"
      source={whiteLogo}
      style={[styles.logo, !dark && { tintColor: colors.text.primary }]}
    />
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', height: 40, marginVertical: 8, width: 112 },
});
