import { StyleSheet } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';

/** What lifts the cards of a day off the light page. In the dark theme they are glass and need none of it. */
export const createTodayCardStyles = stylesFromTheme(({ colors, dark }) => ({
  lightCardShadow: dark ? {} : { boxShadow: `0 2px 8px ${colors.text.primary}${HexOpacity.percent10}` },
  lightCardShadowElevated: dark
    ? {}
    : { boxShadow: `0 3px 10px ${colors.text.primary}${HexOpacity.percent15}` },
  lightCardSurface: dark
    ? {}
    : {
        backgroundColor: colors.background.secondary,
        borderColor: colors.border,
        borderWidth: StyleSheet.hairlineWidth,
      },
}));
