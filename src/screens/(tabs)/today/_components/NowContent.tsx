import { memo } from 'react';
import { View } from 'react-native';

import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { HorizontalSwipeSelectedDayChanger } from './HorizontalSwipeSelectedDayChanger';
import { TodayContentHeader } from './TodayContentHeader';

interface NowContentProps {
  /** "yyyy-MM-dd" */
  selectedDay: string;
}

/** All that Today shows of the selected day, from top to bottom. */
export const NowContent = memo(function NowContent({ selectedDay }: NowContentProps) {
  const styles = createStyles(useTheme());
  return (
    <TideraScrollView contentContainerStyle={styles.content}>
      <TodayContentHeader onTapDate={() => {}} selectedDate={selectedDay} />
      <View style={styles.divider} />
      <HorizontalSwipeSelectedDayChanger />
    </TideraScrollView>
  );
});

const createStyles = stylesFromTheme(({ colors }) => ({
  content: { flexGrow: 1 },
  divider: { backgroundColor: colors.glassDivider, height: 1 },
}));
