/*
 * Draws a placeholder of the given height with the cards' side margins and rounding; `delay` lets
 * several of them start one after another.
 */
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { useTheme } from '@/design-system/theme/useTheme';

/** Stands where the cards of a section will. */
export function CardSkeleton({ delay, height }: { delay?: number; height: number }) {
  const { borderRadii, spacing } = useTheme();
  return (
    <Skeleton
      delay={delay}
      height={height}
      radius={borderRadii.lg}
      style={{ marginHorizontal: spacing.m }}
      width="auto"
    />
  );
}
