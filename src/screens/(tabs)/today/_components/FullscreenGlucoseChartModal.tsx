/*
 * Shows the glucose chart sideways in a modal while the app itself stays in portrait.
 * useFullscreen merges two sources, the page's wish and the phone's orientation, into one visible
 * flag and also says which way to turn. The modal swaps width and height for the content and
 * rotates it to match. Stepping to another day goes through the day slider's store, not through
 * the props.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ChartTurnContext } from '@/components/glucose/chartView';
import { Layout } from '@/constants/Layout';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { DateSelector } from '@/design-system/inputs/DateSelector';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { useTheme } from '@/design-system/theme/useTheme';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { useDeviceOrientation } from '../_data/useDeviceOrientation';
import { FullDayGlucoseChart, NowLatestGlucoseChart } from './dayGlucoseCharts';
import { GlucoseChartVisibleDurationSelector } from './GlucoseChartVisibleDurationSelector';

interface FullscreenGlucoseChartModalProps {
  /** "yyyy-MM-dd" */
  date: string;
  /** What the page asks for. */
  isFullscreen: boolean;
  /**
   * Called on each close, also when turning the phone opened the chart and the page never asked
   * for it.
   */
  closeFullscreen: () => void;
}

const CLOSE_AFTER_MS = 750;
const MARGIN = 8;
/**
 * Fixed because the chart's height is worked out by subtracting it; the header's style uses the
 * same value.
 */
const HEADER_HEIGHT = 50;
const LOGO_SIZE = 50;

/** Opens by the page's wish or when the phone is turned sideways, and closes with either. */
function useFullscreen({ closeFullscreen, isFullscreen }: Omit<FullscreenGlucoseChartModalProps, 'date'>) {
  const isFocused = useIsFocused();
  const { deviceIsLandscape, latestLandscapeDeviceOrientation } = useDeviceOrientation(isFocused);
  // Held apart from the prop, as a turn of the phone can open the chart while the page's wish is
  // still false.
  const [isVisible, setIsVisible] = useState(isFullscreen);
  const { clear, set } = useTimeout();

  // Drops a waiting delayed close, hides the chart and tells the page. Without the last step the
  // page's wish would stay true, and its next request would be no change for the effect that
  // follows it.
  const close = useCallback(() => {
    clear();
    setIsVisible(false);
    closeFullscreen();
  }, [clear, closeFullscreen]);
  // Kept stable by useCallback, since an effect below depends on it and would run again with each
  // new function.
  const closeLater = useCallback(() => set({ callback: close, delay: CLOSE_AFTER_MS }), [close, set]);

  const wasLandscape = useRef(false);
  useEffect(() => {
    if (isFocused && deviceIsLandscape) {
      // A delayed close may still be waiting; left running, it would shut the chart that this turn
      // has just opened.
      clear();
      setIsVisible(true);
      posthogCapture('Glucose Chart - Landscape Mode Opened By Rotating To Landscape');
    }
  }, [clear, isFocused, deviceIsLandscape]);
  useEffect(() => {
    // Closes only on the change from landscape to portrait. On mount the ref is false, so a phone
    // held upright does not close a chart that the page has opened.
    if (wasLandscape.current && !deviceIsLandscape) {
      posthogCapture('Glucose Chart - Landscape Mode Closed By Rotating Back To Portrait');
      close();
    }
    // Written after the check, so that the next run compares against the previous orientation.
    wasLandscape.current = deviceIsLandscape;
  }, [close, deviceIsLandscape]);
  // Follows changes of the wish in both directions. After an opening by rotation the wish has not
  // changed, so this does not close the chart again.
  useEffect(() => setIsVisible(isFullscreen), [isFullscreen]);
  useEffect(() => {
    if (isVisible) posthogCapture('Glucose Chart - Viewing Fullscreen');
    StatusBar.setHidden(isVisible);
  }, [isVisible]);
  // Leaving the screen closes the chart after the delay of 750 ms, not at once.
  useEffect(() => {
    if (!isFocused) closeLater();
  }, [closeLater, isFocused]);

  return {
    isVisible,
    close,
    closeLater,
    isTurnedClockwise: latestLandscapeDeviceOrientation !== 'LANDSCAPE-RIGHT',
  };
}

