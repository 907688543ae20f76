/*
 * Lays out the scrolling content of one day: header, day strip, banners, cards, check-ins, glucose
 * and timeline. The day comes in as a prop and is handed down to the sections that need it, while
 * the day strip gets none. The glucose part is a component of its own with its own subscriptions.
 * Swiping to another day works over the glucose and timeline part, as only that is wrapped in the
 * day changer.
 */
import { memo, useEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';

import { HorizontalTimeline } from '@/components/timeline/HorizontalTimeline';
import { Timeline } from '@/components/timeline/Timeline';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { useCheckInWidgetRequest } from '@/data/check-ins/useCheckInWidgetRequest';
import { useReproductiveHealthImportIsEnabled } from '@/data/health/useReproductiveHealthImportIsEnabled';
import { useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { Loaded } from '@/design-system/layout/Loaded';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title2 } from '@/design-system/typography/Title2';
import { RefreshControl } from '@/platform/refresh-control/RefreshControl';

import { refreshToday } from '../_data/refreshToday';
import { useIsGlucoseDue } from '../_data/useIsGlucoseDue';
import { useShouldDisplayGlucoseChart } from '../_data/useShouldDisplayGlucoseChart';
import { CheckInsListWidget } from './check-ins/CheckInsListWidget';
import { DaySlider } from './DaySlider';
import { GlucosePage } from './GlucosePage';
import { HorizontalSwipeSelectedDayChanger } from './HorizontalSwipeSelectedDayChanger';
import { OnboardingStatusCard } from './OnboardingStatusCard';
import { ProgramChallengeStatusBanner } from './ProgramChallengeStatusBanner';
import { TodayCardPager } from './TodayCardPager';
import { TodayContentHeader } from './TodayContentHeader';

interface NowContentProps {
  /** "yyyy-MM-dd" */
  selectedDay: string;
}

/**
 * Reads both stores at the moment of the tap, so it can live outside the component and keeps one
 * identity across renders. Mode and callback are set before the calendar becomes visible, so it
 * opens with them in place.
 */
function openMonth(): void {
  const { setMode, setOnDateSelected, setIsVisible } = useCalendarStore.getState();
  setMode('dayScore');
  // The calendar store is shared, so a callback set earlier would otherwise still be in it when a
  // day is picked here.
  setOnDateSelected(undefined);
  void setIsVisible(true, useDaySliderStore.getState().selectedDay);
}

/** What only a day with glucose has. New readings render nothing but this. */
function GlucoseSections({ selectedDay }: NowContentProps) {
  // `shouldDisplay` is split off, and what remains is the load state that `Loaded` takes further
  // down. The chart is decided on first, so it stays whenever it should display, whatever that
  // load state says.
  const { shouldDisplay, ...readings } = useShouldDisplayGlucoseChart(selectedDay);
  // Only null means that there is no sensor. An undefined configuration still counts as one here.
  const hasSensor = useCurrentSensorConfiguration() !== null;
  if (shouldDisplay)
    return (
      <>
        <GlucosePage date={selectedDay} />
        <HorizontalTimeline date={selectedDay} />
      </>
    );
  // Without a sensor there are no readings to wait for, so neither a loading nor a failure text
  // should appear.
  if (!hasSensor) return null;
  // The child gives null, so this shows something only while the readings load or after they
  // failed. Once they are loaded and there is no chart to display, the place stays empty.
  return (
    <Loaded failure="Your glucose could not be loaded" isSmall of={readings}>
      {() => null}
    </Loaded>
  );
}

/** All that Today shows of the selected day, from top to bottom. */
export const NowContent = memo(function NowContent({ selectedDay }: NowContentProps) {
  // With `memo` and a string as the only prop, a render of the parent with the same day stops
  // before this point. What still renders it is a change in one of the hooks below.
  const theme = useTheme();
  const styles = createStyles(theme);
  const scroll = useRef<ScrollView>(null);
  const isGlucoseDue = useIsGlucoseDue();
  // Used only for the pull to refresh. The control's `refreshing` is held at false, so its spinner
  // is not tied to how long the refresh runs.
  const withCycle = useReproductiveHealthImportIsEnabled();
  const { isPending: areCheckInsWanted } = useCheckInWidgetRequest();
  // Brings the list back to the top when a request for the check-ins comes in. It runs when the
  // flag changes, so a request that stays pending does not pull the member back up while they
  // scroll.
  useEffect(() => {
    if (areCheckInsWanted) scroll.current?.scrollTo({ y: 0 });
  }, [areCheckInsWanted]);
  return (
    <TideraScrollView
      contentContainerStyle={styles.content}
      refreshControl={
        <RefreshControl
          onRefresh={() => void refreshToday(withCycle)}
          refreshing={false}
          tintColor={theme.colors.text.primary}
        />
      }
      ref={scroll}
      shouldUseAnimatedScrollView={DevicePlatform.isAndroid}>
      <TodayContentHeader onTapDate={openMonth} selectedDate={selectedDay} />
      <DaySlider />
      <View style={styles.divider} />
      <ProgramChallengeStatusBanner selectedDay={selectedDay} />
      <OnboardingStatusCard />
      <TodayCardPager date={selectedDay} />
      <CheckInsListWidget selectedDay={selectedDay} />
      <HorizontalSwipeSelectedDayChanger>
        {isGlucoseDue && <GlucoseSections selectedDay={selectedDay} />}
        <Title2 accessibilityRole="header" maxFontSizeMultiplier={1} style={styles.timelineTitle}>
          Timeline
        </Title2>
        <Timeline date={selectedDay} />
      </HorizontalSwipeSelectedDayChanger>
    </TideraScrollView>
  );
});

const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  content: { flexGrow: 1 },
  timelineTitle: { marginBottom: dark ? 0 : spacing.s, marginLeft: spacing.m, marginTop: spacing.m },
  divider: { backgroundColor: colors.glassDivider, height: 1 },
}));
