/*
 * Draws Skeleton shapes where the water total and a single log will stand. Both components take
 * their styles from the themed sheet at the end. The ring's size is imported from WaterHero, so a
 * change to the real ring also changes its placeholder.
 */
import { View } from 'react-native';

import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { RING } from './WaterHero';

/**
 * Serves as width and height, with half of it, 20, as the radius, which makes the shape a circle.
 */
const ICON = 40;

/** Holds the place of the day's total. */
export function WaterHeroSkeleton() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.hero}>
      <Skeleton height={RING} radius={RING / 2} width={RING} />
      <Skeleton height={20} radius={10} width={RING} />
    </View>
  );
}

/** Holds the place of one log. */
export function WaterLogSkeleton() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.log}>
      <Skeleton height={ICON} radius={ICON / 2} width={ICON} />
      <View style={styles.texts}>
        <Skeleton height={16} radius={8} width={72} />
        <Skeleton height={12} radius={6} width={152} />
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  hero: { alignItems: 'center', gap: spacing.m, paddingVertical: spacing.l },
  log: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 60,
    paddingHorizontal: spacing.m,
  },
  texts: { gap: spacing.xs },
}));
