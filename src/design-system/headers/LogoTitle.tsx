import { Image } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';
import whiteLogo from '@/images/brand/tidera-logo-primary-white.png';

interface Props {
  /** For a dark picture behind it, whatever the theme. */
  forceDark?: boolean;
}

/** The brand in the place of a screen's title. */
export function LogoTitle({ forceDark = false }: Props) {
  const { colors, dark } = useTheme();
  return (
    <Image
      accessibilityLabel="Tidera"
      fadeDuration={0}
      resizeMode="contain"
      source={whiteLogo}
      style={{ width: 112, height: 20, tintColor: forceDark || dark ? undefined : colors.text.primary }}
    />
  );
}
