/*
 * Draws a small tinted label that marks something as recommended.
 */
import { View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

export function RecommendedBadge() {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  return (
    <View style={styles.badge}>
      <Caption1 color={colors.text.accent} fontWeight="600">
        Recommended
      </Caption1>
    </View>
  );
}

/**
 * The opacity is appended to the accent colour as text, so that colour has to be a hex string
 * without an alpha part of its own. The badge's alignSelf keeps it as wide as its text, where a
 * column would otherwise stretch it across the whole width.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  badge: {
    alignSelf: 'flex-start',
    backgroundColor: colors.text.accent + HexOpacity.percent20,
    borderRadius: borderRadii.md,
    marginBottom: spacing.xs,
    // Its text begins where the text below it begins.
    marginStart: -spacing.s,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
  },
}));
