/*
 * Builds the options of the navigation header, with a share button and a menu for the entry, and
 * hands them to the shared header hook. The buttons live outside the page, so they reach it
 * through what is passed in: the ref of the view to picture and the two screenshot handlers.
 */
import { type RefObject, useMemo } from 'react';
import type { View } from 'react-native';

import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { ShareScreenshotButton } from '@/components/sharing/ShareScreenshotButton';
import type { useScreenshotLogo } from '@/components/sharing/useScreenshotLogo';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { HeaderActions } from '@/design-system/headers/HeaderActions';
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface MealReviewHeader {
  entry: UiEntry;
  foodLogWithFoodItems: FoodLogWithFoodItems | null;
  /**
   * The ref itself is passed on, not its current view, which is still null on the first render.
   */
  sharedView: RefObject<View | null>;
  screenshot: ReturnType<typeof useScreenshotLogo>;
}

/**
 * Kept outside the hook, so it is the same function on every render and need not be a dependency
 * below.
 */
const recordShare = () => posthogCapture('Meal review - shared screenshot');

/** Names the screen, and offers to share it and to change the meal. */
export function useScreenHeaderForMealReview({
  entry,
  foodLogWithFoodItems,
  sharedView,
  screenshot: { onCompletion, onPress },
}: MealReviewHeader): void {
  // The options keep their identity until something the buttons use changes. The two handlers are
  // taken out of the screenshot object, so a new object with the same handlers does not rebuild
  // the header.
  const header = useMemo(
    () => ({
      ...transparentHeaderOptions,
      // Comes after the spread, so it would replace a headerRight among the shared options.
      headerRight: () => (
        <HeaderActions>
          <ShareScreenshotButton
            buttonId="dayReview.share"
            onCompletion={onCompletion}
            onPress={onPress}
            onSuccess={recordShare}
            sharedViewRef={sharedView}
            title={`${entry.title} review`}
          />
          <LogContextMenuPressable
            entry={entry}
            foodLogWithFoodItems={foodLogWithFoodItems}
            isOnEntryDetailsScreen
          />
        </HeaderActions>
      ),
    }),
    [entry, foodLogWithFoodItems, onCompletion, onPress, sharedView],
  );
  useNewScreenHeaderStyle('Meal Review', header);
}
