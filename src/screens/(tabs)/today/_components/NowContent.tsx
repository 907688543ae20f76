import { memo } from 'react';
import { View } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { RefreshControl } from '@/platform/refresh-control/RefreshControl';

import { refreshToday } from '../_data/refreshToday';
import { useShouldDisplayGlucoseChart } from '../_data/useShouldDisplayGlucoseChart';
import { DaySlider } from './DaySlider';
import { GlucosePage } from './GlucosePage';
import { HorizontalSwipeSelectedDayChanger } from './HorizontalSwipeSelectedDayChanger';
import { TodayContentHeader } from './TodayContentHeader';

interface NowContentProps {
  /** "yyyy-MM-dd" */
  selectedDay: string;
}

function openMonth(): void {
  const { setMode, setOnDateSelected, setIsVisible } = useCalendarStore.getState();
  setMode('dayScore');
  setOnDateSelected(undefined);
  void setIsVisible(true, useDaySliderStore.getState().selectedDay);
}

/** What only a day with glucose has. New readings render nothing but this. */
function GlucoseSections({ selectedDay }: NowContentProps) {
  return useShouldDisplayGlucoseChart().shouldDisplay && <GlucosePage date={selectedDay} />;
}

/** All that Today shows of the selected day, from top to bottom. */
export const NowContent = memo(function NowContent({ selectedDay }: NowContentProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <TideraScrollView
      contentContainerStyle={styles.content}
      refreshControl={
        <RefreshControl
          onRefresh={() => void refreshToday()}
          refreshing={false}
          tintColor={theme.colors.text.primary}
        />
      }
      shouldUseAnimatedScrollView={DevicePlatform.isAndroid}>
      <TodayContentHeader onTapDate={openMonth} selectedDate={selectedDay} />
      <DaySlider />
      <View style={styles.divider} />
      <HorizontalSwipeSelectedDayChanger>
        <GlucoseSections selectedDay={selectedDay} />
      </HorizontalSwipeSelectedDayChanger>
    </TideraScrollView>
  );
});

const createStyles = stylesFromTheme(({ colors }) => ({
  content: { flexGrow: 1 },
  divider: { backgroundColor: colors.glassDivider, height: 1 },
}));
