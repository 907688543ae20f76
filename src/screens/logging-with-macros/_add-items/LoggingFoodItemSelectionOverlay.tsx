/*
 * Sets up the selection sheet for a log: the store supplies the selected mode and says when the
 * sheet is lowered, and the header height sets where it begins.
 */
import { memo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { LoggingWithMacrosState } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import {
  ADD_ITEMS_MODE_SELECTOR_HEIGHT,
  getExtraBottomPaddingForMinimizedInputSelector,
  useLoggingHeaderHeight,
} from '../_utils/loggingHeights';
import { FoodItemSelectionSheet } from './FoodItemSelectionSheet';

/**
 * Kept outside the component because the sheet's motion effect depends on it. A new function on
 * each render would subscribe again and restart the springs.
 */
const isReviewing = ({ isReviewingLog }: LoggingWithMacrosState) => isReviewingLog;

/** Adds items to the meal. While the meal is reviewed only the modes show, at the foot of the screen. */
export const LoggingFoodItemSelectionOverlay = memo(function LoggingFoodItemSelectionOverlay() {
  const selectedMode = useLoggingWithMacrosState((state) => state.selectedAddItemsMode);
  // The inset goes into the strip's height, which is the part the sheet leaves showing when it
  // moves down.
  const bottomInset = useSafeAreaInsets().bottom;
  return (
    <FoodItemSelectionSheet
      isLowered={isReviewing}
      selectedMode={selectedMode}
      stripHeight={
        ADD_ITEMS_MODE_SELECTOR_HEIGHT + getExtraBottomPaddingForMinimizedInputSelector({ bottomInset })
      }
      top={useLoggingHeaderHeight()}
      usageType="log"
    />
  );
});
