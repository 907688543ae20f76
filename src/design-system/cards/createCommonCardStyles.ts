import { StyleSheet } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';

/** Lifts a solid card off the light ground. In the dark theme both styles are empty: its cards are glass. */
export const createCommonCardStyles = stylesFromTheme(({ colors, dark }) => ({
  lightCardShadow: dark ? {} : { boxShadow: `0 7px 18px ${colors.text.primary}${HexOpacity.percent8}` },
  lightCardSurface: dark
    ? {}
    : {
        backgroundColor: colors.background.secondary,
        borderColor: colors.border,
        borderWidth: StyleSheet.hairlineWidth,
      },
}));
