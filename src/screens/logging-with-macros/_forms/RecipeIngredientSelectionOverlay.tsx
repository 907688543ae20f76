/*
 * Places the sheet for choosing foods inside the recipe form and sets it to add recipe
 * ingredients. The sheet stays mounted and is only lowered while hidden, whereas the toast exists
 * only while the overlay is shown.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { LoggingWithMacrosFormState } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';

import { FoodItemSelectionSheet } from '../_add-items/FoodItemSelectionSheet';
import { FoodItemAddedToast } from '../_details/FoodItemAddedToast';

/**
 * The header of the form has exactly this nav bar height, so the sheet begins 6 below it and
 * leaves Done within reach.
 */
const TOP = NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET + 6;

const isHidden = (state: LoggingWithMacrosFormState) => !state.recipeIngredientSelectionOverlayIsVisible;

/** Adds ingredients to the recipe whose form is open. The form's header stays above it. */
export function RecipeIngredientSelectionOverlay() {
  const isShown = useLoggingWithMacrosState((state) => state.recipeIngredientSelectionOverlayIsVisible);
  const selectedMode = useLoggingWithMacrosState((state) => state.recipeIngredientAddItemsMode);
  const { top } = useSafeAreaInsets();
  // The sheet gets its top twice, without the safe area and with it: an inset of 40 makes
  // topOnScreen TOP + 40.
  return (
    <>
      <FoodItemSelectionSheet
        isLowered={isHidden}
        selectedMode={selectedMode}
        top={TOP}
        topOnScreen={TOP + top}
        usageType="recipeIngredient"
      />
      {isShown && <FoodItemAddedToast />}
    </>
  );
}
