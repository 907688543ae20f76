/*
 * Draws four placeholder bars in a card that shares the program card style and the dark theme's
 * glass with the real challenge card, so the two look alike while one takes the other's place; the
 * last bar is given no width.
 */
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { Card } from '@/design-system/cards/Card';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** Holds the place of a challenge that is still loading. */
export function ChallengeCardSkeleton() {
  const theme = useTheme();
  return (
    <Card glass={theme.dark} style={[createProgramCardStyles(theme).card, createStyles(theme).card]}>
      <Skeleton height={20} radius={4} width={80} />
      <Skeleton height={20} radius={4} width={200} />
      <Skeleton height={16} radius={4} width={120} />
      <Skeleton height={8} radius={4} />
    </Card>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({ card: { gap: spacing.s, padding: spacing.m } }));
