/*
 * Shows a streak as a small dark badge with a flame, and from the second day on with the number
 * beside it.
 */
import { View } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { countOf } from '@/lib/plural';

/** For how many days in a row a habit has been met. */
export function StreakIndicator({ streakValue }: { streakValue: number }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // A streak of 0 has no badge at all. A streak of 1 shows the flame alone, but the accessibility
  // label still tells the count, so a screen reader says more than the eye sees.
  if (!streakValue) return null;
  return (
    <View accessibilityLabel={`Streak: ${countOf(streakValue, 'day')}`} accessible style={styles.badge}>
      <TideraCommunityIcon name="fire" size={14} style={styles.flame} />
      {streakValue > 1 && (
        // The badge is dark in both themes.
        <Subhead color={theme.colors.white} maxFontSizeMultiplier={1}>
          {streakValue}
        </Subhead>
      )}
    </View>
  );
}

/**
 * The minimum width keeps the badge equally wide with and without a short number. Its bottom
 * offset only lifts the drawn badge; the space it takes in the layout stays where it was.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dangerouslyUsePaletteColors, spacing }) => ({
  badge: {
    alignItems: 'center',
    backgroundColor: colors.medalBackground,
    borderRadius: borderRadii.lg,
    bottom: spacing.xxs,
    flexDirection: 'row',
    gap: spacing.xs,
    height: 24,
    justifyContent: 'center',
    minWidth: 44,
    paddingHorizontal: spacing.s,
  },
  flame: { color: dangerouslyUsePaletteColors.orange[600] },
}));
