/*
 * Lays out the review of one meal as a scrolling page of sections that fade in one after another.
 * The entry's foods are picked from those of the whole zone and passed to the sections and the
 * header, while the glucose section works from the zone. The page and its header also share a view
 * ref and the screenshot state: the header starts the sharing, and the page supplies what is
 * pictured.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { ScreenshotLogo } from '@/components/sharing/ScreenshotLogo';
import { useScreenshotLogo } from '@/components/sharing/useScreenshotLogo';
import { FadeInComponent } from '@/components/zones/FadeInComponent';
import { getFoodItemsForEntryId } from '@/components/zones/getFoodItemsForEntryId';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { LoadedFoodLogs } from '@/data/logs/hooks/useFoodLogsOnceLoaded';
import type { UiZone } from '@/data/zones/UiZone';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { useTheme } from '@/design-system/theme/useTheme';
import { throttledPerformanceMeasure } from '@/lib/instrumentation/performanceHelper';

import { MealReviewAnalysis } from './MealReviewAnalysis';
import { MealReviewBasicInfo } from './MealReviewBasicInfo';
import { MealReviewGlucoseResponse } from './MealReviewGlucoseResponse';
import { MealReviewReview } from './MealReviewReview';
import { MealReviewSectionSeparator } from './MealReviewSectionSeparator';
import { useAssistantForMeal } from './useAssistantForMeal';
import { useScreenHeaderForMealReview } from './useScreenHeaderForMealReview';

/**
 * Used for all sections but the first, which appears at once with a duration of 0.
 */
const FADE_MS = 500;
const MEASURE_WAIT_MS = 300;

interface MealReviewV2Props {
  zone: UiZone;
  entry: UiEntry;
  /** Those of the whole zone. */
  loadedFoodLogs: LoadedFoodLogs;
}

/** A meal, what it did to glucose, and what was in it. */
export function MealReviewV2({ zone, entry, loadedFoodLogs }: MealReviewV2Props) {
  const { colors } = useTheme();
  const { headerHeight, ScrollFadeGradient, scrollViewProps } = useTransparentHeader();
  // Marks the part of the page that is shared. Its view must not be collapsed, or Android could
  // drop the native view behind the ref, and it has its own background so that the picture does
  // not depend on what lies behind.
  const sharedView = useRef<View>(null);
  // Made once in the state initialiser, so the throttle outlives renders. Layout can fire again
  // whenever a section appears or grows, and a new throttle on each render would forget the
  // earlier calls.
  const [measure] = useState(() => throttledPerformanceMeasure(MEASURE_WAIT_MS));
  const foodLog = getFoodItemsForEntryId(entry.id, loadedFoodLogs.foodLogs);
  // The logo is drawn inside the shared view when showLogo is set, while the handlers of the same
  // object go to the share button in the header.
  const screenshot = useScreenshotLogo();
  useAssistantForMeal(entry);
  useScreenHeaderForMealReview({ entry, foodLogWithFoodItems: foodLog, sharedView, screenshot });
  // Sections that can be absent bring their own separator, and only the one after the basic info
  // stands here. Adding more between the sections would double the gaps.
  return (
    <>
      <ScrollFadeGradient />
      <TideraScrollView
        {...scrollViewProps}
        contentContainerStyle={{ paddingTop: headerHeight }}
        onLayout={() => measure('NAVIGATION_MEAL_REVIEW', 'NAVIGATE_TO_MEAL_REVIEW')}>
        <View
          collapsable={false}
          ref={sharedView}
          style={{ ...pagePadding, backgroundColor: colors.background.primary }}>
          <FadeInComponent duration={0} index={0}>
            {screenshot.showLogo && <ScreenshotLogo />}
            <MealReviewBasicInfo entry={entry} foodLogWithFoodItems={foodLog} />
          </FadeInComponent>
          <MealReviewSectionSeparator />
          <FadeInComponent duration={FADE_MS} index={1}>
            <MealReviewReview entry={entry} foodLogWithFoodItems={foodLog} />
          </FadeInComponent>
          <FadeInComponent duration={FADE_MS} index={2}>
            <MealReviewGlucoseResponse zone={zone} />
          </FadeInComponent>
          <FadeInComponent duration={FADE_MS} index={3}>
            <MealReviewAnalysis
              entry={entry}
              foodLogWithFoodItems={foodLog}
              hasFailed={loadedFoodLogs.hasFailed}
            />
          </FadeInComponent>
        </View>
      </TideraScrollView>
    </>
  );
}
