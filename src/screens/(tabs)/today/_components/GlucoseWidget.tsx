/*
 * Draws a card with the key glucose figures of a date. Today it shows the latest reading, whose
 * component takes no date; for another day it passes the date to the range component. Both share
 * one surface, so switching days changes the content and leaves the card's frame alone.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { LatestGlucoseHero } from './LatestGlucoseHero';
import { RangeHero } from './RangeHero';

interface GlucoseWidgetProps {
  /** "yyyy-MM-dd" */
  date: string;
  style?: StyleProp<ViewStyle>;
}

/** The newest reading, and of a past day its lowest and its highest. */
export const GlucoseWidget = memo(function GlucoseWidget({ date, style }: GlucoseWidgetProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The habits summary card takes its surface and shadow from the same helper, so a change there
  // reaches both cards.
  const { lightCardShadowElevated, lightCardSurface } = createTodayCardStyles(theme);
  const isToday = date === useTodaysDateStr();
  return (
    <View style={[styles.page, style]}>
      <View style={[styles.card, lightCardSurface, lightCardShadowElevated]}>
        {isToday ? <LatestGlucoseHero /> : <RangeHero date={date} />}
      </View>
    </View>
  );
});

/**
 * The flex on the card makes it fill the height that the caller's style gives the page; the
 * content is then centred within it.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  page: { paddingHorizontal: spacing.s, paddingVertical: spacing.s },
  card: { alignItems: 'center', borderRadius: borderRadii.lg, flex: 1, justifyContent: 'center' },
}));
