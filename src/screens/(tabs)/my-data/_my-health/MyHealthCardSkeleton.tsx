/*
 * Draws a circle and three bars beside it, so that the card keeps its outline until the real grade
 * and texts can replace them.
 */
import { View } from 'react-native';

import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/**
 * The widths are shares of the column beside the circle and also serve as React keys, so no two
 * bars may share one. By their places the bars get delays of 100, 150 and 200.
 */
const BARS = [
  { width: '60%', height: 20 },
  { width: '50%', height: 14 },
  { width: '40%', height: 14 },
] as const;

/** The shape of the card while the score loads. */
export function MyHealthCardSkeleton() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.card}>
      <Skeleton height={64} radius={32} width={64} />
      <View style={styles.bars}>
        {BARS.map((bar, index) => (
          <Skeleton {...bar} delay={100 + 50 * index} key={bar.width} radius={4} />
        ))}
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.xl,
    flexDirection: 'row',
    gap: spacing.m,
    padding: spacing.m,
  },
  bars: { flex: 1, gap: spacing.s },
}));
