/*
 * Shows four rounded placeholders in a column, which start one after another from the top.
 */
import { View } from 'react-native';

import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/**
 * Each number is both the key and the factor for the delay, so the cards wait 0, 100, 200 and 300
 * ms.
 */
const CARDS = [0, 1, 2, 3];
const STEP_MS = 100;

/** Holds the place of the metrics until they have come. */
export function MetricCardsSkeleton() {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.cards}>
      {CARDS.map((card) => (
        <Skeleton delay={card * STEP_MS} height={92} key={card} radius={theme.borderRadii.xl} />
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  cards: { gap: spacing.sm },
}));
