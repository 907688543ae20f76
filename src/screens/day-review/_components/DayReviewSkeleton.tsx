/*
 * Stacks three card placeholders of different heights, each starting 100 after the one above, so
 * that they do not pulse in step while the day's metrics load.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { CardSkeleton } from './CardSkeleton';

/** Stands where the first sections will. */
export const DayReviewSkeleton = () => (
  <View style={createStyles(useTheme()).cards}>
    <CardSkeleton height={120} />
    <CardSkeleton delay={100} height={280} />
    <CardSkeleton delay={200} height={180} />
  </View>
);

const createStyles = stylesFromTheme(({ spacing }) => ({
  cards: { gap: spacing.l, marginTop: spacing.xxl },
}));
