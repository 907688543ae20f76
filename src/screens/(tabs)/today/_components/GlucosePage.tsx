/*
 * Puts the glucose chart under a row with the duration selector and the options menu. It owns the
 * fullscreen flag: the menu sets it, and the chart passes it to its modal along with the callback
 * that clears it. The selector gets isToday so that it works on the setting for that kind of day.
 */
import { memo, useCallback, useState } from 'react';
import { View } from 'react-native';

import { GlucoseChartOptionsMenu } from '@/components/glucose/GlucoseChartOptionsMenu';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { GlucoseChart } from './GlucoseChart';
import { GlucoseChartVisibleDurationSelector } from './GlucoseChartVisibleDurationSelector';

/** The glucose of the selected "yyyy-MM-dd" day with its settings. */
export const GlucosePage = memo(function GlucosePage({ date }: { date: string }) {
  const styles = createStyles(useTheme());
  const isToday = date === useTodaysDateStr();
  const [isFullscreen, setIsFullscreen] = useState(false);
  // GlucoseChart is memoised, so this callback must keep its identity; a new one per render would
  // make the chart render again with its parent.
  const closeFullscreen = useCallback(() => setIsFullscreen(false), []);
  return (
    <View>
      <View style={styles.settings}>
        <GlucoseChartVisibleDurationSelector isToday={isToday} />
        <GlucoseChartOptionsMenu onViewFullscreen={() => setIsFullscreen(true)} />
      </View>
      <GlucoseChart closeFullscreen={closeFullscreen} date={date} isFullscreen={isFullscreen} />
    </View>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  settings: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.s,
  },
}));
