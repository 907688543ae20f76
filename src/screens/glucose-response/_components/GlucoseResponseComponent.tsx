/*
 * Lays out the screen once the zone is there: the number of events with their time span, the
 * chart, then the nutrients. The meals may still be loading or may have failed, which changes only
 * the part below the chart. Both providers wrap all of the charts' content, so the active time and
 * the touch state last as long as this content does. The ref marks the view that becomes the
 * shared picture.
 */
import { type Ref, useState } from 'react';
import { View } from 'react-native';

import { ScreenshotLogo } from '@/components/sharing/ScreenshotLogo';
import { FadeInComponent } from '@/components/zones/FadeInComponent';
import { timeInterval } from '@/data/entries/entryTexts';
import type { LoadedFoodLogs } from '@/data/logs/hooks/useFoodLogsOnceLoaded';
import type { UiZone } from '@/data/zones/UiZone';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { throttledPerformanceMeasure } from '@/lib/instrumentation/performanceHelper';
import { countOf } from '@/lib/plural';

import { ChartActiveTimeProvider } from './ChartActiveTimeProvider';
import { GlucoseResponseChart } from './GlucoseResponseChart';
import { GlucoseResponseMacroBreakdown } from './GlucoseResponseMacroBreakdown';
import { UserIsInteractingProvider } from './UserIsInteractingProvider';

const FADE_MS = 350;
/**
 * Layout can run several times, for instance when the meals arrive and the content grows, hence
 * the throttle.
 */
const MEASURE_WAIT_MS = 300;

interface GlucoseResponseComponentProps {
  zone: UiZone;
  meals: LoadedFoodLogs;
  /**
   * The logo is drawn inside the view that ref holds, so it becomes part of the picture.
   */
  showLogo: boolean;
  /** Holds what a shared picture shows. */
  ref: Ref<View>;
}

/** The zone's line with its score, and the nutrients of its meals. */
export function GlucoseResponseComponent({
  zone,
  meals: { foodLogs, hasFailed, refetch },
  showLogo,
  ref,
}: GlucoseResponseComponentProps) {
  const styles = createStyles(useTheme());
  const { headerHeight, ScrollFadeGradient, scrollViewProps } = useTransparentHeader();
  // The initialiser makes the throttled function once. Made anew on each render, it would forget
  // its last call and hold nothing back.
  const [measure] = useState(() => throttledPerformanceMeasure(MEASURE_WAIT_MS));
  // The header's height is padding outside the captured view, so a picture has no gap at its top.
  // Android may drop a view that only does layout from the native tree; collapsable={false} keeps
  // this one there for the ref. The failure notice and the breakdown have separate conditions, so
  // logs that are there still show beside a failure. An empty list of logs shows no breakdown.
  return (
    <>
      <ScrollFadeGradient />
      <TideraScrollView
        {...scrollViewProps}
        contentContainerStyle={{ paddingTop: headerHeight }}
        onLayout={() => measure('NAVIGATE_TO_GLUCOSE_RESPONSE', 'NAVIGATE_TO_GLUCOSE_RESPONSE')}>
        <View collapsable={false} ref={ref} style={styles.content}>
          {showLogo && <ScreenshotLogo />}
          <FadeInComponent duration={FADE_MS} index={0}>
            <View style={styles.basicInfo}>
              <Callout fontWeight="600">{countOf(zone.entries.length, 'event')}</Callout>
              <Footnote>{timeInterval(...zone.range)}</Footnote>
            </View>
          </FadeInComponent>
          <UserIsInteractingProvider>
            <ChartActiveTimeProvider>
              <FadeInComponent duration={FADE_MS} index={1}>
                <GlucoseResponseChart zone={zone} />
              </FadeInComponent>
              {hasFailed && (
                <LoadFailure failure="What you ate could not be loaded" isSmall refetch={refetch} />
              )}
              {foodLogs && foodLogs.length > 0 && (
                <FadeInComponent duration={FADE_MS} index={2}>
                  <GlucoseResponseMacroBreakdown foodLogsWithFoodItems={foodLogs} zone={zone} />
                </FadeInComponent>
              )}
            </ChartActiveTimeProvider>
          </UserIsInteractingProvider>
        </View>
      </TideraScrollView>
    </>
  );
}

/**
 * The content paints its own background, since a picture of this view alone does not include what
 * lies behind it.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  content: { backgroundColor: colors.background.primary, paddingBottom: spacing.m },
  basicInfo: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: spacing.m,
  },
}));
