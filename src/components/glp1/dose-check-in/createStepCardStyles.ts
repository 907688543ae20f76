import { StyleSheet } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';

/** The card on which the rows of a step stand. */
export const createStepCardStyles = stylesFromTheme(({ borderRadii, colors, dark }) => ({
  card: {
    backgroundColor: dark ? colors.background.quaternary : colors.background.secondary,
    borderColor: colors.border,
    borderRadius: borderRadii.lg,
    borderWidth: dark ? 0 : StyleSheet.hairlineWidth,
    overflow: 'hidden',
  },
}));