/**
 * Reads the selected day at the moment of the press, so quick presses do not work from a day
 * captured in an earlier render. It sets a day to navigate to, which lets the strip scroll along
 * and select it.
 */
function moveBy(days: number, event: string): void {
  const { selectedDay, setDateToNavigate } = useDaySliderStore.getState();
  setDateToNavigate(shiftClientDate(selectedDay, days));
  posthogCapture(event);
}

function FullscreenHeader({ isToday, onClose }: { isToday: boolean; onClose: () => void }) {
  const { dark } = useTheme();
  // The shown day comes from the store but isToday from the modal's date, so the page must pass
  // the selected day for the two to agree.
  const selectedDay = useDaySliderStore((state) => state.selectedDay);
  const Logo = dark ? SvgIcon.TideraLogoWhite : SvgIcon.TideraLogo;
  const press = () => {
    posthogCapture('Glucose Chart - Fullscreen Close Button Pressed');
    onClose();
  };
  return (
    <View style={styles.header}>
      <View style={styles.logo}>
        <Logo height={LOGO_SIZE} width={LOGO_SIZE} />
      </View>
      <View style={styles.left}>
        <CloseButton buttonId="FullscreenGlucoseChart.CloseButton" onPress={press} />
        <GlucoseChartVisibleDurationSelector isToday={isToday} />
      </View>
      <DateSelector
        date={selectedDay}
        disableNext={isToday}
        onGoToNextDay={() => moveBy(1, 'Fullscreen Glucose Chart - go to next day')}
        onGoToPreviousDay={() => moveBy(-1, 'Fullscreen Glucose Chart - go to previous day')}
      />
    </View>
  );
}

/** The chart across the whole screen, which stays upright itself: its content is turned instead. */
export function FullscreenGlucoseChartModal({ date, ...wish }: FullscreenGlucoseChartModalProps) {
  const { colors } = useTheme();
  const { height, width } = Layout.screen;
  const { bottom, top } = useSafeAreaInsets();
  const isToday = date === useTodaysDateStr();
  const { close, closeLater, isTurnedClockwise, isVisible } = useFullscreen(wish);
  // Sizes as seen after the turn: on a screen of 400 by 800 with insets of 50 and 30, the chart is
  // 400 - 16 - 50 = 334 high and 800 - 80 = 720 wide. The memo keeps the object the same between
  // renders until a size or inset changes.
  const displayProps = useMemo(
    () => ({
      chartHeight: width - 2 * MARGIN - HEADER_HEIGHT,
      chartWidth: height - top - bottom,
      addLogFromTooltip: false,
      largerElements: true,
      tappableZonesEnabled: true,
    }),
    [bottom, height, top, width],
  );
  // Rotation is about the centre, so the swapped box is first centred on the screen: at 400 by 800
  // it is 800 wide, with left -200 and top 200. Turned clockwise, its left edge ends up at the top
  // of the phone and takes the top inset; turned the other way, the insets trade sides.
  const turned = {
    height: width,
    left: (width - height) / 2,
    paddingLeft: isTurnedClockwise ? top : bottom,
    paddingRight: isTurnedClockwise ? bottom : top,
    top: (height - width) / 2,
    transform: [{ rotate: isTurnedClockwise ? '90deg' : '-90deg' }],
    width: height,
  };
  return (
    <TideraModal backdropColor="transparent" isVisible={isVisible} onRequestClose={close}>
      <View style={{ backgroundColor: colors.background.primary, height, width }}>
        <View style={[styles.turned, turned]}>
          <ChartTurnContext value={isTurnedClockwise ? 1 : -1}>
            <FullscreenHeader isToday={isToday} onClose={closeLater} />
            {isToday ? (
              <NowLatestGlucoseChart displayProps={displayProps} />
            ) : (
              <FullDayGlucoseChart clientDate={date} displayProps={displayProps} />
            )}
          </ChartTurnContext>
        </View>
      </View>
    </TideraModal>
  );
}

/**
 * The logo layer covers the whole header to sit in its middle, and lets touches through to the
 * buttons.
 */
const styles = StyleSheet.create({
  turned: { paddingVertical: MARGIN, position: 'absolute' },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: HEADER_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: MARGIN,
  },
  left: { alignItems: 'center', flexDirection: 'row', gap: 24 },
  logo: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
