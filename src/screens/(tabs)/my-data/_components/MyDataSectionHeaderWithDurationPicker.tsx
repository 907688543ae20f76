/*
 * Draws a section header with a duration picker below the optional title, and reports each choice.
 * The chosen period lives with the caller: it comes in as a prop and a choice goes out through the
 * callback. The picker therefore shows a new choice only when the caller passes it back.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { TrendsDurationPicker } from '@/components/trends/TrendsDurationPicker';
import { Layout } from '@/constants/Layout';
import { DEFAULT_DURATION, type TrendsDuration } from '@/data/trends/trendsDuration';
import { BlurSectionHeader } from '@/design-system/lists/BlurSectionHeader';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { type MyDataSectionHeaderProps, SectionTitle } from './MyDataSectionHeader';

interface Props extends MyDataSectionHeaderProps {
  /**
   * Left out, it falls back to the default duration.
   */
  duration?: TrendsDuration;
  setNewDuration: (duration: TrendsDuration) => void;
}

/** A section header from which the member also chooses the period. */
export const MyDataSectionHeaderWithDurationPicker = memo(function MyDataSectionHeaderWithDurationPicker({
  duration = DEFAULT_DURATION,
  setNewDuration,
  isSticky = false,
  ...title
}: Props) {
  const styles = createStyles(useTheme());
  // The caller is told first, then the event is captured with the new period; the old one is not
  // part of it.
  const choose = (chosen: TrendsDuration) => {
    setNewDuration(chosen);
    posthogCapture('Trends - Duration Picker - duration changed', { view: 'home', duration: chosen });
  };
  // The content is a column here, so the title and its button need a row of their own. Without a
  // title the button is left out too, and the picker stands alone.
  return (
    <BlurSectionHeader contentStyle={styles.content} isSticky={isSticky} style={styles.header}>
      {title.title && (
        <View style={styles.titleRow}>
          <SectionTitle {...title} />
        </View>
      )}
      <TrendsDurationPicker onChange={choose} selectedDuration={duration} />
    </BlurSectionHeader>
  );
});

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  content: {
    alignItems: 'stretch',
    flexDirection: 'column',
    gap: spacing.sm,
    paddingHorizontal: Layout.padding.screenHorizontal,
  },
  titleRow: { alignItems: 'center', flexDirection: 'row' },
  // The header of the next section slides over it.
  header: { backgroundColor: colors.background.primary },
}));
