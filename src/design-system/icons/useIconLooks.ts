import type { StyleProp, TextStyle } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';

import { getIconColor, type IconColor } from './getIconColor';
import { getIconSize, type IconSize } from './getIconSize';

export interface IconLooks {
  size?: IconSize;
  color?: IconColor;
  /** Its colour wins over `color`. */
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/** What a glyph of either set is drawn with. A screen reader passes over it, unless it is a control itself. */
export function useIconLooks({ size = 'medium', color = 'secondary', style, onPress }: IconLooks) {
  const theme = useTheme();
  return {
    ...(onPress ? { accessibilityRole: 'button' as const, onPress } : { 'aria-hidden': true }),
    size: getIconSize(size),
    style: [{ color: getIconColor(theme, color) }, style],
  };
}
