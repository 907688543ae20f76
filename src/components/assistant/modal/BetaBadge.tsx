/*
 * Draws a small pill with the word BETA. Its fill takes the theme's secondary text colour and its
 * letters the primary background colour, so both follow the theme together.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

export function BetaBadge() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.pill}>
      <Caption1 fontWeight="600" style={styles.text}>
        BETA
      </Caption1>
    </View>
  );
}

/**
 * The radius of 999 far exceeds half the pill's height, which keeps its ends fully round at larger
 * text sizes too.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  pill: {
    backgroundColor: colors.text.secondary,
    borderRadius: 999,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
  },
  text: { color: colors.background.primary },
}));
